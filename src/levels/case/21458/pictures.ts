/** One in the morning: a shared car, a door with a spyhole, and people with tiles on their minds. */
import {
  at,
  C,
  card,
  cel,
  chair,
  clothBanner,
  ellipse,
  fill,
  guest,
  head,
  LOOKS,
  line,
  live,
  phone as mobile,
  ownScene,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  prop,
  put,
  roundRect,
  scene,
  stack,
  thud,
  words,
} from '../../../../kit/index.ts';

const RED: PersonOptions = { sex: 'f', hair: 'wavy', outfit: 'qipao', colour: '#E0304A' };
const WHITE: PersonOptions = {
  hair: 'spiky',
  hairColour: 'blonde',
  outfit: 'suit',
  colour: '#F2EEF7',
  legs: '#F2EEF7',
};
/** A tile of the game. */
const tile = (mark: string, colour: string, size = 60) =>
  stack(
    cel(roundRect(-size * 0.4, -size * 0.46, size * 0.8, size, 8), '#3FA66B', { line: 3.5 }),
    cel(roundRect(-size * 0.4, -size * 0.54, size * 0.8, size * 0.94, 8), '#FFFFFF', { line: 3.5 }),
    mark
      ? at(words(mark, size * 0.62, { colour }), 0, -size * 0.06)
      : line(roundRect(-size * 0.26, -size * 0.38, size * 0.52, size * 0.62, 4), '#4F7FC0', 4),
  );
const pressed = (bars: number) =>
  stack(
    fill(roundRect(-26, -20, 52, 40, 6), '#E88A8A', { opacity: 0.5 }),
    line(Array.from({ length: bars }, (_, i) => path`M${i * 13 - (bars - 1) * 6.5},-13V13`).join(''), '#C23A4A', 6),
  );
const paste = stack(
  cel(ellipse(0, 8, 56, 34), '#4F7FC0'),
  cel(ellipse(0, 0, 48, 26), '#E0304A'),
  fill(ellipse(-12, -6, 18, 7), '#F58A96'),
);
const coil = (size: number) =>
  stack(
    [0, 1, 2].map((i) => line(ellipse(0, i * -12, size, size * 0.36), '#3D2436', 19)),
    [0, 1, 2].map((i) => line(ellipse(0, i * -12, size, size * 0.36), '#E8C48A', 11)),
  );
const knife = stack(
  cel('M-70,-8H20Q40,-6 46,12Q0,18 -70,14z', '#D9DEEC'),
  cel(roundRect(-128, -12, 62, 30, 10), '#C23A3A'),
);
const door_ = (time: 'night') =>
  scene(
    place('livingRoom.hall', { time, things: 'none', shut: ['door'] }),
    put(
      stack(
        cel(roundRect(-170, -560, 340, 580, 16), '#5B7FB5', {
          inside: line(roundRect(-136, -524, 272, 200, 10) + roundRect(-136, -230, 272, 210, 10), '#44659A', 8),
        }),
        cel(ellipse(130, -250, 17), C.yellow),
      ),
      500,
      700,
    ),
  );
const hole = () => scene(place('stairs.spyhole'));
const table_ = (fourth: PersonOptions, ...more: ReturnType<typeof put>[]) =>
  scene(
    place('stairs.landing', { time: 'night', things: 'none' }),
    put(person({ ...RED, mood: 'happy', pose: 'sit' }), 250, 640, { scale: 0.9 }),
    put(person({ ...fourth, pose: 'sit' }), 500, 590, { scale: 0.9 }),
    put(person({ ...WHITE, mood: 'happy', pose: 'sit' }), 750, 640, { scale: 0.9 }),
    put(stack(cel('M-240,-70H240L290,40H-290z', '#3FA66B'), cel('M-290,40H290V66H-290z', '#8A5A3C')), 500, 640),
    ...['中', '發', '', '北', '八'].map((mark, i) =>
      put(tile(mark, i % 2 ? '#2F8A50' : '#E0304A', 56), 330 + i * 86, 618, { turn: i * 7 - 12 }),
    ),
    ...more,
  );
/** The open boot of the car, with all that a round needs. */
const boot = ownScene(
  fill('M0,0H1000V780H0z', '#2B2F66'),
  [120, 300, 470, 690, 880].map((x, i) => fill(ellipse(x, 40 + (i % 3) * 24, 4), '#FFFFFF')),
  cel('M90,150Q500,60 910,150L860,16H140z', '#F2C14E'),
  cel('M60,170Q500,110 940,170L990,700H10z', '#F2C14E'),
  cel('M120,214Q500,166 880,214L920,610H80z', '#5A4238', {
    inside: line('M96,420H904M300,200L280,620M500,190V620M700,200L720,620', '#6E5244', 7),
  }),
  fill('M120,214Q500,166 880,214L886,262Q500,216 114,262z', '#3D2C28'),
  cel(ellipse(70, 690, 46), '#E0304A'),
  cel(ellipse(930, 690, 46), '#E0304A'),
  cel(roundRect(400, 632, 200, 58, 8), '#FFFFFF'),
  at(words('三缺一', 40, { colour: '#3F6FC8' }), 500, 661),
  at(tile('發', '#2F8A50', 70), 760, 540, { turn: 20 }),
  at(tile('東', '#3F4F86', 70), 240, 250, { turn: -14 }),
);
const news = (text: string) =>
  scene(
    place('studio.news', { signs: ['晚间大事', text] }),
    put(person({ sex: 'f', hair: 'bob', outfit: 'suit', colour: '#5B4AA8', mood: 'calm', shadow: false }), 500, 600, {
      behind: 'desk',
    }),
  );

