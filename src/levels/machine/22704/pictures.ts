/** The inside of a wardrobe in a stormy night; a torch shines on the door. */

import {
  at,
  cel,
  centred,
  clothes,
  creature,
  effect,
  ellipse,
  fill,
  framed,
  graded,
  gradient,
  guest,
  halfHidden,
  headOf,
  INK,
  LOOKS,
  line,
  live,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  poster,
  prop,
  rod,
  roundRect,
  shine,
  stack,
  standing,
  words,
} from '../../../../kit/index.ts';
import { SPELLING } from '../../../../src/levels/machine/22704/texts.ts';
import { partsOf } from '../22703/pictures.ts';

const boards = stack(
  fill('M-500,-875h1000v1750h-1000z', gradient(['#4A3F78', '#2B2450'])),
  [-420, -300, -180, -60, 60, 180, 300, 420].map((x) => line(path`M${x},-875V875`, '#231D42', 7)),
  [-300, 60, 300].map((x) => line(path`M${x + 5},-875V875`, '#8FB8FF', 2, { opacity: 0.5 })),
);
/** Who lived here, by what they have left behind. */
const TENANTS: readonly PersonOptions[] = [
  { outfit: 'coat', hair: 'short', look: 1 },
  { sex: 'f', outfit: 'dress', colour: '#C95A8A', hair: 'bob' },
  { outfit: 'suit', hair: 'fringe', wears: ['glasses'] },
  { sex: 'f', outfit: 'qipao', hair: 'bun', look: -1 },
];
/** How each of them likes the poem, and how much of them the balcony hides. */
const APPLAUSE: readonly PersonOptions[] = [
  { mood: 'laugh', armsDo: ['hips', 'up'], holds: [undefined, prop('rose', 96, { y: -24 })] },
  { mood: 'cry', armsDo: ['cheeks', { to: [60, 190] }], holds: [undefined, prop('roll-of-paper', 64)] },
  { mood: 'happy', pose: 'cheer' },
  {
    mood: 'love',
    look: -1,
    armsDo: [{ to: [-84, 196] }, 'cheeks'],
    holds: [prop('bouquet', 110, { y: -20 }), undefined],
  },
];
const SEATS = [150, 206, 130, 190];
/** The verse that was in pieces, in lights. */
const verse = (text: string) =>
  [...text].map((letter, i) => at(words(letter, 88, { colour: '#FFE27A', ink: '#2B2450', line: 8 }), 0, i * 100));
const bulb = (isOn: boolean) =>
  stack(
    isOn && shine(52, '#FFF0A0'),
    line('M-62,-20Q0,14 62,-20', '#8A7AC0', 4),
    cel(roundRect(-8, -12, 16, 14, 3), '#8A7AC0', { line: 4 }),
    cel(ellipse(0, 14, 14, 16), isOn ? '#FFE27A' : '#5A4E94', { line: 4 }),
  );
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
const hanger = rod('M0,34V16Q14,8 10,-6Q2,-18 -8,-6M0,34L-46,62H46z', '#E8C08A', 5);
const plank = stack(
  cel(roundRect(-343, -87, 686, 174, 16), '#3A2F66', { shift: [0, -5] }),
  line('M-330,-30H330M-330,28H330', '#30265A', 5),
  [-1, 1].map((side) => [-66, 66].map((y) => fill(ellipse(side * 326, y, 5), '#8A7AC0'))),
);

export default pictures('f22704', {
  bg: framed(
    stack(
      boards,
      line('M-500,-242H500', INK, 22),
      line('M-500,-245H500', '#C98A4E', 12),
      fill('M-500,-875h1000v1750h-1000z', '#241B4E', { opacity: 0.4 }),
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
  ...Object.fromEntries(
    TENANTS.flatMap((look, i) => [
      [`coat${i + 1}`, at(graded(clothes(look, 'hanger'), '#8F86C8', '#241B4E', 0.25), 0, 0, { scale: 0.66 })],
      [`tenant${i + 1}`, at(person({ ...look, mood: i % 2 ? 'love' : 'laugh', pose: 'cheer' }), 0, 0, { scale: 0.6 })],
    ]),
  ),
  off: bulb(false),
  on: bulb(true),
  /** The wardrobe is a theatre: those who ran away have the balcony, and somebody recites at last. */
  theatre: ownScreen(
    gradient(['#3A2F66', '#2B2450']),
    cel(roundRect(120, 380, 760, 860, 20), '#7A5238'),
    fill('M150,400H850V1230H150z', '#43366F'),
    [270, 390, 510, 630, 750].map((x) => line(path`M${x},400V1200`, '#382C60', 6)),
    fill('M150,790H850V1230H150z', '#6A3A7C'),
    [270, 390, 510, 630, 750].map((x) => line(path`M${x},790V1200`, '#5A2F6C', 6)),
    fill('M420,790H552L690,1200H282z', '#FFE58F', { opacity: 0.5 }),
    at(stack(verse('晚安')), 330, 900),
    at(stack(verse('别熄灯')), 652, 878),
    // What they hung on is free again.
    line('M140,446H860', INK, 22),
    line('M140,443H860', '#C98A4E', 12),
    [328, 500, 672].map((x, i) => at(hanger, x, 446, { turn: (i - 1) * 12 })),
  ),
  stage: stack(
    [-1, 1].map((side) =>
      cel(
        path`M${side * 356},-420H${side * 210}Q${side * 214},-210 ${side * 280},-120Q${side * 250},-60 ${side * 256},0H${side * 356}z`,
        '#C8364A',
        {
          inside: line(
            path`M${side * 320},-420V0M${side * 270},-420Q${side * 274},-230 ${side * 310},-130`,
            '#9A2740',
            7,
          ),
        },
      ),
    ),
    cel(roundRect(-392, -492, 784, 84, 14), '#B97A48', { inside: line('M-370,-474H370', '#FFCB3D', 7) }),
    at(words('衣柜大剧院', 44, { colour: '#FFF0B8' }), 0, -446),
    cel(roundRect(-400, -8, 800, 60, 10), '#B97A48', { inside: line('M-380,10H380', '#FFCB3D', 6) }),
    [-300, -180, -60, 60, 180, 300].map((x) =>
      stack(fill(ellipse(x, -12, 40, 34), '#FFF0A0', { opacity: 0.4 }), cel(ellipse(x, -10, 17, 19), '#FFE27A')),
    ),
  ),
  ...Object.fromEntries(
    TENANTS.map((look, i) => [
      `seat${i + 1}`,
      halfHidden(guest(`房客${i + 1}`, { ...look, ...APPLAUSE[i] }), SEATS[i]),
    ]),
  ),
  rose: prop('rose', 92),
  poet: live('ghost', {
    mood: 'happy',
    armsDo: ['wave', { to: [34, 176] }],
    holds: [undefined, prop('bouquet', 176, { x: 4, y: -34 })],
    shadow: false,
  }),
  front: live('chengNuo', {
    back: true,
    armsDo: ['up', 'up'],
    holds: [prop('rose', 104, { y: -30 }), prop('flashlight', 80, { turn: -50 })],
  }),
  cat: creature('猫', standing('cat', 150)),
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
