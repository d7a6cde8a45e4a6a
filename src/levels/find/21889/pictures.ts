/** The most elegant room for miles: no walls, a crane for a ceiling, and a tag on all but one of its things. */
import {
  at,
  C,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  fit,
  gradient,
  guest,
  INK,
  line,
  live,
  ownScene,
  ownScreen,
  type PersonOptions,
  person,
  pictures,
  polygon,
  poster,
  priceTag,
  prop,
  rod,
  roundRect,
  specks,
  stack,
  stoneLion,
} from '../../../../kit/index.ts';

/**
 * Shared by the haystacks and the field on the banner, so the two keep one colour.
 */
const STRAW = '#E0AC55';
/**
 * Base look of the old classmate, spread into both her standing and her lying picture so that she
 * stays the same person.
 */
const GUEST: PersonOptions = { sex: 'f', hair: 'tail', outfit: 'dress', colour: '#5CC9A0' };
/** Everything goes back at ten. */
const rented = (thing: Drawing, x: number, y: number, turn = 8): Drawing =>
  stack(thing, at(priceTag('租', { width: 62 }), x, y, { turn, scale: 0.8 }));

/** Where its candles stand, and later the stars. */
const CANDLES = [
  [-172, -34],
  [-118, 14],
  [-60, 44],
  [0, 54],
  [60, 44],
  [118, 14],
  [172, -34],
  [-76, -74],
  [0, -52],
  [76, -74],
] as const;
/**
 * A stem and three nested bowls, kept as a bare path because it is drawn twice: solid in the
 * chandelier and dotted in the night sky. The ends of the bowls carry the outer candles of each
 * tier, so the path and CANDLES have to change together.
 */
const arms = 'M0,-150V84M-172,-6Q-150,96 0,96T172,-6M-118,42Q-100,92 0,92T118,42M-76,-46Q-64,0 0,0T76,-46';
/**
 * A candle is 34 tall and starts 6 above its y, so its foot is at y + 28. The first one, at y -34,
 * ends at -6, just where the widest bowl ends. The glow goes in first so that stick and flame stay
 * crisp on top of it.
 */
const chandelier = stack(
  rod(arms, '#FFCB3D', 8),
  CANDLES.map(([x, y]) =>
    stack(
      fill(ellipse(x, y - 22, 28), '#FFF6C4', { opacity: 0.5 }),
      cel(roundRect(x - 7, y - 6, 14, 34, 4), '#FFFFFF', { line: 4 }),
      cel(`M${x},${y - 36}q14,18 0,28q-14,-10 0,-28z`, '#FFB02E', { line: 3.5 }),
    ),
  ),
  [-130, -88, -44, 0, 44, 88, 130].map((x) => {
    // A shallow parabola, so the drops rise towards the sides along with the widest bowl: x 0
    // gives 106, x 88 gives about 87.6 and x 130 about 65.8.
    const y = 106 - (x * x) / 420;
    // y is the upper tip, from which the drop hangs; the lower tip is 38 further down, so the
    // middle one reaches 144.
    return cel(`M${x},${y}l10,18l-10,20l-10,-20z`, '#BFE9F2', { line: 3.5 });
  }),
);
/**
 * The origin is the middle of the base, so a stack stands on its spot whatever its size. T mirrors
 * the first curve, which keeps both sides alike and puts the top at exactly the given height.
 * hay(300, 220) spans -150 to 150, with straws 88 tall that lean 4 left and 4 right in turn.
 */
const hay = (width: number, height: number) =>
  cel(`M${-width / 2},0Q${-width * 0.46},${-height} 0,${-height}T${width / 2},0z`, STRAW, {
    shade: '#C28C3C',
    inside: line(
      [-0.34, -0.2, -0.06, 0.1, 0.24, 0.36]
        .map((x, i) => `M${x * width},-14l${(i % 2) * 8 - 4},${-height * 0.4}`)
        .join(''),
      '#C28C3C',
      6,
    ),
  });
/**
 * The lattice is one relative path, so altering a step shifts all that follow. Its repeated pair
 * of steps goes 30 left and 30 up, close to the slope of the boom, which climbs 480 over 456. The
 * short last line is the cable, ending at (504, 66).
 */
