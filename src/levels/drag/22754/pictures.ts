/** The zoo as a block of flats at lights out: beds, baths and what lies beside them tell who lives there. */
import {
  at,
  C,
  card,
  cel,
  type Drawing,
  ellipse,
  fill,
  framed,
  guest,
  INK,
  line,
  mix,
  path,
  pictures,
  place,
  polygon,
  prop,
  put,
  roundRect,
  scene,
  slipper,
  stack,
  words,
} from '../../../../kit/index.ts';

const ROOMS: [x: number, y: number, w: number, h: number, colour: string][] = [
  [-279, 256, 180, 290, '#E8A878'],
  [-93, 330, 180, 142, '#8FA6D8'],
  [186, 330, 366, 142, '#C9A0C9'],
  [-93, 182, 180, 142, '#D9B27A'],
  [93, 182, 180, 142, '#A3C98F'],
  [279, 182, 180, 142, '#B8A27F'],
  [-279, 34, 180, 142, '#A9C7A0'],
  [-93, 34, 180, 142, '#9CD0E0'],
  [186, 34, 366, 142, '#9FC9B5'],
  [-186, -114, 366, 142, '#B3A6D6'],
  [93, -114, 180, 142, '#C9C08A'],
  [279, -114, 180, 142, '#9CD0E0'],
  [-279, -262, 180, 142, '#E59AB0'],
  [-93, -262, 180, 142, '#9CD0E0'],
  [93, -262, 180, 142, '#8FC0C9'],
  [279, -262, 180, 142, '#FFE3A8'],
];
const house = stack(
  cel(polygon([-392, -404], [0, -470], [392, -404]), '#B0564A'),
  cel(roundRect(-376, -406, 752, 746, 8), '#F2E3CF'),
  ROOMS.map(([x, y, w, h, colour]) => {
    const top = -y - h / 2;
    return stack(
      cel(roundRect(x - w / 2, top, w, h, 10), mix(colour, '#3F3A78', 0.42), { line: 4, shift: [0, 8] }),
      line(path`M${x},${top}v14`, INK, 4),
      fill(ellipse(x, top + 19, 7), '#FFE27A'),
    );
  }),
  at(words('值班', 26, { colour: '#7A4632' }), 326, 222),
);
/** Asleep, with a quilt over the lower half. */
const inBed = (thing: Drawing, colour: string): Drawing => {
  const { x, y, width: w, height: h } = thing;
  const top = y + h * 0.62;
  return stack(
    thing,
    cel(path`M${x - 6},${top}q${w / 4},-12 ${w / 2 + 6},0t${w / 2 + 6},0V${y + h}h${-w - 12}z`, colour, {
      inside: line(path`M${x},${top + 14}H${x + w}`, '#FFFFFF', 6),
    }),
    at(words('z', 30, { colour: '#FFFFFF', line: 4 }), x + w - 8, y + 6),
  );
};
/** Sitting, as pandas do. */
const panda = stack(
  [-1, 1].map((side) => cel(ellipse(side * 34, 50, 20, 13), '#3F3A52')),
  cel(ellipse(0, 26, 42, 34), '#FFFFFF'),
  [-1, 1].map((side) =>
    cel(path`M${side * 44},4Q${side * 58},26 ${side * 34},42Q${side * 14},40 ${side * 24},18z`, '#3F3A52', { line: 4 }),
  ),
  prop('panda', 84, { y: -22 }),
);
/** Flat on his belly, the tail over the edge of the bed. */
const crocodile = stack(
  cel('M30,-22Q70,-26 92,2Q98,20 84,34Q78,14 56,20H24z', '#6FA83C'),
  cel('M-34,20Q-36,-24 10,-26Q56,-26 62,20z', '#6FA83C', { inside: fill('M-40,10H66V24H-40z', '#CFE58C') }),
  [-12, 10, 32].map((x) => cel(path`M${x - 9},-22l9,-15l9,15z`, '#4C7F2B', { line: 3.5 })),
  [-16, 42].map((x) => cel(roundRect(x - 11, 10, 22, 20, 8), '#6FA83C', { line: 4 })),
  cel('M-20,-26Q-4,-20 -6,2Q-10,18 -24,18H-80Q-94,18 -92,4Q-90,-6 -76,-6L-46,-10Q-38,-28 -20,-26z', '#6FA83C', {
    inside: stack(fill('M-98,6H-8V24H-98z', '#CFE58C'), line('M-96,6H-26', INK, 3.5)),
  }),
  fill('M-80,6l5,8l5,-8zM-64,6l5,8l5,-8zM-48,6l5,8l5,-8z', '#FFFFFF'),
  fill(ellipse(-82, -1, 3), INK),
  cel(ellipse(-30, -18, 8), '#FFFFFF', { line: 3.5 }),
  fill(ellipse(-32, -17, 4), INK),
);
/** Somebody has hidden in her pouch, but not his tail. */
const stowaway = stack(
  line('M12,18Q40,26 44,4Q46,-16 30,-14Q20,-10 28,-2', INK, 13),
  line('M12,18Q40,26 44,4Q46,-16 30,-14Q20,-10 28,-2', '#A8703F', 7),
);
const things = {
  1: prop('giraffe', 230),
  2: prop('hedgehog', 116),
  3: prop('sloth', 118),
  4: prop('elephant', 140),
  5: stack(prop('kangaroo', 124), stowaway),
  6: prop('flamingo', 120),
  7: prop('monkey', 116),
  8: panda,
  9: prop('turtle', 118),
  10: crocodile,
  11: prop('hippopotamus', 150),
  12: prop('peacock', 118),
  51: prop('penguin', 116),
  52: prop('penguin', 116),
  53: prop('penguin', 116),
};
/** A bed that stands on the floor of its room, and what hangs or lies about. */
const furnished = (floor: number, bed: Drawing, around: readonly Drawing[]): Drawing =>
  framed(at(stack(around, at(bed, 0, floor)), 0, 0, { scale: 1.25 }), -185, -170, 370, 340);
