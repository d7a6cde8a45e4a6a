/** The top of a lighthouse in a night without a moon; the only bright thing for miles has a ghost around it. */
import {
  at,
  cast,
  cel,
  cloud,
  ellipse,
  fill,
  framed,
  gradient,
  line,
  live,
  path,
  pictures,
  polygon,
  poster,
  prop,
  rod,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Both stops of glow() use this colour, so a glow fades in opacity alone and keeps its hue to the
 * rim. The dashed ring has the same value written out by itself, so a change here has to be made
 * there too.
 */
const GLOW = '#FFF0A8';
/** A moth from the front, big eyes and all; `asleep` are the lids that come over them. */
const moth = stack(
  [-1, 1].map((side) =>
    stack(
      cel(path`M0,4C${side * 10},12 ${side * 26},30 ${side * 28},14T${side * 4},0z`, '#C9A36B', { line: 4 }),
      cel(path`M0,0C${side * 8},-28 ${side * 44},-34 ${side * 38},-8C${side * 35},8 ${side * 14},10 0,6z`, '#F3DDB0', {
        line: 4,
      }),
      fill(ellipse(side * 27, -10, 5), '#B9814A'),
      line(path`M${side * 4},-16Q${side * 8},-30 ${side * 15},-32`, '#3D2436', 4),
    ),
  ),
  cel(ellipse(0, 2, 11, 17), '#FFF3D6', { line: 4 }),
  [-1, 1].map((side) =>
    stack(fill(ellipse(side * 5, -4, 5), '#3D2436'), fill(ellipse(side * 5 + 1, -6, 2), '#FFFFFF')),
  ),
);
/**
 * Only the lids, without a moth beneath them. The patch has the colour of the moth's body and
 * spans -10 to 10 across and -11 to 3 down, just enough to cover both eyes, which sit at 5 either
 * side of the middle with a radius of 5. The scene lays it over the flying moth as an inactive
 * sprite, so moving the eyes means moving this as well.
 */
const asleep = stack(fill(ellipse(0, -4, 10, 7), '#FFF3D6'), line('M-9,-3q4,4 8,0M1,-3q4,4 8,0', '#3D2436', 3));
/** By day they wear sunglasses. */
const sunny = stack(
  moth,
  line('M-13,-7H13', '#3D2436', 4),
  [-1, 1].map((side) => fill(roundRect(side * 7 - 6, -9, 12, 10, 4), '#3D2436')),
  line('M-5,7q5,5 10,0', '#3D2436', 3),
);
/** At night the glasses have to be seen from afar. */
const shaded = stack(
  moth,
  line('M-22,-8H22', '#3D2436', 5),
  [-1, 1].map((side) =>
    stack(
      cel(roundRect(side * 11 - 10, -13, 20, 17, 6), '#2B2B3A', { line: 3 }),
      line(path`M${side * 11 - 4},-3l6,-6`, '#FFFFFF', 3),
    ),
  ),
  line('M-5,11q5,-4 10,0', '#3D2436', 3),
);
/**
 * One bulb for baiPa, who hugs it, and for dayOff, who holds it up; a new size changes both. The
 * banner has a larger bulb of its own.
 */
const lamp = prop('light-bulb', 150);
/**
 * A disc that is strongest in the middle and clear at its rim, so no edge shows against the night.
 * The strength is the opacity at the centre: 0.85 for the lamp, 0.6 behind the halo's face.
 */
const glow = (r: number, strength: number) =>
  fill(
    ellipse(0, 0, r),
    gradient(
      [
        [GLOW, strength],
        [GLOW, 0],
      ],
      { way: 'out' },
    ),
  );
/** The day comes up as large as it can. */
const sunrise = stack(
  Array.from({ length: 9 }, (_, i) => {
    // Nine rays share the half circle above the horizon, 20 degrees apart. Each begins 3.6 degrees
    // into its share and ends at 13.5, so it is 9.9 degrees wide with 10.1 of sky before the next;
    // the last one, i = 8, runs from 163.6 to 173.5.
    const [a, b] = [Math.PI * (i / 9 + 0.02), Math.PI * (i / 9 + 0.075)];
    // The tip lies at 0, 85, the centre of the sun, which is drawn later and covers the place
    // where the rays meet. The sine is subtracted because y grows downwards in a picture. From
    // there the farthest corner of the sky is about 1082 away, so a length of 1100 keeps the outer
    // ends out of the frame.
    return fill(
      polygon([0, 85], [Math.cos(a) * 1100, 85 - Math.sin(a) * 1100], [Math.cos(b) * 1100, 85 - Math.sin(b) * 1100]),
      '#FFF3C4',
      { opacity: 0.4 },
    );
  }),
  cel(ellipse(0, 85, 270), '#FFD34D', { line: 7 }),
  at(cloud('#FFFFFF'), -300, -60, { scale: 1.1 }),
  at(cloud('#FFFFFF'), 320, -330, { scale: 1.2 }),
  [
    [-250, -190, 1.5, 50],
    [-120, -300, 1.25, 20],
    [20, -250, 1.7, -4],
    [170, -290, 1.2, -24],
    [268, -160, 1.6, -52],
    [-104, -120, 1.3, 14],
    [110, -110, 1.2, -16],
  ].map(([x = 0, y = 0, scale = 1, turn = 0]) => at(sunny, x, y, { scale, turn })),
);
/**
 * One view for both ends of the story: with stars it is night, without them the sunrise takes
 * their place and the headland turns lighter. The horizon is y = 85, where the sky ends and the
 * water starts, and the water must come after the sunrise because it hides the lower part of the
 * sun. Stars and waves are scattered by remainders of i and not by chance, so each drawing comes
 * out the same: star 1 lands at -256, -720 with a radius of 3. No star gets below -40, which keeps
 * them clear of the water.
 */
const sea = (from: string, to: string, sky: string[], stars: boolean) =>
  framed(
    stack(
      fill('M-500,-875h1000v960h-1000z', gradient(sky)),
      stars &&
        Array.from({ length: 34 }, (_, i) =>
          fill(
            ellipse(((i * i * 61 + i * 173) % 980) - 490, -860 + ((i * i * 43 + i * 97) % 820), 2 + (i % 3)),
            '#DDE3FA',
            { opacity: 0.8 },
          ),
        ),
      !stars && sunrise,
      fill('M-500,85h1000v790h-1000z', gradient([from, to])),
      Array.from({ length: 26 }, (_, i) =>
        line(path`M${((i * 271) % 960) - 480},${110 + ((i * 97) % 640)}q14,-9 28,0t28,0`, '#FFFFFF', 4, {
          opacity: 0.2,
        }),
      ),
      fill('M230,92q70,-60 150,-50t130,20v40h-280z', stars ? '#1A1A44' : '#7A6FA8'),
    ),
    -500,
    -875,
    1000,
    1750,
  );

/** Round, purple, with two large eyes and a good opinion of everybody; 300 wide. */
const spider = (legs = [0, 1, 2, 3]) =>
  stack(
    [-1, 1].flatMap((side) =>
      legs.map((i) =>
        rod(
          path`M${side * 50},${-14 + i * 18}Q${side * (96 + i * 4)},${-66 + i * 34} ${side * (136 - i * 10)},${-10 + i * 30}`,
          '#8E6FC4',
          13,
        ),
      ),
    ),
    cel(ellipse(0, 4, 76, 74), '#BC9CE8', { inside: line('M-40,60Q0,76 40,60', '#8E6FC4', 7) }),
    [-1, 1].map((side) =>
      stack(cel(ellipse(side * 27, -22, 21, 23), '#FFFFFF', { line: 5 }), fill(ellipse(side * 22, -20, 9), '#3D2436')),
    ),
    line('M-20,14Q0,30 20,14', '#3D2436', 6),
  );

/** Each shift has its cap. */
const cap = (shift: string, colour: string) =>
  stack(
    cel('M-58,-58Q-64,-134 0,-136T58,-58z', colour),
    cel(roundRect(-72, -64, 144, 16, 8), colour),
    cel(roundRect(-42, -113, 84, 42, 7), '#FFF6E3', { line: 5 }),
    at(words(shift, 34, { colour: '#D8402F' }), 0, -92),
  );
/**
 * The guest on the thread and the spider in relief wear this same cap, which is how one is known
 * for the other. The night cap is made on the spot in dayOff, its only use.
 */
const dayCap = cap('日班', '#4F7BD8');

/**
 * The scene asks for these drawings by key, in front of the equals sign: 'flock=flock1' is the
 * picture flock on a node called flock1, so one drawing serves several rounds, and a renamed key
 * has to be renamed there too. In light, the two beams list their stops in opposite order because
 * both gradients run to the right; that way each is strongest at the lamp and gone at its far end.
 * In relief, the spider is built without leg pair 0, since two separate rods take its place as
 * arms, one of them drawn over the lunch box it carries.
 */
export default pictures('f30003', {
  bg: sea('#1F2C66', '#121840', ['#0E0F30', '#1B1C52', '#2C2F78'], true),
  dawn: sea('#6FA8D8', '#3F6FA8', ['#7C83C0', '#F7A88C', '#FFE1A6'], false),
  light: stack(
    [-1, 1].map((side) =>
      fill(
        polygon([0, -14], [side * 520, -190], [side * 520, 130], [0, 20]),
        gradient(
          side < 0
            ? [
                ['#E6E4FF', 0],
                ['#E6E4FF', 0.55],
              ]
            : [
                ['#E6E4FF', 0.55],
                ['#E6E4FF', 0],
              ],
          { way: 'right' },
        ),
      ),
    ),
    glow(230, 0.85),
  ),
  ferry: stack(
    cel('M-56,8H56L40,34H-40z', '#7A4F6B'),
    cel(roundRect(-34, -20, 62, 28, 5), '#FFF6E3'),
    [-20, 0, 18].map((x) => fill(roundRect(x - 6, -13, 12, 13, 2), '#FFCB3D')),
    line('M44,8V-40', '#3D2436', 5),
    fill(ellipse(44, -44, 8), '#FFE27A'),
  ),
  tower: stack(
    cel('M-150,20H150L186,640H-186z', '#FFFFFF', {
      inside: stack([-290, -130, 30, 190].map((x) => fill(path`M${x},20h80l150,170h-80z`, '#E8455E'))),
      shade: '#C6C9E8',
    }),
    fill('M-122,-236H122V0H-122z', '#BFD8FF', { opacity: 0.2 }),
    [-122, 122].map((x) => rod(path`M${x},-240V0`, '#9AA5D6', 10)),
    cel('M-128,-250Q-110,-326 0,-334T128,-250z', '#E8455E', { shade: '#B92F4C' }),
    cel(roundRect(-150, -256, 300, 24, 10), '#6F7AB0'),
    rod('M0,-334V-352', '#6F7AB0', 8),
    cel(ellipse(0, -358, 11), '#FFCB3D', { line: 5 }),
    cel(roundRect(-232, 0, 464, 42, 10), '#6F7AB0', { inside: line('M-220,12H220', '#9AA5D6', 5) }),
    line('M-220,-60H-158M220,-60H158', '#3D2436', 13),
    line('M-220,-60H-158M220,-60H158', '#9AA5D6', 5),
    [-216, 216].map((x) => cel(roundRect(x - 7, -72, 14, 74, 4), '#6F7AB0')),
  ),
  ring: line(
    Array.from({ length: 36 }, (_, i) => {
      // Dashes begin every 10 degrees and cover 0.45 of that: the first goes from 0 to 4.5
      // degrees, the last from 350 to 354.5. With 36 of them the circle closes evenly; another
      // count needs another divisor than 18.
      const [a, b] = [(i * Math.PI) / 18, ((i + 0.45) * Math.PI) / 18];
      // Each dash is a straight stroke of about 15 units, short enough to pass for a curve at a
      // radius of 186. It starts with its own M, so the pieces can be joined with nothing between
      // them and still stay apart.
      return path`M${Math.cos(a) * 186},${Math.sin(a) * 186}L${Math.cos(b) * 186},${Math.sin(b) * 186}`;
    }).join(''),
    '#FFF0A8',
    5,
    { opacity: 0.75 },
  ),
  /** What is drawn gets a face, and is a moon from then on. */
  halo: stack(
    glow(240, 0.6),
    cel(ellipse(0, 0, 66), '#FFE27A', {
      line: 5,
      inside: stack(fill(ellipse(-34, -26, 13) + ellipse(38, 30, 10) + ellipse(30, -40, 7), '#F2C64E')),
    }),
    line('M-30,-4q10,9 20,0M10,-4q10,9 20,0M-12,22q12,10 24,0', '#3D2436', 5),
    fill(ellipse(-34, 16, 9, 6) + ellipse(34, 16, 9, 6), '#FF9DB5'),
  ),
  flock: stack(
    at(moth, -20, -44, { turn: 24 }),
    at(moth, 34, -16, { turn: -10 }),
    at(moth, -28, 24, { turn: 6 }),
    at(moth, 26, 50, { turn: -24 }),
  ),
  /** Off duty, and on no account to be dazzled. */
  sunglasses: stack(
    [
      [-38, -40, 14],
      [46, 0, -8],
      [-20, 54, 4],
    ].map(([x = 0, y = 0, turn = 0]) => at(shaded, x, y, { turn, scale: 1.1 })),
  ),
  clock1: prop('one-oclock', 74),
  clock2: prop('three-oclock', 74),
  clock3: prop('five-oclock', 74),
  baiPa: live('ghost', { mood: 'scared', pose: 'hug', hugs: lamp, shadow: false }),
  moth,
  asleep,
  sits: at(moth, 0, 0, { scale: 0.8, turn: 30 }),
  beetle: prop('beetle', 62, { turn: -90 }),
  guest: stack(
    line('M0,-30V-640', '#DDE3FA', 3, { opacity: 0.7 }),
    at(stack(spider(), dayCap), 0, 0, { scale: 0.5 }),
    prop('lunch-box', 46, { x: 58, y: 34 }),
  ),
  dayOff: live('ghost', {
    mood: 'laugh',
    pose: 'give',
    look: 1,
    holds: [at(cap('夜班', '#8E6FC4'), 0, 126, { scale: 0.9 }), at(lamp, 0, -30)],
    shadow: false,
  }),
  /** The badge was on the cap all along. */
  relief: stack(
    spider([1, 2, 3]),
    cel('M-24,12Q0,18 24,12Q20,44 0,44T-24,12z', '#7A2E4A', {
      line: 5,
      inside: fill(ellipse(0, 42, 14, 10), '#FF8A9A'),
    }),
    [-1, 1].map((side) => fill(ellipse(side * 50, 10, 12, 8), '#FF9DB5')),
    dayCap,
    prop('lunch-box', 84, { x: 92, y: 48 }),
    rod('M58,22Q84,-16 96,22', '#8E6FC4', 13),
    rod('M-66,-20Q-112,0 -130,-58', '#8E6FC4', 13),
  ),
  pen: prop('crayon', 56),
  banner: poster(
    '#2C2F78',
    'plain',
    [glow(150, 0.9), 152, 96],
    [
      cast('ghost', { mood: 'scared', pose: 'hug', hugs: prop('light-bulb', 170), shadow: false }),
      152,
      274,
      { scale: 0.72 },
    ],
    [moth, 48, 58, { scale: 1.1, turn: -16 }],
    [moth, 258, 46, { scale: 0.9, turn: 20 }],
    [moth, 250, 128, { scale: 1.2 }],
    [moth, 60, 138, { scale: 0.8 }],
  ),
});
