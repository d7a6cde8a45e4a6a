/** A meeting table on a mountain top in thick fog: everybody has come voluntarily, which makes one. */
import {
  at,
  C,
  card,
  cel,
  clipTo,
  creature,
  type Drawing,
  dressUp,
  ellipse,
  fill,
  gradient,
  head,
  INK,
  LOOKS,
  line,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  plaque,
  prop,
  rod,
  roundRect,
  silhouette,
  stack,
  thermos,
  vapour,
  whistle,
  words,
} from '../../../../kit/index.ts';

// Who was there first: in the fog they are pines, for they wear pointed green capes, and hold skewers up.
const GREEN = '#4E9A62';
/**
 * One tier of a cape as a closed path: `narrow` is half its width at the top, `wide` half of it at
 * the hem, which is cut into teeth.
 */
const hem = (top: number, bottom: number, narrow: number, wide: number): string => {
  // Six points along the bottom, each followed by a notch 16 higher and a fifth of `wide` further
  // right. With `wide` at 100, the points are at -100, -60, -20, 20, 60 and 100, and the notches
  // lie halfway between them.
  const teeth = [-1, -0.6, -0.2, 0.2, 0.6, 1].map((x) => `L${x * wide},${bottom}L${(x + 0.2) * wide},${bottom - 16}`);
  // The notch after the last point would stick out to 120 in that example, so the expression cuts
  // off the last `L` with its numbers before the path goes back up.
  return `M${-narrow},${top}${teeth.join('').replace(/L[^L]*$/, '')}L${narrow},${top}z`;
};
/**
 * Referred to by index, so the order matters: `POSTS` and the two who are found out pick 0 and 2.
 */
const COLLEAGUES: readonly PersonOptions[] = [
  { sex: 'f', hair: 'bob', hairColour: 'chestnut' },
  { hair: 'short', wears: ['glasses'] },
  { sex: 'f', hair: 'twin', hairColour: 'brown' },
  { hair: 'fringe', hairColour: 'brown' },
];

/** Three fat toes with nails, and the bone that one holds it by. */
const TOES = 'M0,8Q-10,-8 -27,-20M0,8V-34M0,8Q10,-8 27,-20M-2,10Q-14,12 -22,8';
/**
 * The bones come first, so that the foot covers their upper ends. The toes are stroked twice along
 * the same path, 23 wide in dark and 15 in colour, which leaves a rim of 4 on each side.
 */
const chickenFoot = stack(
  cel(ellipse(-5, 44, 8) + ellipse(6, 44, 8), '#FFF6E3', { line: 4 }),
  line(`${TOES}M0,8V36`, '#3D2436', 23),
  line(`${TOES}M0,8V36`, '#E58A2E', 15),
  fill(ellipse(-14, -8, 6) + ellipse(0, -14, 6) + ellipse(14, -8, 6), '#FFC46B'),
  cel('M-35,-18L-40,-34L-24,-28zM-7,-36L0,-54L7,-36zM35,-18L40,-34L24,-28z', '#FFF6E3', { line: 3 }),
);
/**
 * The lift of 30 goes with every skewer, whatever its turn, so hands hold all of them alike.
 */
const skewer = (turn: number) => prop('meat-skewer', 96, { y: -30, turn });
/** One of them, both arms up, in a cape of three tiers. */
const colleague = (i: number, more: PersonOptions = {}): Drawing =>
  stack(
    person({
      ...COLLEAGUES[i % COLLEAGUES.length],
      outfit: 'tee',
      colour: GREEN,
      mood: 'laugh',
      pose: 'cheer',
      holds: [skewer(20), skewer(-60)],
      shadow: false,
      ...more,
    }),
    cel(hem(-190, -64, 50, 104), GREEN, { line: 4 }),
    cel(hem(-256, -140, 22, 84), '#5FB074', { line: 4 }),
    cel('M-74,-338Q-40,-372 0,-474Q40,-372 74,-338Q0,-376 -74,-338z', GREEN, { line: 4 }),
  );

