/** New year's eve over the shoulder of a monster: it says boo, and ten faces, blue from below, do not look up. */
import {
  at,
  C,
  card,
  cel,
  type Drawing,
  ellipse,
  featherDuster,
  fill,
  ladder,
  lantern as lanternOf,
  line,
  live,
  living,
  type Mood,
  onFeet,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  phone,
  pictures,
  prop,
  rigOf,
  rod,
  roundRect,
  shine,
  specks,
  stack,
  steaming,
  tiledRoof,
  words,
} from '../../../../kit/index.ts';

const S = 0.45;
/** What a screen makes of a face. */
const BLUE = '#C4CBEE';
const who = (look: PersonOptions, x = 0) => at(person({ shadow: false, ...look }), x, 0, { scale: S });
const looks: readonly PersonOptions[] = [
  { sex: 'f', hair: 'bob', outfit: 'flowered' },
  { age: 'old', hair: 'bald', outfit: 'tang', wears: ['goatee'] },
  { sex: 'f', age: 'old', hair: 'bun', outfit: 'flowered', colour: '#5FA8C8' },
  { hair: 'crew', outfit: 'winter', colour: '#5CB85C' },
  { sex: 'f', hair: 'tail', outfit: 'apron', colour: '#E86A5C' },
  { sex: 'f', hair: 'curly', outfit: 'apron', colour: '#B86BA8' },
  { hair: 'short', outfit: 'hoodie' },
  { age: 'child', hair: 'tuft', outfit: 'flowered' },
  { strong: true, hair: 'short', outfit: 'tang', colour: '#E8A03C' },
  { age: 'child', sex: 'f', hair: 'twin', outfit: 'winter', colour: '#E8455E' },
];
const gazing = (i: number): Drawing =>
  who(
    {
      ...looks[i],
      skin: BLUE,
      pose: 'hold',
      mood: 'calm',
      face: { eyes: 'down' },
      holds: [undefined, phone([], { height: 70 })],
    },
    -16,
  );
const busy = (i: number, pose: PersonOptions['pose'], holds?: Drawing, x = -16): Drawing =>
  who({ ...looks[i], pose, mood: 'laugh', ...(holds && { holds: [undefined, holds] }) }, x);
const redPaper = (written: boolean) =>
  stack(
    cel(roundRect(-18, -84, 36, 84, 3), '#E8303F'),
    written && at(words('福到了', 24, { colour: '#FFE07A', width: 24 }), 0, -44),
  );
const cut_ = stack(cel(ellipse(0, -44, 32), '#E8303F'), at(words('春', 36, { colour: '#FFE9BC' }), 0, -44));
const plainPaper = cel(roundRect(-28, -72, 56, 56, 3), '#E8303F');
const mill = (turns: boolean) =>
  stack(
    cel(ellipse(0, -14, 48, 16), '#A9A3B8'),
    cel(roundRect(-34, -46, 68, 32, 10), '#C9C3D6'),
    turns && line('M0,-44L58,-64', '#3D2436', 12),
    turns && line('M0,-44L58,-64', '#C98A4E', 6),
    turns && cel('M-50,-12Q-58,2 -42,4Q-36,-4 -40,-12z', '#FFFFFF', { line: 3 }),
  );
const steamer = stack(cel(roundRect(-38, -34, 76, 34, 6), '#D9A066'), cel(roundRect(-42, -62, 84, 28, 6), '#E8C08A'));
const bun = (x: number, y = 0) =>
  stack(cel(ellipse(x, -14 + y, 18, 14), '#FFFFFF'), fill(ellipse(x, -20 + y, 5), C.red));
