/** A family hotel cut open like a doll's house: twelve rooms, and one family in uniform. */
import {
  at,
  C,
  card,
  cel,
  coin,
  type Drawing,
  ellipse,
  featherDuster,
  fill,
  framed,
  ladle,
  line,
  nobody,
  pictures,
  portrait,
  prop,
  puddle,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

const ROOMS: readonly (readonly [colour: string, thing: Drawing])[] = [
  ['#CFEFD9', stack(prop('door', 110), prop('seedling', 44, { y: -16 }))],
  ['#FFD9E6', prop('bed', 108)],
  ['#FFE3A8', stack(prop('seat', 104), prop('crown', 42, { y: -58 }))],
  ['#CFE6FA', stack(cel(roundRect(-52, 0, 104, 50, 5), '#C98A54'), prop('bellhop-bell', 62, { y: -26 }))],
  ['#E5DAFF', stack(cel(roundRect(-52, 0, 104, 50, 5), '#9A7BC0'), prop('abacus', 72, { y: -30 }))],
  ['#D5DCEB', stack(cel(roundRect(-46, 4, 92, 46, 5), '#7A8FB5'), prop('police-car-light', 64, { y: -24 }))],
  [
    '#FFE0C2',
    stack(
      cel(roundRect(-50, 0, 100, 50, 5), '#B9AFC6', { inside: line('M-30,24h60', '#6B6480', 5) }),
      prop('pot-of-food', 78, { y: -30 }),
    ),
  ],
  [
    '#D3F0EE',
    stack(
      cel(roundRect(-52, 4, 104, 46, 8), '#FFFFFF'),
      [0, 1, 2, 3].map((i) => cel(ellipse(-4 + (i % 2) * 8, -2 - i * 14, 36, 10), '#FFF6E3', { line: 3.5 })),
      prop('bubbles', 44, { x: 34, y: 2 }),
    ),
  ],
  ['#EAF5C8', prop('shopping-cart', 104)],
  [
    '#F5D3CF',
    stack(
      cel(roundRect(-44, -66, 88, 116, 6), '#D9503F', { inside: line('M0,-66V60', '#9E3228', 5) }),
      cel(ellipse(-12, -4, 5), C.yellow, { line: 3 }),
      cel(ellipse(12, -4, 5), C.yellow, { line: 3 }),
    ),
  ],
  ['#DCEBF7', stack(prop('tap', 90), puddle(90))],
  ['#E3E3EC', prop('minibus', 108)],
];
const room = (colour: string, thing: Drawing, i: number) => {
  const [x, y] = [((i % 3) - 1) * 244, (Math.floor(i / 3) - 1.5) * 172 + 20];
  return at(
    stack(
      cel(roundRect(-118, -82, 236, 164, 3), colour, { line: 5 }),
      fill(roundRect(-115, 54, 230, 26, 0), '#B98560'),
      line('M-116,54H116', '#7A4632', 4),
      line('M0,-82V-66', '#3D2436', 4),
      cel('M-18,-54Q0,-76 18,-54z', C.yellow, { line: 3.5 }),
      at(thing, 58, 66 - thing.y - thing.height),
    ),
    x,
    y - 20,
  );
};
const house = framed(
  stack(
    fill('M-520,-420H520V420H-520z', '#8A6FA8'),
    line('M-520,-344H520M-520,344H520', '#5A4472', 12),
    ROOMS.map(([colour, thing], i) => room(colour, thing, i)),
  ),
  -520,
  -420,
  1040,
  840,
);

/** Nobody is at this post yet. */
const dark = fill(roundRect(-116, -80, 232, 160, 3), '#2A2056', { opacity: 0.42 });

export default pictures('f22269', {
  wall: house,
  ...Object.fromEntries(Array.from({ length: 11 }, (_, i) => [`clue${i + 1}`, dark])),
  nobody: nobody('#FFFFFF', '#6B4A66'),
  16: portrait(
    { hair: 'short', outfit: 'suit', colour: '#2F4B9B', wears: ['glasses'], mood: 'smug' },
    prop('briefcase', 60),
  ),
  1: portrait({ sex: 'f', hair: 'tail', outfit: 'doorman', colour: '#E0453A', mood: 'happy' }, prop('old-key', 70)),
  2: portrait({ as: 'cook', weight: 0.8, mood: 'laugh', wears: ['moustache'] }, ladle(90)),
  3: portrait({ hair: 'crew', skin: 'tan', outfit: 'worker', wears: ['soot'], mood: 'doubt' }, prop('wrench', 70)),
  4: portrait(
    { sex: 'f', hair: 'bob', outfit: 'suit', colour: '#9B78F0', wears: ['glasses'], mood: 'calm' },
    coin('', 60),
  ),
  5: portrait({ as: 'guard', mood: 'scared' }, prop('flashlight', 70)),
  6: portrait(
    { as: 'doorman', age: 'old', hairColour: 'white', wears: ['moustache'], mood: 'calm' },
    prop('luggage', 70),
  ),
  7: portrait({ as: 'conductor', mood: 'wink' }, prop('wheel', 66)),
  8: portrait({ hair: 'fringe', outfit: 'checked', colour: '#5CC94C', mood: 'laugh' }, prop('leafy-green', 74)),
  9: portrait({ sex: 'f', hair: 'bun', hairColour: 'chestnut', outfit: 'cleaner', mood: 'happy' }, featherDuster(90)),
  10: portrait(
    { sex: 'f', age: 'old', hair: 'bun', outfit: 'apron', colour: '#35BDB2', mood: 'smug' },
    prop('sponge', 66),
  ),
  11: portrait(
    {
      sex: 'f',
      age: 'old',
      hair: 'curly',
      hairColour: 'white',
      outfit: 'school',
      wears: ['glasses', ['lanyard', '#E0453A']],
      mood: 'shy',
    },
    prop('seedling', 60),
  ),
  trainee: stack(
    cel(roundRect(-170, -210, 340, 420, 26), '#FFF6E3', { inside: fill('M-170,-210H170V-128H-170z', '#E0453A') }),
    cel(roundRect(-34, -196, 68, 16, 8), '#3D2436', { line: 2 }),
    at(words('实习生', 46, { colour: '#FFFFFF', line: 7 }), 0, -152),
    at(
      portrait({
        sex: 'f',
        age: 'old',
        hair: 'curly',
        hairColour: 'white',
        outfit: 'school',
        wears: ['glasses'],
        mood: 'wink',
      }),
      0,
      -6,
      { scale: 1.7 },
    ),
    at(words('小周', 52), 0, 160),
  ),
  banner: card.row(
    '#F2C14E',
    at(portrait({ as: 'guard', mood: 'calm' }), 0, 0),
    at(
      portrait({
        sex: 'f',
        age: 'old',
        hair: 'curly',
        hairColour: 'white',
        outfit: 'school',
        wears: ['glasses', ['lanyard', '#E0453A']],
        mood: 'wink',
      }),
      0,
      0,
    ),
    { place: 2, count: 3, y: 104 },
  ),
});
