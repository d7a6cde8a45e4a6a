/** A moon so small that its three neighbours all stand at different angles, and the Earth is up. */
import {
  asleep,
  at,
  bed,
  cel,
  creature,
  ellipse,
  fill,
  gradient,
  head,
  INK,
  line,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  pillow,
  poster,
  prop,
  put,
  rival,
  rod,
  roundRect,
  shine,
  specks,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Bare of mood and look, so that each picture can add its own: the duel figure, the sleeper, the
 * head and the banner.
 */
const SHE: PersonOptions = {
  sex: 'f',
  hair: 'long',
  outfit: 'robe',
  colour: '#F7C6DE',
  wears: ['flower'],
};
/**
 * A later wears replaces this list and does not add to it. That is why the last picture of him
 * names the beard again beside the earmuffs.
 */
const HE: PersonOptions = { strong: true, hair: 'topknot', outfit: 'vest', colour: '#8A6A4A', wears: ['beard'] };
/**
 * Has no wears of its own, so the earmuffs at the end can be given alone.
 */
const RABBIT: PersonOptions = { animal: 'rabbit', age: 'child', outfit: 'vest', colour: '#FF9F5A' };

/**
 * Only the height varies: 780 for the scene behind the duel, 1300 for the closing screen.
 */
const stars = (height: number) => specks(90, 1000, height, { size: 2 });
/** Origin in its middle. */
const moon = (radius: number) =>
  stack(
    shine(radius * 1.55, '#FFF0B0', 0.45),
    cel(ellipse(0, 0, radius), '#F7E7A4', {
      inside: fill(
        [
          [-0.45, -0.2, 0.2],
          [0.3, -0.42, 0.13],
          [0.42, 0.28, 0.24],
          [-0.2, 0.44, 0.16],
          [0.02, 0.02, 0.1],
        ]
          .map(([x = 0, y = 0, r = 0]) => ellipse(x * radius, y * radius, r * radius, r * radius * 0.8))
          .join(''),
        '#DFCB80',
      ),
    }),
  );
/** It has been felled for nine hundred years, and looks like it; a gale blows its crown so far to the left. Origin at its foot. */
const tree = (blown = 0) => {
  // Shears the tree: the foot at y 0 stays, and the shift grows with the height. With blown at 56,
  // a point at y -150 moves 56 to the left, so x 30 becomes -26; at y -214 it is about 80. With 0
  // nothing moves.
  const over = (x: number, y: number) => x + blown * (y / 150);
  return stack(
    cel(
      path`M-40,14C-22,-50 ${over(-26, -60)},-90 ${over(-30, -150)},-150H${over(30, -150)}C${over(26, -60)},-90 22,-50 40,14z`,
      '#9A6A44',
    ),
    [
      [-78, -176, 62],
      [78, -176, 62],
      [0, -214, 84],
      [0, -160, 60],
    ].map(([x = 0, y = 0, r = 0]) => cel(ellipse(over(x, y), y, r * 1.1, r * 0.8), '#4FA872')),
    fill(
      Array.from({ length: 26 }, (_, i) => {
        // A scatter without chance, the same at each drawing. y runs from -246 to -147 and x from
        // -120 to 119 before the shear; i = 3 gives y -223 and x 63. y is worked out first because
        // over needs it.
        const y = -246 + ((i * 41) % 100);
        return ellipse(over(-120 + ((i * 61) % 240), y), y, 6);
      }).join(''),
      '#FFC94D',
    ),
    at(prop('adhesive-bandage', 74), over(-2, -60), -92, { turn: 20 }),
    at(prop('adhesive-bandage', 78), 0, -50, { turn: -50 }),
    at(prop('adhesive-bandage', 70), -2, -8, { turn: 10 }),
  );
};
/**
 * The glow is painted first and reaches 184 for a size of 230. muffled sets its earmuffs by hand
 * at 112 to each side, so they do not follow if the size there changes.
 */
const earth = (size: number) => stack(shine(size * 0.8, '#7CC7FF', 0.6), prop('globe-showing-asia-australia', size));
/**
 * One drawing for all his poses; which hand has it depends on its place in holds.
 */
const axe = prop('axe', 150);

/** The night is one sheet of fourteen squares: two weeks, of which three days are over. */
const night = stack(
  cel(roundRect(-112, -66, 224, 132, 10), '#FFFDF4'),
  cel(path`M-112,-56Q-112,-66 -102,-66H102Q112,-66 112,-56V-22H-112z`, '#4A4590'),
  at(words('今夜', 32, { colour: '#FFFFFF' }), 0, -43),
  Array.from({ length: 14 }, (_, i) => {
    // Seven to a row, 30 apart and centred on 0, the second row 38 lower. For i = 9 that is x -30
    // and y 40, and the square reads 10.
    const [x, y] = [(i % 7) * 30 - 90, Math.floor(i / 7) * 38 + 2];
    return stack(
      cel(roundRect(x - 13, y - 15, 26, 32, 4), i < 3 ? '#FFC94D' : '#CFC9EE', { line: 3 }),
      at(words(String(i + 1), 19), x, y + 1),
    );
  }),
);
/** Washing that does not stir, and blossoms that fall straight down. */
const washing = stack(
  line('M-96,-54H96', INK, 5),
  at(prop('t-shirt', 76), -50, -18),
  at(prop('socks', 62), 46, -20),
  fill([-76, -22, 30, 74].map((x, i) => ellipse(x, 38 + (i % 2) * 20, 7)).join(''), '#FFC94D'),
);
/**
 * The twigs begin at x -30, which at the place of this clue lies inside the trunk, so they seem to
 * grow out of it. The leaves come last and cover the twigs' ends.
 */
const grown = stack(
  line('M-30,-26L16,-12M-30,12L16,24', '#5C3A24', 12),
  cel('M14,-30q34,-10 48,-40q12,38 -44,52z', '#6FD08A', { line: 4 }),
  cel('M14,10q40,-4 60,-30q6,42 -58,46z', '#6FD08A', { line: 4 }),
);
/** A hundredweight on a string, as light as a balloon. */
const hovering = stack(
  line('M0,30Q-14,60 4,92', INK, 5),
  cel('M-34,-34H34L48,34H-48z', '#6F7391'),
  cel(ellipse(0, -44, 15, 12), '#6F7391'),
  at(words('百斤', 28, { colour: '#FFFFFF' }), 0, 4),
);
/**
 * The board is painted after the post and hides its top 18 units. The origin lies in the board,
 * and the foot is 90 below it.
 */
const sign = stack(
  cel(path`M-8,0H8V90H-8z`, '#9A6A44'),
  cel('M-74,-34H58L80,-8L58,18H-74z', '#E9B878'),
  at(words('一圈300步', 24), -4, -8),
);

/**
 * Has the same gradient as the duel's background, so the sky stays the same when index.ts cuts to
 * it.
 */
const space = ownScreen(gradient(['#1B1E4A', '#4A4590']), stars(1300));
/**
 * A kind with its colour, to be put into wears as one entry. The Earth's pair is drawn by hand in
 * muffled and repeats the colour, so change both together.
 */
const MUFFS = ['earmuffs', '#FF5F8F'] as const;
/** She is heard as far as there: it wears earmuffs. */
const muffled = stack(
  earth(230),
  rod('M-112,0C-124,-172 124,-172 112,0', '#FF86AE', 18),
  [-1, 1].map((side) => cel(ellipse(side * 112, 8, 34, 52), '#FF5F8F')),
);
/** Each breath is louder than the one before. */
const snore = stack(
  [
    ['呼', 0, 0, 60, -14],
    ['噜', 70, -108, 100, 8],
    ['噜', 4, -238, 160, -6],
  ].map(([text, x, y, size, turn]) =>
    at(words(String(text), Number(size), { colour: '#FFC94D', line: 7 }), Number(x), Number(y), {
      turn: Number(turn),
    }),
  ),
);
/**
 * The legs at 172 stay just inside the bed's half width of 185. The open mouth is stacked on the
 * sleeping face before both are scaled by 1.3, and so keeps its place.
 */
const snorer = stack(
  // The ground falls away from it at both ends.
  rod('M-172,-30V56M172,-30V56', '#C98A4E', 17),
  bed({
    width: 370,
    colour: '#9B78F0',
    sleeper: at(stack(asleep(SHE), cel(ellipse(17, -8, 9, 11), '#B8324E', { line: 4 })), 0, 0, { scale: 1.3 }),
  }),
);

/**
 * more is spread last and wins, but it replaces whole lists: with armsDo ['shrug', 'up'] both arms
 * are set anew, while the axe stays.
 */
const swings = (mood: PersonOptions['mood'], more: PersonOptions = {}): PersonOptions => ({
  mood,
  armsDo: ['hips', 'up'],
  holds: [undefined, axe],
  ...more,
});

/**
 * The moon in the background has its middle at (500, 638) and a radius of 170; onMoon in index.ts
 * uses the same middle and 168, so the bed lies on its rim. Move or resize one and the other has
 * to follow, as do the places in CLUES. Clues exist for 1 to 4 and 6 only, matching the steps for
 * which index.ts names one. The tree's foot at y 478 is sunk 10 below the top of the moon.
 */
export default pictures('f24221', {
  bg: ownScene(
    gradient(['#1B1E4A', '#4A4590']),
    stars(780),
    put(moon(170), 500, 638),
    put(tree(), 500, 478, { scale: 1.6 }),
  ),
  nan: rival(
    '吴刚',
    { ...HE, look: 1 },
    {
      whole: [
        swings('calm'),
        swings('happy', { armsDo: ['shrug', 'up'] }),
        { mood: 'doubt', pose: 'think', holds: [axe, undefined] },
        { mood: 'shy', pose: 'hold', holds: [undefined, axe] },
      ],
    },
  ),
  nv: rival(
    '嫦娥',
    { ...SHE, pose: 'hug', hugs: pillow(130), look: -1, shoes: '#FF86AE' },
    { head: ['angry', 'doubt', 'sad', 'happy', 'shy'] },
  ),
  panguan: rival('玉兔', RABBIT, {
    whole: [
      { mood: 'calm', pose: 'hold', holds: [prop('scroll', 90), prop('paintbrush', 80)] },
      { mood: 'scared', pose: 'ears' },
    ],
  }),
  earth: at(muffled, 0, 0, { scale: 0.5 }),
  clue1: night,
  clue2: washing,
  clue3: grown,
  clue4: hovering,
  clue6: sign,
  bed: at(bed({ width: 250, colour: '#9B78F0' }), 0, 0),
  pillow: pillow(120),
  space,
  moon: moon(270),
  tree: tree(56),
  muffled,
  snore,
  she: creature('嫦娥', snorer),
  he: rival('吴刚', {
    ...HE,
    wears: ['beard', MUFFS],
    mood: 'happy',
    look: 1,
    armsDo: ['hips', 'up'],
    holds: [undefined, axe],
  }),
  hears: rival('玉兔', { ...RABBIT, wears: [MUFFS], mood: 'doubt', pose: 'crossed' }),
  head1: head(HE),
  head2: head(SHE),
  banner: poster(
    '#2E2F6E',
    'night',
    [moon(120), 151, 200],
    [tree(), 151, 92, { scale: 0.4 }],
    [person({ ...HE, ...swings('happy') }), 98, 112, { scale: 0.3, turn: -34 }],
    [person({ ...SHE, mood: 'angry', pose: 'hug', hugs: pillow(130) }), 204, 112, { scale: 0.3, turn: 34 }],
  ),
});
