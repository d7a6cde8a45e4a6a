/** A stairway into the clouds on heaven's sports day: who carries more stands higher, and the top step lies in a round shadow. */
import {
  at,
  bust,
  C,
  card,
  cel,
  crock,
  type Drawing,
  ellipse,
  fill,
  fit,
  framed,
  gradient,
  guest,
  INK,
  ladle,
  line,
  onFeet,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  pillow,
  polygon,
  prop,
  rod,
  roundRect,
  slipper,
  stack,
  standIn,
  steaming,
  stoneLion,
  tiledRoof,
  words,
} from '../../../../kit/index.ts';

/** Red columns, white terrace, two roofs. */
const hall = stack(
  cel(roundRect(-84, -16, 168, 20, 3), '#F4F0FA', { line: 4 }),
  cel('M-62,-70H62V-16H-62z', '#F2B75A', { line: 4 }),
  [-56, -20, 20, 56].map((x) => cel(roundRect(x - 7, -72, 14, 56, 3), '#C8364A', { line: 3.5 })),
  at(tiledRoof(170, 34), 0, -66),
  cel('M-34,-122H34V-96H-34z', '#C8364A', { line: 4 }),
  at(tiledRoof(112, 34), 0, -116),
);
/**
 * The legs begin at y 6, the lower edge of the board, so the bench hangs together without any
 * overlap to hide.
 */
const seat = stack(cel(roundRect(-44, -12, 88, 18, 6), '#C98A54'), line('M-30,6L-36,34M30,6L36,34', '#7A4632', 9));
/**
 * Indexed by step from the top, 0 for the pot and 9 for the feather. TRACES, STONE and STEPS count
 * the same way, and texts.ts names the loads in this order, so an entry moved here has to move in
 * all of them.
 */
const THINGS: readonly Drawing[] = [
  prop('pot-of-food', 90),
  prop('mountain', 90),
  hall,
  prop('elephant', 90),
  stoneLion(),
  crock(90, '#6E7FA8'),
  seat,
  prop('watermelon', 90),
  pillow(90),
  prop('feather', 90),
];
/** Some have a second thing on top, which belongs on another step: what counts is what they hold up. */
const EXTRAS: Readonly<Record<number, Drawing>> = {
  22: at(hall, 4, -22, { scale: 0.42 }),
  18: at(stoneLion(), 0, 0, { scale: 0.4 }),
  15: prop('watermelon', 50, { x: 10, y: -52 }),
  5: at(pillow(150), 0, -252),
  1: prop('watermelon', 56, { x: 4, y: -66 }),
  3: at(pillow(80), 0, -24),
  11: prop('feather', 60, { x: 10, y: -26 }),
};
/**
 * The same grouping as the places in index.ts, counted from 0 instead of 1: the gods at index 1
 * belong on place 2. It decides which load a god is drawn with, so a god moved in one list but not
 * in the other would carry the wrong clue.
 */
const STEPS: readonly (readonly number[])[] = [
  [16],
  [6, 22],
  [23, 18, 10],
  [4, 2, 15],
  [26, 5, 7],
  [1, 9, 24],
  [20, 3],
  [17, 21, 8],
  [14, 11, 12],
  [13, 25, 19],
];
/**
 * lookOf steps through this list by threes modulo 10. Three and ten share no factor, so ten ids in
 * a row get ten different costumes. The 10 is written into lookOf, so the list has to keep its
 * length.
 */
const COSTUMES = [
  'immortal',
  'fairy',
  'general',
  'scholar',
  'lady',
  'swordsman',
  'monk',
  'warrior',
  'opera',
  'courtier',
] as const;
/**
 * Taken by sevens modulo 10, which again gives ten ids in a row ten different moods, in another
 * order than the costumes.
 */
const FACES = ['angry', 'calm', 'doubt', 'laugh', 'sick', 'smug', 'shock', 'happy', 'wink', 'dizzy'] as const;
/**
 * Ids that are ten apart share hair, costume and mood, as 4 and 14 do; there the skin still
 * differs, tan for 4 and light for 14.
 */
