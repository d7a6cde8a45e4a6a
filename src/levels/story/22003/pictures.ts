/** A cleft from its side: above it somebody with an empty bowl, below it what he waits for, one arm under a rock. */
import {
  at,
  basin,
  C,
  card,
  cel,
  clipTo,
  cloud,
  crossedOut,
  crowd,
  type Drawing,
  ellipse,
  fill,
  grip,
  guest,
  head,
  LOOKS,
  line,
  live,
  onFeet,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  phone,
  pictures,
  plaque,
  prop,
  rod,
  roundRect,
  SKINS,
  shopSign,
  stack,
  throng,
  words,
} from '../../../../kit/index.ts';

/**
 * The suit's colour, shared by whatever is made of it: onesie and legs, the puffed-up body, the
 * loose sleeve in `lunch` and picture 18. The tints used with it (#3A9A79, #CFF0E0, #8FCBB2) are
 * written out where they are drawn and do not follow a change made here.
 */
const GREEN = '#4FBB96';
/**
 * The rock of the canyon: both walls of the cleft, the walls in `lunch`, the ground in `bgflies`
 * and the ledge in `queue`. One constant lets that ledge pass for a part of the wall behind it.
 */
const RED = '#D98A5C';
/**
 * Strata for a wall that reaches from x `from` to x `to`: five shallow arches, each 92 above the
 * one before, joined into a single path. With foot 760 the lowest starts at y 700 and the highest
 * at 332, just under the rim at 256. With foot 1300 they start between 1240 and 872, so the taller
 * walls of `lunch` carry them only in their middle part.
 */
const layers = (from: number, to: number, foot: number) =>
  line(
    Array.from(
      { length: 5 },
      (_, i) =>
        path`M${from},${from === to ? 0 : foot - 60 - i * 92}Q${(from + to) / 2},${foot - 84 - i * 92} ${to},${foot - 54 - i * 92}`,
    ).join(''),
    '#B5603F',
    9,
    { opacity: 0.6 },
  );
/** The team, which is hungry. */
const TEAM: readonly PersonOptions[] = [
  { as: 'firefighter' },
  { ...LOOKS.thief, as: 'firefighter' },
  { ...LOOKS.teacher, as: 'firefighter' },
];
/** They look down on their lunch. */
const peeps = (look: PersonOptions, x: number) =>
  clipTo(at(person({ ...look, mood: 'shock', shadow: false }), x, 464, { scale: 0.74 }), path`M0,0H1000V330H0z`);
/**
 * What lies on the rim and hangs across the gap, the same in both playable scenes. It goes in as
 * `more`, after the walls, so that the hands grip the edge at y 256 instead of vanishing behind
 * it. The rope's middle comes out at x (396 + 2 × 510 + 624) / 4 = 510, y 268, and the plaque at
 * 510, 286 hangs right there. Whoever moves one end of the rope has to work out the plaque again.
 */
const waiting = [
  at(grip({}, 0.8), 268, 256),
  at(basin(64), 386, 242),
  rod('M396,252Q510,284 624,252', '#C98A4E', 5),
  at(plaque('距您10米', 28, { colour: '#3FAE6A' }), 510, 286),
];
/**
 * Paints from back to front: sky, sun, far hill, `behind`, the two walls, the floor, then `more`.
 * Figures passed as `behind` are therefore covered by the walls from the rim down, while `more`
 * stands in front of everything. Pass false when nobody peeps over the edge. The walls run on to y
 * 800, and the floor has to come after them to hide their feet. The gap is 130 wide at its neck,
 * between x 440 and 570, and opens to more than 600 below.
 */
const cleft = (behind: Drawing | false, more: Drawing[] = []) =>
  ownScene(
    '#9FDCF2',
    fill(ellipse(880, 70, 40), '#FFE27A'),
    fill('M150,330Q360,250 480,262T660,250T850,330V760H150z', '#F7D3A4'),
    behind,
    cel('M-20,256H420Q440,316 330,366Q200,420 176,560Q170,660 200,800H-20z', RED, { inside: layers(-20, 330, 760) }),
    cel('M1020,256H600Q570,316 700,366Q830,420 850,560Q858,660 830,800H1020z', RED, { inside: layers(700, 1020, 760) }),
    cel('M140,706Q500,690 880,706V800H140z', '#E0A86E'),
    more,
  );
