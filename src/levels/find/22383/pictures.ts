/** The shop opposite, through a spy's field glasses; what one sees without them knocks on the lens. */
import {
  at,
  C,
  card,
  cel,
  centred,
  crowd,
  type Drawing,
  ellipse,
  fill,
  framed,
  guest,
  headOf,
  INK,
  LOOKS,
  ladle,
  line,
  note,
  ownScene,
  type PersonOptions,
  path,
  person,
  pictures,
  plaque,
  prop,
  rod,
  roundRect,
  shopSign,
  small,
  springOnion,
  stack,
  stallRoof,
  stool,
  thud,
  words,
} from '../../../../kit/index.ts';

/**
 * The order here is the order from left to right in the queue. The same five serve under the
 * umbrella and as find 2, so a change of looks shows in both.
 */
const QUEUE: readonly PersonOptions[] = [
  { sex: 'f', hair: 'tail', outfit: 'coat', colour: '#FF9AB5', mood: 'calm', look: 1 },
  { hair: 'crew', outfit: 'suit', mood: 'sleep' },
  { age: 'old', outfit: 'checked', mood: 'happy', look: 1 },
  { sex: 'f', hair: 'bob', outfit: 'tee', colour: '#5FB8E8', mood: 'doubt', look: 1 },
  { hair: 'spiky', outfit: 'shirt', mood: 'calm', look: 1 },
];
/**
 * The five stand 51 apart, at x -78, -27, 24, 75 and 126, and each odd index is set 8 lower, so
 * the heads do not form a straight row. Those further right are stacked later and cover their left
 * neighbour where they overlap. The shadow is switched off after the spread, so no look can bring
 * it back.
 */
const queue = stack(
  QUEUE.map((look, i) => at(person({ ...look, shadow: false }), i * 51 - 78, 90 + (i % 2) * 8, { scale: 0.5 })),
);
/** So low that one sees no more of them than their eyes. */
const umbrella = stack(
  line('M0,-160V76', '#7A4632', 9),
  at(queue, 0, 56, { scale: 0.96 }),
  cel(
    'M-126,-30Q-122,-138 0,-140Q122,-138 126,-30Q94,-48 63,-30Q32,-48 0,-30Q-32,-48 -63,-30Q-94,-48 -126,-30z',
    '#3FA7A0',
    {
      inside: stack(
        fill('M0,-140Q-60,-110 -63,-30Q-32,-48 0,-30z', '#FFF6E3'),
        fill('M0,-140Q110,-110 126,-30Q94,-48 63,-30Q60,-110 0,-140z', '#FFF6E3'),
      ),
    },
  ),
);
/** A page held near: a drawing above two lines. */
const bigPage = (lines: readonly [string, string], colour: string, ink: string, ...drawn: Drawing[]) =>
  stack(
    at(cel(roundRect(-240, -280, 480, 560, 12), colour), 0, 0, { turn: -3 }),
    at(stack(...drawn), 0, -96),
    at(words(lines[0], 62, { colour: ink }), 0, 124),
    at(words(lines[1], 46, { colour: ink }), 0, 204),
  );
/**
 * The size comes last because it changes from page to page: the offer has five bowls of 78 set 84
 * apart and one of 120 for whoever eats them, the delivery one of 110.
 */
const bowl = (x: number, y: number, size = 96) => prop('steaming-bowl', size, { x, y });
/**
 * Callers place this head with a second at, and the scales multiply: the offer's 0.9 makes 1.2 ×
 * 0.9 = 1.08, while the delivery gives no scale and keeps 1.2.
 */
const eater = (look: PersonOptions) => at(centred(headOf({ ...look, shadow: false })), 0, 0, { scale: 1.2 });
/**
 * The stool has the same width of 96 and scale of 0.8 as the one in the paper picture, which
 * covers this find until it is tapped away. Keep the two alike, or the stool changes when the
 * newspaper goes.
 */
const dog = stack(
  at(stool({ width: 96 }), 0, 78, { scale: 0.8 }),
  prop('dog', 100, { y: -56 }),
  prop('bowl-with-spoon', 40, { x: 54, y: -20, line: 3 }),
);
/**
 * The sign has only the strip between the top of the frame at -64 and the pane at -34, which is
 * why its words sit at -48. The ledge is 140 wide on a frame of 124 and so juts out by 8 on each
 * side.
 */
