/** A belt with food that nobody has taken, and a table with a mat for each of them. */
import {
  arm,
  at,
  card,
  cel,
  centred,
  type Drawing,
  ellipse,
  fill,
  framed,
  guest,
  hand,
  line,
  live,
  path,
  pictures,
  place,
  prop,
  put,
  roundRect,
  scene,
  stack,
  tofu,
} from '../../../../kit/index.ts';

const tofuSmall = centred(tofu(62));
const DISHES: (string | Drawing)[] = [
  ...['shrimp', 'cut-of-meat', tofuSmall, 'egg', 'brown-mushroom', 'leafy-green', 'potato', 'ear-of-corn'],
  ...['roasted-sweet-potato', 'cucumber', 'eggplant', 'broccoli', 'bell-pepper', 'tomato', 'onion', 'carrot'],
  ...['pea-pod', 'crab', 'squid', 'oyster', 'dumpling', 'rice-ball', 'fish-cake-with-swirl', 'melon'],
];
const belt = framed(
  stack(
    cel('M-560,-48H560V48H-560z', '#5A5F7E'),
    Array.from({ length: 17 }, (_, i) => line(path`M${-560 + i * 70},-44V44`, '#7A80A3', 7)),
    line('M-560,-40H560M-560,40H560', '#C9D0E6', 7),
  ),
  -560,
  -54,
  1120,
  108,
);
const table = stack(
  cel(roundRect(-372, -462, 744, 412, 16), '#C98A5A', {
    inside: line('M-380,-356H380M-380,-256H380M-380,-156H380', '#B57646', 6),
  }),
);

export default pictures('f24462', {
  bg: scene(place('restaurant.tables', { size: 'full', things: 'none' }), put(table, 500, 875, { lit: true })),
  slats: belt,
  counter: cel(roundRect(-540, -138, 1080, 276, 10), '#8E93B5'),
  mat: cel(roundRect(-56, -46, 112, 92, 12), '#FFF3D6', { inside: fill('M-60,18H60V60H-60z', '#F2D9A8') }),
  glad: live('grandma', { pose: 'give', mood: 'happy' }),
  grandma: live('grandma', { pose: 'give', mood: 'sad' }),
  // Two who look at their telephones until something is given away.
  left: guest('客人', { hair: 'spiky', outfit: 'checked', pose: 'phone', mood: 'calm', look: 1 }),
  leftGlad: guest('客人', {
    hair: 'spiky',
    outfit: 'checked',
    pose: 'up',
    mood: 'love',
    holds: [prop('dumpling', 70)],
  }),
  right: guest('姑娘', { sex: 'f', hair: 'tail', hairColour: 'red', outfit: 'tee', pose: 'phone', mood: 'calm' }),
  rightGlad: guest('姑娘', { sex: 'f', hair: 'tail', hairColour: 'red', outfit: 'tee', pose: 'eat', mood: 'laugh' }),
  managerGlad: guest('店长', { outfit: 'waiter', mood: 'cry', pose: 'up' }),
  manager: guest('店长', { outfit: 'waiter', mood: 'shock', pose: 'cheeks' }),
  dumplings: stack(
    [-200, 210].map((x) => at(hand('open', { size: 0.6 }), x + (x < 0 ? -30 : 30), -4, { flip: x > 0 })),
    [-120, -40, 40, 120].map((x) => prop('dumpling', 74, { x })),
    [-80, 90].map((x) => at(hand('open', { size: 0.6 }), x, 92, { turn: -90 })),
  ),
  ...Object.fromEntries(DISHES.map((dish, i) => [i + 1, typeof dish === 'string' ? prop(dish, 70) : dish])),
  banner: card.plain(
    '#F2B98A',
    [belt, 150, 162],
    [
      stack(
        centred(tofu(158)),
        fill(ellipse(-30, 12, 8, 10) + ellipse(20, 12, 8, 10), '#3D2436'),
        line('M-14,38q9,-9 18,0', '#3D2436', 6),
        line('M-42,-4l16,-6M32,-4l-16,-6', '#3D2436', 6),
        prop('droplet', 30, { x: 36, y: 34 }),
      ),
      172,
      84,
    ],
    [arm('open', { sleeve: '#C98AC0', size: 0.8 }), 62, 56, { turn: 20 }],
  ),
});
