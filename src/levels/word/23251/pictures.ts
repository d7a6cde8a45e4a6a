/** A barbecue as wide as a stage: skewers for footlights, smoke for a curtain, and a debtor who is easily carried away. */
import {
  at,
  C,
  cel,
  ellipse,
  fill,
  glow,
  gradient,
  guest,
  head,
  INK,
  LOOKS,
  line,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  plaque,
  poster,
  prop,
  put,
  repaired,
  rival,
  rod,
  roundRect,
  skyline,
  specks,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Shared by the man of the duel, the singer of the last screen and head2. The last two set `wears`
 * again after the spread, which replaces the whole list instead of adding to it: the hat falls
 * away, and the goatee has to be named once more.
 */
const SINGER: PersonOptions = {
  hair: 'long',
  hairColour: 'brown',
  outfit: 'vest',
  colour: '#6B4A7A',
  wears: ['goatee', 'hat'],
};
/**
 * Her look in the duel and on the last screen alike; both spread it first and then add gaze and
 * arms of their own.
 */
const GIRL: PersonOptions = { sex: 'f', hair: 'bob', outfit: 'coat', colour: '#E8605A' };
/**
 * The cloth of his jacket. Boy, floater, head1 and the round belly all take it from here, so the
 * belly keeps matching the jacket when the colour changes. The banner takes its head straight from
 * LOOKS and does not follow.
 */
const GOLD = '#F5BE3C';
/**
 * Only head1 uses this copy; the full figures name him by his key and pass the colour themselves.
 */
const DEBTOR: PersonOptions = { ...LOOKS.jiaHao, colour: GOLD };
/**
 * One panel for one hand, mirrored by `side`, which has to be 1 or -1: with 1 the cloth runs out
 * to x -96, with -1 to x 96. The words only change place and tilt with it, to x -54 or 54, and are
 * not flipped, so they can be read on both.
 */
const gold = (side: number) =>
  cel(path`M0,-6L${side * -96},-2L${side * -84},118Q${side * -30},90 0,-6z`, '#FFE27A', {
    inside: at(words('巧克力', 24, { colour: '#8A4F2A' }), side * -54, 48, { turn: side * -8 }),
  });

/** His jacket, with so much praise in it. */
const ball = (size: number) => {
  // Width grows faster than height: size 1 gives radii of 67 and 67, a circle, size 5 gives 127
  // and 103, and size 6, for the last screen, 142 and 112. Shirt, tie, seam and pocket are placed
  // by these radii and move outwards with the belly, while coins and pocket keep their own size.
  // The coins come before the pocket in the stack so that it covers their lower part.
  const [rx, ry] = [52 + size * 15, 58 + size * 9];
  return stack(
    cel(ellipse(0, 0, rx, ry), GOLD, {
      inside: stack(
        cel(path`M-24,${-ry - 4}L0,${-ry * 0.3}L24,${-ry - 4}z`, '#FFFFFF', { line: 4 }),
        cel(path`M-7,${-ry}H7L11,${-ry * 0.5}L0,${-ry * 0.32}L-11,${-ry * 0.5}z`, '#E0453A', { line: 3 }),
        line(path`M0,${-ry * 0.28}Q10,${ry * 0.4} 0,${ry}`, '#C9902A', 5),
        fill(ellipse(-13, ry * 0.1, 6) + ellipse(-13, ry * 0.5, 6), '#C9902A'),
        line(path`M${-rx * 0.72},${-ry * 0.2}Q${-rx * 0.66},${-ry * 0.6} ${-rx * 0.36},${-ry * 0.76}`, '#FFF0B0', 8),
      ),
    }),
    // What he owes has been in his pocket all the time.
    [0, 1, 2].map((i) => prop('coin', 42, { x: rx * 0.5 + i * 15 - 15, y: ry * 0.12 - (i % 2) * 12 })),
    cel(roundRect(rx * 0.5 - 32, ry * 0.2, 64, 36, 6), '#B5662A', { line: 4 }),
  );
};
/**
 * The stripes start further out than the cloth, at x -30 where the tie reaches 24 at most, so they
 * belong in `inside` and not on top. The dark blot comes after them and covers those it crosses.
 */
const tie = cel('M-13,-6H13L9,18L24,104L0,130L-24,104L-9,18z', '#E0453A', {
  inside: stack(
    line('M-26,40L26,20M-28,72L28,50M-30,104L30,80', '#FFD25A', 8),
    fill('M-24,62Q-8,48 8,60Q24,66 16,84Q10,88 9,108Q3,114 1,92Q-6,88 -10,98Q-16,100 -17,84z', '#5A2F1E'),
  ),
});
/** What he shows off is not quite what he takes it for. */
const borrowed = stack(
  prop('watch', 112, { y: -50 }),
  line('M20,-20Q40,-14 50,4', INK, 4),
  at(plaque('借', 34, { colour: C.red }), 56, 26, { turn: 8 }),
);
/**
 * The sweet is drawn over the ring, where a stone would be. Both have fixed heights, so moving one
 * means moving the other.
 */
const sweet = stack(
  prop('ring', 100, { y: -34 }),
  cel('M-30,-84L-16,-106H16L30,-84L0,-50z', '#FF7FB0', { line: 5, inside: line('M-20,-84H20', '#FFC4DA', 6) }),
  prop('honeybee', 44, { x: 48, y: -100 }),
);

/** Seen from below: the sole has a window. */
const worn = at(
  stack(
    cel('M-34,-74Q-40,-112 0,-114Q40,-112 36,-70Q30,-34 26,-6Q24,28 0,28Q-24,28 -24,-6Q-28,-36 -34,-74z', '#A8663C', {
      inside: line('M-30,-20H30M-28,-8H28', '#7A4426', 5),
    }),
    cel(ellipse(0, -72, 19, 17), '#FBCBA6', { line: 5 }),
  ),
  0,
  -24,
);

/**
 * y 0 is the upper edge of the box. The legs come first so that the box hides their tops, and the
 * skewers last so that they lie across the rim. Twenty-two coals stand 37 apart from x -388 to
 * 389, every other one 6 lower; ten skewers stand 84 apart from -378 to 378. Changing a count
 * therefore means changing its step or start as well.
 */
const grill = stack(
  [-1, 1].map((side) => rod(path`M${side * 330},70V190`, '#4A4763', 16)),
  cel('M-420,0H420L390,108H-390z', '#5A5F86', { inside: line('M-400,70H400', '#4A4F74', 8) }),
  fill('M-404,8H404L398,32H-398z', '#FF8A3C'),
  fill(Array.from({ length: 22 }, (_, i) => ellipse(i * 37 - 388, 20 + (i % 2) * 6, 15, 9)).join(''), '#E0453A'),
  cel(roundRect(-432, -10, 864, 18, 8), '#8F9CB8'),
  Array.from({ length: 10 }, (_, i) => prop('meat-skewer', 84, { x: i * 84 - 378, y: -34, turn: -45 })),
);
/**
 * Six flat ellipses joined into one path, so that the opacity applies once to the whole cloud; as
 * separate shapes they would be whiter wherever they overlap. Every row gives all three numbers,
 * so the zeros are never used.
 */
const smoke = fill(
  [
    [130, 560, 90],
    [230, 500, 70],
    [880, 560, 100],
    [800, 480, 70],
    [450, 590, 80],
    [560, 560, 60],
  ]
    .map(([x = 0, y = 0, r = 0]) => ellipse(x, y, r, r * 0.7))
    .join(''),
  '#FFFFFF',
  { opacity: 0.12 },
);
/**
 * A cord with both ends at height `y`, and eleven lamps, each with its glow beneath it. The
 * colours go round by i % 3, which is 0 to 2, so GOLD is never reached and only satisfies the
 * type.
 */
const bulbs = (y: number) =>
  stack(
    line(path`M-20,${y}Q250,${y + 90} 500,${y}T1020,${y}`, '#3D2436', 6),
    Array.from({ length: 11 }, (_, i) => {
      // From 12 to 992, just inside a picture 1000 wide.
      const x = i * 98 + 12;
      // Nothing at x 0, 500 and 1000, and 44 halfway between them; without the absolute value the
      // second half would rise instead of dip. The third lamp, at x 208, comes down by about 42.5.
      const sag = Math.abs(Math.sin((x / 500) * Math.PI)) * 44;
      return stack(
        put(glow(46, '#FFE08A'), x, y + sag + 20),
        cel(ellipse(x, y + sag + 20, 13, 16), ['#FFE08A', '#FF9E6A', '#9CE0D0'][i % 3] ?? GOLD, { line: 4 }),
      );
    }),
  );
/**
 * The front of the hat is drawn last, so whatever lies in it looks out from behind. With money
 * that is four coins, without it one small blue piece. The duel has the hat without money; the
 * singer holds the other one at the end.
 */
const hatWith = (money: boolean) =>
  stack(
    cel(ellipse(0, 0, 74, 18), '#8A5A3C'),
    fill(ellipse(0, 0, 50, 11), '#4A2F1E'),
    money
      ? [-30, -10, 12, 32].map((x, i) => prop('coin', 34, { x, y: -8 - (i % 2) * 10 }))
      : at(cel(ellipse(0, 0, 11, 7), '#5CB8E8', { line: 3 }), 6, 0),
    cel('M-50,2Q-46,60 0,62Q46,60 50,2Q0,22 -50,2z', '#A8704A'),
  );

/**
 * The scene asks for its drawings by these keys, so a renamed key has to change there too. ball1
 * to ball5 are extra layers for the boy's belly, and the floater wears the larger ball(6).
 * `string` and `coins` are drawn in coordinates of the whole last screen, 1000 by 1750, and not
 * around an origin of their own, so they only fit when placed at 0, 0.
 */
export default pictures('f23251', {
  bg: ownScene(
    gradient(['#2A2358', '#6A3F7E', '#C9605A']),
    put(specks(40, 1000, 300, { colour: '#FFF0C0' }), 0, 0),
    at(skyline(1000, '#4A3068', 5, 1.4), 0, 560),
    put(glow(360, '#FF9A4A'), 500, 640),
    fill('M0,552H1000V800H0z', '#4A3558'),
    bulbs(150),
    smoke,
  ),
  // Rounder with every thing he shows.
  boy: rival(
    'jiaHao',
    { colour: GOLD, look: 1 },
    {
      whole: [
        { pose: 'wave', mood: 'smug', holds: [undefined, borrowed] },
        { pose: 'bar', mood: 'happy', holds: [gold(-1), gold(1)] },
        { armsDo: ['hips', { to: [124, 226] }], mood: 'smug', holds: [undefined, worn] },
        { pose: 'wave', mood: 'wink', holds: [undefined, sweet] },
        { pose: 'wave', mood: 'smug', holds: [undefined, tie] },
        { pose: 'cheer', mood: 'laugh' },
      ],
    },
    Object.fromEntries([1, 2, 3, 4, 5].map((size) => [`ball${size}`, ['belly', false, ball(size)] as const])),
  ),
  man: rival(
    '卖唱的大哥',
    { ...SINGER, look: -1, pose: 'hold', holds: [prop('guitar', 160), undefined] },
    { head: ['calm', 'wink', 'laugh'] },
  ),
  girl: rival(
    '辛怡',
    { ...GIRL, look: -1, armsDo: [{ to: [-112, 240] }, { to: [-92, 200] }] },
    { head: ['shy', 'doubt', 'scared', 'happy'] },
  ),
  grill,
  hat: hatWith(false),
  rain: ownScreen(
    gradient(['#2A2358', '#4A3578', '#A8507A']),
    put(specks(70, 1000, 1100, { colour: '#FFF0C0' }), 0, 0),
    put(glow(420, '#FFC94A'), 500, 760),
    at(skyline(1000, '#3A2860', 5, 1.6), 0, 1160),
    fill('M0,1150H1000V1750H0z', '#4A3558'),
  ),
  floater: repaired(
    'jiaHao',
    {
      colour: GOLD,
      mood: 'laugh',
      shadow: false,
      armsDo: ['bar', 'bar'],
      legsDo: [{ to: [-60, 6] }, { to: [60, 6] }],
    },
    {},
    { ball: ['belly', ball(6)] },
  ),
  // She holds him by his tie.
  string: rod('M462,726Q396,800 366,1040', '#E0453A', 12),
  coins: stack(
    [
      [404, 610],
      [386, 690],
      [416, 770],
      [410, 860],
      [424, 950],
      [410, 1030],
      [470, 1010],
      [530, 1020],
      [586, 1060],
      [606, 640],
      [626, 730],
      [610, 820],
    ].map(([x = 0, y = 0], i) => prop('coin', 54, { x, y, turn: i * 37 })),
  ),
  creditor: guest('辛怡', { ...GIRL, mood: 'love', look: 1, armsDo: [{ to: [62, 250] }, { to: [112, 246] }] }),
  singer: guest('卖唱的大哥', {
    ...SINGER,
    wears: ['goatee'],
    mood: 'happy',
    look: -1,
    armsDo: [{ to: [-20, 216] }, { to: [60, 210] }],
    holds: [undefined, at(hatWith(true), -44, -18)],
  }),
  coin: prop('coin', 80),
  head1: head(DEBTOR),
  head2: head({ ...SINGER, wears: ['goatee'] }),
  banner: poster(
    '#7A3F5A',
    'rays',
    [prop('guitar', 176), 226, 84],
    [head({ ...LOOKS.jiaHao, mood: 'shock' }), 92, 104],
    [plaque('欠五十', 30, { colour: C.red }), 200, 156, { turn: -8 }],
  ),
});
