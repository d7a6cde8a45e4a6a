/** A green train at night in September: one leaves, four only came to the platform. */
import {
  at,
  card,
  cel,
  centred,
  ellipse,
  fill,
  hand,
  headOf,
  line,
  pictures,
  prop,
  repaired,
  roundRect,
  stack,
  underWay,
  words,
} from '../../../../kit/index.ts';

const palm = stack(at(hand('open', { size: 2.5 }), -70, 0), cel(roundRect(-190, -58, 104, 116, 16), '#4FB3F0'));
const hair = line(
  'M-50,0Q-92,-12 -86,-44M-34,-26Q-56,-66 -30,-84M30,-28Q50,-74 26,-92M50,0Q96,-18 84,-52',
  '#7A4632',
  10,
);
const open = stack(
  cel('M-44,-50L-12,-56L-18,66H-58z', '#5A7A9E', { line: 4 }),
  cel('M44,-50L12,-56L18,66H58z', '#5A7A9E', { line: 4 }),
);
const specs = prop('sunglasses', 74);
const bundle2 = stack(
  cel('M-62,40Q-78,-10 -34,-22H34Q78,-10 62,40Q0,58 -62,40z', '#E8404F', {
    inside: fill([-30, 6, 38].map((x, i) => ellipse(x, i % 2 ? 26 : 10, 6)).join(''), '#FFE08A'),
  }),
  cel('M-14,-20Q-44,-56 -10,-50L0,-34L10,-50Q44,-56 14,-20z', '#E8404F'),
);
const tickets = stack(
  [-2, -1, 0, 1, 2].map((i) =>
    at(
      stack(
        cel(roundRect(-44, -150, 88, 150, 8), '#CFE8F7'),
        at(words('火车票', 22), 0, -122),
        line('M-30,-96H30M-30,-76H30M-30,-56H10', '#5A7A9E', 5),
      ),
      i * 8,
      0,
      { turn: i * 19 },
    ),
  ),
);

export default pictures('f22523', {
  ...underWay('bg', 'trainCar.train', { size: 'full', time: 'night', things: 'none' }),
  little: repaired(
    '小弟',
    { age: 'child', hair: 'tuft', outfit: 'kid', colour: '#5CC94C', mood: 'happy' },
    {},
    { flower: ['rightHand', prop('bouquet', 62, { y: -20 }), false] },
  ),
  big: repaired(
    '大弟',
    { age: 'teen', hair: 'spiky', outfit: 'tee', colour: '#4FB3F0', mood: 'smug' },
    { rightArm: ['wave'] },
    {
      eyes: ['eyes', false, prop('sunglasses', 96)],
    },
  ),
  sit: repaired('姐姐', { sex: 'f', hair: 'tail', outfit: 'shirt', colour: '#FF9AB8', mood: 'sad', pose: 'sit' }, {}),
  sis: repaired(
    '姐姐',
    { sex: 'f', hair: 'tail', outfit: 'shirt', colour: '#FF9AB8', mood: 'happy' },
    { head: ['cry'] },
  ),
  mum: repaired(
    '妈妈',
    { sex: 'f', hair: 'wavy', hairColour: 'brown', outfit: 'checked', colour: '#E8A04F', mood: 'smug' },
    { head: ['left'], leftLeg: ['run'] },
    {
      mess: ['hair', at(hair, 0, -4, { scale: 0.72 }), false],
      flower: ['rightHand', false, prop('bouquet', 70, { y: -20 })],
    },
  ),
  dad: repaired(
    '爸爸',
    { hair: 'crew', outfit: 'shirt', colour: '#F2F0F7', wears: ['moustache'], mood: 'smug' },
    { whole: [{ face: { eyes: 'wide', mouth: 'wavy', brow: -20, signs: ['tears'] }, pose: 'cover' }, {}] },
    { coat: ['chest', open, false] },
  ),
  palm,
  specs,
  bouquet: prop('bouquet', 72),
  bundle: bundle2,
  pill: stack(prop('candy', 72)),
  rack: stack(
    cel(roundRect(-360, -12, 720, 22, 6), '#8A9AB8'),
    prop('luggage', 120, { x: -230, y: -74 }),
    prop('backpack', 110, { x: -90, y: -70 }),
    prop('package', 110, { x: 60, y: -66 }),
    prop('luggage', 110, { x: 220, y: -70, flip: true }),
  ),
  tickets,
  banner: card.plain(
    card.ground('plain', '#3F7A62'),
    card.ground('plain', '#3F7A62'),
    [cel(roundRect(-120, -70, 240, 132, 18), '#FFE9BC'), 151, 92],
    [centred(headOf({ hair: 'crew', wears: ['moustache'], mood: 'cry' })), 151, 96, { scale: 0.92 }],
    [prop('sweat-droplets', 56), 40, 50, {}],
    [prop('sweat-droplets', 56), 262, 50, { flip: true }],
  ),
});
