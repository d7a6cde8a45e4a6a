/** Behind the stage of a temple fair: twenty players, one crate, and everybody holds half of something. */
import {
  at,
  C,
  card,
  cel,
  type Drawing,
  ellipse,
  fill,
  fit,
  framed,
  gavel,
  gradient,
  head,
  INK,
  line,
  type PersonOptions,
  pictures,
  portrait,
  potLid,
  prop,
  roundRect,
  stack,
  standIn,
  washboard,
  words,
} from '../../../../kit/index.ts';

const lid = (crack: boolean) => stack(potLid(96), crack && line('M-6,-26L6,-8L-8,4L4,22', '#3D2436', 5));
const gong = (size: number) =>
  stack(
    line(`M-${size / 3},-${size * 0.75}L0,-${size * 0.45}L${size / 3},-${size * 0.75}`, '#7A4632', 5),
    cel(ellipse(0, 0, size / 2), '#E0A23A', { inside: fill(ellipse(0, 0, size / 5), '#F7D27A') }),
  );
const suona = (patch: boolean) =>
  stack(
    cel('M-40,-38L-30,-46L14,6L-2,20z', '#8A4B2A'),
    cel('M2,-4L-14,14Q16,46 44,38Q46,10 2,-4z', '#F2C14E'),
    patch && at(cel(roundRect(-12, -7, 24, 14, 3), '#FFD9C8', { line: 3 }), -14, -16, { turn: 46 }),
  );
const cymbal = cel(ellipse(0, 0, 44, 40), '#F2C14E', { inside: fill(ellipse(0, 0, 14), '#C08A2E') });
const erhu = stack(
  line('M0,-58V30', '#3D2436', 13),
  line('M0,-58V30', '#9A5F3C', 6),
  line('M-5,-46V34M5,-46V34', '#FFF6E3', 2),
  cel(roundRect(-22, 22, 44, 32, 9), '#7A4632'),
);
const clappers = stack(
  at(cel(roundRect(-12, -40, 24, 76, 6), '#E0A765'), -12, 0, { turn: -12 }),
  at(cel(roundRect(-12, -40, 24, 76, 6), '#C98A54'), 12, 0, { turn: 12 }),
  line('M-10,-34Q0,-54 10,-34', '#E0453A', 5),
);
const woodFish = stack(
  cel('M-42,8C-46,-38 46,-38 42,8C34,36 -34,36 -42,8z', '#C8563A'),
  line('M-34,14H34', '#3D2436', 7),
  fill(ellipse(-18, -8, 5), '#3D2436'),
);
const triangle = stack(line('M0,-38L40,30H-30', '#3D2436', 15), line('M0,-38L40,30H-30', '#D5DCEB', 7));
const stand = stack(line('M0,0V50M-20,56L0,40L20,56', '#3D2436', 8), cel('M-40,-34H40L32,6H-32z', '#6B6480'));
const baton = stack(
  line('M-30,34L38,-40', '#3D2436', 11),
  line('M-30,34L38,-40', '#FFF6E3', 5),
  cel(ellipse(-30, 34, 11), '#9A5F3C'),
);
const stick = (...ends: number[]) =>
  stack(
    ends.map((x) =>
      stack(
        line(`M${x},34L${x + 10},-24`, '#3D2436', 12),
        line(`M${x},34L${x + 10},-24`, '#E0A765', 6),
        cel(ellipse(x + 11, -28, 9), '#FFF6E3', { line: 3.5 }),
      ),
    ),
  );
