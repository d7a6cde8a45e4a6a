/** A bathtub under full sail on a Saturday night, cut open from end to end. */
import {
  armchair,
  at,
  bust,
  C,
  calendar,
  cel,
  creature,
  ellipse,
  fill,
  INK,
  LOOKS,
  line,
  live,
  note,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  poster,
  prop,
  repaired,
  rod,
  roundRect,
  stack,
  swimRing,
  words,
} from '../../../../kit/index.ts';

const ENAMEL = '#FFFFFF';
/**
 * Colours the water in the tub and on the banner; the flood has its own blue, so a change here
 * leaves the last scene as it is.
 */
const WATER = '#5CC4E8';
const ROPE = '#FF9A3D';

/**
 * Painted from back to front. The ninth level line falls at 8 * 78 + 20 = 644, just under the
 * floor's edge at 640, and the floor, coming after the tiles, covers it.
 */
const room = ownScene(
  '#9C97D6',
  Array.from({ length: 9 }, (_, i) => line(path`M0,${i * 78 + 20}H1000`, '#8C86CA', 5)),
  Array.from({ length: 13 }, (_, i) => line(path`M${i * 84 + 10},0V640`, '#8C86CA', 5)),
  fill('M0,640H1000V780H0z', '#6D6BB0'),
  line('M0,640H1000', INK, 5),
  line('M0,706H1000M200,640L120,780M420,640L390,780M600,640L630,780M810,640L890,780', '#5C5A9C', 5),
);
/** The inside of the far wall; before it stand the pirates, and before them the cut edge. */
const tubBack = stack(
  cel('M-330,0H330Q330,240 250,262H-250Q-330,240 -330,0z', '#DCE6F5', {
    inside: stack(fill('M-340,190H340V280H-340z', '#C6D3EA'), line('M-290,60Q-286,180 -250,214', '#FFFFFF', 10)),
  }),
  cel(ellipse(0, 250, 34, 10), '#8A92B0', { line: 4 }),
);
/**
 * One outline runs down the inside and back along the outside, which makes a wall shaped like a U:
 * whatever stands behind it stays in sight. The bottom goes from 232 to 276, and the name sits
 * halfway, at 254. The feet begin at 272, so no gap opens under the wall.
 */
const tub = stack(
  cel(
    'M-372,-22H-306V0Q-304,196 -244,232H244Q304,196 306,0V-22H372Q384,-10 366,6Q362,232 278,276H-278Q-362,232 -366,6Q-384,-10 -372,-22z',
    ENAMEL,
    { shade: '#C9D2E8' },
  ),
  [-210, 210].map((x) =>
    cel(path`M${x - 26},272H${x + 26}Q${x + 34},306 ${x + 16},322H${x - 16}Q${x - 34},306 ${x - 26},272z`, '#F4C04A'),
  ),
  at(words('海霸王', 40, { colour: '#5A78C8' }), 0, 254),
);
/**
 * Eight waves of 79 make 632, from -316 to 316, wider than the 590 of the mask in scene.ts, so the
 * ends stay out of sight. Each t mirrors the curve before it, which makes crests and troughs take
 * turns. The white line repeats the curve and has to change with the fill.
 */
const water = stack(
  fill('M-316,0q40,-22 79,0t79,0t79,0t79,0t79,0t79,0t79,0t79,0V420H-316z', WATER, { opacity: 0.62 }),
  line('M-316,0q40,-22 79,0t79,0t79,0t79,0t79,0t79,0t79,0t79,0', '#FFFFFF', 8),
);
/**
 * The mast comes first. It is 9 wide to either side of the middle and the sails start at 10, so
 * both seem to hang from it. They are not exact mirrors: the right one reaches 184, the left one
 * 170.
 */
const sail = stack(
  cel(roundRect(-9, -132, 18, 520, 6), '#B5713F'),
  cel('M10,-112Q170,-90 184,70Q110,36 10,66z', '#FF9AB5', {
    inside: line('M10,-64Q100,-60 172,-4M10,-14Q100,-14 180,36', '#FFFFFF', 13),
  }),
  cel('M-10,-112Q-150,-90 -170,70Q-100,36 -10,66z', '#FF9AB5', {
    inside: line('M-10,-64Q-90,-60 -156,-4M-10,-14Q-90,-14 -164,36', '#FFFFFF', 13),
  }),
);

/** A rubber duck that has been promoted. */
const duck = stack(
  cel(
    'M-58,6Q-66,-26 -40,-20Q-10,-12 6,-24Q-12,-70 30,-74Q66,-74 62,-36Q60,-16 50,-10Q70,34 22,46H-28Q-56,40 -58,6z',
    '#FFD43B',
    {
      shade: '#F0B429',
      inside: line('M-34,6Q-10,26 12,6', '#E0A020', 6),
    },
  ),
  cel('M56,-44Q86,-46 84,-34Q78,-24 54,-28z', C.orange, { line: 4 }),
  fill(ellipse(38, -48, 6.5), INK),
  cel('M2,-68Q4,-98 36,-98Q64,-96 62,-70z', '#FFFFFF', { line: 4 }),
  cel(roundRect(-2, -74, 70, 13, 6), '#3F5FA8', { line: 4 }),
  cel(ellipse(34, -82, 7), '#FFD468', { line: 3 }),
);

