/** New year's eve, and a monster that nobody is afraid of: ten faces, blue from below, do not look up. */
import {
  at,
  C,
  card,
  cel,
  type Drawing,
  dyed,
  ellipse,
  featherDuster,
  fill,
  ladder,
  lantern as lanternOf,
  line,
  live,
  living,
  type Mood,
  onFeet,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  phone,
  pictures,
  prop,
  rigOf,
  rod,
  roundRect,
  shine,
  specks,
  stack,
  steaming,
  tiledRoof,
  words,
} from '../../../../kit/index.ts';

/**
 * People are shrunk to this, but the props, seats and glows next to them are placed in unscaled
 * numbers. Another value moves hands and laps away from the phones' light and the stools, so those
 * offsets have to be tuned again with it.
 */
const S = 0.45;
/**
 * The look is spread after the default, so a look that names shadow wins over the false given
 * here. The feet stay on y 0, the ground line on which the things beside a person also stand.
 */
const who = (look: PersonOptions, x = 0) => at(person({ shadow: false, ...look }), x, 0, { scale: S });
/**
 * The index is the item's id less one, and GLUED, CUSTOMS and tools count the same way: looks[7],
 * the child with the tuft, belongs to old8, new8 and tool8. Put a new person at the end, or all
 * four lists shift against each other. The blue of the third one comes back on grandma and on the
 * arm in held.
 */
const looks: readonly PersonOptions[] = [
  { sex: 'f', hair: 'bob', outfit: 'flowered' },
  { age: 'old', hair: 'bald', outfit: 'tang', wears: ['goatee'] },
  { sex: 'f', age: 'old', hair: 'bun', outfit: 'flowered', colour: '#5FA8C8' },
  { hair: 'crew', outfit: 'winter', colour: '#5CB85C' },
  { sex: 'f', hair: 'tail', outfit: 'apron', colour: '#E86A5C' },
  { sex: 'f', hair: 'curly', outfit: 'apron', colour: '#B86BA8' },
  { hair: 'short', outfit: 'hoodie' },
  { age: 'child', hair: 'tuft', outfit: 'flowered' },
  { strong: true, hair: 'short', outfit: 'tang', colour: '#E8A03C' },
  { age: 'child', sex: 'f', hair: 'twin', outfit: 'winter', colour: '#E8455E' },
];
/** Nobody has lit a lamp: who looks into a screen is a blue shade, and only what lies idle beside them has its colours. */
const unlit = (look: PersonOptions, x?: number) => dyed(who(look, x), '#6A78CC');
/** Each is lost in a screen of their own: one laughs, one weeps, one gapes, none looks up. */
const GLUED: readonly Mood[] = ['calm', 'smug', 'laugh', 'doubt', 'happy', 'shock', 'cry', 'laugh', 'calm', 'happy'];
/**
 * The halo comes first and the pale screen lies over it, from 2 to 32 below the given point. It is
 * added outside unlit, so the blue dye that covers the person and the phone does not dim it.
 */
const glows = (x: number, y: number) =>
  at(stack(shine(52, '#9FF0FF', 0.9), fill(roundRect(-9, 2, 18, 30, 3), '#F2FEFF')), x, y);
/**
 * Takes a zero-based index. Odd ones tilt by 6 and even ones by -6, so neighbours don't lean
 * alike, and the light hangs lower for a child because the phone does. For gazing(7) that gives
 * the mood laugh, a tilt of 6 and a glow at -62; gazing(0) is calm, tilts by -6 and glows at -92.
 * Person and glow share the x of -16, and have to move together.
 */
const gazing = (i: number): Drawing =>
  stack(
    unlit(
      {
        ...looks[i],
        pose: 'hold',
        mood: GLUED[i] ?? 'calm',
        face: { eyes: 'down' },
        tilt: i % 2 ? 6 : -6,
        holds: [undefined, phone([], { height: 84 })],
      },
      -16,
    ),
    glows(-16, looks[i]?.age === 'child' ? -62 : -92),
  );