const table_ = cel(roundRect(-46, -40, 92, 14, 4), '#C98A4E');
const legs_ = line('M-34,-28V0M34,-28V0', '#8A5A3C', 8);
const dumplings = [-26, 0, 26].map((x) => prop('dumpling', 28, { x, y: -52 }));
const lantern = prop('red-paper-lantern', 46);
/** A dancer's lion, with lashes on its lids. */
const lion = stack(
  Array.from({ length: 14 }, (_, i) => {
    const turn = (i / 7) * Math.PI;
    return cel(ellipse(Math.cos(turn) * 32, Math.sin(turn) * 30, 10), '#FFF8EC', { line: 3 });
  }),
  [-1, 1].map((side) => cel(path`M${side * 12},-26L${side * 34},-50L${side * 34},-14z`, C.red, { line: 4 })),
  cel(ellipse(0, 0, 34, 32), C.red, { line: 4 }),
  fill(ellipse(0, -24, 5), '#BFEBFF'),
  cel('M-26,8Q0,0 26,8Q24,30 0,30Q-24,30 -26,8z', '#5A1F3A', { line: 3 }),
  fill('M-20,10l6,10l6,-11zM20,10l-6,10l-6,-11z', '#FFFFFF'),
  [-14, 14].map((x) =>
    stack(
      cel(ellipse(x, -8, 11), '#FFFFFF', { line: 3 }),
      fill(ellipse(x, -6, 5), '#3D2436'),
      line(path`M${x - 12},-12Q${x},-26 ${x + 12},-12`, C.yellow, 5),
    ),
  ),
  cel(ellipse(0, 5, 11, 6), '#FF9CB8', { line: 3 }),
);
const drum_ = stack(
  line('M-30,0L-20,-30M30,0L20,-30', '#3D2436', 9),
  cel('M-38,-60H38V-22Q0,-10 -38,-22z', C.red),
  cel(ellipse(0, -60, 38, 12), '#FFF0D0'),
);
const stick = rod('M0,14V-60', '#D9974A', 7);
const crackers = stack(
  line('M0,-90V-10', '#8A5A3C', 4),
  [-78, -60, -42, -24].flatMap((y) => [-8, 8].map((x) => cel(roundRect(x - 6, y, 12, 16, 3), C.red, { line: 2.5 }))),
);
const R = 34;
/** What each of them does, first not, then with all their heart. */
const CUSTOMS: readonly (readonly [before: Drawing, after: Drawing, move: 'sway' | 'bounce' | 'shake'])[] = [
  [
    stack(gazing(0), prop('spider-web', 56, { x: R, y: -110 })),
    stack(busy(0, 'wave', featherDuster(90)), prop('sparkles', 40, { x: R + 14, y: -140 })),
    'sway',
  ],
  [
    stack(gazing(1), at(redPaper(false), R, 0)),
    stack(busy(1, 'give', prop('paintbrush', 60)), at(redPaper(true), R + 10, 0)),
    'sway',
  ],
  [stack(gazing(2), at(plainPaper, R, 0)), stack(busy(2, 'give', prop('scissors', 56)), at(cut_, R + 14, -30)), 'sway'],
  [stack(gazing(3), at(mill(false), R, 0)), stack(busy(3, 'run'), at(mill(true), R, 0)), 'sway'],
  [stack(gazing(4), bun(R), bun(R + 24)), stack(busy(4, 'cheer'), at(steaming(steamer), R + 6, 0)), 'bounce'],
  [
    stack(gazing(5), at(stack(legs_, table_, prop('bowl-with-spoon', 34, { y: -52 })), R + 6, 0)),
    stack(busy(5, 'play'), at(stack(legs_, table_, dumplings), R + 6, 0)),
    'bounce',
  ],
  [
    stack(gazing(6), at(lantern, R + 4, -26)),
    stack(at(ladder({ height: 150 }), R - 8, 0), at(busy(6, 'climb'), 22, -34), at(lantern, R + 34, -150)),
    'sway',
  ],
  [
    stack(gazing(7), cel('M6,-40Q60,-60 80,-10L70,0H10z', C.yellow, { inside: line('M20,-30l50,20', C.red, 8) })),
    stack(
      cel('M6,-40Q60,-60 80,-10L70,0H10z', C.yellow, { inside: line('M20,-30l50,20', C.red, 8) }),
      busy(7, 'run'),
      at(lion, -16, -104),
    ),
    'bounce',
  ],
  [
    stack(gazing(8), at(drum_, R + 6, 0)),
    stack(busy(8, 'up'), at(drum_, R + 6, 0), prop('musical-notes', 36, { x: R + 20, y: -100 })),
    'shake',
  ],
  [
    stack(gazing(9), at(crackers, R + 6, 0)),
    stack(busy(9, 'ears'), at(crackers, R + 10, 0), prop('collision', 54, { x: R + 10, y: -20 })),
    'shake',
  ],
];
const tools: readonly Drawing[] = [
  featherDuster(96),
  prop('paintbrush', 80),
  prop('scissors', 76),
  stack(line('M-44,20L44,-20', '#3D2436', 17), line('M-44,20L44,-20', '#C98A4E', 10)),
  steamer,
  cel('M-40,16Q-44,-20 -6,-24Q40,-30 42,8Q38,26 0,26Q-34,28 -40,16z', '#FFF6E3'),
  ladder({ height: 120 }),
  lion,
  stack(
    [-1, 1].map((d) =>
      stack(
        line(path`M${d * 24},-34L${-d * 14},30`, '#3D2436', 12),
        line(path`M${d * 24},-34L${-d * 14},30`, '#D9974A', 6),
        cel(ellipse(d * 24, -36, 9), C.red, { line: 3 }),
      ),
    ),
  ),
  stack(
    line('M-30,40L20,-30', '#3D2436', 9),
    line('M-30,40L20,-30', '#C8364A', 4),
    prop('fire', 26, { x: 24, y: -42 }),
  ),
];
const beast = (mood: Mood) =>
  living(
    stack(
      at(cel('M-64,-8C-84,-70 -60,-120 0,-122C60,-120 84,-70 64,-8Q54,8 0,9Q-54,8 -64,-8z', '#D8452F'), 0, 0),
      cel('M-40,-112L-58,-148L-22,-122zM40,-112L58,-148L22,-122z', C.yellow),
      cel('M-70,-60q-20,-10 -12,-30q14,4 22,12M70,-60q20,-10 12,-30q-14,4 -22,12', C.orange),
    ),
    { mood, size: 0.66, at: 0.62, limbs: false },
  );
