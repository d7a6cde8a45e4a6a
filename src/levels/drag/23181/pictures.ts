/** From the school gate to the zoo: everybody knows somebody, and what one gives the next one holds. */
import {
  at,
  bust,
  C,
  cel,
  coin,
  type Drawing,
  ellipse,
  fill,
  fit,
  framed,
  LOOKS,
  line,
  nobody,
  type PersonOptions,
  pictures,
  portrait,
  poster,
  prop,
  small,
  stack,
} from '../../../../kit/index.ts';

const link = (look: PersonOptions, left: Drawing | undefined, right: Drawing | undefined) =>
  framed(
    stack(
      at(small(bust({ ...look, shadow: false }, 62), 0.58), 0, 71),
      left && at(fit(left, 44, 44), -40, 46),
      right && at(fit(right, 44, 44), 40, 46),
    ),
    -63,
    -71,
    126,
    142,
  );
const [balloon, money, news, map, bread, wheat] = [
  prop('balloon', 60),
  coin('', 60),
  prop('newspaper', 60),
  prop('world-map', 60),
  prop('baguette-bread', 60),
  prop('sheaf-of-rice', 60),
];
const [tulip, water, notes, horn, nose, carrot, bucket] = [
  prop('tulip', 60),
  prop('sweat-droplets', 60),
  prop('musical-notes', 60),
  prop('trumpet', 60),
  cel(ellipse(0, 0, 24), C.red),
  prop('carrot', 60),
  prop('bucket', 60),
];
const road =
  'M-270,-254H250Q334,-254 334,-169Q334,-84 250,-84H-250Q-334,-84 -334,1Q-334,86 -250,86H250Q334,86 334,171Q334,256 250,256H-200';

/** The town from above: everything that one passes on the way to the zoo. */
const town = framed(
  stack(
    fill('M-500,-420H500V420H-500z', '#B5D98A'),
    [
      [-300, -170, 180],
      [210, -10, 200],
      [-180, 176, 220],
      [300, 330, 160],
      [0, -340, 260],
    ].map(([x = 0, y = 0, w = 0]) => fill(ellipse(x, y, w, 34), '#C9E6A0')),
    [
      ['school', 74, -352, -168],
      ['house-with-garden', 60, -452, -260],
      ['deciduous-tree', 56, 440, -300],
      ['convenience-store', 66, 350, 2],
      ['evergreen-tree', 58, 452, 60],
      ['deciduous-tree', 60, -452, 10],
      ['ferris-wheel', 74, -350, 166],
      ['evergreen-tree', 62, -450, 230],
      ['house-with-garden', 62, 446, 250],
      ['fountain', 58, 352, 326],
    ].map(([name, size, x, y]) => prop(String(name), Number(size), { x: Number(x), y: Number(y) })),
  ),
  -500,
  -420,
  1000,
  840,
);

export default pictures('f23181', {
  wall: town,
  way: stack(line(road, '#3D2436', 118), line(road, '#8E88A0', 106), line(road, '#FFF6E3', 7, { dash: '26 22' })),
  elephant: prop('elephant', 150, { flip: true }),
  nobody: nobody(),
  3: link({ ...LOOKS.chengGuo, mood: 'happy' }, undefined, balloon),
  1: link({ sex: 'f', age: 'child', hair: 'twin', outfit: 'school', mood: 'talk' }, balloon, money),
  2: link({ hair: 'curly', outfit: 'checked', wears: ['moustache'], mood: 'laugh' }, money, news),
  4: link({ sex: 'f', hair: 'bob', outfit: 'apron', colour: '#35BDB2', wears: ['glasses'], mood: 'calm' }, news, map),
  5: link({ ...LOOKS.rider, mood: 'happy' }, map, bread),
  6: link({ as: 'cook', weight: 0.8, mood: 'happy' }, bread, wheat),
  7: link(
    { age: 'old', hair: 'receding', hairColour: 'white', outfit: 'tang', wears: ['longBeard', 'flour'] },
    wheat,
    tulip,
  ),
  8: link(
    { sex: 'f', hair: 'tail', hairColour: 'red', outfit: 'dungarees', wears: ['strawHat'], mood: 'doubt' },
    tulip,
    water,
  ),
  9: link({ as: 'conductor', mood: 'laugh' }, water, notes),
  10: link(
    { sex: 'f', hair: 'wavy', outfit: 'gown', colour: '#9B78F0', wears: ['necklace'], mood: 'talk' },
    notes,
    horn,
  ),
  11: link({ as: 'clown', mood: 'laugh' }, horn, nose),
  12: link({ as: 'doctor', sex: 'f', mood: 'calm' }, nose, carrot),
  13: link({ as: 'farmer', skin: 'tan', mood: 'smug' }, carrot, bucket),
  14: link(
    { hair: 'crew', outfit: 'worker', colour: '#7A8FB5', wears: [['cap', '#4E9A6A'], 'beard'], mood: 'happy' },
    bucket,
    undefined,
  ),
  banner: poster(
    '#FFC861',
    'plain',
    [prop('elephant', 190), 222, 92],
    [line('M0,96H150', '#3D2436', 8), 0, 20],
    [portrait({ ...LOOKS.chengGuo, mood: 'laugh' }), 62, 110],
  ),
});
