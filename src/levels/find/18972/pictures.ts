/** A playground at rush hour from one metre above the ground, with a policeman of four who smells every driver's breath. */
import {
  anchors,
  at,
  C,
  cel,
  type Drawing,
  dyed,
  ellipse,
  fill,
  gradient,
  guest,
  handFromAbove,
  head,
  hushing,
  INK,
  legsOfGrownUp,
  line,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  polygon,
  poster,
  pram,
  prop,
  rockingHorse,
  rod,
  roundRect,
  shine,
  shoppingBag,
  stack,
  toyCar,
  toyCarRoof,
  tricycle,
  words,
} from '../../../../kit/index.ts';

/**
 * `look` is spread last, so a caller can still override the age or the shadow.
 */
const kid = (look: PersonOptions): PersonOptions => ({ age: 'toddler', shadow: false, ...look });
/** Somebody whose seat lies at (x, y). */
function seated(look: PersonOptions, x: number, y: number, scale = 0.72): Drawing {
  // `pose: 'sit'` comes before `look`, which is how `soy` can ask for `'lotus'` and still be
  // placed by the lap.
  const who = kid({ pose: 'sit', ...look });
  const [px, py] = anchors(who).lap;
  // The lap is measured upwards from the feet while the drawing's y runs downwards, hence minus
  // for x and plus for y. Say the lap is at (10, 100), the seat at (-8, -62) and the scale 0.72:
  // the person goes to (-15.2, 10), and the lap, 7.2 to the right and 72 up from there, lands on
  // (-8, -62) again.
  return at(person(who), x - px * scale, y + py * scale, { scale });
}
/** Red is a tomato; the lemon and the lime are waiting for their turn. */
const tomatoLight = stack(
  rod('M0,0V-90', '#DDE3F0'),
  cel(roundRect(-34, -272, 68, 186, 20), '#4A4560'),
  cel(ellipse(0, -178, 21), '#7A6F3C', { line: 3 }),
  cel(ellipse(0, -122, 21), '#3F6B52', { line: 3 }),
  at(shine(58), 0, -236),
  prop('tomato', 62, { y: -238 }),
);
const bottle = prop('baby-bottle', 74);
/**
 * `as const` keeps words such as `'police'` as literal types; widened to `string` they would no
 * longer fit the options they are spread into. Officer, marcher and banner all start from it.
 */
const OFFICER = { age: 'toddler', outfit: 'police', wears: ['police'], hair: 'crew' } as const;

/**
 * The green humps are centred 20 below `foot`, so one with `r` 120 rises 100 above it. Their lower
 * halves are left for the ground to cover: the background calls this with foot 400 and lays
 * `track` over it from 390. The defaults of 0 never apply, since each row gives both numbers.
 */
const sky = (top: number, foot: number) =>
  stack(
    fill(path`M0,${top}H1000V${foot}H0z`, gradient(['#FFC2A0', '#FFDDB0', '#FFEFC8'])),
    fill(ellipse(480, foot - 60, 290), '#FFF3C4', { opacity: 0.6 }),
    fill(ellipse(480, foot - 60, 215), '#FFFBE6'),
    [
      [60, 120],
      [230, 84],
      [420, 100],
      [640, 90],
      [820, 116],
      [980, 90],
    ].map(([x = 0, r = 0], i) => cel(ellipse(x, foot + 20, r * 1.1, r), i % 2 ? '#B4D7A0' : '#A4CE9A')),
  );
/**
 * Both edges of the lane are centred on x 500, -40 to 1040 at the foot and 180 to 820 at the far
 * end, so the dashed line at 500 stays in the middle.
 */
const track = (top: number, foot: number) =>
  stack(
    fill(path`M0,${top}H1000V${foot}H0z`, '#B2DBAE'),
    cel(polygon([-40, foot], [180, top + 16], [820, top + 16], [1040, foot]), '#F3B295'),
    line(path`M500,${top + 30}V${foot}`, '#FFFFFF', 12, { dash: '44 34' }),
  );