/** Has walked into the post, and reads on. */
const bumped = stack(
  unlit(
    {
      ...looks[1],
      side: 'right',
      mood: 'calm',
      armsDo: [undefined, { to: [66, 190] }],
      holds: [undefined, phone([], { height: 84 })],
    },
    -54,
  ),
  prop('dizzy', 34, { x: -30, y: -172 }),
  glows(-22, -90),
);
/** Sits on what should be beaten or turned. */
const sitting = (i: number, seat: Drawing) =>
  stack(
    at(seat, 16, 0, { scale: 0.95 }),
    unlit(
      {
        ...looks[i],
        pose: 'sit',
        mood: GLUED[i] ?? 'calm',
        face: { eyes: 'down' },
        tilt: i === 3 ? -14 : 12,
        armsDo: ['hold', 'hold'],
        holds: [undefined, phone([], { height: 84 })],
      },
      16,
    ),
    glows(16, -78),
  );
/**
 * Uses who and not unlit, so whoever has woken up is in full colour. The default x is the same -16
 * as in gazing, which keeps the person in place when the old picture gives way to the new. Without
 * a thing to hold, the holds key is left out altogether, and a look's own holds would stay.
 */
const busy = (i: number, pose: PersonOptions['pose'], holds?: Drawing, x = -16): Drawing =>
  who({ ...looks[i], pose, mood: 'laugh', ...(holds && { holds: [undefined, holds] }) }, x);
/**
 * Blank, the strip has a block of ink lying next to it; written, the ink is gone and the
 * characters are there. The two conditions exclude each other, and the one that is false adds
 * nothing to the stack. The text is 24 wide, which keeps it inside the gold frame of 26.
 */
const redPaper = (written: boolean) =>
  stack(
    cel(roundRect(-18, -84, 36, 84, 3), '#E8303F', { inside: line(roundRect(-13, -79, 26, 74, 2), '#FFB04A', 2.5) }),
    !written && prop('black-large-square', 18, { x: 30, y: -8 }),
    written && at(words('福到了', 24, { colour: '#FFE07A', width: 24 }), 0, -44),
  );
/**
 * Disc and character are both centred on y -44, as the folded square of plainPaper is, so the two
 * papers can be placed by the same reckoning. Being an upright drawing in the air, it is lifted by
 * another 30 where it is used.
 */
const cut_ = stack(cel(ellipse(0, -44, 32), '#E8303F'), at(words('春', 36, { colour: '#FFE9BC' }), 0, -44));
/** Folded, the character drawn in pencil, not yet cut. */
const plainPaper = stack(
  cel(roundRect(-28, -72, 56, 56, 3), '#E8303F'),
  at(words('春', 38, { colour: '#FF8A8A' }), 0, -44),
);
/**
 * At rest it is a bare stone that serves as a seat for sitting(3); turning, it gets its handle and
 * a spill of white. The handle is one path drawn twice, 12 wide in dark and 6 wide in brown, which
 * leaves an outline of 3 on either side. The dark stroke has to come first or it covers the brown.
 */
const mill = (turns: boolean) =>
  stack(
    cel(ellipse(0, -14, 48, 16), '#A9A3B8'),
    cel(roundRect(-34, -46, 68, 32, 10), '#C9C3D6'),
    turns && line('M0,-44L58,-64', '#3D2436', 12),
    turns && line('M0,-44L58,-64', '#C98A4E', 6),
    turns && cel('M-50,-12Q-58,2 -42,4Q-36,-4 -40,-12z', '#FFFFFF', { line: 3 }),
  );
/**
 * Two tiers that meet at y -34, the upper one wider by 4 on each side. The same drawing is the
 * fifth tool and, with steam added, what stands before the fifth person afterwards.
 */
const steamer = stack(cel(roundRect(-38, -34, 76, 34, 6), '#D9A066'), cel(roundRect(-42, -62, 84, 28, 6), '#E8C08A'));
/**
 * The red dot sits 6 above the middle of the dough, and y moves both together. Two of them at R
 * and R + 24 overlap: the first reaches to 52 and the second begins at 40, so the later one lies
 * in front.
 */
