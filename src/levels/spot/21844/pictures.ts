/** The seventh morning in the sugar-free camp, from the side: before him what he shows, behind his back what he hides. */
import {
  arm,
  at,
  C,
  card,
  cel,
  door,
  ellipse,
  fill,
  gradient,
  INK,
  line,
  live,
  MOODS,
  note,
  path,
  pictures,
  pile,
  pillow,
  place,
  polygon,
  prop,
  put,
  roundRect,
  scene,
  stack,
  table,
  tooling,
  words,
} from '../../../../kit/index.ts';

/**
 * Spread into both pictures of the camper, `man` and `reunited`, so he wears the same clothes in
 * play and in the finale. The pink is also the ground colour of `bumps`, which lies over him as
 * part of that shirt; change one and the lump no longer blends in.
 */
const CAMPER = { outfit: 'sport', colour: '#FF86AE' } as const;
/** Half a litre each. */
const bottle = stack(
  cel('M-7,-26H7V-21Q15,-16 15,-6V20Q15,25 10,25H-10Q-15,25 -15,20V-6Q-15,-16 -7,-21z', '#7A2E2A', {
    line: 4,
    inside: stack(fill('M-15,-9H15V17H-15z', '#E23444'), line('M-15,9Q-4,-5 4,4T15,-2', '#FFFFFF', 6)),
  }),
  cel(roundRect(-8, -31, 16, 9, 3), '#FFFFFF', { line: 3 }),
);
/**
 * The entries of `rows` add up to the number of bottles: [4, 3] draws seven. A bottle is 30 wide
 * and 56 high with its cap, so steps of 31 and 38 set neighbours side by side while the rows
 * overlap. The scale is put on the finished pile, which shrinks the steps together with the
 * bottles.
 */
const bottles = (rows: number[], size = 1) =>
  at(
    pile(() => bottle, rows, 31, 38),
    0,
    0,
    { scale: size },
  );
/**
 * A shop card: the coloured house front ends at x -12 and the bottles are centred on 48. Four in a
 * row at 0.56 take about 69, roughly 13 to 83, which keeps them clear of the front and inside the
 * card's edge at 110.
 */
const store = (rows: number[], colour: string) =>
  stack(
    cel(roundRect(-110, -44, 220, 100, 10), '#FFFFFF', { line: 4 }),
    cel('M-100,-4L-56,-38L-12,-4V46H-100z', colour, { line: 4 }),
    at(bottles(rows, 0.56), 48, 10),
  );
/**
 * The outer stripes begin at (-40, -40), just beyond the ellipse (1600/3844 + 1600/2116 is about
 * 1.17), so they run right up to the rind instead of stopping short of it.
 */
const melon = cel(ellipse(0, 0, 62, 46), '#5FAE4A', {
  inside: line('M-40,-40Q-52,0 -40,40M-14,-46Q-22,0 -14,46M14,-46Q22,0 14,46M40,-40Q52,0 40,40', '#2F7A3C', 9),
});
/**
 * The bottles come first because later parts of a stack cover earlier ones: the two shells then
 * hide their lower ends, and the bottles seem to stick out of the fruit. The shells mirror each
 * other about x 0, with a gap of 8 between them.
 */
const halves = stack(
  at(bottles([3], 0.8), 0, -30),
  cel('M-74,-16H-4Q-6,42 -38,42Q-72,42 -74,-16z', '#5FAE4A', {
    inside: fill('M-70,-16H-8Q-12,30 -38,30Q-64,30 -70,-16z', '#FF6B74'),
  }),
  cel('M4,-16H74Q72,42 38,42Q6,42 4,-16z', '#5FAE4A', {
    inside: fill('M8,-16H70Q64,30 38,30Q12,30 8,-16z', '#FF6B74'),
  }),
);
/**
 * Drawn once and used twice, bare as `fern` and with six bottles on it as picture 6. The scene
 * puts both on the same spot, so the plant seems to stay where it is when one replaces the other.
 */
const fern = prop('potted-plant', 116);
/**
 * Starts at x 0 and runs to the right, so the origin is the first ant and not the middle: three
 * ants stand at 0, 38 and 76, every second one 5 lower. Turning the trail, as `ants2` does,
 * therefore swings it round that first ant.
 */
