/** The stairs of the lane cut open: a den under them, and each stair is a drawer. */
import {
  at,
  C,
  cel,
  coin,
  type Drawing,
  dyed,
  ellipse,
  fill,
  line,
  ownScreen,
  path,
  prop,
  roundRect,
  shade,
  stack,
} from '../../../../kit/index.ts';

/** Width and height of a stair, and where the lowest one ends. */
const [WIDE, HIGH, LEFT, FOOT] = [108, 88, 125, 1198];
const BALLS = [C.blue, C.red, C.green, C.yellow, C.purple];

/** What is in the drawers, from the lowest one up. */
const riches: readonly Drawing[] = [
  stack(BALLS.map((colour, i) => cel(ellipse(i * 18 - 36, i % 2 ? -8 : 0, 12), colour, { line: 3 }))),
  stack([-28, 0, 28].map((x, i) => at(coin('', 36), x, i % 2 ? -10 : 0))),
  stack([-26, 4, 32].map((x, i) => prop('chocolate-bar', 50, { x, y: -6, turn: i * 10 - 10, line: 3 }))),
  stack(
    [-26, 24].map((x, i) => dyed(prop(i ? 'sauropod' : 't-rex', 48, { x, y: -10, line: 3 }), i ? C.pink : C.green)),
  ),
  stack([-30, 0, 30].map((x, i) => prop('candy', 38, { x, y: i % 2 ? -12 : -2, line: 3 }))),
  stack([-24, 24].map((x, i) => prop(i ? 'racing-car' : 'automobile', 46, { x, y: -8, line: 3 }))),
  stack(
    [-28, 2, 30].map((x, i) => at(coin('', 36), x, i % 2 ? -12 : 0)),
    prop('gem-stone', 40, { y: -12, line: 3 }),
  ),
];

const stair = (i: number, isOpen: boolean) => {
  const [x, y] = [LEFT + i * WIDE, FOOT - (i + 1) * HIGH];
  // The first and the last one go on beyond the edge.
  const [from, to] = [i ? x : x - 140, i < 6 ? x + WIDE : x + WIDE + 140];
  const tread = cel(roundRect(from - 8, y, to - from + 12, 17, 4), '#E0A468');
  if (!isOpen) {
    return stack(
      cel(path`M${from},${y}H${to}V${y + HIGH}H${from}z`, '#B9793F', {
        inside: line(roundRect(x + 12, y + 28, WIDE - 24, HIGH - 42, 4), '#96602F', 4),
      }),
      cel(ellipse(x + WIDE / 2, y + 51, 6), '#E8C27A', { line: 3 }),
      tread,
    );
  }
  return stack(
    cel(path`M${from},${y}H${to}V${y + HIGH}H${from}z`, '#5C3A2A'),
    tread,
    at(riches[i] ?? riches[0] ?? stack(), x + WIDE / 2, y + 48),
    cel(roundRect(x + 2, y + 54, WIDE - 4, 46, 5), '#D08A4A', {
      inside: line(path`M${x + 4},${y + 62}H${x + WIDE}`, '#EDB277', 4),
    }),
    cel(ellipse(x + WIDE / 2, y + 79, 7), '#FFD36A', { line: 3 }),
  );
};

export const staircase = (isOpen: boolean): Drawing =>
  ownScreen(
    isOpen ? '#FFDFA8' : '#7F93A8',
    Array.from({ length: 12 }, (_, i) => fill(path`M${i * 90},0h42V1200h-42z`, isOpen ? '#FFD898' : '#778BA1')),
    !isOpen && [
      line('M60,560Q280,624 470,560', '#7A5468', 5),
      cel(ellipse(470, 558, 10), '#C9D3E2'),
      [216, 262].map((x) => cel(roundRect(x, 580, 9, 26, 3), '#F0C57E', { line: 3 })),
    ],
    // Under the stairs: a wall with light from a bulb, and boards.
    fill(
      `M${LEFT},${FOOT}${Array.from({ length: 7 }, (_, i) => `V${FOOT - i * HIGH}H${LEFT + (i + 1) * WIDE}`).join('')}H1000V1750H0V${FOOT}z`,
      isOpen ? '#E8B77C' : '#8A5F43',
    ),
    // The one bulb of the den shines on him, and on his shadow.
    !isOpen && fill(ellipse(748, 1010, 196, 236), '#FFD992'),
    fill('M0,1130H1000V1750H0z', isOpen ? '#B98552' : '#84593D'),
    !isOpen && fill(ellipse(610, 1186, 330, 60), '#D9A05E'),
    line('M0,1130H1000M0,1226H1000M0,1310H1000', shade(isOpen ? '#B98552' : '#84593D', 0.2), 5),
    Array.from({ length: 7 }, (_, i) => stair(i, isOpen)),
  );
