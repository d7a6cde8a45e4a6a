/** The inside of a wardrobe in a stormy night; a torch shines on the door. */

import {
  at,
  cast,
  cel,
  centred,
  clothes,
  effect,
  ellipse,
  fill,
  framed,
  gradient,
  headOf,
  INK,
  LOOKS,
  line,
  live,
  type PersonOptions,
  path,
  pictures,
  poster,
  prop,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';
import { SPELLING } from '../../../../src/levels/machine/22704/texts.ts';
import { partsOf } from '../22703/pictures.ts';

const boards = stack(
  fill('M-500,-875h1000v1750h-1000z', gradient(['#4A3F78', '#2B2450'])),
  [-420, -300, -180, -60, 60, 180, 300, 420].map((x) => line(path`M${x},-875V875`, '#231D42', 7)),
  [-300, 60, 300].map((x) => line(path`M${x + 5},-875V875`, '#8FB8FF', 2, { opacity: 0.5 })),
);
const hanging = (x: number, look: PersonOptions, turn = 0) =>
  at(clothes(look, 'hanger'), x, -262, { scale: 1.05, turn });
const torchlight = fill(
  ellipse(0, -130, 470, 560),
  gradient(
    [
      ['#FFEFB5', 0.62],
      ['#FFD98A', 0.3],
      ['#FFD98A', 0],
    ],
    { way: 'out' },
  ),
);
const plank = stack(
  cel(roundRect(-343, -87, 686, 174, 16), '#3A2F66', { shift: [0, -5] }),
  line('M-330,-30H330M-330,28H330', '#30265A', 5),
  [-1, 1].map((side) => [-66, 66].map((y) => fill(ellipse(side * 326, y, 5), '#8A7AC0'))),
);

export default pictures('f22704', {
  bg: framed(
    stack(
      boards,
      line('M-500,-262H500', INK, 22),
      line('M-500,-265H500', '#C98A4E', 12),
      hanging(-330, { outfit: 'coat' }, 3),
      hanging(-170, { outfit: 'dress', colour: '#C95A8A' }),
      hanging(10, { outfit: 'suit' }, -2),
      hanging(180, { outfit: 'winter' }),
      hanging(335, { outfit: 'qipao' }, -3),
      fill('M-500,-875h1000v1750h-1000z', '#241B4E', { opacity: 0.5 }),
      torchlight,
    ),
    -500,
    -875,
    1000,
    1750,
  ),
  door: plank,
  ...partsOf(SPELLING.radicals),
  effect: effect('sparks'),
  nuo: live('chengNuo', {
    mood: 'scared',
    look: 1,
    armsDo: [undefined, 'wave'],
    holds: [undefined, prop('flashlight', 76, { turn: -50 })],
  }),
  ghost: live('ghost', { mood: 'shy', pose: 'cheeks', look: -1 }),
  home: stack(
    fill(
      ellipse(0, 0, 300, 230),
      gradient(
        [
          ['#FFF2B8', 0.95],
          ['#FFF2B8', 0],
        ],
        { way: 'out' },
      ),
    ),
    at(cast('ghost', { mood: 'happy', pose: 'hug', hugs: prop('diya-lamp', 96), shadow: false }), 0, 190, {
      scale: 0.92,
    }),
    prop('cat', 120, { x: 150, y: 130 }),
  ),
  banner: poster(
    '#3A2F66',
    'plain',
    [
      fill(
        ellipse(0, 0, 120, 96),
        gradient(
          [
            ['#FFEFB5', 0.9],
            ['#FFEFB5', 0],
          ],
          { way: 'out' },
        ),
      ),
      120,
      76,
    ],
    [words('请别熄', 50, { colour: '#FFE58F', ink: '#2B2450', line: 5 }), 96, 56, { turn: -6 }],
    [centred(headOf({ ...LOOKS.ghost, mood: 'shy' })), 240, 122, { scale: 0.9 }],
    [prop('flashlight', 86, { turn: 20 }), 62, 146],
  ),
});
