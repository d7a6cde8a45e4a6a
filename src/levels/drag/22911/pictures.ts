/** Monday morning in heaven's new office block: thirty-seven small gods with their boxes, and fresh paint. */
import {
  at,
  bust,
  C,
  calendar,
  card,
  cel,
  clipTo,
  cloud,
  type Drawing,
  ellipse,
  fill,
  fit,
  framed,
  gradient,
  guest,
  head,
  INK,
  light,
  line,
  note,
  onFeet,
  type PersonOptions,
  path,
  pictures,
  pierced,
  pillow,
  place,
  plaque,
  portrait,
  prop,
  rod,
  roundRect,
  scene,
  shade,
  stack,
  standIn,
  tiledRoof,
  words,
} from '../../../../kit/index.ts';
import { COMPLAINTS, OFFICES, type Office, REACH, STOREY, TOP } from './offices.ts';

/** By number: its paint, what goes wrong without its gods, and what it looks like with them. */
const ROOMS: Readonly<Record<number, readonly [colour: string, wrong: Drawing, right: Drawing]>> = {
  2: ['#F7C948', stack(prop('sun-with-face', 80), at(prop('zzz', 44), 34, -34)), prop('sunrise', 84)],
  3: ['#7CC4F2', prop('tornado', 84), prop('sun-behind-cloud', 84)],
  4: ['#B9A6E0', prop('knot', 84), prop('footprints', 76)],
  5: ['#F28A8A', stack(prop('fire', 80), at(prop('shallow-pan-of-food', 64), 0, 26)), prop('pot-of-food', 80)],
  6: ['#9CCB6E', prop('money-with-wings', 84), prop('money-bag', 80)],
  7: ['#8F93DE', prop('dizzy-face', 72), prop('sleeping-face', 72)],
  8: ['#F59AB5', prop('broken-heart', 80), prop('red-heart', 80)],
  9: [
    '#6CC9B0',
    note(['0分'], { width: 72, height: 80, size: 30 }),
    note(['100'], { width: 72, height: 80, size: 30 }),
  ],
  10: ['#E0B07A', head({ wears: ['longBeard'], mood: 'sad' }), head({ mood: 'happy' })],
  11: ['#8FC9E8', stack(prop('t-shirt', 76), at(prop('sweat-droplets', 44), 10, 44)), prop('t-shirt', 80)],
  12: ['#D9A6C9', prop('pouting-cat', 78), prop('grinning-cat-with-smiling-eyes', 78)],
  13: [
    '#A9DDE0',
    stack(prop('tooth', 80), cel(ellipse(6, 4, 14), '#5A4472', { line: 4 })),
    stack(prop('tooth', 80), at(prop('sparkles', 40), 28, -26)),
  ],
  14: ['#C9B98A', prop('red-question-mark', 76), prop('compass', 80)],
  15: ['#E8926E', prop('collision', 84), prop('toolbox', 80)],
  16: [
    '#A8B4C9',
    stack([-1, 0, 1].map((i) => at(calendar('一', '周', 66), i * 22, i * 12, { turn: i * 8 }))),
    calendar('二', '周', 84),
  ],
};
/** What a god does with his thing: balances it, lifts it, shows it, or holds it before the chest. */
type Way = 'hat' | 'lift' | 'show' | 'hold';

/**
 * Keys are the piece numbers used in PLACES of index.ts. Each entry yields two pictures, the
 * number itself for arriving and `done` plus the number for being at work, so a piece without an
 * entry here gets neither. The way matters at work alone; while waiting everybody has his thing in
 * the box. The thing has to be a name that `prop` knows, except for the pillow.
 */
