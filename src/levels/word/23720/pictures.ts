/** Two rooms on one telephone line, one above the other, as films show it; in the end they really are. */

import {
  armchair,
  at,
  card,
  cel,
  ellipse,
  fill,
  halfHidden,
  head,
  INK,
  LOOKS,
  line,
  note,
  onFeet,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  prop,
  put,
  rival,
  rod,
  roundRect,
  stack,
  stove,
  vapour,
  words,
} from '../../../../kit/index.ts';

/**
 * His look at play, in his head icon, on the banner and in the ending; mood, pose and gaze are
 * added where it is used.
 */
const SELLER: PersonOptions = { hair: 'curly', outfit: 'shirt', colour: '#9FC5E8', wears: ['headphones'] };

/** All that he knows about what he offers, in words of his own: who only looks for hers strikes out the wrong one. */
const CRIBS = [
  ['断网→换线', '变天→拔掉'],
  ['受潮→翻面', '有活物→晒'],
  ['嘴笨→喝水', '脑笨→抄手上'],
  ['变色→换', '发水→拧紧'],
  ['想吐→前排', '误点→扣团费'],
  ['不动→充电', '秃了→换头'],
  ['出不来→抱', '想家→打电话'],
  ['下雨→拿盆', '有客→收房租'],
  ['冒烟→晾着', '没劲→垫块布'],
  ['手抖→不算', '空手→用嘴说'],
  ['问啥都答', '→再见'],
];
/**
 * Numbered by position like CRIBS and of the same length, eleven. The rules land a ware by how
 * many replies were right so far, not by the question, so the first right reply brings the antenna
 * even if it comes later than question 1.
 */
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
/**
 * Draws a yellow slip with a heading and two lines, 40 units apart. The defaults are there because
 * a plain list of strings promises no length: a missing entry becomes a blank line instead of
 * undefined. The slip is 232 wide and the text size fixed at 30, so a longer hint has to be
 * shortened by hand.
 */
const crib = ([first = '', second = '']: readonly string[]) =>
  stack(
    cel(roundRect(-116, -60, 232, 120, 6), '#FFF6C8'),
    at(words('小抄', 22, { colour: '#D9453A' }), 0, -40),
    at(words(first, 30, { colour: '#3D2436' }), 0, -8),
    at(words(second, 30, { colour: '#3D2436' }), 0, 32),
  );
/** What parts the two pictures, as in films where people telephone: his floor, her ceiling. */
const BAND = '#FFF6E3';
/**
 * The spout is painted before the body, which covers its root, and the handle is ink 16 wide under
 * a stroke of 7. The base lies at y 0, so it can be set straight onto a surface: at 0.8 of its
 * size as a picture of its own, at full size on the hob.
 */
const kettle = stack(
  line('M-30,-52Q0,-96 30,-52', INK, 16),
  line('M-30,-52Q0,-96 30,-52', '#5A4A7A', 7),
  cel('M40,-44L70,-58L60,-20L40,-8z', '#D8503F'),
  cel('M-34,-56H34Q56,-30 48,0H-48Q-56,-30 -34,-56z', '#F0604A', { inside: fill('M-40,-10H60V4H-40z', '#C8402E') }),
  cel(ellipse(0, -60, 10, 8), '#5A4A7A'),
);
/** From the apparatus on the armchair to her ear. */
const CURL = path`M712,1204${Array.from({ length: 11 }, (_, i) => path`c-6,${i < 5 ? 34 : 12} -44,${i < 5 ? 30 : 8} -40,${i < 5 ? 2 : -14}c2,-22 22,-14 14,${i < 5 ? 12 : 2}`).join('')}`;
/** It reaches as far as the ceiling. */
const broom = stack(
  rod('M0,0V-300', '#D9A05A', 13),
  cel('M-24,-290H24L50,-350H-50z', '#F0C060', {
    inside: line('M-14,-290L-28,-350M0,-290V-350M14,-290L28,-350', '#B8762E', 5),
  }),
  cel(roundRect(-28, -300, 56, 16, 5), '#E0503F', { line: 4 }),
);
/** A bowl of noodles on it. */
const served = stack(broom, at(onFeet(prop('steaming-bowl', 150)), 0, -342));
/** The same walls at the start and at the end. */
const papered = (y: number, height: number, colour: string, stripe: string) =>
  stack(
    fill(path`M0,${y}h1000v${height}h-1000z`, colour),
    fill(Array.from({ length: 12 }, (_, i) => path`M${i * 90},${y}h40v${height}h-40z`).join(''), stripe),
  );
/**
 * Centred on its origin, 150 by 170, so each place is given by the middle of the window. The rain
 * belongs to the glass and is painted before the crossbars, which stay in front of it. The opening
 * has one such window, the ending one in each room.
 */
