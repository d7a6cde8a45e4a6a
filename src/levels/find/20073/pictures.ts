/** A cave with an old lady in it from wall to wall, at supper time, just after the news. */
import {
  at,
  basin,
  bottle,
  burning,
  C,
  calendar,
  cel,
  centred,
  drop,
  electricFan,
  ellipse,
  fill,
  INK,
  line,
  monitor,
  moody,
  note,
  ownScene,
  path,
  person,
  pictures,
  plaque,
  polygon,
  poster,
  prop,
  repaired,
  rod,
  roundRect,
  sofa,
  stack,
  television,
  vapour,
  words,
} from '../../../../kit/index.ts';
import { caption, coil, dragonArm, dragonHead, flame, fumes, heart, lance } from './dragonPictures.ts';

/**
 * The rod is drawn after the ball, so the first link lies over its edge.
 */
const ball = stack(
  cel(ellipse(0, 0, 44), '#5B4A72'),
  rod('M40,-20Q70,-40 84,-10', '#9AA6B8', 6, { line: 3.5 }),
  fill(ellipse(-14, -16, 10, 7), '#8F82A8'),
);
/**
 * The scoops come after the tub and reach down to y -18, below its rim at -30, so they bulge over
 * it. The `??` is for the compiler, as the list has a colour for each of the three.
 */
const bucket = stack(
  cel('M-48,-30H48L36,58H-36z', '#FF86AE'),
  [-30, 0, 30].map((x, i) => cel(ellipse(x, -40, 25, 22), ['#FFF6E3', '#B5713F', '#FFB9CC'][i] ?? '#FFF6E3')),
  at(words('整桶', 28, { colour: '#FFFFFF' }), 0, 16),
);
/**
 * About 220 wide, because it lies over finds until it is pulled away: the rule in index.ts bares 8
 * and 16. A much smaller cloth would give them away.
 */
const cloth = cel('M-110,-30Q-40,-70 20,-50Q90,-60 112,-20L100,56Q40,70 0,58Q-60,74 -104,52z', '#E8B85E', {
  inside: line('M-70,-40L-62,58M0,-52V56M66,-46L60,56', '#C98A3E', 8),
});
/**
 * The note gets no lines of text, as the drawing stands in for them. It is larger than the sheet
 * on top and slightly turned, so its edges show around it.
 */
const hisPicture = stack(
  note([], { width: 120, height: 130, turn: -5 }),
  fill(roundRect(-48, -50, 96, 100, 0), '#FFF6E3'),
  prop('fluent:t-rex', 76),
);

/** Where the evening comes in, and somebody with a long thing in his hand. */
const mouth = 'M640,470C620,330 650,130 760,120C880,110 930,260 920,470z';
/**
 * Painted from far to near: wall, opening, evening sun, hill, then two layers of floor. The
 * opening's path ends at y 470, and the floor, which arches up to about 452 at x 640, covers that
 * open end. The defaults in the destructuring are for the compiler, since each row is complete.
 */
const cave = ownScene(
  fill(path`M0,0H1000V780H0z`, '#6C5A80'),
  [
    [120, 160, 150, 100],
    [470, 90, 180, 80],
    [560, 380, 170, 110],
  ].map(([x = 0, y = 0, rx = 0, ry = 0]) => fill(ellipse(x, y, rx, ry), '#7C6A90')),
  rod(mouth, '#4E3F66', 16, { line: 5 }),
  fill(mouth, '#FFB765'),
  fill(ellipse(780, 330, 62), '#FFE08A'),
  fill('M640,470C660,400 720,380 780,400C840,380 900,400 920,470z', '#C9765A'),
  fill(path`M0,470Q500,430 1000,470V780H0z`, '#8A7096'),
  fill(path`M0,600Q500,560 1000,600V780H0z`, '#957CA2'),
  [
    [60, 110],
    [210, 60],
    [330, 84],
    [470, 50],
    [600, 110],
    [960, 120],
  ].map(([x = 0, l = 0]) => cel(polygon([x - 34, -20], [x + 34, -20], [x + 4, l]), '#5A4A70')),
  // It was a sofa for three.
  at(sofa({ width: 560, colour: '#E8557F' }), 400, 696),
);
/**
 * In the same coordinates as the cave, from the thick end to the tip of the tail. Direction
 * matters: `coil` sets the spines on the left of the way, so along the floor, where the body runs
 * right, they point up. Reversing the list would turn them downwards. They end shortly before the
 * tip, where the radius falls below 16.
 */
