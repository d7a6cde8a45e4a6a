/** The inside of a wardrobe in a stormy night; a torch shines on the door. */

import {
  at,
  cat,
  cel,
  centred,
  clothes,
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
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  poster,
  prop,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';
import { SPELLING } from '../../../../src/levels/machine/22704/texts.ts';
import { partsOf } from '../22703/pictures.ts';

/**
 * Boards of the wardrobe, centred on the origin: 1000 by 1750, so x runs from -500 to 500 and y
 * from -875 to 875, the same frame that the backdrop is cut to further down. The fill has to come
 * first, or it would cover the seams. Each pale line takes the x of one of the dark seams and goes
 * 5 to its right: the seam at 60 is 7 wide and ends at 63.5, the gleam at 65 is 2 wide and begins
 * at 64. Whoever moves the seam at -300, 60 or 300 has to move its gleam as well.
 */
const boards = stack(
  fill('M-500,-875h1000v1750h-1000z', gradient(['#4A3F78', '#2B2450'])),
  [-420, -300, -180, -60, 60, 180, 300, 420].map((x) => line(path`M${x},-875V875`, '#231D42', 7)),
  [-300, 60, 300].map((x) => line(path`M${x + 5},-875V875`, '#8FB8FF', 2, { opacity: 0.5 })),
);
/** Who lived here, by what they have left behind. */
const TENANTS: readonly PersonOptions[] = [
  { outfit: 'coat', hair: 'short', look: 1 },
  { ...LOOKS.xuKe, outfit: 'dress' },
  { outfit: 'suit', hair: 'fringe', wears: ['glasses'] },
  { sex: 'f', outfit: 'qipao', hair: 'bun', look: -1 },
];
/** How she acts out the words: arms crossed at whoever blows out a candle, thinking of somebody, hand in hand with a coat, thunder in her ears, arms wide open, a pillow. */
const MIMES: readonly PersonOptions[] = [
  { mood: 'scared', look: 1, armsDo: [{ to: [56, 250] }, { to: [-56, 250] }] },
  { mood: 'shy', look: 1, armsDo: ['hips', { to: [44, 262] }] },
  { mood: 'happy', look: 1, armsDo: [undefined, { to: [104, 150] }] },
  { mood: 'scared', armsDo: [{ to: [-66, 296] }, { to: [66, 296] }] },
  { mood: 'love', armsDo: [{ to: [-150, 232] }, { to: [150, 232] }] },
  {
    mood: 'sleep',
    tilt: 12,
    pose: 'hug',
    hugs: cel('M-92,-66Q0,-48 92,-66Q74,0 92,62Q0,46 -92,62Q-74,0 -92,-66z', '#9CC8F5', {
      inside: line('M-56,-70V70M-19,-70V70M19,-70V70M56,-70V70', '#FFFFFF', 8),
    }),
  },
];
/**
 * Props for the mimes, keyed by the number of the mime, counted from one. The scene asks for
 * shown1 to shown4 and shown6 through its own list of indexes 0, 1, 2, 3 and 5; there is no
 * shown5, as the fifth mime does with her arms alone. A new picture therefore needs its index in
 * that list too. The drawings share the ghost's origin, so negative y lies above it. In the first
 * two, small bubbles of radius 8 and 11 lead up to the big one, and the red cross comes last so
 * that it lies over the candle. The zeros in the destructuring never apply, since each row has
 * three numbers.
 */
const SHOWN: Record<string, Drawing> = {
  shown1: stack(
    [
      [92, -262, 8],
      [112, -270, 11],
    ].map(([x = 0, y = 0, r = 0]) => cel(ellipse(x, y, r), '#FFFFFF', { line: 4 })),
    cel(ellipse(170, -222, 58, 58), '#FFFFFF', { line: 5 }),
    prop('candle', 62, { x: 162, y: -212 }),
    line('M162,-250q-12,-10 0,-18t0,-12', '#8F86C8', 5),
    line('M134,-258L206,-186M206,-258L134,-186', '#E8453C', 12),
  ),
  shown2: stack(
    [
      [84, -262, 8],
      [104, -276, 11],
    ].map(([x = 0, y = 0, r = 0]) => cel(ellipse(x, y, r), '#FFFFFF', { line: 4 })),
    cel(ellipse(156, -232, 54, 48), '#FFFFFF', { line: 5 }),
    at(centred(headOf({ ...LOOKS.chengNuo, mood: 'happy' })), 156, -230, { scale: 0.46 }),
  ),
  shown3: stack(
    at(clothes({ outfit: 'coat' }, 'hanger'), 142, -318, { scale: 0.92 }),
    cel('M84,-226L66,-246Q64,-262 84,-254Q104,-262 102,-246z', '#FF5C7A', { line: 4 }),
  ),
  shown4: stack(
    prop('high-voltage', 110, { x: 146, y: -246 }),
    at(words('轰', 62, { colour: '#FFE58F', ink: INK, line: 8 }), 146, -150, { turn: 8 }),
    [-1, 1].map((side) =>
      line(path`M${side * 84},-300q${side * 16},26 0,52M${side * 102},-312q${side * 26},38 0,76`, '#FFE58F', 6),
    ),
  ),
  shown6: at(words('Z z', 54, { colour: '#9ADCF8', ink: INK, line: 7 }), 130, -262, { turn: -8 }),
};
/**
 * A pool of light around (0, -130), reaching 470 to either side and 560 up and down, so it ends 30
 * short of the backdrop's left and right edges. The last stop has the colour of the middle one
 * with opacity 0: the glow fades without changing its hue and leaves no visible rim. In the
 * backdrop it is stacked after the dark veil of 0.15; put before it, the light would be dimmed
 * together with the boards.
 */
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
/**
 * The sheet on which the spell is put together: 686 by 174 around the origin, exported as `door`,
 * the name that the scene gives as its sheet. The two grooves at -30 and 28 part it into boards of
 * 57, 58 and 59, and stop 13 short of either end. The nested maps put a stud into each corner, at
 * x -326 or 326 and y -66 or 66, which keeps it 17 from the side and 21 from the top or bottom.
 */
const plank = stack(
  cel(roundRect(-343, -87, 686, 174, 16), '#3A2F66', { shift: [0, -5] }),
  line('M-330,-30H330M-330,28H330', '#30265A', 5),
  [-1, 1].map((side) => [-66, 66].map((y) => fill(ellipse(side * 326, y, 5), '#8A7AC0'))),
);

/**
 * The keys are the names by which the scene asks for its pictures, so renaming one means renaming
 * it there. Numbered ones depend on order: ghost1 to ghost6 follow MIMES, which has to keep step
 * with MIMED in the texts, or she would act out the wrong word. The four TENANTS give coat1 and
 * tenant1 up to coat4 and tenant4, one pair for each place in the scene, both wearing the same
 * clothes. The rail at y -242 is the scene's RAIL of 244 with the sign turned, as y runs downwards
 * here. Backdrop and gown are drawn around the origin, theatre and curtains in coordinates from 0
 * to 1000.
 */
export default pictures('f22704', {
  bg: framed(
    stack(
      boards,
      line('M-500,-242H500', INK, 22),
      line('M-500,-245H500', '#C98A4E', 12),
      // What one stands on in there.
      fill('M-500,-4H500V875H-500z', gradient(['#6A5296', '#3A2F66'])),
      line('M-500,-4H500', INK, 6),
      [-420, -250, -84, 84, 250, 420].map((x) => line(path`M${x},0L${x * 1.5},420`, '#4A3F78', 6)),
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
  ...Object.fromEntries(MIMES.map((does, i) => [`ghost${i + 1}`, live('ghost', does)])),
  ...SHOWN,
  /** Three hundred years long, and wide enough for a poem. */
  gown: stack(
    fill('M-58,-14H58Q150,90 330,230Q400,330 410,480H-410Q-400,330 -330,230Q-150,90 -58,-14z', '#FFFFFF'),
    line('M-30,-14Q-90,180 -210,480M-8,-14Q-20,200 -70,480M12,-14Q60,200 80,480M34,-14Q150,170 240,480', '#DAD4F2', 7),
    line('M-57,-18Q-150,90 -330,230Q-400,330 -410,480M57,-18Q150,90 330,230Q400,330 410,480', INK, 6),
  ),
  /** What he is afraid of, one word after the other. */
  bill: stack(prop('money-with-wings', 96, { x: 40, y: -214 }), prop('receipt', 84, { x: -36, y: -70, turn: -10 })),
  grave: stack(
    cel('M-108,10Q-92,-70 -30,-74Q0,-90 44,-72Q92,-66 108,10z', '#8A5A3C', {
      inside: line('M-70,-20q20,-14 40,0M20,-40q20,-14 40,0M-20,-66q16,-12 32,0', '#6E4530', 6),
    }),
    prop('shovel', 150, { x: 84, y: -90, turn: 20 }),
  ),
  bolt: stack(prop('high-voltage', 150, { x: 6, y: -236 }), prop('collision', 96, { x: 0, y: -150 })),
  /** And what happens if the light goes out. */
  dark: stack(
    fill('M-500,-875H500V875H-500z', '#120C2C', { opacity: 0.93 }),
    [
      [-268, -96, 13],
      [0, -136, 19],
    ].map(([x = 0, y = 0, r = 0]) =>
      [-1, 1].map((side) =>
        stack(
          fill(ellipse(x + side * r * 1.5, y, r, r * 1.1), '#FFFFFF'),
          fill(ellipse(x + side * r * 1.5, y, r * 0.3), INK),
        ),
      ),
    ),
  ),
  supper: stack(
    cel(ellipse(0, -4, 104, 26), '#FFFFFF', { inside: line(ellipse(0, -6, 78, 16), '#BFD3F2', 5) }),
    prop('leafy-green', 70, { x: -58, y: -22, turn: -60 }),
    prop('leafy-green', 70, { x: 58, y: -22, turn: 60 }),
    prop('fork-and-knife', 110, { x: 76, y: -130 }),
    prop('tomato', 44, { x: 2, y: -240 }),
  ),
  ...Object.fromEntries(
    TENANTS.flatMap((look, i) => [
      [`coat${i + 1}`, at(graded(clothes(look, 'hanger'), '#8F86C8', '#241B4E', 0.25), 0, 0, { scale: 0.8 })],
      [`tenant${i + 1}`, at(person({ ...look, mood: i % 2 ? 'love' : 'laugh', pose: 'cheer' }), 0, 0, { scale: 0.6 })],
    ]),
  ),
  /** The wardrobe stands open in the storm, her poem on its back wall. */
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
    at(prop('high-voltage', 190), 180, 640, { turn: 12 }),
    at(prop('high-voltage', 150), 830, 600, { turn: -10 }),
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
  /** It thunders, and of the two one has jumped into the other's arms. */
  poet: live('ghost', {
    mood: 'shock',
    pose: 'hug',
    hugs: at(
      person({
        ...LOOKS.chengNuo,
        pose: 'sit',
        mood: 'scared',
        tilt: -34,
        look: -1,
        legsDo: [{ to: [-92, 60] }, { to: [-70, 40] }],
        armsDo: [{ to: [-78, 190] }, { to: [-40, 170] }],
        shadow: false,
      }),
      -92,
      118,
      { scale: 0.84, turn: 52 },
    ),
    shadow: false,
  }),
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
