/** After dinner on a Tuesday: she whispers into her telephone, and out of the sofa's back grows a house full of ears. */
import {
  at,
  banknote,
  bust,
  C,
  type CastName,
  cel,
  chair,
  clipTo,
  type Drawing,
  ellipse,
  faceOf,
  fill,
  glow,
  gradient,
  head,
  LOOKS,
  ladle,
  line,
  live,
  type Mood,
  note,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  poster,
  prop,
  put,
  rod,
  roundRect,
  shade,
  slipper,
  stack,
  window,
  words,
} from '../../../../kit/index.ts';
import { doorAt } from './doors.ts';

/** How each of them hears it, in the order of the questions. */
const HEARD: readonly (readonly [CastName, Mood])[] = [
  ['xuKe', 'shock'],
  ['landlady', 'shy'],
  ['grandpa', 'angry'],
  ['duanAn', 'shock'],
  ['chengGuo', 'scared'],
  ['boss', 'happy'],
  ['chengNuo', 'shy'],
  ['doctor', 'doubt'],
  ['rider', 'laugh'],
  ['yanLi', 'doubt'],
  ['heManyi', 'smug'],
  ['ghost', 'scared'],
];
const SOFA = '#3FA79B';
const WALL = ['#F7D7A8', '#F3CC96'] as const;
/** What she has not read. */
const sentTo = stack(
  cel(roundRect(-66, -112, 132, 224, 22), '#4A4763'),
  fill(roundRect(-54, -94, 108, 184, 10), '#EAF6FF'),
  cel(roundRect(-46, -78, 92, 54, 12), '#8FE08A', { line: 4 }),
  at(words('嘘……', 25), 0, -52),
  at(words('发给', 26), 0, 8),
  at(words('全楼', 42, { colour: C.red }), 0, 50),
);
const backOf = (width: number, height: number) =>
  cel(path`M0,${height}V60Q0,0 60,0H${width - 60}Q${width},0 ${width},60V${height}z`, SOFA, {
    inside: stack(
      line(
        path`M30,${height}V70Q30,30 70,30H${width - 70}Q${width - 30},30 ${width - 30},70V${height}`,
        shade(SOFA, 0.2),
        7,
      ),
      fill([0.2, 0.4, 0.6, 0.8].map((t) => ellipse(width * t, 110, 9)).join(''), shade(SOFA, 0.3)),
    ),
  });

const DOORS = ['#5FA0B8', '#D9694F', '#8E6BB8', '#6FA85A', '#E0A13E', '#C96A92'];
const shut = (colour: string) =>
  stack(
    cel(roundRect(-56, -196, 112, 200, 6), '#FFF6E3'),
    cel(roundRect(-46, -186, 92, 190, 3), colour, {
      inside: stack(
        fill(roundRect(-32, -172, 64, 70, 4) + roundRect(-32, -88, 64, 78, 4), shade(colour, 0.14)),
        fill(ellipse(32, -92, 6), '#FFE9A0'),
      ),
    }),
  );
/** What each of them has at the door, by which one knows what the whisper was about. */
const HOLDS: readonly Drawing[] = [
  stack(at(banknote('200', { width: 76 }), 0, 0, { turn: -8 }), line('M-22,26v14M0,28v18M22,24v14', '#5AB4F0', 6)),
  at(note(['小', '广告'], { width: 74, height: 72 }), 0, -4),
  stack(prop('foot', 54), line('M-38,-20l-12,-8M-40,2h-14M38,-20l12,-8M40,2h14', '#F2637A', 6)),
  at(slipper(92), 0, 0, { turn: 16 }),
  at(note(['48分'], { width: 80, height: 68 }), 0, -4),
  stack(
    at(note(['文件'], { width: 80, height: 74 }), 0, -6),
    fill([-26, -12, 4, 18, 28, -20, 10].map((x, i) => ellipse(x, 12 + ((i * 7) % 18), 5, 4)).join(''), '#8A5A2E'),
  ),
  stack(prop('candy', 60, { x: -14 }), prop('red-heart', 44, { x: 26, y: 10 })),
  stack(prop('lollipop', 60, { x: -16 }), prop('pill', 46, { x: 24, y: 12 })),
  prop('steaming-bowl', 74),
  prop('salt', 74),
  prop('scarf', 78),
  stack(prop('bowl-with-spoon', 66, { y: 14 }), prop('snowflake', 40, { x: 18, y: -36 })),
];
const ajar = (who: PersonOptions, thing: Drawing, colour: string) =>
  stack(
    cel(roundRect(-56, -196, 112, 200, 6), '#FFF6E3'),
    fill(roundRect(-46, -186, 92, 190, 3), '#FFE08A'),
    clipTo(at(bust({ ...who, look: -1 }, 120), -2, 10, { scale: 0.56 }), 'M-46,-186H46V4H-46z'),
    at(thing, -4, -34),
    cel(path`M46,-186L70,-200V14L46,4z`, colour),
    line('M-46,-186H46M-46,-186V4', '#3D2436', 5),
  );

