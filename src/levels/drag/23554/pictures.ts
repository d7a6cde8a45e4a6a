/** The zoo on lovers' evening: one booth that only sells tickets for two, and a man with half a heart. */
import {
  at,
  bust,
  C,
  card,
  cel,
  changing,
  clipTo,
  ellipse,
  fill,
  guest,
  head,
  INK,
  line,
  onFeet,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  plaque,
  polygon,
  prop,
  rollingPin,
  roundRect,
  stack,
  tree,
  words,
} from '../../../../kit/index.ts';

/**
 * Spread into the banner and into all three figures of the man. Only calm replaces the tears, by
 * naming its mood after the spread.
 */
const heartless: PersonOptions = { outfit: 'checked', hair: 'fringe', mood: 'cry' };
const lady: PersonOptions = { sex: 'f', hair: 'bob', outfit: 'coat', colour: '#4F8FD8' };
/**
 * The double pot starts with a full red surface and lays a pale half over it, bounded by an S
 * curve, so red remains on the left, where the pepper floats at x -26. The single pot is pale all
 * over. The handles come first, so that the pot covers their inner ends.
 */
const pot = (isDouble: boolean) =>
  stack(
    cel(roundRect(-78, -10, 22, 14, 5), '#5A5470'),
    cel(roundRect(56, -10, 22, 14, 5), '#5A5470'),
    cel('M-62,-12H62L50,38H-50z', '#B9BFD2'),
    cel(ellipse(0, -12, 62, 22), isDouble ? '#E8453A' : '#FFF3D0'),
    isDouble
      ? [
          fill('M0,-34C34,-34 62,-26 62,-12S34,10 0,10Q26,0 0,-12Q-26,-24 0,-34z', '#FFF3D0'),
          prop('hot-pepper', 26, { x: -26, y: -12, line: 2 }),
        ]
      : prop('seedling', 24, { y: -12, line: 2 }),
  );
/**
 * The hub is at (x, -34) and the radius is 32, which puts the tyre on the ground near y 0. A dark
 * line of 13 under a pale one of 4 leaves 4.5 of ink on either side and so reads as an outlined
 * ring.
 */
const wheel = (x: number) =>
  stack(
    line(ellipse(x, -34, 32), INK, 13),
    line(ellipse(x, -34, 32), '#8E9BBE', 4),
    line(path`M${x - 30},-34h60M${x},-64v60`, '#8E9BBE', 2.5),
  );
/**
 * The frame is drawn twice from the same path, 15 wide in ink and then 7 in red, which leaves an
 * outline of 4. The two strings must stay identical. The frame ends on the hubs at (-92, -34) and
 * (92, -34), and the saddles are drawn last to cover the tops of their posts.
 */
const tandem = stack(
  wheel(-92),
  wheel(92),
  line('M-92,-34L-56,-92L0,-34L56,-92L92,-34M-56,-92H56M-56,-92L-66,-112M0,-34L0,-104M56,-92L70,-122h20', INK, 15),
  line('M-92,-34L-56,-92L0,-34L56,-92L92,-34M-56,-92H56M-56,-92L-66,-112M0,-34L0,-104M56,-92L70,-122h20', C.red, 7),
  cel(roundRect(-84, -122, 38, 13, 6), '#4A4763'),
  cel(roundRect(-20, -114, 38, 13, 6), '#4A4763'),
);
/**
 * The post runs from the hub at -34 up to -110, and the saddle, from -122 to -108, hides its upper
 * end.
 */
const unicycle = stack(
  wheel(0),
  line('M0,-34V-110', INK, 15),
  line('M0,-34V-110', C.red, 7),
  cel(roundRect(-22, -122, 44, 14, 7), '#4A4763'),
);
/**
 * Hair and colour are looked up by the position in the row, so those lists need an entry for each
 * of the four places. Odd positions are women, which fits the long hair and the bun. The const
 * assertion keeps the hair names as literals; plain strings would be too wide for a list of fixed
 * choices.
 */
const riders = (y: number, mood: 'happy' | 'shock') =>
  [-84, -28, 28, 84].map((x, i) =>
    at(
      bust(
        {
          sex: i % 2 ? 'f' : 'm',
          hair: (['short', 'long', 'bald', 'bun'] as const)[i],
          mood,
          colour: [C.blue, C.pink, C.green, C.yellow][i],
        },
        24,
      ),
      x,
      y,
      { scale: 0.3 },
    ),
  );
