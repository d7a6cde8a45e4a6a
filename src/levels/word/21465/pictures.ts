/** Three flats from inside, each with its door to the landing, on which 马尚 stands with a cake that nobody has ordered. */
import {
  at,
  blower,
  bust,
  cakeTier,
  candleRow,
  cel,
  chair,
  clipTo,
  cutOut,
  type Drawing,
  dustBunny,
  ellipse,
  fill,
  floor,
  guest,
  halfPaintedWall,
  head,
  INK,
  LOOKS,
  light,
  line,
  live,
  mirror,
  note,
  ownScene,
  type PersonOptions,
  path,
  pictures,
  poster,
  prop,
  roundRect,
  shade,
  shine,
  stack,
  wall,
  words,
} from '../../../../kit/index.ts';

/**
 * Used for the plaster and for the tip of the paste, and as a fallback colour in the garland.
 */
const CREAM = '#FFF9EE';
/**
 * Shared by her full figure, her peeping one and the banner, so that she stays the same person;
 * each use adds only mood, look and arms.
 */
const LADY: PersonOptions = { sex: 'f', hair: 'bun', outfit: 'pyjamas', wears: ['cream'] };
/**
 * The same idea for him: sitting in the third flat and peeping at the party he must be recognised,
 * so change his looks here and not at one use.
 */
const UNCLE: PersonOptions = { age: 'old', hair: 'bald', outfit: 'vest', wears: ['moustache'] };

/** The flat where nobody has lived for thirty years, from the landing; its foot is the origin. */
const opposite = (open = false) =>
  stack(
    cel(roundRect(-84, -372, 168, 376, 6), '#5A4668'),
    cel(path`M-70,-360H70V0H-70z`, open ? '#1E1838' : '#7A3F4A', { line: 4 }),
    open
      ? [
          [0, 1, 2].map((_, i) =>
            cel(roundRect(i * 11 - 30, -70 - i * 56, 84 - i * 22, 60, 5), '#4F4378', { line: 4 }),
          ),
          cel(path`M-70,-360L-40,-340V20L-70,0z`, '#7A3F4A', { line: 4 }),
        ]
      : [
          line('M-50,-330H50V-200H-50zM-50,-168H50V-30H-50z', '#5E2F3A', 6),
          cel(ellipse(52, -184, 8), '#FFD468', { line: 3 }),
          line(
            'M-70,-300L-10,-360M-70,-326L-34,-360M-52,-360Q-46,-330 -70,-322M-26,-360Q-24,-312 -70,-304',
            '#E9E4F2',
            3,
          ),
        ],
    cel(roundRect(-34, -412, 68, 34, 6), '#FFF3D0', { line: 4 }),
    at(words('404', 26), 0, -395),
  );
/** A door that somebody opens every day. */
const livedIn = (number: string, colour: string) =>
  stack(
    cel(roundRect(-84, -372, 168, 376, 6), '#D8CBB0'),
    cel(path`M-70,-360H70V0H-70z`, colour, { line: 4 }),
    line('M-50,-330H50V-200H-50zM-50,-168H50V-30H-50z', shade(colour, 0.2), 6),
    cel(ellipse(52, -184, 8), '#FFD468', { line: 3 }),
    cel(roundRect(-34, -412, 68, 34, 6), '#FFF3D0', { line: 4 }),
    at(words(number, 26), 0, -395),
  );
/**
 * Wall and floor are painted wider than the doorway and then cut to it, x 316 to 684 and y 120 to
 * 604. The opposite door stands with its foot at 412,574, on the edge between wall and floor. That
 * is left of the middle, which leaves room on the right for whoever waits outside. The scene puts
 * its opened door on the same point, so both have to move together.
 */
const landing = (across: Drawing) =>
  clipTo(
    stack(
      at(halfPaintedWall({ up: 600, down: 0 }, '#D8CBE0', '#7FA8A0', 240), 0, 574),
      fill(path`M0,574H1000V640H0z`, '#9A8FB0'),
      line('M0,574H1000', INK, 5),
      at(across, 412, 574),
    ),
    path`M316,120H684V604H316z`,
  );

/**
 * What differs between the flats: the colours of wallpaper, floorboards and door, and how the door
 * stands. The doorway itself has fixed coordinates in the functions below.
 */
