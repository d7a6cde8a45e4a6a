/** Two families at a round table: the mothers wrestle for the bill, and china animals on the chopstick rests tell who likes what. */
import {
  at,
  C,
  card,
  cast,
  cel,
  centred,
  type Drawing,
  dyed,
  ellipse,
  fill,
  fit,
  framed,
  guest,
  headOf,
  LOOKS,
  lantern,
  line,
  live,
  note,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  prop,
  rod,
  roundRect,
  silhouette,
  stack,
  standIn,
  words,
} from '../../../../kit/index.ts';
import { around, MIDDLE } from './seats.ts';

/** A dish; what lies under it is somebody's trick. */
const plate = (food: Drawing, rim: string = '#3F6FC8', trick?: Drawing) =>
  framed(
    stack(
      trick && at(trick, 40, 36, { turn: 24 }),
      cel(ellipse(0, 0, 60, 56), '#FFFFFF', { shade: '#DCD6E6' }),
      line(ellipse(0, 0, 50, 46), rim, 4),
      fit(food, 86, 86),
    ),
    -63,
    -71,
    126,
    142,
  );
/**
 * Puts the first slice in the middle and the others on a circle of radius 26, 2.4 radians (about
 * 137 degrees) apart, so that they spread round the plate without forming a row. Slice 1, for
 * example, lands near (-19, 18). With a radius of 17 they overlap, and later ones cover earlier
 * ones.
 */
const slices = (colour: string, inside: string, count = 5) =>
  stack(
    Array.from({ length: count }, (_, i) =>
      cel(ellipse(Math.cos(i * 2.4) * (i ? 26 : 0), Math.sin(i * 2.4) * (i ? 26 : 0), 17), colour, {
        line: 4,
        inside: fill(ellipse(Math.cos(i * 2.4) * (i ? 26 : 0), Math.sin(i * 2.4) * (i ? 26 : 0), 9), inside),
      }),
    ),
  );
/** A gourd with warts, which no one takes for a cucumber. */
const bitter = at(
  stack(
    line('M-46,0q-12,-2 -14,-14', '#4E7A2E', 7),
    cel('M-48,0Q-34,-24 0,-22T52,2Q30,24 0,22T-48,0z', '#8CCB4E', {
      inside: stack(
        [-30, -12, 6, 24].flatMap((x, i) =>
          [-12, 0, 12].map((y) => fill(ellipse(x + (y ? 4 : 0), y + (i % 2) * 3, 6, 4.5), '#5F9E34')),
        ),
      ),
    }),
  ),
  0,
  0,
  { turn: -28 },
);
/** Glass noodles, and what climbs about on them. */
const climbers = stack(prop('spaghetti', 86), prop('ant', 30, { x: -14, y: -14 }), prop('ant', 30, { x: 20, y: 4 }));
/** What lies before each seat, in their order: the cook takes every name at its word. */
const RESTS = [
  'cat',
  'lion',
  'camera',
  '',
  'deciduous-tree',
  'drooling-face',
  'paperclip',
  'dog',
  'face-vomiting',
  'nose',
  'hand-with-fingers-splayed',
  'spider',
  'tiger-face',
  'monkey',
];
/**
 * The arch for the fourth seat, whose entry in RESTS is empty. It has to be declared before rests,
 * which draws it while the module loads.
 */
const bridge = cel('M-32,12V-4Q0,-42 32,-4V12H20Q0,-18 -20,12z', '#C9CDD8', {
  line: 4,
  inside: line('M-34,-2Q0,-34 34,-2', '#8E94A8', 4),
});
/**
 * Position i belongs to dish i + 1, so RESTS must keep the order of around. The scene lays the
 * dishes at 50 and these at 122, which puts each rest 72 further out in the same column as its
 * dish.
 */