const HAIRS = ['topknot', 'bun', 'long', 'short', 'wavy'] as const;
/** Gods stand on a little cloud of their own. */
const puff = fill(
  [ellipse(-52, 0, 34, 24), ellipse(-8, -8, 42, 30), ellipse(44, 0, 38, 25), ellipse(0, 12, 84, 18)].join(''),
  '#FFFFFF',
);
/**
 * The ellipses of the puff overlap and have no outline of their own, so this single path draws the
 * edge round all of them. The empty cloud uses the same pair, which makes it look like the one a
 * god brings along.
 */
const rim = 'M-88,12Q-88,-20 -56,-22Q-40,-42 -8,-38Q20,-44 44,-24Q84,-26 84,12Q60,30 0,30T-88,12z';
/**
 * Everything follows from the id, so a god who returns in the closing scene is recognisable
 * although only the number is passed. Id 6 gives costume 18 % 10 = 8, opera, a woman with a bun,
 * and mood 42 % 10 = 2, doubt. The beard is tested before the moustache, so 17, which meets both
 * conditions, gets the beard.
 */
const lookOf = (id: number): PersonOptions => ({
  as: COSTUMES[(id * 3) % 10],
  sex: id % 3 ? 'm' : 'f',
  hair: HAIRS[id % 5],
  skin: id % 4 ? 'light' : 'tan',
  wears: id % 5 === 2 ? ['beard'] : id % 7 === 3 ? ['moustache'] : undefined,
  mood: FACES[(id * 7) % 10],
});
/**
 * Stands in for lookOf at id 16, and the large figure of the closing scene is built from it too,
 * so that sex, hair and age agree in both.
 */
const LADY: PersonOptions = { as: 'cook', sex: 'f', hair: 'bun', age: 'old', mood: 'happy' };
/**
 * The load and its extra are stacked before they are fitted into 320 by 240, so they shrink
 * together and the extra keeps its place on top. Both rest at y -122, above the raised arms. The
 * cloud goes last to cover the lower edge of the figure. Most gods have no extra and get an empty
 * drawing: 22 has a small palace on his mountain, 6 has the mountain alone.
 */
const god = (id: number, step: number) =>
  standIn(
    stack(
      at(bust({ ...(id === 16 ? LADY : lookOf(id)), pose: 'up', shadow: false }, 70), 0, 0, { scale: 0.6 }),
      at(onFeet(fit(stack(THINGS[step] ?? stack(), EXTRAS[id] ?? stack()), 320, 240)), 0, -122),
      at(stack(cel(rim, '#FFFFFF', { line: 6 }), puff), 0, 8, { scale: 0.66 }),
    ),
  );

/** What each load has left on its step, from the top; the soup has not spilt a drop. */
const peanut = (x: number, y: number, turn: number) =>
  at(
    cel('M-18,0Q-18,-10 -8,-9Q0,-5 8,-9Q18,-10 18,0Q18,10 8,9Q0,5 -8,9Q-18,10 -18,0z', '#E0B06A', { line: 3.5 }),
    x,
    y,
    { turn },
  );
/**
 * One clue per step in the order of THINGS, from the ladle of the soup to the chicken of the
 * feather. Each is drawn upward from y 0, because stairs lays that line on the tread, at the left
 * where the gods leave room.
 */
