/** The house from the street: grandmother above, the grocer below, and a rope between them. */
import {
  at,
  atWindow,
  C,
  card,
  cel,
  centred,
  type Drawing,
  dyed,
  ellipse,
  fill,
  frontWindow,
  gradient,
  guest,
  halfHidden,
  LOOKS,
  ladle,
  line,
  live,
  type Mood,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  plaque,
  prop,
  rod,
  roundRect,
  sill,
  springOnion,
  stack,
  steaming,
  stillCat,
  WOOD,
  words,
} from '../../../../kit/index.ts';

/**
 * Cuff and dots are drawn inside the outline. The cuff's path is wider than the mitten on purpose,
 * so it reaches the edge on both sides.
 */
const mitt = cel('M-30,44V-20Q-30,-48 0,-48Q30,-48 30,-20V-6Q44,-22 52,-8Q56,8 30,24V44z', C.red, {
  inside: stack(
    fill('M-40,26H60V50H-40z', '#FFFFFF'),
    fill(ellipse(-10, -20, 6) + ellipse(12, -28, 6) + ellipse(4, 0, 6), '#FFC0C8'),
  ),
});
/**
 * The basket asks for 10 to 17, in that order; 18 to 27 are never asked for and only make the
 * choice harder. Eighteen in all fill the stall, three to a crate, three crates to a row, two
 * rows.
 */
const goods = {
  10: prop('onion', 88),
  11: prop('candle', 92),
  12: centred(mitt),
  13: prop('roasted-sweet-potato', 86),
  14: prop('mirror', 84),
  15: prop('tangerine', 86),
  16: stack(prop('thread', 70, { x: -12 }), prop('sewing-needle', 50, { x: 18, y: 10 })),
  17: prop('chopsticks', 88),
  18: prop('garlic', 86),
  19: prop('light-bulb', 88),
  20: prop('boxing-glove', 86),
  21: prop('candy', 86),
  22: prop('scissors', 86),
  23: prop('spoon', 84),
  24: prop('soap', 84),
  25: prop('lemon', 84),
  26: prop('salt', 86),
  27: prop('glasses', 76),
};
/** Places are counted from the middle of the picture, y down. */
const brick = (x: number, y: number) => fill(roundRect(x, y, 44, 14, 3), '#E7AF86');
/**
 * Closed windows, neighbours and the darkness in one of them all take their size from here, so an
 * opened window fits among the closed ones.
 */
const PANE = { width: 134, height: 136 };
/**
 * The window stands on the given point and grows upward from it. The scale is smaller for higher
 * floors, 0.7 at y 684 against 0.86 at y 846.
 */
const closed = (x: number, y: number, scale: number, curtain: string) =>
  at(stack(frontWindow({ ...PANE, curtain }), sill({ width: 174 })), x, y, { scale });
/** Seen from the pavement: it grows narrower up to the fifth floor, and then there is only sky. */
const wall = (floors: readonly number[]) =>
  stack(
    fill('M0,0H1000V1750H0z', gradient(['#8FD0EE', '#D6F0FA'])),
    fill(ellipse(830, 470, 60, 22) + ellipse(790, 482, 46, 18) + ellipse(872, 484, 44, 16), '#FFFFFF'),
    cel('M40,1750L160,400H830L960,1750z', '#F2C49B', {
      inside: stack(
        [70, 250, 410, 610, 820, 900].map((x, i) =>
          [560, 745, 890, 1010, 1180].map((y, k) => brick(x + k * 26, y + i * 9)),
        ),
        floors.map((y) =>
          stack(fill(path`M0,${y}H1000v12H0z`, '#D99B72'), fill(path`M0,${y + 12}H1000v5H0z`, '#B97A55')),
        ),
      ),
    }),
  );
/**
 * Drawn around its own middle, so it can be set on the wall at any spot; the fifth floor's sign is
 * also a picture of its own.
 */
const floorSign = (floor: number) =>
  stack(cel(roundRect(-30, -16, 60, 32, 6), C.blue, { line: 4 }), words(`${floor}楼`, 22, { colour: '#FFFFFF' }));
/**
 * The windows stand just above the ledges: 684 over the one at 692, and 846 over the one at 852.
 * Move a ledge and its windows have to go with it. The washing line is drawn before its two posts,
 * which hide its ends, and the clothes hang aslant to show which way the wind blows.
 */
