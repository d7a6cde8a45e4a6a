/** The river is closed for a day, and five anglers cannot bear it. */
import {
  at,
  bathtub,
  bust,
  C,
  card,
  cel,
  coin,
  creature,
  dressUp,
  ellipse,
  fill,
  fountain,
  head,
  line,
  ownScene,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  prop,
  puddle,
  put,
  roundRect,
  row,
  scene,
  stack,
  steaming,
  stool,
  words,
} from '../../../../kit/index.ts';

const rod = (length: number, colour: string) =>
  stack(
    line(path`M0,10Q${-length * 0.5},${-length * 0.5} ${-length},${-length * 0.62}`, '#3D2436', 9),
    line(path`M0,10Q${-length * 0.5},${-length * 0.5} ${-length},${-length * 0.62}`, colour, 4.5),
    line(path`M${-length},${-length * 0.62}V${length * 0.9}`, '#FFFFFF', 2.5),
    cel(ellipse(-length, length * 0.9, 8), C.red, { line: 3 }),
  );
const can = stack(cel(roundRect(-26, -24, 52, 56, 6), '#B9BFD2'), prop('worm', 38, { y: -30 }));
const hush = stack(
  line('M0,0V64', '#3D2436', 10),
  line('M0,0V64', '#C98A4E', 5),
  cel(roundRect(-44, -34, 88, 44, 6), '#FFF6E3'),
  at(words('安静', 30), 0, -11),
);
const deck = stack(
  line('M-60,60L40,-60M60,60L-20,-20', '#3D2436', 13),
  line('M-60,60L40,-60M60,60L-20,-20', '#C98A4E', 6),
  cel('M-50,40Q-20,40 48,-70L64,-58Q10,50 -40,62z', C.teal, {
    inside: line('M-30,46L0,56M0,14L26,30M26,-30L50,-14', '#FFFFFF', 7),
  }),
);
const lampHat = stack(
  line('M-62,10Q0,-14 62,10', '#3D2436', 15),
  line('M-62,10Q0,-14 62,10', C.orange, 8),
  cel(ellipse(0, -2, 17), '#FFF3A8'),
);
const nuts = stack(prop('peanuts', 56));
const towel_ = cel(roundRect(-38, -22, 76, 44, 8), C.green, {
  inside: line('M-30,-8H30M-30,6H30', '#FFFFFF', 5, { dash: '4 7' }),
});
const chisel = stack(cel(roundRect(-9, -44, 18, 40, 6), C.red), cel('M-7,-6H7L10,34L0,46L-10,34z', '#C9C3D6'));
const lolly = stack(
  line('M0,20V50', '#C98A4E', 8),
  cel(roundRect(-18, -40, 36, 64, 16), '#8FDDF5', { inside: line('M-6,-26V8M6,-26V8', '#FFFFFF', 4) }),
);
const freezer = stack(
  cel(roundRect(-150, -110, 300, 130, 14), '#F7F5FF', { inside: fill('M-160,-30h320v16h-320z', '#8FD0E8') }),
  cel(roundRect(-140, -128, 280, 30, 10), '#BFE8F8'),
  [-90, -30, 30, 90].map((x, i) => prop(i % 2 ? 'fish' : 'ice', 42, { x, y: -122 })),
);
const waders = { outfit: 'dungarees', colour: '#8FB07A', legs: '#4F7A5A', boots: '#4F7A5A' } as const;

/** All five, as they meet below. */
const FISHERS: readonly PersonOptions[] = [
  { age: 'old', hair: 'bald', outfit: 'vest', wears: ['goatee', 'strawHat'] },
  { strong: true, hair: 'crew', outfit: 'tee', wears: ['sunglasses'] },
  { hair: 'receding', outfit: 'checked', wears: ['moustache'] },
  { hair: 'spiky', outfit: 'bathrobe', wears: ['glasses', ['showerCap', '#FF86AE']] },
  { sex: 'f', hair: 'curly', hairColour: 'red', outfit: 'winter', colour: '#4E7A5A' },
];

const NAMES = ['老顾', '大韩', '魏叔', '小邱', '孟姐'];
/** With the rod in hand, at rest. */
const settled = (i: number, more: PersonOptions, length = 90): PersonOptions => ({
  ...FISHERS[i],
  mood: 'happy',
  look: -1,
  armsDo: ['give'],
  holds: [rod(length, '#8FBF5A')],
  ...more,
});
const ripples = line('M-70,0q18,-10 36,0t36,0t36,0t36,0', '#E6FAFF', 7);

