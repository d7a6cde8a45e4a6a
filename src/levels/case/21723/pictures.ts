/** A hotel of tents on the grassland: the bed, the washing line, and a tent that is lit like a studio. */
import {
  at,
  awaited,
  banknote,
  bottle,
  boxBed,
  bust,
  C,
  cel,
  centred,
  clothes,
  couch,
  ellipse,
  fill,
  guest,
  hand,
  handcuffs,
  LOOKS,
  lightCone,
  line,
  live,
  lying,
  note,
  onFeet,
  ownScene,
  type PersonOptions,
  person,
  phone,
  photo,
  pictures,
  place,
  poster,
  prop,
  put,
  roundRect,
  scene,
  softbox,
  stack,
  tallMirror,
  torn,
} from '../../../../kit/index.ts';

const LADY: PersonOptions = {
  sex: 'f',
  hair: 'tail',
  hairColour: 'chestnut',
  outfit: 'sport',
  wears: [['sunhat', '#FFCB3D']],
};
const WAITER: PersonOptions = {
  outfit: 'flowered',
  shoes: '#4FB0F2',
  hair: 'crew',
  skin: 'tan',
  mood: 'calm',
  pose: 'shrug',
};
const tent = (time: 'dawn' | 'evening', ...things: ReturnType<typeof put>[]) =>
  scene(place('hotelRoom.tent', { time, things: 'none', shut: ['flap'] }), ...things);
const camera = (strap = '#8A5236') =>
  stack(
    line('M-46,-20C-90,-150 90,-150 46,-20', '#3D2436', 22),
    line('M-46,-20C-90,-150 90,-150 46,-20', strap, 13),
    fill([ellipse(-52, -74, 10), ellipse(-38, -100, 8), ellipse(50, -80, 9)].join(''), '#FFFFFF'),
    prop('camera', 110),
  );
const sole = stack(
  cel('M-16,-34Q0,-48 16,-34Q20,0 10,8H-10Q-20,0 -16,-34zM-11,18H11Q14,38 0,42Q-14,38 -11,18z', '#8A6A4C', {
    line: 3.5,
  }),
  line('M-10,-24H10M-11,-12H11M-8,28H8', '#F2E2C4', 4),
);
const palm = at(hand('open', { size: 0.5, skin: '#FFFFFF' }), 0, 0, { turn: -80 });
const scratch = line('M-24,-14L14,-22M-22,2L18,-6M-20,18L16,10', '#E0304A', 7);
const who = (look: PersonOptions) => centred(onFeet(bust({ ...look, pose: 'stand' }, 50)));
const blur = (x: number, y: number, turn: number) =>
  put(
    photo(at(stack(prop('camera', 40, { turn: 18 }), prop('woman', 40, { x: 22, y: 10 })), 0, 0, { opacity: 0.5 })),
    x,
    y,
    { turn, scale: 1.5 },
  );
const bedside = put(boxBed({ width: 560, colour: '#E88A5A' }), 560, 640);

