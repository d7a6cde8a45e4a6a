/** A street under snow on New Year's Eve: every match lights something far too large for it. */
import {
  at,
  burst,
  C,
  card,
  cel,
  changing,
  type Drawing,
  ellipse,
  fill,
  glow,
  graded,
  gradient,
  guest,
  head,
  INK,
  line,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  polygon,
  prop,
  rod,
  roundRect,
  snowy,
  specks,
  stack,
  steaming,
  stillCat,
  WOOD,
  words,
} from '../../../../kit/index.ts';
import { bakery, carousel, lamp, lit, off, smithy, theatre, tower, wonton } from './streetPictures.ts';

/**
 * The flame is turned by 24 inside a match that is turned by -24, so the two cancel out and it
 * burns upright on a slanting stick. Change both angles together. Its offset of -10 is applied
 * inside its own turn, and so lifts it straight up.
 */
const match = at(
  stack(
    cel(roundRect(-40, -5, 66, 10, 3), '#F0D2A0', { line: 4 }),
    at(prop('fire', 40, { y: -10, line: 3.5 }), 38, 0, { turn: 24 }),
  ),
  0,
  0,
  { turn: -24 },
);
/** Its drawer has slid out, and there is nothing in it. */
const matchbox = stack(
  cel(roundRect(-30, -8, 60, 50, 4), '#F7E3BC', { inside: fill(roundRect(-20, 0, 40, 34, 3), '#B98A5A') }),
  cel(roundRect(-36, -46, 72, 54, 5), '#E8455E', { inside: fill('M-40,-46H-26V10H-40zM26,-46H40V10H26z', '#8A4A3A') }),
  at(words('火柴', 22, { colour: '#FFE9A8' }), 0, -18),
);
/**
 * Both pictures of 12 and `ye` in the last scene start from this. What follows the spread replaces
 * a whole key: `wears: ['beard']` there drops the scarf as well, and `skin` in the first picture
 * of 12 makes him blue with cold.
 */
const ye: PersonOptions = {
  age: 'old',
  hair: 'curly',
  hairColour: 'white',
  outfit: 'winter',
  wears: ['beard', ['scarf', '#F0A23E']],
};
/**
 * The banner, `girl` in the street and `empty` in the last scene share these clothes. None sets a
 * mood here, so each use has to add its own.
 */
const girl: PersonOptions = {
  sex: 'f',
  age: 'child',
  hair: 'twin',
  outfit: 'winter',
  colour: '#E8455E',
  wears: [['scarf', '#FFE066']],
};
/**
 * Goes to `ownScreen` as it is, without a shape around it, as the first layer of both `bg` and
 * `end`.
 */
const NIGHT = gradient(['#2B3580', '#4557A8', '#7486CE']);
/**
 * Used for the cap on a terrace only. The open ground in `bg` and in `end` has its own paler
 * colours, so changing this one leaves them as they are.
 */
const SNOW = '#C9D5FA';
/**
 * The wall below that cap. The joints between the stones are drawn in a darker shade written out
 * in `terrace`, which has to be adjusted along with this one.
 */
const STONE = '#7E8CC8';
/** A terrace with snow on its wall, from its upper edge down. */
const terrace = (y: number, foot: number) =>
  stack(
    cel(path`M-20,${y}H1020V${foot}H-20z`, STONE, {
      inside: Array.from({ length: 14 }, (_, i) =>
        line(path`M${i * 76 + 20},${y + 40}v26M${i * 76 + 56},${y + 76}v26`, '#6676B4', 5),
      ).reduce((a, b) => stack(a, b)),
    }),
    cel(path`M-20,${y - 22}H1020V${y + 8}${'q-20,20 -40,0t-40,0'.repeat(13)}H-20z`, SNOW, {
      line: 3.5,
      ink: '#5666A8',
    }),
  );
/**
 * Thirteen steps, stacked from the top down so that each lower one covers the foot of the step
 * above. `bg` adds them after the terraces and the ground, since they have to run across all three
 * walls.
 */
const stairs = stack(
  Array.from({ length: 13 }, (_, i) => {
    // Half the width and the upper edge of a step. The first is 58 and 690, so 116 wide; the last,
    // with i = 12, is 142 and 1170, so 284 wide. The widening makes the stairs come towards the
    // viewer.
    const [half, y] = [58 + i * 7, 690 + i * 40];
    // A step is 42 high but the next begins 40 further down, so 2 overlap and no wall shows
    // between them. The last ends at 1212, just past the 1200 where the ground begins. The light
    // band on top is drawn 1000 wide whatever the step's width, and relies on `cel` keeping
    // `inside` within the outline.
    return cel(path`M${500 - half},${y}H${500 + half}V${y + 42}H${500 - half}z`, '#95A3DC', {
      line: 3.5,
      ink: '#5666A8',
      inside: fill(path`M0,${y}H1000V${y + 17}H0z`, '#DDE5FF'),
    });
  }),
);
/**
 * The field of specks is 1000 by 790 and is moved down by 430, so it ends at 1220, a little below
 * the start of the ground. It is the last layer of `bg`, so the snow falls in front of the stairs.
 */