const rests = around(122).map(([x, y], i) => {
  // Two seats do not use a named prop: index 8 gets a drawn head and index 3 the bridge. Their
  // entries in RESTS still hold the place, or all later animals would move up one seat.
  const thing =
    i === 8
      ? at(centred(headOf({ mood: 'sick' })), 0, -4, { scale: 0.46 })
      : i === 3
        ? bridge
        : prop(RESTS[i] ?? '', 56, { line: 4, y: -4 });
  // All of one china, white with a blue rim.
  const china = stack(
    [-2.5, 2.5].flatMap((x) => [-2.5, 2.5].map((y) => at(silhouette(thing, '#2F4F9F'), x, y - 2, { scale: 1.18 }))),
    at(dyed(dyed(dyed(thing, '#FFFFFF'), '#FFFFFF'), '#DCEBFF'), 0, -2, { scale: 1.18 }),
    // Only what runs from the mouth is painted.
    i === 5 && cel('M10,8Q2,24 10,32Q20,34 22,24Q22,16 10,8z', '#5FB4FF', { line: 3 }),
  );
  // The bar is drawn first so that the china stands on it. around counts y upwards and a drawing
  // counts it downwards, hence the minus: seat 1 at [0, 20] is drawn at y -20, seat 8 at [0, -300]
  // at y 300.
  return at(
    stack(
      cel(roundRect(-40, 16, 80, 20, 9), '#FFFFFF', { line: 3.5, inside: line('M-40,26H40', '#3F6FC8', 5) }),
      china,
    ),
    x,
    -y,
  );
});

/** The neighbours, who at last turn round with a glass and somebody else's bill. */
const DINERS: readonly PersonOptions[] = [
  { hair: 'receding', weight: 1, outfit: 'shirt', colour: '#8FB8E8' },
  { sex: 'f', hair: 'curly', hairColour: 'brown', outfit: 'tee', colour: C.purple },
  { sex: 'f', hair: 'bob', outfit: 'tee', colour: C.yellow },
  { age: 'old', hair: 'bald', wears: ['moustache'], outfit: 'shirt', colour: '#8CC9A0' },
];
/**
 * Raised by 34 so that the hand meets it below its middle; settled lifts the slip by the same
 * amount.
 */
const glass = prop('wine-glass', 112, { y: -34 });
/**
 * Centred on its origin, to be held singly. The slips in receipts start at their lower edge
 * instead, so that turning them opens a fan.
 */
const slip = stack(
  cel('M-36,-52H36V52H-36z', '#FFFFFF', { line: 4.5 }),
  at(words('已付', 30, { colour: C.red }), 0, -26),
  line('M-22,4H22M-22,20H22M-22,36H6', '#B9AFC6', 5),
);
/** Whom they have paid for: everybody. */
const receipts = at(
  stack(
    [-34, -6, 22].map((turn) =>
      at(
        stack(
          cel('M-30,-118H30V0H-30z', '#FFFFFF', { line: 4.5 }),
          at(words('已付', 25, { colour: C.red }), 0, -92),
          line('M-18,-66H18M-18,-52H18M-18,-38H6', '#B9AFC6', 5),
        ),
        0,
        10,
        { turn },
      ),
    ),
  ),
  0,
  0,
);
/**
 * One half of the bill: -1 gives the left one with 账, 1 the right one with 单, which together make
 * the word on the whole bill. Multiplying each x by side mirrors the outline and the tear. The
 * last shift moves the origin 12 into the paper from the tear, so the hand holds paper and not the
 * edge.
 */
const torn = (side: number) =>
  at(
    stack(
      cel(
        path`M${side * 54},-76H0l${side * 12},18l${side * -14},20l${side * 16},20l${side * -16},20l${side * 14},20l${side * -8},20H${side * 54}z`,
        '#FFFFFF',
      ),
      at(words(side < 0 ? '账' : '单', 38), side * 30, -40),
      line(path`M${side * 18},0h${side * 26}M${side * 18},18h${side * 26}`, '#B9AFC6', 5),
    ),
    side * -12,
    -24,
  );
/**
 * The two neighbours mirror each other about x 500. Arms and holds are swapped together for the
 * second one, so both raise the glass on the inner side and keep the slip on the outer. The seat
 * backs come after the people because they must cover them from y 872 down.
 */
