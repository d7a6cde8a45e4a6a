/** An old bathhouse that opens again this evening; the first guest has brought a notebook. */
import {
  at,
  basin,
  C,
  card,
  cel,
  centred,
  clipTo,
  clock,
  creature,
  type Drawing,
  door,
  ellipse,
  fill,
  frozen,
  halfHidden,
  headOf,
  INK,
  LOOKS,
  ladder,
  line,
  live,
  note,
  oilLamp,
  ownScreen,
  paperBoat,
  path,
  person,
  pictures,
  plaque,
  polygon,
  prop,
  repaired,
  rod,
  roundRect,
  shelf,
  stack,
  steam,
  table,
  vase,
  words,
} from '../../../../kit/index.ts';

/**
 * Both states share the frame and the three slats, so swapping one for the other moves nothing.
 * Open adds the white strokes of the draught, which start at y 56, below the frame's edge at y 40.
 * When shut, open && line(...) is false, and stack is handed that in place of a drawing.
 */
const grate = (open: boolean) =>
  stack(
    cel(roundRect(-50, -40, 100, 80, 8), '#B9A58C'),
    cel(roundRect(-38, -28, 76, 56, 4), open ? '#3A2F4A' : '#D9C7AC', { line: 4 }),
    line('M-34,-12H34M-34,4H34M-34,20H34', open ? '#8F86A8' : '#A08C72', 5),
    open && line('M-20,56q8,14 0,26M6,56q8,14 0,26M32,56q8,14 0,26', '#FFFFFF', 5, { opacity: 0.8 }),
  );
/**
 * The outer box is the same for both states. Shut, the inner square is wood with a lock on it;
 * open, it turns dark and the leaf swings out from its left edge at x -52 to x -88, which is 24
 * beyond the box. The rust is a picture of its own, because soap takes it off while the chest is
 * still shut.
 */
const chest = (open: boolean) =>
  stack(
    cel(roundRect(-64, -64, 128, 128, 8), '#A9683F'),
    open
      ? stack(cel(roundRect(-52, -52, 104, 104, 4), '#4A3040'), cel('M-52,-52L-88,-40V62L-52,52z', '#C9824E'))
      : stack(cel(roundRect(-52, -52, 104, 104, 4), '#C9824E'), prop('locked', 46)),
  );
/**
 * Drawn around the origin and placed afterwards, so the turn is about the petal's own middle. The
 * last scene calls it with 0, 0 and places the result once more, to enlarge it.
 */
const petal = (x: number, y: number, turn: number) =>
  at(cel(ellipse(0, 0, 13, 8), '#FF86AE', { line: 3 }), x, y, { turn });
/**
 * Used twice: as the picture of the loose towel and, 30 higher, as the hat that she wears once it
 * is given to her. A change here shows in both. It is centred on the origin, 88 by 36.
 */
const towel = stack(
  cel(roundRect(-44, -18, 88, 36, 10), '#FFFFFF'),
  line('M-36,2H36', '#E8505A', 6),
  at(words('囍', 20, { colour: '#E8505A' }), 0, -10),
);
/**
 * One outline for both the dark filling and its edge, so the two cannot drift apart. It is painted
 * into the door for good, 160 above the door's origin; the patch is a separate picture, whose
 * boards are 120 wide against the hole's 82.
 */
const hole = polygon([-34, -30], [-6, -44], [30, -34], [40, 2], [18, 40], [-20, 34], [-42, 6]);

/** The handle lies across, or along when water runs. */
const tap = (handle: Drawing) =>
  stack(
    line('M34,-20H-6Q-20,-20 -20,0V10', '#3D2436', 24),
    line('M34,-20H-6Q-20,-20 -20,0V10', '#B9C4D6', 13),
    line('M12,-42V-30', '#3D2436', 8),
    handle,
  );
/**
 * Shared by her four pictures here: as guest, boiled, iced and in the last scene. Each spreads it
 * first and puts its own skin, mood or colour after it, since later keys win; the other way round,
 * these would be lost. The const assertion keeps 'towel' a literal instead of any string.
 */
const bathing = { ...LOOKS.heManyi, outfit: 'towel', colour: '#FBCBA6' } as const;

/** What she has put on everything that is nearly right. */
const slip = (turn = 0): Drawing =>
  plaque('差一点', 24, { colour: '#FFE08A', ink: '#C0392B', height: 38, turn, line: 4 });

/**
 * Colours the front of the tub in the room and of the large one in the last scene, so that they
 * pass for the same tub.
 */
