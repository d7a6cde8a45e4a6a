/** A belt with food that nobody has taken, and a table with a mat for each of them. */
import {
  arm,
  at,
  C,
  card,
  cel,
  centred,
  creature,
  type Drawing,
  ellipse,
  fill,
  framed,
  guest,
  halfHidden,
  INK,
  line,
  live,
  living,
  type PersonOptions,
  path,
  pictures,
  place,
  prop,
  roundRect,
  scene,
  shoppingBag,
  stack,
  tofu,
  words,
} from '../../../../kit/index.ts';

const tofuSmall = centred(tofu(62));
const DISHES: (string | Drawing)[] = [
  ...['shrimp', 'cut-of-meat', tofuSmall, 'egg', 'brown-mushroom', 'leafy-green', 'potato', 'ear-of-corn'],
  ...['roasted-sweet-potato', 'cucumber', 'eggplant', 'broccoli', 'bell-pepper', 'tomato', 'onion', 'carrot'],
  ...['pea-pod', 'crab', 'squid', 'oyster', 'dumpling', 'rice-ball', 'fish-cake-with-swirl', 'melon'],
];
const belt = framed(
  stack(
    cel('M-560,-38H560V38H-560z', '#5A5F7E'),
    Array.from({ length: 17 }, (_, i) => line(path`M${-560 + i * 70},-34V34`, '#7A80A3', 7)),
    line('M-560,-31H560M-560,31H560', '#C9D0E6', 6),
  ),
  -560,
  -44,
  1120,
  88,
);
/** Wrapped into a napkin, as a hospital hands them out. */
const newborn = stack(
  cel('M-62,-6C-72,-52 -24,-64 0,-62C28,-64 72,-50 62,-6C54,52 20,62 0,62C-22,62 -54,50 -62,-6z', '#FFFFFF', {
    shade: '#D9DCF2',
  }),
  prop('dumpling', 92, { y: -22 }),
  line('M-22,-14q7,7 14,0M8,-14q7,7 14,0', INK, 5),
  fill(ellipse(-27, -4, 7, 4) + ellipse(28, -4, 7, 4), '#FF9CA8'),
  cel('M-62,2Q-20,18 18,58Q-50,70 -62,2z', '#DDEBFF'),
  cel('M62,2Q30,10 -8,60Q52,66 62,2z', '#FFFFFF', { shade: '#D9DCF2' }),
);
const handkerchief = cel('M-6,0C-30,-30 -20,-60 -44,-84C-10,-78 6,-96 40,-88C26,-60 34,-30 8,0z', '#FFFFFF', {
  shade: '#D9DCF2',
});
const GUEST: PersonOptions = { hair: 'spiky', outfit: 'checked' };
const GIRL: PersonOptions = { sex: 'f', hair: 'tail', hairColour: 'red', outfit: 'tee' };

export default pictures('f24462', {
  bg: scene(place('restaurant.tables', { size: 'full', things: 'none' })),
  slats: belt,
  // The counter that the belt runs on, and the floor in its middle.
  island: stack(
    cel(roundRect(-390, -340, 780, 790, 20), '#A6ABCB'),
    cel(roundRect(-290, -246, 580, 598, 12), '#F3C68F', {
      inside: line('M-290,-190H290M-290,-120H290M-180,-246V40M-60,-246V40M60,-246V40M180,-246V40', '#E3AF74', 5),
    }),
  ),
  table: stack(cel(roundRect(-288, -44, 576, 394, 10), '#C98A5A'), cel(roundRect(-294, -48, 588, 22, 8), '#E0A673')),
  bed: stack(
    cel(roundRect(-44, -44, 88, 88, 12), '#FFF9EC', { shade: '#E6DCCB' }),
    cel(roundRect(-32, -38, 64, 28, 11), '#FFFFFF', { line: 3.5, shade: '#D9DCF2' }),
  ),
  quilt: cel('M-44,-16Q0,-24 44,-16V8Q44,18 34,18H-34Q-44,18 -44,8z', '#FFC2CF', { line: 4 }),
  soy: stack(
    cel('M-12,-58H12V-34Q30,-24 30,0V44Q30,52 20,52H-20Q-30,52 -30,44V0Q-30,-24 -12,-34z', '#5A3550'),
    cel(roundRect(-16, -70, 32, 18, 5), C.red),
    cel(roundRect(-30, 0, 60, 36, 3), '#FFE9B8', { line: 3.5 }),
    at(words('酱油', 24), 0, 18),
  ),
  phone: prop('mobile-phone', 78, { turn: 70 }),
  grandma: halfHidden(live('grandma', { mood: 'cry', armsDo: [{ to: [-128, 268] }, { to: [128, 268] }] }), 190),
  glad: halfHidden(
    live('grandma', {
      mood: 'happy',
      armsDo: [{ to: [-96, 262] }, { to: [132, 300] }],
      holds: [shoppingBag(C.green), prop('dumpling', 74, { y: -20 })],
    }),
    190,
  ),
  // They look at their telephones until something is given away.
  left: halfHidden(guest('客人', { ...GUEST, pose: 'phone', look: 1 }), 200),
  right: halfHidden(guest('姑娘', { ...GIRL, pose: 'phone', look: -1 }), 200),
  manager: halfHidden(guest('店长', { outfit: 'waiter', mood: 'shock', pose: 'cheeks' }), 200),
  dumplings: stack([-250, -150, -50, 50, 150, 250].map((x) => prop('dumpling', 78, { x }))),
  nursery: scene(place('restaurant.tables', { size: 'full', things: 'none' })),
  belt: stack(cel('M-560,-44H560V560H-560z', '#A6ABCB'), at(belt, 0, 10, { scale: 1.3 })),
  nurse: guest('店长2', { outfit: 'waiter', mood: 'cry', pose: 'hug', hugs: newborn }),
  mother: guest('姑娘2', { ...GIRL, mood: 'love', pose: 'hug', hugs: newborn, look: 1 }),
  father: guest('客人2', { ...GUEST, mood: 'cry', look: -1, armsDo: [{ to: [-70, 214] }, undefined] }),
  waves: live('grandma', {
    mood: 'happy',
    look: 1,
    armsDo: [undefined, 'wave'],
    holds: [undefined, handkerchief],
  }),
  leaves: creature('饺子', living(prop('dumpling', 130))),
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