export default pictures('f22205', {
  bg0: scene(place('lane.wall', { things: 'furniture', without: ['board'] }), put(puddle(330), 350, 652)),
  bg1: scene(place('square', { things: 'none' }), put(fountain(), 300, 680)),
  bg2: scene(
    place('village', { things: 'furniture', time: 'night' }),
    put(
      stack(
        cel(ellipse(0, -70, 92, 26), '#2F3A6B'),
        cel('M-92,-70Q0,-34 92,-70V0Q0,30 -92,0z', '#A9A3B8', {
          inside: line('M-90,-30Q0,4 90,-30M-40,-50v30M30,-50v30M0,-20v30', '#857F99', 5),
        }),
      ),
      340,
      690,
    ),
  ),
  bg3: scene(place('bathroom', { things: 'none' }), put(bathtub(), 330, 640, { scale: 1.3 })),
  bg4: scene(place('shop', { things: 'furniture' }), put(freezer, 330, 660)),
  ...dressUp(
    'p0',
    '老顾',
    { age: 'old', hair: 'bald', outfit: 'vest', wears: ['goatee'], mood: 'calm', look: -1 },
    { 6: ['leftHand', rod(150, '#8FBF5A')], 7: 'strawHat' },
  ),
  ...dressUp(
    'p1',
    '大韩',
    { strong: true, hair: 'crew', outfit: 'tee', mood: 'smug', look: -1 },
    { 3: ['leftHand', rod(170, '#E8455E')], 23: 'sunglasses', 75: waders },
  ),
  ...dressUp(
    'p2',
    '魏叔',
    { hair: 'receding', outfit: 'checked', wears: ['moustache'], mood: 'doubt', look: -1 },
    { 15: ['blanket', '#B86BA8'], 19: ['hair', at(lampHat, 0, 34)] },
  ),
  ...dressUp(
    'p3',
    '小邱',
    { hair: 'spiky', outfit: 'bathrobe', wears: ['glasses'], mood: 'happy', look: -1 },
    { 1: ['leftHand', rod(130, '#3FA7D6')], 10: ['showerCap', '#FF86AE'] },
  ),
  ...dressUp(
    'p4',
    '孟姐',
    {
      sex: 'f',
      hair: 'curly',
      hairColour: 'red',
      outfit: 'tee',
      colour: '#5CB85C',
      mood: 'scared',
      beams: 'smug',
      look: -1,
    },
    { 11: { outfit: 'winter', colour: '#4E7A5A' }, 17: ['leftHand', rod(110, '#F2A93B')], 21: { gloves: '#E8455E' } },
  ),
  done0: creature(NAMES[0] ?? '', person(settled(0, { pose: 'lotus', shadow: false }))),
  done1: creature(NAMES[1] ?? '', stack(bust(settled(1, waders), 120), ripples)),
  done2: creature(
    NAMES[2] ?? '',
    person(settled(2, { pose: 'lotus', wears: ['moustache', ['blanket', '#B86BA8']], shadow: false, mood: 'sleep' })),
  ),
  done3: creature(NAMES[3] ?? '', stack(bust(settled(3, { outfit: 'trunks' }, 70), 60), ripples)),
  done4: creature(NAMES[4] ?? '', bust(settled(4, { mood: 'smug', gloves: '#E8455E' }, 60), 80)),
  sewer: ownScene(
    fill('M0,0H1000V780H0z', '#5C5684'),
    line(
      [0, 1, 2, 3, 4, 5, 6, 7, 8]
        .map(
          (y) =>
            path`M0,${60 + y * 60}H1000${[0, 1, 2, 3, 4, 5, 6, 7, 8, 9].map((x) => path`M${40 + x * 110 + (y % 2) * 55},${60 + y * 60}v60`).join('')}`,
        )
        .join(''),
      '#4C4672',
      5,
    ),
    cel('M270,620V330Q270,170 500,170T730,330V620z', '#2B2748'),
    fill('M380,170L310,620H690L620,170z', '#FFF3A8', { opacity: 0.3 }),
    // The farther ones first.
    [2, 3, 0, 1, 4].map((i) =>
      at(
        person({ ...FISHERS[i], shadow: false, mood: i === 4 ? 'shock' : 'doubt', pose: 'up', look: i % 2 ? -1 : 1 }),
        [236, 764, 372, 632, 500][i] ?? 500,
        [850, 850, 800, 800, 890][i] ?? 850,
        { scale: [1.04, 1.04, 0.9, 0.9, 1.2][i] },
      ),
    ),
    // All five hooks in the same boot.
    line(
      'M172,500Q300,330 480,270M304,500Q340,400 490,276M700,500Q660,400 512,276M828,500Q700,330 520,270M434,480Q440,380 500,290',
      '#FFFFFF',
      4,
    ),
    prop('hiking-boot', 170, { x: 500, y: 262 }),
    cel('M-20,606Q40,590 100,606T220,606T340,606T460,606T580,606T700,606T820,606T940,606T1020,606V800H-20z', '#5FA8B8'),
    line('M170,650q30,-12 60,0t60,0M440,676q30,-12 60,0t60,0M660,646q30,-12 60,0t60,0', '#A8DDE4', 6),
    prop('duck', 64, { x: 320, y: 596 }),
  ),
  5: stool({ width: 80 }),
  20: can,
  2: hush,
  9: row([coin('', 44), coin('', 44)], 2),
  12: prop('net-with-handle', 110),
  8: deck,
  14: prop('bell', 50),
  13: nuts,
  4: prop('duck', 60),
  77: towel_,
  16: steaming(prop('teacup-without-handle', 56)),
  18: chisel,
  22: lolly,
  banner: card.below(
    '#9AC8A8',
    60,
    '#8E86B8',
    [puddle(170), 150, 150],
    [head({ age: 'old', hair: 'bald', wears: ['goatee', 'strawHat'], mood: 'calm', look: 1 }), 70, 84, { scale: 0.8 }],
    [prop('fishing-pole', 130), 168, 88],
  ),
});
