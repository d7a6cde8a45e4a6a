/** Line 9 on a Monday morning, cut open like a lunch box. At the corner where the offices begin it simply goes straight on. */
import {
  at,
  bust,
  C,
  cel,
  clipTo,
  cloud,
  ellipse,
  fill,
  gradient,
  guest,
  gull,
  INK,
  LOOKS,
  line,
  live,
  ownScene,
  ownScreen,
  type PersonOptions,
  pictures,
  plaque,
  polygon,
  poster,
  prop,
  rod,
  roundRect,
  shade,
  skyline,
  small,
  stack,
  vapour,
  words,
} from '../../../../kit/index.ts';

/**
 * Shared by the cut-open bus and its front view in `horse`, so that both read as the same vehicle.
 * The wheel arches take a darker shade of it.
 */
const TEAL = '#2FB5A8';
/**
 * The fixed part of her look. She appears twice, seated in the bus and behind the windscreen of
 * `horse`, and each use adds its own mood and pose.
 */
const CLERK: PersonOptions = { sex: 'f', hair: 'bob', outfit: 'suit', colour: '#7A5AA8', wears: ['glasses'] };
/**
 * Shared in the same way by the standing guest with the coconut and the second passenger in the
 * windscreen.
 */
const AUNT: PersonOptions = {
  sex: 'f',
  hair: 'curly',
  hairColour: 'brown',
  outfit: 'flowered',
  weight: 0.6,
  wears: ['strawHat'],
};
/**
 * Both the seated driver and `pats` at the seaside start from this; the latter adds rolled-up legs
 * and bare feet.
 */
const DRIVER: PersonOptions = { outfit: 'police', colour: '#8FC4E8', legs: '#3F4A7D', wears: [['peaked', '#3F5FA8']] };
/**
 * The spread comes first so that outfit and colour given here win over those in `LOOKS`.
 */
const LI: PersonOptions = { ...LOOKS.zhongLi, outfit: 'suit', colour: '#4B5FA8' };

/**
 * One path string with four closed outlines. `outside` is clipped to it and `bus` draws its ink
 * line from it, so view and frames cannot drift apart. The last window slants from x 868 at the
 * top to 916 at the bottom, following the sloping front.
 */
const WINDOWS = [
  roundRect(70, 186, 236, 176, 20),
  roundRect(322, 186, 214, 176, 20),
  roundRect(552, 186, 150, 176, 20),
  'M760,186H868Q884,186 888,204L916,410H760z',
].join('');
/**
 * Eight separate blades in one path. `skirt` repeats the same path underneath for the outline, so
 * change both strings together.
 */
const grass = line(
  'M-58,-8q-14,34 -10,84M-42,-8q-10,36 -4,92M-26,-8q-6,38 -4,96M-10,-8q-4,38 0,98M8,-8q2,38 4,98M24,-8q6,38 6,96M40,-8q10,36 8,92M56,-8q14,34 10,84',
  '#7FBF4A',
  13,
);
/**
 * The ink copy is 21 wide under a green 13, which leaves an outline of 4 on either side of each
 * blade. The waistband runs from y -18 to 2 and hides the blade tops at -8; the flowers on it
 * alternate pink and white. The same picture serves as find 6 and as the skirt worn in the closing
 * scene.
 */
const skirt = stack(
  line(
    'M-58,-8q-14,34 -10,84M-42,-8q-10,36 -4,92M-26,-8q-6,38 -4,96M-10,-8q-4,38 0,98M8,-8q2,38 4,98M24,-8q6,38 6,96M40,-8q10,36 8,92M56,-8q14,34 10,84',
    INK,
    21,
  ),
  grass,
  cel(roundRect(-66, -18, 132, 20, 9), '#F7D35E', { line: 4 }),
  [-44, -15, 15, 44].map((x, i) => cel(ellipse(x, -7, 10), i % 2 ? '#FFFFFF' : C.pink, { line: 3 })),
);
/**
 * A road wheel, whose hub and cap scale with `r`: 56 gives about 31 and 9. The picture exported
 * under the key `wheel` is something else, two crossed rods.
 */
