/** The old family home on the day of the dragon boats; by evening the eldest is eight. */
import {
  at,
  bundle,
  bust,
  C,
  calendar,
  card,
  cat,
  cel,
  changing,
  creature,
  type Drawing,
  ellipse,
  featherDuster,
  fill,
  INK,
  LOOKS,
  line,
  live,
  mix,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  plaque,
  polygon,
  prop,
  puddle,
  put,
  remote,
  rockingHorse,
  rod,
  roundRect,
  scene,
  skippingRope,
  stack,
  stool,
  thermos,
  words,
} from '../../../../kit/index.ts';

/**
 * The hands read nine o'clock, and the red arc runs anticlockwise from the lower left, under and
 * over the face, to an arrowhead at the upper left: time going backwards.
 */
const back = stack(
  cel(ellipse(0, 0, 27), '#FFE9B0'),
  line('M0,0V-15M0,0h-11', INK, 4),
  line('M-16,12A20,20 0 1 0 -18,-8', C.red, 4),
  fill('M-26,-12l12,-2l-5,12z', C.red),
);
/**
 * Neck and cap each overlap the part below by 2, so no gap shows at the joints.
 */
const soda = stack(
  cel(roundRect(-20, -30, 40, 80, 10), '#FF9B2E'),
  cel(roundRect(-10, -56, 20, 28, 5), '#FFC37A'),
  cel(roundRect(-13, -64, 26, 10, 3), '#C9D3E2', { line: 3 }),
  prop('tangerine', 30, { y: 10, line: 2 }),
);
/**
 * The tilt belongs to the inner stack, so the sparkles outside it stay upright. Number and String
 * are needed because the rows mix numbers with colours, which makes every item a union type.
 */
const kaleidoscope = stack(
  at(
    stack(
      cel(roundRect(-52, -18, 96, 36, 8), '#8E6BD6', { inside: line('M-30,-18v36M0,-18v36', C.yellow, 6) }),
      cel(ellipse(50, 0, 12, 22), '#FFFFFF'),
      [
        [50, -10, C.red],
        [50, 10, C.blue],
        [46, 0, C.yellow],
      ].map(([x, y, colour]) => fill(ellipse(Number(x), Number(y), 6), String(colour))),
    ),
    0,
    0,
    { turn: -24 },
  ),
  prop('sparkles', 40, { x: 62, y: -44, line: 3 }),
);
/**
 * The knob is drawn first, so that the body hides where it goes in. Both the swapped picture of 9
 * and the boards at the end use this at 0.78.
 */
const top = stack(
  line('M0,-58v30', INK, 8),
  cel('M-46,-28H46Q40,20 0,56Q-40,20 -46,-28z', C.red, { inside: line('M-48,-12h96M-42,8h84', C.yellow, 7) }),
  line('M-66,30q14,16 34,16M66,30q-14,16 -34,16', '#FFFFFF', 5),
);
/**
 * One path is stroked twice, ink at 21 and leather at 13, which leaves an outline of 4 on either
 * side. Change the curve in both lines or the outline slips off.
 */
const belt = stack(
  line('M-54,0C-60,-46 40,-50 50,-10S-20,34 -10,0', INK, 21),
  line('M-54,0C-60,-46 40,-50 50,-10S-20,34 -10,0', '#8A5A3C', 13),
  cel(roundRect(-68, -10, 28, 28, 5), C.yellow),
);
/**
 * Shown at 0.8 both as the second picture of 11 and on the lower board in the closing room, so it
 * keeps its size across the cut.
 */
const thePicture = stack(
  cel(roundRect(-52, -40, 104, 80, 5), '#FFE066'),
  prop('monkey-face', 46, { x: -18, y: 0, line: 3 }),
  prop('peach', 32, { x: 28, y: 10, line: 3 }),
  line('M-52,-24h104', C.red, 8),
);
/**
 * Each x serves twice, as a shift and as an angle: the first feather moves by -26 * 0.4 = -10.4
 * and leans by -26 degrees, which spreads the fan from a narrow foot. There are as many colours as
 * feathers, so the fallback red is there for the type checker.
 */
const shuttlecock = stack(
  [-26, -9, 9, 26].map((x, i) =>
    at(cel('M-9,0C-20,-60 20,-60 9,0z', [C.red, C.yellow, C.green, C.blue][i] ?? C.red), x * 0.4, 0, { turn: x }),
  ),
  cel(ellipse(0, 6, 24, 9), '#C9D3E2'),
  cel(ellipse(0, 14, 16, 6), C.yellow, { line: 3 }),
);
/**
 * The crossed legs are stroked in ink and then in wood, and lie under the cloth. Back and seat are
 * one polygon, so no seam shows at the bend.
 */
