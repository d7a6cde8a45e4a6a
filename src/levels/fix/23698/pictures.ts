/** Before a delivery van in the afternoon: seven neighbours in a line, and nobody answers. */
import {
  at,
  C,
  card,
  cel,
  creature,
  ellipse,
  guest,
  line,
  live,
  type PersonOptions,
  path,
  person,
  phone,
  pictures,
  place,
  prop,
  put,
  repaired,
  roundRect,
  scene,
  stack,
  toilet,
  words,
} from '../../../../kit/index.ts';

const tagPaper = stack(
  cel(roundRect(-96, -230, 192, 460, 12), '#FFFDF4'),
  line('M-70,-196H70', '#B9B0C6', 7),
  cel(roundRect(-70, -222, 140, 18, 4), '#3D2436', { line: 2 }),
  line(Array.from({ length: 14 }, (_, i) => path`M${-64 + i * 10},182v30`).join(''), '#3D2436', 5),
);
const glyph = (text: string) => words(text, 100);
const whole = (text: string) =>
  stack(
    [...text].map((letter, i) =>
      at(words(letter, text.length > 4 ? 62 : 100), 0, (i - (text.length - 1) / 2) * (text.length > 4 ? 62 : 108)),
    ),
  );
const neighbours: readonly PersonOptions[] = [
  { hair: 'short', outfit: 'checked', colour: '#5CB86A', mood: 'doubt' },
  { sex: 'f', hair: 'twin', outfit: 'skirt', colour: '#FF9AB8', mood: 'shy' },
  { hair: 'crew', outfit: 'vest', strong: true, mood: 'calm' },
  { sex: 'f', hair: 'bun', outfit: 'dress', colour: '#8E6BD6', mood: 'doubt' },
  { hair: 'spiky', outfit: 'tee', colour: '#FFCB3D', mood: 'scared', pose: 'hold' },
  { age: 'child', hair: 'crew', outfit: 'kid', mood: 'smug' },
];
const cubicle = stack(
  cel(roundRect(-70, -130, 140, 260, 8), '#4FA8C9'),
  at(words('厕', 52, { colour: '#FFFFFF', line: 4 }), 0, -50),
  cel(ellipse(46, 10, 8), C.yellow, { line: 3 }),
);
const open = stack(cel(roundRect(-70, -130, 140, 260, 8), '#2F4F66'));
const book = stack(
  cel(roundRect(-64, -84, 128, 168, 8), '#E8505A'),
  at(words('怎样输棋', 27, { colour: '#FFFFFF' }), 0, -30),
  at(words('不被发现', 27, { colour: '#FFFFFF' }), 0, 8),
  prop('chess-pawn', 44, { y: 54, line: 3 }),
);

export default pictures('f23698', {
  bg: scene(place('gate', { size: 'full', things: 'none' }), put(prop('delivery-truck', 330), 790, 870)),
  ma: live('rider', { mood: 'laugh', pose: 'scold' }),
  ...Object.fromEntries(
    neighbours.map((look, i) => [
      `n${i + 1}`,
      creature(['章安', '吴小美', '山岩', '何星', '着急的', '犇'][i] ?? '', person(look)),
    ]),
  ),
  n7: repaired(
    '下棋的',
    { age: 'old', hair: 'receding', outfit: 'tang', colour: '#7A6A5A', mood: 'scared' },
    {},
    { phone: ['belly', phone([], { height: 66 }), false] },
  ),
  wife: guest('妻子', { sex: 'f', age: 'old', hair: 'curly', outfit: 'flowered', mood: 'doubt', pose: 'crossed' }),
  parcel: prop('package', 104),
  tag: tagPaper,
  ...Object.fromEntries([...'立早安口天小羊大山石何日生'].map((letter, i) => [`g${i}`, glyph(letter)])),
  a1: whole('章安'),
  a2: whole('吴小美'),
  a3: whole('山岩'),
  a4: whole('何星'),
  a5: whole('急件'),
  a6: whole('犇'),
  a7: whole('别让媳妇看见'),
  cubicle,
  open,
  toilet: toilet({ width: 96 }),
  dictionary: stack(
    cel(roundRect(-46, -56, 92, 112, 6), '#3F6FC8'),
    at(words('字典', 32, { colour: '#FFE08A' }), 0, -6),
  ),
  book,
  banner: card.sign('#9B78F0', ['小 羊', '大？'], [prop('package', 74), 262, 140]),
});
