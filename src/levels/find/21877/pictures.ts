/** Inside the tank at the company's reception: everything the goldfish must not forget. */
import {
  at,
  C,
  cel,
  creature,
  dyed,
  ellipse,
  fill,
  gradient,
  line,
  note,
  ownScene,
  pictures,
  poster,
  prop,
  roundRect,
  stack,
} from '../../../../kit/index.ts';

const memo = (lines: string[], turn: number) =>
  stack(
    note(lines, {
      width: Math.max(...lines.map((text) => text.length)) * 30 + 26,
      height: lines.length * 36 + 22,
      turn,
    }),
    cel(ellipse(0, -(lines.length * 18 + 8), 7), C.red, { line: 3 }),
  );
const weed = stack(
  [-44, -16, 14, 44].map((x, i) =>
    line(`M${x},90C${x - 30},40 ${x + 30},0 ${x + (i % 2 ? 14 : -14)},${-70 - (i % 2) * 20}`, '#3D2436', 31),
  ),
  [-44, -16, 14, 44].map((x, i) =>
    line(
      `M${x},90C${x - 30},40 ${x + 30},0 ${x + (i % 2 ? 14 : -14)},${-70 - (i % 2) * 20}`,
      i % 2 ? '#4FA84E' : '#6CC95A',
      21,
    ),
  ),
);
const tank = stack(
  fill(roundRect(-500, -390, 1000, 780, 0), gradient(['#C9F0FA', '#6CC0E8'])),
  // the office beyond the glass
  fill(roundRect(330, -150, 170, 250, 20) + roundRect(-500, -180, 150, 200, 20), '#A8D8EE', { opacity: 0.7 }),
  [0, 1, 2, 3, 4].map((i) => fill(`M${i * 230 - 520},-390l90,0l-160,620l-90,0z`, '#FFFFFF', { opacity: 0.12 })),
  cel('M-520,250Q-380,200 -220,240T80,232T340,242T520,226V420H-520z', '#F2D08A', {
    inside: line('M-400,300q20,-10 40,0M-100,330q20,-10 40,0M220,300q20,-10 40,0', '#D9A85A', 5),
  }),
  [
    [-300, 290, 22],
    [-60, 280, 16],
    [160, 300, 24],
    [400, 290, 18],
  ].map(([x = 0, y = 0, r = 10], i) =>
    cel(ellipse(x, y, r, r * 0.7), [C.pink, C.teal, C.purple, C.orange][i] ?? C.pink, { line: 3.5 }),
  ),
  [
    [-180, -250],
    [40, -120],
    [300, -300],
    [-400, 60],
    [120, 60],
  ].map(([x = 0, y = 0], i) => line(ellipse(x, y, 10 + (i % 3) * 5), '#FFFFFF', 4, { opacity: 0.8 })),
);

export default pictures('f21877', {
  bg: ownScene(at(tank, 500, 390)),
  fish: creature('前台', dyed(prop('tropical-fish', 180), '#FFB04A')),
  /** Whom he meets for the first time, every day. */
  wife: creature(
    '老婆',
    stack(dyed(prop('tropical-fish', 118, { flip: true }), '#FF9FB8'), prop('ribbon', 40, { x: 8, y: -52 })),
  ),
  cat: creature(
    '经理',
    stack(prop('cat-face', 230), fill(roundRect(-130, -130, 260, 260, 40), '#9ADBF2', { opacity: 0.35 })),
  ),
  banner: poster(
    '#6CC0E8',
    'dots',
    [dyed(prop('tropical-fish', 150), '#FFB04A'), 106, 100],
    [memo(['你吃', '过了'], 6), 230, 90],
  ),
  /** The third breakfast of a fish who has forgotten two. */
  food: stack(
    prop('salt', 150, { y: -60, turn: 190 }),
    Array.from({ length: 11 }, (_, i) =>
      cel(ellipse(((i * 37) % 90) - 55, 30 + i * 13, 8, 6), [C.red, C.orange, C.yellow][i % 3] ?? C.red, { line: 3 }),
    ),
  ),
  weed,
  castle: stack(
    cel('M-84,84V-30H-60V-6H-36V-30H-12V-90H-20L0,-130L20,-90H12V-30H36V-6H60V-30H84V84z', '#C7A6E0'),
    cel('M-22,84V36Q0,8 22,36V84z', '#6A4A8C'),
    cel(ellipse(0, -56, 8, 12), '#6A4A8C', { line: 3 }),
  ),
  1: memo(['这是水'], -4),
  2: memo(['你吃过了'], 3),
  3: memo(['玻璃！'], 8),
  4: memo(['左边那位', '是你老婆'], -5),
  5: memo(['城堡是', '塑料的'], 4),
  6: memo(['别追泡泡'], -3),
  7: memo(['周一换水'], 6),
  8: memo(['外面那只', '不是朋友'], -6),
  9: memo(['这张你', '看过了'], 12),
  10: memo(['装忘了能', '多吃一顿'], -5),
});
