/** A rented room after work; somebody who has never snored is on the stairs. */
import {
  at,
  boxBed,
  C,
  card,
  cel,
  door,
  drawer,
  ellipse,
  fill,
  fit,
  headOf,
  LOOKS,
  line,
  looseBoard,
  loosePaper,
  pendant,
  phone,
  pictures,
  place,
  prop,
  repaired,
  roundRect,
  rug,
  scene,
  stack,
  toilet,
  wallHole,
  words,
} from '../../../../kit/index.ts';

const COLOURS = ['#8FD8F2', '#F2A6BC', '#B5DF8A', '#FFD27A', '#C9B5FF'];
const disc = (i: number) =>
  stack(
    cel(ellipse(0, 0, 33), '#E8EEF6', { line: 5 }),
    fill(ellipse(0, 0, 22), COLOURS[i % 5] ?? '#FFFFFF'),
    at(words('呼', 22, { colour: '#3D2436' }), 0, 0),
  );
const rind = 'M-74,0Q-74,-62 0,-62T74,0Q74,60 0,60T-74,0z';
const stripes = line('M-44,-50Q-66,0 -42,48M-14,-60Q-24,0 -12,58M18,-60Q30,0 16,58M46,-48Q66,0 44,46', '#2F7D46', 9);
const melon = (cut: boolean) =>
  stack(
    cel(rind, '#5CB86A', { inside: stripes }),
    cut &&
      stack(
        cel(ellipse(0, -34, 56, 24), '#F4FFE8'),
        fill(ellipse(0, -33, 46, 18), '#F0566A'),
        fill(ellipse(-16, -34, 4, 6) + ellipse(8, -28, 4, 6) + ellipse(22, -38, 4, 6), '#3D2436'),
      ),
  );
const box = (full: boolean, plays = false) =>
  stack(
    cel(roundRect(-72, -26, 144, 52, 12), '#5B5F86'),
    fill(roundRect(-50, -10, 76, 9, 4), full ? '#FFD27A' : '#2A2C48'),
    cel(ellipse(50, -5, 9), full ? C.green : C.red, { line: 3 }),
    plays && at(words('呼——', 34, { colour: '#FFFFFF', line: 6 }), 0, -58),
  );
/** He has turned the rent into a studio; above the door hangs what it has earned him. */
const studio = stack(
  at(rug({ width: 460, height: 120, colour: '#9B78F0' }), -70, 372),
  // The sideboard under the console.
  cel(roundRect(-42, -12, 214, 132, 10), '#D99A5B', {
    inside: stack(fill(roundRect(-42, -12, 214, 18, 0), '#EDB57A'), line('M-42,84H172', '#A8673A', 5)),
  }),
  // What listens to the pillow.
  line('M-352,20L-350,-84L-262,-108', '#3D2436', 15),
  line('M-352,20L-350,-84L-262,-108', '#B9C0D8', 7),
  at(prop('studio-microphone', 74), -252, -76, { turn: 196 }),
  // A record of gold.
  cel(roundRect(252, -304, 116, 118, 8), '#7A4A34', { inside: fill(roundRect(263, -293, 94, 96, 4), '#FFF3DC') }),
  cel(ellipse(310, -252, 34), '#FFC93B', { line: 4 }),
  cel(ellipse(310, -252, 9), '#E8505F', { line: 3 }),
  fill(roundRect(282, -212, 56, 9, 3), '#D9A23B'),
  // The next one is being cut.
  prop('laptop', 118, { x: 116, y: 330 }),
  line('M84,318v-8M94,322v-22M104,320v-14M114,326v-34M124,320v-16M134,322v-24M144,318v-8', '#5CE08A', 5),
  prop('headphone', 62, { x: 188, y: 366, turn: 18 }),
);
/** From his hand to her mouth. */
const boom = stack(
  line('M-16,282L214,-34', '#3D2436', 14),
  line('M-16,282L214,-34', '#B9C0D8', 6),
  at(prop('studio-microphone', 70), 226, -54, { turn: 36 }),
);
const room = { colour: '#FFE9BC' };

/** Every hiding place joins in. */
const snores = stack(
  [
    [-290, 196],
    [60, -226],
    [-250, -10],
    [70, 300],
    [300, 250],
    [130, -160],
    [180, 160],
    [214, 0],
    [40, 120],
  ].map(([x = 0, y = 0], i) =>
    at(words('呼', 44 + (i % 3) * 8, { colour: '#FFFFFF', line: 6 }), x, y, {
      turn: ((i * 37) % 30) - 15,
    }),
  ),
);

export default pictures('f22038', {
  snores,
  studio,
  boom,
  bg: scene(
    place('oneRoom.room', {
      size: 'full',
      things: 'furniture',
      time: 'evening',
      without: ['wardrobe', 'bath', 'fridge', 'kitchen', 'bed', 'table', 'stool', 'board', 'ceiling', 'wallpaper'],
      move: { window: [-150, 0] },
    }),
  ),
  ...Object.fromEntries(Array.from({ length: 10 }, (_, i) => [`cd${i + 1}`, disc(i)])),
  knife: prop('kitchen-knife', 84),
  melon: melon(false),
  melon2: melon(true),
  lid: cel('M-54,16Q-50,-26 0,-28T54,16Q0,36 -54,16z', '#5CB86A', {
    inside: line('M-26,-30Q-36,0 -30,30M4,-32V34M34,-28Q40,0 34,30', '#2F7D46', 9),
  }),
  lamp: pendant({ on: true, colour: '#FF9B6B', cord: 200 }),
  bed: boxBed({ width: 290, colour: '#6FB9F2', leaf: 'shut' }),
  bed2: boxBed({ width: 290, colour: '#6FB9F2', leaf: 'open' }),
  phone: at(phone([], { height: 130 }), 0, 0, { turn: 82 }),
  phone2: phone(['1%'], { height: 170 }),
  paper: loosePaper({ ...room, leaf: 'ajar' }),
  paper2: stack(wallHole(), loosePaper({ ...room, leaf: 'open' })),
  board: looseBoard({ colour: '#C08A58', leaf: 'ajar' }),
  board2: looseBoard({ colour: '#C08A58', leaf: 'open' }),
  plant: prop('potted-plant', 150),
  console: box(false),
  console1: box(true),
  console2: box(true, true),
  toilet: toilet({ width: 78 }),
  chest: drawer({ width: 150 }),
  chest2: drawer({ width: 150, open: true }),
  door: door({ width: 112, height: 240, colour: '#8FC3CF' }),
  door2: door({ width: 112, height: 240, colour: '#8FC3CF', open: true }),
  nuo: repaired(
    'chengNuo',
    { mood: 'scared' },
    {},
    {
      belly: [
        'belly',
        false,
        cel('M-34,-26Q0,-40 34,-26V22H-34z', '#FBCBA6', { inside: line('M0,0v6', '#B9764E', 5) }),
      ],
    },
  ),
  ke: repaired('xuKe', { mood: 'angry', pose: 'hips' }, { whole: [{}, { mood: 'sleep' }] }),
  face: fit(headOf({ ...LOOKS.xuKe, mood: 'happy' }), 64, 64),
  banner: card.plain(
    card.ground('plain', '#C9B5FF'),
    [melon(true), 130, 110, { scale: 1.3 }],
    [disc(0), 140, 50],
    [disc(1), 240, 120],
  ),
});
