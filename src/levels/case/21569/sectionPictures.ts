/** The dig cut open like a cake: the tent on top, a room for the family, and another one that was let long ago. */
import {
  at,
  cel,
  type Drawing,
  ellipse,
  fill,
  line,
  path,
  person,
  polygon,
  prop,
  rod,
  roundRect,
  stack,
  table,
} from '../../../../kit/index.ts';
import { CLAY, clay, DAD, DAUGHTER, FRIEND, MUM } from './familyPictures.ts';

const LAYERS = ['#F2CB88', '#D98E58', '#FFE9C2', '#B96A48', '#F2B878'];
const sand = stack(
  LAYERS.map((colour, i) => {
    const y = 330 + i * 96;
    return cel(
      path`M-20,${y}Q240,${y - (i % 2 ? 26 : 8)} 500,${y + 4}Q760,${y + (i % 2 ? 24 : 8)} 1020,${y}V900H-20z`,
      colour,
      { line: 4 },
    );
  }),
  // What a cake has in it, and a desert.
  prop('bone', 60, { x: 90, y: 560, turn: 30 }),
  prop('spiral-shell', 56, { x: 924, y: 480 }),
  prop('amphora', 66, { x: 910, y: 660, turn: -14 }),
  prop('sauropod', 80, { x: 96, y: 700 }),
);
const room = (x: number, width: number) =>
  cel(roundRect(x, 392, width, 306, 34), '#7A4C2C', {
    inside: stack(
      fill(path`M${x - 10},670h${width + 20}v60h${-width - 20}z`, '#5E3822'),
      line(path`M${x + 24},426h${width - 60}`, '#8E5C38', 6),
    ),
  });
/** A table that is laid for so many; origin on the ground. */
export const laid = (width: number, height: number, ...xs: readonly number[]) =>
  stack(
    xs.map((x) => prop('steaming-bowl', 46, { x, y: -height - 14, line: 3 })),
    at(table({ width, height }), 0, 0),
  );
/** The tent over it, open towards us. */
const mess = stack(
  cel(polygon([210, 334], [236, 170], [480, 70], [724, 170], [750, 334]), '#E8705A'),
  cel(polygon([244, 332], [262, 186], [480, 98], [698, 186], [716, 332]), '#FFE9A8'),
  line('M480,98V130', '#3D2436', 5),
  at(cel(ellipse(0, 0, 18, 20), '#FFF6D0', { line: 4 }), 480, 146),
);
export const section = (sky: string, ...above: readonly Drawing[]) =>
  stack(fill('M0,0H1000V400H0z', sky), above, sand, mess, room(164, 396), room(590, 246));

/** The yellow wall on the horizon. */
export const storm = cel(
  'M820,360C780,300 810,250 850,250C830,190 880,150 920,170C930,110 990,110 1020,130V360z',
  '#D99A3A',
  {
    inside: line('M850,300q30,-30 60,0t60,0M880,230q24,-24 50,0t50,0', '#B97C26', 7),
  },
);
const small = (look: Parameters<typeof person>[0], x: number, y: number, scale = 0.5) =>
  at(person({ ...look, shadow: false }), x, y, { scale });
