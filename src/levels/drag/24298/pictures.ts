/** The early market in the twelfth month: forty years of ice lollies, and no reason to stop. */
import {
  at,
  basin,
  C,
  card,
  cel,
  changing,
  crowd,
  dyed,
  ellipse,
  fill,
  gradient,
  head,
  INK,
  line,
  onFeet,
  ownScreen,
  path,
  person,
  pictures,
  polygon,
  prop,
  repaired,
  rod,
  roundRect,
  specks,
  stack,
  stall,
  steamers,
  steaming,
  WOOD,
  wellingtons,
  words,
} from '../../../../kit/index.ts';

/**
 * Only size and tint are passed in this level, so the second colour stays pale pink under an
 * orange or teal lolly too. A tint that is undefined falls back to pink, as default parameters do.
 */
const popsicle = (size: number, tint: string = C.pink, second = '#FFE3EC') =>
  prop('ph:popsicle', size, { tint, second, line: 2 });
/**
 * The two posts come first, so that the slab, which reaches from -124 to -98, covers their lower
 * ends at -120. The slab is 400 wide and the front 376, which leaves an overhang of 12 on each
 * side. All of it stands on y 0.
 */
const theCounter = stack(
  rod('M-180,-120V-346M180,-120V-346', WOOD.rail, 9),
  cel(roundRect(-200, -124, 400, 26, 6), '#C98A4E'),
  cel(roundRect(-188, -100, 376, 100, 4), '#4FB3F0'),
);
/** A field of snow with nobody in it but two who sell ice. */
const winter = ownScreen(
  fill(path`M0,0H1000V860H0z`, gradient(['#5F82C0', '#BFD6F2'])),
  fill('M0,800Q160,700 330,780T660,760T1000,790V960H0z', '#C3D3EC'),
  [60, 170, 700, 830, 930].map((x, i) =>
    stack(
      line(path`M${x},${830 + (i % 2) * 14}V${690 + (i % 3) * 18}`, '#7F7AA0', 12),
      line(path`M${x},${780}l-34,-44M${x},${760}l36,-46M${x},${730}l-22,-34`, '#7F7AA0', 7),
    ),
  ),
  fill('M0,830Q300,790 560,826T1000,820V1750H0z', '#F4F9FF'),
  fill('M0,1010Q240,970 480,1010T1000,990V1060Q700,1030 420,1060T0,1050z', '#DCE9F8'),
  fill('M0,1250Q260,1210 520,1250T1000,1230V1290Q700,1270 420,1300T0,1290z', '#DCE9F8'),
  at(specks(34, 1000, 900, { size: 5 }), 0, 420),
);
/** The only warm place for miles. */
const meadow = stack(
  fill(ellipse(0, 0, 462, 198), '#FFFFFF'),
  // What was snow stands around it as water.
  cel(ellipse(0, 0, 438, 186), '#7CCBF5', { line: 4 }),
  line('M-420,20Q-380,104 -250,146M250,150Q390,104 424,16M-300,-128Q-180,-168 -40,-172', '#FFFFFF', 7),
  fill(ellipse(0, -4, 398, 152), '#B8E08A'),
  fill(ellipse(0, -8, 376, 138), '#8FCB6A'),
  Array.from({ length: 22 }, (_, i) => {
    // A step of 2.4 radians is close to the golden angle, so neighbours in the list land far apart
    // and no rows appear. The distance goes round through 0.55, 0.67, 0.79 and 0.91 of the radius,
    // which keeps the middle free and stays inside the edge.
    const [a, r] = [i * 2.4, 0.55 + (i % 4) * 0.12];
    // The factors 376 and 138 are the radii of the inner green ellipse, so a change of that
    // ellipse has to be made here as well. For i = 1 the angle is 2.4 and r is 0.67, which gives
    // about x -186 and y 62.
    const [x, y] = [Math.cos(a) * 376 * r, Math.sin(a) * 138 * r];
    // Odd numbers become a tuft of three blades and even ones a flower, 11 of each out of 22.
    return i % 2
      ? line(path`M${x - 9},${y}l-5,-15M${x},${y}v-19M${x + 9},${y}l5,-15`, '#5FA348', 5)
      : prop('blossom', 30, { x, y, line: 2.5 });
  }),
);
/** And its own piece of sky, which the snow stays out of. */
const summer = stack(
  fill('M-456,0C-456,-820 456,-820 456,0z', '#FFFFFF', { opacity: 0.5 }),
  fill('M-436,0C-436,-790 436,-790 436,0z', gradient(['#4FC3FF', '#FFF0B0'])),
  at(onFeet(prop('palm-tree', 360)), 330, 0),
  at(onFeet(prop('palm-tree', 400)), -330, 0, { flip: true }),
);
/**
 * Takes the turn first and the place afterwards. A negative x mirrors the twig, so one drawing
 * serves for both arms: 48 points right, -48 points left.
 */
