/** What stands on the six tables, each in the parts that one guest eats and another leaves. */
import {
  at,
  C,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  line,
  path,
  plaque,
  prop,
  rod,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Shared by the food of guests 2 and 7, so a new shade changes both.
 */
const BROWN = '#B5713F';
/** A bowl one looks into; origin in the middle of its opening. */
const bowl = (colour: string, inside: string) =>
  stack(
    cel('M-142,0C-138,66 -84,104 -58,108H58C84,104 138,66 142,0z', colour, {
      inside: line('M-150,34Q0,72 150,34', '#FFFFFF', 8),
    }),
    cel(ellipse(0, 0, 142, 46), inside),
  );
/**
 * One wavy strand around height y, from x -112 to 112. Only the first bend names its control
 * point, 20 above; each T mirrors the one before, so the bends alternate up and down. A curve
 * reaches half way to its control point: for y = 2 the strand swings between -8 and 12. Guest 6
 * stacks three of them, 16 apart.
 */
const noodle = (y: number) => path`M-112,${y}Q-84,${y - 20} -56,${y}T0,${y}T56,${y}T112,${y}`;

/** By guest; lower ones first. */
export const EATEN: Readonly<Record<number, Drawing>> = {
  4: cel(
    'M-112,10C-112,-84 -52,-128 0,-128C52,-128 112,-84 112,10C112,62 60,88 0,88C-60,88 -112,62 -112,10z',
    '#FFFFFF',
    {
      shade: '#E6E0F2',
    },
  ),
  3: cel(ellipse(0, -4, 60), '#FFB52E', { inside: fill(ellipse(-20, -26, 16, 11), '#FFE08A') }),
  2: stack(
    cel(ellipse(0, 0, 92, 56), BROWN),
    [-54, -20, 16, 50].map((x, i) => fill(ellipse(x, i % 2 ? 16 : -18, 11, 8), i % 2 ? C.green : '#F2A06A')),
  ),
  1: stack(
    cel(
      'M-160,34C-150,-70 -80,-112 0,-112C80,-112 150,-70 160,34C126,10 96,52 62,24C34,52 -34,52 -62,24C-96,52 -126,10 -160,34z',
      '#FFF6E3',
      {
        shade: '#EBD9B8',
      },
    ),
    line('M-112,-42l16,34M-60,-74l10,36M0,-84v36M60,-74l-10,36M112,-42l-16,34', '#D9BE92', 7),
  ),
  5: fill(ellipse(0, 2, 132, 38), '#F0A94E'),
  6: clipTo(stack([-14, 2, 18].map((y) => [rod(noodle(y), '#FFE9A8', 10, { line: 3.5 })])), ellipse(0, 0, 136, 42)),
  7: stack(
    cel(ellipse(0, 0, 50, 40), BROWN),
    cel(ellipse(0, 2, 36, 28), '#FFFFFF', { line: 3 }),
    fill(ellipse(0, 4, 17, 14), '#FFB52E'),
  ),
  11: cel('M-120,-4Q-90,-30 0,-32T120,-4Q90,28 0,30T-120,-4z', '#FFFDF2', {
    line: 4,
    inside: line('M-70,-8h16M-20,-14h16M30,-6h16M-40,8h16M10,10h16M64,6h14', '#DCCFB4', 6),
  }),
  10: cel('M-150,12L-132,-74L-92,-52L-60,-92L-14,-62L30,-98L70,-58L116,-84L150,12Q0,54 -150,12z', '#DE9A48', {
    inside: stack([-90, -40, 14, 66, 104].map((x, i) => fill(ellipse(x, i % 2 ? -24 : -8, 13, 7), '#B4702C'))),
  }),
};
/**
 * One drawing serves four of the six tables, at indexes 0, 1, 3 and 5, so a change here shows on
 * all four. Its ovals lie slightly below the origin, around which the food is drawn.
 */
const plate = stack(cel(ellipse(0, 8, 176, 44), '#FFFFFF'), line(ellipse(0, 4, 124, 25), '#BFD6EC', 5));
/**
 * The origin is the middle of the card. The yellow frame keeps 14 from each edge, so its width is
 * 184 - 28 = 156 and its height 248 - 28 = 220; resize both rectangles together.
 */
export const menu = stack(
  cel(roundRect(-92, -124, 184, 248, 10), '#C8364A'),
  line(roundRect(-78, -110, 156, 220, 6), C.yellow, 4),
  at(words('菜单', 54, { colour: C.yellow }), 0, -66),
  at(words('随便 ¥18', 32, { colour: '#FFFFFF' }), 0, 6),
  at(words('都行 ¥18', 32, { colour: '#FFFFFF' }), 0, 56),
);
/** Plates and bowls by table. */
export const DISHES: readonly Drawing[] = [
  plate,
  plate,
  bowl('#4F9FD8', '#E9F4FB'),
  plate,
  stack(
    line('M-142,16h-44M142,16h44', '#3D2436', 26),
    cel('M-146,0C-142,72 -92,104 -58,108H58C92,104 142,72 146,0z', '#57537A'),
    cel(ellipse(0, 0, 146, 46), '#332C4A'),
  ),
  plate,
];
/** The only dumpling that nobody dares to take, and what becomes of it. */
export const last = prop('dumpling', 190);
/**
 * Each half is clipped along x = 0 first and only then moved 34 outwards and turned 9 degrees, so
 * the cut edges tilt apart with their halves. Clipping after the move would cut in the wrong
 * place.
 */
export const halved = stack(
  at(clipTo(last, 'M-200,-200H0V200H-200z'), -34, 0, { turn: -9 }),
  at(clipTo(last, 'M0,-200H200V200H0z'), 34, 0, { turn: 9 }),
);
/** What one gets for it doesn't matter. */
export const whatever = stack(
  cel('M-120,4C-116,-92 -52,-126 0,-126C52,-126 116,-92 120,4z', '#C9C3D6', {
    inside: line('M-70,-20Q-66,-76 -22,-94', '#FFFFFF', 11),
  }),
  cel(ellipse(0, -136, 15), '#F2A93B'),
  at(plaque('随便', 40, { width: 124, height: 52, colour: '#FFF6E3' }), 0, -32),
);
/**
 * Each row gives a centre and a radius. The sides bend towards control points only 0.16 of the
 * radius from the centre, which makes them hollow; at 0.5 they would be straight. The first star,
 * radius 30 at (-120, -54), has its tips at x -150 and -90 and at y -84 and -24.
 */
export const sparkle = [
  [-120, -54, 30],
  [104, -84, 42],
  [20, -120, 24],
].map(([x = 0, y = 0, r = 0]) =>
  cel(
    path`M${x},${y - r}Q${x + r * 0.16},${y - r * 0.16} ${x + r},${y}Q${x + r * 0.16},${y + r * 0.16} ${x},${y + r}Q${x - r * 0.16},${y + r * 0.16} ${x - r},${y}Q${x - r * 0.16},${y - r * 0.16} ${x},${y - r}z`,
    '#FFF3A8',
    { line: 4 },
  ),
);
