/** A game of chess from the side: whoever sits behind the evening paper thinks for a long time. */
import {
  arm,
  at,
  bundle,
  bust,
  C,
  card,
  cel,
  type Drawing,
  ellipse,
  fill,
  guest,
  INK,
  LOOKS,
  ladle,
  line,
  NOTHING,
  oldTrunk,
  ownScreen,
  type PersonOptions,
  person,
  pictures,
  pillow,
  place,
  prop,
  rod,
  roundRect,
  scene,
  stack,
  standIn,
  stoneStool,
  stoneTable,
  words,
} from '../../../../kit/index.ts';
import { BOARD, STANDS } from './stands.ts';
import texts from './texts.ts';

/** In the left hand of the picture, or before the chest; the other one points. */
const PEOPLE: Readonly<Record<number, PersonOptions & { has?: Drawing }>> = {
  1: { age: 'old', hair: 'curly', hairColour: 'white', outfit: 'tang', mood: 'smug', has: prop('white-cane', 190) },
  2: { hair: 'receding', outfit: 'vest', weight: 0.8, mood: 'calm', has: prop('folding-hand-fan', 130) },
  3: { hair: 'fringe', outfit: 'hoodie', mood: 'happy', has: prop('steaming-bowl', 120) },
  4: { sex: 'f', hair: 'tail', outfit: 'tee', colour: '#FF86AE', mood: 'laugh', has: prop('dog', 130) },
  6: { sex: 'f', hair: 'bun', outfit: 'dress', mood: 'doubt', has: at(bundle({ mood: 'cry' }), 0, 0, { scale: 0.8 }) },
  7: { sex: 'f', hair: 'curly', outfit: 'apron', colour: '#FFCB3D', mood: 'angry', has: ladle(170, 'spatula') },
  8: { hair: 'spiky', outfit: 'sport', mood: 'talk', has: prop('megaphone', 130) },
  9: { as: 'swimmer', wears: [['swimRing', '#FF6B5E']], mood: 'laugh' },
  10: { ...LOOKS.duanAn, mood: 'doubt', has: prop('open-book', 120) },
  11: { outfit: 'delivery', wears: ['helmet'], mood: 'happy', has: prop('soft-ice-cream', 110) },
  12: { as: 'cook', sex: 'f', mood: 'smug', has: prop('scroll', 100) },
  13: { ...LOOKS.boss, mood: 'sad' },
  14: { age: 'old', hair: 'bald', outfit: 'coat', mood: 'sleep' },
};
/** What they left where they stood all afternoon. */
const egg = stack(
  cel('M-34,0Q-30,-16 -8,-12Q14,-20 32,-6Q40,8 12,11Q-22,16 -34,0z', '#FFFFFF', { line: 4 }),
  cel(ellipse(0, -3, 12, 7), C.yellow, { line: 3 }),
);
/**
 * The pool comes first, then its shine, and one drop lies apart on the right.
 */
const soup = stack(
  cel('M-36,2Q-46,-8 -24,-10Q-10,-20 8,-12Q34,-18 36,-4Q50,4 28,9Q10,18 -8,11Q-28,14 -36,2z', '#F0B44C', { line: 4 }),
  line('M-20,0q8,-9 16,0t16,0t12,-3', '#FFF3C4', 5),
  cel(ellipse(52, 10, 6, 4), '#F0B44C', { line: 3 }),
);
/** Lies on the ground, with its shadow. */
const lying = (thing: Drawing, turn = 0, down = 14) =>
  stack(fill(ellipse(4, down, 36, 8), '#96697A'), at(thing, 0, 0, { turn }));
