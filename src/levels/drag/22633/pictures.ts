/** A street of stalls before breakfast: one banknote and eleven debts in a ring. */
import {
  at,
  banknote,
  buns,
  C,
  card,
  cel,
  type Drawing,
  ellipse,
  fill,
  fit,
  LOOKS,
  line,
  nobody,
  pictures,
  place,
  portrait,
  prop,
  roundRect,
  scene,
  stack,
  tofu,
  wig,
  words,
} from '../../../../kit/index.ts';

const owes = (thing: Drawing) =>
  at(
    stack(
      cel(roundRect(-33, -33, 66, 66, 5), '#FFF6E3', { line: 4 }),
      fill(roundRect(-12, -41, 24, 14, 3), '#F2B33D', { opacity: 0.9 }),
      fit(thing, 50, 50),
    ),
    0,
    0,
    { turn: -6 },
  );
const loop = (() => {
  const [x, y, foot] = [276, 262, 238];
  const way = roundRect(-x, -y, 2 * x, y + foot, 60);
  const head = (dx: number, dy: number, turn: number) =>
    at(cel('M-17,-20L20,0L-17,20z', C.yellow, { line: 4 }), dx, dy, { turn });
  return stack(
    line(way, '#3D2436', 27),
    line(way, C.yellow, 18),
    head(-180, -y, 0),
    head(0, -y, 0),
    head(180, -y, 0),
    head(x, -174, 90),
    head(x, 12, 90),
    head(x, 174, 90),
    head(180, foot, 180),
    head(0, foot, 180),
    head(-180, foot, 180),
    head(-x, 174, -90),
    head(-x, 12, -90),
    head(-x, -174, -90),
  );
})();
const grindstone = stack(
  cel(ellipse(0, 0, 32), '#A9A3B8'),
  cel(ellipse(0, 0, 8), '#7A4632', { line: 3 }),
  prop('scissors', 44, { x: 22, y: -24 }),
);
const sack = cel('M-26,-34Q0,-20 26,-34C18,-18 46,20 32,38H-32C-46,20 -18,-18 -26,-34z', '#C9A06A');

export default pictures('f22633', {
  wall: scene(place('oldStreet', { size: 'full', time: 'dawn', weather: 'fog', without: ['bench'] })),
  ring: stack(
    loop,
    at(banknote('10', { width: 250, colour: '#7FB2E0' }), 0, -30, { turn: -7 }),
    at(words('欠 · 还 · 欠 · 还', 26, { colour: '#FFFFFF', line: 6 }), 0, 78),
  ),
  nobody: nobody('#FFFFFF'),
  21: portrait({ ...LOOKS.landlady, mood: 'wink' }),
  tenner: fit(banknote('10'), 74, 50),
  1: portrait(
    { as: 'cook', sex: 'f', hair: 'bun', mood: 'laugh' },
    stack(
      cel(roundRect(-38, -16, 76, 34, 8), '#E0B070', { inside: line('M-38,2h76', '#A8703F', 4) }),
      line('M-14,-24q-8,-8 0,-16M10,-24q-8,-8 0,-16', '#FFFFFF', 6),
    ),
  ),
  2: portrait({ hair: 'crew', outfit: 'apron', colour: '#F7F5FF', weight: 0.8, mood: 'calm' }, prop('beans', 70)),
  3: portrait(
    { age: 'old', hair: 'bald', outfit: 'vest', wears: ['glasses', 'moustache'], mood: 'doubt' },
    prop('hammer', 70),
  ),
  4: portrait(
    { sex: 'f', hair: 'twin', hairColour: 'chestnut', outfit: 'dungarees', wears: ['strawHat'], mood: 'happy' },
    prop('watering-can', 60),
  ),
  5: portrait(
    { hair: 'spiky', outfit: 'hoodie', colour: '#9B78F0', wears: ['headphones'], mood: 'smug' },
    prop('locked', 64),
  ),
  6: portrait({ hair: 'mohawk', hairColour: 'pink', outfit: 'waiter', mood: 'wink' }, prop('hair-pick', 64)),
  7: portrait(
    { age: 'old', hair: 'crew', skin: 'tan', outfit: 'tang', colour: '#7A8FB5', wears: ['goatee'], mood: 'calm' },
    grindstone,
  ),
  8: portrait(
    { sex: 'f', hair: 'curly', outfit: 'apron', colour: '#5CC94C', wears: [['towel', '#FFCB3D']], mood: 'talk' },
    prop('balance-scale', 70),
  ),
  9: portrait({ sex: 'f', hair: 'bob', outfit: 'flowered', wears: ['glasses'], mood: 'shy' }, prop('thread', 64)),
  10: portrait(
    { skin: 'tan', outfit: 'raincoat', wears: [['beanie', '#3F6FC8'], 'beard'], mood: 'laugh' },
    prop('net-with-handle', 70),
  ),
  11: portrait(
    {
      sex: 'f',
      age: 'old',
      hair: 'bob',
      outfit: 'coat',
      colour: '#8E6FB5',
      wears: [['scarf', '#FF9A3D']],
      mood: 'smug',
    },
    sack,
  ),
  clue1: owes(buns(1, 50)),
  clue2: owes(tofu(60)),
  clue3: owes(prop('mans-shoe', 60)),
  clue4: owes(prop('tulip', 60)),
  clue5: owes(prop('key', 60)),
  clue6: owes(wig(60)),
  clue7: owes(prop('kitchen-knife', 60)),
  clue8: owes(prop('red-apple', 60)),
  clue9: owes(prop('dress', 60)),
  clue10: owes(prop('fish', 60)),
  clue11: owes(prop('newspaper', 60)),
  banner: card.sign(
    '#3F7FA8',
    ['欠 还', '欠 还'],
    [banknote('10', { width: 150, colour: '#E0A0B0' }), 151, 92, { turn: -9 }],
  ),
});
