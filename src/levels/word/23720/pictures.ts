/** Two rooms in the rain, two floors apart, on one telephone line. */

import {
  armchair,
  at,
  card,
  cel,
  cutAcross,
  ellipse,
  fill,
  halfHidden,
  head,
  INK,
  LOOKS,
  line,
  note,
  onFeet,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  place,
  plaque,
  prop,
  put,
  rival,
  rod,
  roundRect,
  scene,
  stack,
  vapour,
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
/** What parts the two pictures, as in films where people telephone. */
const BAND = '#FFF6E3';
const kettle = stack(
  line('M-30,-52Q0,-96 30,-52', INK, 16),
  line('M-30,-52Q0,-96 30,-52', '#5A4A7A', 7),
  cel('M40,-44L70,-58L60,-20L40,-8z', '#D8503F'),
  cel('M-34,-56H34Q56,-30 48,0H-48Q-56,-30 -34,-56z', '#F0604A', { inside: fill('M-40,-10H60V4H-40z', '#C8402E') }),
  cel(ellipse(0, -60, 10, 8), '#5A4A7A'),
);
/** A bowl of noodles on a broom. */
const served = stack(
  rod('M0,0V-300', '#D9A05A', 13),
  cel('M-40,-300H40L54,-330H-54z', '#F0C060', {
    inside: line('M-24,-300L-32,-330M0,-300V-330M24,-300L32,-330', '#B8762E', 5),
  }),
  at(onFeet(prop('steaming-bowl', 150)), 0, -322),
);
/** The band lies level now: his floor is her ceiling. */
const papered = (y: number, height: number, colour: string, stripe: string) =>
  stack(
    fill(path`M0,${y}h1000v${height}h-1000z`, colour),
    fill(Array.from({ length: 12 }, (_, i) => path`M${i * 90},${y}h40v${height}h-40z`).join(''), stripe),
  );
const pane = stack(
  cel(roundRect(-75, -85, 150, 170, 8), '#6F8FC0', {
    inside: line('M-60,-70l-20,50M-10,-60l-20,50M40,-76l-20,50M66,-20l-20,50M-20,20l-16,40M26,10l-16,40', '#BFD9F5', 5),
  }),
  rod('M0,-85V85M-75,0H75', '#FFF6E3', 7),
);
const house = ownScreen(
  papered(0, 880, '#E9DCC8', '#DDCDB2'),
  papered(880, 870, '#BFE0D0', '#B0D6C4'),
  // It still rains on both.
  put(pane, 250, 540),
  put(pane, 800, 1060),
  put(note(['楼上', '欠2月'], { width: 116, height: 116 }), 236, 1060),
  fill('M0,1240H1000V1750H0z', '#C98A5A'),
  cel('M-20,1228H1020V1244H-20z', '#FFF6E3'),
);

export default pictures('f23720', {
  bg: cutAcross(
    scene(place('oneRoom.room', { weather: 'rain', things: 'none' })),
    scene(place('livingRoom', { weather: 'rain', accent: '#5CC94C', things: 'none' })),
    { turn: 72.26, along: 0.744, colour: BAND },
  ),
  sales: stack(plaque('本月0单', 40, { colour: '#FFF6E3', ink: '#D9453A' })),
  band: stack(
    rod('M-30,638L1030,299', BAND, 40),
    // Boards above, ceiling below.
    line('M-30,624L1030,285', '#C98A5A', 11),
    // The line goes straight through.
    rod('M520,440Q620,430 600,500T560,600', '#5A4A7A', 5),
  ),
  boy: halfHidden(
    rival(
      '罗索',
      { ...SELLER, look: 1, shadow: false },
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
    150,
  ),
  girl: rival('landlady', { pose: 'sit', armsDo: ['sit', 'phone'], look: -1 }, { head: ['happy', 'laugh', 'sleep'] }),
  ...Object.fromEntries(CRIBS.map((lines, i) => [`crib${i + 1}`, crib(lines)])),
  ...Object.fromEntries(WARES.map((ware, i) => [`ware${i + 1}`, onFeet(prop(ware, 56))])),
  basket: prop('basket', 120),
  armchair: armchair({ width: 240, colour: '#FF9B5C' }),
  desk: stack(
    cel('M90,444H570V456L110,604z', '#C98A4E', { inside: line('M110,480H560', '#A8673A', 6) }),
    cel(roundRect(80, 430, 500, 20, 8), '#E8B070'),
  ),
  kettle: at(kettle, 0, 0, { scale: 0.8 }),
  sideTable: stack(rod('M0,0V-70M-26,0H26', '#8A5A36', 9), cel(roundRect(-48, -84, 96, 16, 7), '#B8763A')),
  house,
  /** One floor, and the hole that a broom makes in it. */
  floor: cel(
    'M-20,880H436L420,896L446,910L424,922L440,936H-20zM1020,880H566L584,894L560,908L580,922L562,936H1020z',
    BAND,
    { inside: fill('M-20,880H1020V892H-20z', '#C98A5A') },
  ),
  served,
  hob: stack(
    cel(roundRect(-70, -150, 140, 150, 8), '#8FB0C9', { inside: fill(roundRect(-46, -110, 92, 80, 8), '#5F7F9A') }),
    at(kettle, 0, -152),
    at(vapour(), 70, -220),
  ),
  up: rival('罗索', { ...SELLER, look: -1, mood: 'love', pose: 'kneel', armsDo: [{ to: [-130, 120] }, 'cheeks'] }),
  down: rival('landlady', {
    look: 1,
    mood: 'laugh',
    armsDo: ['phone', 'up'],
    holds: [prop('telephone-receiver', 64), undefined],
  }),
  shouji: prop('telephone', 92),
  head1: head(SELLER),
  head2: head(LOOKS.landlady),
  banner: card.plain(
    card.ground('stripes', '#9FC5D9'),
    [head({ ...SELLER, mood: 'scared' }), 74, 76, { scale: 0.62 }],
    [stack(fill('M-20,204L340,94V260H-20z', '#FFC96B'), rod('M-20,204L340,94', BAND, 16)), 0, 0],
    [head({ ...LOOKS.landlady, mood: 'laugh' }), 214, 132, { scale: 0.68 }],
    [prop('telephone-receiver', 100), 274, 136, { turn: 20, scale: 0.9 }],
  ),
});
