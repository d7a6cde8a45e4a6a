/** The old square seen from above at four in the morning: fresh snow, warm lamps, and nobody who wants to catch anybody. */
import {
  at,
  bench,
  burglarMask,
  bust,
  cel,
  type Drawing,
  ellipse,
  fill,
  framed,
  gradient,
  guest,
  INK,
  LOOKS,
  line,
  live,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  pivot,
  polygon,
  poster,
  prop,
  small,
  stack,
  thermos,
  vapour,
} from '../../../../kit/index.ts';

/**
 * Later keys win over the spread, so bears, shadow and wears replace whatever LOOKS.thief brings
 * for them. The shadow is switched off here as well as in figure, because seated hands this look
 * straight to person. The entry he repeats the mask, cap and scarf by hand, so a new colour has to
 * be entered there too.
 */
const HIS: PersonOptions = {
  ...LOOKS.thief,
  bears: { face: burglarMask() },
  shadow: false,
  wears: [
    ['cap', '#43304A'],
    ['scarf', '#FF5C6A'],
  ],
};
/**
 * She is described in full here, with no LOOKS entry beneath. Her scarf has the red of his, and
 * her hoodie the colour of his cap, which makes the two a pair at small size. The entry she and
 * the banner write the same hair, outfit and colours out again; a change here does not reach them.
 */
const HERS: PersonOptions = {
  sex: 'f',
  hair: 'tail',
  hairColour: 'red',
  outfit: 'hoodie',
  colour: '#43304A',
  legs: '#5B4A72',
  bears: { face: burglarMask() },
  shadow: false,
  wears: [['scarf', '#FF5C6A']],
};
/**
 * Six corners at radius 42, a sixth of a turn apart, beginning at the top. For i = 0 that gives 0,
 * -42, for i = 1 about 36.4, -21, and for i = 3 the lowest point 0, 42. The shape therefore stands
 * on a point, 84 high and about 73 wide, as the rows shifted by half a stone need it. Stone and
 * mark share it, so the yellow rim follows the edge of the stone.
 */
const HEX = polygon(
  ...[0, 1, 2, 3, 4, 5].map((i): [number, number] => [
    42 * Math.sin((i * Math.PI) / 3),
    -42 * Math.cos((i * Math.PI) / 3),
  ]),
);
/** Feet a little below the middle of a stone. */
const figure = (look: PersonOptions, size = 0.34, ...under: Drawing[]) =>
  pivot(stack(under, small(person({ shadow: false, ...look }), size)), 0, -30);
/** Wherever the two run, a torch is on them. */
const torchlight = stack(
  fill(
    ellipse(0, -20, 150, 120),
    gradient(
      [
        ['#FFE07A', 0.5],
        ['#FFE07A', 0],
      ],
      { way: 'out' },
    ),
  ),
  fill(ellipse(0, -5, 56, 31), '#FFC21F'),
  fill(ellipse(0, -5, 42, 21), '#FFF0A8'),
);
/** Who stands on a stone in the snow, from the waist up; no two neighbours are alike. */
const officer = (scarf: string, look: PersonOptions) =>
  pivot(small(bust({ age: 'child', as: 'policeman', wears: [['scarf', scarf]], ...look }), 0.36), 0, -30);
/**
 * The point x, y is the top of the post, from which the post runs 90 down. Order matters: the glow
 * lies under everything, the dark line of 15 under the paler one of 7, which leaves an edge of 4
 * on both sides. The glass reaches 8 below the point and hides the end of the post, and the hood,
 * from y - 40 upwards, covers the top of the glass at y - 44.
 */
const lamp = (x: number, y: number) =>
  stack(
    fill(
      ellipse(x, y, 230, 210),
      gradient(
        [
          ['#FFE6A0', 0.75],
          ['#FFE6A0', 0],
        ],
        { way: 'out' },
      ),
    ),
    line(path`M${x},${y}V${y + 90}`, INK, 15),
    line(path`M${x},${y}V${y + 90}`, '#5A5F86', 7),
    cel(path`M${x - 26},${y + 8}l8,-52h36l8,52z`, '#FFF0B8'),
    cel(path`M${x - 32},${y - 40}h64l-20,-22h-24z`, '#5A5F86'),
  );
/**
 * Multiplying and taking the remainder scatters the flakes without chance, so the picture comes
 * out the same each time. Flake 1 lies at -103, -244 with radius 4.5, flake 2 at 294, 387 with
 * radius 6, and flake 3 is back at radius 3. Neither factor shares a divisor with its modulus, so
 * no two of the 70 have the same x or the same y. It stays an array because caught moves the
 * flakes one by one.
 */
