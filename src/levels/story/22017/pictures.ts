/** A broom cupboard seen by its tenant: whoever comes in by the door is a giant. */
import {
  at,
  C,
  cast,
  cel,
  clipTo,
  clothes,
  ellipse,
  fill,
  hand,
  ladle,
  lightCone,
  line,
  live,
  note,
  ownScene,
  ownScreen,
  path,
  pictures,
  plaque,
  polygon,
  priceTag,
  prop,
  roundRect,
  stack,
  stillCat,
  toCard,
  words,
} from '../../../../kit/index.ts';

/**
 * One brown for the bed, the mop's stick, the table and the broom handles. A change here recolours
 * them in the room and in the look through the lens alike.
 */
const WOOD = '#D9965A';

/** Boards that run to a point behind the door. */
const boards = [-200, 40, 250, 420, 580, 750, 960, 1200].map((x) =>
  line(path`M${500 + (x - 500) * 0.42},500L${x},780`, '#B9794A', 3),
);
/**
 * Upright joints of the back wall, so they run from its top at 120 to its foot at 500. The wide
 * gap between 238 and 575 is left for the door, which covers 262 to 538.
 */
const planks = [238, 575, 640, 710].map((x) => line(path`M${x},120V500`, '#CFA06E', 3));

/**
 * Painted from back to front: the first fill covers the whole ground, so it has to stay first, and
 * the door comes after the planks and the outline. The corners 215, 785, 120 and 500 return in the
 * walls, the planks and the outline, so they have to be moved together. A board's far end is drawn
 * in towards x 500: for 960 it is 500 + 460 * 0.42, about 693, at the foot of the wall.
 */
const room = stack(
  fill(path`M0,0h1000v780h-1000z`, '#F1CF9F'),
  fill(polygon([0, 0], [215, 120], [215, 500], [0, 690]), '#DDB07F'),
  fill(polygon([1000, 0], [785, 120], [785, 500], [1000, 690]), '#D3A273'),
  fill(polygon([0, 0], [1000, 0], [785, 120], [215, 120]), '#B98458'),
  fill(polygon([215, 500], [785, 500], [1000, 690], [1000, 780], [0, 780], [0, 690]), '#C98A5A'),
  ...planks,
  ...boards,
  line(path`M0,0L215,120H785L1000,0M215,120V500M785,120V500M0,690L215,500H785L1000,690`, '#7A5468', 4),
  cel(roundRect(262, 122, 276, 380, 10), '#FFF1D6'),
  fill(roundRect(278, 138, 244, 364, 4), '#FFC98A'),
  at(lightCone(300, { width: 210 }), 608, 216, { turn: 90 }),
);

/** Two chairs face to face, and a blanket over both. */
const bed = stack(
  cel(roundRect(-150, -190, 18, 190, 6), WOOD),
  cel(roundRect(132, -190, 18, 190, 6), WOOD),
  cel(roundRect(-34, -90, 16, 90, 6), WOOD),
  cel(roundRect(18, -90, 16, 90, 6), WOOD),
  cel(roundRect(-150, -100, 146, 18, 7), WOOD),
  cel(roundRect(4, -100, 146, 18, 7), WOOD),
  cel(path`M-70,-118Q20,-132 126,-116L122,-52Q90,-40 60,-54Q20,-38 -20,-54Q-50,-42 -72,-56z`, C.blue),
);

