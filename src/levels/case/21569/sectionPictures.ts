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
  type PersonOptions,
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
    inside: line('M-20,424Q240,412 500,426T1020,420', '#D98E58', 12),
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
  rod('M200,40V480M800,40V480', '#8A5F42', 12, { line: 5 }),
  cel(`M-20,-20H1020V64${'q-52,44 -104,0'.repeat(10)}z`, '#E8705A', {
    inside: fill([0, 1, 2, 3, 4].map((i) => path`M${i * 208 - 20},-20h104v140h-104z`).join(''), '#FFE9C2'),
  }),
);
/** The camp in its two storeys, and the weather behind it. */
export const section = (sky: readonly string[], behind: Drawing, deeper = 0) =>
  stack(
    fill('M0,0H1000V500H0z', gradient([...sky])),
    behind,
    cel('M-20,500V330Q160,280 360,326Q620,290 1020,340V500z', '#E8B870', { line: 4 }),
    awning,
    at(ground, 0, deeper),
  );

/** Noodles to the brim, and an egg; whoever eats holds the chopsticks. */
export const noodles = stack(
  cel('M-44,-16H44Q38,28 0,28T-44,-16z', '#FFFFFF', { inside: line('M-46,-2H46', '#E0453A', 6) }),
  cel('M-44,-16Q-36,-40 0,-40T44,-16Q0,0 -44,-16z', '#FFD468', {
    line: 4,
    inside: line('M-36,-16Q-20,-36 -4,-18T30,-20M-20,-10Q0,-30 18,-12', '#E0A03A', 4),
  }),
  cel(ellipse(14, -28, 13, 9), '#FFFFFF', { line: 3, inside: fill(ellipse(14, -28, 6, 5), '#FFA53A') }),
  line('M-16,-50q-10,-12 0,-24t0,-20M8,-54q-10,-12 0,-24t0,-20', '#FFFFFF', 6, { opacity: 0.8 }),
);
const bowlOf = (x: number, y: number, size = 92) => at(noodles, x, y, { scale: size / 92 });
/** A board on two trestles. */
const board = (x: number, width: number) =>
  stack(
    rod(path`M${x + 40},330L${x + 20},400M${x + width - 40},330L${x + width - 20},400`, '#8A5236', 11, { line: 4 }),
    cel(roundRect(x, 306, width, 26, 8), '#A86B44'),
  );
export const laid = stack(
  board(400, 386),
  // The way down for what is hot.
  cel('M336,398H408V500H336z', '#6B4028', { line: 5 }),
  [452, 546, 640].map((x) => bowlOf(x, 276, 84)),
);
/** As it comes out of the ground, before it has borrowed anything. */
export const statue = (who: PersonOptions): PersonOptions => ({
  ...who,
  ...clay,
  colour: '#CDB592',
  legs: '#B89C78',
  shoes: '#9A7E5C',
  wears: [],
  mood: 'calm',
});
const small = (look: Parameters<typeof person>[0], x: number, y: number, scale = 0.5) =>
  at(person({ ...look, shadow: false }), x, y, { scale });
const heapOf = (x: number, w: number) =>
  cel(path`M${x - w},730Q${x - w * 0.5},664 ${x},660Q${x + w * 0.6},668 ${x + w},730z`, '#D98E58', { line: 5 });
/** Each of them digs out a stranger with the same face, and thinks nothing of it. */
export const digging = stack(
  at(bust(statue(DAD), 30), 346, 724, { scale: 0.56, turn: -8 }),
  small(
    { ...DAD, mood: 'happy', look: 1, armsDo: [undefined, 'give'], holds: [undefined, prop('shovel', 150)] },
    244,
    724,
    0.64,
  ),
  heapOf(350, 74),
  at(bust(statue(MUM), 60), 566, 724, { scale: 0.74 }),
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
  small(statue(FRIEND), 766, 726, 0.62),
  small({ ...FRIEND, mood: 'laugh', look: 1, armsDo: [undefined, { to: [90, 262] }] }, 686, 732, 0.62),
);
/** She calls down that it is ready. */
export const cook = stack(
  small(
    {
      ...DAUGHTER,
      mood: 'talk',
      look: 1,
      armsDo: ['up', { to: [92, 226] }],
      holds: [prop('spoon', 110), undefined],
    },
    304,
    404,
    0.74,
  ),
  rod('M372,240V470M372,470L340,506M372,470L404,506', '#E8C98A', 5, { line: 3 }),
  bowlOf(372, 510, 84),
);
/** An arm of baked clay through the wall, with a bowl in its hand. */
export const reaching = stack(
  cel(ellipse(40, 0, 26, 44), '#3D2436'),
  rod('M46,0H-70', CLAY, 32, { line: 6 }),
  line('M10,-12l-12,12l12,12', '#5E3A24', 5),
  bowlOf(-104, -18, 78),
  cel(ellipse(-84, 4, 22, 18), CLAY, { line: 4 }),
);