/** Found out: the hood has slipped, the office shirt is seen, only the skirt is still a pine. */
const hood = cel('M-74,34Q-40,0 0,-102Q40,0 74,34Q0,-4 -74,34z', GREEN, { line: 4 });
/**
 * The same two lower colours as on `colleague`, but both tiers sit lower and are smaller, and the
 * hood is left to the caller, who tilts it. `i` has to be 0 to 3, for here it doesn't wrap round
 * as it does there.
 */
const foundOut = (i: number, more: PersonOptions): Drawing =>
  stack(
    person({ ...COLLEAGUES[i], outfit: 'shirt', shadow: false, ...more }),
    cel(hem(-140, -44, 44, 108), GREEN, { line: 4 }),
    cel(hem(-166, -96, 36, 84), '#5FB074', { line: 4 }),
  );

/** The rock that smokes is a grill. */
const grill = stack(
  at(vapour(82, 3, 48), 5, -104),
  cel('M-112,0L-100,-66Q-74,-100 0,-98Q78,-100 98,-62L114,0z', '#8E93AE'),
  cel(roundRect(-84, -98, 168, 20, 8), '#4A4560'),
  fill(ellipse(-48, -88, 16, 5) + ellipse(4, -88, 18, 5) + ellipse(52, -88, 14, 5), C.orange),
  [-56, -14, 28, 66].map((x) => prop('meat-skewer', 56, { x, y: -112, turn: 40 })),
);

/** All that is left to sit on. */
const stool = stack(rod('M-44,-40L-58,0M44,-40L58,0', C.pink), cel(roundRect(-72, -60, 144, 26, 12), C.pink));
/**
 * Index of the colleague, then x and y. The people and their pines are both placed from this list,
 * so each pine stands exactly where somebody will be seen when the fog is gone.
 */
const POSTS = [
  [0, 446, 372],
  [2, 596, 384],
] as const;
/**
 * One size for both, for the same reason.
 */
const SIZE = 0.54;
/**
 * Where the grill stands, and the rock that it passes for in the fog.
 */
const ROCK = [606, 404] as const;
/**
 * Shared by the grill and the rock, whose outlines would no longer match if only one of them were
 * changed.
 */
const ROCK_SIZE = 0.7;
/** Hung between two poles, of any width. */
const streamer = (text: string, width: number): Drawing =>
  stack(
    rod(path`M${-width / 2},-44V250M${width / 2},-44V250`, '#C98A4E', 8, { line: 3.5 }),
    cel(roundRect(-width / 2, -34, width, 68, 5), '#D8303F'),
    at(words(text, width / 7.6, { colour: '#FFF2B0' }), 0, 1),
  );
/**
 * The streamer is behind the people and the grill in front of them. Its letters are sized by its
 * width: 300 / 7.6 is about 39, so the seven characters take some 276 and fit between the poles.
 */
const party = stack(
  at(streamer('自愿早到一小时', 300), 446, 108),
  POSTS.map(([i, x, y]) => at(colleague(i), x, y, { scale: SIZE })),
  at(grill, ...ROCK, { scale: ROCK_SIZE }),
);
/** In the fog all that is left of somebody is a pine, with rather thick arms. */
const pine = (i: number) =>
  stack(
    silhouette(
      stack(
        clipTo(colleague(i, { hair: 'none', holds: [], armsDo: ['bar', 'bar'] }), 'M-300,-600H300V-90H-300z'),
        fill('M0,-490L96,-300H60L120,-190H76L140,-76H-140L-76,-190H-120L-60,-300H-96z', GREEN),
        fill('M-18,-80H18V0H-18z', GREEN),
      ),
      '#4F8F86',
    ),
    // Pines do not blink.
    [-22, 22].map((x) => stack(fill(ellipse(x, -290, 15, 18), '#FFFFFF'), fill(ellipse(x + 5, -286, 7, 9), '#3D2436'))),
  );
/**
 * The same posts and the same rock as in `party`, only as shapes. The rock repeats the outline of
 * the grill, and a glow on top hints at the coals. The mist comes last and lies over the feet, at
 * heights of 418 and 426 in turn.
 */
