/** A bridal shop on the ground floor in the lunch break; the staff has just been married. */
import {
  at,
  bin,
  bunting,
  C,
  card,
  cel,
  door,
  dummy,
  ellipse,
  fill,
  guest,
  line,
  live,
  note,
  path,
  person,
  pictures,
  place,
  prop,
  repaired,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const work = { outfit: 'apron', colour: '#6FB9A8', mood: 'calm' } as const;
const broom = at(prop('broom', 150), 0, -30);
const mop = stack(
  line('M0,-90V40', '#3D2436', 15),
  line('M0,-88V38', '#E3B97E', 7),
  cel('M-36,40H36L46,84L30,74L18,88L4,76L-10,88L-22,74L-44,84z', '#E8F0FA'),
);
const tools = {
  broom: ['rightHand', false, at(broom, 6, 10, { scale: 0.9 })],
  mop: ['rightHand', false, at(mop, 4, 30)],
} as const;
const month = (ring: boolean) =>
  stack(
    cel(roundRect(-60, -62, 120, 124, 8), '#FFFFFF'),
    fill(path`M-57,-30V-52q0,-7 7,-7H50q7,0 7,7V-30z`, C.red),
    at(words('本周', 22, { colour: '#FFFFFF' }), 0, -44),
    at(words('周六', 32, { colour: '#3D2436' }), 0, 10),
    ring && line(ellipse(0, 12, 46, 28), C.red, 7),
  );

export default pictures('f21975', {
  bg: scene(
    place('smallShop.clothes', {
      size: 'full',
      things: 'furniture',
      signs: ['一生只租一次'],
      wall: '#FBEFF2',
      accent: '#F2A6BC',
      without: ['shelf', 'rail', 'dummy', 'rug', 'mirror', 'window'],
    }),
  ),
  groom: repaired(
    '新郎',
    { hair: 'short', mood: 'happy' },
    { whole: [{ as: 'groom' }, work, { ...work, mood: 'love' }] },
    tools,
  ),
  bride: repaired(
    '新娘',
    { sex: 'f', hair: 'long', hairColour: 'brown', mood: 'love' },
    { whole: [{ as: 'bride' }, work, { ...work, mood: 'love' }] },
    tools,
  ),
  maid: repaired(
    '伴娘',
    { sex: 'f', hair: 'bun', mood: 'scared' },
    { whole: [{ outfit: 'gown', colour: '#C9B5FF' }, work] },
    tools,
  ),
  toilet: door({ width: 112, height: 250, colour: '#8FC3CF', label: '厕' }),
  toiletOpen: door({ width: 112, height: 250, colour: '#8FC3CF', open: true }),
  ma: live('rider', { as: 'groom', colour: '#FFFFFF', wears: [['cap', '#9B78F0']], mood: 'shock' }),
  month: month(true),
  month2: month(false),
  camera: stack(cel(roundRect(-80, 44, 160, 14, 5), '#D9A868'), prop('camera-with-flash', 92)),

  album: stack(
    cel(roundRect(-200, -200, 400, 420, 28), '#43365C'),
    cel(roundRect(-178, -176, 356, 290, 10), '#FFD9E4'),
    at(person({ as: 'groom', mood: 'happy' }), -54, 112, { scale: 0.64 }),
    at(person({ sex: 'f', hairColour: 'brown', as: 'bride', mood: 'love' }), 54, 112, { scale: 0.64 }),
    prop('red-heart', 60, { y: -130 }),
  ),
  del: stack(cel(roundRect(-80, -32, 160, 64, 20), C.red), at(words('删除', 34, { colour: '#FFFFFF' }), 0, 2)),
  flags: bunting(620, 36, ['#F2A6BC', '#FFFFFF', '#E5566F']),
  dummy: dummy({ colour: '#FFFFFF', height: 270 }),
  broom: at(broom, 0, 30, { scale: 0.72 }),
  mop: at(mop, 0, 0, { scale: 0.7 }),
  spill: fill(
    ellipse(-40, -4, 58, 26) +
      ellipse(44, 4, 56, 24) +
      ellipse(4, 0, 60, 30) +
      ellipse(-98, 20, 9, 6) +
      ellipse(98, -22, 11, 7),
    '#EFA98C',
  ),
  pot: at(
    cel(roundRect(-20, -30, 40, 50, 6), '#FFF3D6', { inside: fill(roundRect(-20, -30, 40, 16, 4), '#E5A98A') }),
    0,
    0,
    { turn: 76 },
  ),
  sweets: stack(
    at(prop('candy', 50), -26, 4),
    at(prop('candy', 44, { turn: 60 }), 16, -12),
    at(prop('candy', 40, { turn: -40 }), 22, 22),
  ),
  cake: prop('shortcake', 92),
  bin: bin({ width: 84 }),
  boss: guest('老板娘', {
    sex: 'f',
    hair: 'curly',
    outfit: 'qipao',
    weight: 0.4,
    mood: 'doubt',
    holds: [undefined, prop('steaming-bowl', 64)],
  }),
  gift: note(['周六', '婚纱一件', '免费'], { width: 170, height: 160, colour: '#FFE3EC' }),
  banner: card.plain(
    card.ground('plain', '#FFD9E4'),
    [person({ sex: 'f', hairColour: 'brown', as: 'bride', mood: 'scared' }), 120, 250, { scale: 0.6 }],
    [mop, 216, 100, { scale: 0.9, turn: 14 }],
  ),
});
