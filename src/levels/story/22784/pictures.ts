/** The open-air stage by the reservoir, the night before the show; six dancers in white, all of them swans, they say. */
import {
  type AnimalName,
  at,
  bottle,
  bust,
  C,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  glow,
  gradient,
  INK,
  line,
  ownScene,
  type PersonOptions,
  person,
  pictures,
  poster,
  prop,
  put,
  repaired,
  rod,
  roundRect,
  shade,
  silhouette,
  specks,
  stack,
  tree,
  words,
} from '../../../../kit/index.ts';

const button = (text: string, colour: string, width: number) =>
  stack(
    cel(roundRect(-width / 2, -46, width, 92, 26), colour, { line: 6 }),
    at(words(text, 36, { colour: '#FFFFFF', width: width - 30 }), 0, 2),
  );
/** A barn lantern on the boards: what it shines on throws a shadow. */
const lamp = (on: boolean) =>
  stack(
    on && at(glow(120, '#FFE08A'), 0, -50),
    line('M-30,-66Q0,-140 30,-66', INK, 9),
    line('M-30,-66Q0,-140 30,-66', '#8F9CB8', 4),
    cel(roundRect(-28, -78, 56, 62, 16), on ? '#FFE9A0' : '#6A6F8A'),
    on && cel('M0,-66Q18,-40 0,-26Q-18,-40 0,-66z', '#FF9B3D', { line: 3 }),
    cel(roundRect(-36, -20, 72, 20, 6), '#C9405A'),
    cel(roundRect(-24, -96, 48, 20, 6), '#C9405A'),
  );
const swan: PersonOptions = { sex: 'f', animal: 'swan', outfit: 'dress', colour: '#FFFFFF', pose: 'up' };
/** The stage by the reservoir with another cloth behind the dancers. */
const stage = (cloth: string, ...painted: readonly Drawing[]) =>
  ownScene(
    gradient(['#1F2A5C', '#3F5596']),
    put(specks(40, 1000, 300, { colour: '#FFFFFF' }), 0, 0),
    fill('M0,470H1000V780H0z', '#4F7FB8'),
    line('M20,510h110M60,550h70M890,520h100M870,560h60', '#8FB8E8', 6),
    cel('M120,130H880V640H120z', cloth),
    ...painted,
    line('M250,130Q262,380 250,630M500,130V630M750,130Q738,380 750,630', shade(cloth, 0.08), 7),
    cel('M96,604H904L980,790H20z', '#C98A5A', {
      inside: line('M60,650H940M40,706H960M300,604L270,790M500,604V790M700,604L730,790', '#B07447', 5),
    }),
    [-1, 1].map((side) =>
      at(
        cel('M0,120H-96Q-70,380 -100,640H0Q-30,380 0,120z', C.red, {
          inside: line('M-30,120Q-52,380 -34,640M-62,120Q-74,380 -68,640', '#C23A4E', 7),
        }),
        500 + side * 410,
        0,
        { flip: side > 0 },
      ),
    ),
    // Low enough to be read below the first words.
    cel(roundRect(110, 150, 780, 78, 10), '#B83248'),
    rod('M200,60V150M800,60V150', '#C98A5A', 8, { line: 4 }),
    at(words('天鹅队', 54, { colour: '#FFE08A' }), 346, 190),
    at(words('外人', 54, { colour: '#FFE08A' }), 650, 190),
  );

/** A dancer without her cap. */
const bare = (animal: AnimalName, look: PersonOptions) =>
  at(person({ ...swan, animal, ...look }), 0, 0, { scale: 0.74 });