const bun = (x: number, y = 0) =>
  stack(cel(ellipse(x, -14 + y, 18, 14), '#FFFFFF'), fill(ellipse(x, -20 + y, 5), C.red));
/**
 * The top reaches from -40 down to -26. It has to be stacked after legs_, whose upper ends it
 * covers.
 */
const table_ = cel(roundRect(-46, -40, 92, 14, 4), '#C98A4E');
/**
 * They begin at -28, two units inside the table top, so no gap shows between wood and wood.
 */
const legs_ = line('M-34,-28V0M34,-28V0', '#8A5A3C', 8);
/**
 * Three in a row, 26 apart, at the height of -52 where the bowl stood before, twelve above the
 * table's upper edge. It stays an array, which stack takes as a single child.
 */
const dumplings = [-26, 0, 26].map((x) => prop('dumpling', 28, { x, y: -52 }));
/**
 * Unlit, and carried by the seventh person alone: on the ground beside him before, up at the
 * ladder's top after. The kit's own lantern is imported as lanternOf because this name is taken,
 * and that one is used for the lamps that burn.
 */
const lantern = prop('red-paper-lantern', 46);
/** A dancer's lion, with lashes on its lids. */
const lion = stack(
  Array.from({ length: 14 }, (_, i) => {
    // Fourteen tufts share a full circle: i / 7 of half a turn is 1 / 14 of a whole one, so tuft 0
    // stands at the right and tuft 7 exactly opposite.
    const turn = (i / 7) * Math.PI;
    // The tufts are drawn before the face and mostly hidden by it. Sideways they reach 32 + 10 =
    // 42 and the face 34, upwards 40 against 32, so a fringe of 8 is left all round. A larger face
    // needs larger radii here.
    return cel(ellipse(Math.cos(turn) * 32, Math.sin(turn) * 30, 10), '#FFF8EC', { line: 3 });
  }),
  [-1, 1].map((side) => cel(path`M${side * 12},-26L${side * 34},-50L${side * 34},-14z`, C.red, { line: 4 })),
  cel(ellipse(0, 0, 34, 32), C.red, { line: 4 }),
  fill(ellipse(0, -24, 5), '#BFEBFF'),
  cel('M-26,8Q0,0 26,8Q24,30 0,30Q-24,30 -26,8z', '#5A1F3A', { line: 3 }),
  fill('M-20,10l6,10l6,-11zM20,10l-6,10l-6,-11z', '#FFFFFF'),
  [-14, 14].map((x) =>
    stack(
      cel(ellipse(x, -8, 11), '#FFFFFF', { line: 3 }),
      fill(ellipse(x, -6, 5), '#3D2436'),
      line(path`M${x - 12},-12Q${x},-26 ${x + 12},-12`, C.yellow, 5),
    ),
  ),
  cel(ellipse(0, 5, 11, 6), '#FF9CB8', { line: 3 }),
);
/** Four furry legs, a tail, and where the neck ends nothing yet but a boy. */
const lionBody = stack(
  rod('M66,-46Q96,-60 88,-88', C.yellow, 9, { line: 4 }),
  cel('M88,-112Q108,-100 98,-82Q86,-74 78,-84Q74,-102 88,-112z', C.red, { line: 4 }),
  [12, 54].map((x) => cel(path`M${x - 11},-22H${x + 11}L${x + 15},0H${x - 15}z`, '#FFF6E3', { line: 4 })),
  cel('M-18,-56Q30,-74 70,-54Q82,-34 72,-16L62,-24L52,-12L40,-22L28,-12L16,-22L4,-12L-8,-22L-18,-14z', C.yellow, {
    inside: line('M6,-66V-20M30,-70V-20M54,-66V-20', C.red, 8),
  }),
);
/**
 * Legs, then the red body, then the skin, whose ellipse closes the body's straight upper edge at
 * -60. It is a seat before, slightly shrunk by sitting, and an instrument after, so its top has to
 * stay flat and at about the height of a lap.
 */
