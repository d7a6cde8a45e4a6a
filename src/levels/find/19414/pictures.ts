/** An old bedroom in a power cut: a torch has found who lives in the wardrobe and has not paid for three hundred years. */
import {
  at,
  bust,
  C,
  cast,
  cel,
  clock,
  clothes,
  ellipse,
  featherDuster,
  fill,
  gradient,
  groundShadow,
  INK,
  LOOKS,
  lightCone,
  line,
  live,
  note,
  ownScene,
  path,
  pictures,
  plaque,
  polygon,
  poster,
  prop,
  repaired,
  rod,
  roundRect,
  shade,
  shine,
  stack,
  stillCat,
  words,
} from '../../../../kit/index.ts';

/**
 * The wardrobe's front, doors and plinth are this colour or shades of it, 0.2 for the plinth, 0.34
 * for the doors and 0.5 for their panels. Shelves and drawer have a colour of their own and do not
 * follow.
 */
const WOOD = '#A8643F';
/**
 * It points to the right, with the origin inside the handle, where a hand closes on it. The head
 * is drawn second and covers the front end of the handle.
 */
const torch = stack(
  cel(roundRect(-34, -13, 66, 26, 7), C.red),
  cel(polygon([28, -15], [56, -27], [56, 27], [28, 15]), '#DDE3F0'),
);
/**
 * It stands on its origin: the box reaches from -104 up to 0, so the scene can place it by its
 * foot. The straps run 6 past the box at top and bottom to leave no gap at the edge.
 */
const trunk = stack(
  groundShadow(250, 24),
  cel(roundRect(-124, -104, 248, 104, 10), '#B9744A', {
    inside: stack(line('M-76,-110V10M76,-110V10', '#7A4632', 12), line('M-130,-72H130', '#7A4632', 6)),
  }),
  cel('M-124,-20V0H-96zM124,-20V0H96z', C.yellow, { line: 4 }),
);

/** What hangs on the rail, its hook at the origin. */
const hung = (colour: string, outfit: 'coat' | 'qipao') => at(clothes({ outfit, colour }, 'hanger'), 0, 0);
/**
 * The hook curls over the origin, from about 16 below it to 24 above, so a hanger placed on the
 * rail seems to hang from it. The bar lies at 46, and whatever is hung below has to allow for
 * that.
 */
const hanger = (colour: string) =>
  stack(rod('M0,16V2q14,-4 12,-18q-10,-14 -22,-2', colour, 6, { line: 4 }), rod('M0,16L-54,46H54z', colour, 9));
/**
 * Drawn in scene coordinates, so whatever hangs or stands in it must be placed by the same
 * numbers: the rail at y 238, the upper shelf at 190 and the floor at 600, between x 418 and 832.
 * The doors come before the body, which overlaps each of them by 12 and hides the hinge edges.
 * Drawn after it, they would stand in front of the frame.
 */
const wardrobe = stack(
  // Both doors stand open, towards us.
  cel(polygon([408, 56], [338, 20], [338, 742], [408, 690]), shade(WOOD, 0.34), {
    inside: line('M354,60L392,76V330L354,330zM354,390H392V640L354,672z', shade(WOOD, 0.5), 6),
  }),
  cel(polygon([842, 56], [934, 14], [934, 742], [842, 690]), shade(WOOD, 0.34)),
  cel(roundRect(384, 684, 482, 74, 8), shade(WOOD, 0.2)),
  cel(roundRect(396, 52, 458, 640, 8), WOOD),
  fill(roundRect(418, 74, 414, 530, 4), gradient(['#E8B679', '#D3925C'])),
  line('M418,74V604M832,74V604M418,74H832', INK, 5),
  cel(roundRect(412, 190, 426, 18, 4), '#C67F4E'),
  rod('M418,238H832', '#F2D79A', 8),
  cel(roundRect(412, 600, 426, 16, 4), '#C67F4E'),
);
/**
 * The origin is the middle of the front, where the lock sits. The open drawer keeps this origin,
 * because the rule for the pin hides one and shows the other in its place.
 */
const drawer = stack(
  cel(roundRect(-196, -26, 392, 52, 6), '#C67F4E', {
    inside: line(roundRect(-184, -16, 368, 32, 4), shade('#C67F4E', 0.25), 4),
  }),
  cel(ellipse(0, 0, 17), C.yellow, { inside: fill('M-4,-8h8l3,18h-14z', INK) }),
);
/**
 * The front is 412 wide against 392 for the closed one, so it seems to have come nearer. It starts
 * at y 6 while the dark inside ends at 14, which leaves no gap between them. The knob at 31 is the
 * middle of the front, 6 + 50 / 2.
 */
const drawerOpen = stack(
  cel(roundRect(-196, -26, 392, 40, 4), '#5A3040'),
  cel(roundRect(-206, 6, 412, 50, 6), '#D99562', { inside: line(roundRect(-192, 16, 384, 30, 4), '#B9744A', 4) }),
  cel(ellipse(0, 31, 15), C.yellow),
);
/**
 * Painted from back to front. Thirteen stripes 84 apart run from x 0 to 1008 and so span the wall;
 * the floor begins at 560, where they stop. The window bars follow the sky so that they cross it,
 * and the wardrobe comes last, in front of wall and floor.
 */
