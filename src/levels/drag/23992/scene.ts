/*
 * Lays out ten people round a jar and hands the player ten tokens, each with its own name.
 * Positions and scales come from one table, `PEOPLE`, which is read twice: directly as `things`,
 * and once more to build the `sated` targets. A figure that is moved in the table therefore takes
 * its second target along.
 */
import { actor, lastScene, screenSpot, sprite, thing, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Three have climbed the roof, one is on his way; the others stand and sit round the jar. */
const PEOPLE: Readonly<Record<number, { at: readonly [number, number]; scale: number; z?: number }>> = {
  1: { at: [-296, -84], scale: 0.72 },
  2: { at: [250, 218], scale: 0.56 },
  3: { at: [300, -10], scale: 0.62 },
  4: { at: [-286, 226], scale: 0.56 },
  5: { at: [-200, -330], scale: 0.74 },
  6: { at: [-140, 130], scale: 0.62, z: -0.5 },
  7: { at: [180, -100], scale: 0.66, z: -0.5 },
  8: { at: [-308, -350], scale: 0.78, z: 1 },
  9: { at: [204, -318], scale: 0.72 },
  10: { at: [302, -350], scale: 0.8, z: 1 },
};
/** Whoever has drunk still has an answer to one more jug. */
const sated = Object.entries(PEOPLE).map(([who, { at, scale }]) =>
  thing(`sated${who}`, [at[0], at[1] + 190 * scale], [130 * scale, 280 * scale], { active: false, z: 4 }),
);

/**
 * The `sated` targets start with `active: false` and follow each figure's scale: for 1, y is -84 +
 * 190 * 0.72 = 52.8 and the size 93.6 by 201.6.
 */
export default tokenScene({
  id: -23992,
  level,
  texts,
  token: ['fair', 'free', 'evidence', 'handsOff', 'medicine', 'dearest', 'urgent', 'beauty', 'meeting', 'takeBack'],
  scenery: [
    sprite('ladder=ladder', { at: [322, -96], ownOrigin: true, scale: 0.9 }),
    sprite('stool=stool', { at: [304, -302] }),
  ],
  innocent: [
    sprite('moon=moon', { at: [20, 364], z: -2 }),
    actor('nai', [60, -96], { scale: 0.74, z: -1 }),
    actor('guo', [-70, -190], { scale: 0.86, z: -1 }),
    sprite('jar=jar', { at: [0, -340], ownOrigin: true, z: 2 }),
    sprite('cat=cat', { at: [54, -34], ownOrigin: true, scale: 0.9, z: 3 }),
    ...sated,
  ],
  things: PEOPLE,
  figures: 'all',
  above: [lastScene('morning', actor('rider', screenSpot(500, 774), { scale: 1.45, by: 'lap' }))],
});