/**
 * The platform is drawn last to cover the top of the chute. The posts begin at 150, 28 above it,
 * and so stick out as something to hold on to.
 */
const slide = stack(
  rod('M40,150V470M126,150V470', C.blue, 14, { line: 5 }),
  rod('M40,240H126M40,310H126M40,380H126', '#FFF6E3', 10, { line: 5 }),
  cel('M110,196C230,200 250,420 420,470L404,536C190,500 190,300 96,266z', C.yellow, {
    inside: line('M110,214C220,226 244,430 414,488', '#FFFFFF', 9),
  }),
  rod('M110,190C236,196 258,412 424,464', C.red, 15, { line: 5 }),
  cel(roundRect(20, 178, 120, 24, 10), C.red),
);
/**
 * Just the sign. The background puts it and the grown-up's legs at the same 704, 484, so they have
 * to move together.
 */
const gate = stack(
  line('M-64,-250L-50,-226M64,-250L50,-226', INK, 6),
  cel(roundRect(-78, -238, 156, 52, 8), '#FFFFFF'),
  at(words('限高1米', 27, { colour: C.red }), -20, -212),
);
const sleeper = stack(
  seated(
    { hair: 'tuft', colour: '#8FD06A', mood: 'sleep', tilt: 16, armsDo: [undefined, { to: [52, 96] }] },
    -8,
    -62,
    0.72,
  ),
  toyCar(C.red),
);
/**
 * The roof goes on last, over driver and bottle. The same drawing is find 12 and the car that is
 * towed, so a change shows in both.
 */
const sleepyCar = stack(sleeper, at(bottle, 40, -112, { turn: -38 }), toyCarRoof(C.yellow));
/**
 * A picture of its own because the rules let it come off. That marks `asleep`, without which the
 * balloon cannot bring find 12.
 */
const cover = stack(
  cel(
    'M-116,-46C-122,-130 -104,-216 -88,-234Q-16,-252 54,-234C72,-190 78,-126 112,-108Q124,-80 118,-46Q102,-34 86,-46Q68,-32 50,-46Q30,-32 10,-46Q-12,-32 -32,-46Q-54,-32 -74,-46Q-96,-32 -116,-46z',
    '#9FC7F2',
    {
      inside: stack(
        [
          [-70, -190],
          [10, -200],
          [-60, -66],
          [30, -70],
          [92, -84],
          [70, -160],
          [-96, -130],
        ].map(([x = 0, y = 0]) => fill(ellipse(x, y, 13), '#FFFFFF')),
      ),
    },
  ),
  at(words('Zzz', 62, { colour: '#FFFFFF' }), -6, -104, { turn: -8 }),
);
const dog = stack(
  prop('dog-face', 112, { x: -16, y: -134 }),
  prop('sunglasses', 76, { x: -16, y: -144 }),
  toyCar('#4FA3E0'),
);
/**
 * The two paws at the edges belong to the paper and not to `dog`, so they leave together with it
 * when it comes off.
 */
const news = stack(
  cel('M-90,-210L-14,-200L66,-212V-104L-14,-92L-90,-102z', '#FFFDF4', {
    inside: stack(
      line('M-14,-200V-92', '#C9C1D6', 5),
      line('M-78,-150H-28M-78,-132H-28M-78,-114H-28M4,-150H54M4,-132H54M4,-114H54', '#A89FC0', 6),
    ),
  }),
  at(words('儿童报', 26), -50, -178, { turn: 4 }),
  cel(ellipse(-92, -148, 17, 15), '#E0AA6C'),
  cel(ellipse(68, -152, 17, 15), '#E0AA6C'),
);

