/** A room with seven locks, a boy who guards the door, and a wardrobe without a back. */
import {
  at,
  bust,
  C,
  card,
  cel,
  certificate,
  clothes,
  ellipse,
  fill,
  gradient,
  INK,
  LOOKS,
  line,
  live,
  named,
  note,
  onSurface,
  ownScene,
  path,
  pictures,
  polygon,
  prop,
  rod,
  roundRect,
  skyline,
  stack,
  stillCat,
  vapour,
  wardrobe,
  words,
} from '../../../../kit/index.ts';

/** Folded as neatly as a block of tofu: fold upon fold, flowers outside, lining inside. */
const quilt = stack(
  [34, 8, -18].map((y, i) =>
    stack(
      cel(roundRect(-66 + i * 2, y - 14, 132 - i * 4, 28, 14), '#F58FA8', {
        inside: fill([-44, -8, 28, 52].map((x) => ellipse(x + i * 9 - 8, y - 2, 7)).join(''), '#FFE3EA'),
      }),
      line(path`M${-54 + i * 2},${y + 6}H${60 - i * 2}`, '#FFFFFF', 6),
    ),
  ),
  cel('M-58,-30Q-54,-50 -40,-52H40Q54,-50 58,-30Q0,-20 -58,-30z', '#FBA9BC', {
    inside: fill(ellipse(-26, -40, 7) + ellipse(10, -38, 7) + ellipse(38, -42, 6), '#FFFFFF'),
  }),
);
/**
 * The waist edge bows up from y -44 at the sides to -48 in the middle, and the seam repeats that
 * curve ten units lower, so change both together. The legs end near y 46. The waist is 68 wide,
 * which lets the 80-wide bar of the hanger in hung show six units at either side.
 */
const longJohns = cel(path`M-34,-44Q0,-52 34,-44L38,46Q26,52 12,46L2,-14L-10,46Q-26,52 -38,46z`, '#F0717E', {
  inside: line(path`M-34,-34Q0,-42 34,-34`, '#C94A5C', 5),
});
/** On a hanger that hooks over the door. */
const hung = stack(
  rod('M0,-58V-92q0,-14 -14,-14', '#FFFFFF', 6, { line: 3.5 }),
  rod('M-40,-42L0,-62L40,-42z', '#FFFFFF', 7, { line: 3.5 }),
  longJohns,
);
/** One slipper from above: a sole, and a band with a flower. */
const mule = stack(
  cel('M-20,46Q-28,4 -25,-24Q-20,-52 2,-52Q26,-50 26,-22Q26,6 21,46Q2,62 -20,46z', '#FFDCE6', {
    inside: fill(ellipse(0, 34, 13, 14), '#F9BFD0'),
  }),
  cel('M-33,-20Q-26,-50 2,-50Q30,-48 34,-18L30,12Q2,-6 -30,12z', C.pink),
  cel(
    [0, 1, 2, 3, 4].map((i) => ellipse(Math.sin(i * 1.257) * 9, -22 + Math.cos(i * 1.257) * 9, 7)).join(''),
    '#FFFFFF',
    { line: 3 },
  ),
  fill(ellipse(0, -22, 6), C.yellow),
);
/** Cola that has been thought over: hot, with red dates. */
const tea = stack(
  rod('M8,-20L20,-52H34', C.red, 5, { line: 3 }),
  cel('M-27,-32H27L21,36H-21z', '#E6F6FB', { inside: fill('M-40,-18H40V50H-40z', '#8A3B2A') }),
  [-11, 9].map((x, i) => cel(ellipse(x, -16 + i * 3, 9, 7), '#D9333F', { line: 3 })),
  line('M-14,0v22', '#FFFFFF', 5, { opacity: 0.6 }),
);
/**
 * Lifted by 40 so that the vapour rises above the origin of whatever it is stacked with. The tea
 * and the offer share it. Both draw it before the mug or the dumpling, which therefore cover its
 * lower end.
 */
const steam = at(vapour(46, 2, 20), 0, -40);
/**
 * Gives one apple-slice ear. The strip runs from y -30 to 4 around its own origin, so the turn
 * swings it near its foot, and the shift then puts that foot at about y -16. Find 6 turns the left
 * ear by -16 and the right by 14, which spreads the tips, and draws the apple last to hide both
 * feet.
 */
