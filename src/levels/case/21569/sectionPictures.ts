/** The dig cut open like a cake: an awning on top, the pit under it, and what joins the two. */
import {
  at,
  bust,
  cel,
  type Drawing,
  ellipse,
  fill,
  glow,
  gradient,
  line,
  path,
  person,
  prop,
  rod,
  roundRect,
  stack,
} from '../../../../kit/index.ts';
import { CLAY, clay, DAD, DAUGHTER, FRIEND, MUM } from './familyPictures.ts';

/** The yellow wall on the horizon. */
export const storm = cel(
  'M820,360C780,300 810,250 850,250C830,190 880,150 920,170C930,110 990,110 1020,130V360z',
  '#D99A3A',
  {
    inside: line('M850,300q30,-30 60,0t60,0M880,230q24,-24 50,0t50,0', '#B97C26', 7),
  },
);
const ground = stack(
  cel('M-20,396H1020V800H-20z', '#F2CB88', {
    inside: stack(
      line('M-20,424Q240,412 500,426T1020,420', '#D98E58', 12),
      // What a cake has in it, and a desert.
      prop('spiral-shell', 32, { x: 228, y: 428 }),
      prop('bone', 36, { x: 806, y: 430, turn: 30 }),
    ),
  }),
  cel('M-20,460Q120,446 300,456Q520,446 700,458Q860,448 1020,460V800H-20z', '#8A5734', {
    inside: stack(
      line('M200,520h60M640,500h90M420,560h70M740,600h60', '#74452A', 8),
      fill('M-20,706H1020V800H-20z', '#6B4028'),
    ),
  }),
  at(glow(190, '#FFD27A'), 500, 560),
);
const awning = stack(
  rod('M200,40V398M800,40V398', '#8A5F42', 12, { line: 5 }),
  cel(`M-20,-20H1020V64${'q-52,44 -104,0'.repeat(10)}z`, '#E8705A', {
    inside: fill([0, 1, 2, 3, 4].map((i) => path`M${i * 208 - 20},-20h104v140h-104z`).join(''), '#FFE9C2'),
  }),
);
/** The camp in its two storeys, and the weather behind it. */
export const section = (sky: readonly string[], ...behind: readonly Drawing[]) =>
  stack(
    fill('M0,0H1000V420H0z', gradient([...sky])),
    behind,
    cel('M-20,420V330Q160,280 360,326Q620,290 1020,340V420z', '#E8B870', { line: 4 }),
    awning,
    ground,
  );

const bowlOf = (x: number, y: number, size = 92) => prop('steaming-bowl', size, { x, y });
/** A board on two trestles. */
const board = (x: number, width: number) =>
  stack(
    rod(path`M${x + 40},330L${x + 20},400M${x + width - 40},330L${x + width - 20},400`, '#8A5236', 11, { line: 4 }),
    cel(roundRect(x, 306, width, 26, 8), '#A86B44'),
  );
export const laid = stack(
  board(400, 386),
  [452, 546, 640, 734].map((x) => bowlOf(x, 276, 84)),
);
/** A small supper in the pit. */
export const meal = stack(
  cel(roundRect(300, 664, 230, 20, 8), '#A86B44'),
  line('M330,684V716M500,684V716', '#3D2436', 10),
  [350, 480].map((x) => bowlOf(x, 640, 66)),
);

const small = (look: Parameters<typeof person>[0], x: number, y: number, scale = 0.5) =>
  at(person({ ...look, shadow: false }), x, y, { scale });
const heapOf = (x: number, w: number) =>
  cel(path`M${x - w},730Q${x - w * 0.5},664 ${x},660Q${x + w * 0.6},668 ${x + w},730z`, '#D98E58', { line: 5 });