/**
 * Drawn round its own origin, with a flat underside at y 112. Placed at 716, 590, as in `bgwaits`
 * and in scene.ts, it rests at y 702, level with the floor. `lunch` and the banner reuse it at
 * other scales, so a new outline changes those pictures as well.
 */
const boulder = cel(
  'M-172,112Q-192,10 -150,-66Q-120,-120 -60,-128Q-20,-172 50,-156Q130,-148 158,-70Q196,10 176,112z',
  '#A79DB5',
  {
    line: 7,
    shade: '#84799A',
    inside: line('M-60,-126L-30,-70L-70,-30M158,-68L112,-40L126,10M-110,60L-70,40M20,40L60,64', '#6D6284', 6),
  },
);
/**
 * Spread after LOOKS.rider, so that these values win over his usual ones. `as const` keeps the
 * strings as literals; widened to plain strings they would no longer fit options that accept only
 * certain words.
 */
const suit = { inside: 'dinosaur', legs: GREEN, outfit: 'onesie', colour: GREEN } as const;
/**
 * The label reaches from y 20 to 54, so the words at 38 sit in its middle.
 */
const rucksack = stack(
  prop('backpack', 120),
  cel(roundRect(-40, 20, 80, 34, 8), '#FFF6E3', { line: 4 }),
  at(words('3碗', 20, { colour: '#E0453A' }), 0, 38),
);
/**
 * One loop stroked twice: the dark line of 17 under the yellow one of 9 leaves an edge of 4 on
 * either side. Both paths have to stay identical and in this order, or the outline slips or covers
 * the yellow. The noodles in `eats` are done the same way.
 */
const strap = stack(
  line('M-44,0Q0,-26 44,0Q0,26 -44,0z', '#3D2436', 17),
  line('M-44,0Q0,-26 44,0Q0,26 -44,0z', C.yellow, 9),
);
/** Pulled tight round the sleeve, the ends up in a knot. */
const tight = stack(
  cel('M-4,-22Q-30,-50 -34,-26Q-30,-14 -2,-18zM4,-22Q30,-50 34,-26Q30,-14 2,-18z', C.yellow, { line: 4 }),
  cel('M-11,-22Q-6,0 -11,22H11Q6,0 11,-22z', C.yellow, { line: 4 }),
  cel(ellipse(0, -22, 8), C.yellow, { line: 4 }),
);
/** His sleeve is tied off, and ends there. */
const cutOff = stack(fill('M-40,4H40V90H-40z', SKINS.tan), cel(roundRect(-32, -12, 64, 18, 4), C.yellow, { line: 4 }));
/**
 * He and the trail behind him are one stack, so `bgflies` tilts both at once. Its turn of -30 adds
 * to his own 20 and leaves him at -10, while the trail, which has no turn of its own, gets the
 * full -30.
 */
const flyer = stack(
  at(person({ ...LOOKS.rider, ...suit, pose: 'up', mood: 'scared', shadow: false }), 0, 0, { scale: 0.8, turn: 20 }),
  at(prop('dashing-away', 120), -120, 40),
);
/**
 * `rider` and `slack` differ in nothing but the mood, so one can replace the other on the same
 * spot without an arm or the bowl jumping. The arm's target of -122, 296 and the place of the bowl
 * are repeated by hand in `bgwaits`; change them together. The face drawn here lies under the
 * sunglasses of the first scene and shows once these are hidden.
 */
const carrier = (mood: PersonOptions['mood']) =>
  live('rider', {
    ...suit,
    mood,
    armsDo: [{ to: [-122, 296] }, 'point'],
    holds: [at(prop('steaming-bowl', 92), -16, -34), undefined],
    look: 1,
    // Nobody sleeps in a canyon: what the sunglasses are for.
    bears: { face: line('M-38,12Q-26,22 -13,13M13,13Q26,22 38,12', '#7A4E6E', 6) },
  });

/**
 * The keys are what scene.ts asks for: in 'slack=rider2' the part before the sign is a key from
 * here, the part after it the name that the rules use. Numbered keys serve as pictures of things
 * and as clues in index.ts, so they cannot be renumbered on their own. Rows of people are spaced
 * by index: the team in `bgwaits` stands at x 620, 712 and 804, and in `queue`, where i starts at
 * 1 because the first of them is already eating, at -120 and 10.
 */
