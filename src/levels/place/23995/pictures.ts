/** An exhibition in a school corridor: everybody comes in their best clothes and recognises the others. */
import {
  at,
  C,
  type CastName,
  card,
  cel,
  clipTo,
  type Drawing,
  type Dressed,
  dressUp,
  ellipse,
  fill,
  head,
  INK,
  LOOKS,
  light,
  line,
  live,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  prop,
  rod,
  roundRect,
  stack,
  traced,
  words,
} from '../../../../kit/index.ts';

/** Walls of the exhibition: each portrait hangs on its own colour, between other children's work. */
const WALLS = ['#CFE6D2', '#F6D9B8', '#F3CBD6', '#C5CCE6', '#F7E6AE'];
const WORK: readonly string[][] = [
  ['house', 'coin'],
  ['sun', 'clapping-hands'],
  ['rose', 'butterfly'],
  ['crescent-moon', 'footprints'],
  ['sunflower', 'hammer'],
];
const pinned = (name: string, turn: number) =>
  at(
    stack(
      cel(roundRect(-62, -72, 124, 144, 3), '#FFFFFF', { line: 4 }),
      prop(name, 84, { line: 0 }),
      prop('pushpin', 30, { y: -70, line: 2 }),
    ),
    0,
    0,
    { turn },
  );
const WOOD = ['#D9974A', '#5B7FD0', '#E8455E', '#6E5A8C', '#5CB86A'];
const FRAME = { width: 330, height: 444 };
/** The frame hangs by a cord from its nail. Origin in its middle. */
const frame = (colour: string): Drawing => {
  const { width: w, height: h } = FRAME;
  return stack(
    line(path`M-90,${-h / 2}L0,${-h / 2 - 50}L90,${-h / 2}`, INK, 5),
    fill(ellipse(0, -h / 2 - 50, 8), INK),
    cel(roundRect(-w / 2, -h / 2, w, h, 10), colour, { line: 6 }),
    cel(roundRect(-w / 2 + 24, -h / 2 + 24, w - 48, h - 48, 4), '#FFFBEF', {
      inside: line(path`M${-w / 2},${h / 2 - 52}q20,-14 40,0t40,0t40,0t40,0t40,0t40,0t40,0t40,0`, '#8FD06A', 14),
    }),
  );
};
const wall = (i: number): Drawing =>
  ownScene(
    WALLS[i] ?? '',
    fill('M0,650H1000V800H0z', '#B98560'),
    cel('M-20,632H1020V656H-20z', '#FFFFFF', { line: 5 }),
    (WORK[i] ?? []).map((name, k) => at(pinned(name, k ? 7 : -6), i % 2 ? 236 + k * 150 : 610 + k * 170, 200 + k * 40)),
    at(frame(WOOD[i] ?? ''), i % 2 ? 660 : 340, 366),
  );