const lounger = stack(
  fill(ellipse(4, 4, 96, 12), INK, { opacity: 0.2 }),
  line('M-70,0L30,-70M60,0L-20,-60', INK, 15),
  line('M-70,0L30,-70M60,0L-20,-60', '#B98A4E', 8),
  cel(polygon([-96, -128], [-66, -136], [-20, -56], [92, -46], [88, -32], [-36, -38]), '#E9C98A'),
  line('M-74,-104l22,-8M-58,-76l22,-8M-6,-46l-4,14M30,-44l-2,12M62,-44l-2,12', '#B98A4E', 5),
);
/**
 * The origin is the hub, not the hand. The stick ends at 50, so whoever holds it has to lift it:
 * grandfather's is raised by 44, and his fist is then drawn over the lower end.
 */
const propeller = stack(
  line('M0,0V50', INK, 9),
  line('M0,0V50', '#E9C98A', 4),
  cel('M-46,-6Q-20,-16 0,0Q20,-16 46,-6Q20,10 0,0Q-20,10 -46,-6z', '#E9C98A'),
);

/**
 * For the legs, wrist and fist that inGrown draws itself; the head comes from `bust`.
 */
const SKIN = '#FBCBA6';
/**
 * The clothes and belongings that inGrown needs besides a person's look. `front` is drawn inside
 * the jacket and uses its coordinates, with the neck near -150 and the hem near 0.
 */
interface Grown {
  /**
   * Fills jacket and sleeves; the rolled cuffs are mixed from it with white, so they follow when
   * it changes.
   */
  colour: string;
  /**
   * Fills the shoes; the pale stripe above the sole is the same for everybody.
   */
  shoes: string;
  /** In the little hand. */
  holds: Drawing;
  /** What is seen of the front. */
  front: Drawing;
  /** Astride: the near leg hangs down over something. */
  rides?: boolean;
}
/** A small one in what fitted this morning: the jacket reaches the knees, both sleeves are rolled up, the shoes are boats. */
const inGrown = (look: PersonOptions, { colour, shoes, holds, front, rides = false }: Grown) => {
  // `side` is -1 or 1 and decides both shift and flip, so the toes point outwards. A shoe reaches
  // from -20 to 68 before the shift of 18, so the pair spans 172, just inside the shadow's 184.
  const boat = (side: number) =>
    at(
      cel('M-20,0V-20Q-18,-38 4,-38Q20,-38 28,-26Q64,-28 68,0z', shoes, { inside: line('M-24,-4H72', '#FFF3D6', 7) }),
      side * 18,
      0,
      { flip: side < 0 },
    );
  // The cuff is given as x, y and turn. It is not worked out from the points, so it has to be
  // moved by hand when the end of the arm moves.
  const sleeve = (points: string, cuff: readonly [number, number, number]) =>
    stack(
      rod(points, colour, 44),
      at(cel(roundRect(-30, -13, 60, 26, 12), mix(colour, '#FFFFFF', 0.45)), cuff[0], cuff[1], { turn: cuff[2] }),
    );
  // Order matters here: legs before the jacket, which covers their tops; the held thing before the
  // fist, which closes over it; the sleeve last, over the wrist. The upper part is lifted by 28,
  // which puts the lowest corners of a standing hem at -10 - 28 = -38, level with the tops of the
  // shoes. Astride, the jacket ends higher and a single leg is drawn, its end at 8 hidden in a
  // shoe that begins at 2.
  return stack(
    rides
      ? stack(rod('M22,-66L44,8', SKIN, 24), at(boat(1), 22, 40))
      : stack(
          fill(ellipse(0, 2, 92, 13), INK, { opacity: 0.16 }),
          rod('M-24,-84V-24M24,-84V-24', SKIN, 24),
          boat(-1),
          boat(1),
        ),
    at(
      stack(
        // One sleeve hangs down with nothing in it, and the hem sweeps the floor.
        cel('M-30,-150Q-76,-140 -88,-80L-112,4Q-88,18 -66,10L-44,-76z', colour, {
          inside: line('M-120,-12L-56,-6', mix(colour, '#FFFFFF', 0.45), 20),
        }),
        cel(
          rides
            ? 'M-40,-152Q-62,-100 -74,-46Q-40,-32 0,-40Q40,-32 74,-46Q62,-100 40,-152z'
            : 'M-40,-152Q-58,-90 -78,-10Q-40,4 0,-4Q40,4 78,-10Q58,-90 40,-152z',
          colour,
          { inside: front },
        ),
        at(bust({ ...look, shadow: false }, 16), 0, -148),
        rod('M78,-132L92,-164', SKIN, 20),
        at(holds, 96, -178),
        cel(ellipse(96, -176, 15), SKIN),
        sleeve('M36,-136Q66,-106 76,-122', [81, -138, 22]),
      ),
      0,
      -28,
    ),
  );
};
/**
 * Gives everybody the same scale, so their sizes can be compared. The rider calls inGrown directly
 * because it needs another pose and scale.
 */