const crane = stack(
  line('M960,520L504,40', '#474078', 26),
  line(
    'M930,488l6,-34l-30,4l2,-36l-32,6l2,-36l-32,6l2,-36l-32,6l2,-36l-32,6l2,-36l-32,6l2,-36l-32,6l2,-36l-32,6l2,-36',
    '#7A70AE',
    5,
  ),
  line('M504,40V66', INK, 9),
);
/**
 * Scatters 64 tufts by arithmetic and not by chance, so the field looks the same each time it is
 * drawn. The second bound must be greater than the first: equal bounds would take a remainder by 0
 * and put NaN into the path.
 */
const stubble = (from: number, to: number) =>
  line(
    Array.from({ length: 64 }, (_, i) => {
      // The remainders keep x below 1000 and y below the second bound. With bounds 600 and 770,
      // tuft 3 lands at x 519 and y 600 + 183 % 170 = 613. As 173 shares no factor with 1000, no
      // two tufts get the same x.
      const [x, y] = [(i * 173) % 1000, from + ((i * 61) % (to - from))];
      // Two blades from one foot: the first leans left, m5,18 goes back down to the foot without
      // drawing, and the second leans right.
      return `M${x},${y}l-5,-18m5,18l6,-20`;
    }).join(''),
    '#B57F34',
    4,
  );
/**
 * The two glows share a centre and overlap, so the light is stronger near the lamp, about 0.23 in
 * all, and fades in one step outside. The stubble comes last and starts at 600; its blades are at
 * most 20 tall and so stay on the ground.
 */
const field = ownScene(
  fill('M0,0H1000V600H0z', gradient(['#34397E', '#7B6AAE'], { end: 0.8 })),
  fill(ellipse(500, 220, 430, 330), '#FFE9A8', { opacity: 0.1 }),
  fill(ellipse(500, 220, 290, 220), '#FFE9A8', { opacity: 0.14 }),
  crane,
  cel('M-20,556Q240,530 500,548T1020,544V800H-20z', '#D39A48', {
    inside: line('M-20,572Q240,546 500,564T1020,560', '#F2C574', 10),
  }),
  stubble(600, 770),
);
/**
 * The legs go first so that the body hides their tops. The black keys stand in groups of three,
 * two and three, 20 apart within a group and 32 between groups.
 */
const piano = stack(
  line('M-104,40V104M104,40V104M10,46V96', INK, 19),
  cel('M-120,-12C-104,-130 70,-150 128,-96L120,-12z', '#6A4F8A', { shade: '#4F3A6C' }),
  cel(roundRect(-126, -16, 252, 62, 10), '#4A3A66'),
  cel(roundRect(-134, 12, 200, 26, 4), '#FFFFFF', {
    inside: line('M-116,12v16M-96,12v16M-76,12v16M-44,12v16M-24,12v16M8,12v16M28,12v16M48,12v16', INK, 9),
  }),
);
/**
 * The seat is drawn over the tops of the legs. Both pictures that use it, 7 and 'stool', leave out
 * rented(), so it carries no tag.
 */
const stool = stack(
  rod('M-34,0L-44,50M34,0L44,50M-12,0V42M12,0V42', '#C98A4E', 8, { line: 4 }),
  cel(roundRect(-54, -14, 108, 24, 9), '#E0AA6C'),
);
/**
 * The clip keeps only the part from 160 to 400 above the feet, head and shoulders. At 0.41 that is
 * about 87 wide, just inside the 88 of the dark panel, and the shift of 122 brings it to y -42 to
 * 56. A change of scale therefore needs a new shift.
 */
const ancestor = stack(
  cel(roundRect(-58, -68, 116, 136, 8), C.yellow, { inside: fill(roundRect(-44, -54, 88, 108, 3), '#7A5468') }),
  at(
    clipTo(
      person({
        age: 'old',
        hair: 'curly',
        hairColour: 'white',
        outfit: 'suit',
        wears: ['beard'],
        mood: 'angry',
        shadow: false,
      }),
      'M-106,-400h212v240h-212z',
    ),
    0,
    122,
    { scale: 0.41 },
  ),
);
/**
 * Both have their feet at y 112 and the same scale, so they stand on one floor. The undefined
 * keeps the first place in holds empty, which puts each instrument in the second.
 */
