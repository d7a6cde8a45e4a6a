/** The weather studio in the morning, with grandma in charge: there are two kinds of weather, cold and not yet cold. */
import {
  at,
  C,
  card,
  cast,
  cel,
  centred,
  clipTo,
  creature,
  crowd,
  type Drawing,
  electricFan,
  ellipse,
  fill,
  gradient,
  grip,
  halfHidden,
  hand,
  head,
  headwear,
  INK,
  LOOKS,
  line,
  live,
  lolly,
  note,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  plaque,
  prop,
  rod,
  roundRect,
  stack,
  throng,
  vapour,
  words,
} from '../../../../kit/index.ts';

/**
 * Two zigzag rows, each seven steps of 8 and so 56 wide, from x -30 to 26. There is no ground
 * behind them: the caller lays them over a garment and scales to fit, as 1.7 makes them about 95
 * wide for the jumper on the town's sun.
 */
const knit = (colour: string) =>
  line('M-30,-8l8,8 8,-8 8,8 8,-8 8,8 8,-8 8,8M-30,10l8,8 8,-8 8,8 8,-8 8,8 8,-8 8,8', colour, 4);
/**
 * A band 112 by 22 drawn around its own middle, then set at height `y` and tilted. Find 5 stacks
 * three at 18, -2 and -22: steps of 20 against a height of 22 let neighbours overlap by 2, so no
 * gap shows between them.
 */
const scarf = (colour: string, y: number, turn: number) =>
  at(
    cel(roundRect(-56, -11, 112, 22, 10), colour, {
      inside: line('M-46,-10v22M-34,-10v22M34,-10v22M46,-10v22', '#FFFFFF', 4),
    }),
    0,
    y,
    { turn },
  );
/**
 * The case leaves a rim of 12 on each side of the screen. `off` paints its dark glass over exactly
 * the same screen rectangle, so a change of size here has to be made there too, and find 2 is cut
 * to fit this screen as well.
 */
const set = stack(
  cel(roundRect(-116, -82, 232, 160, 10), '#2E3A5C'),
  fill(roundRect(-104, -70, 208, 136, 6), '#8FC7E8'),
);
/**
 * Only find 2 uses her. She is set 232 down at scale 0.8 and then clipped to a window of 200 by
 * 132, so what falls below the screen's edge is cut away.
 */
const presenter = cast('zhongLi', { hair: 'bob', hairColour: 'brown', outfit: 'coat', mood: 'sick', pose: 'crossed' });

/**
 * The annotation holds each entry to a pair that `wears` accepts; without it the list would be
 * inferred as plain arrays. The ball's head, the crowd in town and `nuo1` share this list, so a
 * new colour here changes all three.
 */
const WOOLLY: PersonOptions['wears'] = [
  ['bobble', C.red],
  ['highScarf', C.orange],
];
/** An old set as large as the wall, seen over the back of the sofa: the studio is in it. */
const cabinet = (outside: Drawing, [x, y, w, h]: readonly [number, number, number, number]) =>
  stack(
    cel(roundRect(x - 44, y - 40, w + 150, h + 84, 34), '#A8623C', { line: 7 }),
    cel(roundRect(x - 12, y - 12, w + 24, h + 24, 30), '#6E3F2C'),
    clipTo(outside, roundRect(x, y, w, h, 24)),
    [0.16, 0.36].map((part) =>
      stack(
        cel(ellipse(x + w + 56, y + h * part, 26), '#F2D9A8'),
        line(path`M${x + w + 56},${y + h * part}v-18`, INK, 6),
      ),
    ),
    [0.6, 0.68, 0.76, 0.84].map((part) => line(path`M${x + w + 34},${y + h * part}h44`, '#6E3F2C', 7)),
  );
/**
 * Painted in room coordinates, though the cabinet shows only x 140 to 800 and y 88 to 528 of it.
 * The umbrella at (246, 272) and the sign at (512, 110), 168 wide, have innocent nodes in the
 * scene at the same places: move them together or a tap misses the picture.
 */
