/*
 * Builds the scene of a level played with eleven tokens, each with a name, a spot in the two rows
 * at the bottom and a numbered thing. Most things carry two spots, at and to, with a scale of
 * their own. The pieces in front that start with active false are there from the beginning but out
 * of sight, and the news scene is laid out apart for the end.
 */
import { actor, lastScene, screenSpot, sprite, standing, thing, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Six in front, five behind them. */
const UNDER = Array.from({ length: 11 }, (_, i): [number, number] =>
  i < 6 ? [i * 118 - 295, -381] : [(i - 6) * 118 - 236, -440],
);
/** Who takes an appliance's place on the shelf sits there, legs over the edge. */
const SHELF = 174;
/**
 * Both spots share x, and to is 66 less in y: shelf(-46) gives at [-46, 174] and to [-46, 108].
 */
const shelf = (x: number) => ({ at: [x, SHELF] as const, to: [x, SHELF - 66] as const, scale: 0.56 });

/**
 * Token names, places in UNDER and things number eleven each, so a change to one list needs the
 * others. Thing 6 is a bare spot and has no entry among the figures.
 */
export default tokenScene({
  id: -23577,
  level,
  texts,
  token: ['ye', 'bai', 'mum', 'nai', 'guo', 'cat', 'nuo', 'ma', 'ke', 'he', 'shi'],
  tokens: UNDER,
  scenery: [standing('stool', [206, -272])],
  things: {
    1: { at: [66, -268], to: [206, -290], scale: 0.84, z: 1 },
    2: { at: [-230, 316], to: [-236, 130], scale: 0.56 },
    3: shelf(-46),
    4: shelf(304),
    5: { at: [-318, -110], to: [-328, -338], scale: 0.62, z: 2 },
    6: [-10, -338],
    7: { at: [-160, -300], to: [-282, -300], scale: 0.98 },
    8: { at: [-116, 60], to: [-30, -118], scale: 0.47 },
    9: shelf(62),
    10: shelf(200),
    11: { at: [300, -110], to: [302, -88], scale: 0.5 },
  },
  innocent: [thing('family', [-40, 372]), thing('thermos', [322, -268])],
  figures: ['1new', '2new', '3new', '4new', '5new', '7new', '8new', '9new', '10new', '11new'],
  front: [
    standing('shells', [-40, -336], { active: false }),
    standing('seat', [-160, -300], { active: false, scale: 1.16 }),
    actor('fang', [-146, -300], { scale: 0.98 }),
    standing('frame', [190, -290], { active: false }),
    thing('basin', [150, -304]),
    thing('tie', [108, -300]),
    sprite('hideout=hideout', { at: [0, -344], ownOrigin: true }),
  ],
  above: [
    lastScene(
      'news',
      actor('reads', screenSpot(610, 1106), { by: 'lap', scale: 1.4 }),
      standing('bath', screenSpot(610, 1250)),
      standing('onAir', screenSpot(610, 850)),
      standing('seat=couch', screenSpot(236, 1330), { scale: 1.6 }),
      actor('watches', screenSpot(250, 1330), { scale: 1.4 }),
    ),
  ],
});
