/** Outside a small airport on an island: two men in one pair of trousers, so to speak, and the bus of their mother. */
import {
  at,
  bus,
  C,
  card,
  cel,
  clipTo,
  cutOut,
  ellipse,
  fill,
  guest,
  halfHidden,
  hand,
  INK,
  LOOKS,
  light,
  line,
  live,
  motorcar,
  type PersonOptions,
  path,
  person,
  photo,
  pictures,
  pillow,
  place,
  prop,
  put,
  roundRect,
  scene,
  shade,
  slipper,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * One drawing for both knees, so the two flowers on a pair of trousers match.
 */
const bloom = prop('hibiscus', 34);
/**
 * What the two men share, down to the trousers; `ONE` and `OTHER` add a shirt colour and a cap. A
 * spread copies one level deep, so whoever gives a man his own `bears` must spread `FLOWERS.bears`
 * into it first, as `man_1` and `man_2` do, or the flowers vanish from his knees.
 */
const FLOWERS: PersonOptions = {
  skin: 'tan',
  hair: 'crew',
  outfit: 'shirt',
  legs: '#35BDB2',
  shoes: 'bare',
  bears: { leftKnee: bloom, rightKnee: bloom },
};
/**
 * The man in the yellow cap, whose board is the orange one.
 */
const ONE: PersonOptions = { ...FLOWERS, colour: '#FF9A3D', wears: [['cap', '#FFCB3D']] };
/**
 * The man in the blue cap, whose board is the blue one. The loose `sleeve` repeats his shirt
 * colour as a literal, so change both together or the sleeve no longer looks like part of his
 * shirt.
 */
const OTHER: PersonOptions = { ...FLOWERS, colour: '#E8709A', wears: [['cap', '#4F8FD9']] };
/**
 * Kept apart from her moods, since she is drawn twice: angry as the fifth rider of the arriving
 * bus, smug in the coach.
 */
const MOTHER: PersonOptions = {
  sex: 'f',
  hair: 'curly',
  hairColour: 'grey',
  outfit: 'flowered',
  colour: '#5FAE5A',
  weight: 0.5,
};
/**
 * The origin lies near the middle of the panel, with the stick running from there down to 150.
 * `raised` shrinks it to 0.82 and lifts it by 96: the stick is then 123 long and ends 27 below the
 * hand, which so closes round its lower end. The turn sits in an outer `at`, so that the board
 * swings about the hand and not about its own middle.
 */
const board = (name: string, colour: string) =>
  stack(
    cel(roundRect(-9, 0, 18, 150, 5), '#B5713F'),
    cel(roundRect(-110, -62, 220, 120, 12), colour),
    cel(roundRect(-96, -48, 192, 92, 8), '#FFFFFF', { line: 3 }),
    at(words(name, 54), 0, -2),
  );
/** The same to be carried: the hand holds the stick. */
const raised = (name: string, colour: string, turn: number) =>
  at(at(board(name, colour), 0, -96, { scale: 0.82 }), 0, 0, { turn });
/** Where a watch has been all summer. */
const pale = stack(cel(ellipse(0, 0, 15), '#FFF1DC', { line: 3 }), line('M0,0V-8M0,0H7', '#D9A577', 4));
/**
 * Untanned skin in the shape of a strap and a dial, with the hands at three as on `pale`, the
 * small one the men wear. It serves as clue 15 and as clue 21, so both wrists show the very same
 * mark.
 */
const wrist = stack(
  cel(roundRect(-34, -15, 68, 30, 13), '#FFF1DC'),
  cel(ellipse(0, 0, 21), '#FFF1DC'),
  line('M0,0V-12M0,0H10', '#D9A577', 5),
);
/**
 * Seen in the pocket of `man_1` and again as clue 17, so the find looks like what he carries. The
 * smaller shell comes second and overlaps the bigger one.
 */
const shells = stack(prop('spiral-shell', 44, { y: -12 }), prop('spiral-shell', 32, { x: 20, y: -4 }));
/**
 * The crossed legs come first, because the green top, from -24 to 2, has to cover their upper ends
 * at -10. The label says "day 3".
 */
const couch = stack(
  line('M-90,40L-40,-10M-40,40L-90,-10M90,40L40,-10M40,40L90,-10', INK, 11),
  cel(roundRect(-118, -24, 236, 26, 10), '#5FAE5A'),
  at(pillow(64), 78, -44),
  at(words('第3天', 20, { colour: '#FFFFFF' }), -30, -11),
);
/**
 * Stands on y 0 and grows upwards to -h, so a case of another height keeps its place on the
 * ground; only the wheels reach below, to 17. The handle is one path stroked twice, 20 wide in ink
 * and 10 in grey, which leaves an outline of 5 on either side. Grooves and wheels follow the
 * width: at 150 the grooves fall on -45, -15, 15 and 45 and the wheels on -45 and 45. The handle
 * stays 68 wide whatever the size.
 */
const suitcase = (colour: string, w: number, h: number) =>
  stack(
    line(path`M-34,${-h}v-26h68v26`, INK, 20),
    line(path`M-34,${-h}v-26h68v26`, '#C9D0E2', 10),
    cel(roundRect(-w / 2, -h, w, h, 22), colour, {
      inside: line([-0.3, -0.1, 0.1, 0.3].map((x) => path`M${x * w},${-h + 14}V-14`).join(''), shade(colour, 0.25), 7),
    }),
    [-1, 1].map((side) => cel(ellipse(side * (w / 2 - 30), 4, 13), '#4A3F5C', { line: 4 })),
  );
/**
 * Shared by `ownCase` and `bigCase`, so that the suitcase is known again at either size; the
 * saddle of the tricycle uses it too.
 */
const RED = '#E8455E';
/**
 * Each strip hangs from y 0, is 54 wide and centred on x; `lean` shifts its lower end sideways.
 * [180, 520, -50] spans 153 to 207 at the top and 103 to 157 at y 520. In `hatch` the middle
 * strips are the shortest, 96, and leave the view open, while those at the sides hang long and
 * lean outwards.
 */
const strips = (list: readonly (readonly [x: number, length: number, lean: number])[]) =>
  list.map(([x, length, lean]) =>
    cel(path`M${x - 27},0h54l${lean},${length}h-54z`, '#5F5878', {
      line: 5,
      inside: line(path`M${x - 14},0l${lean},${length}`, '#7F7899', 6),
    }),
  );
/** What a suitcase sees that comes out of the wall: rubber strips above, the belt below. */
const hatch = stack(
  fill(path`M0,0H166V780H0zM834,0H1000V780H834z`, '#4A4262'),
  line('M166,0V780M834,0V780', INK, 8),
  strips([
    [180, 520, -50],
    [236, 350, -76],
    [292, 190, -50],
    [348, 128, -24],
    [404, 104, -8],
    [460, 96, 0],
    [516, 96, 0],
    [572, 100, 6],
    [628, 116, 14],
    [684, 140, 30],
    [740, 210, 52],
    [800, 380, 60],
  ]),
  cel(path`M-20,662H1020V790H-20z`, '#3F3852', { inside: line('M-20,676H1020', '#6B6388', 7) }),
  Array.from({ length: 13 }, (_, i) => line(path`M${i * 84},684l-30,100`, '#57506F', 6)),
  [290, 700].map((x) => at(words('行李出口', 26, { colour: '#FFD75E' }), x, 690)),
);
/**
 * One backdrop for scenes 1, 3 and the ride, so a change here shows in all three. Scene 2 has its
 * own, as the tricycle is part of the picture there.
 */
const island = scene(
  place('road.sea', { things: 'none' }),
  put(prop('palm-tree', 300), 250, 380),
  put(prop('palm-tree', 260, { flip: true }), 790, 380),
);

/** The back seat of a tricycle: a roof with a fringe, and a driver who never looks ahead. */
const roof = stack(
  line('M196,120V700M804,120V700', INK, 26),
  line('M196,120V700M804,120V700', '#D9E0F0', 15),
  Array.from({ length: 10 }, (_, i) =>
    cel(path`M${i * 100},40h100v118q-50,54 -100,0z`, i % 2 ? '#FFF6E3' : '#4F8FD9', { line: 5 }),
  ),
);
/**
 * Drawn in the coordinates of the whole scene and put at 0,0; moving it means changing the paths
 * or that `put`. It belongs to the backdrop and so lies behind the passenger, while `roof` is a
 * separate sprite.
 */
const cycle = stack(
  line('M270,470Q300,410 420,430H580Q700,410 730,470', INK, 30),
  line('M270,470Q300,410 420,430H580Q700,410 730,470', '#D9E0F0', 18),
  cel(roundRect(246, 452, 48, 74, 18), '#4A3F5C'),
  cel(roundRect(706, 452, 48, 74, 18), '#4A3F5C'),
  cel(path`M400,560Q500,520 600,560L576,640H424z`, RED),
  cel(path`M160,650H840V690H160z`, '#4F8FD9', { inside: line('M160,660H840', '#9CC8F5', 6) }),
);

/**
 * The origin is in the lower part of the sign, not at the foot of the pole. Placed at y 360 in
 * scene 3, the sign covers 238 to 378 and the pole runs down to 810.
 */
const stop = stack(
  cel(roundRect(-9, -20, 18, 470, 5), '#7E8EC0'),
  cel(roundRect(-92, -122, 184, 140, 18), C.teal),
  prop('bus', 88, { y: -78 }),
  at(words('站', 44, { colour: '#FFFFFF' }), 0, -12),
);
/**
 * The straws come before the nut, which hides their lower ends. One ink stroke of 15 outlines
 * both, and the pink and the yellow of 8 go on top.
 */
const coconut = stack(
  line('M-8,-40L-40,-104M10,-40L44,-100', INK, 15),
  line('M-8,-40L-40,-104', C.pink, 8),
  line('M10,-40L44,-100', C.yellow, 8),
  prop('coconut', 92),
);
/**
 * The flowers take x from one list and y from the other by index: the third sits at -30,34 and is
 * turned by 80. A flower added to the first list needs its y in the second, or `?? 0` puts it at
 * height 0, off the stem.
 */
const wreath = stack(
  line('M-84,-8Q-60,40 0,36Q56,34 72,2', '#3E9B5B', 8),
  [-84, -62, -30, 6, 42, 70].map((x, i) =>
    prop('hibiscus', 44, { x, y: [-8, 18, 34, 36, 26, 2][i] ?? 0, turn: i * 40 }),
  ),
);

/** The right name, out of two wrong boards. */
const half = (text: string, colour: string, w: number, torn: 1 | -1) =>
  stack(
    at(
      stack(
        cel(path`M${-w / 2},-36H${w / 2}l-9,18l12,16l-12,18l9,20H${-w / 2}z`, colour),
        fill(path`M${-w / 2 + 10},-26H${w / 2 - 7}l-4,8l12,16l-12,18l5,10H${-w / 2 + 10}z`, '#FFFFFF'),
      ),
      0,
      0,
      { flip: torn < 0 },
    ),
    at(words(text, 48), -3 * torn, 0),
  );
/** Two halves, and tape over where they meet. */
const mended = stack(
  at(half('何', C.orange, 96, 1), -74, 0, { turn: -3 }),
  at(half('曼仪', C.blue, 148, -1), 48, 2, { turn: 2 }),
  at(cel(roundRect(-17, -48, 34, 98, 3), '#FFE9AE', { line: 3 }), -25, 0, { turn: 4 }),
);
/**
 * The windscreen, used three times: cut out of the coach, traced as its frame, and filled as
 * `cabin`. All three are in scene coordinates and placed at 0,0, so they meet exactly; give one of
 * them another spot and the glass no longer fits the hole.
 */
const SCREEN = roundRect(268, 424, 464, 176, 30);
/**
 * The body has a real hole, because the two women are separate actors behind it and would be
 * covered otherwise. The wheels come before the body, which hides their top 26 and leaves 36
 * showing. Last comes `mended`, the right name, over the windscreen.
 */
const coach = stack(
  cel(ellipse(500, 716, 300, 20), '#6F678A', { line: 0 }),
  cel(roundRect(280, 660, 74, 62, 14), '#4A3F5C'),
  cel(roundRect(646, 660, 74, 62, 14), '#4A3F5C'),
  cutOut(
    cel(roundRect(232, 326, 536, 360, 44), C.teal, {
      shift: [-6, -10],
      inside: fill('M220,612H780V640H220z', '#FFF6E3'),
    }),
    SCREEN,
  ),
  line(SCREEN, INK, 14),
  line('M330,590L420,440M366,590L440,468', '#FFFFFF', 10, { opacity: 0.45 }),
  [286, 714].map((x) => cel(ellipse(x, 640, 27), '#FFF0A8')),
  cel(roundRect(404, 636, 192, 44, 8), '#FFFFFF', { line: 5 }),
  at(words('只此一家', 30), 500, 658),
  at(mended, 498, 374),
);
/**
 * Stroked twice for a rim with an ink edge of 5. In the ride it stands at y 596 while the
 * windscreen ends at 600, so the body of the coach hides most of its lower half.
 */
const wheel = stack(line(ellipse(0, 0, 62, 26), INK, 20), line(ellipse(0, 0, 62, 26), '#7A7296', 10));
/** One pair of washing-up gloves for two: each has one on, and pushes with it. */
const glove = (side: 1 | -1) =>
  at(
    cel(
      'M-22,46V4Q-46,-4 -42,-22Q-34,-30 -22,-14V-40Q-15,-52 -8,-40V-24V-48Q0,-58 8,-48V-24V-40Q15,-52 22,-40V46z',
      '#FF7FA8',
      { inside: line('M-26,32H26', light('#FF7FA8', 0.5), 8) },
    ),
    0,
    0,
    { turn: side * 84, scale: 0.9, flip: side < 0 },
  );
/**
 * `dishes` piles up five of these, each 36 higher than the one before: the first at y -76, the
 * last at -220. That puts the top rim near -246, above the lower ends of the chopsticks at -232,
 * which therefore seem to stand in the bowl. Foam and tub follow and cover the foot of the pile.
 */
const bowl = cel('M-70,-26H70Q66,22 26,30H-26Q-66,22 -70,-26z', '#FFFFFF', {
  inside: stack(line('M-80,-8H80', '#4F8FD9', 9), fill('M20,-30H48V-4Q41,8 34,-4V-14Q27,-4 20,-14z', '#B5713F')),
});
/** What the whole argument is about: the dirty bowls of the house, in a tub of foam. */
const dishes = stack(
  line('M-18,-232L-52,-276M6,-232L46,-280', INK, 15),
  line('M-18,-232L-52,-276M6,-232L46,-280', '#E0A25A', 7),
  [0, 10, -8, 8, -6].map((x, i) => at(bowl, x, -76 - i * 36, { turn: [0, 5, -5, 6, -7][i] ?? 0 })),
  cel('M-92,-46Q-104,-84 -68,-82Q-52,-106 -24,-88Q2,-110 26,-88Q54,-106 70,-82Q104,-82 92,-46z', '#EAF7FF'),
  cel('M-104,-54H104L84,0H-84z', C.yellow, { inside: line('M-110,-42H110', '#FFF0A8', 8) }),
);

/** She has scratched the palm tree each time. */
const round = (time: 'evening' | 'dawn', car: ReturnType<typeof motorcar>, count: number) =>
  scene(
    place('road.sea', { time, signs: ['又见面了'] }),
    put(prop('palm-tree', 520), 740, 450),
    put(
      stack(
        Array.from({ length: count }, (_, i) =>
          line(path`M${(i % 4) * 17 - 26},${Math.floor(i / 4) * 46}v32`, '#FFF6E3', 8),
        ),
      ),
      806,
      560,
    ),
    put(car, 400, 700),
  );
/**
 * What the phone shows when held up: one bowl and two pairs of chopsticks, the second pair
 * mirrored. Clue 18 is chopsticks as well.
 */
const breakfast = stack(
  cel(roundRect(-250, -170, 500, 340, 30), '#43365C'),
  fill(roundRect(-222, -144, 444, 288, 14), '#FFE9BC'),
  prop('steaming-bowl', 180, { y: 30 }),
  prop('chopsticks', 130, { x: -100, y: -60, turn: 30 }),
  prop('chopsticks', 130, { x: 110, y: -60, flip: true, turn: -30 }),
);
/**
 * The man in the blue cap with somebody's hand beside him; the one it belongs to is on `scrap`. It
 * is clue 24 at scale 1 and hangs in the tricycle at 1.1. `photoBig` does not reuse it but draws
 * both men anew, with a white tear between them.
 */
const halfOf = (scale: number) =>
  at(
    photo(
      stack(
        at(person({ ...OTHER, mood: 'happy', shadow: false }), -6, 52, { scale: 0.27 }),
        at(hand('open', { size: 0.16 }), 18, 0, { turn: 180 }),
      ),
    ),
    0,
    0,
    { scale },
  );

/** Nailed to the bus stop, one above the other. */
const nailed = (name: string, colour: string) =>
  stack(
    cel(roundRect(-112, -42, 224, 84, 10), colour),
    cel(roundRect(-100, -31, 200, 62, 6), '#FFFFFF', { line: 3 }),
    at(words(name, 52), 0, 0),
  );

/**
 * The scene asks for pictures by these keys: `bg` and a scene's name for a backdrop, and a number
 * for a clue, the same number as under `clues` in the level. Number keys come first when an object
 * is walked through, wherever they are written. The orange board says 何慢仪 and the blue one 河曼仪;
 * `name` takes 何 from the first and 曼仪 from the second. The backdrops of the laps differ in their
 * scratches on the palm: 4 make one row, 12 make three.
 */
export default pictures('f21570', {
  upper: nailed('何慢仪', C.orange),
  lower: nailed('河曼仪', C.blue),
  name: mended,
  bg1: island,
  bg2: scene(place('road.sea', { things: 'none' }), put(prop('palm-tree', 240), 330, 380), put(cycle, 0, 0)),
  bg3: island,
  bgride: island,
  bglap1: round(
    'evening',
    motorcar({
      colour: C.orange,
      riders: [
        { ...LOOKS.heManyi, mood: 'doubt' },
        { ...ONE, mood: 'happy' },
      ],
      sign: '近路',
    }),
    4,
  ),
  bglap2: round(
    'dawn',
    motorcar({
      colour: C.pink,
      riders: [
        { ...LOOKS.heManyi, mood: 'sleep' },
        { ...OTHER, mood: 'smug' },
      ],
      sign: '更近',
    }),
    12,
  ),
  hatch,
  ownCase: suitcase(RED, 150, 128),
  man_1: guest('黄帽', {
    ...ONE,
    mood: 'happy',
    look: 1,
    armsDo: ['hips', { to: [156, 272] }],
    holds: [undefined, raised('何慢仪', C.orange, 8)],
    bears: { ...FLOWERS.bears, leftArm: pale, pocket: shells },
  }),
  pusher: guest('蓝帽', {
    ...OTHER,
    mood: 'smug',
    look: -1,
    armsDo: [{ to: [-164, 272] }, 'hips'],
    holds: [raised('河曼仪', C.blue, -8), undefined],
  }),
  man_2: guest('蓝帽', {
    ...OTHER,
    mood: 'smug',
    pose: 'sit',
    armsDo: [{ to: [-140, 226] }, { to: [112, 190] }],
    holds: [raised('河曼仪', C.blue, -12), undefined],
    bears: { ...FLOWERS.bears, rightHand: pale },
  }),
  roof,
  blooms: stack(prop('hibiscus', 34, { x: -22 }), prop('hibiscus', 34, { x: 22, y: 6 })),
  left: guest('黄帽', { ...ONE, mood: 'angry', look: 1, leans: -8, armsDo: [{ to: [104, 130] }, { to: [112, 110] }] }),
  right: guest('蓝帽', {
    ...OTHER,
    mood: 'angry',
    look: -1,
    leans: 8,
    armsDo: [{ to: [-112, 110] }, { to: [-104, 130] }],
  }),
  arrived: live('heManyi', { mood: 'doubt', armsDo: ['crossed', 'crossed'] }),
  her: live('heManyi', { mood: 'doubt', pose: 'sit', armsDo: ['crossed', 'crossed'] }),
  bigCase: suitcase(RED, 230, 172),
  busStop: stop,
  coconut,
  wreath,
  arriving: bus({
    riders: [undefined, undefined, undefined, undefined, { ...MOTHER, mood: 'angry' }],
    sign: '回家吃饭',
  }),
  coach,
  wheel,
  dishes,
  glove1: glove(1),
  glove2: glove(-1),
  mother: halfHidden(guest('大妈', { ...MOTHER, mood: 'smug' }), 140),
  queen: halfHidden(live('heManyi', { mood: 'happy', pose: 'cheer' }), 140),
  cabin: fill(SCREEN, '#2F6F78'),
  onRoof1: guest('黄帽', {
    ...ONE,
    mood: 'angry',
    look: 1,
    pose: 'floor',
    armsDo: [undefined, { to: [112, 120] }],
  }),
  onRoof2: guest('蓝帽', {
    ...OTHER,
    mood: 'angry',
    look: -1,
    pose: 'floor',
    armsDo: [{ to: [-112, 120] }, undefined],
  }),
  photo: stack(line('M0,-150V-50', INK, 5), halfOf(1.1)),
  photoBig: stack(
    cel(roundRect(-220, -270, 440, 540, 14), '#FFFFFF'),
    clipTo(
      stack(
        fill('M-190,-240H190V180H-190z', '#A8DDF5'),
        at(person({ ...OTHER, mood: 'happy', shadow: false }), -88, 300, { scale: 1.1 }),
        at(person({ ...ONE, mood: 'laugh', shadow: false, armsDo: [{ to: [-130, 232] }, undefined] }), 92, 300, {
          scale: 1.1,
        }),
        line('M4,-250L22,-190L-8,-130L18,-70L-6,-10L20,50L-4,110L14,190', '#FFFFFF', 12),
      ),
      'M-190,-240H190V180H-190z',
    ),
    line('M-190,-240H190V180H-190z', '#3D2436', 6),
  ),
  /** The other half, torn off. */
  scrap: at(
    stack(
      cel('M-30,-46L-22,-24L-36,-4L-24,18L-34,46H40V-46z', '#FFFFFF', { line: 4 }),
      clipTo(
        stack(
          fill('M-40,-50H40V50H-40z', '#A8DDF5'),
          at(person({ ...ONE, mood: 'laugh', shadow: false }), 4, 66, { scale: 0.3 }),
        ),
        'M-22,-38L-14,-22L-27,-4L-16,18L-25,34H32V-38z',
      ),
    ),
    0,
    0,
    { turn: 18, scale: 1.1 },
  ),
  phone: prop('mobile-phone', 92),
  filmBig: breakfast,
  /** One for two. */
  watch: prop('watch', 70, { turn: 70 }),
  sleeve: cel('M-44,-26Q0,-34 44,-26L48,26Q0,36 -48,26z', '#E8709A', {
    inside: line('M-42,14Q0,22 44,14', '#B84A74', 6),
  }),
  25: board('何慢仪', C.orange),
  23: stack(at(slipper(70, C.red), -27, 0), at(slipper(70, C.blue), 27, 2)),
  15: wrist,
  17: shells,
  20: couch,
  19: board('河曼仪', C.blue),
  24: halfOf(1),
  18: prop('chopsticks', 80),
  21: wrist,
  16: prop('hibiscus', 70),
  banner: card.rivals(
    '#7FD3C8',
    { ...ONE, mood: 'angry' },
    { ...OTHER, mood: 'angry' },
    stack(
      at(board('何慢仪', C.orange), -12, -34, { scale: 0.62, turn: -8 }),
      at(board('河曼仪', C.blue), 14, 34, { scale: 0.62, turn: 6 }),
    ),
  ),
});
