/** The greatest survival film ever made, thirty centimetres high: everything is as large as it is to him. */
import {
  at,
  C,
  cel,
  clipTo,
  cloud,
  creature,
  type Drawing,
  ellipse,
  feet,
  fill,
  gradient,
  guest,
  INK,
  light,
  line,
  live,
  ownScene,
  type PersonOptions,
  path,
  person,
  pictures,
  plaque,
  poster,
  prop,
  roundRect,
  shade,
  small,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * `SAND` is the base that the drum, the cliff and the castle share, and their lighter parts are
 * worked out from it with `light`. `DARK` draws the grooves in it, and `WET` is the ground by the
 * water.
 */
const [SAND, DARK, WET] = ['#F2CE8E', '#D9AC62', '#D8B27A'];
/**
 * For the hand in `wave` alone; the people get their skin by name through their options.
 */
const SKIN = '#FBCBA6';
/**
 * Spread first wherever he is drawn, so that whatever follows overrides it: `stuck({ mood: 'cry'
 * }, 150)` keeps the suit and changes the face. The toy in the boy's hand uses it too, which is
 * what makes it the same man. `cuff` repeats the red of the suit by hand, so change both together.
 */
const surfer: PersonOptions = {
  hair: 'spiky',
  hairColour: 'blonde',
  skin: 'tan',
  outfit: 'diver',
  colour: '#EE4B4B',
  legs: '#EE4B4B',
  shoes: 'bare',
  mood: 'scared',
  shadow: false,
};

/** The sun has stripes. */
const ball = (r: number) =>
  cel(ellipse(0, 0, r), '#FFFFFF', {
    inside: stack(
      fill(path`M0,${-r}Q${-r * 1.5},0 0,${r}Q${-r * 0.5},0 0,${-r}z`, C.red),
      fill(path`M0,${-r}Q${r * 0.5},0 0,${r}Q${r * 1.5},0 0,${-r}z`, C.blue),
      fill(path`M${r * 0.7},${-r}L${r * 1.2},${r}L${r * 0.4},${r}Q${r * 1.2},0 0,${-r}z`, C.yellow),
      cel(ellipse(0, -r * 0.94, r * 0.2, r * 0.1), '#FFFFFF', { line: 4 }),
    ),
  });
/**
 * Returns a list to be spread into `ownScene`, from back to front. The gradient ends at `horizon /
 * 780`, about 0.55 for a horizon of 430, so the sky has run through its colours just where the sea
 * begins. The ripples are counted from the horizon and move with it; the clouds stay at 130 and
 * 190, so the horizon has to lie well below them.
 */
const dusk = (horizon: number) => [
  fill(path`M0,0H1000V780H0z`, gradient(['#FF8F7A', '#FFC08C', '#FFE3AE'], { end: horizon / 780 })),
  at(cloud(), 250, 130, { scale: 1.5 }),
  at(cloud(), 700, 190, { scale: 1.1 }),
  fill(path`M0,${horizon}H1000V780H0z`, '#D9728A'),
  line(
    path`M560,${horizon + 34}h110M760,${horizon + 62}h150M620,${horizon + 110}h90M860,${horizon + 20}h90M820,${horizon + 160}h130`,
    '#FFB9A6',
    8,
  ),
];

/** A lolly stick, read by people of his size as a warning. */
const sign = stack(
  cel(roundRect(-19, -270, 38, 276, 18), '#F3DDB0'),
  at(words('再', 22, { colour: '#B98A5A' }), 0, -112),
  at(words('来', 22, { colour: '#B98A5A' }), 0, -84),
  at(words('一', 22, { colour: '#B98A5A' }), 0, -56),
  at(words('根', 22, { colour: '#B98A5A' }), 0, -28),
  cel(
    'M-42,-232V-320Q-40,-362 0,-364Q40,-362 42,-320V-226Q34,-204 24,-222Q14,-192 0,-218Q-12,-240 -22,-214Q-36,-206 -42,-232z',
    '#9FD86A',
  ),
  line('M-22,-320V-262', '#DDF5BE', 9),
  cel(roundRect(-96, -192, 192, 60, 28), '#F3DDB0'),
  at(words('前方无人', 36, { colour: '#7A4632' }), 0, -162),
);
/**
 * Stands on its origin: the foot is at 0 and the tip at -360, so `at` plants it by the foot,
 * whatever the scale.
 */
const board = stack(
  cel('M0,-360C62,-290 66,-90 36,0H-36C-66,-90 -62,-290 0,-360z', '#FFF1E6', {
    inside: line(
      'M0,-350V0M0,-340C-34,-250 -34,-90 -20,0M0,-340C34,-250 34,-90 20,0M-50,-60Q0,-44 50,-60M-54,-130Q0,-114 54,-130M-52,-200Q0,-184 52,-200',
      '#F0A0A0',
      6,
    ),
  }),
);
/**
 * Scattered by remainders and not by chance, so the heap comes out the same each time it is drawn.
 * Grain 0 lies at -65, -25, grain 1 at -24, 4 and grain 2 at 17, -17. `size` stretches the spacing
 * and the grains alike, but the outline stays 4 thick.
 */
const grains = (count: number, size = 1) =>
  stack(
    Array.from({ length: count }, (_, i) =>
      cel(ellipse((((i * 41) % 130) - 65) * size, (((i * 29) % 50) - 25) * size, 13 * size, 10 * size), '#E8BE74', {
        line: 4,
      }),
    ),
  );
/**
 * Lines only, with no ground of their own, so the sand behind shows between them.
 */
const slide = stack(line('M-96,-16Q-10,-2 96,-20M-96,6Q-10,18 96,2M-90,26Q0,38 90,24M-80,46Q4,58 76,44', '#C08C4A', 9));
/**
 * The side is laid down first and the flat top covers its upper edge. The 18 is fixed while the
 * rest grows with `r`, which keeps the rim in front about 8 thick at any size used here: 7.7 for a
 * radius of 130 and 8.4 for 60. The four holes sit at a fifth of the radius to either side, 26 for
 * the large one, and are flattened like the top.
 */
const button = (r = 130) =>
  stack(
    cel(path`M${-r},0V18Q0,${r * 0.52} ${r},18V0z`, shade('#4FB6C9', 0.25)),
    cel(ellipse(0, 0, r, r * 0.27), '#4FB6C9', {
      inside: line(ellipse(0, 0, r * 0.78, r * 0.18), shade('#4FB6C9', 0.2), 5),
    }),
    [-1, 1].flatMap((x) => [-1, 1].map((y) => fill(ellipse(x * r * 0.2, y * r * 0.055, r * 0.09, r * 0.038), INK))),
  );
const prints = stack(
  [0, 1, 2, 3, 4].map((i) =>
    line(
      path`M${-24 - i * 19},${96 + i * 8}V${-14 - i * 3}a${24 + i * 19},${30 + i * 24} 0 0 1 ${48 + i * 38},0V${96 + i * 8}`,
      '#CB9A52',
      9,
    ),
  ),
  line('M0,96V0', '#CB9A52', 9),
);
/** Where somebody has dug: as broad as a swimming pool. */
const dug = stack(
  cel('M-92,-26H92Q84,22 0,40Q-84,22 -92,-26z', '#B98A52', { shift: [0, 10], shade: '#8F6738', line: 5 }),
  line('M-52,-14Q-46,8 -34,16M0,-14V24M52,-14Q46,8 34,16', '#8F6738', 5),
);
/**
 * One upright thread and three stitches across it, centred on the origin so that it can be turned
 * in place for picture 10.
 */
const seam = stack(line('M0,-17V17M-9,-11H9M-9,0H9M-9,11H9', '#8A3A2A', 5));
/**
 * The body is cut off straight at 260 below the origin. In `bgburied` it is placed at 590, which
 * puts that edge at 850, under the bottom of the picture at 780; placed much higher, the bird
 * would show its flat end. The beak goes over the body and the eye over both.
 */
const gull = stack(
  cel('M-40,260C-70,120 -96,20 -60,-60C-30,-140 90,-150 150,-80C200,-10 190,140 220,260z', '#FFFFFF', {
    shade: '#D5DDEC',
  }),
  cel('M-56,-44C-110,-58 -190,-40 -204,-10C-214,20 -196,30 -186,12C-140,30 -90,30 -62,10z', '#FFB23E', {
    inside: stack(fill(ellipse(-176, 8, 22, 14), C.red), line('M-200,-4Q-120,2 -62,-14', '#B86E1E', 5)),
  }),
  cel(ellipse(22, -50, 33), '#FFE36B'),
  fill(ellipse(8, -46, 13), INK),
  fill(ellipse(4, -52, 4), '#FFFFFF'),
  line('M-14,-92Q20,-104 56,-80', INK, 9),
);

/** The top of a bucket's worth of sand. */
const drum = stack(
  cel('M-60,560Q300,470 690,560L664,800H-60z', SAND, {
    inside: line('M40,590V800M150,600V800M262,606V800M374,606V800M486,602V800M596,590V800', DARK, 9),
  }),
  cel(ellipse(300, 556, 392, 74), light(SAND, 0.25), { shift: [0, -8] }),
  line('M30,538q60,-14 120,0M230,520q50,-10 110,0M90,590q70,12 140,2', DARK, 6),
);
/**
 * Only the right side is meant to be seen: the other edges run past the picture, and their outline
 * with them. It is drawn after the wet sand, which starts at 300, and hides that straight left
 * edge because the cliff is wider than 300 all the way down.
 */
const cliff = stack(
  cel('M-20,-20H336Q350,120 334,260Q320,420 352,560Q380,700 396,800H-20z', SAND, {
    inside: line('M60,-20V800M300,-20V800', DARK, 9),
  }),
);
/**
 * It is 1120 wide, so when it stands at 500 in a picture of 1000 both ends are 60 outside. The
 * four fingers fan out from the middle: the outer two turn 13.5 degrees and sit at -60.5, the
 * inner two turn 4.5 and sit higher, at -69.5. The foam comes last, so that it lies over the foot
 * of the fingers and they seem to rise out of the water.
 */
const wave = stack(
  cel(
    'M-560,420V-30Q-460,-130 -340,-30Q-240,50 -130,-60Q0,-190 150,-50Q270,40 380,-40Q470,-90 560,-30V420z',
    '#3FA9D6',
    {
      inside: line(
        'M-520,40Q-430,-40 -330,40T-120,30T110,30T330,40T540,20M-520,130Q-430,60 -330,130T-120,120T110,120T330,130T540,110',
        '#BFEFFF',
        11,
      ),
    },
  ),
  // Somebody is feeling for something.
  [-96, -44, 12, 66].map((x, i) =>
    at(
      stack(cel(roundRect(-25, -96, 50, 150, 25), SKIN), cel(roundRect(-13, -88, 26, 32, 11), '#FFE6D6', { line: 4 })),
      x,
      -74 + Math.abs(i - 1.5) * 9,
      { turn: (i - 1.5) * 9 },
    ),
  ),
  at(cel(roundRect(-25, -70, 50, 120, 25), SKIN), -180, -10, { turn: -34 }),
  [-340, -210, -110, -20, 70, 150, 380].map((x, i) =>
    cel(ellipse(x, -36 - (i % 2) * 22, 50, 27), '#FFFFFF', { line: 5 }),
  ),
);
/**
 * The shaft goes down first: the grip covers its top and the blade its lower end. The origin is
 * near the edge of the blade, so the spade is set down by its blade and the tilt of 7 in `spade`
 * below turns it about that point.
 */
const spade = stack(
  cel(roundRect(-16, -250, 32, 190, 12), '#3DB4F2'),
  cel(roundRect(-52, -286, 104, 44, 20), '#3DB4F2'),
  cel('M-66,-84H66V-10Q60,16 30,10H-30Q-60,16 -66,-10z', '#3DB4F2', {
    inside: line('M0,-70V0', shade('#3DB4F2', 0.25), 8),
  }),
);

/** The whole coast, as large as it is: 360 wide. */
const castle = (more?: Drawing) =>
  small(
    stack(
      fill(ellipse(0, 10, 560, 70), '#6CC4E4'),
      fill(ellipse(0, -4, 500, 50), WET),
      cel(
        'M-420,0L-400,-250H-340V-290H-270V-250H-190V-290H-120V-250H120V-290H190V-250H270V-290H340V-250H400L420,0z',
        SAND,
        {
          inside: line('M-340,-230V0M-190,-230V0M190,-230V0M340,-230V0', DARK, 11),
        },
      ),
      cel('M-180,0L-160,-480H160L180,0z', light(SAND, 0.15), {
        inside: line('M-90,-470V0M0,-470V-140M90,-470V0', DARK, 11),
      }),
      cel(ellipse(0, -480, 160, 32), light(SAND, 0.4)),
      at(sign, -84, -470, { scale: 0.72 }),
      at(board, 30, -470, { scale: 0.66 }),
      cel('M-58,0V-90a58,58 0 0 1 116,0V0z', '#8A5A3C'),
      at(button(60), 130, -250),
      more,
    ),
    0.44,
  );
/**
 * The sea begins at 390, half of 780, where the sky's gradient ends. The sand overlaps the sea and
 * runs past the picture on the other three sides, so its waterline is the one edge that shows.
 * Whatever is passed in lies on top, in the order given.
 */
const shore = (...more: Drawing[]) =>
  ownScene(
    fill(path`M0,0H1000V780H0z`, gradient(['#FFA98A', '#FFD7A0', '#FFF0C8'], { end: 0.5 })),
    at(cloud(), 260, 150, { scale: 1.3 }),
    fill(path`M0,390H1000V780H0z`, '#5FBBDD'),
    line('M60,420h120M330,440h90M560,414h130M820,436h120', '#D6F4FF', 7),
    cel('M-20,480Q120,456 260,478T540,474T820,478T1020,470V800H-20z', '#F7DCA4', { line: 5 }),
    ...more,
  );
/**
 * Keeps what is higher than `cut` above his feet and drops the rest. In `bgburied` he stands at
 * 740 with scale 1.1, so a cut of 150 falls at 740 - 165 = 575. The grains there are centred on
 * 580 and drawn after him to hide that straight edge; move one and the other has to follow.
 */
const stuck = (look: PersonOptions, cut: number) =>
  clipTo(person({ ...surfer, ...look }), path`M-400,-700H400V${-cut}H-400z`);
/** For three years and up, as it says on him. */
const toy = at(
  small(
    person({
      ...surfer,
      mood: 'laugh',
      pose: 'up',
      bears: { chest: at(plaque('3岁+', 34, { colour: '#FFE36B' }), 0, 18, { turn: -8 }) },
    }),
    0.5,
  ),
  26,
  30,
);

/**
 * The keys are what the scene looks pictures up by. Each `bg` key ends in the name of a scene, and
 * 1 to 10 match the clue ids in the story, mostly as small versions of the things themselves.
 * `ball` is cut at 60 below its middle: the scene sets it at 372, so the cut comes at 432, by the
 * horizon of 430 in `bgscene1`, and the sun looks half sunk in the sea. `hero` and `hero2` are the
 * same man in two poses, one for each scene he plays in.
 */
export default pictures('f22165', {
  bgscene1: ownScene(...dusk(430), drum),
  bgscene2: ownScene(...dusk(360), cel('M300,520Q520,470 760,500T1020,490V800H300z', WET, { line: 5 }), cliff),
  bgburied: ownScene(
    ...dusk(430),
    drum,
    at(sign, 214, 560),
    at(
      stuck({ mood: 'cry', pose: 'up', holds: [undefined, prop('triangular-flag', 150, { y: -50 })] }, 150),
      420,
      740,
      { scale: 1.1 },
    ),
    at(grains(20, 1.5), 420, 580),
    at(gull, 780, 590),
  ),
  bgmoat: shore(
    at(castle(), 640, 560),
    cel(ellipse(400, 690, 250, 56), '#6CC4E4'),
    at(feet({ ...surfer, pose: 'bar' }, 120), 400, 560, { turn: 180, scale: 1.1 }),
    line(ellipse(400, 684, 90, 20), '#E4F8FF', 8),
    at(
      stack(
        cel(roundRect(-24, -190, 48, 210, 8), C.yellow),
        line('M-24,-20h20M-24,-60h28M-24,-100h20M-24,-140h28', INK, 5),
        at(words('2', 34), 8, -28),
      ),
      560,
      700,
    ),
  ),
  bgboy: shore(at(castle(), 764, 590, { scale: 0.8 }), at(ball(46), 640, 690)),
  hero: guest('冲浪手', { ...surfer, pose: 'bar', legsDo: [undefined, { to: [110, 44] }], leans: -7, look: 1 }),
  hero2: guest('冲浪手', {
    ...surfer,
    look: 1,
    armsDo: [{ to: [-150, 210] }, 'phone'],
    holds: [undefined, prop('spiral-shell', 92, { x: 30, y: -16, turn: -70 })],
  }),
  boy: live('chengGuo', {
    mood: 'laugh',
    outfit: 'trunks',
    look: 1,
    armsDo: ['hips', { to: [118, 176] }],
    holds: [undefined, stack(toy, at(prop('droplet', 20), 2, 56), at(prop('droplet', 16), 44, 64))],
  }),
  bird: creature('海鸥', small(gull, 0.46)),
  ball: clipTo(ball(104), path`M-200,-200H200V60H-200z`),
  gull,
  ant: prop('ant', 120),
  /** Pressed into the wall by whoever built it. */
  pebble: cel('M-34,8Q-38,-18 -8,-24Q30,-28 36,0Q38,22 8,24Q-28,28 -34,8z', '#A9B4CC', { line: 5, shade: '#8793AE' }),
  spade: at(spade, 0, 0, { turn: 7 }),
  crab: prop('crab', 130),
  /** It rings like a telephone. */
  shell: stack(
    prop('spiral-shell', 120, { turn: -60 }),
    line('M-66,-46Q-84,-8 -66,30M-90,-60Q-116,-8 -90,44M66,-46Q84,-8 66,30M90,-60Q116,-8 90,44', '#FFF6E3', 9),
  ),
  sign,
  board,
  slide,
  button: button(),
  prints,
  dug,
  wave,
  cuff: stack(cel(roundRect(-42, -30, 80, 60, 20), '#EE4B4B'), line('M-22,-28V28', '#FFCB3D', 10)),
  grain: grains(16),
  1: at(sign, 0, 0, { scale: 0.4 }),
  2: grains(12, 0.6),
  3: stack(cel('M-44,-30H10Q24,-30 20,-10L8,46H-44z', SAND, { line: 4 }), prop('down-arrow', 34, { x: 36, y: 16 })),
  4: at(slide, 0, 0, { scale: 0.5 }),
  5: at(board, 0, 0, { scale: 0.34 }),
  6: prop('spiral-shell', 84, { turn: -60 }),
  7: button(56),
  8: at(prints, 0, 0, { scale: 0.4 }),
  9: at(dug, 0, 0, { scale: 0.6 }),
  10: stack(cel(ellipse(0, 0, 34, 32), '#E8AC7E'), at(seam, 0, 0, { turn: 20, scale: 1.2 })),
  banner: poster(
    '#FF9E7A',
    'rays',
    [at(ball(80), 0, 0), 226, 70],
    [cel('M-30,160Q90,130 186,156L170,260H-30z', SAND), 0, 0],
    [at(board, 0, 0, { scale: 0.42 }), 34, 158],
    [
      at(person({ ...surfer, pose: 'bar', legsDo: [undefined, { to: [110, 44] }], leans: -7 }), 0, 0, { scale: 0.36 }),
      128,
      166,
    ],
    [at(gull, 0, 0, { scale: 0.5 }), 262, 150],
  ),
});
