/** Seen from the third floor: her elbows on the sill, and far below a singer with a chair. */
import {
  anchors,
  armchair,
  at,
  bench,
  C,
  cat,
  cel,
  creature,
  type Drawing,
  deckChair,
  ellipse,
  fill,
  gradient,
  head,
  INK,
  LOOKS,
  line,
  officeChair,
  onFeet,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  poster,
  prop,
  rival,
  rockingChair,
  rod,
  roundRect,
  slipper,
  stack,
  stillCat,
  stool,
  words,
} from '../../../../kit/index.ts';

/** The yard from above: no sky, only stones, and the light of one lamp. */
const yard = (height: number, [x, y]: readonly [number, number], size: number) =>
  stack(
    fill(path`M0,0H1000V${height}H0z`, '#5E5A9A'),
    // Cobbles.
    fill(
      Array.from({ length: 12 }, (_, row) => {
        // Runs from 0 in the farthest row to 1 in the nearest. The 11 is the row count less one,
        // so it has to change along with the 12.
        const near = row / 11;
        // Half the width of a stone: 15 in the farthest row, 55 in the nearest.
        const wide = 15 + near * 40;
        // Stones sit 2.3 half-widths apart, leaving a small gap, and the count is rounded up to
        // span the 1000-wide yard: 31 in the farthest row, 9 in the nearest. Odd rows shift by
        // half a stone so that the joints do not line up. The power 1.5 packs distant rows
        // together: the first two are about 14 apart, the last two about 69, which gives the view
        // from above its depth.
        return Array.from({ length: Math.ceil(1040 / (wide * 2.3)) }, (_, i) =>
          ellipse(i * wide * 2.3 + (row % 2) * wide, 248 + near ** 1.5 * 520, wide, 5 + near * 18),
        ).join('');
      }).join(''),
      '#6561A2',
    ),
    fill(
      ellipse(x, y, size, size * 0.7),
      gradient([
        ['#FFE9A8', 0.75],
        ['#FFE9A8', 0.35],
      ]),
    ),
  );
/** Found, and better than it looks. */
const threeLegged = (colour: string, shine: string) =>
  stack(
    rod('M-30,-60L-42,-6M30,-60L42,-6M0,-60V0', '#C98A4E', 13),
    cel(roundRect(-56, -104, 112, 52, 24), colour, { inside: line('M-30,-80H30', shine, 8) }),
  );
/**
 * Kept as one drawing because it appears twice: in the singer's hand in the first round and under
 * the first listener, who must be sitting on the very stool that was sung about.
 */
const tripod = threeLegged(C.pink, '#FFC2D4');
/**
 * The same chair is the `seat` offered in the last round and, enlarged to 1.3, the one under her
 * in `sits`, so the lettering and colour carry over to the ending.
 */
const hers = stack(armchair({ colour: C.red }), at(words('鲍', 74, { colour: '#FFE08A' }), 0, -120));
/** The next one. */
const found = threeLegged(C.yellow, '#FFF3C2');
/** Whoever sits there, with the lap on the seat. */
const seated = (seat: Drawing, height: number, look: PersonOptions, scale = 1) => {
  // Pose and shadow come after the spread, so they win over whatever `look` holds. The figure's
  // own shadow is off because each fan gets one ellipse under person and chair together when the
  // pictures are registered.
  const one: PersonOptions = { ...look, pose: 'sit', shadow: false };
  // Read from the same options that are drawn, so the chair is fitted to this very figure and not
  // to a standard one; the sitting pose must already be set at this point.
  const lap = anchors(one).lap[1];
  // `height` is how high the seat surface lies in the chair's own drawing. Scaling by lap / height
  // brings that surface up or down to the lap: a lap at 120 over a seat at 96 gives 1.25. The
  // chair is stacked first so that the sitter covers it.
  return stack(at(seat, 0, 0, { scale: lap / height }), at(person(one), 0, 0, { scale }));
};
/**
 * Order matters in several places. Position i becomes `fan` i + 1, shown after round i + 1, and
 * must match the seats the singer holds up in `boy`: tripod, office chair, rocking chair, deck
 * chair, bench. Entries past index 2 are the wide ones and get a shadow of 190 instead of 92 to
 * either side. `audience` also picks its sitters by index, 4, 1 and 2, with the bench first so
 * that it lies behind the others.
 */
