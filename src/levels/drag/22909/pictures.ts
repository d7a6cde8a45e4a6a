/** A turntable on a red cloth, seen from above; fourteen chopstick rests tell who likes what. */
import {
  at,
  C,
  card,
  cel,
  centred,
  type Drawing,
  ellipse,
  fill,
  fit,
  framed,
  headOf,
  LOOKS,
  line,
  pictures,
  portrait,
  prop,
  roundRect,
  stack,
  standIn,
  tofu,
  words,
} from '../../../../kit/index.ts';

const plate = (food: Drawing, rim: string = '#3F6FC8') =>
  framed(
    stack(cel(ellipse(0, 0, 60), '#FFFFFF', { shade: '#DCD6E6' }), line(ellipse(0, 0, 50), rim, 4), fit(food, 84, 84)),
    -63,
    -71,
    126,
    142,
  );
const slices = (colour: string, inside: string, count = 5) =>
  stack(
    Array.from({ length: count }, (_, i) =>
      cel(ellipse(Math.cos(i * 2.4) * (i ? 26 : 0), Math.sin(i * 2.4) * (i ? 26 : 0), 17), colour, {
        line: 4,
        inside: fill(ellipse(Math.cos(i * 2.4) * (i ? 26 : 0), Math.sin(i * 2.4) * (i ? 26 : 0), 9), inside),
      }),
    ),
  );
const RESTS = [
  'cat',
  'lion',
  'lotion-bottle',
  'flamingo',
  'baby',
  'chicken',
  'lotus',
  'dog',
  'face-vomiting',
  'chipmunk',
  'rabbit',
  'spider',
  'turtle',
  'monkey',
];
const rests = RESTS.map((name, i) => {
  const way = ((i * (360 / 14) - 90) * Math.PI) / 180;
  const thing =
    i === 2
      ? at(centred(headOf({ sex: 'f', wears: ['facePack', 'cucumbers', ['headband', '#FF86AE']] })), 0, 0, {
          scale: 0.48,
        })
      : i === 8
        ? at(centred(headOf({ mood: 'sick' })), 0, 0, { scale: 0.48 })
        : prop(name, 60, { line: 4 });
  return at(
    stack(cel(ellipse(0, 20, 34, 12), '#FFF6E3', { line: 3.5 }), thing),
    Math.cos(way) * 326,
    -6 + Math.sin(way) * 308,
  );
});

/** What the till printed at nine: everybody has paid for somebody else. */
const ROWS = ['一桌　二桌付', '二桌　三桌付', '三桌　您付的'];
const settled = stack(
  cel(roundRect(-300, -206, 600, 412, 26), '#D2433F', { line: 7 }),
  at(portrait({ ...LOOKS.yanLi, mood: 'shock', look: 1 }), -198, 70, { scale: 1.55 }),
  at(portrait({ ...LOOKS.heManyi, mood: 'shock', look: -1 }), 198, 70, { scale: 1.55 }),
  cel('M-112,-236H112V172l-22,-18 -22,18 -23,-18 -22,18 -23,-18 -22,18 -23,-18 -22,18 -23,-18 -22,18z', '#FFFFFF'),
  at(words('结账单', 38), 0, -196),
  ROWS.map((row, i) => at(words(row, 29), 0, -132 + i * 52)),
  line('M-92,22H92', '#B9AFC6', 5, { dash: '12 9' }),
  at(words('您这桌', 34), 0, 58),
  at(words('没结', 54, { colour: '#E0304A' }), 0, 112),
);

export default pictures('f22909', {
  settled,
  ...Object.fromEntries(
    [C.teal, C.red, C.purple].map((colour, i) => [
      `reach${i}`,
      stack(
        cel(roundRect(26, -12, 26, 9, 4.5), '#F9CFA8', { line: 3.5 }),
        cel(roundRect(28, 2, 24, 9, 4.5), '#F9CFA8', { line: 3.5 }),
        cel(ellipse(24, 0, 16), '#F9CFA8', { line: 4 }),
        cel(roundRect(-54, -15, 68, 30, 7), colour, { line: 4 }),
      ),
    ]),
  ),
  bill: prop('receipt', 66),
  wall: framed(
    stack(
      fill('M-500,-400H500V400H-500z', '#D2433F'),
      line(
        Array.from({ length: 15 }, (_, i) => `M${i * 80 - 560},-400V400M-500,${i * 80 - 560}H500`).join(''),
        '#E2625A',
        10,
      ),
      cel(ellipse(0, -6, 292, 282), '#F7E3BD', { shade: '#E5C78F', shift: [0, -12] }),
      line(ellipse(0, -6, 154, 146), '#E5C78F', 5),
      rests,
    ),
    -500,
    -400,
    1000,
    800,
  ),
  frame: stack(
    line(ellipse(0, 0, 44), '#B98A5A', 4, { dash: '10 8' }),
    fill(ellipse(0, 0, 42), '#FFFFFF', { opacity: 0.5 }),
  ),
  51: standIn(prop('teapot', 110)),
  1: plate(prop('fish', 90)),
  2: plate(
    stack(
      [
        [-22, -14],
        [22, -14],
        [0, 20],
      ].map(([x = 0, y = 0]) => cel(ellipse(x, y, 23), '#A8603A', { line: 4 })),
    ),
  ),
  3: plate(slices('#4E9A3E', '#D9F0B8'), '#E0453A'),
  4: plate(prop('fried-shrimp', 90)),
  5: plate(tofu(80)),
  6: plate(prop('ear-of-corn', 90), '#E0A23A'),
  7: plate(slices('#E8C08A', '#FFF6E3', 6), '#E36AA0'),
  8: plate(prop('meat-on-bone', 90)),
  9: plate(prop('cucumber', 90), '#2E8B57'),
  10: plate(prop('peanuts', 90), '#E0453A'),
  11: plate(prop('leafy-green', 90)),
  12: plate(stack(line('M-40,-36L34,30M-30,38L40,-30M-44,4H44', '#F2B33D', 4), prop('red-apple', 62)), '#E0A23A'),
  13: plate(prop('longevity-noodles', 90), '#E0453A'),
  14: plate(stack(prop('watermelon', 62, { x: -16, y: 10 }), prop('grapes', 54, { x: 24, y: -12 })), '#9B78F0'),
  banner: card.rivals(
    '#D2433F',
    { ...LOOKS.yanLi, mood: 'happy' },
    { ...LOOKS.heManyi, mood: 'happy' },
    prop('receipt', 110),
  ),
});