const trail = (many: number) =>
  stack(Array.from({ length: many }, (_, i) => prop('ant', 32, { x: i * 38, y: (i % 2) * 5, turn: 8, line: 2 })));
/**
 * Exported twice, as `log` over a hiding place in the wall and as `log2` among the innocent
 * things. Both are this one drawing, so looks alone do not tell them apart; a change here keeps
 * them equal.
 */
const log = cel(roundRect(-64, -30, 128, 58, 12), '#F2CB94', {
  line: 4,
  inside: line('M-46,-10H40M-30,8H50', '#C98F55', 4),
});
/**
 * The hole is the same whatever `rows` says: picture 2 puts five bottles in it and picture 8
 * seven.
 */
const pit = (rows: number[]) =>
  stack(
    cel('M-76,-34L-40,-50L10,-42L60,-52L80,-6L62,40L6,48L-56,42L-82,8z', '#5A3A3C', { line: 4 }),
    bottles(rows, 0.7),
  );
/**
 * Lies where pit 8 will appear and is a little wider than the hole, -92 to 96 against -82 to 80,
 * so no edge of the hole jumps out sideways when the two change places.
 */
const boards = cel(polygon([-92, -22], [74, -30], [96, 20], [-84, 26]), '#DDA066', {
  inside: line('M-80,0L84,-6', '#A8714C', 4),
});
/**
 * The seams are 66 apart, from -100 to 98. The pillow belongs to this drawing and not to the
 * background, so it travels along when the mattress is pulled aside.
 */
const mattress = stack(
  cel(roundRect(-164, -34, 328, 66, 24), '#FFF6E3', {
    inside: line('M-100,-34V32M-34,-34V32M32,-34V32M98,-34V32', '#E3CFA8', 4),
  }),
  at(pillow(96), -112, -44),
);
/**
 * The tiled recess, drawn upwards from its foot at about y 0. It is part of the background and
 * remains when the door is gone. At 172 by 324 it is slightly larger than the 166 by 318 door,
 * whose size has to follow if this one changes.
 */
const tub = stack(
  fill(roundRect(-86, -322, 172, 324, 4), '#BFE6E2'),
  line('M-86,-240H86M-86,-160H86M-86,-80H86M-28,-322V0M30,-322V0', '#9FD0CC', 3.5),
  line(roundRect(-86, -322, 172, 324, 4), '#3D2436', 5),
);
/**
 * Seven bottles go in before the tub, so its wall and rim cover the lower ones and the rest look
 * over the edge.
 */
const bath = stack(
  at(bottles([4, 3], 0.8), 0, -30),
  cel('M-74,-14H74Q70,52 40,56H-40Q-70,52 -74,-14z', '#FFFFFF', { shade: '#D9D3EC' }),
  cel(roundRect(-80, -22, 160, 16, 8), '#FFFFFF'),
);
/**
 * Each pair is the place of one drop, the middle one hanging lower than its neighbours. The
 * defaults in the destructuring satisfy the type checker, for which an element of a plain number
 * array may be undefined; every pair here has both values.
 */
const sprinkler = stack(
  cel(roundRect(-9, -46, 18, 40, 4), '#C9D3E2', { line: 4 }),
  cel('M-36,20L-22,-8H22L36,20z', '#E0453A'),
  // Water is not brown.
  [
    [-24, 36],
    [0, 50],
    [24, 38],
  ].map(([x = 0, y = 0]) => cel(path`M${x},${y - 14}q16,22 0,26q-16,-4 0,-26z`, '#8A3B22', { line: 3.5 })),
);
/**
 * Stands for the bare front of the man once the shirt is up: six bottles in three rows of two on a
 * patch of skin.
 */
const belly = stack(cel(roundRect(-36, -44, 72, 86, 14), '#FBCBA6', { line: 4 }), bottles([2, 2, 2], 0.66));
/**
 * The glass runs from -192 to 192, with the title at -162. The scene hangs three shop cards below
 * it, 112 apart and each 100 high, so they leave gaps of 12. Whoever changes the height here has
 * to move those cards as well.
 */