const windowOut = stack(
  cel(roundRect(-62, -64, 124, 128, 8), '#4F8FD9'),
  cel(roundRect(-48, -34, 96, 74, 6), '#FFE9A0', { line: 3.5 }),
  prop('takeaway', 62, { y: 4 }),
  cel(roundRect(-70, 44, 140, 16, 5), '#2F6BB0'),
  at(words('外卖', 27, { colour: '#FFFFFF' }), 0, -48),
);
const COUNTER = '#E0453A';
/**
 * Drawn in scene coordinates: the framed picture is shifted by (-500, -390) and then placed at
 * (500, 390), so 438 here is 438 in the scene. The stripes leave the middle free from 390 to 610,
 * and the offer, 124 wide and placed at x 520, hangs in that gap. The stripes run from 430 to 580,
 * past both edges of the front, so that no bare strip is left at the top or bottom.
 */
const counter = stack(
  cel('M190,438H810V570H190z', COUNTER, {
    inside: fill(path`M240,430h50v150h-50zM340,430h50v150h-50zM610,430h50v150h-50zM710,430h50v150h-50z`, '#FF7A6A'),
  }),
  cel(roundRect(172, 424, 656, 22, 8), '#C98A4E'),
);
/**
 * The forty dashes are scattered by remainders instead of chance, so the wall looks the same each
 * time. For i = 6, x is 1038 % 960 = 78 and y is 210 + 402 % 330 = 282. As x stays below 960, a
 * dash of 34 ends before the edge at 1000.
 */
const wall = stack(
  fill('M0,0H1000V570H0z', '#F4D6A8'),
  line(
    Array.from({ length: 40 }, (_, i) => path`M${(i * 173) % 960},${210 + ((i * 67) % 330)}h34`).join(''),
    '#E2BC88',
    7,
  ),
  at(stallRoof({ width: 760, height: 478 }), 500, 570),
  at(shopSign('对门面馆', { width: 330 }), 500, 132),
);
/**
 * It begins at 566 while the wall ends at 570, and is drawn after it, so no gap can show between
 * them. The joints lean outwards from the middle on their way down, 140 to 100 on the left and 830
 * to 870 on the right, which makes the paving look flat.
 */
const street = stack(
  fill('M0,566H1000V780H0z', '#B7A9CF'),
  line(
    'M0,630H1000M0,704H1000M140,566L100,630M360,566L340,630M600,566L620,630M830,566L870,630M230,630L190,704M500,630V704M760,630L800,704',
    '#A294BE',
    6,
  ),
);
/** What lies outside both glasses. */
const finder = stack(
  fill('M-10,-10H1010V790H-10zM500,114A316,316 0 1 0 500,670A316,316 0 1 0 500,114z', '#1B1630', { opacity: 0.4 }),
  fill('M-10,-10H1010V790H-10zM500,112A328,328 0 1 0 500,672A328,328 0 1 0 500,112z', '#1B1630'),
  // Two rims, and the sky on the glass.
  line('M500,114A316,316 0 1 0 500,670A316,316 0 1 0 500,114z', '#8F86B8', 9),
  line('M176,262Q206,170 290,120M826,262Q796,170 710,120', '#FFFFFF', 14, { opacity: 0.6 }),
  line('M170,306L174,292M832,306L828,292', '#FFFFFF', 14, { opacity: 0.6 }),
);

/**
 * Mood and arms are left out here and added where the cook is drawn.
 */
const COOK: PersonOptions = { age: 'adult', outfit: 'chef', wears: ['chef', 'moustache'] };
/**
 * One look for the granny in the closing scene, in both lenses and on the banner, so that she is
 * known again. Each place adds its own mood after the spread.
 */
const granny: PersonOptions = { ...LOOKS.grandma };
/** They wait all the way up the hill, the last first. */
const WAITING = crowd(9, 5).map((look, i): PersonOptions => ({ ...look, mood: i % 3 ? 'happy' : 'doubt' }));
/**
 * Each entry is x, y, scale and look, from the farthest to the nearest, and the doorway draws them
 * in this order so that the near ones cover the far. The square term widens the steps downhill: y
 * goes from 262 to 286.4 at first, but from 533.6 to 591.6 at the end, while the scale grows from
 * 0.17 to 0.49. The table of x has nine values for a crowd of nine; anybody beyond that would land
 * at x 0. The old man comes last, at the front.
 */
const LINE_OF: readonly (readonly [number, number, number, PersonOptions])[] = [
  ...WAITING.map(
    (look, i) =>
      [
        [374, 350, 322, 296, 280, 290, 318, 350, 330][i] ?? 0,
        262 + i * 22 + i * i * 2.4,
        0.17 + i * 0.04,
        look,
      ] as const,
  ),
  [306, 706, 0.76, { age: 'old', hair: 'receding', outfit: 'checked', mood: 'laugh', armsDo: ['hips', 'cover'] }],
];
/** One half of the glasses, as whoever is spied on sees it. */
const glass = (side: 1 | -1) =>
  at(
    stack(
      cel(ellipse(0, 0, 47), '#3F3A58'),
      cel(ellipse(0, 0, 35), '#9FDCF2', {
        line: 4,
        inside: stack(
          at(centred(headOf({ ...granny, mood: 'laugh' })), 0, 6, { scale: 0.36 }),
          fill(ellipse(-16, -20, 11, 6), '#FFFFFF'),
        ),
      }),
    ),
    side * -43,
    0,
  );
