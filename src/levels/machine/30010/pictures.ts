/** The bottling hall above the clouds: every weather on its shelf, and none of them unmixed. */
import {
  at,
  card,
  cat,
  cel,
  clipTo,
  cloud,
  ellipse,
  fill,
  framed,
  gradient,
  guest,
  INK,
  line,
  live,
  note,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  prop,
  quilt,
  rod,
  roundRect,
  stack,
  stillCat,
  words,
} from '../../../../kit/index.ts';
import texts from '../../../../src/levels/machine/30010/texts.ts';

/**
 * One outline with three uses: `view` fills it with the sky and clips the things to it, and
 * `frame` draws the glass edge along it. `view` repeats its corner and size for `framed`, so a new
 * size has to be entered there too.
 */
const WINDOW = roundRect(-200, -100, 400, 200, 20);
/** What the window shows: a sky, and things in it. */
const view = (sky: [string, string], ...things: Parameters<typeof stack>) =>
  clipTo(framed(stack(fill(WINDOW, gradient(sky)), things), -200, -100, 400, 200), WINDOW);
/**
 * Land with a hill on the left and a hollow on the right, filled down to the window's lower edge.
 * A larger `y` means lower ground: for 70 the hill rises to about 50, the hollow sinks to about
 * 88, and the right end lies at 60.
 */
const far = (y: number, colour: string) => fill(path`M-200,${y}Q-90,${y - 40} 10,${y}T200,${y - 10}V100H-200z`, colour);
/**
 * The remainder scatters the heights without chance, so the picture comes out the same each time:
 * -70, -17, 36, -41 and so on, within the window. Keep the list sorted from left to right, because
 * `mixed` takes the first four for its snowy half, and those are the ones left of 0.
 */
const flakes = [-160, -110, -60, -10, 50, 100, 150].map((x, i) =>
  fill(ellipse(x, -70 + ((i * 53) % 130), 7), '#FFFFFF'),
);
/**
 * Scattered like the flakes, but as strokes 26 high that lean to the left. They start between -60
 * and 29 at the most, so the lowest end possible is 55, still inside the window.
 */
const drops = [-160, -110, -50, 0, 60, 110, 160].map((x, i) =>
  line(path`M${x},${-60 + ((i * 41) % 90)}l-8,26`, '#CFEFFF', 6),
);

/**
 * The origin is the middle of the foot and the bottle grows upwards, with its lip 12 above
 * `height`. The body is nearly clear, so what is stacked beneath shows through. The long highlight
 * runs from 34 below the top to 60 above the foot: for 190 that is -156 to -60. A bottle of 94 or
 * less would turn it upside down.
 */
const glass = (height: number) =>
  stack(
    fill(roundRect(-66, -height, 132, height, 14), '#FFFFFF', { opacity: 0.16 }),
    rod(path`M-70,${-height}V-14Q-70,4 -52,4H52Q70,4 70,-14V${-height}`, '#E6F6FF', 3),
    fill(roundRect(-80, -height - 12, 160, 24, 12), INK),
    fill(roundRect(-75, -height - 7, 150, 14, 7), '#E6F6FF'),
    line(path`M-46,${-height + 34}V-60`, '#FFFFFF', 9, { opacity: 0.75 }),
    line('M-46,-42V-34', '#FFFFFF', 9, { opacity: 0.75 }),
  );
/**
 * The brackets come first, so that the board covers their upper ends. In the background the boards
 * at 98 and 404 carry the rows that index.ts places at -96 and -402; pictures count y downwards
 * and the scene upwards, hence the opposite signs. Move a row and its board together.
 */
const plank = (y: number) =>
  stack(
    [-330, -110, 110, 330].map((x) => cel(path`M${x - 8},${y}h16v44l-16,-14z`, '#8FA3C8')),
    cel(roundRect(-520, y - 4, 1040, 26, 6), '#E2A566'),
  );

