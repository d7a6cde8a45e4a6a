import { node, placeScene, spot, sprite } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const at = (i: number) => [278 + ((i - 1) % 3) * 222, 196 + Math.floor((i - 1) / 3) * 206] as const;
const all = [1, 2, 3, 4, 5, 6, 7, 8, 9];

export default placeScene({
  id: -21292,
  level,
  texts,
  places: {
    ...Object.fromEntries(all.map((i) => [i, { at: at(i), as: `lit${i}`, was: `dark${i}` }])),
    ...Object.fromEntries(
      [1, 2, 3, 4, 5, 8, 9].map((i) => [i + 10, { at: [at(i)[0] + 52, at(i)[1] + 46, 3] as const, scale: 0.8 }]),
    ),
  },
  scenery: all.map((i) => node(`${i}_touchShowNode`, { at: spot(...at(i)), size: [214, 198] })),
  front: [sprite('tea=tea', { at: spot(at(7)[0] + 52, at(7)[1] + 50), z: 4, active: false })],
});
