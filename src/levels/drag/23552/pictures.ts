/** The tofu workshop at midnight, and ten who are glad of the work. */
import {
  at,
  bust,
  card,
  cat,
  cel,
  changing,
  countryStove,
  crock,
  type Drawing,
  dyed,
  ellipse,
  fill,
  glow,
  groundShadow,
  guest,
  head,
  INK,
  ingot,
  ladle,
  line,
  live,
  onFeet,
  type PersonOptions,
  person,
  pictures,
  place,
  prop,
  put,
  scene,
  shelf,
  skeleton,
  stack,
  steamers,
  steaming,
  tofu,
  upright,
  WOOD,
} from '../../../../kit/index.ts';

const mill = stack(
  groundShadow(230, 24),
  cel('M-104,-70H104L84,0H-84z', '#9AA1BE'),
  cel(ellipse(0, -72, 112, 30), '#B9BFD8'),
  cel('M-78,-128V-84Q0,-54 78,-84V-128z', '#C9CEE4', {
    inside: line('M-50,-106v34M-16,-98v36M20,-98v36M54,-106v34', '#A2A8C6', 5),
  }),
  cel(ellipse(0, -128, 78, 20), '#E0E4F4'),
  cel(ellipse(20, -130, 16, 6), '#4A4763', { line: 3 }),
  line('M-60,-110L-190,-122', INK, 20),
  line('M-60,-110L-190,-122', WOOD.rail, 10),
  fill('M84,-50q24,20 18,52h-16z', '#FFFDF2'),
);
const jiangshi: PersonOptions = { as: 'courtier', skin: '#B9D8C0', colour: '#3F5FA8' };
const kid: PersonOptions = { age: 'child', skin: '#DDE3FA', hair: 'topknot', mood: 'happy' };
const jar = (who: Drawing, ...more: Drawing[]) => stack(who, crock(124), more);
const skin = (x: number, y: number) => at(cel('M-20,0h40l4,76q-24,14 -48,0z', '#FFEFC4', { line: 3 }), x, y);
const lamp = (size: number) => stack(glow(size, '#FFD98A'), prop('red-paper-lantern', size));

const kitchen = (time: 'night' | 'day') =>
  scene(
    place('countryHall.warm', {
      size: 'full',
      time,
      without: ['table', 'bed', 'lamp', 'stool', 'stove'],
      wall: '#C9B8A0',
    }),
    put(onFeet(countryStove({})), 790, 985),
    put(shelf([], { width: 240 }), 250, 560),
  );