/** What we hang in ourselves, on the wall opposite: the sixth frame, and nobody in it yet. */
const gilt = (x: number, y: number, w: number, h: number): Drawing => {
  const edge = 34;
  return stack(
    cel(
      `${path`M${x - 90},${y - 90}H${x + w + 90}V${y + h + 90}H${x - 90}z`}${path`M${x + edge},${y + edge}V${y + h - edge}H${x + w - edge}V${y + edge}z`}`,
      '#E8B23A',
      { line: 6 },
    ),
    line(roundRect(x + 14, y + 14, w - 28, h - 28, 6), '#B97F1E', 5),
    [
      [x, y],
      [x + w, y],
      [x, y + h],
      [x + w, y + h],
    ].map(([cx = 0, cy = 0]) =>
      cel(ellipse(cx + (cx > x ? -24 : 24), cy + (cy > y ? -24 : 24), 30), '#F7D26A', {
        line: 5,
        inside: fill(ellipse(cx + (cx > x ? -24 : 24), cy + (cy > y ? -24 : 24), 10), '#B97F1E'),
      }),
    ),
  );
};
/** Pencil, where something is still missing. */
const pencil = (thing: Drawing) => traced(thing, '#9A93A8');
/** Nobody's eyes are of one size. */
const bigEye = stack(cel(ellipse(-30, -9, 26, 28), '#FFFFFF'), fill(ellipse(-21, -4, 9), INK));
/** As a boy of eight sees them: all eyes and colour. */
const drawn = (look: PersonOptions): Dressed => ({
  outfit: 'tee',
  wears: [],
  shadow: false,
  skin: '#FFD9B8',
  face: { eyes: 'wide', mouth: 'laugh', lift: 10 },
  beams: 'laugh',
  bears: { face: bigEye },
  ...look,
});
const curls = stack(
  [
    [-58, 6],
    [-50, -26],
    [-28, -48],
    [0, -56],
    [28, -48],
    [50, -26],
    [58, 6],
  ].map(([x = 0, y = 0]) =>
    stack(cel(ellipse(x, y, 21), '#D9583B'), line(path`M${x - 10},${y}q10,-14 18,0q-6,10 -12,2`, '#A83A28', 4)),
  ),
);
const sign = stack(
  rod('M0,0V60', '#C98A4E', 5, { line: 2.5 }),
  cel(roundRect(-52, -38, 104, 44, 6), C.yellow),
  at(words('好商量', 30), 0, -15),
);
const brush = stack(
  cel(roundRect(-9, -4, 18, 50, 6), C.blue),
  cel('M-15,-4H15Q18,-34 0,-40Q-18,-34 -15,-4z', '#5A3A2C'),
);
const felt = cel('M-62,14Q-66,-40 0,-44T62,14Q0,-4 -62,14z', '#6E6A8C', {
  inside: line('M-64,2Q0,-16 64,2', '#43365C', 8),
});
const tie = stack(
  cel('M-8,-4H8L5,10H-5z', C.red, { line: 3.5 }),
  cel('M-5,10H5L11,52L0,64L-11,52z', C.red, { line: 3.5 }),
);
const ledger = stack(cel(roundRect(-28, -34, 56, 68, 5), C.green), at(words('账', 30, { colour: '#FFFFFF' }), 0, 0));

/** Everybody stands as he hangs there, and points at somebody else's. */
const STANDS = {
  landlady: { pose: 'hips' },
  boss: { armsDo: ['hold', 'up'] },
  heManyi: { armsDo: ['hips', 'think'] },
  duanAn: { armsDo: ['think', 'hips'] },
  grandpa: { armsDo: ['wave', 'hips'] },
} as const satisfies Partial<Record<CastName, PersonOptions>>;
const HUNG: readonly (readonly [keyof typeof STANDS, number, number, number])[] = [
  ['landlady', 290, 586, 14],
  ['boss', 500, 576, -3],
  ['heManyi', 712, 590, 3],
  ['duanAn', 392, 786, -4],
  ['grandpa', 612, 790, 4],
];
/** How they look to him, in crayon, with what was glued on: one eye larger, fingers wherever there was room. */
const doodle = (skin: string, body: string, colour: string, ...glued: readonly Drawing[]): Drawing =>
  stack(
    line('M-30,110L-40,176H-74M34,110L28,180H-4', INK, 11),
    line('M-40,20L-108,-16M44,20L112,62', INK, 10),
    line(
      'M-108,-16l-22,-16M-108,-16l-26,4M-108,-16l-8,-26M-108,-16l-20,22M112,62l22,-8M112,62l20,14M112,62l2,24',
      INK,
      7,
    ),
    fill(body, colour),
    line('M-56,30L44,12L-58,58L60,42L-62,88L62,74L-40,112L70,104', light(colour, 0.35), 9),
    line(body, INK, 8),
    fill('M-66,-66Q-70,-134 4,-136Q82,-130 74,-58Q66,6 2,4Q-62,2 -66,-66z', skin),
    line('M-72,-62Q-72,-140 2,-134Q78,-136 72,-56Q62,8 0,2Q-66,4 -74,-70', INK, 8),
    cel(ellipse(-26, -76, 27, 30), '#FFFFFF', { line: 6 }),
    cel(ellipse(36, -68, 13, 12), '#FFFFFF', { line: 6 }),
    fill(ellipse(-16, -70, 9) + ellipse(38, -68, 5), INK),
    line('M6,-66L18,-40H2', INK, 6),
    cel('M-40,-34Q6,-20 54,-38Q40,2 4,-6Q-30,-2 -40,-34z', '#E8455E', { line: 5 }),
    fill('M-18,-30h14v14h-14zM14,-30h14v12h-14z', '#FFFFFF'),
    glued,
  );