/** Weather moves: what falls falls everywhere, and what shines has rays. */
const inGlass = (name: string, size: number) =>
  stack(
    name.startsWith('sun')
      ? line(
          path`M${size * -1.5},${size * -0.2}L${size * -0.8},0M${size * -1.5},${size * 0.3}L${size * -0.8},${size * 0.14}M${size * 1.5},${size * -0.2}L${size * 0.8},0M${size * 1.5},${size * 0.3}L${size * 0.8},${size * 0.14}`,
          '#FFFFFF',
          5,
        )
      : [-1, 1].map((side) => prop(name, size * 0.7, { x: side * size * 1.1, y: side * size * 0.14, line: 3 })),
    prop(name, size, { line: 3 }),
  );
const BOW = ['#FF5C6A', '#FF9A4D', '#FFD84D', '#5CC94C', '#4DB4F2', '#9B78F0'];
/** What runs out of the pail: straight down, round a bend, and off along the street. */
const slide = (r: number) => path`M${880 - r},640V700A${r},${r} 0 0 0 880,${700 + r}H1040`;
/**
 * Drawn around its own middle rather than its foot, since `mum` gets it through `holds`. It stands
 * second in that list, as does the arm in `armsDo` that reaches out for it.
 */
const basin = cel('M-70,-24H70Q60,24 34,26H-34Q-60,24 -70,-24z', '#FF86AE', {
  inside: line('M-64,-10H64', '#FFFFFF', 6),
});

/** What one wears for each kind, under which sky. */
const DRESSED: Readonly<Record<string, readonly [sky: [string, string], icon: string, look: PersonOptions]>> = {
  '1-2': [['#6CC5FF', '#FFE9A8'], 'sun', { outfit: 'trunks', skin: 'tan', wears: ['sunglasses'], mood: 'happy' }],
  '1-4': [['#7C93B8', '#B3C8DC'], 'droplet', { outfit: 'raincoat', mood: 'sad' }],
  '2-1': [['#1E2A66', '#5A5AB0'], 'star', { outfit: 'pyjamas', mood: 'sleep' }],
  '2-2': [['#6CC5FF', '#FFE9A8'], 'sun', { outfit: 'trunks', skin: 'tan', wears: ['sunglasses'], mood: 'happy' }],
  '2-3': [['#9BE0D0', '#E6F9E0'], 'kite', { outfit: 'hoodie', hair: 'spiky', mood: 'shock' }],
  '2-5': [['#FF7A6B', '#FFD08A'], 'rose', { outfit: 'suit', mood: 'love' }],
  '3-1': [
    ['#8C9CC8', '#C9D6EE'],
    'snowflake',
    {
      outfit: 'winter',
      skin: '#CFE3FA',
      wears: [
        ['bobble', '#E8455E'],
        ['scarf', '#FFCB3D'],
      ],
      mood: 'scared',
      pose: 'crossed',
    },
  ],
  '3-2': [['#B4BECF', '#DDE3EC'], 'dashing-away', { outfit: 'coat', wears: ['glasses'], mood: 'doubt' }],
  '3-3': [['#7CC6F5', '#FFE3F0'], 'cloud', { outfit: 'flowered', mood: 'happy' }],
  '3-4': [['#FFB36B', '#FFE9C0'], 'rooster', { outfit: 'apron', mood: 'angry' }],
  '3-5': [['#3A3F7A', '#6E74B0'], 'high-voltage', { outfit: 'bathrobe', hair: 'spiky', mood: 'scared' }],
};
/**
 * The cut runs down x 0, through the middle of a figure drawn around its origin. The 560 upwards
 * and 40 below leave room for hats and shoes.
 */
const LEFT = 'M-200,-560H0V40H-200z';
/**
 * Shares the edge at x 0 and the same heights with `LEFT`, so the two halves meet without a gap or
 * an overlap.
 */
const RIGHT = 'M0,-560H200V40H0z';
/** A customer who got both: one kind on the left of his nose, the other on the right. */
const torn = (left: string, right: string) =>
  stack([left, right].map((order, i) => clipTo(person({ shadow: false, ...DRESSED[order]?.[2] }), i ? RIGHT : LEFT)));
