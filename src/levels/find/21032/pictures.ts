/** One hour of sun after forty days of rain: the street airs whatever has gone damp, and that is not only the washing. */
import {
  at,
  bin,
  C,
  cast,
  cel,
  certificate,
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
} from '../../../../kit/index.ts';

const MUSHROOM = cel('M-16,0Q-16,-18 0,-18Q16,-18 16,0z', '#E0453A', { line: 3.5 });
const bud = stack(
  line('M0,0V-22', '#5FAE5A', 5),
  cel('M0,-20Q-18,-34 -20,-18Q-10,-10 0,-20zM0,-20Q18,-34 20,-18Q10,-10 0,-20z', '#8CCB5E', { line: 3 }),
);
const grey = cel(
  'M-96,36C-140,36 -146,-18 -100,-24C-104,-70 -46,-84 -24,-56C-4,-94 66,-86 70,-38C118,-48 146,8 112,36z',
  '#C9D3E4',
);
const skylight = (open: boolean) =>
  stack(
    cel('M-66,-50H66L78,60H-78z', '#FFF6E3'),
    cel('M-52,-38H52L62,48H-62z', open ? '#4A3F6B' : '#7CC7E8'),
    open ? cel('M-78,-60L-66,-120H66L78,-60z', '#9ADBE8') : line('M0,-38V48M-58,6H58', '#FFF6E3', 8),
  );

export default pictures('f21032', {
  bg: scene(place('rooftop.tiles', { things: 'none', without: ['ladder'] })),
  yanLi: live('yanLi', { mood: 'happy', pose: 'cheer' }),
  cloud: grey,
  window: skylight(false),
  window2: skylight(true),
  trash: bin({ colour: '#5CA98C' }),
  trash2: bin({ colour: '#5CA98C', open: true }),
  banner: poster(
    '#7CC7E8',
    'rays',
    [line('M-170,0Q0,24 170,0', '#3D2436', 6), 151, 26],
    // It has rained for forty days.
    [prop('mushroom', 66), 108, 62, { turn: -16 }],
    [prop('mushroom', 84), 156, 54],
    [prop('mushroom', 58), 204, 78, { turn: 18 }],
    [prop('running-shoe', 170, { turn: -8 }), 151, 124],
    [line('M62,44L78,104M244,44L232,112', '#3D2436', 9), 0, 0],
    [line('M62,44L78,104M244,44L232,112', '#FFF6E3', 4), 0, 0],
    [stack([62, 244].map((x) => cel(roundRect(x - 6, 14, 12, 34, 3), C.yellow, { line: 3 }))), 0, 0],
  ),
  1: prop('sun-with-face', 150),
  2: stack(
    [-20, 20].map((x) => [
      line(`M${x},-6V-50`, '#3D2436', 27),
      line(`M${x},-6V-50`, '#FFDCC2', 18),
      cel(ellipse(x, -58, 17, 22), '#FFDCC2', { line: 4 }),
      line(`M${x - 9},-76v4M${x - 3},-80v4M${x + 4},-79v4M${x + 10},-75v4`, '#3D2436', 4),
    ]),
  ),
  3: stack(
    prop('running-shoe', 92),
    at(MUSHROOM, -16, -26),
    at(MUSHROOM, 14, -16, { scale: 0.7 }),
    at(MUSHROOM, -36, -16, { scale: 0.6 }),
  ),
  4: prop('womans-hat', 88),
  5: stack(
    cel(ellipse(0, 26, 62, 16), '#FFFFFF'),
    at(prop('cookie', 54), -20, 8, { turn: 10 }),
    cel('M-4,0Q20,-14 44,0Q56,30 40,34Q30,20 18,30Q0,30 -4,0z', '#D99A5C'),
  ),
  6: stack(
    line('M-190,-60Q0,-30 190,-60', '#3D2436', 5),
    [-130, -44, 44, 130].map((x, i) => [
      at(note(i === 2 ? ['5分'] : [], { width: 66, height: 82, turn: i * 4 - 6 }), x, 4),
      cel(roundRect(x - 5, -50, 10, 24, 3), C.yellow, { line: 3 }),
    ]),
  ),
  7: at(prop('cat', 92), 0, 0, { turn: 180 }),
  8: stack(
    certificate('奖状', { width: 130, height: 92, turn: 8 }),
    line('M-44,44v16M-10,50v20M30,52v14', '#7CC7E8', 7),
  ),
  9: stack(
    cel(ellipse(0, 24, 52, 44), '#D98A4E'),
    cel(ellipse(0, -10, 34, 26), '#D98A4E'),
    fill(ellipse(0, 14, 15), '#5A3A2A'),
    line('M0,-104V40', '#3D2436', 18),
    line('M0,-104V40', '#8A5A3C', 9),
    line('M-30,50l-6,16M24,54l4,16', '#7CC7E8', 6),
  ),
  10: stack(
    cel(roundRect(-64, -34, 128, 76, 6), '#B9784A', { inside: fill(roundRect(-54, -24, 108, 56, 3), '#FFF1DA') }),
    line('M-36,-24V32M-12,-24V32M12,-24V32M36,-24V32M-54,-6H54', '#8A5A3C', 4),
    [-36, -12, 12, 36].map((x, i) => [
      cel(ellipse(x, -14, 9, 6), '#3F4A7D', { line: 3 }),
      cel(ellipse(x, 10 + (i % 2) * 10, 9, 6), '#3F4A7D', { line: 3 }),
    ]),
    at(bud, -30, -34),
    at(bud, 34, -34, { scale: 0.8 }),
  ),
  11: stack(
    cel('M-56,-30H56C76,10 50,46 0,46C-50,46 -76,10 -56,-30z', '#D6F3FF', {
      inside: fill('M-80,-10H80V60H-80z', '#7FC8E8'),
    }),
    prop('tropical-fish', 56, { y: 14, line: 3 }),
    prop('sunglasses', 26, { x: -12, y: 10, line: 2 }),
  ),
  12: stack(
    at(cast('grandpa', { pose: 'sit', mood: 'smug', shadow: false }), 0, 90, { scale: 0.54 }),
    line('M-22,36l-12,-12M24,36l12,-12M0,30v-12', C.yellow, 6),
  ),
});