/**
 * Both bodies end at y -14 (-164 + 150 and -84 + 70), so wheels and lower windows fit either of
 * them. With two decks the riders are clipped to the upper window. With one they are drawn before
 * the body, which hides them from the chest down, and the jagged line at y -84 marks where the
 * upper deck was torn off.
 */
const bus = (isDouble: boolean) =>
  stack(
    !isDouble && riders(-74, 'shock'),
    cel(roundRect(-130, isDouble ? -164 : -84, 260, isDouble ? 150 : 70, 16), '#D8404F'),
    isDouble && [
      cel(roundRect(-116, -150, 232, 46, 8), '#CFF3FF', { line: 3 }),
      clipTo(stack(riders(-100, 'happy')), roundRect(-114, -148, 228, 43, 8)),
    ],
    cel(roundRect(-116, -72, 180, 34, 7), '#CFF3FF', { line: 3 }),
    cel(roundRect(76, -72, 38, 54, 6), '#CFF3FF', { line: 3 }),
    [-74, 74].map((x) => stack(cel(ellipse(x, -14, 25), '#4A4763'), cel(ellipse(x, -14, 10), '#C9D3E2', { line: 3 }))),
    !isDouble &&
      line('M-130,-84l18,-8l14,10l18,-10l16,8l20,-8l16,10l20,-10l18,8l20,-8l18,10l22,-8l18,8l20,-8l12,8', INK, 5),
  );
/** One of the two halves of a heart, each a balloon; the broken edges fit. */
const halfHeart = (side: -1 | 1, colour: string) =>
  cel(
    side < 0
      ? 'M0,-52C-24,-104 -118,-100 -118,-22C-118,44 -50,84 0,122L16,78L-14,44L14,6L-14,-24z'
      : 'M0,-52C24,-104 118,-100 118,-22C118,44 50,84 0,122L16,78L-14,44L14,6L-14,-24z',
    colour,
    { inside: fill(ellipse(side * 70, -44, 15, 22), '#FFFFFF', { opacity: 0.55 }) },
  );
/** A strip of a couplet, hanging from its upper edge; one that is carried has a rod. */
const strip = (text: string) =>
  stack(
    cel(roundRect(-26, 0, 52, 190, 4), '#D8303F'),
    [...text].map((one, i) => at(words(one, 34, { colour: '#FFE08A' }), 0, 28 + i * 44)),
  );
/**
 * The origin is at the rod, so a hand can hold it there. The rod is drawn over the strip's upper
 * edge and is 100 long against a strip of about 73 (52 times 1.4), so it juts out on both sides.
 */
const carried = stack(
  at(strip('天长地久'), 0, 6, { scale: 1.4 }),
  line('M-50,2H50', INK, 19),
  line('M-50,2H50', '#C98A4E', 10),
);
/**
 * The lookout in the level and the ticket seller of the night are the same man; each use adds its
 * own mood.
 */
const seller: PersonOptions = {
  age: 'old',
  hair: 'receding',
  wears: ['moustache'],
  outfit: 'guard',
  colour: '#4F9FA8',
};
/**
 * Half the width is 11 at the eyepiece and 17 at the far end. With barrels at -20 and 20 the upper
 * inner edges lie at -9 and 9, just the width of the block that joins them in the lookout.
 */
const barrel = (x: number) =>
  cel(polygon([x - 11, -30], [x + 11, -30], [x + 17, 24], [x - 17, 24]), '#5A6A8C', {
    inside: line(path`M${x - 20},10h40`, C.yellow, 6),
  });