const GODS: Readonly<Record<number, readonly [thing: string, way: Way, look: PersonOptions]>> = {
  21: ['magnifying-glass-tilted-left', 'show', { as: ['immortal', C.red], mood: 'smug', wears: ['moustache'] }],
  34: ['umbrella', 'lift', { as: ['lady', C.teal], sex: 'f', mood: 'calm' }],
  27: ['gloves', 'hat', { as: ['scholar', C.orange], gloves: '#E8455E', mood: 'doubt' }],
  25: ['alarm-clock', 'hat', { as: ['monk', C.orange], mood: 'shock' }],
  18: ['rooster', 'hat', { as: ['warrior', C.green], skin: 'tan', mood: 'sleep' }],
  11: ['high-voltage', 'lift', { as: 'general', mood: 'angry' }],
  31: ['rainbow', 'hat', { as: ['fairy', C.pink], sex: 'f', hairColour: 'red', mood: 'happy' }],
  7: ['snowflake', 'show', { as: ['lady', '#DCEBFA'], sex: 'f', hairColour: 'white', skin: '#DDE3FA', mood: 'shy' }],
  19: ['brick', 'show', { as: ['courtier', C.blue], mood: 'talk' }],
  5: ['bell', 'hold', { as: ['scholar', C.purple], wears: ['glasses'], mood: 'talk' }],
  3: ['salt', 'show', { outfit: 'monk', wears: ['chef', 'goatee'], weight: 0.8, mood: 'doubt' }],
  33: ['shallow-pan-of-food', 'lift', { as: ['opera', C.red], sex: 'f', mood: 'laugh' }],
  36: ['shortcake', 'hold', { as: 'angel', sex: 'f', hairColour: 'blonde', mood: 'love' }],
  29: ['coin', 'show', { as: 'king', weight: 0.9, mood: 'smug' }],
  22: ['receipt', 'hold', { as: ['swordsman', C.teal], mood: 'doubt' }],
  35: ['zzz', 'hat', { as: ['immortal', C.blue], weight: 0.8, mood: 'sleep' }],
  20: ['crescent-moon', 'lift', { as: ['lady', '#3F4A7D'], sex: 'f', hair: 'bun', mood: 'wink' }],
  16: ['pillow', 'hat', { outfit: 'hanfu', sex: 'f', hair: 'twin', hairColour: 'pink', mood: 'sleep' }],
  14: ['yarn', 'hat', { as: ['immortal', C.red], mood: 'dizzy' }],
  26: ['love-letter', 'hold', { as: 'angel', hair: 'curly', hairColour: 'red', mood: 'shy' }],
  23: ['backpack', 'hold', { age: 'child', hair: 'tuft', outfit: 'hanfu', colour: C.green, mood: 'laugh' }],
  32: ['dog-face', 'show', { as: ['scholar', C.yellow], hairColour: 'brown', mood: 'sad' }],
  9: ['eraser', 'hold', { age: 'child', sex: 'f', hair: 'twin', outfit: 'hanfu', colour: C.pink, mood: 'smug' }],
  10: ['razor', 'show', { as: ['warrior', '#A8703F'], wears: ['halfBeard'], mood: 'wink' }],
  2: ['cup-with-straw', 'show', { as: ['immortal', C.green], wears: ['longBeard'], mood: 'happy' }],
  17: ['t-shirt', 'lift', { as: ['fairy', C.blue], sex: 'f', hairColour: 'blue', mood: 'happy' }],
  30: ['socks', 'lift', { as: ['monk', C.purple], skin: 'tan', mood: 'doubt' }],
  28: ['bone', 'show', { as: ['swordsman', '#A8703F'], skin: 'brown', mood: 'laugh' }],
  1: ['fish', 'hat', { as: ['fairy', C.teal], sex: 'f', hair: 'wavy', mood: 'scared' }],
  6: ['toothbrush', 'show', { as: ['scholar', '#FFFFFF'], mood: 'happy' }],
  8: ['candy', 'hold', { as: 'angel', age: 'child', hairColour: 'brown', mood: 'scared' }],
  15: ['world-map', 'hold', { as: ['courtier', C.green], wears: ['glasses'], mood: 'dizzy' }],
  24: ['ant', 'hat', { as: ['monk', C.yellow], mood: 'smug' }],
  37: ['hammer', 'lift', { as: ['warrior', C.red], strong: true, wears: ['beard'], mood: 'laugh' }],
  13: ['adhesive-bandage', 'hold', { as: 'nurse', sex: 'f', hair: 'bun', wears: ['halo', 'wings'], mood: 'calm' }],
  12: ['tear-off-monday', 'hold', { as: ['opera', C.blue], mood: 'cry' }],
  4: ['hot-beverage', 'show', { as: ['immortal', '#7A4632'], hairColour: 'black', mood: 'sick' }],
};