const rocks = stack(
  cel('M-58,34Q-60,-10 -24,-12Q0,-50 28,-14Q62,-10 58,34z', '#9AA6B8'),
  prop('sparkles', 40, { x: 26, y: -30 }),
);
const pomelo = stack(
  cel('M0,-48Q44,-36 44,8Q40,44 0,44Q-40,44 -44,8Q-44,-36 0,-48z', '#D9DE6A'),
  prop('herb', 30, { y: -48, line: 3 }),
);
const biscuits = stack(
  line('M0,-40V-66', INK, 6),
  cel('M-36,-40H36L44,42Q0,52 -44,42z', '#E8B85E'),
  prop('cookie', 46, { y: 2 }),
);
const boot = cel('M-30,-56H16V2Q58,4 58,42H-30z', C.yellow, {
  inside: fill('M-30,-56H16V-30Q-8,-20 -30,-30z', '#7CCBEA'),
});
/**
 * The handle starts at 50, within the body that ends at 64, and is painted first, so the two join
 * without a gap.
 */
const pot = stack(rod('M50,-2H104', '#7A4632'), cel('M-64,14Q-64,-56 0,-56Q64,-56 64,14Q0,26 -64,14z', '#6A6480'));
const rope = (way: string) => rod(way, ROPE, 7, { line: 3.5 });
/**
 * The ring sits 30 above the origin, and whoever places the stopper has to reckon with that: in
 * the lifeline it goes to 76, which brings the ring to 46, close to the rope's end at 60.
 */
const stopper = stack(
  cel('M-24,-6H24L16,30H-16z', '#5A5470'),
  cel(roundRect(-36, -20, 72, 18, 8), '#7A7492', { line: 4 }),
  rod(ellipse(0, -30, 10), '#E4E8F2', 6, { line: 3 }),
);
/** From the rim along the ground to where it ends: everybody could see it. */
const lifeline = stack(
  rope('M-290,-176Q-290,0 -200,40T0,60'),
  [0, 1, 2].map((i) => rod(ellipse(-284, -170 - i * 11, 32, 13), ROPE, 8, { line: 3.5 })),
  at(stopper, 6, 76),
);

const BOY: PersonOptions = { age: 'child', hair: 'spiky', outfit: 'raincoat', shadow: false };
/**
 * What stays the same in each state; pose, mood and hands come from the list under whole.
 */
const GIRL: PersonOptions = {
  age: 'child',
  sex: 'f',
  hair: 'twin',
  outfit: 'raincoat',
  colour: '#FF9AB5',
  shadow: false,
};
/**
 * Scaled by 1.15, the ring is 34.5 above the stopper's own origin, so 34 down puts it at -0.5,
 * practically at the point where it is held. Both children share it, the boy in the first arm and
 * the girl in the second.
 */
const pulled = at(stopper, 0, 34, { scale: 1.15 });
/** The floor of the bathroom is the ceiling of somebody's dinner. */
const below = ownScreen(
  '#9C97D6',
  Array.from({ length: 7 }, (_, i) => line(path`M0,${i * 78 + 400}H1000`, '#8C86CA', 5)),
  Array.from({ length: 13 }, (_, i) => line(path`M${i * 84 + 10},400V900`, '#8C86CA', 5)),
  fill('M0,930H1000V1750H0z', '#FFCF8F'),
  Array.from({ length: 12 }, (_, i) => fill(path`M${i * 90},930h40V1750h-40z`, '#FFC27A')),
  cel('M-10,896H1010V944H-10z', '#B5713F', { inside: line('M0,908H1000', '#D98E55', 7) }),
  cel('M470,880H530V966H470z', '#C6D3EA'),
  at(pomelo, 196, 856, { scale: 0.9 }),
  at(boot, 246, 864, { scale: 0.7 }),
  at(prop('globe-showing-asia-australia', 84), 800, 856),
  at(armchair(), 690, 1330),
  prop('tropical-fish', 70, { x: 500, y: 1262 }),
);
/**
 * Twelve waves of 84 make 1008, a little over the width of 1000. The curve starts at 0 rather than
 * at its middle, so the scene places it by its own origin at the left edge.
 */
