/** The ballroom after three seconds of darkness: twenty-four dancers, each with one half of something. */
import {
  arm,
  at,
  C,
  card,
  cel,
  centred,
  clipTo,
  crowd,
  type Drawing,
  ellipse,
  fill,
  fit,
  framed,
  guest,
  INK,
  LOOKS,
  line,
  live,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  prop,
  rod,
  roundRect,
  scene,
  small,
  stack,
  WOOD,
  words,
} from '../../../../kit/index.ts';
import { SPOTS, WAVES } from './spots.ts';

/**
 * Side -1 keeps x from -300 to 0 and side 1 keeps 0 to 300, so a thing must be drawn around x 0
 * for the cut to run through its middle. The scarf from -60 to 60 gives two pieces of 60.
 */
const half = (thing: Drawing, side: 1 | -1) =>
  centred(clipTo(thing, side < 0 ? 'M-300,-300H0V300H-300z' : 'M0,-300H300V300H0z'));
/**
 * The lid comes second because it reaches down to -14, over the top of the box at -22; the overlap
 * of 8 leaves no gap between them.
 */
const hatBox = stack(
  cel(roundRect(-46, -22, 92, 60, 8), C.pink, { inside: line('M-20,-30V50M20,-30V50', '#FFFFFF', 9) }),
  cel(roundRect(-52, -38, 104, 24, 8), C.red),
);
/**
 * The stripes run to 44 on both sides, a little past the cloth, so that no bare strip is left at
 * its edges.
 */
const cloth = cel('M-40,-34Q0,-46 40,-34Q34,0 42,34Q0,24 -42,34Q-34,0 -40,-34z', '#9CD8F5', {
  inside: line('M-44,-14H44M-44,10H44', '#FFFFFF', 6),
});
/**
 * The wood, 6 wide, lies on ink 12 wide, which leaves an outline of 3 on either side. The white
 * hair runs parallel to the stick, about 10 away from its middle line.
 */
const bow = stack(
  line('M-46,-46L46,46', INK, 12),
  line('M-46,-46L46,46', '#C98A4E', 6),
  line('M-40,-54L54,40', '#FFFFFF', 4),
);
/**
 * The knob is drawn last, since it dips to -17 and has to cover the top of the lid at -24.
 */
const lid = stack(
  cel('M-44,20Q-40,-24 0,-24Q40,-24 44,20z', '#BFE3FF'),
  cel(ellipse(0, -28, 11), '#FFFFFF', { line: 4 }),
);
const horn = cel('M-16,-52Q0,-62 16,-52Q24,10 10,52Q0,60 -10,52Q-24,10 -16,-52z', C.yellow, {
  inside: fill(ellipse(0, -40, 6), '#8A6A2E'),
});
/**
 * The cap reaches down to -10 and the bottle begins at -14, so the cap must follow the bottle to
 * hide its upper edge.
 */
const ink = stack(
  cel(roundRect(-32, -14, 64, 54, 12), '#3F4A9E', { inside: fill(roundRect(-20, 2, 40, 22, 3), '#FFFFFF') }),
  cel(roundRect(-16, -34, 32, 24, 5), '#3D3550'),
);
/**
 * Centred on x 0 for half. The cut passes between the stripes at -16 and 8, so both pieces keep
 * two whole stripes.
 */
const SCARF = cel('M-60,-20H60V18H-60z', C.red, {
  inside: line('M-40,-24V22M-16,-24V22M8,-24V22M32,-24V22', '#FFFFFF', 8),
});
/**
 * The index is the link to everything else: entry i is couple 24 + i, worn by dancers 2i and 2i +
 * 1, with traces[i] on the floor and row i in the texts. A new order here needs the same order
 * there. Covers stand on the right, because the level lets 24r, 26r and 29r wait for their left
 * halves.
 */
const PAIRS: [left: Drawing, right: Drawing][] = [
  [prop('umbrella', 92), prop('closed-umbrella', 92)],
  [half(prop('gloves', 110), -1), half(prop('gloves', 110), 1)],
  [prop('top-hat', 88), centred(hatBox)],
  [prop('glasses', 96), centred(cloth)],
  [prop('violin', 92), centred(bow)],
  [prop('teacup-without-handle', 80), centred(lid)],
  [prop('key', 84), prop('locked', 84)],
  [half(SCARF, -1), half(SCARF, 1)],
  [prop('mans-shoe', 92), centred(horn)],
  [prop('fountain-pen', 90), centred(ink)],
  [prop('sewing-needle', 88), prop('thread', 84)],
  [half(prop('moon-cake', 96), -1), half(prop('moon-cake', 96), 1)],
];
/** Nobody has dressed to match: their things decide. */
const COLOURS = ['#E8605A', '#F2A93B', '#4FA858', '#3F8FD6', '#9A6BD6', '#2F9F94'];
/**
 * Even numbers are men, odd ones women, and i >> 1 is the couple. Couple 3 therefore takes colour
 * 3 for him and (3 * 5 + 2) % 6 = 5 for her. Numbers 10 and 11 make couple 29: their spreads come
 * last so that the grandparents' looks win over what was dealt out before. For the others the
 * condition is false, and spreading false adds nothing.
 */