const studio = stack(
  fill('M0,0H1000V780H0z', gradient(['#8FB4F0', '#BFD5FA'])),
  cel(roundRect(166, 124, 262, 208, 12), '#DDEBFA'),
  cel(
    'M190,220Q200,150 262,158Q300,130 344,152Q410,150 402,220Q420,290 350,300Q300,322 256,300Q186,300 190,220z',
    '#7FB56A',
    {
      line: 4,
    },
  ),
  prop('umbrella-with-rain-drops', 44, { x: 246, y: 272, line: 3 }),
  at(plaque('今天很冷', 28, { width: 168, colour: C.red }), 512, 110),
);
/**
 * Also in room coordinates, but kept out of `studio` so that it can stand in front of grandma.
 * Nothing clips it there, so it has to keep within the opening by itself: its top runs from x 150
 * to 798, and the opening from 140 to 800.
 */
const desk_ = stack(
  cel('M170,452H780L752,540H198z', '#4F7FD0'),
  cel(roundRect(150, 440, 648, 24, 10), '#F7F5FF'),
  at(words('直播中', 40, { colour: '#BFD5FA' }), 470, 496),
);
/**
 * Painted from back to front. The stripes run down to y 620 and the floor, laid later from 612,
 * covers their ends. The cabinet comes last because its case reaches y 572 and has to hide part of
 * the shelf, whose top is at 556.
 */
const room = stack(
  fill('M0,0H1000V780H0z', '#FFE9B8'),
  [60, 180, 300, 420, 540, 660, 780, 900].map((x) => fill(path`M${x},0h46v620h-46z`, '#FFE0A0')),
  cel(roundRect(40, 556, 920, 60, 8), '#C98A5C'),
  fill('M0,612H1000V780H0z', '#D9A066'),
  line('M0,612H1000', INK, 5),
  cabinet(stack(studio), [140, 88, 660, 440]),
);
/**
 * Drawn upward from y 0, so its spot in the scene is its lower edge. At y 790 the back rises to
 * 660, and the open bottom falls 10 below the room's 780.
 */
const sofaBack = stack(
  cel('M-190,0V-96Q-190,-130 -150,-130H150Q190,-130 190,-96V0z', '#35A58A', {
    inside: line('M-160,-96H160M-64,-120V0M64,-120V0', '#27806B', 6),
  }),
);

/** Twelve layers, and two eyes. */
const ball = stack(
  [-70, 70].map((x) => cel(roundRect(x - 44, -34, 88, 40, 18), '#3D5A9E')),
  [-1, 1].map((side) =>
    cel(ellipse(side * 194, -196, 50, 40), '#4FA3E0', { inside: line(path`M${side * 186},-238v86`, '#3A7FB8', 6) }),
  ),
  cel(ellipse(0, -190, 206, 178), '#4FA3E0', {
    inside: line('M-210,-270Q0,-230 210,-270M-220,-190Q0,-146 220,-190M-210,-104Q0,-58 210,-104', '#3A7FB8', 8),
  }),
  line('M0,-356V-16', INK, 16),
  line('M0,-356V-16', '#F2D03F', 8, { dash: '9 7' }),
  ['#E8555F', '#F2C14E', '#5CC94C', '#9B78F0', '#FF9A3D', '#35BDB2'].map((colour, i) =>
    cel(ellipse(0, -346 - i * 11, 122 - i * 6, 25), colour, { line: 4 }),
  ),
  at(head({ ...LOOKS.chengNuo, mood: 'shock', look: -1, wears: WOOLLY }), 0, -420, { scale: 1.06 }),
);
/** Her arm comes round his collar, and her fingers have the tag. */
const zips = stack(
  rod('M-128,-426L-22,-322', '#B66CAD', 34),
  cel(roundRect(-8, -308, 16, 44, 6), '#F2D03F', { line: 4.5 }),
  at(hand('fist', { size: 0.62 }), -6, -312),
);
/**
 * Painted on the full tall screen, but `out` lets through only x 170 to 730 and y 470 to 970.
 * Whatever matters has to stay inside that, like the sun at (620, 580). Houses alternate by index:
 * 220 and 560 get a garden, 380 and 720 do not. The crowd comes last, to stand before them.
 */