const rider = stack(
  at(tricycle('#4FA3E0'), 0, 0),
  seated(
    { side: 'right', hair: 'tuft', colour: C.yellow, mood: 'shock', armsDo: [{ to: [70, 110] }, { to: [70, 104] }] },
    -26,
    -66,
  ),
);
const rocking = stack(
  rockingHorse(),
  seated(
    {
      sex: 'f',
      hair: 'twin',
      colour: '#F7B8CE',
      mood: 'laugh',
      armsDo: [undefined, 'phone'],
      holds: [undefined, at(prop('mobile-phone', 56), 0, -12)],
    },
    -12,
    -108,
  ),
);
const scooterer = stack(
  prop('kick-scooter', 150, { x: 6, y: -74 }),
  at(
    person(
      kid({
        side: 'right',
        hair: 'spiky',
        colour: C.purple,
        mood: 'smug',
        armsDo: [{ to: [60, 120] }, { to: [60, 116] }],
      }),
    ),
    -14,
    -18,
    { scale: 0.72 },
  ),
);
/**
 * The lap and the top of the board both lie at y 0, so the turn about the origin tilts child and
 * board as one. Kept apart from the ropes because find 3 shows it without them.
 */
const swinger = at(
  stack(
    seated(
      { sex: 'f', hair: 'twin', outfit: 'dress', colour: C.teal, mood: 'laugh', armsDo: ['up', 'up'] },
      0,
      0,
      0.76,
    ),
    cel(roundRect(-58, 0, 116, 17, 8), C.red),
  ),
  0,
  0,
  { turn: -16 },
);
const swing = stack(rod('M-120,-330L-34,-4M-40,-330L44,12', '#FFE08A', 3, { line: 3 }), swinger);
/**
 * The seats are set by hand to suit the tilt. At 124 from the middle, 13 degrees shift the board
 * by about 29, so the rider on the low side sits at -38 and the one on the high side at -96.
 * Change the turn and these numbers have to change too.
 */
const seesaw = stack(
  cel('M-30,0L0,-56L30,0z', C.yellow),
  at(cel(roundRect(-150, -10, 300, 20, 9), '#4FA3E0'), 0, -60, { turn: -13 }),
  seated({ hair: 'crew', colour: C.orange, mood: 'happy' }, -124, -38, 0.56),
  seated({ hair: 'spiky', colour: C.purple, mood: 'laugh' }, -70, -50, 0.56),
  seated({ hair: 'tuft', colour: C.teal, mood: 'dizzy' }, -98, -118, 0.56),
  seated({ hair: 'tuft', colour: C.yellow, mood: 'cry', armsDo: ['up', 'up'] }, 124, -96, 0.56),
);
const balloonist = stack(
  at(person(kid({ hair: 'fringe', colour: '#7CC7E8', mood: 'happy', armsDo: [undefined, 'up'] })), 0, 0, {
    scale: 0.62,
  }),
);
/** Whoever blows it up after a bottle gets a cow. */
const cowBalloon = stack(
  rod('M0,0Q14,-10 24,-26', '#FFFFFF', 5, { line: 3 }),
  at(
    cel('M0,0C-70,-40 -66,-138 0,-140C66,-138 70,-40 0,0z', '#FFFFFF', {
      inside: fill(ellipse(-34, -100, 24, 18) + ellipse(36, -66, 22, 26) + ellipse(-16, -36, 18, 13), '#4A4560'),
    }),
    24,
    -22,
    { turn: 24 },
  ),
);
/**
 * Worn by the officer through `bears`. The banner has a milk mark with a path of its own, which
 * does not follow a change here.
 */
const milky = cel('M-26,6Q-18,-10 0,-7Q18,-10 26,6Q20,16 15,5Q8,0 0,3Q-8,0 -15,5Q-20,16 -26,6z', '#FFFFFF', {
  line: 2,
});
const prams = stack(
  at(pram({ colour: '#FF9FB8', riders: [{ age: 'baby', mood: 'talk', look: 1 }] }), -62, -8, {
    scale: 0.68,
    flip: true,
  }),
  at(pram({ colour: '#7FB8E0', riders: [{ age: 'baby', mood: 'laugh', look: -1 }] }), 62, 6, { scale: 0.68 }),
);
const LACE = 'M-4,-36C-22,-24 -12,0 -40,2S-70,14 -86,6M4,-36C24,-24 14,2 42,4S74,-8 90,6';
const lace = rod(LACE, '#FFFFFF', 6, { line: 3 });
/**
 * Each loop leaves the knot at 0, 0 and comes back to it, and the two loose ends start there as
 * well, so one path makes the whole bow.
 */
