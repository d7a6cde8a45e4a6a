/** A shared bed from above, at two in the morning: two peaceful faces, and under the quilt two phones. */
import {
  at,
  C,
  carton,
  cast,
  cat,
  cel,
  clock,
  ellipse,
  fill,
  floorAbove,
  hand,
  inHands,
  light,
  line,
  live,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  phone,
  pictures,
  poster,
  prop,
  roundRect,
  shade,
  shine,
  stack,
  steaming,
  stillCat,
  sunflowerSeeds,
  tableAbove,
  WOOD,
  words,
} from '../../../../kit/index.ts';

/** The bed stands a little askew in the room, and with it all that lies on it. */
const lying = (drawing: ReturnType<typeof stack>) => at(drawing, 0, 0, { turn: 6, scale: 0.95 });
const GLASS = '#EAF7FF';
const QUILT = '#6F7FE0';

/** Moonlight through a window that one does not see. */
const moonlight = stack(
  fill(path`M120,-10H330L250,330H40z`, '#BFC8FF', { opacity: 0.3 }),
  fill(path`M640,470H860L770,800H550z`, '#BFC8FF', { opacity: 0.3 }),
  line('M226,-10L146,330M80,160H290M750,470L660,800M596,640H812', '#7A74B4', 12),
);
const rug = cel(roundRect(-330, -236, 660, 520, 150), '#5BA6A8', {
  inside: line(roundRect(-306, -212, 612, 472, 130), '#8CCFC8', 9),
});
const room = ownScene(
  floorAbove('#7D76B8'),
  moonlight,
  at(rug, 500, 400),
  at(tableAbove({ width: 132, height: 120, colour: WOOD.table }), 216, 146),
  at(tableAbove({ width: 132, height: 124, colour: WOOD.table }), 806, 152),
);

const pillowOf = (x: number) =>
  cel(
    path`M${x - 92},-232Q${x},-250 ${x + 92},-232Q${x + 104},-170 ${x + 92},-104Q${x},-88 ${x - 92},-104Q${x - 104},-170 ${x - 92},-232z`,
    '#FFFFFF',
    { shade: '#D9D3EC' },
  );
const bed = stack(
  fill(roundRect(-202, -252, 440, 560, 26), '#3D2436', { opacity: 0.24 }),
  cel(roundRect(-226, -286, 452, 56, 20), WOOD.rail),
  cel(roundRect(-214, -250, 428, 536, 24), '#FFFDF8', { shade: '#DDD7EC' }),
  pillowOf(-106),
  pillowOf(106),
);
const quilt = stack(
  cel(path`M-226,-44Q-110,-66 0,-46Q110,-66 226,-44L232,282Q0,312 -232,282z`, QUILT, {
    shift: [-9, -8],
    inside: stack(
      fill(path`M-240,-80H240V0Q110,-22 0,-4Q-110,-22 -240,0z`, light(QUILT, 0.6)),
      line(
        'M-60,40Q-90,140 -50,270M60,40Q90,140 50,270M-170,60Q-190,160 -170,250M170,60Q190,160 170,250',
        shade(QUILT, 0.2),
        6,
      ),
    ),
  }),
);
const lit = (turn: number) =>
  at(
    stack(
      shine(120, '#FFF6A8', 0.9),
      fill(roundRect(-34, -52, 68, 104, 18), '#FFF3A0', { opacity: 0.6 }),
      fill(roundRect(-26, -42, 52, 84, 10), '#FFFDE4', { opacity: 0.9 }),
      line('M-52,-70Q-20,0 -40,76M44,-72Q20,-10 50,64', '#8C97E4', 5),
    ),
    0,
    0,
    { turn },
  );

const nightwear = { outfit: 'pyjamas', shoes: 'bare', shadow: false } as const;
const sleeper = (who: 'xuKe' | 'chengNuo', side: 'left' | 'right', more: PersonOptions) =>
  live(who, { ...nightwear, side, ...more });
const reads = prop('mobile-phone', 66);
const awake = { mood: 'laugh', armsDo: ['give', 'give'], holds: [undefined, reads] } as const;

const reader = (who: 'xuKe' | 'chengNuo', side: 'left' | 'right') =>
  cast(who, { ...nightwear, side, mood: 'sleep', armsDo: ['give', 'give'], holds: [undefined, reads] });

const nail = (x: number, y: number, turn: number) => at(cel(ellipse(0, 0, 8, 6), C.red, { line: 3 }), x, y, { turn });

