/** A selfie from the hotel in the mountains: she is large, the room small, and what lies behind her was printed. */
import {
  aquarium,
  at,
  basin,
  C,
  cast,
  cel,
  clipTo,
  ellipse,
  fill,
  gradient,
  guest,
  gull,
  INK,
  light,
  lighthouse,
  line,
  live,
  note,
  ownScene,
  paperBoat,
  path,
  photo,
  pictures,
  polygon,
  poster,
  prop,
  repaired,
  rod,
  roundRect,
  shade,
  shine,
  small,
  stack,
  telescope,
  words,
} from '../../../../kit/index.ts';

const SEA = '#4FB0E8';
const WOOD_DARK = '#B9754A';

/** What the hotel stands in: hills, two chimneys, and between them a thread of blue. */
const chimney = (x: number, top: number) =>
  stack(
    [
      [14, -24, 17],
      [34, -50, 23],
      [64, -70, 28],
    ].map(([dx = 0, dy = 0, r = 0]) => fill(ellipse(x + dx, top + dy, r), '#FFFFFF', { opacity: 0.75 })),
    cel(polygon([x - 20, top], [x + 20, top], [x + 30, 300], [x - 30, 300]), '#D9694F', {
      inside: stack(
        fill(roundRect(x - 40, top + 22, 80, 16, 0), '#FFF6E6'),
        fill(roundRect(x - 40, top + 58, 80, 16, 0), '#FFF6E6'),
      ),
    }),
  );
const thread = (from: number, to: number, y: number, width: number) =>
  stack(line(path`M${from},${y}H${to}`, '#1F6FD0', width), line(path`M${from},${y - 1}H${to}`, '#5FC4FF', width / 3));
const land = stack(
  fill(path`M230,80H810V380H230z`, gradient(['#FFB88A', '#FFE3B0'])),
  cel(ellipse(390, 168, 34), '#FFF1B8', { line: 4 }),
  fill('M230,262Q330,196 440,250Q560,262 620,262Q720,262 760,240T810,220V380H230z', '#A9B9D8'),
  thread(470, 744, 258, 14),
  chimney(470, 130),
  chimney(740, 122),
  fill('M230,300Q340,232 470,292Q600,262 720,300Q780,262 810,280V380H230z', '#7FB98A'),
  fill('M230,340Q320,290 430,336Q560,296 680,340Q760,300 810,330V380H230z', '#5F9F78'),
);
const room = ownScene(
  fill(path`M0,0H1000V780H0z`, '#FFE9C9'),
  Array.from({ length: 13 }, (_, i) => fill(path`M${i * 80 + 20},0h36V460h-36z`, '#FFDDB0')),
  fill(path`M0,440H1000V460H0z`, '#FFF9EE'),
  fill(path`M0,460H1000V780H0z`, '#D9A26E'),
  line('M0,520H1000M0,610H1000M0,710H1000M300,460L180,780M640,460L700,780M860,460L1000,780', '#C68C58', 5),
  cel(roundRect(834, 130, 128, 336, 6), '#8A5A44', { inside: line(roundRect(850, 150, 96, 296, 4), '#6E4434', 5) }),
  fill(ellipse(852, 316, 9), '#FFD468'),
  cel(roundRect(236, 84, 566, 272, 8), '#FFF9EE'),
  clipTo(land, roundRect(252, 98, 534, 244, 4)),
  line('M519,98V342', '#FFF9EE', 11),
  cel(roundRect(222, 346, 594, 24, 6), '#FFF9EE', { shade: '#E0D3C0' }),
);
const chest = stack(
  cel(roundRect(-70, 0, 140, 124, 8), WOOD_DARK),
  line('M-70,62H70', shade(WOOD_DARK, 0.3), 5),
  [30, 92].map((y) => fill(ellipse(0, y, 8), '#FFD468')),
  cel(roundRect(-78, -12, 156, 20, 6), light(WOOD_DARK, 0.2)),
);
const wavy = (y: number, colour: string) =>
  fill(`M-290,${y}${Array.from({ length: 7 }, () => 'q21,-22 42,0t42,0').join('')}V140H-290z`, colour);