const town = stack(
  fill('M0,0H1000V1750H0z', gradient(['#7CC7F5', '#DFF5FF'])),
  at(
    stack(
      prop('sun', 170),
      at(cel('M-60,16Q0,-10 60,16L72,84H-72z', C.red, { inside: at(knit('#FFE08A'), 0, 50, { scale: 1.7 }) }), 0, 0),
    ),
    620,
    580,
  ),
  [220, 380, 560, 720].map((x, i) => prop(i % 2 ? 'house' : 'house-with-garden', 150, { x, y: 790 })),
  fill('M0,850H1000V1100H0z', '#A9D36B'),
  at(throng(crowd(14, 6, { mood: 'dizzy', wears: WOOLLY }), { width: 620, rows: 2, scale: 0.38 }), 480, 980),
);
/**
 * The room again for the tall closing screen, with the opening's lower edge at 470 + 500 = 970.
 * `lip` repaints the frame just below that edge, from y 972 to 1013, as a layer of its own, so a
 * change to the opening's numbers has to be carried over to it.
 */
const out = stack(
  fill('M0,0H1000V1750H0z', '#FFE9B8'),
  [60, 180, 300, 420, 540, 660, 780, 900].map((x) => fill(path`M${x},0h46v1150h-46z`, '#FFE0A0')),
  fill('M0,1130H1000V1750H0z', '#D9A066'),
  line('M0,1130H1000', INK, 5),
  cel(roundRect(60, 1040, 880, 130, 10), '#C98A5C'),
  cabinet(town, [170, 470, 560, 500]),
);

/**
 * Keys are the picture names the scene asks for, and bare numbers are the finds. Pictures that
 * replace each other have to line up: 11 draws its sun 10 higher and stands at y 250, which brings
 * the sun back to the bare one's 240, and 12 keeps the thermometer at the same size and spot.
 * `nuo`, `nuo1` and `nuo2` differ only in clothes and build, so a swap reads as dressing him.
 * `desk` is shifted by (-500, -390) to cancel its spot (500, 390), while `washing` keeps room
 * coordinates and stands at (0, 0).
 */