export default pictures('f22003', {
  bgscene1: cleft(peeps({ ...TEAM[0], look: 1 }, 318), waiting),
  /** Two are hungry by now. */
  bgscene2: cleft(stack(peeps({ ...TEAM[0], look: 1 }, 318), peeps({ ...TEAM[2], look: -1 }, 796)), [
    ...waiting,
    at(grip({}, 0.8), 746, 256),
    at(grip({}, 0.8), 846, 256),
  ]),
  bgwaits: cleft(false, [
    at(throng(crowd(6, 9, { wears: [['cap', '#E0453A']] }), { width: 460, rows: 1, scale: 0.5 }), 250, 258),
    // Those who are waited for, and wait.
    stack(
      TEAM.map((look, i) =>
        at(
          person({
            ...look,
            mood: 'sad',
            look: -1,
            armsDo: [{ to: [-20, 176], goes: 'over' }, undefined],
            holds: [basin(84), undefined],
          }),
          620 + i * 92,
          258,
          { scale: 0.54 },
        ),
      ),
    ),
    at(shopSign('活恐龙 20元', { width: 260 }), 500, 300),
    // Still with one arm under it.
    at(
      person({
        ...LOOKS.rider,
        ...suit,
        mood: 'shock',
        armsDo: [{ to: [-122, 296] }, 'point'],
        holds: [at(prop('steaming-bowl', 92), -16, -34), undefined],
      }),
      488,
      716,
      { scale: 0.84 },
    ),
    at(boulder, 716, 590),
  ]),
  /** Right past those who wait for him. */
  bgflies: ownScene(
    '#9FDCF2',
    at(cloud(), 250, 170),
    at(cloud(), 800, 330),
    at(flyer, 560, 400, { turn: -30 }),
    cel('M-20,640H1020V800H-20z', RED),
    TEAM.map((look, i) =>
      at(
        person({
          ...look,
          mood: 'shock',
          armsDo: i === 1 ? ['up', 'up'] : i ? ['point', 'stand'] : ['stand', 'point'],
          look: i ? -1 : 1,
          holds: [undefined, i === 1 ? basin(70) : undefined],
        }),
        240 + i * 250,
        690 + (i % 2) * 14,
        { scale: 0.62 },
      ),
    ),
  ),
  /** His lunch is rescued first. */
  lunch: ownScreen(
    '#9FDCF2',
    fill(ellipse(640, 540, 66), '#FFE27A'),
    fill('M100,960Q400,880 900,950V1750H100z', '#F7D3A4'),
    cel('M-20,300H170Q230,520 190,760T206,1160L160,1750H-20z', RED, { line: 7, inside: layers(-20, 200, 1300) }),
    cel('M1020,300H850Q800,560 838,800T810,1200L860,1750H1020z', RED, { line: 7, inside: layers(810, 1020, 1300) }),
    at(
      cel('M70,-34Q-20,-46 -62,-22L-84,-34L-74,-10L-98,-2L-74,10L-86,34L-58,26Q-10,44 70,34z', GREEN, {
        line: 4.5,
        inside: line('M-34,-26Q-26,0 -34,28M0,-34Q8,0 0,36', '#3A9A79', 5),
      }),
      756,
      1160,
      { scale: 1.5 },
    ),
    at(boulder, 910, 1240, { scale: 1.15 }),
  ),
  rider: carrier('sad'),
  slack: carrier('dizzy'),
  /** As full of air as a dinosaur can be; a day later it has hissed out. */
  puff: stack(
    cel('M-84,-66Q-150,-60 -176,-118Q-186,-30 -96,-14z', GREEN),
    cel(
      'M0,-246Q78,-246 112,-168Q134,-92 92,-44Q58,-14 0,-14Q-58,-14 -92,-44Q-134,-92 -112,-168Q-78,-246 0,-246z',
      GREEN,
      {
        inside: stack(
          fill(ellipse(0, -104, 70, 92), '#CFF0E0'),
          line('M-60,-130H60M-66,-96H66M-60,-62H60', '#8FCBB2', 6),
        ),
      },
    ),
    line('M-86,-180Q-76,-206 -54,-218', '#FFFFFF', 9),
  ),
  shades: prop('sunglasses', 124),
  /** And who takes him? */
  free: live('rider', {
    ...suit,
    mood: 'doubt',
    armsDo: [{ to: [-70, 284] }, { to: [136, 262] }],
    bears: { rightArm: cutOff },
    look: -1,
  }),
  boulder,
  /** A seat on two ropes. */
  line: stack(
    rod('M0,-430V-900M-150,40L0,-430L150,40', '#C98A4E', 11),
    cel(roundRect(-176, 26, 352, 30, 10), '#E0A866'),
  ),
  /** On a rope, with both hands full of lunch. */
  eats: guest('救援队', {
    ...TEAM[0],
    mood: 'happy',
    pose: 'sit',
    armsDo: [
      { to: [-34, 148], goes: 'over' },
      // On the chopsticks.
      { to: [58, 202], goes: 'over' },
    ],
    holds: [
      stack(
        line('M26,-16Q18,-44 28,-74M38,-16Q46,-50 36,-74M48,-16Q42,-44 44,-74', '#3D2436', 10),
        line('M26,-16Q18,-44 28,-74M38,-16Q46,-50 36,-74M48,-16Q42,-44 44,-74', '#F5C04A', 5),
        prop('steaming-bowl', 124, { x: 34, y: -10 }),
      ),
      undefined,
    ],
    shadow: false,
  }),
  /** The other two bowls have arrived as well; the lizard still looks for a signal. */
  queue: stack(
    [1, 2].map((i) =>
      at(
        person({
          ...TEAM[i],
          mood: 'happy',
          armsDo: [{ to: [-20, 176], goes: 'over' }, undefined],
          holds: [prop('steaming-bowl', 130, { x: 16, y: -14 }), undefined],
          shadow: false,
        }),
        i * 130 - 250,
        0,
        { scale: 0.66 },
      ),
    ),
    prop('lizard', 96, { x: 118, y: -54, turn: 76 }),
    prop('mobile-phone', 62, { x: 146, y: -112, turn: 80 }),
    cel('M260,-30Q120,-16 -150,-8Q-170,20 -120,36Q60,60 260,130z', RED, { line: 7 }),
  ),
  mobile: prop('mobile-phone', 62, { turn: 80 }),
  big: stack(
    phone([], { height: 520 }),
    line('M46,-236L72,-212M72,-236L46,-212', '#E0303F', 6),
    at(crossedOut(prop('antenna-bars', 130)), 0, -96),
    // The button that he has pressed, again and again.
    at(plaque('已送达', 44, { colour: '#3FAE6A' }), 0, 56),
    at(words('发送失败', 36, { colour: '#E0303F' }), 0, 126),
  ),
  // Stuck in the rock.
  14: stack(
    fill(ellipse(-14, 30, 22, 6), '#6D6284'),
    clipTo(prop('kitchen-knife', 84, { turn: 60 }), 'M-70,-90H70V30H-70z'),
  ),
  15: prop('kitchen-knife', 80, { turn: 20 }),
  16: stack(
    cel(roundRect(-60, -20, 110, 40, 18), '#CFF0E0'),
    line('M-34,-12l10,24M-8,-14l8,26M18,-12l10,24', '#8FCBB2', 5),
  ),
  /** What the sleeve is full of, on its way out. */
  leak: prop('dashing-away', 74, { turn: 70 }),
  17: rucksack,
  18: stack(cel(roundRect(-60, -20, 110, 40, 18), GREEN), at(prop('rock', 70), 50, 0)),
  19: strap,
  20: prop('rock', 90),
  21: prop('cup-with-straw', 70, { turn: 180 }),
  22: at(head({ ...LOOKS.rider, mood: 'sad', wears: [] }), 0, 0, { scale: 0.52 }),
  23: stack(prop('mobile-phone', 80), at(prop('cross-mark', 40), 0, 0)),
  tight,
  lizard: prop('lizard', 100, { turn: 76 }),
  thorny: onFeet(prop('cactus', 120)),
  banner: card.plain(
    '#F2B98A',
    [
      at(person({ ...LOOKS.rider, ...suit, mood: 'shock', pose: 'up', shadow: false }), 0, 0),
      146,
      322,
      { scale: 0.86 },
    ],
    [boulder, 276, 150, { scale: 0.66 }],
    [at(boulder, 0, 0, { flip: true }), 4, 168, { scale: 0.58 }],
    [prop('steaming-bowl', 74), 62, 44, { turn: -14 }],
  ),
});
