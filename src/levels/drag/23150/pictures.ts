/** Ten minutes before closing time in another world's office: everybody in the queue has worn a crown. */
import {
  at,
  bodyOf,
  bust,
  card,
  cel,
  clipTo,
  clock,
  type Drawing,
  ellipse,
  fill,
  fit,
  framed,
  guest,
  halfHidden,
  line,
  note,
  onFeet,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  pillow,
  plaque,
  portrait,
  prop,
  rod,
  roundRect,
  slipper,
  stack,
  stillCat,
  words,
} from '../../../../kit/index.ts';
import level from './index.ts';

/**
 * Needed only to count the seats in each row, so the drawn hall follows the level when somebody
 * changes rows.
 */
const { places } = level;

/**
 * What the papers say, by id. The keys also decide who gets drawn: the export makes a waiting and
 * a retired picture for each of them, so a new person needs an entry here even if a riddle hides
 * the figure.
 */
const YEARS: Record<number, string> = {
  19: '61年',
  6: '60年',
  14: '54年',
  25: '48年',
  3: '47年',
  9: '45年',
  4: '44年',
  17: '41年',
  10: '40年',
  21: '35年',
  16: '34年',
  11: '32年',
  22: '30年',
  18: '30年',
  23: '25年',
  5: '23年',
  7: '22年',
  13: '16年',
  20: '15年',
  24: '13年',
  12: '7年',
  8: '1个月',
  15: '27天',
};
/** Eight have lost the figure and only know how they came by it: from a birthday, a colleague, or two posts in a row. */
const RIDDLES: Readonly<Record<number, readonly [string, string]>> = {
  19: ['八岁到', '六十九'],
  6: ['比爷爷', '少一年'],
  3: ['比万历', '少一年'],
  4: ['开元29', '天宝15'],
  10: ['实习十年', '转正三十'],
  18: ['跟朱元璋', '一样长'],
  7: ['比唐太宗', '少一年'],
  13: ['比武则天', '多一年'],
};
/** How many? So many years. */
const ROWS = [
  ['儿童节', '几月几号'],
  ['一副牌起', '到一钟头'],
  ['两天两夜', '几个钟头'],
  ['一节课', '几分钟'],
  ['一伙大盗', '阿里巴巴'],
  ['五星期', '几天'],
  ['一个月', '几天'],
  ['一天一夜', '几个钟头'],
  ['半个月', '几天'],
  ['一星期', '几天封顶'],
] as const;
/** Who they were, and what each does with his time once the papers are stamped. */
const EMPERORS: Readonly<Record<number, readonly [look: PersonOptions, free: Drawing, does: PersonOptions]>> = {
  19: [{ age: 'old', wears: ['bambooHat', 'goatee'], mood: 'smug' }, prop('fishing-pole', 90), { outfit: 'vest' }],
  6: [
    { weight: 0.8, wears: ['bambooHat', 'moustache'], mood: 'happy' },
    prop('camera', 84),
    { outfit: 'flowered', mood: 'laugh' },
  ],
  14: [
    { strong: true, wears: ['beadCrown', 'beard'], mood: 'angry' },
    prop('grapes', 84),
    { outfit: 'tee', mood: 'happy' },
  ],
  25: [
    { weight: 1, wears: ['beadCrown', 'goatee'], mood: 'sleep' },
    slipper(84),
    { outfit: 'bathrobe', mood: 'sleep' },
  ],
  3: [{ age: 'old', wears: ['beadCrown', 'longBeard'], mood: 'calm' }, prop('broccoli', 84), { outfit: 'apron' }],
  9: [
    { wears: ['beadCrown', 'halfBeard'], hairColour: 'grey', mood: 'doubt' },
    stillCat('curl'),
    { outfit: 'pyjamas', mood: 'love' },
  ],
  4: [
    { weight: 0.6, wears: ['beadCrown', 'moustache'], mood: 'wink' },
    prop('drum', 90),
    { outfit: 'tee', pose: 'cheer' },
  ],
  17: [
    { wears: ['officialHat', 'goatee'], mood: 'shy' },
    prop('meat-on-bone', 84),
    { outfit: 'checked', mood: 'love' },
  ],
  10: [
    { age: 'teen', wears: ['officialHat'], mood: 'doubt' },
    prop('video-game', 84),
    { outfit: 'hoodie', mood: 'laugh' },
  ],
  21: [
    { age: 'old', skin: 'tan', wears: ['officialHat', 'moustache'], mood: 'calm' },
    prop('tropical-drink', 84),
    { outfit: 'flowered', mood: 'smug' },
  ],
  16: [{ weight: 1, skin: 'tan', wears: ['furHat', 'beard'], mood: 'laugh' }, prop('horse', 90), { outfit: 'checked' }],
  11: [
    { wears: ['beadCrown', 'longBeard'], hairColour: 'brown', mood: 'happy' },
    prop('soccer-ball', 80),
    { outfit: 'sport' },
  ],
  22: [
    { strong: true, wears: ['beadCrown', 'freckles'], mood: 'angry' },
    prop('glasses', 84),
    { outfit: 'shirt', mood: 'dizzy' },
  ],
  18: [{ wears: ['bambooHat'], mood: 'sad' }, prop('sewing-needle', 84), { outfit: 'checked', mood: 'happy' }],
  23: [{ wears: ['officialHat', 'moustache', 'mole'], mood: 'smug' }, prop('artist-palette', 90), { outfit: 'apron' }],
  5: [
    { strong: true, wears: ['beadCrown', 'beard'], hairColour: 'chestnut', mood: 'calm' },
    prop('mirror', 84),
    { outfit: 'tang', mood: 'doubt' },
  ],
  7: [
    { wears: ['beadCrown', 'longBeard'], skin: 'tan', mood: 'doubt' },
    prop('books', 90),
    { outfit: 'hoodie', mood: 'sleep' },
  ],
  13: [
    { weight: 0.9, skin: 'brown', wears: ['officialHat'], mood: 'laugh' },
    prop('pot-of-food', 84),
    { outfit: 'apron' },
  ],
  20: [
    { sex: 'f', outfit: 'qipao', wears: ['phoenixCrown'], mood: 'smug' },
    prop('folding-hand-fan', 90),
    { outfit: 'sport', pose: 'hips' },
  ],
  24: [{ wears: ['bambooHat', 'glasses'], mood: 'sick' }, pillow(90), { outfit: 'pyjamas', mood: 'sleep' }],
  12: [{ age: 'teen', wears: ['beadCrown'], mood: 'shy' }, prop('teddy-bear', 84), { outfit: 'hoodie', mood: 'happy' }],
  8: [{ wears: ['beadCrown', 'freckles'], mood: 'shock' }, prop('chair', 84), { outfit: 'tee', mood: 'cry' }],
  15: [{ age: 'child', wears: ['beadCrown'], mood: 'cry' }, prop('lollipop', 84), { outfit: 'kid', mood: 'laugh' }],
};
/**
 * The position in this list is the number in the picture's name: 14 is push0, 25 is push4. The
 * level hides push0 to push4 as places 1 to 5 are filled, and the scene has five spots for them.
 * None of the five has a riddle, which matters because their plaques show the years openly.
 */
