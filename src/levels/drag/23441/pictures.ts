/** An inn in the mountains, no light, and everybody is afraid of the next one. */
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
  glow,
  LOOKS,
  line,
  nobody,
  onSurface,
  type PersonOptions,
  pictures,
  pillow,
  portrait,
  prop,
  roundRect,
  slipper,
  stack,
} from '../../../../kit/index.ts';

const ALL: readonly (readonly [id: number, thing: Drawing, look: PersonOptions])[] = [
  [
    1,
    prop('lotion-bottle', 70),
    { sex: 'f', hair: 'bun', outfit: 'bathrobe', wears: ['facePack', ['headband', '#FF86AE']], mood: 'shock' },
  ],
  [2, prop('gloves', 70), { as: 'ghost', sex: 'f', hair: 'long', hairColour: 'black', mood: 'scared' }],
  [3, prop('toothbrush', 70), { hair: 'spiky', outfit: 'pyjamas', wears: ['cream'], mood: 'shock' }],
  [4, prop('glass-of-water', 70), { as: 'ghost', hair: 'short', hairColour: 'white', mood: 'dizzy' }],
  [5, prop('hair-pick', 70), { sex: 'f', outfit: 'bathrobe', colour: '#9FD0F0', wears: ['curlers'], mood: 'scared' }],
  [6, prop('world-map', 70), { as: 'ghost', hair: 'fringe', hairColour: 'white', mood: 'doubt' }],
  [7, pillow(90), { hair: 'short', outfit: 'pyjamas', colour: '#5CC94C', wears: ['nightcap'], mood: 'sleep' }],
  [
    9,
    prop('scarf', 70),
    { as: 'ghost', sex: 'f', hair: 'bob', hairColour: 'blue', wears: [['scarf', '#E8455E']], mood: 'scared' },
  ],
  [
    10,
    stack(
      line('M-34,0H34', '#3D2436', 9),
      [-34, 34].map((x) => cel(roundRect(x - 10, -26, 20, 52, 5), '#6B6480')),
    ),
    { strong: true, hair: 'crew', outfit: 'vest', mood: 'shock' },
  ],
  [11, prop('broom', 70), { as: 'ghost', sex: 'f', hair: 'bun', hairColour: 'white', wears: ['mask'], mood: 'angry' }],
  [12, prop('page-with-curl', 70), { sex: 'f', age: 'teen', hair: 'tail', outfit: 'hoodie', mood: 'scared' }],
  [13, prop('open-book', 70), { as: 'ghost', hair: 'topknot', hairColour: 'white', wears: ['glasses'], mood: 'shy' }],
  [14, prop('garlic', 70), { sex: 'f', age: 'old', hair: 'bun', outfit: 'granny', mood: 'shock' }],
  [15, prop('spoon', 70), { as: 'ghost', weight: 1, hair: 'curly', hairColour: 'white', mood: 'love' }],
  [
    16,
    prop('flashlight', 70),
    { hair: 'receding', outfit: 'pyjamas', colour: '#9B78F0', wears: ['headband'], mood: 'scared' },
  ],
  [
    17,
    prop('sunglasses', 70),
    { as: 'ghost', hair: 'mohawk', hairColour: 'white', wears: ['sunglasses'], mood: 'shock' },
  ],
  [
    18,
    prop('cucumber', 70),
    { sex: 'f', hair: 'wavy', outfit: 'bathrobe', colour: '#FFD9E6', wears: ['cucumbers'], mood: 'calm' },
  ],
  [19, prop('umbrella', 70), { as: 'ghost', sex: 'f', hair: 'long', hairColour: 'blue', mood: 'cry' }],
  [20, prop('dashing-away', 70), { hair: 'spiky', hairColour: 'blonde', outfit: 'towel', mood: 'shock' }],
  [21, slipper(90, C.pink), { as: 'ghost', age: 'child', hair: 'short', hairColour: 'white', mood: 'cry' }],
  [22, prop('steaming-bowl', 70), { hair: 'fringe', outfit: 'tee', wears: ['glasses'], mood: 'scared' }],
  [23, prop('nose', 70), { as: 'ghost', hair: 'bald', hairColour: 'white', age: 'old', mood: 'happy' }],
  [
    24,
    prop('headphone', 70),
    { sex: 'f', hair: 'bob', hairColour: 'pink', outfit: 'pyjamas', wears: ['headphones'], mood: 'shock' },
  ],
  [25, prop('ballet-shoes', 70), { as: 'ghost', sex: 'f', hair: 'twin', hairColour: 'white', mood: 'laugh' }],
  [
    26,
    prop('candle', 70),
    { age: 'old', hair: 'curly', hairColour: 'white', outfit: 'coat', wears: ['moustache', 'nightcap'], mood: 'doubt' },
  ],
];
/** A shadow in the light that falls out of a door. */
const shadow = (thing: Drawing) =>
  stack(
    fill(ellipse(0, 0, 46, 40), '#F2C98A', { opacity: 0.85 }),
    fit(onSurface(thing, fill('M-200,-200H200V200H-200z', '#2B1F45', { opacity: 0.62 })), 62, 58),
  );
