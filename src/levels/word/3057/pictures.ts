/** Before the hire shop: a man in an open car, everything on him gives him away, and the man who wants it back. */
import {
  anchors,
  at,
  C,
  card,
  cel,
  cityBike,
  clipTo,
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
  stillCat,
  words,
} from '../../../../kit/index.ts';

const slip = (text: string) => stack(line('M0,0L4,44', INK, 5), at(plaque(text, 32, { colour: '#FFF3A8' }), 4, 62));
const leek = stack(
  rod('M-12,30L-26,-40M4,30L8,-48M16,30L34,-34', '#FFFFFF', 13),
  rod('M-26,-40L-44,-92M8,-48L6,-110M34,-34L58,-84', '#4FB05A', 13),
);
/** The medal is a coin of the kind that has to be eaten before it melts. */
const chain = stack(
  rod(ellipse(-4, 34, 34, 46), C.yellow, 10),
  at(
    stack(
      cel('M-36,52Q-36,18 0,18T36,52Q38,84 26,84T16,76Q12,112 0,112T-12,80Q-14,92 -22,92T-36,52z', '#7A4632', {
        inside: line('M-20,60V72', '#B0764E', 7),
      }),
      cel('M-36,52Q-36,18 0,18T36,52L24,46L14,58L2,46L-10,60L-22,48z', C.yellow),
    ),
    -4,
    62,
    { scale: 0.9 },
  ),
);
/** From the bow of the sunglasses to the man who lends them, as banks do it with their pens. */
const cord = stack(
  rod('M42,-2C112,-8 30,70 80,116', '#7A3E8E', 8, { line: 4 }),
  cel(ellipse(82, 120, 12), '#FFE98A', { line: 4 }),
);
const clamp = stack(
  [-38, 38].map((turn) => at(cel(roundRect(-62, -12, 124, 24, 8), C.yellow), 0, 0, { turn })),
  cel(ellipse(0, 0, 27), C.red),
  at(words('锁', 32, { colour: '#FFFFFF' }), 0, 0),
);
/** Whoever wore it this morning is still missed. */
const groom = stack(
  cel('M-17,8H17V84L0,74L-17,84z', C.red),
  at(words('新', 25, { colour: '#FFE98A' }), 0, 30),
  at(words('郎', 25, { colour: '#FFE98A' }), 0, 57),
  [0, 72, 144, 216, 288].map((turn) => at(cel(ellipse(0, -12, 11), '#E0263F', { line: 3.5 }), 0, 0, { turn })),
  cel(ellipse(0, 0, 8), C.yellow, { line: 3 }),
);
const noodle = line('M0,-4q10,14 -2,26t2,24', '#F2C14E', 7);
/** Over his tie. */
const noodles = [-16, 0, 16].map((x, i) =>
  at(rod('M0,-26q12,12 0,24t0,24t0,20', '#FFD75E', 8, { line: 3 }), x, i % 2 ? 8 : 0),
);

const THINGS: readonly [slip: string, thing: Drawing][] = [
  ['', stack(cord, prop('sunglasses', 92))],
  ['六点还', prop('watch', 84)],
  // This one melts.
  ['', chain],
  // It has eyes for somebody else.
  ['', stack(prop('poodle', 116, { x: 12, y: 36, flip: true }), prop('red-heart', 40, { x: 84, y: 6 }))],
  // This one he has eaten; it hangs over his tie.
  ['', prop('fork-and-knife', 84)],
  // Her bicycle has none.
  ['', stack()],
  // The wheel has something to say to this one.
  ['', prop('key', 84)],
  // Whom the suit was made for is written on it.
  ['', stack()],
];

