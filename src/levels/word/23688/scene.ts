import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Where the audience settles: behind the rail in the water, or on it. */
const SEATS = [
  [420, 574],
  [356, 580],
  [660, 560],
  [400, 534],
  [470, 500],
  [630, 534],
  [350, 534],
  [476, 584],
  [676, 534],
] as const;

export default duelScene({
  id: -23688,
  level,
  texts,
  things: [
    sprite('boat=boat', { at: spot(560, 566) }),
    sprite('rail=rail', { at: spot(500, 580), z: 1 }),
    ...SEATS.map(([x, y], i) =>
      sprite(`guest${i + 1}=guest${i + 1}`, { at: spot(x, y), ownOrigin: true, z: y === 534 ? 2 : 0, active: false }),
    ),
    sprite('rain=rain', { at: spot(500, 390), z: 2, active: false }),
    sprite('stool=stool', { at: spot(290, 710), ownOrigin: true, z: 2 }),
  ],
  people: {
    boy: { at: spot(560, 556), scale: 0.46 },
    oldMan: { at: spot(290, 716), tall: 350, z: 2 },
    girl: { at: spot(716, 716), z: 2 },
  },
  front: [
    sprite('cage=cage', { at: spot(470, 600), scale: 1.7, z: 3 }),
    ...Array.from({ length: 9 }, (_, i) =>
      sprite(`does${i + 1}=does${i + 1}`, { at: spot(514, 606), z: 4, active: false }),
    ),
    sprite('notes=notes', { at: spot(430, 500), z: 4, active: false }),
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
});