/** Our own shop from outside: empty, with the door on the side where they stand. */
const doorway = ownScene(
  fill('M0,0H1000V780H0z', '#BFE6F5'),
  cel('M-20,250Q200,190 440,236V800H-20z', '#9FCF8A', { line: 5 }),
  fill('M352,232Q250,330 258,420Q150,560 160,800H520V520Q330,420 420,232z', '#D9C9E4'),
  LINE_OF.map(([x, y, scale, look]) => at(small(person({ ...look, look: 1 }), 1), x, y, { scale })),
  cel('M400,-20H1020V690H400z', '#F2C27A'),
  cel('M430,150H850V600H430z', '#6B4A5E', {
    inside: stack(
      fill('M420,480H860V620H420z', '#573A50'),
      // All clean, all empty, and a spider has moved in.
      at(prop('spider-web', 120, { line: 0 }), 806, 268),
      cel(roundRect(560, 344, 270, 14, 4), '#C98A4E', { line: 4 }),
      [770, 806].map((x) => prop('bowl-with-spoon', 46, { x, y: 322, line: 3 })),
      [490, 640, 790].map((x) => at(stool({ width: 90 }), x, 520, { scale: 0.7 })),
    ),
  }),
  at(shopSign('我家面馆', { width: 330 }), 640, 74),
  [0, 1, 2, 3].map((i) =>
    cel(path`M${436 + i * 102},146h100l-4,74q-46,14 -94,0z`, '#2F6BB0', {
      inside: at(prop('steaming-bowl', 50, { line: 3 }), 486 + i * 102, 184),
    }),
  ),
);
/**
 * Zero lies where the bricks begin, and the board reaches from 22 above it to 8 below, covering
 * that edge. The scene places it with ownOrigin, so a shift in this drawing shifts the sill on the
 * screen too.
 */
const sill = stack(
  cel('M-230,0H230V190H-230z', '#B5654A', { inside: line('M-120,0V190M0,0V190M120,0V190', '#9A5038', 6) }),
  cel(roundRect(-250, -22, 500, 30, 8), '#E8B070'),
);

/**
 * The keys are names that the scene and the rules look up. Numbers belong to the finds, and each
 * Big page needs a name that fits the scene's page() and the rules' view(). In the spy's hands,
 * the shift of 78 cancels the hand's own 78, so the lenses sit 43 × 0.8 = 34.4 to either side of
 * his middle. Their rims are 37.6 in radius and just overlap, like one pair of glasses.
 */