const men = crowd(24, 17).map(
  (look, i): PersonOptions => ({
    ...look,
    sex: i % 2 ? 'f' : 'm',
    age: i % 5 === 4 ? 'old' : 'adult',
    hair:
      i % 2
        ? (['long', 'bun', 'wavy', 'bob'] as const)[(i >> 1) % 4]
        : (['short', 'fringe', 'crew', 'spiky'] as const)[(i >> 1) % 4],
    outfit: i % 2 ? (['dress', 'qipao'] as const)[(i >> 1) % 2] : (['suit', 'tang', 'shirt'] as const)[(i >> 1) % 3],
    colour: COLOURS[(i % 2 ? (i >> 1) * 5 + 2 : i >> 1) % 6],
    wears: [],
    ...(i === 10 && { ...LOOKS.grandpa, outfit: 'suit', colour: COLOURS[5] }),
    ...(i === 11 && { ...LOOKS.grandma, hairColour: 'grey', outfit: 'dress', colour: COLOURS[5] }),
  }),
);
/**
 * What is asked for in more is spread last, so a pose or mood given there wins over the dancer's
 * own look. Both pictures of a dancer pass through here and so share one scale.
 */
const dancer = (i: number, more: PersonOptions) => centred(small(person({ ...men[i], shadow: false, ...more }), 0.385));
/** The outer hand holds its half, the other one whoever stands there. */
const reaches = (i: number, thing: Drawing): PersonOptions => {
  // Even dancers stand on the left of their couple and reach right, odd ones reach left. The sign
  // mirrors both arms at once.
  const side = i % 2 ? -1 : 1;
  const free = { to: [side * 118, 196] } as const;
  // The half is held on the far side: for dancer 0 at x -92, while the free hand goes to 118.
  const full = { to: [side * -92, 214] } as const;
  // Arms and held things are both listed from left to right, so they swap together. If only one of
  // them were swapped, the half would move to the hand that is meant to be free.
  return {
    armsDo: side > 0 ? [full, free] : [free, full],
    holds: side > 0 ? [fit(thing, 178, 178), undefined] : [undefined, fit(thing, 178, 178)],
    // Each looks at whose hand that is.
    mood: (['shock', 'scared', 'shy', 'shock', 'angry'] as const)[i % 5],
    look: side,
  };
};
/** With the right hand in theirs, everybody dances in a way of their own. */
const waltzes = (i: number): PersonOptions => {
  const side = i % 2 ? -1 : 1;
  // The height depends on the couple alone, so both partners reach equally high: dancers 14 and 15
  // are couple 7, and 7 % 3 = 1 gives 250 for both. The remainder is 0 to 2, so the fallback is
  // there for the type only.
  const there = { to: [side * 130, [196, 250, 310][(i >> 1) % 3] ?? 196] } as const;
  // Partners share i >> 1 and differ by 3 in the first term, so their free arms never do the same:
  // dancer 0 waves, dancer 1 gets 3 and gives.
  const free = (['wave', 'hips', 'up', 'give'] as const)[(i * 3 + (i >> 1)) % 4];
  // Moods differ within a couple too, as the index moves on by 2 of 5 from one partner to the
  // other.
  return {
    armsDo: side > 0 ? [free, there] : [there, free],
    mood: (['happy', 'love', 'laugh', 'wink', 'shy'] as const)[(i * 2 + (i >> 2)) % 5],
    look: side,
  };
};
/** A mouth in lipstick. */
const kiss = cel('M-31,-2Q-17,-23 -8,-20Q0,-14 8,-20Q17,-23 31,-2Q16,24 0,23Q-16,24 -31,-2z', '#FF3D8B', {
  line: 3.5,
  inside: line('M-26,-1Q-10,-5 0,1Q10,-5 26,-1', '#FFFFFF', 4.5),
});
/** A mop on its handle has his white curls, as long as it is dark. */
const curls = stack(
  rod('M0,0V-330', WOOD.rail, 17),
  cel(roundRect(-44, -330, 88, 26, 10), C.blue),
  cel(
    'M-52,-320Q-82,-300 -76,-266Q-60,-246 -50,-270Q-44,-238 -24,-242Q-12,-250 -8,-268Q0,-232 20,-240Q34,-248 32,-268Q50,-240 66,-256Q84,-290 52,-320Q92,-360 62,-394Q46,-430 8,-420Q-30,-436 -54,-402Q-90,-370 -52,-320z',
    '#FFFFFF',
    {
      inside: line(
        'M-44,-388Q-20,-360 -36,-286M-12,-404Q8,-360 -8,-276M22,-404Q40,-360 26,-280M50,-376Q60,-340 52,-290',
        '#C9C3DC',
        6,
      ),
    },
  ),
);
/**
 * The kisses follow the curls so that they lie on them, and their heights from -372 to -284 stay
 * within the white shape. The origin is the foot of the handle, by which the last scene sets the
 * mop down.
 */