const settled = ownScreen(
  '#F3D7A8',
  fill('M0,0H1000V470H0z', '#E9C58C'),
  line('M0,470H1000', '#C98A4E', 8),
  [1, 3].map((who, i) =>
    at(
      person({
        ...DINERS[who],
        mood: i ? 'happy' : 'laugh',
        look: i ? -1 : 1,
        armsDo: i ? ['up', 'hold'] : ['hold', 'up'],
        holds: i ? [glass, at(slip, 0, -34)] : [at(slip, 0, -34), glass],
        shadow: false,
      }),
      i ? 772 : 228,
      980,
      { scale: 1.15 },
    ),
  ),
  [-1, 1].map((side) =>
    cel(roundRect(500 + side * 262 - 190, 872, 380, 600, 26), '#7A2F3C', {
      inside: line([-120, -40, 40, 120].map((x) => path`M${500 + side * 262 + x},860V1400`).join(''), '#5F2230', 7),
    }),
  ),
);
/** The table that is left over, and who goes away with the money for it. */
const unpaid = stack(
  cel(ellipse(0, 150, 470, 190), '#D8433F', { shade: '#B02F3E', line: 6 }),
  line(ellipse(0, 150, 448, 172), '#F2B75A', 6),
  [-250, 250].map((x) => stack(cel(ellipse(x, 40, 74, 24), '#FFFFFF'), line(ellipse(x, 40, 54, 14), '#3F6FC8', 4))),
);

/**
 * The fixed box has its middle at y 50 downwards, which is the [0, -50] where the scene places the
 * wall. A change of the box needs a change there too.
 */
const wall = framed(
  stack(
    fill('M-500,-500H500V600H-500z', '#F3D7A8'),
    fill('M-500,-500H500V-330H-500z', '#E9C58C'),
    line('M-500,-330H500', '#C98A4E', 8),
    [-180, 180].map((x) => at(lantern({ size: 56 }), x, -420)),
  ),
  -500,
  -500,
  1000,
  1100,
);
/**
 * Counted upwards, as in the scene: -140. The table below negates it, so its middle is drawn at y
 * 140.
 */
const [, MY] = MIDDLE;
/**
 * The turntable reaches 126 up and down from y 140, that is from 14 to 266. The first dish, at
 * around(50), is drawn at y 52 and so lies on the glass, while its rest at y -20 stays on the
 * cloth. The rests come last, or the table would cover them.
 */
const table = stack(
  cel(roundRect(-372, -MY - 208, 744, 500, 170), '#D8433F', { shade: '#B02F3E', shift: [0, -10] }),
  line(roundRect(-358, -MY - 194, 716, 392, 160), '#F2B75A', 5),
  // The turntable is of glass.
  cel(roundRect(-354, -MY - 126, 708, 252, 122), '#F7E3BD', { shade: '#E5C78F', shift: [0, -10] }),
  rests,
);

/** Where both hold the bill, from between their feet at full size. */
const GRIP = 158;
/**
 * Shared by the tug at the table and the last scene, which sets the lean back to 0. In the scene
 * she stands at x -176 at scale 1.16, so GRIP becomes about 183 and her hand ends some 7 past the
 * middle, on the bill.
 */
const yanLi: PersonOptions = { ...LOOKS.yanLi, mood: 'happy', look: 1, leans: -9 };
/**
 * The mirror image of the other mother in look and lean. From x 176 her hand comes about 7 past
 * the middle the other way, so their hands cross on the paper.
 */
const manyi: PersonOptions = { ...LOOKS.heManyi, mood: 'happy', look: -1, leans: 9 };
/**
 * Centred on its origin, so it tilts about its middle when a mother pulls. The lower edge is six
 * steps of 10, which bring the outline back from x 30 to -30; another width needs another number
 * of teeth. At 1.3 it is about 166 high, and with its middle at y 246 both hands hold it near the
 * lower edge.
 */
const bill = at(
  stack(
    cel('M-30,-64H30V64l-10,-9 -10,9 -10,-9 -10,9 -10,-9 -10,9z', '#FFFFFF', { line: 4.5 }),
    at(words('账单', 25), 0, -44),
    line('M-18,-20H18M-18,-4H18M-18,12H6M-18,28H18', '#B9AFC6', 5),
  ),
  0,
  0,
  { scale: 1.3 },
);

