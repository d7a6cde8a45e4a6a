/** The corridor of the school's science building: a wall of gears, and the cactus club at eye level. */
import {
  at,
  bunting,
  cel,
  centred,
  clipTo,
  cloud,
  ellipse,
  fill,
  framed,
  gradient,
  headOf,
  INK,
  LOOKS,
  line,
  live,
  ownScreen,
  path,
  pictures,
  place,
  plaque,
  polygon,
  poster,
  prop,
  put,
  rod,
  roundRect,
  scene,
  shade,
  shine,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Draws a gear of nominal radius r around the origin, with toothed rim, six spokes and a pale hub.
 * The radius is the one at which two gears touch, so the teeth reach a little beyond it.
 */
const gear = (r: number, colour: string) => {
  // Dividing by a constant keeps the teeth of all sizes about equally wide: radii 44, 60 and 78
  // give 8, 12 and 15 teeth, each taking roughly 31 to 35 units of the circumference.
  const teeth = Math.round(r / 5.2);
  // Four corners make one tooth, two on the tip and two in the gap after it, so the gear of radius
  // 60 has 48 points.
  const rim = Array.from({ length: teeth * 4 }, (_, i): [number, number] => {
    // The corners are evenly spread, a quarter of a tooth apart. With 12 teeth the step is 7.5
    // degrees, and the added half step puts the first corner at 3.75 degrees.
    const turn = ((i + 0.5) * Math.PI) / (teeth * 2);
    // Corners 0 and 1 of each four lie on the tip, 2 and 3 in the gap. For radius 60 that is 66
    // and 53. When two centres are exactly the sum of their radii apart, a tip reaches 6 past the
    // contact point and the gap opposite is 7 deep, which leaves 1 unit between them.
    const reach = i % 4 < 2 ? r + 6 : r - 7;
    // Sine for x and negative cosine for y start at the top and run clockwise, as y grows
    // downwards in these drawings.
    return [Math.sin(turn) * reach, -Math.cos(turn) * reach];
  });
  // The frame is a square centred on the hub, so the picture can turn without wobbling. It keeps 6
  // units beyond the tips for the outline: at radius 60 it runs from -72 to 72, and the tips end
  // at 66. Three full diameters, 60 degrees apart, make the six spokes.
  return framed(
    stack(
      cel(polygon(...rim), colour, { inside: line(ellipse(0, 0, r - 16), shade(colour), 5) }),
      // Plain iron: what has a face here is the bubble, and what is after it.
      [0, 60, 120].map((turn) => at(line(path`M0,${-r + 18}V${r - 18}`, shade(colour), 7), 0, 0, { turn })),
      cel(ellipse(0, 0, 14), '#FFF6E3', { line: 4 }),
    ),
    -r - 12,
    -r - 12,
    2 * r + 24,
    2 * r + 24,
  );
};
/**
 * Returns fourteen separate strokes around the origin instead of one stack; the ball cactus moves
 * each of them up by 16 to meet its body.
 */
const spikes = (r: number) =>
  Array.from({ length: 14 }, (_, i) => {
    // Fourteen steps of a seventh of pi close the full circle, about 25.7 degrees apart, beginning
    // on the right.
    const a = (i * Math.PI) / 7;
    // Each spike starts on the circle of radius r and points straight outwards for 10 units, so 26
    // gives spikes from 26 to 36.
    return line(
      path`M${Math.cos(a) * r},${Math.sin(a) * r}L${Math.cos(a) * (r + 10)},${Math.sin(a) * (r + 10)}`,
      INK,
      4,
    );
  });
/** Each of them has its eye on the bubble. */
const pot = (...plant: Parameters<typeof stack>) =>
  stack(
    plant,
    cel('M-32,12h64l-8,42h-48z', '#D9745A'),
    cel(roundRect(-36, 2, 72, 14, 5), '#E58F72'),
    [-12, 10].map((x) => stack(cel(ellipse(x, 28, 7.5), '#FFFFFF', { line: 2.5 }), fill(ellipse(x - 3, 30, 3.5), INK))),
    line('M-22,18L-6,25M20,18L4,25', INK, 4.5),
    line('M-12,43Q0,50 12,41', INK, 4),
  );

/** All that is left of the bubble: its ring. */
const ring = stack(rod('M0,30V-44', '#FF86AE', 8), rod(ellipse(0, -78, 34), '#FF86AE', 8));
/** What is left of its skin: the pin came from the lower right. */
const TORN = 'Q16,170 44,158Q78,150 80,124Q118,112 116,82Q150,70 152,44Q186,36 199,17';
/**
 * The arc takes the long way round, about 280 degrees from the right over the top to the bottom.
 * TORN has no starting point of its own: it continues from 17,199 and ends at 199,17, where the
 * arc began. Changing either end point means changing it in the arc, in TORN and in the two
 * outlines drawn further down.
 */
const SKIN = `M199,17A200,200 0 1 0 17,199${TORN}z`;
/** It had never been further than a bathroom, and it bursts while it looks. */
const amazed = stack(
  at(shine(300, '#FFFFFF', 0.7), 0, 0),
  fill(SKIN, '#BFE8FF', { opacity: 0.78 }),
  clipTo(fill('M-186,74Q-90,40 0,66T186,74Q140,196 0,200T-186,74z', '#FFD3EC', { opacity: 0.8 }), SKIN),
  line('M-176,30Q-170,150 -50,186', '#FF9FD0', 11),
  line('M176,-40Q160,-120 96,-158', '#9BE0B4', 11),
  line('M199,17A200,200 0 1 0 17,199', '#3F94D0', 9),
  line(`M17,199${TORN}`, '#FFFFFF', 8),
  [
    [150, 170, 17],
    [104, 204, 13],
    [196, 196, 12],
    [60, 232, 9],
    [146, 232, 10],
    [210, 246, 7],
    [104, 262, 7],
  ].map(([x = 0, y = 0, r = 0]) =>
    stack(cel(ellipse(x, y, r), '#BFE8FF', { line: 4 }), fill(ellipse(x - r / 3, y - r / 3, r / 4), '#FFFFFF')),
  ),
  line('M-152,-66Q-126,-140 -56,-160', '#FFFFFF', 22),
  [-66, 66].map((x) =>
    stack(
      cel(ellipse(x, -8, 47), '#FFFFFF', { line: 6 }),
      fill(ellipse(x, 10, 29), INK),
      fill(ellipse(x - 10, -1, 11) + ellipse(x + 10, 20, 6), '#FFFFFF'),
    ),
  ),
  cel('M-38,74Q0,62 38,74Q40,130 0,132Q-40,130 -38,74z', '#C2416B', {
    line: 6,
    inside: fill(ellipse(0, 130, 30, 20), '#FF8FB0'),
  }),
);
/** First prize, and what it is fastened with: one more thorn. */
const medal = stack(
  cel('M-20,20L-34,84L-12,72L0,88L12,72L34,84L20,20z', '#5B8DEF', { line: 5 }),
  rod('M-20,-4L-100,-23', '#DCE6F2', 9, { line: 4 }),
  line('M-104,-46L-110,-62M-120,-27L-137,-30M-108,-6L-116,9', '#FFFFFF', 6),
  cel(
    polygon(
      ...Array.from({ length: 24 }, (_, i): [number, number] => {
        // Even points lie at 46 and odd ones at 38, so the 24 points form a rosette with 12 tips.
        const r = i % 2 ? 38 : 46;
        // Each point is 15 degrees on from the last, beginning with a tip at the top.
        return [Math.sin((i * Math.PI) / 12) * r, -Math.cos((i * Math.PI) / 12) * r];
      }),
    ),
    '#E8455E',
    { line: 5 },
  ),
  cel(ellipse(0, 0, 30), '#FFCB3D', { line: 4 }),
  at(words('1', 42), 0, 0),
);
/**
 * Draws a house with two columns of four windows, their width derived from the house's. At width
 * 130 a window is 39 wide, starting 16 and 75 from the left edge, which leaves 16 on the right as
 * well. The walls run down to 1400; the parapet painted later, from 1206 on, covers their feet
 * and, on low houses, the bottom row.
 */
const house = (x: number, top: number, width: number, colour: string) =>
  stack(
    cel(path`M${x},1400V${top}h${width}V1400z`, colour, { line: 5 }),
    Array.from({ length: 8 }, (_, i) =>
      fill(
        roundRect(x + 16 + (i % 2) * (width / 2 - 6), top + 24 + Math.floor(i / 2) * 52, width / 2 - 26, 30, 4),
        '#FFF3C0',
      ),
    ),
  );
/** Over the roofs of the town, seen from the school's. */
const roofs = ownScreen(
  gradient(['#5FBCF2', '#CFEFFF']),
  [
    [220, 560, 1.2],
    [790, 500, 1.5],
    [850, 850, 1],
    [160, 860, 1.3],
  ].map(([x = 0, y = 0, scale = 1]) => at(cloud(), x, y, { scale })),
  [
    [90, 1010, 130, '#F2B8A0'],
    [230, 960, 110, '#9CC9E8'],
    [350, 1040, 130, '#F5D58A'],
    [500, 1000, 100, '#B9A8E0'],
    [610, 1050, 120, '#F2B8A0'],
    [740, 970, 140, '#A8D8B0'],
  ].map(([x, top, width, colour]) => house(Number(x), Number(top), Number(width), String(colour))),
  cel('M-20,1226H1020V1760H-20z', '#D98F6F', { line: 7 }),
  cel(roundRect(-20, 1206, 1040, 34, 6), '#F3D9B8', { line: 6 }),
  put(bunting(900), 500, 1252),
);
/** The bubble has a face, and it has seen the cactus. */
const frightened = stack(
  fill(ellipse(0, 0, 34), '#8FDCFF', { opacity: 0.85 }),
  line(ellipse(0, 0, 34), INK, 6),
  line(ellipse(0, 0, 33), '#FFFFFF', 2.5),
  line('M-24,-8q3,-13 14,-17', '#FFFFFF', 5),
  line('M-20,16q8,11 20,11', '#FF86C4', 4),
  [-4, 15].map((x) => stack(cel(ellipse(x, -5, 8), '#FFFFFF', { line: 2.5 }), fill(ellipse(x + 3, -7, 3.5), INK))),
  cel(ellipse(7, 13, 5), '#C2416B', { line: 2.5 }),
);
/** The notice on the wall: what a thorn does to a bubble. */
const notice = stack(
  cel(roundRect(-74, -96, 148, 192, 8), '#FFFFFF', { line: 5 }),
  at(prop('cactus', 70), -32, -36),
  cel(ellipse(34, -36, 24), '#8FDCFF', { line: 4 }),
  line('M22,-44q4,-8 12,-8', '#FFFFFF', 4),
  line('M0,4V22M-9,14L0,24L9,14', INK, 5),
  at(words('啵！', 44, { colour: '#E8455E' }), 0, 60),
);

/** The youngest of all who take part. */
const entry = stack(
  cel(roundRect(-80, -52, 160, 104, 8), '#FFF6E3', { line: 5 }),
  at(frightened, -42, 0, { scale: 0.78 }),
  at(words('泡泡', 28), 34, -16),
  at(words('3分钟', 24, { colour: '#E8455E' }), 34, 20),
);

/**
 * The scene asks for these pictures by the same keys, such as gear44, peg and amazed, so a key has
 * to be renamed in both places. In bg the order counts, since later items cover earlier ones:
 * corridor, board, lettering, then the two sheets of paper. The board's grid is fitted to its
 * edges, with the last horizontal line at -26 just inside -24. The two hand targets of guo have
 * their middle at x 17, near the bubble's x of 20 in the scene; moving the bubble there calls for
 * new targets here.
 */
export default pictures('f30008', {
  bg: stack(
    scene(place('schoolCorridor', { size: 'full', things: 'none' })),
    cel(roundRect(-372, -444, 744, 420, 16), '#E9D3A8', {
      inside: stack(
        Array.from({ length: 9 }, (_, i) => line(path`M-372,${-410 + i * 48}H372`, '#DDC292', 3)),
        Array.from({ length: 15 }, (_, i) => line(path`M${-350 + i * 50},-444V-24`, '#DDC292', 3)),
      ),
    }),
    at(words('科技节', 44, { colour: '#C9983F' }), 250, -396),
    at(words('齿轮请轻拿', 22, { colour: '#C9983F' }), 250, -354),
    at(entry, -296, -144, { turn: -4, scale: 0.8 }),
    at(notice, 314, -196, { turn: 4, scale: 0.7 }),
  ),
  gear44: gear(44, '#F0B49A'),
  gear60: gear(60, '#B4D08F'),
  gear78: gear(78, '#9DBFE8'),
  peg: stack(line(ellipse(0, 0, 26), '#B58A4E', 5, { dash: '12 10' }), cel(ellipse(0, 0, 12), '#A8673A')),
  arrow: cel('M-7,26v-28h-11l18,-26l18,26h-11v28z', '#FF5C6A', { line: 3 }),
  cactus: pot(prop('cactus', 76, { y: -30 })),
  ball: pot(
    spikes(26).map((one) => at(one, 0, -16)),
    cel(ellipse(0, -16, 27), '#5FAE5A', { inside: line('M-12,-40Q-18,-16 -12,10M12,-40Q18,-16 12,10', '#3F8A48', 4) }),
    prop('cherry-blossom', 24, { y: -42 }),
  ),
  rose: pot(prop('cactus', 72, { y: -26 }), prop('rosette', 36, { y: -62 })),
  bubble: stack(
    frightened,
    line('M40,-24Q48,-12 48,2M-40,-24Q-48,-12 -48,2M50,-32Q60,-16 60,4M-50,-32Q-60,-16 -60,4', '#FFFFFF', 4),
  ),
  door: stack(
    cel(roundRect(-62, -240, 124, 240, 8), '#7C9BD0'),
    fill(roundRect(-44, -222, 88, 222, 4), '#FFF3C0'),
    at(words('评委', 24), 0, -204),
  ),
  /** A hand on each side of it. */
  guo: live('chengGuo', { mood: 'shock', look: 1, armsDo: [{ to: [-52, 92] }, { to: [86, 92] }] }),
  /** The prize is ready, and its pin open. */
  jury: live('doctor', {
    mood: 'happy',
    look: -1,
    armsDo: [{ to: [-88, 206] }, 'hips'],
    holds: [at(medal, 0, -68, { scale: 1.15 }), undefined],
  }),
  roofs,
  amazed,
  time: at(plaque('3分58秒', 42, { colour: '#FFCB3D' }), 0, 0, { turn: -3 }),
  /** Past five cactuses it came, as far as the prize. */
  judge: live('doctor', {
    mood: 'shock',
    look: -1,
    armsDo: [{ to: [-112, 236] }, { to: [66, 316] }],
    holds: [at(medal, 0, -62, { scale: 1.1 }), undefined],
  }),
  proud: live('chengGuo', { mood: 'laugh', look: 1, armsDo: ['hips', 'up'], holds: [undefined, ring] }),
  banner: poster(
    '#E9D3A8',
    'rays',
    [gear(60, '#B4D08F'), 46, 44],
    [pot(prop('cactus', 76, { y: -30 })), 250, 62, { scale: 1.1 }],
    [centred(headOf({ ...LOOKS.chengGuo, mood: 'shock' })), 120, 116, { scale: 0.85 }],
    [frightened, 188, 92, { scale: 1.1 }],
  ),
});