export default pictures('f22383', {
  bg: ownScene(wall, street),
  counter: framed(at(counter, -500, -390), -500, -390, 1000, 780),
  finder: framed(at(finder, -500, -390), -500, -390, 1000, 780),
  cook: guest('掌勺的', {
    ...COOK,
    mood: 'happy',
    armsDo: [undefined, 'up'],
    holds: [undefined, at(ladle(120), 0, -40, { turn: 180 })],
  }),
  maid: guest('跑堂的', {
    sex: 'f',
    hair: 'bun',
    outfit: 'apron',
    colour: C.teal,
    mood: 'calm',
    look: -1,
    armsDo: ['hips', { to: [52, 176] }],
  }),
  lucky: stack(
    prop('cat', 78),
    cel(roundRect(-26, 18, 52, 22, 5), '#FFD56B', { line: 3, inside: at(words('招财', 17, { colour: C.red }), 0, 29) }),
  ),
  cone: stack(
    cel('M-44,34H44L36,50H-36z', '#E8743B'),
    cel('M-12,-52H12L32,36H-32z', '#FF8A3D', { inside: fill('M-40,-20H40V-2H-40zM-40,12H40V26H-40z', '#FFFFFF') }),
  ),
  car: prop('automobile', 256),
  doorway,
  granny: guest('排队的', {
    ...granny,
    mood: 'happy',
    side: 'right',
    armsDo: [undefined, { to: [128, 250] }],
    holds: [undefined, rod('M-20,6L78,-30M-20,14L80,-18', '#C98A4E', 6)],
  }),
  spy: guest('对门老板', {
    hair: 'receding',
    hairColour: '#43304A',
    outfit: 'apron',
    colour: C.teal,
    armsDo: [{ to: [-78, 314] }, { to: [78, 314] }],
    holds: [at(glass(-1), 78, -14, { scale: 0.8 }), at(glass(1), -78, -14, { scale: 0.8 })],
    bears: {
      face: stack(
        cel(ellipse(0, 42, 14, 13), '#8E2440', { line: 4 }),
        line('M-50,-50Q-34,-66 -16,-54M16,-66Q34,-80 50,-62', INK, 9),
      ),
    },
  }),
  sill,
  knock: thud(54),
  wages: note(['工钱单', '站队一天', '五十元'], { width: 150, height: 170, turn: 6 }),
  recipeBig: bigPage(
    ['多放一勺汤', '别告诉对门'],
    '#FFF1C9',
    '#7A4632',
    prop('steaming-bowl', 210, { y: 46 }),
    at(ladle(190), 96, -86, { turn: 36 }),
    prop('droplet', 54, { x: 30, y: -72 }),
  ),
  offerBig: bigPage(
    ['买五送一', '送的归我'],
    '#FFD0D0',
    '#C23A3A',
    ...[-168, -84, 0, 84, 168].map((x) => bowl(x, -92, 78)),
    at(eater({ hair: 'receding', outfit: 'apron', mood: 'love' }), -50, 66, { scale: 0.9 }),
    bowl(84, 82, 120),
  ),
  deliveryBig: bigPage(
    ['骑手先吃', '面再出发'],
    '#CFE7FF',
    '#2B5F9B',
    prop('motor-scooter', 200, { x: 84, y: 22 }),
    at(eater({ ...LOOKS.rider, mood: 'happy' }), -108, -10),
    bowl(-96, 84, 110),
  ),
  1: stack(
    [-84, 0, 84].map((x) => at(stool(), x, 44 + (x ? 0 : 6), { scale: 0.8 })),
    at(plaque('排队专座', 24, { colour: C.yellow, line: 3 }), 0, 6),
  ),
  umbrella,
  2: at(queue, 0, 0, { scale: 1.16 }),
  3: stack(prop('pot-of-food', 110), line('M-20,-60q-10,-12 0,-24t0,-22M22,-60q-10,-12 0,-24t0,-22', '#FFFFFF', 7)),
  4: stack(
    cel(roundRect(-62, -56, 124, 112, 8), '#FFE066'),
    at(words('买五', 40, { colour: '#E0453A' }), 0, -24),
    at(words('送一', 40, { colour: '#E0453A' }), 0, 26),
  ),
  5: windowOut,
  paper: stack(
    at(stool({ width: 96 }), 0, 96, { scale: 0.8 }),
    rod('M50,-2Q84,-10 80,-40', '#E8B070', 9),
    prop('newspaper', 128, { y: -26, turn: 6 }),
  ),
  lid: stack(cel('M-56,20Q-50,-40 0,-42Q50,-40 56,20z', '#C9CFDA'), cel(roundRect(-12, -58, 24, 18, 7), '#3D2436')),
  6: dog,
  7: stack(line('M0,-120V50M-40,50H40', INK, 12), line('M0,-120V50M-40,50H40', '#E8B070', 5), prop('parrot', 100)),
  8: stack(at(springOnion(88, 3), 0, -30), cel('M-50,-6H50L40,40H-40z', '#5FB8E8')),
  9: stack(cel('M-40,-10H40L30,40H-30z', '#5B4A72'), prop('fire', 44, { y: -22 })),
  10: stack(
    cel('M-54,-16Q0,-30 54,-14L46,20Q0,6 -48,22z', '#7CC7E8', { inside: line('M-40,0Q0,-12 40,2', '#FFFFFF', 6) }),
    prop('soap', 34, { x: 40, y: -24 }),
  ),
  11: stack(
    cel(roundRect(-104, -54, 208, 108, 8), '#3F7A5E'),
    at(words('老李 不要葱', 26, { colour: '#FFFFFF' }), 0, -28),
    at(words('小赵 多放醋', 26, { colour: '#FFFFFF' }), 0, 4),
    at(words('大黄 汪', 26, { colour: '#FFFFFF' }), 0, 36),
  ),
  banner: card.through(
    '#1B1630',
    path`${ellipse(104, 92, 84)}${ellipse(206, 92, 84)}`,
    [
      '#F4D6A8',
      [centred(headOf({ ...granny, mood: 'doubt', look: -1 })), 156, 100, { scale: 0.92 }],
      [rod('M-7,60L-10,-60M9,60L12,-62', '#C98A4E', 6), 66, 120, { turn: 24 }],
    ],
    INK,
  ),
});