const pines = stack(
  POSTS.map(([i, x, y]) => at(pine(i), x, y, { scale: SIZE })),
  at(
    stack(
      at(vapour(82, 2, 56), -2, -104),
      silhouette(cel('M-112,0L-100,-66Q-74,-100 0,-98Q78,-100 98,-62L114,0z', '#8E93AE'), '#B0788A'),
      fill(ellipse(0, -92, 74, 9), '#FFA858', { opacity: 0.9 }),
    ),
    ...ROCK,
    { scale: ROCK_SIZE },
  ),
  [150, 300, 470, 640].map((x, i) => fill(ellipse(x, 418 + (i % 2) * 8, 130, 26), '#FFE3CB')),
);

/** In the fog all three look the same; only what they do there tells who it is. Measured from their sign; what the table hides is cut. */
const SOMEBODY: PersonOptions = { hair: 'none', outfit: 'shirt', shadow: false };
/** Hair is under it, or none. */
const rainHood = fill('M-74,-262Q-84,-350 -46,-378Q-10,-398 20,-432Q18,-402 40,-384Q84,-350 74,-262L0,-230z', INK);
/**
 * Scaled and moved first, then made one colour, then cut, so `cut` is measured from the sign and
 * not in the figure's own units. With a `down` of 36 and a `cut` of -72, the lowest 108 units
 * before the sign's origin are hidden by the table. The default of 900 lies far below any figure
 * and cuts nothing, as for the one on the summit.
 */
const dark = (scale: number, down: number, look: PersonOptions, cut = 900) =>
  clipTo(
    silhouette(at(stack(person({ ...SOMEBODY, ...look }), rainHood), 0, down, { scale }), '#4B3A78'),
    path`M-300,-900H300V${cut}H-300z`,
  );
/**
 * Used for her at the table, for her head and for her in the deck chair, so that she is the same
 * person in all three.
 */
const LADY: PersonOptions = { sex: 'f', hair: 'curly', hairColour: 'chestnut', outfit: 'dress', colour: '#B79AE8' };
/**
 * More than four characters get smaller letters on a wider sign: 承重不限 has four and is set at 29 on
 * 132, 简单讲38点 has six and is set at 26 on 162.
 */
const tag = (text: string) =>
  plaque(text, text.length > 4 ? 26 : 29, { width: text.length > 4 ? 162 : 132, colour: '#FFF6E3' });
/**
 * Drawn round its own middle, because it is used twice: as a piece of luggage and high up in the
 * load.
 */
const projector = stack(
  cel(roundRect(-46, -24, 92, 46, 10), '#F7F5FF'),
  cel(ellipse(-22, 0, 17), '#43365C'),
  cel(ellipse(-22, 0, 9), '#BFE8F8', { line: 2 }),
  line('M10,-8h24M10,4h24', '#B9B4D6', 5),
);
/**
 * Eight bottles, four across and two down. In each column the lower one is painted after the upper
 * one, as its cap reaches 8 units into the bottle above.
 */
const water = stack(
  [-30, -10, 10, 30].flatMap((x) =>
    [0, 34].map((y) =>
      stack(
        cel(roundRect(x - 9, y - 22, 18, 36, 6), '#BFE8F8', { line: 3.5 }),
        cel(roundRect(x - 5, y - 28, 10, 8, 2), C.blue, { line: 3 }),
      ),
    ),
  ),
);
/**
 * The lowest sheet comes first, 8 down, and the top one last at 0, so that the others show below
 * it and the word stands on a clear page.
 */
const notes_ = stack(
  [8, 4, 0].map((y) => cel(roundRect(-26, -32 + y, 52, 60, 3), '#FFFFFF', { line: 3.5 })),
  at(words('假', 34, { colour: C.red }), 0, -2),
);
/** Rolled up, as it rides on a rucksack. */
const tent = stack(
  cel(roundRect(-116, -27, 232, 54, 27), C.orange, { inside: line('M-82,-30V30M82,-30V30', '#B5602A', 9) }),
  [-116, 116].map((x) => cel(ellipse(x, 0, 10, 24), '#FFC48A', { line: 4 })),
);
/**
 * Also lies in the load, so a change to its size moves what seems to rest on it there.
 */
