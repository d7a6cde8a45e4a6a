/** Two barbers opposite each other: one cuts round, one cuts square, and nobody stays to the end. */
import {
  at,
  C,
  card,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  framed,
  gradient,
  line,
  live,
  nobody,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  polygon,
  portrait,
  prop,
  repaired,
  rod,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * One customer's finished cut: `hair` and `behind` are outlines laid over and under the same
 * portrait, both filled with `colour`.
 */
interface Cut {
  /**
   * Spread over a default of no hair, so a look that names none leaves the head bare for the drawn
   * cut.
   */
  look: PersonOptions;
  /**
   * Shared by the finished cut, the wild hair and the offcuts, so what falls matches the head it
   * came from.
   */
  colour: string;
  /** The finished hair on a bare head of a portrait. */
  hair: string;
  /** Lies behind the head. */
  behind?: string;
}
/**
 * One outline serves for the uncut half of whoever has no beard; `customer` fills it with that
 * customer's own colour.
 */
const WILD =
  'M-56,18L-50,-8L-66,-22L-52,-38L-60,-60L-38,-62L-28,-70L-10,-66L8,-70L24,-66L42,-70L46,-56L62,-50L54,-34L66,-16L52,-4L58,18L46,6L44,-20L28,-28L12,-18L-6,-28L-24,-18L-44,-22L-46,6z';
/**
 * The number decides the shop: below 10 the cut is round, from 10 on it is square, and `customer`,
 * `mirror` and `offcuts` each test that for themselves. Renumbering a customer across 10 changes
 * the finished half, the mirror and the offcuts with it. The bush has number 16 and is missing
 * here on purpose, since it has no head.
 */
const CUTS: Record<number, Cut> = {
  3: { look: { age: 'child' }, colour: '#5A3A4C', hair: 'M-54,-10C-62,-74 62,-74 54,-10C40,-26 -40,-26 -54,-10z' },
  4: { look: { sex: 'f', age: 'child' }, colour: '#C8563A', hair: 'M-62,-20C-68,-84 68,-84 62,-20Q0,-6 -62,-20z' },
  5: {
    look: { hair: 'bald' },
    colour: '#7A4632',
    hair: 'M-46,-2C-56,68 56,68 46,-2C36,18 18,8 0,8C-18,8 -36,18 -46,-2zM-12,20H12Q0,32 -12,20z',
  },
  6: {
    look: {},
    colour: '#43304A',
    hair: 'M-44,-26Q0,-44 44,-26Q50,-60 0,-62Q-50,-60 -44,-26z',
    behind: ellipse(0, -16, 61, 53),
  },
  7: {
    look: { sex: 'f' },
    colour: '#E0A23A',
    hair: 'M-52,6C-64,-76 64,-76 52,6L46,-20Q30,-2 15,-20Q0,-2 -15,-20Q-30,-2 -46,-20z',
  },
  8: {
    look: { age: 'old' },
    colour: '#B8B0C2',
    hair: 'M-52,2Q-60,-40 -46,-44Q0,-20 46,-44Q60,-40 52,2L44,-16Q0,-6 -44,-16z',
  },
  9: {
    look: { sex: 'f', age: 'child' },
    colour: '#8A5AA8',
    hair: `M-48,-14C-56,-70 56,-70 48,-14Q0,-40 -48,-14z${ellipse(-38, -54, 17)}${ellipse(38, -54, 17)}`,
  },
  10: { look: { strong: true }, colour: '#43304A', hair: 'M-50,-18V-70H50V-18L42,-32H-42z' },
  11: { look: { sex: 'f' }, colour: '#C8563A', hair: 'M-56,34V-68H56V34H42V-14H-42V34z' },
  12: { look: {}, colour: '#4D7BD6', hair: 'M-52,26V-64H52V26H30V-38H-30V26z' },
  13: { look: { age: 'old', hair: 'bald' }, colour: '#EFEAF2', hair: 'M-40,6H40V66H-40zM-14,18V28H14V18z' },
  14: {
    look: { sex: 'f', age: 'child' },
    colour: '#E8D9B0',
    hair: 'M-48,-16V-62H48V-16L40,-30H-40zM-62,-8H-38V26H-62zM38,-8H62V26H38z',
  },
  15: { look: { sex: 'f' }, colour: '#7A4632', hair: 'M-48,-16L-44,-46H-20V-70H20V-46H44L48,-16L38,-30H-38z' },
};
/**
 * Picked by `id % 7`, so the divisor in `customer` has to follow the length of this list. Customer
 * 10 gets 10 % 7 = 3, which is 'laugh'.
 */
const MOODS = ['shock', 'smug', 'doubt', 'laugh', 'shy', 'calm', 'wink'] as const;
/**
 * Picked by `id % 5`: customers 5, 10 and 15 share the first colour, but their moods differ
 * because that list has another length.
 */
const COLOURS = ['#5CC94C', '#FFCB3D', '#4FB3F0', '#FF86AE', '#35BDB2'];
/**
 * Clipping areas that meet at x 0, so two half pictures join without a gap. Whatever reaches
 * further than 80 from the middle is cut off.
 */
const [LEFT, RIGHT] = ['M-80,-80H0V80H-80z', 'M0,-80H80V80H0z'];
/**
 * Draws a customer finished, or with `half` parted down the middle into finished and wild. Both
 * results take their frame from the same head, so swapping one for the other does not shift the
 * face. A number without a cut gives nobody.
 */
const customer = (id: number, half: boolean) => {
  const cut = CUTS[id];
  if (!cut) return nobody();
  const { look, colour, hair, behind } = cut;
  // A beard is told by a bald look and by a second outline starting with 'M-1', the gap for the
  // mouth: 'zM-12,20' for 5, 'zM-14,18' for 13. Redraw that gap with another start and the
  // customer gets wild hair on top instead.
  const isBeard = hair.includes('zM-1') && look.hair === 'bald';
  // The order of the keys matters: a look may replace 'none', while hair colour, clothes colour
  // and mood are set last and win over it.
  const head = portrait({ hair: 'none', ...look, hairColour: colour, colour: COLOURS[id % 5], mood: MOODS[id % 7] });
  // Back hair goes under the head and the cut over it; without `behind` the first layer is simply
  // empty.
  const done = stack(behind && cel(behind, colour), head, cel(hair, colour, { line: 4 }));
  if (!half) return framed(done, head.x, head.y, head.width, head.height);
  // The same head again with uncut hair, or with a ragged beard for the two bearded ones.
  const wild = stack(
    head,
    cel(
      isBeard
        ? 'M-44,0L-54,20L-44,34L-52,52L-34,50L-26,68L-8,56L8,70L20,56L38,62L40,44L54,36L44,20L50,2L30,12L-28,12z'
        : WILD,
      colour,
      { line: 4 },
    ),
  );
  const isRound = id < 10;
  // The finished half lies on the side of the shop where the customer belongs: 7 is done on the
  // left and wild on the right, 12 the other way round. The dashed line marks the parting.
  return framed(
    stack(
      clipTo(done, isRound ? LEFT : RIGHT),
      clipTo(wild, isRound ? RIGHT : LEFT),
      line('M0,-70V-30', '#FFFFFF', 3, { dash: '6 5' }),
    ),
    head.x,
    head.y,
    head.width,
    head.height,
  );
};
/** Soy sauce, for whoever has tofu hanging from her head. */
const soy = stack(
  cel(roundRect(-10, -62, 20, 26, 4), C.red),
  cel('M-12,-40H12Q30,-30 30,-10V54H-30V-10Q-30,-30 -12,-40z', '#6B3A2A'),
  cel(roundRect(-30, -4, 60, 36, 2), '#FFE7A8', { line: 3 }),
  at(words('酱油', 24), 0, 14),
);
/** A straw hat that has lost its crown leaves a ring. */
const brim = stack(
  cel(ellipse(0, 0, 64, 42), '#F2C862', { inside: line(ellipse(0, 0, 52, 32), '#D9A03F', 4) }),
  cel(ellipse(0, -3, 36, 21), '#DDEBF7'),
  line('M-34,-6l9,-9M-16,-22l5,9M10,-24l1,11M33,-10l-10,2', '#B07A1E', 5),
);
/** What a fringe is rolled on. */
const curler = (colour: string) =>
  at(
    stack(
      cel(roundRect(-54, -26, 108, 52, 18), colour, {
        inside: fill(
          [-34, -12, 10, 32].flatMap((x) => [ellipse(x, -11, 5), ellipse(x + 6, 11, 5)]).join(''),
          '#FFFFFF',
        ),
      }),
      line('M-20,-28Q-30,0 -20,28M2,-28Q-8,0 2,28M24,-28Q14,0 24,28', '#7A4632', 5),
    ),
    0,
    0,
    { turn: -18 },
  );
/** Who ran away forgot something before the mirror. Four things lie in both shops: there the cut decides. */
const LEFT_BEHIND: Record<number, Drawing> = {
  3: prop('pot-of-food', 112),
  4: prop('closed-umbrella', 112),
  5: prop('razor', 104),
  6: prop('headphone', 104),
  7: curler('#FF8FB4'),
  8: brim,
  9: prop('chopsticks', 104),
  10: prop('teacup-without-handle', 92),
  11: curler('#FF8FB4'),
  12: prop('headphone', 104),
  13: prop('razor', 104),
  14: soy,
  15: prop('chopsticks', 104),
  16: prop('watering-can', 108),
};
/**
 * The mirror takes the shape of its shop, and number 16 falls on the square side. A number with
 * nothing left behind shows empty glass.
 */
const mirror = (id: number) => {
  const isRound = id < 10;
  const frame = isRound ? ellipse(0, 0, 74, 76) : roundRect(-72, -74, 144, 148, 8);
  // Smaller than the frame by 11 on all sides in either shape, which leaves an even rim.
  const glass = isRound ? ellipse(0, 0, 63, 65) : roundRect(-61, -63, 122, 126, 4);
  return stack(
    cel(frame, isRound ? '#F08A9C' : '#5F9BD0', { line: 5 }),
    fill(glass, '#DDEBF7'),
    line('M-44,-10L-12,-44M-36,12L6,-34', '#FFFFFF', 8, { opacity: 0.9 }),
    at(LEFT_BEHIND[id] ?? nobody(), 0, 10, { scale: 0.86 }),
  );
};
function bush(done: boolean): Drawing {
  // A clipped box when done, a ragged outline before.
  const crown = done
    ? roundRect(-42, -58, 84, 74, 4)
    : 'M0,16L-34,8L-54,-18L-34,-24L-46,-52L-18,-44L-4,-68L12,-46L44,-58L36,-28L58,-14L32,4z';
  // The pot comes last and covers the foot of the stem, as the crown covers its top. Both states
  // keep one frame, so they can be exchanged in place.
  return framed(
    stack(rod('M0,10V34', '#9A6540', 5), cel(crown, '#58A845'), cel('M-30,28H30L22,66H-22z', '#D9603F')),
    -63,
    -71,
    126,
    142,
  );
}
/**
 * `customer` knows no 16, so the half state is put together here, done on the right like the other
 * square cuts.
 */
const halfBush = framed(stack(clipTo(bush(false), LEFT), clipTo(bush(true), RIGHT)), -63, -71, 126, 142);
/**
 * Keys come back as strings and are made numbers again for the remainders and comparisons. The
 * bush is not among them, so its pictures are added by hand below.
 */
const ids = Object.keys(CUTS).map(Number);
/** One pole parts the street, as high as the picture. */
const pole = (height: number) =>
  stack(
    cel(roundRect(-30, -height / 2, 60, height, 12), '#FFFFFF', {
      inside: line(
        Array.from(
          { length: Math.ceil(height / 62) + 2 },
          (_, i) => path`M-44,${i * 62 - height / 2}L44,${i * 62 - 62 - height / 2}`,
        ).join(''),
        C.red,
        20,
      ),
    }),
    [-1, 1].map((end) => cel(roundRect(-38, (end * height) / 2 - 14, 76, 28, 10), '#F2C14E')),
  );
/**
 * Both masters start from this without hair, because each brings a drawn shape of his or her own.
 */
const MASTER = { age: 'old', hair: 'none', outfit: 'masseur', pose: 'sit', shadow: false } as const;
/**
 * These two greys stand again as plain values among the offcuts on the street, so a change here
 * does not reach them.
 */
const GREY = '#A9A2BC';
const WHITE = '#F4F0FA';
/** He only knows one shape, and she another. */
const ball = cel(
  'M-52,36C-104,44 -128,-128 0,-130C128,-128 104,44 52,36Q66,0 44,-22Q0,-40 -44,-22Q-66,0 -52,36z',
  GREY,
  { inside: line('M-74,-58Q-52,-100 -8,-108', '#D8D2E6', 10) },
);
/**
 * `round` wears this and `square` wears `ball`: each master carries the other's shape. The notch
 * from -52 to 52 leaves room for the face.
 */
const cube = cel('M-92,40V-124H92V40H52V-24H-52V40z', WHITE, {
  inside: line('M-72,-102H12M-72,-84H-28', '#CFC8DE', 9),
});
/** A barber's chair from the front; whoever sits in it is drawn after it. */
const barberChair = (colour: string) =>
  stack(
    cel(roundRect(-22, -120, 44, 112, 6), '#B9C6DA'),
    cel('M-90,-14H90L104,8H-104z', '#DDE5F0'),
    cel(roundRect(-92, -330, 184, 200, 30), colour),
    cel(roundRect(-104, -172, 208, 56, 22), colour),
    [-1, 1].map((side) => cel(roundRect(side * 104 - 18, -226, 36, 92, 14), '#F7EFE2')),
  );
/** What has come off: a round cut leaves corners, a square one curls. */
const offcuts = (id: number) =>
  stack(
    [-26, -2, 22, 8, -14].map((x, i) => {
      // The last two pieces lie 10 higher and are drawn over the first three, which makes a small
      // heap.
      const y = i > 2 ? -7 : 3;
      // Corners point left or right by turns. For the first one, x -26 and y 3 give the points
      // [-39, 9], [-31, -7] and [-13, 9].
      const piece =
        id < 10 ? polygon([x - 13, y + 6], [x + (i % 2 ? 9 : -5), y - 10], [x + 13, y + 6]) : ellipse(x, y, 11, 8);
      // Number 16 has no cut and falls back to the green of the bush.
      return cel(piece, CUTS[id]?.colour ?? '#58A845', { line: 4 });
    }),
  );

/** As large as the shop is theirs. */
const large = (who: Drawing) => at(who, 0, 0, { scale: 2.05 });

/**
 * A plain number is the half-cut piece, and `done`, `back` and `link` before it give the finished
 * piece, its mirror and its offcuts. The offcuts count 3 to 16 by themselves, so a new customer
 * means extending that range as well as `CUTS` and `LEFT_BEHIND`.
 */
export default pictures('f23472', {
  ...Object.fromEntries(
    Array.from({ length: 14 }, (_, i) => [`link${i + 3}`, at(offcuts(i + 3), 0, 0, { scale: 0.72 })]),
  ),
  street: ownScreen(
    gradient(['#F7A8A0', '#FFE0A8']),
    cel('M-20,560Q-20,430 120,430H300Q440,430 440,570V1010H-20z', '#F8C3C3'),
    cel('M560,430H1020V1010H560z', '#BCD6EE'),
    at(pole(640), 500, 690),
    cel('M-20,1000H1020V1760H-20z', '#B9AFC0', { inside: line('M0,1040H1000M0,1130H1000M0,1230H1000', '#A79CB0', 6) }),
    // What has come off, round and square.
    (
      [
        [210, 1200],
        [300, 1270],
        [700, 1240],
        [790, 1180],
        [236, 1310],
        [756, 1310],
      ] as const
    ).map(([x, y], i) =>
      cel(i % 2 ? ellipse(x, y, 24, 14) : roundRect(x - 20, y - 12, 40, 24, 2), i % 3 ? '#F4F0FA' : '#A9A2BC', {
        line: 4,
      }),
    ),
  ),
  fang: live('landlady', { mood: 'smug', pose: 'crossed', shadow: false }),
  red: barberChair('#F0505F'),
  blue: barberChair('#4F8FD0'),
  square: repaired(
    '方师傅',
    {
      ...MASTER,
      sex: 'f',
      wears: ['glasses'],
      mood: 'smug',
      look: 1,
      leans: 4,
      armsDo: [undefined, { to: [112, 356], goes: 'over' }],
      holds: [undefined, prop('scissors', 112, { x: 38, y: 0, turn: -90 })],
    },
    {},
    { hair: ['face', ball] },
  ),
  round: repaired(
    '圆师傅',
    {
      ...MASTER,
      weight: 0.9,
      wears: ['moustache'],
      mood: 'smug',
      look: -1,
      leans: -4,
      armsDo: [{ to: [-112, 186], goes: 'over' }, undefined],
      holds: [prop('scissors', 112, { x: -36, y: -8, turn: 106 }), undefined],
    },
    {},
    { hair: ['face', cube] },
  ),
  // Both want him, and he has nothing to be cut.
  monk: portrait({ as: 'monk', hair: 'bald', mood: 'scared' }),
  ledge: stack(
    cel('M-520,-15H0V15H-520z', '#F08A9C', { inside: line('M-500,-6H-8', '#FFC4CC', 6) }),
    cel('M0,-15H520V15H0z', '#5F9BD0', { inside: line('M8,-6H500', '#A9CFF0', 6) }),
  ),
  wall: framed(
    stack(
      fill('M-500,-400H0V400H-500z', '#FBD3D0'),
      fill('M0,-400H500V400H0z', '#CBDFF2'),
      Array.from({ length: 24 }, (_, i) =>
        fill(ellipse(-470 + (i % 6) * 82, -350 + Math.floor(i / 6) * 200, 17), '#F5BDBD'),
      ),
      Array.from({ length: 24 }, (_, i) =>
        fill(roundRect(50 + (i % 6) * 82, -366 + Math.floor(i / 6) * 200, 32, 32, 2), '#B3CEE8'),
      ),
      // One door is round, the other one is not.
      cel('M-372,60V-190Q-372,-342 -222,-342T-72,-190V60z', '#7A3E56'),
      cel('M72,60V-342H372V60z', '#35577F'),
      at(pole(560), 0, -240),
      // Before them a shelf each, and what lies there.
      cel('M-520,40H0V420H-520z', '#F3B4B4'),
      cel('M0,40H520V420H0z', '#A9C6E4'),
      [170, 280].map((y) =>
        [-1, 1].map((side) => line(path`M${side * 12},${y + 56}H${side * 420}`, side < 0 ? '#D98A94' : '#7FA3CC', 7)),
      ),
      line('M0,40V420', '#3D2436', 6),
    ),
    -500,
    -400,
    1000,
    800,
  ),
  1: large(
    portrait(
      {
        age: 'old',
        hair: 'curly',
        hairColour: 'white',
        outfit: 'masseur',
        weight: 0.9,
        wears: ['moustache'],
        mood: 'angry',
        look: 1,
      },
      prop('scissors', 60),
    ),
  ),
  2: large(
    portrait(
      { sex: 'f', age: 'old', hair: 'bob', outfit: 'masseur', wears: ['glasses'], mood: 'angry', look: -1 },
      prop('straight-ruler', 64),
      { x: -33 },
    ),
  ),
  ...Object.fromEntries(ids.map((id) => [id, customer(id, true)])),
  ...Object.fromEntries(ids.map((id) => [`done${id}`, customer(id, false)])),
  ...Object.fromEntries([...ids, 16].map((id) => [`back${id}`, at(mirror(id), 0, 0, { scale: 0.59 })])),
  16: halfBush,
  done16: bush(true),
  banner: card.halves(
    ['#FBD3D0', [customer(6, false), 74, 108, { scale: 1.1 }]],
    ['#CBDFF2', [customer(10, false), 228, 108, { scale: 1.1 }]],
    12,
    [prop('scissors', 84), 151, 76],
  ),
});