const mattress = (width: number, colour: string): Drawing =>
  stack(
    line(path`M${-width / 2 + 8},-8v8M${width / 2 - 8},-8v8`, INK, 8),
    cel(roundRect(-width / 2, -24, width, 18, 6), colour, { line: 4 }),
    cel(roundRect(-width / 2 + 4, -34, 28, 14, 6), '#FFFFFF', { line: 3.5 }),
  );
const ice = stack(
  cel(roundRect(-52, -30, 104, 28, 5), '#CFF0FF', { line: 4 }),
  line('M-36,-20h20M8,-12h26', '#FFFFFF', 5),
  prop('snowflake', 34, { x: 40, y: -78 }),
);
/** From top to bottom, beside whoever lies there. */
const doorplate = (text: string, colour: string) =>
  stack(
    cel(roundRect(-13, -34, 26, 68, 5), colour, { line: 4 }),
    [...text].map((letter, i) => at(words(letter, 19), 0, i * 20 - 20)),
  );
const no = (thing: string) =>
  stack(
    cel(ellipse(0, 0, 25), '#FFFFFF', { line: 4 }),
    prop(thing, 32),
    line(ellipse(0, 0, 21), C.red, 5),
    line('M-15,-15L15,15', C.red, 5),
  );
/** One is enough for who sleeps on one leg. */
const sock = stack(
  line('M-26,-22H22', INK, 4),
  cel('M-10,-22H10V4Q12,12 22,14Q28,26 14,26Q-12,26 -10,6z', '#FFFFFF', {
    line: 4,
    inside: line('M-12,-12H12', C.red, 5),
  }),
);
const plaster = stack(
  cel(roundRect(-17, -6, 34, 12, 6), '#F2B98A', { line: 3 }),
  fill(roundRect(-5, -4, 10, 8, 2), '#FFE3C9'),
);
/** Mended: somebody heavier has tried it. */
const tub = stack(
  cel('M-84,-46H84Q80,-4 56,-4H-56Q-80,-4 -84,-46z', '#FFFFFF', { line: 4.5 }),
  line('M-42,-42l-9,11l10,7l-9,18', INK, 3.5),
  at(plaster, -46, -29, { turn: -24 }),
  at(plaster, -44, -14, { turn: 20 }),
  fill(ellipse(0, -46, 74, 7), '#8FD0F5'),
);
const SCALES = '#6FA83C';
/** His chin on the rim, his back and the tip of his tail above the water. */
const bathing = stack(
  cel('M62,22Q78,-20 66,-62Q104,-40 106,22z', SCALES, { inside: line('M86,-30l14,-6M90,-10l14,-4', '#4C7F2B', 5) }),
  cel('M-40,22Q-34,-34 14,-36T72,22z', SCALES),
  [-14, 12, 38].map((x) => cel(path`M${x - 12},-32l12,-20l12,20z`, '#4C7F2B', { line: 3.5 })),
  at(tub, 0, 65, { scale: 1.25 }),
  cel('M-30,-46Q-8,-58 6,-38Q16,-10 -4,6H-128Q-146,4 -142,-12Q-138,-26 -118,-24L-60,-30Q-48,-46 -30,-46z', SCALES, {
    inside: stack(
      fill('M-150,-8H20V10H-150z', '#CFE58C'),
      line('M-146,-8H-22', INK, 4),
      fill('M-122,-8l7,10l7,-10zM-98,-8l7,10l7,-10zM-74,-8l7,10l7,-10z', '#FFFFFF'),
    ),
  }),
  fill(ellipse(-128, -18, 4), INK),
  line('M-38,-32q10,9 20,0', INK, 5),
  at(words('z', 38, { colour: '#FFFFFF', line: 4 }), 22, -62),
);
/** Somebody jumps in his dreams, head first into the ceiling. */
const bumps = stack(
  line('M-64,-56l8,14l-6,8M-6,-56l-6,12l8,8M-34,-56l2,10', INK, 3),
  at(plaster, -48, -42, { turn: 32, scale: 1.15 }),
  at(plaster, -18, -42, { turn: -28, scale: 1.15 }),
);
/** By id: how far below the middle the floor is, the bed, and the rest. */
const ROOM_OF: Readonly<Record<string, readonly [floor: number, bed: Drawing, ...around: Drawing[]]>> = {
  1: [
    90,
    mattress(124, C.red),
    // As high up as her head is, on a board.
    at(cel(roundRect(-66, 0, 74, 9, 2), '#B5824A', { line: 3.5 }), 0, -88),
    at(cel(roundRect(-60, -20, 62, 20, 9), '#FFFFFF', { line: 4 }), 0, -88),
  ],
  2: [52, mattress(116, C.yellow), at(no('balloon'), 46, -26)],
  3: [52, line('M-70,-40Q0,20 70,-40', '#B5824A', 12), prop('hourglass-done', 34, { x: 50, y: 32 })],
  4: [52, mattress(220, C.purple), at(no('mouse-face'), 108, -22)],
  5: [52, mattress(116, C.green), bumps, prop('rescue-workers-helmet', 42, { x: 47, y: -26 })],
  6: [52, mattress(116, C.pink)],
  7: [52, mattress(116, C.orange)],
  8: [52, mattress(116, C.teal)],
  9: [
    52,
    // Only the marks on the floor tell where others have one.
    line('M-60,-4V-30H60V-4z', '#C9DCF2', 4, { dash: '10 9' }),
  ],
  10: [52, tub, prop('toothbrush', 44, { x: 112, y: -10 })],
  11: [52, cel('M-120,0Q-80,-34 0,-30T120,0z', '#8A5A3C', { line: 4.5 }), prop('watermelon', 44, { x: 112, y: 10 })],
  12: [52, mattress(116, C.blue), prop('mirror', 46, { x: 48, y: -18 })],
  51: [52, ice],
  52: [52, ice],
  53: [52, ice],
};
const QUILTS = [C.red, C.yellow, C.green, C.pink, C.orange, C.teal, C.purple];