const ear = (x: number, turn: number) =>
  at(cel(roundRect(-6, -30, 12, 34, 6), '#FFF3D6', { line: 3.5 }), x, -20, { turn });
/**
 * Two plain fills without an outline, because onSurface takes them as the paint for the cat in
 * find 9. The yellow band at y 6 to 14 comes second and so lies over the red. These numbers stay
 * in the outer coordinates while the cat is moved by 60, scaled to 0.72 and flipped, so a change
 * to the cat means fitting the sweater again.
 */
const sweater = stack(fill(roundRect(-60, -8, 78, 46, 6), C.red), fill(roundRect(-60, 6, 78, 8, 0), C.yellow));

const WALL = '#CFEAF2';
/**
 * Shared by the window and the doorway. The window's middle bar is a mere line in this colour, so
 * it reads as part of the frame only while the two agree.
 */
const FRAME = '#FFF6E3';
/**
 * The bed and the door on the banner both take this tone.
 */
const WOOD = '#E8A860';
/**
 * The glass lies 14 units inside the frame on all four sides: 184 by 208 becomes 156 by 180. The
 * skyline starts at -80,96, a little beyond the lower left corner of the glass, so no gap shows at
 * the edge. In the room the drawing is scaled to 0.8, and its rail spans about x 168 to 356, which
 * stops short of the door frame at 376.
 */
const pane = stack(
  cel(roundRect(-92, -104, 184, 208, 8), FRAME),
  cel(roundRect(-78, -90, 156, 180, 4), '#9FE0F7', { inside: at(skyline(170, '#C9EAF4', 3, 0.8), -80, 96), line: 4 }),
  line('M0,-90V90', FRAME, 10),
  cel(roundRect(-110, 96, 220, 20, 6), FRAME),
  rod('M-118,-112H118', '#C98A5A', 11),
);
/** From its foot: the cover hangs down in front. */
const bed = stack(
  cel('M-104,6V-84Q0,-128 104,-84V6z', WOOD, {
    inside: line('M-70,-90V6M-35,-98V6M0,-102V6M35,-98V6M70,-90V6', '#C98440', 6),
  }),
  [-106, 106].map((x) => [rod(path`M${x},-92V10`, '#C98440', 15), cel(ellipse(x, -102, 13), WOOD)]),
  cel(polygon([-74, -8], [74, -8], [106, 124], [-106, 124]), '#6FB9F2', {
    inside: fill([-70, -20, 30, 76].map((x) => ellipse(x, 100, 10, 6)).join(''), '#A9D8FA'),
  }),
  cel(roundRect(-62, -48, 124, 66, 24), '#FFFFFF', { shade: '#D5DDF0' }),
  cel(polygon([-106, 122], [106, 122], [104, 196], [-104, 196]), '#4F97D6', {
    inside: fill([-76, -26, 24, 74].map((x) => ellipse(x, 154, 10)).join(''), '#8CC8F5'),
  }),
);
/**
 * The lid comes after the body and overlaps it by eight units, from y -16 to -8, which hides the
 * body's top edge. The clasp comes last so that it covers the seam at y 30. This is a piece of its
 * own and not part of the room: placed at y 622, its lid starts at 582 and just covers the end of
 * the bed cover, near 586.
 */
const chest = stack(
  cel(roundRect(-100, -16, 200, 86, 10), '#F2B45A', { inside: line('M-100,30H100', '#C98A3A', 6) }),
  cel(polygon([-88, -40], [88, -40], [106, -8], [-106, -8]), '#FFCB7A'),
  cel(roundRect(-14, 18, 28, 26, 6), '#FFE9A8', { line: 4 }),
);
/**
 * The order is from back to front. Wallpaper stripes run from -20 to 1026 so that none ends inside
 * the picture, and the white skirting hides the seam between wall and floor at y 520. The doorway
 * comes after the floorboards because it has to cover them. Its frame spans x 376 to 612 with
 * jambs 20 wide, so the centre is 494. The scene hangs the barrier there, and the chain's ends,
 * 108 to either side, land at 386 and 602, the middle of the jambs. Move the doorway and the
 * barrier together.
 */