const screen = stack(
  cel(roundRect(-150, -216, 300, 432, 36), '#4A3A5C', { line: 6 }),
  fill(roundRect(-132, -192, 264, 384, 20), '#DCEBFF'),
  at(words('我的云仓库', 30, { colour: '#3D2436' }), 0, -162),
);
/** Where everything is, upside down as he holds it: ten crosses. */
const plan = stack(
  cel(roundRect(-76, -92, 152, 148, 5), '#FFF6D8', { line: 5 }),
  at(words('这头朝上', 27, { colour: C.red }), 0, -68),
  line(roundRect(-62, -42, 124, 84, 2), '#5B6FA8', 5),
  cel(roundRect(-56, -2, 46, 24, 6), '#BFD6F2', { line: 3 }),
  cel(ellipse(44, 24, 13, 11), '#BFE6E2', { line: 3 }),
  line('M-16,-42H22', '#FFF6D8', 8),
  line(
    [
      [-46, 10],
      [-22, 12],
      [46, 24],
      [-48, -28],
      [-4, -34],
      [20, -22],
      [2, 4],
      [20, 28],
      [46, -14],
      [-18, 34],
    ]
      .map(([x = 0, y = 0]) => path`M${x - 7},${y - 7}l14,14m0,-14l-14,14`)
      .join(''),
    C.red,
    5,
  ),
);
/** Six of them under a shirt. */
const bumps = stack(
  fill('M-52,-60C-20,-66 34,-66 40,-44Q56,-30 42,-14Q60,2 42,18Q58,36 34,50Q-20,62 -52,58z', '#FF86AE'),
  // The shirt has stripes.
  line('M-52,5L42,9M-52,27L40,31', '#FFFFFF', 11),
  line('M-10,-50Q4,-30 -10,-14Q6,4 -10,20Q4,36 -10,50M-46,-18H40M-46,18H40', '#E8608E', 5),
  line('M-34,-63C0,-66 34,-64 40,-44Q56,-30 42,-14Q60,2 42,18Q58,36 34,50Q0,60 -34,59', INK, 5.5),
);
/**
 * Takes the place of the window that the hut is asked to leave out. The landscape goes inside the
 * frame, the crossbars are drawn over it, and the sill comes last and is wider than the frame, 240
 * against 208.
 */
const pane = stack(
  cel(roundRect(-104, -104, 208, 200, 8), '#F2E3D0', {
    inside: stack(
      fill(roundRect(-88, -88, 176, 168, 4), gradient(['#FFC9A0', '#FFF0C4'])),
      fill(ellipse(-30, 70, 90, 40), '#8FCB7A'),
      fill(ellipse(60, 74, 80, 50), '#6FB36A'),
    ),
  }),
  line('M0,-88V80M-88,-6H88', '#F2E3D0', 10),
  cel(roundRect(-120, 90, 240, 18, 6), '#FFFFFF'),
);
/** They come down like a slope of scree, highest in the middle. */
const slope = (rows: number, top: number, size: number) =>
  Array.from({ length: rows * 17 }, (_, i) => {
    // Seventeen bottles to a row, from x -12 to 1012, so that the row runs out past both sides of
    // the picture, which is 1000 wide. Number 20 is the fourth of the second row: x 180, row 1.
    const [x, row] = [(i % 17) * 64 - 12, Math.floor(i / 17)];
    // The drop grows with the square of the distance from x 470 and reaches 190 at a distance of
    // 500. The last term scatters by 0 to 22 but depends on `i` alone, so each drawing comes out
    // the same. With `top` 190, number 20 gets 190 + 58 + 64 + 4, about 316.
    const y = top + row * 58 + (Math.abs(x - 470) / 500) ** 2 * 190 + ((i * 37) % 23);
    // The picture is 780 high; whatever starts at 820 or lower is left out, and the empty array
    // draws nothing. This thins the last rows at the sides first, where the slope is lowest. The
    // sideways shift is 0 to 24 and the turn -75 to 74.
    return y < 820 ? at(bottle, x + ((i * 29) % 25), y, { turn: ((i * 67) % 150) - 75, scale: size }) : [];
  });

/**
 * The keys are the names by which scene.ts asks for a picture; the numbers are those of the finds
 * and are written as strings there. `end` and `knee` share the coordinates of the whole picture:
 * the finale lays `knee` over the two people, so its bottles, which start at y 560, bury them from
 * below.
 */
