/** An open boot on a frosty morning, and all the little somethings that a mother packs. */

import {
  at,
  C,
  card,
  cel,
  centred,
  crock,
  type Drawing,
  fill,
  groundShadow,
  hotWaterBottle,
  INK,
  line,
  live,
  pictures,
  pillow,
  place,
  prop,
  roundRect,
  scene,
  shade,
  springOnion,
  stack,
  traced,
  withPlaces,
  words,
} from '../../../../kit/index.ts';
import gym from '../22826/pictures.ts';

const carBack = stack(
  cel(roundRect(-368, -334, 736, 92, 40), '#3F7FB8'),
  cel(roundRect(-360, -292, 720, 420, 30), '#4A8FCB'),
  cel(roundRect(-338, -276, 676, 356, 18), '#4F4A6E', { shift: [0, 14] }),
  cel(roundRect(-372, 92, 744, 104, 26), '#5FA3DC'),
  [-310, 310].map((x) => cel(roundRect(x - 40, 108, 80, 44, 12), C.red)),
  cel(roundRect(-92, 116, 184, 50, 6), '#FFF6E3', { line: 4 }),
  at(words('回城 24', 32, { colour: INK }), 0, 141),
  [-270, 270].map((x) => at(cel('M-52,0H52V40Q0,58 -52,40z', '#3D3550'), x, 190)),
);
const sack = (colour: string, text: string) =>
  centred(
    stack(
      cel('M-38,-28Q-48,40 -32,46H32Q48,40 38,-28Q0,-18 -38,-28z', colour),
      cel('M-30,-30Q-40,-52 -18,-50Q0,-42 18,-50Q40,-52 30,-30Q0,-22 -30,-30z', shade(colour, 0.16), { line: 4 }),
      at(words(text, 30, { colour: INK }), 0, 12),
    ),
  );
const bacon = centred(gym.pictures[3] as Drawing);
const jug = centred(
  stack(
    cel(roundRect(-34, -30, 68, 82, 12), '#F2C94A', { inside: fill('M-40,6H40V34H-40z', '#FFFFFF') }),
    cel(roundRect(-12, -48, 24, 20, 4), C.red),
    line('M12,-34Q44,-40 34,-6', INK, 9),
    at(words('油', 24, { colour: INK }), 0, 20),
  ),
);
const scrolls = centred(
  stack(
    at(cel(roundRect(-46, -13, 92, 26, 8), '#D8303F'), 0, -14, { turn: -6 }),
    at(cel(roundRect(-46, -13, 92, 26, 8), '#E0454F'), 0, 14, { turn: 5 }),
    at(words('福', 24, { colour: '#FFD75A' }), 0, 14),
  ),
);
const steamerPot = stack(
  cel(roundRect(-52, -22, 104, 50, 8), '#E0B26A', { inside: line('M-60,-4H60M-60,12H60', '#B98A44', 6) }),
  cel(roundRect(-56, -30, 112, 14, 6), '#C9964E', { line: 4 }),
);
const steamerLid = cel('M-54,16Q-46,-20 0,-22Q46,-20 54,16z', '#E8C07A', {
  inside: line('M-40,4Q0,-24 40,4M-20,14Q0,-6 20,14', '#B98A44', 5),
});
const soft = (shape: Drawing): [full: Drawing, pressed: Drawing] => [
  centred(shape),
  centred({
    ...shape,
    svg: `<g transform="scale(1 ${0.5})">${shape.svg}</g>`,
    y: shape.y * 0.5,
    height: shape.height * 0.5,
  }),
];
const [quiltFull, quiltFlat] = soft(
  cel('M-84,40Q-104,-50 -40,-56Q0,-84 44,-56Q104,-50 84,40Q0,60 -84,40z', '#F0808E', {
    inside: stack(
      line('M-100,-10H100M-100,20H100', '#D9657A', 7),
      prop('blossom', 40, { x: -30, y: -24, line: 3.5 }),
      prop('blossom', 40, { x: 34, y: -20, line: 3.5 }),
    ),
  }),
);
const [coatFull, coatFlat] = soft(
  cel('M-26,-56H26L60,-30L50,40L34,30V60H-34V30L-50,40L-60,-30z', '#5FB8A8', {
    inside: line('M-70,-24H70M-70,2H70M-70,28H70M0,-60V66', '#3F8F82', 6),
  }),
);
const [pillowFull, pillowFlat] = soft(pillow(112, '#FFF3D6'));
const egg = cel('M-17,6Q-17,-24 0,-26Q17,-24 17,6Q14,22 0,22Q-14,22 -17,6z', '#F7DDBE', { line: 4 });
const pills = centred(
  stack(
    cel(roundRect(-15, -14, 30, 38, 7), '#FFFFFF', { line: 4, inside: fill('M-20,0H20V12H-20z', C.blue) }),
    cel(roundRect(-13, -26, 26, 14, 4), C.red, { line: 4 }),
  ),
);
const parts = {
  16: bacon,
  18: prop('leafy-green', 92),
  19: centred(springOnion(112)),
  20: jug,
  21: centred(crock(86)),
  25: sack('#F2EAD9', '米'),
  27: prop('peanuts', 88),
  30: prop('pumpkin', 94),
  31: scrolls,
  32: centred(hotWaterBottle(88)),
  33: prop('pot-of-food', 96),
  34: prop('chicken', 100),
  35: stack(prop('dumpling', 70, { x: -12, y: -10 }), prop('dumpling', 70, { x: 14, y: 16 })),
  h1: steamerLid,
  h2: steamerPot,
  c15: quiltFull,
  c23: coatFull,
  c26: pillowFull,
  y1: egg,
  y2: egg,
  y3: egg,
  y4: egg,
  s1: pills,
  s2: prop('socks', 42, { line: 3.5 }),
};
const mothersBag = (open: boolean) =>
  stack(
    groundShadow(180, 20),
    line(
      open ? 'M-40,-96Q-70,-150 -90,-110M40,-96Q70,-150 90,-110' : 'M-40,-96Q-34,-142 0,-142Q34,-142 40,-96',
      INK,
      15,
    ),
    line(
      open ? 'M-40,-96Q-70,-150 -90,-110M40,-96Q70,-150 90,-110' : 'M-40,-96Q-34,-142 0,-142Q34,-142 40,-96',
      C.red,
      7,
    ),
    cel('M-84,-96H84L78,0H-78z', '#F7F5FF', {
      inside: stack(
        line('M-90,-76H90M-90,-44H90M-90,-12H90', C.red, 8),
        line('M-60,-100V10M-20,-100V10M20,-100V10M60,-100V10', C.blue, 8, { opacity: 0.7 }),
      ),
    }),
  );

