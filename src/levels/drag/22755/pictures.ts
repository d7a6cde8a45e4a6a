/** A school stage before the curtain: fifteen small actors, and their marks on the floor. */
import {
  at,
  C,
  card,
  cat,
  cel,
  centred,
  clothBanner,
  crowd,
  type Drawing,
  ellipse,
  fill,
  gong,
  insideThing,
  line,
  live,
  microphone,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  polygon,
  prop,
  put,
  rockingHorse,
  rod,
  roundRect,
  scene,
  small,
  stack,
  WOOD,
  words,
} from '../../../../kit/index.ts';

/**
 * Taken in turn by `i % 3`: kid 0 is black, kid 1 brown, kid 2 chestnut, kid 3 black again.
 * Reordering the list recolours the whole cast.
 */
const HAIRS_ = ['black', 'brown', 'chestnut'];
/**
 * `kid` reads this by the piece's id minus one, so 1 takes entry 0 and 12 takes entry 11. An index
 * without an entry spreads as nothing and raises no error.
 */
const kids = crowd(15, 3, { age: 'child' });
/**
 * The order of the spreads decides who wins: the crowd's look first, then the fixed values, then
 * `more`. For kid 1 the defaults give a brown bob, and `hair: 'long'` replaces the bob but keeps
 * the brown. The empty `wears` drops what the crowd may have put on, so that a role shows its own
 * costume only.
 */
const kid = (i: number, more: PersonOptions, scale = 0.42) =>
  centred(
    small(
      person({
        ...kids[i],
        age: 'child',
        hair: i % 2 ? 'bob' : 'short',
        hairColour: HAIRS_[i % 3],
        wears: [],
        shadow: false,
        ...more,
      }),
      scale,
    ),
  );
/**
 * Whatever is passed in gets halved together with the child, so draw it at twice the wanted size:
 * the moon of 190 ends as 95. `height` is handed on as it is; the tail alone sets it, to 0.34.
 */
const inside = (thing: Drawing, look: PersonOptions, height?: number) =>
  centred(small(insideThing(thing, { age: 'child', ...look }, height), 0.5));
/** Cardboard, and painted by the father of the third one. */
const BOULDER = 'M-96,84Q-116,30 -78,-28Q-58,-92 -8,-104Q48,-108 68,-50Q112,-4 104,52Q104,90 70,96H-70Q-90,98 -96,84z';
/**
 * The outline is about 210 units across, hence the division: 200 gives a scale of 0.95, and 262
 * gives 1.25. `BOULDER` also shapes the real rock, so a change to the path alters both, and they
 * must look alike for the mix-up to work.
 */
const boulder = (size = 200) =>
  at(
    cel(BOULDER, '#A9A6BC', {
      inside: stack(
        fill('M-8,-110Q-30,-50 -60,-20L-120,40V-110z', '#C6C3D6'),
        fill('M68,-50Q40,10 60,100H120V-60z', '#8B87A4'),
        line('M-70,52l22,14l10,26M24,-84l14,22l-8,18M78,20l-18,14', '#6F6A8C', 6),
      ),
    }),
    0,
    0,
    { scale: size / 210 },
  );
/** It has lain about for longer than the school stands. */
const realRock = at(
  cel(BOULDER, '#8C8478', {
    inside: stack(
      fill('M-8,-110Q-30,-50 -60,-20L-120,40V-110z', '#A89F90'),
      fill(
        'M-80,-20Q-50,-110 10,-110Q60,-100 70,-50Q40,-74 22,-52Q4,-76 -18,-48Q-40,-64 -52,-30Q-66,-40 -80,-20z',
        '#6FA84A',
      ),
      line('M-60,50l26,12l8,24M50,0l-16,22l14,20', '#5F584E', 6),
    ),
  }),
  0,
  0,
  { scale: 0.56 },
);
/**
 * `look` comes after the mood and may replace it. The three stones differ in sex or hair only,
 * which suits pieces that count as equal in the scene.
 */