/** Two soles, and what stood beside them. */
const steps = stack(
  [-36, -10].map((x) =>
    at(cel('M-9,4Q-13,-22 0,-24T9,4zM-7,9H7Q8,22 0,22T-7,9z', '#7A5563', { line: 3 }), x, 2, { turn: 14 }),
  ),
  cel(ellipse(20, 12, 11, 8), '#3D2436', { line: 3 }),
  line('M20,-8V-18M36,0L44,-8M4,0L0,-6', '#7A5563', 4),
);
/** Four of them have left something wet, and each of it is another story. */
const spill = (colour: string, ...things: readonly Drawing[]) =>
  stack(
    cel('M-44,2Q-54,-9 -28,-12Q-12,-22 10,-14Q40,-20 44,-4Q58,6 34,11Q12,20 -10,13Q-34,17 -44,2z', colour, { line: 4 }),
    things,
  );
/**
 * Turned by 170 degrees, the ice stands almost on its head in its own puddle.
 */
const melted = spill('#FFC9DC', prop('soft-ice-cream', 76, { x: -26, y: -30, turn: 170 }));
/**
 * Three prints, each turned 10 degrees further and the middle one set higher, so they read as a
 * walk. The toes step down by one unit from the first to the last. All rows hold three numbers;
 * the zeros in the pattern are there because a plain list of numbers does not promise them.
 */
const wetFeet = stack(
  [
    [-30, 4, 64],
    [0, -10, 74],
    [30, 4, 84],
  ].map(([x = 0, y = 0, turn = 0]) =>
    at(
      stack(
        cel('M-8,16Q-12,-4 -9,-10Q0,-18 9,-10Q8,2 6,16Q0,24 -8,16z', '#8FDCF5', { line: 3 }),
        [-9, -3, 3, 9].map((toe, i) => cel(ellipse(toe, -18 + i, 3.4), '#8FDCF5', { line: 2 })),
      ),
      x,
      y,
      { turn, scale: 0.9 },
    ),
  ),
);
/**
 * Drawn upright, 68 high; CLUES turns it by 68 degrees so that it looks dropped.
 */
const tie = cel('M-9,-34H9L12,-22L15,18L0,34L-15,18L-12,-22z', C.red, {
  line: 4,
  inside: line('M-16,-8L16,-20M-16,14L16,2', C.yellow, 5),
});
const toque = cel(
  'M-24,14L-26,-8Q-44,-14 -34,-30Q-22,-40 -10,-32Q2,-46 14,-32Q32,-38 36,-22Q38,-8 26,-8L24,14z',
  '#FFFFFF',
  { line: 4 },
);
/**
 * An open line that winds from the middle outwards and ends at 46, -4. The red tip in coil is set
 * on that very point, so a new ending needs a new tip.
 */
const COIL = 'M2,2Q-14,4 -14,-6Q-10,-16 10,-14Q34,-10 28,6Q16,20 -10,17Q-40,12 -36,-8Q-28,-26 6,-26Q40,-24 46,-4';
/**
 * The dish lies under the spiral, and the smoke rises from just above the red tip.
 */
const coil = stack(
  cel(ellipse(0, 2, 62, 32), '#D5D9E6', { line: 4 }),
  rod(COIL, '#4E9A6A', 6, { line: 3.5 }),
  cel(ellipse(46, -4, 6), C.red, { line: 3 }),
  line('M48,-16q-12,-16 0,-30t0,-30', '#FFFFFF', 6),
);
/**
 * Has the same numbers as PEOPLE. There is no 5, because he sits at the table and is drawn
 * separately. The last number passed to lying is the depth of the shadow: 10 for the flat puddles,
 * more for things with some height. The final position under the feet is set further down, where
 * the pictures are named.
 */
const CLUES: Readonly<Record<number, Drawing>> = {
  1: steps,
  2: prop('leaf-fluttering-in-wind', 60),
  3: lying(soup, 0, 10),
  4: spill('#FFE14D', prop('bone', 56, { x: 8, y: -12 })),
  6: lying(prop('baby-bottle', 50), 40, 12),
  7: lying(egg, 0, 10),
  8: lying(prop('battery', 46), 84, 12),
  9: wetFeet,
  10: lying(prop('bookmark', 48)),
  11: at(melted, -24, 12),
  12: at(toque, -8, 0, { scale: 1.5 }),
  13: at(tie, 0, 0, { turn: 68 }),
  14: pillow(112),
};