const room = ownScene(
  fill(path`M0,0H1000V520H0z`, WALL),
  fill([0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10].map((i) => path`M${i * 100 - 20},0h46v520h-46z`).join(''), '#BFE0EB'),
  fill(path`M0,520H1000V780H0z`, '#E8B48A'),
  line('M0,518H1000', '#FFFFFF', 16),
  line('M0,590H1000M0,670H1000M300,528L210,780M440,528L410,780M580,528L610,780M720,528L810,780', '#D89F74', 5),
  // the doorway, and the corridor behind it
  cel(roundRect(376, 150, 236, 466, 8), FRAME),
  fill(path`M396,170H592V610H396z`, gradient(['#FFE39A', '#F6BE62'])),
  at(pane, 262, 196, { scale: 0.8 }),
  at(bed, 262, 402, { scale: 0.94 }),
  at(prop('soccer-ball', 64), 60, 660),
  at(prop('backpack', 96), 930, 640),
);

/** What keeps her out: seven locks on one chain, and a sign. One slipper got past it. */
const barrier = stack(
  cel(ellipse(-37, 158, 25, 13), '#FFFFFF', { line: 4, inside: fill(ellipse(-54, 158, 12, 16), '#BFE3F8') }),
  line('M-108,0Q0,62 108,0', INK, 14),
  line('M-108,0Q0,62 108,0', '#D9DFEC', 7, { dash: '9 5' }),
  [-3, -2, -1, 0, 1, 2, 3].map((i) => prop('locked', 40, { x: i * 29, y: 46 - i * i * 2.8, line: 3.5 })),
  at(note([], { width: 150, height: 56, turn: -3 }), 0, 98),
  at(words('妈妈止步', 32, { colour: C.red }), 0, 98, { turn: -3 }),
);

/** It does not quite shut. */
const closet = stack(
  wardrobe({ width: 196, height: 446, colour: '#8E9BD0' }),
  fill('M-5,-408L9,-408L11,-44H-5z', '#FFE066'),
  // A hook for what passes by.
  cel(roundRect(-78, -436, 26, 30, 5), C.yellow, { line: 4 }),
);
/** Somebody in there has thought of everything. */
const offer = stack(
  cel('M-8,-24L16,-13V17L-8,16z', '#9A6CC0'),
  at(steam, 46, -12, { scale: 0.8 }),
  prop('dumpling', 66, { x: 46, y: -6 }),
  cel(ellipse(20, 4, 17, 15), '#FBCBA6', { line: 4, inside: line('M16,-8q10,3 8,9M16,2q10,3 8,9', '#D99A78', 3) }),
);
/** Who has not been here either. */
const grandmaInside = cel(roundRect(2, -418, 88, 380, 6), '#3B3468', {
  inside: at(bust({ ...LOOKS.grandma, mood: 'happy' }, 200), 46, -30, { scale: 0.86 }),
});
/** Between the coats somebody keeps house. */
const kitchen = stack(
  [-1, 1].map((side) =>
    cel(path`M${side * 176},-530L${side * 246},-552V6L${side * 176},-6z`, '#A9B4E2', {
      inside: line(path`M${side * 200},-470V-70`, '#8E9BD0', 7),
    }),
  ),
  cel(roundRect(-184, -540, 368, 540, 10), '#8E9BD0'),
  cel(path`M-162,-516H162V-14H-162z`, '#FFE08A'),
  line('M-162,-488H162', '#8A6FA8', 10),
  at(clothes({ outfit: 'coat', colour: C.teal }, 'hanger', 'top'), -118, -486, { scale: 0.9 }),
  at(clothes({ outfit: 'coat', colour: C.purple }, 'hanger', 'top'), 122, -486, { scale: 0.9 }),
  cel(roundRect(-196, -560, 392, 32, 8), '#A9B4E2'),
);
/** The stove before her, and dinner on it. */
const stove = stack(
  cel(roundRect(-150, -150, 300, 140, 8), C.red),
  cel(roundRect(-160, -166, 320, 22, 6), '#FFF6E3'),
  cel(roundRect(-64, -116, 128, 80, 10), '#4A3A5C', { inside: fill(ellipse(0, -34, 74, 46), '#FFB04A') }),
  [-52, 0, 52].map((x) => prop('dumpling', 62, { x, y: -238 + Math.abs(x) / 12, line: 4 })),
  cel('M-104,-226H104Q92,-166 0,-160Q-92,-166 -104,-226z', '#5B5A78'),
  rod('M-104,-220H-134M104,-220H134', '#5B5A78', 11),
);
/** Hides half of the window. */
const curtain = cel(
  path`M-46,-100H46Q40,-40 48,20Q52,66 44,98Q26,108 10,98Q-4,108 -18,98Q-32,108 -44,98Q-52,60 -46,16Q-40,-44 -46,-100z`,
  '#FFB54A',
  { inside: line('M-22,-100Q-16,0 -26,98M4,-100Q10,0 2,98M26,-100Q20,0 28,98', '#D98B2E', 4) },
);
/**
 * The ribbon is a V whose point lies at y -8, and the key is drawn after it at y 14, so the key
 * covers the point and seems to hang from it. The origin is where the wearer's chest takes the
 * drawing, hence the ribbon's ends lie above it at y -42.
 */