const stone = (look: PersonOptions) => inside(boulder(200), { mood: 'shy', ...look });
/** One dragon in three parts: all have its skin and its spikes. */
const SKIN = '#4FBFA0';
const SPIKE = '#FF9A3D';
/**
 * One triangle, 40 wide and 40 high, with its tip at y -30, is turned first and then moved to its
 * spot. Negative turns lean to the left and positive ones to the right, so -44 and 44 make a
 * mirrored pair.
 */
const spikes = (...places: readonly (readonly [x: number, y: number, turn: number])[]) =>
  places.map(([x, y, turn]) => at(cel(polygon([-20, 10], [0, -30], [20, 10]), SPIKE), x, y, { turn }));
/**
 * The spikes come first so that the body hides their feet. At x 24 the rim lies near y -81, while
 * the foot of that spike reaches down to -74. Move the ellipse and the spikes have to follow.
 */
const belly = stack(
  spikes([-66, -62, -44], [-24, -84, -14], [24, -84, 14], [66, -62, 44]),
  cel(ellipse(0, 0, 96, 84), SKIN, { inside: fill(ellipse(0, 74, 70, 50), '#FFE9A8') }),
);
/**
 * Here too the spikes lie beneath the skin. Their turns run from -76 to 84 because they fan out
 * around the curled tip.
 */
const tail = stack(
  spikes([26, -104, -76], [40, -142, -30], [82, -138, 24], [96, -84, 84]),
  cel('M-66,74Q-88,-24 -20,-50Q40,-76 30,-124Q34,-150 70,-146Q110,-120 96,-60Q76,-10 70,74z', SKIN, {
    inside: stack(fill('M-90,90V54Q0,30 90,54V90z', '#FFE9A8'), line('M34,-112L92,-96M26,-76L92,-56', '#2F9474', 7)),
  }),
);
/** The end of a curtain's rope. */
const tassel = stack(
  cel('M-22,62L-14,4H14L22,62z', '#E8B44A', { inside: line('M-9,16L-12,60M0,16V60M9,16L12,60', '#B9822C', 4) }),
  cel(ellipse(0, -6, 19, 15), '#FFCB5C'),
);
/**
 * The keys are piece ids: the export makes a picture from each, and the scene and the level's
 * rules use the same numbers. For those built with `kid`, the index is the id minus one and has to
 * be kept in step by hand. The water of 7 is stacked after the child so that it covers the legs.
 */
const actors: Record<number, Drawing> = {
  1: kid(0, { as: 'king', sex: 'm', hair: 'short', mood: 'smug' }),
  2: kid(1, { sex: 'f', hair: 'long', outfit: 'gown', colour: '#FFFFFF', wears: ['crown'], mood: 'doubt' }),
  3: kid(2, { inside: 'dinosaur', mood: 'shock' }),
  4: inside(belly, { mood: 'happy' }),
  5: inside(tail, { mood: 'dizzy' }, 0.34),
  6: inside(prop('full-moon', 190), { mood: 'shy', sex: 'f' }),
  7: stack(
    kid(6, { sex: 'f', hair: 'twin', outfit: 'dress', colour: '#5FB8E8', pose: 'floor', mood: 'laugh' }, 0.46),
    cel('M-74,24Q-50,8 -26,24T22,24T74,24V52H-74z', '#7CCBFF', {
      inside: line('M-70,38q12,-10 24,0t24,0t24,0t24,0t24,0', '#FFFFFF', 5),
    }),
  ),
  8: kid(7, {
    sex: 'm',
    hair: 'short',
    outfit: 'school',
    mood: 'calm',
    hugs: stack(rod('M0,-150V-20', '#E8B44A', 14), tassel),
    pose: 'hug',
  }),
  9: kid(8, { outfit: 'winter', mood: 'happy', pose: 'cheer', wears: [['bobble', '#7CCBFF']] }),
  10: kid(9, {
    sex: 'f',
    hair: 'bun',
    outfit: 'shirt',
    wears: ['glasses'],
    mood: 'talk',
    hugs: prop('scroll', 90),
    pose: 'hug',
  }),
  11: kid(10, { outfit: 'tang', mood: 'laugh', hugs: gong(150), pose: 'hug' }),
  12: kid(11, {
    sex: 'f',
    outfit: 'hanfu',
    colour: '#B9E8D8',
    mood: 'wink',
    holds: [undefined, prop('folding-hand-fan', 150)],
    pose: 'wave',
  }),
  29: stone({ sex: 'f' }),
  30: stone({ hair: 'crew' }),
  31: stone({ hair: 'spiky' }),
};
/**
 * `y` is a height above the middle of the picture, given as a positive number and negated here.
 * The plank for 228 has its top at y -228 and is 17 thick. The scene counts upwards from the same
 * middle, so piece 9 at 290 has its centre 62 above this plank; move a deck and its pieces must
 * move too.
 */