const pane = stack(
  cel(roundRect(-75, -85, 150, 170, 8), '#6F8FC0', {
    inside: line('M-60,-70l-20,50M-10,-60l-20,50M40,-76l-20,50M66,-20l-20,50M-20,20l-16,40M26,10l-16,40', '#BFD9F5', 5),
  }),
  rod('M0,-85V85M-75,0H75', '#FFF6E3', 7),
);
/**
 * The two rooms meet at y 880, and 880 + 870 fills the screen's 1750. The wall colours repeat
 * those of the opening background, which is what lets one recognise the rooms; keep both pairs
 * alike. The note on the lower wall says that upstairs owes two months.
 */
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

/**
 * In the background the walls meet at y 510, and the band from 492 to 526 covers that seam. The
 * boy has five whole pictures and the girl three heads, counted from 0, which is as far as the
 * digits in the rules' looks go: up to 4 for him, up to 2 for her. Drop or reorder one and those
 * digits point elsewhere. In the ending, boards reach down to 886 and floor begins at 884, so no
 * gap shows, and both leave the hole around x 400 to 610. Band, desk, boards and floor carry
 * screen positions in their paths, unlike the props, which are drawn around their own origin.
 */
export default pictures('f23720', {
  bg: ownScene(papered(0, 510, '#E9DCC8', '#DDCDB2'), papered(510, 270, '#BFE0D0', '#B0D6C4'), put(pane, 290, 180)),
  band: stack(
    cel('M-20,492H1020V526H-20z', BAND),
    cel(ellipse(262, 509, 38), '#5CC94C'),
    prop('telephone-receiver', 46, { x: 262, y: 509 }),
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
  broom,
  steam: vapour(),
  /** Whatever boils up there makes it rain plaster down here. */
  crack: stack(
    line('M-70,-14L-40,2L-22,-8L4,10L26,-6L60,12', INK, 6),
    [
      [-34, 34, 9],
      [8, 54, 12],
      [40, 30, 8],
      [-8, 82, 7],
    ].map(([x = 0, y = 0, size = 9], i) =>
      at(cel(roundRect(-size, -size, size * 2, size * 2, 2), BAND, { line: 4 }), x, y, { turn: i * 31 }),
    ),
  ),
  desk: stack(cel('M130,456H870V500H130z', '#C98A4E'), cel(roundRect(116, 440, 768, 20, 8), '#E8B070')),
  kettle: at(kettle, 0, 0, { scale: 0.8 }),
  sideboard: cel(roundRect(-190, 0, 380, 90, 8), '#B8763A', { inside: fill('M-190,0H190V16H-190z', '#D9A066') }),
  /** It hangs from what looks like a line between two pictures. */
  lamp: stack(rod('M0,0V44', '#5A4A7A', 6), cel('M-18,40H18L46,84H-46z', '#FFC94D')),
  house,
  /** One floor, its boards seen from above, and the hole that a broom makes in it. */
  boards: stack(
    cel('M-20,826H1020V886H-20z', '#D9A066', {
      inside: line('M180,826L120,886M350,826L320,886M650,826L680,886M820,826L880,886', '#B07A42', 5),
    }),
    cel('M404,872L424,846L452,856L480,838L512,850L546,838L566,856L598,848L592,874L612,890H396z', '#5E7F78', {
      line: 5,
    }),
    [
      [410, 846, -46],
      [600, 848, 40],
      [548, 832, 14],
    ].map(([x = 0, y = 0, turn]) =>
      at(cel('M-13,12L-9,-44L3,-34L11,-50L14,12z', '#C98A4E', { line: 4.5 }), x, y, { turn }),
    ),
  ),
  floor: stack(
    cel(
      'M-20,884H392L408,898L386,908L420,918L402,930L426,940H-20zM1020,884H610L596,900L622,906L586,920L604,930L572,940H1020z',
      BAND,
      {
        inside: fill('M-20,884H1020V895H-20z', '#C98A5A'),
      },
    ),
    // What was ceiling.
    [
      [470, 968, 13],
      [538, 990, 17],
      [586, 1020, 10],
      [616, 966, 12],
      [600, 1100, 14],
      [640, 1216, 11],
      [560, 1290, 16],
      [610, 1310, 12],
    ].map(([x = 0, y = 0, size = 9], i) =>
      at(
        cel(path`M${-size},${size * 0.4}L${-size * 0.4},${-size}L${size},${-size * 0.5}L${size * 0.6},${size}z`, BAND, {
          line: 4,
        }),
        x,
        y,
        { turn: i * 47 },
      ),
    ),
    fill(ellipse(596, 962, 46, 18) + ellipse(640, 982, 34, 15) + ellipse(420, 966, 36, 14), '#FFFFFF', {
      opacity: 0.55,
    }),
  ),
  cord: stack(line(CURL, INK, 13), line(CURL, '#D8403A', 6)),
  served,
  hob: stack(stove({ width: 170, on: true }), at(kettle, 0, -160), at(vapour(), 70, -228)),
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