const door = (x: number, y: number) =>
  at(
    stack(
      cel('M-66,84V-52Q-66,-84 0,-84Q66,-84 66,-52V84z', '#4A3A6B', { line: 5 }),
      line('M-44,70V-44M44,70V-44', '#5C4A80', 6),
      cel(ellipse(44, 14, 6), '#C9A24A', { line: 3 }),
    ),
    x,
    y,
  );
const ROWS = [7, 6, 7, 6];
const inn = stack(
  fill('M-660,-620H660V620H-660z', '#241C4A'),
  cel('M-660,-522L-600,-604H600L660,-522z', '#4A4478', { line: 6, inside: line('M-640,-562H640', '#3A3466', 7) }),
  fill('M-620,462H620V620H-620z', '#4A3348'),
  line('M-620,462H620', '#1B1538', 6),
  cel(roundRect(-460, 540, 920, 34, 8), '#8A5A4A', { line: 5 }),
  ROWS.map((count, row) => {
    const y = row * 246 - 372;
    return stack(
      fill(`M-620,${y - 150}H620V${y + 76}H-620z`, row % 2 ? '#37306B' : '#3D3474'),
      fill(`M-620,${y + 68}H620V${y + 92}H-620z`, '#7A5A5A'),
      line(`M-620,${y + 68}H620`, '#1B1538', 6),
      Array.from({ length: count }, (_, i) => door((i - (count - 1) / 2) * 176, y)),
    );
  }),
  prop('spider-web', 110, { x: -560, y: -470 }),
  prop('droplet', 40, { x: 596, y: 140 }),
  prop('bat', 70, { x: 560, y: -470 }),
);

export default pictures('f23441', {
  wall: framed(inn, -630, -608, 1260, 1216),
  light: stack([-330, -110, 110, 330].map((x) => [at(glow(170, '#FFD98A'), x, 0), prop('candle', 84, { x, line: 4 })])),
  // It grows on its way to the next door.
  scream: stack(
    line('M0,0L14,-5L26,6L40,-9L54,10L70,-13L86,14L104,-17L122,17L130,0', '#1B1538', 13),
    line('M0,0L14,-5L26,6L40,-9L54,10L70,-13L86,14L104,-17L122,17L130,0', '#FF6B7A', 6),
  ),
  nobody: nobody('#B9B0E6', '#1B1538'),
  glow: fill(ellipse(0, 0, 78, 84), '#FFD98A', { opacity: 0.55 }),
  8: portrait({ ...LOOKS.ghost, mood: 'scared' }, prop('mirror', 66)),
  ...Object.fromEntries(ALL.map(([id, thing, look]) => [id, portrait(look, thing)])),
  ...Object.fromEntries(ALL.map(([id, thing]) => [`clue${id}`, shadow(thing)])),
  banner: card.rivals(
    '#241C4A',
    { ...LOOKS.ghost, mood: 'shock' },
    { sex: 'f', wears: ['facePack', 'curlers'], mood: 'shock' },
    prop('candle', 100),
  ),
});
