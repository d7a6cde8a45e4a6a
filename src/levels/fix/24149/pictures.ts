/** The night shift of a small clinic, heavy rain, and seven people who have looked it up. */
import {
  at,
  card,
  cel,
  centred,
  type Drawing,
  dripStand,
  ellipse,
  fill,
  headwear,
  hotWaterBottle,
  line,
  live,
  pictures,
  place,
  polygon,
  prop,
  repaired,
  roundRect,
  scene,
  shattered,
  stack,
  toilet,
  words,
} from '../../../../kit/index.ts';

const ecg = stack(
  cel(roundRect(-64, -40, 128, 80, 6), '#FFF3F5'),
  line('M-56,0H-30L-20,-24L-6,26L8,-14L16,0H56', '#E8304A', 6),
);
const lips = prop('mouth', 62);
const notes = stack(prop('musical-notes', 46, { x: -8 }), prop('musical-note', 34, { x: 34, y: -22 }));
const alarm = prop('alarm-clock', 66);
const rings = fill(ellipse(-28, 20, 19, 10) + ellipse(28, 20, 19, 10), '#5A4A8E', { opacity: 0.65 });
const blush = fill(ellipse(0, 10, 62, 40), '#FF3F5C', { opacity: 0.55 });
const page = (x: number, i: number, ...more: Drawing[]) =>
  at(
    cel(
      polygon([-88, i % 2 ? -62 : -74], [88, i % 2 ? -74 : -62], [88, i % 2 ? 70 : 82], [-88, i % 2 ? 82 : 70]),
      i % 2 ? '#FFF3DC' : '#FFFBF0',
      {
        inside: stack(more),
      },
    ),
    x,
    0,
  );
const small = line('M-66,-34H66M-66,-10H58M-66,14H66M-66,38H30', '#C9BFD2', 6);
/** Eleven pages on four laps. */
const article = stack(
  page(-266, 0, words('你可能', 42), at(words('得了……', 34), 0, 40)),
  page(-90, 1, at(words('以下全部', 38), 0, -10), at(words('的病', 38), 0, 34)),
  page(86, 0, at(words('第11页', 28), 0, -26), at(words('作者：梅诗', 32, { colour: '#E0445A' }), 0, 20)),
  page(262, 1, small),
  [-312, -220, -134, -50, 48, 132, 226, 316].map((x) => cel(ellipse(x, -66, 13, 17), '#FFD9BC', { line: 4 })),
);

export default pictures('f24149', {
  bg: scene(place('clinic.waiting', { size: 'full', time: 'night', weather: 'rain', things: 'none' })),
  doctor: live('doctor', { mood: 'smug', pose: 'crossed' }),
  hao: repaired(
    'boss',
    { mood: 'doubt', tilt: 12 },
    { head: [{ tilt: 14, mood: 'dizzy' }] },
    { drops: ['face', prop('sweat-droplets', 46, { x: 66, y: 10 }), false] },
  ),
  red: repaired(
    '脸红的',
    { sex: 'f', hair: 'long', hairColour: 'brown', outfit: 'dress', colour: '#FFD66B', mood: 'shy' },
    { body: [{}, { outfit: 'coat', colour: '#7A9EC9' }] },
    { blush: ['face', blush, false] },
  ),
  owl: repaired(
    '睡不着的',
    { hair: 'crew', outfit: 'pyjamas', mood: 'doubt' },
    { head: [{ face: { eyes: 'wide', mouth: 'flat' } }, 'sleep'] },
    {
      rings: ['eyes', rings, false],
      alarm: ['rightHand', alarm, shattered(alarm, 5)],
    },
  ),
  friend: repaired(
    '女友',
    { sex: 'f', hair: 'tail', outfit: 'skirt', mood: 'love', pose: 'sit' },
    { head: ['angry'] },
    { ecg: ['lap', false, at(ecg, 0, -10, { scale: 0.7 })] },
  ),
  hum: repaired(
    '哼歌的',
    { hair: 'spiky', outfit: 'tee', colour: '#5CC94C', mood: 'happy', pose: 'sit' },
    {},
    {
      notes: ['hair', at(notes, 54, -10), false],
      phones: ['face', false, at(centred(headwear('headphones')), 0, -24)],
    },
  ),
  drip: repaired(
    '输液的',
    { sex: 'f', hair: 'bun', outfit: 'pyjamas', colour: '#BFE3F5', mood: 'happy', pose: 'sit' },
    { head: ['cry'] },
    { hand: ['rightHand', prop('adhesive-bandage', 40), prop('adhesive-bandage', 40)] },
  ),
  belly: repaired(
    '肚子疼的',
    { sex: 'f', hair: 'curly', outfit: 'checked', colour: '#F2A24F', mood: 'happy', pose: 'sit' },
    { head: ['sick'] },
    { pad: ['belly', false, at(hotWaterBottle(74), 0, 10)] },
  ),
  ecg,
  coat: stack(line('M0,-70q0,-14 12,-14', '#5A4668', 6), prop('coat', 110)),
  player: stack(
    cel(roundRect(-34, -26, 68, 52, 8), '#3D7FE0'),
    cel(ellipse(-10, 0, 15), '#FFFFFF', { line: 3.5 }),
    line('M30,-20q22,-8 24,18', '#3D2436', 5),
  ),
  hammer: prop('hammer', 88),
  lips,
  pad: hotWaterBottle(84),
  cup: prop('drinking-glass', 76),
  water: prop('glass-of-water', 76),
  toilet: toilet({ width: 96 }),
  stand: dripStand(),
  article,
  banner: card.plain(
    '#7CCFC0',
    [prop('hammer', 170), 172, 48, { turn: -30 }],
    [cel(roundRect(84, 84, 134, 130, 18), '#F2A33A', { inside: fill(roundRect(84, 84, 30, 130, 0), '#FFC76B') }), 0, 0],
    [cel(roundRect(76, 68, 150, 28, 9), '#FFFFFF'), 0, 0],
    [cel(roundRect(94, 110, 114, 56, 6), '#FFF6E3', { line: 4 }), 0, 0],
    [words('一日三次', 26), 151, 138],
    [prop('pill', 60), 254, 138, { turn: 20 }],
    [prop('stethoscope', 84), 42, 124],
  ),
});