const PUSHING = [14, 17, 9, 16, 25];
/**
 * Picked by id % 6, so 19 gets the second colour and 15 the fourth. The 6 is written out where it
 * is used and has to change with the length of this list.
 */
const ROBES = ['#F2B33D', '#E0653A', '#C8342F', '#7E5AA8', '#3F7FA8', '#4E9A6A'];
/**
 * The plain paper, for those without a riddle. The cord is drawn first and comes to its point at
 * -20, right on the upper edge of the card.
 */
const card1 = (text: string) =>
  stack(
    line('M-14,-34L0,-20L14,-34', '#E0453A', 5),
    cel(roundRect(-36, -20, 72, 42, 6), '#FFFFFF', { line: 4 }),
    at(words(text, 24, { colour: '#C8342F', width: 64 }), 0, 1),
  );
/**
 * The paper with a riddle. Its two lines stand at -13 and 13; a third would fall at 39, below the
 * card, which ends at 30.
 */
const card2 = (lines: readonly [string, string]) =>
  stack(
    cel(roundRect(-50, -30, 100, 60, 6), '#FFF6C8', { line: 4 }),
    lines.map((text, i) => at(words(text, 24, { colour: '#C8342F', width: 92 }), 0, i * 26 - 13)),
  );
/** A court hat for the warm half of the year: red silk over straw, a pearl on top. */
const summerHat = stack(
  cel('M-96,-26C-54,-60 -20,-92 0,-98C20,-92 54,-60 96,-26Q54,-8 0,-8T-96,-26z', '#F6E7C0', {
    inside: stack(
      fill('M0,-110L-66,-34L-44,-24L-22,-32L0,-20L22,-32L44,-24L66,-34z', '#D8303F'),
      line('M0,-98L-44,-30M0,-98L-20,-34M0,-98V-28M0,-98L20,-34M0,-98L44,-30', '#A81F30', 4),
      line('M-96,-20Q-54,-2 0,-2T96,-20', '#FFD34F', 12),
    ),
  }),
  cel(ellipse(0, -104, 10), '#FFD34F', { line: 3.5 }),
  cel(ellipse(0, -118, 7), '#FFFFFF', { line: 3 }),
);
/**
 * The four whose look has the bamboo hat. At court it is taken off and the summer hat drawn
 * instead. Add somebody with another hat and he would wear two, since only the bamboo one is
 * filtered out.
 */
