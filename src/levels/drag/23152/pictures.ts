/** A rainy afternoon in a detective's office: fifteen cats line up, and none of them has ever seen a fish. */
import {
  at,
  card,
  cat,
  cel,
  type Drawing,
  ellipse,
  fill,
  framed,
  LOOKS,
  line,
  live,
  note,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  prop,
  rod,
  roundRect,
  silhouette,
  stack,
  standIn,
  stillCat,
  words,
} from '../../../../kit/index.ts';

/** What they have told him, a drawer for each statement. */
const SAID: readonly (readonly [string, string])[] = [
  ['鱼？', '啥是鱼'],
  ['报上说', '是狗'],
  ['丢了？', '别哭'],
  ['我有', '证人'],
  ['我在', '洗脸'],
  ['光顾着', '哼歌'],
  ['我在', '做梦'],
];
/**
 * Ten coats, picked by id * 7 modulo 10. As 7 and 10 share no factor, ten ids in a row hit ten
 * different entries, and neighbouring ids land far apart in the list.
 */
const COATS = [
  '#8E8AA3',
  '#4A4458',
  '#F5A04A',
  '#F1EDE4',
  '#C98A54',
  '#E8C39A',
  '#6E7FA8',
  '#A8683A',
  '#FFFFFF',
  '#D9B48A',
];
/** All but 经理's own. */
const OTHERS = COATS.filter((coat) => coat !== '#F5A04A');
/**
 * Here way is the drawer, counted from 0, and nth the seat within it. Together they pick one cell
 * of acts: 13 is third in the last drawer, so way 6 and nth 2 give the curled cat that winks.
 */
const suspect = (id: number, way: number, nth: number) => {
  // The fixed coat of 4 goes before the sum. For the others 3 gives 21 % 10 = 1, and so does 13
  // with 91 % 10, so these two share a coat.
  const coat = id === 4 ? '#F5A04A' : (COATS[(id * 7) % 10] ?? '#F1EDE4');
  // Supplies the coat for the sitting cats; those that reach or curl call stillCat themselves and
  // have to pass it on their own.
  const sits = (more: Parameters<typeof stillCat>[1]) => stillCat('sit', { coat, ...more });
  /** Two or three ways to say the same: the drawer has the words, they only have the face for it. */
  const acts: readonly (readonly (() => Drawing)[])[] = [
    [
      () => sits({ mood: 'shy', face: { eyes: 'wide' } }),
      () => sits({ mood: 'doubt', face: { eyes: 'wide' }, holds: prop('open-book', 66) }),
    ],
    [
      () => sits({ wears: ['glasses'], holds: prop('newspaper', 66) }),
      () => sits({ mood: 'smug', holds: stack(note([], { width: 62, height: 72 }), prop('dog-face', 46)) }),
    ],
    [
      () => stillCat('reach', { coat, mood: 'sad', holds: prop('roll-of-paper', 50) }),
      () => sits({ mood: 'sad', holds: prop('bouquet', 70) }),
    ],
    [
      () => sits({ mood: 'sleep', holds: prop('teddy-bear', 62) }),
      () => sits({ mood: 'smug', holds: prop('camera', 62) }),
    ],
    [() => sits({ mood: 'happy', holds: prop('tongue', 34) }), () => sits({ mood: 'sad', holds: prop('soap', 60) })],
    [
      () => stack(sits({ mood: 'calm', tilt: -24 }), prop('musical-note', 34, { x: 64, y: -150 })),
      () => sits({ mood: 'laugh', tilt: 10, holds: prop('microphone', 60) }),
    ],
    [
      () => stillCat('curl', { coat, mood: 'sleep' }),
      () => sits({ mood: 'sleep', holds: prop('bed', 70) }),
      () => stillCat('curl', { coat, mood: 'wink' }),
    ],
  ];
  // The cells are functions, so just the chosen cat gets drawn. Each row of acts is as long as its
  // row in PLACES; a cat added there without an act here would turn into the plain default cat,
  // without his coat.
  return standIn(acts[way]?.[nth]?.() ?? stillCat());
};
/** The spine of a fish, of which more shows the higher one looks. */
const bones = (length: number) =>
  stack(
    line(`M0,0H${length}`, '#3D2436', 11),
    line(`M0,0H${length}`, '#FFFFFF', 5),
    Array.from({ length: Math.floor(length / 20) }, (_, i) =>
      stack(
        line(`M${i * 20 + 8},-14L${i * 20 + 14},0L${i * 20 + 8},14`, '#3D2436', 9),
        line(`M${i * 20 + 8},-13L${i * 20 + 14},0L${i * 20 + 8},13`, '#FFFFFF', 4),
      ),
    ),
    cel(`M${length},0l24,-18v36z`, '#FFFFFF', { line: 4 }),
  );