const bow = rod('M0,0C-30,-22 -34,14 0,0C30,-22 34,14 0,0M0,0l-16,16M0,0l16,16', '#FFFFFF', 5, { line: 3 });
const soy = seated(
  {
    pose: 'lotus',
    hair: 'tuft',
    colour: '#FFF1C4',
    mood: 'calm',
    armsDo: [undefined, { to: [34, 96] }],
    holds: [undefined, prop('beverage-box', 60)],
  },
  0,
  -20,
  0.78,
);
/**
 * Paper and character are turned separately by the same 8; keep the two equal. The rules show one
 * of these for each find.
 */
const ticket = stack(
  at(cel(roundRect(-26, -22, 52, 44, 5), C.yellow, { line: 4 }), 0, 0, { turn: 8 }),
  at(words('罚', 30, { colour: C.red }), 0, 0, { turn: 8 }),
);

/** Later that evening: everybody else has pulled over, and holds a finger to the lips. */
const hushed: PersonOptions = {
  ...hushing({ age: 'toddler' }),
  look: 0,
  face: { eyes: 'wide', mouth: 'small' },
};
/**
 * The field is drawn from 890 over humps centred at 930, so the tallest, with `r` 130, shows from
 * 800 to 890. The seats at (-26, -66) and (-12, -108) repeat those in `rider` and `rocking` and
 * have to follow them. `hushed` is spread after the clothes, and its gaze and face are set there.
 */
const convoy = ownScreen(
  fill(path`M0,0H1000V920H0z`, gradient(['#5A5FA6', '#8D72B4', '#F0A08A'], { at: [0.2, 0.6, 1] })),
  prop('crescent-moon', 120, { x: 400, y: 590 }),
  [
    [230, 520],
    [300, 690],
    [735, 540],
    [560, 560],
  ].map(([x = 0, y = 0], i) => prop('star', 30 + (i % 2) * 8, { x, y, line: 3 })),
  [
    [160, 130],
    [330, 90],
    [520, 110],
    [700, 90],
    [880, 130],
  ].map(([x = 0, r = 0], i) => cel(ellipse(x, 930, r * 1.1, r), i % 2 ? '#5F9A78' : '#4F8570')),
  fill(path`M0,890H1000V1750H0z`, '#5FA383'),
  cel(polygon([-160, 1750], [190, 910], [810, 910], [1160, 1750]), '#C96C66'),
  line('M500,930V1750', '#FFE9D6', 15, { dash: '56 44' }),
  at(slide, 560, 500, { scale: 0.86 }),
  at(stack(tricycle('#4FA3E0'), seated({ hair: 'tuft', colour: C.yellow, ...hushed }, -26, -66)), 232, 980, {
    scale: 1.2,
  }),
  at(stack(rockingHorse(), seated({ sex: 'f', hair: 'twin', colour: '#F7B8CE', ...hushed }, -12, -108)), 510, 984, {
    scale: 1.1,
  }),
  at(dog, 742, 950, { scale: 1.1 }),
);

/**
 * In find 1 the bottle is added before the flip, so it is mirrored along with the rider and stays
 * in place beside him. Find 5 moves the cow balloon by -24 to cancel the 24 inside its own
 * drawing, and by 90 to bring its middle near the origin. The marcher borrows one arm and what is
 * held from `hushed`; `armsDo` is optional there, hence the `?.`, which would leave that arm
 * undefined.
 */
