/** The meeting room on the last night of the year: the bonus is drawn in crayon, and so is what it buys. */
import {
  armchair,
  at,
  banknote,
  bust,
  C,
  card,
  cel,
  changing,
  crayoned,
  type Drawing,
  ellipse,
  fill,
  head,
  INK,
  LOOKS,
  line,
  live,
  longTable,
  onFeet,
  path,
  pictures,
  place,
  polygon,
  prop,
  put,
  roundRect,
  scene,
  stack,
  steaming,
  stool,
} from '../../../../kit/index.ts';

const drawn = (thing: Drawing, size = 1) => crayoned(size === 1 ? thing : at(thing, 0, 0, { scale: size }));
const cash = stack(
  cel(roundRect(-37, -22, 74, 44, 6), '#8FD6A0'),
  line(ellipse(0, 0, 11), '#2E7A4A', 5),
  line('M-28,-10h8M20,10h8', '#2E7A4A', 4),
);
const noodles = stack(
  cel('M-44,-34H44L34,40H-34z', '#E8455E', { inside: fill('M-46,-8h92v22h-92z', '#FFE08A') }),
  cel(roundRect(-50, -46, 100, 16, 8), '#FFF6E3'),
  line('M20,-46l26,-44M8,-46l26,-48', '#C98A4E', 6),
);
const punchClock = stack(
  cel(roundRect(-44, -64, 88, 128, 12), '#8E9BD0'),
  cel(ellipse(0, -24, 28), '#FFFFFF', { line: 3 }),
  line('M0,-24v-16M0,-24h12', INK, 4),
  cel(roundRect(-30, 22, 60, 12, 3), '#4A4763', { line: 3 }),
  cel(polygon([-20, 28], [20, 28], [20, 62], [-20, 62]), '#FFF6E3', { line: 3 }),
);
const shredder = stack(
  cel(roundRect(-48, 0, 96, 84, 8), '#7A8FB5', {
    inside: line('M-30,20v48M-10,20v48M10,20v48M30,20v48', '#5B6E94', 5),
  }),
  cel(roundRect(-58, -26, 116, 30, 8), '#4A4763'),
  cel(polygon([-28, -70], [28, -70], [28, -20], [-28, -20]), '#FFFFFF', {
    line: 3,
    inside: line('M-18,-56h36M-18,-44h30', '#B9AFC6', 4),
  }),
);
const rota = (colour: string) =>
  stack(
    cel(roundRect(-74, -58, 148, 116, 6), '#FFFFFF'),
    fill(roundRect(-74, -58, 148, 24, 0), colour),
    [0, 1, 2, 3, 4, 5, 6].map((i) =>
      colour === '#7A8FB5'
        ? line(path`M${-62 + i * 20},-20h12M${-62 + i * 20},4h12M${-62 + i * 20},28h12`, '#5A5470', 9)
        : prop('sun', 24, { x: -57 + i * 19, y: -14 + (i % 2) * 34, line: 2 }),
    ),
  );
const tower = stack(
  [0, 1, 2].map((row) =>
    Array.from({ length: 3 - row }, (_, i) =>
      prop('tropical-drink', 62, { x: (i - (2 - row) / 2) * 54, y: -row * 56 }),
    ),
  ),
);

export default pictures('f23199', {
  bg: scene(
    place('officeFloor.meeting', {
      size: 'full',
      time: 'night',
      without: ['board', 'chairLeftFar', 'chairRightFar', 'chairLeft', 'chairRight', 'throne', 'table'],
    }),
    put(
      stack(
        cel(roundRect(-160, -100, 320, 190, 10), '#C9D3E2'),
        fill(roundRect(-146, -86, 292, 162, 4), '#FFFFFF'),
        cel(roundRect(-70, 90, 140, 10, 4), '#B9BFD2', { line: 3 }),
      ),
      500,
      604,
    ),
  ),
  table: onFeet(longTable({})),
  token: drawn(cash),
  banner: card.plain(
    '#F7F5FF',
    [drawn(stack([-1, 0, 1].map((i) => at(cash, i * 84, Math.abs(i) * 8, { turn: i * 8 })))), 178, 48],
    [head({ ...LOOKS.boss, mood: 'smug', look: 1 }), 66, 112, { scale: 0.86 }],
    [drawn(prop('lobster', 110)), 226, 124],
  ),
  boss: live('boss', { pose: 'point', mood: 'smug', look: 1 }),
  nuo: live('chengNuo', { pose: 'shrug', mood: 'doubt', look: -1 }),
  cash: drawn(
    stack(
      [-1, 0, 1].map((i) => at(cash, i * 84, 0)),
      [-0.5, 0.5].map((i) => at(cash, i * 84, 54)),
    ),
  ),
  bread: stack(
    steaming(prop('flatbread', 200)),
    at(banknote('100', { width: 90 }), 70, 16, { turn: 30 }),
    at(banknote('100', { width: 90 }), 84, 40, { turn: 46 }),
  ),
  ...changing({
    1: [noodles, drawn(prop('lobster', 150))],
    2: [
      stool({ width: 92, colour: '#4FB3F0' }),
      drawn(stack(armchair({ width: 170, colour: '#FFCB3D' }), prop('crown', 76, { y: -196 }))),
    ],
    3: [
      cel(roundRect(-56, -190, 112, 190, 8), '#9FB0D4', {
        inside: line(roundRect(-44, -178, 88, 166, 4), '#7F92BC', 4),
      }),
      drawn(
        stack(
          cel(roundRect(-60, -190, 120, 190, 8), '#FFFFFF'),
          fill(roundRect(-50, -180, 100, 90, 4), '#9FE0F7'),
          fill(roundRect(-50, -96, 100, 46, 0), '#3F9FE0'),
          fill(roundRect(-50, -50, 100, 40, 0), '#FFE08A'),
          prop('sailboat', 52, { x: 8, y: -104 }),
          prop('sun', 36, { x: -26, y: -152 }),
        ),
      ),
    ],
    4: [
      prop('potted-plant', 110),
      drawn(
        stack(
          prop('palm-tree', 170, { x: -26, y: -40 }),
          prop('palm-tree', 120, { x: 44, y: -14 }),
          prop('coconut', 42, { x: 20, y: 40 }),
        ),
      ),
    ],
    5: [prop('glass-of-water', 66), drawn(tower)],
    6: [
      shredder,
      drawn(
        stack(
          prop('racing-car', 10),
          cel('M-92,20Q-100,-40 -40,-44H44Q98,-40 92,20z', C.red),
          cel(roundRect(-104, 14, 208, 30, 15), '#5A5470'),
          line('M70,-40V-120', INK, 6),
          prop('star', 40, { x: 70, y: -126 }),
          at(bust({ ...LOOKS.chengNuo, mood: 'laugh' }, 30), -8, -36, { scale: 0.5 }),
        ),
      ),
    ],
    7: [rota('#7A8FB5'), drawn(rota('#FF86AE'))],
    8: [punchClock, drawn(prop('ferris-wheel', 190))],
    9: [prop('hot-beverage', 80), drawn(prop('desert-island', 130))],
  }),
});