/** By guard, from the eyes to what they watch; right and down from the middle. */
const WATCHED: Readonly<Record<number, readonly (readonly [from: [number, number], to: [number, number]])[]>> = {
  7: [
    [
      [96, -422],
      [26, -186],
    ],
  ],
  8: [
    [
      [262, 122],
      [240, 184],
    ],
  ],
  9: [
    [
      [-44, -162],
      [-112, -150],
    ],
    [
      [44, -162],
      [112, -150],
    ],
  ],
  10: [
    [
      [-300, 160],
      [-294, 30],
    ],
    [
      [-284, 192],
      [-226, 204],
    ],
  ],
};
/** He looks out for couples. */
const lookout = (isDouble: boolean) =>
  stack(
    at(bust({ ...seller, mood: isDouble ? 'happy' : 'shock' }, 70), 0, 0, { scale: 0.8 }),
    isDouble
      ? at(stack(barrel(-20), barrel(20), cel(roundRect(-9, -16, 18, 18, 4), '#3F4A6E')), 0, -62)
      : at(stack(barrel(0), cel(roundRect(-8, -58, 16, 30, 4), '#7F92BC')), 18, -62, { turn: 8 }),
    [-1, 1].map((side) => cel(ellipse(isDouble ? side * 42 : 18 + side * 20, -52, 13, 12), '#FBCBA6')),
  );
/**
 * The right lens has the same place, (24, -94), in both states, so the change reads as losing the
 * left one. The single lens gets a cord in place of the bridge.
 */
const owl = (isDouble: boolean) =>
  stack(
    onFeet(prop('owl', 132)),
    isDouble
      ? [
          ...[-24, 24].map((x) =>
            cel(ellipse(x, -94, 22), '#D9F5FF', { inside: line(path`M${x - 9},-90l12,-12`, '#FFFFFF', 5) }),
          ),
          line('M-4,-96q4,-6 8,0', INK, 6),
        ]
      : [
          cel(ellipse(24, -94, 22), '#D9F5FF', { inside: line('M15,-90l12,-12', '#FFFFFF', 5) }),
          line('M40,-78Q62,-40 44,-14', C.yellow, 5),
        ],
  );
/**
 * Draws count hurdles, one behind the other. The list is reversed because later parts cover
 * earlier ones, and the nearest hurdle, index 0, has to come last.
 */
const bars = (count: number) =>
  stack(
    Array.from({ length: count }, (_, i) => {
      // Each further hurdle moves 30 right and 20 up to suggest depth: index 1 gives (30, -20).
      const [x, y] = [i * 30, -i * 20];
      const posts = path`M${-62 + x},${y}v-92M${62 + x},${y}v-92`;
      // The bar overhangs the posts by 20 on each side. For index 1 the posts stand at -32 and 92,
      // and the bar runs from -52 to 112 at y -112.
      const bar = path`M${-82 + x},${y - 92}H${82 + x}`;
      return stack(line(posts, INK, 15), line(posts, '#9FB0C8', 7), line(bar, INK, 17), line(bar, '#E0904A', 9));
    }).reverse(),
  );
/**
 * Side, pose and shadow follow the spread, so a look cannot override them. The callers pass a y of
 * about -42 to lift the half-size figure from the ground to the saddle.
 */
const cyclist = (look: PersonOptions, x: number, y = 4) =>
  at(person({ ...look, side: 'right', pose: 'ride', shadow: false }), x, y, { scale: 0.5 });
/**
 * Rides in both states of picture 3 with only the mood changed: happy on the tandem, shocked on
 * the unicycle.
 */
const him: PersonOptions = { hair: 'crew', outfit: 'hoodie', colour: C.green };
/**
 * Appears on the tandem only. She is drawn before it and he after it, so the frame passes in front
 * of her and behind him.
 */
const her: PersonOptions = { sex: 'f', hair: 'tail', outfit: 'sport', colour: C.pink };
/**
 * Each entry is the x of one yolk, so the length of the list is the number of yolks. The handle is
 * drawn first and starts at 56, inside the pan's radius of 70, so the pan covers the joint.
 */
const yolks = (places: number[]) =>
  stack(
    line('M56,6L122,22', INK, 19),
    line('M56,6L122,22', '#8A5A3C', 10),
    cel(ellipse(0, 0, 70, 30), '#4A4763'),
    fill('M-52,0C-58,-18 -28,-20 -14,-18C10,-26 50,-20 52,-3C58,14 28,18 8,16C-14,20 -46,16 -52,0z', '#FFFFFF'),
    places.map((x) => cel(ellipse(x, -4, 15, 11), '#FFB52E', { line: 3 })),
  );
/**
 * The mood follows from the number of yolks: two make him smug, one shocks him. Hands and what
 * they hold are matched by position, hence the undefined for the hand on the hip. Scaled by 1.15
 * and shifted by -112, the handle spans about -48 to 28, so x 0, where the hand grips, falls on
 * it.
 */
