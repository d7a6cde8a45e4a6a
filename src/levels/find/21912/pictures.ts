/** A student's room in the dog days, and somebody in it who likes it cold. */
import {
  at,
  bin,
  cel,
  centred,
  guest,
  line,
  note,
  pictures,
  pillow,
  place,
  polygon,
  poster,
  prop,
  roundRect,
  scene,
  stack,
  waterCooler,
  words,
} from '../../../../kit/index.ts';

const tileOf = (points: readonly [number, number][]) =>
  cel(polygon(...points), '#9FB8D6', { inside: line('M-40,-6H40', '#7F9ABF', 4) });
const order = (text: string) =>
  stack(cel(roundRect(-190, -36, 380, 72, 12), '#FFFFFF'), prop('fish', 50, { x: -146 }), at(words(text, 36), 24, 0));
const HIDE = '#C3D5DD';
/** A heap of clothes that has a tail. */
const pile = stack(
  cel('M120,52C160,44 176,10 164,-30C190,-34 206,-18 206,0C226,-6 244,8 246,28C214,30 196,60 150,84z', HIDE),
  cel('M-190,92C-190,10 -130,0 -90,-50C-50,-104 40,-100 74,-44C130,-30 176,30 176,92z', '#7F98D0'),
  cel('M-150,92C-140,30 -80,20 -30,44C20,10 110,24 130,92z', '#F2B45A', {
    inside: line('M-90,40L-70,96M-20,46L-14,96M54,36L50,96', '#DB9438', 9),
  }),
  cel('M-84,-44C-60,-96 30,-96 66,-42L40,0C10,-22 -30,-22 -58,2z', '#F7F1FF', {
    inside: line('M-70,-34Q0,-70 60,-30M-60,-12Q0,-46 46,-10', '#E8556E', 9),
  }),
  prop('socks', 74, { x: 118, y: 24, turn: 14 }),
  prop('jeans', 92, { x: -122, y: 36, turn: -16 }),
);
const mop = stack(
  line('M0,-90V60', '#3D2436', 17),
  line('M0,-90V60', '#B5713F', 9),
  cel('M-40,50Q0,36 40,50L52,96Q26,86 0,98Q-26,86 -52,96z', '#D9DEEC'),
);
const stand = stack(
  line('M0,-100V90M-40,90H40M0,-80Q-36,-90 -40,-60M0,-80Q36,-90 40,-60', '#3D2436', 17),
  line('M0,-100V90M-40,90H40M0,-80Q-36,-90 -40,-60M0,-80Q36,-90 40,-60', '#B5713F', 8),
);
const freezer = stack(
  cel(roundRect(-100, -60, 200, 150, 12), '#E6F4F7'),
  cel(roundRect(-106, -76, 212, 32, 10), '#FFFFFF'),
  at(words('冰', 46, { colour: '#4F8FD9' }), 0, 24),
);
const seal = prop('seal', 220);
const laundry = stack(
  line('M0,-80V-50', '#3D2436', 7),
  cel('M-50,-50H50L60,60Q0,80 -60,60z', '#7CC7E8', { inside: line('M-50,-34H50', '#FFFFFF', 6) }),
  at(words('洗', 44, { colour: '#FFFFFF' }), 0, 14),
);

export default pictures('f21912', {
  bg: scene(place('oneRoom.dorm', { time: 'evening', things: 'furniture', without: ['locker'] })),
  trash: bin({ width: 100 }),
  stand,
  freezer,
  hole: cel(roundRect(-88, -56, 176, 112, 6), '#5A4A42'),
  student: guest('大学生', {
    hair: 'spiky',
    outfit: 'tee',
    colour: '#5CC9A0',
    wears: ['glasses'],
    mood: 'scared',
    pose: 'sit',
    shadow: false,
    look: 1,
  }),
  pile,
  mop,
  seal: stack(seal, prop('thermometer', 66, { x: -34, y: -40, turn: 70 })),
  towel: stack(
    line('M0,-74V-58M-50,-56H50', '#3D2436', 9),
    cel('M-44,-54H44V46Q0,58 -44,46z', '#FFFFFF', { inside: line('M-44,20H44M-44,4H44', '#7CC7E8', 8) }),
  ),
  cooler: centred(waterCooler()),
  drops: prop('droplet', 40),
  list: stack(
    cel(roundRect(-230, -290, 460, 580, 16), '#FFF6E3'),
    at(words('鱼订单', 60, { colour: '#2B5F9B' }), 0, -220),
  ),
  line1: order('早饭 十条'),
  line2: order('午饭 二十条'),
  line3: order('点心 八条'),
  line4: order('晚饭 三十条'),
  line5: order('半夜饿 五条'),
  piece1: tileOf([
    [-26, -24],
    [22, -24],
    [26, 20],
    [-24, 24],
  ]),
  piece2: tileOf([
    [-26, -22],
    [26, -26],
    [20, 24],
    [-20, 20],
  ]),
  piece3: tileOf([
    [-22, -26],
    [26, -20],
    [24, 24],
    [-26, 18],
  ]),
  piece4: tileOf([
    [-40, -22],
    [36, -24],
    [40, 22],
    [-34, 24],
  ]),
  piece5: tileOf([
    [-36, -24],
    [40, -20],
    [34, 24],
    [-40, 20],
  ]),
  dasao: guest('宿管阿姨', {
    sex: 'f',
    hair: 'curly',
    hairColour: 'red',
    outfit: 'flowered',
    colour: '#4F8FD9',
    weight: 0.4,
    mood: 'doubt',
    pose: 'hips',
  }),
  1: stack(
    line('M-44,0H34M-24,-18V18M-4,-20V20M16,-16V16', '#3D2436', 15),
    line('M-44,0H34M-24,-18V18M-4,-20V20M16,-16V16', '#FFFFFF', 7),
    cel('M34,-18L64,0L34,18z', '#FFFFFF'),
    cel('M-44,0L-64,-16V16z', '#FFFFFF'),
  ),
  2: laundry,
  3: tileOf([
    [-40, -26],
    [40, -26],
    [40, 26],
    [-40, 26],
  ]),
  4: stack(freezer, prop('seal', 92, { y: -74 }), prop('fish', 44, { x: 66, y: -66 })),
  5: note(['鱼订单'], { width: 120, height: 120, size: 32, turn: 4 }),
  6: cel('M-44,-26H44V26Q0,38 -44,26z', '#CDEBFA', { inside: line('M-44,8H44', '#7CC7E8', 8) }),
  7: stack(
    [-34, 0, 34].map((x, i) =>
      at(cel(roundRect(-20, -32, 40, 64, 6), ['#FF9AB5', '#7CC7E8', '#FFE066'][i] ?? '#FFFFFF'), x, i % 2 ? -6 : 6, {
        turn: i * 24 - 24,
      }),
    ),
  ),
  8: stack(stand, at(mop, 0, 0, { scale: 0.9 }), prop('ribbon', 44, { y: 26 }), prop('top-hat', 56, { y: -100 })),
  banner: poster('#A8D8EE', 'floor', [seal, 176, 96, { scale: 0.82 }], [pillow(90), 80, 130]),
});
