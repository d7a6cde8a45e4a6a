/** The living room after a storm. The two accused sit on what is left of the sofa, and red wool leads from ruin to ruin back to one of them. */
import {
  aquarium,
  at,
  bookshelf,
  C,
  cabinet,
  cat,
  cel,
  type Drawing,
  dog,
  ellipse,
  fill,
  halfHidden,
  INK,
  light,
  line,
  live,
  ownScene,
  path,
  pawPrint,
  photo,
  pictures,
  poster,
  potted,
  prop,
  put,
  quilt,
  rod,
  roundRect,
  rug,
  slipper,
  sofa,
  stack,
  stillCat,
  television,
  window,
  words,
} from '../../../../kit/index.ts';

/**
 * Shared by the sofa and, lightened, by the torn strip that is find 2, so that the strip is seen
 * to belong to the sofa. Change it here and both stay alike.
 */
const TEAL = '#62C2CC';
/**
 * The thread, the tangle and the wool on the confession must look like one yarn, so they all take
 * their colour from here.
 */
const WOOL = '#F2465A';
/**
 * Fixes colour and thickness and leaves only the way open. The way is in the coordinates of
 * whatever uses it: the long thread counts from the corner of the scene, the tangle from its own
 * middle.
 */
const wool = (way: string) => rod(way, WOOL, 6);
/** Scratched down to the stuffing. */
const fringe = (width: number, length: number, colour: string) =>
  stack(
    Array.from({ length: Math.round(width / 13) }, (_, i) =>
      rod(
        path`M${i * 13 - width / 2},0q${i % 2 ? 8 : -8},${length / 2} ${(i % 3) * 3 - 3},${length + (i % 3) * 9}`,
        colour,
        6,
      ),
    ),
  );

/**
 * Painted from back to front. The 13 stripes are 34 wide and start every 80, so the last runs from
 * 960 to 994. The white board from 506 to 524 comes after wall and floor because it has to cover
 * the seam between them at 520. Furniture follows, and the rug last, so that it lies over the
 * boards.
 */
const room = ownScene(
  '#FDEBD6',
  fill(Array.from({ length: 13 }, (_, i) => roundRect(i * 80, 0, 34, 520, 0)).join(''), '#FBE2C8'),
  fill('M0,520H1000V780H0z', '#DDB08A'),
  line('M0,584H1000M0,664H1000M120,520L40,780M380,520L340,780M640,520L680,780M880,520L980,780', '#CF9F78', 5),
  fill('M0,506H1000V524H0z', '#FFF6E6'),
  put(window({ width: 210, height: 240 }), 150, 230),
  put(cabinet({ width: 220, height: 130 }), 806, 560),
  put(television({ width: 210 }), 806, 432),
  put(bookshelf({ width: 130, height: 330 }), 945, 570),
  put(rug({ width: 760 }), 500, 690),
);
/**
 * Pass 1 for the left half and -1 for the right: every x is multiplied by it, which mirrors the
 * outline and its folds alike. The straight edge is the outer one. At 48 the left half reaches
 * from -4 to 106 at the hem; at 252 the right one reaches from 304 back to 194, and the window
 * shows between them.
 */
const curtain = (side: number) =>
  cel(path`M${-52 * side},-170H${52 * side}Q${30 * side},40 ${58 * side},190H${-52 * side}z`, '#B4C1F0', {
    inside: line(
      path`M${-22 * side},-170Q${-30 * side},40 ${-18 * side},190M${14 * side},-170Q0,40 ${22 * side},190`,
      '#98A8E2',
      7,
    ),
  });

