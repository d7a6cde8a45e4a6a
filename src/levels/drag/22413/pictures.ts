/** New Year's Eve in a village hall: the family scroll, on which age counts for nothing. */
import {
  at,
  card,
  cel,
  type Drawing,
  elderChair,
  ellipse,
  fill,
  framed,
  head,
  LOOKS,
  line,
  nobody,
  type PersonOptions,
  person,
  pictures,
  place,
  portrait,
  prop,
  roundRect,
  scene,
  silhouette,
  stack,
} from '../../../../kit/index.ts';

const hall = scene(place('countryHall.honour', { size: 'full', festive: true, weather: 'snow', things: 'none' }));
const [W, H] = [706, 1090];
const scroll = stack(
  cel(roundRect(-W / 2, -H / 2, W, H, 10), '#C8342F', { line: 6 }),
  line(roundRect(-W / 2 + 16, -H / 2 + 16, W - 32, H - 32, 6), '#F2C14E', 5),
  line('M0,-420V300M-226,-420V380M226,-420V380M-226,-320H226M-226,-114H226M-226,92H226M-226,298H226', '#F2C14E', 7, {
    opacity: 0.6,
  }),
  [-1, 1].map((end) => cel(roundRect(-W / 2 - 22, end * (H / 2 + 8) - 17, W + 44, 34, 16), '#7A4632', { line: 5 })),
);
const frame = stack(
  cel(roundRect(-72, -80, 144, 160, 10), '#F7E3BD', { line: 5 }),
  line(roundRect(-62, -70, 124, 140, 6), '#E0453A', 3),
  at(silhouette(nobody(), '#E3C894'), 0, 6, { scale: 0.86 }),
);
const card1 = (look: PersonOptions, thing?: Drawing) => {
  const one = portrait(look, thing);
  return framed(stack(fill(roundRect(-61, -69, 122, 138, 6), '#FFE9C4'), one), one.x, one.y, one.width, one.height);
};

export default pictures('f22413', {
  wall: framed(stack(hall, scroll), -500, -620, 1000, 1240),
  frame,
  red: prop('red-envelope', 52, { turn: -12 }),
  42: card1({ ...LOOKS.xuKe, mood: 'shock' }),
  1: card1({ age: 'toddler', hair: 'tuft', outfit: 'tang', colour: '#E0453A', mood: 'smug' }, prop('cookie', 50)),
  2: card1({ sex: 'f', age: 'child', hair: 'twin', outfit: 'qipao', mood: 'smug' }),
  3: card1({ age: 'baby', hair: 'tuft', outfit: 'onesie', colour: '#9FD0F0', mood: 'sleep' }, prop('baby-bottle', 60)),
  4: card1(
    { age: 'child', hair: 'crew', outfit: 'school', wears: ['backpack', 'glasses'], mood: 'doubt' },
    prop('memo', 54),
  ),
  5: card1({ age: 'child', hair: 'fringe', outfit: 'suit', wears: [['bowTie', '#E0453A']], mood: 'calm' }),
  6: card1(
    { sex: 'f', age: 'toddler', hair: 'twin', outfit: 'dress', colour: '#FFCB3D', mood: 'laugh' },
    prop('dashing-away', 50),
  ),
  7: card1({ age: 'teen', hair: 'spiky', outfit: 'sport', mood: 'wink' }, prop('basketball', 60)),
  8: card1({ ...LOOKS.rider, colour: '#FFCB3D', wears: [['cap', '#FFCB3D']], mood: 'happy' }, prop('package', 58)),
  9: card1(
    { sex: 'f', hair: 'long', hairColour: 'brown', outfit: 'hoodie', colour: '#FF86AE', mood: 'shy' },
    prop('bubble-tea', 62),
  ),
  10: card1({ sex: 'f', hair: 'wavy', hairColour: 'blue', outfit: 'flowered', wears: ['sunglasses'], mood: 'smug' }),
  11: card1(
    { age: 'old', hair: 'receding', outfit: 'coat', wears: ['glasses'], mood: 'happy' },
    prop('white-cane', 64),
  ),
  12: card1(
    { age: 'old', hair: 'bald', outfit: 'tang', colour: '#4B5FA8', wears: ['longBeard'], mood: 'laugh' },
    prop('candy', 50),
  ),
  13: card1(
    { hair: 'topknot', strong: true, outfit: 'robe', wears: [['headband', '#F2C14E']], mood: 'angry' },
    prop('dragon', 66),
  ),
  gift: stack(
    cel(ellipse(0, 0, 214), '#FFE9C4', { line: 8 }),
    at(portrait({ age: 'toddler', hair: 'tuft', outfit: 'tang', colour: '#E0453A', mood: 'smug' }), -66, 26, {
      scale: 1.7,
    }),
    prop('cookie', 96, { x: 104, y: -34, turn: 14 }),
    cel(roundRect(48, -24, 116, 146, 10), '#E0453A', { inside: fill('M40,-30H170L106,34z', '#C8342F') }),
    cel(ellipse(106, 30, 17), '#F2C14E', { line: 4 }),
  ),
  banner: card.plain(
    card.ground('rays', '#C8342F'),
    [elderChair(), 151, 196, { scale: 0.98 }],
    [
      person({
        age: 'toddler',
        hair: 'tuft',
        outfit: 'tang',
        colour: '#F2C14E',
        mood: 'smug',
        pose: 'sit',
        wears: ['moustache'],
        shadow: false,
      }),
      151,
      170,
      { scale: 0.72 },
    ],
    [head({ hair: 'long', hairColour: 'brown', sex: 'f', turns: 'away' }), 34, 150, { scale: 0.56, turn: 16 }],
    [head({ hair: 'short', turns: 'away' }), 268, 150, { scale: 0.56, turn: -16 }],
  ),
});