const TRACES: readonly Drawing[] = [
  at(ladle(), -6, -14, { turn: 78, scale: 0.6 }),
  stack(
    cel('M-56,0Q-50,-34 -20,-32Q-4,-52 20,-34Q50,-34 56,0z', '#FFFFFF'),
    prop('evergreen-tree', 50, { x: 22, y: -46 }),
  ),
  stack(
    [-30, 6].map((x, i) =>
      at(cel('M-24,10Q-24,-16 0,-16T24,10H12Q12,-4 0,-4T-12,10z', '#5E8F86'), x, -12 - i * 3, { turn: i * 26 - 12 }),
    ),
    prop('red-paper-lantern', 42, { x: 44, y: -18, turn: 70 }),
  ),
  stack(
    fill([ellipse(-16, -8, 42, 12), ...[-48, -30, -10].map((x) => ellipse(x, -22, 8, 6))].join(''), '#5A4A7A', {
      opacity: 0.4,
    }),
    peanut(24, -12, -20),
    peanut(50, -10, 30),
    peanut(38, -30, 6),
  ),
  stack(
    cel(ellipse(-12, -26, 26), '#C3BEB2', {
      inside: line('M-40,-26H16M-12,-54V2M-34,-46Q-12,-26 10,-46', '#8E887C', 4),
    }),
    cel('M24,0l6,-18 18,4 6,14z', '#C3BEB2', { line: 4 }),
  ),
  stack(
    cel(ellipse(-6, -6, 52, 12), '#8FD8F2', { line: 0 }),
    line(ellipse(-6, -6, 34, 7), '#E6FAFF', 5),
    prop('tropical-fish', 46, { x: 24, y: -26, turn: -24 }),
  ),
  stack(at(line('M0,0L10,-46', '#7A4632', 12), -30, -4, { turn: 70 }), prop('newspaper', 54, { x: 28, y: -22 })),
  stack(
    cel('M-54,-26Q-30,10 20,-8L14,-20Q-20,-10 -38,-34z', '#5DB65A', { line: 4 }),
    [22, 36, 50, 30, 46].map((x, i) => fill(ellipse(x, -10 - (i % 3) * 10, 4, 6), INK)),
  ),
  stack(at(slipper(), -14, -18, { scale: 0.56 }), at(words('Zz', 34, { colour: '#FFFFFF', line: 5 }), 40, -44)),
  prop('chicken', 76, { y: -34 }),
];
/** Gold, silver, bronze, and the marble of those who took part. */
const STONE = [
  '#FFCF45',
  '#CBD3E4',
  '#E3A06A',
  '#D9D2F0',
  '#CFCBEF',
  '#C5C6EE',
  '#BCC2EE',
  '#B3BFEE',
  '#AABCEE',
  '#A2B9EE',
];
/** Where feet stand on step i, from the board's middle. */
const tread = (i: number) => (i - 4.5) * 136 + 64;
/**
 * Painted from far to near: sky, clouds, steps, the round shadow on the highest tread, then the
 * traces, which would vanish behind the steps if they came earlier. Treads lie 136 apart, from
 * -548 at the top to 676 at the bottom; the lowest riser runs on to 798, and the frame of the wall
 * cuts it at 720.
 */
const stairs = stack(
  fill('M-500,-720H500V720H-500z', gradient(['#6DB7EE', '#D5F0FF'])),
  [
    [-380, -640],
    [360, -520],
    [-420, -300],
    [430, -160],
    [-430, 60],
  ].map(([x = 0, y = 0], i) =>
    at(fill([ellipse(0, 0, 90, 22), ellipse(24, -18, 44, 24)].join(''), '#FFFFFF', { opacity: 0.8 }), x, y, {
      flip: i % 2 > 0,
    }),
  ),
  Array.from({ length: 10 }, (_, k) => {
    // Counts from the bottom, and the reverse after it turns the list round, so the steps are
    // painted from the top down. That order matters: the number of a step stands 56 above its
    // tread, in front of the riser of the step above, which would cover it if painted later.
    const i = 9 - k;
    // next equals the w of the following step, 328 after 322, so every riser widens to meet the
    // step below it and the stairs spread towards the viewer. The riser ends at y + 122, and the
    // tread below begins at y + 120 and hides the seam.
    const [y, w, next] = [tread(i), 322 + i * 6, 328 + i * 6];
    return { i, y, w, next };
  })
    .reverse()
    .map(({ i, y, w, next }) =>
      stack(
        // The tread, seen from the foot of the stairs, and the riser below it.
        cel(polygon([-w + 12, y - 16], [w - 12, y - 16], [w + 4, y + 6], [-w - 4, y + 6]), '#FFFDF6', { line: 4 }),
        cel(polygon([-w - 4, y + 6], [w + 4, y + 6], [next, y + 122], [-next, y + 122]), STONE[i] ?? C.pink, {
          line: 4,
        }),
        // Beside those who stand on it.
        at(words(String(i + 1), 62, { colour: '#FFFFFF', line: 6 }), -w + 42, y - 56),
      ),
    ),
  // A shadow that is too round for a cloud.
  fill(ellipse(56, tread(0) - 6, 210, 16), '#4B3F7A', { opacity: 0.42 }),
  TRACES.map((trace, i) => at(trace, -216, tread(i) - 2, { scale: 1.14 })),
);