export default pictures('f23552', {
  bg: kitchen('night'),
  day: kitchen('day'),
  token: ingot(72),
  wages: stack(
    Array.from({ length: 6 }, (_, i) =>
      at(
        stack(
          line('M-8,-26q-8,-12 0,-24M10,-26q-8,-12 0,-24', '#FFFFFF', 5),
          cel('M-36,-16H36Q32,24 0,24Q-32,24 -36,-16z', '#FFFFFF', { inside: line('M-36,0H36', '#7FB7E8', 6) }),
          fill(ellipse(0, -15, 30, 7), '#FFF3D6'),
        ),
        i * 96 - 270,
        8,
      ),
    ),
  ),
  banner: card.whole(
    card.ground('night', '#3B3F8F'),
    head({ animal: 'ox', mood: 'happy' }),
    { x: 96, y: 104, scale: 1.15 },
    [steaming(prop('bowl-with-spoon', 96)), 224, 122],
    [prop('ghost', 70), 262, 46],
  ),
  mill: mill,
  ma: guest('老板娘', { sex: 'f', hair: 'bun', outfit: 'apron', colour: '#E86A8C', mood: 'happy', pose: 'hips' }),
  ...changing({
    1: [
      guest('牛头', { animal: 'ox', outfit: 'armour', mood: 'sleep', pose: 'floor' }),
      guest('牛头', { animal: 'ox', outfit: 'armour', mood: 'happy', pose: 'give', look: 1 }),
    ],
    2: [
      prop('ghost', 106),
      stack(
        [-30, 26].map((x) => at(tofu(58), x, -26)),
        cel('M-66,-40Q-30,-14 0,-22Q30,-14 66,-40Q76,46 0,52Q-76,46 -66,-40z', '#FFFFFF'),
        fill([ellipse(-16, 2, 6, 9), ellipse(16, 2, 6, 9)].join(''), INK),
        cel(ellipse(0, 24, 9, 6), '#FF86AE', { line: 3 }),
      ),
    ],
    3: [
      stack(
        prop('bone', 74, { x: -24, y: 18, turn: 20 }),
        prop('bone', 74, { x: 26, y: 20, turn: -40 }),
        prop('skull', 70, { y: -24 }),
        prop('bone', 60, { x: 0, y: 34 }),
      ),
      stack(
        at(skeleton(), 0, 0, { scale: 0.74 }),
        line('M-84,-150H84', INK, 13),
        line('M-84,-150H84', WOOD.rail, 6),
        skin(-58, -148),
        skin(58, -148),
      ),
    ],
    4: [
      stack(
        at(person({ ...jiangshi, pose: 'give', armsDo: ['give', 'give'], mood: 'doubt', shadow: false }), 0, -30, {
          scale: 0.56,
        }),
        line('M-30,-6q30,10 60,0M-22,6q22,8 44,0', '#8FA0C8', 5),
      ),
      stack(
        at(person({ ...jiangshi, pose: 'hold', mood: 'laugh', shadow: false }), 0, 0, { scale: 0.56 }),
        line('M0,-120V-10', INK, 17),
        line('M0,-120V-10', WOOD.rail, 9),
        cel('M-44,-34H44L32,12H-32z', '#C98A4E'),
        fill(ellipse(0, -34, 36, 9), '#FFF3C4'),
      ),
    ],
    5: [
      dyed(prop('fire', 84), '#6FE0F2'),
      stack(
        at(steamers({ width: 110, count: 2 }), 0, -40),
        prop('fire', 70, { y: 8 }),
        prop('fire', 46, { x: -38, y: 20 }),
        prop('fire', 46, { x: 38, y: 20 }),
      ),
    ],
    6: [
      cat('sit', { coat: '#4A4468', mood: 'smug', who: '黑猫' }),
      cat('reach', { coat: '#4A4468', who: '黑猫', wears: [['headband', '#FFFFFF']], holds: at(ladle(80), 8, -10) }),
    ],
    7: [
      jar(at(bust({ ...kid, mood: 'scared' }, 10), 0, -52, { scale: 0.56 })),
      jar(
        at(bust({ ...kid, wears: [['showerCap', '#FF86AE']] }, 40), 0, -60, { scale: 0.6 }),
        ...[-40, -14, 14, 40].map((x) => prop('beans', 36, { x, y: -60, line: 3 })),
      ),
    ],
    8: [
      at(prop('bat', 110), 0, 0, { turn: 180 }),
      stack(at(prop('bat', 110), 0, -66, { turn: 180 }), at(lamp(76), 0, 26)),
    ],
    9: [
      stack(
        at(upright('horse-face', { outfit: 'armour', pose: 'shrug' }), 0, 0, { scale: 0.56 }),
        prop('red-question-mark', 54, { x: -66, y: -190 }),
      ),
      stack(
        at(upright('horse-face', { outfit: 'delivery', pose: 'hold' }), 0, 0, { scale: 0.56 }),
        [0, 1].map((i) => at(tofu(74), 0, -56 - i * 40)),
      ),
    ],
    10: [
      live('ghost', { mood: 'scared', pose: 'eyes' }),
      live('ghost', {
        mood: 'happy',
        pose: 'wave',
        holds: [undefined, stack(glow(130, '#FFD98A'), prop('diya-lamp', 90))],
      }),
    ],
  }),
});
