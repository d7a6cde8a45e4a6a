/** Noon under the apricot tree: plain words come in on the left, and leave with a bow. */
import {
  at,
  buns,
  card,
  cel,
  type Drawing,
  ellipse,
  fill,
  gift,
  guest,
  head,
  INK,
  line,
  onFeet,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  place,
  prop,
  put,
  rival,
  roundRect,
  scene,
  slipper,
  stack,
} from '../../../../kit/index.ts';

/**
 * Shared by the mother in the duel and on the last screen, so she keeps her clothes; each use adds
 * its own look, arms and mood.
 */
const MOTHER: PersonOptions = { sex: 'f', age: 'old', hair: 'bun', outfit: 'apron', colour: '#C8605A' };
/**
 * The shawl is left out on purpose: in the duel she gets it with her second picture, and on the
 * last screen she wears it from the start.
 */
const WIFE: PersonOptions = {
  sex: 'f',
  hair: 'wavy',
  hairColour: 'blonde',
  skin: 'fair',
  outfit: 'dress',
  colour: '#7FC3DC',
};
/**
 * Serves the duel, the box on the last screen and the banner, where his head alone is shown.
 */
const SON: PersonOptions = { hair: 'short', outfit: 'shirt', colour: '#FFFFFF', wears: ['glasses', 'headphones'] };

/** Ripe ones hang in twos, a leaf to each pair. */
const ripe = (x: number, y: number, turn = 0) =>
  at(
    stack(
      cel('M0,-16Q-34,-44 -52,-14Q-26,-2 0,-16z', '#8AD06C', { line: 4 }),
      cel(ellipse(-12, 2, 17), '#FFA63B', { line: 4, inside: line('M-16,-10q-6,12 0,24', '#E27F2A', 4) }),
      cel(ellipse(16, 10, 17), '#FFB54A', { line: 4, inside: line('M12,-2q-6,12 0,24', '#E27F2A', 4) }),
    ),
    x,
    y,
    { turn },
  );
/**
 * Each row holds x, a height relative to the tree's y, and a turn. The first pair hangs at y 240
 * under tree(210) in the duel and at 590 under tree(560) on the last screen, so one list serves
 * both trees.
 */
const FRUIT = [
  [236, 30, 10],
  [318, -66, -14],
  [404, 60, 6],
  [468, -40, 20],
  [596, -84, -8],
  [650, 40, 14],
  [742, -14, -16],
  [802, 48, 8],
] as const;
/** One apricot tree, heavy with fruit. */
const tree = (y: number) =>
  stack(
    cel(path`M440,${y + 20}Q470,${y + 200} 420,${y + 560}H584Q540,${y + 200} 580,${y + 20}z`, '#A8703F', {
      inside: line(path`M490,${y + 120}v90M520,${y + 240}v110`, '#8A5A30', 6),
    }),
    cel(
      path`M250,${y + 90}C120,${y + 80} 130,${y - 60} 250,${y - 50}C260,${y - 150} 420,${y - 170} 480,${y - 100}C560,${y - 180} 720,${y - 150} 740,${y - 50}C870,${y - 60} 880,${y + 80} 750,${y + 90}Q690,${y + 130} 620,${y + 94}Q500,${y + 140} 390,${y + 94}Q320,${y + 130} 250,${y + 90}z`,
      '#6CBF5A',
      {
        shade: '#4F9E50',
        inside: stack(
          fill(ellipse(330, y - 60, 120, 62) + ellipse(640, y - 70, 130, 60), '#82CF6A'),
          line(
            Array.from(
              { length: 26 },
              (_, i) => path`M${180 + ((i * 197) % 640)},${y - 110 + ((i * 71) % 210)}q12,12 24,0`,
            ).join(''),
            '#4F9E50',
            6,
          ),
        ),
      },
    ),
    FRUIT.map(([x, dy, turn]) => ripe(x, y + dy, turn)),
  );