const DRESS = 'M-30,0L36,2L84,118L-78,112z';
const BOX = 'M-56,4L62,0L66,112L-60,116z';
const DOODLES: Readonly<Record<keyof typeof STANDS, Drawing>> = {
  landlady: doodle('#FFD0A8', BOX, '#5CC94C', at(curls, 2, -92, { scale: 1.3 }), at(ledger, -112, -4, { turn: -12 })),
  boss: doodle(
    '#FFC9B0',
    BOX,
    '#5B7FD0',
    line('M-20,-136q-10,-26 -24,-30M4,-136q0,-26 10,-36M26,-132q14,-18 30,-20', INK, 6),
    at(tie, 4, 14, { scale: 1.2 }),
    at(sign, 106, 20, { turn: 10 }),
  ),
  heManyi: doodle(
    '#FFD9C4',
    DRESS,
    '#E8455E',
    line(
      'M-70,-60Q-120,-20 -92,50M-62,-100Q-130,-60 -112,30M-30,-132Q-80,-130 -84,-60M72,-60Q116,-10 92,50M66,-100Q130,-50 112,20M-40,-132Q20,-160 74,-90',
      '#43365C',
      15,
    ),
    prop('hibiscus', 84, { x: 58, y: -124 }),
    prop('folding-hand-fan', 76, { x: -104, y: 0 }),
  ),
  duanAn: doodle(
    '#F2C49A',
    BOX,
    '#C98A4E',
    cel('M-84,-104Q-70,-176 10,-172Q80,-164 82,-112L134,-96Q110,-84 60,-92z', '#8A5A3C', { line: 7 }),
    at(brush, 6, -34, { turn: 90, scale: 1.3 }),
    prop('footprints', 60, { x: 100, y: 140 }),
  ),
  grandpa: doodle(
    '#FFD9C4',
    BOX,
    '#BFD9F5',
    line(
      'M-74,-50q-34,-20 -6,-40q-30,-30 8,-40q-8,-34 32,-26q16,-28 44,-6q36,-18 44,16q36,4 18,36q26,24 -4,44',
      '#B9B4C9',
      14,
    ),
    line('M-44,-34q24,-22 46,0q24,-22 50,-4', '#B9B4C9', 13),
    at(felt, 0, -116, { turn: -8 }),
    prop('hot-beverage', 76, { x: 108, y: 44 }),
  ),
};
const opening = ownScreen(
  '#CFE6D2',
  fill('M0,1130H1000V1750H0z', '#B98560'),
  cel('M-20,1110H1020V1134H-20z', '#FFFFFF', { line: 5 }),
  HUNG.map(([who, x, y, turn], i) => {
    const inner = roundRect(-141, -198, 282, 396, 4);
    return at(stack(frame(WOOD[i] ?? ''), clipTo(stack(fill(inner, '#FFFBEF'), DOODLES[who]), inner)), x, y, {
      turn,
      scale: 0.56,
    });
  }),
);

