import { sprite, stripScene, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const [OUT, IN] = [296, 128];
const rows = [264, 92, -80, -252];

export default stripScene({
  id: -23472,
  level,
  texts,
  front: [sprite('fang=fang', { at: [0, 20], scale: 1.7, active: false })],
  frame: 'own',
  placed: 'done',
  size: [118, 133],
  plates: false,
  spots: Object.fromEntries(
    rows.flatMap((y, row) =>
      [-OUT, -IN, IN, OUT].map((x, i): [number, XY] => [
        [
          [1, 3, 10, 2],
          [4, 5, 11, 12],
          [6, 7, 13, 14],
          [8, 9, 15, 16],
        ][row]?.[i] ?? 0,
        [x, y],
      ]),
    ),
  ),
});
