/** The dig cut open like a cake: the tent on top, a room for the family, and another one that was let long ago. */
import {
  at,
  bust,
  cel,
  type Drawing,
  ellipse,
  fill,
  line,
  path,
  person,
  polygon,
  prop,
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
  cel(roundRect(x, 436, width, 262, 34), '#7A4C2C', {
    inside: stack(
      fill(path`M${x - 10},670h${width + 20}v60h${-width - 20}z`, '#5E3822'),
      line(path`M${x + 24},470h${width - 60}`, '#8E5C38', 6),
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
  small({ ...DAD, mood: 'happy', armsDo: [undefined, 'give'], holds: [undefined, prop('shovel', 150)] }, 240, 692),
  small({ ...MUM, mood: 'happy', holds: [undefined, prop('paintbrush', 90)] }, 362, 692),
  small({ ...FRIEND, mood: 'laugh', pose: 'hold' }, 480, 692),
);
/** The same three next door, two thousand years earlier. */
export const neighbours = stack(
  [DAD, MUM, FRIEND].map((who, i) =>
    stack(
      cel(roundRect(612 + i * 72, 680, 58, 16, 4), '#B98A62', { line: 4 }),
      small({ ...who, ...clay, mood: 'calm' }, 641 + i * 72, 682, 0.44),
    ),
  ),
);
export const pedestals = stack(
  [0, 1, 2].map((i) => cel(roundRect(612 + i * 72, 680, 58, 16, 4), '#B98A62', { line: 4 })),
);
export const cook = small(
  { ...DAUGHTER, mood: 'happy', armsDo: [undefined, 'give'], holds: [undefined, prop('spoon', 90)] },
  350,
  334,
  0.42,
);
/** An arm of baked clay through the wall, with a bowl in its hand. */
export const reaching = stack(
  cel(ellipse(40, 0, 26, 44), '#3D2436'),
  line('M46,0H-70', '#3D2436', 44),
  line('M46,0H-70', CLAY, 32),
  line('M10,-12l-12,12l12,12', '#5E3A24', 5),
  prop('steaming-bowl', 78, { x: -104, y: -18 }),
  cel(ellipse(-84, 4, 22, 18), CLAY, { line: 4 }),
);
/** The family after the storm: in sand to the elbows, and at supper. */
export const drift = stack(
  cel('M168,640Q250,596 362,616Q470,594 556,636V664Q552,694 526,694H198Q170,694 168,664z', '#F2CB88', { line: 4 }),
  line('M220,660h40M340,674h50M450,658h44', '#D9A860', 5),
  [262, 386, 504].map((x) => prop('steaming-bowl', 58, { x, y: 618, line: 3 })),
);
/** A helper's head and arm through the ceiling. */
export const rescue = stack(
  fill('M-64,-18L-30,10L0,-4L34,14L66,-18z', '#3D2436'),
  at(bust({ as: 'builder', mood: 'happy', armsDo: ['wave', undefined] }, 30), 0, -12, { scale: 0.54, turn: 180 }),
);