/** A mug in two halves, and what was in it. */
const brokenMug = stack(
  fill(ellipse(4, 30, 72, 15), '#8A4F2E'),
  line('M36,-14q26,2 18,22t-26,8', INK, 17),
  line('M36,-14q26,2 18,22t-26,8', '#FFF6E3', 8),
  cel('M-44,-26L-8,-30L-14,-14L-2,-2L-16,12L-8,28L-30,26Q-46,4 -44,-26z', '#FFF6E3'),
  cel('M8,-26L42,-20Q42,12 26,30L4,28L-2,14L12,0L0,-12z', '#FFF6E3'),
  cel('M-66,26l16,-14l6,18zM54,36l18,-10l2,16z', '#FFF6E3', { line: 4 }),
);
/**
 * The brim comes after the crown and hides its lower end. It reaches up to -5 in the middle, so it
 * also overlaps the red band, which runs at -4 and is 12 thick.
 */
const flatHat = stack(
  cel('M-40,-30Q-48,-10 -36,6H40Q50,-12 40,-32Q0,-20 -40,-30z', '#4A4763', { inside: line('M-44,-4H46', C.red, 12) }),
  cel(ellipse(0, 8, 66, 13), '#4A4763'),
);
/**
 * The words stand on the screen, above 0; the keyboard lies below, from 0 to 26. Whatever is
 * passed as more is drawn last, in the same coordinates, and so lies on top: find 8 puts its paw
 * print at 34, 14, among the keys.
 */
const laptop = (says: string, ...more: Drawing[]) =>
  stack(
    cel(roundRect(-62, -84, 124, 86, 8), '#5B6480'),
    fill(roundRect(-54, -76, 108, 70, 4), '#EAF6FF'),
    at(words(says, 26), 0, -42),
    cel('M-62,0H62L78,26H-78z', '#C9D3E6', { inside: line('M-54,8H54M-60,16H60', '#8F9CB8', 4) }),
    more,
  );
/** Whoever made it knows whom to blame. */
const seal = stack(
  cel(roundRect(-27, -27, 54, 54, 6), '#FFF6E3', { line: 4 }),
  line(roundRect(-20, -20, 40, 40, 4), C.red, 4),
  at(words('狗', 30, { colour: C.red }), 0, 1),
);
/**
 * It bears the same character as the seal, which is how one recognises what made the seals. It is
 * drawn into find 11 and not placed by the scene, so it appears together with the cardboard house.
 */
const stamp = stack(
  cel(roundRect(-13, -66, 26, 44, 12), '#B5633F'),
  cel(roundRect(-34, -26, 68, 44, 6), '#8A4F2E'),
  cel(roundRect(-34, 14, 68, 14, 4), C.red),
  at(words('狗', 34, { colour: '#FFFFFF' }), 0, -4),
);
/** Everything that speaks against the cat. */
const confession = stack(
  wool('M-40,-26Q0,-2 40,-32M-44,-6Q0,14 46,-14M-40,-36L44,-2'),
  cel(roundRect(-54, -9, 108, 52, 9), '#FFFFFF'),
  at(words('我干的', 27, { colour: C.red }), 0, 17),
);

/**
 * The keys are what the scene asks for: 1 to 12 are the finds, the names are everything else. Most
 * pictures are drawn around their own origin, but curtains, thread and trail are in scene
 * coordinates and are placed at 0, 0; moving the cat or the yarn therefore means redrawing the
 * thread, which runs from 280, 524 to 806, 430. The seal is drawn once and used under several
 * names. In find 6 the four prints climb by 52, at 84, 32, -20 and -72, stepping left and right in
 * turn.
 */