/**
 * Scene and rules find the pictures by these keys: 1 to 14 are the dishes in seat order, 51 is the
 * pot that the bill goes under. The banner repeats the tug at 0.68, where GRIP is about 107: the
 * hands reach x 161 and 141, on either side of the bill at 151. Change GRIP or a scale and the
 * bill has to move with it.
 */
export default pictures('f22909', {
  wall,
  table,
  settled,
  unpaid,
  bill,
  yanLi: live('yanLi', {
    ...yanLi,
    armsDo: ['hold', { to: [GRIP, 292] }],
    holds: [prop('red-envelope', 62), undefined],
  }),
  heManyi: live('heManyi', {
    ...manyi,
    armsDo: [{ to: [-GRIP, 272] }, 'hold'],
    holds: [undefined, prop('red-envelope', 62)],
  }),
  yanLiPoor: guest('严丽二', {
    ...yanLi,
    mood: 'shock',
    leans: 0,
    armsDo: [{ to: [-50, 190] }, { to: [110, 236], goes: 'over' }],
    holds: [receipts, torn(-1)],
  }),
  heManyiPoor: guest('何曼仪二', {
    ...manyi,
    mood: 'cry',
    leans: 0,
    armsDo: [{ to: [-110, 236], goes: 'over' }, { to: [50, 190] }],
    holds: [torn(1), receipts],
  }),
  grandma: live('grandma', { mood: 'smug', look: 1, pose: 'eat', holds: [undefined, prop('chopsticks', 80)] }),
  cashier: guest('收银员', {
    sex: 'f',
    hair: 'bun',
    as: 'waiter',
    mood: 'happy',
    shows: note(['您这桌', '没结'], { width: 150, height: 104 }),
  }),
  toothpicks: stack(
    rod('M-12,-30V-62M-2,-30V-70M8,-30V-64M16,-30V-58', '#F2D9A0', 4, { line: 2 }),
    cel(roundRect(-24, -42, 48, 48, 10), '#3F6FC8', { inside: line('M-30,-22H30', '#FFFFFF', 6) }),
  ),
  sticks: rod('M-5,-40V40M6,-38V42', '#C98A4E', 5, { line: 2 }),
  frame: stack(
    line(ellipse(0, 0, 38, 35), '#B98A5A', 4, { dash: '10 8' }),
    fill(ellipse(0, 0, 36, 33), '#FFFFFF', { opacity: 0.5 }),
  ),
  51: standIn(prop('teapot', 110)),
  1: plate(prop('fish', 90), '#3F6FC8', prop('red-envelope', 54)),
  2: plate(
    stack(
      [
        [-22, -14],
        [22, -14],
        [0, 20],
      ].map(([x = 0, y = 0]) => cel(ellipse(x, y, 23), '#A8603A', { line: 4 })),
    ),
    '#3F6FC8',
    prop('receipt', 54),
  ),
  3: plate(slices('#4E9A3E', '#D9F0B8'), '#E0453A'),
  4: plate(prop('steaming-bowl', 90), '#3F6FC8', prop('coin', 44)),
  5: plate(climbers),
  6: plate(prop('poultry-leg', 90), '#E0A23A'),
  7: plate(slices('#E8C08A', '#FFF6E3', 6), '#E36AA0'),
  8: plate(prop('meat-on-bone', 90)),
  9: plate(bitter, '#2E8B57'),
  10: plate(prop('curry-rice', 90), '#E0453A'),
  11: plate(prop('leafy-green', 90)),
  12: plate(stack(line('M-40,-36L34,30M-30,38L40,-30M-44,4H44', '#F2B33D', 4), prop('red-apple', 62)), '#E0A23A'),
  13: plate(prop('hot-pepper', 90), '#E0453A'),
  14: plate(prop('kiwi-fruit', 84), '#9B78F0'),
  banner: card.plain(
    '#D2433F',
    [cast('yanLi', { mood: 'happy', look: 1, armsDo: [undefined, { to: [GRIP, 292] }] }), 54, 306, { scale: 0.68 }],
    [
      cast('heManyi', { mood: 'happy', look: -1, armsDo: [{ to: [-GRIP, 272] }, undefined] }),
      248,
      306,
      { scale: 0.68 },
    ],
    [bill, 151, 84, { scale: 0.72 }],
  ),
});
