/** The inside of a wardrobe in a stormy night; a torch shines on the door. */

import {
  anchors,
  at,
  cat,
  cel,
  centred,
  clipTo,
  clothes,
  creature,
  type Drawing,
  effect,
  ellipse,
  fill,
  framed,
  graded,
  gradient,
  headOf,
  INK,
  LOOKS,
  line,
  live,
  note,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  plaque,
  poster,
  prop,
  rod,
  roundRect,
  stack,
  suitcase,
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
const PIN = ellipse(0, 0, 38);
const face = (look: PersonOptions, scale: number) => at(centred(headOf(look)), 0, 0, { scale });
/** What she has pinned on the coat of each line: the words that are missing there. */
const MEANT: readonly (readonly Drawing[])[] = [
  [],
  [
    stack(
      cel('M-20,12Q-34,4 -24,-8Q-22,-24 -6,-20Q6,-30 16,-18Q32,-14 26,0Q28,14 12,12Q-4,20 -20,12z', '#BFE3F5', {
        line: 4,
      }),
      fill([ellipse(-8, -2, 3.5), ellipse(2, -2, 3.5), ellipse(12, -2, 3.5)].join(''), INK),
      cel(ellipse(-18, 24, 5), '#BFE3F5', { line: 3 }),
    ),
    stack(
      at(face({ hair: 'short', mood: 'happy', look: 1 }, 0.2), -17, 8),
      at(face({ sex: 'f', hair: 'bob', hairColour: 'chestnut', mood: 'happy', look: -1 }, 0.2), 17, 8),
      cel('M0,-10L-10,-20Q-10,-30 0,-25Q10,-30 10,-20z', '#FF5C7A', { line: 3 }),
    ),
  ],
  [
    prop('loudspeaker', 54),
    at(
      person({
        hair: 'short',
        outfit: 'tee',
        mood: 'happy',
        armsDo: [{ to: [-120, 250] }, { to: [120, 250] }],
        shadow: false,
      }),
      0,
      66,
      { scale: 0.24 },
    ),
  ],
  [stack(at(face({ hair: 'short', mood: 'sleep' }, 0.3), -3, 6), at(words('Z', 24, { colour: '#5F8FE0' }), 22, -18))],
];
const pin = (meant: Drawing, y: number) =>
  at(stack(cel(PIN, '#FFF6DC', { line: 4 }), clipTo(meant, PIN), line(PIN, INK, 4)), 0, y);
/** How each of them likes the poem; they hold on as on a swing. */
const APPLAUSE: readonly PersonOptions[] = [
  { mood: 'laugh', armsDo: ['up', { to: [104, 190] }], holds: [prop('rose', 96, { y: -24 }), undefined] },
  { mood: 'cry', armsDo: [{ to: [-104, 190] }, { to: [104, 190] }] },
  {
    mood: 'happy',
    armsDo: ['up', { to: [104, 190] }],
    holds: [at(plaque('9.9', 46, { colour: '#FFCB3D' }), -40, -44), undefined],
  },
  { mood: 'love', armsDo: [{ to: [-104, 190] }, { to: [104, 190] }] },
];
/** How far below the rail each of their hangers begins. */
const NECKS = [0, 70, 16, 84] as const;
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
      line('M-500,-242H500', INK, 22),
      line('M-500,-245H500', '#C98A4E', 12),
      fill('M-500,-875h1000v1750h-1000z', '#241B4E', { opacity: 0.15 }),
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
      [
        `coat${i + 1}`,
        stack(
          at(graded(clothes(look, 'hanger'), '#8F86C8', '#241B4E', 0.25), 0, 0, { scale: 0.8 }),
          MEANT[i]?.map((meant, k) => pin(meant, 94 + k * 80)),
        ),
      ],
      [`tenant${i + 1}`, at(person({ ...look, mood: i % 2 ? 'love' : 'laugh', pose: 'cheer' }), 0, 0, { scale: 0.6 })],
    ]),
  ),
  /** The wardrobe is a theatre, seen from its stage: its tenants sit on their hangers and listen to the end. */
  theatre: ownScreen(
    gradient(['#3A2F66', '#2B2450']),
    [190, 320, 440, 560, 680, 810].map((x) => line(path`M${x},380V1000`, '#231D42', 7)),
    fill(
      ellipse(520, 760, 430, 430),
      gradient(
        [
          ['#FFE9A8', 0.6],
          ['#FFD98A', 0],
        ],
        { way: 'out' },
      ),
    ),
    cel('M-20,1010H1020V1760H-20z', '#8A5A3C', {
      inside: line('M300,1010L80,1750M430,1010L330,1750M570,1010L670,1750M700,1010L920,1750', '#6E4530', 6),
    }),
    line('M0,470H1000', INK, 22),
    line('M0,467H1000', '#C98A4E', 12),
  ),
  curtains: ownScreen(
    [-1, 1].map((side) =>
      at(
        cel('M400,-500H334Q340,-200 346,0Q322,200 336,560H400z', '#C8364A', {
          inside: line('M366,-480V520', '#9A2740', 7),
        }),
        500,
        860,
        { flip: side < 0 },
      ),
    ),
  ),
  ...Object.fromEntries(
    TENANTS.map((look, i) => [
      `seat${i + 1}`,
      creature(
        `房客${i + 1}`,
        stack(
          rod(
            path`M0,-356v${4 - (NECKS[i] ?? 0)}q0,-18 14,-18t14,18M0,-356L-104,-316V0H104V-316L0,-356`,
            '#E8C08A',
            10,
          ),
          cel(roundRect(-122, -6, 244, 30, 10), '#E8C08A'),
          at(
            person({
              ...look,
              ...APPLAUSE[i],
              pose: 'sit',
              turns: i < 2 ? 'right' : 'left',
              // Down to the poem.
              tilt: i < 2 ? 26 : -26,
              legsDo: [{ to: [i < 2 ? 120 : -120, 70] }, { to: [i < 2 ? 130 : -130, 40] }],
              shadow: false,
            }),
            0,
            anchors({ pose: 'sit' }).lap[1] - 8,
          ),
        ),
      ),
    ]),
  ),
  rose: prop('rose', 92),
  poet: live('ghost', {
    back: true,
    turns: 'right',
    mood: 'laugh',
    armsDo: [{ to: [-70, 170] }, { to: [110, 250] }],
    holds: [
      prop('bouquet', 130, { x: 4, y: -34 }),
      at(note(['晚安', '别熄灯'], { width: 150, height: 150 }), 26, -76, { turn: 6 }),
    ],
    shadow: false,
  }),
  front: live('chengNuo', {
    mood: 'love',
    turns: 'left',
    pose: 'sit',
    armsDo: ['up', { to: [70, 190] }],
    holds: [undefined, prop('flashlight', 90, { turn: -40 })],
  }),
  trunk: suitcase({ width: 190, height: 90 }),
  cat: cat('sit', { mood: 'love' }),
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
