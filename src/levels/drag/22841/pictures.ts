/** A green train in a snowy night: nine small stations, and everybody brings home what grows there. */
import {
  at,
  C,
  card,
  cel,
  type Drawing,
  ellipse,
  fill,
  fit,
  framed,
  gradient,
  guest,
  lantern,
  light,
  line,
  nobody,
  ownScreen,
  type PersonOptions,
  pictures,
  portrait,
  prop,
  rod,
  roundRect,
  springOnion,
  stack,
  thermos,
  words,
} from '../../../../kit/index.ts';

const GOODS: readonly (readonly [thing: Drawing, ids: readonly number[], colour: string])[] = [
  [prop('tangerine', 80), [1, 2, 3, 4, 5], '#F28A2E'],
  [springOnion(110, 3), [6, 7, 8, 9, 10], '#4E9A4A'],
  [hatOnly(), [11, 12, 13, 14, 15], '#E0B040'],
  [prop('bowl-with-spoon', 80), [16, 17, 18, 19, 20], '#3F86D0'],
  [prop('fish', 80), [21, 22, 23, 24, 25], '#5F7FA8'],
  [prop('ewe', 80), [26, 27, 28, 29, 30], '#A99BC0'],
  [prop('chair', 80), [31, 33, 34, 35, 36], '#8FA83E'],
  [
    stack(
      [
        [-18, 8],
        [16, 10],
        [0, -16],
      ].map(([x = 0, y = 0]) => cel(ellipse(x, y, 17, 22), '#B5303A', { line: 4 })),
    ),
    [37, 38, 39, 40, 41],
    '#C8342F',
  ],
  [thermos(110), [42, 43, 44, 45, 46], '#E0654A'],
];
function hatOnly(): Drawing {
  return stack(
    cel(ellipse(0, 14, 62, 18), '#F2D27A'),
    cel('M-34,14C-38,-40 38,-40 34,14z', '#F2D27A', { inside: fill('M-38,0H38V12H-38z', '#E8455E') }),
  );
}
const TYPES: readonly PersonOptions[] = [
  { age: 'old', hair: 'curly', wears: ['moustache'] },
  { sex: 'f', hair: 'bob' },
  { hair: 'spiky' },
  { sex: 'f', age: 'teen', hair: 'tail' },
  { age: 'child', hair: 'crew' },
];
const SCARVES = ['#E8455E', '#F2C14E', '#4FA3D9', '#5CC94C', '#9B78F0'];
const traveller = (station: number, i: number, isHome = false) => {
  const look = TYPES[i] ?? {};
  const hats: PersonOptions['wears'] =
    (station + i) % 3 === 0
      ? [['bobble', SCARVES[(station * 2) % 5] ?? C.red]]
      : (station + i) % 3 === 1
        ? ['earmuffs']
        : [];
  return portrait(
    {
      ...look,
      skin: (station + i) % 4 ? 'light' : 'tan',
      hairColour: i ? (['black', 'brown', 'chestnut', 'red'] as const)[(station + i) % 4] : 'white',
      outfit: 'winter',
      colour: SCARVES[(station + i * 2) % 5],
      wears: [...(look.wears ?? []), ...hats, ['scarf', SCARVES[(station * 3 + i) % 5] ?? C.red]],
      mood: isHome
        ? (['laugh', 'love', 'happy', 'cry'] as const)[(station + i) % 4]
        : (['happy', 'sleep', 'laugh', 'calm', 'wink', 'shy', 'talk'] as const)[(station * 2 + i * 3) % 7],
      pose: isHome ? (['cheer', 'up', 'wave'] as const)[(station + i) % 3] : undefined,
    },
    GOODS[station]?.[0],
    isHome ? { side: 56, x: 8, y: 44, below: 66 } : { side: 62 },
  );
};
const station = (i: number) => {
  const y = (i - 4) * 148 + 76;
  const [thing, , colour = C.red] = GOODS[i] ?? [stack(), [], C.red];
  return stack(
    fill(roundRect(-244, y - 62, 620, 112, 8), light(colour, 0.3), { opacity: 0.75 }),
    cel(roundRect(-244, y + 48, 620, 26, 6), '#DCE6F5', { line: 4.5 }),
    fill(roundRect(-240, y + 60, 612, 12, 3), '#A9B8D6'),
    cel(ellipse(-330, y + 66, 13), C.yellow, { line: 4 }),
    line(`M-296,${y + 20}V${y + 66}`, '#3D2436', 9),
    cel(roundRect(-350, y - 58, 104, 88, 10), colour, { line: 4.5 }),
    fill(roundRect(-342, y - 50, 88, 72, 6), '#FFF9EA'),
    at(fit(thing ?? stack(), 84, 72), -298, y - 14),
  );
};
const pane = (x: number, colour: string) =>
  stack(
    cel(roundRect(x - 150, -768, 300, 196, 24), colour, { line: 6 }),
    fill(roundRect(x - 104, -740, 208, 136, 18), '#FFE9A8'),
    line(roundRect(x - 104, -740, 208, 136, 18), '#3D2436', 5),
  );
const night = stack(
  fill('M-500,-800H500V800H-500z', gradient(['#232A5E', '#3B4585', '#5A6AAE'])),
  fill(
    Array.from({ length: 90 }, (_, i) => ellipse(((i * 271) % 980) - 490, ((i * 433) % 1560) - 780, 2 + (i % 4))).join(
      '',
    ),
    '#FFFFFF',
    { opacity: 0.9 },
  ),
  line('M-344,-560V800M-316,-560V800', '#B9B4C6', 6),
  line(Array.from({ length: 46 }, (_, i) => `M-356,${i * 30 - 556}H-304`).join(''), '#7A5A44', 8),
);

