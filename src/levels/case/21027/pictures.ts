/** One day by the rules, from before dawn until after supper. */
import {
  at,
  bottle,
  C,
  card,
  cel,
  centred,
  clipTo,
  clock,
  ellipse,
  fill,
  gaze,
  guest,
  head,
  LOOKS,
  line,
  live,
  ownScene,
  path,
  person,
  pictures,
  place,
  prop,
  put,
  roundRect,
  scene,
  slipper,
  stack,
  stool,
  table,
  television,
  washbasin,
  words,
} from '../../../../kit/index.ts';

const RULES = [
  '一 天没亮别开灯',
  '二 洗完澡盖镜子',
  '三 听穿拖鞋的',
  '四 钟响再吃药片',
  '五 别去四楼半',
  '六 只回第二封信',
  '七 方姐来就不在',
  '八 酒换成水果',
  '九 看背面',
];
const paper = (lines: readonly string[], width = 420, height = 560) =>
  stack(
    cel(roundRect(-width / 2, -height / 2, width, height, 10), '#FFF6E3'),
    lines.map((text, i) =>
      at(words(text, 38, { width: width - 50 }), 0, (i - (lines.length - 1) / 2) * (height / 10.4)),
    ),
    cel(ellipse(0, -height / 2 + 4, 13), C.red, { line: 3.5 }),
  );
const blank = stack(
  paper([]),
  line([0, 1, 2, 3, 4, 5, 6, 7, 8].map((i) => path`M-160,${i * 54 - 200}H160`).join(''), '#C9B4A0', 5),
);
const lift = (floor: string) =>
  stack(cel(ellipse(0, 0, 92), '#D9DEEC'), cel(ellipse(0, 0, 72), '#FFF6E3', { line: 4 }), at(words(floor, 52), 0, 0));
const mail = (subject: string, sign: string) =>
  stack(
    cel(roundRect(-280, -54, 560, 108, 14), '#FFFFFF'),
    prop(sign, 66, { x: -220 }),
    at(words(subject, 40, { width: 400 }), 40, 0),
  );
const towel = cel('M-80,-130H80V120Q40,134 0,120Q-40,134 -80,120z', '#7CC7E8', {
  inside: line('M-80,70H80M-80,92H80', '#FFFFFF', 8),
});
const bigDoor = stack(
  cel(roundRect(-200, -330, 400, 700, 14), '#5B7FB5', {
    inside: line(roundRect(-160, -290, 320, 250, 10) + roundRect(-160, 10, 320, 300, 10), '#44659A', 8),
  }),
  cel(ellipse(0, -170, 18), '#D9A34A'),
);
/** The spyhole shows who it is, and what she brings. */
const caller = stack(
  cel(ellipse(0, 0, 112), '#D9A34A'),
  clipTo(
    stack(
      fill(ellipse(0, 0, 92), '#FFE2B8'),
      at(centred(head({ ...LOOKS.landlady, mood: 'happy' })), -6, 10, { scale: 0.78 }),
      prop('dumpling', 54, { x: 50, y: 62 }),
    ),
    ellipse(0, 0, 92),
  ),
  line(ellipse(0, 0, 92), '#3D2436', 5),
  line('M-62,-40Q-40,-72 -6,-78', '#FFFFFF', 9),
);
const screen = (on: boolean) => television({ width: 190, ...(on && { showing: 'soccer-ball' }) });

