/** Everybody watered one cactus; now twelve substitutes have to vanish before its owner turns the corner. */

import {
  at,
  C,
  cast,
  cel,
  cloud,
  type Drawing,
  dyed,
  ellipse,
  fill,
  framed,
  guest,
  INK,
  LOOKS,
  line,
  live,
  note,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  plaque,
  poster,
  prop,
  put,
  rod,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * The rim spans -26 to -4 and is painted over the body, which starts at -10. A plant has to be
 * stacked before its pot, so that the rim hides where it was cut off: the cactus in her hand is
 * set at -24 and ends just behind the rim. Put it after the pot and it would stand in front.
 * Called without a colour it gives plain clay; the spare pot and the one under the cucumber share
 * a lighter one.
 */
const pot = (colour: string = '#D9784E'): Drawing =>
  stack(cel('M-42,-10H42L32,50H-32z', colour), cel(roundRect(-50, -26, 100, 22, 6), colour));
/**
 * Handle and spout come first, so the body covers the ends where they join it. The spout points
 * left with its tip at about (-48, -25). Grandpa's kettle is doubled, turned by -35 and moved to
 * (-51, 46), which brings that tip to about (-158, 60), right where his stream of water begins.
 * Change the spout or the turn and the stream has to be moved as well.
 */
const kettle = (colour: string): Drawing =>
  stack(
    rod('M20,-22C44,-34 50,8 26,16', colour, 5, { line: 3.5 }),
    cel('M-26,0L-52,-22L-44,-28L-22,-14z', colour, { line: 4 }),
    cel('M-26,-22H26L30,26H-30z', colour, { line: 4.5 }),
  );
/**
 * Each point becomes one short stroke that leads away from the middle and slightly up: (-18, -80)
 * ends at (-32, -86) and (18, -86) at (32, -92). A point at x 0 would go to the right. All strokes
 * are joined into one path and drawn at once. The cucumber is 20 wide on either side, so points at
 * 18 start just inside its outline and seem to grow out of it.
 */
const thorns = (points: readonly (readonly [number, number])[]) =>
  line(points.map(([x, y]) => `M${x},${y}l${x < 0 ? -14 : 14},-6`).join(''), '#FFF6E3', 4);
/**
 * Stands on y 0 and grows upwards to about -93, so whoever places it gives the spot of its foot.
 * The arms close on the sides of the stem at 22 and -22 and must move with them. The drowned one,
 * the paper one, the spare behind the umbrella and the one in her hand are all this drawing; on
 * the paper, a thick line at 32 covers its foot at 28.
 */
const cactus = stack(
  cel('M-22,0V-76Q0,-110 22,-76V0z', '#6DB35A'),
  cel('M22,-30H40V-56Q50,-66 56,-54V-14H22z', '#6DB35A', { line: 4.5 }),
  cel('M-22,-44H-38V-70Q-48,-80 -54,-68V-28H-22z', '#6DB35A', { line: 4.5 }),
);

/** Whose fault it was is another question. */
const drowned = stack(cactus, line('M-14,-76l10,10m0,-10l-10,10M4,-76l10,10m0,-10l-10,10M-6,-52q6,-8 12,0', INK, 4));

/**
 * The outer board is 12 wider than the opening on each side, which leaves 128 by 124 for what is
 * inside. Nothing clips it, so a larger drawing would spill over the board. Both states of the
 * window use the same measures, and since the rule hides one and shows the other, nothing jumps
 * when it slides open.
 */
const frame = (inside: Drawing) =>
  stack(cel(roundRect(-76, -74, 152, 148, 8), '#FFF6E3'), fill(roundRect(-64, -62, 128, 124, 4), '#7A5A8C'), inside);

/** A window that slides open and a bin whose lid lifts. */
const OPENINGS = {
  close: frame(
    stack(
      cel(roundRect(-64, -62, 128, 124, 4), '#7CC7E8'),
      line('M0,-62V62', '#FFF6E3', 10),
      fill('M-50,-50h30l-40,70v-50z', '#FFFFFF', { opacity: 0.5 }),
    ),
  ),
  open: frame(fill(roundRect(-64, -62, 128, 124, 4), '#5A3F6B')),
  knob: cel(roundRect(-9, -26, 18, 52, 8), C.yellow),
  bin: stack(cel('M-52,-36H52L42,64H-42z', '#5CA98C', { inside: line('M-20,-24L-16,52M20,-24L16,52', '#3F806A', 6) })),
  binopen: stack(cel('M-52,-36H52L42,64H-42z', '#5CA98C'), fill(ellipse(0, -34, 46, 9), '#2F5A4C')),
  lid: stack(
    cel(roundRect(-60, -12, 120, 24, 10), '#6DC3A2'),
    cel(roundRect(-16, -24, 32, 14, 6), '#6DC3A2', { line: 4 }),
  ),
};

/**
 * Shared by the view from the window and the last scene, so that both show the same lane at the
 * same hour; the last one only adds a size. The satisfies checks the options against what place
 * takes, so a misspelt key fails to compile, while the object keeps its own exact type.
 */
const LANE = {
  time: 'evening',
  things: 'none',
  without: ['line1', 'line2', 'line3', 'chairLeft', 'chairRight'],
} satisfies Parameters<typeof place>[1];
/** What used to be the lane. */
const brook = stack(
  fill('M-60,506Q20,500 80,508Q60,560 150,610Q240,680 330,800H-330Q-250,680 -130,600Q-50,560 -60,506z', '#7CC7E8'),
  line('M-30,540h50M10,580h70M-110,630h90M40,660h110M-60,710h120', '#D8F2FF', 7),
);
/**
 * Says that the cactus is plastic. In her hand it is stacked last, over the pot. That pot is
 * enlarged to 1.15 and raised by 55, so its body runs from about -60 to 2 and the tag at -32 hangs
 * in the middle of it.
 */
const tag = stack(at(plaque('塑料', 34, { colour: '#FFE08A', ink: C.red }), 0, -32, { turn: -5 }));
/** Up to the knees in the same water as everybody: what is below it one does not see. */
const shallows = (width: number) =>
  stack(
    fill(ellipse(0, 14, width, 46), '#7CC7E8'),
    line(path`M${-width * 0.8},-6Q0,-44 ${width * 0.8},-6M${-width * 0.9},16Q0,46 ${width * 0.9},16`, '#D8F2FF', 7),
  );
/**
 * The order does the wading: first what is behind, then the person, then the water over the legs.
 * The water is centred 8 above the feet and is 46 high either way, so in the middle it hides all
 * up to 54. The shadow is turned off after the look is spread, so no look can bring it back.
 * Nothing need be passed as behind; the empty list then draws nothing.
 */
const wades = (look: PersonOptions, ...behind: Drawing[]) =>
  stack(behind, person({ ...look, shadow: false }), at(shallows(92), 0, -22));
/** By the handle, and it still pours. */
const pours = stack(
  cel('M-176,56Q-206,84 -202,196L-176,200Q-184,110 -154,72z', '#8FD6F2', {
    line: 4,
    inside: line('M-186,90Q-194,120 -190,180', '#FFFFFF', 6),
  }),
  prop('droplet', 28, { x: -228, y: 176 }),
  prop('droplet', 24, { x: -148, y: 190 }),
  at(kettle(C.red), -51, 46, { scale: 2, turn: -35 }),
);

/**
 * The window and bin pictures are spread in first, so a later key of the same name would replace
 * one of them. The sill is painted around an opening from 180 to 820 across and 96 to 590 down;
 * what should be seen of the lane must stay within it, as she does at (474, 508). The five kettles
 * of find 6 are spaced by their index, from -76 to 76 in steps of 38, every second one 8 lower.
 * The last scene draws its people in the water itself, so the closing only has to cut to it.
 */
export default pictures('f22370', {
  ...OPENINGS,
  bg: scene(
    place('lane.between', LANE),
    put(brook, 500, 0, { lit: true }),
    // The lane lies in the haze of the evening; what matters stands on the sill.
    put(fill('M-500,-40H500V800H-500z', '#FFE3C4', { opacity: 0.42 }), 500, 0, { lit: true }),
    // She has turned the corner, and waves.
    put(stack(cel(roundRect(-22, -44, 44, 44, 6), C.red, { line: 4 }), line('M-8,-44v-20h16v20', INK, 4)), 510, 508, {
      lit: true,
    }),
    put(cast('xuKe', { mood: 'happy', armsDo: ['wave', undefined], shadow: false }), 474, 508, {
      scale: 0.36,
      lit: true,
    }),
  ),
  /** The window of her room from inside, and the sill over which it runs. */
  sill: framed(
    stack(
      cel('M-20,-20H168V800H-20zM832,-20H1020V800H832z', '#F2D3A8', {
        inside: line('M60,0V780M120,0V780M880,0V780M940,0V780', '#E8C290', 10),
      }),
      cel('M-20,-20H1020V84H-20z', '#F2D3A8'),
      cel(roundRect(146, 70, 34, 540, 6), '#FFF6E6'),
      cel(roundRect(820, 70, 34, 540, 6), '#FFF6E6'),
      cel(roundRect(146, 66, 708, 30, 6), '#FFF6E6'),
      cel('M120,590H880L930,680H70z', '#FFF6E6'),
      cel('M70,680H930V716H70z', '#E8D9C0'),
      cel('M158,262H306L326,292H158z', '#8A6A9C', {
        inside: line('M196,262V292M234,262V292M272,262V292', '#6E527E', 5),
      }),
      cel('M-20,716H1020V800H-20z', '#F2D3A8'),
    ),
    0,
    0,
    1000,
    780,
  ),
  big: stack(
    fill(
      'M-190,128Q-100,104 0,112Q120,100 200,130Q190,160 60,152Q40,156 36,200Q30,230 20,200Q16,160 -20,154Q-190,160 -190,128z',
      '#7CC7E8',
    ),
    cel('M-106,-24H106L80,124H-80z', '#D9784E'),
    cel(roundRect(-126, -66, 252, 56, 14), '#D9784E'),
    // It runs over the rim and down the front.
    cel(
      'M-108,-70H112Q118,-30 100,-14Q88,-4 84,40Q80,64 68,40Q62,0 48,0Q36,2 36,60Q36,110 70,128Q20,146 -46,130Q-8,112 -12,50Q-14,6 -30,2Q-46,2 -50,34Q-56,60 -66,30Q-70,-6 -92,-12Q-112,-28 -108,-70z',
      '#7CC7E8',
      { line: 5, inside: line('M-80,-40Q0,-24 84,-42M8,0V84M22,20V60M-86,-28v10M66,-20v26', '#D8F2FF', 7) },
    ),
  ),
  brush: prop('paintbrush', 50),
  /** Hangs from the banner; the brush stands in it. */
  tin: stack(
    line('M-18,-14Q0,-62 18,-14', INK, 4),
    cel(roundRect(-21, -14, 42, 40, 6), '#9FB4D0', { inside: fill('M-24,-16H24V-2H-24z', C.yellow) }),
  ),
  cloud: cloud(),
  chengNuo: live('chengNuo', { mood: 'scared', pose: 'cheeks', look: 1 }),
  neighbour: guest('街坊', {
    sex: 'f',
    age: 'old',
    hair: 'bun',
    outfit: 'granny',
    colour: C.purple,
    mood: 'shy',
    pose: 'hold',
  }),
  spare: pot('#E0AA6C'),
  umbrella: prop('umbrella', 120),
  /** She has fished it out. */
  brookside: scene(
    place('lane.between', { ...LANE, size: 'full' }),
    put(fill('M-130,-8Q0,-16 130,-8L300,40L620,130V900H-620V130L-300,40z', '#7CC7E8'), 500, 975, { lit: true }),
    put(
      line(
        'M-620,130L-300,40L-130,-8M130,-8L300,40L620,130M-30,40h60M-60,90h40M180,190h120M-420,330h150M190,400h170M-60,350h90',
        '#D8F2FF',
        7,
      ),
      500,
      975,
      {
        lit: true,
      },
    ),
    put(
      stack(
        at(stack(prop('broccoli', 130, { y: -60 }), pot()), 0, -440),
        wades({ ...LOOKS.duanAn, mood: 'calm', pose: 'up' }),
      ),
      556,
      1040,
      { scale: 0.6, lit: true },
    ),
    put(wades({ ...LOOKS.chengNuo, look: 1, mood: 'scared', pose: 'cheeks' }), 192, 1080, { scale: 0.74, lit: true }),
  ),
  /** He means well, and means it again. */
  waters: live('grandpa', {
    mood: 'happy',
    look: -1,
    shadow: false,
    armsDo: [{ to: [-80, 334] }, 'hips'],
    holds: [at(pours, 24, 0, { scale: 0.86 }), undefined],
  }),
  home: live('xuKe', {
    mood: 'doubt',
    armsDo: [undefined, { to: [98, 122] }],
    holds: [undefined, stack(at(stack(at(cactus, 0, -24), at(pot(), 0, 0)), 0, -55, { scale: 1.15 }), tag)],
    look: 1,
  }),
  ripple: shallows(150),
  /** From her pot, and free. */
  swims: stack(prop('tropical-fish', 130, { y: -44, turn: 12 }), at(shallows(84), 0, 0)),
  banner: poster(
    '#F2A25C',
    'rays',
    [line('M40,-10Q80,60 128,86M151,-10V80M262,-10Q222,60 174,86', '#3D2436', 25), 0, 0],
    [line('M40,-10Q80,60 128,86M151,-10V80M262,-10Q222,60 174,86', '#6FC9F0', 15), 0, 0],
    [pot(), 151, 150, { scale: 2 }],
    [prop('tropical-fish', 84), 151, 84, { turn: -12 }],
    [prop('droplet', 40), 60, 128],
    [prop('droplet', 40), 246, 122],
  ),
  1: at(
    stack(
      cel(ellipse(0, 0, 112, 26), '#7CC7E8'),
      at(drowned, 62, 8, { scale: 1.15, turn: 24 }),
      prop('tropical-fish', 76, { x: -44, y: -30, turn: -10 }),
      cel('M-20,4Q40,-14 106,2Q90,26 0,26z', '#7CC7E8', { line: 0 }),
      line('M-60,10h40M10,12h50', '#D8F2FF', 7),
    ),
    0,
    0,
    { scale: 1.46 },
  ),
  2: stack(
    note([], { width: 110, height: 110, colour: '#FFFFFF' }),
    fill(roundRect(-40, -40, 80, 84, 4), '#FFFFFF'),
    at(cactus, 0, 28, { scale: 0.62 }),
    line('M-26,32H26', '#D9784E', 12),
  ),
  3: stack(
    cel('M-20,-4V-92Q0,-120 20,-92V-4z', '#5FAE5A', { inside: line('M-8,-90V0M8,-90V0', '#3F8A4A', 4) }),
    thorns([
      [-18, -80],
      [-18, -56],
      [-18, -34],
      [18, -86],
      [18, -62],
      [18, -40],
    ]),
    at(pot('#E0AA6C'), 0, 20),
  ),
  4: stack(
    cel('M-44,-50Q0,-38 44,-50L38,50Q0,40 -38,50z', '#FFF6E3', { inside: fill('M-60,-16H60V20H-60z', '#6DB35A') }),
    at(words('肥料', 30, { colour: '#FFFFFF' }), 0, 3),
  ),
  5: stack(
    dyed(prop('cat', 112), '#8CE07A'),
    line(
      'M-44,-30l-14,-6M-48,-6l-16,0M-40,18l-14,8M44,-26l14,-6M46,0l16,0M38,24l14,8M-10,-56l-4,-14M14,-56l4,-14',
      '#FFF6E3',
      5,
    ),
    prop('hibiscus', 40, { x: 20, y: -56 }),
    at(pot(), 0, 62, { scale: 1.1 }),
  ),
  6: stack(
    [C.red, '#4FA3E0', C.yellow, '#9B78F0', '#4FCBC0'].map((colour, i) =>
      at(kettle(colour), i * 38 - 76, (i % 2) * 8, { scale: 0.64 }),
    ),
  ),
  7: stack(
    rod('M40,86V-90H6', '#B9AFC6', 5, { line: 3 }),
    cel(roundRect(-14, -84, 36, 52, 8), '#BFE9F2'),
    line('M4,-32C4,0 -30,-20 -30,24', '#7CC7E8', 4),
    line('M-36,30q-4,-34 18,-40', '#8A7A4A', 8),
    at(pot(), -34, 56, { scale: 0.8 }),
  ),
  8: stack(pot(), fill(ellipse(0, -26, 40, 8), '#5A3F3F'), prop('umbrella', 96, { y: -74 })),
  9: stack(
    prop('seedling', 62, { x: -8, y: -56 }),
    cel('M-34,-36H18V20C40,18 60,28 58,50H-34z', C.yellow),
    cel(roundRect(-40, -44, 64, 16, 6), '#E0A92E', { line: 4 }),
  ),
  10: stack(
    line('M-250,-44L-160,-30H160L250,-44', '#3D2436', 5),
    cel('M-160,-30H160V34Q80,44 0,34Q-80,24 -160,34z', C.red),
    at(words('许可我们对', 40, { colour: '#FFE9A8', width: 200 }), -50, 2),
    // Pencilled, and not yet painted.
    at(words('起', 40, { colour: '#FFB3A0' }), 114, 2, { opacity: 0.85 }),
    at(words('不', 40, { colour: '#FFE9A8' }), 72, 2),
  ),
  11: stack(
    at(cactus, 0, 6, { scale: 0.8 }),
    at(pot(), 0, 30, { scale: 0.8 }),
    at(note(['替3'], { width: 50, height: 40, turn: -8 }), 0, 46),
  ),
  21: stack(
    at(cast('duanAn', { mood: 'calm', pose: 'up', shadow: false }), 0, 96, { scale: 0.5 }),
    prop('broccoli', 76, { y: -122 }),
  ),
});