/** An empty cloud, which waits for its god. */
const waiting = at(stack(cel(rim, '#FFFFFF', { line: 8 }), puff), 0, 50, { scale: 0.56 });

/** Dinner for all of heaven. */
const pot = stack(
  [-1, 1].map((d) => rod(path`M${d * 262},-150q${d * 62},30 0,74`, '#8C86AE', 20, { line: 7 })),
  cel('M-276,-190H276Q280,-20 150,0H-150Q-280,-20 -276,-190z', '#5A5478', {
    inside: line('M-240,-150Q-236,-60 -170,-30', '#8C86AE', 12),
  }),
  cel(ellipse(0, -190, 290, 50), '#7C769E'),
  cel(ellipse(0, -194, 256, 38), '#F2B04A', { line: 5 }),
  [-180, -110, -30, 60, 130, 196].map((x, i) =>
    prop(['carrot', 'dumpling', 'leafy-green', 'fried-shrimp', 'dumpling', 'mushroom'][i] ?? '', 74, {
      x,
      y: -206 - (i % 2) * 12,
      turn: i * 30,
    }),
  ),
);
/**
 * The words are the ones the judge announces in texts.ts when the level is won, so the two have to
 * change together. The disc comes after the ribbon and covers its ends.
 */
const medal = stack(
  cel('M-34,-96L-6,-20L18,-26L-6,-104zM34,-96L6,-20L-18,-26L6,-104z', C.blue),
  cel(ellipse(0, 30, 66), '#FFD24A', { inside: line(ellipse(0, 30, 54), '#F2A93B', 5) }),
  at(words('端稳了', 38, { colour: '#A8483C' }), 0, 30),
);
/** As weightlifters stand, but that she smiles. */
const holds: PersonOptions = { ...LADY, as: undefined, outfit: 'chef', pose: 'squat', armsDo: ['up', 'up'], look: 1 };
/** It is full to the brim: how far the soup runs down, along the rim. */
const DRIPS = [40, 96, 30, 64, 18, 24, 14, 30, 20, 76, 34, 110, 46];
/**
 * Height of the pot's front rim at x, the lower half of an ellipse 286 wide to each side and 46
 * deep: -144 in the middle, -190 at both ends. The max keeps the root from turning into NaN for an
 * x beyond 286.
 */
const lip = (x: number) => -190 + 46 * Math.sqrt(Math.max(0, 1 - (x / 286) ** 2));
/**
 * Thirteen drips of 44 make 572, exactly the width from -286 to 286, so another number of drips
 * would miss the far end. Each leaves the rim 6 below its edge and hangs down by its own length:
 * the second starts at x -242, where the rim is at about -165, and reaches about -69. The closing
 * curve passes through -144 in the middle, which keeps the upper edge of the soup on the rim.
 */
const spill = stack(
  fill(
    path`M-286,-192${DRIPS.map((long, i) => {
      const x = i * 44 - 286;
      const [from, to] = [lip(x), lip(x + 44)];
      return path`L${x},${from + 6}Q${x + 4},${from + long} ${x + 22},${from + long}T${x + 44},${to + 6}`;
    }).join('')}V-192Q0,-96 -286,-192z`,
    '#F2B04A',
  ),
  line(path`M-270,-160v24M-226,-146v40M218,-146v50M258,-158v20`, '#FFD98A', 6),
);
/** Three feet have such pots in heaven, and she has hold of two. */
const legs = [-87, 87].map((x) =>
  cel(path`M${x - 25},-20H${x + 25}L${x + 15},84Q${x},96 ${x - 15},84z`, '#5A5478', {
    inside: line(path`M${x - 12},0V70`, '#8C86AE', 7),
  }),
);
/**
 * Keyed by step index as in STEPS, so every loser gets the load of his own step: 6 the mountain,
 * 23 the palace, 4 the elephant. They are larger than in THINGS because the losers stand closer.
 */