const wheel = (x: number, y: number, r: number) =>
  stack(
    cel(ellipse(x, y, r), '#4A3F5C'),
    cel(ellipse(x, y, r * 0.56), '#DDE5EF', { line: 4 }),
    cel(ellipse(x, y, r * 0.16), '#FFFFFF', { line: 3 }),
  );
/** Behind the last window the offices, before the first one the sea. */
const outside = clipTo(
  stack(
    fill('M0,150H1000V420H0z', gradient(['#8FD6F7', '#FFF2CF'])),
    fill('M430,300Q560,270 700,318V420H430z', '#9ADB7A'),
    fill('M560,318H1000V420H560z', '#37B7D8'),
    line(
      'M590,338q10,-8 20,0t20,0M650,350q10,-8 20,0t20,0M780,340q10,-8 20,0t20,0M830,362q10,-8 20,0t20,0',
      '#D6F6FF',
      5,
    ),
    cel(roundRect(92, 206, 92, 200, 4), '#9AA0BE', { line: 4 }),
    cel(roundRect(196, 238, 84, 170, 4), '#B3B8D2', { line: 4 }),
    [0, 1, 2, 3].map((row) =>
      [108, 144, 208, 244].map((x) => fill(roundRect(x, 256 + row * 32, 24, 16, 3), '#E8EBF7')),
    ),
    at(words('公司', 30, { colour: '#FFFFFF', ink: C.red, line: 5 }), 138, 226),
  ),
  WINDOWS,
);
/**
 * Layers go from far to near. The view is painted over the inner wall, and the window outline
 * follows to cover the clipped edge. The arches are half discs of radius 72 centred at x 248 and
 * 778, the same x as the wheels of radius 56, so an arch and its wheel have to move together.
 */
const bus = ownScene(
  gradient(['#8FD6F7', '#FFF2CF']),
  fill('M0,560H1000V780H0z', '#F3DDA6'),
  fill('M0,660H1000V780H0z', '#8A87A8'),
  line('M0,752H1000', '#FFFFFF', 9, { dash: '70 50' }),
  cel('M20,640V130Q20,88 66,88H850Q896,88 908,130L952,420V640z', TEAL, { shift: [-6, -10] }),
  cel('M44,600V140Q44,114 72,114H838Q872,114 882,144L926,430V600z', '#FFF1D0', {
    shade: '#EBD5A6',
    inside: fill('M0,430H1000V600H0z', '#A8DDD2'),
  }),
  outside,
  line(WINDOWS, INK, 6),
  line('M44,430H926', INK, 5),
  // Rail and straps.
  rod('M80,150H720', '#FFD468', 7, { line: 4 }),
  rod('M726,118V598', '#FFD468', 9, { line: 4 }),
  // The long bench.
  cel(roundRect(96, 444, 346, 100, 18), '#F28A5B'),
  cel(roundRect(86, 530, 366, 34, 12), '#E06F47'),
  line('M120,566V596M418,566V596', INK, 14),
  cel(roundRect(30, 596, 910, 24, 6), '#DDE5EF'),
  fill('M176,646a72,72 0 0 1 144,0zM706,646a72,72 0 0 1 144,0z', shade(TEAL, 0.5)),
  wheel(248, 668, 56),
  wheel(778, 668, 56),
  cel(roundRect(924, 520, 34, 46, 12), '#FFF0A8', { line: 4 }),
);
/**
 * The stem reaches 52 above the origin. The scene hangs the straps at y 202, which puts their tops
 * at 150, exactly on the rail drawn in `bus`.
 */
const strap = stack(rod('M0,-52V0', '#FFF6E3', 5, { line: 3.5 }), rod(ellipse(0, 20, 18), '#F28A5B', 6, { line: 4 }));

