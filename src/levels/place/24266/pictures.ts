/** Twenty past seven, one mirror, three sisters, and a curtain with flowers. */
import {
  at,
  C,
  card,
  cel,
  dressUp,
  ellipse,
  fill,
  guest,
  head,
  line,
  type PersonOptions,
  pictures,
  place,
  prop,
  put,
  roundRect,
  row,
  scene,
  stack,
  thermos,
  tooling,
  wellingtons,
  words,
} from '../../../../kit/index.ts';

const flowers = (holed: boolean) => {
  const dots = Array.from({ length: 24 }, (_, i) =>
    fill(
      ellipse(-140 + (i % 8) * 40 + (i > 7 && i < 16 ? 20 : 0), -80 + Math.floor(i / 8) * 70, 9),
      i % 2 ? '#FFFFFF' : '#FFE07A',
    ),
  );
  const way = holed ? 'M-160,-110H160V110H100V10H-20V110H-160z' : 'M-160,-110H160V110H-160z';
  return stack(
    cel(way, '#E8557D', { inside: stack(dots, line('M-80,-110V110M0,-110V110M80,-110V110', '#C23A62', 5)) }),
    cel(roundRect(-176, -124, 352, 18, 8), '#8A5A3C'),
  );
};
/** Each a little less than was meant. */
const bad = (look: PersonOptions): PersonOptions => ({ sex: 'f', hair: 'bob', hairColour: 'brown', ...look });
const jagged = stack(
  cel('M-62,-8L-48,-34L-30,-10L-14,-40L4,-6L22,-38L38,-12L62,-30L56,-50Q0,-84 -56,-50z', '#7A4632', { line: 4 }),
);
const badge = (text: string) =>
  stack(cel(roundRect(-26, -13, 52, 26, 5), '#FFFFFF', { line: 3.5 }), at(words(text, 20), 0, 1));
const cards = stack(
  cel(roundRect(-18, -24, 36, 48, 4), '#FFFFFF'),
  at(words('cut', 20), 0, 0),
  line('M0,-24q8,-12 16,-4', '#C9C3D6', 5),
);
const tube = stack(
  line('M-20,70L20,-70', '#3D2436', 32),
  line('M-20,70L20,-70', '#5C8FC4', 23),
  line('M-14,52L14,-52', '#FFFFFF', 4, { dash: '14 12' }),
);
const pads = row([cel(roundRect(-17, -20, 34, 40, 12), C.purple), cel(roundRect(-17, -20, 34, 40, 12), C.purple)], 10);
const scarf_ = cel('M-76,12C-84,-60 -40,-96 0,-96C40,-96 84,-60 76,12L60,44Q58,-22 0,-26T-60,44z', '#E8557D', {
  inside: fill(
    [
      [-40, -50],
      [0, -70],
      [42, -48],
      [-62, -6],
      [62, -4],
      [18, -46],
      [-18, -42],
    ]
      .map(([x = 0, y = 0]) => ellipse(x, y, 8))
      .join(''),
    '#FFFFFF',
  ),
});
const skip = stack(
  line('M-36,-20Q0,70 36,-20', '#3D2436', 9),
  line('M-36,-20Q0,70 36,-20', C.green, 4),
  [-36, 36].map((x) => cel(roundRect(x - 6, -42, 12, 26, 4), C.yellow)),
);

export default pictures('f24266', {
  bg: scene(
    place('bedroom.child', { time: 'dawn', things: 'furniture', without: ['window'] }),
    put(
      cel(roundRect(-130, -100, 260, 190, 8), '#BFE8F8', { inside: line('M0,-110V100M-140,0H140', '#FFFFFF', 9) }),
      500,
      220,
    ),
  ),
  whole: flowers(false),
  holed: flowers(true),
  cutting: tooling('scissors'),
  dad: guest('爸爸', {
    hair: 'short',
    outfit: 'suit',
    mood: 'laugh',
    wears: [],
    holds: [undefined, prop('scissors', 40)],
  }),
  ...dressUp('nv1', '小妹', bad({ age: 'toddler', hair: 'twin', outfit: 'kid', mood: 'happy' }), {
    1: ['cap', '#FFD23F'],
    2: ['backpack', C.red],
    3: ['leftHand', thermos(44, { kind: 'cup' })],
    4: ['feet', at(wellingtons(54), 0, -8)],
    5: ['chest', at(badge('三妹'), 0, 12)],
    fringe: ['hair', at(jagged, 0, 44)],
  }),
  ...dressUp('nv2', '二妹', bad({ age: 'teen', hair: 'tail', outfit: 'vest', mood: 'calm' }), {
    7: { outfit: 'school' },
    8: ['feet', row([prop('running-shoe', 46), prop('running-shoe', 46)], 4)],
    9: ['hair', prop('glowing-star', 34, { x: 58, y: 42 })],
    10: ['leftHand', cards],
    11: ['feet', at(pads, 0, -58)],
    12: ['rightHand', prop('lunch-box', 52)],
    13: ['pocket', prop('key', 34)],
    fringe: ['hair', at(jagged, 0, 44)],
  }),
  ...dressUp(
    'nv3',
    '大姐',
    { ...bad({ hair: 'long', outfit: 'vest', mood: 'cry' }), beams: 'shy' },
    {
      14: { outfit: 'dress', colour: '#8FB8E8' },
      15: ['feet', row([prop('flat-shoe', 44), prop('flat-shoe', 44)], 4)],
      17: ['chest', at(prop('rosette', 34), 22, 0)],
      18: ['rightHand', stack(line(ellipse(0, 0, 16, 12), '#3D2436', 10), line(ellipse(0, 0, 16, 12), C.pink, 5))],
      19: ['leftHand', prop('lipstick', 46)],
      20: ['hair', at(scarf_, 0, 56)],
      fringe: ['hair', at(jagged, 0, 44)],
    },
    { 20: ['hair', at(jagged, 0, 44)] },
  ),
  6: skip,
  16: tube,
  21: prop('scissors', 84),
  banner: card.whole(
    '#8FC8E8',
    stack(head({ sex: 'f', hair: 'long', hairColour: 'brown', mood: 'cry' }), at(jagged, 0, -28)),
    { scale: 1.25, y: 106 },
    [prop('scissors', 80), 262, 60, { turn: -20 }],
  ),
});