/**
 * Works out the pose in which somebody points at the board from wherever he stands. The arm is
 * aimed and not drawn by hand, so moving a stand or the board in stands.ts turns the finger along.
 * What the person owns goes into the other hand.
 */
const pointing = (id: number): PersonOptions => {
  // The thing is taken out of the look, since it is no option of a person; it comes back below as
  // something held.
  const { has, ...look } = PEOPLE[id] ?? {};
  // An id without a stand counts as standing at 0, 0 in full size.
  const [, [x, y] = [0, 0], scale = 1] = STANDS.find(([one]) => one === id) ?? [];
  // The distance is divided by the scale, because the arm is described in the figure's own units:
  // 100 away at scale 0.5 is 200 for the figure.
  const [dx, dy] = [(BOARD[0] - x) / scale, (BOARD[1] - y) / scale];
  // Straight above or below counts as right.
  const isLeft = dx < 0;
  // Where the arm is taken to begin, 40 out from the middle on the side of the board. 9 and 14 are
  // on the floor and so begin at 130; the ids here have to match those of the floor pose below.
  const from = [isLeft ? -40 : 40, id === 14 || id === 9 ? 130 : 226] as const;
  // Measured from the start of the arm and not from the feet, otherwise the finger would miss a
  // board that is near.
  const way = Math.atan2(dy - from[1], dx - from[0]);
  // The hand goes 108 along that direction, however far the board is. With dx -340 and dy 626 the
  // way from -40, 226 is -300, 400, so the hand ends at about -105, 312. The const keeps it a pair
  // and not a list of any length.
  const finger = { to: [from[0] + Math.cos(way) * 108, from[1] + Math.sin(way) * 108] as const, points: true };
  const pose = id === 14 || id === 9 ? 'floor' : id === 2 ? 'sit' : 'hold';
  // The fixed options come after the look and win over it. Finger and thing take opposite slots,
  // so they never share a hand; whoever owns nothing leaves that slot undefined.
  return {
    ...look,
    pose,
    look: isLeft ? -1 : 1,
    armsDo: isLeft ? [finger, undefined] : [undefined, finger],
    holds: isLeft ? [undefined, has] : [has, undefined],
  };
};

/**
 * The edge comes first and the face covers its upper rim. Face and writing share the middle at y
 * -7, so the lower edge is what stands on the board.
 */
const disc = (text: string, colour: string) =>
  stack(
    cel('M-19,-6V4Q0,14 19,4V-6z', '#E3B778', { line: 4 }),
    cel(ellipse(0, -7, 19, 9), '#FFE9BC', { line: 4 }),
    at(words(text, 13, { colour }), 0, -7),
  );
/**
 * Shared by the game and the close view. In the close view it stands at 1350 in scale 1.5, so a
 * piece at -118 in the game corresponds to about 1173 there, close to the 1168 used.
 */
const table = stack(stoneTable({ width: 220 }));
/**
 * The fold is at x 0. The left page has seven lines below the heading; the right one has three,
 * because its photograph reaches down to y 20. The pawn sits at 46, -36, the middle of that
 * photograph.
 */
const paper = stack(
  cel('M-92,-116L0,-106L92,-116V116L0,126L-92,116z', '#F4EFE2', { inside: line('M0,-110V130', '#C9C0B0', 6) }),
  at(words('晚报', 44, { colour: INK }), -46, -74),
  line(
    'M-78,-38H-14M-78,-18H-14M-78,2H-14M-78,22H-14M-78,42H-14M-78,62H-14M-78,82H-14M14,42H78M14,62H78M14,82H78',
    '#A49C94',
    6,
  ),
  fill(roundRect(14, -92, 64, 112, 4), '#BFD3DE'),
  prop('chess-pawn', 56, { x: 46, y: -36 }),
);
/**
 * The waist is at y 0 and the soles at 142. It is just the trousers with shoes, with no body
 * above, which is why the paper has to hide what is behind it.
 */