const drum_ = stack(
  line('M-30,0L-20,-30M30,0L20,-30', '#3D2436', 9),
  cel('M-38,-60H38V-22Q0,-10 -38,-22z', C.red),
  cel(ellipse(0, -60, 38, 12), '#FFF0D0'),
);
/**
 * Four rows of two make eight. At -8 and 8, each 12 wide, they leave the strip from -2 to 2 free,
 * just the width of the cord, which therefore stays visible between them. The string sold as a
 * fake uses this drawing too, with a battery on it.
 */
const crackers = stack(
  line('M0,-90V-10', '#8A5A3C', 4),
  [-78, -60, -42, -24].flatMap((y) => [-8, 8].map((x) => cel(roundRect(x - 6, y, 12, 16, 3), C.red, { line: 2.5 }))),
);
/**
 * How far to the right of the middle a person's thing lies. People stand at -16, so the two halves
 * of a picture balance around 0; the small sums added to it in CUSTOMS make room for wider things.
 */
const R = 34;
/** What each of them does, first not, then with all their heart. */
const CUSTOMS: readonly (readonly [before: Drawing, after: Drawing, move: 'sway' | 'bounce' | 'shake'])[] = [
  [
    stack(gazing(0), prop('spider-web', 70, { x: R + 6, y: -150 })),
    stack(busy(0, 'wave', featherDuster(90)), prop('sparkles', 40, { x: R + 14, y: -140 })),
    'sway',
  ],
  [
    stack(bumped, at(redPaper(false), R, 0)),
    stack(busy(1, 'give', prop('paintbrush', 60)), at(redPaper(true), R + 10, 0)),
    'sway',
  ],
  [stack(gazing(2), at(plainPaper, R, 0)), stack(busy(2, 'give', prop('scissors', 56)), at(cut_, R + 14, -30)), 'sway'],
  [sitting(3, mill(false)), stack(busy(3, 'run'), at(mill(true), R, 0)), 'sway'],
  [stack(gazing(4), bun(R), bun(R + 24)), stack(busy(4, 'cheer'), at(steaming(steamer), R + 6, 0)), 'bounce'],
  [
    stack(gazing(5), at(stack(legs_, table_, prop('bowl-with-spoon', 34, { y: -52 })), R + 6, 0)),
    stack(busy(5, 'play'), at(stack(legs_, table_, dumplings), R + 6, 0)),
    'bounce',
  ],
  [
    stack(gazing(6), at(lantern, R + 4, -26)),
    stack(at(ladder({ height: 150 }), R - 8, 0), at(busy(6, 'climb'), 22, -34), at(lantern, R + 34, -150)),
    'sway',
  ],
  [stack(at(lionBody, -16, 0), gazing(7)), stack(at(lionBody, 10, 0), busy(7, 'run'), at(lion, -16, -104)), 'bounce'],
  [
    sitting(8, drum_),
    stack(busy(8, 'up'), at(drum_, R + 6, 0), prop('musical-notes', 36, { x: R + 20, y: -100 })),
    'shake',
  ],
  [
    stack(gazing(9), at(crackers, R + 6, 0)),
    stack(busy(9, 'ears'), at(crackers, R + 10, 0), prop('collision', 54, { x: R + 10, y: -20 })),
    'shake',
  ],
];
/**
 * In the order of CUSTOMS, since the position becomes the number in tool1 to tool10. None of these
 * is on a card: a card shows the parcel, and the level changes the piece in hand to the picture of
 * the tool sprite with the same id. A tool put in the wrong place would be unwrapped for the wrong
 * person. The fourth has the same double stroke and colours as the handle of the mill it turns.
 */