const cook = (places: number[]) =>
  guest('厨师', {
    as: 'cook',
    weight: 0.7,
    mood: places.length > 1 ? 'smug' : 'shock',
    look: -1,
    armsDo: [{ to: [-112, 272] }, 'hips'],
    holds: [at(yolks(places), -112, -14, { scale: 1.15 }), undefined],
  });
/**
 * Seen from behind, so that the bag is in view. The first state wears a backpack as part of the
 * figure; in the second, strap and bag are separate shapes painted over him after he is drawn.
 */
const pupil: PersonOptions = {
  age: 'child',
  hair: 'short',
  outfit: 'kid',
  colour: C.yellow,
  back: true,
  shadow: false,
};
/**
 * Top, legs and shoes share one dark colour to look like fur, with the belly as a white patch on
 * it. In the angry state the hands go to 106 on either side at height 316, where the flail's
 * sticks hang, so hands and sticks must be moved together.
 */
const panda: PersonOptions = {
  animal: 'panda',
  outfit: 'sport',
  colour: '#4A4458',
  legs: '#4A4458',
  shoes: '#4A4458',
  bears: { belly: fill(ellipse(0, 6, 34, 40), '#FFFFFF') },
  shadow: false,
};
/** Two sticks on a chain, over his head from hand to hand. */
const flail = stack(
  line('M-104,-384Q0,-470 104,-384', INK, 9),
  line('M-104,-384Q0,-470 104,-384', '#C9D3E2', 4, { dash: '8 6' }),
  line('M-96,-436Q0,-500 96,-436M-70,-476Q0,-526 70,-476', '#FFFFFF', 9),
  [-1, 1].map((side) => at(cel(roundRect(-11, -62, 22, 112, 9), '#C98A4E'), side * 106, -326, { turn: side * 6 })),
);
/**
 * The number serves only as a yes or no: 1 seats him laughing at (56, -158), 0 leaves him shocked
 * at (26, -176). He is drawn before the camel, so the animal covers whatever of him lies behind
 * it.
 */
const rider = (hump: number) =>
  at(
    person({
      age: 'child',
      hair: 'tuft',
      outfit: 'kid',
      colour: C.blue,
      pose: 'sit',
      mood: hump ? 'laugh' : 'shock',
      shadow: false,
      armsDo: ['up', 'up'],
    }),
    hump ? 56 : 26,
    hump ? -158 : -176,
    { scale: 0.4 },
  );

/** The booth: what it sells is for two, and so it is shut to him. Origin at its foot. */
const booth = (ridge = -470) =>
  stack(
    cel(roundRect(-150, -400, 300, 400, 6), '#FF9FB8', { inside: fill(path`M-150,-60H150V0H-150z`, '#E87F9C') }),
    cel(roundRect(-92, -316, 184, 150, 10), '#5A3F6E'),
    cel(path`M-186,-392L-140,${ridge}H140L186,-392z`, C.red, {
      inside: stack([-1, 0, 1].map((i) => fill(path`M${i * 96 - 24},-470h48l8,80h-64z`, '#FFFFFF'))),
    }),
    cel(roundRect(-158, -396, 316, 58, 10), '#FFF3D0'),
    at(words('只卖双人票', 42, { colour: '#C8364A' }), 0, -366),
  );
/**
 * One square for evening and night: isLate changes colours only, so positions worked out for one
 * hold for the other. The trees stand at y 880, behind a wall from 800 to 930 that hides their
 * feet, and they leave the stretch between 330 and 690 free for the booth. The caller's parts come
 * last and therefore stand in front of all this; they may be whatever stack accepts.
 */
