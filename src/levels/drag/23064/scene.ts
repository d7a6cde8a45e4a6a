/*
 * Lays out the ferry with a bench seat for each passenger in `groups`, and the closing picture
 * above it all. Boat, crowd and rails stand at one point, so they tilt together. The level finds
 * the things by the names given here, so a name must change in both.
 */
import {
  actor,
  lastScene,
  node,
  pileScene,
  screenSpot,
  sprite,
  standing,
  thing,
  type XY,
} from '../../../common/drag/index.ts';
import level, { groups } from './index.ts';
import texts from './texts.ts';

/** Three rows of benches on either side. */
const bench = (side: -1 | 1, i: number): XY => [side * (70 + (i % 5) * 66), 186 - Math.floor(i / 5) * 140];
/**
 * Key 1 comes first and takes the left benches: its number 6 sits at -136, 46.
 */
const [shade = [], sun = []] = Object.values(groups);
/**
 * Same as the keel's centre in the level; otherwise the ship would slide while leaning.
 */
const WATER: XY = [0, -245];

export default pileScene({
  id: -23064,
  level,
  texts,
  deals: 'all',
  rows: 3,
  scenery: [standing('boat', WATER), standing('crowded', WATER)],
  innocent: [
    actor('hanging', [-240, 196], { scale: 0.5 }),
    actor('captain', [0, 118], { scale: 0.42, active: false }),
    thing('buoy', [0, 40], { active: false }),
    thing('anchor', [0, -90], { active: false }),
  ],
  front: [
    standing('rails', WATER),
    thing('peeps', [250, -282], { angle: 8 }),
    sprite('waves=waves', { ownOrigin: true }),
    sprite('pier=pier', { ownOrigin: true }),
  ],
  above: [
    lastScene(
      'open',
      thing('porpoise', screenSpot(500, 1204), { scale: 1.7 }),
      standing('drips', screenSpot(500, 1016)),
      node(
        'balanced',
        { at: screenSpot(500, 1024), angle: 5 },
        standing('deck', [0, 142], { scale: 0.7 }),
        actor('amazed', [0, 120], { scale: 0.76 }),
        standing('bow', [0, 142], { scale: 0.7 }),
      ),
      standing('splash', screenSpot(0, 0)),
    ),
  ],
  areas: { 1: { at: [-190, 60], size: [370, 560] }, 2: { at: [190, 60], size: [370, 560] } },
  pieces: Object.fromEntries([
    ...shade.map((id, i) => [id, { at: bench(-1, i), z: i }] as const),
    ...sun.map((id, i) => [id, { at: bench(1, i), z: i }] as const),
  ]),
});
