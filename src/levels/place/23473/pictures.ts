/** The ticket barrier on a freezing night: seven people walk as if nothing were the matter. */
import {
  at,
  bottle,
  C,
  card,
  cel,
  type Drawing,
  dressUp,
  ellipse,
  fill,
  frozen,
  guest,
  LOOKS,
  ladle,
  line,
  type PersonOptions,
  type Place,
  path,
  person,
  pictures,
  place,
  potLid,
  prop,
  roundRect,
  row,
  scene,
  springOnion,
  stack,
  steaming,
  thermos,
  tofu,
  words,
} from '../../../../kit/index.ts';

/** He is at every door, on every landing, and at last before the screen. */
const HALLS: readonly Place[] = [
  place('counterHall', { time: 'night', signs: ['今晚：雪山', '一厅', '二厅', '三厅'] }),
  place('corridor', { time: 'night' }),
  place('officeFloor.lobby', { time: 'night', signs: ['冬夜影院'], without: ['turnstile'] }),
  place('stairs.lift', { time: 'night' }),
  place('stairs.flight', { time: 'night' }),
  place('street', { time: 'night', weather: 'snow', things: 'furniture' }),
  place('look.hall', { things: 'furniture' }),
];
const CHECKS: readonly PersonOptions[] = [
  { mood: 'doubt', pose: 'crossed' },
  { mood: 'smug', pose: 'point' },
  { mood: 'doubt', pose: 'squat' },
  { mood: 'doubt', pose: 'think' },
  { mood: 'shock', pose: 'hold' },
  { mood: 'angry', pose: 'bar' },
  { mood: 'doubt', holds: [prop('flashlight', 56, { flip: true })] },
];
const bulge = (r: number, on: Drawing) =>
  stack(cel(ellipse(0, 0, r, r * 0.86), '#C9654A', { inside: line('M0,-80V80', '#9A4632', 5) }), on);
const pot_ = bulge(46, line('M-14,-46q-8,-12 0,-22M12,-46q-8,-12 0,-22', '#FFFFFF', 6));
const cabbage = bulge(60, stack(prop('leafy-green', 40, { x: 24, y: -50, turn: 20 })));
const noodle = stack(
  line('M-40,-8Q0,20 40,-8M-40,2Q0,32 40,2M-14,14q-8,40 -2,70M-2,16q-6,40 2,74M10,16q-4,40 4,66', '#3D2436', 14),
  line('M-40,-8Q0,20 40,-8M-40,2Q0,32 40,2M-14,14q-8,40 -2,70M-2,16q-6,40 2,74M10,16q-4,40 4,66', '#F3EEF8', 8),
);
const lotusRoot = stack(
  cel(ellipse(0, 0, 15), '#F7E8D4', { line: 3.5 }),
  fill(
    [0, 72, 144, 216, 288]
      .map((a) => ellipse(Math.cos((a * Math.PI) / 180) * 8, Math.sin((a * Math.PI) / 180) * 8, 2.6))
      .join(''),
    '#8A5A3C',
  ),
);
const buttons = stack([0, 34, 68].map((y) => at(lotusRoot, 0, y)));
const balls = stack(
  [
    [-20, 6],
    [0, 12],
    [20, 6],
    [-10, -8],
    [10, -8],
  ].map(([x = 0, y = 0]) => cel(ellipse(x, y, 12), '#D9A07A', { line: 3.5 })),
);
const mushroom = stack(
  cel('M-74,0C-80,-70 80,-70 74,0Q0,24 -74,0z', '#B5713F', {
    inside: fill(ellipse(-30, -26, 10) + ellipse(16, -34, 12) + ellipse(44, -12, 8), '#E8C08A'),
  }),
);
const quail = stack(
  [-18, 0, 18].map((x, i) =>
    cel(ellipse(x, i % 2 ? -6 : 4, 10, 13), '#F3E3C4', {
      line: 3.5,
      inside: fill(ellipse(x - 3, 0, 2.5) + ellipse(x + 3, -6, 2), '#8A5A3C'),
    }),
  ),
);
const meatBook = stack(
  prop('closed-book', 66),
  cel('M-20,26Q0,44 34,28L30,44Q0,58 -22,42z', '#F0808E', { inside: line('M-14,36Q0,46 28,36', '#FFFFFF', 4) }),
);
const dips = stack(
  [
    [-24, C.red],
    [0, '#6B3F2A'],
    [24, C.green],
  ].map(([x, colour]) =>
    stack(
      cel(ellipse(Number(x), 0, 15, 10), '#FFFFFF', { line: 3.5 }),
      fill(ellipse(Number(x), -1, 9, 5), String(colour)),
    ),
  ),
);
const wipes = stack(cel(roundRect(-28, -16, 56, 34, 6), '#8FDDF5'), at(words('湿巾', 20), 0, 1));
const kelp = cel('M-11,-6H11L8,10L16,90Q0,108 -14,90L-8,10z', '#4A6B3A', { inside: line('M0,10V90', '#6F9A5A', 4) });
const garlics = stack(
  line('M0,-40V-20', '#8A5A3C', 5),
  [-12, 12].map((x) => prop('garlic', 34, { x })),
  prop('garlic', 34, { y: 24 }),
);
const shrimpHelmet = stack(prop('rescue-workers-helmet', 120), prop('shrimp', 40, { x: 30, y: 30 }));
const laces = stack([-24, 24].map((x) => line(path`M${x - 12},-6q12,12 24,0M${x - 12},4q12,12 24,0`, '#FFE9A8', 6)));
const soups = row([thermos(76), thermos(76, { colour: C.blue })], 4);
const gourd_ = stack(
  line('M-42,24Q-50,-24 0,-26T42,24', '#3D2436', 34),
  line('M-42,24Q-50,-24 0,-26T42,24', '#6FAE5A', 25),
  line('M-30,4Q-20,-16 0,-16', '#A9D08A', 5),
);
const table_ = stack(
  cel(roundRect(-56, -40, 112, 74, 8), '#C98A4E', { inside: line('M0,-50V50', '#8A5A3C', 6) }),
  cel(roundRect(-14, -50, 28, 12, 4), '#8A5A3C', { line: 3.5 }),
);
const bowls = stack(
  [0, 1, 2, 3, 4, 5, 6].map((i) =>
    cel(
      path`M-24,${14 - i * 9}H24Q20,${30 - i * 9} 8,${32 - i * 9}H-8Q-20,${30 - i * 9} -24,${14 - i * 9}z`,
      i % 2 ? '#FFFFFF' : C.blue,
      { line: 3.5 },
    ),
  ),
);
const cake = stack(cel(roundRect(-17, -32, 34, 64, 8), '#FFFBEF'), fill(roundRect(-11, -22, 22, 40, 3), '#F3E3C4'));
const COAT = { outfit: 'coat' } as const;
/** Pot and cabbage under one coat: nobody searches that. */
const belly = cel('M-84,-6C-86,-70 86,-70 84,-6C84,62 40,78 0,78C-40,78 -84,62 -84,-6z', '#C8684A', {
  inside: line('M0,-60V84M-50,-30Q-60,10 -40,44', '#A04E36', 5),
});