const flakes = (count: number) => at(specks(count, 1000, 790, { opacity: 0.75 }), 0, 430);
/**
 * Each row is x, y, radius and colour. Because numbers and a string share a row, TypeScript sees
 * either type in every place, hence the `Number` and `String` calls. A white burst of half the
 * radius sits on each coloured one, 46 on 92 for the yellow. It stays an array, stacked once for
 * the `sky` picture and again, larger, in `end`.
 */
const sky = [
  [-230, 10, 78, C.red],
  [10, -40, 92, C.yellow],
  [230, 16, 74, '#5CE0C8'],
  [110, 80, 50, C.pink],
].map(([x, y, r, colour]) =>
  stack(
    at(burst(14, Number(r), String(colour)), Number(x), Number(y)),
    at(burst(9, Number(r) * 0.5, '#FFFFFF'), Number(x), Number(y)),
  ),
);
/** Their own house: the only one without a light. */
const home = (scale: number, who: Drawing = at(stillCat(), -28, -64, { scale: 0.4 })) =>
  at(
    snowy(
      stack(
        cel(roundRect(-100, -190, 200, 190, 4), '#8C7FB4'),
        cel(polygon([-124, -184], [-84, -250], [84, -250], [124, -184]), '#5A5590'),
        cel(roundRect(-76, -156, 96, 92, 5), '#2A2F66'),
        who,
        line('M-28,-156V-64', '#6A5A8C', 6),
        cel(roundRect(-86, -66, 116, 14, 4), '#6A5A8C'),
        cel(roundRect(42, -130, 46, 130, 4), '#6A4A68'),
      ),
    ),
    0,
    0,
    { scale },
  );

/** Everything is there but a match. */
const candle = stack(
  line('M0,-150q-10,-18 8,-40', '#FFF6E3', 13),
  line('M0,-150q-10,-18 8,-40', INK, 7),
  cel(roundRect(-26, -152, 52, 200, 8), '#E8344A', { inside: fill(roundRect(-18, -152, 11, 210, 4), '#FF7A86') }),
  at(words('福', 36, { colour: '#FFE08A' }), 0, -84),
);
/** Grandmother at the table, in the dark. */
const waiting = stack(
  at(head({ age: 'old', sex: 'f', hair: 'bun', wears: ['glasses'], mood: 'doubt', look: 1 }), -52, -104, {
    scale: 0.3,
  }),
);

/**
 * In `changing`, each number pairs the cold thing with the lit one. Where one drawing serves both,
 * as in 1 and 3, or one function with a flag, as in 2, 5, 6, 8 and 10, the thing keeps its place
 * when it lights up. In `end` the four houses are listed by rising y, from 930 to 1130, so nearer
 * ones cover those behind. The dark home follows at scale 2.5 with `waiting` at the window in
 * place of the cat, and is graded darker as a whole, so nothing lit may be put inside it.
 */