interface Home {
  paper: string;
  base: string;
  leaf: string;
  /** How far the leaf has come into the room: its free edge. */
  free: readonly [x: number, drop: number];
}

/**
 * The hinge is fixed at x 684, and everything else is a share of the way from there to the free
 * edge, so one formula serves a leaf that swings to either side. For x 786 the way is 102, which
 * puts the knob at 684 + 0.88 * 102, about 774; for x 474 it is -210, and the knob comes to about
 * 499. The drop lengthens the free edge at both ends, which makes it look nearer.
 */
const leafOf = ({ leaf, free: [x, drop] }: Home) =>
  stack(
    cel(path`M684,120L${x},${120 - drop}V${604 + drop}L684,604z`, leaf),
    line(
      path`M${684 + (x - 684) * 0.2},160L${684 + (x - 684) * 0.8},${160 - drop * 0.7}V${340}L${684 + (x - 684) * 0.2},340z` +
        path`M${684 + (x - 684) * 0.2},390L${684 + (x - 684) * 0.8},390V${560 + drop * 0.7}L${684 + (x - 684) * 0.2},560z`,
      shade(leaf, 0.2),
      6,
    ),
    cel(ellipse(684 + (x - 684) * 0.88, 366, 10), '#FFD468', { line: 4 }),
  );
/**
 * The order is the depth: wall and floor meet at 620, the frame lies on them, the landing fills
 * its middle, and the dark outline comes after the landing to cover the cut edge. Whatever a flat
 * adds is painted last, so a leaf can hide part of the frame.
 */
const home = (look: Home, across: Drawing, ...more: Drawing[]) =>
  ownScene(
    at(wall({ up: 620, down: 0 }, look.paper, 'stripe'), 0, 620),
    at(floor({ up: 0, down: 170 }, look.base, 'wood'), 0, 620),
    cel(roundRect(292, 96, 416, 528, 8), light(look.leaf, 0.5)),
    landing(across),
    line('M316,624V120H684V624', INK, 5),
    ...more,
  );

/**
 * The free edge lies 102 to the right of the hinge, so the leaf covers wall and leaves the whole
 * doorway open.
 */
const FIRST: Home = { paper: '#FFDFA8', base: '#D99A62', leaf: '#4F9FB5', free: [786, 34] };
/**
 * Here the free edge lies left of the hinge, so the leaf covers the doorway from 474 to 684 and
 * leaves a gap of 158. The light on the floor of bgscene1 starts with the same 316 and 474. The
 * leaf is not in that background but a picture of its own, ajar, which the scene sets in place.
 */
const SECOND: Home = { paper: '#4A3F78', base: '#4F3F66', leaf: '#8A4A5E', free: [474, 26] };
/**
 * The leaf stands as in the first flat, so the door opposite can be seen in full.
 */
const THIRD: Home = { paper: '#CFC79A', base: '#A87F58', leaf: '#6A9A64', free: [786, 34] };

/** A low cupboard for shoes, its top at -120. */
const cupboard = (colour: string) =>
  stack(
    cel(roundRect(-84, -120, 168, 122, 8), colour, {
      inside: line('M0,-104V0M-84,-58H84', shade(colour, 0.25), 5),
    }),
    cel(roundRect(-94, -128, 188, 20, 6), light(colour, 0.25)),
  );
/**
 * The parameter only tells the dust bunny whether to wear a hat; it hides the cake hat of the same
 * name inside this function. The chairs of the second flat go without, those of the party with.
 */
const seat = (hat = false) => stack(chair({ width: 124, colour: '#C98A5A' }), at(dustBunny(86, hat), 0, -128));
/** What she wears so that nobody sees what it is. */
const hat = stack(
  cakeTier(124, 56, '#FF9DB8'),
  at(candleRow(84, true, 26, 24), 0, -60),
  [-46, -8, 34].map((x) => cel(ellipse(x, -60, 11), '#E8455E', { line: 4 })),
);
/**
 * The cake of the order. It is carried to the doors, tops the tower, and is what tasted cuts its
 * bite from, so a change of size here shows in all of them.
 */
