/** Their rented room on the night of the anniversary, over the pot that he hides with his back. */
import {
  at,
  bathtub,
  bust,
  C,
  card,
  carton,
  cel,
  changing,
  type Drawing,
  dyed,
  electricFan,
  ellipse,
  fill,
  glow,
  gradient,
  hand,
  INK,
  LOOKS,
  ladle,
  line,
  live,
  living,
  note,
  ownScreen,
  path,
  pictures,
  place,
  polygon,
  prop,
  put,
  rod,
  roundRect,
  scene,
  sheet,
  shelf,
  silhouette,
  snowy,
  stack,
  WOOD,
  words,
} from '../../../../kit/index.ts';

/**
 * Mop and hobby horse in one, on the same pole from the same foot, so the thing stays where it is
 * when it changes. The seven strands are the loose end of the mop or the mane. The outermost, i =
 * 3, starts at 12 and spreads by 39 on the mop; on the horse it starts at 27 and hangs 79 down.
 */
const mop = (isHorse: boolean) =>
  stack(
    rod('M0,0V-170', WOOD.rail, 8),
    isHorse && cel('M-46,-232C-40,-268 26,-270 34,-224L30,-168H-8L-14,-196L-58,-190Q-72,-206 -46,-232z', '#FFFFFF'),
    isHorse && [
      cel('M10,-256l22,-34l6,40z', '#FFFFFF'),
      fill(ellipse(-22, -226, 6, 8), INK),
      line('M-48,-204L22,-190', C.red, 7),
      line('M22,-190Q76,-150 40,-90', C.red, 5),
    ],
    [-3, -2, -1, 0, 1, 2, 3].map((i) =>
      line(
        isHorse
          ? path`M${18 + i * 3},-252q34,${20 + i * 9} 12,${58 + i * 7}`
          : path`M${i * 4},-166q${i * 12},-30 ${i * 13},-66`,
        isHorse ? '#E9C98A' : '#EDE7F5',
        9,
      ),
    ),
  );
/**
 * The blue board is the same in both states, which is why the change looks like take-off. The
 * order makes the depth: far wing and tail go under the board, the near wing, the two riders and
 * the propeller over it. Standing, it has crossed legs down to 0; flying, it hangs on two threads
 * instead.
 */
const ironingBoard = (flies: boolean) =>
  stack(
    flies
      ? [
          line('M-116,-140V-330M70,-166V-330', INK, 4),
          cel(polygon([-30, -92], [44, -92], [96, -168], [58, -170]), C.red),
          cel(polygon([-128, -92], [-104, -92], [-116, -142], [-136, -142]), C.red),
        ]
      : line('M-70,-84L60,0M70,-84L-60,0', INK, 12),
    cel('M-132,-104H92Q140,-104 140,-92T92,-80H-132z', '#7CC7E8'),
    flies && [
      cel(polygon([-30, -82], [40, -82], [8, -20], [-40, -20]), C.red),
      at(bust({ ...LOOKS.xuKe, wears: [['goggles', '#7A4632']], mood: 'happy' }, 40), -14, -100, { scale: 0.34 }),
      at(bust({ ...LOOKS.chengNuo, wears: [['goggles', '#7A4632']], mood: 'laugh' }, 40), 52, -100, { scale: 0.34 }),
      cel(ellipse(144, -120, 7, 30), C.yellow),
      cel(ellipse(144, -64, 7, 30), C.yellow),
      cel(ellipse(144, -92, 9), C.red),
    ],
  );
/**
 * Drawn around its own middle, 34 up and 34 down, and moved sideways by x, so pegs in a row share
 * one height. The washing line sets three of them at -60, 0 and 60.
 */
const peg = (x: number, extra?: Drawing) =>
  at(stack(cel(roundRect(-9, -34, 18, 68, 6), '#F0B25C', { inside: line('M0,0v34', INK, 3) }), extra), x, 0);
/**
 * The peg again, now 26 by 84 instead of 18 by 68 and brought to life. The camera is added outside
 * living, so it is no part of the living body, and for that reason it has to be moved by x on its
 * own.
 */
const reporter = (x: number) =>
  stack(
    at(living(cel(roundRect(-13, -42, 26, 84, 8), '#F0B25C'), { size: 1.5, at: 0.3 }), x, 0),
    prop('camera-with-flash', 44, { x: x + 6, y: 6 }),
  );
/**
 * The first state of 12. The loop it hangs by is drawn first and goes under the cap, the white
 * frill last, over the lower edge of the blue.
 */