const house = stack(
  wall([572, 692, 852]),
  closed(590, 684, 0.7, '#FFB3C4'),
  closed(770, 684, 0.7, '#9ED8C4'),
  closed(786, 846, 0.86, '#C9B5F2'),
  [
    [4, 502, 660],
    [3, 670, 800],
  ].map(([floor = 0, x = 0, y = 0]) => at(floorSign(floor), x, y)),
  // The wind takes whatever is not held.
  line('M300,716h96q34,0 30,-24q-8,-18 -24,-6M330,742h150q30,2 28,24q-8,16 -22,6', '#FFFFFF', 7),
  rod('M470,712Q580,730 700,716', '#E3C48A', 3, { line: 3 }),
  [470, 700].map((x) => cel(roundRect(x - 9, 696, 18, 34, 6), WOOD.rail, { line: 4 })),
  at(prop('t-shirt', 62), 530, 754, { turn: -58 }),
  at(prop('socks', 46), 610, 754, { turn: -64 }),
);
/**
 * Drawn in the places of the whole picture, 1000 by 1750, and moved by -500 and -875 on export,
 * which puts zero in the middle. Crates start at 130, 378 and 626 and are 240 wide, so the last
 * ends at 866, within the cabinet's edge at 888. The second row is the first one moved down by
 * 108, and each shelf board covers the lower edge of its crates.
 */
const stall = stack(
  // Greens, and whatever else people shout for.

  at(plaque('葱姜蒜 杂货', 26, { colour: C.green }), 712, 990, { turn: -2 }),
  cel(roundRect(112, 1012, 776, 400, 10), '#B5713F'),
  [0, 1].map((row) =>
    stack(
      fill(path`M122,${1026 + row * 108}h756v86h-756z`, row ? '#F3D3A5' : '#E8C08C'),
      // Every three things have a crate of their own.
      [0, 1, 2].map((i) =>
        cel(roundRect(130 + i * 248, 1072 + row * 108, 240, 42, 6), i === 1 ? '#D9A066' : '#C98A4E', {
          line: 4,
          inside: line(path`M${130 + i * 248},${1092 + row * 108}h240`, '#A0642E', 4),
        }),
      ),
      cel(roundRect(106, 1108 + row * 108, 788, 20, 6), WOOD.rail),
    ),
  ),
);

/** From her hands to the basket, five floors. */
const ROPE = 330;
/**
 * The grocer looks the same in play, at the end and on the banner; only mood, face and arms are
 * set there.
 */
const KEEPER: PersonOptions = { hair: 'receding', wears: ['moustache'], outfit: 'apron', colour: C.green };
/** A window that has opened, and somebody in it who shows what she means. */
const neighbour = (look: PersonOptions, sillThings: Drawing[] = []) => atWindow(look, { ...PANE, sill: sillThings });
/**
 * The hands are dyed red and painted after the window, so they are in front of her and of the pot
 * on the sill. She appears in the run of 11, when the dark window goes.
 */
const burnt = (mood: Mood) =>
  stack(
    neighbour({ sex: 'f', hair: 'bob', mood }, [prop('pot-of-food', 60)]),
    at(dyed(prop('raising-hands', 84), '#FF6A5A'), 18, -14),
  );
/**
 * The white spot is painted after the jeans and so reads as a hole in them. This window gives way
 * to the one with the single chopstick in the run of 16.
 */
const torn = (mood: Mood) =>
  stack(
    neighbour({ hair: 'crew', outfit: 'vest', mood }),
    prop('jeans', 74, { x: 44, y: 34 }),
    cel(ellipse(34, 30, 8), '#FFFFFF', { line: 4 }),
  );
/**
 * The far wall of the basket is a picture apart from the near one, so that things can be put
 * between the two and look as if they lay inside.
 */
const back = cel('M-112,-34H112V10H-112z', '#8A5528');
/**
 * The weave's lines run past the basket's sides and are held in by its outline. The rim comes last
 * and covers the upper edge of the weave, from -46 to -22.
 */
const front = stack(
  cel('M-112,-30H112L92,66Q0,84 -92,66z', '#C98A4E', {
    inside: line(
      'M-130,-6H130M-130,18H130M-130,42H130M-70,-40L-56,90M-24,-40L-20,90M24,-40L20,90M70,-40L56,90',
      '#A0642E',
      6,
    ),
  }),
  cel(roundRect(-122, -46, 244, 24, 11), '#E0A25E'),
);
/**
 * Zero is near the basket, and the rope goes up from there by length. It splits at fork above zero
 * into two legs that end at 104 to either side, 96 below. With no fork given it splits at zero;
 * rope(376, 236) splits 236 higher up, which leaves room for the meal between the legs. On the
 * banner it is raised by 82, so the legs end at y 14, hidden behind the front of the basket.
 */
const rope = (length: number, fork = 0) =>
  stack(
    rod(path`M0,${-length}V${-fork}L-104,96M0,${-fork}L104,96`, '#E3C48A', 5),
    // Hand over hand.
    [0, 17].map((y) => cel(ellipse(0, y - length, 12, 10), '#FBCBA6', { line: 4 })),
  );
/** What came down on the rope, and what every floor has put in. */
const meal = stack(
  at(springOnion(), 92, -44, { turn: 18, scale: 1.1 }),
  prop('egg', 62, { x: -90, y: -58 }),
  steaming(prop('steaming-bowl', 150, { x: 12, y: -78 })),
);

