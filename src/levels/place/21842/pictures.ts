/** The first day of spring in six corners of one country. */
import {
  at,
  C,
  calendar,
  card,
  cel,
  dressUp,
  ellipse,
  frozen,
  guest,
  line,
  onFeet,
  pictures,
  place,
  potted,
  prop,
  put,
  row,
  scene,
  slipper,
  snowDrift,
  stack,
  steaming,
  wellingtons,
} from '../../../../kit/index.ts';

const comb = stack(
  cel('M-24,30Q-30,-20 0,-34Q30,-20 24,30Q0,44 -24,30z', '#E8C98A', {
    inside: line('M-26,8h52M-28,-8h56', '#A87B3C', 4),
  }),
);
const pears = stack([-16, 16].map((x) => frozen(prop('pear', 40, { x }))));
const bell_ = stack(
  line('M0,-40V-20', C.red, 6),
  cel('M-24,26Q-26,-22 0,-24T24,26z', '#E0A03C'),
  cel(ellipse(0, 30, 7), '#8A5A3C', { line: 3 }),
);
const brolly = stack(
  line('M0,-60V60', '#3D2436', 9),
  line('M0,-60V60', '#C98A4E', 4),
  cel('M-84,-40Q0,-118 84,-40Q42,-52 0,-40T-84,-40z', '#E8605A', {
    inside: line('M0,-80V-40M-40,-66L-42,-44M40,-66L42,-44', '#FFE3C4', 4),
  }),
);
const cakes = stack([0, 1, 2].map((i) => cel(ellipse(0, 12 - i * 9, 36, 12), '#F7E0A8', { line: 3.5 })));
const jasmine = potted(
  onFeet(
    stack(
      prop('herb', 70),
      [
        [-22, -20],
        [8, -34],
        [24, -10],
        [-6, 0],
      ].map(([x = 0, y = 0]) => prop('blossom', 22, { x, y, line: 3 })),
    ),
  ),
  { width: 52 },
);
const clogs = row([slipper(52, '#3FA7D6'), slipper(52, '#3FA7D6')], 6);

export default pictures('f21842', {
  bg0: scene(
    place('hill', { weather: 'snow', things: 'none' }),
    put(onFeet(prop('snowman', 170)), 262, 640),
    put(snowDrift(300), 230, 690),
    put(snowDrift(340), 800, 720),
  ),
  bg1: scene(place('canyon', { things: 'none', time: 'evening' }), put(onFeet(prop('camel', 220)), 716, 640)),
  bg2: scene(place('lane.between', { weather: 'rain', things: 'none' })),
  bg3: scene(
    place('mountainTop', { things: 'none' }),
    put(onFeet(prop('ox', 190)), 266, 640),
    put(prop('herb', 60), 180, 630),
  ),
  bg4: scene(place('beach')),
  bg5: scene(place('lane.door', { time: 'dawn' })),
  ...dressUp(
    'p0',
    '大哥',
    { strong: true, outfit: 'winter', colour: '#5C7FB0', wears: ['moustache'], mood: 'scared' },
    {
      11: ['furHat', '#8A5A3C'],
      12: [
        'leftHand',
        stack(
          line('M0,-70V60', '#3D2436', 13),
          line('M0,-70V60', '#C98A4E', 7),
          cel('M-30,50H30V98Q0,112 -30,98z', '#B9BFD2'),
        ),
      ],
      13: ['rightHand', pears],
    },
  ),
  ...dressUp(
    'p1',
    '二姐',
    { sex: 'f', hair: 'tail', outfit: 'checked', skin: 'tan', mood: 'doubt' },
    {
      18: ['highScarf', '#F2A7C0'],
      19: ['goggles', '#FFCB3D'],
      20: { outfit: 'coat', colour: '#B5855A' },
      21: ['leftHand', bell_],
    },
  ),
  ...dressUp(
    'p2',
    '三哥',
    { hair: 'short', outfit: 'scholar', mood: 'calm' },
    {
      26: [
        'rightHand',
        stack(
          line('M4,24L6,-262', '#3D2436', 11),
          line('M4,24L6,-262', '#C98A4E', 5),
          at(brolly, -16, -200, { scale: 1.7 }),
        ),
      ],
      27: ['feet', at(wellingtons(64, C.green), 0, -12)],
      28: ['leftHand', stack(comb, prop('seedling', 30, { y: -40 }))],
      29: ['belly', cakes],
    },
  ),
  ...dressUp(
    'p3',
    '四姐',
    { sex: 'f', hair: 'twin', outfit: 'robe', colour: '#8E4BA8', skin: 'tan', mood: 'happy', beams: 'laugh' },
    { 34: 'sunglasses', 35: ['sunhat', '#F2A93B'], 36: ['leftHand', prop('lipstick', 50)], 37: ['shawl', '#E8455E'] },
  ),
  ...dressUp(
    'p4',
    '老五',
    { hair: 'spiky', outfit: 'trunks', skin: 'tan', shoes: 'bare', mood: 'doubt', beams: 'laugh' },
    {
      41: { outfit: 'tee', colour: '#FF7DA8', legs: '#FFE066', shoes: 'bare' },
      42: 'strawHat',
      43: ['rightHand', stack(prop('coconut', 60), line('M10,-24L26,-54', C.red, 6))],
    },
  ),
  ...dressUp(
    'p5',
    '小妹',
    { sex: 'f', hair: 'bob', outfit: 'coat', colour: '#5CB85C', mood: 'happy', beams: 'love' },
    {
      47: ['leftHand', prop('luggage', 84, { y: 40 })],
      48: ['pocket', prop('ticket', 46)],
      49: ['rightHand', at(jasmine, 0, 10)],
    },
  ),
  mum: guest('老妈妈', {
    sex: 'f',
    age: 'old',
    hair: 'bun',
    outfit: 'apron',
    mood: 'happy',
    look: -1,
    holds: [steaming(prop('steaming-bowl', 70)), undefined],
  }),
  shoes: clogs,
  26: at(brolly, 0, 0),
  41: prop('t-shirt', 70, { tint: C.pink }),
  banner: card.halves(
    [
      '#8FB8E8',
      [
        [cel('M-10,126q60,-24 180,0V200H-10z', '#FFFFFF'), 0, 0],
        [prop('hiking-boot', 116), 70, 100],
        [prop('snowflake', 46), 34, 34],
      ],
    ],
    [
      '#FFC46B',
      [
        [cel('M110,132q80,-24 210,0V200H110z', '#F2D79A'), 0, 0],
        [prop('thong-sandal', 112), 236, 100],
        [prop('hibiscus', 50), 268, 36],
      ],
    ],
    12,
    [calendar('立春', '', 92), 151, 66],
  ),
});