const body = coil([
  [250, 330, 76],
  [160, 390, 90],
  [104, 480, 102],
  [190, 572, 92],
  [340, 596, 80],
  [500, 586, 72],
  [660, 592, 62],
  [800, 572, 48],
  [880, 506, 36],
  [856, 434, 28],
  [800, 420, 20],
  [776, 458, 10],
]);
/**
 * The feet are at y 0, so the figure can be set on the ground by its origin. The long weapon is on
 * the right here, but the export flips the picture and it ends up on the left.
 */
const shadow = stack(
  line('M36,-160V6', '#4E3F66', 9),
  fill(polygon([28, -158], [44, -158], [36, -186]), '#4E3F66'),
  fill('M-26,0L-22,-62Q-30,-78 -16,-92C-26,-128 24,-128 16,-92Q28,-84 40,-74L34,-62L20,-68L24,0z', '#4E3F66'),
);
/**
 * Drawn around its own centre and then lowered by 30. The lower edge rises from about 36 at the
 * sides towards 4 in the middle, which leaves the face open. `repaired` receives it for the knight
 * together with his hair.
 */
const helmet = at(
  stack(
    cel('M-4,-52C-10,-96 40,-112 76,-84C52,-84 30,-74 12,-48z', C.red),
    cel('M-74,34C-84,-30 -50,-60 0,-60C50,-60 84,-30 74,34L52,36Q46,4 0,4Q-46,4 -52,36z', '#AEB9D6', {
      inside: line('M0,-60V4', '#8794B8', 8),
    }),
  ),
  0,
  30,
);
/**
 * An open stroke, left of its origin to begin with, in the blue of the lance's shaft, so that it
 * looks written by it. `signs` sets it where the tip comes to rest.
 */
const signature = line('M-30,-14q10,-30 18,0t16,-4t14,2t16,-8M-24,20q20,-12 46,-6', '#3F6FC8', 7);
const shield = stack(
  cel('M-58,-66Q0,-84 58,-66V0C58,46 24,70 0,82C-24,70 -58,46 -58,0z', '#FFE9BC', {
    inside: line('M-46,-56Q0,-70 46,-56V0C46,38 20,58 0,68C-20,58 -46,38 -46,0z', '#E0453A', 7),
  }),
);
/** Where the hammer has met the glass. */
const cracks = (colour: string) =>
  stack(
    line(
      'M0,0L-24,-12L-50,-30M0,0L-4,-18L-12,-34M0,0L20,-14L42,-30M0,0L27,3L56,0M0,0L14,15L34,28M0,0L-9,15L-12,28M0,0L-26,7L-54,16M-24,-12L-4,-18L20,-14M27,3L14,15M-9,15L-26,7',
      colour,
      4,
    ),
    fill(ellipse(0, 0, 7), colour),
  );
/**
 * A fixed size, so the label keeps the width of a cup whatever the name.
 */
const tag = (name: string) => plaque(name, 22, { width: 68, height: 30 });

/**
 * The numbered pictures match the finds in index.ts. 4 and 5 are the screens after the hammer, so
 * they repeat `pc` and `tv` in small with cracks on top. In `signs` the lance is moved 90 along
 * its length before it is turned, which puts the grip in the claws: its tip, 136 from there, lands
 * near 314,-85, on the signature. Swapping the two steps would swing it elsewhere. index.ts picks
 * the dragon's faces by number, so their order in the list has to stay.
 */
