/** After closing time the animals queue to watch a man have noodles, and behave no better than we do. */
import {
  at,
  bin,
  C,
  cel,
  creature,
  ellipse,
  fill,
  guest,
  line,
  note,
  person,
  pictures,
  place,
  poster,
  prop,
  put,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const house = stack(
  cel('M-236,-206L-200,-266H200L236,-206z', '#C9654A'),
  cel(roundRect(-216, -206, 432, 380, 8), '#F2D08A'),
  cel(roundRect(-190, -180, 380, 300, 6), '#FFEFC4', {
    inside: stack(
      fill('M-190,60H190V130H-190z', '#D9A468'),
      fill(roundRect(-160, -150, 70, 90, 4), '#FFDFA0'),
      line('M-150,-134h50M-150,-116h50M-150,-98h34', '#C98A4E', 5),
      fill(roundRect(90, -20, 80, 90, 6), '#9ADBE8'),
    ),
  }),
);
const trunk = stack(
  cel('M-34,-150C-24,-40 -30,80 -54,180H60C32,80 30,-40 40,-150z', '#B9784A'),
  cel(
    'M-110,-120C-150,-190 -100,-270 -30,-260C20,-320 130,-280 120,-200C160,-130 90,-90 40,-110C0,-80 -80,-80 -110,-120z',
    '#6DB35A',
  ),
);
const bigBird = stack(
  cel('M-26,40C-40,0 -26,-40 4,-44C26,-44 30,-10 18,24L2,62z', '#43304A', {
    inside: fill('M-30,10H30V70H-30z', '#FFF6E3'),
  }),
  cel('M-16,-40C-14,-66 12,-74 22,-52L12,-36z', C.red),
  cel('M18,-40L58,-34L18,-26z', C.yellow, { line: 4 }),
  fill(ellipse(8, -34, 4), '#FFFFFF'),
);

export default pictures('f20482', {
  bg: scene(place('park', { time: 'evening', things: 'none' }), put(house, 500, 380), put(trunk, 950, 330)),
  keeper: guest('饲养员', {
    hair: 'crew',
    outfit: 'worker',
    colour: '#7FB069',
    mood: 'doubt',
    pose: 'hold',
    shadow: false,
    wears: [['cap', '#7FB069']],
    holds: [prop('steaming-bowl', 78), undefined],
  }),
  zhuozi: stack(
    cel(roundRect(-130, -20, 260, 40, 8), '#C98A4E'),
    cel(roundRect(-216, 14, 432, 62, 8), '#F2D08A'),
    at(words('杂食', 30, { colour: '#3D2436' }), 34, 47),
    prop('leafy-green', 44, { x: 88, y: -36 }),
    prop('teacup-without-handle', 34, { x: -92, y: -34 }),
  ),
  boli: stack(
    fill('M-180,-160h90L-180,-20zM20,-160h60L-150,120h-40v-30z', '#FFFFFF', { opacity: 0.26 }),
    line('M-190,-160V140M190,-160V140M-190,-160H190M-190,140H190', '#7A5A8C', 9),
  ),
  paizi: stack(
    line('M0,30V150', '#3D2436', 16),
    line('M0,30V150', '#C98A4E', 8),
    note(['请勿', '投喂'], { width: 104, height: 86 }),
  ),
  calf: creature('小象', prop('elephant', 130)),
  tong: bin({ colour: '#5CA98C' }),
  tongkai: bin({ colour: '#5CA98C', open: true }),
  blank: cel(roundRect(-56, -46, 112, 92, 5), '#C98A4E', { inside: line('M-60,-16H60M-60,16H60', '#A8703C', 4) }),
  banner: poster(
    '#F2B95C',
    'floor',
    [cel(roundRect(-110, -90, 220, 190, 8), '#FFEFC4'), 150, 82],
    [
      person({ hair: 'crew', outfit: 'worker', colour: '#7FB069', mood: 'doubt', shadow: false }),
      150,
      286,
      { scale: 0.66 },
    ],
    [prop('steaming-bowl', 64), 150, 152],
    [prop('gorilla', 126), 46, 118],
    [prop('giraffe', 168, { flip: true }), 262, 100],
  ),
  1: prop('gorilla', 128),
  2: stack(
    fill(ellipse(-40, 6, 46), '#FFFBD0', { opacity: 0.8 }),
    prop('owl', 88),
    prop('camera-with-flash', 50, { x: -30, y: 20 }),
  ),
  3: stack(prop('monkey', 96), prop('banana', 44, { x: 44, y: -36, turn: 30 })),
  4: stack(
    prop('giraffe', 210, { flip: true }),
    line('M-90,64H96M-60,40V110M60,40V110', '#3D2436', 17),
    line('M-90,64H96M-60,40V110M60,40V110', '#E0AA6C', 9),
  ),
  5: stack(prop('turtle', 92), at(note(['1'], { width: 40, height: 42 }), 4, -46)),
  6: at(prop('lizard', 96), 0, 0, { opacity: 0.42 }),
  7: stack(prop('parrot', 92), prop('musical-notes', 36, { x: 54, y: -26 })),
  8: prop('elephant', 168),
  9: stack(
    prop('hamster', 74),
    fill(
      [
        [-60, -10],
        [-72, 18],
        [60, -16],
        [74, 12],
        [50, 34],
      ]
        .map(([x = 0, y = 0]) => ellipse(x, y, 8, 4))
        .join(''),
      '#3D2436',
    ),
  ),
  10: stack(prop('bear', 110, { y: 20 }), prop('penguin', 76, { y: -62 })),
  11: stack(bigBird, at(words('到此一', 20, { colour: '#FFF6E3' }), 62, 10)),
  12: prop('hippopotamus', 128),
});
