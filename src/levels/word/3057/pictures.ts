/** Before the hire shop: a man in an open car, everything on him with its slip, and the man who wants it back. */
import {
  anchors,
  at,
  C,
  card,
  cel,
  cityBike,
  clothes,
  convertible,
  type Drawing,
  effect,
  ellipse,
  fill,
  gradient,
  guest,
  head,
  INK,
  LOOKS,
  line,
  note,
  onFeet,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  plaque,
  prop,
  rigOf,
  rival,
  rod,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

const slip = (text: string) => stack(line('M0,0L4,44', INK, 5), at(plaque(text, 32, { colour: '#FFF3A8' }), 4, 62));
const leek = stack(
  rod('M-12,30L-26,-40M4,30L8,-48M16,30L34,-34', '#FFFFFF', 13),
  rod('M-26,-40L-44,-92M8,-48L6,-110M34,-34L58,-84', '#4FB05A', 13),
);
const chain = stack(rod('M-34,-16Q-30,44 0,46T34,-16', C.yellow, 10), cel(ellipse(0, 52, 15), C.yellow));
const noodle = line('M0,-4q10,14 -2,26t2,24', '#F2C14E', 7);

const THINGS: readonly [slip: string, thing: Drawing][] = [
  ['押金20', prop('sunglasses', 92)],
  ['六点还', prop('watch', 84)],
  ['镀金3元', chain],
  ['遛1小时', prop('poodle', 96, { flip: true })],
  ['泡面4元', prop('steaming-bowl', 84)],
  ['塑料可退', prop('bouquet', 100)],
  ['限100米', prop('key', 70)],
  ['日租', stack()],
];

/** What he shows is in his hand, and what it costs hangs from it. */
const showing = ([text, thing]: (typeof THINGS)[number], i: number): PersonOptions => ({
  mood: i % 2 ? 'happy' : 'smug',
  armsDo: ['hips', { to: [118, 214] }],
  holds: [undefined, stack(at(thing, 6, -40), slip(text))],
  ...(i === 4 && { bears: { face: at(noodle, 14, 36) } }),
});
const STRIPPED: PersonOptions = { outfit: 'vest', colour: '#FFFFFF' };
const BURNT: PersonOptions = { pose: 'up', mood: 'dizzy', wears: ['soot'], holds: [undefined, undefined] };

const HIRER: PersonOptions = { hair: 'receding', outfit: 'waiter', wears: ['glasses', 'moustache'] };
const grips: PersonOptions = { armsDo: [{ to: [-78, 200] }, { to: [-52, 196] }] };

const street = (floor: number) =>
  stack(
    fill(path`M0,${floor}H1000V1750H0z`, '#C9C3DA'),
    line(path`M0,${floor + 70}H1000`, '#AFA8C6', 6),
    fill(path`M0,${floor + 110}H1000V1750H0z`, '#8A84A6'),
    line(path`M0,${floor}H1000M0,${floor + 110}H1000`, INK, 5),
  );
const shop = stack(
  fill('M0,0H1000V967H0z', '#F7B7A3'),
  cel('M120,420H880V486H120z', '#7A3E8E'),
  at(words('豪车  名表  西装  出租', 42, { colour: '#FFE98A' }), 500, 452),
  cel(roundRect(150, 560, 330, 407, 6), '#FFF6E3'),
  fill(roundRect(164, 574, 302, 393, 4), '#BFE3F2'),
  line('M200,760l90,-130M230,790l120,-170', '#FFFFFF', 9),
  cel(roundRect(520, 560, 330, 300, 6), '#FFF6E3'),
  fill(roundRect(534, 574, 302, 272, 4), '#BFE3F2'),
  line('M560,700l70,-100M600,720l90,-130', '#FFFFFF', 9),
  [0, 1, 2, 3, 4, 5, 6, 7].map((i) =>
    cel(path`M${120 + i * 95},486h95v46q-47,36 -95,0z`, i % 2 ? '#FFF6E3' : '#E8556E'),
  ),
);

/** Somebody on the seat of something: their lap comes to this place. */
const seated = (who: PersonOptions, x: number, y: number, scale = 1) => {
  const [lapX, lapY] = anchors(who).lap;
  return at(person({ shadow: false, ...who }), x - lapX * scale, y + lapY * scale, { scale });
};
/** He sits back to back with her, in what was left to him; that has a slip, too. */
const LEFT: PersonOptions = {
  ...LOOKS.jiaHao,
  outfit: 'pyjamas',
  colour: '#AEBBD6',
  legs: '#AEBBD6',
  wears: ['soot'],
  mood: 'shy',
  side: 'left',
  pose: 'sit',
  armsDo: ['give', 'give'],
  holds: [undefined, leek],
};
const homeward = stack(
  seated(LEFT, -150, -176),
  seated({ ...LOOKS.xuKe, mood: 'laugh', side: 'right', pose: 'ride' }, -40, -214),
  cityBike({ basket: prop('leafy-green', 90) }),
  at(slip('秋裤5毛'), -140, -176),
);
/** The suit has its own seat. */
const returned = stack(
  convertible('back'),
  at(clothes({ ...LOOKS.jiaHao, wears: [] }, 'hanger'), -60, -330, { scale: 0.84 }),
  at(prop('poodle', 120), -230, -210),
  at(person({ ...HIRER, mood: 'happy', side: 'right', pose: 'ride', shadow: false }), 60, -30, { scale: 0.8 }),
  convertible('front'),
);

export default pictures('f3057', {
  bg: ownScreen(shop, street(967)),
  carBack: convertible('back'),
  carFront: convertible('front'),
  sk: rival(
    'jiaHao',
    { look: 1, shadow: false },
    {
      whole: [...THINGS.map(showing), { ...STRIPPED, pose: 'shrug', mood: 'smug' }, { ...STRIPPED, ...BURNT }],
    },
  ),
  sk_1: rival(
    'xuKe',
    { look: -1, ...grips },
    { whole: [{ mood: 'doubt' }, { mood: 'smug' }, { mood: 'love' }, BURNT] },
  ),
  sk_2: rival(
    'zhongLi',
    { pose: 'sit', holds: [prop('bubble-tea', 66), undefined], shadow: false },
    { whole: [{ mood: 'happy' }, BURNT] },
  ),
  bike: at(cityBike({ basket: at(leek, 0, 10, { scale: 0.6 }) }), 0, 0, { flip: true }),
  hirer: guest('租车的', { ...HIRER, mood: 'doubt', shows: note(['欠还'], { width: 110, height: 120 }) }),
  fire: rigOf(onFeet(prop('fire', 300)), { animation: 'breathe' }),
  dian: rigOf(prop('high-voltage', 120), { animation: 'shake' }),
  boom: effect('explosion'),
  home: ownScreen(
    fill('M0,0H1000V1000H0z', gradient(['#FFB27A', '#FFE9B8'])),
    cel(ellipse(250, 560, 62), '#FFF3C4'),
    cel('M-20,760Q300,620 620,650T1020,620V1100H-20z', '#9CC97A'),
    cel('M-20,700Q300,590 620,620T1020,590V640Q800,640 620,670T-20,760z', '#B9B0CE'),
    at(returned, 660, 640, { scale: 0.5, turn: -3 }),
    street(1000),
  ),
  homeward,
  banner: card.whole(
    C.purple,
    head({ ...LOOKS.jiaHao, wears: ['sunglasses'], mood: 'smug' }),
    { x: 136, y: 118, scale: 1.05, turn: -6 },
    [slip('押金20'), 222, 76],
  ),
});
