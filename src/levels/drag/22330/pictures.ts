/** Eleven at night in the hotel's kitchen: uniforms off, one pot of noodles, and another order of things. */
import {
  at,
  basin,
  C,
  card,
  cel,
  coin,
  type Drawing,
  ellipse,
  fill,
  fit,
  framed,
  guest,
  light,
  line,
  nobody,
  type PersonOptions,
  person,
  pictures,
  pillow,
  place,
  portrait,
  prop,
  roundRect,
  scene,
  stack,
} from '../../../../kit/index.ts';

const bowl = (thing: Drawing, colour: string) =>
  stack(
    at(fit(thing, 52, 52), 0, -32),
    cel('M-48,-14H48C46,20 28,32 18,32H-18C-28,32 -46,20 -48,-14z', colour, {
      inside: line('M-50,-2H50', light(colour, 0.55), 6),
    }),
  );
const GRANNY: PersonOptions = { sex: 'f', age: 'old', hair: 'bun', outfit: 'granny' };
/** Noodles with an egg on top: what everybody gets in the end. */
const full = stack(
  cel(ellipse(0, -14, 47, 13), '#FFE08A'),
  line('M-36,-14q8,-9 16,0t16,0t16,0t16,0', '#E0A23C', 4),
  cel(ellipse(6, -19, 25, 9), '#FFFFFF', { line: 4 }),
  fill(ellipse(7, -21, 10, 5), '#FFB020'),
  cel('M-48,-14H48C46,20 28,32 18,32H-18C-28,32 -46,20 -48,-14z', '#F5F7FF', { inside: line('M-50,4H50', C.red, 6) }),
);
const table = (y: number, cloth: string) =>
  stack(
    cel(roundRect(-470, y, 940, 62, 8), cloth, { line: 5 }),
    line(Array.from({ length: 12 }, (_, i) => `M${i * 80 - 440},${y + 4}v54`).join(''), light(cloth, 0.35), 12),
  );
const kitchen = scene(place('kitchen', { size: 'full', time: 'night', things: 'none' }));

const foam = stack(
  [
    [-44, 8, 24],
    [44, 8, 24],
    [-20, -10, 26],
    [22, -12, 28],
    [0, -34, 20],
    [0, 12, 28],
  ].map(([x = 0, y = 0, r = 0]) => cel(ellipse(x, y, r), '#FFFFFF', { line: 4, shade: '#CFE3F2' })),
);
/** Ten who have been told to sit, as they look at home. */
const FAMILY: readonly PersonOptions[] = [
  { sex: 'f', hair: 'tail', outfit: 'pyjamas', colour: '#9FD0F0' },
  { hair: 'crew', outfit: 'vest', weight: 0.8, wears: ['moustache'] },
  { hair: 'crew', skin: 'tan', outfit: 'bathrobe' },
  { sex: 'f', hair: 'bob', outfit: 'pyjamas', colour: '#E5DAFF', wears: ['glasses'] },
  { hair: 'short', outfit: 'pyjamas', colour: '#7A8FB5', wears: ['nightcap'] },
  { age: 'old', hair: 'receding', hairColour: 'white', outfit: 'tang', wears: ['moustache'] },
  { hair: 'spiky', outfit: 'tee', colour: '#FFCB3D' },
  { hair: 'fringe', outfit: 'hoodie', colour: '#5CC94C' },
  { sex: 'f', hair: 'bun', hairColour: 'chestnut', outfit: 'bathrobe', colour: '#FFD9E6' },
  { sex: 'f', age: 'old', hair: 'curly', hairColour: 'white', outfit: 'qipao', wears: ['glasses'] },
];

const MOODS = ['happy', 'laugh', 'love'] as const;
const eater = (look: PersonOptions, i: number) =>
  stack(
    cel(roundRect(-66, -92, 132, 92, 14), i % 2 ? '#C98A4E' : '#A8703F'),
    person({
      ...look,
      mood: MOODS[i % 3],
      look: 0,
      pose: 'sit',
      shadow: false,
      armsDo: i % 4 === 1 ? ['cheer', 'hold'] : ['hold', 'hold'],
      holds: [undefined, at(full, -26, 0)],
    }),
  );
/** Left and right of her, the nearest ones on the lowest stools. */
const SEATS: readonly (readonly [x: number, y: number, scale: number])[] = [
  [196, 1010, 0.62],
  [300, 1010, 0.62],
  [700, 1010, 0.62],
  [804, 1010, 0.62],
  [182, 1160, 0.74],
  [304, 1150, 0.74],
  [696, 1150, 0.74],
  [818, 1160, 0.74],
  [216, 1316, 0.9],
  [784, 1316, 0.9],
];