const outgrown = (name: string, look: PersonOptions, grown: Grown) =>
  creature(name, at(inGrown(look, grown), 0, 0, { scale: 0.76 }));
/**
 * The cross bars sit at -112 and -80, below the neck and on the chest.
 */
const frogs = line('M0,-150V0M-18,-112H18M-18,-80H18', C.yellow, 6);
/**
 * The lower row is shifted by 18, so the dots at -40, 0 and 40 are followed by others at -22, 18
 * and 58.
 */
const dots = fill([-40, 0, 40].map((x) => ellipse(x, -100, 5) + ellipse(x + 18, -72, 5)).join(''), '#F4DCF8');
/**
 * The seam begins at -96, exactly where the white point ends.
 */
const collar = stack(fill('M-34,-150L0,-96L34,-150z', '#FFFFFF'), line('M0,-96V0', INK, 4));
/**
 * One cord is 8 shorter than the other, and the ink line below them outlines the pouch.
 */
const strings = stack(line('M-14,-150V-96M14,-150V-104', '#FFF3D6', 6), line('M-34,-44L-24,-76H24L34,-44', INK, 4));
/** Who they are now, and whose things they still have on. */
const SMALL = {
  grandpa: [
    { age: 'child', hair: 'curly', mood: 'laugh' },
    { colour: C.red, shoes: '#3D2F4E', holds: at(propeller, 0, -44), front: frogs },
  ],
  grandma: [
    { sex: 'f', age: 'child', hair: 'twin', mood: 'happy', wears: ['bow', 'glasses'] },
    { colour: '#9A5FA8', shoes: '#E8455E', holds: prop('rice-ball', 64, { y: -20 }), front: dots },
  ],
  mother: [
    { sex: 'f', age: 'child', hair: 'bob', hairColour: 'chestnut', mood: 'angry' },
    { colour: C.teal, shoes: '#C8456F', holds: prop('nesting-dolls', 84, { y: -30 }), front: collar },
  ],
  brother: [
    { age: 'baby', hair: 'tuft', mood: 'laugh' },
    { colour: C.orange, shoes: '#4D7BD6', holds: prop('baby-bottle', 66, { y: -20 }), front: strings },
  ],
} satisfies Record<string, [PersonOptions, Grown]>;

/** The door post is the family's ruler; counted from the middle of the screen, down. */
const POST = cel(roundRect(20, -520, 92, 650, 4), '#E9B878', { inside: line('M104,-500V120', '#C98A4E', 6) });
/**
 * Ticks start just inside the post's left edge at 20, and the name is centred at 81, short of the
 * groove at 104. Since y counts downwards, a smaller number means a taller person.
 */
const mark = (y: number, name: string, colour: string = INK) =>
  stack(line(path`M24,${y}H54`, colour, 6), at(words(name, 21, { colour }), 81, y));
/**
 * At -250 the grandfather stands highest, and the red mark at -30 is 220 below him. The closing
 * room uses the bare POST, so these marks are gone by then.
 */
const post = stack(
  POST,
  mark(-250, '爷爷'),
  mark(-222, '哥'),
  mark(-190, '妈'),
  mark(-156, '奶奶'),
  mark(-30, '我', C.red),
);
/**
 * The brackets come first, so the planks lie over their tops. The scene puts things 8, 9, 11 and
 * 12 at the same x as the toys, 196 and 316, so the planks must stay under both.
 */
const boards = stack(
  [-176, -36].map((y) =>
    stack(
      [166, 346].map((x) => cel(path`M${x},${y}h18v34z`, '#8A5A3C', { line: 4 })),
      cel(roundRect(136, y - 4, 250, 18, 4), '#C98A4E'),
    ),
  ),
);
/** What lies on the boards by then. */
const toys = stack(
  boards,
  at(kaleidoscope, 196, -212, { scale: 0.72 }),
  at(top, 316, -222, { scale: 0.78 }),
  at(thePicture, 196, -72, { scale: 0.8 }),
  at(shuttlecock, 316, -68),
);
/**
 * The origin is at the collar, so it hangs down from the hand that holds it.
 */