export default pictures('f21027', {
  bgstart: scene(
    place('livingRoom.hall', { time: 'dawn', things: 'none', shut: ['door'] }),
    put(bigDoor, 560, 390),
    put(paper(RULES), 560, 380),
  ),
  bgrule1: scene(place('bedroom', { time: 'dark', lamp: [760, 330] })),
  bgrule2: scene(
    place('bathroom', { things: 'none' }),
    put(
      stack(
        cel(roundRect(-150, -180, 300, 360, 30), '#D9A34A'),
        cel(roundRect(-128, -158, 256, 316, 20), '#DFF4FF', {
          inside: at(words('早', 150, { colour: '#FFFFFF' }), 0, 10),
        }),
      ),
      500,
      300,
    ),
    put(washbasin(), 500, 700, { scale: 1.5 }),
  ),
  bgrule3: scene(place('livingRoom')),
  bgrule4: scene(place('kitchen', { things: 'furniture' }), put(table({ width: 440, height: 130 }), 590, 740)),
  bgrule5: ownScene(
    fill('M0,0H1000V780H0z', '#AEB8D6'),
    fill('M0,0H1000V70H0zM0,650H1000V780H0z', '#8A94B5'),
    line('M0,70H1000M0,650H1000M210,70V650M420,70V650M860,70V650', '#6E789C', 7),
    line('M0,470H420', '#E6EAF4', 16),
    put(cel(roundRect(-130, -16, 260, 32, 14), '#FFF3B0'), 300, 76),
    put(cel(roundRect(-130, -255, 260, 510, 26), '#E6EAF4'), 650, 385),
    put(lift('四半'), 650, 340, { scale: 0.85 }),
    put(lift('四'), 650, 525, { scale: 0.85 }),
    put(
      stack(cel(roundRect(-100, -34, 200, 68, 12), '#3D2436'), at(words('去几楼', 40, { colour: '#FF9A3D' }), 0, 0)),
      650,
      196,
    ),
    put(stack(prop('luggage', 150), prop('hibiscus', 52, { x: 20, y: -10 })), 460, 660),
  ),
  bgrule6: scene(
    place('office', { things: 'none' }),
    fill('M0,600H1000V780H0z', '#C98A4E'),
    line('M0,600H1000', '#3D2436', 7),
    put(cel(roundRect(-70, -40, 140, 90, 10), '#5B4A72'), 530, 570),
    put(
      cel(roundRect(-340, -235, 680, 470, 26), '#43365C', {
        inside: fill(roundRect(-314, -209, 628, 418, 14), '#CDE3FA'),
      }),
      530,
      300,
    ),
    put(mail('周末开个短会', 'alarm-clock'), 530, 165),
    put(mail('关于你的婚假', 'red-envelope'), 530, 290),
    put(mail('大家随便提', 'speech-balloon'), 530, 415),
    put(person({ ...LOOKS.chengNuo, back: true, shadow: false }), 530, 1000, { scale: 1.25 }),
  ),
  bgrule7: scene(
    place('livingRoom.hall', { time: 'evening', things: 'none', shut: ['door'] }),
    put(bigDoor, 500, 390),
    put(caller, 500, 218, { lit: true }),
    put(fill(ellipse(-46, 0, 34, 9) + ellipse(46, 0, 34, 9), '#3D2436', { opacity: 0.55 }), 500, 752),
    put(table({ width: 260, height: 130 }), 790, 690),
  ),
  bgrule8: scene(
    place('livingRoom', { time: 'evening', things: 'none' }),
    put(cel('M-104,0H104V16H-104zM-80,16H-64V40zM80,16H64V40z', '#C98A4E'), 240, 452),
  ),
  bgrule9: scene(place('livingRoom.hall', { time: 'night', things: 'none', shut: ['door'] }), put(bigDoor, 500, 390)),
  bgdead: scene(
    place('livingRoom.sofa', { time: 'dawn' }),
    put(person({ ...LOOKS.chengNuo, pose: 'lie', mood: 'sleep', shadow: false }), 500, 500),
  ),
  bgend: scene(
    place('livingRoom.hall', { time: 'night', things: 'none', shut: ['door'] }),
    put(bigDoor, 500, 390),
    put(blank, 500, 390),
  ),
  nuo: live('chengNuo', { mood: 'doubt', pose: 'think', look: 1 }),
  nuoSees: live('chengNuo', { mood: 'happy', pose: 'think', look: 1, wears: ['glasses'] }),
  glasses: prop('glasses', 96),
  wife: live('xuKe', { mood: 'calm', pose: 'hips' }),
  wife2: guest('何曼仪', { ...LOOKS.heManyi, outfit: 'skirt', colour: '#FFCB3D', mood: 'smug', pose: 'hips' }),
  rules: paper(RULES),
  sheet: paper(['家规'], 150, 180),
  blank,
  signed: at(words('她 先 写', 62, { colour: '#C23A3A' }), 0, 0, { turn: -4 }),
  switch: stack(
    cel(roundRect(-46, -60, 92, 120, 12), '#FFFFFF'),
    cel(roundRect(-22, -34, 44, 68, 8), '#E6E4EC'),
    cel(ellipse(0, -14, 8), C.red, { line: 3 }),
  ),
  tiptoe: stack([0, 1, 2].map((i) => at(prop('footprints', 60), i * 80 - 80, i * 10 - 10, { turn: 70 }))),
  towel,
  covered: at(towel, 0, 20, { scale: 1.6 }),
  dryer: stack(
    cel('M-60,-34H30Q60,-34 60,0Q60,34 30,34H-60z', C.pink),
    cel('M-8,30H30L24,92H-6z', C.pink),
    cel(roundRect(-78, -28, 22, 56, 6), '#5B4A72'),
  ),
  exit: stack(
    cel(roundRect(-70, -120, 140, 240, 12), '#C98A4E'),
    cel(ellipse(44, 10, 11), C.yellow),
    at(words('出', 44, { colour: '#FFF6E3' }), 0, -50),
  ),
  slippers: stack(at(slipper(86, C.pink), -38, 0), at(slipper(86, C.pink), 40, 4)),
  heels: stack(prop('high-heeled-shoe', 70, { x: -34 }), prop('high-heeled-shoe', 70, { x: 36 })),
  clock: clock({ size: 190, hour: 7.98, colour: C.orange }),
  vitamins: bottle('维生素', { height: 170, colour: C.orange }),
  handle: stack(cel(roundRect(-90, -40, 180, 80, 20), '#FFFFFF'), at(words('谁呀', 44), 0, 0)),
  hiding: stack(fill(ellipse(0, 6, 100, 50), '#3D2436', { opacity: 0.3 }), gaze({ mood: 'scared' })),
  tvOn: screen(true),
  tvOff: screen(false),
  fruit: stack(
    cel('M-84,0H84Q70,54 0,54Q-70,54 -84,0z', '#7CC7E8'),
    prop('red-apple', 56, { x: -40, y: -20 }),
    prop('tangerine', 54, { x: 8, y: -24 }),
    prop('grapes', 56, { x: 52, y: -22 }),
  ),
  wine: prop('bottle-with-popping-cork', 120),
  supper: table({ width: 560, height: 150 }),
  chair: stool(),
  pen: prop('fountain-pen', 120),
  banner: card.plain(
    card.ground('plain', '#5B7FB5'),
    [paper(['一', '二', '三', '四', '五'], 118, 250), 151, 108],
    [person({ ...LOOKS.chengNuo, back: true, shadow: false }), 56, 340, { scale: 0.82 }],
    [person({ ...LOOKS.xuKe, back: true, shadow: false }), 250, 340, { scale: 0.82 }],
  ),
});
