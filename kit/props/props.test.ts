/** Whatever happens to a thing, nothing of it is cut off when it is baked. */
import { expect, it } from 'vitest';
import { dyed, prop, rimmed, silhouette } from '../draw/index.ts';
import { painted } from '../draw/painted.ts';
import * as F from '../places/furniture/index.ts';
import * as P from './index.ts';

/**
 * Shared by the entries below that need something to alter, and drawn once as the module loads.
 */
const thing = prop('teddy-bear', 100);

/**
 * The keys become the names of the tests. Every drawing is built while the module loads, so one
 * that throws stops the whole file before a single test has run.
 */
const DRAWN = {
  cracked: P.cracked(thing),
  shattered: P.shattered(thing),
  torn: P.torn(thing),
  cutOpen: P.cutOpen(thing, { holding: prop('ring', 40) }),
  dirty: P.dirty(thing),
  bandaged: P.bandaged(thing),
  wet: P.wet(thing),
  burning: P.burning(thing),
  frozen: P.frozen(thing),
  glowing: P.glowing(thing),
  silhouette: silhouette(thing),
  dyed: dyed(thing, '#3DB4F2'),
  rimmed: rimmed(P.bandaged(thing)),
  behind: P.behind(prop('cat', 90), thing, 'left'),
  cage: P.cage(130, prop('bird', 60)),
  note: P.note(['欠条', '500元'], { turn: 8 }),
  vase: P.vase(),
  sofa: F.sofa(),
  wardrobe: F.wardrobe({ open: true }),
  fridge: F.fridge({ open: true }),
  window: F.window({ curtain: '#FF8B6B' }),
  chandelier: F.chandelier(),
};

it.each(Object.entries(DRAWN))('%s fits its box', async (_name, drawing) => {
  const { left, top, right, bottom } = await painted(drawing);
  // Taking the smaller of the two lets one check cover both edges, with a slack of 1; a failure
  // doesn't tell left from top.
  expect(Math.min(left, top)).toBeGreaterThanOrEqual(-1);
  expect(Math.max(right, bottom)).toBeLessThanOrEqual(1);
});
