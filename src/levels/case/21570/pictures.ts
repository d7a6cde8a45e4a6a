/** Outside a small airport on an island: two men in one pair of trousers, so to speak. */
import {
  arm,
  at,
  C,
  card,
  cel,
  clipTo,
  clothBanner,
  ellipse,
  fill,
  guest,
  hand,
  line,
  type PersonOptions,
  person,
  photo,
  pictures,
  pillow,
  place,
  prop,
  put,
  roundRect,
  scene,
  slipper,
  stack,
  words,
} from '../../../../kit/index.ts';

const FLOWERS: PersonOptions = { skin: 'tan', hair: 'crew', outfit: 'flowered', legs: '#35BDB2' };
const ONE: PersonOptions = { ...FLOWERS, colour: '#FF9A3D', wears: [['cap', '#FFCB3D']] };
const OTHER: PersonOptions = { ...FLOWERS, colour: '#E8709A', wears: [['cap', '#4F8FD9']] };
const board = (name: string, colour: string) =>
  stack(
    cel(roundRect(-9, 0, 18, 150, 5), '#B5713F'),
    cel(roundRect(-110, -62, 220, 120, 12), colour),
    cel(roundRect(-96, -48, 192, 92, 8), '#FFFFFF', { line: 3 }),
    at(words(name, 54), 0, -2),
  );
const wrist = stack(
  cel(roundRect(-34, -15, 68, 30, 13), '#FFF1DC'),
  cel(ellipse(0, 0, 21), '#FFF1DC'),
  line('M0,0V-12M0,0H10', '#D9A577', 5),
);
const couch = stack(
  line('M-90,40L-40,-10M-40,40L-90,-10M90,40L40,-10M40,40L90,-10', '#3D2436', 9),
  cel(roundRect(-118, -24, 236, 26, 10), '#5FAE5A'),
  at(pillow(64), -78, -44),
);
const coast = (time: 'day' | 'evening' | 'dawn') =>
  scene(
    place('road.sea', { time, signs: ['又见面了'] }),
    ...[190, 400, 610, 820].map((x) => put(prop('palm-tree', 250), x, 350)),
  );
const breakfast = stack(
  cel(roundRect(-250, -170, 500, 340, 30), '#43365C'),
  fill(roundRect(-222, -144, 444, 288, 14), '#FFE9BC'),
  prop('steaming-bowl', 180, { y: 30 }),
  prop('chopsticks', 130, { x: -100, y: -60, turn: 30 }),
  prop('chopsticks', 130, { x: 110, y: -60, flip: true, turn: -30 }),
);
const halfOf = (scale: number) =>
  at(
    photo(
      stack(
        at(person({ ...OTHER, mood: 'happy', shadow: false }), -6, 52, { scale: 0.27 }),
        at(hand('open', { size: 0.16 }), 18, 0, { turn: 180 }),
      ),
    ),
    0,
    0,
    { scale },
  );

export default pictures('f21570', {
  bg1: scene(place('station.gate', { signs: ['海岛机场'], things: 'furniture' })),
  bg2: scene(place('beach', { things: 'furniture' }), put(clothBanner('欢迎上岛', { width: 380 }), 500, 210)),
  bg3: scene(
    place('road.sea', { things: 'none' }),
    put(prop('palm-tree', 280), 130, 360),
    put(prop('palm-tree', 280, { flip: true }), 880, 360),
  ),
  bglap1: coast('evening'),
  bglap2: coast('dawn'),
  man_1: guest('黄帽', { ...ONE, mood: 'happy', pose: 'point', look: 1 }),
  man_2: guest('蓝帽', { ...OTHER, mood: 'smug', armsDo: ['up', 'give'], look: -1 }),
  driver: guest('大妈', {
    sex: 'f',
    hair: 'curly',
    hairColour: 'grey',
    outfit: 'flowered',
    colour: '#5FAE5A',
    legs: '#35BDB2',
    mood: 'angry',
    pose: 'hips',
    weight: 0.5,
  }),
  busStop: stack(
    cel(roundRect(-8, -20, 16, 210, 5), '#7E8EC0'),
    cel(roundRect(-84, -110, 168, 116, 16), C.teal),
    prop('bus', 76, { y: -72 }),
    at(words('站', 40, { colour: '#FFFFFF' }), 0, -22),
  ),
  photo: halfOf(1.1),
  photoBig: stack(
    cel(roundRect(-220, -270, 440, 540, 14), '#FFFFFF'),
    clipTo(
      stack(
        fill('M-190,-240H190V180H-190z', '#A8DDF5'),
        at(person({ ...OTHER, mood: 'happy', shadow: false }), -20, 260, { scale: 1.1 }),
        at(arm('open', { sleeve: C.orange, skin: 'tan', size: 0.9 }), 50, 76, { turn: 190 }),
      ),
      'M-190,-240H190V180H-190z',
    ),
    line('M-190,-240H190V180H-190z', '#3D2436', 6),
  ),
  phone: prop('mobile-phone', 92),
  filmBig: breakfast,
  sleeve: at(
    cel('M-44,-30Q0,-40 44,-30L50,30Q0,42 -50,30z', '#E8709A', { inside: line('M-44,18Q0,28 46,18', '#B84A74', 6) }),
    0,
    0,
  ),
  25: board('何慢仪', C.orange),
  23: stack(at(slipper(96, C.red), -42, 0), at(slipper(96, C.blue), 44, 4)),
  15: wrist,
  17: stack(prop('spiral-shell', 56), prop('coral', 36, { x: 26, y: 14 })),
  20: couch,
  19: board('河曼仪', C.blue),
  24: halfOf(1),
  18: prop('chopsticks', 80),
  21: wrist,
  16: prop('hibiscus', 70),
  banner: card.rivals(
    '#7FD3C8',
    { ...ONE, mood: 'angry' },
    { ...OTHER, mood: 'angry' },
    stack(
      at(board('何慢仪', C.orange), -12, -34, { scale: 0.62, turn: -8 }),
      at(board('河曼仪', C.blue), 14, 34, { scale: 0.62, turn: 6 }),
    ),
  ),
});