const bowl = prop('bowl-with-spoon', 104, { y: -16 });
type Hand = readonly [x: number, y: number, thing?: Drawing];
type Guest = readonly [who: CastName, mood: Mood, look: -1 | 0 | 1, x: number, y: number, scale: number, ...Hand[]];
/** All have come for soup, and each does at once what was whispered to him. */
const guests = (all: readonly Guest[]) =>
  all.map(([who, mood, look, x, y, scale, ...hands]) => {
    const of = (side: -1 | 1) => hands.find(([to]) => Math.sign(to) === side);
    const arm = (hand?: Hand) => hand && { to: [hand[0], hand[1]] as const };
    const [left, right] = [of(-1), of(1)];
    return at(
      person({
        ...LOOKS[who],
        mood,
        look,
        shadow: false,
        armsDo: [arm(left), arm(right)],
        holds: [left?.[2], right?.[2]],
      }),
      x,
      y,
      { scale, turn: look * 4 },
    );
  });
const FAR: readonly Guest[] = [
  ['rider', 'laugh', 1, 722, 890, 0.74, [-40, 196], [40, 196, bowl]],
  ['duanAn', 'love', -1, 846, 930, 0.8, [-70, 226, at(slipper(130), 0, -10, { turn: -50 })]],
  ['doctor', 'doubt', -1, 556, 960, 0.8, [-90, 236, prop('lollipop', 110, { y: -30 })]],
  ['xuKe', 'love', -1, 346, 930, 0.82, [-50, 206], [50, 206, at(banknote('200', { width: 120 }), 6, -30)]],
  ['chengNuo', 'shy', 1, 168, 900, 0.82, [92, 206, prop('candy', 120, { y: -20 })]],
];
const NEAR: readonly Guest[] = [
  ['heManyi', 'smug', -1, 660, 1130, 0.9, [-116, 236]],
  ['landlady', 'happy', -1, 822, 1170, 0.9, [-104, 176, at(note(['饭钱'], { width: 112, height: 76 }), -20, -30)]],
  ['yanLi', 'doubt', 1, 172, 1190, 0.9, [116, 140, at(prop('salt', 116, { y: -46 }), 0, 0, { turn: 116 })]],
];
const LATE: readonly Guest[] = [
  ['boss', 'happy', -1, 846, 1384, 0.92, [-124, 276, prop('cookie', 96, { y: -14 })]],
  ['ghost', 'shy', -1, 752, 1526, 0.92, [-44, 196], [44, 196, at(bowl, -44, 0)]],
];
/** He would rather not come nearer with it. */
const onSill = at(
  bust(
    {
      ...LOOKS.chengGuo,
      mood: 'scared',
      armsDo: [undefined, { to: [96, 190] }],
      holds: [undefined, at(note(['48分'], { width: 120, height: 90 }), 36, -50)],
    },
    60,
  ),
  456,
  606,
  { scale: 0.8 },
);
/** He has looked for it for three months, and will not get up again. */
const seated = stack(
  at(chair(), 226, 1450, { scale: 1.8 }),
  at(
    person({
      ...LOOKS.grandpa,
      mood: 'laugh',
      look: 1,
      pose: 'sit',
      shadow: false,
      armsDo: [{ to: [-44, 186] }, { to: [44, 186] }],
      holds: [undefined, at(bowl, -44, 0)],
    }),
    226,
    1450,
    { scale: 1 },
  ),
);
/** As large as the house. */
const soup = stack(
  [-1, 1].map((side) => rod(path`M${side * 196},-128q${side * 50},-4 ${side * 46},34t${side * -50},26`, '#8FA0BC', 15)),
  cel('M-204,-170H204L196,-40Q190,16 130,16H-130Q-190,16 -196,-40z', '#C3CEE2', {
    inside: stack(line('M-210,-104H210', '#9FAEC8', 8), line('M-168,-84Q-164,-30 -140,-10', '#FFFFFF', 14)),
  }),
  cel(ellipse(0, -172, 212, 46), '#E2E9F5'),
  cel(ellipse(0, -168, 188, 34), '#FFC24F', { line: 4 }),
  [-110, -30, 50, 120].map((x, i) =>
    cel(ellipse(x, -170 + (i % 2) * 14, 20, 9), i % 2 ? '#F2703A' : '#7CC95A', { line: 3 }),
  ),
);
/** A round table under it all. */
const board = stack(
  cel('M40,1330V1800H960V1330z', '#A8643C'),
  cel(ellipse(500, 1330, 470, 92), '#D99A5C', { inside: line(ellipse(500, 1330, 430, 76), '#C4824A', 6) }),
);

