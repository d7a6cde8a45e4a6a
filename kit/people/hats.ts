/** Hats and caps of all times, around the head's middle. */
import {
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  INK,
  light,
  line,
  path,
  polygon,
  rod,
  roundRect,
  shade,
  stack,
} from '../draw/index.ts';

const GOLD = '#FFD25A';
/**
 * A dark violet rather than pure black. The eye sockets on the pirate's hat use it too, so they
 * look like holes down to the cloth.
 */
const BLACK = '#43365C';
const STRAW = '#F2CF7A';

/**
 * `top` is the y of the crown, `low` that of the rim at both sides; up is negative. The sides stay
 * at 67, a little outside the skull's 61. The rim arches 9 above `low` in the middle: `dome(-84,
 * -22)` ends at -22 beside the ears and at -31 over the brow.
 */
const dome = (top: number, low = -24) =>
  path`M-67,${low}C-72,${top * 0.72} -40,${top} 0,${top}C40,${top} 72,${top * 0.72} 67,${low}C40,${low - 12} -40,${low - 12} -67,${low}z`;
/**
 * Each place becomes a drawing with its own outline, so neighbours that touch stay apart as balls,
 * and a later place lies over an earlier one.
 */
const pompoms = (places: readonly (readonly [number, number])[], r: number, colour: string) =>
  stack(places.map(([x, y]) => cel(ellipse(x, y, r), colour, { line: 2.6, shift: [-2, -2] })));