const zoo = (isLate: boolean, ...parts: Parameters<typeof stack>) =>
  ownScreen(
    fill('M0,0H1000V1750H0z', isLate ? '#6A5AA8' : '#FFB48A'),
    fill('M0,660H1000V900H0z', isLate ? '#8F6FB8' : '#FFD0A0'),
    [40, 190, 330, 690, 830, 960].map((x, i) =>
      at(tree({ size: 1 + (i % 2) * 0.2, colour: isLate ? '#4F7F88' : '#8CC084' }), x, 880),
    ),
    // The road of the bus runs on top of the wall.
    cel('M-10,774H1010V806H-10z', isLate ? '#6F6494' : '#B7A6B8', {
      inside: line('M0,790H1000', '#FFFFFF', 4, { dash: '26 20' }),
    }),
    cel('M-10,800H1010V930H-10z', isLate ? '#8A6A9C' : '#E8A58A', {
      inside: line(
        'M0,842H1000M0,884H1000M60,800v42M220,800v42M380,800v42M620,800v42M780,800v42M940,800v42M140,842v42M300,842v42M700,842v42M860,842v42',
        isLate ? '#745788' : '#CF8870',
        5,
      ),
    }),
    fill('M-10,930H1010V1750H-10z', isLate ? '#A58AB8' : '#F3CFB0'),
    line(
      'M0,1010H1000M0,1120H1000M0,1250H1000M220,930L60,1350M780,930L940,1350M500,930V1350',
      isLate ? '#9278A8' : '#DDB392',
      5,
    ),
    parts,
  );

/**
 * In changing, the pair comes first and the single second, keyed by the thing numbers 1 to 11 that
 * the level options use. The options also hide watch7 to watch10, whose names are put together
 * below from the keys of WATCHED, so a new guard there needs a matching hide. The man is exchanged
 * from boy to torn when 11 is spent, which is why both share the name on the label and the left
 * hand's place.
 */
