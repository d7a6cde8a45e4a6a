/** A yacht that is a whale, and helmets for dinner under water. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  INK,
  line,
  path,
  prop,
  rod,
  roundRect,
  stack,
} from '../../../../kit/index.ts';

const SKIN = '#5F86B8';

/** Its origin is the water line; its back is a deck, 92 above it. */
const tail = cel(
  'M-190,-30C-262,10 -300,80 -270,150C-306,146 -336,166 -346,204C-306,210 -270,198 -254,176C-240,202 -208,216 -172,208C-176,174 -200,152 -230,148C-244,106 -214,84 -140,84z',
  SKIN,
);
const flipper = cel('M40,96C30,150 -10,196 -66,206C-70,160 -50,120 -10,90z', '#4F74A6');

export const whale = (awake: boolean): Drawing =>
  stack(
    tail,
    cel(
      'M268,-16C272,-70 236,-92 170,-92H-190C-244,-92 -270,-46 -262,10C-250,90 -150,152 -10,156C140,158 258,100 268,-16z',
      SKIN,
      {
        inside: stack(
          fill('M290,30C200,74 60,62 -70,100C-130,118 -190,110 -240,90V180H290z', '#E4EEF8'),
          line('M250,74C180,104 80,100 -30,132M216,104C150,126 70,124 0,146M270,40C190,90 60,78 -80,118', '#B4C8DE', 5),
        ),
      },
    ),
    flipper,
    // Asleep, with its mouth open.
    awake
      ? line('M262,26C220,52 170,52 136,34', INK, 7)
      : cel(ellipse(218, 42, 30, 22), '#8A3A4E', { inside: fill(ellipse(214, 58, 20, 12), '#F07A8C') }),
    awake
      ? stack(fill(ellipse(150, -14, 16, 19), '#FFFFFF'), fill(ellipse(155, -12, 10, 13), INK))
      : line('M130,-14Q150,2 170,-14', INK, 7),
    fill(ellipse(116, 18, 17, 9), '#F5A6B8', { opacity: 0.7 }),
  );

/** The same in its best clothes: only a porthole, a tail and a flipper know. */
export const yacht = stack(
  tail,
  flipper,
  cel('M-278,-92H292C284,-20 250,60 206,92Q200,98 180,98H-226Q-262,98 -266,60z', '#FFFFFF', {
    inside: stack(
      fill('M-300,22H300V110H-300z', '#D8434F'),
      fill('M-300,6H300V22H-300z', '#2F57A6'),
      line('M-290,-70H300', '#F0C24A', 7),
    ),
  }),
  [-120, -34, 52].map((x) =>
    cel(ellipse(x, -32, 20), '#8FD8F5', { inside: line(path`M${x - 12},-28l16,-16`, '#FFFFFF', 6) }),
  ),
  cel(ellipse(150, -28, 28), '#5F86B8', {
    inside: stack(
      fill(ellipse(150, -24, 18, 21), '#FFFFFF'),
      fill(ellipse(158, -22, 11, 14), INK),
      fill(ellipse(154, -29, 4), '#FFFFFF'),
    ),
  }),
  line(ellipse(150, -28, 28), '#F0C24A', 6),
);

/** A diver's helmet around a head; with water, somebody lives in it. */
export const helmet = (colour: string, water = false): Drawing =>
  stack(
    fill(ellipse(0, 0, 92), water ? '#4FB9E6' : '#DDF5FF', { opacity: water ? 0.18 : 0.3 }),
    rod(ellipse(0, 0, 92), colour, 14),
    line('M-58,-38Q-40,-66 -10,-72', '#FFFFFF', 9),
    cel(roundRect(-74, 78, 148, 32, 13), colour),
    [-46, 0, 46].map((x) => cel(ellipse(x, 94, 6), C.yellow, { line: 2.5 })),
    water && [
      prop('tropical-fish', 56, { x: 26, y: 14, line: 3 }),
      [
        [-52, 30, 7],
        [-42, -2, 5],
        [56, -34, 7],
      ].map(([x = 0, y = 0, r = 5]) => line(ellipse(x, y, r), '#FFFFFF', 3)),
    ],
  );

/** Four pairs of shoes, all polished. */
export const shoes = (xs: readonly number[]): Drawing =>
  stack(xs.map((x) => at(cel('M-22,0C-24,-18 -8,-24 4,-18C20,-14 26,-10 26,0z', '#3A3550'), x, 0)));