/**
 * The same drawers as in index.ts, in the same order but counted from 0. The order within a drawer
 * matters as well, since it decides which act a cat plays.
 */
const PLACES: readonly (readonly number[])[] = [
  [3, 10],
  [12, 6],
  [5, 8],
  [14, 7],
  [4, 1],
  [9, 15],
  [2, 11, 13],
];
/** Seven drawers, brighter from one to the next: whoever sits in the light has something to hide. */
const LIGHT = ['#FFF0B0', '#FBE0A0', '#EFCF98', '#DDBE96', '#C8AC92', '#B29A8C', '#9C8986'];
/**
 * The part of a drawer behind the cats: the lit inside, three faint stripes and the card with the
 * statement. Its front edge is a separate picture, so that the cats fit in between.
 */
const drawerBack = (i: number) => {
  // Seven drawers 134 apart around the middle: drawer 0 is at -402, 3 at 0 and 6 at 402. The same
  // 134 stands in drawerFront, in the beams of light on the wall and in tiers in scene.ts;
  // changing one alone would lift the cats out of their drawers.
  const y = (i - 3) * 134;
  return stack(
    cel(path`M-366,${y - 64}H196V${y + 66}H-366z`, '#6E5A52'),
    fill(path`M-356,${y - 56}H186V${y + 66}H-356z`, LIGHT[i] ?? '#FFFFFF'),
    line(path`M-356,${y - 30}H186M-356,${y - 8}H186M-356,${y + 14}H186`, '#FFFFFF', 7, { opacity: 0.16 }),
    at(
      stack(
        cel(roundRect(-62, -46, 124, 92, 8), '#FFF9EA', { line: 4 }),
        SAID[i]?.map((said, row) => at(words(said, 31, { width: 112 }), 0, row * 38 - 19)),
      ),
      -288,
      y - 10,
    ),
  );
};
/**
 * The edge that passes in front of the cats' feet, with its handle and the fish bones.
 */
const drawerFront = (i: number) => {
  // Must stay the same sum as in drawerBack, or the front comes off its drawer.
  const y = (i - 3) * 134;
  // The bones shrink by 20 from one drawer to the next: the top one has length 124 and 6 ribs, the
  // lowest length 4 and no rib, just the tail fin.
  return stack(
    cel(path`M-374,${y + 40}H204V${y + 70}H-374z`, '#A9744E', {
      inside: line(path`M-374,${y + 46}H204`, '#C98F63', 5),
    }),
    cel(roundRect(-130, y + 48, 76, 13, 6), '#F2C94C', { line: 4 }),
    at(bones(Math.max(0, (6 - i) * 20 + 4)), 20, y + 54, { scale: 0.86 }),
  );
};
/**
 * Drives the backs, the fronts and the beams of light alike. The ladder adds 7, 8 and 9 for ten
 * rungs, from -440 to 424, which keeps them within its rails of 480 up and down.
 */
const SEVEN = [0, 1, 2, 3, 4, 5, 6];

/** Every cat is on his list, and each has its tick. */
const notes = stack(
  prop('spiral-notepad', 96),
  [-16, 6, 28].map((y) => stack(at(prop('cat-face', 21), -22, y), line(path`M-4,${y}l6,7l13,-15`, '#E0453A', 5))),
  at(prop('pencil', 60), 40, -26),
);
/**
 * The cut end lies near the origin, so a turn swings the fin and leaves the end in the pocket.
 */
const theTail = stack(
  cel('M-16,6Q-30,-40 -12,-70L-46,-118Q0,-104 6,-92Q18,-112 62,-118L26,-68Q34,-30 18,6z', '#6FB7E8', {
    inside: line('M-8,-20q10,8 22,0M-6,-44q10,8 20,0', '#3F86C0', 5),
  }),
);
/**
 * The look is spread first, so the fields after it win. The entries of holds go with those of
 * armsDo: the arm that gives has the notes, the other one nothing.
 */
const DETECTIVE: PersonOptions = {
  ...LOOKS.duanAn,
  outfit: 'coat',
  colour: '#C98A4E',
  legs: '#7A4632',
  look: -1,
  armsDo: ['give', 'hold'],
  holds: [at(notes, -8, -70), undefined],
};
/**
 * The tail is painted before the pocket, which hides its lower end. The rule in index.ts later
 * shifts and tilts this whole picture, pocket included.
 */