const paw = (side: number) =>
  stack(
    rod(path`M${side * 130},-120Q${side * 226},-150 ${side * 208},-246`, '#D8452F', 54),
    [-26, 0, 26].map((x) =>
      cel(path`M${side * 208 + x - 10},-276L${side * 208 + x},-322L${side * 208 + x + 10},-276z`, '#FFF6E3', {
        line: 4,
      }),
    ),
    cel(ellipse(side * 208, -262, 46, 34), '#D8452F'),
  );
const leg = (x: number, from: number, to: number) =>
  stack(
    rod(path`M${x},${from}V${to}`, '#D8452F', 50),
    [-22, 0, 22].map((toe) =>
      cel(path`M${x + toe - 9},${to + 14}L${x + toe},${to + 42}L${x + toe + 9},${to + 14}z`, '#FFF6E3', { line: 4 }),
    ),
    cel(ellipse(x, to + 4, 44, 28), '#D8452F'),
  );
/** As large as a gate, its bib already tied. */
const fromBehind = stack(
  paw(-1),
  paw(1),
  cel('M-84,-292L-118,-384L-34,-316zM84,-292L118,-384L34,-316z', C.yellow),
  cel('M-170,40C-214,-190 -150,-318 0,-322C150,-318 214,-190 170,40z', '#D8452F', {
    inside: stack(
      fill(ellipse(-90, -60, 20) + ellipse(104, -100, 26) + ellipse(70, 10, 18), '#B8341F'),
      line('M-190,-176Q0,-130 190,-176', '#FFF6E3', 26),
    ),
  }),
  [-292, -236, -84, -30].map((y) => cel(path`M-26,${y + 46}L0,${y - 18}L26,${y + 46}z`, C.orange)),
  cel('M0,-152Q-70,-200 -74,-146Q-70,-100 0,-146Q70,-100 74,-146Q70,-200 0,-152z', '#FFF6E3'),
  cel(ellipse(0, -149, 15), '#FFF6E3'),
);
const lit = stack(at(shine(58, '#FFD97A', 0.6), 0, 26), lanternOf({ size: 50 }));
const EAVES = '#5A4A86';

