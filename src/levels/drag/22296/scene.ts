import { grid, lastPicture, sprite, stripScene } from '../../../common/drag/index.ts';
import level, { TUNED } from './index.ts';
import texts from './texts.ts';

const PLAYERS = grid(
  [
    ['11', '51', '51b', '35'],
    ['38', '39', '52', '53'],
    ['14', '17', '46', '48'],
    ['38b', '39b', '55', '58'],
    ['60', '61', '62', '63'],
  ],
  [184, 178],
  372,
);

export default stripScene({
  id: -22296,
  level,
  texts,
  board: [sprite('wall=wall', { at: [0, 0] })],
  over: [lastPicture('ding')],
  frame: 'own',
  size: [76, 86],
  plates: false,
  start: -113,
  links: Object.fromEntries(
    Object.entries(PLAYERS).flatMap(([id, [x, y]], i) =>
      !TUNED.includes(id) ? [] : [[id, { at: [x + 64, y + 44], picture: 'note', angle: (i % 3) * 12 - 12 }] as const],
    ),
  ),
  twins: [
    ['51', '51b'],
    ['38', '38b'],
    ['39', '39b'],
  ],
  spots: Object.fromEntries(Object.entries(PLAYERS).map(([id, [x, y]]) => [id, [x - 50, y - 40] as const])),
});
