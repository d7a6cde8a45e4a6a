import { placeScene, spot, sprite } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Four on each shelf, from left to right. */
const shelves = [
  ['25', 'paomian', 'cj1'],
  ['32', 'kele', 'cj2'],
  ['31', 'shutiao', 'cj3'],
  ['30', 'boluobao', 'cj4'],
  ['36', 'cafe', 'cj5'],
  ['28', 'youtiao', 'cj6'],
  ['38', 'pijiu', 'cj7'],
  ['33', 'xigua', 'cj8'],
  ['29', 'niupai', 'cj9'],
  ['27', 'dianxin', 'cj10'],
  ['34', 'jiaozi', 'cj11'],
  ['35', 'chaofen', 'cj12'],
] as const;

export default placeScene({
  id: -23578,
  level,
  texts,
  places: Object.fromEntries(
    shelves.map(([id, was, as], i) => [
      id,
      { at: [242 + (i % 4) * 172, 258 + Math.floor(i / 4) * 177], was, as, acts: true },
    ]),
  ),
  front: [
    sprite('lemon=lemon', { at: spot(470, 660), z: 3 }),
    sprite('hand=hand', { at: spot(500, 600), z: 4, active: false }),
  ],
});
