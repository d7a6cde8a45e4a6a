/** The yearly test of ghosts, at three in the morning: everybody only says how cute they are. */
import {
  at,
  C,
  card,
  cel,
  dressUp,
  drop,
  ellipse,
  fill,
  guest,
  head,
  LOOKS,
  line,
  monitor,
  type PersonOptions,
  type PlaceName,
  phone,
  pictures,
  place,
  prop,
  roundRect,
  scene,
  stack,
  wet,
  words,
} from '../../../../kit/index.ts';

const ghostly = (look: PersonOptions): PersonOptions => ({
  skin: '#DDE3FA',
  hairColour: 'white',
  shadow: false,
  mood: 'sad',
  ...look,
});
const haunted = (where: PlaceName, options: Parameters<typeof place>[1] = {}) =>
  scene(place(where, { time: 'night', things: 'furniture', ...options }));
const roll = stack(
  cel(roundRect(-34, -22, 68, 44, 20), '#D9B98A'),
  cel(ellipse(32, 0, 9, 22), '#C49A62', { line: 3 }),
  line('M-20,22V40H-4', '#FFFFFF', 6),
);
const lock = stack(prop('unlocked', 60), line('M-20,-34L20,34', C.red, 6));
const tap_ = stack(
  cel('M-34,-16H10Q34,-16 34,10V22H14V8Q14,4 8,4H-34z', '#C9C3D6'),
  cel(roundRect(-22, -36, 30, 14, 5), C.blue),
  at(drop(22), 24, 44),
  prop('snowflake', 24, { x: -20, y: 30 }),
);
const bricks = stack(
  [
    [-44, 0, C.red],
    [-14, 10, C.yellow],
    [18, -4, C.blue],
    [46, 8, C.green],
  ].map(([x, y, colour]) =>
    at(
      stack(
        cel(roundRect(-14, -10, 28, 22, 4), String(colour)),
        cel(roundRect(-8, -17, 16, 8, 3), String(colour), { line: 3 }),
      ),
      Number(x),
      Number(y),
    ),
  ),
);
const monday = stack(prop('alarm-clock', 62), at(words('周一', 22, { colour: C.red }), 0, 2));
const sheet_ = (title: string, colour: string) =>
  stack(
    cel(roundRect(-30, -38, 60, 76, 5), '#FFFFFF', { inside: fill('M-34,-40h70v22h-70z', colour) }),
    at(words(title, 22), 0, 2),
    line('M-18,20h36', '#B9AFC6', 4),
  );
const lowPhone = stack(phone([], { height: 84 }), prop('low-battery', 36));
const bubble_ = stack(cel('M-44,-26H44V16H-6L-22,34V16H-44z', '#7FD66A'), at(words('在吗', 30), 0, -5));
const selfie = stack(
  phone([], { height: 90 }),
  at(head({ sex: 'f', mood: 'shock', hair: 'long' }), 0, 0, { scale: 0.32 }),
);
const leaf = stack(cel(ellipse(0, 0, 12, 5), '#FFFFFF', { line: 2.5 }), cel(ellipse(4, 0, 4, 6), C.green, { line: 2 }));
const marbles = stack(
  [
    [-40, 0, C.blue],
    [-10, 8, C.green],
    [24, -2, C.red],
    [52, 8, C.yellow],
  ].map(([x, y, colour]) => stack(cel(ellipse(Number(x), Number(y), 11), String(colour), { line: 3 }))),
);
const drill = stack(
  cel('M-40,-18H14V12H-12L-16,44H-38L-34,12H-40z', C.orange),
  cel('M14,-10H40L52,-3L40,4H14z', '#C9C3D6'),
);
const file = stack(sheet_('未存', '#8FB8E8'), prop('warning', 30, { x: 22, y: -30 }));
const meeting = stack(
  cel(roundRect(-48, -28, 96, 56, 10), '#FFFFFF'),
  at(words('5点开会', 24, { colour: C.red }), 0, 1),
);
const crashed = monitor(
  stack(fill(roundRect(-90, -60, 180, 110, 4), '#3F6FD8'), at(words('×_×', 56, { colour: '#FFFFFF' }), 0, -4)),
  { width: 130 },
);
const linen = cel('M-34,40Q-40,-20 0,-42Q40,-20 34,40L17,28L0,40L-17,28z', '#F7F5FF', {
  inside: fill(ellipse(-10, -8, 4, 6) + ellipse(10, -8, 4, 6), '#3D2436'),
});

export default pictures('f22993', {
  bg0: haunted('washroom.cubicles'),
  bg1: haunted('bedroom'),
  bg2: haunted('classroom.rows'),
  bg3: haunted('bedroom.wardrobe'),
  bg4: haunted('look.mirror'),
  bg5: haunted('stairs.landing'),
  bg6: haunted('busStop', { weather: 'rain' }),
  bg7: haunted('officeFloor.desks'),
  kao: guest(
    '考官',
    ghostly({ age: 'old', hair: 'topknot', as: 'courtier', wears: ['longBeard'], mood: 'scared', look: -1 }),
  ),
  ...dressUp('p0', '厕所鬼', ghostly({ sex: 'f', hair: 'long', outfit: 'gown' }), { 81: ['leftHand', roll] }),
  ...dressUp('p1', '床下鬼', ghostly({ hair: 'short', outfit: 'pyjamas', colour: '#C9D3F2' }), {
    86: ['rightHand', prop('mosquito', 50)],
    87: ['leftHand', monday],
  }),
  ...dressUp('p2', '教室鬼', ghostly({ age: 'child', hair: 'crew', outfit: 'school' }), {
    88: ['leftHand', sheet_('点名', C.red)],
    89: ['rightHand', sheet_('小测', C.yellow)],
  }),
  ...dressUp(
    'p3',
    'ghost',
    { mood: 'scared' },
    { 90: ['leftHand', lowPhone], 91: ['rightHand', at(bubble_, 26, -40)] },
  ),
  ...dressUp('p4', '镜中鬼', ghostly({ sex: 'f', hair: 'wavy', outfit: 'qipao', colour: '#B79AE8' }), {
    92: ['leftHand', selfie],
    93: ['mouth', leaf],
  }),
  ...dressUp('p5', '楼上鬼', ghostly({ hair: 'spiky', outfit: 'hoodie', colour: '#B9C6E8' }), {
    95: ['leftHand', drill],
  }),
  ...dressUp('p6', '下雨鬼', ghostly({ sex: 'f', age: 'child', hair: 'twin', outfit: 'raincoat', colour: '#DDE8FF' }), {
    96: ['leftHand', wet(prop('socks', 50))],
    97: ['feet', wet(prop('mans-shoe', 50))],
    98: ['rightHand', at(stack(prop('umbrella', 92), line('M-20,-20l14,14M10,-24l8,18', '#3D2436', 5)), 16, -40)],
  }),
  ...dressUp(
    'p7',
    '加班鬼',
    ghostly({
      hair: 'receding',
      outfit: 'suit',
      colour: '#9AA6D0',
      legs: '#9AA6D0',
      wears: ['glasses'],
      mood: 'sleep',
    }),
    { 100: ['leftHand', at(meeting, -20, -20)] },
  ),
  82: lock,
  84: tap_,
  85: bricks,
  94: marbles,
  99: file,
  101: crashed,
  83: linen,
  banner: card.whole('#2F2F6B', head({ ...LOOKS.ghost, mood: 'scared' }), { scale: 1.15, x: 112 }, [
    lowPhone,
    232,
    94,
    { scale: 1.3, turn: 8 },
  ]),
});