const WOOD = '#D9965A';
/** The tub stands on its stove like a pot, its mouth tilted towards us. Origins in the middle of the mouth. */
const RX = 222;
/**
 * About a third of RX, which is what tilts the mouth. Pond and water take 6 off both radii, 216 by
 * 66, so a little of the dark inside stays visible around them. The large tub of the last scene
 * has its own radii and does not follow a change here.
 */
const RY = 72;
/**
 * The far half of the tub, kept apart from the body so that she can sit between the two: the
 * banner stacks mouth, head and body in this order. The outer ellipse is 16 wider and 13 higher
 * than the opening on each side, and the body repeats these numbers to meet it without a step.
 */
const mouth = stack(
  cel(ellipse(0, 0, RX + 16, RY + 13), '#EDB87C', { line: 6 }),
  cel(ellipse(0, 0, RX, RY), '#7A4C30', {
    line: 5,
    inside: line([-170, -110, -50, 10, 70, 130, 186].map((x) => path`M${x},-90V60`).join(''), '#633B25', 5),
  }),
);
/**
 * The near half, which must lie over her. Its upper edge is the lower arc of the outer rim,
 * sagging to y 85 in the middle, so the opening stays free for mouth and bather. The staves narrow
 * towards the bottom: one from x 190 ends at 190 * 0.86, about 163. Each hoop is one path drawn
 * twice, 19 wide in ink and then 10 wide in yellow, which leaves 4.5 of outline on either side.
 * The last shape is the front of the rim, a crescent between outer and inner arc, 13 high at its
 * middle.
 */
const body = stack(
  cel(path`M${-RX - 16},0A${RX + 16},${RY + 13} 0 0 0 ${RX + 16},0L202,176Q0,250 -202,176z`, WOOD, {
    line: 6,
    inside: stack(
      line([-190, -128, -64, 0, 64, 128, 190].map((x) => path`M${x},0L${x * 0.86},260`).join(''), '#B5753F', 5),
      line('M-240,70Q0,186 240,70M-240,150Q0,262 240,150', INK, 19),
      line('M-240,70Q0,186 240,70M-240,150Q0,262 240,150', '#F2C14E', 10),
    ),
  }),
  cel(path`M${-RX - 16},0A${RX + 16},${RY + 13} 0 0 0 ${RX + 16},0H${RX}A${RX},${RY} 0 0 1 ${-RX},0z`, '#EDB87C', {
    line: 5,
  }),
);
/**
 * Pond, surface, basin and sea all take this value. They are separate layers, behind her and
 * before her, and would show a seam where they meet if one of them differed.
 */
const BLUE = '#7FD0E8';
/** Water before her, up to the chest. */
const surface = (rx: number, ry: number) =>
  fill(path`M${-rx},0A${rx},${ry} 0 0 0 ${rx},0Q${rx / 2},-12 0,-2T${-rx},0z`, BLUE);
/**
 * Fixes the order of arguments for the boats of this level: the print first, then size and colour.
 * Complaints keep the yellow default, close to that of the slips; only the last boat, printed 满意,
 * passes a pink of its own.
 */
const boat = (print: string, size = 96, colour = '#FFE9A8') => paperBoat(size, { colour, print });