const deck = (from: number, to: number, y: number) => cel(roundRect(from, -y, to - from, 17, 4), WOOD.table);
/**
 * Both ends are heights as well, so a negative one lies below the middle: 460 to -85 runs from y
 * -460 down to y 85.
 */
const post = (x: number, from: number, to: number) => rod(path`M${x},${-from}V${-to}`, WOOD.rail, 11);
/**
 * The wall always stands on y -40, and `top` is its height above the middle. For 196 and 76 the
 * wall goes up to y -196, the roof juts out 14 on both sides and peaks near y -268. The window
 * ends 64 below the top, so `top` needs at least 104 to keep it on the wall.
 */
const tower = (x: number, top: number, width: number, roof: string): Drawing =>
  stack(
    cel(path`M${x - width / 2},-40V${-top}h${width}V-40z`, '#FFD9A8', { shade: '#EDB983' }),
    cel(polygon([x - width / 2 - 14, -top], [x, -top - width * 0.95], [x + width / 2 + 14, -top]), roof),
    cel(roundRect(x - 13, -top + 26, 26, 38, 13), '#5A4A8A', { line: 4 }),
  );
/** Painted by everybody's parents. */
const scenery = stack(
  cel(roundRect(-290, -470, 566, 560, 4), '#8FD6F2', {
    inside: stack(
      fill(ellipse(-70, -330, 60, 22) + ellipse(-30, -346, 44, 24), '#FFFFFF'),
      fill('M-300,-90Q-180,-210 -40,-110T290,-150V90H-300z', '#A9DB8A'),
      fill('M-300,10Q-120,-90 60,-20T290,-40V90H-300z', '#84C777'),
    ),
  }),
  tower(-214, 196, 76, C.red),
  tower(74, 238, 84, C.purple),
  cel('M-180,-40V-140h26v18h30v-18h30v18h30v-18h30v18h30v-18h26V-40z', '#FFE4BD', { shade: '#EDC79A' }),
  cel('M-96,-40V-84a36,36 0 0 1 72,0V-40z', '#8A5A3C'),
  post(-366, 460, -85),
  post(-290, 228, -85),
  post(-140, 460, 228),
  post(276, 192, -85),
  post(366, 460, -85),
  deck(-376, -130, 228),
  deck(-376, -282, 66),
  deck(266, 376, 190),
  deck(266, 376, 54),
  rod('M140,-460V-300M188,-460V-300', '#E8D5B5', 5),
  cel(roundRect(-246, 30, 548, 58, 6), '#8A5AC0', { inside: line('M-250,58H310', '#744AA8', 6) }),
);

/** A bit of paper snow. */
const shred = () => cel(polygon([-11, 7], [0, -9], [11, 7]), '#FFFFFF', { line: 3 });
/** What a role leaves where it stands. */
const chalk = (text: string) =>
  stack(
    line(ellipse(0, 26, 46, 15), '#FFFFFF', 5, { dash: '12 10' }),
    at(words(text, 26, { colour: '#FFFFFF' }), 0, 26),
  );
/**
 * Keyed by the same ids as `actors`, and drawn around the same middle, since the actor comes to
 * lie on it. The three stones leave identical marks, so nothing on the floor tells one from
 * another.
 */