/**
 * The pillow is the one thing with a drawing function of its own. Both branches ask for 90, so
 * callers can place the result without knowing which one they got.
 */
const drawn = (thing: string): Drawing => (thing === 'pillow' ? pillow(90) : prop(thing, 90));
/**
 * Just the two ways that `portrait` can draw with an inset are here; hat and lift are put together
 * by hand in `working`. Using `satisfies` keeps the exact keys, so the compiler refuses a lookup
 * with a way that has no entry.
 */
const PLACES = {
  show: [{ armsDo: [undefined, 'wave'] }, { side: 60, x: 34, y: -24, below: 70 }],
  hold: [{ pose: 'hold' }, { side: 66, x: 6, y: 38, below: 64 }],
} satisfies Partial<Record<Way, readonly [PersonOptions, object]>>;

/** Everybody arrives with a box and wants to be shown the way. */
const waiting = (thing: string, look: PersonOptions) =>
  portrait(
    look,
    stack(at(drawn(thing), 0, -20), cel('M-42,0H42L36,42H-36z', '#D9A066', { inside: line('M0,0V42', '#B98450', 6) })),
    { side: 64, x: 24, y: 46 },
  );

/** Where others have a hairpin. */
const pinned = (size: number) =>
  stack(
    prop('key', size, { turn: 32 }),
    cel(ellipse(0, size / 60, size * 0.175, size * 0.167), '#DFDBEA', { line: size / 40 }),
  );

/**
 * Two routes: shown or held things go through `portrait` with the settings in PLACES, while things
 * on the head or lifted up are stacked over a bust. A new way has to be added to one of them, or
 * it is drawn like a hat.
 */
const working = (thing: string, way: Way, look: PersonOptions) => {
  // This test also narrows `way` to the keys that PLACES has; without it the lookup below would
  // not compile.
  if (way === 'show' || way === 'hold') {
    const [does, place] = PLACES[way];
    // `does` is spread after `look`, so the arms or pose belonging to the way win over any the
    // look might bring.
    return portrait({ ...look, ...does }, drawn(thing), place);
  }
  // The pose comes after the spread for the same reason. Anything but a lift takes the `hold`
  // pose, hats included.
  const body = bust({ ...look, pose: way === 'lift' ? 'up' : 'hold', shadow: false }, 64);
  // The thing is fitted into 150 by 118, so a wide pan and a narrow bone take up similar room. Its
  // height is counted from the body's own `y` and not from a fixed number, so it follows when hair
  // or age changes the bust. With y pointing down, 48 puts a lifted thing 14 higher than the 34 of
  // a hat.
  return standIn(stack(body, at(fit(drawn(thing), 150, 118), 0, body.y - (way === 'lift' ? 48 : 34))));
};

/**
 * Named by the bare piece number. The way is skipped in the destructuring because the box looks
 * the same for all. Number 21 is replaced further down by one with the key in his hair.
 */
const arriving: Readonly<Record<string, Drawing>> = Object.fromEntries(
  Object.entries(GODS).map(([id, [thing, , look]]) => [id, waiting(thing, look)]),
);
/**
 * The `done` prefix has to agree with `placed: 'done'` in scene.ts. `done21` is made here too, but
 * the export replaces it.
 */
const atWork: Readonly<Record<string, Drawing>> = Object.fromEntries(
  Object.entries(GODS).map(([id, [thing, way, look]]) => [`done${id}`, working(thing, way, look)]),
);

/**
 * Beams and the door in the tower share this red.
 */
const RED = '#D9483F';
/**
 * Trims the beams, the roof, the lock plate and both keyholes.
 */
