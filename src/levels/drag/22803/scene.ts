/*
 * Lays out the lift shaft and the machine, and tells pileScene where each piece belongs. Places in
 * the machine are counted from its middle; 'from' is where a piece waits if not in the box.
 */
import { actor, lastScene, pileScene, screenSpot, sprite, standing, thing } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** The machine's middle, and where in it something is missing, at its own size. */
const [X, Y, SIZE] = [204, 262, 0.85];
/**
 * Scales offset and piece alike, so both fit the shrunken machine: (-116, 108) becomes 204 - 98.6
 * and 262 + 91.8, about (105, 354).
 */
const gap = (dx: number, dy: number) => ({ at: [X + dx * SIZE, Y + dy * SIZE] as const, scale: SIZE });

/**
 * 'grandpa' and 'holding' share spot and scale, so that swapping them does not make him jump.
 */
export default pileScene({
  id: -22803,
  level,
  texts,
  outlines: true,
  pile: [98, -398],
  scenery: [standing('peg', [286, 18]), thing('machine', [X, Y], { scale: SIZE })],
  innocent: [
    standing('shut=ro', [-166, -166], { scale: 1.3 }),
    thing('blade', [-60, 410]),
    standing('hook', [0, 318]),
    standing('stairs', [168, -300]),
    thing('intercom', [84, -10]),
    actor('neighbour', [174, -226], { scale: 0.62, by: 'lap' }),
    actor('grandpa', [304, -458], { scale: 0.78 }),
    actor('holding', [304, -458], { scale: 0.78, active: false }),
  ],
  front: [
    thing('cow', [-166, 290], { active: false }),
    actor('yan', [X, Y], { active: false }),
    sprite('spark=21', { at: [X, Y + 20], active: false }),
  ],
  above: [lastScene('roof', actor('niu', screenSpot(600, 1010), { scale: 1.3, active: false }))],
  pieces: {
    // Well away from where things come out of the box.
    1: gap(-116, 108),
    2: gap(10, 100),
    3: { ...gap(134, 96), from: [286, -16] },
    4: { ...gap(-126, -20), from: [178, -208] },
    5: gap(0, -20),
    8: gap(130, -20),
    7: { ...gap(-126, -130), from: [304, -344] },
    9: gap(0, -134),
    10: { ...gap(130, -130), from: [286, -446] },
    6: { at: [-166, -356], scale: 1.4 },
  },
});
