import { placeScene, spot, sprite } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Unpacked before the feet of whoever ordered it. */
const before = (x: number, ...ids: number[]) =>
  Object.fromEntries(
    ids.map((id, i) => [
      id,
      { at: [x + ((i % 3) - 1) * 58 + (i > 2 ? 28 : 0), 608 + Math.floor(i / 3) * 62, 2] as const, as: `t${id}` },
    ]),
  );

export default placeScene({
  id: -23165,
  level,
  texts,
  places: {
    ...before(232, 1, 2, 3, 4, 5),
    ...before(412, 6, 7, 8, 9, 10),
    ...before(590, 11, 12, 13, 14),
    ...before(768, 15, 16, 17, 18),
  },
  owners: {
    node_1: { figure: 'old', at: [232, 580], scale: 0.66 },
    node_2: { figure: 'beard', at: [412, 580], scale: 0.66 },
    node_3: { figure: 'boxer', at: [590, 580], scale: 0.66 },
    node_4: { figure: 'girl', at: [768, 580], scale: 0.66, bubble: 358 },
  },
  front: [sprite('coat=coat', { at: spot(500, 180), z: 5, active: false })],
});