const tools: readonly Drawing[] = [
  featherDuster(96),
  prop('paintbrush', 80),
  prop('scissors', 76),
  stack(line('M-44,20L44,-20', '#3D2436', 17), line('M-44,20L44,-20', '#C98A4E', 10)),
  steamer,
  cel('M-40,16Q-44,-20 -6,-24Q40,-30 42,8Q38,26 0,26Q-34,28 -40,16z', '#FFF6E3'),
  ladder({ height: 120 }),
  lion,
  stack(
    [-1, 1].map((d) =>
      stack(
        line(path`M${d * 24},-34L${-d * 14},30`, '#3D2436', 12),
        line(path`M${d * 24},-34L${-d * 14},30`, '#D9974A', 6),
        cel(ellipse(d * 24, -36, 9), C.red, { line: 3 }),
      ),
    ),
  ),
  stack(
    line('M-30,40L20,-30', '#3D2436', 9),
    line('M-30,40L20,-30', '#C8364A', 4),
    prop('fire', 26, { x: 24, y: -42 }),
  ),
];
/** As things come nowadays: one reads what it is, and sees nothing. */
const parcel = stack(
  cel(roundRect(-40, -30, 80, 64, 7), '#E0AE72', { inside: fill('M-12,-34h24v72h-24z', '#F3D3A0') }),
  cel(roundRect(-30, 2, 34, 22, 3), '#FFFFFF', { line: 3, inside: line('M-24,10h22M-24,17h14', '#8A7FA6', 3) }),
  at(words('新', 26, { colour: '#D9353F' }), 24, 16),
);
/**
 * A head without limbs; bodies and paws are drawn by whoever uses it. That lets one drawing serve
 * the sad and the hopeful beast in the yard, the laughing one in grandmother's arms and the one on
 * the banner, each with its own mood and scale. Horns and cheek tufts come after the skull and lie
 * over its edge.
 */
const beast = (mood: Mood) =>
  living(
    stack(
      at(cel('M-64,-8C-84,-70 -60,-120 0,-122C60,-120 84,-70 64,-8Q54,8 0,9Q-54,8 -64,-8z', '#D8452F'), 0, 0),
      cel('M-40,-112L-58,-148L-22,-122zM40,-112L58,-148L22,-122z', C.yellow),
      cel('M-70,-60q-20,-10 -12,-30q14,4 22,12M70,-60q20,-10 12,-30q-14,4 -22,12', C.orange),
    ),
    { mood, size: 0.66, at: 0.62, limbs: false },
  );
/**
 * A leg that starts at x and drifts sideways by out on its way down: dangling(-70, -6) ends in a
 * foot at -76. The claws are drawn before the foot, which hides their roots; they reach down to
 * 290 and the foot to 278, so the tips stick out. The upper end at 150 is left bare because the
 * belly in held is drawn over it.
 */
const dangling = (x: number, out: number) =>
  stack(
    rod(path`M${x},150L${x + out},236`, '#D8452F', 56),
    [-22, 0, 22].map((toe) => cel(path`M${x + out + toe - 9},262l9,28l9,-28z`, '#FFF6E3', { line: 4 })),
    cel(ellipse(x + out, 248, 46, 30), '#D8452F'),
  );
/** As large as a gate, flat on its belly in the snow, chin on its claws: it has said boo for an hour. */
const waiting = (mood: Mood) =>
  stack(
    rod('M150,-40Q250,-50 236,-150', '#D8452F', 30),
    cel('M214,-140Q196,-200 236,-232Q274,-196 258,-140z', C.orange),
    cel('M-196,30C-232,-110 -150,-196 0,-196C150,-196 232,-110 196,30z', '#B8341F', {
      inside: fill(ellipse(-150, -70, 18) + ellipse(156, -84, 22), '#9C2A1A'),
    }),
    at(beast(mood), 0, -22, { scale: 2.1 }),
    [-1, 1].map((side) =>
      stack(
        cel(
          path`M${side * 196},34Q${side * 206},-40 ${side * 124},-42Q${side * 50},-40 ${side * 52},6Q${side * 60},34 ${side * 196},34z`,
          '#D8452F',
        ),
        [76, 104, 132].map((x) =>
          cel(path`M${side * x - 10},12L${side * x},42L${side * x + 10},12z`, '#FFF6E3', { line: 4 }),
        ),
      ),
    ),
  );
