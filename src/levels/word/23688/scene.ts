import { actor, duelScene, lastScene, screenSpot, spot, sprite } from '../../../common/word/index.ts';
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

export default duelScene({
  id: -23688,
  level,
  texts,
  things: [
    sprite('boat=boat', { at: spot(500, 470) }),
    sprite('rail=rail', { at: spot(500, 500), z: 1, scale: 1.5 }),
    ...SEATS.map(([x, y], i) =>
      sprite(`guest${i + 1}=guest${i + 1}`, { at: spot(x, y), ownOrigin: true, z: y === 472 ? 2 : 0, active: false }),
    ),
    sprite('rain=rain', { at: spot(500, 390), z: 2, active: false }),
    sprite('stool=stool', { at: spot(290, 710), ownOrigin: true, z: 2 }),
  ],
  people: {
    boy: { at: spot(500, 462), scale: 0.4 },
    oldMan: { at: spot(290, 716), tall: 350, z: 2 },
    girl: { at: spot(716, 716), z: 2 },
  },
  front: [
    sprite('cage=cage', { at: spot(0, 0), ownOrigin: true, z: 3 }),
    sprite('bird=bird', { at: spot(488, 708), ownOrigin: true, scale: 0.76, z: 3 }),
    ...Array.from({ length: 9 }, (_, i) =>
      sprite(`does${i + 1}=does${i + 1}`, { at: spot(602, 506), ownOrigin: true, scale: 1.15, z: 4, active: false }),
    ),
    sprite('notes=notes', { at: spot(470, 470), z: 4, active: false }),
    ...Array.from({ length: 9 }, (_, i) =>
      sprite(`lies${i + 1}=lies${i + 1}`, {
        at: spot(540 + ((i * 4) % 9) * 34, 690 + (i % 3) * 12),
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
      sprite('home=home', { at: screenSpot(500, 1290), ownOrigin: true }),
      actor('soloist', screenSpot(500, 1244), { scale: 1.2 }),
      actor('zhu', screenSpot(226, 1330), { scale: 1.1 }),
      actor('di', screenSpot(782, 1330), { scale: 1.05 }),
    ),
  ],
});
