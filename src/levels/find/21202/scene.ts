/*
 * Places the pictures of the bed level on the stage and on the tall last screen. In names such as
 * `bed1=tucked1` the left part picks the picture and the right part names the node, so one picture
 * can appear twice under different names. The sleepers and the dark start inactive and wait for
 * the level to show them. `AWAKE` feeds both the innocent sheep and the glowing eyes, which keeps
 * the two together.
 */
import {
  actor,
  findScene,
  lastScene,
  node,
  painted,
  screenSpot,
  spot,
  sprite,
  standing,
  thing,
} from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Where those who were found lie down: eleven in two rows, and their places at the bed's head are hers. */
const BEDS = Array.from({ length: 11 }, (_, i) => spot(452 + (i % 6) * 48 + (i > 5 ? 24 : 0), i > 5 ? 432 : 394));

/** Of the number, the runners and the coffee drinkers the one who does not sleep. */
const AWAKE = [spot(240, 648), spot(766, 656), spot(868, 580)] as const;

/**
 * Eyes glow 52 to the right of a sheep, but 52 to the left for the drinker, who is flipped: 868
 * becomes 816. The fourth pair repeats the spot of find 4 and has to move with it, as `12=thing12`
 * has to move with find 12.
 */
export default findScene({
  id: -21202,
  tall: true,
  level,
  texts,
  scenery: [
    standing('moon=shining', spot(560, 198)),
    ...BEDS.map((at, i) => sprite(`bed${i + 1}=tucked${i + 1}`, { at, active: false })),
    actor('songFen', spot(352, 604), { scale: 0.74 }),
    sprite('12=thing12', { at: spot(470, 446), active: false }),
    thing('beizi', spot(538, 530)),
    sprite('lump=lump', { at: spot(470, 546), ownOrigin: true }),
  ],
  innocent: [thing('number', AWAKE[0]), thing('runner', AWAKE[1]), thing('sipper', AWAKE[2])],
  finds: {
    1: spot(376, 656),
    2: spot(236, 238),
    3: spot(636, 656),
    4: spot(506, 668),
    5: spot(868, 470),
    6: spot(214, 514),
    7: spot(72, 650),
    8: spot(926, 300),
    9: spot(764, 420),
    10: spot(236, 386),
    11: spot(690, 336),
    12: painted(spot(470, 446), [110, 100]),
  },
  things: {
    moon: { at: spot(560, 198), size: [232, 232] },
    cord: { picture: 'cord', at: spot(560, 342) },
  },
  front: [
    node(
      'dark',
      { active: false },
      standing('night', spot(0, 0)),
      ...[...AWAKE, spot(506, 668)].map((at, i) =>
        sprite(`glow=glow${i}`, { at: [at[0] + (i === 2 ? -52 : 52), at[1] + 14] }),
      ),
    ),
  ],
  above: [
    lastScene(
      'leap',
      actor('flying', screenSpot(540, 860)),
      ...Array.from({ length: 11 }, (_, i) =>
        sprite(`bed${i + 1}=asleep${i + 1}`, {
          at: screenSpot(388 + (i % 6) * 80 + (i > 5 ? 40 : 0), i > 5 ? 1056 : 962),
          scale: 1.36,
        }),
      ),
      actor('counts', screenSpot(264, 1064), { scale: 1.05 }),
      thing('beizi=quilt', screenSpot(504, 1222), { size: [660, 270] }),
      standing('foot', screenSpot(834, 1270)),
    ),
  ],
});