const AT_COURT = [19, 6, 18, 24];
/**
 * How somebody looks while still in office. Besides the portraits, the hat, the slit and the
 * banner use it, so that the body measured for the hat is the same one that is drawn.
 */
const robed = (id: number): PersonOptions => {
  // The look is spread last and may replace the robe: 20 keeps her qipao and takes only the colour
  // from here.
  const look = { outfit: 'emperor', colour: ROBES[id % 6], ...EMPERORS[id]?.[0] } as const;
  return AT_COURT.includes(id) ? { ...look, wears: look.wears?.filter((one) => one !== 'bambooHat') } : look;
};
/** The hat on somebody whose feet are at the origin. */
const hatOf = (id: number) => {
  // Height and size come from the body itself, so the hat fits whatever age or weight the look
  // has.
  const { headY, head } = bodyOf(robed(id));
  // The others get an empty picture, which lets the slit call this for everybody without asking.
  return AT_COURT.includes(id) ? at(summerHat, 0, headY, { scale: head }) : stack();
};
/**
 * Somebody in robes with the paper on the chest. Most go through portrait; the four with a summer
 * hat are put together by hand, because the hat has to be on the bust before both are scaled and
 * framed.
 */
const emperor = (id: number) => {
  const riddle = RIDDLES[id];
  const paper = riddle ? card2(riddle) : card1(YEARS[id] ?? '');
  // A riddle needs more room for its two lines, 98 against 78. The paper of 15 is enlarged to 92
  // as well.
  const place = riddle ? { side: 98, x: 12, y: 40 } : { side: id === 15 ? 92 : 78, x: id === 15 ? 14 : 22, y: 44 };
  if (!AT_COURT.includes(id)) return portrait(robed(id), paper, place);
  // The hat is placed from the feet, the bust from its lower edge. This is the distance between
  // the two, and its 46 must equal the 46 given to bust below, or the hat leaves the head. The
  // banner does the same with 40.
  const cut = bodyOf(robed(id)).shoulderY + 46;
  // The hat comes second, so it covers the top of the head.
  const body = stack(bust(robed(id), 46), at(hatOf(id), 0, -cut));
  return framed(
    stack(at(body, -4, 72, { scale: 0.57 }), at(fit(paper, place.side, place.side), place.x, place.y)),
    -63,
    -71,
    126,
    142,
  );
};
/** In a seat of the hall their papers have to be seen above its edge. */
const seated = (id: number) => framed(at(emperor(id), 0, -15, { scale: 0.82 }), -63, -71, 126, 142);
/**
 * Somebody after retirement, with his pastime where the paper was. It starts from the plain look
 * and not from robed, so neither the robe nor its colour comes along.
 */