/** Each of them digs out a stranger with the same face, and thinks nothing of it. */
export const digging = stack(
  at(bust({ ...DAD, ...clay, mood: 'calm' }, 30), 346, 724, { scale: 0.56, turn: -8 }),
  small(
    { ...DAD, mood: 'happy', look: 1, armsDo: [undefined, 'give'], holds: [undefined, prop('shovel', 150)] },
    244,
    724,
    0.64,
  ),
  heapOf(350, 74),
  at(bust({ ...MUM, ...clay, mood: 'calm' }, 60), 566, 724, { scale: 0.74 }),
  heapOf(566, 78),
  small(
    {
      ...MUM,
      mood: 'happy',
      look: 1,
      pose: 'squat',
      armsDo: [undefined, { to: [96, 190] }],
      holds: [undefined, prop('paintbrush', 90)],
    },
    452,
    740,
    0.72,
  ),
  small({ ...FRIEND, ...clay, mood: 'calm' }, 766, 726, 0.62),
  small({ ...FRIEND, mood: 'laugh', look: 1, armsDo: [undefined, { to: [90, 262] }] }, 686, 732, 0.62),
);
/** She calls down that it is ready. */
export const cook = small(
  { ...DAUGHTER, mood: 'talk', look: 1, armsDo: ['hips', 'up'], holds: [undefined, prop('spoon', 110)] },
  306,
  404,
  0.74,
);
/** An arm of baked clay through the wall, with a bowl in its hand. */
export const reaching = stack(
  cel(ellipse(40, 0, 26, 44), '#3D2436'),
  rod('M46,0H-70', CLAY, 32, { line: 6 }),
  line('M10,-12l-12,12l12,12', '#5E3A24', 5),
  prop('steaming-bowl', 78, { x: -104, y: -18 }),
  cel(ellipse(-84, 4, 22, 18), CLAY, { line: 4 }),
);

/** Chopsticks, and the hand that has come off with them. */
const dropped = stack(
  rod('M-26,-6L-84,-30M-26,4L-88,-12', '#D9604C', 5, { line: 3 }),
  cel('M-20,-17H42L34,-6L46,2L36,17H-20z', CLAY, { line: 4.5 }),
  cel(ellipse(-24, 0, 22, 20), CLAY, { line: 4.5 }),
);
const crumbs = (x: number, y: number, width: number) =>
  cel(
    path`M${x - width},${y}Q${x - width * 0.4},${y - 24} ${x},${y - 28}Q${x + width * 0.5},${y - 20} ${x + width},${y}z`,
    CLAY,
    {
      line: 4.5,
    },
  );
/** Where the figures stand; each has its stick, and each stick somebody who holds it. */
export const STICKS = [388, 532, 676] as const;
/** The table, and under it what makes its guests so upright. */
export const between = stack(
  STICKS.map((x) =>
    stack(
      cel(ellipse(x, 424, 17, 9), '#6B4028', { line: 4 }),
      rod(path`M${x},346V566`, '#FFCB3D', 11, { line: 4.5 }),
      cel(roundRect(x - 46, 336, 92, 16, 6), '#B98A62', { line: 4.5 }),
    ),
  ),
  board(186, 628),
  // Help has dug its way in.
  cel(ellipse(812, 610, 104, 130), '#4A2C1E'),
  bowlOf(254, 276),
  crumbs(388, 308, 50),
  at(dropped, 446, 290),
  bowlOf(540, 276),
  // An ear, and it isn't for listening.
  at(
    cel('M-14,16Q-26,-20 0,-24Q26,-24 22,2Q18,20 4,20z', CLAY, {
      line: 4,
      inside: line('M-4,8Q-10,-10 6,-10', '#8A6A4C', 4),
    }),
    546,
    246,
  ),
  crumbs(690, 308, 56),
);
/** The family after the storm: in sand to the elbows, and at supper. */
export const drift = stack(
  cel('M-20,670Q160,640 330,660Q520,636 700,662Q860,646 1020,670V800H-20z', '#F2CB88'),
  [276, 436, 580].map((x) => bowlOf(x, 664, 84)),
);
/** Where a piece has come off, one sees that nobody is inside. */
export const hole = cel('M-30,-22L-8,-34L14,-22L34,-28L30,4L12,20L-6,8L-26,16z', '#5E4430', { line: 5 });