const twig = (turn: number) => (x: number, y: number) =>
  at(rod('M0,0Q34,-12 58,-50M40,-22L66,-24', '#9A6A48', 7, { line: 3 }), x, y, { turn, flip: x < 0 });
/**
 * The red band is drawn inside the crown, so its ends at -40 and 40 are cut off at the slanting
 * sides. The brim comes last and hides the lower edge of the crown. Both snowmen wear this one
 * drawing, the melting one at 1.2 times the size and askew, so a change here shows on both.
 */
const hat = stack(
  cel('M-34,-4L-30,-58H30L34,-4z', '#4A4763', { inside: fill('M-40,-22H40V-4H-40z', C.red) }),
  cel(roundRect(-52, -8, 104, 14, 7), '#4A4763'),
);
/**
 * The order of drawing holds him together. The twigs go first, and the body covers their roots,
 * which start at 48 where it is still about 58 wide on each side. The head goes over the body, the
 * nose over the face, and the hat last: its brim lands around -186 to -172, just where the head
 * ends at the top.
 */
const snowman = () =>
  stack(
    twig(0)(48, -84),
    twig(0)(-48, -84),
    cel(ellipse(0, -56, 66, 58), '#FFFFFF'),
    fill(ellipse(0, -76, 6) + ellipse(0, -50, 6), INK),
    cel(ellipse(0, -142, 48, 44), '#FFFFFF', {
      inside: stack(
        fill(ellipse(-17, -150, 6, 8) + ellipse(17, -150, 6, 8), INK),
        line('M-16,-122Q0,-112 16,-122', INK, 5),
      ),
    }),
    cel('M-4,-144L44,-134L-2,-128z', C.orange, { line: 4 }),
    at(hat, 0, -178),
  );
/** Half of him has gone, and he has never been so happy. */
const melting = stack(
  cel('M-190,0Q-196,-26 -130,-30H130Q200,-24 190,0Q150,26 0,24T-190,0z', '#A8DEF8', { line: 5 }),
  [-1, 1].map((side) =>
    stack(
      rod(path`M${side * 84},-110Q${side * 130},-120 ${side * 156},-186`, '#9A6A48', 11),
      at(popsicle(116, side < 0 ? C.pink : C.teal), side * 162, -224, { turn: side * 10 }),
    ),
  ),
  cel(
    'M-132,-6Q-128,-40 -104,-62Q-118,-150 0,-156Q118,-150 104,-62Q130,-40 134,-8Q112,14 88,-4Q66,18 40,0Q10,20 -18,0Q-48,18 -72,-4Q-104,14 -132,-6z',
    '#FFFFFF',
  ),
  fill(ellipse(0, -104, 9) + ellipse(4, -66, 9), INK),
  at(
    stack(
      cel(
        'M-78,-62Q-80,-140 0,-142Q80,-140 78,-62Q82,-30 66,-8Q52,-30 40,-14Q20,8 0,-10Q-24,6 -40,-10Q-58,2 -62,-16Q-80,-34 -78,-62z',
        '#FFFFFF',
        {
          inside: fill(ellipse(-50, -46, 15, 10) + ellipse(50, -46, 15, 10), '#FFB3B8'),
        },
      ),
      line('M-74,-86H74', INK, 8),
      [-34, 34].map((x) =>
        cel(roundRect(x - 27, -96, 54, 36, 14), '#3A3468', { inside: line(path`M${x - 14},-72l14,-18`, '#8F8AC0', 6) }),
      ),
      cel('M-34,-38Q0,-30 34,-38Q28,-6 0,-6T-34,-38z', '#8A2F3F', {
        line: 4,
        inside: fill(ellipse(0, -8, 18, 9), '#FF8A8A'),
      }),
      at(popsicle(84, C.orange), 0, -52, { turn: 180 }),
      at(hat, 16, -134, { scale: 1.2, turn: 12 }),
    ),
    0,
    -140,
    { turn: -4 },
  ),
);
/**
 * The ribs are drawn inside the blade and cannot stick out of it. The handle starts at -8, a
 * little above the lower edge of the blade, and is drawn over it so that no gap shows between the
 * two.
 */