const pocketful = stack(
  at(theTail, 0, 36, { turn: 14, scale: 0.9 }),
  cel('M-36,0H36L30,56H-30z', '#B5773C', { inside: line('M-36,10H36', '#8F5A2A', 5) }),
);

/** In the end it hangs out for all to see. */
const wholeTail = stack(
  at(theTail, 0, -8, { turn: 22 }),
  cel('M-34,0H34L28,44H-28z', '#B5773C', { inside: line('M-34,10H34', '#8F5A2A', 5) }),
);

/**
 * Wall and fronts share one frame, 1000 by 1040 from -500, -520, and have to keep it, because they
 * are laid over each other with the cats between them. The cats are entered under their ids, which
 * is how the ranking finds them.
 */
export default pictures('f23152', {
  wall: framed(
    stack(
      fill('M-500,-520H500V520H-500z', '#7E8AA8'),
      SEVEN.map((i) =>
        fill(
          path`M204,${(i - 3) * 134 - 50}L500,${(i - 3) * 134 - 110}v60L204,${(i - 3) * 134 + 10}z`,
          LIGHT[i] ?? '',
          { opacity: 0.35 },
        ),
      ),
      cel('M-378,-480H208V480H-378z', '#8A5E42'),
      SEVEN.map(drawerBack),
    ),
    -500,
    -520,
    1000,
    1040,
  ),
  ...Object.fromEntries(PLACES.flatMap((ids, way) => ids.map((id, nth) => [id, suspect(id, way, nth)]))),
  nobody: standIn(silhouette(stillCat('sit'), '#DDD3BF'), 90, 104),
  fronts: framed(stack(SEVEN.map(drawerFront)), -500, -520, 1000, 1040),
  ladder: stack(
    rod('M-52,-480V480M52,-480V480', '#E0A860', 13),
    SEVEN.concat(7, 8, 9).map((i) => rod(path`M-52,${i * 96 - 440}H52`, '#E0A860', 11)),
  ),
  duanAn: live('duanAn', { ...DETECTIVE, mood: 'doubt', shadow: false }),
  pocketful,
  evidence: wholeTail,
  bowl: stack(
    cel('M-26,-74H26Q56,-54 50,-26Q44,0 22,0H-22Q-44,0 -50,-26Q-56,-54 -26,-74z', '#D6F1FB', {
      inside: fill('M-60,-50Q0,-40 60,-50V10H-60z', '#8FD0F0'),
    }),
    prop('tropical-fish', 52, { y: -26 }),
  ),
  /** All of it hangs from its whiskers. */
  greedy: stack(
    stillCat('sit', { coat: '#6E7FA8', mood: 'happy' }),
    at(bones(50), 14, -88, { turn: 24, scale: 0.9 }),
    at(bones(24), -52, -84, { turn: 100, scale: 0.8 }),
  ),
  toy: stillCat('sit', { coat: '#FF9CB5', face: { eyes: 'wide' } }),
  confessed: ownScreen(
    fill('M0,0H1000V1750H0z', '#6E4A3C'),
    fill(ellipse(600, 960, 420, 520), '#B9855A'),
    // All of them point at the same pocket.
    [0, 1, 2].map((row) => {
      // Three shelves, at 700, 870 and 1040.
      const y = 700 + row * 170;
      // The top shelf has two cats, the others one each. The coats come from entries 0, 5, 2 and 4
      // of OTHERS, so no two are alike; the 9 is the length of that list. The board is painted
      // after its cats and covers their feet.
      return stack(
        [0, 1].slice(0, row ? 1 : 2).map((k) =>
          at(
            stillCat('reach', {
              coat: OTHERS[(row * 2 + k * 5) % 9] ?? '',
              mood: 'shy',
              face: { eyes: 'wide' },
              look: 1,
            }),
            214 + k * 160,
            y,
            { scale: 0.96 },
          ),
        ),
        cel(path`M100,${y - 4}H500V${y + 22}H100z`, '#A9744E', { inside: line(path`M100,${y + 2}H500`, '#C98F63', 5) }),
      );
    }),
    cel('M-20,1190H1020V1760H-20z', '#C98F6A', { inside: line('M0,1250H1000M0,1320H1000', '#B57C58', 6) }),
  ),
  accuser: cat('reach', { mood: 'smug', look: 1 }),
  banner: card.whole(
    '#5A5F7A',
    stillCat('sit', { mood: 'shy', face: { eyes: 'wide' } }),
    { x: 141, y: 236, scale: 1.32 },
    [at(bones(60), 0, 0, { turn: -20 }), 212, 162],
  ),
});