/** 'a-b+c': kinds b and c of order a in one bottle. */
const mixture = (line: string) => {
  // For `2-1+3` this gives order `2-1` and other `3`. The empty defaults only catch a line that
  // lacks one of the parts.
  const [order = '', other = ''] = line.split('+');
  // The second kind belongs to the same order, so its number is borrowed from the first: `2-1+3`
  // becomes `2-1` and `2-3`. Only one character is taken, which holds as long as orders have a
  // single digit.
  const kinds = [order, `${order[0]}-${other}`];
  // The second kind's sky fills the whole window, then the first kind's is laid over the left
  // half. The icons use one set of places, mirrored for the first kind: 150 becomes -150. A kind
  // without an entry in `DRESSED` gets a white sky and a sun. The figure stands at 222 with scale
  // 0.76, so the window shows the part from about 161 to 424 above its origin, not the legs.
  return view(
    DRESSED[kinds[1] ?? '']?.[0] ?? ['#FFFFFF', '#FFFFFF'],
    fill('M-200,-100H0V100H-200z', gradient(DRESSED[kinds[0] ?? '']?.[0] ?? ['#FFFFFF', '#FFFFFF'])),
    kinds.map((kind, i) =>
      [
        [150, -46, 76],
        [104, 26, 50],
        [168, 52, 56],
      ].map(([x = 0, y = 0, size = 0]) => prop(DRESSED[kind]?.[1] ?? 'sun', size, { x: i ? x : -x, y })),
    ),
    at(torn(kinds[0] ?? '', kinds[1] ?? ''), 0, 222, { scale: 0.76 }),
  );
};
/**
 * Winter on the left, beach on the right. `mixed` lays snow and sand on the same sides, and the
 * banner splits its bottle likewise, so swapping the two orders means swapping those grounds as
 * well.
 */
const halves = torn('3-1', '1-2');

/**
 * Shared by `trainee`, `proud` and `afraid`, which have to look like one person when they take
 * each other's place. It is spread first, so `afraid` can still change the hair. `as const` keeps
 * the words as literal types; widened to plain strings they would no longer fit a list of
 * permitted values.
 */
const TRAINEE = { age: 'teen', hair: 'fringe', outfit: 'worker', colour: '#5FA8E0', look: -1 } as const;
/** Where he holds his blue cloth. */
const CLOTH = { to: [-50, 214] } as const;

/**
 * The keys carry meaning: `2-3` is the third kind of the second order, and `kind2-3` is what
 * floats in its bottle. Keys with a plus are made from the lines in texts.ts, so a new mixture
 * line gets its picture without further code here. `WeatherHall` looks for a child of `mixtures`
 * by that same line, so the key and the spoken line must not drift apart.
 */