export default pictures('f23554', {
  bg: zoo(
    false,
    // The evening sun stands behind the booth, and he before it.
    [300, 250, 200].map((r) => fill(ellipse(500, 700, r), '#FFF0B8', { opacity: 0.28 })),
    at(
      stack(line('M-60,20V60M60,20V60', INK, 12), plaque('动物园', 40, { colour: '#4F9FA8', ink: '#FFF3D0' })),
      452,
      468,
    ),
    at(booth(), 500, 970),
  ),
  token: prop('broken-heart', 54),
  banner: card.plain(
    card.ground('rays', '#FF9FB8'),
    [head({ ...heartless }), 92, 118, { scale: 0.76 }],
    [halfHeart(-1, C.red), 254, 122, { scale: 0.5, turn: 8 }],
    [cel(roundRect(-134, -24, 268, 48, 10), '#FFF3D0'), 151, 28],
    [words('只卖双人票', 38, { colour: '#C8364A' }), 151, 28],
  ),
  counter: stack(cel(roundRect(-93, -10, 186, 26, 6), '#FFF3D0'), prop('bell', 34, { x: 66, y: -24, line: 3 })),
  boy: guest('失恋的', { ...heartless, armsDo: [{ to: [-72, 156] }, 'cover'] }),
  torn: guest('失恋的', {
    ...heartless,
    armsDo: [{ to: [-72, 156] }, { to: [112, 316] }],
    holds: [undefined, at(carried, 0, 0, { scale: 0.55 })],
  }),
  // Whom each guard keeps an eye on.
  ...Object.fromEntries(
    Object.entries(WATCHED).map(([guard, ways]) => [
      `watch${guard}`,
      stack(
        ways.map(([from, to]) => {
          // The way from the eyes to the watched spot. For guard 7, from (96, -422) to (26, -186),
          // it is (-70, 236).
          const [dx, dy] = [to[0] - from[0], to[1] - from[1]];
          // Scales the way so that, turned by a right angle, it is 26 long at any distance. For
          // guard 7 the length is about 246 and the factor about 0.106. The two ends must differ:
          // a length of zero gives Infinity here and NaN in the corners.
          const side = 26 / Math.hypot(dx, dy);
          // A triangle with its tip at the eyes and a far side 52 wide, centred on the target and
          // square to the line of sight. For guard 7 the far corners are about (1, -193) and (51,
          // -179). It is partly transparent, so what lies beneath still shows.
          return fill(
            polygon(from, [to[0] - dy * side, to[1] + dx * side], [to[0] + dy * side, to[1] - dx * side]),
            '#FFF27A',
            { opacity: 0.62 },
          );
        }),
      ),
    ]),
  ),
  half: stack(line('M4,112Q30,196 114,187', INK, 5), halfHeart(-1, C.red)),
  twins: stack(
    [-30, 30].map((x) =>
      at(
        person({
          sex: 'f',
          age: 'child',
          hair: 'twin',
          outfit: 'dress',
          colour: C.purple,
          mood: 'happy',
          shadow: false,
        }),
        x,
        0,
        { scale: 0.5 },
      ),
    ),
  ),
  stall: stack(
    cel(roundRect(-116, -84, 232, 84, 8), '#8E6BD6', {
      inside: stack([-80, 0, 80].map((x) => fill(path`M${x - 20},-84h40v84h-40z`, '#A98BE6'))),
    }),
    cel(roundRect(-126, -96, 252, 20, 6), '#FFF3D0'),
  ),
  chopsticks: prop('chopsticks', 66),
  ...changing({
    1: [at(pot(true), 0, -38), at(pot(false), 0, -38)],
    2: [
      stack(bars(2), at(prop('monkey', 84), 14, -150)),
      stack(bars(1), at(prop('monkey', 84, { turn: 180 }), 0, -50)),
    ],
    3: [
      stack(cyclist(her, -70, -42), tandem, cyclist({ ...him, mood: 'happy' }, 18, -42)),
      stack(unicycle, cyclist({ ...him, mood: 'shock' }, 4, -44)),
    ],
    4: [stack(rider(1), onFeet(prop('two-hump-camel', 250))), stack(rider(0), onFeet(prop('camel', 250)))],
    5: [
      at(person({ ...pupil, wears: [['backpack', C.blue]] }), 0, 0, { scale: 0.62 }),
      at(
        stack(
          person(pupil),
          line('M-40,-190L52,-90', INK, 17),
          line('M-40,-190L52,-90', '#2F6FB0', 9),
          cel(roundRect(20, -110, 74, 60, 10), C.blue),
        ),
        0,
        0,
        { scale: 0.62 },
      ),
    ],
    6: [bus(true), bus(false)],
    7: [owl(true), owl(false)],
    8: [cook([-20, 22]), cook([0])],
    9: [lookout(true), lookout(false)],
    10: [
      at(stack(flail, person({ ...panda, mood: 'angry', armsDo: [{ to: [-106, 316] }, { to: [106, 316] }] })), 0, 0, {
        scale: 0.52,
      }),
      at(person({ ...panda, mood: 'doubt', pose: 'hold', holds: [undefined, rollingPin(190)] }), 0, 0, { scale: 0.52 }),
    ],
    11: [
      stack(at(strip('花好月圆'), -122, 0), at(strip('天长地久'), 122, 0)),
      // A corner of the other one still sticks there.
      stack(at(strip('花好月圆'), -122, 0), cel('M96,0H148V30L134,18L122,34L110,16L96,26z', '#D8303F')),
    ],
  }),

  /** Both carry the same line, and the same heart. */
  night: zoo(
    true,
    at(booth(-438), 500, 1290, { scale: 1.5 }),
    // Over the roof, from each half to the hand that holds it.
    line('M446,546Q190,640 170,976M554,546Q800,640 813,1001', INK, 11),
    line('M446,546Q190,640 170,976M554,546Q800,640 813,1001', '#FFF3D0', 5),
  ),
  sale: guest('售票的', { ...seller, mood: 'love', armsDo: [{ to: [-60, 230] }, { to: [60, 230] }] }),
  ticket: stack(
    cel(roundRect(-84, -30, 168, 60, 6), '#FFE08A', { inside: line('M0,-30V30', '#C98A2E', 4, { dash: '7 6' }) }),
    at(words('双人票', 36, { colour: '#C8364A' }), 0, 2),
  ),
  shelf: stack(
    fill('M-222,0H222V160H-222z', '#FF9FB8'),
    fill('M-222,160H222V246H-222z', '#E87F9C'),
    cel(roundRect(-170, -12, 340, 34, 8), '#FFF3D0'),
  ),
  heart: stack(halfHeart(-1, C.red), halfHeart(1, '#FF86AE')),
  calm: guest('失恋的', {
    ...heartless,
    mood: 'love',
    look: 1,
    tilt: 14,
    legsDo: [{ to: [-70, 16] }, undefined],
    armsDo: [{ to: [-114, 328] }, { to: [96, 240] }],
    holds: [undefined, carried],
  }),
  girl: guest('姑娘', {
    ...lady,
    mood: 'laugh',
    look: -1,
    tilt: -14,
    legsDo: [undefined, { to: [74, 30] }],
    armsDo: [{ to: [-92, 240] }, { to: [98, 304] }],
    holds: [carried, undefined],
  }),
});