const FANS: readonly Drawing[] = [
  seated(tripod, 96, { ...LOOKS.chengGuo, mood: 'laugh', armsDo: ['cheer', 'cheer'] }),
  seated(officeChair(), 90, { ...LOOKS.landlady, mood: 'love', armsDo: ['cheeks', 'cheeks'] }),
  seated(rockingChair(), 62, { ...LOOKS.duanAn, mood: 'sleep', side: 'right' }),
  stack(at(deckChair(), 0, -30, { scale: 1.1 }), at(stillCat('lie', { mood: 'happy' }), -20, -34, { scale: 0.9 })),
  stack(
    at(bench({ width: 330 }), 0, 0, { scale: 1.2 }),
    at(person({ ...LOOKS.xuKe, pose: 'sit', mood: 'happy', shadow: false, tilt: 8 }), -80, 0),
    at(person({ ...LOOKS.chengNuo, pose: 'sit', mood: 'shy', shadow: false, tilt: -8 }), 80, 0),
  ),
];

/**
 * Both singers' `whole` lists have six entries, one for each digit of the level's `looks`; his
 * first five are built from the seats and the sixth leaves his hands empty. The window wings come
 * from one drawing, with `side` as -1 or 1 multiplying each x, so they mirror each other around
 * the spot where the scene puts them. In `court` the stools of a stack rise 80 apart, and their
 * sway and tilt grow with i, so the lowest stands straight and higher ones lean further. `home`
 * spaces its four stools 142 apart around the centre, from -213 to 213.
 */