const retired = (id: number) => {
  // An id without an entry gives a bare person with nothing in front.
  const [look, free, does] = EMPERORS[id] ?? [{}, stack(), {}];
  // Straw is for those who go out in the sun.
  const wears = id === 18 || id === 24 ? look.wears?.filter((one) => one !== 'bambooHat') : look.wears;
  // What he does wins over the look: 14 was angry and is happy now, but keeps his crown and beard.
  // The filtered wears come last, or the look would bring the straw hat back for 18 and 24; 19 and
  // 6 keep theirs for fishing and photographs.
  return portrait({ ...look, ...does, wears }, free, { side: 66, x: 27, y: 36, below: 58 });
};
/**
 * The x of each seat in a row, 140 apart and centred on 66: one seat stands at 66, two at -4 and
 * 136, three at -74, 66 and 206. The scene passes the same 66 to tiers and the same 140 as its
 * pitch, so the guests land on the chairs only while these agree.
 */
const seatsIn = (i: number) => {
  // Rows count from 0 here and places from 1. An i beyond the tenth row would throw, as there is
  // no list to measure.
  const count = places[(i + 1) as keyof typeof places].length;
  return Array.from({ length: count }, (_, k) => 66 + (k - (count - 1) / 2) * 140);
};
/**
 * Alternates by row. The back of a seat in the wall and its front edge in the rail both choose by
 * i % 2, so that they match.
 */
const PLASTIC = ['#4FA8D8', '#F2A03C'];
/** A row of the hall: plastic seats on one rail, for whoever once had a throne. */
const hallRow = (i: number) => {
  // The middle of the row, from -422 for the first to 802 for the tenth. The 190 moves the ten
  // rows down to leave room for the office, and it equals DOWN in the scene.
  const y = (i - 4.5) * 136 + 190;
  const colour = PLASTIC[i % 2] ?? '';
  // Each band reaches 68 up and down, exactly the pitch of 136, so the rows meet without a gap.
  return stack(
    fill(path`M-500,${y - 68}H500V${y + 68}H-500z`, i % 2 ? '#EFE3CF' : '#E6D7BF'),
    line(path`M-500,${y + 66}H500`, '#D3C1A4', 4),
    seatsIn(i).map((x) =>
      stack(
        line(path`M${x - 32},${y}V${y + 56}M${x + 32},${y}V${y + 56}`, '#3D2436', 11),
        cel(roundRect(x - 50, y - 40, 100, 56, 18), colour),
      ),
    ),
    cel(roundRect(-352, y - 44, 138, 84, 10), '#3F6FA8', { line: 4 }),
    line(path`M-283,${y + 42}V${y + 62}`, '#3D2436', 9),
    at(words(ROWS[i]?.[0] ?? '', 32, { colour: '#FFFFFF', width: 128 }), -283, y - 20),
    at(words(ROWS[i]?.[1] ?? '', 25, { colour: '#FFE9A8', width: 124 }), -283, y + 18),
  );
};
/**
 * The front edge of a row's seats, kept apart from the wall so that whoever sits down is between
 * the two. The bar runs from -190 to 322, centred on 66 like the seats.
 */
const rail = (i: number) =>
  stack(
    cel(roundRect(-190, 4, 512, 12, 5), '#8E97AE', { line: 4 }),
    seatsIn(i).map((x) => cel(roundRect(x - 62, -16, 124, 26, 12), PLASTIC[i % 2] ?? '', { line: 4 })),
  );