const jacket = stack(
  cel('M-24,-6Q0,8 24,-6L70,22L88,92L60,100L46,56V120H-46V56L-60,100L-88,92L-70,22z', C.yellow, {
    inside: stack(line('M0,0V120', '#B5713F', 6), line('M-46,52H46M-46,86H46', '#E8A830', 5)),
  }),
);
/** Head of the family since this afternoon. */
const eldest = stack(
  at(stool(), 0, 0, { scale: 0.8 }),
  at(
    person({
      ...LOOKS.chengGuo,
      outfit: 'apron',
      mood: 'angry',
      look: -1,
      armsDo: ['scold', { to: [84, 140] }],
      // Whoever has a jacket in his hand is the parent.
      holds: [undefined, jacket],
      shadow: false,
    }),
    0,
    -92,
    { scale: 0.86 },
  ),
);
/**
 * Spreads grandfather's clothes into a new object and adds `rides`, which leaves SMALL untouched:
 * the small grandfather in pair 1 still stands on both legs. The horse is drawn first, so that his
 * near leg hangs over its side.
 */
const rider = stack(
  rockingHorse('#E9B878'),
  at(inGrown(SMALL.grandpa[0], { ...SMALL.grandpa[1], rides: true }), -12, -76, { scale: 0.74 }),
);
/**
 * Used for both the playing room and the closing one, so nothing shifts at the cut. Post and
 * boards take up x 520 to 886 on the screen, on the side where the window is left out.
 */
const hall = place('countryHall.honour', {
  size: 'full',
  time: 'day',
  things: 'none',
  without: ['windowRight', 'scroll'],
});

/**
 * Post, boards and toys are drawn round the middle of the screen, which is why `home` puts them at
 * (500, 875). In `changing`, the second picture of a pair is the one the scene calls by its number
 * with "new", as in 3new. The toys on the boards are the same constants as in pairs 8, 9, 11 and
 * 12, and spreading an entry of SMALL hands outgrown its look and clothes as two arguments.
 */
export default pictures('f23683', {
  bg: scene(hall),
  calendar: calendar('5', '五月', 118),
  // The same room, and who is tallest in it.
  home: scene(hall, put(POST, 500, 875), put(toys, 500, 875)),
  eldest: creature('程果', eldest),
  rider: creature('小爷爷', rider),
  kitten: creature('经理', prop('cat', 84)),
  post,
  boards,
  topMark: stack(line('M-46,0H46', C.red, 10), at(plaque('程果最高', 26, { colour: C.red }), 0, -30)),
  stool: at(stool(), 0, 0, { scale: 0.88 }),
  token: back,
  banner: card.plain(
    card.ground('stripes', '#E8B04A'),
    [
      person({ ...LOOKS.chengGuo, outfit: 'suit', mood: 'smug', pose: 'stand', shadow: false }),
      151,
      300,
      { scale: 0.94 },
    ],
    [bundle({ hair: 'receding', mood: 'cry', wears: ['moustache'] }, '#8FC7F0'), 62, 116, { scale: 1.02, turn: 18 }],
    [bundle({ sex: 'f', hair: 'bob', hairColour: 'chestnut', mood: 'angry' }), 240, 116, { scale: 1.02, turn: -18 }],
  ),
  guo: live('chengGuo', { pose: 'crossed', mood: 'angry', outfit: 'apron' }),
  ...changing({
    1: [live('grandpa', { pose: 'hips', mood: 'calm', outfit: 'tang' }), outgrown('小爷爷', ...SMALL.grandpa)],
    2: [live('grandma', { pose: 'give', mood: 'happy' }), outgrown('小奶奶', ...SMALL.grandma)],
    3: [live('yanLi', { pose: 'scold', mood: 'angry' }), outgrown('小严丽', ...SMALL.mother)],
    4: [
      live('chengNuo', { mood: 'smug', look: 1, armsDo: ['hips', { to: [108, 206] }] }),
      outgrown('程诺', ...SMALL.brother),
    ],
    5: [cat('sit', { mood: 'smug' }), creature('经理', prop('cat', 84))],
    6: [
      prop('newspaper', 92),
      stack(
        puddle(130),
        at(cel(polygon([-56, -22], [56, -22], [34, 12], [-34, 12]), '#FFFFFF'), 0, 0),
        at(
          cel(polygon([-24, -22], [0, -66], [24, -22]), '#FFFFFF', {
            inside: line('M-10,-34h20M-6,-46h12', '#B9AFC6', 3),
          }),
          0,
          0,
        ),
      ),
    ],
    7: [thermos(), soda],
    8: [prop('glasses', 86), at(kaleidoscope, 0, 0, { scale: 0.72 })],
    9: [at(remote(86), 0, 0, { turn: 80 }), at(top, 0, 0, { scale: 0.78 })],
    10: [belt, skippingRope()],
    11: [prop('ledger', 80), at(thePicture, 0, 0, { scale: 0.8 })],
    12: [at(featherDuster(110), 0, 0), shuttlecock],
    13: [lounger, rockingHorse('#E9B878')],
  }),
});
