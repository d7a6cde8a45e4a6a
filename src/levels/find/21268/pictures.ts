/** The museum's cold store after closing time: a caveman has settled in against the next block of ice, and that one thaws as well. */
import {
  anchors,
  at,
  basin,
  C,
  cage,
  cel,
  DEPTH,
  ellipse,
  fill,
  frozen,
  INK,
  line,
  note,
  ownScene,
  path,
  person,
  pictures,
  polygon,
  poster,
  prop,
  puddle,
  remote,
  repaired,
  rigOf,
  rockingHorse,
  rod,
  roundRect,
  silhouette,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Hunters, bison and the rest of the mural share this pigment, so overlapping pieces melt into one
 * painted figure.
 */
const OCHRE = '#B0522E';
/**
 * Shared by the standing blocks, the cap and the pillow. In the cap it returns at half opacity, so
 * a darker tone here makes the helmet harder to read.
 */
const ICE = '#A9E6FB';

/**
 * Spread into the caveman, the husband and the poster; each adds pose and mood afterwards, so a
 * change here keeps them one and the same man.
 */
const MAN = {
  hair: 'wavy',
  hairColour: 'brown',
  skin: 'tan',
  outfit: 'vest',
  colour: '#B8763A',
  legs: '#8A5426',
  shoes: 'bare',
  wears: ['beard'],
} as const;
/**
 * The part of her that lasts: the second body state of the keeper replaces the police outfit with
 * a coat in the colour of the fur.
 */
const KEEPER = { sex: 'f', hair: 'bun', outfit: 'police', colour: '#8FA8D9', wears: ['glasses'] } as const;
/**
 * Reaches the pictures through `waiting`, from which both the silhouettes in the ice and the
 * thawed wife are drawn, so outline and woman match.
 */
const WIFE = {
  sex: 'f',
  hair: 'wavy',
  hairColour: 'red',
  skin: 'tan',
  outfit: 'vest',
  colour: '#E0A04E',
  legs: '#8A5A3C',
  shoes: 'bare',
} as const;

/**
 * The origin is the middle of the lower edge, and h grows upwards. At 150 by 150 the seams lie at
 * -99 and -49.5 and the uprights are centred on -62 and 62. `crates` moves it down by 150, so its
 * top meets the open box at 0.
 */
const crate = (w: number, h: number, colour = '#C98F55') =>
  cel(roundRect(-w / 2, -h, w, h, 4), colour, {
    inside: stack(
      line(path`M${-w / 2},${-h * 0.66}h${w}M${-w / 2},${-h * 0.33}h${w}`, '#A66F3C', 4),
      line(path`M${13 - w / 2},${-h}v${h}M${w / 2 - 13},${-h}v${h}`, '#E0AC70', 15),
    ),
  });

/** Ice that stands on the floor, cut by its upper edge. */
const block = (top: string, height: number) =>
  cel(top, ICE, {
    inside: stack(
      fill(polygon([-140, -height], [-96, -height], [-96, 0], [-140, 0]), '#D6F5FF', { opacity: 0.8 }),
      line(path`M70,${-height + 60}l34,-30M56,${-height + 110}l50,-44M-70,-40l40,-36`, '#FFFFFF', 8),
    ),
  });

/** She has been standing like this for ten thousand years. */
const waiting = {
  ...WIFE,
  shadow: false,
  armsDo: [{ to: [-92, 322] }, 'hips'],
  holds: [prop('bone', 140, { y: -44, turn: -42 })],
} as const;

/** Where her eyes are in the ice. */
const GLARE = [22 + 0.92 * anchors(waiting).eyes[0], -14 - 0.92 * anchors(waiting).eyes[1]] as const;

/**
 * The spine stands on x, with the hips at y - 6. For hunter(-12, 10) the head is centred at -40,
 * the arms meet the spine at -20 and the feet end at 28 and 34.
 */
const hunter = (x: number, y: number) =>
  stack(
    fill(ellipse(x, y - 50, 11), OCHRE),
    line(path`M${x},${y - 40}v34l-20,24M${x},${y - 6}l22,14l-6,16M${x - 26},${y - 46}l26,16l24,-14`, OCHRE, 8),
  );
/** Who hunts whom has been known for ten thousand years. */
const mural = stack(
  at(silhouette(prop('bison', 124, { line: 0 }), OCHRE), 16, -150),
  hunter(-12, 10),
  at(
    stack(
      hunter(82, 10),
      line('M106,-36l16,-34', OCHRE, 7),
      fill(ellipse(125, -74, 13, 9), OCHRE),
      fill(polygon([82, -36], [62, 6], [102, 6]), OCHRE),
    ),
    -34,
    0,
  ),
);

/**
 * One drawing serves as find 12 and as the keeper's own helmet part. The one inside the ice cap is
 * separate and smaller, 104 instead of 118.
 */
const HELMET = prop('rescue-workers-helmet', 118, { y: 6 });
/**
 * Drawn round the grip, because the caveman holds it at 0, 0. The strings spread by 1.3 on their
 * way down, so 26 ends at 33.8, and the middle one comes last to lie on top. Each collar follows
 * what it ties, to hide the joint.
 */
const mop = stack(
  rod('M0,-130V150', '#D9965A', 9),
  [-9, 9, -26, 26, 0].map((x) => rod(path`M0,146q${x},20 ${x * 1.3},52`, '#F7F1FF', 10, { line: 4 })),
  cel(roundRect(-17, 136, 34, 18, 6), C.blue, { line: 4 }),
  [-44, -4, 36].map((turn, i) => prop('feather', 84, { x: (i - 1) * 26, y: i === 1 ? -162 : -146, turn })),
  cel(roundRect(-13, -130, 26, 16, 5), C.red, { line: 4 }),
);
/**
 * The fringe comes first, so that the hem covers its upper ends. A thread leans outwards by 4
 * percent of its x, which is 2.4 at the edge.
 */
const carpet = stack(
  [-60, -40, -20, 0, 20, 40, 60].map((x) => line(path`M${x},92l${x * 0.04},18`, '#FFE08A', 7)),
  cel('M-56,-56Q0,-30 56,-56L74,92H-74z', C.red, {
    inside: stack(
      line('M-80,-8H80M-80,74H80', '#FFE08A', 7),
      fill(polygon([0, 4], [30, 33], [0, 62], [-30, 33]), '#FFE08A'),
      fill(polygon([0, 16], [17, 33], [0, 50], [-17, 33]), C.blue),
    ),
  }),
);
/**
 * The order makes the depth: a pale wash, the helmet, then half-transparent ice over it. With the
 * helmet last, it would sit on the cap instead of in it.
 */
const iceCap = cel('M-72,34C-84,-50 -44,-92 0,-92C44,-92 84,-50 72,34Q0,14 -72,34z', ICE, {
  inside: stack(
    fill('M-90,40V-100H90V40z', '#FFFFFF', { opacity: 0.2 }),
    prop('rescue-workers-helmet', 104, { y: -26 }),
    fill('M-90,40V-100H90V40z', ICE, { opacity: 0.5 }),
    line('M-50,-10Q-48,-56 -18,-70', '#FFFFFF', 9),
  ),
});
/**
 * Used for the coat on the hooks and for the one the keeper wears in the end; if they differed,
 * she would seem to have got another coat.
 */
const fur = '#8E5A7E';
/** Spread as one dries a hide, a stone on each sleeve. */
const coat = stack(
  [-1, 1].map((side) =>
    stack(
      cel(path`M${side * 30},-74L${side * 124},-46L${side * 114},-6L${side * 36},-22z`, fur),
      cel(path`M${side * 110},-52L${side * 134},-44L${side * 122},0L${side * 100},-8z`, '#F4E4EE'),
    ),
  ),
  cel('M-48,-78H48L46,10L64,96H-64L-46,10z', fur, { inside: line('M0,-60V100', '#6E3F60', 6) }),
  cel('M-66,84H66V106H-66z', '#F4E4EE'),
  cel('M-40,-84Q0,-100 40,-84L22,-48L0,-62L-22,-48z', '#F4E4EE'),
  [-24, 8, 40].map((y) => cel(ellipse(14, y, 6), C.yellow, { line: 3 })),
  [-122, 122].map((x) => cel(ellipse(x, -40, 20, 13), '#A9A3BE')),
);
/**
 * Both pupils sit 2 to the right and 1 below the centre of their whites, so the eyes look the same
 * way. The two ellipses are path text, joined into one fill.
 */
const vacuum = stack(
  rod('M20,20C60,-60 20,-80 -24,-58', '#5A4468', 11),
  cel('M-44,50V22Q-40,-14 4,-14Q46,-14 48,30V50z', C.red),
  cel(ellipse(-24, 50, 15), '#5A4468'),
  cel(ellipse(30, 50, 15), '#5A4468'),
  cel(ellipse(-12, 14, 8), '#FFFFFF', { line: 3 }),
  cel(ellipse(16, 14, 8), '#FFFFFF', { line: 3 }),
  fill(ellipse(-10, 15, 4) + ellipse(18, 15, 4), INK),
);
/**
 * The zeros guard against a row that is too short; these three all have both values, so the
 * defaults are not reached.
 */
const torch = stack(
  prop('flashlight', 84, { turn: 150 }),
  [
    [36, -30],
    [54, -4],
    [20, -50],
  ].map(([x = 0, y = 0]) => prop('sparkles', 22, { x, y, line: 2.5 })),
);
/** Of two fires one is real; the other one has a plug. */
const blaze = stack(
  rod('M-44,14L44,38M-44,38L44,14', '#8A5A3C', 12),
  cel(
    'M-34,22C-58,-14 -30,-34 -26,-62C-12,-54 -8,-44 -6,-34C0,-62 4,-80 -4,-100C28,-84 34,-50 32,-30C38,-36 40,-42 40,-48C58,-20 52,10 34,22z',
    '#FF9A3C',
    {
      inside: fill('M-18,26C-30,0 -8,-10 -2,-40C14,-20 28,0 18,26z', '#FFE27A'),
    },
  ),
  [-52, -18, 18, 52].map((x, i) => cel(ellipse(x, i % 3 ? 42 : 32, 17, 12), '#A9A3BE')),
);
/**
 * Takes the same blaze as the campfire, so flames and stones agree and cord, plug and switch give
 * this one away. They follow the blaze because they lie over it.
 */
const fire = stack(
  blaze,
  line('M-20,44Q10,66 40,52', INK, 8),
  prop('electric-plug', 44, { x: 56, y: 46, turn: 70, line: 3 }),
  cel(roundRect(-14, -2, 28, 20, 5), '#FFFFFF', { line: 3.5 }),
  at(words('开', 15), 0, 8),
);
/**
 * Drawn once for the tool that is dragged and for the rig that strikes, so both have the same
 * shape and size.
 */
const hammer = prop('hammer', 92);
/** Half of the crate's front, hinged on its left. */
const door = stack(
  cel(roundRect(-34, -52, 68, 104, 4), '#E0AC70', { inside: line('M-20,-52V52M20,-52V52', '#C08A50', 4) }),
  cel(ellipse(20, 4, 7), C.yellow, { line: 3 }),
);
/**
 * Keeps the edge at x = -34 in common with the closed door: that is the hinge. The free edge runs
 * from -62 to 62 instead of -52 to 52, as if it came nearer, and the width shrinks from 68 to 18.
 */
const openDoor = cel('M-34,-52L-52,-62V62L-34,52z', '#E0AC70');

/**
 * Painted from back to front, with wall and floor meeting at 560. Icicle tips cycle through 134,
 * 148 and 162. The hooks at 254 and 358 have their middle at 306, where the scene hangs the coat,
 * and the curtain hangs before the niche at 852, so moving either means moving the scene's spots
 * too.
 */
const store = ownScene(
  fill(path`M0,0H1000V560H0z`, '#B3BEE8'),
  line(
    'M0,190H1000M0,375H1000M120,0V190M380,0V190M640,0V190M250,190V375M510,190V375M770,190V375M380,375V560M640,375V560',
    '#A3AFDE',
    5,
  ),
  fill(path`M0,560H1000V780H0z`, '#6F7FBC'),
  line('M0,560H1000', '#DCE6FF', 14),
  // The lamp of the cold store hangs over the next one to thaw.
  fill('M640,100H712L900,640Q676,700 452,640z', '#F4FBFF', { opacity: 0.5 }),
  line('M0,650H1000M300,560L180,780M700,560L820,780M500,560V780', '#6373B0', 5),
  rod('M0,92H1000', '#8FA3D6', 22),
  [60, 180, 306, 470, 610, 880].map((x, i) =>
    cel(polygon([x - 12, 102], [x + 12, 102], [x, 134 + (i % 3) * 14]), '#E6F9FF', { line: 4 }),
  ),
  // Two hooks over the beam, for whatever has to dry.
  [254, 358].map((x) => rod(path`M${x},80V136q0,12 12,10`, '#E9EEF8', 7, { line: 4 })),
  // Where they keep what they have no room for.
  cel(roundRect(852, 210, 148, 356, 8), '#4E4470'),
);
/**
 * Strips are 34 wide but stand 32 apart, so neighbours overlap by 2 and leave no slit to peep
 * through. The rail is drawn last to cover their upper ends.
 */
const curtain = stack(
  Array.from({ length: 5 }, (_, i) =>
    cel(roundRect(i * 32 - 80, -170, 34, 340 - (i % 2) * 12, 6), '#BFE9D9', { line: 4 }),
  ),
  cel(roundRect(-88, -184, 176, 24, 6), '#7A86B8'),
);

/**
 * The scene asks for pictures by these keys, and the numbers are the finds. Ice, eyes and fury
 * count from the same point on the floor, with GLARE placing the last two on her face, so they
 * have to stand on one spot. An arm of the caveman lists its state with the find first, then the
 * empty hand.
 */
export default pictures('f21268', {
  bg: store,
  crates: stack(
    at(crate(150, 150), 0, 150),
    cel(roundRect(-76, -128, 152, 128, 4), '#C98F55', { inside: fill(roundRect(-66, -116, 132, 104, 3), '#3A2B4A') }),
  ),
  caveman: repaired(
    '原始人',
    { ...MAN, pose: 'sit', shadow: false },
    {
      head: [{ mood: 'smug', look: 1 }, 'happy'],
      leftArm: [{ to: [-112, 190], holds: at(mop, 0, 0) }, { to: [-60, 130] }],
      rightArm: [{ to: 'mouth', holds: at(remote(92), 0, -20, { turn: -64 }) }, { to: [60, 130] }],
    },
    {
      carpet: [{ depth: DEPTH.trunk + 12, on: 'whole' }, at(carpet, 0, -190)],
      cap: ['hair', at(iceCap, 0, 30)],
    },
  ),
  keeper: repaired(
    '保管员',
    {
      ...KEEPER,
      shadow: false,
      armsDo: [{ to: [-66, 196] }, { to: [66, 196] }],
      mood: 'shock',
      look: 1,
    },
    { body: [{}, { outfit: 'coat', colour: fur }] },
    { helmet: ['hair', false, HELMET] },
  ),
  ice: stack(
    block('M-138,0L-146,-380L-116,-432L104,-440L144,-390L136,0z', 440),
    at(silhouette(person(waiting), '#62AED0'), 22, -14, { scale: 0.92 }),
    line('M-118,-60V-350L-100,-396', '#FFFFFF', 9),
  ),
  eyes: stack(
    [-23, 23].map((x) =>
      at(
        stack(cel(ellipse(0, 0, 15, 17), '#FFFFFF', { line: 4 }), fill(ellipse(-6, 1, 7), INK)),
        GLARE[0] + x,
        GLARE[1],
      ),
    ),
  ),
  fury: stack(
    line(path`M${GLARE[0] - 44},${GLARE[1] - 30}l34,14M${GLARE[0] + 44},${GLARE[1] - 30}l-34,14`, INK, 9),
    prop('anger-symbol', 54, { x: GLARE[0] + 62, y: GLARE[1] - 74 }),
  ),
  wife: repaired('原始人的妻子', { ...waiting, mood: 'angry', look: -1 }, {}),
  thawed: stack(
    puddle(330),
    block('M-136,0L-144,-176Q-100,-150 -60,-172T30,-166T132,-180L136,0z', 176),
    [-104, 20, 96].map((x) => prop('droplet', 26, { x, y: -118 })),
  ),
  dinner: frozen(stack(at(basin(150), 0, 30), prop('fish', 100, { y: -14, turn: -20 }))),
  husband: repaired(
    '丈夫',
    {
      ...MAN,
      pose: 'squat',
      mood: 'scared',
      look: 1,
      armsDo: [{ to: [40, 130] }, { to: [104, 172] }],
      holds: [undefined, prop('umbrella', 216, { x: 6, y: -88, turn: 0 })],
    },
    {},
  ),
  rock: prop('rock', 190),
  campfire: stack(blaze, prop('fish', 50, { x: 2, y: -92, turn: 80, line: 3 })),
  bone: prop('bone', 74, { turn: 20 }),
  axe: stack(
    rod('M-26,64L16,-40', '#B07840', 11),
    prop('rock', 70, { x: 18, y: -50, turn: 60 }),
    line('M-4,10L-14,24', INK, 4),
    cel(roundRect(-44, 20, 62, 34, 4), '#FFFFFF', { line: 4 }),
    at(words('石锤', 24), -13, 37),
  ),
  curtain,
  door,
  openDoor,
  hammer: rigOf(hammer, { animation: 'strike' }),
  hammerTool: hammer,
  cover: cel('M-84,84C-90,-20 -70,-76 0,-80C70,-76 90,-20 84,84Q42,66 0,84Q-42,66 -84,84z', '#9B78F0', {
    inside: line('M-36,-56Q-46,10 -42,70M36,-56Q46,10 42,70', '#7A58D0', 6),
  }),
  1: rockingHorse(),
  2: stack(
    prop('closed-umbrella', 190, { turn: 225 }),
    at(note([], { width: 74, height: 44, turn: -8 }), 0, -84),
    at(words('门票', 24, { colour: C.red }), 0, -84, { turn: -8 }),
  ),
  3: stack(cage(150), at(vacuum, 0, 6)),
  4: stack(
    cel(roundRect(-58, -22, 116, 44, 10), ICE, { inside: line('M-40,-6h30', '#FFFFFF', 7) }),
    at(words('枕', 26, { colour: '#5A8CB8' }), 20, 0),
  ),
  5: fire,
  6: remote(92),
  7: coat,
  8: carpet,
  9: mural,
  10: mop,
  11: torch,
  12: HELMET,
  banner: poster(
    '#5B86D6',
    'rays',
    [
      stack(
        block('M-138,0L-146,-400L-116,-462L104,-470L144,-410L136,0z', 440),
        at(silhouette(person(waiting), '#62AED0'), 14, 20),
      ),
      224,
      286,
      { scale: 0.58 },
    ],
    [
      stack(
        person({
          ...MAN,
          mood: 'smug',
          shadow: false,
          armsDo: ['stand', { to: 'mouth' }],
          holds: [undefined, at(remote(92), 0, -20, { turn: -64 })],
        }),
        at(iceCap, 0, -344),
      ),
      98,
      296,
      { scale: 0.64 },
    ],
  ),
});