const flakes = Array.from({ length: 70 }, (_, i) =>
  fill(ellipse(((i * 397) % 1000) - 500, ((i * 631) % 1750) - 875, 3 + (i % 3) * 1.5), '#FFFFFF', { opacity: 0.85 }),
);
/**
 * The thumb sticks out on the right, from x = 26 to about 50. mitten flips the drawing for way 1,
 * so his thumb points right and hers left, towards each other where the last scene puts them.
 * There the ticket is stacked first and the glove covers its lower part.
 */
const glove = cel('M-26,40V-4Q-26,-40 0,-40Q26,-40 26,-4V6q16,-14 24,0q4,10 -10,20L26,40z', '#E8455E', {
  inside: line('M-30,28H34', '#FFFFFF', 10),
});

/** One of the only pair, with the ticket for tonight's film in it. */
const mitten = (way: 1 | -1) =>
  stack(
    at(prop('ticket', 92, { turn: 70 }), way * -10, -62, { turn: way * 12 }),
    at(glove, 0, -10, { scale: 1.12, flip: way > 0, turn: way * -8 }),
  );

/**
 * Two ways of counting meet here. The background has its origin in the middle, while caught and
 * ring, made with ownScreen, are laid out from 0, 0 to 1000, 1750. That is why caught moves the
 * flakes by 500 and 875: the first goes from -500, -875 to 0, 0. In ring the officers stand from
 * back to front, y rising from 742 to 1336 and scale from 0.62 to 0.86, so that nearer ones are
 * drawn over farther ones; keep that order when adding one. Their scarves repeat after three, so
 * the first and the fourth wear yellow.
 */