/**
 * In the same red that the wife's shawl has in her later pictures, so the thing handed over and
 * the thing worn are seen to be one; change both together.
 */
const shawl = cel('M-56,-40H56L44,0L0,40L-44,0z', '#C8605A', {
  inside: line('M-40,-24H40M-28,-6H28', '#FFD9C9', 6),
});
/** Three grains are left in it, or were all there was. */
const bowl = at(prop('bowl-with-spoon', 84), 14, -14);
/**
 * The handle is drawn twice, a dark line of 13 under a brown one of 6, which leaves an outline of
 * 3.5 on either side. The body comes last and covers the handle's lower ends.
 */
const bag = stack(
  line('M-26,-40Q0,-84 26,-40', INK, 13),
  line('M-26,-40Q0,-84 26,-40', '#C98A4E', 6),
  cel('M-50,-44H50L44,44H-44z', '#E8DCC0', { inside: fill('M-50,-10H50V4H-50z', '#D9453A') }),
);
/**
 * Drawn around its middle, as the shawl and the bag are. PLAIN keeps these bare drawings, and
 * onFeet is applied just where the named pictures are made, so parcel can also set them into its
 * wrapping at a height of -106.
 */
const PILLOW = cel(roundRect(-58, -26, 116, 52, 18), '#DCE6F5', {
  inside: line('M-44,-10H44M-44,10H44', '#B4C6E4', 5),
});
/** What his mother pushes over, as plain as it comes. */
const PLAIN: readonly Drawing[] = [
  buns(1, 84),
  shawl,
  slipper(90, '#C8605A'),
  prop('tangerine', 72),
  PILLOW,
  // This one is not for her.
  at(slipper(112, '#5F9BE0'), 30, -10, { turn: 52 }),
  bag,
  slipper(90, '#5F9BE0'),
];
/**
 * Parcels take these in turn by i % 3: the first, fourth and seventh get the first pink. The
 * remainder stays within 0 to 2, so the fallback colour in parcel is there for the type and is not
 * reached.
 */
const PINKS = ['#FF8FB4', '#FFB0C9', '#F2709C'];
/** A parcel of his, unwrapped: plain things again. */
const unwrapped = (colour: string, ...things: Drawing[]) =>
  stack(
    cel('M-92,-96L-70,-120L-44,-104L-14,-124L16,-106L46,-122L92,-96V-70H-92z', '#FFE3EC', { line: 5 }),
    things,
    cel('M-92,-82L-66,-94L-40,-80L-12,-94L18,-80L46,-94L92,-82L86,0H-86z', colour, {
      inside: fill('M-12,-100H14V4H-12z', '#FFE27A'),
    }),
    line('M-12,-52q-40,-30 -46,4t46,-4M14,-52q40,-20 40,14', '#FFE27A', 8),
  );

/** Wrapped in sweet words, what it was still sticks out. */
const parcel = (i: number) =>
  at(
    unwrapped(
      PINKS[i % 3] ?? '#FF8FB4',
      at(i === 5 ? prop('bowl-with-spoon', 92) : (PLAIN[i] ?? stack()), 0, -106, { scale: 1.2 }),
    ),
    0,
    0,
    { scale: 0.54 },
  );

/**
 * The two generated groups give plain1 to plain8 and parcel1 to parcel8, counted from 1 while
 * PLAIN counts from 0. Entry i of both shows the same thing, except parcel6, which holds a bowl in
 * place of the slipper that is not for her. The order of PLAIN is tied to the wife's four
 * pictures: index.ts sets picture step - 1 after a right answer at steps 2 to 4, so the shawl, the
 * red slippers and the tangerine appear on her just after each was passed on. Reorder one list and
 * the other must follow.
 */
