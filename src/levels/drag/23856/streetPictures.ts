/** What stands in the street on New Year's Eve: cold as it is found, and lit. */
import {
  at,
  bust,
  C,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  glow,
  graded,
  INK,
  line,
  person,
  polygon,
  prop,
  rod,
  roundRect,
  silhouette,
  snowy,
  stack,
  steaming,
} from '../../../../kit/index.ts';

/** Cold, in the blue light of the snow. */
export const off = (thing: Drawing) => snowy(graded(thing, '#DCDCF6', '#626CB6', 0.1));
/**
 * A radius of 0 counts as not given: the glow then takes 0.7 of the longer side, so 140 for a
 * thing of 100 by 200. It is centred on the drawing's box and moved by y, which the tower uses to
 * raise it towards the clock. It goes first in the stack, behind the thing.
 */
export const lit = (thing: Drawing, radius = 0, y = 0) =>
  stack(
    at(
      glow(radius || Math.max(thing.width, thing.height) * 0.7, '#FFC86A'),
      thing.x + thing.width / 2,
      thing.y + thing.height / 2 + y,
    ),
    thing,
  );
/**
 * The origin is the middle of the foot. Whatever the height, the window ends at y -44, and the
 * counter starts at -46 and comes last to cover that edge. `inside` is clipped 1 within the
 * window, so goods and people can't spill over the wall.
 */
const hut = (colour: string, width: number, height: number, inside: Drawing, roof = '#8A4A5A') =>
  stack(
    cel(roundRect(-width / 2, -height, width, height, 4), colour),
    cel(
      polygon(
        [-width / 2 - 16, -height],
        [-width / 2 + 12, -height - 46],
        [width / 2 - 12, -height - 46],
        [width / 2 + 16, -height],
      ),
      roof,
    ),
    cel(roundRect(-width / 2 + 14, -height + 22, width - 28, height - 66, 6), '#FFE3A0'),
    clipTo(inside, roundRect(-width / 2 + 15, -height + 23, width - 30, height - 68, 6)),
    cel(roundRect(-width / 2 - 6, -46, width + 12, 20, 4), '#A8673A'),
  );
/**
 * No flag here: cold and lit differ only in what pictures.ts wraps around it, steam included.
 */
export const bakery = hut(
  '#E8A06A',
  170,
  170,
  stack(
    [-40, 4, 46].map((x, i) => prop(['baguette-bread', 'croissant', 'bread'][i] ?? 'bread', 56, { x, y: -82 })),
    [-30, 26].map((x) => prop('pretzel', 40, { x, y: -124 })),
  ),
);
/**
 * The fire is there only when lit and stands behind the smith, whose mood changes with it.
 */
export const smithy = (on: boolean) =>
  hut(
    '#9A8FA8',
    150,
    150,
    stack(
      on && prop('fire', 60, { x: -30, y: -80 }),
      at(
        bust({ strong: true, outfit: 'apron', hair: 'bald', wears: ['beard'], mood: on ? 'happy' : 'sad' }, 40),
        26,
        -48,
        {
          scale: 0.3,
        },
      ),
    ),
    '#5F6A90',
  );
/**
 * The figures are flattened to one brown to look like shadows on the lit screen. The girl's feet,
 * at y -38, stay 2 above its lower edge.
 */
export const theatre = (on: boolean) =>
  stack(
    cel(roundRect(-92, -150, 184, 150, 6), '#B8324A'),
    cel(roundRect(-74, -128, 148, 92, 6), on ? '#FFF0B8' : '#3A3468'),
    on && [
      at(
        silhouette(person({ sex: 'f', age: 'child', hair: 'twin', outfit: 'winter', pose: 'give' }), '#5A3A4C'),
        -20,
        -38,
        { scale: 0.27 },
      ),
      silhouette(prop('snowman', 54, { x: 42, y: -66 }), '#5A3A4C'),
    ],
    cel(polygon([-108, -150], [0, -196], [108, -150]), '#FFCB3D'),
  );
/**
 * The hands stay at three o'clock in both states; only the dial's colour, the bell and the note
 * change.
 */
export const tower = (on: boolean) =>
  stack(
    cel(roundRect(-44, -250, 88, 250, 4), '#C9A58A', {
      inside: line('M-46,-160H46M-46,-100H46M-46,-50H46', '#A8846A', 5),
    }),
    cel(polygon([-58, -250], [0, -316], [58, -250]), '#5F7FA8'),
    cel(ellipse(0, -206, 32), on ? '#FFF3B0' : '#B9BFD2'),
    line('M0,-206V-230M0,-206h14', INK, 5),
    on && [prop('bell', 48, { y: -276, line: 3 }), prop('musical-note', 36, { x: 62, y: -250 })],
  );
/**
 * The horses come first so that platform and roof overlap them. The middle one is 8 higher.
 */
export const carousel = stack(
  [-52, 0, 52].map((x, i) => prop('carousel-horse', 58, { x, y: -44 - (i % 2) * 8 })),
  cel(roundRect(-92, -14, 184, 16, 6), '#E8705A'),
  cel(polygon([-98, -92], [0, -150], [98, -92]), '#FF86AE', { inside: line('M-50,-92L0,-150L50,-92', '#FFFFFF', 8) }),
  [-80, -40, 0, 40, 80].map((x) => cel(ellipse(x, -88, 8), C.yellow, { line: 3 })),
);
/**
 * Lit, a steaming pot replaces the grey block on the counter.
 */
export const wonton = (on: boolean) =>
  stack(
    cel(roundRect(-74, -50, 148, 50, 6), '#C8503F'),
    line('M-62,-50V-130M62,-50V-130', INK, 11),
    cel(polygon([-86, -128], [86, -128], [70, -156], [-70, -156]), C.yellow),
    on ? steaming(prop('pot-of-food', 84, { y: -76 })) : cel(roundRect(-34, -78, 68, 30, 8), '#8E9BBE'),
  );
/**
 * Post and lantern stay put; the red cap is added only when lit.
 */
export const lamp = (on: boolean) =>
  stack(
    rod('M0,0V-170', '#7E86A8', 9),
    cel(roundRect(-22, -214, 44, 48, 8), on ? '#FFE98A' : '#5F6A90'),
    on && [cel('M-28,-212Q0,-262 28,-212z', C.red), cel(ellipse(0, -244, 10), '#FFFFFF', { line: 3 })],
  );