const room = ownScene(
  fill(path`M0,0H1000V780H0z`, '#3B3570'),
  line(Array.from({ length: 13 }, (_, i) => path`M${i * 84},0V560`).join(''), '#453F80', 18),
  fill(path`M0,560H1000V780H0z`, '#2C2757'),
  line('M0,560H1000', '#565098', 12),
  line('M0,640H1000M0,720H1000', '#38326A', 5),
  // A night without a lamp in any window.
  cel(roundRect(92, 90, 190, 200, 8), '#57509C'),
  cel(roundRect(108, 106, 158, 168, 4), '#232050', {
    inside: stack(
      fill('M100,240H140V200H176V226H214V186H280V290H100z', '#17153A'),
      fill(ellipse(222, 140, 17), '#F6EBC0'),
    ),
  }),
  line('M187,106V274M108,186H266', '#57509C', 9),
  cel(roundRect(-10, 560, 140, 24, 6), '#6A5A9A'),
  line('M10,584V740M110,584V740', '#4D4284', 16),
  wardrobe,
);

/** Open behind the wrist. */
const bangle = stack(
  rod('M-13,-10C-34,-6 -28,14 0,14S34,-6 13,-10', '#7FD0A0', 9, { line: 4 }),
  line('M-18,8Q0,16 18,8', '#CFF2DC', 4),
);
/**
 * Used on the banner, where it follows the torch in the list and so lies over the handle as a
 * closed hand.
 */
const fist = cel(ellipse(0, 0, 21, 19), '#FBCBA6');
/**
 * Shared by the landlady and the owner, so that whoever has the seat at the end sits in it the
 * same way. The const keeps the pose a literal and not just a string.
 */
const sitsHere = { pose: 'sit', shadow: false } as const;
/**
 * All four of the landlady's looks share these arms and props, so only her face changes between
 * them. The second hand holds the torch; moving it means moving the beam in the scene too.
 */
const seen = { armsDo: [{ to: [-70, 150] }, { to: [124, 176] }], holds: [prop('ledger', 84), torch] } as const;

/**
 * The landlady's looks are chosen by their place in the list: index.ts asks for entry 3, the
 * shocked one, at find 10, so a new look belongs at the end. The second outline in dark runs the
 * opposite way to the first and cuts a hole from it, which leaves the torch's side of the room
 * unshaded. The dust is three ellipses in a single fill, so its opacity does not add up where they
 * overlap. The chain repeats the colours of picture 7, since it stands for the part of that watch
 * that can be seen.
 */