export default pictures('f21458', {
  bg1: scene(place('street', { time: 'night' }), put(prop('taxi', 330), 620, 620, { lit: true })),
  bg2: scene(place('car', { time: 'night' })),
  bg3: boot,
  bg4: ownScene(
    fill('M0,0H1000V780H0z', '#2B2F66'),
    [120, 240, 800, 900].map((x, i) => fill(ellipse(x, 120 + i * 90, 4), '#FFFFFF')),
    at(mobile([], { height: 740 }), 500, 390),
    ['#5CC9A8', '#F2C14E', '#9B78F0', '#7FB6E8', '#F08A98'].map((colour, i) =>
      at(cel(roundRect(-44, -44, 88, 88, 22), colour), i % 2 ? 430 : 570, 250 + Math.floor((i + 1) / 2) * 130),
    ),
  ),
  bginfo1: news('周四见'),
  bg5: door_('night'),
  bg6: hole(),
  bg7: door_('night'),
  bg8: hole(),
  bgtea: table_(
    { ...LOOKS.doctor, mood: 'dizzy' },
    put(prop('teacup-without-handle', 60), 230, 600),
    put(clothBanner('星期四', { width: 300 }), 500, 170),
  ),
  bginfo3: news('安静了'),
  players: table_({ ...LOOKS.ghost, mood: 'happy' }),
  mei: live('doctor', { mood: 'sleep', pose: 'hold' }),
  girl: guest('红姐', { ...RED, mood: 'laugh', pose: 'sit' }),
  boy: guest('白哥', { ...WHITE, mood: 'smug', pose: 'sit' }),
  visitor: guest('白哥', { ...WHITE, mood: 'happy', armsDo: [undefined, 'wave'] }),
  weeping: guest('红姐', { ...RED, mood: 'cry', pose: 'stand' }),
  dash: cel('M-520,-30Q0,-90 520,-30V90H-520z', '#3D4A7E'),
  phone: stack(
    fill(ellipse(0, 0, 96), '#FFE9A0', { opacity: 0.6 }),
    prop('mobile-phone', 130),
    cel(ellipse(34, -52, 20), '#E0304A', { line: 3.5 }),
    at(words('1', 26, { colour: '#FFFFFF' }), 34, -52),
  ),
  app: stack(
    cel(roundRect(-50, -50, 100, 100, 24), '#E0453A'),
    at(words('新闻', 40, { colour: '#FFFFFF' }), 0, 2),
    cel(ellipse(44, -44, 20), '#F2C14E', { line: 3.5 }),
    at(words('1', 26), 44, -44),
  ),
  eye: stack(
    cel(ellipse(0, 0, 56), '#D9A34A'),
    cel(ellipse(0, 0, 36), '#CDEBFA', { inside: line('M-18,4l22,-26', '#FFFFFF', 7) }),
  ),
  thud: thud(),
  107: tile('中', '#E0304A', 66),
  108: tile('', '#FFFFFF', 66),
  109: prop('beaming-face-with-smiling-eyes', 80),
  110: pressed(4),
  111: at(knife, 30, 0, { turn: -24 }),
  112: at(paste, 0, 0, { scale: 1.3 }),
  113: coil(84),
  115: pressed(3),
  116: tile('', '#FFFFFF', 56),
  117: stack(prop('pear', 70, { x: 24, y: -20 }), at(knife, 10, 24, { scale: 0.6, turn: -20 })),
  118: line('M-30,-8L-16,8L-6,-8L6,10L16,-6L30,8', '#3D2436', 8),
  119: tile('中', '#E0304A', 56),
  120: pressed(2),
  121: stack(
    chair(),
    line('M-20,-60Q-80,-40 -110,-80', '#3D2436', 12),
    line('M-20,-60Q-80,-40 -110,-80', '#E8C48A', 6),
  ),
  122: stack(fill(ellipse(0, 0, 26), '#E0304A'), at(words('输', 28, { colour: '#FFFFFF' }), 0, 0)),
  banner: card.through('#5B4A9E', 'spyhole', [
    '#CDEBFA',
    [head({ ...WHITE, mood: 'happy' }), 104, 90, { scale: 0.62 }],
    [head({ ...RED, mood: 'laugh' }), 198, 90, { scale: 0.62 }],
    [tile('', '#FFFFFF', 60), 151, 136],
  ]),
});