/** The room mate: a mop, upside down, in father's pyjamas. */
const mop = stack(
  fill(ellipse(0, 4, 74, 12), '#3D2436', { opacity: 0.2 }),
  cel(roundRect(-8, -300, 16, 90, 4), WOOD),
  clothes({ sex: 'm', outfit: 'pyjamas' }),
  // Father's slippers, too.
  [-1, 1].map((side) => cel(ellipse(side * 27, -2, 27, 13), '#E8705A', { line: 4 })),
  cel(
    path`M-74,-262Q-92,-330 -64,-384Q-40,-430 0,-430Q40,-430 64,-384Q92,-330 74,-262Q62,-248 52,-266Q42,-246 28,-262Q14,-244 0,-262Q-14,-244 -28,-262Q-42,-246 -52,-266Q-62,-248 -74,-262z`,
    '#FFF6E3',
  ),
  ...[-62, -46, -28, -10, 10, 28, 46, 62].map((x) =>
    line(path`M${x * 0.3},-424Q${x * 1.1},-410 ${x * 1.05},-366M${x * 1.05},-296V-262`, '#CDB79E', 5),
  ),
  cel(roundRect(-20, -444, 40, 24, 8), C.red, { line: 4 }),
  cel(roundRect(-7, -476, 14, 36, 5), WOOD, { line: 4 }),
  fill(ellipse(-24, -338, 9, 11), '#3D2436'),
  fill(ellipse(24, -338, 9, 11), '#3D2436'),
  line(path`M-26,-308Q0,-286 26,-308`, C.red, 6),
  fill(ellipse(-46, -316, 12, 8), C.pink, { opacity: 0.6 }),
  fill(ellipse(46, -316, 12, 8), C.pink, { opacity: 0.6 }),
);

/**
 * The origin is on the floor, between the legs. The right leg is 124 high and reaches 0, while the
 * left is 100 high and stops at -24, so the table needs something 24 high under that leg to stand
 * level.
 */
const table = stack(
  cel(roundRect(-92, -124, 18, 100, 6), WOOD),
  cel(roundRect(74, -124, 18, 124, 6), WOOD),
  cel(roundRect(-112, -138, 224, 24, 8), WOOD),
);

/**
 * The socks start at y -46, the height of the string, so they hang from it. They are 35 apart, and
 * a toe reaches 23 to the right of its x, where the next sock begins at 22: set closer, they would
 * run into each other.
 */
const socks = stack(
  line(path`M-80,-46H80`, '#3D2436', 5),
  ...[-52, -17, 18, 53].map((x, i) => {
    // The index pairs four places with four colours, and that is what makes the cast to `string`
    // hold. A fifth place would get `undefined` for its colour unless one is added here too.
    const colour = [C.red, C.teal, C.yellow, C.purple][i] as string;
    return cel(path`M${x - 13},-46h26v58q0,10 10,12q8,14 -8,18h-18q-12,-2 -10,-18z`, colour);
  }),
);

/**
 * The handle runs down to 50 and the straw begins at 30, so the straw has to be drawn second to
 * hide the end of the stick. The origin lies near the middle of the broom, not at its foot, and
 * the two in `brooms` are turned about that point.
 */
const broom = stack(
  cel(roundRect(-7, -150, 14, 200, 6), WOOD),
  cel(path`M-16,30H16L36,138Q0,150 -36,138z`, C.yellow),
  line(path`M-18,52H18M-8,74L-12,132M8,74L12,132`, '#B9794A', 4),
);

/**
 * The third row is only a space, which leaves the foot of the sheet without big writing. The scene
 * puts find 11, a tiny one, 40 below the spot of the contract.
 */
const contract = note(['合同', '五毛', ' '], { width: 108, height: 118, ink: '#D9483B', size: 34 });

/**
 * The origin is at the foot, in the middle, which is why the scene places it with `ownOrigin`. Put
 * at x 400 it spans 276 to 524 and so covers the opening of the room's door, 278 to 522, with 2 to
 * spare on either side. The hinges stick out 10 beyond its left edge.
 */
const halfDoor = stack(
  // The lower half of a stable door.
  cel(roundRect(-124, -122, 248, 122, 6), '#C47F49', {
    inside: line('M-84,-122V0M84,-122V0M-124,-100H124', '#9C6236', 5),
  }),
  [-92, -26].map((y) => cel(roundRect(-134, y, 44, 14, 5), '#8E84A6', { line: 4 })),
  cel(ellipse(102, -62, 10), C.yellow, { line: 4 }),
);

/**
 * The specks lie at y -2, 9 and 20, from -2 + i * 11, all within the water, which goes from -14 to
 * 30. They only hint at what picture 6 shows large; the scene puts that find 7 below the middle of
 * the glass.
 */
const glass = stack(
  cel(path`M-26,-34H26L20,34H-20z`, '#E4F5FB'),
  fill(path`M-22,-14H22L17,30H-17z`, '#7FD0E8'),
  ...[-9, 8, -2].map((x, i) => fill(ellipse(x, -2 + i * 11, 4, 3), '#3D2436')),
);