export default pictures('f19414', {
  bg: room,
  trunk,
  coat1: hung('#7A5FB0', 'coat'),
  coat2: hung('#C8553D', 'qipao'),
  hanger: hanger('#FF5FA2'),
  hatBox: stack(
    at(stillCat('sit'), 0, -18, { scale: 0.5 }),
    cel(roundRect(-56, -50, 112, 50, 6), '#F7B8CE', { inside: line('M-56,-25H56', '#FFFFFF', 9) }),
  ),
  ghost: live('ghost', { pose: 'kneel', shadow: false, mood: 'scared', look: -1, armsDo: ['up', 'up'] }),
  landlady: repaired(
    'landlady',
    { ...sitsHere, look: 1 },
    {
      whole: [
        { ...seen, mood: 'doubt' },
        { ...seen, mood: 'love' },
        { ...seen, mood: 'angry' },
        { ...seen, mood: 'shock' },
      ],
    },
  ),
  beam: lightCone(600, { width: 700 }),
  // All that the torch does not reach.
  dark: fill('M0,0H1000V780H0zM424,552L812,780H1000V0H744z', '#17133C', { opacity: 0.42 }),
  owner: live('ghost', {
    ...sitsHere,
    mood: 'smug',
    look: 1,
    armsDo: [{ to: [-70, 150] }, { to: [112, 186] }],
    holds: [prop('diya-lamp', 96, { y: -26 })],
  }),
  deed: stack(
    note([], { width: 184, height: 222, turn: 3 }),
    at(words('房契', 40, { colour: '#3D2436' }), -4, -74, { turn: 3 }),
    // Whose house it is can be seen.
    cel('M-58,18H58V84H-58z', '#FFD88A'),
    cel('M-74,22L0,-46L74,22z', '#E8606C'),
    at(bust({ ...LOOKS.ghost, mood: 'smug' }, 40), 0, 84, { scale: 0.5 }),
    at(plaque('真', 30, { colour: C.red }), 64, 92, { turn: -10 }),
  ),
  thumb: cel(ellipse(0, 0, 18, 14), '#D5DCF5', { line: 4 }),
  // Whoever owes the rent lives in the wardrobe, and wears the sheet.
  debtor: live('landlady', {
    pose: 'floor',
    shadow: false,
    mood: 'cry',
    look: -1,
    wears: [
      ['rainHood', '#FFFFFF'],
      ['blanket', '#FFFFFF'],
    ],
  }),
  hem: cel(
    'M-46,-116Q0,-98 46,-116C62,-84 74,-40 84,-6Q62,10 42,-4Q20,12 0,-2Q-20,12 -42,-4Q-62,10 -84,-6C-74,-40 -62,-84 -46,-116z',
    '#FFFFFF',
    {
      shade: '#D9D3EC',
      inside: line('M-30,-80Q-38,-40 -40,-8M28,-84Q36,-44 40,-8M0,-70V-10', '#D9D3EC', 5),
    },
  ),
  holes: fill(ellipse(-20, 0, 9, 14) + ellipse(20, 0, 9, 14), INK),
  light: shine(230),
  banner: poster(
    '#2F2966',
    'plain',
    [cel(polygon([48, 138], [320, -40], [320, 230]), '#E8B679', { line: 0.5 }), 0, 0],
    [hanger('#FF5FA2'), 268, 14],
    [
      cast('ghost', { pose: 'kneel', shadow: false, mood: 'scared', look: -1, armsDo: ['up', 'up'] }),
      206,
      306,
      { scale: 0.92 },
    ],
    [bangle, 131, 106, { turn: -22, scale: 0.8 }],
    [torch, 10, 146, { scale: 0.86, turn: -14 }],
    [fist, 2, 150],
  ),
  duster: featherDuster(120),
  // Cut last month.
  nail: stack(line('M0,0L-2,66', INK, 5), cel(ellipse(0, 0, 9), '#C3CBDD', { line: 4 })),
  key: stack(prop('key', 84), line('M-22,22Q-34,40 -22,52', INK, 4), at(plaque('新', 26, { colour: C.red }), -16, 62)),
  dust: fill([ellipse(-30, 10, 46, 30), ellipse(26, 4, 48, 34), ellipse(0, -20, 36, 26)].join(''), '#B9AFC6', {
    opacity: 0.9,
  }),
  drawer,
  drawerOpen,
  1: stack(
    cel(ellipse(0, 0, 40), '#C98A3E'),
    cel(ellipse(0, 0, 29), '#F2D79A', { inside: line('M-16,6l20,-22M-4,16l20,-22', '#FFFFFF', 5) }),
  ),
  2: stack(
    rod('M-28,18L30,-24', '#DDE3F0', 5, { line: 3.5 }),
    cel(ellipse(34, -28, 12), '#DDE3F0'),
    cel(ellipse(34, -28, 5), C.red, { line: 2.5 }),
  ),
  3: stack(
    cel('M-44,16C-46,-10 -20,-20 -6,-4C14,-2 44,-14 52,-4C52,12 30,20 -44,16z', C.red, {
      inside: fill(ellipse(20, 4, 8, 5) + ellipse(-22, 6, 6, 5), C.yellow),
    }),
  ),
  4: bangle,
  5: stack(
    cel('M-46,-16Q-34,34 -16,36H16Q34,34 46,-16z', '#FFFFFF', {
      shade: '#C9D6EE',
      inside: line('M-36,4q9,10 18,0q9,-10 18,0q9,10 18,0q9,-10 18,0', '#3F6FC8', 5),
    }),
    cel(ellipse(0, -16, 46, 10), '#DCE8F8'),
  ),
  6: stack(
    [0, 1, 2, 3].map((i) =>
      stack(
        cel(ellipse(i * 15 - 22, (i % 2) * 6, 15), '#D9A03E', { line: 3.5 }),
        cel(roundRect(i * 15 - 26, (i % 2) * 6 - 4, 8, 8, 1), '#6A4A2E', { line: 2 }),
      ),
    ),
  ),
  7: stack(
    rod('M0,-30Q-6,-64 28,-76', C.yellow, 5, { line: 3 }),
    cel(roundRect(6, -94, 56, 22, 5), '#5F4795', { line: 4 }),
    cel(ellipse(0, 0, 34), C.yellow),
    clock({ size: 54, hour: 12 }),
  ),
  /** So much of it looks out of the pocket. */
  chain: stack(
    rod('M-8,6Q-14,34 2,36T14,12', C.yellow, 6, { line: 3 }),
    cel(roundRect(-28, -14, 56, 24, 5), '#5F4795', { line: 4 }),
  ),
  8: prop('diya-lamp', 78),
  9: prop('abacus', 82),
  10: stack(note(['房契', '白帕'], { width: 76, height: 84, turn: -4 }), cel(ellipse(18, 24, 11), C.red, { line: 3 })),
  12: stack(
    at(hanger('#E0AA6C'), 0, -92),
    cel('M-40,-50Q0,-66 40,-50L52,60Q30,46 16,60Q0,46 -16,60Q-30,46 -52,60z', '#FFFFFF', {
      shade: '#D9D3EC',
      inside: fill(ellipse(-14, -24, 7, 10) + ellipse(14, -24, 7, 10), '#3D2436'),
    }),
  ),
  13: prop('spider-web', 104, { line: 0 }),
});