const LEFT_BEHIND: Readonly<Record<number, Drawing>> = {
  1: at(rockingHorse(), 0, 44, { scale: 0.5 }),
  2: stack(cel(roundRect(-50, 14, 100, 32, 14), C.red), prop('crown', 60, { y: -18 })),
  3: stack(fill(ellipse(0, 18, 46, 26), '#4A3342', { opacity: 0.7 }), prop('fire', 50, { y: -10 })),
  4: stack(
    [0, 1, 2].map((i) => cel(ellipse(0, 34 - i * 13, 40 - i * 5, 10), '#FFFFFF', { line: 4 })),
    prop('meat-on-bone', 48, { y: -18 }),
  ),
  5: stack(at(prop('amphora', 74, { turn: 84 }), 0, 16), prop('dizzy', 34, { x: 30, y: -22 })),
  6: stack(rod('M-24,-66V20M24,-66V20', '#E8D5B5', 5), cel(roundRect(-40, 16, 80, 15, 4), WOOD.table)),
  7: stack(cel(ellipse(0, 20, 70, 18), '#7CCBFF', { line: 4 }), prop('fish', 44, { y: 8 })),
  8: stack(
    cel('M-44,-96H30Q26,-40 -6,-14Q14,20 10,58H-44z', C.red, {
      inside: line('M-26,-96Q-24,-40 -22,-14T-24,58M4,-96Q2,-44 -14,-14T-6,58', '#A8283C', 6),
    }),
    rod('M-44,-14H2Q26,-10 26,10', '#E8B44A', 8),
    at(tassel, 26, 16, { scale: 0.72 }),
  ),
  9: stack(
    [-46, -22, 6, 34, 50].map((x, i) => at(shred(), x, 40 - (i % 2) * 7, { turn: i * 70 })),
    // Folded, and cut as children cut snow.
    cel('M-34,-34H30V-22L18,-14L30,-6V8L20,14L30,22V30H10L2,20L-6,30H-34L-26,14L-34,6V-8L-24,-16z', '#FFFFFF', {
      line: 4,
      inside: stack(line('M-2,-34V30', '#C9D3E2', 3), fill(polygon([-16, -10], [-8, 0], [-16, 10]), '#8FD6F2')),
    }),
    prop('scissors', 50, { x: 34, y: -22 }),
  ),
  10: at(microphone(), 0, 46, { scale: 0.42 }),
  11: stack(
    rod('M-24,-78V-44M24,-78V-44', '#E8D5B5', 5),
    // A sheet that has been shaken and beaten.
    cel('M-40,-48Q-20,-56 0,-48T40,-48Q48,-24 40,0T40,46Q20,56 0,46T-40,46Q-48,22 -40,0T-40,-48z', '#C9D3E2', {
      inside: line('M-20,-50Q-28,-24 -20,0T-20,50M20,-50Q12,-24 20,0T20,50', '#A3AFCB', 6),
    }),
    prop('cloud-with-lightning', 64, { line: 3 }),
  ),
  12: stack([-30, 0, 28].map((x, i) => prop('fallen-leaf', 44, { x, y: 22 - (i % 2) * 26, turn: i * 50 }))),
  29: chalk('石'),
  30: chalk('石'),
  31: chalk('石'),
};

/** Two steps at the side of the stage, for all who wait. */
const waiting = stack(
  cel(roundRect(-520, 20, 1040, 36, 5), '#C98F62'),
  cel(roundRect(-520, 52, 1040, 120, 2), '#8E5A4A'),
  cel(roundRect(-520, 158, 1040, 44, 5), '#C98F62'),
  cel(roundRect(-520, 198, 1040, 80, 2), '#8E5A4A'),
);