/** Two screens are all the light there is. */
const bedAtNight = ownScreen(
  fill('M0,0H1000V1750H0z', '#3C3768'),
  cel(roundRect(60, 470, 880, 120, 40), '#6E4A5C'),
  cel(roundRect(80, 560, 840, 1300, 40), '#B9B4E4', { shade: '#8E88C4' }),
  [300, 700].map((x) =>
    cel(
      path`M${x - 184},640Q${x},600 ${x + 184},640Q${x + 206},770 ${x + 184},900Q${x},934 ${x - 184},900Q${x - 206},770 ${x - 184},640z`,
      '#DAD6F6',
      {
        shade: '#A8A2DA',
      },
    ),
  ),
  [190, 810].map((x) => at(shine(330, '#D8F6FF', 1), x, 950)),
);
const blanket = cel('M20,1190Q180,1140 340,1176T660,1170T980,1190V1800H20z', '#4F5BB4', {
  inside: line(
    'M20,1236Q180,1186 340,1222T660,1216T980,1236M250,1290Q230,1400 260,1500M750,1290Q770,1400 740,1500',
    '#7F8BE0',
    10,
  ),
});
/** From her phone over both heads into his. */
const night = stack(
  line('M-312,300C-300,80 -200,10 -110,0M110,0C200,10 300,80 312,300', '#A8E08A', 10, { dash: '4 26' }),
  cel(
    'M-96,-56H96Q124,-56 124,-28V22Q124,50 96,50H-60L-92,78L-88,50H-96Q-124,50 -124,22V-28Q-124,-56 -96,-56z',
    '#A8E08A',
  ),
  at(words('晚安', 74), 0, -2),
);

const SCARF = 'M90,-56Q0,-70 0,-10V26';
/** It has come as far as the eye. */
const puzzle = stack(
  cel('M-60,-60H60V8H8V60H-60z', '#F5A04A', {
    inside: stack(
      fill('M-60,-60L-20,-60L-50,-30zM20,-60H60V-40z', '#E07F2C'),
      cel('M-44,-12Q-2,-58 42,-12Q-2,26 -44,-12z', '#FFFFFF', { line: 4 }),
      fill(ellipse(0, -14, 15, 17), '#4FA65A'),
      fill(ellipse(0, -14, 6, 15), '#3D2436'),
      line('M-60,8H-40q-6,14 8,14t8,-14H8M-20,-60V8M20,-60V8M-20,22V60', '#3D2436', 3),
    ),
  }),
  prop('puzzle-piece', 46, { x: 44, y: 44, line: 3.5 }),
);

