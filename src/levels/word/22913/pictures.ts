/** A village school of old times, seen from the yard through its wide window; spring has put everybody to sleep. */
import {
  at,
  cat,
  cel,
  ellipse,
  fill,
  head,
  INK,
  line,
  note,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  poster,
  prop,
  rival,
  rod,
  roundRect,
  stack,
  stillCat,
  words,
} from '../../../../kit/index.ts';

/**
 * Shared by every drawing of the teacher. The printed word is added only in PRINTED, so master and
 * head1, which use this one, show a clean cheek.
 */
const OLD: PersonOptions = {
  age: 'old',
  hair: 'topknot',
  hairColour: 'white',
  outfit: 'robe',
  colour: '#7C6FB0',
  wears: ['goatee'],
};
/** He has slept on the word for osmanthus. */
const PRINTED: PersonOptions = {
  ...OLD,
  bears: { face: at(words('桂', 46, { colour: '#6A4A9E' }), -32, 22, { flip: true }) },
};
/**
 * Has no look or mood of her own, since the duel, the last screen and the button head each add
 * theirs.
 */
const GIRL: PersonOptions = { sex: 'f', age: 'child', hair: 'twin', outfit: 'robe', colour: '#FF9AB0' };
/**
 * The sleep is set here, so both looks of the boy inherit it without naming a mood.
 */
const PAGE: PersonOptions = {
  age: 'child',
  hair: 'topknot',
  outfit: 'tang',
  colour: '#5FA8D3',
  mood: 'sleep',
  face: { signs: [] },
};

/** Ink; it suits him. */
const whiskers = line('M-30,8L-62,0M-30,18H-64M-30,28L-60,38M30,8L62,0M30,18H64M30,28L60,38', '#2B1B33', 6);
/**
 * Lies flat and centred for the throw in index.ts. raised turns it by -76 and shifts it so that
 * its lower end comes to about -5, 18, just below the hand that holds it.
 */
const ruler = stack(
  cel(roundRect(-70, -13, 140, 26, 5), '#D9974A'),
  line('M-50,-12v10M-25,-12v10M0,-12v10M25,-12v10M50,-12v10', '#8A5A36', 4),
);
/** Over everybody's heads. */
const raised = at(ruler, 12, -50, { turn: -76 });
/**
 * Drawn twice, leaning alone and in the boy's hand; index.ts hides the first in round 7 as he
 * takes up the second.
 */
const broom = (size: number) => prop('broom', size);
const bird = prop('bird', 56, { line: 3.5 });
const twigs = line('M-34,-4L20,-18M-22,-16L34,-4M-10,-2L6,-24', '#A9673F', 7);
/**
 * nest2 and nest3 share this very drawing, and nest4 repeats its size and offset, so the nest
 * stays put when one is swapped for the next.
 */
const emptyNest = prop('empty-nest', 100, { y: 4 });
/**
 * All distances are shares of size, so the same nest serves at 100 on his hair and at 250 at the
 * end. At 100 the outer chicks sit at x -23 and 23, y -16, and the middle one at y -10; it is
 * listed last to stand in front of them.
 */
const chicks = (size: number) =>
  stack(
    prop('empty-nest', size, { y: size * 0.06 }),
    [-1, 1, 0].map((x) => prop('hatching-chick', size * 0.46, { x: x * size * 0.23, y: -size * (x ? 0.16 : 0.1) })),
  );

/** Osmanthus cake: what he lectures on in his sleep. */
const cake = (size: number) =>
  at(
    stack(
      cel('M-50,-6L-34,-40H34L50,-6V26H-50z', '#FFF0C4'),
      fill('M-47,-6H47V24H-47z', '#FFD98A'),
      line('M-50,-6H50', INK, 4),
      [
        [-20, -26],
        [4, -17],
        [24, -28],
        [0, -34],
      ].map(([x = 0, y = 0]) => stack(fill(ellipse(x, y, 8, 3) + ellipse(x, y, 3, 6), '#F08A3C'))),
    ),
    0,
    0,
    { scale: size / 100 },
  );

/**
 * Four rectangles leave a hole from x 196 to 804 and y 92 to 612, through which the schoolroom and
 * its people are seen; whatever is to stay visible has to fit in it. The rods are painted after
 * the wall to cover the raw edges of that hole, and the grass after the whitewash it grows over.
 */
const yard = stack(
  // Whitewash below, a thatched edge above, and the frame that holds them all.
  fill('M0,0H1000V92H0zM0,0H196V780H0zM804,0H1000V780H804zM0,612H1000V780H0z', '#F4E3C4'),
  fill('M0,690H1000V780H0z', '#8CC85A'),
  line('M0,690Q120,682 240,690T480,690T720,690T1000,690', '#5FA64A', 9),
  cel(
    'M-20,-20H1020V52L960,78L900,54L840,80L780,54L720,80L660,54L600,80L540,54L480,80L420,54L360,80L300,54L240,80L180,54L120,80L60,54L-20,80z',
    '#C99A5A',
  ),
  rod('M204,88V604M796,88V604M196,92H804', '#A9673F', 18),
  [128, 872].map((x) =>
    cel(roundRect(x - 60, 92, 116, 516, 6), '#4F9FA8', {
      inside: line(path`M${x - 60},220h120M${x - 60},350h120M${x - 60},480h120M${x - 2},92v516`, '#37808A', 8),
    }),
  ),
  cel(roundRect(176, 594, 648, 30, 8), '#C98A4E'),
);
/** 勿睡, he was going to write. */
const rule = stack(
  line('M0,-14V0', INK, 5),
  cel(roundRect(-38, 0, 76, 190, 4), '#FFF6E3'),
  at(words('勿', 50), 0, 42),
  at(words('睡', 50), 0, 100),
  line('M22,122C34,136 -14,144 -4,158S16,168 10,180', '#3D2436', 6),
);
/**
 * Only what lies behind the hole in yard can be seen, so the walls need no detail further out. The
 * hills are drawn inside the round window, which cuts them to its edge.
 */