/** The room that had been shut for ten years: plaster above, tiles below. */
const room = ownScreen(
  fill('M0,0H1000V1750H0z', '#E2C08E'),
  fill('M0,300H1000V470H0z', '#8A5A3C'),
  line('M0,470H1000', INK, 6),
  line('M300,500l-16,40 20,34 -12,44M760,486l18,36 -14,30', '#C79E68', 5),
  fill('M0,760H1000V1120H0z', '#8FBFB0'),
  line(
    Array.from({ length: 6 }, (_, i) => path`M0,${760 + i * 62}H1000`).join('') +
      Array.from({ length: 13 }, (_, i) => path`M${20 + i * 80},760V1120`).join(''),
    '#79A99A',
    5,
  ),
  line('M0,760H1000', INK, 5),
  fill('M0,1120H1000V1750H0z', '#9A6A4E'),
  line('M0,1120H1000', INK, 6),
  // The pipe comes down from the roof.
  rod('M676,300V700', '#8E96AE', 16),
);
/** A sole with its five toes, out of the water. */
const foot = stack(
  [
    [-30, -92, 21, 24],
    [0, -96, 14, 17],
    [22, -90, 12, 15],
    [40, -80, 11, 13],
    [55, -66, 10, 12],
  ].map(([x = 0, y = 0, rx = 0, ry = 0]) => cel(ellipse(x, y, rx, ry), '#F7A98E', { line: 5 })),
  cel('M-50,-72C-40,-96 40,-88 60,-56C66,-30 40,-6 42,60H-34C-34,10 -60,-30 -50,-72z', '#F7A98E', {
    line: 5.5,
    inside: fill(`${ellipse(2, -50, 42, 20)}${ellipse(4, 50, 26, 24)}`, '#FFC9B0'),
  }),
);
/** The words run, and run out. */
const soaked = stack(
  cel('M-150,-96Q-80,-122 -6,-96L4,112L-136,130z', '#FFE08A', { line: 6 }),
  cel('M-6,-96Q70,-128 132,-92Q160,-84 150,-44L146,130L4,112z', '#FFEDB0', { line: 6 }),
  cel('M104,-106Q150,-104 158,-46Q126,-50 104,-106z', '#E8C870', { line: 5 }),
  at(words('差', 92, { colour: '#4A5FA0' }), -74, -34, { turn: -6 }),
  at(words('一点', 62, { colour: '#4A5FA0' }), 74, -24, { turn: 7 }),
  line(
    'M-106,-2Q-112,30 -104,66M-72,4Q-68,50 -76,96M-42,-4V40M46,4Q40,30 48,58M78,8Q84,50 76,92M108,10V46',
    '#4A5FA0',
    8,
  ),
  line('M-2,-90L4,108', '#C98A54', 7),
  fill('M-190,86q22,-16 44,0t44,0t44,0t44,0t44,0t44,0t44,0t44,0V150H-190z', '#7FC0E0', { opacity: 0.86 }),
  fill(`${ellipse(-76, 112, 40, 13)}${ellipse(74, 110, 46, 14)}`, '#4A5FA0', { opacity: 0.55 }),
  line('M-190,86q22,-16 44,0t44,0t44,0t44,0t44,0t44,0t44,0t44,0', '#FFFFFF', 10),
);
/** Complaints at sea, and the notebook that they come from. */
const FLEET: readonly (readonly [x: number, y: number, size: number, turn: number])[] = [
  [-262, -40, 92, -8],
  [-262, 70, 112, 6],
  [256, -34, 92, 8],
];
/**
 * The order of layers makes the depth: water, petals and boats, then her legs, the notebook and
 * the feet, and at the end a white ripple across the ankles, without which the feet would lie on
 * the water. The lower edge is an arc of 336 by 220, the same radii as the water in basin, so the
 * two coincide. Petals are scattered by remainders instead of chance and fall alike each time: for
 * i = 3, x is 471 % 560 - 280 = 191 and y is 183 % 150 - 10 = 23.
 */
const sea = stack(
  fill('M-336,0A336,220 0 0 0 336,0Q170,-20 0,-4T-336,0z', BLUE),
  line('M-200,60q16,-10 32,0t32,0M150,30q16,-10 32,0t32,0', '#E6FAFF', 7),
  [0, 1, 2, 3, 4, 5].map((i) =>
    at(petal(0, 0, i * 40), ((i * 157) % 560) - 280, ((i * 61) % 150) - 10, { scale: 1.4 }),
  ),
  FLEET.map(([x, y, size, turn]) => at(boat('差一点', size), x, y, { turn })),
  // Her legs, under water.
  line('M-10,40Q80,96 158,142M20,16Q120,60 222,120', '#E9B3A6', 46, { opacity: 0.75 }),
  at(soaked, -50, 92, { turn: -7, scale: 0.92 }),
  at(foot, 160, 112, { turn: -8, scale: 0.76, flip: true }),
  at(foot, 224, 90, { turn: 10, scale: 0.76 }),
  line('M112,152q17,-12 34,0t34,0t34,0t34,0', '#FFFFFF', 8),
);
/**
 * Only the background of the last scene, which the level cuts to when it closes; basin, sea and
 * rim are pictures of their own. The two lamps are placed at y 430 and their hooks at y 404, on
 * the beam between 380 and 440, so beam and lamps have to move together. Steam comes last, over
 * the tiles and the ladder.
 */
const bliss = ownScreen(
  fill('M0,0H1000V1750H0z', '#D9A66A'),
  fill('M0,720H1000V1750H0z', '#7FAF9F'),
  line(
    Array.from({ length: 9 }, (_, i) => path`M0,${720 + i * 74}H1000`).join('') +
      Array.from({ length: 11 }, (_, i) => path`M${10 + i * 96},720V1400`).join(''),
    '#6C9C8C',
    6,
  ),
  line('M0,720H1000', INK, 6),
  cel('M-20,380H1020V440H-20z', '#8A5A3C', { line: 6 }),
  [230, 640].map((x) =>
    stack(
      at(oilLamp({ lit: true }), x, 430, { scale: 1.3 }),
      cel(ellipse(x, 404, 14), '#8E5636'),
      line(path`M${x},414v18q0,14 16,12`, '#3D2436', 9),
    ),
  ),
  at(ladder({ height: 640, lean: -90 }), 850, 1180),
  at(steam(260), 330, 800),
  at(steam(240), 690, 820),
);