const fan = stack(
  cel('M-40,-20C-44,-66 44,-66 40,-20Q0,14 -40,-20z', '#D9C07A', {
    inside: line('M0,-56V-4M-24,-48L-6,-4M24,-48L6,-4', '#A8904A', 4),
  }),
  cel(roundRect(-6, -8, 12, 46, 5), '#A8904A'),
);
/**
 * The lid is drawn after the box and reaches down to -98, over the box's upper edge at -104. The
 * box ends at y 0, like the counter.
 */
const freezer = stack(
  cel(roundRect(-70, -104, 140, 104, 10), '#DDF2FB', { inside: line('M-72,-70H72', '#8FC6E0', 6) }),
  cel(roundRect(-62, -116, 124, 18, 6), '#8FD0EE'),
  prop('snowflake', 44, { y: -36, line: 3 }),
);
/**
 * This is what the freezer turns into, with the steam added where it is used. The smaller stacks
 * on the stall next door are made by calls of their own and don't follow a change here.
 */
const steamer = steamers({ width: 150, count: 4 });
/**
 * The seams run from the top at -196 to the points at -95 and 95 where the scallops of the hem
 * meet, so hem and seams have to be moved together. There is no pole in this drawing: it is the
 * separate picture 'mast', which index.ts hides when the parasol gives way to the felt.
 */
const parasol = stack(
  cel(
    'M-190,-110Q-150,-190 0,-196T190,-110Q142,-130 95,-110Q48,-130 0,-110Q-48,-130 -95,-110Q-142,-130 -190,-110z',
    '#7CCBF5',
    { inside: line('M-95,-110Q-70,-170 0,-196M95,-110Q70,-170 0,-196', '#FFFFFF', 8) },
  ),
);
/**
 * The hem is one wave: after the first curve each T mirrors the control point before it, so the
 * bows go up and down in turn, every 60 units from 210 to -210. Changing the first curve therefore
 * changes the whole hem. The lanterns are drawn last and hang in front of it.
 */
const felt = stack(
  cel(
    'M-210,-60L-150,-180H150L210,-60V-20Q180,-40 150,-20T90,-20T30,-20T-30,-20T-90,-20T-150,-20T-210,-20z',
    '#B8504A',
    { inside: line('M-200,-60H200', '#E8B04A', 10) },
  ),
  [-120, 0, 120].map((x) => prop('red-paper-lantern', 50, { x, y: 10, line: 3 })),
);
/**
 * Drawn from the back to the front: legs, shelf, body, then the crank. The block of ice covers the
 * middle of the shaft, so it looks clamped under the handle. The arm of the crank is stroked
 * twice, 12 wide in ink and 5 wide in grey, which leaves a dark edge. The bowl at y 40 sits in the
 * space between the body, which ends at 20, and the shelf at 58.
 */
const crusher = stack(
  line('M-30,10V60M30,10V60', INK, 11),
  cel(roundRect(-48, 58, 96, 34, 4), WOOD.rail),
  cel(roundRect(-40, -30, 80, 50, 8), '#4FB3F0'),
  line('M0,-30V-74M0,-74H40', INK, 12),
  line('M0,-74H40', '#C9D3E2', 5),
  cel(ellipse(44, -74, 9), C.red, { line: 3 }),
  cel(roundRect(-20, -56, 40, 28, 4), '#E8F8FF'),
  prop('shaved-ice', 46, { y: 40 }),
);
/** A popcorn gun on its trestle: a barrel, a crank, a gauge and a fire under it. */
const popper = stack(
  line('M-52,-34L-62,62M52,-34L62,62', INK, 16),
  line('M-52,-34L-62,62M52,-34L62,62', WOOD.rail, 8),
  prop('fire', 62, { y: 36 }),
  cel('M-56,-62Q0,-86 56,-62V-6Q0,18 -56,-6z', '#8E98B8', { inside: line('M-34,-74V10M34,-74V10', '#66708F', 7) }),
  cel(ellipse(0, -34, 24), '#FFFFFF', { line: 4 }),
  line('M0,-34L12,-46', C.red, 6),
  prop('popcorn', 72, { x: 4, y: -108 }),
);
/**
 * The two seats have separate outlines, since the warm one is a thick cushion with rounded corners
 * and the cold one a thin flat mat. Only the cushion is wrapped in steam. Of its three flowers the
 * middle one is a hibiscus and the outer two are blossoms.
 */
