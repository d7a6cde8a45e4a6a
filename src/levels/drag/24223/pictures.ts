/** The funfair ten minutes before it closes: some things have to go back, and father has to move. */
import {
  at,
  bigWheel,
  bin,
  C,
  card,
  cel,
  centred,
  changing,
  crowd,
  type Drawing,
  ellipse,
  fill,
  guest,
  head,
  headOf,
  INK,
  line,
  type PersonOptions,
  person,
  phone,
  pictures,
  place,
  polygon,
  prop,
  puddle,
  put,
  roundRect,
  scene,
  stack,
  turningClock,
  words,
} from '../../../../kit/index.ts';

const girl: PersonOptions = { sex: 'f', age: 'child', hair: 'twin', outfit: 'dress', colour: '#FFB52E' };
const tiger = (mood: 'cry' | 'laugh' | 'calm', ...marks: NonNullable<PersonOptions['wears']>[number][]) =>
  at(
    centred(head({ age: 'child', hair: 'fringe', skin: marks.length > 1 ? '#F5A04A' : 'light', mood, wears: marks })),
    0,
    0,
    { scale: 0.52 },
  );
const cone = (balls: number) =>
  stack(
    cel(polygon([-22, 0], [22, 0], [0, 62]), '#E9B060', { inside: line('M-14,4L8,34M14,4L-8,34', '#B97F3A', 3) }),
    [
      [-16, -12, C.pink],
      [16, -12, '#BFF0C8'],
      [0, -40, '#FFE9A0'],
    ]
      .slice(0, balls)
      .map(([x, y, colour]) => cel(ellipse(Number(x), Number(y), 22, 20), String(colour))),
    balls > 2 && prop('cherries', 24, { y: -66, line: 2.5 }),
  );
const paperCrown = (flat: boolean) =>
  flat
    ? stack(
        cel('M-50,10L-34,-8L-14,4L6,-10L24,4L50,-4L44,18H-44z', '#E0B43A'),
        prop('footprints', 40, { y: 0, turn: 60, line: 0 }),
      )
    : cel(polygon([-46, 30], [-52, -28], [-24, 0], [0, -44], [24, 0], [52, -28], [46, 30]), '#FFCB3D', {
        inside: fill([ellipse(0, 12, 7), ellipse(-26, 16, 5), ellipse(26, 16, 5)].join(''), C.red),
      });
const theatre = (content: Drawing, shut = false) =>
  stack(
    cel(roundRect(-92, -40, 184, 60, 6), '#8E6BD6'),
    cel(roundRect(-84, -150, 168, 114, 4), '#FFF0C8'),
    content,
    shut
      ? cel(roundRect(-84, -150, 168, 114, 4), '#D8404F', {
          inside: line('M-56,-150V-36M-28,-150V-36M0,-150V-36M28,-150V-36M56,-150V-36', '#A82F3E', 5),
        })
      : [cel('M-84,-150H-40Q-50,-90 -84,-60z', '#D8404F'), cel('M84,-150H40Q50,-90 84,-60z', '#D8404F')],
    cel(polygon([-100, -150], [0, -184], [100, -150]), C.yellow),
  );
const queue = (from: number, count: number, extra?: Drawing) =>
  stack(
    Array.from({ length: count }, (_, i) =>
      at(person({ ...crowd(9, 5)[i + from], shadow: false }), i * 40, 0, { scale: 0.36 }),
    ),
    extra,
  );
const stick = (r: number, colour = '#FF9FD0') =>
  stack(
    line('M0,0V70', INK, 11),
    line('M0,0V70', '#F3E3C8', 5),
    r > 0 &&
      cel(
        `M0,${-r * 1.9}C${r},${-r * 2} ${r * 1.5},${-r} ${r},${-r * 0.4}C${r * 0.9},${r * 0.4} ${-r * 0.9},${r * 0.4} ${-r},${-r * 0.4}C${-r * 1.5},${-r} ${-r},${-r * 2} 0,${-r * 1.9}z`,
        colour,
      ),
  );
const ruler = (kid: Drawing) =>
  stack(
    cel(roundRect(32, -190, 26, 190, 5), '#FFF6E3', {
      inside: line('M32,-30h12M32,-60h16M32,-90h12M32,-150h12', INK, 4),
    }),
    line('M-30,-120H58', C.red, 7),
    kid,
  );