export default pictures('f21844', {
  end: scene(
    place('hut.logs', { time: 'day', things: 'none', without: ['window'] }),
    put(stack(slope(11, 190, 1.5)), 0, 0),
  ),
  /** Up to his chest. */
  knee: stack(slope(4, 560, 1.6)),
  reunited: live('jiaHao', {
    ...CAMPER,
    mood: 'happy',
    face: { ...MOODS.happy, signs: MOODS.cry.signs },
    pose: 'hug',
    hugs: bottles([4, 3, 2], 1.3),
  }),
  finder: live('doctor', { mood: 'smug', look: -1, shows: plan }),
  bg: scene(
    place('hut.logs', { time: 'day', things: 'none', without: ['window'] }),
    // Pale, so that one sees who walks on it.
    put(fill('M0,0H1000V500H0z', '#FFF1D6', { opacity: 0.5 }), 0, 0),
    put(pane, 700, 204),
    put(tub, 900, 508),
    put(
      stack(
        cel(roundRect(-190, -170, 26, 250, 8), '#7A4632'),
        cel(roundRect(-180, -60, 370, 120, 10), '#8A5236', {
          inside: fill(roundRect(-166, -50, 342, 66, 6), '#4A2B3B'),
        }),
      ),
      196,
      540,
    ),
    put(note(['减糖第7天', '一口没碰'], { width: 150, height: 84, turn: -3 }), 520, 178),
  ),
  man: live('jiaHao', {
    ...CAMPER,
    side: 'right',
    mood: 'smug',
    armsDo: [{ to: [40, 256] }, { to: [-104, 176] }],
    holds: [undefined, at(plan, -58, -8, { turn: 172 })],
  }),
  bumps,
  doctor: live('doctor', {
    mood: 'doubt',
    pose: 'hold',
    look: -1,
    tilt: -6,
    holds: [prop('magnifying-glass-tilted-left', 84), undefined],
  }),
  table: at(table({ width: 290, height: 116 }), 0, 0),
  apple: prop('red-apple', 50),
  water: prop('glass-of-water', 56),
  log2: log,
  sweets: stack(
    prop('candy', 46, { x: -22, y: 6, turn: -20 }),
    prop('candy', 46, { x: 22, y: 0, turn: 30 }),
    prop('lollipop', 58, { y: -26, turn: 8 }),
  ),
  // Who has not given up sugar either.
  ants: trail(3),
  ants2: at(trail(3), 0, 0, { turn: -70 }),
  bathDoor: door({ width: 166, height: 318, colour: '#8FC3CF' }),
  mattress,
  phone: prop('mobile-phone', 62),
  screen,
  fern,
  log,
  boards,
  sprinkler,
  melon,
  halves,
  knife: prop('kitchen-knife', 88, { turn: -45 }),
  knifeWorks: tooling('knife'),
  hammer: stack(prop('hammer', 88, { turn: 45 }), cel(ellipse(0, -46, 6), '#C9D3E2', { line: 3 })),
  hammerWorks: tooling('hammer'),
  3: store([4, 3], '#7FB6E8'),
  30: store([4, 4], '#F2B44C'),
  300: store([4, 3, 2], '#9B78F0'),
  5: halves,
  1: bath,
  2: pit([3, 2]),
  8: pit([4, 3]),
  6: stack(
    fern,
    [
      [-52, -30],
      [-18, -64],
      [24, -58],
      [54, -22],
      [0, -16],
      [-36, 10],
    ].map(([x = 0, y = 0]) => at(bottle, x * 0.74, y * 0.74, { scale: 0.62 })),
  ),
  4: belly,
  49: stack(line('M0,-52V-26', '#C9D3E2', 12), at(bottle, 0, 2, { scale: 1.1 })),
  7: bottles([8, 7], 0.96),
  banner: card.whole(
    '#F6A4B8',
    stack(
      cel(roundRect(-130, -120, 260, 230, 50), '#FBCBA6'),
      at(
        pile(() => bottle, [2, 2, 2], 40, 54),
        0,
        4,
        { scale: 1.1 },
      ),
      fill('M-150,-150H150V-78Q0,-58 -150,-78z', '#FFFFFF'),
      line('M-150,-78Q0,-58 150,-78', '#3D2436', 6),
      at(arm('fist', { sleeve: '#FFFFFF', size: 0.8, length: 90 }), -150, -70, { turn: 14 }),
      at(arm('fist', { sleeve: '#FFFFFF', size: 0.8, length: 90 }), 150, -70, { turn: 166 }),
    ),
    { y: 86 },
  ),
});
