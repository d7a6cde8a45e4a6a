/** Dinner time at the mouth of the lane: ten bowls, ten names, one cat. */
import {
  at,
  C,
  cat,
  cel,
  creature,
  type Drawing,
  ellipse,
  fill,
  framed,
  INK,
  LOOKS,
  line,
  nobody,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  portrait,
  poster,
  prop,
  rod,
  roundRect,
  small,
  sparrow,
  stack,
  words,
} from '../../../../kit/index.ts';

/** A bowl with his name there, mended as its trade mends things. */
const bowl = (name: string, colour: string, mark?: Drawing, soup = '#B5713F') =>
  stack(
    cel('M-60,-18H60C58,24 36,36 24,36H-24C-36,36 -58,24 -60,-18z', colour),
    cel(ellipse(0, -18, 60, 10), '#FFF6E3', { line: 4, inside: fill(ellipse(0, -15, 44, 5), soup) }),
    at(words(name, 27, { colour: '#FFFFFF', line: 5 }), 0, 17),
    mark && at(mark, 44, -18),
  );
const stitches = line('M-6,0l8,8l-10,8l10,8M-10,4h14M-12,20h14', '#FFFFFF', 4);
const NAMES: readonly (readonly [name: string, colour: string, mark: Drawing])[] = [
  ['拉条', '#E0654A', line('M-6,-4q12,10 2,20t4,20M6,-4q10,10 0,18', '#FFE08A', 6)],
  ['当归', '#4E9A6A', prop('herb', 34)],
  ['线头', '#9B78F0', stitches],
  ['书签', '#3F86D0', cel('M-8,-6H8V30L0,22L-8,30z', C.red, { line: 3 })],
  ['备胎', '#8A84A6', stack(cel(ellipse(0, 8, 16), '#3F3A52', { line: 3 }), fill(ellipse(0, 8, 6), '#8A84A6'))],
  ['门牙', '#2FA9B8', cel('M-10,-4H10V14Q6,22 0,14Q-6,22 -10,14z', C.yellow, { line: 3 })],
  ['狗尾巴', '#E36AA0', prop('hibiscus', 36)],
  ['少一条', '#3F6FC8', prop('fish', 34)],
  ['七点整', '#C08A2E', stack(cel(ellipse(0, 4, 14), '#FFFFFF', { line: 3 }), line('M0,-4V4L-5,12', INK, 3))],
  ['押金', '#55A845', prop('coin', 32)],
];
const OWNERS: readonly (readonly [PersonOptions, Drawing])[] = [
  [{ as: 'cook', mood: 'happy', hair: 'crew' }, prop('steaming-bowl', 80)],
  [{ age: 'old', outfit: 'tang', colour: '#5C7F6B', hair: 'bald', wears: ['longBeard', 'glasses'] }, prop('herb', 70)],
  [{ sex: 'f', hair: 'tail', hairColour: 'chestnut', outfit: 'flowered', mood: 'wink' }, prop('sewing-needle', 70)],
  [
    { sex: 'f', hair: 'twin', outfit: 'checked', colour: '#4FB3F0', wears: ['glasses'], mood: 'shy' },
    prop('books', 70),
  ],
  [{ hair: 'spiky', skin: 'tan', outfit: 'worker', wears: ['soot'], mood: 'laugh' }, prop('wrench', 70)],
  [{ as: 'surgeon', sex: 'f', mood: 'calm' }, prop('toothbrush', 70)],
  [
    { sex: 'f', hair: 'wavy', hairColour: 'red', outfit: 'dress', wears: ['flower'], mood: 'happy' },
    prop('bouquet', 70),
  ],
  [{ sex: 'f', hair: 'bun', outfit: 'apron', colour: '#35BDB2', mood: 'talk', weight: 0.6 }, prop('fish', 70)],
  [
    { age: 'old', hair: 'receding', hairColour: 'white', outfit: 'vest', wears: ['glasses', 'moustache'] },
    prop('alarm-clock', 70),
  ],
  [{ ...LOOKS.landlady, mood: 'smug' }, prop('old-key', 70)],
];

const COAT = '#F5A04A';
const STRIPE = '#D9772E';
/** All that one sees of him at the start: two ears, a neck, and a paw that asks. */
const fromBehind = stack(
  cel('M-170,280V150Q-176,40 -110,20H110Q176,40 170,150V280z', COAT, {
    inside: line('M-60,60H60M-70,96H70M-74,132H74M-74,168H74M-74,204H74M-74,240H74', STRIPE, 15),
  }),
  [-1, 1].map((side) =>
    cel(path`M${side * 128},-30Q${side * 140},-140 ${side * 118},-146Q${side * 60},-124 ${side * 30},-80z`, COAT, {
      inside: line(path`M${side * 112},-130Q${side * 108},-80 ${side * 90},-50`, STRIPE, 12),
    }),
  ),
  cel('M-140,-10Q-130,-104 0,-104T140,-10Q132,70 0,70T-140,-10z', COAT, {
    inside: line('M0,-110V-44M-36,-104V-56M36,-104V-56', STRIPE, 15),
  }),
  line('M-110,56Q0,100 110,56', INK, 24),
  line('M-110,56Q0,100 110,56', C.red, 14),
);