export default pictures('f30010', {
  bg: framed(
    stack(
      fill('M-500,-875h1000v1750h-1000z', gradient(['#B9D3F2', '#E8DDF7'])),
      [-400, -200, 0, 200, 400].map((x) => line(path`M${x},-875V875`, '#A3BFE4', 5)),
      rod('M-372,-300V520M372,-300V520', '#C98A4E', 16),
      plank(-194),
      plank(98),
      plank(404),
      [-380, -190, 20, 220, 400].map((x, i) => at(cloud('#FFFFFF'), x, 520 + (i % 2) * 30, { scale: 2.1 })),
    ),
    -500,
    -875,
    1000,
    1750,
  ),
  /** The window is one more bottle, lying on its side. */
  frame: stack(
    rod('M196,-60H252V60H196', '#E6F6FF', 16),
    fill('M204,-52H250V52H204z', '#CFE6F7'),
    cel(roundRect(250, -56, 44, 112, 12), '#D9A066'),
    rod(WINDOW, '#E6F6FF', 18),
    line('M-168,-70H60M86,-70H110', '#FFFFFF', 10, { opacity: 0.7 }),
  ),
  /** The rinsing water of every pour, stripe by stripe. */
  bucket: stack(line('M-54,-92Q0,-170 54,-92', INK, 8), fill('M-60,-92H60L46,0H-46z', '#FFFFFF', { opacity: 0.7 })),
  rim: stack(rod('M-60,-92L-46,0H46L60,-92', '#E6F6FF', 4), rod('M-64,-92H64', '#E6F6FF', 6)),
  ...Object.fromEntries(
    BOW.map((colour, i) => {
      // Half the width at the stripe's lower and upper edge. The pail widens from 46 to 60 over a
      // height of 92, about 2.1 for each stripe, so the upper edge of one is as wide as the lower
      // edge of the next: 46 to 48.1, then 48.1 to 50.2.
      const [low, high] = [46 + i * 2.1, 48.1 + i * 2.1];
      // Stripes are 14 high but only 13 apart, and that one unit of overlap hides the seams. The
      // sixth reaches from -69 to -83 and so stays below the rim at -92.
      const y = -4 - i * 13;
      // Each stripe is a picture of its own, drawn in the coordinates of `bucket` and `rim`. They
      // fit together only when placed on the same origin, not when centred one by one.
      return [`rest${i}`, fill(path`M${-low},${y}H${low}L${high},${y - 14}H${-high}z`, colour)];
    }),
  ),
  ...Object.fromEntries(
    Object.entries({
      '1-2': 'sun',
      '1-4': 'droplet',
      '2-1': 'star',
      '2-2': 'sun',
      '2-3': 'kite',
      '2-5': 'sunset',
      '3-1': 'snowflake',
      '3-2': 'dashing-away',
      '3-3': 'cloud',
      '3-4': 'rooster',
      '3-5': 'high-voltage',
    }).map(([kind, name]) => [`kind${kind}`, inGlass(name, kind.startsWith('1') ? 30 : 46)]),
  ),
  mixed: view(
    ['#8FC9F5', '#CDEBFF'],
    fill('M-200,-100H0V100H-200z', '#8C9CC8'),
    fill('M-200,66Q-90,40 0,64V100H-200z', '#FFFFFF'),
    fill('M0,70H200V100H0z', '#FFD98A'),
    flakes.slice(0, 4),
    prop('sun', 92, { x: 146, y: -48 }),
    prop('umbrella-on-ground', 70, { x: 150, y: 56 }),
    prop('snowman-without-snow', 96, { x: -142, y: 34 }),
    at(halves, 0, 222, { scale: 0.76 }),
  ),
  '1-2': view(
    ['#6CC5FF', '#D6F2FF'],
    prop('sun', 100, { x: 100, y: -36 }),
    far(70, '#8ED06C'),
    at(quilt(120), -70, 50),
  ),
  '1-4': view(
    ['#7C93B8', '#B3C8DC'],
    prop('cloud-with-rain', 120, { x: 20, y: -40 }),
    drops,
    far(66, '#7FB069'),
    prop('leafy-green', 70, { x: -90, y: 56 }),
  ),
  '2-1': view(
    ['#1E2A66', '#5A5AB0'],
    prop('crescent-moon', 70, { x: 110, y: -40 }),
    [-150, -90, -30, 50].map((x, i) => prop('star', 26, { x, y: -60 + (i % 2) * 40 })),
    far(76, '#24407A'),
    prop('sailboat', 76, { x: -60, y: 46 }),
  ),
  '2-2': view(
    ['#7FD0FF', '#FFF3C4'],
    prop('sun-with-face', 110, { x: -90, y: -26 }),
    line('M-10,-30Q90,0 190,-30', INK, 5),
    [30, 70, 110, 150].map((x) => prop('hot-dog', 44, { x, y: 6, turn: 90 })),
  ),
  '2-3': view(
    ['#9BE0D0', '#E6F9E0'],
    prop('kite', 96, { x: 70, y: -30 }),
    far(64, '#7CCB74'),
    prop('wind-face', 90, { x: -110, y: -20 }),
  ),
  '2-5': view(
    ['#FF7A6B', '#FFD08A'],
    fill(ellipse(0, 40, 60), '#FFE9A8'),
    far(66, '#8A4A6E'),
    prop('couple-with-heart', 80, { x: -100, y: 46 }),
  ),
  '3-1': view(['#A9BFE0', '#E9F2FF'], flakes, far(60, '#FFFFFF'), prop('snowman-without-snow', 84, { x: 80, y: 34 })),
  '3-2': view(
    ['#B4BECF', '#DDE3EC'],
    [-60, -10, 40, 80].map((y, i) => fill(ellipse((i % 2) * 80 - 40, y, 210, 22), '#F3F6FA', { opacity: 0.8 })),
    prop('top-hat', 62, { x: 20, y: 0 }),
  ),
  '3-3': view(
    ['#7CC6F5', '#FFE3F0'],
    at(cloud('#FF9ECF'), 50, -10, { scale: 1.6 }),
    at(cloud('#C9A8FF'), -100, 30, { scale: 1.2 }),
  ),
  '3-4': view(
    ['#FFB36B', '#FFE9C0'],
    fill(ellipse(0, 60, 74), '#FF7A3D'),
    far(70, '#7A8A5A'),
    prop('rooster', 76, { x: 120, y: 40 }),
  ),
  '3-5': view(['#3A3F7A', '#6E74B0'], prop('cloud-with-lightning-and-rain', 130, { x: 0, y: -14 }), drops),
  ...Object.fromEntries(
    Object.keys(texts.lines)
      .filter((line) => line.includes('+'))
      .map((line) => [line, mixture(line)]),
  ),
  'glass-small': glass(190),
  'glass-tall': glass(290),
  /** One of them, lying, and used for something else. */
  stool: at(stack(fill(roundRect(-68, -290, 136, 292, 18), '#DDF1FF', { opacity: 0.9 }), glass(290)), -72, 0, {
    scale: 0.5,
    turn: 90,
  }),
  /** One that is taken. */
  napJar: stack(
    fill(roundRect(-118, -56, 228, 112, 16), '#DDF1FF', { opacity: 0.9 }),
    at(stillCat('curl', { mood: 'sleep' }), 0, 50, { scale: 0.72 }),
    at(glass(290), -116, 0, { scale: 0.8, turn: 90 }),
    at(words('z', 34, { colour: '#5C8FD8' }), 84, -78),
    at(words('z', 26, { colour: '#5C8FD8' }), 108, -100),
  ),
  cork: stack(
    cel('M-50,-22h100l-8,46h-84z', '#D9A066'),
    at(cel(roundRect(-40, -18, 80, 36, 8), '#FFF6E3'), 0, 74),
    at(words('合格', 26), 0, 74),
  ),
  sponge: stack(
    cel('M-64,-30Q-40,-44 -8,-32T60,-34L68,22Q40,40 6,28T-58,32z', '#5FA8E0', {
      inside: stack(
        line('M-60,-12Q-20,-24 12,-12T66,-14M-60,12Q-20,0 12,12T68,8', '#FFFFFF', 6, { opacity: 0.7 }),
        line('M-30,-40L-26,36M14,-36L20,34', '#FFFFFF', 6, { opacity: 0.7 }),
      ),
    }),
    at(cel('M0,-14Q12,4 0,10Q-12,4 0,-14z', '#7CD3FF', { line: 3 }), 40, 48),
  ),
  rainbow: ownScreen(
    gradient(['#6CBDF3', '#D8F1FF', '#FFF0D8']),
    fill(
      ellipse(720, 600, 270),
      gradient(
        [
          ['#FFF6C8', 0.9],
          ['#FFF6C8', 0],
        ],
        { way: 'out' },
      ),
    ),
    prop('sun', 190, { x: 726, y: 590 }),
    prop('sunglasses', 104, { x: 726, y: 584 }),
    at(cloud('#FFFFFF'), 610, 860, { scale: 1.1 }),
    [
      [180, '#D9745A'],
      [460, '#7A8FC0'],
      [740, '#5FA598'],
    ].map(([x = 0, colour]) =>
      stack(
        cel(path`M${Number(x) - 120},1130H${Number(x) + 120}V1250H${Number(x) - 120}z`, '#FFF6E3', {
          inside: fill(path`M${Number(x) - 20},1160h40v50h-40z`, '#8FD3F8'),
        }),
        cel(
          path`M${Number(x) - 160},1136L${Number(x) - 100},1040H${Number(x) + 100}L${Number(x) + 160},1136z`,
          String(colour),
          {
            inside: line(path`M${Number(x) - 160},1084H${Number(x) + 160}`, '#FFFFFF', 4, { opacity: 0.4 }),
          },
        ),
      ),
    ),
    fill('M0,1240h1000v520h-1000z', '#FFE2B8'),
    line('M0,1240H1000', INK, 6),
    cel('M-20,420H246V800H-20z', '#B9CDEB', { inside: line('M60,420V800M150,420V800', '#A3BFE4', 5) }),
    [10, 130, 250, 340].map((x, i) => at(cloud('#FFFFFF'), x, 810 - (i % 2) * 10, { scale: 1.3 })),
  ),
  bow: ownScreen(
    line(slide(440), INK, 146),
    BOW.map((colour, i) => line(slide(382.5 + i * 23), colour, 24)),
    line('M498,660V700A382,382 0 0 0 880,1082H1040', '#FFFFFF', 5, { opacity: 0.7 }),
    // It drips, wherever somebody holds something under it.
    [
      [446, 1018],
      [424, 1060],
      [456, 1094],
      [700, 1226],
      [726, 1252],
    ].map(([x = 0, y = 0], i) =>
      cel(path`M${x},${y - 16}q14,20 0,26q-14,-6 0,-26z`, BOW[(i * 2 + 1) % 6] ?? '', { line: 3 }),
    ),
    fill(ellipse(712, 1304, 110, 20), '#9B78F0'),
    fill(ellipse(712, 1304, 84, 14), '#4DB4F2'),
    fill(ellipse(712, 1304, 54, 8), '#FFD84D'),
  ),
  /** The pail in which every pour was rinsed. */
  emptied: stack(
    line('M-54,-92Q0,-170 54,-92', INK, 8),
    cel('M-60,-92H60L46,0H-46z', '#E6F6FF', { inside: line('M-38,-70L-30,-20', '#FFFFFF', 9) }),
  ),
  slides: live('chengGuo', { mood: 'laugh', look: 1, pose: 'sit', armsDo: ['up', 'up'], shadow: false }),
  behind: live('grandpa', {
    mood: 'shock',
    look: 1,
    pose: 'sit',
    armsDo: ['up', 'up'],
    holds: [undefined, prop('teacup-without-handle', 80)],
    shadow: false,
  }),
  form: live('boss', {
    mood: 'doubt',
    look: 1,
    armsDo: [undefined, { to: [42, 150] }],
    holds: [undefined, at(note(['发票'], { width: 92, height: 84 }), 0, 44, { turn: 6 })],
    shadow: false,
  }),
  pours: guest('实习生', {
    age: 'teen',
    hair: 'fringe',
    outfit: 'worker',
    colour: '#5FA8E0',
    mood: 'happy',
    look: 1,
    armsDo: [{ to: [40, 226] }, { to: [86, 240] }],
    shadow: false,
  }),
  mum: live('yanLi', {
    mood: 'love',
    look: 1,
    armsDo: [{ to: [30, 200] }, { to: [112, 206] }],
    holds: [undefined, basin],
  }),
  cat: cat('sit', { mood: 'love', look: 1 }),
  hao: live('boss', { mood: 'doubt', pose: 'phone', look: 1 }),
  trainee: guest('实习生', { ...TRAINEE, mood: 'shy', armsDo: [CLOTH, { to: [4, 206] }] }),
  /** High up, and in no hurry to come down. */
  proud: guest('实习生', { ...TRAINEE, mood: 'smug', wears: ['sunglasses'], armsDo: ['hips', 'up'] }),
  afraid: guest('实习生', { ...TRAINEE, hair: 'spiky', mood: 'scared', armsDo: [{ to: 'mouth' }, { to: 'mouth' }] }),
  bolt: cel('M-30,0L40,-10L14,110L62,104L-34,300L-4,160L-58,168z', '#FFE14D', { line: 8 }),
  banner: card.plain(
    card.ground('rays', '#B9D3F2'),
    [
      stack(
        fill('M-66,-240H0V0H-66z', '#8C9CC8'),
        fill('M0,-240H66V0H0z', '#FFD84D'),
        [-52, -14, -44].map((x, i) => fill(ellipse(x, -220 + i * 38, 6), '#FFFFFF')),
        clipTo(at(halves, 0, 60, { scale: 0.64 }), 'M-66,-300H66V0H-66z'),
        glass(250),
      ),
      151,
      222,
      { scale: 0.78 },
    ],
    [prop('umbrella', 84, { turn: -10 }), 50, 110],
    [prop('sunglasses', 84, { turn: 8 }), 254, 110],
  ),
});