/** She lies in her own bed, but for the head: that scratches itself next door, on the one back that is good for it. */
const HIDE = '#FFB62E';
const SPOT = '#C4793A';
const neck = stack(
  // Only two lamps still burn.
  fill('M282,-150H655V596H-97V148H93V0H282z', '#1F1B4A', { opacity: 0.42 }),
  // The sign of the room hangs where her head lies now.
  fill(roundRect(196, -136, 76, 74, 6), mix('#8FA6D8', '#3F3A78', 0.42)),
  cel(ellipse(93, -100, 27, 44), '#2E2758'),
  cel(
    'M-80,128Q-84,66 -56,20Q-66,-52 -32,-92Q-4,-124 66,-124Q130,-124 196,-120L190,-74Q130,-78 70,-78Q20,-78 6,-46Q-6,0 20,46Q70,62 76,128z',
    HIDE,
    { inside: line('M-58,20Q-66,-50 -32,-90Q-4,-122 66,-122Q130,-122 196,-118', SPOT, 13) },
  ),
  [
    [-36, 30, 11],
    [-22, -4, 9],
    [-42, -34, 11],
    [-8, -62, 10],
    [20, -100, 10],
    [48, -88, 9],
    [84, -110, 10],
    [118, -94, 9],
    [140, -112, 8],
  ].map(([x = 0, y = 0, r = 9]) => fill(ellipse(x, y, r, r * 0.8), SPOT)),
  at(
    stack(
      line('M-28,-24l-8,-14M-8,-26l2,-15', INK, 8),
      cel('M-46,-12Q-26,-32 6,-22Q46,-12 52,8Q54,28 32,30Q-8,32 -36,24Q-56,8 -46,-12z', HIDE),
      cel('M24,-6Q52,-6 52,10Q52,29 30,29Q14,16 24,-6z', '#FFE3B0', { line: 3.5 }),
      line('M-14,-2q9,9 18,0', INK, 5),
      line('M26,16q10,5 18,-4', INK, 4),
      fill(ellipse(8, 14, 9, 6), '#FF8F7A'),
    ),
    216,
    -98,
    { turn: 10 },
  ),
  prop('hedgehog', 114, { x: 166, y: -46 }),
  cel(ellipse(128, -40, 10, 11), '#FFFFFF', { line: 3.5 }),
  fill(ellipse(131, -44, 5), INK),
  prop('droplet', 22, { x: 104, y: -60 }),
  // The quilt is hers, and so are the feet.
  [-62, -36, 26, 52].map((x) => cel(roundRect(x - 9, 112, 18, 28, 5), x % 4 ? HIDE : SPOT, { line: 4 })),
  cel('M-84,84Q-56,60 -6,76T82,74V122H-84z', C.red, { inside: line('M-80,96H80', '#FFFFFF', 7) }),
  // What was the wall.
  [
    [58, 66, 8],
    [34, 72, -14],
    [92, -8, 10],
    [112, -12, -30],
  ].map(([x = 0, y = 0, turn = 0]) => at(cel(roundRect(-14, -7, 28, 14, 2), '#C9735A', { line: 3.5 }), x, y, { turn })),
);