export const digging = stack(
  small(
    { ...DAD, mood: 'happy', armsDo: [undefined, 'give'], holds: [undefined, prop('shovel', 150)] },
    244,
    692,
    0.62,
  ),
  small({ ...MUM, mood: 'happy', pose: 'squat', holds: [undefined, prop('paintbrush', 90)] }, 384, 692, 0.62),
  small({ ...FRIEND, mood: 'laugh', pose: 'floor', holds: [undefined, prop('bone', 80)] }, 496, 684, 0.62),
);
/** The same three next door, two thousand years earlier. */
export const neighbours = stack(
  [DAD, MUM, FRIEND].map((who, i) =>
    stack(
      cel(roundRect(612 + i * 72, 680, 58, 16, 4), '#B98A62', { line: 4 }),
      small({ ...who, ...clay, mood: 'calm' }, 641 + i * 72, 682, 0.56),
    ),
  ),
);
export const cook = small(
  { ...DAUGHTER, mood: 'happy', armsDo: [undefined, 'give'], holds: [undefined, prop('spoon', 90)] },
  350,
  334,
  0.5,
);
/** An arm of baked clay through the wall, with a bowl in its hand. */
export const reaching = stack(
  cel(ellipse(40, 0, 26, 44), '#3D2436'),
  rod('M46,0H-70', CLAY, 32, { line: 6 }),
  line('M10,-12l-12,12l12,12', '#5E3A24', 5),
  prop('steaming-bowl', 78, { x: -104, y: -18 }),
  cel(ellipse(-84, 4, 22, 18), CLAY, { line: 4 }),
);
/** Two suppers, one above the other: the tent from inside, and the pit with its ceiling of sand. */
export const suppers = stack(
  fill('M0,0H1000V400H0z', '#FFE9A8'),
  cel('M-20,-20H1020V90L500,20L-20,90z', '#E8705A'),
  cel('M-20,80L150,60L120,400H-20zM1020,80L850,60L880,400H1020z', '#E8705A'),
  fill('M0,400H1000V780H0z', '#A8683F'),
  line('M200,520h60M420,500h90M690,530h70', '#8A5230', 7),
);
/** Chopsticks, and the hand that has come off with them. */
const dropped = stack(
  rod('M-26,-6L-84,-30M-26,4L-88,-12', '#D9604C', 5, { line: 3 }),
  cel('M-20,-17H42L34,-6L46,2L36,17H-20z', CLAY, { line: 4.5 }),
  cel(ellipse(-24, 0, 22, 20), CLAY, { line: 4.5 }),
);
const bowlOf = (x: number, y: number) => prop('steaming-bowl', 92, { x, y });
const crumbs = (x: number, y: number, width: number) =>
  stack(
    cel(
      path`M${x - width},${y}Q${x - width * 0.4},${y - 34} ${x},${y - 40}Q${x + width * 0.5},${y - 30} ${x + width},${y}z`,
      CLAY,
      {
        line: 4.5,
      },
    ),
    cel(path`M${x - 8},${y - 34}l22,-12l18,18l-20,14z`, CLAY, { line: 4 }),
  );
/** The upper table, and the ground under it with the hole that help comes through. */
export const between = stack(
  cel('M-20,366H1020V452Q900,470 780,450Q520,474 300,450Q140,470 -20,450z', '#F2CB88', {
    inside: line('M-20,410Q240,396 500,414T1020,408', '#D98E58', 13),
  }),
  cel('M662,366H794L780,456H674z', '#FFF3B8', { line: 4 }),
  cel(roundRect(130, 318, 740, 46, 10), '#A86B44', { inside: line('M130,350H870', '#8A5236', 8) }),
  bowlOf(262, 292),
  crumbs(412, 320, 62),
  at(dropped, 470, 300),
  bowlOf(582, 292),
  // An ear, and it isn't for listening.
  at(
    cel('M-14,16Q-26,-20 0,-24Q26,-24 22,2Q18,20 4,20z', CLAY, {
      line: 4,
      inside: line('M-4,8Q-10,-10 6,-10', '#8A6A4C', 4),
    }),
    588,
    262,
  ),
  crumbs(734, 320, 62),
);
/** The family after the storm: in sand to the elbows, and at supper. */
export const drift = stack(
  cel('M-20,650Q160,616 330,636Q520,612 700,640Q860,622 1020,648V800H-20z', '#F2CB88'),
  [264, 412, 560].map((x) => bowlOf(x, 640)),
);
/** A helper who hangs through the ceiling, and would rather stay for supper. */
export const rescue = at(person({ as: 'builder', mood: 'love', armsDo: ['wave', undefined], shadow: false }), 0, 0, {
  scale: 0.64,
  turn: 180,
});
/** Where a piece has come off, one sees that nobody is inside. */
export const hole = cel('M-30,-22L-8,-34L14,-22L34,-28L30,4L12,20L-6,8L-26,16z', '#5E4430', { line: 5 });