/**
 * `way` is 1 or -1 and says to which side the tail goes; the face is shifted to the other side.
 * With x -16 and way 1 the tail ends at -16 + 32 + 20 = 36, and the eyes move 3 to the left, the
 * pupils 4, so it looks where it swims. The tail is drawn first so that the body covers its root.
 */
const tadpole = (x: number, y: number, way: number) =>
  stack(
    line(path`M${x},${y}q${way * 20},-12 ${way * 32},2t${way * 20},-4`, '#35563F', 8),
    cel(ellipse(x, y, 20, 17), '#5E9A62', { line: 4 }),
    [-9, 5].map((dx) => [
      fill(ellipse(x - way * 3 + dx, y - 5, 6), '#FFFFFF'),
      fill(ellipse(x - way * 4 + dx, y - 5, 3), '#3D2436'),
    ]),
    line(path`M${x - way * 4 - 7},${y + 5}q6,6 12,0`, '#3D2436', 3),
  );

/**
 * Pose and mood are shared by the live figure and the one in `look`, which puts its own mood after
 * the spread and so wins over this one. `as const` keeps the two words as literal types instead of
 * plain strings.
 */
const mother = { pose: 'kneel', mood: 'doubt' } as const;

/**
 * The strings are drawn first, for the disc has to cover the end of the short one: it goes down to
 * -76, and the disc begins at -36 - 42 = -78. The ladle hangs beside it from the longer string.
 */
const bell = stack(
  line('M0,-104V-46M-30,-104V-76M-46,-104H16', '#3D2436', 5),
  cel(ellipse(-30, -36, 42), '#C9D3E2', { inside: line(ellipse(-30, -36, 28), '#9AA6BE', 5) }),
  cel(ellipse(-30, -36, 9), C.red, { line: 4 }),
  at(ladle(110), 14, 4),
);
/**
 * The cat is left out because it is a sprite of its own in the scene. There it sits at y 244, 8
 * below the window's 236, and `look` adds it with the same offset of 8, so it keeps its place when
 * seen through the lens.
 */
const windowFrame = stack(
  cel(roundRect(-80, -60, 160, 120, 10), '#FFF9EE'),
  fill(roundRect(-66, -46, 132, 92, 4), '#7A78B8'),
);
/** A torch does for a lamp. */
const lamp = stack(line(path`M0,-96V-30`, '#3D2436', 5), at(prop('flashlight', 92), 0, 0, { turn: -135 }));
/**
 * Two books of 12 make the 24 that the table's left leg lacks. In `look` they lie at x 662, right
 * under the middle of that leg: 745 - 83.
 */
const exercises = stack(cel(roundRect(-46, -24, 92, 12, 3), C.red), cel(roundRect(-42, -12, 88, 12, 3), C.green));
const threeCourses = [-42, 42, 0].map((x) => at(prop('cookie', 44), x, x ? 0 : -4));

/** A mother's glass shows what is so, not what is said: what things are full of, and that he is not as happy as he looks. */
const look = stack(
  room,
  at(cast('yanLi', { ...mother, mood: 'shock' }), 400, 549, { scale: 1.22 }),
  at(halfDoor, 400, 505),
  at(contract, 400, 486),
  at(mop, 748, 638, { scale: 0.68 }),
  at(table, 745, 690),
  at(glass, 680, 518),
  at(stack(threeCourses), 765, 528),
  at(stack(windowFrame, at(stillCat(), 0, 8, { scale: 0.6 })), 745, 236),
  at(lamp, 608, 176),
  at(bell, 612, 404),
  at(bed, 290, 690),
  at(exercises, 662, 690),
  at(prop('alarm-clock', 74), 385, 576),
  at(cast('chengGuo', { pose: 'hips', mood: 'cry' }), 538, 730, { scale: 0.93 }),
);

