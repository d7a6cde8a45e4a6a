/** Eleven at night in the hotel's kitchen: uniforms off, one pot of noodles, and another order of things. */
import {
  at,
  C,
  card,
  cel,
  coin,
  type Drawing,
  ellipse,
  fill,
  fit,
  framed,
  light,
  line,
  nobody,
  type PersonOptions,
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
  rest: portrait({ ...GRANNY, mood: 'laugh' }, prop('chopsticks', 60)),
  sponge: prop('sponge', 60),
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