export default pictures('f23473', {
  ...Object.fromEntries(HALLS.map((hall, i) => [`bg${i}`, scene(hall)])),
  ...Object.fromEntries(
    CHECKS.map((look, i) => [`piao${i}`, guest('检票员', { sex: 'f', hair: 'bun', as: 'doorman', look: -1, ...look })]),
  ),
  ...dressUp(
    'p0',
    'chengNuo',
    { ...COAT, mood: 'shy', look: 1 },
    {
      25: ['belly', pot_],
      29: ['belly', cabbage],
      fat: ['belly', belly],
      1: ['hair', at(potLid(116), 0, 4)],
      2: ['rightHand', ladle(96, 'skimmer')],
      3: ['lap', at(stack(cel(roundRect(-18, -24, 36, 44, 5), C.red), prop('hot-pepper', 24)), 25, 36)],
    },
  ),
  ...dressUp(
    'p1',
    'xuKe',
    { ...COAT, colour: '#E8A05C', mood: 'smug', look: 1 },
    {
      4: ['neck', at(noodle, 0, 6)],
      5: ['chest', at(buttons, 0, 14)],
      6: ['pocket', prop('herb', 40)],
      7: ['leftHand', stack(frozen(tofu(50)), line('M-20,-26q20,-26 40,0', '#8A5A3C', 6))],
    },
  ),
  ...dressUp(
    'p2',
    'chengGuo',
    { ...COAT, colour: '#3FA7D6', mood: 'happy', look: 1 },
    {
      8: ['leftHand', balls],
      9: ['rightHand', prop('ear-of-corn', 70)],
      10: ['hair', at(mushroom, 0, 16)],
      11: ['pocket', quail],
    },
  ),
  ...dressUp(
    'p3',
    'yanLi',
    { ...COAT, colour: '#35BDB2', mood: 'calm', look: 1 },
    { 12: ['leftHand', meatBook], 13: ['rightHand', dips], 14: ['bib', '#FFC3D6'], 15: ['pocket', wipes] },
  ),
  ...dressUp(
    'p4',
    'grandpa',
    { ...COAT, colour: '#7A8FB5', mood: 'happy', look: 1 },
    {
      16: ['leftHand', at(springOnion(170, 2), 0, 30)],
      17: ['neck', at(kelp, 0, 14)],
      18: ['belly', at(garlics, 30, 6)],
      19: ['rightHand', prop('potato', 48)],
    },
  ),
  ...dressUp(
    'p5',
    'rider',
    { ...COAT, colour: '#9B78F0', wears: [], mood: 'shock', look: 1, beams: 'smug' },
    {
      20: ['hair', at(shrimpHelmet, 0, 10)],
      21: ['feet', laces],
      22: ['leftHand', at(soups, 0, 26)],
      23: ['neck', at(gourd_, 0, -4)],
    },
  ),
  ...dressUp(
    'p6',
    'landlady',
    { ...COAT, colour: '#5CC94C', mood: 'smug', look: 1 },
    {
      24: ['leftHand', at(table_, -10, 36)],
      26: ['rightHand', at(bowls, 6, -10)],
      27: ['pocket', at(bottle('梅', { height: 62, colour: '#7A2A4A' }), 10, 0)],
      28: ['chest', at(cake, -16, 30)],
    },
  ),
  back: guest('后排', {
    outfit: 'coat',
    hair: 'crew',
    wears: ['glasses'],
    mood: 'smug',
    look: 1,
    pose: 'give',
    holds: [undefined, prop('chopsticks', 100)],
  }),
  banner: card.plain(
    '#5A2F4A',
    [person({ ...LOOKS.grandpa, outfit: 'coat', mood: 'happy', shadow: false }), 128, 404, { scale: 0.98 }],
    [springOnion(150, 3), 226, 84, { turn: 16 }],
    [steaming(prop('pot-of-food', 74)), 46, 132],
  ),
});