export default pictures('f24220', {
  bg: ownScreen(
    WALL[0],
    fill(Array.from({ length: 13 }, (_, i) => roundRect(i * 80, 0, 38, 1750, 0)).join(''), WALL[1]),
    at(backOf(920, 1200), 40, 760),
  ),
  ...Object.fromEntries(HEARD.map(([who, mood], i) => [`${i + 1}b`, faceOf(who, mood)])),
  gallery: ownScene(
    '#F7D7A8',
    fill(Array.from({ length: 13 }, (_, i) => roundRect(i * 80, 0, 38, 780, 0)).join(''), '#F3CC96'),
    put(glow(300, '#FFF3C0'), 230, 330),
    // All that she hears of the house is a landing.
    cel('M424,-20H450V800H424z', '#C98F78'),
    cel('M424,300H1020V328H424z', '#C98F78'),
    fill('M450,-20H1020V300H450zM450,328H1020V800H450z', '#E9C7B0'),
    DOORS.map((colour, i) => at(shut(colour), ...doorAt(i), { scale: 1.3 })),
  ),
  ...Object.fromEntries(
    HEARD.map(([who, mood], i) => [
      `door${i + 1}`,
      ajar({ ...LOOKS[who], mood }, HOLDS[i] ?? bowl, DOORS[i % 6] ?? C.red),
    ]),
  ),
  edge: at(backOf(1040, 400), 0, 0),
  ...Object.fromEntries(HEARD.map(([who, mood], i) => [`ear${i + 1}`, head({ ...LOOKS[who], mood, look: -1 })])),
  granny: live('grandma', {
    mood: 'wink',
    look: 1,
    armsDo: [{ to: 'mouth' }, { to: [124, 226] }],
    holds: [undefined, at(sentTo, 14, -96, { scale: 0.78, turn: 8 })],
    shadow: false,
  }),
  supper: ownScreen(
    gradient(['#F7C98A', '#FFE3B8']),
    fill(Array.from({ length: 13 }, (_, i) => roundRect(i * 80, 0, 38, 1750, 0)).join(''), '#F3C083', { opacity: 0.5 }),
    cel('M-20,800H1020V1760H-20z', '#C98F78', {
      inside: line(
        'M0,880H1000M0,980H1000M0,1100H1000M180,800L120,880M420,880L390,980M620,880L650,980M820,800L860,880',
        '#B57A64',
        6,
      ),
    }),
    fill('M0,790H1000V812H0z', '#FFF3E0'),
    put(window({ width: 300, height: 200, time: 'evening' }), 500, 520),
    onSill,
    guests(FAR),
    guests(NEAR),
  ),
  table: stack(board, at(soup, 500, 1306, { scale: 0.88 }), guests(LATE), seated),
  pours: live('grandma', {
    mood: 'laugh',
    armsDo: [{ to: [-106, 240] }, { to: [96, 256] }],
    holds: [at(sentTo, -26, -104, { scale: 0.86, turn: -8 }), at(ladle(150), 0, 20)],
    wears: ['glasses', ['scarf', C.yellow]],
    shadow: false,
  }),
  banner: poster(
    '#F5A8C0',
    'dots',
    [head({ ...LOOKS.grandma, mood: 'wink', look: 1 }), 96, 118, { scale: 1.15 }],
    [sentTo, 236, 108, { scale: 0.86, turn: 9 }],
  ),
});
