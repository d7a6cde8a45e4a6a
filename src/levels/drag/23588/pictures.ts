/** The house from the street: grandmother above, the grocer below, and a rope between them. */
import {
  at,
  atWindow,
  C,
  card,
  cel,
  centred,
  type Drawing,
  ellipse,
  fill,
  frontWindow,
  guest,
  halfHidden,
  LOOKS,
  line,
  live,
  type Mood,
  note,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  prop,
  rod,
  roundRect,
  sill,
  springOnion,
  stack,
  steaming,
  WOOD,
  washingLine,
  words,
} from '../../../../kit/index.ts';

const mitt = cel('M-30,44V-20Q-30,-48 0,-48Q30,-48 30,-20V-6Q44,-22 52,-8Q56,8 30,24V44z', C.red, {
  inside: stack(
    fill('M-40,26H60V50H-40z', '#FFFFFF'),
    fill(ellipse(-10, -20, 6) + ellipse(12, -28, 6) + ellipse(4, 0, 6), '#FFC0C8'),
  ),
});
const goods = {
  10: prop('onion', 88),
  11: prop('candle', 92),
  12: centred(mitt),
  13: prop('roasted-sweet-potato', 86),
  14: prop('mirror', 84),
  15: prop('tangerine', 86),
  16: stack(prop('thread', 70, { x: -12 }), prop('sewing-needle', 50, { x: 18, y: 10 })),
  17: prop('chopsticks', 88),
  18: prop('garlic', 86),
  19: prop('light-bulb', 88),
  20: prop('boxing-glove', 86),
  21: prop('candy', 86),
  22: prop('scissors', 86),
  23: prop('spoon', 84),
  24: prop('soap', 84),
  25: prop('lemon', 84),
  26: prop('salt', 86),
  27: prop('glasses', 76),
};
/** Places are counted from the middle of the picture, y down. */
const brick = (x: number, y: number) => fill(roundRect(x, y, 44, 14, 3), '#E7AF86');
const PANE = { width: 134, height: 136 };
const closed = (x: number, y: number, curtain: string) =>
  at(stack(frontWindow({ ...PANE, curtain }), sill({ width: 174 })), x, y);
const house = stack(
  fill('M0,0H1000V1750H0z', '#F2C49B'),
  [70, 250, 410, 610, 820, 900].map((x, i) => [560, 745, 890, 1010].map((y, k) => brick(x + k * 26, y + i * 9))),
  fill('M0,740H1000V756H0z', '#D99B72'),
  closed(560, 726, '#FFB3C4'),
  closed(770, 726, '#9ED8C4'),
  closed(770, 924, '#C9B5F2'),
  at(note(['油漆', '未干'], { width: 92, height: 92 }), 404, 664, { turn: -5 }),
  // The wind takes the washing, and half of what she says.
  at(washingLine(150, ['#7CC7E8', C.yellow]), 330, 806, { turn: -16 }),
  line('M340,776q30,-16 52,0t46,-4M430,744q24,-12 40,0', '#FFFFFF', 6),
);
const stall = stack(
  cel(roundRect(112, 1012, 776, 400, 10), '#B5713F'),
  [0, 1].map((row) =>
    stack(
      fill(path`M122,${1026 + row * 108}h756v86h-756z`, row ? '#F3D3A5' : '#E8C08C'),
      cel(roundRect(106, 1108 + row * 108, 788, 20, 6), WOOD.rail),
    ),
  ),
);

const KEEPER: PersonOptions = { hair: 'receding', wears: ['moustache'], outfit: 'apron', colour: C.green };
/** A window that has opened, and somebody in it who shows what she means. */
const neighbour = (look: PersonOptions, sillThings: Drawing[] = []) => atWindow(look, { ...PANE, sill: sillThings });
const burnt = (mood: Mood) => neighbour({ sex: 'f', hair: 'bob', mood }, [prop('pot-of-food', 60)]);
const torn = (mood: Mood) =>
  stack(
    neighbour({ hair: 'crew', outfit: 'vest', mood }),
    prop('jeans', 96, { y: 50 }),
    cel(ellipse(-16, 46, 10), '#FFFFFF', { line: 4 }),
  );
const back = cel('M-112,-34H112V10H-112z', '#8A5528');
const front = stack(
  cel('M-112,-30H112L92,66Q0,84 -92,66z', '#C98A4E', {
    inside: line(
      'M-130,-6H130M-130,18H130M-130,42H130M-70,-40L-56,90M-24,-40L-20,90M24,-40L20,90M70,-40L56,90',
      '#A0642E',
      6,
    ),
  }),
  cel(roundRect(-122, -46, 244, 24, 11), '#E0A25E'),
);
const rope = (length: number) => {
  const way = path`M0,${-length}V0L-104,96M0,0L104,96`;
  return rod(way, '#E3C48A', 5);
};
/** What came down on the rope, and what every floor has put in. */
const meal = stack(
  at(springOnion(), 84, -40, { turn: 18, scale: 1.1 }),
  prop('egg', 62, { x: -82, y: -58 }),
  steaming(prop('steaming-bowl', 138, { y: -92 })),
);

export default pictures('f23588', {
  bg: ownScreen(house),
  window: atWindow({}, { width: 150, height: 150, part: 'back' }),
  granny: halfHidden(live('grandma', { pose: 'stand', look: 1 }), 180),
  sill: atWindow(LOOKS.grandma, { width: 150, height: 150, part: 'front' }),
  floor: stack(cel(roundRect(-36, -18, 72, 36, 6), C.blue), words('5楼', 24, { colour: '#FFFFFF' })),
  keeper: halfHidden(
    guest('老板', { ...KEEPER, mood: 'doubt', look: -1, armsDo: [{ to: [-150, 262] }, { to: [66, 306] }] }),
    120,
  ),
  fed: halfHidden(
    guest('老板', {
      ...KEEPER,
      mood: 'love',
      look: -1,
      armsDo: [{ to: [-150, 262] }, 'up'],
      holds: [undefined, prop('chopsticks', 90)],
    }),
    120,
  ),
  burnt: burnt('cry'),
  smeared: neighbour({ ...LOOKS.boss, mood: 'doubt', wears: ['cream'] }),
  torn: torn('shock'),
  // There is enough for all who have looked out.
  burntHappy: burnt('laugh'),
  smearedHappy: neighbour({ ...LOOKS.boss, mood: 'smug', look: -1 }),
  tornHappy: torn('wink'),
  rope: rope(290),
  stall: at(stall, -500, -875),
  back,
  meal,
  basket: front,
  again: stack(cel(ellipse(0, 0, 40), C.yellow), prop('ear', 52)),
  ...goods,
  banner: card.plain(
    '#F2C49B',
    [person({ ...KEEPER, mood: 'doubt', look: 1, armsDo: [{ to: [-66, 306] }, 'hips'] }), 88, 300, { scale: 0.66 }],
    [stack(at(rope(290), 0, -82), front), 226, 96, { scale: 0.6 }],
  ),
});
