/** A building site above the clouds in early spring: the foreman is nine years old. */
import {
  at,
  C,
  card,
  cel,
  type Drawing,
  digger,
  dressUp,
  ellipse,
  fill,
  guest,
  head,
  line,
  onFeet,
  pail,
  path,
  person,
  pictures,
  place,
  prop,
  put,
  rigOf,
  rods,
  roundRect,
  rubble,
  scene,
  stack,
  tooling,
  torch,
  words,
} from '../../../../kit/index.ts';

const W = 165;
const pit = cel(path`M${-W - 14},-8H${W + 14}L${W},34H${-W}z`, '#7A5238');
const bars = stack(
  [-150, -90, -30, 30, 90, 150].map((x) => line(path`M${x},20V-170`, '#3D2436', 11)),
  [-40, -100, -160].map((y) => line(path`M-160,${y}H160`, '#3D2436', 11)),
  [-150, -90, -30, 30, 90, 150].map((x) => line(path`M${x},20V-170`, '#C8805A', 5)),
  [-40, -100, -160].map((y) => line(path`M-160,${y}H160`, '#C8805A', 5)),
);
const joints = stack(
  [-150, -30, 90].flatMap((x) => [-40, -160].map((y) => cel(ellipse(x, y, 8), C.yellow, { line: 3 }))),
);
const concrete = stack(
  [-W, -56, 56, W].map((x) => cel(roundRect(x - 16, -176, 32, 200, 3), '#B9B4C8')),
  cel(roundRect(-W - 24, -196, 2 * W + 48, 32, 4), '#C9C3D6'),
  cel(roundRect(-W - 24, 0, 2 * W + 48, 28, 4), '#C9C3D6'),
);
const rows = Array.from(
  { length: 7 },
  (_, r) =>
    path`M-190,${-170 + r * 27}H190${Array.from({ length: 8 }, (_, i) => path`M${-180 + i * 50 + (r % 2) * 25},${-170 + r * 27}v27`).join('')}`,
).join('');
const wall = (colour: string, inside?: Drawing) =>
  cel(roundRect(-W - 18, -196, 2 * W + 36, 222, 4), colour, { inside });
const windowAt = (x: number) =>
  stack(
    cel(roundRect(x - 34, -130, 68, 70, 6), '#FFFFFF'),
    cel(roundRect(x - 26, -122, 52, 54, 3), '#BFE8F8', { line: 3.5 }),
    line(path`M${x},-122v54M${x - 26},-96h52`, '#FFFFFF', 6),
  );
const finish = stack(
  windowAt(-112),
  windowAt(112),
  cel(roundRect(-38, -104, 76, 130, 6), '#C8455A', { inside: line('M0,-110V30', '#97203A', 5) }),
  cel('M-226,-186Q-190,-200 -160,-262H160Q190,-200 226,-186z', '#4F7FA8', {
    inside: line('M-150,-240H150M-172,-218H172', '#3D6488', 6),
  }),
  cel(roundRect(-62, -176, 124, 46, 6), '#FFF6E3'),
  at(words('学堂', 38), 0, -152),
  prop('bell', 40, { y: -284 }),
);
const plan = stack(
  line('M-40,60L-30,-40M40,60L30,-40', '#3D2436', 9),
  cel(roundRect(-50, -56, 100, 76, 5), '#3F7FC8', {
    inside: line('M-26,0V-24L0,-40L26,-24V0zM-6,0V-16H6V0', '#FFFFFF', 4),
  }),
);
const bagOf = (text: string, colour: string) =>
  stack(cel('M-36,-40Q0,-52 36,-40L42,40Q0,52 -42,40z', colour), at(words(text, 28), 0, 2));
const tub = cel('M-84,-24H84L70,34H-70z', '#8FD0E8', {
  inside: stack(fill('M-90,-30H90V-8H-90z', '#5FB8DC'), line('M-60,10q14,-8 28,0t28,0t28,0t28,0', '#FFFFFF', 5)),
});

