/** A food stall under its awning at eight: five watches, one crooked table. */
import {
  at,
  C,
  card,
  cel,
  clock,
  ellipse,
  fill,
  frozen,
  line,
  live,
  type PersonOptions,
  pairOf,
  phone,
  pictures,
  place,
  prop,
  repaired,
  roundRect,
  scene,
  springOnion,
  stack,
  tapeRoll,
  torch,
} from '../../../../kit/index.ts';

const bosses: readonly PersonOptions[] = [
  { hair: 'crew', outfit: 'suit', colour: '#5A7A9E', mood: 'doubt' },
  { hair: 'curly', outfit: 'suit', colour: '#7A5A8E', mood: 'scared' },
  { age: 'old', hair: 'receding', outfit: 'suit', colour: '#8E3F4A', weight: 0.7, mood: 'talk' },
  {
    age: 'old',
    hair: 'crew',
    hairColour: 'white',
    outfit: 'suit',
    colour: '#4F8A6A',
    wears: ['glasses'],
    mood: 'doubt',
  },
];
const table = stack(
  cel('M-366,-10Q-366,-66 0,-66Q366,-66 366,-10Q366,46 0,46Q-366,46 -366,-10z', '#E8B87A', {
    inside: line('M-300,-10Q0,-44 300,-10', '#C98A4E', 5),
  }),
);
const cloth = cel('M-160,0H160L150,96Q100,70 60,96T-40,96T-150,92z', '#E8505F', {
  inside: line('M-150,24H150', '#FFD66B', 8),
});
const heaterPic = (on: boolean) =>
  stack(
    cel(roundRect(-64, -40, 128, 86, 10), '#5A4668'),
    line('M-40,-18H40M-40,2H40M-40,22H40', on ? '#FF6F3D' : '#8A8099', 10),
  );
const noodles = (full: boolean) =>
  stack(
    cel('M-50,-10H50Q42,36 0,36Q-42,36 -50,-10z', '#FFFFFF', { inside: line('M-44,6H44', '#3F6FC8', 6) }),
    fill(ellipse(0, -12, 46, 11), '#F2D08A'),
    full && [prop('cut-of-meat', 38, { x: 14, y: -20, line: 3.5 }), springOnion(50)],
  );
const leg = (broken: boolean) =>
  broken
    ? stack(cel('M-11,-40H11L6,0L14,10L-8,6L-12,16z', '#8A5230'), cel('M-6,26L10,18L20,70H0z', '#8A5230'))
    : stack(cel(roundRect(-11, -40, 22, 112, 4), '#8A5230'), cel(roundRect(-17, 0, 34, 18, 6), '#C9CEDF'));
const ac = (on: boolean) =>
  stack(
    cel(roundRect(-100, -36, 200, 72, 12), '#FFFFFF'),
    line('M-80,16H80', '#B9C0D8', 7),
    cel(ellipse(76, -12, 8), on ? '#5CC94C' : '#FF5C6A', { line: 3 }),
    on && line('M-50,46q10,14 0,28t0,26M0,46q10,14 0,28t0,26M50,46q10,14 0,28t0,26', '#8FD8F2', 8),
  );

/** One of them in a hurry, and after his rescue. */
const content = (who: string, i: number, first: PersonOptions, then: PersonOptions) =>
  repaired(who, bosses[i] ?? {}, { whole: [first, then] });

export default pictures('f24288', {
  bg: scene(place('stalls.food', { size: 'full', time: 'night', signs: ['大排档'] })),
  b1: content('不吃葱的', 0, {}, { pose: 'eat', mood: 'happy' }),
  b2: content('怕冷的', 1, { pose: 'cover' }, { mood: 'shy', pose: 'hold' }),
  b3: repaired(
    '致辞的',
    bosses[2] ?? {},
    {},
    { tape: ['mouth', false, cel(roundRect(-40, -14, 80, 28, 4), '#E8C48A')] },
  ),
  b4: content('看表的', 3, { holds: [undefined, prop('watch', 54)], armsDo: [undefined, 'phone'] }, { mood: 'laugh' }),
  hao: pairOf('boss', { mood: 'scared', pose: 'hold' }, { mood: 'laugh', pose: 'hips' }),
  nuo: live('chengNuo', { as: 'waiter', wears: ['moustache'], mood: 'scared' }),
  table,
  cloth,
  heat: heaterPic(false),
  heat2: heaterPic(true),
  bowl: noodles(true),
  bowl2: noodles(false),
  leg: leg(true),
  leg2: leg(false),
  shiver: line('M-78,-60q-10,12 0,24t0,24M78,-60q10,12 0,24t0,24', '#8FD0F2', 8),
  chopsticks: prop('chopsticks', 96),
  welder: at(torch(), 0, 0, { scale: 1.1 }),
  cabinet: stack(
    cel(roundRect(-62, -60, 124, 120, 8), '#8FA6D8'),
    cel(roundRect(-50, -48, 100, 44, 5), '#B9C8EC'),
    cel(roundRect(-14, -32, 28, 10, 5), C.yellow, { line: 3 }),
  ),
  cabinet2: stack(
    cel(roundRect(-62, -60, 124, 120, 8), '#8FA6D8'),
    fill(roundRect(-50, -48, 100, 34, 4), '#2F3F5F'),
    cel(roundRect(-54, -14, 108, 46, 5), '#B9C8EC'),
  ),
  tape: tapeRoll(70),
  ac: ac(false),
  ac2: ac(true),
  fish: stack(
    cel(ellipse(0, 24, 62, 18), '#FFFFFF'),
    prop('fish', 96, { turn: -14 }),
    line('M-56,-26q-8,-12 0,-24M56,-26q8,-12 0,-24', '#3D2436', 5),
  ),
  frozenFish: frozen(prop('fish', 80)),
  phones: stack(
    [-2, -1, 0, 1, 2].map((i) => at(phone(['没人找'], { height: 150 }), i * 92, Math.abs(i) * 14, { turn: i * 7 })),
  ),
  banner: card.around('#F2A65A', [clock({}), 151, 92], ['#5A7A9E', '#7A5A8E', '#8E3F4A', '#4F8A6A', '#3F5183']),
});