export default pictures('f23250', {
  bg: ownScene(
    yard(780, [570, 520], 300),
    // The doors of the house opposite, seen from above.
    cel('M-20,-20H1020V232H-20z', '#8A6A8E', { inside: line('M-20,212H1020', '#6E5078', 12) }),
    fill('M0,235H1000V262H0z', '#3D2F66', { opacity: 0.4 }),
    [300, 560, 820].map((x) =>
      cel(path`M${x},112h90v122h-90z`, '#5B3F66', { inside: fill(path`M${x + 14},128h62v46h-62z`, '#FFE08A') }),
    ),
  ),
  girl: rival(
    'grandma',
    { side: 'right', shadow: false },
    {
      whole: [
        { mood: 'doubt', pose: 'crossed' },
        { mood: 'angry', pose: 'crossed' },
        { mood: 'smug', pose: 'think' },
        { mood: 'sad', pose: 'think' },
        { mood: 'shy', pose: 'think' },
        { mood: 'sad', pose: 'hold' },
      ],
    },
  ),
  boy: rival(
    'grandpa',
    { look: -1 },
    {
      whole: [
        ...[tripod, officeChair(), rockingChair(), at(deckChair(), 0, 40), bench({ width: 240 })].map((seat, i) => ({
          mood: (['laugh', 'happy', 'love'] as const)[i % 3],
          armsDo: [{ to: [-116, 190] }, 'hips'] as const,
          holds: [i ? at(seat, i > 2 ? -40 : -10, -12, { scale: 0.78 }) : at(seat, -30, 26), undefined],
        })),
        { mood: 'shy', pose: 'think' },
      ] as never,
    },
  ),
  spectators: creature('邻居们', person({ ...LOOKS.rider, mood: 'laugh', pose: 'cheer' })),
  ...Object.fromEntries(
    FANS.map((fan, i) => [
      `fan${i + 1}`,
      stack(fill(ellipse(0, 0, i > 2 ? 190 : 92, 22), '#2F2A5A', { opacity: 0.45 }), fan),
    ]),
  ),
  /** Her own wall under the window, and the board on it. */
  sill: stack(
    fill('M-540,20H540V400H-540z', '#C9787A'),
    line(Array.from({ length: 19 }, (_, i) => path`M${i * 60 - 540},20V400`).join(''), '#BC6A70', 16),
    cel(roundRect(-540, 0, 1080, 40, 8), '#F0DCC0', { inside: line('M-540,28H540', '#D9BC94', 8) }),
  ),
  cat: cat('sit', { look: -1 }),
  seat: hers,
  /** Whatever she says, it is hot. */
  soup: stack(
    onFeet(prop('steaming-bowl', 110)),
    line('M-34,-96q-14,-16 0,-32t0,-30M-4,-104q-14,-16 0,-32t0,-30M26,-96q-14,-16 0,-32t0,-30', '#FFFFFF', 8, {
      opacity: 0.9,
    }),
  ),
  slipper: slipper(84, C.pink),
  /** Those that he brought home before: there is hardly any floor left. */
  home: stack(
    [C.teal, C.green, C.orange, C.blue].map((colour, i) =>
      at(stool({ width: 124, colour }), i * 142 - 213, (i % 2) * 16),
    ),
  ),
  /** Her window, both wings open. */
  ...Object.fromEntries(
    [-1, 1].map((side) => [
      side < 0 ? 'leftWing' : 'rightWing',
      stack(
        cel(path`M${side * 336},-600H${side * 288}L${side * 278},20H${side * 336}z`, '#F0DCC0'),
        fill(path`M${side * 326},-580H${side * 298}L${side * 290},-20H${side * 326}z`, '#BFE3F5', { opacity: 0.85 }),
        line(path`M${side * 336},-280H${side * 280}`, '#F0DCC0', 12),
      ),
    ]),
  ),
  court: ownScreen(
    fill('M0,0H1000V1750H0z', gradient(['#4A3F92', '#FF9E86'])),
    cel(ellipse(500, 760, 250, 250), '#FFF1B8', { line: 6 }),
    cel('M-20,700H250V960H-20zM760,640H1020V960H760z', '#6B4F92', {
      inside: fill('M150,750h60v70h-60zM800,700h60v70h-60z', '#FFE08A'),
    }),
    fill('M0,950H1000V1750H0z', '#8A7AC0'),
    line('M0,950H1000', INK, 7),
    // Whoever listens has to hold what he finds.
    (
      [
        [235, 792, 4],
        [428, 716, 2],
        [561, 708, 3],
        [772, 788, 4],
      ] as const
    ).map(([x, y, count], who) =>
      Array.from({ length: count }, (_, i) =>
        at(
          threeLegged([C.teal, C.orange, C.pink, C.green, C.blue][(i * 2 + who) % 5] ?? C.teal, '#FFFFFF'),
          x + Math.sin(i * 1.9 + who) * 5 * i,
          y - i * 80,
          { turn: Math.sin(i * 2.3 + who) * 4 * i, scale: 0.85 },
        ),
      ),
    ),
  ),
  /** Whoever has listened stays, each on the chair that was sung about. */
  audience: stack(
    (
      [
        [4, -6, -300, 0.86],
        [1, -262, -176, 0.98],
        [2, 258, -176, 0.98],
      ] as const
    ).map(([i, x, y, scale]) =>
      at(stack(fill(ellipse(0, 0, i > 2 ? 190 : 92, 22), '#2F2A5A', { opacity: 0.45 }), FANS[i]), x, y, { scale }),
    ),
  ),
  sits: creature(
    '鲍奶奶',
    stack(
      at(hers, 0, 0, { scale: 1.3 }),
      person({
        ...LOOKS.grandma,
        pose: 'sit',
        mood: 'happy',
        look: -1,
        shadow: false,
        holds: [prop('steaming-bowl', 84), undefined],
      }),
    ),
  ),
  kneels: rival('grandpa', {
    side: 'right',
    pose: 'propose',
    mood: 'happy',
    armsDo: [{ to: [112, 196] }, { to: [120, 190] }],
    holds: [undefined, at(found, 36, 34)],
  }),
  head1: head(LOOKS.grandma),
  head2: head(LOOKS.grandpa),
  banner: poster('#3A3F7E', 'night', [
    person({
      ...LOOKS.grandpa,
      mood: 'laugh',
      shadow: false,
      armsDo: ['wave', 'hips'],
      holds: [at(rockingChair(), 0, 60, { scale: 0.8 }), undefined],
    }),
    180,
    300,
    { scale: 0.72 },
  ]),
});