const blind = stack(
  cel(roundRect(-268, -132, 536, 258, 4), '#9FE3FA', {
    inside: stack(
      wavy(-6, '#4FC3E8'),
      wavy(38, '#2FA3DC'),
      wavy(84, '#1F86C8'),
      prop('sailboat', 76, { x: -60, y: -4, line: 4 }),
      prop('sun-with-face', 70, { x: -196, y: -78, line: 4 }),
      at(words('无敌海景', 50, { colour: '#1F86C8' }), -30, -78),
    ),
  }),
  cel('M268,126L214,126Q244,112 268,74z', '#FFF6E3'),
  cel(roundRect(-276, 116, 480, 16, 6), '#C98A5A'),
);
const roll = stack(cel(roundRect(-282, -16, 564, 32, 12), '#C98A5A', { shade: '#A56C42' }));
const bed = stack(
  cel(roundRect(106, -176, 34, 176, 10), WOOD_DARK),
  cel(roundRect(-160, -60, 290, 44, 8), WOOD_DARK),
  cel(roundRect(-166, -106, 280, 58, 18), '#FFFDF8', { shade: '#D9D3EC' }),
  line('M-140,-16V4M112,-16V4', INK, 18),
);
const wave = stack(
  cel(
    'M-128,40C-116,-8 -92,-70 -34,-72C8,-72 16,-34 -10,-28C-30,-24 -30,-44 -18,-46C-50,-50 -40,10 4,8C30,4 34,-34 66,-36C94,-36 98,-8 80,-4C64,-2 66,-16 74,-18C50,-18 62,22 100,20Q128,20 130,40z',
    SEA,
    { shade: '#2F8FCC' },
  ),
  line('M-108,22C-98,-14 -82,-52 -46,-60M30,18C40,2 42,-20 60,-28', '#FFFFFF', 7),
);
const sand = stack(
  cel(ellipse(0, 8, 108, 34), '#E8606C', { inside: line(ellipse(0, 8, 90, 25), '#FFE9C9', 5) }),
  cel('M-76,10Q-34,-36 8,-14Q50,-40 80,10Q0,34 -76,10z', '#F7D88E', { shade: '#DDB564' }),
  prop('star', 30, { x: 34, y: -6, line: 3 }),
);
const pillow = stack(
  cel('M-50,-26Q0,-36 50,-26Q58,0 50,28Q0,36 -50,28Q-58,0 -50,-26z', '#FFFFFF', { shade: '#D9D3EC' }),
  cel(roundRect(-36, -32, 27, 66, 8), C.orange),
  cel(roundRect(9, -32, 27, 66, 8), C.orange),
  rod('M-12,0h24', '#FFD468', 5, { line: 3.5 }),
);
const taped = stack(
  small(gull('flies'), 0.74),
  at(cel(roundRect(-22, -8, 44, 16, 3), '#FFF1B8', { line: 3 }), -28, -20, { turn: -34 }),
  at(cel(roundRect(-22, -8, 44, 16, 3), '#FFF1B8', { line: 3 }), 30, 16, { turn: -34 }),
);
const far = stack(
  cel(ellipse(0, 0, 270), '#FFD9A0', {
    inside: stack(
      fill(roundRect(-280, 40, 560, 260, 0), '#7FB98A'),
      thread(-150, 150, 22, 26),
      prop('sailboat', 46, { x: 30, y: -6, line: 3 }),
      fill('M-280,70Q-180,20 -80,60Q0,30 90,64Q190,20 280,70V140H-280z', '#5F9F78'),
      at(chimney(0, 0), -166, -110, { scale: 1.3 }),
      at(chimney(0, 0), 160, -130, { scale: 1.3 }),
    ),
  }),
  line(ellipse(0, 0, 270), INK, 34),
);
/** All the sea there is, with a ship on it. */
const strait = stack(
  at(shine(110, '#BFF0FF', 0.9), 104, 0),
  cel('M0,-7H208V7H0z', '#1F8FF0', { line: 4, inside: line('M8,-1H200', '#8FE0FF', 4) }),
  prop('sailboat', 42, { x: 168, y: -24, line: 3 }),
);
const DESK = {
  sex: 'f',
  hair: 'bun',
  outfit: 'suit',
  colour: '#2FA89A',
  legs: '#2A6F78',
  wears: [['bowTie', '#FFD468']],
} as const;
const stick = rod('M0,0L210,330', '#5A5F86', 13, { line: 5.5 });