/** The end of the hall: her window, the clock over it, and the bag that is packed already. */
const office = stack(
  fill('M-500,-880H500V-530H-500z', '#5FA79A'),
  fill('M-230,-880H230V-600H-230z', '#FFE9B8'),
  at(clock({ size: 66, hour: 4.83 }), -150, -736),
  at(plaque('退休窗口', 30, { colour: '#C8342F' }), -286, -742),
);
/**
 * Drawn in the wall's own coordinates, which is why the scene sets it at 0,0. The bag stands on
 * the counter top, whose upper edge is at -656.
 */
const desk = stack(
  cel('M-400,-656H400V-630H-400z', '#C98A54'),
  cel('M-400,-630H400V-522H-400z', '#8FB8A4'),
  at(onFeet(prop('handbag', 84)), 172, -652),
);
/** Their crowns from behind, on a head of full size. */
const crownBehind = stack(
  cel('M-62,-346Q-60,-392 0,-394Q60,-392 62,-346z', '#3D3550'),
  cel(roundRect(-96, -412, 192, 22, 6), '#3D3550'),
  [-74, -44, -15, 15, 44, 74].map((x) =>
    [0, 1, 2].map((i) => cel(ellipse(x, -380 + i * 17, 8), i === 2 ? '#FFD34F' : '#E8455E', { line: 3 })),
  ),
);
/** From behind: who pushes to the front with his papers. */
const pushing = (id: number, side: number) =>
  clipTo(
    at(
      stack(
        person({
          ...EMPERORS[id]?.[0],
          outfit: 'emperor',
          colour: ROBES[id % 6],
          back: true,
          shadow: false,
          armsDo: side > 0 ? [undefined, 'up'] : ['up', undefined],
        }),
        crownBehind,
        at(plaque(YEARS[id] ?? '', 44, { ink: '#C8342F' }), 0, -288),
      ),
      0,
      96,
      { scale: 0.72 },
    ),
    'M-150,-260H150V0H-150z',
  );

/** Who has waited behind him, with a little more to show. */
const LONGER = [
  [19, 262, 990, 'shock'],
  [6, 186, 1130, 'doubt'],
  [14, 346, 1130, 'angry'],
] as const;

/**
 * Shared by the clerk in the hall and the sister in the last scene, so that she is plainly the
 * same woman; each gives her own mood and arms.
 */
const CLERK: PersonOptions = {
  sex: 'f',
  hair: 'bob',
  hairColour: 'chestnut',
  outfit: 'suit',
  colour: '#3F6FA8',
  wears: ['glasses'],
  mood: 'calm',
};

/**
 * The keys are the names used by the scene and by the level's runs and closing. Pictures for a
 * wrong seat are made only for the ids in level.sits, so a new one there is drawn without a change
 * here. In the slit the years of 19 and 6 stand openly on their plaques, although their papers
 * were riddles: it is shown at closing. LONGER is painted in its order, so 19, highest up, is
 * drawn first and the two nearer ones may cover him.
 */