/** The old horse itself, from the front: it has lamps for eyes. */
const lamp = (x: number) =>
  at(
    stack(
      cel(ellipse(0, 0, 52), '#FFFFFF'),
      fill(ellipse(0, 4, 36), INK),
      fill(ellipse(-12, -10, 14) + ellipse(13, 16, 8), '#FFFFFF'),
      fill('M-30,20Q0,50 30,20Q14,38 0,38T-30,20z', '#5CC4E8'),
    ),
    x,
    1010,
  );
/**
 * `look` is spread after `shadow: false`, so a caller could still switch the shadow back on. The y
 * of 932 sits just above the lower edge of the windscreen at 936.
 */
const passenger = (look: PersonOptions, x: number) => at(small(bust({ shadow: false, ...look }, 40), 0.86), x, 932);
/**
 * Drawn in the coordinates of the closing screen, not around an origin, which is why the banner
 * has to shift it by (-94, -398) after scaling by 0.52: its middle at x 470 becomes 244, then 150.
 * The tyres come first and run down to 1240 while the body ends at 1180, so only their lowest 60
 * show.
 */
const horse = stack(
  [330, 610].map((x) => cel(roundRect(x - 44, 1090, 88, 150, 26), '#4A3F5C')),
  cel('M262,1150V760Q262,700 322,700H618Q678,700 678,760V1150Q678,1180 648,1180H292Q262,1180 262,1150z', TEAL, {
    shift: [-10, -14],
    inside: fill('M250,1080H690V1110H250z', '#FFF6E3'),
  }),
  cel(roundRect(412, 716, 86, 46, 12), '#3D2F5C'),
  at(words('9路', 31, { colour: '#FFD95E' }), 455, 739),
  cel(roundRect(290, 776, 360, 160, 26), '#9FDDF2', {
    inside: stack(
      passenger({ ...CLERK, mood: 'happy', pose: 'cheer' }, 380),
      passenger({ ...AUNT, mood: 'laugh' }, 560),
    ),
  }),
  line('M470,776V936', INK, 7),
  // Both wipers in the air.
  rod('M330,940L236,792M610,940L704,792', '#DDE5EF', 5, { line: 5 }),
  lamp(342),
  lamp(598),
  fill(ellipse(306, 1076, 26, 13) + ellipse(634, 1076, 26, 13), '#F58FA8', { opacity: 0.85 }),
  cel('M392,1046H548Q540,1116 470,1116T392,1046z', '#8A3A4C', { inside: fill(ellipse(470, 1112, 44, 26), '#F58FA8') }),
);
/**
 * The sand is painted after cloud and skyline and hides the foot of the houses. `horse` needs no
 * placing, since it already carries screen coordinates.
 */
const seaside = ownScreen(
  gradient(['#6FCBF5', '#C9F0F5'], { end: 0.5 }),
  at(cloud(), 240, 560),
  at(skyline(300, '#C3CBE6', 3, 0.8), 110, 812),
  fill('M0,806Q300,780 1000,812V1200H0z', '#F8E2A8'),
  line('M0,806Q300,780 1000,812', INK, 5),
  fill('M372,1160L440,800H500L640,1160z', '#E6C987'),
  horse,
);
/**
 * One control point is enough for the whole crest, because each `t` mirrors the last one and so
 * alternates crest and trough. It starts 520 left of its origin; the scene puts it at x 500, so
 * the edge falls at -20, off the screen. Being slightly see-through, it lets what stands in the
 * water show faintly.
 */
const surf = stack(
  fill(
    'M-520,0q32,-26 65,0t65,0t65,0t65,0t65,0t65,0t65,0t65,0t65,0t65,0t65,0t65,0t65,0t65,0t65,0V700H-520z',
    '#45BFE3',
    { opacity: 0.92 },
  ),
  line('M-520,0q32,-26 65,0t65,0t65,0t65,0t65,0t65,0t65,0t65,0t65,0t65,0t65,0t65,0t65,0t65,0t65,0', '#FFFFFF', 13),
  line(
    'M-330,70q20,-14 40,0t40,0M60,60q20,-14 40,0t40,0M-80,112q20,-14 40,0t40,0M250,100q20,-14 40,0t40,0',
    '#D6F6FF',
    7,
  ),
);
/**
 * The ink cross comes last and covers the seams between the red and yellow quarters. The string is
 * left out because the two pictures using this, `kite` and find 3, each add their own underneath.
 */
