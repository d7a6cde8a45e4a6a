/** A bare hill after the rain, three muddy children, and what they have watered since breakfast. */
import {
  at,
  bust,
  C,
  card,
  cel,
  ellipse,
  fill,
  guest,
  line,
  note,
  ownScreen,
  path,
  pictures,
  place,
  prop,
  puddle,
  repaired,
  rod,
  roundRect,
  scene,
  stack,
} from '../../../../kit/index.ts';

const MUD = '#9A6A42';
/**
 * Four specks joined into one path and filled at once. They spread from -38 to 37 across the face,
 * and they are the first look of the mud in lolly, with nothing as the second.
 */
const spots = fill(ellipse(-30, -4, 8, 6) + ellipse(-20, 12, 5) + ellipse(28, 8, 9, 7) + ellipse(6, -22, 6, 4), MUD);
/**
 * The origin is where the string is tied, and the note hangs to the right of it. That lets the
 * last screen tie it to the handle by placing it at a point there, at twice the size.
 */
const tag = stack(
  line('M-8,-6Q10,-8 30,4', '#7A5A34', 4),
  at(note(['柳树苗', '怕渴'], { width: 78, height: 52, turn: 10 }), 54, 20),
);
/** On the tip of its blade; 300 high. */
const spade = stack(
  rod('M0,-100V-250', '#C98A4E', 15),
  cel('M-7,-250Q-40,-262 -40,-300Q-40,-312 -28,-312H28Q40,-312 40,-300Q40,-262 7,-250z', '#E0453A', {
    inside: cel('M-20,-294H20Q16,-274 0,-270Q-16,-274 -20,-294z', '#BFE6F7', { line: 4 }),
  }),
  cel('M-50,-112Q-30,-122 -12,-118V-140H12V-118Q30,-122 50,-112V-50Q42,-14 0,6Q-42,-14 -50,-50z', '#AEB6CC', {
    inside: line('M0,-118V-40', '#7F88A6', 7),
  }),
);
/** Leaves on its handle, and they have come by themselves. */
const leaf = cel('M0,0Q16,-34 62,-30Q50,8 0,0z', '#8CC85A', {
  line: 2.6,
  inside: line('M4,-2Q26,-18 50,-26', '#5E9A3C', 2.4),
});
/**
 * A leaf grows to the right from its origin, so the one at x -6 is flipped to grow to the left.
 * The last two sit at the end of the handle with turns of their own. The defaults in the map do
 * not come into play, as each row has three numbers.
 */
const sprouts = stack(
  spade,
  [
    [6, -150, 0],
    [6, -196, 0],
    [-6, -236, 1],
    [6, -238, 0],
  ].map(([x = 0, y = 0, flip]) => at(leaf, x, y, { flip: !!flip })),
  at(leaf, -24, -308, { turn: -50, scale: 0.8 }),
  at(leaf, 14, -310, { turn: -30, scale: 0.9 }),
);
/**
 * The pebbles take x from one list and y from the other by index. Both have seven entries; an x
 * added without its y would fall back to 0. They are drawn inside the heap, while the three tufts
 * of grass come after it and may stand out over its edge.
 */
const mound = stack(
  cel('M-190,60Q-150,-30 -104,-74Q-60,-128 -10,-126Q50,-130 96,-76Q150,-30 196,60z', '#BC8A5C', {
    inside: fill(
      [-120, -70, -30, 30, 74, 110, -6]
        .map((x, i) => ellipse(x, [10, -30, 20, -46, 6, -10, -84][i] ?? 0, 13, 9))
        .join(''),
      '#96683F',
    ),
  }),
  [
    [-128, -40],
    [104, -60],
    [-54, -104],
  ].map(([x = 0, y = 0]) => line(path`M${x},${y}l-9,-22M${x},${y}l2,-28M${x},${y}l13,-20`, '#5CA84A', 6)),
);
/**
 * Used for this hill, for the one on the last screen and for the banner, so the ground keeps its
 * colour from picture to picture.
 */
const SOIL = '#D9B07A';
/** Bald as a head: it even has wrinkles. */
const hill = stack(
  cel(ellipse(0, 720, 570, 700), SOIL, { shift: [0, 16], shade: '#C59660' }),
  line('M-150,120Q0,84 170,124M-190,176Q0,134 200,184', '#BF9059', 8),
  line('M-300,170Q-270,124 -226,96', '#F2D6A8', 16),
);
const WATER = '#7CC4EE';
const PLAIT = '#4A3550';
/** Strands of a plait along a way. */
const strands = (places: readonly (readonly [number, number])[]) =>
  stack(
    places.map(([x, y], i) => at(cel(ellipse(0, 0, 17, 13), PLAIT, { line: 4 }), x, y, { turn: i % 2 ? 16 : -16 })),
  );