/** The card: a mother's visit, as the tenant remembers it. */
const visit = stack(
  fill(path`M-230,-156h460v312h-460z`, '#F1CF9F'),
  ...[-150, -60, 30, 120].map((x) => line(path`M${x},-156V156`, '#CFA06E', 4)),
  line(path`M20,86L92,158`, '#3D2436', 44),
  line(path`M20,86L92,158`, '#B9743F', 32),
  fill(ellipse(-66, 0, 134), '#FFC98A'),
  clipTo(at(cast('yanLi', { mood: 'shock' }), -66, 640, { scale: 2.1 }), ellipse(-66, 0, 134)),
  line(ellipse(-66, 0, 134), '#3D2436', 26),
  line(ellipse(-66, 0, 134), C.yellow, 15),
  at(cast('chengGuo', { mood: 'smug', pose: 'crossed' }), 146, 226, { scale: 1.15 }),
);

/** The damages, steaming. Origin under the bowl. */
const dumplings = stack(
  [-58, 58].map((x) => line(path`M${x},-98q-10,-12 0,-24t0,-24`, '#FFFFFF', 7, { opacity: 0.85 })),
  [-40, 0, 40].map((x) => prop('dumpling', 56, { x, y: -66 - (x ? 0 : 14) })),
  [-22, 22].map((x) => prop('dumpling', 56, { x, y: -56 })),
  cel('M-76,-56H76Q70,-2 26,4H-26Q-70,-2 -76,-56z', C.blue, { inside: line('M-80,-38H80', '#FFFFFF', 6) }),
);
/**
 * The same dirt is on his hand, on his cheeks and on the paper, so the print can be told for his.
 * `ellipse` gives path text, which is why several can be added or joined into one fill. In the paw
 * `i % 3` is 0 for the first and last toe, which puts them at -19, and the two between sit higher,
 * at -26.
 */
const DIRT = '#7A6A58';
/** A hand that has not been near water. */
const muddy = stack(
  hand('open', { size: 0.72 }),
  fill(ellipse(26, -10, 12, 9) + ellipse(8, 12, 9, 7) + ellipse(44, 14, 8, 6) + ellipse(54, -14, 6, 5), DIRT),
);
/** What a tenant who has not washed leaves on paper. */
const pawMark = stack(
  fill(ellipse(0, 0, 17, 15), DIRT),
  fill([-18, -7, 6, 18].map((x, i) => ellipse(x, -22 + (i % 3 ? -4 : 3), 6, 8)).join(''), DIRT),
);
/**
 * The keys are the names by which the scene asks for a picture, and the numbers are those of its
 * finds, so renaming one means changing the scene as well. The order of the number keys carries no
 * meaning, since JavaScript lists such keys by size. Pictures used both here and in `look` are
 * shared constants, which keeps the two views alike. The banner is clipped to its own card because
 * the figures are placed at 640 and 226, far below its edge at 156. The ground of `dinner` has the
 * floor's colour, so the floor seems to go on below the room.
 */