const kite = stack(
  cel(polygon([0, -62], [48, -8], [0, 62], [-48, -8]), C.red, {
    inside: stack(
      fill(polygon([0, -62], [48, -8], [0, -8]), '#FFD468'),
      fill(polygon([0, 62], [-48, -8], [0, -8]), '#FFD468'),
    ),
  }),
  line('M0,-62V62M-48,-8H48', INK, 4),
);
/**
 * Tilted by 12 degrees here once, so find 9 can use it as it is.
 */
const shark = at(prop('shark', 138), 0, 0, { turn: 12 });

/** An office printer, but for what it prints. */
const printer = stack(
  cel(roundRect(-66, -42, 132, 100, 12), '#F7F5FF', {
    shade: '#C9C1E2',
    inside: stack(fill(roundRect(-48, -22, 96, 20, 4), INK), fill(ellipse(44, 34, 6), C.green)),
  }),
  cel('M-36,-8H36V34H-36z', '#FFFFFF', { line: 3.5 }),
  at(prop('snowflake', 28, { line: 0 }), 0, 14),
);
/**
 * The ribbon's tip at y -20 ends just inside the plate, whose top is at -23. Front and back share
 * one size, so hiding `badge` and showing find 13 at the same spot reads as turning it over.
 */
const badge = (text: string, colour: string) =>
  stack(
    rod('M-16,-44L0,-20L16,-44', colour, 4, { line: 2.5 }),
    plaque(text, 27, { width: 66, height: 46, ink: colour }),
  );

/**
 * Numbered keys are the pictures of the finds; named ones are people, props and closed containers.
 * Several come in pairs that the rules swap on a touch: `printer` for 11, `laptopBag` for 5,
 * `badge` for 13 and `bag` for 2. Keep the shared parts of a pair alike, or the swap shows as a
 * jump. In 11 the ice is painted before the printer, so the cubes rise from behind it.
 */