export default pictures('f23511', {
  bg: ownScene(
    '#4A4A8E',
    [255, 500, 745].map((x) =>
      cel(roundRect(x - 62, 140, 124, 96, 6), '#7F86C4', {
        inside: line(
          path`M${x - 31},138v100M${x},138v100M${x + 31},138v100M${x - 62},172h124M${x - 62},205h124`,
          EAVES,
          5,
        ),
      }),
    ),
    [130, 376, 624, 870].map((x) => cel(roundRect(x - 13, 90, 26, 200, 4), '#8A3A5E')),
    at(tiledRoof(1040, 62), 500, 104),
    cel('M-20,32H1020V58Q960,78 900,60T780,62T650,58T520,64T390,58T260,64T130,58T-20,62z', '#EEF0FF', { line: 4 }),
    // The boards under the eaves, one step, and the snow of the yard.
    fill('M0,276H1000V318H0z', '#8A6A8E'),
    line('M0,290H1000M0,304H1000', '#755A80', 4),
    fill('M0,318H1000V350H0z', '#7F7AA8'),
    line('M0,276H1000M0,318H1000M0,350H1000', '#3D2436', 5),
    fill('M0,350H1000V780H0z', '#B9BCE6'),
    fill('M0,352H1000V372Q880,400 760,376T520,382T270,376T0,388z', '#EEF0FF'),
    specks(46, 1000, 430, { colour: '#FFFFFF', size: 4, opacity: 0.8 }),
  ),
  lamp: lit,
  ...Object.fromEntries(
    CUSTOMS.flatMap(([before, after, move], i) => [
      [`old${i + 1}`, before],
      [`new${i + 1}`, rigOf(after, { idle: move })],
    ]),
  ),
  ...Object.fromEntries(tools.map((tool, i) => [i + 1, tool])),
  nian: rigOf(fromBehind, { idle: 'breathe' }),
  fake: stack(crackers, at(prop('low-battery', 40), 0, -104)),
  smoke: stack(
    [-110, -40, 40, 110].map((x, i) => cel(ellipse(x, 40 - (i % 2) * 70, 76, 58), '#F4F0FF')),
    prop('collision', 190),
  ),

  /** At the last bang it jumps into grandmother's arms: who is frightened is at home. */
  caught: ownScreen(
    fill('M0,0H1000V1750H0z', '#3A3F86'),
    at(shine(420, '#FFD97A', 0.5), 500, 800),
    at(tiledRoof(1100, 90), 500, 470),
    Array.from({ length: 6 }, (_, i) => at(lanternOf({ size: 74 }), 150 + i * 140, 476)),
    fill('M0,1080Q500,1040 1000,1080V1750H0z', '#DADCF6'),
    at(who({ ...looks[8], pose: 'up', mood: 'laugh', holds: [stick, stick] }), 764, 1110, { scale: 1.75 }),
    at(drum_, 764, 1160, { scale: 1.9 }),
    // The dark screens have a basket of their own.
    [-52, -18, 18, 50].map((x, i) => at(phone([], { height: 120 }), 236 + x, 1216 + (i % 2) * 10, { turn: x / 3 })),
    at(onFeet(prop('basket', 170)), 236, 1336),
  ),
  /** Lies in her arms like a child, larger than she is. */
  held: rigOf(
    stack(
      // Its tail between its legs.
      rod('M186,-20Q262,40 236,104', '#D8452F', 30),
      cel('M214,96Q196,152 236,176Q276,146 258,98z', C.orange),
      [60, 124].map((x) => leg(x, 40, 118)),
      cel('M-210,-70Q-190,-150 -60,-130Q80,-140 190,-130Q250,-90 214,-10Q170,54 0,50Q-190,50 -210,-70z', '#D8452F', {
        inside: fill(ellipse(20, 62, 190, 46), '#F2A05A'),
      }),
      leg(186, 10, 96),
      [-50, 86].map((x) => stack(rod(path`M${x},92V60`, '#5FA8C8', 44), cel(ellipse(x, 34, 27, 24), '#FFD3B0'))),
      at(beast('love'), -156, 20, { scale: 2.1 }),
      // One paw round her neck.
      rod('M-60,-20Q0,-50 66,-84', '#D8452F', 46),
      cel(ellipse(78, -92, 38, 30), '#D8452F'),
    ),
    { idle: 'breathe' },
  ),
  grandma: live('grandma', { mood: 'laugh', outfit: 'flowered', colour: '#5FA8C8', pose: 'hold' }),
  banner: card.whole(
    '#3A3F86',
    at(beast('sad'), 0, 70),
    { scale: 1.05 },
    [phone([], { height: 90 }), 40, 112, { turn: -14 }],
    [phone([], { height: 90 }), 264, 112, { turn: 14 }],
  ),
});