const players = stack(
  at(
    person({
      age: 'old',
      hair: 'receding',
      outfit: 'suit',
      pose: 'hold',
      mood: 'sleep',
      shadow: false,
      holds: [undefined, prop('violin', 150, { x: -10, y: -30 })],
    }),
    -62,
    112,
    { scale: 0.56 },
  ),
  at(
    person({
      sex: 'f',
      hair: 'bun',
      outfit: 'gown',
      colour: '#F6D0E0',
      mood: 'doubt',
      shadow: false,
      armsDo: ['hold', 'eat'],
      holds: [undefined, prop('trumpet', 110, { x: 10 })],
    }),
    58,
    112,
    { scale: 0.56 },
  ),
);

/** The same sky after ten: the stars stand where the candles stood. */
const star = (x: number, y: number, r: number) =>
  fill(
    `M${x},${y - r}Q${x + r * 0.16},${y - r * 0.16} ${x + r},${y}Q${x + r * 0.16},${y + r * 0.16} ${x},${y + r}Q${x - r * 0.16},${y + r * 0.16} ${x - r},${y}Q${x - r * 0.16},${y - r * 0.16} ${x},${y - r}z`,
    '#FFF3B8',
  );
/**
 * Stars use the same centre and scale as the dotted arms, plus the 28 from a candle's y to its
 * foot, so they fall on the arms' ends. The first candle, [-172, -34], becomes x 500 - 283.8 =
 * 216.2 and y 640 - 9.9 = 630.1. Changing 500, 640 or 1.65 in one place only would part stars from
 * arms. Even ones are larger, 34 against 27.
 */
const night = ownScreen(
  gradient(['#10123A', '#2B2F70'], { end: 0.6 }),
  line('M60,420Q420,560 560,760T960,1040', '#5A5CA8', 130, { opacity: 0.22 }),
  at(specks(90, 1000, 600, { size: 2, colour: '#C9CCF2' }), 0, 400),
  at(line(arms, '#FFF3B8', 4, { dash: '4 16', opacity: 0.6 }), 500, 640, { scale: 1.65 }),
  CANDLES.map(([x, y], i) => star(500 + x * 1.65, 640 + (y + 28) * 1.65, i % 2 ? 27 : 34)),
  cel('M-20,1080Q300,1050 560,1072T1020,1060V1760H-20z', '#6E5C52', {
    inside: line('M-20,1098Q300,1068 560,1090T1020,1078', '#8E7A64', 10),
  }),
);
/** Off it goes, as small as a toy. */
const leaving = stack(
  rod('M-34,-30L44,-138V-108', '#F2B02E', 5, { line: 3 }),
  at(chandelier, 44, -84, { scale: 0.2, turn: 14 }),
  cel(roundRect(-62, -40, 84, 40, 6), '#4A4F86', { line: 4 }),
  [-48, 8].map((x) =>
    stack(fill(ellipse(x, -16, 15), '#FF5C5C', { opacity: 0.4 }), fill(ellipse(x, -16, 7), '#FF5C5C')),
  ),
);
/** All of them on the one thing that is his. */
const squeezed = (look: PersonOptions): PersonOptions => ({ pose: 'sit', shadow: false, ...look });

/**
 * Finding 7 hides 'jiaHao' and shows 'seated', and the closing cuts to 'night'. The studs of 10
 * fill three columns 36 apart and four rows 48 apart: stud 7 is column 1, row 2, so it sits at (0,
 * 2).
 */