export default pictures('f20073', {
  bg: cave,
  body,
  dragon: moody('火龙', [
    dragonHead({ brows: 'down', mouth: 'teeth', eyes: 'wide', breath: fumes, heat: 1 }),
    dragonHead({ brows: 'easy', mouth: 'smile', eyes: 'shut' }),
    dragonHead({ brows: 'down', mouth: 'open', eyes: 'wide', breath: flame, heat: 1 }),
    dragonHead({ brows: 'easy', mouth: 'flat', eyes: 'wide' }),
    dragonHead({ brows: 'up', mouth: 'smile', eyes: 'shut', breath: heart }),
  ]),
  signs: stack(
    at(signature, 320, -70),
    dragonArm(
      [
        [0, 0, 40],
        [70, 40, 34],
        [150, 10, 28],
        [190, -30, 24],
      ],
      at(at(lance(250), 0, 90), 0, 0, { turn: -114 }),
    ),
  ),
  shadow: at(shadow, 0, 0, { flip: true }),
  knight: repaired(
    '骑士',
    { outfit: 'armour', colour: '#AEB9D6', mood: 'love', pose: 'propose', side: 'left', shadow: false },
    {},
    { helmet: ['hair', helmet] },
  ),
  shield,
  tap: stack(
    cel(ellipse(-64, -3, 12, 28), '#8794B8'),
    cel(roundRect(-64, -16, 66, 26, 8), '#AEB9D6'),
    cel('M-12,-18H26Q46,-16 46,8V28H18V12H-12z', '#AEB9D6'),
    cel(roundRect(-26, -42, 52, 15, 7), C.red),
    line('M0,-28V-18', INK, 10),
    at(drop(15), 32, 50),
  ),
  tea: stack(prop('teacup-without-handle', 74), at(tag('龙井'), 0, 22)),
  fossil: stack(cel('M-66,-30L-20,-62L50,-54L70,0L44,52L-30,58L-70,20z', '#A58FB0'), prop('bone', 92)),
  pail: cel('M-36,46H36L28,-40H-28z', '#FF86AE', { inside: line('M-40,34H40', '#FFFFFF', 8) }),
  onFloor: stack(
    at(caption, 258, 28, { turn: 4 }),
    at(stack(centred(television({ width: 190 })), at(cracks('#FFFFFF'), 0, -14, { scale: 1.2 })), 0, 0, { turn: -12 }),
  ),
  tv: stack(
    centred(television({ width: 256 })),
    at(words('经查证', 26, { colour: '#FFFFFF' }), 0, -46),
    at(words('世上没有龙', 40, { colour: '#FFE066' }), 0, -6),
  ),
  pc: monitor(['假的吧', '没见过', '假的吧'], { width: 150 }),
  tvBig: stack(
    centred(television({ width: 620 })),
    at(words('经查证', 50, { colour: '#FFFFFF' }), 0, -90),
    at(words('世上没有龙', 84, { colour: '#FFE066' }), 0, 6),
  ),
  pcBig: at(monitor(['假的吧', '没见过', '假的吧', '我奶奶说有', '假的吧'], { width: 330 }), 0, 0, { scale: 1.9 }),
  day: stack(
    cel(roundRect(-190, -230, 380, 460, 18), '#FFFFFF'),
    cel(roundRect(-190, -230, 380, 90, 18), '#E0453A'),
    at(words('龙年', 110), 0, -40),
    at(words('已过', 80, { colour: '#8A7A9C' }), 0, 90),
  ),
  cloth,
  candle: prop('candle', 92),
  cake: prop('birthday-cake', 96),
  // Their names are the worst of them.
  fruit: stack(
    cel('M0,-40C34,-40 44,-8 38,18Q26,44 0,44Q-26,44 -38,18C-44,-8 -34,-40 0,-40z', '#F0508C'),
    [
      [-26, -16, -30],
      [0, -34, 0],
      [26, -16, 30],
      [-20, 14, -24],
      [6, 4, 6],
      [26, 18, 30],
    ].map(([x = 0, y = 0, turn = 0]) =>
      at(cel('M-8,8Q-6,-12 4,-22Q10,-4 8,8z', '#7CC95A', { line: 3 }), x, y, { turn }),
    ),
  ),
  hammer: prop('hammer', 104),
  1: prop('fire-extinguisher', 96),
  2: calendar('去年'),
  3: bucket,
  4: stack(monitor(['假的'], { width: 150 }), at(cracks(INK), 0, -12)),
  table: stack(
    cel(polygon([-104, 0], [-88, 0], [-88, 84], [-104, 84]), '#B0703F'),
    cel(polygon([88, 0], [104, 0], [104, 84], [88, 84]), '#B0703F'),
    cel(roundRect(-124, -8, 248, 20, 6), '#B0703F'),
  ),
  5: stack(centred(television({ width: 150, showing: 'no-entry' })), at(cracks(INK), 0, -10)),
  6: electricFan(150),
  7: hisPicture,
  8: stack(basin(150, { water: true }), at(vapour(44, 2, 46), -3, -40)),
  9: at(
    person({ age: 'toddler', outfit: 'armour', colour: '#AEB9D6', legs: '#8794B8', mood: 'happy', shadow: false }),
    0,
    40,
    { scale: 0.42 },
  ),
  10: burning(prop('birthday-cake', 90)),
  11: ball,
  12: stack(bottle('辣', { height: 92, colour: C.red }), prop('snowflake', 36, { x: 26, y: -30 })),
  14: stack(
    at(cel(roundRect(-38, -48, 76, 96, 6), '#5B4AA8'), 0, 0),
    at(words('屠', 34, { colour: '#FFE066' }), 0, -18),
    at(words('龙', 34, { colour: '#FFE066' }), 0, 20),
  ),
  15: stack(prop('steaming-bowl', 84), at(plaque('龙须面', 29, { width: 100, height: 38 }), 0, 40)),
  16: prop('lobster', 92),
  banner: poster(
    '#F2A24A',
    'rays',
    [
      dragonHead({ brows: 'down', mouth: 'teeth', eyes: 'wide', breath: at(fumes, 0, 60), heat: 1 }),
      96,
      186,
      { scale: 0.54 },
    ],
    [centred(television({ width: 170, showing: 'no-entry' })), 258, 150, { scale: 0.5 }],
  ),
});