export default pictures('f21869', {
  bg: room,
  blind,
  roll,
  chest,
  bed,
  heManyi: repaired(
    'heManyi',
    { wears: ['flower', ['swimRing', C.orange]] },
    {
      whole: [
        {
          mood: 'happy',
          tilt: -5,
          armsDo: ['ears', { to: [140, 170] }],
          holds: [at(prop('spiral-shell', 70), -20, -8), stick],
        },
      ],
    },
  ),
  clerk: guest('前台', { ...DESK, mood: 'happy', look: -1, armsDo: [{ to: [-118, 316] }, 'hips'] }),
  /** The sea is thin; so she rides the bed. */
  surfer: live('heManyi', {
    wears: ['flower', ['swimRing', C.orange]],
    outfit: 'swimsuit',
    mood: 'happy',
    pose: 'ride',
    armsDo: ['bar', 'wave'],
    shadow: false,
  }),
  breaker: stack(at(bed, 0, 0, { scale: 1.5 }), at(wave, -24, -222, { scale: 2.1 })),
  foam: stack(
    at(
      cel('M-190,-4Q0,-30 190,-14Q214,-6 188,6Q0,26 -184,14Q-210,6 -190,-4z', '#FFD468', {
        inside: line('M-180,4Q0,-6 190,-4', C.red, 7),
      }),
      0,
      -18,
      {
        turn: 8,
      },
    ),
    cel(
      'M-246,66Q-262,22 -220,24Q-204,-6 -170,14Q-140,-10 -110,18Q-76,0 -50,26Q-20,6 10,28Q44,4 74,24Q110,2 136,22Q176,0 196,30Q236,26 226,66z',
      '#FFFFFF',
      { shade: '#BFE3F8' },
    ),
  ),
  splasher: guest('前台', {
    ...DESK,
    mood: 'happy',
    look: -1,
    armsDo: [{ to: [-96, 250] }, { to: [-40, 230] }],
    holds: [
      at(stack(fill('M-30,-34Q-110,-40 -150,40Q-100,0 -30,14z', SEA), prop('bucket', 100, { turn: -80 })), -20, -20),
    ],
  }),
  watches: guest('前台', { ...DESK, mood: 'love', look: -1, pose: 'cheer' }),
  /** What the gull was taped over. */
  hole: stack(
    cel(
      'M-40,-4L-28,-14L-30,-30L-12,-28L0,-40L12,-28L30,-30L28,-12L40,0L28,12L28,30L10,26L-2,38L-12,26L-30,28L-26,10z',
      '#FFFFFF',
    ),
    cel(ellipse(0, 0, 26), '#FFD9A0', {
      line: 4,
      inside: stack(
        fill('M-40,10H40V40H-40z', '#7DBB8E'),
        fill('M-40,3H40V11H-40z', '#2F8FD6'),
        fill('M-22,-16H-10V40H-22zM10,-16H22V40H10z', '#D9694F'),
      ),
    }),
  ),
  tide: stack(
    fill('M-190,4C-170,-50 -90,-44 0,-52C100,-46 190,-36 184,8C196,50 90,62 0,58C-100,64 -200,46 -190,4z', '#FFFFFF'),
    fill('M-176,4C-156,-42 -90,-36 0,-44C96,-38 176,-28 170,8C180,42 90,52 0,48C-96,54 -186,40 -176,4z', SEA),
  ),
  stool: stack(
    rod('M-30,0L-22,-50M30,0L22,-50', '#E9B878', 7, { line: 4 }),
    cel(roundRect(-46, -62, 92, 18, 7), C.red),
  ),
  strait,
  spring: stack(
    cel('M-17,40V-14Q-17,-26 -8,-34V-48H8V-34Q17,-26 17,-14V40z', '#BFEBD8'),
    cel(roundRect(-11, -56, 22, 12, 3), C.green, { line: 4 }),
    fill(roundRect(-17, -12, 34, 34, 0), '#FFFFFF'),
    at(words('山泉', 17, { colour: '#2F8F5A' }), 0, 5),
  ),
  bucket: stack(rod('M30,-110L6,20', '#E9B878', 7, { line: 4 }), prop('bucket', 92, { y: 20 })),
  banner: poster(
    '#9FE3FA',
    'plain',
    [at(blind, 0, 0, { scale: 0.62 }), 196, 88],
    [cast('heManyi', { pose: 'stand', mood: 'happy', wears: ['sunglasses', 'flower'] }), 80, 364, { scale: 0.72 }],
  ),
  haibao: stack(
    cel(roundRect(-48, -56, 96, 112, 6), '#FFF6E3'),
    prop('beach-with-umbrella', 74, { y: -10 }),
    at(words('海滩', 24), 0, 38),
  ),
  view: far,
  4: aquarium(104, [prop('tropical-fish', 46)]),
  5: wave,
  6: prop('spiral-shell', 72),
  // Kelp, and the water it came in.
  7: stack(
    line('M-16,-34q-8,-9 0,-18M14,-34q-8,-9 0,-18', '#BFD8E8', 5),
    cel('M-44,-8H44Q38,30 16,32H-16Q-38,30 -44,-8z', '#FFFFFF', { inside: line('M-42,6H42', '#4FA3E0', 6) }),
    cel(ellipse(0, -10, 44, 13), '#5FB56A'),
    line('M-28,-12q8,-9 16,0t16,0t16,0M-14,-5q7,-6 14,0t14,0', '#1F6B42', 6),
  ),
  /** No wind today. */
  flat: cel('M-128,40C-110,14 -60,8 0,10S108,12 130,40z', SEA, {
    inside: line('M-104,30C-60,20 40,18 104,32', '#9FD8F5', 6),
  }),
  10: stack(prop('radio', 80), line('M44,-34c12,-8 18,8 30,0M44,-16c12,-8 18,8 30,0', SEA, 6)),
  11: photo(at(lighthouse({ height: 84 }), 0, 40)),
  13: sand,
  sandNear: stack(at(sand, 0, 0, { scale: 2.6 }), prop('paw-prints', 130, { x: -40, y: 6, turn: 70 })),
  8: note(['小心', '鲨鱼'], { width: 100, height: 100 }),
  14: pillow,
  15: stack(at(paperBoat(), 0, -26, { scale: 0.8 }), basin(130, { water: true })),
  16: taped,
  12: small(telescope(), 0.8),
});