/** Long after the end. */
const empty = ownScreen(
  fill(path`M0,0H1000V1750H0z`, '#2B2556'),
  // Two of the others have not gone home either.
  at(small(person({ age: 'child', as: 'king', hair: 'short', mood: 'smug', shadow: false }), 0.72), 876, 716, {
    turn: -22,
  }),
  at(small(person({ age: 'child', inside: 'dinosaur', mood: 'shock', shadow: false }), 0.72), 876, 840, { turn: -20 }),
  fill(path`M0,0H170V1000H0zM830,0H1000V1000H830z`, '#6B2C52'),
  line('M40,0V1000M90,0V1000M140,0V1000M860,0V1000M910,0V1000M960,0V1000', '#56234A', 12),
  fill(polygon([430, 0], [570, 0], [830, 1180], [170, 1180]), '#FFF0A8', { opacity: 0.2 }),
  fill(path`M0,1000H1000V1750H0z`, '#7A5648'),
  line('M0,1000H1000', '#4A3448', 14),
  line('M0,1090H1000M0,1200H1000M0,1310H1000M250,1000L120,1350M500,1000V1350M750,1000L880,1350', '#6A4840', 5),
  // Somebody has swept around him.
  cel(ellipse(500, 1176, 236, 92), '#E8B98A', { line: 0, shade: '#D9A878' }),
  [
    [180, 1070],
    [230, 1290],
    [790, 1060],
    [830, 1230],
    [330, 1040],
    [700, 1310],
  ].map(([x = 0, y = 0], i) =>
    at(i % 2 ? shred() : prop('fallen-leaf', 36), x, y, {
      turn: i * 40,
    }),
  ),
);
/**
 * Shared by two people as opposite arms, which makes them mirror each other. Their free hands
 * reach 72 sideways; at the scene's scale of 0.92 that is 66, so from x -262 and 262 they meet the
 * banner's poles at -196 and 196. Change a position, a scale or a pole and the grip is lost.
 */
const silent = { to: 'mouth', points: true } as const;

/**
 * Each actor yields two pictures, `1` and `1place` for instance, so fifteen ids give thirty names.
 * An id without an entry in `LEFT_BEHIND` gets the chalk mark instead of an undefined picture.
 * `Number(id)` is needed because `Object.entries` returns its keys as strings.
 */
export default pictures('f22755', {
  bg: scene(
    place('stage.hall', {
      size: 'full',
      things: 'none',
      without: ['audience', 'microphone', 'moon', 'treeLeft', 'treeRight'],
    }),
    put(scenery, 500, 875),
    put(waiting, 500, 1150),
    put(stack(rod('M-150,-60V0M150,-60V0', '#E8D5B5', 5), clothBanner('第三块石头 加油', { width: 370 })), 430, 470, {
      lit: true,
    }),
  ),
  ...Object.fromEntries(
    Object.entries(actors).flatMap(([id, drawing]) => [
      [id, drawing],
      [`${id}place`, LEFT_BEHIND[Number(id)] ?? chalk('石')],
    ]),
  ),
  empty,
  lastStone: at(insideThing(boulder(262), { age: 'child', hair: 'spiky', mood: 'shy' }), 0, 0, { scale: 1.4 }),
  cheers: stack(rod('M-196,-40V236M196,-40V236', '#B5793F', 10), clothBanner('第三块石头 加油', { width: 400 })),
  // Two hold the banner up, one holds his hand, one has fallen asleep against him.
  grandpa: live('grandpa', { outfit: 'coat', mood: 'shy', look: 1, armsDo: [silent, { to: [72, 214] }] }),
  yanLi: live('yanLi', { outfit: 'coat', mood: 'calm', look: -1, armsDo: [{ to: [-72, 214] }, silent] }),
  grandma: live('grandma', {
    pose: 'floor',
    mood: 'love',
    look: 1,
    armsDo: ['cheeks', { to: [96, 150] }],
    wears: [['scarf', C.red]],
  }),
  chengNuo: live('chengNuo', { pose: 'sit', outfit: 'winter', mood: 'sleep', look: -1, tilt: -14 }),
  crate: cel(roundRect(-70, -96, 140, 96, 6), '#C98F5A', { inside: line('M-70,-62H70M-70,-30H70', '#9C6A3C', 6) }),
  rock: realRock,
  cat: cat('curl', { mood: 'sleep' }),
  awake: cat('walk', { mood: 'shock' }),
  banner: card.plain(
    card.ground('plain', '#3A2F78'),
    [fill('M-30,-20H30L110,190H-110z', '#FFF0A8', { opacity: 0.6 }), 170, 0],
    [insideThing(boulder(190), { age: 'child', hair: 'spiky', mood: 'smug' }), 170, 168, { scale: 0.74 }],
    [at(clothBanner('加油', { width: 120 }), 0, 0), 62, 64, { turn: -8 }],
  ),
});