const plain = stack(cakeTier(92, 46, '#FFD98A'), at(candleRow(1, true, 1, 22), 0, -50));
/** What the order says, and what hangs in the flat that it came from: one hand, one paper. */
const written = (lines: string[], width: number, height: number, turn: number) =>
  stack(note(lines, { width, height, turn }), cel(roundRect(-16, -height / 2 - 12, 32, 20, 4), '#FF86AE', { line: 4 }));
/** Somebody who never eats sweets has had some. */
const tasted = cutOut(plain, ellipse(46, -30, 24));
/**
 * Takes the whole or the bitten cake, with the note hanging below it. The note comes from the same
 * function as the sign in the second flat, which keeps paper and tape alike.
 */
const carried = (cake: Drawing) => stack(at(cake, 0, 6), at(written(['别吵'], 104, 66, 4), 0, 64));
/** One pennant, hung by somebody who was upside down. */
const pennant = (sign: string, colour: string) =>
  stack(cel('M-40,-6H40V58L0,82L-40,58z', colour), at(words(sign, 46), 0, 30, { turn: 180 }));
/**
 * The signs are in reverse order and each is turned by 180 degrees, so the garland reads 生日快乐 once
 * it is turned round as a whole. The string is drawn twice, 8 wide in ink and 4 wide in cream,
 * which leaves a dark rim of 2 on either side.
 */
const garland = stack(
  line('M-300,-30Q0,40 300,-30', INK, 8),
  line('M-300,-30Q0,40 300,-30', '#FFF1D0', 4),
  [...'乐快日生'].map((sign, i) => {
    // Four signs land at -180, -60, 60 and 180.
    const x = -180 + i * 120;
    // The parabola follows the sag of the string: about -8.5 for the outer pennants and 2.6 for
    // the inner ones. Four signs meet four colours, so the fallback is not reached.
    return at(pennant(sign, ['#FF86AE', '#FFD75E', '#7CC7E8', '#9BD66B'][i] ?? CREAM), x, 4 - (x * x) / 2600);
  }),
);
/**
 * The candles come before the box, so that its front hides their lower ends and they seem to stand
 * in it.
 */
const crate = stack(
  at(candleRow(150, false, 19, 62), 0, -54),
  at(candleRow(140, false, 19, 44), 4, -46),
  cel(roundRect(-92, -74, 184, 76, 6), '#D9A468'),
  at(words('300根', 38), 0, -35),
);
/**
 * Seven bundles, each 19 above the last and 20 high, so they overlap by 1 and show no gap. The
 * remainder shifts them by 0, 5, 10, 3, 8, 1 and 6, which looks untidy but comes out the same at
 * each drawing. The last top is at -134, where the string ends; another count needs another
 * string.
 */
const papers = stack(
  Array.from({ length: 7 }, (_, i) =>
    cel(roundRect(-82 + ((i * 17) % 12), -20 - i * 19, 160, 20, 5), i % 2 ? '#E9E0D0' : '#FFFDF4', { line: 4 }),
  ),
  line('M-20,2V-134M24,2V-134', '#D96A5A', 6),
);
/**
 * The girl is cut to 84 by 112 and laid over the glass of 88 by 116, so a margin of 2 keeps the
 * line around the glass visible.
 */
const inFrame = stack(
  cel(roundRect(-58, -72, 116, 144, 6), '#B5713F'),
  cel(roundRect(-44, -58, 88, 116, 3), '#CDE3EA', { line: 4 }),
);

/**
 * Width, height and colour of each tier, from the bottom up. The scene repeats the heights as
 * numbers to place the lights, so a changed height has to be changed there as well.
 */
const TIERS = [
  [400, 124, '#FFB7CB'],
  [314, 112, '#BFE6F5'],
  [232, 102, '#FFE08A'],
  [156, 88, '#D9C3F5'],
] as const;
/**
 * The origin is the middle of the plate. Each tier is raised by the heights of those before it:
 * the third stands at -(124 + 112) = -236. All four add up to 426, and the cake sits just above,
 * at -432. The legs are drawn first so that the table top covers their upper ends.
 */
const tower = (cake: Drawing) =>
  stack(
    [-196, 196].map((x) => cel(roundRect(x - 13, 20, 26, 84, 5), '#A8673A')),
    cel(roundRect(-262, 2, 524, 34, 9), '#D9925A', { inside: line('M-250,13H250', '#F2BC86', 5) }),
    cel(ellipse(0, 0, 236, 20), '#E9E4F2'),
    TIERS.map(([width, height, colour], i) =>
      at(cakeTier(width, height, colour), 0, -TIERS.slice(0, i).reduce((sum, [, one]) => sum + one, 0)),
    ),
    at(cake, 0, -432),
  );