const crane = stack(
  line('M0,0V-470M-250,-430H90M0,-500L-240,-432M0,-500L84,-432M0,-500V-430', '#3D2436', 17),
  line('M0,0V-470M-250,-430H90', '#F2B93B', 9),
  line('M0,-500L-240,-432M0,-500L84,-432M0,-500V-430', '#F2B93B', 6),
  line('M-10,-20L10,-60L-10,-100L10,-140L-10,-180L10,-220L-10,-260L10,-300L-10,-340L10,-380L-10,-420', '#3D2436', 4),
  cel(roundRect(50, -424, 44, 40, 5), '#8A8FA8'),
  line('M-190,-428V-350q0,18 14,14', '#3D2436', 6),
);
/** Where the house will stand: pegs and striped tape. */
const stakes = stack(
  [-200, -70, 70, 200].map((x) =>
    stack(line(path`M${x},12V-44`, '#3D2436', 13), line(path`M${x},10V-42`, '#C98A4E', 6)),
  ),
  line('M-200,-34H200', '#FFFFFF', 9),
  line('M-200,-34H200', C.red, 9, { dash: '20 20' }),
);

export default pictures('f24138', {
  bg: scene(
    place('hill', { things: 'none', time: 'dawn' }),
    put(crane, 792, 600),
    put(fill('M0,60Q500,-20 1000,60V400H0z', '#C9A878'), 0, 560),
    put(fill(ellipse(0, 0, 250, 46), '#B08C5E'), 560, 630),
    put(stakes, 560, 610),
    // The whole court has come to build, and nobody has held a brick before.
    ...[418, 494, 570, 646, 722].map((x, i) =>
      put(
        person({
          as: 'courtier',
          shadow: false,
          mood: i % 2 ? 'shy' : 'doubt',
          pose: i % 2 ? 'shrug' : 'hold',
          wears: i % 2 ? ['goatee'] : [],
        }),
        x,
        572 - (i % 2) * 8,
        { scale: 0.36 },
      ),
    ),
    put(at(prop('brick', 62), 0, 0), 800, 600),
    put(at(prop('wood', 70), 0, 0), 776, 636),
  ),
  ...dressUp('emperor', '皇上', { as: 'emperor', wears: ['goatee'], mood: 'smug', look: 1 }, { 1: 'helmet' }),
  nvhai: guest('小姑娘', {
    sex: 'f',
    age: 'child',
    hair: 'twin',
    outfit: 'worker',
    mood: 'happy',
    pose: 'point',
    look: 1,
    wears: ['helmet'],
  }),
  18: plan,
  21: digger(122),
  7: rods(),
  3: torch(),
  12: pail('#B9B4C8'),
  32: prop('brick', 92),
  30: prop('paintbrush', 88),
  2: finish,
  part21: pit,
  part7: bars,
  part3: joints,
  19: bagOf('水泥', '#B9B4C8'),
  17: bagOf('沙子', '#F2D27A'),
  part12: concrete,
  part32: wall('#C8704A', line(rows, '#F2C9A8', 4)),
  part30: wall('#FFE9A8', fill('M-200,-20H200V40H-200z', '#8FC48A')),
  part2: finish,
  pool: tub,
  digger: rigOf(onFeet(digger(304)), { idle: 'shake' }),
  sparks: rigOf(stack(prop('collision', 96), prop('sparkles', 70, { x: 46, y: -40 })), { idle: 'shake' }),
  brush: tooling('brush', 'idle'),
  ruin: rubble(),
  banner: card.plain(
    '#7FC4E8',
    [head({ as: 'emperor', wears: ['goatee', 'helmet'], mood: 'happy' }), 122, 108, { scale: 0.98 }],
    [prop('brick', 96), 242, 116, { turn: 10 }],
  ),
});
