import { grid, missing, sprite, stripScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const ROOMS = grid(
  [
    [8, 1, 2, 3, 4, 5, 6],
    [13, 12, 11, 10, 9, 7],
    [14, 15, 16, 17, 18, 19, 20],
    [26, 25, 24, 23, 22, 21],
  ],
  [176, 246],
  372,
);

/** Everybody has frightened the next one, and the last one the first. */
const ROUND = [8, ...Array.from({ length: 26 }, (_, i) => i + 1).filter((id) => id !== 8)];

export default stripScene({
  id: -23441,
  level,
  texts,
  frame: 'nobody',
  size: [122, 137],
  clues: [0, 92],
  plates: false,
  chart: [1260, 1176],
  zoom: [1, 0.7],
  spots: ROOMS,
  links: Object.fromEntries(
    Object.entries(ROOMS).map(([id, [x, y]]) => [
      id,
      [
        { at: [x, y] as const, picture: 'glow' },
        { to: ROUND[(ROUND.indexOf(Number(id)) + 1) % ROUND.length] ?? 8, picture: 'scream', width: 44 },
      ],
    ]),
  ),
  front: [sprite('light=light', { at: [0, -526], active: false })],
  over: [missing()],
});