const GOLD = '#F2C14E';
/** Foot on the floor, at the left of whoever works there. */
const stands = (thing: Drawing, left: number, y: number) => at(onFeet(fit(thing, 84, 84)), left + 50, y - 16);
/**
 * Drawn in the coordinates of the whole board, straight into the wall, unlike `closed`, which
 * counts from its own foot. Office 2 reaches from -362 to -40 across and from -530 to -360 down,
 * so its upper edge is exactly the foot of the tower.
 */
const room = ({ id, left, right, foot }: Office) => {
  // The skipped middle entry is the mishap, which belongs to `closed`. The underscore keeps the
  // drawing apart from `right`, the edge of the office.
  const [colour = '#F2A65A', , right_] = ROOMS[id] ?? [];
  // The floor strip keeps 3 away from the edges, half of the 6 wide outline, so that it does not
  // paint over the line. The thing comes last and stands in front of both.
  return stack(
    cel(path`M${left},${foot - STOREY}H${right}V${foot}H${left}z`, light(colour, 0.62), { line: 6 }),
    fill(path`M${left + 3},${foot - 34}H${right - 3}V${foot - 3}H${left + 3}z`, light(colour, 0.2)),
    right_ && stands(right_, left, foot),
  );
};
/** As long as nobody is in: dark, and something goes wrong. */
const closed = ({ id, left, right }: Office) => {
  // An office without an entry still gets a dark cover, with an empty stack in place of a mishap.
  const [colour = '#F2A65A', wrong = stack()] = ROOMS[id] ?? [];
  // Half the inner width, 3 less on each side for the outline. Office 2 is 322 wide, so this gives
  // 158 and a cover 316 wide, just as wide as its place in scene.ts.
  const half = (right - left) / 2 - 3;
  // Zero is the middle of the room's foot, because scene.ts sets this sprite at that point with
  // `ownOrigin`. The cover runs from -166 to -4, staying 4 inside the storey at top and bottom. In
  // office 2 the mishap is centred at 56 - 158 = -102, so even at its full width of 112 it begins
  // at the left edge of the cover.
  return stack(
    fill(path`M${-half},${4 - STOREY}H${half}V-4H${-half}z`, shade(light(colour, 0.1), 0.42)),
    fill(path`M${-half},-34H${half}V-4H${-half}z`, shade(colour, 0.56)),
    // As large as the room leaves space for between the wall and whoever sits there.
    at(onFeet(fit(wrong, 112, 146)), 56 - half, -22),
  );
};
/** A beam of red and gold carries each storey; the tower ends in a railing. */
const desks = OFFICES.map(({ id, left, right, foot }) => {
  // ROOMS begins with 2; the empty array keeps this from throwing for the tower, whose desk has a
  // fixed colour anyway.
  const [colour = RED] = ROOMS[id] ?? [];
  const name = COMPLAINTS[id] ?? '';
  // Sixteen high with the foot in its middle, and 6 wider than the room on either side. Both
  // returns stack it last: the desks end at foot - 6 while the beam begins at foot - 8, so it
  // hides their lower edge.
  const beam = cel(path`M${left - 6},${foot - 8}H${right + 6}V${foot + 8}H${left - 6}z`, RED, {
    line: 4,
    inside: line(path`M${left - 6},${foot - 1}H${right + 6}`, GOLD, 4),
  });
  // In the tower the door takes the left part, up to -82. The desk therefore has fixed numbers,
  // from -66 to 240, and the words stand at 88, about its middle. They do not follow if the width
  // of the tower changes in offices.ts.
  if (id === 1)
    return stack(
      cel(roundRect(-66, foot - 46, 306, 40, 7), '#C98A54', { line: 5 }),
      at(words(name, 24, { colour: '#FFFFFF', line: 6 }), 88, foot - 27),
      beam,
    );
  // The first 100 stay free for the thing that `room` puts there, and 8 remain at the right. That
  // moves the middle of the desk 46 to the right of the room's middle, hence the 46 for the words;
  // the seats in scene.ts use the same number. In office 2 the desk runs from -262 to -48.
  return stack(
    cel(roundRect(left + 100, foot - 54, right - left - 108, 48, 7), shade(colour, 0.12), { line: 5 }),
    at(words(name, 27, { colour: '#FFFFFF', line: 6 }), (left + right) / 2 + 46, foot - 30),
    beam,
  );
});
/**
 * Drawn around its own zero, so that the tower can set it on the door with a single `at`.
 */