export default pictures('f23856', {
  bg: ownScreen(
    NIGHT,
    fill('M0,720C140,600 260,640 400,600S760,560 1000,680V900H0z', '#8E9EDC'),
    terrace(700, 900),
    terrace(890, 1080),
    terrace(1066, 1230),
    fill('M0,1200H1000V1750H0z', '#B4C3F2'),
    stairs,
    flakes(60),
  ),
  token: match,
  banner: card.plain(
    card.ground('night', '#232A6E'),
    [glow(150, '#FFC86A'), 190, 96],
    [lit(bakery), 214, 176, { scale: 0.86 }],
    [head({ ...girl, mood: 'happy' }), 76, 118, { scale: 0.74 }],
    [match, 132, 150, { scale: 1.3 }],
  ),
  light: glow(290, '#FFC86A'),
  girl: guest('小姑娘', {
    ...girl,
    armsDo: ['give', 'give'],
    mood: 'sad',
    holds: [at(matchbox, 0, 10, { scale: 0.8 }), undefined],
  }),
  home: home(0.86),
  fireman: guest('消防员', { as: 'firefighter', pose: 'crossed', mood: 'sleep' }),
  ice: stack(
    cel(roundRect(-26, -56, 52, 56, 8), '#CFF3FF', { inside: line('M-16,-44l14,-4M-16,-30v18', '#FFFFFF', 5) }),
    fill(ellipse(0, -26, 12), '#9FDDF5'),
  ),
  haws: stack(
    rod('M0,0V-120', WOOD.rail, 6),
    cel(roundRect(-17, -160, 34, 64, 15), '#F0C57E'),
    [-48, -16, 16, 48].map((turn) => at(prop('candied-haws', 56, { y: -40 }), 0, -126, { turn })),
  ),
  sky: stack(sky),
  ...changing({
    1: [off(bakery), lit(steaming(bakery))],
    2: [off(lamp(false)), lit(lamp(true), 90, -80)],
    3: [off(carousel), lit(carousel)],
    4: [off(prop('locomotive', 120)), lit(stack(prop('locomotive', 130), prop('cloud', 54, { x: -34, y: -84 })))],
    5: [off(wonton(false)), lit(wonton(true))],
    6: [off(tower(false)), lit(tower(true), 130, -90)],
    7: [
      off(
        stack(
          cel('M-70,10C-60,-30 -20,-20 0,-34C30,-20 60,-34 74,10Q0,30 -70,10z', '#E8705A'),
          prop('basket', 44, { x: 62, y: 20 }),
        ),
      ),
      lit(
        stack(
          cel('M0,40C-30,20 -70,-20 -66,-66C-60,-122 60,-122 66,-66C70,-20 30,20 0,40z', '#FF7F5A', {
            inside: line('M0,-110V40M-34,-100Q-44,-40 -6,36M34,-100Q44,-40 6,36', '#FFE08A', 9),
          }),
          line('M-14,36L-18,60M14,36L18,60', INK, 4),
          prop('fire', 26, { y: 46, line: 3 }),
          prop('basket', 48, { y: 78 }),
        ),
      ),
    ],
    8: [off(smithy(false)), lit(smithy(true))],
    9: [
      stack(
        graded(prop('snowman', 110), '#A9B7F0', '#2F3F8F', 0.2),
        line('M-66,-30l-12,12l12,12M66,-30l12,12l-12,12', '#FFFFFF', 5),
      ),
      lit(stack(prop('snowman', 116), prop('red-paper-lantern', 50, { x: 62, y: 6 }))),
    ],
    10: [off(theatre(false)), lit(theatre(true))],
    11: [
      off(
        stack(
          cel(roundRect(-56, -40, 112, 50, 6), '#8E6BD6'),
          [-34, 0, 34].map((x) => prop('firecracker', 44, { x, y: -56 })),
        ),
      ),
      stack(
        cel(roundRect(-56, -40, 112, 50, 6), '#8E6BD6'),
        [-34, 0, 34].map((x, i) =>
          stack(line(path`M${x},-40v-34`, INK, 6), at(burst(8, 22, [C.red, C.yellow, C.blue][i]), x, -86)),
        ),
      ),
    ],
    12: [
      guest('爷爷', { ...ye, skin: '#C9D6F5', pose: 'hold', mood: 'scared' }),
      guest('爷爷', { ...ye, pose: 'hold', mood: 'laugh', holds: [undefined, steaming(prop('dumpling', 96))] }),
    ],
  }),

  /** Everybody has light, but for one. */
  end: ownScreen(
    NIGHT,
    at(stack(sky), 640, 600, { scale: 1.1 }),
    fill('M0,1130C300,1090 700,1090 1000,1130V1750H0z', '#DDE5FF'),
    [
      [lit(tower(true)), 690, 930, 0.8],
      [lit(bakery), 800, 1010, 0.9],
      [lit(theatre(true)), 620, 1040, 0.8],
      [lit(carousel), 790, 1130, 0.8],
    ].map(([thing, x, y, scale]) => at(thing as Drawing, Number(x), Number(y), { scale: Number(scale) })),
    graded(at(home(2.5, waiting), 350, 1150), '#9A9CD0', '#1B2058', 0.25),
  ),
  dish: steaming(
    stack(
      [-42, 0, 42].map((x) => prop('dumpling', 56, { x, y: -34, line: 3 })),
      cel('M-84,-26H84Q70,0 40,0H-40Q-70,0 -84,-26z', '#FFFFFF', { inside: line('M-84,-14H84', '#E8705A', 5) }),
    ),
  ),
  ye: guest('爷爷', {
    ...ye,
    wears: ['beard'],
    mood: 'laugh',
    look: 1,
    armsDo: ['hips', { to: [120, 196] }],
    holds: [undefined, at(candle, 0, 0, { scale: 1.3 })],
  }),
  empty: guest('小姑娘', {
    ...girl,
    mood: 'shock',
    look: -1,
    armsDo: ['give', 'cheeks'],
    holds: [at(matchbox, 0, 20, { scale: 1.35 }), undefined],
  }),
});