/** Always look the same. */
export const HATS = {
  /** Wide, of straw, with a ribbon. */
  strawHat: () =>
    stack(
      cel('M-104,-34C-70,-62 70,-62 104,-34C90,-12 40,-18 0,-18C-40,-18 -90,-12 -104,-34z', STRAW, {
        inside: line('M-92,-36Q0,-58 92,-36M-80,-26Q0,-44 80,-26', shade(STRAW, 0.3), 3),
      }),
      cel('M-54,-44C-58,-92 -30,-106 0,-106C30,-106 58,-92 54,-44Q0,-58 -54,-44z', STRAW, {
        inside: stack(
          line('M-50,-84Q0,-98 50,-84M-34,-98l-8,50M0,-106v56M34,-98l8,50', shade(STRAW, 0.25), 3),
          line('M-56,-50Q0,-66 56,-50', C.red, 13),
        ),
      }),
    ),
  /** The pointed one of rice fields and swordsmen. */
  bambooHat: () =>
    cel('M-112,-20C-62,-58 -18,-108 0,-118C18,-108 62,-58 112,-20Q60,-4 0,-4Q-60,-4 -112,-20z', '#DDB56A', {
      inside: line(
        'M0,-118L-84,-10M0,-118L-44,-4M0,-118V0M0,-118L44,-4M0,-118L84,-10M-40,-78Q0,-66 40,-78M-76,-46Q0,-26 76,-46',
        shade('#DDB56A', 0.32),
        3,
      ),
    }),
  /** An official's: black, with two wings. */
  officialHat: () =>
    stack(
      cel('M-54,-60h-44q-26,0 -26,9t26,9h44z M54,-60h44q26,0 26,9t-26,9h-44z', BLACK),
      cel('M-44,-58C-48,-112 -24,-120 0,-120C24,-120 48,-112 44,-58z', BLACK),
      cel(dome(-84, -22), BLACK, { inside: line('M-62,-38Q0,-56 62,-38', GOLD, 6) }),
      cel(ellipse(0, -66, 9), C.green, { line: 3 }),
    ),
  /** An emperor's: a board with strings of beads. */
  beadCrown: () => {
    // One x for each string, 16 apart. Each gets red beads at -72, -60 and -48, so 21 in all, and
    // a golden one at -38. The threads end at -42, under the golden bead, which reaches up to -43;
    // a shorter thread would leave it floating.
    const strings = [-48, -32, -16, 0, 16, 32, 48];
    return stack(
      cel(dome(-86, -26), BLACK, { inside: line('M-62,-40Q0,-58 62,-40', GOLD, 7) }),
      cel('M-66,-100L66,-100L78,-84L-78,-84z', BLACK, { shift: [0, -4] }),
      line(strings.map((x) => path`M${x},-82v40`).join(''), '#FFF3D0', 3),
      fill(strings.flatMap((x) => [-72, -60, -48].map((y) => ellipse(x, y, 4.6))).join(''), C.red),
      fill(strings.map((x) => ellipse(x, -38, 5)).join(''), GOLD),
    );
  },
  /** A bride's of old times: gold, pearls and red pompoms. */
  phoenixCrown: () =>
    stack(
      cel(
        'M-70,-30C-82,-74 -60,-86 -50,-80C-48,-104 -26,-108 -20,-96C-14,-122 14,-122 20,-96C26,-108 48,-104 50,-80C60,-86 82,-74 70,-30Q0,-58 -70,-30z',
        GOLD,
        {
          inside: line('M-56,-52Q0,-78 56,-52', '#E8A02C', 5),
        },
      ),
      pompoms(
        [
          [-52, -72],
          [-22, -90],
          [22, -90],
          [52, -72],
          [0, -106],
        ],
        8,
        C.red,
      ),
      pompoms(
        [
          [-36, -60],
          [0, -72],
          [36, -60],
        ],
        6,
        '#4FC3D9',
      ),
      line('M-72,-28v62M72,-28v62', GOLD, 5),
      pompoms(
        [
          [-72, 38],
          [72, 38],
        ],
        7,
        C.red,
      ),
    ),
  /** A red cloth over the whole head. */
  redVeil: () =>
    stack(
      cel('M-86,66C-94,-58 -58,-98 0,-98C58,-98 94,-58 86,66Q44,80 0,78Q-44,80 -86,66z', '#D8303F', {
        inside: stack(
          line('M-92,56Q0,74 92,56', GOLD, 7),
          line('M-40,-90Q-60,-30 -52,66M40,-90Q60,-30 52,66', '#A81E38', 4),
        ),
      }),
      fill([-70, -42, -14, 14, 42, 70].map((x) => path`M${x - 4},${80 - Math.abs(x) * 0.14}h8v14h-8z`).join(''), GOLD),
    ),
  // The outline has five lobes, and each holds one pink pompom: the middle lobe rises to about
  // -124, its pompom to -122. Whoever changes the outline has to move the places with it.
  opera: () =>
    stack(
      cel(
        'M-72,-26C-90,-78 -62,-92 -52,-84C-52,-112 -28,-116 -20,-102C-12,-132 12,-132 20,-102C28,-116 52,-112 52,-84C62,-92 90,-78 72,-26Q0,-56 -72,-26z',
        '#3FA7C8',
        {
          inside: line('M-60,-46Q0,-74 60,-46', '#FFFFFF', 6),
        },
      ),
      pompoms(
        [
          [-64, -66],
          [-38, -92],
          [0, -112],
          [38, -92],
          [64, -66],
        ],
        10,
        '#FF86AE',
      ),
      pompoms(
        [
          [-32, -66],
          [0, -78],
          [32, -66],
        ],
        7,
        GOLD,
      ),
    ),
  // The balls come after the rod because they cover its two ends: teal on the left, the first pink
  // one on the right. The other two pink ones dangle below that.
  hairpins: () =>
    stack(
      rod('M-74,-96L70,-76', GOLD, 5, { line: 3.5 }),
      pompoms(
        [
          [74, -75],
          [64, -54],
          [66, -40],
        ],
        7,
        '#FF86AE',
      ),
      cel(ellipse(-76, -97, 8), C.teal, { line: 3 }),
    ),
  // The board lies over the dome and hides its top. The cord starts in the middle of the board,
  // passes its edge and ends at -46, 2 below the start of the tassel, so no gap opens between
  // them.
  mortarboard: () =>
    stack(
      cel(dome(-82, -26), BLACK),
      cel(polygon([0, -112], [92, -84], [0, -58], [-92, -84]), BLACK, { shift: [-3, -4] }),
      line('M0,-86L70,-74V-46', GOLD, 4.5),
      cel('M64,-48h12l3,20h-18z', GOLD, { line: 2.6 }),
    ),
  // The band is 60 wide to either side though the cone has only 48, so it reaches both slanting
  // edges. The brim comes last and covers the cone's open foot: it rises to -51 in the middle,
  // which leaves 11 of the band's 16 in sight.
  witchHat: () =>
    stack(
      cel('M-48,-44C-30,-90 -14,-130 26,-142C22,-110 44,-74 48,-44z', '#6B4FA8', {
        inside: fill('M-60,-62h120v16h-120z', C.orange),
      }),
      cel('M-98,-36Q0,-66 98,-36Q80,-16 0,-24Q-80,-16 -98,-36z', '#6B4FA8'),
    ),
  // The skull is an ellipse down to -68 and a jaw that starts at -72; the overlap of 4 makes them
  // one white shape. The sockets must follow, or the white would cover them.
  pirate: () =>
    stack(
      cel('M-94,-34C-80,-60 -62,-98 0,-100C62,-98 80,-60 94,-34Q0,-60 -94,-34z', BLACK, {
        inside: line('M-92,-40Q0,-66 92,-40', GOLD, 6),
      }),
      fill(ellipse(0, -78, 11, 10), '#FFFFFF'),
      fill('M-6,-72h12v9h-12z', '#FFFFFF'),
      fill(ellipse(-4, -78, 3) + ellipse(4, -78, 3), BLACK),
    ),
  // The pompom has the coordinates of the cone's tip, 4,-142, and hides the point. Both have to
  // move together.
  partyHat: () =>
    stack(
      cel('M-32,-66L4,-142L38,-62Q4,-52 -32,-66z', C.pink, {
        inside: fill(ellipse(0, -84, 6) + ellipse(16, -72, 5) + ellipse(6, -110, 5) + ellipse(-14, -70, 5), C.yellow),
      }),
      pompoms([[4, -142]], 9, C.yellow),
    ),
  // Each row is the middle of a curler and its turn in degrees. Later rows lie over earlier ones,
  // so the two at the temples come last.
  curlers: () =>
    stack(
      [
        [-48, -66, -36],
        [-18, -82, -12],
        [16, -84, 10],
        [48, -68, 34],
        [-62, -38, -60],
        [62, -40, 58],
      ].map(([x = 0, y = 0, turn = 0]) => {
        // Half a curler is 15 long, and `c` and `s` are its reach across and down. For -48,-66
        // turned by -36 they are about 12.1 and -8.8, so it runs from -60.1,-57.2 to -35.9,-74.8:
        // a negative turn lifts the right end.
        const c = Math.cos((turn * Math.PI) / 180) * 15;
        const s = Math.sin((turn * Math.PI) / 180) * 15;
        const way = path`M${x - c},${y - s}L${x + c},${y + s}`;
        // The same way is drawn twice, thick and then thin, so the pale stripe stays in the middle
        // at any turn.
        return stack(rod(way, '#FF86AE', 21), line(way, '#FFC3D6', 6));
      }),
    ),
  icePack: () =>
    stack(
      cel('M-46,-48C-58,-84 -30,-92 -8,-90L-6,-102h12L8,-90C30,-92 58,-84 46,-48Q0,-36 -46,-48z', '#7FC4F2'),
      line('M-24,-70q8,-10 20,-10', '#FFFFFF', 5, { opacity: 0.8 }),
    ),
  // The two creases cross: the second starts 12 above the first on the left and ends 10 below it
  // on the right, which makes the strip look wound. The spot comes last, over both.
  bandage: () =>
    stack(
      cel('M-66,-14C-68,-34 -66,-44 -60,-52Q0,-70 60,-52C66,-44 68,-34 66,-14Q0,-40 -66,-14z', '#FFF8EA', {
        inside: line('M-68,-26Q0,-56 68,-30M-68,-38Q0,-66 68,-20', '#DCCFE0', 3.5),
      }),
      fill(ellipse(34, -40, 9, 7), '#F0606C', { opacity: 0.85 }),
    ),
  // Only the ring is drawn, so one sees through it. Its middle line comes down to -100 while the
  // bare skull ends at -62, which leaves air between them.
  halo: () => rod(ellipse(0, -112, 44, 12), GOLD, 7),
  // Both horns are parts of one path, the second with every x negated. A change to one needs the
  // same change in the other.
  horns: () =>
    cel(
      'M-50,-56C-72,-70 -74,-96 -60,-112C-56,-92 -40,-84 -28,-74z M50,-56C72,-70 74,-96 60,-112C56,-92 40,-84 28,-74z',
      '#E8455E',
    ),
  /** The glass ball of people in space. */
  spaceHelmet: () =>
    stack(
      fill(ellipse(0, -8, 92, 88), '#BFE8F5', { opacity: 0.28 }),
      rod(ellipse(0, -8, 92, 88), '#F7F8FF', 7, { line: 4 }),
      line('M-62,-36Q-48,-66 -18,-74', '#FFFFFF', 8, { opacity: 0.9 }),
    ),
} satisfies Record<string, () => Drawing>;

