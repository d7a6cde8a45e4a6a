/** Sports day from behind the finishing tape: records fall on both sides, and on the farthest bend somebody simply runs. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  gradient,
  guest,
  INK,
  line,
  live,
  note,
  overEdge,
  ownScene,
  ownScreen,
  type PersonOptions,
  person,
  pictures,
  polygon,
  poster,
  prop,
  rod,
  roundRect,
  stack,
  tree,
  words,
} from '../../../../kit/index.ts';

const CLAY = '#E8805C';
/**
 * The runners start from this look and override parts of it; shadow: false stays in force unless a
 * look sets it again.
 */
const PUPIL: PersonOptions = { age: 'child', outfit: 'sport', colour: '#A9C6E8', shadow: false };
/** The only one in red: the day is about her. */
const GIRL: PersonOptions = { ...PUPIL, colour: C.red, sex: 'f', hair: 'twin' };
/**
 * 'honest' and 'winner' both spread this, so hair, shirt and legs stay the same between the far
 * bend and the finish, and only mood and limbs differ.
 */
const HONEST: PersonOptions = { ...PUPIL, hair: 'crew', colour: '#FFFFFF', legs: '#4F7FC4' };
/**
 * PUPIL is spread first so that whatever the caller names wins. A person is drawn upwards from the
 * feet, so the 84 lowers those to centre the figure on its spot. Picture 3 counts on it: its
 * yellow discs sit at y 92, just under feet at 84.
 */
const runner = (look: PersonOptions, scale = 0.5): Drawing => at(person({ ...PUPIL, ...look }), 0, 84, { scale });

/** Lanes that run to a bend on the horizon, 330 below the upper edge; `low` is how far they reach, `bend` where they end. */
const field = (low: number, bend = 500) => {
  // Half the track's width at the lower edge. It grows with the depth below the horizon, so both
  // tracks widen at nearly the same slant: low 790 gives 460 * 1.38 = 634.8, and low 960 gives
  // 869.4. Either one runs past the ground's edges at -40 and 1040, so no side of the track shows
  // at the bottom.
  const spread = (low - 330) * 1.38;
  // A share is a fraction of the half width, from -1 at the left edge to 1 at the right. With bend
  // 436 and low 790, share 0.3 runs from x 446.2 on the horizon to x 626.4 below, which makes the
  // lines meet towards the bend.
  const lane = (share: number) => `M${bend + share * 34},330L${bend + share * spread},${low}`;
  // Painted from back to front. The houses all end at y 352, so the grass that starts at 326 hides
  // their feet. The small grass ellipse on the clay one leaves a ring, the far bend, and the near
  // track then covers its middle. The sky starts at -700 because the finish screen moves the whole
  // field down by 420.
  return stack(
    fill(`M-40,-700H1040V340H-40z`, gradient(['#6FC8F5', '#D8F3FF'], { end: 0.9 })),
    [90, 330, 640, 880].map((x, i) =>
      cel(
        roundRect(x - 90, 262 - (i % 2) * 26, 180, 90 + (i % 2) * 26, 6),
        ['#F2C9A0', '#F7DDB5'][i % 2] ?? '#F2C9A0',
        {
          line: 4,
          inside: fill(
            [-60, -10, 40].map((dx) => roundRect(x + dx, 284 - (i % 2) * 20, 26, 26, 3)).join(''),
            '#9FD8EE',
          ),
        },
      ),
    ),
    cel(`M-40,326H1040V${low + 40}H-40z`, '#7CC667'),
    cel(ellipse(bend, 338, 300, 15), CLAY, { line: 4 }),
    fill(ellipse(bend, 338, 190, 6), '#7CC667'),
    cel(polygon([bend - 34, 334], [bend + 34, 334], [bend + spread, low + 30], [bend - spread, low + 30]), CLAY),
    line([-0.66, -0.3, 0.3, 0.66].map(lane).join(''), '#FFFFFF', 7),
  );
};
/**
 * y grows downwards, so top has to be the smaller number: 196 and 556 give a post 360 tall.
 */
const post = (x: number, top: number, foot: number) => rod(`M${x},${foot}V${top}`, '#FFCB3D', 8);
/**
 * Drawn in the scene's own coordinates, since the background stacks it without moving it. The
 * middle between the posts, (466 + 742) / 2 = 604, is the x where scene.ts puts the girl and find
 * 1, so they have to move together. The bar is laid twice: a white rod, then red dashes of 34 with
 * gaps of 34 that let the white through.
 */
const highJump = stack(
  cel('M482,490H726L758,574H448z', '#4FA3E0', { shade: '#3A80BE', inside: line('M458,546H748', '#BFE3F7', 8) }),
  post(466, 196, 556),
  post(742, 196, 556),
  rod('M454,250H754', '#FFFFFF', 10, { line: 4 }),
  line('M454,250H754', C.red, 10, { dash: '34 34' }),
);
/**
 * Also in scene coordinates, spanning x 152 to 388. The grains alternate between y 474 and 484.
 */