export default pictures('f22372', {
  bg: ownScene(room),
  desk: at(desk_, -500, -390),
  /** She has hung it over the front of the set. */
  washing: stack(
    line('M222,520Q430,552 634,522', INK, 9),
    line('M222,520Q430,552 634,522', '#FFF6E3', 4),
    [222, 634].map((x) => cel(ellipse(x, 521, 9), '#F2D9A8', { line: 4 })),
  ),
  sofa: sofaBack,
  fan: electricFan(170),
  /** She has seen it. */
  retired: stack(
    electricFan(170),
    at(centred(headwear(['bobble', C.red], {})), 0, -66, { scale: 0.9 }),
    line('M-34,6Q0,30 34,6', C.teal, 18),
  ),
  lolly: stack(cel(roundRect(-15, 36, 30, 150, 12), '#FBCFA6'), lolly(120), at(grip(LOOKS.chengNuo, 0.9), 0, 34)),
  lip: stack(
    fill('M140,972H760V984H140z', '#6E3F2C'),
    fill('M140,984H760V1012H140z', '#A8623C'),
    line('M140,972H760M140,1013H760', INK, 6),
  ),
  zip: ownScreen(out),
  ball: creature('程诺', stack(ball, zips)),
  grandma: halfHidden(live('grandma', { pose: 'scold', mood: 'happy', look: 1 }), 168),
  leans: halfHidden(live('grandma', { mood: 'happy', look: 1, armsDo: ['hips', { to: [196, 200] }] }), 150),
  onHat: at(centred(headwear(['bobble', C.red], {})), 0, 0, { scale: 1.2 }),
  nuo: live('chengNuo', { back: true, outfit: 'vest' }),
  nuo1: live('chengNuo', { back: true, outfit: 'winter', wears: WOOLLY }),
  nuo2: live('chengNuo', {
    back: true,
    outfit: 'winter',
    weight: 1,
    wears: [
      ['furHat', '#8A5A3C'],
      ['highScarf', C.teal],
    ],
  }),
  banner: card.plain(
    '#7CC7F5',
    [at(stack(prop('sun', 150), at(knit('#E0453A'), 0, 6, { scale: 1.5 })), 0, 0), 60, 50, { scale: 0.7 }],
    [ball, 160, 300, { scale: 0.5 }],
  ),
  cloud: prop('cloud', 150),
  off: stack(
    set,
    fill(roundRect(-104, -70, 208, 136, 6), '#3F4A7D'),
    line('M-80,-10L-20,-60M-60,30L50,-60', '#7C8FC9', 8),
  ),
  tv: set,
  1: note(['再加一件'], { width: 132, height: 50, turn: -6 }),
  sun: prop('sun', 92),
  jumper: cel('M-20,-24Q0,-12 20,-24L50,-8L40,14L28,8V28H-28V8L-40,14L-50,-8z', C.red, {
    inside: at(knit('#FFE08A'), 0, 8),
  }),
  11: stack(
    prop('sun', 92, { y: -10 }),
    cel('M-34,10Q0,-4 34,10L40,44H-40z', C.red, { inside: at(knit('#FFE08A'), 0, 26) }),
  ),
  4: stack(
    [-28, 28].map((x) =>
      at(cel(roundRect(-22, -28, 44, 56, 14), '#7C9BE0', { inside: fill(ellipse(0, 0, 13, 16), '#BFD0F5') }), x, 0),
    ),
  ),
  3: stack(cel(roundRect(-44, -14, 88, 18, 8), C.green), rod('M-30,4L26,46M30,4L-26,46', '#E9B878', 5, { line: 4 })),
  5: stack(scarf(C.red, 18, 2), scarf(C.teal, -2, -3), scarf(C.yellow, -22, 2)),
  6: stack(prop('egg', 46), at(vapour(18, 2, 20), 0, -34)),
  7: stack(prop('socks', 72), at(words('备用', 18, { colour: '#FFFFFF' }), 0, 8)),
  8: stack(
    line('M-44,40q-4,16 6,24M44,40q4,16 -6,24', '#3D2436', 5),
    cel('M-42,-6Q-70,14 -56,42Q-40,56 -28,36L-26,4zM42,-6Q70,14 56,42Q40,56 28,36L26,4z', '#F2E2C4'),
    cel('M-50,8C-56,-66 56,-66 50,8Q0,-8 -50,8z', '#A8623C'),
    cel('M-40,8Q-48,-34 0,-36Q48,-34 40,8Q0,-6 -40,8z', '#F2E2C4'),
  ),
  9: stack(
    cel(roundRect(-24, -34, 48, 92, 12), '#E0453A', { inside: fill(roundRect(-24, 4, 48, 12, 0), '#FFE08A') }),
    cel(roundRect(-18, -54, 36, 26, 6), '#B9AFC6'),
    line('M24,-14h16v40h-16', '#3D2436', 6),
  ),
  10: stack(prop('socks', 62, { flip: true }), at(words('备备', 16, { colour: '#FFFFFF' }), 0, 8)),
  degrees: stack(prop('thermometer', 104), at(plaque('32度', 20, { colour: C.red }), 0, 66)),
  mittens: prop('gloves', 66),
  12: stack(prop('thermometer', 104), prop('gloves', 70, { y: 22 })),
  2: at(
    clipTo(
      stack(
        fill(roundRect(-100, -66, 200, 132, 6), '#FFE9BC'),
        at(presenter, 0, 232, { scale: 0.8 }),
        prop('steaming-bowl', 44, { x: 66, y: 40 }),
      ),
      roundRect(-100, -66, 200, 132, 6),
    ),
    0,
    0,
    { scale: 0.66 },
  ),
});