export default pictures('f18972', {
  bg: ownScene(
    sky(0, 400),
    track(390, 780),
    at(legsOfGrownUp('#A9B9E0', C.red, 88), 704, 484),
    at(bow, 616, 448),
    at(gate, 704, 484),
  ),
  slide,
  // The nose is the instrument.
  officer: guest('小交警', {
    ...OFFICER,
    side: 'right',
    mood: 'doubt',
    leans: 9,
    armsDo: ['hips', { to: [84, 96], points: true }],
    bears: { face: at(milky, 16, 17) },
  }),
  passenger: pram({ colour: '#B79AE8', riders: [{ age: 'baby', mood: 'sleep' }] }),
  swing,
  lace,
  balloonist,
  soy,
  // Its string ends in his hand.
  balloon: stack(line('M-4,36Q-44,110 -48,184', INK, 4), prop('balloon', 84)),
  unripe: dyed(prop('tomato', 52), '#8FD06A'),
  blown: cowBalloon,
  /** Asleep he blows it up, and lets it down again. */
  snored: stack(
    cel('M0,0C-56,-30 -54,-108 0,-110C54,-108 56,-30 0,0z', '#8FB4F0'),
    at(words('Zzz', 32, { colour: '#FFFFFF' }), 0, -56, { turn: -8 }),
  ),
  // What she has bought, and not drunk.
  milk: handFromAbove(
    C.pink,
    stack(
      at(bottle, -18, 4, { turn: -14 }),
      at(bottle, 20, 6, { turn: 12 }),
      shoppingBag(C.teal),
      at(words('奶粉', 40, { colour: '#FFFFFF' }), 0, 80),
    ),
  ),
  cover,
  news,
  ticket,
  tow: convoy,
  towed: stack(sleepyCar, prop('tomato', 70, { x: -16, y: -254 })),
  rope: rod('M0,0Q60,60 132,-14', C.yellow, 8),
  marcher: guest('小交警', {
    ...OFFICER,
    mood: 'doubt',
    look: 1,
    armsDo: [{ to: [-56, 92] }, hushed.armsDo?.[1]],
    holds: hushed.holds,
    legsDo: [undefined, { to: [40, 26] }],
  }),
  banner: poster(
    '#F2A25C',
    'rays',
    [
      person(
        kid({
          hair: 'tuft',
          colour: '#7CC7E8',
          look: -1,
          face: { eyes: 'wide', mouth: 'small' },
          armsDo: [undefined, { to: [62, 92] }],
          holds: [undefined, at(bottle, 0, -20)],
        }),
      ),
      214,
      268,
    ],
    // The proof is round his mouth.
    [fill('M-34,2Q-24,-18 0,-12Q24,-18 34,2Q22,-6 0,-2Q-22,-6 -34,2z', '#FFFFFF'), 211, 126, { scale: 0.84 }],
    [
      person({ ...OFFICER, shadow: false, mood: 'doubt', look: 1, leans: 6, armsDo: [undefined, { to: [96, 110] }] }),
      76,
      282,
    ],
  ),
  1: at(stack(rider, at(bottle, 37, -130, { scale: 0.58, turn: 208 })), 0, 0, { flip: true }),
  2: at(person(kid({ back: true, hair: 'crew', colour: C.green, pose: 'climb' })), 0, 0, { scale: 0.66 }),
  3: swinger,
  4: seesaw,
  5: at(cowBalloon, -24, 90),
  6: rocking,
  7: stack(cel('M-60,-4C-62,-62 62,-62 60,-4C50,10 -50,10 -60,-4z', C.red), at(lace, 0, -8)),
  8: stack(
    prop('balloon', 90, { x: 34, y: -50 }),
    at(head({ age: 'toddler', hair: 'fringe', mood: 'happy' }), -24, 34, { scale: 0.6 }),
  ),
  9: prams,
  10: stack(at(tomatoLight, 84, 0), scooterer),
  11: dog,
  12: sleepyCar,
});