const plate = stack(
  cel(roundRect(-26, -38, 52, 76, 14), GOLD, { line: 5 }),
  fill('M-9,-14a9,9 0 1 1 18,0L14,22H-14z', INK),
);
/**
 * Takes the place of `room` for office 1, which the wall leaves out. The 250 repeats the half
 * width from offices.ts and has to change with it. The door lies between -234 and -82, so its gap,
 * lock and sign all share the middle, -158.
 */
const tower = stack(
  cel(path`M-250,${TOP}H250V${TOP + STOREY}H-250z`, '#FFE9C4', { line: 6 }),
  cel(path`M-234,${TOP + 14}H-82V${TOP + STOREY}H-234z`, RED, {
    line: 6,
    inside: line(path`M-158,${TOP + 14}V${TOP + STOREY}`, '#8E2A2A', 5),
  }),
  at(plate, -158, TOP + 104),
  at(plaque('失物处', 26, { colour: '#3FA7A0' }), -158, TOP + 38),
);
/**
 * At 600 the roof juts out 50 on each side of the 500 wide tower. The wall stacks it before the
 * tower, which therefore covers whatever hangs below TOP.
 */
const roofs = stack(
  at(tiledRoof(600, 96, '#3FA7A0'), 0, TOP + 4),
  cel(ellipse(0, TOP - 100, 15, 19), GOLD, { line: 4 }),
);

/** Brass on the door of lost things, as it looks from inside: the only way to look out. */
const HOLE = 'M400,1026A282,282 0 1 1 600,1026L706,1300H294z';
/**
 * The nail is drawn over the thing, always 84 above its middle, whatever the size. `turn` tilts
 * the thing alone.
 */
const nail = (thing: Drawing, x: number, y: number, turn = 0) =>
  stack(at(thing, x, y, { turn }), cel(ellipse(x, y - 84, 9), '#C9D3E2', { line: 4 }));
/**
 * Uses the full 1000 by 1750 of the closing scene, the size scene.ts gives the door. HOLE is cut
 * out of it, and what stands behind shows through. Its round part spans about 218 to 782 across,
 * so the long grooves at 150 and 850 pass beside it, and the lower ones start at 1320, under its
 * edge at 1300.
 */
const inside = stack(
  pierced(HOLE, '#A8573A', GOLD),
  line('M150,0V620M150,900V1750M850,0V620M850,900V1750M326,1320V1750M674,1320V1750', '#7E3B2A', 7),
  [128, 690].map((x) => cel(roundRect(x, 1070, 182, 34, 8), '#D9974A')),
  nail(prop('closed-umbrella', 190, { x: 54 }), 170, 1170),
  line('M790,1076L746,1120M790,1076L832,1130', INK, 5),
  nail(prop('gloves', 150), 790, 1160),
);

/**
 * A small keyhole around its own zero, for the banner. It serves twice, first to clip the view and
 * then as the golden rim, and both are put at 151, 84; moving one alone would tear the rim from
 * the opening.
 */
const PEEP = 'M-38,60A74,74 0 1 1 38,60L58,130H-58z';

/**
 * Later keys win, so `21` and `done21` must stay below the two spreads, or the general versions
 * would return. `wall` and `desks` are framed alike, 1000 wide and twice REACH high around the
 * same zero, which lets the desks lie exactly over their rooms with the seated gods between. There
 * is no `closed1`: the covers start with the second office, here as in scene.ts.
 */