const KEY = stack(line('M-24,-42L0,-8L24,-42', C.red, 6), prop('key', 50, { turn: 45, y: 14 }));

export default pictures('f21870', {
  bg: room,
  barrier,
  closet,
  opened: grandmaInside,
  whiff: vapour(64, 3, 40),
  kitchen,
  stove,
  chest: named('chest', chest),
  caught: live('chengNuo', {
    mood: 'shock',
    look: 1,
    turns: 'right',
    armsDo: ['cheeks', 'point'],
    bears: { chest: KEY },
  }),
  // Her toes stay behind the chain; her arm does not.
  yanLi: live('yanLi', { mood: 'smug', look: -1, shoes: C.pink, armsDo: [{ to: [-118, 232] }, 'wave'] }),
  mother: live('yanLi', {
    mood: 'happy',
    face: { eyes: 'open' },
    look: -1,
    outfit: 'apron',
    armsDo: [{ to: [-112, 250] }, 'hips'],
    holds: [stack(rod('M0,30V-50', '#D9DFEC', 9, { line: 4 }), prop('dumpling', 64, { y: -66 }))],
  }),
  clock: prop('alarm-clock', 62),
  // One door, many locks, and somebody who has never been in here.
  banner: card.gap(
    WOOD,
    [128, 262],
    [bust({ ...LOOKS.yanLi, mood: 'smug', look: -1 }, 120), 200, 246, { scale: 1.12 }],
    [0, 1, 2].map((i) =>
      stack(
        line(`M106,${10 + i * 66}Q190,${42 + i * 66} 290,${10 + i * 66}`, INK, 15),
        line(`M106,${10 + i * 66}Q190,${42 + i * 66} 290,${10 + i * 66}`, '#D9DFEC', 7, { dash: '10 6' }),
      ),
    ),
    [0, 1, 2].map((i) => prop('locked', 48, { x: 96, y: 16 + i * 66, line: 3 })),
    [note([], { width: 84, height: 92, turn: -5 }), 38, 86],
    [words('妈妈', 33, { colour: C.red }), 38, 70, { turn: -5 }],
    [words('止步', 33, { colour: C.red }), 41, 106, { turn: -5 }],
  ),
  curtain,
  dumpling: prop('dumpling', 62),
  fed: prop('dumpling', 46),
  3: at(quilt, 0, 0, { scale: 0.92 }),
  4: hung,
  5: stack(steam, tea),
  /** She has never been in here; her hand has. */
  6: stack(ear(-12, -16), ear(10, 14), prop('red-apple', 62)),
  7: prop('video-game', 78),
  8: prop('cactus', 74),
  9: onSurface(at(stillCat('sit', { mood: 'smug', look: 1 }), 0, 60, { scale: 0.72, flip: true }), sweater),
  10: certificate('表姐三好', { width: 118, height: 78 }),
  11: at(mule, 0, 0, { turn: 62 }),
  12: note(['我没', '来过'], { width: 76, height: 76, size: 25 }),
  13: prop('socks', 58, { turn: -14 }),
  14: offer,
});