/**
 * Candles for the top of one tier: a long row in front, and a short one on either side of the tier
 * above. For the lowest, side is (400 - 314) / 2 - 14 = 29, and its middle lies 173.5 from the
 * centre, between the edges at 157 and 200. The top tier has no next one, so 70 stands in for the
 * width above it.
 */
const lights = (i: number) => {
  const [width = 0] = TIERS[i] ?? [];
  const [above = 0] = TIERS[i + 1] ?? [70];
  const side = (width - above) / 2 - 14;
  return stack(
    at(candleRow(width - 30, true, 20, 26), 0, 26),
    [-1, 1].map((way) => at(candleRow(side, true, 18, 34), way * (width / 2 - side / 2 - 12), 0)),
  );
};
/**
 * Wall and floor meet at 560. The glow is painted before the bright doorway on the right, so it
 * cannot tint it; the scene lets both neighbours peep in there.
 */
const party = ownScene(
  at(wall({ up: 560, down: 0 }, '#5A4A8C', 'stripe'), 0, 560),
  at(floor({ up: 0, down: 230 }, '#7A5A80', 'wood'), 0, 560),
  at(shine(460, '#FFD98A', 0.7), 480, 380),
  cel(roundRect(652, 128, 190, 436, 8), '#B98FB0'),
  cel(path`M672,148H822V560H672z`, '#FFE9B0', { line: 4 }),
);

/**
 * The keys are the names that the scene gives to its sprites, and the numbers are the clue
 * pictures that the story lists. Scenes 2 and 3 get the same background because both answers lead
 * to the same flat. Pictures that replace each other, such as afraid and bitten or tower and
 * tasted, differ only in the cake, so a swap in place shows just the bite. The far candles get
 * narrower, 76, 54 and 32, like the stairs they stand on.
 */
