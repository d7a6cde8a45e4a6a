/** New year's eve in a country yard: ten people, ten screens, and a monster that has come punctually for three thousand years. */
import {
  at,
  C,
  card,
  cel,
  type Drawing,
  ellipse,
  featherDuster,
  fill,
  groundShadow,
  ladder,
  line,
  living,
  ownScene,
  type PersonOptions,
  path,
  person,
  phone,
  pictures,
  prop,
  rigOf,
  roundRect,
  stack,
  steaming,
  tiledRoof,
  words,
} from '../../../../kit/index.ts';

const S = 0.45;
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
    { ...looks[i], pose: 'hold', mood: 'calm', face: { eyes: 'down' }, holds: [undefined, phone([], { height: 70 })] },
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
const lion = prop('dragon-face', 74);
const drum_ = stack(
  line('M-30,0L-20,-30M30,0L20,-30', '#3D2436', 9),
  cel('M-38,-60H38V-22Q0,-10 -38,-22z', C.red),
  cel(ellipse(0, -60, 38, 12), '#FFF0D0'),
);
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
const beast = (mood: 'sad' | 'laugh') =>
  living(
    stack(
      at(cel('M-64,0C-84,-70 -60,-120 0,-122C60,-120 84,-70 64,0z', '#D8452F'), 0, 0),
      cel('M-40,-112L-58,-148L-22,-122zM40,-112L58,-148L22,-122z', C.yellow),
      cel('M-70,-60q-20,-10 -12,-30q14,4 22,12M70,-60q20,-10 12,-30q-14,4 -22,12', C.orange),
    ),
    { mood, size: 0.66, at: 0.62, limbs: mood === 'laugh' },
  );

export default pictures('f23511', {
  bg: ownScene(
    fill('M0,0H1000V300H0z', '#E9B98C'),
    [255, 500, 745].map((x) =>
      cel(roundRect(x - 62, 132, 124, 96, 6), '#FFE9A8', {
        inside: line(
          path`M${x - 31},130v100M${x},130v100M${x + 31},130v100M${x - 62},164h124M${x - 62},197h124`,
          '#A8553F',
          5,
        ),
      }),
    ),
    [130, 376, 624, 870].map((x) => cel(roundRect(x - 13, 90, 26, 200, 4), '#C8364A')),
    at(tiledRoof(1040, 62), 500, 112),
    cel('M-20,40H1020V66Q960,86 900,68T780,70T650,66T520,72T390,66T260,72T130,66T-20,70z', '#FFFFFF', { line: 4 }),
    [194, 310, 440, 560, 690, 806].map((x) => prop('red-paper-lantern', 44, { x, y: 142 })),
    // The boards under the eaves, one step, and the swept yard.
    fill('M0,276H1000V318H0z', '#C98A4E'),
    line('M0,290H1000M0,304H1000', '#B5713F', 4),
    fill('M0,318H1000V350H0z', '#A9A3B8'),
    line('M0,276H1000M0,318H1000M0,350H1000', '#3D2436', 5),
    fill('M0,350H1000V780H0z', '#F3DCD6'),
    fill(ellipse(500, 520, 330, 96), '#E9C8BE'),
    fill('M0,352H1000V366Q880,392 760,370T520,374T270,370T0,380z', '#FFFFFF'),
    fill('M0,620Q90,570 170,640T150,780H0zM1000,600Q900,570 850,640T880,780H1000z', '#FFFFFF'),
    [
      [238, 494, 120],
      [748, 494, 120],
      [500, 514, 190],
      [240, 694, 150],
      [420, 694, 150],
      [604, 694, 150],
      [766, 694, 150],
    ].map(([x = 0, y = 0, width = 0]) => at(groundShadow(width, 22), x, y)),
  ),
  ...Object.fromEntries(
    CUSTOMS.flatMap(([before, after, move], i) => [
      [`old${i + 1}`, before],
      [`new${i + 1}`, rigOf(after, { idle: move })],
    ]),
  ),
  ...Object.fromEntries(tools.map((tool, i) => [i + 1, tool])),
  nian: rigOf(beast('sad'), { idle: 'breathe' }),
  nian2: rigOf(beast('laugh'), { idle: 'bounce' }),
  nian3: stack(
    cel(roundRect(-70, -20, 140, 30, 6), '#C98A4E'),
    beast('laugh'),
    at(stack(cel(roundRect(-40, -17, 80, 34, 4), '#FFF6E3'), at(words('年兽', 26), 0, 1)), 0, 4),
  ),
  smoke: stack(
    prop('collision', 150),
    [-70, 70].map((x) => cel(ellipse(x, 30, 50, 40), '#F4F0FF')),
  ),
  banner: card.whole(
    '#2F4A8A',
    at(beast('sad'), 0, 70),
    { scale: 1.05 },
    [phone([], { height: 90 }), 40, 112, { turn: -14 }],
    [phone([], { height: 90 }), 264, 112, { turn: 14 }],
  ),
});