/** Take any colour: ['peaked', '#2F4A8A']. */
export const COLOURED_HATS = {
  // The peak runs from -62 to about 90, so the cap always points right, whichever way the face
  // looks. It comes second to overlap the rim of the crown.
  cap: (colour: string) =>
    stack(
      cel('M-68,-22C-74,-76 -36,-92 0,-92C36,-92 74,-76 68,-22C40,-34 -40,-34 -68,-22z', colour),
      cel('M-62,-26C-20,-42 40,-42 88,-18C92,-8 84,-4 74,-6C40,-22 -10,-26 -62,-18z', shade(colour, 0.15)),
    ),
  /** Back to front. */
  capBack: (colour: string) =>
    stack(cel(dome(-90, -20), colour), cel('M-30,-30Q0,-52 30,-30Q0,-24 -30,-30z', light(colour, 0.3), { line: 3 })),
  // The crown ends in a straight edge at -26. The roll spans -40 to -16 and is wider, so it hides
  // that edge and must come after it.
  beanie: (colour: string) =>
    stack(
      cel('M-66,-26C-70,-78 -36,-96 0,-96C36,-96 70,-78 66,-26z', colour),
      cel(roundRect(-72, -40, 144, 24, 11), shade(colour, 0.12)),
    ),
  /** Knitted, with a pompom. */
  bobble: (colour: string) =>
    stack(
      cel('M-66,-26C-70,-78 -36,-96 0,-96C36,-96 70,-78 66,-26z', colour, {
        inside: line('M-76,-58q10,-9 19,0t19,0t19,0t19,0t19,0t19,0t19,0t19,0', '#FFFFFF', 5, { opacity: 0.8 }),
      }),
      cel(roundRect(-72, -40, 144, 25, 11), '#FFFFFF'),
      cel(ellipse(0, -104, 17), '#FFFFFF'),
    ),
  /** The peaked cap of guards, drivers and captains. */
  peaked: (colour: string) =>
    stack(
      cel('M-72,-56C-90,-96 -34,-108 0,-108C34,-108 90,-96 72,-56Q0,-72 -72,-56z', colour),
      cel('M-65,-60Q0,-78 65,-60L67,-38Q0,-56 -67,-38z', shade(colour, 0.4)),
      cel('M-58,-42Q0,-60 58,-42Q52,-20 0,-27Q-52,-20 -58,-42z', BLACK, { line: 3.5 }),
      cel(ellipse(0, -76, 11), GOLD, { line: 3 }),
    ),
  /** With flaps over the ears. */
  furHat: (colour: string) =>
    stack(
      cel('M-56,-30C-60,-92 60,-92 56,-30z', colour),
      cel(
        'M-72,-30C-86,-8 -82,38 -66,46C-52,46 -50,20 -54,-24z M72,-30C86,-8 82,38 66,46C52,46 50,20 54,-24z',
        '#B58A62',
      ),
      cel(
        'M-74,-34C-76,-62 -40,-70 0,-70C40,-70 76,-62 74,-34C70,-16 40,-28 0,-28C-40,-28 -70,-16 -74,-34z',
        '#B58A62',
        {
          inside: line('M-50,-52l6,10M-26,-58l5,11M0,-60v12M26,-58l-5,11M50,-52l-6,10', '#E0BC94', 5),
        },
      ),
    ),
  // The band's controls at -106 lift its middle to about -80, clear of the skull's top at -62. `d`
  // mirrors only the place of each muff: the strokes of fur keep their direction on both sides.
  earmuffs: (colour: string) =>
    stack(
      rod('M-66,0C-72,-106 72,-106 66,0', shade(colour, 0.2), 6),
      [-1, 1].map((d) =>
        stack(
          cel(ellipse(d * 68, 8, 21, 23), colour),
          line(path`M${d * 68 - 9},2l5,5M${d * 68 + 4},-4l5,5M${d * 68 - 4},16l5,5`, light(colour, 0.5), 4),
        ),
      ),
    ),
  // The stalk comes first so that the crown hides its foot; only the upper part sticks out.
  beret: (colour: string) =>
    stack(
      line('M8,-92l4,-14', INK, 9),
      cel('M-76,-44C-92,-84 -30,-102 16,-96C62,-92 88,-70 72,-44Q0,-66 -76,-44z', colour),
      cel('M-62,-46Q0,-66 62,-46L62,-34Q0,-54 -62,-34z', shade(colour, 0.25), { line: 3 }),
    ),
  // Here the brim is first and the crown stands on it, the other way round than with the witch's
  // hat. The ribbon stays white whatever the colour.
  sunhat: (colour: string) =>
    stack(
      cel('M-108,-26C-70,-62 70,-62 108,-26C96,2 50,-16 0,-16C-50,-16 -96,2 -108,-26z', colour),
      cel('M-56,-44C-60,-92 -30,-102 0,-102C30,-102 60,-92 56,-44Q0,-58 -56,-44z', colour, {
        inside: line('M-58,-50Q0,-66 58,-50', '#FFFFFF', 12),
      }),
    ),
  // Both edges arch, at about -55 and -33 in the middle, so hair shows above the strip and the
  // brow below it.
  headband: (colour: string) =>
    cel('M-66,-20C-68,-32 -66,-40 -62,-46Q0,-64 62,-46C66,-40 68,-32 66,-20Q0,-46 -66,-20z', colour),
  bathingCap: (colour: string) =>
    stack(
      cel(dome(-88, -16), colour),
      line('M-62,-34Q0,-56 62,-34', '#FFFFFF', 5, { opacity: 0.8 }),
      line('M-44,-62Q-26,-78 0,-80', '#FFFFFF', 6, { opacity: 0.6 }),
    ),
  // The elastic follows the hem 8 above it, at the sides (-28 over -20) as in the middle (-41 over
  // -33). The two curves should be changed together.
  showerCap: (colour: string) =>
    cel(
      'M-70,-20C-92,-34 -86,-62 -70,-66C-70,-92 -38,-104 -22,-94C-8,-108 18,-106 26,-94C48,-102 72,-84 70,-66C88,-58 90,-32 70,-20Q0,-46 -70,-20z',
      colour,
      {
        inside: stack(
          line('M-70,-28Q0,-54 70,-28', light(colour, 0.6), 7),
          fill(ellipse(-40, -66, 7) + ellipse(0, -78, 7) + ellipse(40, -64, 7), '#FFFFFF', { opacity: 0.7 }),
        ),
      },
    ),
  /** Of a raincoat: only the face looks out. */
  rainHood: (colour: string) =>
    cel(
      'M-70,52C-100,-50 -62,-100 0,-100C62,-100 100,-50 70,52C56,60 44,52 48,40C66,0 56,-44 0,-46C-56,-44 -66,0 -48,40C-44,52 -56,60 -70,52z',
      colour,
      { inside: line('M-48,44C-68,0 -58,-50 0,-52C58,-50 68,0 48,44', shade(colour, 0.3), 5) },
    ),
  towel: (colour: string) =>
    cel(
      'M-68,-14C-80,-70 -46,-112 4,-118C44,-122 66,-100 60,-84C74,-66 74,-36 68,-14C40,-38 -30,-40 -68,-14z',
      colour,
      {
        inside: line('M-50,-34Q0,-100 50,-92M-30,-36Q20,-60 62,-60', shade(colour, 0.3), 4),
      },
    ),
  // The strap ends at 44 to either side, under the frame, which reaches 47; so it has to come
  // first. The glints are shifted, not mirrored, so light falls on both glasses from the same
  // side.
  goggles: (colour: string) =>
    stack(
      rod('M-64,-2L-44,6M64,-2L44,6', colour, 5, { line: 3.5 }),
      cel('M-47,-8h94q6,28 -20,32q-18,2 -27,-10q-9,12 -27,10q-26,-4 -20,-32z', colour, { line: 4 }),
      fill('M-40,-1h32q2,18 -14,19q-16,0 -18,-19zM40,-1h-32q-2,18 14,19q16,0 18,-19z', '#BFE8F5'),
      line('M-32,4l6,8M16,4l6,8', '#FFFFFF', 4),
    ),
  // The straps run in to 40 and the mask out to 46, so their inner ends vanish beneath it. The
  // white arcs sag in the middle like closed lids.
  sleepMask: (colour: string) =>
    stack(
      line('M-62,-4L-40,2M62,-4L40,2', INK, 11),
      cel('M-46,-8Q0,-18 46,-8Q54,28 24,27Q6,26 0,14Q-6,26 -24,27Q-54,28 -46,-8z', colour),
      line('M-32,8q8,8 16,0M16,8q8,8 16,0', '#FFFFFF', 4),
    ),
} satisfies Record<string, (colour: string) => Drawing>;