const trousers = stack(
  cel('M-44,0H44V34L-4,40L-8,128H-44L-48,40z', '#4B5FA8'),
  cel('M-2,20H44L40,128H4z', '#4B5FA8'),
  cel('M-48,124H-6V142H-64Q-62,128 -48,124z', '#3D3550'),
  cel('M2,124H42V142H-12Q-10,128 2,124z', '#3D3550'),
);
/**
 * Both windows use him, first from behind and at the end laughing, so he has to look the same in
 * each to be recognised.
 */
const opponent: PersonOptions = { hair: 'receding', hairColour: 'white', outfit: 'vest', shadow: false };
/**
 * The person stands inside the yellow pane, the things come in front of him, and the sill comes
 * last and covers their lower edge.
 */
const lit = (who: Drawing, ...things: readonly Drawing[]) =>
  stack(
    cel(roundRect(-104, -86, 208, 172, 8), '#8A4B32'),
    cel(roundRect(-90, -74, 180, 148, 4), '#FFE58A', { inside: at(who, 0, 78, { scale: 0.62 }) }),
    things,
    cel(roundRect(-116, 74, 232, 20, 6), '#B5694A'),
  );

/** From near: whom he has been playing all evening, and whose hands have been helping. */
const finger = (sleeve: string | undefined, [x, y]: readonly [number, number], turn: number) => {
  // A negative cosine means that the angle points to the left.
  const isLeft = Math.cos((turn * Math.PI) / 180) < 0;
  // Without a sleeve the key is left out altogether instead of being passed as undefined.
  const one = arm('point', { ...(sleeve && { sleeve }), size: 0.84, length: 440 });
  // An arm to the left is mirrored first and turned afterwards, so that it does not lie upside
  // down. For 168 degrees the mirrored arm already points to 180 and needs another -12. Doing both
  // in one step would depend on which of them the kit applies first.
  return isLeft ? at(at(one, 0, 0, { flip: true }), x, y, { turn: turn - 180 }) : at(one, x, y, { turn });
};
/**
 * It stands on its handle, bristles up. The crossbar at y 10 makes the shoulders, and the hat is
 * drawn last so that it sits over the bristles. The same drawing is the small one behind the paper
 * and the large one at the end.
 */
const broom = stack(
  rod('M0,240V-130', '#C98A54', 21, { line: 5.5 }),
  rod('M-168,10H168', '#C98A54', 17, { line: 5.5 }),
  cel('M-26,-96L-128,-330Q0,-390 128,-330L26,-96z', '#F2C14E', {
    inside: line('M-18,-96L-96,-340M-10,-96L-52,-350M0,-96V-360M10,-96L52,-350M18,-96L96,-340', '#B8862F', 7),
  }),
  line('M-58,-196Q0,-180 58,-196M-44,-164Q0,-150 44,-164', C.red, 10),
  cel(roundRect(-30, -116, 60, 44, 8), C.red),
  at(
    stack(
      cel('M-206,-4Q0,-62 206,-4Q110,40 0,40T-206,-4z', '#FFE08A', {
        inside: line('M-150,4Q0,-26 150,4M-90,22Q0,6 90,22', '#D9AE4A', 5),
      }),
      cel('M-98,-8Q-92,-122 0,-126Q92,-122 98,-8Q0,18 -98,-8z', '#FFE08A', {
        inside: line('M-110,-30Q0,-2 110,-30', C.red, 26),
      }),
    ),
    0,
    -330,
    { turn: -7, scale: 0.9 },
  ),
);
const dummy = stack(
  at(stoneStool(), 20, 456, { scale: 1.9 }),
  broom,
  at(trousers, 0, 228, { scale: 1.6 }),
  at(
    stack(
      line('M-110,-146L-124,-86M110,-146L124,-86', INK, 7),
      cel('M-152,-90L150,-96L156,90L-148,96z', '#F4EFE2'),
      at(words('我回家', 82, { colour: C.red }), 2, -42),
      at(words('吃饭了', 82, { colour: C.red }), 4, 44),
    ),
    0,
    152,
    { scale: 0.9 },
  ),
);
/**
 * The ending on a full screen, painted from back to front: wall, ground, the lit window, the
 * hands, and the dummy over them. Three arms point right with angles up to 42, three point left
 * with angles from 158, and the latter are mirrored by finger.
 */
