/** The same stage for twenty years, and she has never been the lead. */
import {
  at,
  C,
  card,
  cel,
  clipTo,
  dressUp,
  ellipse,
  fill,
  guest,
  head,
  LOOKS,
  line,
  path,
  pictures,
  place,
  prop,
  roundRect,
  row,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const stage = (options: Parameters<typeof place>[1] = {}) =>
  scene(place('stage.hall', { things: 'furniture', ...options }));
const KE = { sex: 'f', hairColour: 'brown' } as const;
const petals = stack(
  Array.from({ length: 10 }, (_, i) => {
    const a = (i * Math.PI) / 5;
    return cel(ellipse(Math.cos(a) * 78, Math.sin(a) * 74, 25), i % 2 ? '#FF9CBC' : '#FF7DA8');
  }),
);
const ringed = clipTo(petals, 'M-140,-140H140V140H-140zM-62,0A62,58 0 1 0 62,0A62,58 0 1 0 -62,0z');
const rock = (w: number, h: number, snow = false) =>
  cel(
    path`M${-w},${h}L${-w * 0.8},${-h * 0.3}L${-w * 0.3},${-h}L${w * 0.2},${-h * 0.8}L${w * 0.8},${-h * 0.4}L${w},${h}z`,
    '#8F8BA3',
    {
      inside: stack(
        line(
          path`M${-w * 0.4},${-h * 0.4}L${-w * 0.1},${h * 0.3}M${w * 0.3},${-h * 0.5}L${w * 0.5},${h * 0.4}`,
          '#6E6A85',
          6,
        ),
        snow &&
          fill(
            path`M${-w},${-h * 0.1}L${-w * 0.2},${-h * 0.5}L0,${-h * 0.2}L${w * 0.4},${-h * 0.5}L${w},${-h * 0.1}V${-h * 2}H${-w}z`,
            '#FFFFFF',
          ),
      ),
    },
  );
const moss = stack([-34, -12, 12, 34].map((x, i) => cel(ellipse(x, i % 2 ? 8 : 0, 19, 13), '#7FB85A')));
const disc = stack(
  cel(ellipse(0, 0, 104), '#FFF0A8', {
    inside: fill(ellipse(-30, -20, 16) + ellipse(30, 24, 20) + ellipse(26, -40, 10), '#F2D97A'),
  }),
);
const bun_ = stack(cel(ellipse(0, -22, 34, 30), '#7A4632'), line('M-40,-8Q0,-24 40,-8', C.yellow, 6));
const tail_ = stack(
  cel('M30,-20C110,-40 120,60 92,120C70,90 70,30 28,14z', '#7A4632'),
  cel(ellipse(36, -4, 12), C.teal),
);
const cue = stack(
  cel(roundRect(-26, -34, 52, 68, 4), '#FFFFFF'),
  at(words('报幕', 22), 0, -14),
  line('M-14,8h28M-14,18h28', '#B9AFC6', 4),
);
const cloth = cel('M-72,-200H72V190Q48,210 24,190T-24,190T-72,190z', '#C8364A', {
  inside: line('M-40,-200V196M-8,-200V200M26,-200V196', '#97203A', 7),
});

export default pictures('f22077', {
  bg0: stage({ time: 'day' }),
  bg1: stage({ accent: '#C8704A' }),
  bg2: stage({ accent: '#5A7A9C' }),
  bg3: stage({ time: 'night' }),
  bg4: scene(place('stage.openAir', { time: 'evening', signs: ['公司年会'] })),
  bg5: scene(place('stage.backstage')),
  ...dressUp(
    'p0',
    '许可',
    { ...KE, age: 'toddler', hair: 'twin', outfit: 'vest', mood: 'happy', beams: 'laugh' },
    { 60: { outfit: 'dress', colour: '#8FD06A' }, 63: ['leftHand', prop('tulip', 50)], 65: ['face', ringed] },
  ),
  ...dressUp(
    'p1',
    '许可',
    { ...KE, age: 'teen', hair: 'tail', outfit: 'school', mood: 'calm', beams: 'smug' },
    {
      61: { outfit: 'tang', colour: '#8A9A6A', legs: '#6A7A50' },
      62: ['towel', '#8FB8E8'],
      64: ['rightHand', prop('broom', 150, { turn: 140, y: -10 })],
      66: ['feet', prop('straw-sandals', 66)],
    },
  ),
  ...dressUp(
    'p2',
    '许可',
    { ...KE, hair: 'long', outfit: 'tee', mood: 'doubt', beams: 'smug' },
    {
      67: { outfit: 'tee', legs: '#8F8BA3', only: 'legs' },
      68: ['feet', at(moss, 0, -60)],
      69: ['belly', rock(104, 84)],
      70: ['hair', at(rock(74, 46, true), 0, -2)],
    },
  ),
  ...dressUp(
    'p3',
    '许可',
    { ...KE, hair: 'long', outfit: 'tee', colour: '#3F4A7D', mood: 'calm', beams: 'sleep' },
    {
      71: ['feet', row([prop('flat-shoe', 46), prop('flat-shoe', 46)], 4)],
      72: ['belly', disc],
      73: ['hair', prop('crescent-moon', 64, { y: -26 })],
    },
  ),
  ...dressUp(
    'p4',
    'xuKe',
    { outfit: 'tee', mood: 'calm', beams: 'laugh' },
    {
      74: ['leftHand', cue],
      75: ['rightHand', prop('microphone', 58)],
      76: ['feet', at(row([prop('high-heeled-shoe', 46), prop('high-heeled-shoe', 46)], 4), 0, 20)],
      77: { outfit: 'gown', colour: '#E8455E' },
      78: ['hair', at(bun_, 0, -8)],
    },
  ),
  ...dressUp(
    'p5',
    'xuKe',
    { outfit: 'tee', mood: 'happy', beams: 'love', look: 1 },
    {
      79: { outfit: 'tee', legs: '#3F4A7D', only: 'legs' },
      80: ['feet', row([prop('running-shoe', 46), prop('running-shoe', 46)], 4)],
      81: { outfit: 'hoodie', colour: '#5CB8A8', only: 'top' },
      82: ['hair', at(tail_, 0, 36)],
    },
  ),
  nver: guest('女儿', { ...KE, age: 'child', hair: 'twin', outfit: 'school', mood: 'shy', look: -1 }),
  suit: at(rock(104, 84), 0, 0, { scale: 0.74 }),
  peak: at(rock(74, 46, true), 0, 0, { scale: 0.84 }),
  broom: prop('broom', 150, { turn: 140 }),
  cloth,
  banner: card.whole(
    '#7A3B8E',
    stack(at(rock(120, 96), 0, 64), head({ ...LOOKS.xuKe, mood: 'smug' }), at(rock(74, 46, true), 0, -70)),
    { y: 96, scale: 0.92 },
  ),
});