const showerCap = stack(
  line('M0,-82v30', INK, 5),
  cel('M-50,-14C-62,-76 62,-76 50,-14z', '#A9E1F7', {
    inside: line('M-22,-20Q-26,-44 -12,-58M0,-20V-58M22,-20Q26,-44 12,-58', '#7CC3E2', 4),
  }),
  cel(
    'M-58,-18q10,-9 19,0q10,-9 20,0q9,-9 19,0q10,-9 19,0q10,-9 20,0q9,-9 19,0l-6,18q-9,8 -17,0q-9,8 -18,0q-9,8 -17,0q-9,8 -18,0q-9,8 -17,0q-9,8 -17,0z',
    '#FFFFFF',
  ),
);
/**
 * The second state of 12, about as wide as the cap it replaces. Collar, copper, glass and bars
 * follow from back to front; the fish is last and so swims in front of the bars.
 */
const divingHelmet = stack(
  cel(roundRect(-52, -14, 104, 22, 8), '#C98A4E'),
  cel(ellipse(0, -58, 52), '#F0B25C'),
  cel(ellipse(0, -56, 32), '#8FE0F2'),
  line('M-32,-56h64M0,-88v64', '#C98A4E', 5),
  prop('tropical-fish', 30, { x: 4, y: -50, line: 3 }),
);

/**
 * Colours the body of the pot, which is drawn once and used in both states of 8.
 */
const SOOT = '#3A3448';
/** It was tomato soup. */
const pot = stack(
  fill(ellipse(0, 2, 118, 12), '#2A2438', { opacity: 0.35 }),
  rod('M-104,-84h-34v26h34M104,-84h34v26h-34', '#8A8499', 9, { line: 5.5 }),
  cel('M-108,-116H108L96,-16Q92,0 70,0H-70Q-92,0 -96,-16z', SOOT, {
    inside: fill('M-78,-110q10,60 4,96h22q-8,-50 -4,-96z', '#5A5470'),
  }),
  cel('M-116,-122H116V-104H60q-6,34 -18,0h-26q-10,56 -24,0H-116z', '#E0453A'),
);
/** What he hides: it climbs over his shoulder. */
const smoke = cel(
  [
    [52, -132, 20],
    [70, -160, 26],
    [46, -194, 30],
    [66, -232, 34],
    [34, -272, 38],
    [62, -312, 42],
    [24, -352, 44],
    [66, -384, 40],
    [36, -420, 34],
  ]
    .map(([x = 0, y = 0, r = 0]) => ellipse(x, y, r, r * 0.86))
    .join(''),
  '#6F6980',
  { line: 5, inside: fill([ellipse(28, -284, 20), ellipse(60, -330, 22), ellipse(40, -204, 14)].join(''), '#9A94AA') },
);
/**
 * The pot is painted last, so its rim covers the foot of the cone and the mountain seems to rise
 * out of it. Flames and sparks come before the cone, which hides where they begin. As the pot sits
 * at the same spot in the first state, just the smoke above it turns into a mountain. The crater
 * picture shows all this at 1.28.
 */
const volcano = stack(
  cel(
    'M-34,-186C-40,-206 -56,-206 -48,-230C-32,-224 -28,-234 -18,-246C-8,-236 -4,-242 4,-254C12,-238 20,-234 26,-242C32,-226 42,-224 52,-228C54,-206 38,-204 34,-186z',
    '#FF7A2E',
    {
      inside: fill('M-16,-186Q-24,-214 2,-230Q26,-214 16,-186z', '#FFD23F'),
    },
  ),
  [
    [-62, -208, 8],
    [78, -222, 11],
    [62, -204, 8],
  ].map(([x = 0, y = 0, r = 0]) => cel(ellipse(x, y, r), '#FF7A2E', { line: 4 })),
  cel('M-112,-112L-42,-196H42L112,-112z', '#5E4A58', {
    inside: fill('M-46,-200H46L52,-176L64,-110H38L26,-160L10,-110H-16L-20,-164L-44,-110H-72L-50,-170z', '#FF5A3C'),
  }),
  pot,
);
/**
 * The top edge lies near 0, so whatever stands on its feet at that height stands on the counter.
 * It is 1040 wide, from -520 to 520, with cupboard lines at -320, 0 and 320, and the dark hob
 * covers the middle 320.
 */
