import { sprite, stripScene, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const tier = (y: number, ...ids: number[]) =>
  ids.map((id, i): [number, XY] => [id, [(i - (ids.length - 1) / 2) * 148 - 40, y]]);

export default stripScene({
  id: -23126,
  level,
  texts,
  board: [sprite('wall=wall')],
  front: [sprite('cat=cat', { at: [196, 448] })],
  frame: 'nobody',
  size: [128, 144],
  clues: [0, -66],
  cluesGo: true,
  plates: false,
  start: 200,
  spots: Object.fromEntries([
    ...tier(-472, 56),
    ...tier(-324, 1, 2),
    ...tier(-176, 3, 4, 5),
    ...tier(-28, 6, 7, 8),
    ...tier(120, 9, 10, 11),
    ...tier(268, 12, 13),
    ...tier(416, 14),
  ]),
});