export default pictures('f20662', {
  bg: bus,
  strap,
  driver: guest('司机', {
    ...DRIVER,
    side: 'right',
    pose: 'sit',
    mood: 'happy',
    armsDo: [{ to: [96, 210] }, { to: [96, 200] }],
    shadow: false,
  }),
  wheel: stack(rod('M30,150L-6,10', '#5B5470', 10, { line: 5 }), rod('M-34,34L22,-16', '#6F6788', 10, { line: 5 })),
  seat: stack(
    cel('M-70,-160Q-86,-164 -84,-140L-64,20H60V-18H-30L-46,-150Q-48,-160 -70,-160z', '#E06F47'),
    line('M0,20V92', INK, 18),
  ),
  zhongLi: live('zhongLi', {
    ...LI,
    mood: 'shy',
    look: 1,
    pose: 'sit',
    shadow: false,
    armsDo: [{ to: [-40, 170] }, { to: [40, 170] }],
  }),
  clerk: guest('同事', {
    ...CLERK,
    mood: 'happy',
    look: -1,
    pose: 'sit',
    shadow: false,
    armsDo: [undefined, 'wave'],
  }),
  boss: live('boss', { mood: 'love', armsDo: ['hold', 'hips'], look: 1 }),
  aunt: guest('大姐', {
    ...AUNT,
    mood: 'calm',
    look: -1,
    holds: [undefined, at(prop('coconut', 78), 0, 20)],
    armsDo: ['stand', 'give'],
  }),
  alarm: prop('alarm-clock', 56),
  seaside,
  surf,
  pats: guest('司机在海边', {
    ...DRIVER,
    rolled: true,
    shoes: 'bare',
    mood: 'love',
    look: -1,
    shadow: false,
    armsDo: [{ to: [-120, 220] }, 'hips'],
  }),
  rider: live('boss', { mood: 'laugh', pose: 'sit', shadow: false, armsDo: ['cheer', 'cheer'] }),
  floats: live('zhongLi', {
    ...LI,
    wears: [['swimRing', C.orange]],
    mood: 'happy',
    pose: 'sit',
    shadow: false,
    armsDo: ['cheer', undefined],
  }),
  skirt,
  kite: stack(rod('M-150,150Q-70,130 0,0', C.red, 4, { line: 2.5 }), kite),
  gull: gull(),
  banner: poster('#5CC4E8', 'plain', [horse, -94, -398, { scale: 0.52 }]),
  /** As round as no computer is. */
  laptopBag: stack(
    cel('M-58,-10Q-40,-44 0,-44T58,-10L56,40Q0,58 -56,40z', '#4A4E6E', {
      inside: line('M-44,8Q0,-26 44,8M-40,26Q0,44 40,26', '#6F7499', 6),
    }),
    line('M-50,-14L-8,-100L50,-14', INK, 8),
    plaque('电脑', 22, { width: 54, height: 30 }),
  ),
  /** An office chair: it says so on the bill. */
  ball: stack(
    cel(ellipse(0, 0, 38), '#FFFFFF', {
      inside: fill('M0,-40Q-40,-10 -24,40H-60V-40zM0,-40Q40,-10 24,40H60V-40z', C.red),
    }),
    plaque('办公椅', 17, { width: 56, height: 24 }),
  ),
  /** Straw outside, ledgers inside. */
  basket: stack(
    line('M-22,-16Q0,-74 22,-16', INK, 7),
    at(prop('ledger', 44), 0, -22),
    cel('M-34,-12H34L26,40H-26z', '#E8C27A', {
      inside: line('M-34,4H34M-30,20H30M-12,-12V40M12,-12V40', '#C99A50', 4),
    }),
  ),
  bag: stack(prop('briefcase', 104), at(vapour(28, 2, 34), -3, -50)),
  2: prop('ear-of-corn', 88),
  3: stack(rod('M-94,232Q-60,130 0,50', C.red, 5, { line: 2.5 }), kite),
  4: stack(
    rod('M0,-60V30', '#C98A4E', 9, { line: 4 }),
    at(prop('file-folder', 74), 0, -76),
    cel('M-40,0H40L32,64H-32z', C.red, { inside: fill('M-50,0H50V14H-50z', '#F8E2A8') }),
  ),
  5: stack(
    at(prop('ring-buoy', 92), 6, -24),
    cel(roundRect(-58, -14, 116, 62, 12), '#4A4E6E', { inside: line('M-60,10H60', '#6F7499', 6) }),
    line('M-50,-10L-8,-96L50,-10', INK, 8),
  ),
  6: skirt,
  7: stack(
    line('M-26,-30V-52M26,-30V-52', INK, 4),
    cel('M-44,-34H44L50,32H8L0,4L-8,32H-50z', C.orange, {
      inside: fill(
        [ellipse(-22, -10, 8), ellipse(18, -14, 8), ellipse(32, 14, 7), ellipse(-32, 16, 7)].join(''),
        '#FFFFFF',
      ),
    }),
  ),
  8: gull(),
  9: shark,
  10: at(small(bust({ ...LOOKS.boss, mood: 'shy', shadow: false }, 40), 0.5), 0, 40),
  printer,
  11: stack(prop('ice', 52, { x: -26, y: -54 }), prop('ice', 52, { x: 24, y: -56 }), printer),
  12: stack(cel('M-54,6Q0,-14 54,6L48,36Q0,48 -48,36z', '#7A4632'), prop('diving-mask', 80, { y: -14 })),
  badge: badge('上班', C.red),
  13: badge('改天', C.blue),
});