const worktop = stack(
  cel(roundRect(-520, 2, 1040, 96, 4), '#EDE3F2'),
  fill('M-520,8H520V20H-520z', '#FFFFFF'),
  cel(roundRect(-520, 96, 1040, 380, 4), '#C98A4E', {
    inside: line('M-320,96V480M0,96V480M320,96V480', '#9A6438', 6),
  }),
  cel(roundRect(-160, 16, 320, 66, 12), '#57516B'),
  line('M-80,50h160', '#3D8BFF', 9),
);
/** She has drawn breath for a scream, and then read the slip. */
const puffed = stack(
  fill(ellipse(0, 34, 40, 20), '#FFD9BE'),
  [-1, 1].map((side) =>
    stack(
      cel(ellipse(side * 34, 26, 26, 23), '#FFD3B8', { line: 3.5 }),
      fill(ellipse(side * 37, 28, 15, 11), '#FF9A8E', { opacity: 0.7 }),
      line(path`M${side * 28 - 7},15q5,-7 13,-6`, '#FFFFFF', 4),
    ),
  ),
  line('M-7,34q7,-7 14,0', INK, 5),
);
/**
 * The debtor holds it in his second hand, the one stretched out to a point; the other hand is at
 * his ear and stays empty.
 */
const iou = note(['一天', '不生气'], { width: 150, height: 130 });

/** He has promised her a lot. */
const slip = (promise: string) =>
  stack(
    cel('M-43,-27H33L43,-17V28H-43z', '#FFF6E3', { line: 4 }),
    line('M-36,20H36', '#E8455E', 4),
    at(words(promise, 33, { colour: '#B8324A' }), 0, -3),
  );
/**
 * The keys are the words that wants in index.ts asks for, twelve on both sides, and they become
 * picture names when this is spread into the export. Whoever renames a promise must do it in both
 * places.
 */
const SLIPS = {
  horse: slip('白马'),
  sea: slip('大海'),
  prize: slip('大奖'),
  film: slip('电影'),
  castle: slip('城堡'),
  dive: slip('潜水'),
  snow: slip('下雪'),
  plane: slip('飞机'),
  star: slip('星空'),
  flower: slip('捧花'),
  press: slip('记者'),
  volcano: slip('火山'),
};

/**
 * The numbers inside changing are those of wants in index.ts, and each entry is the thing before
 * and after its slip has reached it. Several pairs repeat their first drawing with the same
 * measures, such as the tub at 240, the fan at 150 and the sheet at 210 by 230, so the thing keeps
 * its place and size while the rest appears around it. The dusk brings back the palm tree, the
 * hobby horse and the castle in its sand colour; if those change in the room, they should change
 * there too.
 */