const thePicture = at(
  stack(
    [-24, 0, 24].map((x, i) =>
      at(centred(headOf({ sex: i ? 'f' : 'm', age: i === 1 ? 'child' : 'adult', mood: 'laugh' })), x, i === 1 ? 8 : 0, {
        scale: 0.22,
      }),
    ),
  ),
  0,
  0,
);
const dad: PersonOptions = { hair: 'short', outfit: 'checked', colour: '#5FA86A' };
const mum: PersonOptions = { sex: 'f', hair: 'bob', outfit: 'coat', colour: '#8E6BD6' };
const bro: PersonOptions = { age: 'teen', hair: 'spiky', outfit: 'hoodie', colour: '#3FA8E0' };

export default pictures('f24223', {
  bg: scene(
    place('fair.funfair', { size: 'full', time: 'evening', things: 'none' }),
    put(bigWheel({ size: 380 }), 690, 960),
  ),
  banner: card.plain(
    '#E8705A',
    [head({ ...girl, mood: 'angry' }), 74, 114, { scale: 0.8 }],
    [turningClock('old', 84), 196, 62],
    [turningClock('new', 84), 258, 126],
  ),
  girl: guest('小姑娘', { ...girl, pose: 'cheer', mood: 'doubt' }),
  old: turningClock('old'),
  new: turningClock('new'),
  ...changing({
    1: [
      stack(puddle(110, '#FFC3D6'), cone(0)),
      stack(cone(0), prop('ant', 30, { x: 34, y: 40, line: 2 }), prop('ant', 26, { x: -32, y: 50, line: 2 })),
      cone(3),
    ],
    2: [
      tiger('cry', 'whiskers', 'mud'),
      stack(tiger('cry'), prop('soap', 40, { x: 44, y: 30, line: 3 })),
      tiger('laugh', 'whiskers', ['headband', '#F08A2E']),
    ],
    3: [paperCrown(true), stack(bin({ width: 70 }), at(paperCrown(true), 0, -84, { scale: 0.7 })), paperCrown(false)],
    4: [
      guest('哥哥', { ...bro, pose: 'cover', mood: 'scared' }),
      guest('哥哥', { ...bro, pose: 'hold', mood: 'smug', holds: [undefined, prop('megaphone', 90)] }),
      guest('哥哥', { ...bro, armsDo: [undefined, 'give'], mood: 'happy' }),
    ],
    5: [
      theatre(stack(), true),
      theatre(prop('spider-web', 90, { y: -96 })),
      theatre(stack(prop('dragon-face', 60, { x: -34, y: -76 }), prop('princess', 60, { x: 34, y: -74 }))),
    ],
    6: [
      guest('妈妈', { ...mum, mood: 'sleep', pose: 'slump' }),
      guest('妈妈', { ...mum, mood: 'sleep', pose: 'stand', wears: [['blanket', '#7CC7E8']] }),
      guest('妈妈', { ...mum, mood: 'happy', pose: 'hold', holds: [undefined, prop('camera', 100)] }),
    ],
    7: [
      guest('爸爸', { ...dad, pose: 'hold', mood: 'calm', holds: [undefined, at(phone([], { height: 84 }), 0, -20)] }),
      stack(
        at(person({ ...dad, pose: 'cheer', mood: 'laugh', shadow: false }), 0, -70),
        prop('carousel-horse', 250, { y: -120 }),
      ),
      guest('爸爸', { ...dad, outfit: 'pyjamas', pose: 'think', mood: 'sleep' }),
    ],
    8: [
      queue(0, 4),
      stack(
        prop('admission-tickets', 90, { y: -90 }),
        cel(polygon([-40, -40], [40, -40], [54, 0], [-54, 0]), C.green),
        prop('check-mark-button', 44, { x: 34, y: -26, line: 3 }),
      ),
      queue(0, 6),
    ],
    9: [stick(20), at(stick(70), 0, 0, { scale: 0.84 }), prop('bowl-with-spoon', 70)],
    10: [
      ruler(at(person({ ...girl, mood: 'sad', shadow: false }), -2, 0, { scale: 0.38 })),
      ruler(at(person({ ...girl, mood: 'laugh', pose: 'cheer', shadow: false }), -2, 0, { scale: 0.48 })),
      ruler(at(person({ age: 'baby', mood: 'happy', pose: 'floor', shadow: false }), -2, 0, { scale: 0.5 })),
    ],
    11: [
      stack(cel(roundRect(-46, -50, 92, 100, 5), '#FFFFFF'), fill(roundRect(-36, -40, 72, 66, 2), '#4A4763')),
      stack(
        cel(roundRect(-64, -54, 128, 108, 8), C.yellow),
        fill(roundRect(-50, -40, 100, 80, 3), '#CFF3FF'),
        thePicture,
      ),
      stack(cel(roundRect(-44, -20, 88, 50, 6), '#C9D3E2'), at(words('无', 30), 0, 6)),
    ],
  }),
});
