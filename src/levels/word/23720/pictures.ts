/** Two rooms in the rain, two floors apart, on one telephone line. */

import {
  armchair,
  at,
  cel,
  desk,
  fill,
  head,
  LOOKS,
  line,
  note,
  onFeet,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  place,
  poster,
  prop,
  put,
  rival,
  roundRect,
  scene,
  sideBySide,
  stack,
  words,
} from '../../../../kit/index.ts';

const SELLER: PersonOptions = { hair: 'curly', outfit: 'shirt', colour: '#9FC5E8', wears: ['headphones'] };

/** What he offers, and all that he knows about it. */
const CRIBS = [
  ['猫咬断→换线', '打雷→拔掉'],
  ['流口水→翻面', '长虫→晒'],
  ['打结→喝水', '记不住→抄手上'],
  ['滤芯黑→换', '漏水→拧紧'],
  ['晕车→前排', '腿疼→坐着看'],
  ['没电→充电', '毛掉→换头'],
  ['卡住→抱出来', '迷路→喊它'],
  ['滴水→拿盆', '不凉→关窗'],
  ['烫→晾着', '太紧→垫块布'],
  ['字小→放大', '没笔→用嘴说'],
  ['买→送到家', '不买→不生气'],
];
const WARES = [
  'satellite-antenna',
  'bed',
  'abacus',
  'droplet',
  'bus',
  'toothbrush',
  'robot',
  'snowflake',
  'teapot',
  'clipboard',
  'steaming-bowl',
];
const crib = ([first = '', second = '']: readonly string[]) =>
  stack(
    cel(roundRect(-116, -60, 232, 120, 6), '#FFF6C8'),
    at(words('小抄', 22, { colour: '#D9453A' }), 0, -40),
    at(words(first, 30, { colour: '#3D2436' }), 0, -8),
    at(words(second, 30, { colour: '#3D2436' }), 0, 32),
  );
const step = (i: number) => `V${800 + i * 74}H${330 + i * 86}`;
const STEPS = Array.from({ length: 8 }, (_, i) => step(i)).join('');
/** The white band between the two pictures has always been a staircase. */
const stairs = ownScreen(
  fill('M0,0h1000v1750h-1000z', '#9FC5D9'),
  fill('M0,960L1000,1750H0z', '#7FA8C0'),
  cel(roundRect(150, 510, 180, 300, 8), '#FFE9A0', { shift: [0, 0] }),
  line('M150,800V510H330V800', '#8A5A36', 16),
  put(note(['三楼'], { width: 92, height: 54 }), 400, 600),
  put(note(['二楼'], { width: 92, height: 54 }), 820, 1040),
);
const steps = ownScreen(
  cel(path`M-20,800H330${STEPS}V1318H1020V1770H-20z`, '#E3A566', {
    shift: [0, 0],
    inside: stack(
      fill(
        Array.from(
          { length: 9 },
          (_, i) => `M${i ? 244 + i * 86 : -20},${800 + i * 74}h${i ? 86 : 350}v16h-${i ? 86 : 350}z`,
        ).join(''),
        '#FFD9A0',
      ),
      fill('M-20,930L1020,1820H-20z', '#B8763A'),
    ),
  }),
  put(prop('teapot', 84), 186, 768),
  put(prop('peanuts', 60), 636, 1070),
);

export default pictures('f23720', {
  bg: sideBySide(
    scene(place('oneRoom.room', { size: 'half', weather: 'rain', middle: 620 })),
    scene(place('livingRoom', { size: 'half', weather: 'rain', middle: 420, accent: '#5CC94C' })),
  ),
  boy: rival(
    '罗索',
    { ...SELLER, look: 1 },
    {
      whole: [
        'hold happy',
        'think doubt',
        'cheeks shock',
        'hold sad',
        { pose: 'eat', mood: 'happy', holds: [undefined, prop('steaming-bowl', 70)] },
      ],
    },
  ),
  girl: rival('landlady', { pose: 'sit', armsDo: ['sit', 'phone'], look: -1 }, { head: ['happy', 'laugh', 'sleep'] }),
  ...Object.fromEntries(CRIBS.map((lines, i) => [`crib${i + 1}`, crib(lines)])),
  ...Object.fromEntries(WARES.map((ware, i) => [`ware${i + 1}`, onFeet(prop(ware, 56))])),
  holder: stack(line('M-60,0Q20,-40 8,-140', '#3D2436', 16), line('M-60,0Q20,-40 8,-140', '#8F95BA', 7)),
  basket: prop('basket', 120),
  stairs,
  steps,
  up: rival('罗索', { ...SELLER, look: 1, mood: 'shock', pose: 'bar' }),
  down: rival('landlady', { look: -1, mood: 'laugh', pose: 'sit', armsDo: ['wave', 'phone'] }),
  armchair: armchair({ width: 240, colour: '#FF9B5C' }),
  desk: stack(desk({ width: 330, height: 150 }), prop('hot-beverage', 60, { x: -110, y: -176 })),
  shouji: prop('telephone', 92),
  head1: head(SELLER),
  head2: head(LOOKS.landlady),
  banner: poster(
    '#6FA8C9',
    'stripes',
    [head({ ...LOOKS.landlady, mood: 'happy' }), 104, 98, { scale: 1.05 }],
    [prop('telephone-receiver', 110), 190, 100, { turn: 20 }],
    [prop('sweat-droplets', 50), 262, 52],
  ),
});