/** How warm it is for her. */
const warning = (colour: string) => stack(cel(ellipse(0, 0, 50), colour), prop('thermometer', 68));

/**
 * In he, the numbers that wear passes pick an entry by its place. For head, 0 is doubt, 2 dizzy
 * and 3 scared, as LOOKS in bath.ts expects, so new moods belong at the end. In the other three
 * lists the place on the body comes first: book starts with the note and has nothing at 1, as
 * after the match, while cup and hat start with nothing and gain their drawing when mended. The
 * cooled coffee is the hot one clipped to y -14 and below, which cuts off the steam.
 */
export default pictures('f19289', {
  hot: warning('#E0453A'),
  cold: warning('#4F7FC0'),
  bg: room,
  bliss,
  basin: stack(
    cel(ellipse(0, 0, 372, 254), '#EDB87C', { line: 8 }),
    cel(ellipse(0, 0, 342, 226), '#7A4C30', { line: 6 }),
    fill(ellipse(0, 0, 336, 220), BLUE),
  ),
  sea,
  rim: stack(
    cel(path`M-372,0A372,254 0 0 0 372,0L330,420H-330z`, WOOD, {
      line: 8,
      inside: line('M-380,150Q0,420 380,150', '#F2C14E', 20),
    }),
    cel(path`M-372,0A372,254 0 0 0 372,0H342A342,226 0 0 1 -342,0z`, '#EDB87C', { line: 7 }),
  ),
  last: boat('满意', 128, '#FFB8C4'),
  door: stack(
    door({ width: 124, height: 270, colour: '#9A6A48' }),
    at(stack(fill(hole, '#3F3A78'), line(hole, '#3D2436', 5)), 0, -160),
  ),
  patch: stack(
    at(cel(roundRect(-60, -13, 120, 26, 5), '#E3B97E'), 0, -14, { turn: -12 }),
    at(cel(roundRect(-60, -13, 120, 26, 5), '#D9A868'), 0, 16, { turn: 8 }),
  ),
  tap: tap(cel(roundRect(-10, -58, 44, 16, 8), C.red)),
  tapOpen: tap(at(cel(roundRect(-22, -8, 44, 16, 8), C.green), 12, -52, { turn: 60 })),
  stream: stack(line('M0,-60V60', '#8FD8F2', 16), line('M-3,-60V60', '#E6FAFF', 5)),
  mouth,
  pond: fill(ellipse(0, 0, RX - 6, RY - 6), BLUE),
  water: stack(surface(RX - 6, RY - 6), line('M-130,26q14,-9 28,0t28,0M80,24q14,-9 28,0t28,0', '#E6FAFF', 5)),
  tub: body,
  slip: slip(-6),
  boat: boat('差一点', 74),
  clock: clock({ size: 96 }),
  bench: table({ width: 200, height: 66 }),
  ladder: ladder({ height: 330, lean: -40 }),
  /** Held by its rim. */
  tray: stack(cel(ellipse(0, 0, 52, 13), '#C9D3E2', { line: 5 }), cel(ellipse(44, 0, 15, 13), '#FFD0A8', { line: 4 })),
  oven: stack(
    cel('M-190,0L-170,-92H170L190,0z', '#C9705C', {
      line: 6,
      inside: line(
        'M-190,-60H190M-190,-30H190M-110,-92V-60M100,-92V-60M-140,-60V-30M140,-60V-30M-100,-30V0M110,-30V0',
        '#9A4F44',
        5,
      ),
    }),
    cel('M-56,0V-34Q0,-88 56,-34V0z', '#3A2432', { line: 5 }),
  ),
  fire: prop('fire', 64),
  steam: steam(330),
  vent: grate(true),
  ventShut: grate(false),
  hook: stack(cel(ellipse(0, -8, 11, 11), '#8E5636'), line('M0,0V14q0,12 14,10', '#3D2436', 7)),
  ledge: shelf([vase(70)], { width: 120 }),
  chest: chest(false),
  chestOpen: chest(true),
  rust: stack(
    fill('M-18,0q6,-8 14,-2q6,6 0,14q-8,8 -14,0q-4,-6 0,-12z', '#C9582B'),
    fill('M4,8q8,-4 12,4t-6,12q-10,0 -10,-8z', '#C9582B'),
    line('M-8,14v14M10,22v12', '#C9582B', 5),
  ),
  towel,
  he: halfHidden(
    repaired(
      'heManyi',
      { ...bathing, mood: 'doubt', pose: 'shrug' },
      { head: ['doubt', 'happy', 'dizzy', 'scared'] },
      {
        book: ['rightHand', at(note(['差', '一点'], { width: 64, height: 78, colour: '#FFE08A' }), 8, -34), false],
        cup: ['leftHand', false, at(prop('hot-beverage', 62), -4, -24)],
        hat: ['hair', false, at(towel, 0, -30)],
      },
    ),
    100,
  ),
  /** What becomes of a bath without water, and of one without a fire. */
  boiled: creature('何曼仪', stack(person({ ...bathing, skin: '#F0705E', mood: 'dizzy' }), steam(200))),
  iced: creature('何曼仪', frozen(person({ ...bathing, skin: '#B9D8F0', mood: 'scared' }))),
  cheng: live('grandpa', {
    mood: 'happy',
    look: -1,
    wears: ['moustache', 'neckTowel'],
    armsDo: [{ to: [-46, 180] }, { to: [70, 210] }],
  }),
  chengLast: live('grandpa', {
    mood: 'laugh',
    look: -1,
    wears: ['moustache', 'neckTowel'],
    armsDo: [{ to: [-116, 258] }, 'hips'],
  }),
  heLast: live('heManyi', {
    ...bathing,
    skin: '#FFB49A',
    colour: '#FFB49A',
    mood: 'love',
    face: { eyes: 'arc' },
    wears: [['towel', '#FFFFFF']],
    armsDo: [{ to: [-150, 150] }, { to: [150, 150] }],
  }),
  plank: at(cel(roundRect(-46, -12, 92, 24, 5), '#E3B97E', { inside: line('M-34,0H10', '#B98A52', 4) }), 0, 0, {
    turn: -20,
  }),
  match: stack(
    cel(roundRect(-36, -20, 72, 44, 5), '#E8505A'),
    at(words('火柴', 24, { colour: '#FFE08A' }), 0, 2),
    line('M-20,-24L14,-46', '#E3B97E', 7),
    fill(ellipse(16, -47, 7, 7), '#C0304A'),
  ),
  bucket: stack(prop('bucket', 88), at(prop('ice', 40), 0, -30)),
  wrench: prop('wrench', 84),
  brush: stack(
    cel(roundRect(-44, -16, 88, 24, 10), '#C9824E'),
    line('M-34,10V30M-20,10V32M-6,10V32M8,10V32M22,10V32M34,10V30', '#B98A52', 9),
  ),
  soap: prop('soap', 84),
  fan: prop('folding-hand-fan', 90),
  comb: cel('M-46,-26H46V-4H38V30H30V-4H20V30H12V-4H2V30H-6V-4H-16V30H-24V-4H-34V30H-42V-4H-46z', '#FF9CB8'),
  foam: stack(
    [-70, -30, 8, 50, 90].map((x, i) => cel(ellipse(x, (i % 2) * 8, 26 - (i % 3) * 4), '#FFFFFF', { line: 4 })),
  ),
  ashes: stack(line('M-26,-12L22,-4M-20,-2L26,-14', '#8A6A5C', 9)),
  lamp: oilLamp(),
  lampLit: oilLamp({ lit: true }),
  petals: stack(
    basin(86),
    [0, 1, 2, 3, 4, 5, 6].map((i) => petal(((i * 37) % 70) - 34, ((i * 23) % 44) - 20, i * 50)),
  ),
  floating: stack([0, 1, 2, 3, 4, 5, 6].map((i) => petal(((i * 97) % 300) - 150, ((i * 11) % 26) - 10, i * 40))),
  rose: prop('rose', 84),
  key: stack(line('M0,-30V-74', INK, 5), prop('old-key', 72, { turn: -45 })),
  coffee: prop('hot-beverage', 76),
  /** It steams no longer. */
  coffeeCool: clipTo(prop('hot-beverage', 76), 'M-50,-14H50V50H-50z'),
  banner: card.plain(
    card.ground('plain', '#8FBFB0'),
    [mouth, 134, 118, { scale: 0.56 }],
    [centred(headOf({ ...LOOKS.heManyi, mood: 'doubt' })), 134, 76, { scale: 0.86 }],
    [body, 134, 118, { scale: 0.56 }],
    [at(slip(8), 0, 0, { scale: 1.3 }), 242, 54],
    [at(slip(-10), 0, 0, { scale: 1.1 }), 178, 158],
  ),
});