const sand = stack(
  cel(ellipse(270, 478, 118, 25), '#F7DFA2', { line: 4 }),
  fill([210, 260, 310, 340].map((x, i) => ellipse(x, 474 + (i % 2) * 10, 5, 3)).join(''), '#D9B86C'),
);
/**
 * When open is false the first entry is simply false and adds nothing, which leaves the plain
 * body. That body serves as the closed box and, at 1.35, as the bench, so a change here shows in
 * all three pictures.
 */
const box = (open: boolean) =>
  stack(
    open && fill(polygon([-76, -50], [76, -50], [80, -20], [-80, -20]), '#5A3A32'),
    cel('M-80,-40H80L100,92H-100z', '#E0AA6C', { inside: line('M-86,0H86M-94,46H94', '#B9784A', 7) }),
  );
/**
 * The rope is two turns round the trunk and one sagging curve to the pupil, whose middle lies near
 * (71, 64). In scene.ts the 'rope' tap area sits at an offset of (70, 60) from this picture, so
 * redrawing the rope or shifting the pupil means moving that area as well.
 */
const tree8 = stack(
  fill(ellipse(150, 131, 46, 9) + ellipse(-6, 132, 60, 10), '#4F9A48'),
  at(tree(), 0, 130, { scale: 1.05 }),
  rod('M-16,50H18M-16,64H18M16,56Q70,74 128,52', '#F2D9A8', 9, { line: 4 }),
  at(
    person({
      ...PUPIL,
      hair: 'spiky',
      colour: '#4FA3E0',
      mood: 'smug',
      look: -1,
      armsDo: [{ to: [-70, 150] }, 'hips'],
    }),
    150,
    130,
    { scale: 0.44 },
  ),
);
/**
 * The figure is lifted by 4 to make room for the two red strokes at y 32 and 40, which still fit
 * on the board, as it ends at y 46.
 */
const hundred = stack(
  cel(roundRect(-74, -46, 148, 92, 12), '#FFFFFF'),
  at(words('100', 62, { colour: C.red }), 0, -4),
  line('M-50,32H54M-44,40H48', C.red, 4),
);
/** What tricks are worth. */
const nought = stack(cel(roundRect(-46, -36, 92, 72, 10), '#FFFFFF'), at(words('0', 58, { colour: '#3F6FC8' }), 0, 0));
/** Eleven hours of it. */
const sweat = stack(
  [
    [-50, -30],
    [-30, 26],
    [46, -26],
    [36, 30],
  ].map(([x = 0, y = 0]) =>
    cel(`M${x},${y - 13}q10,13 10,19a10,10 0 0 1 -20,0q0,-6 10,-19z`, '#8FDCFF', { line: 2.5 }),
  ),
);
/**
 * Its shadow, 'shade', is a separate outline and does not follow changes made here. The flat base
 * is 170 wide against 204 for the shadow, which is also a little lower in height.
 */
const cloud = stack(
  cel(
    'M-84,24C-124,24 -120,-16 -84,-18C-78,-52 -30,-56 -10,-32C14,-60 66,-48 68,-16C108,-20 118,24 86,24z',
    '#FFFFFF',
    {
      line: 4.5,
      shade: '#D3E8F7',
    },
  ),
);

/**
 * The keys are the names scene.ts places, and 1 to 10 are the finds. In 'finish' the field is
 * moved down by 420, so its horizon lies at 330 + 420 = 750 and the clock's post, with its foot at
 * 760, stands on the ground. The dark sheet comes before moon, stars and clock, because anything
 * stacked under it is dimmed. 'tape' and 'torn' are drawn in screen coordinates and therefore
 * placed at (0, 0).
 */