const plate = stack(cel('M-64,-24H64L74,26H-74z', '#FFFFFF'), at(words('会议室', 34), 0, 2));
/**
 * The gold line inside follows the edge about 8 units in, and has to be moved along with it.
 */
const pennant = stack(
  line('M-60,-56H60', C.yellow, 12),
  cel('M-50,-54H50V50L0,84L-50,50z', '#D8303F', { inside: line('M-42,-50V46L0,74L42,46V-50', C.yellow, 4) }),
  at(words('自愿', 38, { colour: C.yellow }), 0, 0),
);
/**
 * The lock is drawn over the flask and a little off its middle.
 */
const cup = stack(thermos(74, { colour: '#43365C' }), prop('locked', 30, { x: 6, y: 16 }));
/** Its back is seen over her shoulders. */
const deck = stack(
  rod('M-92,60L-92,-150M92,60L92,-150', '#C98A4E', 9, { line: 4 }),
  cel('M-84,-158H84V60H-84z', C.pink, {
    inside: fill('M-56,-170h22V70h-22zM-12,-170h24V70h-24zM34,-170h22V70h-22z', '#FFFFFF'),
  }),
  cel(roundRect(-104, -170, 208, 20, 8), '#C98A4E'),
);
/** The luggage of the whole firm has volunteered for one man. */
const load = stack(
  at(tent, 0, -424, { scale: 1.1 }),
  at(water, -66, -504, { scale: 1.1 }),
  at(projector, 46, -480, { scale: 1.1 }),
  at(plate, 50, -534, { turn: -4 }),
  at(deck, -44, -590, { scale: 0.62, turn: -7 }),
  prop('megaphone', 92, { x: 70, y: -604 }),
  at(cup, 22, -684, { turn: 9 }),
  at(chickenFoot, -52, -716, { turn: -12 }),
);
/**
 * Middle and radii of each bank of mist; `fog` changes the numbers before it draws them.
 */
const BANKS = [
  [120, 190, 250, 120],
  [400, 130, 260, 120],
  [700, 170, 280, 130],
  [900, 260, 240, 120],
  [80, 340, 260, 130],
  [330, 330, 280, 130],
  [620, 340, 300, 140],
  [900, 430, 260, 140],
  [200, 480, 320, 130],
  [560, 500, 360, 130],
] as const;
/**
 * The first fill covers the whole scene, and the mountains shine through only at 0.4. The sun and
 * its halo come before the banks, so that mist passes in front of them. A bank is set 60 lower and
 * flattened to 0.4 of its height: the first, at 120, 190 with radii 250 and 120, becomes 120, 250
 * with 250 and 48.
 */
const fog = stack(
  fill('M0,0H1000V800H0z', gradient(['#FF9F6E', '#FFC794', '#FFE9CF'], { end: 0.8 })),
  fill('M-20,420L150,210L260,320L380,170L560,360L700,240L860,400L1020,280V800H-20z', '#E88A7E', { opacity: 0.4 }),
  // It rises behind whoever stands on top.
  fill(ellipse(754, 300, 204), '#FFF0A8', { opacity: 0.5 }),
  fill(ellipse(754, 300, 168), '#FFF6CC'),
  BANKS.map(([x, y, rx, ry]) => fill(ellipse(x, y + 60, rx, ry * 0.4), '#FFFFFF', { opacity: 0.4 })),
);
/** All of them are here of their own free will, and on one rope. */
const ROPE = 'M214,548Q292,572 362,548Q400,586 404,552Q478,578 552,550Q640,600 690,440Q735,456 782,438';
/**
 * A thick strand and a thin dashed one along the same way; the dashes make it look twisted.
 */
const twine = (way: string) => stack(rod(way, '#FF9A3C', 11, { line: 4 }), line(way, '#FFD9A0', 4, { dash: '7 11' }));
/**
 * The knots sit where the curves of `ROPE` meet, near 362, 552 and 690, so they have to move when
 * the rope does. It is hidden as soon as the first of the three is placed.
 */