const pad = (wool: boolean) =>
  wool
    ? steaming(
        stack(
          cel('M-72,-26H56Q70,-24 76,-8L88,12Q88,28 70,28H-86Q-104,28 -102,12L-88,-10Q-84,-26 -72,-26z', '#E8705A', {
            inside: line('M-100,14H88', '#C8503F', 6),
          }),
          [-46, 4, 52].map((x, i) => prop(i === 1 ? 'hibiscus' : 'blossom', 32, { x, y: -6, line: 2.5 })),
        ),
      )
    : cel(polygon([-70, -16], [54, -16], [74, 14], [-88, 14]), '#CFE0A0', {
        inside: line('M-76,-6H60M-82,4H66M-40,-16L-50,14M0,-16L-4,14M34,-16L42,14', '#A8BF70', 4),
      });
/**
 * Warm and cold share one outline, so the horn stays where it is when it changes, and only colours
 * and trimmings differ. The ellipse at x 30 is 44 high each way and exactly closes the wide end of
 * the cone. The cold branch gives stack a list, icicles and a snowflake, where the warm one gives
 * a single picture.
 */
const horn = (warm: boolean) =>
  stack(
    cel(polygon([-44, -14], [30, -44], [30, 44], [-44, 14]), warm ? C.orange : '#A8C8E0'),
    cel(ellipse(30, 0, 14, 44), warm ? '#FFD95E' : '#D8ECF8'),
    warm
      ? prop('musical-notes', 60, { x: 76, y: -30 })
      : [line('M10,40v22M24,44v30M38,40v18', '#FFFFFF', 8), prop('snowflake', 30, { x: -10, line: 3 })],
  );

/** Bright enough to be taken for money, not for an empty place. */
const note = stack(
  cel(roundRect(-41, -23, 82, 46, 6), '#F2384E'),
  line(roundRect(-34, -16, 68, 32, 3), '#FFD95E', 3),
  at(words('100', 30, { colour: '#FFFFFF' }), 0, 0),
);

/**
 * The lists under whole are picked by position from index.ts, counting from 0: wear('ye', 'whole',
 * 1) after the felt is up, 2 for both sellers in the closing, and 1 for the baker once he has his
 * lolly. Put a new look at the end, or those numbers point to the wrong one. In changing, each
 * pair is the cold thing and then the warm one that replaces it. The keys here are also the names
 * that the steps hide, show and move, such as 'mast', 'queue' and 'meadow'. The five lollies take
 * three colours in turn and lean 8 to alternate sides.
 */