export default pictures('f24515', {
  bg: scene(place('village', { time: 'day', things: 'none' }), put(tree(210), 0, 0)),
  nan: rival('秦译', SON, { head: ['scared', 'happy', 'shock', 'wink'] }),
  ma: rival(
    '婆婆',
    { ...MOTHER, look: 1 },
    {
      // She pushes over what she has, over his head, and grumbles.
      whole: (['angry', 'doubt', 'calm', 'angry', 'smug', 'sad', 'doubt', 'doubt'] as const).map((mood, i) => ({
        mood,
        // In the end she only wants to know whether anybody has listened.
        armsDo: ['hips', i < 7 ? { to: [152, 250] } : 'phone'] as const,
      })),
    },
  ),
  nv: rival(
    '米娅',
    { ...WIFE, pose: 'hold', look: -1 },
    {
      whole: [
        { mood: 'happy', holds: [bowl, undefined] },
        { mood: 'happy', wears: [['shawl', '#C8605A']], holds: [bowl, undefined] },
        { mood: 'laugh', wears: [['shawl', '#C8605A']], shoes: '#C8605A', holds: [bowl, undefined] },
        { mood: 'love', wears: [['shawl', '#C8605A']], shoes: '#C8605A', holds: [prop('tangerine', 64), undefined] },
      ],
    },
  ),
  ...Object.fromEntries(PLAIN.map((thing, i) => [`plain${i + 1}`, onFeet(thing)])),
  ...Object.fromEntries(PLAIN.map((_, i) => [`parcel${i + 1}`, onFeet(parcel(i))])),
  /** A long table from its side, the cloth down to the grass. */
  table: stack(
    fill('M0,716H1000V800H0z', '#E9D2A8'),
    fill('M0,716H1000V736H0z', '#CDB284'),
    cel('M120,628H880V730H120z', '#FFF6E6', {
      inside: fill(Array.from({ length: 10 }, (_, i) => path`M${120 + i * 80},628h40v104h-40z`).join(''), '#FFD9D0'),
    }),
    cel(roundRect(104, 612, 792, 24, 8), '#B8763A'),
  ),
  hen: onFeet(prop('rooster', 92)),
  apricot: prop('tangerine', 70),

  /** Cheek to cheek, they have packed up the translator. */
  shared: ownScreen(
    fill('M0,0H1000V1750H0z', '#BFE5F2'),
    fill('M0,900Q400,820 1000,900V1750H0z', '#A6D98A'),
    tree(560),
  ),
  mother: guest('婆婆', {
    ...MOTHER,
    look: 1,
    tilt: 9,
    mood: 'laugh',
    armsDo: [{ to: [-40, 150] }, { to: [150, 196] }],
  }),
  wife: guest('米娅', {
    ...WIFE,
    wears: [['shawl', '#C8605A']],
    look: -1,
    tilt: -9,
    mood: 'laugh',
    armsDo: [{ to: [-150, 212] }, { to: [40, 150] }],
  }),
  son: guest('秦译', { ...SON, mood: 'shock', pose: 'cheeks', shadow: false }),
  paper: cel('M-211,-190L-160,-236L-100,-204L-32,-240L36,-206L106,-238L211,-190V-130H-211z', '#FFE3EC'),
  box: cel('M-211,-150L-152,-176L-92,-146L-28,-176L41,-146L106,-176L211,-150L198,0H-198z', '#FF6F9F', {
    inside: stack(fill('M-32,-190H36V4H-32z', '#FFE27A'), line('M-190,-12H190', '#E0527F', 9)),
  }),
  bow: stack(
    cel('M0,0Q-60,-54 -84,-16Q-90,30 0,8z', '#FFE27A'),
    cel('M0,0Q60,-54 84,-16Q90,30 0,8z', '#FFE27A'),
    cel(ellipse(0, 2, 18), '#FFC93D'),
  ),
  banner: card.plain(
    card.ground('dots', '#8CCB74'),
    [head({ ...SON, mood: 'scared' }), 151, 84, { scale: 0.7 }],
    [buns(1, 110), 56, 146],
    [gift({ width: 104, colour: '#FF8FB4' }), 246, 142],
  ),
});