export default pictures('f23150', {
  wall: framed(
    stack(
      office,
      ROWS.map((_, i) => hallRow(i)),
    ),
    -500,
    -880,
    1000,
    1760,
  ),
  desk,
  rope: stack(
    rod('M-400,-20Q-300,10 -200,-20Q-100,10 0,-20Q100,10 200,-20Q300,10 400,-20', '#C8342F', 12),
    [-200, 0, 200].map((x) => cel(roundRect(x - 7, -34, 14, 40, 6), '#FFD34F', { line: 4 })),
  ),
  ...Object.fromEntries(PUSHING.map((id, i) => [`push${i}`, pushing(id, i % 2 ? 1 : -1)])),
  ...Object.fromEntries(
    Object.keys(YEARS).flatMap((id) => [
      [id, emperor(Number(id))],
      [`done${id}`, retired(Number(id))],
    ]),
  ),
  ...Object.fromEntries(
    Object.values(level.sits)
      .flat()
      .map((id) => [`sits${id}`, seated(id)]),
  ),
  ...Object.fromEntries(ROWS.map((_, i) => [`rail${i}`, rail(i)])),
  clerk: halfHidden(guest('窗口大姐', { ...CLERK, mood: 'doubt', shadow: false, pose: 'cheeks' }), 165),
  dowager: portrait(
    { sex: 'f', age: 'old', outfit: 'qipao', colour: '#7E5AA8', wears: ['phoenixCrown'], mood: 'smug' },
    prop('folding-hand-fan', 70),
  ),
  slit: ownScreen(
    '#8CC2B4',
    fill(Array.from({ length: 9 }, (_, i) => path`M${i * 120},0h60v1200h-60z`).join(''), '#82B8AA'),
    cel('M-20,1056H1020V1760H-20z', '#D9B98C'),
    cel('M400,470H1020V1030H400z', '#FFE9B8', { line: 8 }),
    at(plaque('退休窗口', 52, { colour: '#C8342F' }), 640, 508),
    LONGER.map(([id, x, y, mood]) =>
      stack(
        at(stack(person({ ...robed(id), mood, look: 1, pose: 'crossed' }), hatOf(id)), x, y, { scale: 1.1 }),
        at(plaque(YEARS[id] ?? '', 30, { ink: '#C8342F' }), x, y - (AT_COURT.includes(id) ? 190 : 424)),
      ),
    ),
  ),
  /** Twenty-seven days on the throne, and his feet do not reach the floor. */
  last: guest('刘贺', {
    ...EMPERORS[15]?.[0],
    outfit: 'tang',
    colour: '#F2B33D',
    legs: '#C8342F',
    mood: 'cry',
    look: 1,
    pose: 'sit',
    armsDo: ['sit', { to: [96, 172] }],
    shadow: false,
  }),
  counter: stack(
    cel('M-40,0H520V44H-40z', '#C98A54'),
    cel('M-16,44H520V400H-16z', '#5E9F92', { inside: line('M10,80H520', '#4A8579', 7) }),
    at(
      stack(cel(roundRect(-130, -70, 260, 140, 8), '#FFFBF0', { line: 5 }), words('27天', 92, { colour: '#C8342F' })),
      190,
      160,
      { turn: -4 },
    ),
  ),
  stool: stack(
    cel('M-84,-230Q-84,-250 -64,-250H64Q84,-250 84,-230V-90H-84z', '#4FA8D8'),
    line('M-60,-80L-74,0M60,-80L74,0', '#3D2436', 14),
    cel(roundRect(-96, -108, 192, 34, 16), '#4FA8D8'),
  ),
  sister: guest('窗口大姐', {
    ...CLERK,
    mood: 'shy',
    look: -1,
    armsDo: [{ to: [-112, 196] }, 'cheeks'],
    holds: [prop('glass-of-water', 84, { y: -22 }), undefined],
    shadow: false,
  }),
  banner: card.plain(
    '#8FA3BF',
    [
      bust({ ...EMPERORS[5]?.[0], outfit: 'emperor', colour: ROBES[5], look: 1, shadow: false }, 40),
      62,
      176,
      { scale: 0.5 },
    ],
    [
      stack(bust({ ...robed(19), look: -1, shadow: false }, 40), at(hatOf(19), 0, -(bodyOf(robed(19)).shoulderY + 40))),
      244,
      176,
      { scale: 0.5 },
    ],
    [
      bust({ ...EMPERORS[15]?.[0], outfit: 'emperor', colour: '#F2B33D', shadow: false }, 40),
      152,
      176,
      { scale: 0.74 },
    ],
    [note(['27天'], { width: 104, height: 62 }), 152, 166],
  ),
});