export default pictures('f23995', {
  ...Object.fromEntries(WALLS.map((_, i) => [`bg${i}`, wall(i)])),
  gilt: gilt(-375, -350, 750, 700),
  giltLast: gilt(-375, -462, 750, 924),
  rubber: stack(cel(roundRect(-40, -34, 80, 34, 9), '#FF9FB5'), cel(roundRect(-40, -34, 40, 34, 9), '#5B7FD0')),
  ...dressUp(
    'p0',
    '画',
    drawn({ sex: 'f', hair: 'none', weight: 0.6, outfit: 'tee', colour: '#FFFFFF', ...STANDS.landlady }),
    { 23: ['hair', at(curls, 0, 38)], 24: ['leftHand', ledger], 25: { outfit: 'granny', colour: '#5CC94C' } },
    { 23: ['hair', at(pencil(curls), 0, 38)], 24: ['leftHand', pencil(ledger)] },
  ),
  ...dressUp(
    'p1',
    '画',
    drawn({ hair: 'none', outfit: 'suit', weight: 1, ...STANDS.boss }),
    { 26: ['neck', at(tie, 0, 8)], 27: ['rightHand', prop('microphone', 56)], 28: ['leftHand', at(sign, -10, -20)] },
    {
      26: ['neck', at(pencil(tie), 0, 8)],
      27: ['rightHand', pencil(prop('microphone', 56))],
      28: ['leftHand', at(pencil(sign), -10, -20)],
    },
  ),
  ...dressUp(
    'p2',
    '画',
    drawn({ sex: 'f', hair: 'wavy', outfit: 'dress', colour: '#E8455E', ...STANDS.heManyi }),
    {
      29: 'flower',
      30: ['scarf', '#FF5D7E'],
      31: ['leftHand', prop('folding-hand-fan', 66)],
      32: ['rightHand', prop('mirror', 60)],
    },
    { 31: ['leftHand', pencil(prop('folding-hand-fan', 66))], 32: ['rightHand', pencil(prop('mirror', 60))] },
  ),
  ...dressUp(
    'p3',
    '画',
    drawn({ hair: 'short', hairColour: 'brown', outfit: 'suit', colour: '#C98A4E', legs: '#7A4632', ...STANDS.duanAn }),
    { 33: ['cap', '#8A5A3C'], 34: ['mouth', at(brush, 0, 6, { turn: 90, scale: 0.8 })] },
    { 34: ['mouth', at(pencil(brush), 0, 6, { turn: 90, scale: 0.8 })] },
  ),
  ...dressUp(
    'p4',
    '画',
    drawn({ age: 'old', hair: 'curly', hairColour: 'white', outfit: 'vest', ...STANDS.grandpa }),
    { 36: ['hair', at(felt, 0, 30)], 37: ['rightHand', prop('hot-beverage', 52)] },
    { 36: ['hair', at(pencil(felt), 0, 30)], 37: ['rightHand', pencil(prop('hot-beverage', 52))] },
  ),
  35: prop('footprints', 60),
  fang: live('landlady', { ...STANDS.landlady, mood: 'doubt', look: -1 }),
  hao: live('boss', { ...STANDS.boss, mood: 'doubt', look: 1, holds: [undefined, prop('microphone', 56)] }),
  he: live('heManyi', { ...STANDS.heManyi, mood: 'smug', look: -1 }),
  duan: live('duanAn', { ...STANDS.duanAn, mood: 'doubt', look: 1 }),
  ye: live('grandpa', { ...STANDS.grandpa, mood: 'happy', look: -1 }),
  opening,
  fangLast: live('landlady', { mood: 'doubt', armsDo: ['hips', 'up'] }),
  haoLast: live('boss', { mood: 'laugh', tilt: -8, armsDo: ['up', { to: [10, 150] }] }),
  heLast: live('heManyi', { mood: 'wink', tilt: 8, armsDo: ['up', 'hips'] }),
  duanLast: live('duanAn', { mood: 'happy', tilt: 8, armsDo: [{ to: [-10, 150] }, 'up'] }),
  yeLast: live('grandpa', { mood: 'smug', armsDo: ['up', { to: [10, 150] }] }),
  guo: live('chengGuo', { mood: 'shock', pose: 'cheeks' }),
  banner: card.plain(
    '#F2D9A8',
    [cel(roundRect(-74, -70, 148, 140, 8), '#D9974A'), 96, 92],
    [cel(roundRect(-60, -56, 120, 112, 4), '#FFFBEF'), 96, 92],
    [
      stack(head({ sex: 'f', hair: 'none', face: { eyes: 'wide', mouth: 'laugh' } }), bigEye, at(curls, 0, -34)),
      96,
      104,
      { scale: 0.62 },
    ],
    [head({ ...LOOKS.landlady, mood: 'doubt', look: -1 }), 232, 112, { scale: 0.9 }],
  ),
});
