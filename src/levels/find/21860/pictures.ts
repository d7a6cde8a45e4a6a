/** The meeting room from the foot of the table. At its head sits somebody who has never asked for a day off. */
import {
  at,
  C,
  cel,
  ellipse,
  fill,
  INK,
  light,
  line,
  live,
  note,
  ownScene,
  path,
  pictures,
  polygon,
  poster,
  pothosLeaf,
  potted,
  prop,
  roundRect,
  shade,
  skyline,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Used for the tonic's label and for every second leaf of the growth, starting with the first.
 */
const GREEN = '#55B95A';
/**
 * Colours the vines alone; the leaves have their own greens.
 */
const STEM = '#3F8F45';
/**
 * The chair's seam and armrests are derived from this with shade and light, so one change
 * recolours the whole chair.
 */
const LEATHER = '#7A4A5C';

/**
 * Strokes the same path twice, ink first and 8 units wider, which leaves a 4-unit outline on each
 * side whatever the width: 16 under 8 by default, 21 under 13 for the growth.
 */
const vine = (way: string, width = 8) => stack(line(way, INK, width + 8), line(way, STEM, width));
/**
 * Without a colour, undefined is passed on and pothosLeaf decides.
 */
const hang = (x: number, y: number, turn: number, size: number, colour?: string) =>
  at(pothosLeaf(size, colour), x, y, { turn });
/**
 * Painted from back to front: vines, trailing leaves, crown, pot, rim. The vines start at y 0
 * between -30 and 34, so the rim, drawn last over y 0 to 32, hides their ends. The second leaf
 * table mixes numbers with text, hence the Number and String calls. A row without a fifth entry
 * must yield undefined, since String would turn it into the word 'undefined'.
 */
const plant = stack(
  vine('M-30,0C-100,-40 -150,10 -142,96M34,0C100,-40 150,0 148,110'),
  [
    [-142, 90, 16, 0.5],
    [-134, 36, 40, 0.46],
    [-96, -18, 30, 0.56],
    [148, 104, -14, 0.54],
    [140, 44, -40, 0.46],
    [98, -20, -30, 0.56],
  ].map(([x = 0, y = 0, turn = 0, size = 1]) => hang(x, y, turn, size)),
  [
    [-8, -44, 180, 0.8, '#4AA851'],
    [-34, -30, 146, 0.8],
    [36, -32, 214, 0.8],
    [-54, -8, 108, 0.76, '#63C566'],
    [56, -8, 252, 0.76, '#63C566'],
    [-24, -12, 60, 0.6],
    [26, -12, -60, 0.6, '#4AA851'],
    [0, -24, 4, 0.56, '#63C566'],
  ].map(([x, y, turn, size, colour]) =>
    hang(Number(x), Number(y), Number(turn), Number(size), colour ? String(colour) : undefined),
  ),
  cel(polygon([-62, 14], [62, 14], [46, 122], [-46, 122]), '#D9694F', { shade: '#B54F3C' }),
  cel(roundRect(-72, 0, 144, 32, 8), '#E8805F'),
);

/**
 * The base lies at y 0 and the back rises to -344, so the scene places it by its foot. The nested
 * maps give six buttons, three columns in two rows. The armrests are mirrored by side: 142 minus
 * half their width of 50 puts the right one at 117 to 167, overlapping the back's edge at 128.
 */
const chair = stack(
  cel('M-128,0V-250C-128,-330 -70,-344 0,-344C70,-344 128,-330 128,-250V0z', LEATHER, {
    inside: stack(
      line('M-84,-10V-250Q-80,-300 0,-302Q80,-300 84,-250V-10', shade(LEATHER, 0.25), 7),
      [-42, 0, 42].map((x) => [-256, -190].map((y) => fill(ellipse(x, y, 6), '#FFD468'))),
    ),
  }),
  [-1, 1].map((side) => cel(roundRect(side * 142 - 25, -116, 50, 130, 20), light(LEATHER, 0.12))),
);
/**
 * Widens from 232 units at the far end to 580 at the near one. The seams spread by about the same
 * factor, 34 to 86, so they agree with the edges. Placed at y 500, it reaches 830, past the room's
 * lower edge at 780.
 */
const table = stack(
  cel(polygon([-116, -12], [116, -12], [290, 330], [-290, 330]), '#D9965A', {
    shade: '#C07F48',
    inside: line('M-34,-12L-86,330M34,-12L86,330', '#C68650', 6),
  }),
);
/**
 * Drawn in scene coordinates, 1000 by 780. The window is centred on x 752, where the scene also
 * puts the blind and find 10; the beam starts at its pane as well. Move the window and those must
 * follow.
 */
const room = ownScene(
  fill(path`M0,0H1000V780H0z`, '#EFE3F5'),
  fill(path`M0,330H1000V520H0z`, '#C9B6DE'),
  line('M0,330H1000', '#FFFFFF', 11),
  line('M0,516H1000', '#FFF6E6', 15),
  fill(path`M0,524H1000V780H0z`, '#7F8CC2'),
  line('M0,600H1000M0,694H1000M330,524L170,780M670,524L830,780M130,524L-120,780M870,524L1120,780', '#7280B6', 5),
  cel(roundRect(642, 86, 220, 226, 8), '#FFFFFF'),
  cel(roundRect(656, 100, 192, 198, 4), '#9FE0F7', { inside: at(skyline(200, '#CDEBF2', 3, 0.8), 654, 300), line: 4 }),
  line('M752,100V298', '#FFFFFF', 10),
  cel(roundRect(630, 306, 244, 20, 6), '#FFF6E6'),
);
/**
 * Slightly wider than the window, 224 units against 220, so it covers it from side to side. The
 * eight slats run from y -86 to 89 in steps of 25.
 */
const blind = stack(
  cel(roundRect(-104, -112, 208, 212, 6), '#F7E6BE', {
    inside: line(Array.from({ length: 8 }, (_, i) => path`M-110,${i * 25 - 86}H110`).join(''), '#D9BE86', 6),
  }),
  cel(roundRect(-112, -124, 224, 26, 8), '#C98A5A'),
  line('M0,100V122', INK, 6),
  cel(ellipse(0, 126, 9), '#FFD468', { line: 4 }),
);
/**
 * Uses room coordinates, so the scene must put it at (0, 0) with its own origin. The upper edge,
 * 660 to 846, fits within the window pane's 656 to 848, and the low opacity lets what lies beneath
 * show through.
 */
const beam = fill(polygon([660, 110], [846, 110], [600, 640], [330, 640]), '#FFF3A8', { opacity: 0.42 });
/**
 * The writing welcomes the new supervisor. This is only the front of the board; its other side is
 * the separate quarter picture shown at the close.
 */
const welcome = stack(
  cel(roundRect(-112, -84, 224, 168, 9), '#AEB9D6'),
  cel(roundRect(-101, -73, 202, 146, 5), '#FFFFFF', { line: 3 }),
  at(words('欢迎', 46, { colour: C.red }), 0, -32),
  at(words('新主管', 46, { colour: C.red }), 0, 24),
  cel(roundRect(-70, 80, 140, 13, 5), '#DDE4F2', { line: 4 }),
);
/** Measured against the wall, like every child. */
const measured = stack(
  cel(roundRect(-30, -82, 60, 164, 5), '#FFE08A', {
    inside: line(Array.from({ length: 9 }, (_, i) => path`M-30,${i * 18 - 70}h${i % 2 ? 16 : 28}`).join(''), INK, 4),
  }),
  ['四月', '五月', '六月'].map((month, i) =>
    stack(line(path`M30,${56 - i * 52}h14`, C.red, 6), at(words(month, 25, { colour: C.red }), 72, 56 - i * 52)),
  ),
  at(pothosLeaf(0.36), 8, 12 - 76),
);
/**
 * The words mean 'facing south'.
 */
const plate = stack(
  cel(roundRect(-62, -21, 124, 42, 8), '#FFD468'),
  at(words('朝南', 29, { colour: '#7A3F2C' }), 0, 0),
);
/**
 * The strap goes down before the card, whose top edge at -32 then covers its lowest point at -30.
 * The leaf stands where a portrait would be, above the word for supervisor.
 */
const badge = stack(
  line('M-14,-58L0,-30L14,-58', INK, 12),
  line('M-14,-58L0,-30L14,-58', C.red, 6),
  cel(roundRect(-33, -32, 66, 82, 8), '#FFFFFF'),
  fill(roundRect(-24, -22, 48, 42, 4), '#BFE3F5'),
  at(pothosLeaf(0.38), 0, -16),
  at(words('主管', 22), 0, 35),
);
/**
 * The bottle is drawn after the cup and so stands in front of it.
 */
const tonic = stack(
  prop('hot-beverage', 80),
  cel(roundRect(20, -56, 30, 44, 6), GREEN, { line: 4 }),
  cel(roundRect(27, -70, 16, 16, 4), '#FFFFFF', { line: 4 }),
  at(words('肥', 20, { colour: '#FFFFFF' }), 35, -33),
);
/**
 * Asks for leave. The words sit up and to the left, which keeps the right side free for the leaf
 * that signs it.
 */
const request = stack(note([], { width: 108, height: 92, turn: -5 }), at(words('请假', 30), -12, -20, { turn: -5 }));
/**
 * Built on request so that both line up: when find 6 swaps one for the other at the same spot,
 * only the leaf appears to be added.
 */
const leave = stack(request, hang(22, -6, -20, 0.48));
/**
 * The character means 'approved'.
 */
const seal = stack(
  cel(ellipse(0, 0, 30), '#E0352F', { line: 4 }),
  line(ellipse(0, 0, 22), '#FFE9BC', 3),
  at(words('准', 29, { colour: '#FFE9BC' }), 0, 1),
);
/**
 * The pole starts at y 60, inside the disc's radius of 70, so no gap shows between them. One blade
 * is drawn from the centre and repeated at 0, 120 and 240 degrees, and the hub then covers the
 * point where they meet.
 */
const blower = stack(
  line('M0,60V196', INK, 22),
  line('M0,60V196', '#F5F7FC', 12),
  cel(ellipse(0, 200, 50, 14), '#F5F7FC'),
  cel(ellipse(0, 0, 70), '#D9F2F7', {
    inside: stack(
      [0, 120, 240].map((turn) =>
        at(cel('M0,0C-34,-16 -26,-58 8,-58C30,-44 20,-12 0,0z', '#35BDB2', { line: 4 }), 0, 0, { turn }),
      ),
      line(ellipse(0, 0, 46), '#8FC0CC', 4),
    ),
  }),
  cel(ellipse(0, 0, 13), '#FFFFFF', { line: 4 }),
  prop('clapping-hands', 88, { y: 104 }),
);
/**
 * The feet stand at y 0 and the seat's top is at -92. Placed at y 620, that puts the seat at 528,
 * just above the boss's 532, so move the two together.
 */
const stool = stack(
  line('M-50,0L50,-78M50,0L-50,-78', INK, 19),
  line('M-50,0L50,-78M50,0L-50,-78', '#AEB9D6', 10),
  cel(roundRect(-64, -92, 128, 20, 7), C.red),
);
/** What was on the other side of the board. */
const quarter = stack(
  cel(roundRect(-350, -150, 700, 310, 12), '#AEB9D6'),
  cel(roundRect(-336, -136, 672, 282, 6), '#FFFFFF', { line: 4 }),
  line('M-300,-112V118H310', '#8E9BD0', 7),
  (
    [
      ['业绩', C.red, -96],
      ['利润', C.blue, -40],
      ['士气', '#F29A2E', 16],
    ] as const
  ).map(([name, colour, y], i) =>
    stack(
      line(
        path`M-216,${y}L-130,${y + 14}L-60,${y + 50 - i * 10}L150,${70 + i * 12}L226,${80 + i * 10}L292,${104 + i * 4}`,
        colour,
        10,
      ),
      at(words(name, 33, { colour }), -256, y),
    ),
  ),
);
/**
 * Grows up and to the right from (0, 0), the point the scene sets just above the pot. The leaves
 * are placed by hand along the curve, so a change to the path means moving them too.
 */
const growth = stack(
  vine('M0,0C30,-70 60,-20 100,-80S160,-120 190,-176S250,-230 262,-330', 13),
  [
    [26, -42, 150, 0.6],
    [70, -52, 20, 0.56],
    [104, -86, 190, 0.66],
    [146, -116, 10, 0.6],
    [172, -150, 150, 0.7],
    [204, -196, -50, 0.66],
    [226, -222, 130, 0.74],
    [250, -262, -70, 0.7],
  ].map(([x = 0, y = 0, turn = 0, size = 1], i) => hang(x, y, turn, size, i % 2 ? '#63C566' : GREEN)),
);
/**
 * Each stream is longer than the one before: they fall 52, 58 and 64 units, all drifting 12 to the
 * left.
 */
const water = stack([-20, 0, 20].map((x, i) => line(path`M${x},0q-10,${24 + i * 4} -12,${52 + i * 6}`, '#3FA9E8', 7)));

/**
 * Kept as a constant because both the movable picture and the banner use it.
 */
const shades = prop('sunglasses', 112);
/**
 * Keys 1 to 10 match the ids of the finds, and the scene and rules ask for the others by name.
 * Some pictures serve twice: 9 is also the ruler's peeping end. The banner repeats chair, plant
 * and shades at a smaller scale, listed from back to front so that the glasses end up on the
 * leaves.
 */
export default pictures('f21860', {
  bg: room,
  beam,
  quarter,
  chair,
  chief: plant,
  table,
  growth,
  stool,
  boss: live('boss', {
    pose: 'sit',
    mood: 'shy',
    look: 1,
    shadow: false,
    armsDo: [{ to: [-30, 150] }, { to: [44, 160] }],
    holds: [at(note([], { width: 84, height: 96 }), -10, -14), prop('pencil', 60)],
  }),
  xuKe: live('xuKe', { outfit: 'shirt', mood: 'doubt', look: 1, pose: 'crossed' }),
  chengNuo: live('chengNuo', {
    mood: 'scared',
    look: -1,
    armsDo: [{ to: [-84, 190] }, { to: [20, 150] }],
  }),
  gardener: live('boss', {
    mood: 'love',
    look: 1,
    armsDo: ['hips', { to: [150, 290] }],
    holds: [undefined, prop('watering-can', 150, { flip: true, y: -44 })],
  }),
  can: prop('watering-can', 108),
  water,
  request,
  plastic: stack(
    cel('M-20,0H20L14,58H-14z', '#7CC7E8'),
    prop('tulip', 76, { y: -34 }),
    cel(roundRect(14, 8, 48, 28, 4), '#FFFFFF', { line: 3.5 }),
    at(words('塑料', 18), 38, 22),
  ),
  cactus: potted(prop('cactus', 88, { y: -34 }), { width: 62 }),
  board: welcome,
  leafBig: at(pothosLeaf(1.25, '#4AA851'), 0, 0),
  blind,
  shades,
  banner: poster(
    '#F7C95C',
    'rays',
    [at(chair, 0, 0, { scale: 0.72 }), 151, 226],
    [at(plant, 0, 0, { scale: 0.82 }), 151, 92],
    [at(shades, 0, 0, { scale: 0.92 }), 151, 138],
  ),
  1: plate,
  2: badge,
  3: tonic,
  4: leave,
  5: seal,
  6: blower,
  7: prop('watering-can', 100),
  8: prop('fountain-pen', 84),
  9: measured,
  10: prop('sun-with-face', 100),
});
