/** The great hall at the bottom of the sea, where it has been too damp for eight hundred years. */
import {
  at,
  C,
  cel,
  chair,
  drop,
  ellipse,
  fill,
  guest,
  line,
  note,
  person,
  pictures,
  place,
  polygon,
  poster,
  prop,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const antlers = line(
  'M-30,-80C-40,-110 -64,-112 -70,-134M-44,-104L-30,-130M30,-80C40,-110 64,-112 70,-134M44,-104L30,-130',
  '#3D2436',
  17,
);
const antlersIn = line(
  'M-30,-80C-40,-110 -64,-112 -70,-134M-44,-104L-30,-130M30,-80C40,-110 64,-112 70,-134M44,-104L30,-130',
  '#F2C24A',
  8,
);
const octopus = stack(
  prop('octopus', 120),
  [-52, -18, 18, 52].map((x, i) =>
    at(
      cel('M-9,-26h18v30c12,2 16,8 16,16h-34z', [C.yellow, C.red, C.green, C.purple][i] ?? C.red, { line: 3.5 }),
      x,
      62,
    ),
  ),
);

export default pictures('f20264', {
  bg: scene(place('palace', { weather: 'sea' })),
  antlers: at(stack(antlers, antlersIn), 0, 0, { scale: 0.86 }),
  king: guest('龙王', {
    age: 'old',
    skin: '#8FD6C0',
    hair: 'bald',
    hairColour: 'white',
    outfit: 'robe',
    colour: '#3F6FC8',
    wears: ['beard'],
    mood: 'doubt',
    pose: 'hips',
    look: 1,
  }),
  plumber: guest('水管师傅', {
    hair: 'crew',
    outfit: 'worker',
    wears: ['helmet'],
    mood: 'shock',
    pose: 'hold',
    holds: [undefined, prop('wrench', 66)],
  }),
  dry: stack(
    fill(ellipse(0, 0, 108), '#FFF6E3', { opacity: 0.85 }),
    line(ellipse(0, 0, 108), '#3D2436', 9),
    line('M-74,-44Q-50,-80 -14,-88', '#FFFFFF', 9),
    at(chair({ colour: C.orange }), 0, 84, { scale: 0.8 }),
  ),
  banner: poster(
    '#2F7FB8',
    'dots',
    [
      person({
        age: 'old',
        skin: '#8FD6C0',
        hair: 'bald',
        outfit: 'robe',
        colour: '#E0453A',
        wears: ['beard'],
        mood: 'angry',
        pose: 'hold',
      }),
      150,
      310,
      { scale: 0.86 },
    ],
    [at(stack(antlers, antlersIn), 0, 0, { scale: 0.86 }), 150, 70],
    [cel('M-70,-10Q0,-30 70,-10L62,14Q0,-4 -62,14z', '#FFFFFF'), 150, 150],
    [prop('sweat-droplets', 50), 150, 172],
  ),
  shell: stack(
    cel('M-84,30C-96,-40 -50,-74 0,-74C50,-74 96,-40 84,30Q0,60 -84,30z', '#F7B7C6', {
      inside: line('M0,-70V40M-30,-66L-22,40M30,-66L22,40M-58,-46L-46,34M58,-46L46,34', '#D98AA0', 6),
    }),
  ),
  1: stack(
    line('M-80,-40Q0,-24 80,-40', '#FFFFFF', 5),
    cel('M-50,-36Q0,-28 50,-36V40Q0,48 -50,40z', '#FFE9BC', { inside: line('M-50,20Q0,28 50,20', '#E0453A', 7) }),
    prop('bubbles', 40, { x: 50, y: 10, line: 3 }),
  ),
  2: stack(note(['干燥剂'], { width: 92, height: 60, turn: -8 })),
  3: prop('umbrella', 120),
  4: stack(
    cel('M-50,-24H20Q46,-24 46,0Q46,24 20,24H-50z', C.pink),
    cel(roundRect(-6, 18, 24, 52, 8), '#D9608A'),
    prop('bubbles', 60, { x: -80, y: -6, line: 3 }),
  ),
  5: octopus,
  6: stack(
    cel('M-62,-16Q-54,34 -36,38H36Q54,34 62,-16z', C.red),
    cel(ellipse(0, -16, 62, 14), '#8FD6F2'),
    at(drop(20), 0, -56),
  ),
  7: stack(
    cel(polygon([-46, 50], [-20, -50], [20, -50], [46, 50]), C.yellow),
    at(words('小心', 22, { colour: '#3D2436' }), 0, -4),
    at(words('地干', 24, { colour: '#E0453A' }), 0, 28),
  ),
  8: stack(
    [
      [-24, 8],
      [6, 14],
      [30, 2],
      [4, -14],
    ].map(([x = 0, y = 0]) => cel(ellipse(x, y, 17), '#FFF6F9', { shade: '#E3CFE6' })),
  ),
  9: stack(
    cel('M-90,24Q-40,6 0,24T90,24L84,44Q40,56 0,42T-84,44z', '#4F8F4A'),
    cel('M-46,20H52Q44,-30 -10,-30Q-40,-26 -46,20z', C.blue),
    line('M-24,-28q20,-30 46,-6', '#3D2436', 9),
  ),
  10: prop('watch', 62),
  11: stack(
    prop('tropical-fish', 96),
    cel('M-24,0Q0,-10 24,0L28,40Q0,50 -28,40z', C.red, { inside: fill(roundRect(-8, -8, 16, 12, 2), '#FFFFFF') }),
  ),
  12: stack(
    cel(roundRect(-44, -62, 88, 124, 12), '#FFFFFF', {
      shade: '#D9D3EC',
      inside: fill(roundRect(-34, -20, 68, 72, 6), '#8FD6F2'),
    }),
    prop('fish', 40, { y: 18, line: 3 }),
    fill(roundRect(-30, -48, 60, 8, 3) + roundRect(-30, -36, 60, 8, 3), '#B9AFC6'),
  ),
});
