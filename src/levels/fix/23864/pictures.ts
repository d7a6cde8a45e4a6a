/** July in a shop window, seen from the pavement in the coldest week of the year. */
import {
  at,
  bag,
  C,
  cel,
  centred,
  clothes,
  cubicleCurtain,
  type Drawing,
  ellipse,
  feet,
  fill,
  gradient,
  guest,
  INK,
  LOOKS,
  line,
  lolly,
  overEdge,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  polygon,
  poster,
  prop,
  puddle,
  put,
  repaired,
  rod,
  roundRect,
  scene,
  sofa,
  specks,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Shared by the seated jiaSits and the man on the banner. Thanks to as const the entry stays the
 * literal 'sunglasses' instead of widening to string.
 */
const summer = { wears: ['sunglasses'] } as const;
const CURTAIN = '#E8657F';
/**
 * One coat in three places: on the hanger, on BUYER and as the first state of zhong's body. A
 * change of colour here keeps the coat that is pulled off, handed over and worn the same.
 */
const COAT = { outfit: 'winter', colour: '#7A5AA8' } as const;
/**
 * The coat without anybody in it. It is centred first, so the scale of 0.9 under coat shrinks it
 * around its middle.
 */
const bought = centred(clothes(COAT, 'hanger', 'top'));
/** In the coat that was one too many. */
const BUYER: PersonOptions = { hair: 'crew', ...COAT, mood: 'happy' };

/**
 * Only the crest follows y; the lower edge is fixed at 1800, so y has to stay well above that. In
 * the shop, y = 1222 puts that edge far below the wall's end at 1300, and the sides run 40 past
 * the width of 1000, which keeps the outline out of sight. The banner uses the same bank at 200.
 */
const drift = (y: number, colour = '#FFFFFF') =>
  cel(path`M-40,${y}Q60,${y - 34} 170,${y - 8}T380,${y - 14}T600,${y - 6}T820,${y - 16}T1060,${y}V1800H-40z`, colour, {
    shade: '#D3DDF2',
  });
/**
 * Seventeen points, 43 apart, the first at x 136 and the last at 136 + 16 * 43 = 824, ending at
 * 850 and so within the frame, which ends at 878. The remainder is 0 for even i and 17 for odd i,
 * so lengths alternate between 20 and 37. Joined into one path, they need a single cel.
 */
const icicles = Array.from({ length: 17 }, (_, i) => path`M${136 + i * 43},566h26l-13,${20 + ((i * 17) % 34)}z`).join(
  '',
);
/**
 * Twelve rays at steps of 30 degrees close the circle. They come first, so the disc of radius 56
 * covers the line where their bases meet it. The string is left out, because the closing picture
 * shows this face in the open sky.
 */
const sunFace = stack(
  Array.from({ length: 12 }, (_, i) =>
    at(cel(polygon([-13, -56], [13, -56], [0, -84]), '#F7A83E', { line: 4 }), 0, 0, { turn: i * 30 }),
  ),
  cel(ellipse(0, 0, 56), '#FFD95E', {
    inside: stack(line('M-24,-6q8,-10 16,0M8,-6q8,-10 16,0M-20,16Q0,34 20,16', '#B5693A', 6)),
  }),
);
/**
 * The string ends at -62, within the top ray that reaches from -84 to -56, and the face laid over
 * it hides that end.
 */
const sun = stack(line('M0,-110V-62', INK, 4), sunFace);
/**
 * The pole comes first, so the canopy hides its upper end. The white panels run down to 40, past
 * the hem's points at 30, so no red is left beneath them. The window and the banner both use this
 * drawing.
 */
const parasol = stack(
  rod('M0,-10V270', '#FFFFFF', 10, { line: 5 }),
  cel(
    'M-170,30Q-160,-110 0,-116Q160,-110 170,30Q140,8 113,30Q85,8 57,30Q28,8 0,30Q-28,8 -57,30Q-85,8 -113,30Q-140,8 -170,30z',
    C.red,
    {
      inside: fill('M-113,40Q-104,-80 0,-116Q-48,-70 -57,40zM57,40Q48,-70 0,-116Q104,-80 113,40z', '#FFFFFF'),
    },
  ),
);
/** The front of the shop: wall, sign, frame, and behind the glass whatever is for sale. */
const shop = (inside: Drawing) =>
  ownScreen(
    fill('M0,0H1000V1300H0z', '#B5685A'),
    Array.from({ length: 19 }, (_, i) =>
      line(
        path`M0,${36 + i * 62}H1000M${(i % 2) * 40 + 30},${36 + i * 62}v62M${(i % 2) * 40 + 930},${36 + i * 62}v62`,
        '#99524A',
        5,
      ),
    ),
    cel(roundRect(122, 548, 756, 664, 14), '#FFFFFF', { shade: '#C9D2E8' }),
    fill(roundRect(146, 572, 708, 616, 6), '#BFE8F5'),
    inside,
    line(roundRect(146, 572, 708, 616, 6), INK, 6),
    fill(polygon([180, 1188], [420, 572], [470, 572], [230, 1188]), '#FFFFFF', { opacity: 0.14 }),
    cel(icicles, '#DDF3FC', { line: 3.5 }),
    cel('M110,560Q200,520 330,540T560,534T790,538T892,560z', '#FFFFFF', { shade: '#D3DDF2' }),
    drift(1222),
  );
/**
 * Drawn in the shop's own coordinates: 146 to 854 and 572 to 1188 are exactly the pane, whose
 * outline is laid over the edges afterwards. The sun at x 560 and the cubicle with its middle at
 * 757 belong to scene.ts as well, which counts from the middle at 500 and so has its sun at 60 and
 * its curtain at 257. Move one and the other must follow.
 */
const beach = stack(
  fill('M146,572H854V880H146z', gradient(['#8FDCF7', '#E3F6F7'])),
  fill('M146,880H854V960H146z', '#39B9D6'),
  line('M170,906q14,-10 28,0t28,0M340,930q14,-10 28,0t28,0M520,902q14,-10 28,0t28,0', '#D6F6FF', 6),
  fill('M146,956Q300,936 500,954T854,950V1188H146z', '#FBE3A4'),
  line('M180,1130h20M300,1160h26M470,1140h18M590,1166h24M700,1120h20', '#E3C27C', 6),
  // The cubicle is of another season.
  cel(roundRect(664, 628, 186, 344, 8), '#8E7BB8'),
  fill(roundRect(680, 644, 154, 328, 4), '#4A3F6B'),
  at(sun, 560, 690),
  at(parasol, 330, 756),
);
/**
 * State 0 of the vest layer on both jia and jiaSits; state 1 is false and draws nothing. The
 * opening sets 1, and lifting the camera sets 0, so the strip appears just when '5' lets
 * bf_white_box be tapped. Both figures are set each time, since he may be standing or seated.
 */
const warm = stack(
  cel('M-44,-8H44L40,22H-40z', '#B9B0C6', { inside: line('M-26,-6v26M-8,-6v26M10,-6v26M28,-6v26', '#8A8099', 4) }),
);
/**
 * Works like the strip above: the opening picks state 1, which is empty, and the drop that earns
 * '7' picks state 0. Only then can it be pushed up for '10'.
 */
const hem = cel('M-40,-10H40L46,26Q20,14 6,30Q-14,12 -44,28z', '#FFFFFF', {
  inside: line('M-16,-4v18M14,-4v18', '#CFC6E0', 4),
});
/**
 * Two cheeks and a brow in one path, under one opacity. The opening leaves this layer alone, so it
 * shows from the start, until the makeup dropped on it for '8'.
 */
const pale = fill(ellipse(-34, 16, 22, 16) + ellipse(34, 16, 22, 16) + ellipse(0, -26, 32, 14), '#FFFFFF', {
  opacity: 0.85,
});
/**
 * Visible from the start as well, and tapped for '9' with no condition.
 */
const nose = fill(ellipse(0, 4, 13, 11), '#FF4B5C');
/**
 * Only the seated figure has these strokes, 56 below the lap point, which is why '13' needs '12',
 * the drop that seats him.
 */
const wind = line('M-30,-30q10,10 0,20t0,20M-46,-20q8,8 0,16t0,16M30,-30q-10,10 0,20t0,20', '#3D7FE0', 5);
/** All sold, and who wore it went along with it. */
const carton = overEdge(
  cel('M-210,-190H210L196,0H-196z', C.yellow, {
    inside: stack(fill('M-220,-190H220V-166H-220z', '#FFE89A'), at(words('夏装', 92, { colour: C.red }), 0, -84)),
  }),
  [
    { ...LOOKS.jiaHao, mood: 'laugh', wears: ['sunglasses'] },
    { ...LOOKS.zhongLi, mood: 'shock' },
    { ...LOOKS.doctor, mood: 'laugh', wears: ['strawHat', 'sunglasses'] },
  ],
);
/**
 * Drawn around its own origin, so that sweat can set six of them around a person at a scale of
 * 1.3.
 */
const drop = cel('M0,-20Q17,4 0,14Q-17,4 0,-20z', '#8FDCF7', { line: 4 });
/**
 * The shift is half of 740 and half of 840, which brings the field's middle to the origin; scene
 * and banner can then place it by its centre.
 */
const flakes = at(specks(34, 740, 840, { size: 5 }), -370, -420);

/**
 * The keys are the names that scene.ts places and, with soldOut, the one that the closing cuts to.
 * Where a part lists several states, the first is the faulty one: zhong's body starts in COAT and
 * goes on to {}, his plain tee, once the sleeve is pulled. A layer ending in false vanishes when
 * mended. The figures jia and jiaSits need the same names for head, rightArm and vest, because
 * index.ts makes the second resemble the first before it swaps them.
 */
export default pictures('f23864', {
  bg: shop(beach),
  soldOut: scene(
    place('beach', { size: 'full', things: 'none' }),
    put(fill(ellipse(0, 0, 190), '#FFF3B0', { opacity: 0.6 }), 300, 620),
    put(at(sunFace, 0, 0, { scale: 1.7 }), 300, 620),
  ),
  flakes,
  curtain: cubicleCurtain({ width: 164, height: 322, colour: CURTAIN }),
  feet: feet({ outfit: 'suit', shadow: false }, 60),
  buyer: guest('顾客', BUYER),
  /** It was thick enough for December, and he keeps it on. */
  holiday: guest('顾客', {
    ...BUYER,
    skin: '#FF9F86',
    wears: ['strawHat', 'sunglasses'],
    face: { mouth: 'laugh', signs: ['sweat'] },
    armsDo: ['hips', 'up'],
    holds: [undefined, prop('folding-hand-fan', 84, { x: -8, y: -40 })],
  }),
  sweat: stack(
    [
      [-124, -190],
      [128, -210],
      [-140, -80],
      [136, -70],
      [-120, 40],
      [116, 60],
    ].map(([x, y]) => at(drop, x ?? 0, y ?? 0, { scale: 1.3 })),
  ),
  pool: puddle(330),
  snowman: prop('snowman', 150),
  couch: sofa({ width: 290, colour: '#FFCB3D' }),
  jia: repaired(
    'jiaHao',
    { outfit: 'kid', colour: '#FF86AE', mood: 'smug' },
    { head: ['left'], rightArm: [{}, { pose: 'phone', holds: prop('camera', 66) }] },
    { vest: ['belly', warm, false] },
  ),
  jiaSits: repaired(
    'jiaHao',
    {
      outfit: 'kid',
      colour: '#FF86AE',
      mood: 'laugh',
      pose: 'sit',
      ...summer,
    },
    { head: ['left'], rightArm: [{ to: [112, 130] }, { pose: 'phone', holds: prop('camera', 66) }] },
    { vest: ['belly', warm, false], wind: ['lap', at(wind, 0, 56), false] },
  ),
  zhong: repaired(
    'zhongLi',
    { outfit: 'tee', colour: '#FFCB3D', legs: '#4FB3F0', mood: 'happy' },
    { body: [COAT, {}], rightArm: [{ to: [110, 96] }] },
  ),
  mei: repaired(
    'doctor',
    { outfit: 'dress', colour: '#5CD0C0', wears: ['strawHat'], mood: 'happy', pose: 'floor' },
    {},
    {
      pale: ['face', pale, false],
      nose: ['face', at(nose, 0, 10), false],
      hem: ['lap', at(hem, 0, -6), false],
    },
  ),
  lolly: lolly(),
  carton,
  coat: at(bought, 0, 0, { scale: 0.9 }),
  bag: bag({ width: 104, colour: '#E8A04F' }),
  lotion: prop('lotion-bottle', 92),
  water: stack(
    puddle(150),
    prop('snowflake', 34, { x: -30, line: 3 }),
    prop('snowflake', 26, { x: 30, y: 4, line: 3 }),
  ),
  mop: stack(
    rod('M30,-110L-10,40', '#C98A4E', 9, { line: 4 }),
    cel('M-60,34H34L44,84Q20,74 6,88Q-12,74 -30,88Q-48,74 -68,84z', '#E8E4F4', {
      inside: line('M-40,40v36M-14,40v40M12,40v36', '#B9B0C6', 4),
    }),
  ),
  banner: poster(
    '#7FB2E0',
    'plain',
    [parasol, 70, 66, { turn: -12, scale: 0.72 }],
    [
      person({ hair: 'spiky', hairColour: 'blonde', outfit: 'trunks', ...summer, mood: 'scared', pose: 'cheeks' }),
      170,
      274,
      { scale: 0.62 },
    ],
    [drift(200), -20, 0, { scale: 0.8 }],
    [flakes, 151, 90, { scale: 0.42 }],
  ),
});