export default pictures('f22754', {
  /** Whoever lies down in the mud next door is noticed here. */
  splash: fill(
    `${ellipse(0, 0, 9, 12)}${ellipse(16, -16, 6, 7)}${ellipse(20, 8, 5)}${ellipse(34, -4, 4, 5)}${ellipse(8, -36, 5, 6)}${ellipse(6, 26, 6, 5)}`,
    '#8A5A3C',
  ),
  bg: scene(
    place('zoo', {
      size: 'full',
      time: 'night',
      things: 'none',
      without: ['home1', 'home2', 'home3', 'bench', 'lampLeft', 'lampRight'],
    }),
    put(house, 500, 875, { lit: true }),
  ),
  keeper: guest('饲养员', { outfit: 'worker', colour: C.green, wears: [['cap', C.green]], mood: 'sleep' }),
  neck,
  /** Before the house door, where the owner left them. */
  slippers: stack(
    cel('M-100,2H100L114,34H-114z', '#C96A5A', { inside: line('M-120,26H120M-108,8H108', '#F0C9A0', 4) }),
    [-78, -26, 26, 78].map((x, i) => at(slipper(56, '#B5743C'), x, i % 2 ? 6 : 0)),
  ),
  ...things,
  ...Object.fromEntries(
    Object.entries(ROOM_OF).map(([id, [floor, bed, ...around]]) => [`${id}place`, furnished(floor, bed, around)]),
  ),
  ...Object.fromEntries(
    Object.entries(things).map(([id, thing], i) => [`${id}new`, inBed(thing, QUILTS[i % 7] ?? C.red)]),
  ),
  '10new': framed(bathing, -185, -170, 370, 340),
  mouse: prop('mouse', 62),
  // In front of whoever lies there: they say whose room it is.
  sign6: at(sock, 0, 0, { scale: 1.1 }),
  sign7: at(doorplate('花果山', C.yellow), 0, 0, { scale: 1.3 }),
  sign8: at(doorplate('求彩照', '#FFFFFF'), 0, 0, { scale: 1.3 }),
  sign9: at(doorplate('床自带', '#FFFFFF'), 0, 0, { scale: 1.5 }),
  banner: card.plain(
    card.ground('night', '#3F3A78'),
    [cel(roundRect(-70, -60, 140, 120, 10), '#FFE3A8'), 214, 84],
    [prop('hedgehog', 74), 228, 112],
    [line('M20,190Q30,60 130,66', INK, 60), 0, 0],
    [line('M20,190Q30,60 130,66', '#FFB62E', 48), 0, 0],
    [line('M24,150l10,-22M46,96l16,-14M84,68l16,0', '#C4793A', 15), 0, 0],
    [cel('M0,-32Q40,-46 76,-14Q88,8 72,22Q40,34 0,24z', '#FFB62E'), 118, 66],
    [line('M4,-34l-8,-26M26,-38l3,-26M28,-6q8,8 16,0', INK, 7), 118, 66],
  ),
});
