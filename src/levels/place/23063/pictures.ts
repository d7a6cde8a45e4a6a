/** Two chairs before the mirror, and we are the mirror: whoever sits in the wrong one is made beautiful. */
import {
  at,
  bottle,
  C,
  card,
  cel,
  centred,
  type Drawing,
  ellipse,
  fill,
  headwear,
  line,
  ownScene,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  plaque,
  prop,
  put,
  repaired,
  rigOf,
  rod,
  rollingPin,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * One dark tone for all that is hair on him: the last strands, the brows, the lashes and the other
 * man's stubble. The brow pencil's tip has it too, so that it matches what it draws.
 */
const HAIR = '#43304A';
/**
 * Hers, for the arms that reach into the picture. What has to vanish against his face is painted
 * in TAN instead.
 */
const SKIN = '#FBCBA6';
/** His, as everybody knows him from his rounds. */
const TAN = '#E8AC7E';
/** The bouquet that he has come to deliver, and for whom. */
const bouquet = stack(
  prop('bouquet', 120, { y: -44 }),
  at(plaque('送：新郎', 22, { width: 96, line: 2.5 }), -2, -34, {
    turn: -5,
  }),
);
/**
 * The groom before anything is done to him, and the base for his states. The wedding and the
 * banner spread it too, and there a later key replaces the whole value: `...MA, ...MADE` takes
 * hair, suit and mood from MADE but keeps the bouquet and the pose from here.
 */
const MA: PersonOptions = {
  skin: 'tan',
  hair: 'bald',
  colour: '#9B78F0',
  armsDo: ['hold', { to: [14, 184] }],
  holds: [undefined, bouquet],
  wears: [],
  mood: 'doubt',
  shadow: false,
};

/**
 * Three strokes rising from about y -57, with 0,0 at the middle of the face. They serve only the
 * two states before the hair tonic has worked; after that `hair` gives him his hair.
 */
const few = line('M-14,-56q-6,-16 2,-22M2,-58q0,-16 8,-20M16,-56q8,-10 12,-14', HAIR, 4);
/** The towel has opened them, and they are thirsty: a row of mouths right under the few hairs. */
const pores = [-34, 0, 34].map((x) =>
  cel(ellipse(x, -47 + Math.abs(x) * 0.16, 10, 9), '#7A2433', {
    line: 3,
    inside: fill(ellipse(x, -39 + Math.abs(x) * 0.16, 7, 5), '#FF8A9A'),
  }),
);
/**
 * Creases across the forehead, drawn darker than TAN. They come to light in the state that the
 * hair tonic leaves, and are gone in the one after the powder.
 */
const folds = line('M-34,-46q34,-12 68,0M-38,-35q38,-12 76,0M-30,-57q30,-10 60,0', '#A8683F', 4);
/**
 * What the sword leaves and the ice takes away. Both eyes share one shape, shifted by x: for -26
 * the dark line runs from -40 to -12, centred under the eye, and the tinted patch reaches 2
 * further on either side.
 */
const bags = stack(
  [-26, 26].map((x) =>
    stack(
      fill(ellipse(x, 27, 16, 9), '#7B5FB0', { opacity: 0.6 }),
      line(path`M${x - 14},26q14,15 28,0`, '#6A4A72', 3.5),
    ),
  ),
);
/**
 * The disc covers the whole face, so it has to stay translucent for eyes and mouth to show
 * through. It serves twice: as the state that the ice leaves, and under the icicles when the ice
 * is used out of turn.
 */
const frost = stack(
  fill(ellipse(0, 0, 74, 74), '#8EC9F2', { opacity: 0.42 }),
  line('M-44,30l8,10M-36,30l-8,10M38,26l8,10M46,26l-8,10', '#FFFFFF', 3.5),
);
/**
 * Two cheeks in one fill, the paths simply joined. They come from the boxing glove and sit almost
 * where the rouge will be later, so the two are not meant for the same state. The banner shows
 * this face as well.
 */
const swollen = fill(ellipse(-42, 32, 21, 18) + ellipse(42, 32, 21, 18), '#F0506A', { opacity: 0.85 });
/** The mask has taken the brows along, and a piece of it stays. */
const bare = stack(
  fill(`${ellipse(-25, -22, 19, 10)}${ellipse(25, -22, 19, 10)}`, TAN),
  cel('M-72,22Q-60,10 -44,20Q-34,34 -46,44Q-50,60 -62,54Q-74,40 -72,22z', '#FFFFFF', { line: 2.5 }),
  cel('M-46,44Q-32,46 -36,58Q-46,66 -62,54z', '#D9D3EC', { line: 2.5 }),
);
/**
 * `bare` has to lie underneath: its TAN patches cover the brows he was born with, and drawn
 * afterwards they would cover the new ones too. The right arch is pulled up higher than the left,
 * to -46 against -32. The scrap of mask comes along with `bare`, so it stays on his cheek in every
 * later state, even over the rouge.
 */
const brows = stack(
  bare,
  line('M-45,-15Q-28,-32 -9,-17', HAIR, 5.5),
  line('M9,-24Q28,-46 47,-20', HAIR, 5.5),
  line('M-31,-6l-6,-11M-36,-2l-11,-8M-38,4l-12,-4M31,-6l6,-11M36,-2l11,-8M38,4l12,-4', HAIR, 3.5),
);
/** The lipstick went where she likes it: two round cheeks, as on a doll. */
const rouge = fill(ellipse(-45, 27, 17, 16) + ellipse(45, 27, 17, 16), '#F0506A', { opacity: 0.85 });
/**
 * Shared by the four states from the mask to the rolling pin. The state with the suit can't spread
 * it, since its own `wears` would replace the curlers; it lists them again beside the bow tie.
 * MADE leaves them out, and so they are off at the end.
 */
const CURLED: PersonOptions = { hair: 'short', wears: ['curlers'] };

/** Her arm, from the shoulder to what it holds. */
const arm = (x: number, y: number, fromX: number, fromY: number) => {
  // Bare skin all the way from shoulder to hand. It is drawn first, so that the sleeve covers its
  // upper end and the round hand its lower one.
  const way = path`M${fromX},${fromY}L${x},${y}`;
  // The sleeve covers the first 24% of the same straight way, and is wider than the arm (38
  // against 26) so that no skin shows beside it. For the punch, from 136,-92 to 120,-6, it ends at
  // about 132,-71.
  const sleeve = path`M${fromX},${fromY}L${fromX + (x - fromX) * 0.24},${fromY + (y - fromY) * 0.24}`;
  return stack(
    rod(way, SKIN, 26, { line: 5 }),
    rod(sleeve, '#E8455E', 38, { line: 5 }),
    cel(ellipse(x, y, 24), SKIN, { line: 5 }),
  );
};
/** A tool at work in her hand. */
const works = (tool: Drawing, x: number, y: number, kind: 'shake' | 'sway' | 'bounce' | 'saw') =>
  rigOf(stack(at(centred(tool), x, y), arm(x + 20, y, 136, -92)), { idle: kind });
/** The fist is in the glove. */
const punch = stack(
  arm(120, -6, 136, -92),
  prop('boxing-glove', 136, { x: 112, y: 46, turn: 160 }),
  prop('collision', 84, { x: 66, y: 96 }),
);
/** Nothing is thrown away: she leans over the seat and presses the courier's cap onto the right man. */
const presses = stack(
  rod('M-130,-92Q-96,-150 -44,-144', SKIN, 28, { line: 5 }),
  rod('M-146,-74Q-130,-106 -104,-122', '#E8455E', 42, { line: 5 }),
  fill(ellipse(-152, -74, 19, 20), '#E8455E'),
  cel(ellipse(-36, -142, 27, 24), SKIN, { line: 5, inside: line('M-36,-154v14M-26,-152v14', '#D9936A', 4) }),
);
/**
 * Drawn at the size of his face, with the holes for eyes and mouth only painted on. Other uses
 * scale it: at 0.4 for the tool its upper corners are about 70 apart instead of 176, and at 0.62
 * with a turn of 74 it becomes the beret.
 */
const mask = cel('M-88,-80Q0,-116 88,-80Q108,40 0,128Q-108,40 -88,-80z', '#FFFFFF', {
  inside: fill(`${ellipse(-48, -4, 20, 14)}${ellipse(48, -4, 20, 14)}${ellipse(0, 76, 24, 12)}`, '#D9D3EC'),
});
/**
 * The two strokes above the cloth are steam. The cloth is 88 wide, right for a tool on the table;
 * at work it is doubled to 176, enough to cover a face.
 */
const towel = stack(
  cel(roundRect(-44, -22, 88, 46, 10), '#FFFFFF', { inside: line('M-50,8H50', C.blue, 7) }),
  line('M-16,-30q-6,-10 0,-20M12,-30q-6,-10 0,-20', '#B9D4E0', 5),
);
/**
 * The lid comes second and reaches down to y -6, over a body that begins at -8, so no gap opens
 * between them. The jar that is left behind is scaled by 0.86 and raised by 28, which brings its
 * bottom edge from 32 to about 0, where it stands.
 */
const jar = stack(cel(roundRect(-30, -8, 60, 40, 8), '#FFE3EC'), cel(roundRect(-34, -28, 68, 22, 7), C.yellow));
/**
 * Jacket and bow tie have the same colours as the ones he wears in the last two states, so change
 * them together. Used too early it is enlarged 1.7 times and hung over his face, from about y -102
 * down to 41.
 */
const suit = stack(
  cel('M-40,44V-24L-16,-40L0,-20L16,-40L40,-24V44z', '#3B3560', { inside: fill('M-15,-42L0,4L15,-42z', '#FFFFFF') }),
  cel('M0,-22l-12,-7v14zM0,-22l12,-7v14z', '#F2647A', { line: 2.5 }),
  prop('rosette', 28, { x: 24, y: 4 }),
);
/** For brows: a dark tip, and a small brush at the other end. */
const browPencil = (size: number, turn = 0) =>
  at(
    stack(
      line('M0,-58V-44', HAIR, 13),
      line('M-8,-56h16M-9,-51h18M-8,-46h16', HAIR, 3.5),
      cel('M-9,-42H9V34H-9z', '#8A4F3A', { line: 4.5, inside: fill('M-9,-42H-3V34H-9z', '#B5745A') }),
      cel('M-10,-44H10V-30H-10zM-10,24H10V36H-10z', C.yellow, { line: 4 }),
      cel('M-8,36H8L2,58H-2z', HAIR, { line: 3 }),
    ),
    0,
    0,
    { scale: size / 116, turn },
  );
/**
 * The keys are the step ids of STEPS in index.ts, and they become the picture names as they are.
 * Their order here means nothing, as JavaScript lists such number keys in ascending order anyway;
 * the turn of each tool is settled in STEPS. These are the tools at rest; the `do...` pictures
 * show them larger, in her hand.
 */
const TOOLS: Readonly<Record<number, Drawing>> = {
  52: towel,
  2: bottle('生发', { height: 92, colour: '#3F9A5C' }),
  47: jar,
  5: prop('dagger', 92),
  1: prop('ice', 80),
  6: prop('boxing-glove', 88),
  7: at(mask, 0, 0, { scale: 0.4 }),
  8: browPencil(96, 34),
  9: prop('lipstick', 84),
  11: rollingPin(96),
  10: suit,
};

/** A barber's chair, its back to the wall; what stands over the headrest is read over every head. */
const chair = (colour: string, dark: string, label?: string) =>
  stack(
    cel('M-180,470V70Q-180,-60 -80,-70H80Q180,-60 180,70V470z', colour, {
      inside: line('M-104,470V70Q-104,-16 -50,-24H50Q104,-16 104,70V470', dark, 8),
    }),
    cel(roundRect(-92, -150, 184, 104, 30), colour),
    label &&
      stack(
        rod('M-54,-146v-34M54,-146v-34', '#C98A5A', 10),
        cel(roundRect(-92, -242, 184, 70, 8), '#FFF6E3'),
        at(words(label, 50, { colour: '#D8303F' }), 0, -206),
      ),
  );
/**
 * Painted from back to front: wall, stripes, then the sign and the clock. The stripes stand 60
 * apart from 0 to 1020, so the pattern runs right through the edge at 1000. The clock's long hand
 * points straight down and the short one between seven and eight, about half past seven.
 */
const room = stack(
  fill('M0,0H1000V780H0z', '#F9CBD8'),
  line(Array.from({ length: 18 }, (_, i) => path`M${i * 60},0V780`).join(''), '#F5BCCD', 14),
  at(
    stack(
      cel('M0,-92L92,0L0,92L-92,0z', '#D8303F'),
      line('M0,-74L74,0L0,74L-74,0z', C.yellow, 4),
      at(words('囍', 76, { colour: C.yellow }), 0, 2),
    ),
    226,
    146,
    { scale: 0.66 },
  ),
  at(
    stack(cel(ellipse(0, 0, 44), '#FFFFFF'), line('M0,0L-17,15M0,0V31', '#3D2436', 7), fill(ellipse(0, 0, 6), C.red)),
    356,
    128,
    { scale: 0.9 },
  ),
);
/**
 * Runs from -20 to 1020, beyond both sides of a room 1000 wide, so that its outline at the ends
 * stays out of sight. It is a picture apart from `bg`, which lets other things come between the
 * two.
 */
const table = stack(cel('M-20,652H1020V800H-20z', '#FFF1DC', { inside: line('M-20,672H1020', '#E0C7A4', 6) }));
/**
 * The note that gives him away as a courier: its heading says that it is for a delivery. It is
 * centred on 0,0, and the closing steps in index.ts take it away together with the rolling pin.
 */
const slip = stack(
  cel(roundRect(-62, -36, 124, 72, 4), '#FFFFFF', { line: 4 }),
  at(words('送货单', 28), 0, -14),
  line('M-44,14H44', '#B9B4D6', 5),
);

/**
 * The man whose wedding it is. His last state turns all of this round: `as` is set to undefined to
 * drop the groom, and a bald head, a T-shirt and a cap in the courier's violet take the place of
 * hair and flower.
 */
const HE2: PersonOptions = { hair: 'spiky', as: 'groom', wears: ['redFlower'], shadow: false };
const stubble = fill(
  // Beside the mouth, which may open.
  [-1, 1]
    .flatMap((side) =>
      Array.from({ length: 14 }, (_, i) => ellipse(side * (26 + ((i * 11) % 24)), 34 + ((i * 7) % 22), 2)),
    )
    .join(''),
  HAIR,
);

/** Her best groom so far, but for who it is. */
const MADE: PersonOptions = {
  hair: 'short',
  outfit: 'suit',
  colour: '#3B3560',
  wears: [['bowTie', '#F2647A']],
  bears: { face: stack(rouge, brows) },
  mood: 'scared',
  look: 1,
};
/** What each tool does when nobody has needed it. */
const OOPS: Readonly<Record<number, Drawing>> = {
  2: stack(
    line(
      'M-72,0q-30,-8 -44,10M-72,6q-30,2 -40,22M-70,12q-20,10 -24,30M72,0q30,-8 44,10M72,6q30,2 40,22M70,12q20,10 24,30',
      HAIR,
      6,
    ),
    line('M-7,24q-4,14 -12,18M7,24q4,14 12,18', HAIR, 4),
  ),
  47: stack(
    cel(
      'M-64,20Q-84,60 -46,78Q-40,110 -8,104Q20,124 40,92Q76,84 64,20Q40,44 24,34Q0,26 -24,34Q-44,44 -64,20z',
      '#FFFFFF',
    ),
    [-27, 27].map((x) => cel(ellipse(x, -26, 21, 10), '#FFFFFF', { line: 4 })),
  ),
  1: stack(
    frost,
    cel('M-9,20H9L0,74z', '#BDE6FA', { line: 4 }),
    cel('M-46,42H-34L-40,72zM34,42H46L40,72z', '#BDE6FA', { line: 4 }),
  ),
  6: stack(
    cel('M-26,-62Q-30,-124 0,-126T26,-62z', '#F79A9A', { inside: line('M-10,-112q10,-6 18,2', '#FFFFFF', 5) }),
    prop('dizzy', 46, { x: -50, y: -92 }),
    prop('dizzy', 38, { x: 52, y: -96 }),
  ),
  // Like a beret.
  7: at(mask, 20, -76, { scale: 0.62, turn: 74 }),
  8: stack(
    line(ellipse(-28, 2, 23) + ellipse(28, 2, 23), HAIR, 6),
    line('M-5,0q5,-6 10,0M-51,-2L-72,-8M51,-2L72,-8', HAIR, 6),
    line('M0,34Q-22,24 -34,40Q-46,52 -56,38M0,34Q22,24 34,40Q46,52 56,38', HAIR, 7),
  ),
  9: stack(
    [
      [-42, 22, -20],
      [40, 10, 24],
      [-8, -46, 8],
      [14, 52, -10],
    ].map(([x = 0, y = 0, turn = 0]) => prop('kiss-mark', 46, { x, y, turn, line: 0 })),
  ),
  10: at(suit, 0, -34, { scale: 1.7 }),
};

/**
 * Names and positions here are what index.ts asks for. The groom's `whole` counts from 0: 0
 * asleep, 1 without the cap, i + 2 after step i, 13 for the closing. The towel is step 0 and shows
 * state 2, the open pores; the suit is step 10 and shows 12. A state added in the middle shifts
 * all later ones. The `used` pictures must match LEFT, and the `oops` ones the calls of `marks`; 5
 * and 11 have none, because there the groom himself is moved or squashed.
 */
export default pictures('f23063', {
  ...Object.fromEntries(Object.entries(OOPS).map(([id, drawing]) => [`oops${id}`, drawing])),
  bg: ownScene(room),
  chair: chair('#5FB9C9', '#3F93A6'),
  reserved: chair('#E8606E', '#BF3F52', '新郎座'),
  table,
  slip,
  ma: repaired('rider', MA, {
    whole: [
      { face: { eyes: 'down', mouth: 'small' } },
      { bears: { face: stack(few) }, wears: ['mud'] },
      { bears: { face: stack(few, pores) }, wears: ['sunburnt'], mood: 'shock' },
      { hair: 'wavy', bears: { face: folds }, mood: 'doubt' },
      { hair: 'wavy', wears: ['longBeard'], mood: 'shock' },
      { hair: 'short', bears: { face: bags }, mood: 'scared' },
      { hair: 'short', bears: { face: frost }, face: { eyes: 'wide', mouth: 'grit' } },
      { hair: 'short', bears: { face: swollen }, wears: ['powder'], mood: 'dizzy' },
      { ...CURLED, bears: { face: bare }, mood: 'calm', face: { mouth: 'flat' } },
      { ...CURLED, bears: { face: brows }, mood: 'calm', face: { mouth: 'flat' } },
      { ...CURLED, bears: { face: stack(rouge, brows) }, mood: 'calm' },
      { ...CURLED, bears: { face: stack(rouge, brows) }, mood: 'smug' },
      {
        hair: 'short',
        outfit: 'suit',
        colour: '#3B3560',
        wears: ['curlers', ['bowTie', '#F2647A']],
        bears: { face: stack(rouge, brows) },
        mood: 'shy',
        face: { eyes: 'open' },
      },
      MADE,
    ],
  }),
  cap: headwear(['cap', '#9B78F0'], {}),
  snore: stack(cel(ellipse(22, 30, 15), '#CDEBFA', { line: 3.5 }), fill(ellipse(17, 25, 4, 5), '#FFFFFF')),
  he: repaired(
    'heManyi',
    { armsDo: ['bar', 'bar'], shadow: false },
    {
      whole: [
        { mood: 'smug', look: -1 },
        { mood: 'laugh', look: 1 },
      ],
    },
  ),
  second: repaired(
    '新郎',
    { ...HE2, bears: { face: stubble } },
    {
      whole: [
        { mood: 'shy', face: { eyes: 'open' }, look: -1, armsDo: [undefined, 'wave'] },
        { mood: 'shock', look: -1 },
        {
          as: undefined,
          hair: 'bald',
          outfit: 'tee',
          colour: '#9B78F0',
          wears: [['cap', '#9B78F0']],
          mood: 'shock',
          look: -1,
          armsDo: ['shrug', 'shrug'],
        },
      ],
    },
  ),
  ...TOOLS,
  gleam: prop('sparkles', 90),
  used2: bottle('生发', { height: 118, colour: '#3F9A5C' }),
  used47: at(jar, 0, -28, { scale: 0.86 }),
  used1: stack(fill(ellipse(4, 2, 62, 13), '#A9DDF5'), prop('ice', 66, { y: -30 })),
  used8: browPencil(92, 70),
  used9: prop('lipstick', 84, { y: -40 }),
  /** As in a fairground ride. */
  bar: at(rollingPin(330), 0, 0, { turn: 32 }),
  doTowel: works(at(towel, 0, 0, { scale: 2 }), 0, -10, 'sway'),
  doHair: works(bottle('生发', { height: 150, colour: '#3F9A5C' }), 10, -160, 'shake'),
  doPowder: works(prop('sponge', 120), 0, -60, 'sway'),
  doSword: works(prop('dagger', 230, { turn: 60 }), 40, 90, 'saw'),
  doIce: works(prop('ice', 110), 40, 20, 'shake'),
  doBox: rigOf(punch, { idle: 'shake' }),
  doMask: works(mask, 0, 0, 'bounce'),
  doBrow: works(browPencil(150, 40), 60, -50, 'shake'),
  doLips: works(prop('lipstick', 130), 40, 90, 'shake'),
  doPin: rigOf(
    at(stack(at(centred(at(rollingPin(300), 0, 0, { turn: 32 })), 0, 190), arm(20, 190, 136, -92)), 0, 0, {
      flip: true,
    }),
    {
      idle: 'sway',
    },
  ),
  ending: presses,
  // Delivered on time.
  wedding: scene(
    place('wedding', { size: 'full', things: 'none' }),
    put(
      person({
        hair: 'bald',
        outfit: 'tee',
        colour: '#9B78F0',
        wears: [['cap', '#9B78F0']],
        mood: 'cry',
        armsDo: [{ to: [-96, 300] }, { to: [96, 300] }],
      }),
      506,
      1070,
      { scale: 0.98 },
    ),
    put(person({ ...MA, ...MADE }), 326, 1290, { scale: 1.76 }),
    put(person({ as: 'redBride', mood: 'shock', look: -1, armsDo: ['cheeks', 'cheeks'] }), 700, 1300, { scale: 1.6 }),
  ),
  banner: card.plain(
    '#F7A8C0',
    [chair('#5FB9C9', '#3F93A6'), 126, 92, { scale: 0.72 }],
    [
      person({ ...MA, hair: 'short', bears: { face: swollen }, wears: ['powder'], mood: 'dizzy' }),
      126,
      470,
      { scale: 1.1 },
    ],
    [prop('boxing-glove', 116, { turn: -70 }), 232, 122],
    [prop('collision', 64), 196, 146],
  ),
});
