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
  note,
  path,
  pictures,
  place,
  polygon,
  prop,
  put,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const ROOMS: [x: number, y: number, w: number, h: number, colour: string][] = [
  [-288, 274, 138, 238, '#E8A878'],
  [-144, 335, 138, 116, '#8FA6D8'],
  [0, 335, 138, 116, '#A3C98F'],
  [216, 335, 282, 116, '#C9A0C9'],
  [-144, 213, 138, 116, '#D9B27A'],
  [0, 213, 138, 116, '#E59AB0'],
  [144, 213, 138, 116, '#9CD0E0'],
  [288, 213, 138, 116, '#B8A27F'],
  [-288, 91, 138, 116, '#A9C7A0'],
  [-144, 91, 138, 116, '#9CD0E0'],
  [0, 91, 138, 116, '#C9C08A'],
  [216, 91, 282, 116, '#9FC9B5'],
  [-216, -31, 282, 116, '#B3A6D6'],
  [0, -31, 138, 116, '#8FC0C9'],
  [144, -31, 138, 116, '#9CD0E0'],
  [288, -31, 138, 116, '#FFE3A8'],
];
const house = stack(
  cel(polygon([-392, -404], [0, -470], [392, -404]), '#B0564A'),
  cel(roundRect(-372, -404, 744, 502, 8), '#F2E3CF'),
  ROOMS.map(([x, y, w, h, colour]) => {
    const top = -y - h / 2;
    return stack(
      cel(roundRect(x - w / 2, top, w, h, 10), mix(colour, '#3F3A78', 0.42), { line: 4, shift: [0, 8] }),
      line(path`M${x},${top}v14`, INK, 4),
      fill(ellipse(x, top + 19, 7), '#FFE27A'),
    );
  }),
  at(words('值班', 20, { colour: '#7A4632' }), 326, 4),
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
const things = {
  1: prop('giraffe', 172),
  2: prop('hedgehog', 96),
  3: prop('sloth', 92),
  4: prop('elephant', 112),
  5: prop('kangaroo', 96),
  6: prop('flamingo', 100),
  7: prop('monkey', 94),
  8: prop('panda', 88),
  9: prop('turtle', 94),
  10: prop('crocodile', 112),
  11: prop('hippopotamus', 120),
  12: prop('peacock', 96),
  51: prop('penguin', 96),
  52: prop('penguin', 96),
  53: prop('penguin', 96),
};
/** A bed that stands on the floor of its room, and what hangs or lies about. */
const furnished = (floor: number, bed: Drawing, around: readonly Drawing[]): Drawing =>
  framed(stack(around, at(bed, 0, floor)), -140, -130, 280, 260);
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
const tub = stack(
  cel('M-84,-46H84Q80,-4 56,-4H-56Q-80,-4 -84,-46z', '#FFFFFF', { line: 4.5 }),
  fill(ellipse(0, -46, 74, 7), '#8FD0F5'),
);
/** By id: how far below the middle the floor is, the bed, and the rest. */
const ROOM_OF: Readonly<Record<string, readonly [floor: number, bed: Drawing, ...around: Drawing[]]>> = {
  1: [95, mattress(116, C.red), at(cel(roundRect(-34, -8, 68, 20, 9), '#FFFFFF', { line: 4 }), -18, -86)],
  2: [45, mattress(112, C.yellow), prop('balloon', 38, { x: 42, y: -34 }), prop('prohibited', 46, { x: 42, y: -34 })],
  3: [59, line('M-60,-66Q0,-10 60,-66', '#B5824A', 12), prop('hourglass-done', 34, { x: 44, y: 32 })],
  4: [53, mattress(220, C.purple), prop('peanuts', 44, { x: 100, y: -20 })],
  5: [49, mattress(112, C.green), prop('boxing-glove', 40, { x: 44, y: -28 })],
  6: [55, mattress(112, C.pink), prop('socks', 40, { x: 44, y: -22 })],
  7: [55, mattress(112, C.orange), prop('banana', 40, { x: 42, y: -20 })],
  8: [53, mattress(112, C.teal), prop('tanabata-tree', 76, { x: 42, y: 4 })],
  9: [47, at(note(['床自带'], { width: 84, height: 34 }), 0, -48)],
  10: [51, tub, prop('toothbrush', 44, { x: 106, y: -10 })],
  11: [49, cel('M-120,0Q-80,-34 0,-30T120,0z', '#8A5A3C', { line: 4.5 }), prop('watermelon', 44, { x: 104, y: 10 })],
  12: [55, mattress(112, C.blue), prop('mirror', 46, { x: 42, y: -18 })],
  51: [55, ice],
  52: [55, ice],
  53: [55, ice],
};
const QUILTS = [C.red, C.yellow, C.green, C.pink, C.orange, C.teal, C.purple];

export default pictures('f22754', {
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
  neck: stack(
    line('M-80,66Q-60,-20 10,-4', INK, 44),
    line('M-80,66Q-60,-20 10,-4', '#FFB62E', 34),
    line('M-76,44l6,-14M-54,14l10,-8M-24,-2l12,2', '#C4793A', 11),
    cel('M0,-24Q30,-34 56,-10Q66,6 54,16Q30,26 0,18z', '#FFB62E'),
    line('M4,-26l-6,-20M20,-28l2,-20', INK, 8),
    line('M20,-4q6,6 12,0', INK, 4),
  ),
  ...things,
  ...Object.fromEntries(
    Object.entries(ROOM_OF).map(([id, [floor, bed, ...around]]) => [`${id}place`, furnished(floor, bed, around)]),
  ),
  ...Object.fromEntries(
    Object.entries(things).map(([id, thing], i) => [`${id}new`, inBed(thing, QUILTS[i % 7] ?? C.red)]),
  ),
  '10new': framed(stack(at(things[10], 0, -16), at(tub, 0, 51)), -140, -130, 280, 260),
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