/** Light over a platform to which everybody has come home. */
const home = stack(
  fill(roundRect(-310, -64, 620, 114, 12), gradient(['#FFB45E', '#FFE3A0'])),
  line('M-310,-60Q-155,-44 0,-60T310,-60', '#3D2436', 4),
  [-288, -170, -56, 56, 170, 288].map((x) => at(lantern({ size: 34 }), x, -54)),
  cel(ellipse(-396, 66, 15), '#5CC94C', { line: 4 }),
);

/** Dumplings on a plate, as many as are left. */
const plate = (count: number) =>
  stack(
    Array.from({ length: count }, (_, i) =>
      prop('dumpling', 46, { x: (i % 4) * 30 - 44 + (i > 3 ? 14 : 0), y: i > 3 ? -34 : -12 }),
    ),
    cel('M-78,-6H78Q66,24 0,26Q-66,24 -78,-6z', '#DCE6F5', { inside: fill('M-80,8H80V16H-80z', '#4FA3D9') }),
  );

export default pictures('f22841', {
  home,
  wall: framed(
    stack(
      night,
      pane(-154, '#2E7D5B'),
      pane(154, '#2E7D5B'),
      GOODS.map((_, i) => station(i)),
    ),
    -500,
    -800,
    1000,
    1600,
  ),
  conductor: portrait({ as: 'conductor', sex: 'f', hair: 'bun', mood: 'happy' }),
  driver: portrait({ as: 'conductor', mood: 'love' }, prop('chopsticks', 50)),
  ...Object.fromEntries(
    GOODS.flatMap(([, ids], place) =>
      ids.flatMap((id, i) => [
        [id, traveller(place, i)],
        [`done${id}`, traveller(place, i, true)],
      ]),
    ),
  ),
  dumpling: prop('dumpling', 54),
  /** Two trains, window beside window; and her plate is empty. */
  stop: ownScreen(
    fill('M0,0H1000V1750H0z', gradient(['#232A5E', '#5A6AAE'])),
    [
      ['M0,470H452V1750H0z', '#2E7D5B'],
      ['M548,470H1000V1750H548z', '#C8503F'],
    ].map(([way = '', colour = '']) => cel(way, colour)),
    [150, 572].map((x) =>
      cel(roundRect(x, 600, 278, 390, 30), '#FFF6E3', {
        inside: stack(
          fill(roundRect(x + 20, 620, 238, 370, 16), gradient(['#FFE3A0', '#FFC06A'])),
          cel(roundRect(x + 30, 780, 90, 230, 16), '#7FB3D9'),
          cel(roundRect(x + 160, 780, 90, 230, 16), '#7FB3D9'),
        ),
      }),
    ),
  ),
  she: guest('列车员', {
    as: 'conductor',
    sex: 'f',
    hair: 'bun',
    mood: 'happy',
    look: 1,
    leans: 6,
    shadow: false,
    armsDo: [undefined, { to: [180, 280] }],
    holds: [undefined, stack(rod('M-6,0L70,-14M-6,12L70,4', '#8A5A3C', 5), prop('dumpling', 66, { x: 70, y: -8 }))],
  }),
  he: guest('司机', {
    as: 'conductor',
    hair: 'crew',
    mood: 'laugh',
    look: -1,
    leans: -8,
    tilt: -10,
    shadow: false,
    armsDo: ['hips', undefined],
  }),
  sides: stack(
    cel('M0,990H452V1750H0z', '#2E7D5B', { inside: line('M0,1100H452M0,1122H452', '#FFD23F', 8) }),
    cel('M548,990H1000V1750H548z', '#C8503F', { inside: line('M548,1100H1000M548,1122H1000', '#FFD23F', 8) }),
    [130, 552].map((x) => cel(roundRect(x, 974, 318, 28, 8), '#FFFFFF')),
    at(plate(0), 206, 972),
    at(plate(7), 790, 968),
    cel('M-20,1270Q240,1230 500,1262T1020,1250V1760H-20z', '#F4F8FF'),
    prop('snowman-without-snow', 190, { x: 500, y: 1210 }),
    at(stack(cel(roundRect(-92, -34, 184, 68, 8), '#FFCB3D'), at(words('停4分钟', 40), 0, 2)), 500, 1300, { turn: -3 }),
    Array.from({ length: 60 }, (_, i) =>
      fill(ellipse((i * 271) % 1000, 430 + ((i * i * 37 + i * 97) % 900), 4 + (i % 4) * 2), '#FFFFFF', {
        opacity: 0.9,
      }),
    ),
  ),
  scarf: stack(
    cel(roundRect(0, -12, 120, 24, 5), '#E8455E', { line: 4 }),
    fill('M14,-9h12v18h-12zM54,-9h12v18h-12zM94,-9h12v18h-12z', '#FFF6E3'),
  ),
  nobody: nobody('#8FA0DC', '#232A5E'),
  banner: card.halves(
    [
      '#2E7D5B',
      [
        stack(
          fill(roundRect(-60, -50, 120, 100, 14), '#FFE9A8'),
          line(roundRect(-60, -50, 120, 100, 14), '#3D2436', 5),
          at(portrait({ as: 'conductor', sex: 'f', hair: 'bun', mood: 'happy' }), 0, 8, { scale: 0.6 }),
        ),
        74,
        92,
      ],
    ],
    [
      '#2E7D5B',
      [
        stack(
          fill(roundRect(-60, -50, 120, 100, 14), '#FFE9A8'),
          line(roundRect(-60, -50, 120, 100, 14), '#3D2436', 5),
          at(portrait({ as: 'conductor', mood: 'love' }), 0, 8, { scale: 0.6 }),
        ),
        228,
        92,
      ],
    ],
    0,
    [prop('dumpling', 60), 151, 92],
  ),
});
