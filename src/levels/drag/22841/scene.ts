import { rankScene, sprite, tiers } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const STATIONS = Object.fromEntries(
  Object.entries(tiers(9, 148, 66)).map(
    ([
      id,
      {
        at: [x, y],
        seats: [sx, sy] = [0, 0],
        ...place
      },
    ]) => [id, { ...place, at: [x, y - 76] as const, seats: [sx, sy - 84] as const }],
  ),
);

export default rankScene({
  vacant: 'nobody',
  placed: 'done',
  id: -22841,
  level,
  texts,
  strip: [
    19, 34, 26, 24, 23, 18, 9, 7, 35, 8, 44, 31, 30, 29, 12, 11, 10, 5, 4, 21, 17, 41, 40, 39, 38, 27, 25, 28, 20, 13,
    46, 45, 43, 42, 37, 36, 33,
  ],
  size: [104, 117],
  pitch: [112, 117],
  places: STATIONS,
  start: -410,
  board: [
    sprite('wall=wall'),
    ...Array.from({ length: 9 }, (_, i) =>
      sprite(`home=home${i + 1}`, { at: [66, (4 - i) * 148 - 76], ownOrigin: true, active: false }),
    ),
  ],
  front: [
    sprite('conductor=32', { at: [-154, 668] }),
    sprite('driver=67', { at: [154, 668] }),
    sprite('dumpling=dumpling', { at: [0, 664] }),
    sprite('dinner=dinner', { at: [0, 632], active: false }),
    sprite('fondness=fondness', { at: [0, 724], active: false }),
  ],
});