export default pictures('f22517', {
  full: stack(
    line('M0,-44V-22', INK, 6),
    cel(roundRect(-44, -24, 88, 56, 10), C.red, { line: 4.5 }),
    at(words('已满', 32, { colour: '#FFFFFF' }), 0, 4),
  ),
  bg: scene(
    place('village', {
      size: 'full',
      weather: 'snowed',
      festive: true,
      time: 'dawn',
      things: 'none',
      without: ['well', 'fence'],
    }),
  ),
  car: carBack,
  eggBox: cel(roundRect(-122, -22, 244, 62, 10), '#B9A98F', {
    inside: line('M-72,-30V50M-24,-30V50M24,-30V50M72,-30V50', '#94846C', 6),
  }),
  eggLid: stack(cel(roundRect(-126, -34, 252, 76, 12), '#CFC0A4'), at(words('鸡蛋', 34, { colour: '#7A6A50' }), 0, 4)),
  pouch: cel('M-50,-36H50Q54,40 40,48H-40Q-54,40 -50,-36z', '#7CB8D9', {
    inside: fill('M-60,-40H60V-20H-60z', '#4F7F9E'),
  }),
  pouchShut: stack(
    cel('M-42,-22Q-62,40 -40,50H40Q62,40 42,-22Q0,-8 -42,-22z', '#8FCBE8'),
    cel('M-30,-24L-44,-48L-14,-40L0,-52L14,-40L44,-48L30,-24z', '#7CB8D9', { line: 4 }),
    line('M-34,-22H34', C.red, 8),
  ),
  yanLi: live('yanLi', { outfit: 'winter', pose: 'hips', mood: 'smug', look: -1 }),
  chengNuo: live('chengNuo', { outfit: 'winter', mood: 'shock', pose: 'shrug' }),
  ...withPlaces(parts, (thing) => traced(thing, '#C9D5FF', 4)),
  c15new: quiltFlat,
  c23new: coatFlat,
  c26new: pillowFlat,
  c15place: traced(quiltFlat, '#C9D5FF', 4),
  c23place: traced(coatFlat, '#C9D5FF', 4),
  c26place: traced(pillowFlat, '#C9D5FF', 4),
  pile: centred(mothersBag(false)),
  pileOpen: centred(mothersBag(true)),
  banner: card.plain(
    card.ground('plain', '#BFE0F5'),
    [cel(roundRect(-120, -34, 240, 110, 18), '#4A8FCB'), 151, 126],
    [quiltFull, 122, 80],
    [prop('chicken', 92), 216, 64],
    [prop('leafy-green', 54), 46, 84],
    [cel(roundRect(-126, 0, 252, 50, 14), '#5FA3DC'), 151, 126],
  ),
});