export default pictures('f21888', {
  bg: ownScene(field(790, 436), sand, highJump),
  honest: guest('最后一名', { ...HONEST, mood: 'scared', pose: 'run', armsDo: ['run', 'run'] }),
  songFen: live('teacher', {
    mood: 'shock',
    look: 1,
    armsDo: [{ to: [-40, 190] }, { to: [92, 214] }],
    holds: [prop('stopwatch', 62)],
  }),
  girl: runner({ ...GIRL, mood: 'scared', pose: 'up' }, 0.96),
  balloon: stack(line('M0,30Q14,80 -6,128', INK, 4), prop('balloon', 100)),
  close: box(false),
  lid: stack(
    cel(roundRect(-92, -24, 184, 46, 18), '#F5E2C0'),
    cel(roundRect(-24, -38, 48, 18, 8), '#B9784A', { line: 4 }),
  ),
  shade: fill(
    'M-96,22C-138,22 -138,-14 -100,-16C-94,-42 -36,-46 -14,-28C12,-50 76,-42 80,-14C124,-20 140,16 108,22z',
    '#A8482F',
    { opacity: 0.72 },
  ),
  cloud,
  tape: rod('M150,640Q500,740 850,640', C.red, 8, { line: 4 }),

  /** Everybody else was done at noon. */
  finish: ownScreen(
    at(field(960), 0, 420),
    fill('M0,-300H1000V1800H0z', '#26307A', { opacity: 0.62 }),
    cel(ellipse(730, 560, 112), '#FFF0B0', { line: 5 }),
    fill(
      [
        ellipse(90, 420, 6),
        ellipse(230, 560, 5),
        ellipse(420, 440, 7),
        ellipse(540, 600, 5),
        ellipse(930, 620, 6),
      ].join(''),
      '#FFF6D0',
    ),
    // The school clock.
    rod('M486,760V620', '#8A8FB8', 12),
    cel(roundRect(392, 520, 188, 100, 14), '#2A2440'),
    at(words('23:59', 62, { colour: '#FF8A7A' }), 486, 570),
  ),
  winner: guest('最后一名', {
    ...HONEST,
    mood: 'laugh',
    bears: { face: sweat },
    armsDo: ['up', 'up'],
    legsDo: [{ to: [-60, 0] }, { to: [50, 60] }],
  }),
  bench: at(box(false), 0, 0, { scale: 1.35 }),
  torn: rod(
    'M400,1062q-34,-6 -32,20q8,22 34,14C450,1146 570,1146 624,1096q26,-30 50,-12q22,20 0,40q-16,10 -24,-6',
    C.red,
    16,
    { line: 5 },
  ),
  kangaroo: stack(
    fill(ellipse(-24, 130, 130, 14), '#3A2A52', { opacity: 0.7 }),
    prop('kangaroo', 320, { flip: true }),
    at(nought, 0, 10),
  ),
  flyer: guest('跳高女孩', {
    ...GIRL,
    mood: 'happy',
    look: -1,
    armsDo: ['wave', { to: [84, 300] }],
    shadow: false,
    holds: [undefined, stack(line('M0,0Q14,-60 0,-108', INK, 5), prop('balloon', 150, { y: -170 }))],
  }),
  marks: live('teacher', { mood: 'cry', face: { mouth: 'laugh' }, shows: hundred }),
  cheers1: guest('同学', { ...PUPIL, hair: 'short', mood: 'sleep', tilt: 16, pose: 'sit', shows: nought }),
  cheers2: guest('大树队', {
    ...PUPIL,
    hair: 'spiky',
    colour: '#4FA3E0',
    mood: 'sleep',
    tilt: -12,
    pose: 'sit',
    shows: nought,
  }),
  banner: poster(
    '#7CC7E8',
    'rays',
    [runner({ ...GIRL, mood: 'shock', armsDo: ['up', 'up'] }, 0.66), 128, 172],
    [line('M190,112Q204,92 188,70', INK, 4), 0, 0],
    [prop('balloon', 96), 184, 34],
    [line('M20,164H282', INK, 18), 0, 0],
    [line('M20,164H282', '#FFFFFF', 9), 0, 0],
    [line('M20,164H282', '#E8455E', 9, { dash: '26 26' }), 0, 0],
  ),
  1: at(
    stack(
      runner({ ...GIRL, mood: 'shock', armsDo: ['cheeks', 'up'] }, 0.92),
      line('M50,-80Q66,-120 54,-140', INK, 4),
      prop('balloon', 104, { x: 56, y: -180 }),
    ),
    0,
    0,
    { scale: 0.7 },
  ),
  2: overEdge(box(true), [{ ...PUPIL, hair: 'crew', mood: 'shy' }], { up: 0.7 }),
  3: stack(
    runner({ hair: 'short', mood: 'smug', pose: 'run', side: 'right' }, 0.56),
    [-44, -18, 26, 52].map((x) => cel(ellipse(x, 92, 11), C.yellow, { line: 4 })),
    line('M-66,20h-24M-62,50h-36M-66,78h-24', '#FFFFFF', 7),
  ),
  4: stack(
    rod('M-46,44L46,30L-46,12L46,-2L-46,-18L46,-32', '#B9C6D9', 8),
    cel(roundRect(-66, -52, 132, 24, 10), '#E0453A'),
  ),
  5: stack(prop('balloon', 92, {}), at(words('4公斤', 25, { colour: '#FFFFFF' }), 0, -12)),
  6: stack(
    prop('turtle', 112, { y: 40, flip: true }),
    at(person({ ...PUPIL, sex: 'f', hair: 'bob', mood: 'happy', armsDo: ['hips', 'point'], pose: 'sit' }), 0, 66, {
      scale: 0.38,
    }),
  ),
  7: stack(
    cel('M-84,-22H56L44,-8L62,4L50,22H-84z', '#FFCB3D', {
      inside: line('M-66,-22v18M-44,-22v11M-22,-22v18M0,-22v11M22,-22v18', INK, 4),
    }),
    at(words('10米', 22), -26, 9),
  ),
  8: tree8,
  9: stack(
    runner({ hair: 'spiky', mood: 'happy', armsDo: ['run', 'eat'] }, 0.56),
    prop('baguette-bread', 84, { x: 30, y: -2 }),
  ),
  10: stack(
    prop('kangaroo', 172),
    at(cel('M-26,-6Q0,8 26,-6L20,26Q0,36 -20,26z', '#B86A3C', { line: 4 }), 4, 14),
    at(note(['转学'], { width: 50, height: 42, turn: 6 }), 4, -8),
  ),
  number: note(['12号'], { width: 76, height: 66, turn: -6 }),
});