export default pictures('f24298', {
  bg: winter,
  meadow,
  summer,
  token: note,
  banner: card.plain(
    card.ground('dots', '#4F8FC9'),
    [steaming(popsicle(140)), 196, 112, { turn: 14 }],
    [
      head({ age: 'old', sex: 'f', hair: 'bun', wears: [['earmuffs', '#E8455E']], mood: 'happy' }),
      76,
      114,
      { scale: 0.76 },
    ],
  ),
  counter: theCounter,
  nai: repaired(
    '卖冰棍的奶奶',
    { sex: 'f', age: 'old', hair: 'bun' },
    {
      whole: [
        { outfit: 'winter', colour: '#8FB0E0', skin: '#BFD3F2', mood: 'scared', pose: 'crossed', look: 1 },
        { outfit: 'winter', colour: '#E86A8C', mood: 'happy', pose: 'wave' },
        {
          outfit: 'flowered',
          mood: 'laugh',
          armsDo: ['hips', { to: [70, 210] }],
          holds: [undefined, popsicle(90, C.teal)],
        },
      ],
    },
  ),
  ye: repaired(
    '卖冰棍的爷爷',
    { age: 'old', hair: 'crew' },
    {
      whole: [
        {
          outfit: 'winter',
          colour: '#8FB0E0',
          skin: '#BFD3F2',
          mood: 'sad',
          pose: 'hold',
          holds: [undefined, popsicle(84)],
        },
        { outfit: 'winter', colour: '#E8963A', mood: 'calm', pose: 'hold', holds: [undefined, popsicle(84, C.orange)] },
        { outfit: 'vest', mood: 'happy', pose: 'give', holds: [popsicle(90, C.orange), popsicle(90)] },
      ],
    },
  ),
  lollies: stack(
    [-150, -75, 0, 75, 150].map((x, i) =>
      at(popsicle(70, [C.pink, C.orange, C.teal][i % 3]), x, 0, { turn: i % 2 ? 8 : -8 }),
    ),
  ),
  mast: rod('M0,0V-250', '#FFFFFF', 7),
  snowman: snowman(),
  /** He was a lolly himself, as long as it was cold. */
  melts: melting,
  /** The only one in a vest, in all that snow: he has stood in the steam since four. */
  baker: repaired(
    '卖包子的',
    { hair: 'crew', outfit: 'vest', weight: 0.8 },
    {
      whole: [
        { skin: '#F59A86', mood: 'dizzy', wears: ['neckTowel'], armsDo: ['hips', 'wave'] },
        { mood: 'love', wears: ['neckTowel'], armsDo: ['hips', { to: 'mouth' }], holds: [undefined, popsicle(90)] },
      ],
    },
  ),
  lolly: at(popsicle(88, C.teal), 0, -40, { turn: 10 }),
  /** Everybody stands at the buns next door. */
  next: stack(
    at(stall({ width: 250, colour: '#E8A04F', cloth: '#FFF6E3' }), 0, 0),
    at(steaming(steamers({ width: 84, count: 4 })), -58, -104),
    at(steaming(steamers({ width: 84, count: 2 })), 48, -104),
    crowd(2, 11, { wears: [['scarf', '#3F8FD0']] }).map((who, i) =>
      at(person({ ...who, mood: 'happy', look: -1, shadow: false }), [34, 108][i] ?? 0, 40 + (i % 2) * 12, {
        scale: 0.56,
      }),
    ),
  ),
  queue: stack(
    at(
      person({
        hair: 'receding',
        outfit: 'trunks',
        weight: 0.8,
        mood: 'love',
        shadow: false,
        armsDo: ['hips', { to: [96, 300] }],
        holds: [undefined, at(popsicle(104, C.orange), 0, -36)],
      }),
      -238,
      48,
      { scale: 0.72 },
    ),
    at(
      person({
        sex: 'f',
        hair: 'tail',
        outfit: 'swimsuit',
        age: 'child',
        mood: 'laugh',
        shadow: false,
        armsDo: ['hips', 'up'],
        holds: [undefined, at(popsicle(104, C.orange), 6, -46, { turn: 10 })],
      }),
      252,
      60,
      { scale: 0.86 },
    ),
  ),
  ...changing({
    1: [freezer, steaming(steamer)],
    2: [
      dyed(prop('shaved-ice', 74), '#8CCB5E'),
      steaming(stack(basin(84), cel(ellipse(0, -24, 33, 9), '#A83A3A', { line: 2.5 }))),
    ],
    3: [parasol, felt],
    4: [
      fan,
      stack(
        line('M-30,-30Q0,-84 30,-30', INK, 8),
        cel('M-44,-30H44Q50,20 0,24T-44,-30z', '#E09A3A'),
        cel(ellipse(0, -30, 44, 14), '#F0B85A', {
          inside: fill([-20, 0, 20].map((x) => ellipse(x, -30, 5)).join(''), '#D8503F'),
        }),
      ),
    ],
    5: [crusher, popper],
    6: [
      dyed(prop('shaved-ice', 74), '#C98AC9'),
      steaming(
        stack(
          prop('chestnut', 50, { x: -18 }),
          prop('chestnut', 50, { x: 22, y: 4 }),
          prop('chestnut', 44, { y: -28 }),
        ),
      ),
    ],
    7: [pad(false), pad(true)],
    8: [
      prop('straw-sandals', 74),
      stack(
        wellingtons(100, '#A85A3C'),
        [
          [-25, -66],
          [17, -57],
        ].map(([x = 0, y = 0]) => cel(roundRect(x - 20, y, 40, 20, 9), '#FFFFFF')),
      ),
    ],
    9: [horn(false), horn(true)],
  }),
});