/** In the dark somebody has lit nothing yet. */
const dim = stack(
  neighbour({ sex: 'f', hair: 'long', mood: 'scared' }),
  fill(roundRect(-PANE.width / 2, -PANE.height + 6, PANE.width, PANE.height - 10, 4), '#120E33', { opacity: 0.72 }),
  [-14, 14].map((x) => [fill(ellipse(x, -66, 11, 12), '#FFFFFF'), fill(ellipse(x, -64, 5), '#2E2440')]),
);
/** One chopstick is none. */
const single = stack(
  neighbour({ hair: 'crew', outfit: 'vest', mood: 'cry' }, [prop('steaming-bowl', 66)]),
  rod('M40,18L58,-50', '#C8404F', 7, { line: 3 }),
);
/** It tears at whatever is not held, and at her words first. */
const gust = stack(
  line('M-104,34H10q34,0 30,-28q-10,-16 -26,-4M-80,54H70', '#FFFFFF', 8),
  [
    ['半', -62, -6, -24],
    ['句', -6, -26, 18],
    ['话', 66, -4, -34],
  ].map(([text, x, y, turn]) =>
    at(words(String(text), 40, { colour: '#3D2436' }), Number(x), Number(y), { turn: Number(turn) }),
  ),
);

/**
 * The keys are the names the scene and the runs ask for: dim, burnt, smeared, torn and single are
 * shown one by one as the baskets come down, and served is the closing picture. There the
 * neighbours are seen again, and what they hold, an egg, a steaming bowl and a spring onion, is
 * just what lies in the meal. Some keys, such as line and rope, share their name with a function
 * used here; a key hides nothing, so both can be used side by side. The goods are spread in under
 * their numbers, which must not clash with other keys.
 */
export default pictures('f23588', {
  dim,
  single,
  gust,
  bg: ownScreen(house),
  window: atWindow({}, { width: 150, height: 150, part: 'back' }),
  granny: halfHidden(live('grandma', { mood: 'talk', look: 1, armsDo: [{ to: [18, 214] }, { to: [26, 236] }] }), 180),
  sill: sill({ width: 190 }),
  floor: floorSign(5),
  keeper: halfHidden(
    guest('老板', { ...KEEPER, mood: 'doubt', look: -1, armsDo: [{ to: [-150, 262] }, { to: [66, 306] }] }),
    120,
  ),
  burnt: burnt('cry'),
  smeared: neighbour({
    ...LOOKS.boss,
    mood: 'happy',
    bears: {
      face: fill([ellipse(-26, -34, 24, 13), ellipse(22, 20, 20, 14), ellipse(-30, 18, 11)].join(''), '#6B3A24'),
    },
  }),
  torn: torn('shock'),
  rope: rope(ROPE),
  /** The eighth time it does not come down empty, and every floor has put something in. */
  served: ownScreen(
    wall([700, 896]),
    at(neighbour({ sex: 'f', hair: 'bob', mood: 'laugh', look: -1 }, [prop('egg', 56)]), 716, 690, { scale: 0.9 }),
    at(neighbour({ ...LOOKS.boss, mood: 'shy', look: -1 }, [prop('steaming-bowl', 62)]), 726, 886, { scale: 0.98 }),
    at(
      neighbour({ hair: 'crew', outfit: 'vest', mood: 'love', look: 1 }, [at(springOnion(), 0, 0, { scale: 0.7 })]),
      226,
      886,
      {
        scale: 0.96,
      },
    ),
    at(floorSign(5), 236, 640, { scale: 1.2 }),
    fill('M0,1290H1000V1750H0z', '#B9A9B8'),
    line('M0,1286H1000', '#EFE6EE', 16),
  ),
  cook: halfHidden(
    live('grandma', {
      mood: 'happy',
      look: 1,
      tilt: 8,
      wears: ['chef'],
      armsDo: [{ to: [-2, 214] }, 'up'],
      holds: [undefined, ladle(130)],
    }),
    180,
  ),
  line: rope(376, 236),
  fed: guest('老板', {
    ...KEEPER,
    face: { eyes: 'arc', mouth: 'laugh', signs: ['tears', 'blush'] },
    look: -1,
    armsDo: [{ to: [-148, 300] }, 'cheeks'],
  }),
  cat: stillCat('sit', { look: 1 }),
  stall: at(stall, -500, -875),
  back,
  meal,
  basket: front,
  again: stack(cel(ellipse(0, 0, 40), C.yellow), prop('ear', 52)),
  ...goods,
  banner: card.plain(
    '#F2C49B',
    [person({ ...KEEPER, mood: 'doubt', look: 1, armsDo: [{ to: [-66, 306] }, 'hips'] }), 88, 300, { scale: 0.66 }],
    [stack(at(rope(290), 0, -82), front), 226, 96, { scale: 0.6 }],
  ),
});