const rope = stack(
  twine(ROPE),
  cel(ellipse(362, 550, 13) + ellipse(552, 552, 13) + ellipse(692, 444, 13), '#FF9A3C', { line: 4 }),
);
/**
 * What comes into view when the fog goes. The snow starts at 380, 130, which is a corner of the
 * mountains' own outline, and the meadow is painted over their feet.
 */
const ridge = stack(
  fill('M0,0H1000V800H0z', '#9FDCF4'),
  fill(ellipse(760, 130, 62), '#FFF3B8'),
  cel('M-20,420L150,170L260,300L380,130L560,360L700,220L860,400L1020,260V800H-20z', '#8FB6DC', {
    ink: '#6F97C4',
    line: 4,
  }),
  fill('M380,130l-34,50l22,-8l14,14l18,-16l22,10z', '#FFFFFF'),
  cel('M-20,420Q200,350 480,372Q760,390 1020,340V800H-20z', '#9CCF7A', {
    inside: line('M60,440l8,-14l8,14M250,430l8,-14l8,14M560,430l8,-14l8,14M690,420l8,-14l8,14', '#78B05C', 5),
  }),
);
/**
 * The top reaches 14 further right than the cloth and overlaps it by 4, which gives the table its
 * edge. On the left both run out of the picture.
 */
const table = stack(
  cel('M-20,596H626V624H-20z', '#D8505F'),
  cel('M-20,620H612V800H-20z', '#B93A4C', {
    inside: line([70, 190, 310, 430, 550].map((x) => path`M${x},620V800`).join(''), '#9C2C40', 6),
  }),
);
/** He stands on the summit itself. */
const summit = stack(
  cel('M550,800L580,600Q600,560 660,556L770,552Q830,560 846,620L880,800z', '#A9B0C8', {
    inside: line('M610,800l14,-60M812,640l16,50', '#8A92AE', 7),
  }),
  at(words('山顶', 52, { colour: '#D8303F' }), 716, 612),
);
/**
 * The numbers are the ids in index.ts: 1 to 3 are the volunteers, 36 to 50 the luggage. Each piece
 * of luggage occurs once, either in the `dressUp` of whoever wears or holds it, or as a picture of
 * its own further down. A new item needs its number in both files.
 */