export default pictures('f21465', {
  bgscene0: home(FIRST, livedIn('302', '#D98A4E'), leafOf(FIRST), at(cupboard('#E08E6A'), 236, 650)),
  bgscene1: home(
    SECOND,
    livedIn('403', '#6A9A64'),
    fill(path`M316,604H474L560,780H200z`, '#FFE9A8', { opacity: 0.35 }),
  ),
  bgscene2: home(THIRD, opposite(), leafOf(THIRD)),
  bgscene3: home(THIRD, opposite(), leafOf(THIRD)),
  bgparty: party,
  ajar: leafOf(SECOND),
  rider: live('rider', {
    mood: 'doubt',
    look: 1,
    pose: 'hold',
    armsDo: [{ to: [-30, 176] }, { to: [30, 176] }],
    holds: [undefined, at(carried(plain), -30, -6)],
  }),
  afraid: live('rider', {
    mood: 'scared',
    look: 1,
    armsDo: [{ to: [-30, 176] }, { to: [30, 176] }],
    holds: [undefined, at(carried(plain), -30, -6)],
  }),
  bitten: live('rider', {
    mood: 'scared',
    look: 1,
    armsDo: [{ to: [-30, 176] }, { to: [30, 176] }],
    holds: [undefined, at(carried(tasted), -30, -6)],
  }),
  puzzled: live('rider', { mood: 'shock', pose: 'cheeks', look: -1 }),
  lady: guest('孙姐', {
    ...LADY,
    mood: 'smug',
    look: -1,
    armsDo: [{ to: [-66, 196] }, 'hips'],
    holds: [prop('microphone', 96), undefined],
  }),
  hat,
  uncle: guest('孟伯', { ...UNCLE, mood: 'angry', pose: 'sit', armsDo: ['crossed', 'crossed'], look: 1 }),
  stand: stack(
    prop('closed-umbrella', 150, { x: -30, y: -110 }),
    line('M26,-50V-150M10,-196V-164Q10,-150 26,-150Q42,-150 42,-164V-196M26,-196V-150', INK, 17),
    line('M26,-50V-150M10,-196V-164Q10,-150 26,-150Q42,-150 42,-164V-196M26,-196V-150', '#DCE4F0', 8),
    cel('M-62,-96H62L50,0H-50z', '#7C6AC0', { inside: line('M-58,-66H58', '#9F8FE0', 9) }),
  ),
  paste: stack(
    at(cel('M-46,-15L34,-19V19L-46,15z', '#FF86AE', { inside: fill(ellipse(-6, 0, 12), '#E8455E') }), 0, -20),
    cel(roundRect(32, -32, 18, 24, 4), CREAM, { line: 4 }),
  ),
  moon: cutOut(prop('moon-cake', 70, { y: -28 }), ellipse(32, -52, 25)),
  seat: seat(),
  partySeat: seat(true),
  free: chair({ width: 124, colour: '#C98A5A' }),
  garland,
  crate,
  quiet: written(['请', '小声'], 96, 112, -5),
  mirror: mirror({ width: 104, height: 140 }),
  horn: prop('trumpet', 104),
  clock: prop('three-oclock', 112),
  papers,
  girl: stack(inFrame, clipTo(at(bust(LOOKS.ghost), 0, 60, { scale: 0.5 }), roundRect(-42, -56, 84, 112, 2))),
  key: stack(cel(ellipse(0, -44, 9), '#DCE4F0', { line: 4 }), prop('old-key', 84)),
  eye: stack(
    cel(ellipse(0, 0, 19), '#F6C945'),
    line('M-24,-16L24,16M-24,16L24,-16', INK, 19),
    line('M-24,-16L24,16M-24,16L24,-16', CREAM, 12),
  ),
  radio: prop('radio', 92),
  /** It hangs on the door's knob, and looks like somebody. */
  vest: stack(
    line('M0,0V26', INK, 5),
    cel(
      'M-34,20Q-20,50 0,50Q20,50 34,20L44,24Q40,62 54,84L50,190Q34,176 18,192Q0,176 -18,192Q-34,176 -50,190L-54,84Q-40,62 -44,24z',
      '#FDFBFF',
    ),
    [-17, 17].map((x) => cel(ellipse(x, 92, 8), '#5B5470', { line: 3 })),
    cel(ellipse(0, 122, 8), '#5B5470', { line: 3 }),
  ),
  opened: opposite(true),
  ...Object.fromEntries([76, 54, 32].map((width, i) => [`far${i + 1}`, candleRow(width, true, 18, 20)])),
  tower: tower(plain),
  tasted: tower(tasted),
  ...Object.fromEntries(TIERS.map((_, i) => [`lights${i + 1}`, lights(i)])),
  ghost: live('ghost', {
    mood: 'happy',
    look: 1,
    wears: ['crown'],
    armsDo: [{ to: [-64, 292] }, { to: [64, 292] }],
  }),
  host: live('rider', {
    mood: 'scared',
    pose: 'sit',
    look: -1,
    armsDo: [{ to: [-66, 224], goes: 'over' }, 'sit'],
    holds: [at(blower(150), 48, -14, { flip: true, turn: 8 }), undefined],
  }),
  ladyPeeps: guest('孙姐', { ...LADY, mood: 'love', look: -1 }),
  unclePeeps: guest('孟伯', { ...UNCLE, mood: 'shock', look: -1 }),
  11: prop('shortcake', 70),
  12: prop('fork-and-knife', 70),
  13: at(hat, 0, 34, { scale: 0.6 }),
  21: prop('door', 74),
  22: at(chair(), 0, 36, { scale: 0.42 }),
  23: at(
    stack(
      line('M-92,-12Q0,6 92,-12', INK, 8),
      at(pennant('生', '#9BD66B'), 44, 0),
      at(pennant('日', '#7CC7E8'), -44, 0),
    ),
    0,
    -15,
    { scale: 0.4 },
  ),
  24: prop('candle', 70),
  25: note(['嘘'], { width: 60, height: 60 }),
  31: prop('three-oclock', 70),
  32: prop('newspaper', 70),
  33: prop('framed-picture', 70),
  34: prop('old-key', 66),
  35: prop('eye', 66),
  banner: poster(
    '#6B5AA8',
    'night',
    [head({ ...LADY, mood: 'smug', look: -1 }), 151, 142, { scale: 0.74 }],
    [hat, 151, 98, { scale: 0.7 }],
  ),
});