const bow = stack(line('M-34,30Q-20,-30 34,-36', '#7A4632', 6), line('M-34,30L34,-36', '#FFF6E3', 3));
const ITEMS: Record<string, readonly [instrument: Drawing, player: PersonOptions, half: Drawing]> = {
  11: [
    prop('long-drum', 96),
    { strong: true, hair: 'crew', mood: 'angry', wears: [['headband', '#E0453A']] },
    stick(-16, 14),
  ],
  51: [gong(84), { hair: 'receding', age: 'old', mood: 'calm' }, stick(0)],
  '51b': [gong(58), { hair: 'fringe', mood: 'wink' }, stick(0)],
  35: [cymbal, { sex: 'f', hair: 'bob', mood: 'laugh' }, cymbal],
  38: [suona(false), { hair: 'spiky', mood: 'shock', face: { mouth: 'o' } }, prop('dashing-away', 50)],
  '38b': [suona(true), { hair: 'curly', mood: 'shy', face: { mouth: 'o' } }, prop('dashing-away', 50)],
  39: [lid(false), { as: 'cook', mood: 'happy' }, prop('pot-of-food', 60)],
  '39b': [lid(true), { sex: 'f', hair: 'bun', outfit: 'apron', mood: 'doubt' }, prop('pot-of-food', 60)],
  14: [erhu, { age: 'old', hair: 'bald', wears: ['longBeard'], mood: 'calm' }, bow],
  17: [
    prop('flute', 90),
    { sex: 'f', hair: 'long', mood: 'calm', face: { mouth: 'small', eyes: 'shut' } },
    prop('musical-note', 44),
  ],
  46: [woodFish, { hair: 'none', mood: 'calm' }, gavel(60)],
  48: [
    clappers,
    { hair: 'short', wears: ['moustache'], mood: 'talk' },
    at(words('一二三', 26, { colour: C.red, line: 5 }), 0, 0),
  ],
  52: [
    prop('bucket', 90),
    { hair: 'topknot', wears: [['towel', '#9FD0F0']], mood: 'dizzy' },
    prop('sweat-droplets', 50),
  ],
  53: [washboard(90), { sex: 'f', age: 'old', hair: 'bob', mood: 'happy' }, prop('socks', 54)],
  55: [prop('bell', 80), { wears: ['helmet'], mood: 'laugh' }, prop('bicycle', 64)],
  58: [
    triangle,
    { sex: 'f', age: 'child', hair: 'twin', mood: 'scared' },
    stack(line('M0,-30V30', '#3D2436', 10), line('M0,-30V30', '#D5DCEB', 5)),
  ],
  60: [stand, { hair: 'fringe', wears: ['glasses'], mood: 'dizzy' }, prop('musical-score', 56)],
  61: [prop('folding-hand-fan', 90), { sex: 'f', hair: 'wavy', hairColour: 'red', mood: 'sick' }, prop('fire', 48)],
  62: [
    prop('teapot', 84),
    { age: 'old', hair: 'curly', hairColour: 'white', mood: 'doubt' },
    prop('teacup-without-handle', 54),
  ],
  63: [baton, { hair: 'short', outfit: 'suit', wears: ['bowTie', 'moustache'], mood: 'smug' }, prop('open-hands', 52)],
};
/** Five steps of the stage before a painted sky, each with its red cloth. */
const step = (row: number) => {
  const y = row * 178 - 309;
  const clouds = [-184, 0, 184].map((x) => {
    const left = x + (row % 2 ? 30 : -30);
    return (
      ellipse(left - 22, y + 112, 20, 12) + ellipse(left + 4, y + 102, 24, 18) + ellipse(left + 28, y + 112, 18, 11)
    );
  });
  return stack(
    cel(roundRect(-520, y, 1040, 190, 4), row % 2 ? '#A9DCD6' : '#BFE6DC', { line: 5 }),
    fill(clouds.join(''), '#FFFFFF', { opacity: 0.5 }),
    cel(`M-520,${y}H520V${y + 26}${Array.from({ length: 20 }, () => 'q-26,24 -52,0').join('')}z`, '#D2433F', {
      line: 4.5,
    }),
    line(`M-520,${y + 7}H520`, '#F7D27A', 6),
  );
};
const stage = stack(
  fill('M-520,-640H520V640H-520z', gradient(['#FFB27A', '#FFE0A8'], { end: 0.3 })),
  Array.from({ length: 6 }, (_, row) => step(row - 1)),
);
const player = (look: PersonOptions, half: Drawing) => {
  const one = portrait({ outfit: 'tang', ...look });
  return stack(
    at(one, 50, -40, { scale: 0.94 }),
    at(fit(half, 52, 52), 96, -4),
    at(
      stack(
        fill(ellipse(0, 0, 33, 35), '#FFFFFF', { opacity: 0.7 }),
        line(ellipse(0, 0, 33, 35), '#3D2436', 3.5, { dash: '9 8' }),
      ),
      0,
      2,
    ),
  );
};

export default pictures('f22296', {
  ding: stack(
    cel(ellipse(0, 0, 214), '#FFE9A8', { line: 8 }),
    line('M-150,-40L-196,-56M-140,-110L-176,-142M150,-40L196,-56M140,-110L176,-142M0,-160V-200', '#F2B33D', 12),
    at(portrait({ sex: 'f', age: 'child', hair: 'twin', outfit: 'tang', mood: 'happy' }), -34, 70, { scale: 1.6 }),
    at(triangle, 112, 10, { scale: 1.7 }),
    at(words('叮', 92, { colour: '#E0453A', line: 10 }), 0, -104),
  ),
  note: prop('musical-note', 40),
  wall: framed(stage, -500, -640, 1000, 1280),
  ...Object.fromEntries(Object.entries(ITEMS).map(([id, [instrument]]) => [id, standIn(instrument, 110, 118)])),
  ...Object.fromEntries(Object.entries(ITEMS).map(([id, [, look, half]]) => [`back${id}`, player(look, half)])),
  banner: card.plain(
    card.ground('rays', '#D2433F'),
    [head({ sex: 'f', age: 'child', hair: 'twin', mood: 'scared' }), 151, 116, { scale: 0.5 }],
    [line('M92,166H34L151,6L268,166H124', INK, 27), 0, 0],
    [line('M92,166H34L151,6L268,166H124', '#DDE6F2', 15), 0, 0],
    [line('M44,162L151,16', '#FFFFFF', 5), 0, 0],
  ),
});