export default pictures('f22017', {
  quilt: cel('M-62,-40Q-20,-62 40,-44Q66,-30 62,10Q66,50 30,52Q-30,60 -58,44Q-70,0 -62,-40z', '#3FA9F5', {
    inside: line('M-40,-20Q0,-34 40,-18M-46,16Q0,4 46,20', '#8FD0FF', 5),
  }),
  lid: stack(cel(roundRect(-32, -6, 64, 14, 6), '#F2A43A'), cel(ellipse(0, -12, 9), '#F2A43A')),
  bg: ownScene(room),
  look: ownScene(look),
  yanLi: live('yanLi', mother),
  landlady: live('landlady', {
    pose: 'hips',
    mood: 'smug',
    bears: { chest: at(plaque('房东', 17, { colour: C.red }), 0, -8) },
  }),
  // Somebody has rung with a ladle: she comes with a bowl.
  guest: live('landlady', {
    mood: 'love',
    look: 1,
    shadow: false,
    armsDo: [{ to: [-20, 178] }, { to: [30, 178] }],
    holds: [at(prop('bowl-with-spoon', 104), 24, -26)],
  }),
  chengGuo: live('chengGuo', { pose: 'hips', mood: 'smug' }),
  halfDoor,
  banner: toCard(clipTo(visit, path`M-230,-156h460v312h-460z`)),
  table,
  window: windowFrame,
  cat: at(stillCat(), 0, 0, { scale: 0.6 }),
  biscuit: prop('cookie', 62),
  wedge: prop('cookie', 50),
  battery: prop('battery', 56, { turn: 70 }),
  charged: stack(fill(roundRect(-17, -32, 34, 60, 10), '#FFF6E3'), prop('battery', 46)),
  hollow: stack(
    cel(roundRect(-17, -24, 34, 50, 8), '#FFF6E3', { line: 4 }),
    line('M-7,-12H7M0,-19V-5M-7,14H7', C.red, 5),
  ),
  bitten: stack(prop('cookie', 62), prop('tooth', 28, { x: 10, y: -8, turn: 160 })),
  brooms: stack(at(broom, -30, 0, { turn: -3 }), at(broom, 28, 4, { turn: 4 })),
  /** Something hangs there, too small to be made out. */
  glint: prop('sparkles', 40),
  contract,
  glass,
  bowls: stack(...[-92, 92].map((x) => at(prop('bowl-with-spoon', 62), x, 0))),
  /** She is in, and the cupboard fits her like a shoe. */
  dinner: ownScreen(
    '#C98A5A',
    at(stack(room, at(lamp, 608, 176)), -250, 208, { scale: 1.5 }),
    at(plaque('杂物间 五毛', 30, { colour: C.red }), 420, 560, { turn: -4 }),
  ),
  mate: at(mop, 0, 0, { turn: -4 }),
  // The blanket is the tablecloth now. They eat off the contract, and what it says in small letters has come true.
  board: stack(
    cel('M-372,10H372V300H-372z', '#3FA9F5', {
      inside: line(
        'M-330,20Q-300,150 -330,300M-230,20Q-250,150 -226,300M230,20Q250,150 226,300M330,20Q300,150 330,300',
        '#2585CF',
        7,
      ),
    }),
    cel(roundRect(-380, -26, 760, 56, 16), '#E9A766'),
    cel('M-150,-18H170L184,34V176L150,204H-164V34z', '#FFF9EA', {
      inside: stack(line('M-170,34H190', '#E3D3B4', 5), fill('M184,176L150,204V172z', '#E3D3B4')),
    }),
    at(words('合同', 58, { colour: '#D9483B' }), 8, 80),
    at(words('饭归妈管', 44, { colour: '#4F7FC0' }), 4, 146),
    at(pawMark, 128, 60, { scale: 1.3, turn: 14 }),
    at(dumplings, -96, 4, { scale: 1.7 }),
    at(prop('bowl-with-spoon', 84), -332, -46),
  ),
  // She holds his hand away from the bowl.
  visitor: live('yanLi', {
    mood: 'smug',
    look: 1,
    tilt: 5,
    shadow: false,
    armsDo: [{ to: [-66, 150] }, { to: [124, 172] }],
    bears: { chest: stack(line('M-30,-44L0,6L30,-44', C.red, 6), at(prop('key', 44), 0, 16, { turn: 40 })) },
  }),
  tenant: live('chengGuo', {
    mood: 'shock',
    look: -1,
    shadow: false,
    armsDo: [{ to: [-116, 196] }, { to: [60, 120] }],
    holds: [at(muddy, 0, 14, { turn: -100 })],
    wears: ['backpack'],
    bears: {
      face: stack(fill(ellipse(-40, 26, 15, 8), DIRT), fill(ellipse(34, 34, 12, 7), DIRT)),
    },
  }),
  1: bed,
  2: stack(threeCourses),
  3: lamp,
  4: socks,
  5: prop('backpack', 90),
  9: exercises,
  7: mop,
  // The bell: what calls everybody to the table.
  8: bell,
  6: stack(tadpole(-16, -16, 1), tadpole(14, 18, -1)),
  10: stack(prop('alarm-clock', 74), at(plaque('周一', 22, { colour: C.red }), 0, 34)),
  tuesday: plaque('周二', 22, { colour: C.green }),
  11: words('饭归妈管', 26, { colour: '#4F7FC0' }),
  12: stack(at(prop('key', 70), -26, -26), at(priceTag('妈专用', { width: 104 }), 8, 20)),
});