export default pictures('f22330', {
  wall: framed(
    stack(kitchen, table(-112, '#E08A5A'), table(110, '#5FA88A'), table(332, '#D96A7E')),
    -500,
    -500,
    1000,
    1000,
  ),
  nobody: nobody('#FFFFFF', '#3D2436'),
  10: portrait({ ...GRANNY, mood: 'smug' }, prop('sponge', 60)),
  /** Whoever washes up rules, and today nobody washes up. */
  throne: scene(place('kitchen', { size: 'full', time: 'night', things: 'none' })),
  court: stack(SEATS.map(([x, y, scale], i) => at(eater(FAMILY[i] ?? {}, i), x, y, { scale }))),
  chair: stack(
    cel('M-140,0V-330Q-140,-420 0,-426Q140,-420 140,-330V0z', '#7A3A4A', {
      inside: [-70, 0, 70]
        .flatMap((x) => [-330, -240, -150].map((y) => fill(ellipse(x, y, 7), '#FFD468')))
        .reduce((a, b) => stack(a, b)),
    }),
    [-1, 1].map((side) => cel(roundRect(side * 150 - 24, -190, 48, 190, 20), '#9A4A5C')),
  ),
  queen: guest('外婆', {
    ...GRANNY,
    mood: 'smug',
    pose: 'sit',
    shadow: false,
    armsDo: [{ to: [-104, 120] }, { to: [104, 120] }],
  }),
  basin: stack(basin(300, { water: true }), at(foam, -60, -84, { scale: 0.9 }), at(foam, 64, -80, { scale: 0.8 })),
  crown: stack(
    at(foam, 0, 0, { scale: 1.3 }),
    [-52, 0, 52].map((x, i) => cel(ellipse(x, i % 2 ? -74 : -44, 17), '#FFFFFF', { line: 4, shade: '#CFE3F2' })),
  ),
  full,
  16: portrait(
    { hair: 'short', outfit: 'apron', colour: '#FF86AE', wears: ['glasses'], mood: 'shy' },
    prop('bowl-with-spoon', 70),
  ),
  1: portrait(
    { sex: 'f', hair: 'tail', outfit: 'pyjamas', colour: '#9FD0F0', mood: 'talk' },
    prop('telephone-receiver', 60),
  ),
  2: portrait(
    { hair: 'crew', outfit: 'vest', weight: 0.8, wears: ['moustache'], mood: 'scared' },
    prop('glass-of-milk', 66),
  ),
  3: portrait({ hair: 'crew', skin: 'tan', outfit: 'bathrobe', mood: 'doubt' }, prop('screwdriver', 66)),
  4: portrait(
    {
      sex: 'f',
      hair: 'bob',
      outfit: 'pyjamas',
      colour: '#E5DAFF',
      wears: ['glasses', ['headband', '#9B78F0']],
      mood: 'calm',
    },
    prop('purse', 62),
  ),
  5: portrait(
    { hair: 'short', outfit: 'pyjamas', colour: '#7A8FB5', wears: ['nightcap'], mood: 'scared' },
    prop('teddy-bear', 70),
  ),
  6: portrait(
    { age: 'old', hair: 'receding', hairColour: 'white', outfit: 'tang', wears: ['moustache'], mood: 'calm' },
    prop('newspaper', 66),
  ),
  7: portrait({ hair: 'spiky', outfit: 'tee', colour: '#FFCB3D', mood: 'laugh' }, prop('automobile', 70)),
  8: portrait({ hair: 'fringe', outfit: 'hoodie', colour: '#5CC94C', mood: 'happy' }, prop('shopping-bags', 66)),
  9: portrait(
    { sex: 'f', hair: 'bun', hairColour: 'chestnut', outfit: 'bathrobe', colour: '#FFD9E6', mood: 'sleep' },
    pillow(90),
  ),
  11: portrait(
    { sex: 'f', age: 'old', hair: 'curly', hairColour: 'white', outfit: 'qipao', wears: ['glasses'], mood: 'laugh' },
    prop('birthday-cake', 66),
  ),
  clue11: bowl(prop('candle', 60), '#E0453A'),
  clue6: bowl(prop('glasses', 60), '#3F6FC8'),
  clue1: bowl(prop('bell', 60), '#2FA9B8'),
  clue9: bowl(prop('bed', 60), '#9B78F0'),
  clue4: bowl(coin('', 50), '#C08A2E'),
  clue8: bowl(prop('leafy-green', 60), '#4E9A6A'),
  clue7: bowl(prop('vertical-traffic-light', 60), '#6B6480'),
  clue2: bowl(prop('hot-pepper', 60), '#F08A3C'),
  clue5: bowl(prop('light-bulb', 60), '#2F4B9B'),
  clue3: bowl(prop('nut-and-bolt', 60), '#7A8FB5'),
  clue16: bowl(prop('egg', 52), '#E36AA0'),
  banner: card.rivals(
    '#3F3A7A',
    { hair: 'short', wears: ['glasses'], mood: 'shy' },
    { sex: 'f', age: 'old', hair: 'bun', mood: 'smug' },
    bowl(prop('egg', 60), '#E36AA0'),
  ),
});