/**
 * Ten strands, 22 apart, run from -99 to 99. Each is 34 wide, so neighbours overlap and no gap
 * opens. The sine makes the plait sag while i * 9 lifts its far end: it starts at height 40,
 * passes about 33 at the fifth strand and ends at -41.
 */
const plait = strands(
  Array.from({ length: 10 }, (_, i) => [i * 22 - 99, Math.sin((i / 9) * Math.PI) * 30 + 40 - i * 9] as const),
);
/**
 * Three rows of four strands, 22 apart and each strand 26 high, so the rows overlap a little. The
 * 0.2 tilts every row: its left end lies about 5 higher than its middle and its right end 5 lower.
 */
const coil = stack([-22, 0, 22].map((y) => strands([-26, -9, 9, 26].map((x) => [x, y + x * 0.2] as const))));

/** The one that was to be planted, roots and all. */
const sapling = stack(
  line('M0,60Q-20,80 -34,118M0,60Q2,90 -4,126M0,60Q18,80 34,112M-14,88l-22,2M16,84l20,0', '#7A5A34', 7),
  rod('M0,70Q-10,-40 6,-170', '#A3784A', 13),
  [-160, -120, -84, -46, -8].map((y, i) =>
    cel(
      path`M0,${y}q${i % 2 ? 34 : -34},-34 ${i % 2 ? 78 : -78},-4q${i % 2 ? -30 : 30},34 ${i % 2 ? -78 : 78},4z`,
      '#8CC85A',
    ),
  ),
  cel('M4,-160q-30,-40 4,-84q32,44 -4,84z', '#A6DC6C'),
);
/** Lying about, it is as long as her leg. */
const twig = at(sapling, 0, 14, { scale: 0.5 });
/**
 * A wide dark stroke with a narrower one of water over it leaves a rim of 4.5 on either side, and
 * a thin light one makes it shine. The bucket comes last and hides where the stream begins.
 */
const poured = stack(
  line('M-34,-6Q-70,-14 -76,150', '#3D2436', 32),
  line('M-34,-6Q-70,-14 -76,152', WATER, 23),
  line('M-44,-6Q-66,-10 -72,120', '#CDEBFA', 6),
  prop('bucket', 96, { turn: -84 }),
);
/**
 * What the three children have in common; the three sets of options below spread it first and add
 * their own.
 */
const kid = { age: 'child', boots: '#5C8F4E' } as const;
/**
 * The same options draw her on the hill, up on the spade and on the banner, where pose and mood
 * alone differ.
 */
const GIRL = { ...kid, sex: 'f', hair: 'twin', outfit: 'dungarees', colour: '#FFCB3D' } as const;
/**
 * Leaves out the mud, the lollipop and the twig: those belong to the lolly picture, where they can
 * come and go.
 */
const LOLLY = { ...kid, sex: 'f', hair: 'bob', hairColour: 'brown', outfit: 'kid', colour: '#FF86AE' } as const;
/**
 * Keeps the glasses here, so he has them on in both of his pictures.
 */
const BOY = { ...kid, hair: 'fringe', outfit: 'school', wears: ['glasses'] } as const;
/**
 * Serves as the backdrop at the start and again on the last screen. Tree, sapling and fence are
 * left out, so the spade is the one thing that looks like a tree.
 */
const HILL = place('hill', { size: 'full', without: ['tree', 'sapling', 'fence'], things: 'none' });
/** Torn open, and a rag of it hangs down. */
const hole = (y: number) =>
  at(
    stack(
      cel('M-15,-6L-7,-5L-4,-14L3,-6L13,-10L9,0L15,7L-12,8L-8,1z', '#FBCBA6', { line: 3 }),
      cel('M-12,7L14,6L9,15L3,12L0,22L-6,12L-10,15z', '#FFFFFF', { line: 3 }),
    ),
    0,
    y,
  );
/**
 * On the sleeve it gets the height of the hole, -60, and so covers it. Once the arm is raised in
 * the cheer, the same plaster is placed at 56 instead.
 */
const patch = (y: number, turn: number) => prop('adhesive-bandage', 38, { y, turn, line: 3.5 });