export default pictures('f30012', {
  bg: framed(
    stack(
      fill('M-500,-875h1000v1750h-1000z', gradient(['#8B9BD0', '#B9C6EA', '#D9E2F6'])),
      [-460, -300, 300, 440].map((x, i) => fill(ellipse(x, 260 + i * 60, 190, 50), '#FFFFFF', { opacity: 0.5 })),
      lamp(-344, 300),
      lamp(344, 300),
      lamp(-400, -400),
      lamp(400, -400),
      flakes,
    ),
    -500,
    -875,
    1000,
    1750,
  ),
  stone: cel(HEX, '#CBD6F2', {
    ink: '#7B88B8',
    line: 3,
    shade: '#A9B7DF',
    inside: fill(ellipse(-8, -24, 22, 7), '#FFFFFF'),
  }),
  mark: stack(line(HEX, '#FFB400', 10), fill(HEX, '#FFE27A', { opacity: 0.5 })),
  trail: stack(fill(ellipse(-7, 8, 5, 9), '#8FA0CC'), fill(ellipse(7, -8, 5, 9), '#8FA0CC')),
  thief: figure({ ...HIS, mood: 'scared', pose: 'run' }, 0.5, torchlight),
  /** At last. */
  seated: stack(
    at(small(person({ ...HIS, mood: 'happy', pose: 'sit', look: 1 }), 0.56), -44, 0),
    at(small(person({ ...HERS, mood: 'love', pose: 'sit', look: -1 }), 0.56), 44, 0),
    prop('red-heart', 40, { y: -188 }),
  ),
  thief2: figure({ ...HERS, mood: 'laugh', pose: 'run' }, 0.5, torchlight),
  /** What both would follow anywhere now. */
  wish: stack(
    cel(ellipse(0, 0, 56, 42), '#FFFFFF', { line: 5 }),
    cel(ellipse(-14, 50, 8), '#FFFFFF', { line: 4 }),
    prop('roasted-sweet-potato', 70),
  ),
  hot: stack(prop('roasted-sweet-potato', 84), at(vapour(56, 3), 0, -34)),
  p1: officer('#FFC83D', {
    mood: 'happy',
    holds: [undefined, prop('roasted-sweet-potato', 150)],
    armsDo: [undefined, { to: [56, 150] }],
  }),
  p2: officer('#5CC94C', { mood: 'sleep', tilt: 12 }),
  p3: officer('#FFFFFF', { mood: 'laugh', sex: 'f', hair: 'twin', pose: 'wave' }),
  p4: officer('#FF86AE', { mood: 'love', hair: 'curly', pose: 'cheeks' }),
  p5: officer('#4FC3C9', {
    mood: 'shy',
    sex: 'f',
    hair: 'bun',
    holds: [prop('hot-beverage', 110), undefined],
    armsDo: [{ to: [-50, 150] }, undefined],
  }),
  old: guest('老警察', {
    age: 'old',
    as: 'policeman',
    hairColour: 'white',
    mood: 'happy',
    look: 1,
    wears: ['moustache', ['scarf', '#FFFFFF']],
    pose: 'give',
  }),
  squad: guest('小警察', { as: 'policeman', mood: 'dizzy', pose: 'sit', look: -1, shadow: false }),
  bench: bench({ width: 230 }),
  snowman: prop('snowman-without-snow', 150),
  /** The square from above the roofs: what they have run all night, and nobody else sees it. */
  caught: ownScreen(
    fill('M0,0h1000v1750h-1000z', gradient(['#4F5F9E', '#8B9BD0'])),
    [60, 210, 330, 520, 660, 800].map((x, i) =>
      stack(
        cel(path`M${x},640V${500 - (i % 3) * 36}l70,-50l80,50V640z`, ['#5B6AA8', '#6F7DB8'][i % 2] ?? '#5B6AA8', {
          line: 5,
        }),
        fill(path`M${x + 50},${540 - (i % 3) * 20}h30v34h-30z`, '#FFE27A'),
      ),
    ),
    cel('M-40,640Q500,600 1040,640V1760H-40z', '#F4F8FF'),
    fill(
      // All torches together make the same shape.
      'M500,730C430,630 170,630 164,840C160,1050 400,1170 500,1300C600,1170 840,1050 836,840C830,630 570,630 500,730z',
      '#FFE08A',
      { opacity: 0.75 },
    ),
    [0, 1].map((i) =>
      at(
        line(
          'M0,-200C-70,-300 -330,-300 -336,-90C-340,120 -100,240 0,370C100,240 340,120 336,-90C330,-300 70,-300 0,-200z',
          '#43549C',
          20,
          { dash: '2 30' },
        ),
        500,
        930 + i * 6,
        { scale: 1 - i * 0.09 },
      ),
    ),
    flakes.map((one) => at(one, 500, 875)),
  ),
  he: live('thief', {
    mood: 'shy',
    look: 1,
    bears: { face: burglarMask() },
    wears: [
      ['cap', '#43304A'],
      ['scarf', '#FF5C6A'],
    ],
    armsDo: [{ to: [-92, 284] }, { to: [92, 150] }],
  }),
  she: guest('女贼', {
    sex: 'f',
    hair: 'tail',
    hairColour: 'red',
    outfit: 'hoodie',
    colour: '#43304A',
    legs: '#5B4A72',
    mood: 'laugh',
    look: -1,
    bears: { face: burglarMask() },
    wears: [['scarf', '#FF5C6A']],
    armsDo: [{ to: [-92, 150] }, { to: [96, 270] }],
  }),
  officer: guest('老警察', {
    age: 'old',
    as: 'policeman',
    hairColour: 'white',
    mood: 'happy',
    look: -1,
    wears: ['moustache', ['scarf', '#FFFFFF']],
    armsDo: [{ to: [-104, 224] }, { to: [-64, 196] }],
  }),
  his: mitten(-1),
  hers: mitten(1),
  /** The ring has closed at last, and everybody gets rid of what he has carried all night. */
  ring: ownScreen(
    (
      [
        [424, 742, 0.62, { mood: 'laugh', look: 1, armsDo: [{ to: [-84, 300] }, { to: [84, 300] }] }],
        [556, 752, 0.62, { mood: 'sleep', sex: 'f', hair: 'bun', holds: [undefined, thermos(120)] }],
        [282, 800, 0.7, { mood: 'cry', look: 1, hair: 'curly', armsDo: [undefined, { to: [30, 190] }] }],
        [204, 960, 0.8, { mood: 'happy', look: 1, holds: [undefined, prop('roasted-sweet-potato', 120)] }],
        [
          802,
          1020,
          0.8,
          { mood: 'shy', look: -1, sex: 'f', hair: 'bun', holds: [prop('hot-beverage', 100), undefined] },
        ],
        [794, 1336, 0.86, { mood: 'love', look: -1, hair: 'curly', pose: 'hold' }],
      ] satisfies [number, number, number, PersonOptions][]
    ).map(([x, y, scale, look], i) =>
      at(
        person({
          age: 'child',
          as: 'policeman',
          wears: [['scarf', ['#FFC83D', '#5CC94C', '#FFFFFF'][i % 3] ?? '#FFFFFF']],
          ...look,
        }),
        x,
        y,
        { scale },
      ),
    ),
    // The snowman has been on duty, too.
    prop('snowman-without-snow', 176, { x: 214, y: 1250 }),
  ),
  banner: poster(
    '#8B9BD0',
    'dots',
    [
      person({ ...LOOKS.thief, mood: 'scared', pose: 'run', bears: { face: burglarMask() }, shadow: false }),
      96,
      204,
      { scale: 0.46 },
    ],
    [
      person({
        sex: 'f',
        hair: 'tail',
        hairColour: 'red',
        outfit: 'hoodie',
        colour: '#43304A',
        mood: 'laugh',
        bears: { face: burglarMask() },
        pose: 'run',
        shadow: false,
      }),
      186,
      204,
      { scale: 0.46 },
    ],
    [prop('police-car-light', 60), 40, 44],
    [prop('police-car-light', 52), 272, 36],
  ),
});