const flood = stack(
  fill('M0,0q42,-20 84,0t84,0t84,0t84,0t84,0t84,0t84,0t84,0t84,0t84,0t84,0t84,0V420H0z', '#4FB4E6', { opacity: 0.74 }),
  line('M0,0q42,-20 84,0t84,0t84,0t84,0t84,0t84,0t84,0t84,0t84,0t84,0t84,0t84,0', '#FFFFFF', 8),
);
/**
 * The mouth is at 0 and the foot at 176. Placed at 962 in the scene, it starts just inside the
 * pipe, which ends at 966, and comes down at 1138, next to the flood's surface at 1140. Move one
 * of them and the others have to follow.
 */
const jet = stack(
  cel('M-26,0H26Q34,90 44,176H-44Q-34,90 -26,0z', '#8FDCF5', {
    inside: line('M-8,10Q-12,90 -18,170M12,10Q16,90 22,170', '#FFFFFF', 6),
  }),
  [-62, -30, 2, 34, 64].map((x, i) => cel(ellipse(x, 172 + (i % 2) * 8, 24), '#FFFFFF', { line: 4 })),
);

/**
 * The keys are the names by which the scene asks for pictures, and the numbers belong to the
 * finds. The lists under whole count from 0: the closing puts the child that is saved at 1, with
 * the stopper in hand, and the other at 2. Find 4 hangs on a rope, but ashore lies the plain shoe.
 */
export default pictures('f21572', {
  bg: room,
  back: tubBack,
  tub,
  mast: sail,
  flag: prop('pirate-flag', 84),
  water,
  // Only the stalk is left of what the treasure came from.
  flowerpot: stack(
    prop('wilted-flower', 70, { x: 16, y: -92 }),
    cel('M-48,-54H48L36,0H-36z', '#E8805F', { shade: '#B54F3C' }),
    cel(roundRect(-56, -66, 112, 22, 7), '#F09A78'),
    line('M-14,-36L14,-12M14,-36L-14,-12', '#FFF6E3', 7),
  ),
  captain: creature('小黄鸭船长', duck),
  foam: stack(
    [-44, -14, 20, 48].map((x, i) =>
      cel(ellipse(x, i % 2 ? -8 : 2, 22 + (i % 3) * 4), '#FFFFFF', { line: 4, shade: '#D9E6F7' }),
    ),
  ),
  whirl: line('M-64,0Q-60,-18 0,-18T60,0T0,14T-36,0T0,-8T22,0', '#FFFFFF', 8),
  boy: repaired('哥哥', BOY, {
    whole: [
      { pose: 'up', mood: 'scared' },
      { pose: 'floor', mood: 'happy', armsDo: [{ to: [-44, 82] }, undefined], holds: [pulled, undefined] },
      { pose: 'floor', mood: 'shock' },
    ],
  }),
  girl: repaired(
    '妹妹',
    { ...GIRL, wears: ['eyepatch'] },
    {
      whole: [
        { armsDo: ['up', 'salute'], mood: 'happy' },
        { pose: 'floor', mood: 'happy', armsDo: [undefined, { to: [44, 82] }], holds: [undefined, pulled] },
        { pose: 'floor', mood: 'shock' },
      ],
    },
  ),
  below,
  flood,
  jet,
  soaked: live('boss', {
    mood: 'shock',
    outfit: 'pyjamas',
    look: 1,
    shadow: false,
    armsDo: ['hips', 'up'],
    holds: [undefined, at(prop('steaming-bowl', 100), 0, -24)],
  }),
  bathes: creature(
    '楼下奶奶',
    stack(
      swimRing('back'),
      at(
        bust({
          ...LOOKS.grandma,
          mood: 'happy',
          look: -1,
          armsDo: ['hold', 'hips'],
          holds: [prop('teacup-without-handle', 60), undefined],
        }),
        0,
        10,
      ),
      swimRing('front'),
    ),
  ),
  log: note(['第一天 出发', '第一天 又出发', '第一天 吃饭'], { width: 460, height: 520, size: 56, turn: -3 }),
  today: stack(
    cel(roundRect(-190, -230, 380, 460, 18), '#FFFFFF'),
    cel(roundRect(-190, -230, 380, 90, 18), '#FF5A6E'),
    at(words('周六', 76), 0, -60),
    line(ellipse(0, 80, 140, 70), '#E0304A', 11),
    at(words('洗头', 92, { colour: '#E0304A' }), 0, 80),
  ),
  1: pot,
  2: pomelo,
  3: rocks,
  shoe: prop('high-heeled-shoe', 88),
  4: stack(rope('M0,-150V-30'), prop('high-heeled-shoe', 88)),
  5: prop('globe-showing-asia-australia', 96),
  6: biscuits,
  7: note(['航海日志'], { width: 116, height: 84, size: 24, turn: 4 }),
  8: at(calendar('六'), 0, 0, { scale: 0.76 }),
  9: boot,
  10: lifeline,
  banner: poster(
    '#9C97D6',
    'plain',
    [sail, 226, 86, { scale: 0.62 }],
    [duck, 120, 118, { scale: 1.24 }],
    [water, 151, 136, { scale: 0.6 }],
  ),
});