const LOADS: Readonly<Record<number, Drawing>> = {
  1: prop('mountain', 176),
  2: at(hall, 0, 42),
  3: prop('elephant', 160),
};
/** They forget what they hold. */
const loser = (id: number, thing: number, x: number, y: number, turn: number, look: number) =>
  stack(
    at(person({ ...lookOf(id), mood: 'shock', pose: 'up', look, shadow: false }), x, y, { scale: 0.66 }),
    at(LOADS[thing] ?? stack(), x + turn, y - 320 + Math.abs(turn) * 0.5, { turn }),
  );
/**
 * The three blocks reuse the gold, silver and bronze of the stairs. The upper edge sags from 1084
 * at its ends to 1128 in the middle, just where scene.ts puts the lady's feet at 1130. The pot is
 * painted into this backdrop at x 500, so moving her or the pot alone would pull her hands off its
 * legs. The legs go behind the pot, and the spilt soup goes in front of it.
 */
const summit = ownScreen(
  gradient(['#5FA9E6', '#D5F0FF']),
  fill(
    [ellipse(170, 620, 90, 22), ellipse(200, 600, 46, 26), ellipse(860, 820, 80, 20), ellipse(830, 804, 40, 24)].join(
      '',
    ),
    '#FFFFFF',
    { opacity: 0.85 },
  ),
  // The highest step gives way.
  cel('M300,1084L500,1128L700,1084L716,1112L500,1158L284,1112z', '#FFFDF6', { line: 5 }),
  cel('M284,1112L500,1158L716,1112L704,1200H296z', STONE[0] ?? C.pink, { line: 5 }),
  line('M500,1130l-16,20 22,14 -18,34M452,1150l-22,18 10,18M556,1146l24,20 -8,20', INK, 6),
  cel('M190,1196H810L836,1226H164z', '#FFFDF6', { line: 5 }),
  cel('M164,1226H836L850,1320H150z', STONE[1] ?? C.pink, { line: 5 }),
  cel('M60,1316H940L960,1346H40z', '#FFFDF6', { line: 5 }),
  fill('M40,1346H960V1750H40z', STONE[2] ?? C.pink),
  at(stack(legs, steaming(pot), spill), 500, 822),
);

/**
 * The losers carry screen coordinates of their own, which is why the scene sets gods at 0,0; any
 * other spot shifts all three. Each god's picture is keyed by the bare id, the number that places
 * and texts use as well.
 */
export default pictures('f22952', {
  wall: framed(stairs, -500, -720, 1000, 1440),
  ...Object.fromEntries(STEPS.flatMap((ids, i) => ids.map((id) => [id, god(id, i)]))),
  waiting: framed(waiting, -63, -71, 126, 142),
  judge: guest('裁判', {
    as: 'scholar',
    wears: ['moustache'],
    mood: 'doubt',
    look: -1,
    holds: [prop('1st-place-medal', 90), undefined],
    armsDo: ['give', 'hips'],
  }),
  ant: stack(prop('ant', 40), prop('rock', 34, { y: -28, turn: 160 })),
  summit,
  lady: guest('食堂大婶二', holds),
  gods: stack(loser(6, 1, 214, 1206, 12, 1), loser(4, 3, 778, 1206, -14, -1), loser(23, 2, 356, 1446, -6, 1)),
  umpire: guest('裁判二', {
    as: 'scholar',
    wears: ['moustache'],
    mood: 'shock',
    look: -1,
    shows: at(medal, 0, -40, { scale: 1.1 }),
  }),
  banner: card.plain(
    card.ground('plain', '#8FC9F0'),
    [fill([ellipse(40, 150, 80, 22), ellipse(268, 120, 70, 20), ellipse(60, 134, 40, 24)].join(''), '#FFFFFF'), 0, 0],
    [
      person({ as: 'general', wears: ['opera', 'operaRed'], mood: 'angry', look: 1, pose: 'up', shadow: false }),
      140,
      322,
      { scale: 0.58 },
    ],
    [prop('mountain', 136), 140, 56],
    [prop('2nd-place-medal', 78), 224, 150, { turn: 8 }],
  ),
});