const dusk = ownScreen(
  '#F6B27A',
  line(
    'M0,480H1000M0,560H1000M0,640H1000M0,720H1000M0,800H1000M0,880H1000M180,480v80M560,480v80M520,640v80M150,720v80M420,800v80M840,640v80M170,880v80M480,560v80',
    '#E89F68',
    5,
  ),
  fill('M0,960H1000V1750H0z', '#B98790'),
  line('M0,960H1000', INK, 7),
  at(lit(bust({ ...opponent, mood: 'laugh' }, 60), prop('steaming-bowl', 56, { x: 58, y: 44 })), 320, 570, {
    scale: 1.3,
  }),
  finger(C.orange, [404, 1026], 42),
  finger(C.teal, [408, 1078], 40),
  finger(C.purple, [384, 1118], 24),
  finger(C.pink, [486, 1030], 158),
  finger(C.red, [490, 1078], 168),
  finger('#FFCB3D', [496, 1128], 178),
  at(dummy, 682, 882, { scale: 0.97 }),
);
/**
 * The parts use the coordinates of the full screen; the shift by -500 and -875 then brings its
 * middle to zero. The seven arms fan out from -66 to -114 degrees in steps of 8. The fourth stands
 * at exactly -90 and is not yet mirrored, the last three are. One has no sleeve on purpose of the
 * list, which is why finger accepts undefined.
 */
const helpers = at(
  stack(
    at(table, 440, 1350, { scale: 1.5 }),
    at(disc('炮', '#2F5D50'), 350, 1168, { scale: 1.6 }),
    at(disc('将', '#2F5D50'), 530, 1168, { scale: 1.6 }),
    rod('M398,770L428,1098M420,764L452,1098', '#D9794A', 8, { line: 3.5 }),
    at(disc('车', C.red), 440, 1106, { scale: 1.6 }),
    at(arm('fist', { size: 1.1, length: 200 }), 416, 818, { turn: 80 }),
    [C.pink, undefined, '#8A4B32', C.teal, '#4B5FA8', '#FFFFFF', '#4E9A6A'].map((sleeve, i) =>
      finger(sleeve, [268 + i * 60, i % 2 ? 1218 : 1240], -66 - i * 8),
    ),
  ),
  -500,
  -875,
);

/**
 * The lane is asked for without its trunk, table and stools, because the trunk is a picture of its
 * own here and the table and a stool belong to on5. The sun is seven ellipses over one another,
 * each of opacity 0.13 and smaller than the last: the rim is faint, and in the middle they add up
 * to 1 - 0.87 to the seventh, about 0.62.
 */