const partner = stack(
  curls,
  [
    [-2, -372, -14],
    [40, -340, 16],
    [6, -314, 8],
    [44, -284, -20],
  ].map(([x = 0, y = 0, turn]) => at(kiss, x, y, { turn, scale: 0.54 })),
);
/** By chance his finger is where the switch is. */
const leans: PersonOptions = {
  face: { eyes: 'open', mouth: 'o' },
  look: -1,
  armsDo: ['hips', { to: [128, 262], points: true }],
};

/** What each couple loses while they dance. */
const drops = stack(
  cel(ellipse(0, 4, 46, 12), '#7CCBF5', { line: 3.5 }),
  [-30, 0, 28].map((x) => cel(path`M${x},-18q9,14 0,17q-9,-3 0,-17z`, '#BFE8FF', { line: 3 })),
);
/**
 * In the order of PAIRS, one for each couple. They are drawn around 0,0 and kept small: the
 * widest, the puddle, is 92 wide, about 97 at the scale of 1.05 used on a place, and so stays
 * inside the frame when it is moved 60 aside.
 */
const traces: readonly Drawing[] = [
  drops,
  fill(
    `${ellipse(0, 6, 17, 10)}${ellipse(-25, 1, 9, 4)}${ellipse(-13, -12, 4, 8)}${ellipse(-3, -15, 4, 9)}${ellipse(7, -14, 4, 9)}${ellipse(17, -10, 4, 8)}`,
    '#4E8FD0',
  ),
  fit(prop('feather', 60), 54, 40),
  fit(prop('bubbles', 60), 54, 42),
  fit(prop('musical-notes', 60), 54, 42),
  stack(
    cel(ellipse(0, 4, 44, 12), '#C9DC7A', { line: 3.5 }),
    cel('M-12,2q12,-16 24,0q-12,12 -24,0z', '#5C9A4A', { line: 3 }),
  ),
  stack(cel(ellipse(0, 0, 20), C.yellow, { line: 3.5 }), fill(`${ellipse(0, -5, 7)}M-4,-3H4L7,12H-7z`, INK)),
  cel('M-44,6Q-20,-16 0,4T44,0', C.red),
  fit(prop('footprints', 60), 50, 44),
  stack(cel('M-40,4Q-30,-14 -8,-8Q10,-20 24,-6Q46,-4 38,8Q10,20 -18,12Q-38,16 -40,4z', '#3F4A9E', { line: 3.5 })),
  stack(
    cel(ellipse(0, 0, 19), C.teal, { line: 3.5 }),
    fill([-6, 6].map((x) => ellipse(x, -5, 3) + ellipse(x, 6, 3)).join(''), INK),
  ),
  stack([-32, -12, 10, 30].map((x, i) => cel(ellipse(x, (i % 2) * 9, 9, 7), '#D9953F', { line: 3 }))),
];
/** Three couples dance in each column. */
const isLeft = (id: number) => WAVES.some((wave) => wave.includes(id) && wave.indexOf(id) % 2 === 0);
/** All that is seen of them when the light is out. */
const eyes = SPOTS.flatMap(([x, y], i) =>
  [-66, 66].map((side) =>
    at(
      stack(
        [-13, 13].map((far) =>
          stack(fill(ellipse(far, 0, 10, 12), '#FFFFFF'), fill(ellipse(far + (side < 0 ? 4 : -4), 1, 4, 5), '#1A1440')),
        ),
      ),
      x + side,
      -y - 58 + (i % 2) * 6,
    ),
  ),
);
/**
 * Widest first: the smaller ellipse leaves a dark rim 34 wide at the sides, and the gold line at
 * 376 runs through it.
 */
const carpet = stack(
  fill(ellipse(0, -64, 392, 330), '#C9688A'),
  line(ellipse(0, -64, 376, 314), '#FFD98A', 7),
  fill(ellipse(0, -64, 358, 296), '#F3C3D0'),
);

/**
 * Drawn around its own middle, so that the ballroom and the last scene can each put it where they
 * need it. The white part is wider than the key and reaches both its edges.
 */
const lightSwitch = stack(
  cel(roundRect(-58, -66, 116, 132, 16), '#FFF8E8'),
  cel(roundRect(-24, -36, 48, 72, 8), '#D9D3E6', { inside: fill('M-30,0H30V40H-30z', '#FFFFFF') }),
  at(words('开灯', 22, { colour: INK }), 0, 52),
);

