/** Everybody watered one cactus; now twelve substitutes have to vanish before its owner turns the corner. */

import {
  at,
  C,
  cast,
  cel,
  type Drawing,
  dyed,
  ellipse,
  fill,
  line,
  live,
  note,
  pictures,
  place,
  poster,
  prop,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const pot = (colour: string = '#D9784E'): Drawing =>
  stack(cel('M-42,-10H42L32,50H-32z', colour), cel(roundRect(-50, -26, 100, 22, 6), colour));
const kettle = (colour: string): Drawing =>
  stack(
    line('M20,-22C44,-34 50,8 26,16', '#3D2436', 12),
    line('M20,-22C44,-34 50,8 26,16', colour, 5),
    cel('M-26,0L-52,-22L-44,-28L-22,-14z', colour, { line: 4 }),
    cel('M-26,-22H26L30,26H-30z', colour, { line: 4.5 }),
  );
const thorns = (points: readonly (readonly [number, number])[]) =>
  line(points.map(([x, y]) => `M${x},${y}l${x < 0 ? -14 : 14},-6`).join(''), '#FFF6E3', 4);
const cactus = stack(
  cel('M-22,0V-76Q0,-110 22,-76V0z', '#6DB35A'),
  cel('M22,-30H40V-56Q50,-66 56,-54V-14H22z', '#6DB35A', { line: 4.5 }),
  cel('M-22,-44H-38V-70Q-48,-80 -54,-68V-28H-22z', '#6DB35A', { line: 4.5 }),
);

const frame = (inside: Drawing) =>
  stack(cel(roundRect(-76, -74, 152, 148, 8), '#FFF6E3'), fill(roundRect(-64, -62, 128, 124, 4), '#7A5A8C'), inside);

/** A window that slides open and a bin whose lid lifts. */
const OPENINGS = {
  close: frame(
    stack(
      cel(roundRect(-64, -62, 128, 124, 4), '#7CC7E8'),
      line('M0,-62V62', '#FFF6E3', 10),
      fill('M-50,-50h30l-40,70v-50z', '#FFFFFF', { opacity: 0.5 }),
    ),
  ),
  open: frame(fill(roundRect(-64, -62, 128, 124, 4), '#5A3F6B')),
  knob: cel(roundRect(-9, -26, 18, 52, 8), C.yellow),
  bin: stack(cel('M-52,-36H52L42,64H-42z', '#5CA98C', { inside: line('M-20,-24L-16,52M20,-24L16,52', '#3F806A', 6) })),
  binopen: stack(cel('M-52,-36H52L42,64H-42z', '#5CA98C'), fill(ellipse(0, -34, 46, 9), '#2F5A4C')),
  lid: stack(
    cel(roundRect(-60, -12, 120, 24, 10), '#6DC3A2'),
    cel(roundRect(-16, -24, 32, 14, 6), '#6DC3A2', { line: 4 }),
  ),
};

export default pictures('f22370', {
  ...OPENINGS,
  bg: scene(
    place('lane.between', {
      time: 'evening',
      things: 'none',
      without: ['line1', 'line2', 'line3', 'chairLeft', 'chairRight'],
    }),
  ),
  chengNuo: live('chengNuo', { mood: 'scared', pose: 'phone', look: 1 }),
  umbrella: prop('umbrella', 120),
  home: live('xuKe', { mood: 'doubt', pose: 'think', look: 1 }),
  banner: poster(
    '#F2A25C',
    'rays',
    [line('M40,-10Q80,60 128,86M151,-10V80M262,-10Q222,60 174,86', '#3D2436', 25), 0, 0],
    [line('M40,-10Q80,60 128,86M151,-10V80M262,-10Q222,60 174,86', '#6FC9F0', 15), 0, 0],
    [pot(), 151, 150, { scale: 2 }],
    [prop('tropical-fish', 84), 151, 84, { turn: -12 }],
    [prop('droplet', 40), 60, 128],
    [prop('droplet', 40), 246, 122],
  ),
  1: stack(
    pot(),
    cel(ellipse(0, -26, 44, 11), '#7CC7E8', { line: 4 }),
    prop('tropical-fish', 50, { y: -46 }),
    line('M-30,-60l-8,-12M32,-60l8,-12', '#7CC7E8', 6),
  ),
  2: stack(
    note([], { width: 110, height: 110, colour: '#FFFFFF' }),
    fill(roundRect(-40, -40, 80, 84, 4), '#FFFFFF'),
    at(cactus, 0, 28, { scale: 0.62 }),
    line('M-26,32H26', '#D9784E', 12),
  ),
  3: stack(
    cel('M-20,-4V-92Q0,-120 20,-92V-4z', '#5FAE5A', { inside: line('M-8,-90V0M8,-90V0', '#3F8A4A', 4) }),
    thorns([
      [-18, -80],
      [-18, -56],
      [-18, -34],
      [18, -86],
      [18, -62],
      [18, -40],
    ]),
    at(pot('#E0AA6C'), 0, 20),
  ),
  4: stack(
    cel('M-44,-50Q0,-38 44,-50L38,50Q0,40 -38,50z', '#FFF6E3', { inside: fill('M-60,-16H60V20H-60z', '#6DB35A') }),
    at(words('肥料', 30, { colour: '#FFFFFF' }), 0, 3),
  ),
  5: stack(
    dyed(prop('cat', 112), '#8CE07A'),
    line(
      'M-44,-30l-14,-6M-48,-6l-16,0M-40,18l-14,8M44,-26l14,-6M46,0l16,0M38,24l14,8M-10,-56l-4,-14M14,-56l4,-14',
      '#FFF6E3',
      5,
    ),
    prop('hibiscus', 40, { x: 20, y: -56 }),
    at(pot(), 0, 62, { scale: 1.1 }),
  ),
  6: stack(
    [C.red, '#4FA3E0', C.yellow, '#9B78F0', '#4FCBC0'].map((colour, i) =>
      at(kettle(colour), i * 42 - 84, (i % 2) * 10, { scale: 0.74 }),
    ),
  ),
  7: stack(
    line('M40,86V-90H6', '#3D2436', 11),
    line('M40,86V-90H6', '#B9AFC6', 5),
    cel(roundRect(-14, -84, 36, 52, 8), '#BFE9F2'),
    line('M4,-32C4,0 -30,-20 -30,24', '#7CC7E8', 4),
    line('M-36,30q-4,-34 18,-40', '#8A7A4A', 8),
    at(pot(), -34, 56, { scale: 0.8 }),
  ),
  8: stack(pot(), fill(ellipse(0, -26, 40, 8), '#5A3F3F'), prop('umbrella', 96, { y: -74 })),
  9: stack(
    prop('seedling', 62, { x: -8, y: -56 }),
    cel('M-34,-36H18V20C40,18 60,28 58,50H-34z', C.yellow),
    cel(roundRect(-40, -44, 64, 16, 6), '#E0A92E', { line: 4 }),
  ),
  10: stack(
    line('M-180,-30H180', '#3D2436', 5),
    cel('M-160,-30H160V34Q80,44 0,34Q-80,24 -160,34z', C.red),
    at(words('许可我们对不', 40, { colour: '#FFE9A8', width: 250 }), -24, 2),
    prop('paintbrush', 48, { x: 126, y: 20 }),
  ),
  11: stack(
    at(cactus, 0, 6, { scale: 0.8 }),
    at(pot(), 0, 30, { scale: 0.8 }),
    at(note(['替3'], { width: 50, height: 40, turn: -8 }), 0, 46),
  ),
  21: stack(
    at(cast('duanAn', { mood: 'calm', pose: 'up', shadow: false }), 0, 96, { scale: 0.52 }),
    prop('broccoli', 70, { y: -130 }),
  ),
});
