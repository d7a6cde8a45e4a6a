/*
 * Places the level's pictures on the stage and hands them, with the rules and texts, to duelScene.
 * Pictures are found by name, so the numbered guests, does and lies here must exist in the picture
 * set. Much of it starts inactive and waits to be shown. The closing concert is stacked in list
 * order: back of the cage, soloist, then front bars.
 */
import { actor, duelScene, lastScene, screenSpot, spot, sprite, standing, thing } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Where the audience settles: behind the rail in the water, or on it. */
const SEATS = [
  [424, 472],
  [576, 472],
  [346, 520],
  [500, 472],
  [654, 520],
  [350, 472],
  [650, 472],
  [410, 540],
  [588, 548],
] as const;

/**
 * Guests seated at y 472 get z 2, in front of the rail at z 1; the others get 0 and sit behind it.
 * The heap of thrown things uses (i * 4 + 3) % 9, which gives nine different columns: 3, 7, 2 and
 * so on, so x 704, 776, 686.
 */
export default duelScene({
  id: -23688,
  level,
  texts,
  things: [
    standing('boat', spot(500, 436), { z: 1 }),
    thing('rail', spot(500, 512), { z: 1, scale: 1.5 }),
    ...SEATS.map(([x, y], i) => standing(`guest${i + 1}`, spot(x, y), { z: y === 472 ? 2 : 0, active: false })),
    thing('rain', spot(500, 390), { z: 2, active: false }),
    standing('stool', spot(290, 710), { z: 2 }),
  ],
  people: {
    boy: { at: spot(492, 460), scale: 0.42 },
    oldMan: { at: spot(290, 716), tall: 436, z: 2 },
    girl: { at: spot(716, 716), z: 2 },
  },
  front: [
    standing('cage', spot(0, 0), { z: 3 }),
    standing('bird', spot(488, 708), { scale: 0.76, z: 3 }),
    ...Array.from({ length: 9 }, (_, i) =>
      standing(`does${i + 1}`, spot(602, 506), { scale: 1.15, z: 4, active: false }),
    ),
    thing('notes', spot(470, 470), { z: 4, active: false }),
    ...Array.from({ length: 9 }, (_, i) =>
      thing(`lies${i + 1}`, spot(650 + ((i * 4 + 3) % 9) * 18, 700 + (i % 3) * 12), {
        angle: i * 40,
        z: 3,
        active: false,
      }),
    ),
    sprite('thrown=thrown', { z: 4, active: false }),
  ],
  above: [
    lastScene(
      'concert',
      standing('home', screenSpot(500, 1290)),
      actor('soloist', screenSpot(500, 1244), { scale: 1.16 }),
      standing('bars', screenSpot(500, 1290)),
      thing('wrongNote', screenSpot(684, 880)),
      actor('zhu', screenSpot(226, 1330), { scale: 1.1 }),
      actor('di', screenSpot(782, 1330), { scale: 1.05 }),
    ),
  ],
});