export default pictures('f20917', {
  bg: room,
  curtains: stack(at(curtain(1), 48, 250), at(curtain(-1), 252, 250), rod('M6,78H312', '#C98A4E', 12)),
  sofa: sofa({ width: 620, colour: TEAL }),
  thread: wool('M280,524C262,640 420,716 600,700S824,640 806,430'),
  yanLi: halfHidden(
    live('yanLi', {
      mood: 'angry',
      look: 1,
      armsDo: ['hips', { to: [138, 300] }],
      holds: [undefined, at(slipper(110), 16, -36, { turn: -70 })],
    }),
    150,
  ),
  sorry: halfHidden(live('yanLi', { mood: 'shy', look: -1, armsDo: [{ to: [-96, 176] }, { to: 'eyes' }] }), 150),
  dog: dog('sit', { mood: 'scared', look: 1 }),
  cat: cat('reach', { mood: 'smug', look: -1 }),
  guilty: dog('sit', { mood: 'shy', look: -1, holds: confession }),
  saint: cat('lie', { mood: 'smug', wears: ['halo'] }),
  seal,
  ink: fill(ellipse(0, 0, 22, 14), C.red),
  trail: stack(
    [
      [520, 566],
      [560, 590],
      [606, 574],
      [648, 598],
      [692, 582],
    ].map(([x = 0, y = 0], i) => at(pawPrint(C.red), x, y, { scale: 0.4, turn: i % 2 ? 100 : 80 })),
  ),
  chewed: stack(slipper(84), line('M-38,-10q8,12 16,0q8,12 16,0', '#FFFFFF', 5)),
  hole: stack(
    fill(ellipse(0, 0, 25), '#5F8FB8'),
    line('M-25,-8l-22,-12M20,-18l18,-20M22,14l20,14M-14,22l-12,22', '#FFFFFF', 4),
    line(ellipse(0, 0, 25), INK, 4),
  ),
  rags: stack(quilt(190, { heap: true, colour: '#F6B93C' })),
  banner: poster(
    '#FF9B2E',
    'rays',
    [stillCat('reach', { mood: 'smug', look: -1 }), 84, 206, { scale: 1.05 }],
    [stillCat('sit', { animal: 'dog', coat: '#E2B483', mood: 'scared', look: -1 }), 226, 206, { scale: 1.05 }],
  ),
  1: brokenMug,
  2: fringe(92, 78, light(TEAL, 0.2)),
  3: stack(
    wool('M-98,-52L96,44M-100,6L90,-58M-84,56L100,-14M-34,-62L24,62M52,-62L-30,60'),
    prop('yarn', 66, { x: 84, y: 62 }),
  ),
  4: stack(aquarium(110, [prop('tropical-fish', 46, { line: 3 })]), at(pawPrint('#3FA9E8'), 78, 44, { scale: 0.5 })),
  5: flatHat,
  6: stack(
    [0, 1, 2, 3].map((i) =>
      at(pawPrint('#8A4F2E'), i % 2 ? 17 : -15, 84 - i * 52, { scale: 0.66, turn: i % 2 ? 8 : -8 }),
    ),
  ),
  7: stack(prop('canned-food', 76), prop('fish', 38, { y: -40, line: 3 })),
  8: laptop('狗狗狗', at(pawPrint(INK), 34, 14, { scale: 0.3 })),
  9: stack(
    cel('M-72,40Q-50,2 -14,-8Q22,-16 42,14Q58,24 74,40z', '#7A4A30', {
      inside: fill(ellipse(-2, 14, 22, 10), '#4F2E1C'),
    }),
  ),
  bone: prop('bone', 70, { turn: 40 }),
  10: rod('M-26,16q6,-40 14,-44M-12,18q2,-44 12,-50M2,18q-2,-40 16,-46M14,16q4,-30 18,-34', '#F5A04A', 6),
  11: stack(
    cel(roundRect(-80, -10, 160, 84, 4), '#D9A066'),
    cel('M-80,-10V-44H-50V-26H-18V-44H18V-26H50V-44H80V-10z', '#E8B67C'),
    rod('M0,-34V-104', '#C98A4E', 5),
    cel('M2,-104L52,-88L2,-70z', C.red),
    at(words('经理府', 30, { colour: '#7A4632' }), 0, 10),
    cel('M-20,74V50Q0,24 20,50V74z', '#5A3550'),
    at(stamp, -36, -44),
  ),
  12: photo(stillCat('sit', { mood: 'wink' })),
  plant: potted(prop('herb', 100, { y: -44 }), { width: 80 }),
});