export default pictures('f23166', {
  bg: scene(
    place('oneRoom.room', {
      size: 'full',
      time: 'night',
      wall: '#F3D9C0',
      without: ['window', 'ceiling', 'wardrobe', 'bath', 'fridge', 'table', 'stool', 'board', 'bed', 'kitchen'],
    }),
    put(shelf([], { width: 170 }), 790, 760),
    put(line('M-420,0Q0,34 420,0', INK, 4), 500, 478),
    // The light is on those two.
    put(glow(400, '#FFE0A0'), 540, 850),
  ),
  worktop,
  ...SLIPS,
  banner: card.plain(
    card.ground('floor', '#2F6FA8'),
    [prop('umbrella-on-ground', 130), 138, 62],
    [bathtub({ width: 210 }), 112, 172, { scale: 0.86 }],
    [at(mop(true), 0, 0, { turn: 6 }), 246, 208, { scale: 0.74 }],
    [note(['欠', '大海一片'], { width: 116, height: 78 }), 110, 118, { turn: -6 }],
    [prop('crab', 46), 186, 152],
  ),
  ke: live('xuKe', { pose: 'cheeks', mood: 'love', look: -1 }),
  nuo: live('chengNuo', { back: true, pose: 'hips', turns: 'right', mood: 'shy', look: 1 }),
  /** All that he owed her stands there by now. */
  dusk: ownScreen(
    gradient(['#3A2C58', '#6A4470', '#8A4A5C']),
    at(dyed(prop('castle', 300), '#E8B070'), 640, 620),
    at(prop('palm-tree', 280), 236, 640),
    at(mop(true), 420, 830, { scale: 1.1 }),
    Array.from({ length: 9 }, (_, i) => {
      // Nine stars, 88 apart from 150 to 854. The remainder makes the heights uneven without
      // chance, so the sky is the same each time: the first hangs at 432, the second at 499, and
      // from there each is 7 higher than the one before, up to 450.
      const [x, y] = [150 + i * 88, 432 + ((i * 67) % 74)];
      // The thread runs from 380 down to the middle of its star, which is painted after it and
      // covers the end. The sizes repeat as 44, 36 and 28.
      return [
        line(path`M${x},380V${y}`, '#8A6A90', 3),
        at(silhouette(prop('star', 44 - (i % 3) * 8), '#F2C66A'), x, y),
      ];
    }),
    at(glow(520, '#FF8A3C'), 500, 1080),
  ),
  crater: at(volcano, 0, 0, { scale: 1.28 }),
  steam: cel([0, 1, 2, 3].map((i) => ellipse(136 + i * 11, -i * i * 9, 13 + i * 5)).join(''), '#FFFFFF', { line: 4 }),
  furious: live('xuKe', { armsDo: ['hips', 'hips'], mood: 'angry', look: -1, bears: { face: puffed }, shadow: false }),
  debtor: live('chengNuo', {
    mood: 'shy',
    look: 1,
    leans: -6,
    armsDo: ['ears', { to: [128, 312] }],
    holds: [undefined, at(iou, 30, -64)],
    shadow: false,
  }),
  ...changing({
    1: [
      bathtub({ width: 240 }),
      stack(
        prop('umbrella-on-ground', 160, { x: 44, y: -188 }),
        prop('palm-tree', 130, { x: -76, y: -186 }),
        bathtub({ width: 240 }),
        prop('crab', 54, { x: -20, y: -30 }),
      ),
    ],
    2: [
      electricFan(150),
      stack(
        snowy(electricFan(150)),
        [
          [-70, -40],
          [-54, 30],
          [70, -58],
          [84, 10],
          [60, 60],
          [-20, -100],
          [34, -110],
        ].map(([x = 0, y = 0], i) => prop('snowflake', 34 + (i % 3) * 8, { x, y, line: 3 })),
      ),
    ],
    3: [mop(false), mop(true)],
    4: [
      carton({ width: 130, height: 84 }),
      stack(
        dyed(prop('castle', 168, { y: -64 }), '#E8B070'),
        cel(polygon([-24, 12], [24, 12], [36, 38], [-36, 38]), '#C98A4E'),
        prop('package', 44, { x: 66, y: 4 }),
      ),
    ],
    5: [
      ladle(130, 'skimmer'),
      stack(
        glow(120, '#FFE9A0'),
        ladle(130, 'skimmer'),
        [
          [-110, -20],
          [-70, -70],
          [-10, -84],
          [56, -62],
          [-130, 50],
          [70, 20],
          [-58, 16],
        ].map(([x = 0, y = 0], i) => [
          line(path`M${x},${y}V-128`, INK, 3),
          prop('glowing-star', 26 + (i % 3) * 12, { x, y, line: 3 }),
        ]),
      ),
    ],
    6: [
      prop('broccoli', 84),
      stack(
        prop('broccoli', 66, { x: -30, turn: -24 }),
        prop('broccoli', 66, { x: 30, turn: 24 }),
        prop('broccoli', 74, { y: -12 }),
        cel('M-22,26h44l12,40h-68z', '#FFFFFF'),
        prop('ribbon', 54, { y: 32, line: 3 }),
      ),
    ],
    7: [
      sheet({ width: 210, height: 230 }),
      stack(
        sheet({ width: 210, height: 230, colour: '#FFF3B8' }),
        at(silhouette(prop('rabbit-face', 120), '#5A4672'), 0, 124),
        at(hand('open', { size: 0.9 }), -20, 236, { turn: -90 }),
      ),
    ],
    8: [stack(smoke, pot), volcano],
    9: [ironingBoard(false), ironingBoard(true)],
    10: [
      prop('spoon', 80, { turn: 40 }),
      stack(
        prop('sparkles', 60, { x: 44, y: -70 }),
        dyed(prop('spoon', 96, { turn: -45, y: -38 }), '#FFD23F'),
        cel(polygon([-26, 10], [26, 10], [38, 40], [-38, 40]), '#7A4632'),
        prop('rosette', 34, { y: 24, line: 3 }),
      ),
    ],
    11: [
      stack(prop('socks', 84, { x: 4, y: 62 }), peg(-60), peg(0), peg(60)),
      stack(
        line('M-122,-6V48M122,-6V48', INK, 5),
        cel(roundRect(-130, 44, 260, 22, 6), '#D8303F'),
        reporter(-84),
        reporter(0),
        reporter(84),
        prop('sparkle', 40, { x: -40, y: -50 }),
        prop('sparkle', 34, { x: 46, y: -56 }),
      ),
    ],
    12: [showerCap, divingHelmet],
  }),
});