export default pictures('f21723', {
  bg1: tent('dawn', bedside, put(line('M690,182H850', '#3D2436', 8), 0, 0)),
  bg2: scene(
    place('hill', { time: 'day' }),
    put(prop('tent', 210), 800, 560),
    put(line('M600,318Q730,350 870,310M600,318V600M870,310V600', '#7A4632', 9), 0, 0),
    put(prop('ewe', 110), 200, 620),
  ),
  /** Paid leave, at last. */
  bgwrong: scene(
    place('hill', { time: 'day' }),
    put(prop('umbrella-on-ground', 330), 600, 420),
    put(couch({ width: 420, colour: '#FF9B2E' }), 500, 690),
    put(lying({ ...WAITER, mood: 'happy', wears: ['sunglasses'] }), 500, 566),
    put(handcuffs(90), 700, 600),
    put(prop('tropical-drink', 84), 250, 660),
    put(prop('ewe', 130), 800, 690),
  ),
  bg3: tent(
    'evening',
    put(tallMirror(), 130, 640),
    put(softbox(), 870, 640),
    put(lightCone(560, { width: 520 }), 480, 20, { turn: 90 }),
  ),
  bg4: scene(
    place('hill', { time: 'evening', things: 'furniture' }),
    put(prop('tent', 190), 850, 560),
    put(prop('ewe', 100), 180, 560),
  ),
  duanAn: live('duanAn', { mood: 'doubt', pose: 'think', look: 1 }),
  ...awaited('lady', '倒下的女士', { ...LADY, pose: 'lie', mood: 'sleep' }),
  ...awaited('waiter', '服务员', WAITER),
  ...awaited('jiaHao', '贾豪', { ...LOOKS.jiaHao, mood: 'smug', pose: 'hips' }),
  awake: guest('女士', {
    ...LADY,
    mood: 'wink',
    pose: 'hold',
    holds: [undefined, prop('camera-with-flash', 76)],
    look: 1,
  }),
  posing: live('jiaHao', { mood: 'shy', pose: 'cheeks', look: -1 }),
  chat: at(phone(['再来一张', '好了吗', '再来一张', '饿了', '再来一张'], { height: 320 }), 0, 0, { scale: 1.75 }),
  diagnosis: note(['诊断书', '笑僵了', '少看镜头'], { width: 400, height: 460, turn: -3, size: 84 }),
  halfPhoto: at(torn(photo(stack(at(prop('man', 60), -22, 0), at(prop('woman', 60), 24, 0)))), 0, 0, { scale: 3.2 }),
  blurred: ownScene(
    fill('M0,0H1000V780H0z', '#FFF6E3'),
    [0, 1, 2, 3, 4, 5].map((i) => blur(200 + (i % 3) * 300, 220 + Math.floor(i / 3) * 320, ((i * 7) % 13) - 6)),
  ),
  30: who(LADY),
  31: who({ ...LOOKS.jiaHao, mood: 'smug' }),
  32: who(WAITER),
  25: stack(
    cel(roundRect(-56, -34, 112, 76, 10), '#A85A36'),
    prop('admission-tickets', 70, { y: -34, turn: -8 }),
    cel(roundRect(-56, -8, 112, 50, 10), '#A85A36'),
    cel(ellipse(0, 10, 8), C.yellow, { line: 3 }),
  ),
  13: centred(clothes({ outfit: 'waiter' }, 'hanger')),
  18: line('M-8,-44Q18,0 -8,44', '#E0304A', 12, { dash: '14 7' }),
  14: stack(at(sole, -70, 8, { turn: 80 }), at(sole, 0, -12, { turn: 80 }), at(sole, 70, 8, { turn: 80 })),
  22: stack(prop('mobile-phone', 84, { turn: 70 }), prop('speech-balloon', 44, { x: 46, y: -40 })),
  17: stack(prop('hibiscus', 70), prop('necktie', 50, { x: 20, y: 22, turn: 20 })),
  21: stack(
    at(banknote('50', { width: 80 }), 0, -8, { turn: 72 }),
    at(banknote('20', { width: 80, colour: '#A8D88A' }), 16, -4, { turn: 86 }),
  ),
  16: stack(
    cel('M-56,-70H56V66Q28,76 0,66Q-28,56 -56,66z', '#FFFFFF', {
      inside: fill([ellipse(-10, 10, 30, 24), ellipse(22, 34, 18, 14), ellipse(-30, -26, 12)].join(''), '#F2C14E'),
    }),
    cel(roundRect(-40, -80, 12, 26, 4), C.blue, { line: 3 }),
    cel(roundRect(28, -80, 12, 26, 4), C.blue, { line: 3 }),
  ),
  12: prop('running-shoe', 84),
  24: scratch,
  20: palm,
  23: bottle('糖', { height: 130, colour: C.orange }),
  11: note(['诊断书'], { width: 120, height: 140, turn: -4 }),
  15: camera(),
  19: at(torn(photo(stack(at(prop('man', 40), -14, 0), at(prop('woman', 40), 16, 0)))), 0, 0, { scale: 1.1 }),
  banner: poster(
    '#F2A65A',
    'plain',
    [at(person({ ...LADY, pose: 'lie', mood: 'dizzy', shadow: false }), 0, 0), 190, 170, { scale: 0.72 }],
    [camera(), 178, 84, { scale: 0.72 }],
    [prop('speech-balloon', 70), 244, 48],
  ),
});