/** What he shows is in his hand, and gives him away. */
const showing = ([text, thing]: (typeof THINGS)[number], i: number): PersonOptions => ({
  mood: i % 2 ? 'happy' : 'smug',
  armsDo: ['hips', i === 5 ? 'point' : { to: [118, 214] }],
  holds: [undefined, i === 5 ? undefined : stack(at(thing, 6, -40), text && slip(text))],
  ...(i === 7 && { bears: { pocket: at(groom, 4, 4, { turn: 4, scale: 0.9 }) } }),
  ...(i === 4 && { bears: { face: at(noodle, 12, 34, { scale: 1.5 }), chest: stack(noodles) } }),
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

type XY = readonly [x: number, y: number];
/** Somebody on the seat of something: their lap comes to this place; hands and feet are counted as the thing is drawn. */
const seated = (
  who: PersonOptions,
  [x, y]: XY,
  { hands = [], feet = [] }: { hands?: readonly XY[]; feet?: readonly XY[] } = {},
) => {
  const [lapX, lapY] = anchors(who).lap;
  const own = ([px, py]: XY) => ({ to: [px - x + lapX, y + lapY - py] as const });
  const [oneHand, otherHand] = hands.map(own);
  const [oneFoot, otherFoot] = feet.map(own);
  const reaching = {
    ...(oneHand && { armsDo: [oneHand, otherHand] }),
    ...(oneFoot && { legsDo: [oneFoot, otherFoot] }),
  };
  return at(person({ shadow: false, ...who, ...reaching } as PersonOptions), x - lapX, y + lapY);
};
/** He sits back to back with her, in what was left to him; that has a slip, too. */
const LEFT: PersonOptions = {
  ...LOOKS.jiaHao,
  outfit: 'pyjamas',
  colour: '#AEBBD6',
  legs: '#AEBBD6',
  mood: 'shy',
  side: 'left',
  pose: 'sit',
  armsDo: ['give', 'give'],
  holds: [undefined, leek],
};
const homeward = stack(
  cityBike({ basket: prop('leafy-green', 90) }),
  seated(LEFT, [-132, -176]),
  seated({ ...LOOKS.xuKe, mood: 'laugh', side: 'right', pose: 'ride' }, [-80, -206], {
    hands: [
      [92, -240],
      [78, -238],
    ],
    feet: [
      [-26, -96],
      [12, -26],
    ],
  }),
  at(slip('秋裤5毛'), -234, -262),
);
/** The suit has its own seat. */
const returned = stack(
  convertible('back'),
  at(clothes({ ...LOOKS.jiaHao, wears: [] }, 'hanger'), -60, -330, { scale: 0.84 }),
  at(prop('poodle', 120), -230, -210),
  at(person({ ...HIRER, mood: 'happy', side: 'right', pose: 'ride', shadow: false }), 60, -30, { scale: 0.8 }),
  convertible('front'),
);

/** All that he owes for, down to the street and on. */
const OWED = ['墨镜', '手表', '链子', '狗', '车', '西装'];
const LENGTHS = 8;
/** It runs out from under his hands: with each hit another line of it. */
const bill = (length: number) => {
  const t = 0.22 + (0.78 * length) / LENGTHS;
  const y = 1010 + 300 * t - 20 * t * t;
  const left = 456 - 52 * t - 78 * t * t;
  const right = 544 + 8 * t + 88 * t * t;
  const roll = 18 + 10 * t;
  return stack(
    at(stillCat('sit', { mood: 'doubt' }), 706, 1322, { scale: 0.8 }),
    clipTo(paper(y - roll), path`M0,800H1000V${y}H0z`),
    cel(path`M${left - 4},${y - roll}H${right + 4}V${y + roll}H${left - 4}z`, '#FFFDF2', {
      shade: '#D9CFB0',
      shift: [0, -9],
    }),
    cel(ellipse(right + 4, y, roll * 0.5, roll), '#F3EBD2'),
    cel(ellipse(left - 4, y, roll * 0.42, roll), '#FFFDF2'),
  );
};
/** What is written on it as far down as that: no line is cut through. */
const paper = (end: number) =>
  stack(
    cel('M456,860H544V1010Q548,1160 640,1290H326Q430,1160 456,1010z', '#FFFDF2', { shade: '#E6DFC8', shift: [-4, 0] }),
    line('M456,1006H544', '#D9CFB0', 4),
    fill('M459,852H541V874H459z', '#FFFDF2'),
    OWED.map((thing, i) => {
      const size = 20 + i * 6;
      const y = 1026 + i * 28 + i * i * 3.4;
      return y + size / 2 < end && at(words(`${thing}  欠`, size, { colour: i % 2 ? '#D6455A' : INK }), 500 - i * 2, y);
    }),
  );

export default pictures('f3057', {
  ...Object.fromEntries(Array.from({ length: LENGTHS + 1 }, (_, i) => [`bill${i}`, bill(i)])),
  bg: ownScreen(shop, street(967)),
  carBack: convertible('back'),
  carFront: stack(convertible('front'), at(clamp, 202, -52)),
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