/**
 * The light lies behind the lantern, so the lantern's red is not washed out. One picture serves
 * all ten lamps of the scene, which start inactive and are shown one by one.
 */
const lit = stack(at(shine(58, '#FFD97A', 0.6), 0, 26), lanternOf({ size: 50 }));
/**
 * The window bars of the dark yard. The same bars in caught are a warm brown, because there the
 * light comes from inside.
 */
const EAVES = '#5A4A86';

/**
 * The keys are what the scene and the level ask for by name. Each custom gives old and new with
 * its index plus one, so CUSTOMS[0] becomes old1 and new1, but caught reads CUSTOMS directly and
 * counts from 0: its 8 is the person of new9. The new pictures are rigged to move and the old ones
 * stay still. The numbered keys all hold the same parcel. The beasts nian and hoping differ in
 * mood alone, so that exchanging them at one spot looks like a change of face.
 */
export default pictures('f23511', {
  bg: ownScene(
    '#4A4A8E',
    [255, 500, 745].map((x) =>
      cel(roundRect(x - 62, 140, 124, 96, 6), '#7F86C4', {
        inside: line(
          path`M${x - 31},138v100M${x},138v100M${x + 31},138v100M${x - 62},172h124M${x - 62},205h124`,
          EAVES,
          5,
        ),
      }),
    ),
    [130, 376, 624, 870].map((x) => cel(roundRect(x - 13, 90, 26, 200, 4), '#8A3A5E')),
    at(tiledRoof(1040, 62), 500, 104),
    cel('M-20,32H1020V58Q960,78 900,60T780,62T650,58T520,64T390,58T260,64T130,58T-20,62z', '#EEF0FF', { line: 4 }),
    // The boards under the eaves, one step, and the snow of the yard.
    fill('M0,276H1000V318H0z', '#8A6A8E'),
    line('M0,290H1000M0,304H1000', '#755A80', 4),
    fill('M0,318H1000V350H0z', '#7F7AA8'),
    line('M0,276H1000M0,318H1000M0,350H1000', '#3D2436', 5),
    fill('M0,350H1000V780H0z', '#B9BCE6'),
    fill('M0,352H1000V372Q880,400 760,376T520,382T270,376T0,388z', '#EEF0FF'),
    specks(46, 1000, 430, { colour: '#FFFFFF', size: 4, opacity: 0.8 }),
  ),
  lamp: lit,
  ...Object.fromEntries(
    CUSTOMS.flatMap(([before, after, move], i) => [
      [`old${i + 1}`, before],
      [`new${i + 1}`, rigOf(after, { idle: move })],
    ]),
  ),
  ...Object.fromEntries(
    tools.flatMap((tool, i) => [
      [i + 1, parcel],
      [`tool${i + 1}`, tool],
    ]),
  ),
  nian: rigOf(waiting('sad'), { idle: 'breathe' }),
  hoping: rigOf(waiting('love'), { idle: 'breathe' }),
  // What does the same by wire, and wakes nobody.
  speaker: stack(
    cel(roundRect(-27, -76, 54, 76, 8), '#57537A', { line: 4 }),
    cel(ellipse(0, -25, 18), '#C9C3D6', { line: 4 }),
    cel(ellipse(0, -25, 6), '#57537A', { line: 3 }),
    cel(ellipse(0, -59, 9), '#C9C3D6', { line: 4 }),
  ),
  // It hangs from the eaves.
  fake: stack(line('M0,-104V-150', '#8A5A3C', 4), crackers, at(prop('low-battery', 40), 0, -104)),
  smoke: stack(
    [-110, -40, 40, 110].map((x, i) => cel(ellipse(x, 40 - (i % 2) * 70, 76, 58), '#F4F0FF')),
    prop('collision', 190),
  ),

  /** At the last bang it jumps into grandmother's arms: who is frightened is at home. */
  caught: ownScreen(
    fill('M0,0H1000V1750H0z', '#4A3F80'),
    fill('M0,560H1000V860H0z', '#8A4A5E'),
    [215, 500, 785].map((x) =>
      cel(roundRect(x - 104, 576, 208, 160, 6), '#FFD98A', {
        inside: line(
          path`M${x - 52},576v160M${x},576v160M${x + 52},576v160M${x - 104},630h208M${x - 104},684h208`,
          '#B5713F',
          6,
        ),
      }),
    ),
    at(shine(420, '#FFD97A', 0.5), 500, 760),
    at(tiledRoof(1100, 90), 500, 470),
    Array.from({ length: 6 }, (_, i) => at(lanternOf({ size: 74 }), 150 + i * 140, 476)),
    fill('M0,830H1000V900H0z', '#A8708A'),
    line('M0,830H1000M0,866H1000', '#3D2436', 5),
    fill('M0,900Q260,870 500,900T1000,896V1750H0z', '#E6E4FA'),
    fill('M0,1180Q420,1130 1000,1210V1750H0z', '#F6F4FF'),
    // The whole house has looked up.
    ...(
      [
        [0, 186, 862],
        [1, 322, 850],
        [8, 726, 862],
      ] as const
    ).map(([i, x, y]) => at(CUSTOMS[i]?.[1] ?? stack(), x, y, { scale: 1.42 })),
    at(CUSTOMS[9]?.[1] ?? stack(), 806, 1250, { scale: 1.5, flip: true }),
    // The dark screens have a basket of their own.
    [-40, -12, 16, 42].map((x, i) => at(phone([], { height: 100 }), 204 + x, 1236 + (i % 2) * 10, { turn: x / 3 })),
    at(onFeet(prop('basket', 140)), 204, 1336),
  ),
  /** Sits on her arm like a child, larger than she is. */
  held: rigOf(
    stack(
      rod('M-90,150Q-190,190 -196,110', '#D8452F', 28),
      cel('M-214,116Q-236,60 -196,34Q-162,66 -178,116z', C.orange),
      [-70, 58].map((x) => stack(dangling(x, x < 0 ? -6 : 8))),
      cel('M-130,-60C-176,60 -160,190 -10,194C140,190 146,60 96,-60z', '#D8452F', {
        inside: fill(ellipse(-14, 90, 92, 100), '#F2A05A'),
      }),
      // The bib from the front: what it came for.
      cel('M-96,-20H70Q82,112 -14,118Q-108,112 -96,-20z', '#FFF6E3'),
      at(words('吓', 58, { colour: C.red }), -14, 80),
      // The other one holds its belly.
      rod('M-112,16Q-176,84 -108,122', '#D8452F', 44),
      [-104, -86, -68].map((x) => cel(path`M${x - 8},138l8,28l8,-28z`, '#FFF6E3', { line: 4 })),
      cel(ellipse(-88, 122, 36, 27), '#D8452F'),
      at(beast('laugh'), -52, -20, { scale: 2 }),
      [-150, 52].map((x) => prop('droplet', 34, { x, y: -100 })),
      // Its arm round her neck, her arm under its seat.
      rod('M176,52Q214,98 160,128Q130,142 96,142', '#5FA8C8', 46),
      cel(ellipse(78, 142, 30, 25), '#FFD3B0'),
      line('M56,136h16M54,147h16', '#3D2436', 4),
      rod('M70,16Q130,36 190,10', '#D8452F', 46),
      [178, 198, 218].map((x) => cel(path`M${x - 9},24l9,32l9,-32z`, '#FFF6E3', { line: 4 })),
      cel(ellipse(198, 4, 40, 30), '#D8452F'),
    ),
    { idle: 'breathe' },
  ),
  grandma: live('grandma', {
    mood: 'laugh',
    outfit: 'flowered',
    colour: '#5FA8C8',
    armsDo: [{ to: [-90, 190] }, { to: [-80, 180] }],
  }),
  banner: card.whole(
    '#3A3F86',
    at(beast('sad'), 0, 70),
    { scale: 1.05 },
    [phone([], { height: 90 }), 40, 112, { turn: -14 }],
    [phone([], { height: 90 }), 264, 112, { turn: 14 }],
  ),
});