export default pictures('f22840', {
  wall: scene(
    place('lane.tree', {
      size: 'full',
      time: 'evening',
      without: ['trunk', 'table', 'stoolLeft', 'stoolRight', 'stoolBack', 'bench'],
    }),
  ),
  /** The last sun falls on the game. */
  sun: stack(
    Array.from({ length: 7 }, (_, i) => fill(ellipse(0, 0, 330 - i * 26, 150 - i * 12), '#FFE3A0', { opacity: 0.13 })),
  ),
  trunk: oldTrunk({ height: 480 }),
  branch: rod('M-160,10Q-60,-8 130,6', '#8A5A3C', 23, { line: 5.5 }),
  away: lit(bust({ ...opponent, back: true }, 60), prop('steaming-bowl', 46, { x: 62, y: 48 })),
  legs: stack(at(stoneStool(), 10, 142), trousers),
  broom: at(broom, 0, -70, { scale: 0.34 }),
  paper,
  thinks: stack(
    cel(ellipse(0, 0, 44, 26), '#FFFFFF', { line: 4 }),
    cel(ellipse(34, 34, 8), '#FFFFFF', { line: 4 }),
    words('……', 30),
  ),
  hurry: stack(
    cel('M-88,-30Q-88,-46 -72,-46H72Q88,-46 88,-30V-8Q88,8 72,8H-30L-52,30L-54,8H-72Q-88,8 -88,-8z', '#FFFFFF', {
      line: 4,
    }),
    at(words('他咋还不走棋', 27), 0, -19),
  ),
  letter: stack(
    line('M-50,-46L-30,-66M50,-46L30,-66', INK, 5),
    cel('M-86,-50H86L90,54H-90z', '#F4EFE2'),
    at(words('我回家', 44, { colour: C.red }), 0, -22),
    at(words('吃饭了', 44, { colour: C.red }), 0, 28),
  ),
  chariot: disc('车', C.red),
  dusk,
  helpers,
  thinker: stack(
    at(stoneStool(), 0, 0, { scale: 1.75 }),
    at(person({ ...LOOKS.grandpa, mood: 'doubt', side: 'right', pose: 'sit', shadow: false }), 0, 0, { scale: 1.08 }),
  ),
  coil: coil,
  cat: prop('cat', 84),
  5: standIn(bust({ ...LOOKS.grandpa, mood: 'doubt', shadow: false }), 126, 140),
  on5: stack(
    at(stoneStool(), -170, 0),
    at(person({ ...LOOKS.grandpa, mood: 'doubt', side: 'right', pose: 'sit', shadow: false }), -170, 0, {
      scale: 0.76,
    }),
    table,
    at(disc('炮', '#2F5D50'), -62, -118),
    at(disc('将', '#2F5D50'), 66, -118),
  ),
  ...Object.fromEntries(
    STANDS.flatMap(([id]) => {
      // Taken apart again as in pointing, since the small portrait holds the thing differently.
      const { has, ...look } = PEOPLE[id] ?? {};
      // Those without a thing get no pose at all, so that their hands do not close around nothing.
      const held: PersonOptions = has ? { pose: 'hold', holds: [undefined, has] } : {};
      // Three pictures for each stand: the plain number is the portrait, "on" the full figure that
      // points, and "clue" what lies on the ground. A name or clue that is not listed falls back
      // to an empty text or to NOTHING, so a new stand draws without failing.
      return [
        [String(id), standIn(bust({ ...look, ...held, shadow: false }), 126, 140)],
        [`on${id}`, guest(texts.names?.[id] ?? '', pointing(id))],
        // Behind the table they lie further off, at the foot of the wall.
        [
          `clue${id}`,
          [1, 3, 8].includes(id) ? at(CLUES[id] ?? NOTHING, 0, 2, { scale: 0.84 }) : at(CLUES[id] ?? NOTHING, 0, 32),
        ],
      ];
    }),
  ),
  banner: card.plain(
    card.ground('stripes', '#E8A765'),
    [trousers, 151, 124, { scale: 0.46 }],
    [paper, 151, 76, { scale: 0.62 }],
    [arm('point', { sleeve: C.red, size: 0.7, length: 150 }), 84, 60, { turn: 8 }],
    [arm('point', { sleeve: C.teal, size: 0.7, length: 150 }), 88, 122, { turn: -12 }],
    [at(arm('point', { sleeve: C.purple, size: 0.7, length: 150 }), 0, 0, { flip: true }), 218, 62, { turn: -8 }],
    [at(arm('point', { sleeve: C.pink, size: 0.7, length: 150 }), 0, 0, { flip: true }), 214, 124, { turn: 12 }],
  ),
});