const TROUPE = {
  b1: bare('frog', { pose: 'cheer', mood: 'happy' }),
  b2: bare('penguin', { pose: 'hips', mood: 'smug' }),
  b3: bare('pig', { pose: 'up', mood: 'love' }),
  b4: bare('rabbit', { pose: 'cheer', mood: 'laugh' }),
  b5: bare('cat', { pose: 'hips', mood: 'happy' }),
  b6: bare('hen', { pose: 'up', mood: 'talk' }),
};
/** What neither dress nor cap can hide. */
const SLIPS = {
  slip1: [-26, 26].map((x) =>
    at(cel('M-18,-22H18L36,2Q24,12 14,4Q2,16 -12,4Q-26,14 -36,2z', '#5CC94C', { line: 5 }), x * 1.3, 0),
  ),
  slip2: [false, true].map((flip) =>
    at(cel('M-40,-376L-88,-396L-76,-358L-104,-340L-78,-322L-92,-290L-50,-290z', '#3A4468', { line: 5 }), 0, 0, {
      flip,
    }),
  ),
  slip3: [-26, 26].map((x) =>
    at(
      stack(
        cel(roundRect(-19, -50, 38, 56, 10), '#FF9BB4', { line: 5 }),
        cel('M-22,-16H22L26,10H4L0,-4L-4,10H-26z', '#6B4A54', { line: 5 }),
      ),
      x * 1.2,
      0,
    ),
  ),
  slip4: [-1, 1].map((side) =>
    at(
      stack(cel(ellipse(0, -50, 22, 64), '#FFFFFF', { line: 5 }), fill(ellipse(0, -50, 9, 44), '#FFB0C4')),
      side * 46,
      -376,
      {
        turn: side * 16,
      },
    ),
  ),
  slip5: [false, true].map((flip) =>
    at(
      stack(
        cel('M-76,-316L-76,-414L-10,-368z', '#F2963C', { line: 5 }),
        fill('M-66,-350L-66,-394L-34,-372z', '#FFD0B0'),
      ),
      0,
      0,
      { flip },
    ),
  ),
  slip6: cel('M-56,-356Q-104,-386 -72,-402Q-84,-440 -46,-428Q-36,-462 -8,-436L0,-380z', '#E0353C', { line: 5 }),
};
/** Who stands on whom in the last picture: three are the neck, three body, tail and wing. */
const PLACES = [
  ['b1', 510, 756],
  ['b2', 510, 574],
  ['b6', 510, 392],
  ['b3', 402, 756],
  ['b5', 296, 756],
  ['b4', 349, 574],
] as const;
/** Six of them make one: what the lantern throws on the cloth. */
const shadow = at(
  silhouette(
    stack(
      prop('flamingo', 250, { x: 370, y: 535 }),
      // One wing lifted, and a tail.
      fill(
        'M350,610Q390,500 450,490Q470,430 560,396Q544,434 596,426Q578,462 632,460Q614,494 646,500Q680,490 706,450Q716,560 640,630Q480,690 350,610z',
        '#000000',
      ),
    ),
    '#5B3F7E',
  ),
  1052,
  -232,
  { scale: 1.3, flip: true, opacity: 0.8 },
);
/** Every dancer's bathing cap has the neck that she lacks. */
const neck = stack(
  cel('M-57,46Q-62,-5 0,-6Q62,-5 57,46Q0,20 -57,46z', '#FF8FB4', { line: 4.5 }),
  rod('M4,14Q-30,-14 0,-42Q24,-66 -2,-80', '#FFFFFF', 17, { line: 4.5 }),
  cel('M-16,-92L-48,-78L-14,-72z', '#FF9B3D', { line: 4 }),
  cel(ellipse(-4, -84, 19, 16), '#FFFFFF', { line: 4.5 }),
  fill(ellipse(-9, -87, 3.5), INK),
);

export default pictures('f22784', {
  // Painted scenery for each dance: a rehearsal, a lake, a night sky, an orchard, and at last none.
  bg: stage('#F08FA6'),
  bg2: stage(
    '#7FC4E8',
    fill('M124,430q32,-24 64,0t64,0t64,0t64,0t64,0t64,0t64,0t64,0t64,0t64,0t64,0t48,0V636H124z', '#4F9BD0'),
    ...[200, 450, 800].map((x, i) => prop('lotus', 90, { x, y: 440 + (i % 2) * 20 })),
  ),
  bg3: stage(
    '#5B4FC9',
    prop('crescent-moon', 170, { x: 720, y: 260 }),
    ...[220, 360, 520, 290].map((x, i) => prop('star', 56, { x, y: [240, 190, 250, 330][i] ?? 300 })),
  ),
  bg4: stage(
    '#A8D97A',
    ...[230, 500, 770].map((x) => at(tree({ size: 1.3 }), x, 636)),
    ...[180, 260, 450, 550, 720, 810].map((x, i) => prop('lemon', 46, { x, y: 250 + ((i * 47) % 90) })),
  ),
  bg5: stage('#FFF0CC'),
  finale: stack(
    clipTo(shadow, 'M0,0H1000V606H0z'),
    PLACES.map(([name, x, y]) => at(TROUPE[name], x, y, { scale: 0.74 })),
    // On top somebody has kept her cap: it is the head.
    at(neck, 510, 198, { scale: 0.7, flip: true }),
    at(lamp(true), 222, 776),
  ),
  swan: repaired(
    '天鹅',
    swan,
    {
      head: ['calm', 'shy', 'laugh', 'sleep', 'shock', 'cry', 'doubt'],
      leftArm: ['up', 'hips', 'cheer', 'stand'],
      rightArm: ['up', 'cheer', 'hips', 'stand'],
    },
    { cap: ['hair', neck] },
  ),
  ...TROUPE,
  ...Object.fromEntries(Object.entries(SLIPS).map(([name, slip]) => [name, at(stack(slip), 0, 0, { scale: 0.74 })])),
  lampOn: lamp(true),
  lampOff: lamp(false),
  lemon: bottle('柠檬水', { height: 110, colour: C.yellow }),
  word: words('没有', 54, { colour: '#FFE08A' }),
  arrow: stack(cel('M-26,-30H26L0,14z', C.yellow)),
  swanSong: button('天鹅歌', '#5B9BD0', 206),
  duckSong: button('鸭子歌', '#F0963C', 206),
  vote: button('', '#E0455E', 236),
  banner: poster(
    '#5B6FC9',
    'rays',
    [bust({ ...swan, pose: 'stand' }, 60), 62, 214, { scale: 0.86 }],
    [bust({ ...swan, animal: 'duck', pose: 'stand', mood: 'shy', look: 1 }, 60), 152, 214, { scale: 0.86 }],
    [bust({ ...swan, pose: 'stand' }, 60), 242, 214, { scale: 0.86 }],
  ),
});
