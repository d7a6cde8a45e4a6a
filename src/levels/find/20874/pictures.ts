/** The lost property office keeps its finds in little drawers, and takes people at their word. */
import {
  at,
  bust,
  C,
  card,
  cast,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  framed,
  guest,
  INK,
  LOOKS,
  ladder,
  line,
  live,
  ownScene,
  path,
  pictures,
  plaque,
  prop,
  rod,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

const WOODEN = '#B5723F';
const COLUMNS = [-50, 90, 230, 370, 510, 650, 790, 930, 1070];
const ROWS = [84, 194, 304, 414, 524];
/** What stands open, row by row; all else is shut and says nothing. */
const SIGNS = [
  ['', '', '面子', '方向感', '失手', '失重', '雨伞', '', ''],
  ['', '', '失恋', '饭碗', '', '三和四', '失声', '', ''],
  ['', '', '失忆', '茶杯', '失约', '', '', '', ''],
  ['', '', '失眠', '失控', '手套', '', '', '', ''],
  ['', '', '', '', '', '', '', '', ''],
];
const front = (x: number, y: number, sign: string, open: boolean) =>
  at(
    stack(
      cel(open ? roundRect(-66, 8, 132, 46, 6) : roundRect(-62, -50, 124, 100, 6), open ? '#D08A4E' : WOODEN, {
        line: 4,
      }),
      !open && line(roundRect(-52, -40, 104, 80, 4), '#96592E', 4),
      sign && at(plaque(sign, 25, { colour: '#FFF3D6', line: 3 }), 0, open ? 31 : -12),
      !open && cel(ellipse(0, sign ? 22 : 0, sign ? 9 : 13, sign ? 7 : 11), '#FFE27A', { line: 3 }),
    ),
    x,
    y,
  );
const cells = SIGNS.flatMap((row, r) =>
  row.map((sign, c) => ({
    x: COLUMNS[c] ?? 0,
    y: (ROWS[r] ?? 0) + 54,
    sign,
    open: sign !== '',
  })),
);
const wall = ownScene(
  fill('M0,0H1000V780H0z', '#8A5230'),
  cells.map(({ x, y, open }) =>
    open
      ? stack(
          cel(roundRect(x - 62, y - 52, 124, 102, 6), '#FFE3A6', { line: 4 }),
          fill(path`M${x - 59},${y - 49}h118v14h-118z`, '#D9A45E'),
        )
      : front(x, y, '', false),
  ),
  cel('M-20,640H1020V662H-20z', '#6E3F28'),
  fill('M0,664H1000V780H0z', '#C9BBAF'),
  line('M0,716H1000M120,664L60,780M340,664L310,780M560,664V780M780,664L820,780M960,664L1040,780', '#B3A396', 5),
);
const fronts = framed(
  at(stack(cells.filter(({ open }) => open).map(({ x, y, sign }) => front(x, y, sign, true))), -500, -390),
  -500,
  -390,
  1000,
  780,
);

const leg = (x: number, laced: boolean) =>
  stack(
    cel(path`M${x - 15},-34h30v62h-30z`, '#3A3558', { line: 4 }),
    cel(path`M${x - 21},24h42q8,26 -8,30h-26q-16,-4 -8,-30z`, '#F2F5FB', { line: 4 }),
    laced && line(path`M${x},34q22,14 8,40t4,34`, INK, 9),
    laced && line(path`M${x},34q22,14 8,40t4,34`, '#FFFFFF', 4.5),
  );
const heart = stack(
  clipTo(prop('red-heart', 88), 'M-60,-60H8L-8,-20L12,0L-8,20L6,60H-60z'),
  line('M4,-24L-8,-18L12,0L-8,20L2,36', INK, 6),
);
/** Soft, long and many-coloured. */
const duster = stack(
  rod('M0,16V-60', '#C98A54', 10),
  ['#6FD0F0', '#FFD84D', '#FF8FB4', '#FFD84D', '#6FD0F0'].map((colour, i) => {
    const y = -138 + i * 20;
    const r = [20, 29, 33, 31, 23][i] ?? 0;
    return cel(
      path`M${-r},${y}Q${-r - 9},${y + 10} ${-r + 2},${y + 18}Q${-r + 8},${y + 30} ${-r / 3},${y + 24}Q0,${y + 34} ${r / 3},${y + 24}Q${r - 8},${y + 30} ${r - 2},${y + 18}Q${r + 9},${y + 10} ${r},${y}Q${r * 0.8},${y - 16} 0,${y - 16}T${-r},${y}z`,
      colour,
      { line: 4 },
    );
  }),
);
const KEEPER = {
  age: 'old',
  hair: 'curly',
  hairColour: 'white',
  outfit: 'police',
  colour: '#5B8DE0',
  wears: ['glasses', ['cap', '#27356E']],
} as const;
const sign = (text: string): Drawing => at(plaque(text, 26, { colour: '#FFFFFF', line: 3 }), 0, 0);
const pennant = stack(
  cel(roundRect(-92, -12, 184, 16, 8), '#F2C14E'),
  cel('M-80,0H80V168L0,204L-80,168z', '#D8303F', { inside: line('M-70,0V162L0,192L70,162V0', '#FFD56B', 6) }),
  [...'拾人不昧'].map((letter, i) => at(words(letter, 42, { colour: '#FFE9A0' }), 0, 26 + i * 42)),
  [-62, 62].map((x) =>
    cel(roundRect(x - 16, -20, 32, 30, 12), '#FFD2A8', { inside: line(path`M${x - 5},-8v12M${x + 5},-8v12`, INK, 3) }),
  ),
);

export default pictures('f20874', {
  bg: wall,
  fronts,
  ladder: ladder({ height: 440, lean: -40 }),
  tall: ladder({ height: 690, lean: -60 }),
  keeper: guest('管理员', {
    ...KEEPER,
    mood: 'calm',
    look: -1,
    armsDo: ['point', 'hips'],
    holds: [at(duster, 0, 0, { turn: -50 }), undefined],
  }),
  finder: guest('小朋友', {
    age: 'child',
    sex: 'f',
    hair: 'twin',
    outfit: 'kid',
    colour: C.yellow,
    mood: 'happy',
    look: 1,
    pose: 'hold',
    holds: [undefined, at(sign('拾到：一位'), -20, -40, { scale: 1.5 })],
  }),
  shoes: stack(leg(-50, false), leg(48, true)),
  peek: bust({ ...LOOKS.thief, mood: 'scared' }, 40),
  // The same office, later.
  drawer: stack(
    cel(roundRect(-158, -264, 316, 290, 10), '#FFE3A6', { shift: [0, 12] }),
    cel('M-150,-16L-176,16V116H176V16L150,-16z', '#D08A4E'),
    cel(roundRect(-176, 10, 352, 112, 8), '#D08A4E', { inside: line(roundRect(-164, 22, 328, 88, 6), '#A8693A', 5) }),
    at(plaque('失手', 38, { colour: '#FFF3D6' }), -116, 66),
    at(plaque('12号', 34, { colour: '#FFE27A' }), 122, 66),
  ),
  found: live('thief', {
    mood: 'shy',
    pose: 'sit',
    shadow: false,
  }),
  duster: guest('管理员', {
    ...KEEPER,
    mood: 'happy',
    look: -1,
    armsDo: [{ to: [-118, 256] }, 'hips'],
    holds: [at(duster, 0, 0, { turn: -98 }), undefined],
  }),
  honest: guest('小朋友', {
    age: 'child',
    sex: 'f',
    hair: 'twin',
    outfit: 'kid',
    colour: C.yellow,
    mood: 'laugh',
    look: 1,
  }),
  pennant,
  banner: card.plain(
    card.ground('boards', WOODEN),
    [cel(roundRect(-120, -40, 240, 150, 8), '#FFE3A6'), 160, 60],
    [cast('thief', { pose: 'sit', mood: 'shy', shadow: false }), 160, 262, { scale: 0.78 }],
    [front(0, 0, '？', true), 160, 96, { scale: 1.7 }],
  ),
  closed1: front(0, 0, '失眠', false),
  closed2: front(0, 0, '失忆', false),
  umbrella: prop('umbrella', 80),
  cup: prop('hot-beverage', 74),
  glove: prop('gloves', 72),
  1: prop('cooked-rice', 80),
  2: prop('performing-arts', 82),
  3: stack(
    at(words('3', 66, { colour: '#FF5C6A', line: 6 }), -22, 0),
    at(words('4', 66, { colour: '#3DB4F2', line: 6 }), 24, 6),
  ),
  4: prop('compass', 76),
  5: prop('notebook', 76),
  6: heart,
  7: stack(prop('loudspeaker', 82), prop('adhesive-bandage', 52, { x: 28, y: -8, turn: 90, line: 3 })),
  8: prop('racing-car', 96),
  9: at(
    stack(
      cel('M-46,20C-46,-20 -20,-40 10,-38C40,-36 66,-20 70,10C56,0 46,0 44,4V20z', '#9ED8C6'),
      cel(roundRect(-50, 14, 98, 18, 9), '#FFFFFF'),
      cel(ellipse(70, 14, 11), '#FFFFFF'),
    ),
    0,
    0,
    { scale: 0.72 },
  ),
  10: stack(
    line('M-50,54Q-40,20 -34,10M50,54Q40,20 34,10', INK, 4, { dash: '6 8' }),
    prop('balance-scale', 74),
    line('M-20,52q8,8 16,0M4,56q8,8 16,0', '#FFFFFF', 5),
  ),
  11: prop('wilted-flower', 80),
  12: bust({ ...LOOKS.thief, mood: 'shy' }, 60),
});