/**
 * The entries of a repaired figure name a spot and then two looks, where false stands for nothing:
 * the lollipop is there first and then gone, the twig the other way round. The boy's left arm goes
 * through three states, torn, patched and cheering. On the last screen the order buries the spade:
 * its tip lies at about 1251, while the ellipse of soil, drawn after it, starts at 1170 and covers
 * everything below. The tag at 880 falls on the handle, which is enlarged 1.78 times from 1240
 * upwards.
 */
export default pictures('f21831', {
  bg: scene(HILL),
  tag,
  braid: repaired(
    '小辫子',
    { ...GIRL, mood: 'happy', look: 1, pose: 'hips', tilt: 9 },
    {},
    { leaf: ['hair', prop('maple-leaf', 62, { turn: 20, y: 22 }), false] },
  ),
  lolly: repaired(
    '棒棒糖',
    { ...LOLLY, mood: 'happy', armsDo: [undefined, { to: [36, 104] }] },
    {},
    {
      mud: ['face', spots, false],
      cheeks: [
        'mouth',
        stack(
          [-38, 38].map((x) => cel(ellipse(x, -6, 21, 19), '#FBCBA6', { line: 3.5 })),
          [-38, 38].map((x) => fill(ellipse(x, -2, 11, 7), '#FF9A9A', { opacity: 0.7 })),
        ),
        false,
      ],
      lollipop: ['mouth', prop('lollipop', 76, { turn: 16, x: 8, y: 26 }), false],
      twig: ['leftHand', false, at(twig, -6, -20, { turn: -14 })],
    },
  ),
  glasses: repaired(
    '眼镜',
    { ...BOY, mood: 'smug', look: -1 },
    {
      head: [{ mood: 'shock', turns: 'left' }],
      leftArm: [{ holds: hole(-60) }, { holds: patch(-60, 70) }, { pose: 'cheer', holds: patch(56, 80) }],
    },
    { bucket: ['rightHand', false, prop('bucket', 92, { y: 40 })] },
  ),
  twig,

  spade,
  mound,
  hill,
  plait,
  coil,
  boot: stack(fill(ellipse(4, 52, 70, 16), '#B98D58'), prop('hiking-boot', 118)),
  /** It has grown since breakfast. */
  grown: ownScreen(
    at(scene(HILL), 500, 875),
    at(sprouts, 478, 1240, { scale: 1.78 }),
    at(tag, 480, 880, { scale: 2 }),
    cel(ellipse(500, 1890, 700, 720), SOIL, { line: 7, shift: [0, 16], shade: '#C59660' }),
    at(puddle(250), 560, 1240),
  ),
  /** The one that was to be planted. */
  finds: guest('棒棒糖', {
    ...LOLLY,
    mood: 'shock',
    look: 1,
    armsDo: ['hips', { to: [72, 214] }],
    holds: [undefined, at(sapling, 4, -22, { scale: 0.64, turn: 4 })],
  }),
  pours: guest('眼镜', {
    ...BOY,
    mood: 'happy',
    look: -1,
    armsDo: [{ to: [-64, 176] }, { to: [-30, 130] }],
    holds: [at(poured, -10, 0), undefined],
  }),
  /** Whoever has a tree climbs it. */
  climbs: guest('小辫子', { ...GIRL, pose: 'sit', mood: 'laugh', shadow: false, armsDo: ['cheer', 'hips'] }),
  bag: stack(fill(ellipse(4, 60, 74, 16), '#B98D58'), prop('backpack', 128)),
  towel: stack(cel(roundRect(-42, -24, 84, 48, 10), '#FFFFFF', { inside: line('M-30,-22v44M30,-22v44', C.blue, 7) })),
  drops: stack(
    [-26, 2, 28].map((x, i) => cel(path`M${x},${i % 2 ? 2 : -6}q-9,14 0,20q9,-6 0,-20z`, '#6CC8EE', { line: 3 })),
  ),
  bucket: stack(fill(ellipse(6, 50, 64, 15), '#B98D58'), prop('bucket', 108)),
  plaster: prop('adhesive-bandage', 66, { turn: -34 }),
  banner: card.plain(
    card.ground('plain', '#9ED8F5'),
    [fill(ellipse(151, 320, 260, 180), SOIL), 0, 0],
    [spade, 151, 160, { scale: 0.46 }],
    [mound, 151, 150, { scale: 0.56 }],
    [poured, 248, 44, { scale: 0.8 }],
    [bust({ ...GIRL, mood: 'happy', look: 1 }, 60), 46, 190, { scale: 0.5 }],
    [bust({ ...LOLLY, mood: 'shock', look: -1 }, 60), 262, 190, { scale: 0.5 }],
  ),
});