export default pictures('f22911', {
  wall: framed(
    stack(
      fill(path`M-500,${-REACH}H500V${REACH}H-500z`, gradient(['#8CC8F2', '#EAF6FF'])),
      [-330, 320, -360, 372, -380, 380].map((x, i) =>
        at(cloud(), x, i * 280 - REACH + 70, { scale: 1.3 + (i % 3) * 0.3 }),
      ),
      roofs,
      tower,
      OFFICES.slice(1).map(room),
    ),
    -500,
    -REACH,
    1000,
    REACH * 2,
  ),
  desks: framed(stack(desks), -500, -REACH, 1000, REACH * 2),
  ...Object.fromEntries(OFFICES.slice(1).map((office) => [`closed${office.id}`, closed(office)])),
  chair: framed(
    stack(
      rod('M-26,10V94M26,10V94', '#C9803F', 11),
      cel(roundRect(-36, 4, 72, 26, 9), '#E8A55A'),
      cel(roundRect(-30, 42, 60, 18, 6), '#E8A55A'),
    ),
    -63,
    -71,
    126,
    142,
  ),
  fairy: guest('前台仙女', {
    as: 'fairy',
    sex: 'f',
    mood: 'happy',
    holds: [undefined, prop('bellhop-bell', 60)],
    armsDo: [undefined, 'give'],
  }),
  painter: guest('装修师傅', {
    as: 'builder',
    side: 'left',
    mood: 'doubt',
    armsDo: [undefined, { to: [-90, 250] }],
    holds: [undefined, prop('paintbrush', 90)],
  }),
  paint: onFeet(prop('bucket', 50)),
  ...arriving,
  ...atWork,
  21: stack(arriving[21] ?? stack(), at(pinned(74), -12, -52)),
  // His box is on the desk, he himself before his door.
  done21: standIn(cel('M-42,0H42L36,42H-36z', '#D9A066', { inside: line('M0,0V42', '#B98450', 6) }), 80, 60),
  owner: guest('失物仙', {
    as: ['immortal', C.red],
    wears: ['moustache'],
    mood: 'doubt',
    pose: 'shrug',
  }),
  pin: pinned(84),
  keyhole: scene(place('clouds', { size: 'full', things: 'none' })),
  thunder: guest('打雷仙', {
    as: 'general',
    mood: 'doubt',
    look: 1,
    armsDo: [undefined, 'up'],
    holds: [undefined, prop('high-voltage', 120)],
  }),
  pointing: guest('前台仙女', { as: 'fairy', sex: 'f', mood: 'shock', look: 1, armsDo: [undefined, 'point'] }),
  keeper: guest('钥匙仙', {
    as: ['immortal', C.red],
    wears: ['moustache'],
    mood: 'doubt',
    look: -1,
    armsDo: ['think', 'wave'],
    holds: [undefined, prop('magnifying-glass-tilted-left', 130)],
  }),
  /** Where others have a hairpin. */
  hairpin: stack(
    prop('key', 240, { turn: 32 }),
    cel(ellipse(0, 4, 42, 40), '#DFDBEA', { inside: line('M-22,-8Q-12,-26 6,-26', '#FFFFFF', 7) }),
  ),
  door: inside,
  cloud: at(cloud(), 0, 0, { scale: 1.5 }),
  /** What one stands on up there. */
  ground: stack(
    fill('M-260,0H260V200H-260z', '#DCEAFA'),
    [
      [-190, 6, 74],
      [-70, 0, 88],
      [80, 4, 84],
      [196, 8, 76],
      [-140, 74, 78],
      [0, 78, 92],
      [140, 76, 80],
    ].map(([x = 0, y = 0, r = 0]) => cel(ellipse(x, y + 30, r, r * 0.6), '#F4F9FF', { line: 5 })),
  ),
  banner: card.plain(
    card.ground('plain', '#A8573A'),
    [line('M30,0V180M272,0V180', '#7E3B2A', 6), 0, 0],
    [
      clipTo(
        stack(
          fill('M-100,-100H100V140H-100z', '#AEE3FF'),
          at(cloud(), -46, -40, { scale: 0.7 }),
          at(bust({ as: ['immortal', C.red], mood: 'doubt', look: 1, shadow: false }, 60), 0, 146, { scale: 0.86 }),
        ),
        PEEP,
      ),
      151,
      84,
    ],
    [rod(PEEP, GOLD, 10, { line: 4 }), 151, 84],
  ),
});