const HOUSES = ['#F2C9A0', '#E8A99A', '#C9D6B0', '#F0D890', '#B9CFE0'];
/** Five narrow houses, each with a window and a door, all of them open at dinner time. */
const lane = stack(
  fill('M-500,-520H500V520H-500z', '#F7B58A'),
  HOUSES.map((colour, i) => {
    const x = (i - 2) * 146;
    return stack(
      cel(path`M${x - 73},-340H${x + 73}V110H${x - 73}z`, colour),
      cel(path`M${x - 84},-320L${x - 64},-372H${x + 64}L${x + 84},-320z`, i % 2 ? '#7A5A8C' : '#B8503F'),
      [-222, -47].map((y) =>
        stack(
          cel(roundRect(x - 62, y - 76, 124, 152, 10), '#FFF6E3', { line: 4 }),
          fill(roundRect(x - 54, y - 68, 108, 140, 6), '#FFD98A'),
          fill(path`M${x - 54},${y - 68}h30L${x - 34},${y + 72}h-20z`, '#E8605A', { opacity: 0.7 }),
          fill(path`M${x + 54},${y - 68}h-30L${x + 34},${y + 72}h20z`, '#E8605A', { opacity: 0.7 }),
          cel(roundRect(x - 70, y + 66, 140, 16, 5), '#A9744E', { line: 4 }),
        ),
      ),
    );
  }),
  cel('M-520,88H520V540H-520z', '#C98FA0', {
    inside: line(
      'M-500,150H500M-500,220H500M-500,300H500M-300,88V150M-80,88V150M160,88V150M340,88V150M-400,150V220M-200,150V220M60,150V220M260,150V220',
      '#AE7488',
      6,
    ),
  }),
);

/** One collar with ten tags; his paws no longer reach the ground. */
const ball = stack(
  rod('M200,120Q340,130 300,-20', COAT, 36),
  cel('M-236,40Q-226,-150 0,-160T236,40Q232,190 0,192T-236,40z', COAT, {
    inside: stack(
      fill(ellipse(0, 100, 140, 110), '#FFF0D6'),
      line('M-236,10H-170M-240,60H-176M-230,110H-172M236,10H170M240,60H176M230,110H172', STRIPE, 17),
    ),
  }),
  [-84, 84].map((x) => cel(ellipse(x, 186, 44, 26), '#FFF0D6')),
  line('M-140,-84Q0,50 140,-84', INK, 24),
  line('M-140,-84Q0,50 140,-84', C.red, 14),
  NAMES.map(([, colour], i) => {
    const t = (i + 0.5) / 10;
    return cel(ellipse(280 * t - 140, 268 * t * (1 - t) - 62, 16), colour, { line: 4 });
  }),
  at(cat('sit', { mood: 'smug' }).parts['head-own'] ?? stack(), 0, -112, { scale: 2.2 }),
);
const POSES = ['hips', 'shrug', 'cheeks', 'crossed', 'scold'] as const;
const cheated = OWNERS.map(
  ([look], i): PersonOptions => ({
    ...look,
    mood: (['shock', 'doubt', 'shock', 'angry', 'sad'] as const)[i % 5],
    look: i < 5 ? 1 : -1,
    pose: POSES[(i * 2) % 5],
    shadow: false,
  }),
);
/** In an arch over him, from the left to the right; those at the ends stand nearest. */
const ARCH = cheated
  .map((look, i) => {
    const angle = Math.PI * (0.96 - (i * 0.92) / 9);
    const near = Math.abs(i - 4.5) / 4.5;
    const scale = 0.6 + near * 0.2;
    return { look, scale, near, x: 500 + Math.cos(angle) * 296, y: 1010 - Math.sin(angle) * 430 + scale * 330 };
  })
  .sort((a, b) => a.near - b.near);

export default pictures('f22219', {
  wall: framed(lane, -500, -520, 1000, 1040),
  nobody: nobody(),
  18: framed(fromBehind, -180, -150, 360, 420),
  ...Object.fromEntries(OWNERS.map(([look, tool], i) => [i + 1, portrait(look, tool)])),
  ...Object.fromEntries(NAMES.map(([name, colour, mark], i) => [`clue${i + 1}`, bowl(name, colour, mark)])),
  dog: stack(prop('dog', 120, { y: -60 }), at(bowl('旺财', '#8A5A3C'), 62, -30, { scale: 0.7 })),
  sparrow: sparrow(),
  meeting: ownScreen(
    fill('M0,0H1000V1750H0z', '#F7B58A'),
    at(lane, 500, 680, { scale: 1.1 }),
    cel('M-20,764H1020V1760H-20z', '#C98FA0', {
      inside: line('M0,820H1000M0,900H1000M0,1010H1000M0,1140H1000M0,1280H1000', '#AE7488', 7),
    }),
    ARCH.map(({ look, scale, x, y }) => at(small(person(look), scale), x, y)),
  ),
  ball: creature('经理', ball),
  /** All ten of them licked. */
  bowls: stack(
    NAMES.map(([name, colour], i) =>
      at(bowl(name, colour, undefined, '#FFFFFF'), ((i % 5) - 2) * 143, i < 5 ? -68 : 0, { scale: 1.06 }),
    ),
  ),
  banner: poster('#4FB6C9', 'dots', [ball, 151, 148, { scale: 0.46 }]),
});