export default pictures('f21865', {
  bg: room,
  bed: lying(bed),
  quilt: lying(quilt),
  glow: lit(14),
  glow2: lit(-20),
  xuKe: sleeper('xuKe', 'left', { mood: 'sleep' }),
  chengNuo: sleeper('chengNuo', 'right', { mood: 'sleep' }),
  awake: bedAtNight,
  awake1: sleeper('xuKe', 'left', awake),
  awake2: sleeper('chengNuo', 'right', awake),
  pulled: blanket,
  witness: cat('curl', { mood: 'wink' }),
  night,
  cat: cat('curl', { mood: 'sleep' }),
  peeps: cat('curl', { mood: 'wink' }),
  phone: stack(
    shine(76, '#BFF0FF', 0.9),
    at(
      stack(
        cel(roundRect(-27, -46, 54, 92, 10), '#3D2F5C'),
        fill(roundRect(-21, -38, 42, 74, 4), GLASS),
        [-24, -4, 16].map((y, i) => fill(roundRect(i % 2 ? -16 : -6, y, 24, 13, 5), '#7CCB6A')),
      ),
      0,
      0,
      { turn: -16 },
    ),
  ),
  bigPhone: inHands(
    phone(['睡了吗', '睡了', '我也是', '你在嚼啥', '你在嚼啥', '晚安×40'], {
      height: 620,
      from: '程诺',
      hour: '02:00',
    }),
    { height: 0 },
  ),
  milk: prop('glass-of-milk', 64),
  mask: stack(
    line('M-48,-6Q-70,-30 -40,-34M48,-6Q70,-30 40,-34', '#3D2436', 10),
    cel('M-50,-16Q0,-30 50,-16Q60,22 26,24Q8,24 0,8Q-8,24 -26,24Q-60,22 -50,-16z', '#FF9AB8', { line: 4 }),
    line('M-36,0q10,10 20,0M16,0q10,10 20,0', '#3D2436', 4),
  ),
  alarm: clock({ size: 66, hour: 2 }),
  towel: cel('M-60,-30Q0,-74 60,-30L66,34Q34,18 0,34Q-34,18 -66,34z', '#8FD0C8', {
    inside: line('M-54,-12Q0,-46 54,-12M-58,10Q0,-20 58,10', '#D6F2EE', 8),
  }),
  cover: stack(
    cel(ellipse(0, 8, 84, 60), '#C98A4E', { inside: line('M-76,26Q0,66 76,26M-80,12Q0,50 80,12', '#8A5A3C', 5) }),
    cel('M-66,10C-66,-40 -30,-52 0,-50C34,-52 68,-38 66,12Q0,40 -66,10z', '#F08AA0', {
      inside: line('M-50,0Q0,-32 52,0', '#FFC0CC', 9),
    }),
  ),
  banner: poster(
    QUILT,
    'plain',
    [pillowOf(0), 84, 204, { turn: -6, scale: 0.76 }],
    [pillowOf(0), 218, 204, { turn: 6, scale: 0.76 }],
    [shine(96, '#FFF6A8', 0.95), 42, 146],
    [shine(96, '#FFF6A8', 0.95), 260, 146],
    [reader('xuKe', 'left'), 112, 248, { scale: 0.6 }],
    [reader('chengNuo', 'right'), 190, 248, { scale: 0.6 }],
  ),
  1: stack(shine(60, '#FFF6A8', 1), prop('mobile-phone', 74, { turn: 14 })),
  2: steaming(prop('steaming-bowl', 96)),
  3: stack(
    cel(ellipse(0, 8, 84, 60), '#C98A4E', { inside: line('M-76,26Q0,66 76,26', '#8A5A3C', 5) }),
    cel('M-50,-26L-44,-60L-18,-38H18L44,-60L50,-26Q60,20 44,32Q0,42 -44,32Q-60,20 -50,-26z', '#FFFFFF', {
      shade: '#D9D3EC',
    }),
    line(
      'M-30,-10q8,8 16,0M14,-10q8,8 16,0M-8,8q8,8 8,0q0,8 8,0M-40,4h-22M-40,14l-20,5M40,4h22M40,14l20,5',
      '#3D2436',
      5,
    ),
  ),
  4: stack(
    shine(90, '#FFB27A', 0.8),
    cel(roundRect(-42, -60, 84, 120, 10), '#43304A'),
    fill(roundRect(-33, -49, 66, 98, 4), '#FF9A6A'),
    cel('M-12,-20L20,0L-12,20z', '#FFFFFF', { line: 4 }),
    line('M-24,-72q-8,-10 0,-20t0,-20M0,-74q-8,-10 0,-20t0,-20M24,-72q-8,-10 0,-20t0,-20', '#FFFFFF', 6),
  ),
  5: stack(
    at(sunflowerSeeds(), -24, 30),
    at(sunflowerSeeds(), 24, 34),
    at(sunflowerSeeds(), 0, 4),
    at(sunflowerSeeds(), 4, -24, { scale: 0.7 }),
  ),
  6: stack(
    line(SCARF, '#3D2436', 58),
    line(SCARF, '#FF7DA8', 48),
    line('M34,-76L42,-34M6,-60L32,-28M-20,-24L26,-14M-24,0H24M-24,20H24', '#FFE3EE', 8),
    prop('yarn', 72, { x: -2, y: 76 }),
    line('M-44,18L36,54M44,14L-34,54', '#3D2436', 12),
    line('M-44,18L36,54M44,14L-34,54', '#F2C46A', 6),
  ),
  7: stack(at(carton({ width: 96, height: 60 }), 60, 20), at(carton({ width: 110, height: 70 }), -40, 60)),
  8: stack(
    cel(ellipse(0, 0, 54), C.yellow, { inside: line(ellipse(0, 0, 36), '#FFF6C9', 6) }),
    cel(ellipse(0, 0, 14), '#FFFFFF', { line: 4 }),
  ),
  beam: shine(190, '#FFE98A', 0.9),
  9: stillCat('curl', { mood: 'wink' }),
  10: puzzle,
  11: at(
    stack(
      cel(roundRect(-96, -22, 90, 44, 14), '#9FDCC8'),
      hand('open'),
      [
        [70, -29, -10],
        [80, -10, -4],
        [78, 9, 4],
        [68, 27, 14],
        [32, -47, -50],
      ].map(([x = 0, y = 0, turn = 0]) => nail(x, y, turn)),
    ),
    0,
    0,
    { turn: 150 },
  ),
  12: prop('mobile-phone', 70),
});