/**
 * Shared by the level's background, which counts from the middle, and the last scene, which counts
 * from the corner and therefore moves it by 500 and 875. The cord comes before the mirror ball,
 * which hides its lower end.
 */
const hall = stack(
  at(scene(place('wedding.ballroom', { size: 'full', time: 'evening', things: 'none' })), 0, -515, { scale: 1.6 }),
  line('M0,-600V-420', INK, 4),
  prop('mirror-ball', 100, { y: -396 }),
  carpet,
);
/**
 * It runs on to x 590 and y 914, past the frame's 500 and 875, so that its right and lower edges
 * stay out of sight.
 */
const post = cel(roundRect(290, 214, 300, 700, 0), '#E9C9B8', { inside: line('M304,214V900', '#FFF3E6', 8) });

/**
 * The ballroom and the darkness have the same frame, so the dark covers the floor exactly and its
 * eyes fall where the couples stand. Keys are names used by the scene and the level.
 */
export default pictures('f22423', {
  // From the gallery: the floor fills nearly all of it.
  bg: framed(stack(hall, post, at(lightSwitch, 330, 296, { scale: 0.9 })), -500, -875, 1000, 1750),
  after: ownScreen(at(hall, 500, 875), at(post, 500, 876), at(lightSwitch, 836, 1246, { scale: 0.9 })),
  mop: stack(small(curls, 0.56), prop('bucket', 96, { y: -44 })),
  ...Object.fromEntries(
    PAIRS.flatMap(([left, right], i) =>
      [left, right].flatMap((thing, side): [string, Drawing][] => {
        // Side 0 is l and side 1 is r: i 5 with side 1 is 29r, drawn as dancer 11.
        const key = `${24 + i}${side ? 'r' : 'l'}`;
        // Three pictures for each half: the dancer with the thing, the same one waltzing, and the
        // place. A couple in the left column has its trace beside the right half's place, one in
        // the right column beside the left half's. Couple 24 stands around x -184, so its trace
        // lies at -184 + 66 + 60 = -58, near the middle.
        return [
          [key, dancer(i * 2 + side, reaches(i * 2 + side, thing))],
          [`${key}new`, dancer(i * 2 + side, waltzes(i * 2 + side))],
          [
            `${key}place`,
            framed(
              stack(
                fill(ellipse(0, 78, 46, 15), '#FFE9B8', { opacity: 0.8 }),
                // Beside them, where nobody stands: towards the middle of the floor.
                side === Number(isLeft(24 + i)) &&
                  stack(
                    fill(ellipse(side ? 60 : -60, 70, 40, 20), '#FFE9B8', { opacity: 0.8 }),
                    at(traces[i] ?? drops, side ? 60 : -60, 66, { scale: 1.05 }),
                  ),
              ),
              -150,
              -120,
              300,
              240,
            ),
          ],
        ];
      }),
    ),
  ),
  dark: framed(stack(fill('M-500,-875H500V875H-500z', '#1A1440', { opacity: 0.95 }), eyes), -500, -875, 1000, 1750),
  zhongLi: live('zhongLi', leans),
  /** Near us, and as innocent. */
  lurks: live('zhongLi', { ...leans, armsDo: ['hips', { to: [128, 330], points: true }] }),
  partner,
  /** She holds him tight; he stands beside it. */
  kisses: guest('程奶奶', {
    ...men[11],
    mood: 'love',
    face: { eyes: 'down', mouth: 'o' },
    bears: { face: at(kiss, 7, 36, { scale: 0.56 }) },
    side: 'right',
    leans: 6,
    armsDo: [{ to: [112, 160] }, { to: [112, 216] }],
  }),
  left: guest('程爷爷', { ...men[10], mood: 'shock', look: -1, armsDo: ['cheeks', 'cheeks'] }),
  banner: card.plain(
    card.ground('plain', '#3A2F78'),
    [fill('M120,0H182L270,180H32z', '#FFE9A8', { opacity: 0.3 }), 0, 0],
    [prop('mirror-ball', 76), 151, 22],
    [
      stack(
        line('M30,0H190', INK, 66),
        line('M30,0H190', '#F2A03F', 54),
        line('M84,-24V-4M112,-24V-4M140,-24V-4', '#C9752A', 9),
        cel(ellipse(16, 0, 38, 35), '#F9B45A'),
        fill(
          ellipse(20, 6, 15, 12) + ellipse(-6, -10, 7, 8) + ellipse(10, -19, 7, 8) + ellipse(28, -17, 7, 8),
          '#F08A9B',
        ),
      ),
      166,
      118,
    ],
    [arm('open', { sleeve: C.red, size: 0.86 }), 168, 122],
  ),
});