export default pictures('f21814', {
  bg: ownScene(ridge),
  party,
  pines,
  fog,
  rope,
  table,
  summit: at(summit, 19, 0),
  ...dressUp(
    'nuo',
    'chengNuo',
    { mood: 'doubt', look: 1, armsDo: [undefined, { to: [70, 206] }], beams: 'angry' },
    { 36: { outfit: 'cleaner', colour: '#E8605A', legs: '#5A6A8C' }, 41: ['rightHand', notes_] },
  ),
  ...dressUp(
    'lady',
    '老板娘',
    { ...LADY, mood: 'smug', armsDo: [{ to: [-84, 222] }, undefined] },
    {
      46: { outfit: 'sport', colour: '#FF9CBC' },
      47: ['neck', at(whistle(38), 0, 46)],
      48: ['leftHand', at(chickenFoot, 0, -26)],
      50: ['sunhat', '#FFF3D0'],
    },
  ),
  ...dressUp(
    'boss',
    'boss',
    { outfit: 'shirt', mood: 'happy', look: -1, beams: 'shock' },
    { 40: { outfit: 'suit' }, 43: ['leftHand', prop('megaphone', 70)], 45: ['rightHand', cup] },
  ),
  ...Object.fromEntries(
    [LOOKS.chengNuo, LADY, LOOKS.boss].flatMap((look, i) => [
      [i + 1, head({ ...look, mood: 'calm' })],
      [`tag${i + 1}`, tag(['承重不限', '请勿打扰', '简单讲38点'][i] ?? '')],
    ]),
  ),
  shade1: stack(dark(0.82, 36, { armsDo: ['up', 'up'] }, -72), at(load, 0, 58, { scale: 0.84 })),
  shade2: stack(
    dark(0.82, 36, { armsDo: ['hips', { to: [104, 226] }] }, -72),
    prop('tropical-drink', 88, { x: 92, y: -178 }),
  ),
  shade3: dark(0.84, -122, { armsDo: ['hips', 'up'] }),
  motto: at(words('自愿登山大会', 54, { colour: '#FFE9A3' }), 0, 0),
  nuoThere: creature(
    '程诺',
    person({
      ...LOOKS.chengNuo,
      outfit: 'cleaner',
      colour: '#E8605A',
      legs: '#5A6A8C',
      mood: 'laugh',
      shadow: false,
      wears: [['backpack', '#5A6FB8']],
      armsDo: ['up', 'up'],
      holds: [skewer(20), skewer(-60)],
    }),
  ),
  ladyThere: creature(
    '老板娘',
    stack(
      at(deck, 0, -110, { scale: 1.16 }),
      cel('M-116,-118H116L128,-62Q0,-40 -128,-62z', C.pink, {
        inside: fill('M-70,-130h34V0h-40zM-16,-130h32V0h-32zM36,-130h34l6,130h-36z', '#FFFFFF'),
      }),
      rod('M-128,-60L-118,0M128,-60L118,0', '#C98A4E', 9, { line: 4 }),
      person({
        ...LADY,
        outfit: 'sport',
        colour: '#FF9CBC',
        mood: 'sleep',
        pose: 'sit',
        shadow: false,
        wears: [['sunhat', '#FFF3D0']],
        armsDo: ['hold', 'slump'],
        holds: [at(chickenFoot, 4, -26, { turn: 12 }), undefined],
      }),
    ),
  ),
  stool,
  // One more pine.
  clear: ownScreen(
    '#9FDCF4',
    fill(ellipse(730, 540, 76), '#FFF3B8'),
    cel('M-20,1000L190,640L330,820L470,600L680,880L820,700L1020,960V1200H-20z', '#8FB6DC', { ink: '#6F97C4' }),
    fill('M470,600l-50,76l34,-12l20,22l26,-24l34,14z', '#FFFFFF'),
    cel('M-20,990Q240,900 500,910Q780,910 1020,980V1760H-20z', '#9CCF7A', {
      inside: line(
        'M180,1090l10,-18l10,18M700,1010l10,-18l10,18M330,1290l10,-18l10,18M640,1320l10,-18l10,18',
        '#78B05C',
        6,
      ),
    }),
  ),
  // One gives him a wink, one the next skewer.
  pine0: creature(
    '同事0',
    stack(
      foundOut(0, { mood: 'laugh', armsDo: [{ to: [-126, 250] }, 'hips'], holds: [skewer(-30), undefined], look: 1 }),
      at(hood, 46, -352, { turn: 38 }),
    ),
  ),
  pine2: creature(
    '同事2',
    stack(
      foundOut(2, { mood: 'wink', look: -1, armsDo: ['hips', { to: [126, 250] }], holds: [undefined, skewer(30)] }),
      at(hood, -46, -352, { turn: -38 }),
    ),
  ),
  /** In a suit, under the hood that was free. */
  joined: creature(
    '郝尚良',
    stack(
      person({
        ...LOOKS.boss,
        outfit: 'suit',
        mood: 'shy',
        face: { eyes: 'open' },
        shadow: false,
        armsDo: [{ to: [-112, 176] }, 'up'],
        holds: [at(pennant, 0, 34, { scale: 0.8 }), skewer(-60)],
      }),
      at(hood, 0, -372),
    ),
  ),
  grill,
  37: tent,
  38: projector,
  39: water,
  42: plate,
  44: pennant,
  49: deck,
  banner: card.plain(
    '#DCE8F2',
    [pine(0), 46, 150, { scale: 0.32 }],
    [pine(1), 256, 150, { scale: 0.32 }],
    [
      person({
        ...LOOKS.boss,
        shadow: false,
        mood: 'happy',
        armsDo: ['wave', undefined],
        holds: [prop('megaphone', 80), undefined],
      }),
      151,
      238,
      { scale: 0.6 },
    ],
    [cel('M-140,0H140L170,90H-170z', '#B93A4C'), 151, 134],
    [stack(cel('M-92,-30H92L102,26H-102z', '#FFFFFF'), at(words('山顶会议室', 35), 0, -1)), 151, 122],
  ),
});