const inside = ownScene(
  '#F7D9A0',
  fill('M180,440H820V640H180z', '#D9A366'),
  cel(ellipse(664, 214, 92), '#BFE6F8', {
    inside: fill(ellipse(610, 320, 90, 70) + ellipse(720, 310, 80, 60), '#8CC85A'),
  }),
  cel(roundRect(200, 488, 600, 26, 6), '#A9673F'),
);
/**
 * index.ts builds names such as nest2 and proof4 from numbers, so the numbering has to stay. There
 * is no proof for rounds 1, 3, 7 and 9: those change the teacher, the nest or the boy instead. The
 * order in whole counts as well: the boy's look 1 has the broom, and the teacher's look 2 is the
 * drowsy one of round 9. proof8 is the sheet with the cake on it, and tapping it brings back the
 * bare sheet.
 */
export default pictures('f22913', {
  bg: inside,
  yard: yard,
  oldMan: rival(
    '老先生',
    { ...PRINTED, look: 1 },
    {
      whole: [
        { mood: 'angry', armsDo: ['hips', 'wave'], holds: [undefined, raised] },
        { mood: 'doubt', armsDo: ['hips', 'wave'], holds: [undefined, raised] },
        { pose: 'hold', mood: 'angry', face: { eyes: 'half', brow: -6, mouth: 'small', signs: [] } },
      ],
    },
  ),
  boy: rival('书童', PAGE, {
    whole: [
      { pose: 'sit', tilt: 12 },
      { pose: 'sit', armsDo: ['hold', 'hold'], tilt: 12, holds: [undefined, at(broom(200), 0, -20, { turn: -30 })] },
    ],
  }),
  girl: rival('陶琪', { ...GIRL, look: -1 }, { whole: ['cheeks happy', 'hips smug', 'think calm'] }),
  broom: at(broom(210), 0, -96, { turn: -40 }),
  rule,
  cat: cat('curl'),
  nest1: twigs,
  nest2: emptyNest,
  nest3: stack(emptyNest, at(bird, 0, -14), prop('luggage', 40, { x: 56, y: 10, line: 3.5 })),
  nest4: prop('nest-with-eggs', 100, { y: 4 }),
  nest5: chicks(100),
  book: prop('open-book', 120),
  proof2: stack(
    prop('open-book', 120),
    cel('M-56,-8Q-40,-34 4,-28Q56,-30 60,0Q64,20 48,26Q52,60 42,62Q32,60 34,28Q-44,32 -56,-8z', '#8FD0F2', { line: 4 }),
    at(words('天', 30), -26, -4, { turn: -20 }),
    at(words('地', 30), 20, 2, { turn: 24 }),
  ),
  proof4: whiskers,
  proof5: at(note(['天地'], { width: 92, height: 66 }), 10, -22, { turn: -12 }),
  proof6: prop('thong-sandal', 70),
  sock: cel('M-20,-8Q-22,-26 0,-26Q20,-26 20,-8Q20,6 0,6Q-20,6 -20,-8z', '#FFFFFF'),
  sheet: cel('M-62,-22H52L66,22H-54z', '#FFFFFF'),
  proof8: stack(cel('M-72,-46H62L76,26H-60z', '#FFFFFF'), at(cake(76), 2, -8)),
  ruler,

  /** No sleeping, it says on the wall. */
  sleeping: ownScreen(
    '#F7D9A0',
    fill(ellipse(500, 930, 330), '#FFEFC2'),
    at(rule, 216, 470, { scale: 1.5 }),
    fill('M0,1120H1000V1750H0z', '#C98A5A'),
  ),
  bench: stack(
    cel('M-520,30H520V400H-520z', '#A9673F', { inside: line('M-250,30V400M0,30V400M250,30V400', '#8A4F30', 7) }),
    cel(roundRect(-530, 0, 1060, 40, 8), '#C98A4E'),
    at(stillCat('curl'), 0, 22, { scale: 1.3 }),
  ),
  master: rival('老先生', { ...OLD, mood: 'sleep', tilt: 7, armsDo: ['hold', 'hold'] }),
  page: rival('书童', { ...PAGE, tilt: 18, pose: 'hold' }),
  /** He must not wake up. */
  awake: rival('陶琪', { ...GIRL, mood: 'wink', look: -1, armsDo: [{ to: 'mouth' }, 'hips'] }),
  chicks: chicks(250),
  head1: head(OLD),
  head2: head(GIRL),
  banner: poster(
    '#F2A65A',
    'rays',
    [head({ ...PRINTED, mood: 'sleep' }), 151, 122, { scale: 0.86 }],
    [chicks(120), 151, 56, { scale: 0.9 }],
  ),
});
