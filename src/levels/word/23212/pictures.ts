/** Two desk neighbours, chins on the desk, and a silkworm as long as a train that has crossed the border. */
import {
  at,
  card,
  cel,
  type Drawing,
  distant,
  ellipse,
  fill,
  guest,
  halfHidden,
  head,
  hushing,
  INK,
  LOOKS,
  line,
  live,
  note,
  onFeet,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  place,
  plaque,
  prop,
  put,
  rigOf,
  rival,
  rod,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Spread into every drawing of the girl here, from the duel figure to the banner head, with only
 * mood and look overridden. A change to hair or outfit therefore reaches all of them at once.
 */
const GIRL: PersonOptions = { sex: 'f', age: 'child', hair: 'bob', wears: ['bow'], outfit: 'school' };
/**
 * Colours the desk, the desk of the closing screen, the banner ground and the holes in the eaten
 * leaves. The holes pass for wood showing through only while they share the desk's colour.
 */
const WOODEN = '#E2A45C';
const GRAIN = '#CF9450';
/**
 * The shape is drawn 100 wide, so dividing by 100 makes `size` its width in scene units:
 * rubber(50) comes out at half scale.
 */
const rubber = (size: number) =>
  at(
    stack(
      cel(roundRect(-50, -28, 100, 56, 10), '#FFFFFF', { inside: fill('M-50,-28h52v56h-52z', '#5A8FE0') }),
      at(words('橡皮', 22, { colour: '#FFFFFF' }), -24, 0),
    ),
    0,
    0,
    { scale: size / 100 },
  );
/**
 * Used for his card in the seventh pair and for the separate `quiet` picture, which is shown in
 * the same round, so the two names match in style.
 */
const nameCard = (name: string) => plaque(name, 52, { colour: '#FFF6E3', ink: '#3D2436' });
/** Of a mulberry; somebody may have been at it. */
const leaf = (size: number, holes = '') =>
  at(
    stack(
      rod('M0,46V62', '#5FA03C', 7),
      cel('M0,-62C54,-44 60,14 36,38Q16,54 0,40Q-16,54 -36,38C-60,14 -54,-44 0,-62z', '#7CCB4E', {
        inside: stack(
          line('M0,-50V44M0,-14L26,-30M0,-14L-26,-30M0,16L30,2M0,16L-30,2', '#4F9C3A', 5),
          fill(holes, WOODEN),
        ),
      }),
    ),
    0,
    0,
    { scale: size / 124 },
  );
/**
 * Three ellipse outlines joined into one path string, which `leaf` fills in the desk colour inside
 * its own outline. Nothing is really cut out, so on another background the bites would show as
 * brown patches.
 */
const EATEN = ellipse(-20, -8, 14, 12) + ellipse(18, 12, 15, 13) + ellipse(6, -36, 9, 9);
/** Broken in two and put down as if it were not. */
const snapped = stack(
  at(
    cel('M-74,-15H2L-8,-4L6,4L-4,15H-74z', '#FFD75E', {
      inside: line('M-60,-15v12M-44,-15v16M-28,-15v12M-12,-15v16', INK, 4),
    }),
    -4,
    2,
    { turn: 16 },
  ),
  at(
    cel('M74,-15H8L-2,-4L12,4L2,15H74z', '#FFD75E', { inside: line('M60,-15v12M44,-15v16M28,-15v12', INK, 4) }),
    10,
    2,
    { turn: -22 },
  ),
);
/**
 * Drawn 104 wide around its origin, the same number its entry in PAIRS gives as the size for the
 * shadow. The marks hang from the top edge at -13 and alternate between 10 and 14 long.
 */
const ruler = cel(roundRect(-52, -13, 104, 26, 3), '#8FD6F0', {
  inside: line('M-40,-13v10M-26,-13v14M-12,-13v10M2,-13v14M16,-13v10M30,-13v14M42,-13v10', INK, 4),
});
/**
 * `mark` is the grade written as text, while `marks` is path data stroked in red over the three
 * grey lines. Those lines lie at y 0, 20 and 40, the same rows CROSSES and TICKS are built on, so
 * all three must move together.
 */
const paper = (mark: string, marks: string) =>
  stack(
    cel(roundRect(-50, -62, 100, 124, 5), '#FFFFFF', {
      inside: stack(line('M-34,0H34M-34,20H34M-34,40H34', '#C9D3E2', 6), line(marks, '#E0342A', 7)),
    }),
    at(words(mark, 40, { colour: '#E0342A' }), 0, -32),
  );
/**
 * Each row gets two crosses of two strokes, starting 9 above the row so that they meet on it. For
 * y = 20 the first pair runs from (-24, 11) to (-6, 29) and from (-6, 11) to (-24, 29), crossing
 * at (-15, 20).
 */
const CROSSES = [0, 20, 40]
  .map((y) => path`M-24,${y - 9}l18,18M-6,${y - 9}l-18,18M8,${y - 9}l18,18M26,${y - 9}l-18,18`)
  .join('');
/**
 * Two ticks a row, each dropping 8 below the line and rising to 8 above it: for y = 20 the first
 * goes (-26, 20), (-18, 28), (-4, 12).
 */
const TICKS = [0, 20, 40].map((y) => path`M-26,${y}l8,8l14,-16M6,${y}l8,8l14,-16`).join('');
/**
 * `size` only sets the width of the shadow and does not scale the drawing, so whoever fills in an
 * entry must make the drawing in a fitting size as well. `x` counts from the middle of the desk,
 * negative on his side, and `up` is the height above the desk.
 */
type Laid = readonly [thing: Drawing, x: number, size: number, up?: number];
/** What lies before him, at the left, and before her. In something she always comes off better, seldom in size. */
const PAIRS: readonly (readonly Laid[])[] = [
  [
    [leaf(62), -262, 62],
    [prop('pencil', 132), -156, 132],
    [leaf(132), 156, 132],
    [prop('pencil', 62), 262, 62],
  ],
  [
    [rubber(96), -240, 96],
    [prop('pencil', 142), -130, 142],
    [prop('pencil', 56), 146, 56],
    [rubber(50), 250, 50],
  ],
  [
    [prop('candy', 156), -190, 156],
    [prop('candy', 62), 130, 62],
    [prop('candy', 62), 200, 62],
    [prop('candy', 62), 270, 62],
    [prop('candy', 62), 165, 62, 46],
    [prop('candy', 62), 235, 62, 46],
  ],
  [
    [prop('green-apple', 146), -190, 146],
    [prop('red-apple', 84), 190, 84],
  ],
  [
    [snapped, -190, 150],
    [ruler, 190, 104],
  ],
  [
    [leaf(100, EATEN), -262, 90],
    [leaf(100, EATEN), -184, 90],
    [leaf(100, EATEN), -106, 90],
    [leaf(100), 190, 90],
  ],
  [[nameCard('程果'), -190, 130]],
  [
    [paper('8分', CROSSES), -190, 100],
    [paper('100', TICKS), 190, 100],
  ],
  [
    [prop('kite', 78), -274, 78, 96],
    [prop('kite', 150), 190, 150],
  ],
  [
    [prop('bell', 132), -190, 132],
    [prop('feather', 110), 190, 110],
  ],
];
/**
 * A thing lying on the desk gets a shadow a little narrower than itself, reaching 0.46 of its size
 * to either side; a lifted one gets none. The candy at x 165 with `up` 46 therefore rests on the
 * gap between those at 130 and 200, without a shadow floating under it.
 */
const laid = ([thing, x, size, up = 0]: Laid) =>
  stack(!up && fill(ellipse(x, 0, size * 0.46, 9), '#B9793A'), at(onFeet(thing), x, -up));
/**
 * `i` counts from zero, so 8 is the ninth pair, the one with the kites. The string runs from
 * (-200, 0) to (-262, -110), towards the small kite lifted 96 at x -274, and is stacked before the
 * pair so that the kite covers its end. Moving that pair within PAIRS means changing this index
 * too.
 */
const compared = (pair: readonly Laid[], i: number) =>
  // His flies.
  stack(
    i === 8 && stack(line('M-200,0Q-210,-60 -262,-110', '#FFFFFF', 5), fill(ellipse(-200, 0, 12, 6), '#B9793A')),
    pair.map(laid),
  );

/** So many rings, the head at the left, a leaf in its mouth. */
const worm = (rings: number) => {
  // Half the body's length at 40 units a ring: 200 for the worm on the desk with 10 rings, 120 for
  // the one on the banner with 6.
  const half = rings * 20;
  // One bend covers two rings. An even count makes the bends end exactly at `half`; with 7 rings,
  // four bends would run from -140 to 180 and overshoot the 140 that the shadow and feet are laid
  // out for.
  const bends = Array.from({ length: Math.ceil(rings / 2) }, (_, i) => i);
  // Relative curves, each 80 long and ending at the height where it began, so they join without a
  // step. Even bends arch up and odd ones down. Ten rings start at x -200 and, after five bends,
  // end at 200.
  const back = path`M${-half},-40${bends.map((i) => path`q40,${i % 2 ? 30 : -30} 80,0`).join('')}`;
  // The order is the layering: shadow, feet, the thick stroke of the back, ring lines, leaf, head.
  // The head comes last, so it hides the front end of the body and the inner end of the leaf,
  // which makes the leaf look held in the mouth.
  return stack(
    fill(ellipse(0, 8, half + 30, 9), '#B9793A'),
    Array.from({ length: rings }, (_, i) => cel(ellipse(20 - half + i * 40, -4, 9, 10), '#F2C98A', { line: 4 })),
    rod(back, '#FFFDF2', 60, { line: 6 }),
    bends.map((i) => {
      // A curve whose control point lies 30 off the line rises only half as far, so 15 is the true
      // height of the bend at its middle, with the same sign as in `back`.
      const bulge = i % 2 ? 15 : -15;
      // Two ring lines per bend, at 20 and 60 of its 80 units, where the curve has reached about
      // three quarters of its full height; hence the factor 0.8. For ten rings and i = 0 the first
      // line starts at (-180, -76) and ends 48 lower, centred on the back at -52.
      return line(
        path`M${i * 80 - half + 20},${bulge * 0.8 - 64}q12,24 0,48M${i * 80 - half + 60},${bulge * 0.8 - 64}q12,24 0,48`,
        '#D9D0B4',
        6,
      );
    }),
    at(
      cel('M-44,6Q-36,-32 8,-30Q-2,-18 10,-8Q0,2 12,14Q-22,32 -44,6z', '#6CC24A', {
        inside: line('M-44,6Q-20,-6 6,-8M-26,0l2,16M-18,-4l2,-16', '#3F8F3A', 4),
      }),
      -half - 26,
      2,
    ),
    at(
      stack(
        cel(ellipse(0, 0, 46, 43), '#FFFDF2'),
        fill(ellipse(-18, -4, 6, 9) + ellipse(10, -4, 6, 9), '#3D2436'),
        fill(ellipse(-30, 12, 8, 5) + ellipse(22, 12, 8, 5), '#FF9AA8'),
        line('M-12,13q8,8 16,0', '#3D2436', 5),
      ),
      -half,
      -50,
    ),
  );
};
/** It has left a hole to look out of, and fallen asleep in it. */
const cocoon = stack(
  cel('M-150,8C-150,-66 -70,-92 10,-88C96,-84 150,-46 150,6C150,62 84,84 0,84C-84,84 -150,70 -150,8z', '#FFFDF2', {
    inside: line(
      'M-170,40Q-60,10 -20,-110M-100,100Q-10,30 20,-110M-40,110Q60,40 60,-110M20,110Q110,40 104,-100M80,110Q140,50 140,-60M-20,-100Q40,20 170,40M40,-110Q80,-20 170,0',
      '#D5CBAA',
      6,
    ),
  }),
  cel(ellipse(-62, 0, 66, 62), '#8A7A5A', { line: 5 }),
  cel(ellipse(-70, 6, 56, 52), '#FFFDF2', { line: 5 }),
  line('M-102,0q10,11 20,0M-58,0q10,11 20,0M-80,20q9,10 18,0', '#3D2436', 6),
  fill(ellipse(-104, 20, 10, 6) + ellipse(-36, 20, 10, 6), '#FF9AA8'),
);
/** A rubber is the house, a ruler the barrier. */
const customs = stack(
  rod('M28,-14L84,-84', '#F2503F', 11),
  line('M42,-32L54,-46M66,-62L76,-74', '#FFFFFF', 9),
  cel(roundRect(-44, -74, 88, 74, 9), '#FFFFFF', { inside: fill('M-44,-74h88v26h-88z', '#5A8FE0') }),
  at(words('海关', 26, { colour: '#3D2436' }), 0, -24),
);
/**
 * A wedge centred on x 500, 10 wide at the top and 28 at the foot, so the line seems to come
 * towards the viewer. The desk uses it from 490 to 800; the banner draws it from 0 to 200 and
 * shifts it left by 352.
 */
const chalkLine = (top: number, foot: number) =>
  fill(path`M495,${top}h10L514,${foot}h-28z`, '#FFFFFF', { opacity: 0.95 });

/**
 * The keys are the names the scene and the level's moves refer to, so renaming one means changing
 * it there as well. Both children have ten heads, matching the ten digits of the level's `looks`.
 * The `pair` keys are numbered from PAIRS by position, starting at 1, while the scene places
 * exactly ten, so a longer or shorter list needs its count adjusted. `desk`, `still` and `site`
 * are drawn in whole-screen coordinates, unlike the props, which are drawn around their own
 * origin.
 */
export default pictures('f23212', {
  bg: scene(
    place('classroom', { things: 'furniture', without: ['desk', 'lectern', 'blackboard', 'bookcase'], view: 'garden' }),
    put(
      stack(
        cel(roundRect(-330, -150, 660, 300, 12), '#3F7A62', { inside: fill('M-330,-150h660v18h-660z', '#356A54') }),
        at(words('自习', 76, { colour: '#E8F5EC' }), 200, -56),
      ),
      500,
      300,
    ),
  ),
  teacher: distant(
    rival('teacher', {
      mood: 'angry',
      armsDo: ['hips', 'up'],
      holds: [undefined, cel(roundRect(-9, -44, 18, 48, 6), '#FFFFFF')],
    }),
    0.56,
  ),
  boy: halfHidden(
    rival(
      'chengGuo',
      { look: 1 },
      { head: ['smug', 'angry', 'calm', 'smug', 'wink', 'happy', 'shock', 'doubt', 'happy', 'shock'] },
    ),
    150,
  ),
  girl: halfHidden(
    rival(
      '安静',
      { ...GIRL, look: -1 },
      { head: ['angry', 'smug', 'doubt', 'smug', 'happy', 'wink', 'scared', 'happy', 'laugh', 'calm'] },
    ),
    150,
  ),
  desk: stack(
    cel('M-20,484H1020V800H-20z', WOODEN, {
      inside: line('M40,520H330M560,506H900M60,610H240M640,620H960M120,736H420M600,750H900', GRAIN, 6),
    }),
    chalkLine(490, 800),
    [200, 270, 730, 800].map((x) => cel(ellipse(x, 486, 17, 14), '#FFD9B8')),
  ),
  worm: rigOf(worm(10), { idle: 'breathe' }),
  ...Object.fromEntries(PAIRS.map((pair, i) => [`pair${i + 1}`, compared(pair, i)])),
  quiet: onFeet(nameCard('安静')),
  customs,
  chalk: cel(roundRect(-30, -10, 60, 20, 8), '#FFFFFF'),
  head1: head(LOOKS.chengGuo),
  head2: head(GIRL),

  /** It has spun its house in his hair, and the loudest boy of the class must not move. */
  still: ownScreen(
    fill('M0,0H1000V1750H0z', '#F7E3B8'),
    cel(roundRect(60, 300, 880, 740, 14), '#3F7A62', { inside: fill('M60,300h880v20h-880z', '#356A54') }),
    at(words('自习', 80, { colour: '#E8F5EC' }), 760, 520),
    line('M60,1044H940', '#B8763A', 18),
  ),
  waits: live('teacher', hushing({ ...LOOKS.teacher, mood: 'scared' })),
  holds: live('chengGuo', {
    face: { eyes: 'wide', mouth: 'grit', signs: ['sweat'] },
    armsDo: [{ to: [-82, 134] }, { to: [82, 134] }],
  }),
  hushed: guest('安静', hushing({ ...GIRL, mood: 'laugh', look: -1 })),
  silk: stack(
    ['M-120,20L-176,96M-70,60L-96,120M120,20L176,90M70,60L100,124M-20,70V130M30,70L36,130'].map((threads) => [
      line(threads, '#3D2436', 9),
      line(threads, '#FFFFFF', 5),
    ]),
    cocoon,
    at(words('z', 54, { colour: '#BFE0FF' }), -150, -100),
    at(words('z', 38, { colour: '#BFE0FF' }), -190, -140),
  ),
  site: stack(
    cel('M-20,1180H1020V1760H-20z', WOODEN, {
      inside: stack(line('M40,1220H330M660,1206H900M60,1310H240M700,1320H960', GRAIN, 7)),
    }),
    at(note(['周一 安静', '周二 程果'], { width: 250, height: 120 }), 690, 1270, { turn: 4 }),
  ),
  banner: card.plain(
    card.ground('plain', WOODEN),
    [chalkLine(0, 200), -352, 0],
    [worm(6), 168, 176, { scale: 0.86 }],
    [head({ ...LOOKS.chengGuo, mood: 'smug', look: 1 }), 64, 56, { scale: 0.56 }],
    [head({ ...GIRL, mood: 'angry', look: -1 }), 238, 56, { scale: 0.56 }],
  ),
});