export default pictures('f21889', {
  bg: field,
  moon: stack(fill(ellipse(0, 0, 44), '#FFF3C4', { opacity: 0.4 }), prop('crescent-moon', 66)),
  hay: hay(300, 220),
  stack: hay(280, 170),
  jiaHao: live('jiaHao', { mood: 'smug', armsDo: ['cheer', 'hips'] }),
  zhongLi: live('zhongLi', { mood: 'doubt', pose: 'crossed', look: -1 }),
  wa: stack(fill(ellipse(0, -16, 46, 12), '#4A2F20'), cel('M-54,-14Q0,6 54,-14L44,44H-44z', '#8A5A3C')),
  5: stack(prop('socks', 72), at(priceTag('明天退', { width: 90 }), 36, 16)),
  bag: stack(
    rod('M-26,-20C-26,-60 26,-60 26,-20', '#C98A4E', 7, { line: 3.5 }),
    cel('M-58,-22H58L46,46H-46z', '#A8643C', { inside: line('M0,-22V32', C.yellow, 7) }),
  ),
  laji: stack(
    cel('M-84,50C-100,0 -56,-46 -10,-50C44,-56 100,0 82,50z', '#7C8F94', { shade: '#5F7074' }),
    prop('banana', 42, { x: -28, y: 8 }),
    prop('fish-cake-with-swirl', 36, { x: 34, y: 20 }),
    prop('newspaper', 50, { x: 12, y: -30, turn: 14 }),
  ),

  night,
  leaving,
  /** The fountain is hand-made. */
  uncle: guest('挑水大叔', {
    age: 'old',
    hair: 'receding',
    outfit: 'vest',
    mood: 'sad',
    look: -1,
    armsDo: [{ to: [-120, 250] }, { to: [-60, 230] }],
    holds: [prop('bucket', 120, { turn: -60 }), undefined],
  }),
  lies1: live('zhongLi', squeezed({ mood: 'love', tilt: 8, armsDo: ['up', 'sit'] })),
  seated: live('jiaHao', squeezed({ mood: 'shy' })),
  classmate: guest('老同学', { ...GUEST, mood: 'doubt', pose: 'hips', look: -1 }),
  lies2: live('jiaHao', squeezed({ mood: 'happy', tilt: -3 })),
  lies3: guest('老同学', squeezed({ ...GUEST, mood: 'happy', tilt: -6, armsDo: ['sit', 'up'] })),
  back: hay(440, 230),
  stool,
  banner: poster(
    '#3F4490',
    'night',
    [chandelier, 151, 78, { scale: 0.52 }],
    [cel('M-10,150Q151,122 312,150V200H-10z', STRAW), 0, 0],
    [stack([0, 1, 2, 3, 4].map((i) => prop('sheaf-of-rice', 76, { x: 22 + i * 66, y: 172 + (i % 2) * 8 }))), 0, 0],
    [priceTag('十点还', { width: 118, turn: 8 }), 238, 126],
  ),
  1: rented(chandelier, 150, 56),
  2: rented(piano, 92, 30),
  3: rented(
    cel(polygon([-44, -70], [44, -70], [150, 90], [-150, 90]), '#D9304A', {
      inside: line('M-30,-70L-120,90M30,-70L120,90', C.yellow, 7),
    }),
    76,
    40,
  ),
  4: rented(prop('fountain', 140), 44, 34),
  6: rented(prop('peacock', 136), 34, 44),
  7: stool,
  8: rented(ancestor, 46, 60),
  9: rented(fit(stoneLion(), 116, 130), 34, 44),
  10: rented(
    stack(
      cel(roundRect(-66, -130, 132, 250, 6), '#E0453A'),
      Array.from({ length: 12 }, (_, i) =>
        cel(ellipse((i % 3) * 36 - 36, Math.floor(i / 3) * 48 - 94, 8), C.yellow, { line: 3 }),
      ),
      rod(ellipse(46, 40, 15), C.yellow, 6, { line: 3 }),
    ),
    -34,
    86,
    -8,
  ),
  11: rented(
    stack(
      rod('M0,50V-10M-38,-20Q-38,16 0,16Q38,16 38,-20', '#D9E4F0', 8),
      cel(ellipse(0, 54, 30, 10), '#D9E4F0'),
      [-38, 0, 38].map((x) => prop('candle', 48, { x, y: -38 })),
    ),
    36,
    34,
  ),
  12: rented(players, 0, 30),
});
