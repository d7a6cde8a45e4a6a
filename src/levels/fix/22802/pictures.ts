/** An old stage seen from the first row: a cabinet sawn in two, one child who paid, and where all the others come from. */
import {
  at,
  C,
  cel,
  clipTo,
  DEPTH,
  type Drawing,
  fill,
  guest,
  halfHidden,
  hand,
  INK,
  line,
  note,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  poster,
  prop,
  repaired,
  roundRect,
  specks,
  stack,
  stageCurtain,
  stageEdge,
  words,
} from '../../../../kit/index.ts';

/**
 * Shared by both sawn halves, the loose front and the whole cabinet of the ending, so that they
 * pass for one piece of furniture.
 */
const WOOD = '#7B4BB8';
/**
 * Fills the opening of the closing cabinet, dark enough for the pale yellow stars to show.
 */
const DARK = '#2A1B4E';
/** Light, so that dark hair and trousers show before it. */
const LINING = '#CDB4F2';
/**
 * Has to be one colour for two pieces: legs() paints a strip from y -153 to -106 and clips the
 * person from -108 down. The overlap of 2 hides the joint only while both match.
 */
const TROUSERS = '#3B3350';
/**
 * Base for the mage on stage and for her startled look at the end; the later one spreads this and
 * overrides the mood, so a change here reaches both.
 */
const MAGE: PersonOptions = {
  sex: 'f',
  hair: 'bob',
  // Her neck is bare.
  outfit: 'tee',
  colour: '#E0569B',
  legs: '#3B3350',
  mood: 'smug',
  shadow: false,
};
/**
 * Also dresses the legs that stick out of the lower half, so the helper above the cut and the legs
 * below it stay one person.
 */
const HELP: PersonOptions = { hair: 'fringe', outfit: 'waiter', mood: 'shy', shadow: false };
/**
 * Spread again for chiefLooks, which replaces only the mood and adds a look and a pose.
 */
const CHIEF: PersonOptions = {
  age: 'old',
  hair: 'curly',
  hairColour: 'white',
  outfit: 'doorman',
  wears: ['moustache'],
  mood: 'happy',
  weight: 0.5,
  shadow: false,
};
/**
 * Leaves shadow unset, unlike the three grown-ups: the seated girl turns it off herself, while the
 * owner and banner pictures do not.
 */
const GIRL: PersonOptions = { sex: 'f', age: 'child', hair: 'twin', outfit: 'kid', colour: '#FFCB3D', mood: 'happy' };

/**
 * Specks are laid out from a corner, so the shift by half the size centres them on the origin. For
 * stars(600, 380, 26) that gives x from -300 to 300 and y from -190 to 190.
 */
const stars = (width: number, height: number, count: number) =>
  at(specks(count, width, height, { size: 5, colour: '#FFE08A' }), -width / 2, -height / 2);
/**
 * Reaches 344 to each side against 330 for the sea, so its sides cover the sea's when both have
 * the same centre. The Q dips the hem to about 213 and each T mirrors the curve before it, so the
 * next wave rises to about 199. The yellow stripe marks the left edge.
 */
const cloth = cel('M-344,-210H344V206Q258,220 172,206T0,206T-172,206T-344,206z', '#3F4FA8', {
  inside: stack(
    stars(600, 380, 26),
    line('M-330,-210V210', '#FFCB3D', 14),
    at(words('大变活人', 88, { colour: '#FFCB3D', line: 7 }), 0, -154),
  ),
});
/** What was played at the last place, still on the wall. */
const sea = cel('M-330,-210H330V210H-330z', '#8FD8F2', {
  inside: stack(
    fill('M-330,20Q-260,-10 -190,20T-50,20T90,20T230,20T370,20V250H-330z', '#3FA7D6'),
    fill('M-330,90Q-260,60 -190,90T-50,90T90,90T230,90T370,90V250H-330z', '#2F8FC0'),
  ),
});
/**
 * Order counts, since the wall colour fills the full height and the floor is painted over it from
 * 960 down. The 14 wall lines run from y 420 to 940 and so stop short of the floor. The four
 * slanting floor lines spread apart as they come down, which gives the depth.
 */
const boards = stack(
  fill('M0,0H1000V1750H0z', '#6A4A78'),
  line(Array.from({ length: 14 }, (_, i) => path`M0,${420 + i * 40}H1000`).join(''), '#583C68', 4),
  fill('M0,960H1000V1750H0z', '#E0A468'),
  line('M0,960H1000', INK, 6),
  line('M0,1010H1000M0,1080H1000M260,960L180,1200M420,960L390,1200M580,960L610,1200M740,960L820,1200', '#B87A48', 5),
);
/**
 * Is 140 wide, so the row spaced at 156 leaves gaps of 16 and the banner's rows at 150 leave 10,
 * before scaling. The yellow plate comes last to lie on top of the back.
 */
const seat = stack(
  cel('M-70,110V-10Q-70,-50 0,-50Q70,-50 70,-10V110z', '#C8364A', {
    inside: line('M-44,110V0Q-44,-24 0,-24Q44,-24 44,0V110', '#9A2438', 6),
  }),
  cel(roundRect(-16, -26, 32, 26, 6), C.yellow, { line: 4 }),
);

/** One half of the cabinet, which is open in front; the edge that was sawn is bare wood. */
const half = (height: number, sawn: 'above' | 'below') =>
  stack(
    cel(path`M-112,${-height}H112V0H-112z`, WOOD),
    cel(path`M-92,${-height + (sawn === 'above' ? 0 : 20)}H92V${sawn === 'above' ? -18 : 0}H-92z`, LINING, { line: 4 }),
    sawn === 'above'
      ? cel(
          path`M-112,${-height}l16,-9l16,9l16,-9l16,9l16,-9l16,9l16,-9l16,9l16,-9l16,9l16,-9l16,9l16,-9l16,9v12h-224z`,
          '#F2C88A',
          { line: 4 },
        )
      : [],
  );
/**
 * The sawn edge is 14 steps of 16, which makes the full 224 from -112 to 112; a wider box needs
 * more teeth, or the closing h-224 no longer fits. The strip ends at y 4, just over the lower rim.
 */
const upperFront = stack(
  cel('M-112,-98H112V0H-112z', WOOD, { inside: at(stars(200, 70, 9), 0, -48) }),
  cel('M-112,-14l16,9l16,-9l16,9l16,-9l16,9l16,-9l16,9l16,-9l16,9l16,-9l16,9l16,-9l16,9l16,-9v18h-224z', '#F2C88A', {
    line: 4,
  }),
);
/** Trousers up to the cut. */
const legs = (rolled: boolean) =>
  at(
    stack(
      fill('M-42,-153H42V-106H-42z', TROUSERS),
      clipTo(person({ ...HELP, legs: TROUSERS, rolled }), 'M-42,-108H42V-26H90V30H-90V-26H-42z'),
    ),
    0,
    0,
    { scale: 1.36 },
  );

/**
 * Drawn with its root at y 22 and its highest tip at -78. The mage wears it at scale 0.66 and 16
 * lower, so that tip ends near y -35. Her second state for it is false, which takes it away.
 */
const tuft = cel(
  'M-26,22Q-50,-20 -30,-58Q-22,-34 -6,-30Q-10,-58 14,-78Q12,-46 26,-34Q32,-48 50,-52Q36,-14 28,22z',
  '#43304A',
);
/**
 * Kept as one string because the lock strokes it twice, and the two strokes must lie exactly on
 * each other.
 */
const CHAIN = 'M-26,-88Q-36,-4 0,6Q36,-4 26,-88';
/**
 * The grey stroke of 9 over the dark one of 17 leaves a rim of 4 on each side, and the dark shows
 * through the dashes, which makes links. The same drawing serves as the loose lock and as the one
 * on the mage's chest, so it looks the same before and after it is dragged.
 */
const lock = stack(line(CHAIN, INK, 17), line(CHAIN, '#C9CEDF', 9, { dash: '11 6' }), prop('locked', 76, { y: 32 }));
/**
 * The height grows upwards from a sole fixed at y 4, so boots(34) and boots(74) stand on the same
 * ground. The trim stays 12 below the top edge, at y -22 and -62.
 */
const boots = (height: number) =>
  stack(
    [-1, 1].map((s) =>
      cel(roundRect(s * 20 - 18, -height, 36, height + 4, 8), '#FFFFFF', {
        inside: line(path`M${s * 20 - 16},${12 - height}h32`, '#9AA6C8', 6),
      }),
    ),
  );
/** Neither like the curtain nor like the seats. */
const SILK = '#2FA79B';
/**
 * Made of two pieces at different depths, the wide cloth just over the shadow and the collar at
 * patch depth, so it cannot be one flat drawing. This is the mended state, listed last for the
 * mage.
 */
const capeOn = [
  { depth: DEPTH.shadow + 1, drawing: cel('M-44,-196Q0,-214 44,-196L100,-30Q0,0 -100,-30z', SILK) },
  { depth: DEPTH.patch, drawing: cel('M-46,-196Q0,-168 46,-196L40,-178Q0,-152 -40,-178z', SILK, { line: 4 }) },
];
/**
 * The starting state, with the same two depths as capeOn. The neckline lies 80 lower, at -116
 * instead of -196, and the hem reaches y 4 instead of -30.
 */
const capeDown = [
  { depth: DEPTH.shadow + 1, drawing: cel('M-60,-116Q0,-130 60,-116L110,4Q0,26 -110,4z', SILK) },
  { depth: DEPTH.patch, drawing: cel('M-62,-122Q0,-86 62,-122L58,-98Q0,-62 -58,-98z', SILK, { line: 4 }) },
];

/**
 * Two drips hang from the blob, the longer one down to y 56. In the chief's hand it is scaled by
 * 0.62 and set 26 lower, so that drip ends near y 61.
 */
const glue = stack(
  cel(
    'M-40,-8Q-36,-30 -8,-24Q14,-36 34,-20Q50,0 30,12Q34,40 24,40Q16,40 16,16Q4,24 -8,16Q-8,56 -18,56Q-28,56 -24,14Q-44,12 -40,-8z',
    '#F4FBD8',
    { line: 4 },
  ),
);
/**
 * The arcs bend inwards and bite a notch of radius 12 out of each short side. The width is 132,
 * and three signs at size 38 take about 114 of it, so a longer text would run over the edge.
 */
const ticket = (text: string) =>
  stack(
    cel('M-66,-36H66V-12a12,12 0 0,0 0,24V36H-66V12a12,12 0 0,0 0,-24z', '#FFE14D', { line: 4 }),
    at(words(text, 38, { colour: '#C8303F' }), 0, 0),
  );

/** Where the whole audience is looking. */
const beam = fill('M40,-10L760,-330V170L40,14z', '#FFEFA0', { opacity: 0.32 });

/** Nobody in it is older than six. */
const KIDS: readonly PersonOptions[] = (
  [
    ['f', 'bob', 'brown', '#5CC94C'],
    ['m', 'spiky', 'black', '#4FB3F0'],
    ['f', 'tail', 'black', '#FF86AE'],
    ['m', 'fringe', 'chestnut', '#FF9A3D'],
    ['f', 'bun', 'black', '#9B78F0'],
    ['m', 'crew', 'black', '#E8555F'],
    ['f', 'twin', 'chestnut', '#35BDB2'],
    ['m', 'short', 'brown', '#FFCB3D'],
    ['f', 'long', 'black', '#4FB3F0'],
    ['m', 'curly', 'black', '#5CC94C'],
  ] as const
).map(([sex, hair, hairColour, colour]) => ({ sex, hair, hairColour, colour, age: 'child', outfit: 'kid' }));
/**
 * Later spreads win, so the caller's options can override the child's looks and even the missing
 * shadow. Valid numbers are 0 to 9; a higher one spreads undefined, which adds nothing and raises
 * no error.
 */
const kid = (i: number, more: PersonOptions) => person({ ...KIDS[i], shadow: false, ...more });
/**
 * The opening runs from y -490 to -20, and the sign at -545 sits midway in the board above it. The
 * stars span -480 to -180, inside the opening, and leave its lower part plain.
 */
const cabinet = stack(
  cel('M-190,-600H190V0H-190z', WOOD),
  cel('M-160,-490H160V-20H-160z', DARK, { inside: at(stars(300, 300, 18), 0, -330) }),
  at(words('大变活人', 76, { colour: '#FFCB3D', line: 6 }), 0, -545),
);
/**
 * Each leaf is drawn from the cabinet's own corners, x 160 and y -490 to -20, and mirrored by s.
 * The outer edge is taller, from -530 to 24, so the leaf seems to swing towards the viewer. Both
 * pictures need the same origin and scale, or the hinges come apart.
 */
const doors: Drawing = stack(
  [-1, 1].map((s) =>
    cel(path`M${s * 160},-490L${s * 262},-530V24L${s * 160},-20z`, '#9468D0', {
      inside: at(stars(80, 440, 12), s * 212, -260),
    }),
  ),
);

/**
 * Keys such as 'mage' and part names such as 'cape' are what scene.ts writes, so rename them
 * together. For the people, each part lists its states from the first one worn, and index.ts picks
 * them by number from 0: wear('one', 'head', 1) shuts the girl's eyes, and wear('one', 'beam', 1)
 * picks false, so the beam goes out. Reordering a list therefore changes the play. In an extra
 * part the first entry is where it sits and is not counted. The stream goes from small children to
 * large ones, so the nearer ones are painted over the farther.
 */
export default pictures('f22802', {
  bg: ownScreen(boards),
  cloth,
  sea,
  drapes: stageCurtain({ width: 830, height: 620 }),
  edge: stageEdge({ width: 1000, height: 60 }),
  seats: stack([-2, -1, 0, 1, 2].map((i) => at(seat, i * 156, 0))),
  lowerHalf: half(206, 'above'),
  upperHalf: half(320, 'below'),
  upperFront,
  rolledLegs: legs(true),
  goodLegs: legs(false),
  sleeve: stack(line('M0,0H44', INK, 40), line('M-6,0H44', '#FFFFFF', 30), at(hand('fist', { size: 0.62 }), 62, 0)),
  mage: repaired(
    '女魔术师',
    { ...MAGE, armsDo: ['hips', undefined] },
    { head: ['left'] },
    {
      cape: [{ depth: DEPTH.patch, on: 'whole' }, capeDown, capeOn],
      boots: ['feet', boots(34), boots(74)],
      tuft: ['hair', at(tuft, 0, 16, { scale: 0.66 }), false],
      lock: ['chest', false, lock],
    },
  ),
  help: halfHidden(repaired('助手', HELP, { head: ['right'] }), 150),
  chief: repaired('团长', CHIEF, {
    head: ['left'],
    leftArm: [{ to: [-66, 220], holds: at(glue, -12, 26, { scale: 0.62 }) }],
  }),
  girl: repaired(
    '小女孩',
    { ...GIRL, pose: 'sit', shadow: false },
    // She has paid, and misses nothing.
    {
      head: [
        { look: 1, face: { eyes: 'wide', mouth: 'smile' } },
        { face: { eyes: 'shut' } },
        { look: 1, face: { eyes: 'wide', mouth: 'laugh' } },
      ],
    },
    {
      ticket: ['leftHand', at(ticket('票'), -10, -24, { scale: 0.6 }), at(ticket('票'), -10, -24, { scale: 0.6 })],
      beam: ['eyes', beam, false],
      doll: ['rightHand', false, prop('teddy-bear', 84, { y: -14 })],
      // Far too large for her; the rabbit has moved upstairs.
      hat: ['eyes', false, stack(prop('rabbit', 84, { y: -128 }), prop('top-hat', 168, { y: -42 }))],
    },
  ),
  lock,
  trunk: stack(
    cel(roundRect(-78, -40, 156, 92, 8), '#8A4A3A', {
      inside: stack(fill('M-78,-40H78V-8H-78z', '#3D1F24'), line('M-78,-8H78M-40,-8V52M40,-8V52', '#5A2A2A', 7)),
    }),
  ),
  lidShut: stack(
    cel(roundRect(-78, -18, 156, 36, 8), '#8A4A3A', { inside: line('M-40,-18V18M40,-18V18', '#5A2A2A', 7) }),
    cel(roundRect(-16, 2, 32, 26, 5), C.yellow),
  ),
  lidOpen: cel(roundRect(-78, -34, 156, 60, 8), '#B0685A', {
    inside: line('M-40,-34V26M40,-34V26', '#8A4A3A', 7),
  }),
  doll: prop('teddy-bear', 96),
  poster: stack(note([], { width: 96, height: 110, turn: -14 }), prop('elephant', 62, { turn: -14 })),
  rabbit: stack(prop('rabbit', 84, { y: -38 }), prop('top-hat', 96, { turn: 180 })),
  saw: at(prop('carpentry-saw', 150), 0, 0, { flip: true, turn: -45 }),

  // Where they come from, only they know.
  show: ownScreen(
    boards,
    at(cel('M-330,-210H330V210H-330z', '#3F4FA8', { inside: stars(640, 400, 40) }), 500, 660, { scale: 1.25 }),
  ),
  cabinet,
  doors,
  mageLooks: guest('魔', { ...MAGE, mood: 'shock', look: 1, pose: 'cheeks' }),
  chiefLooks: guest('团', { ...CHIEF, mood: 'shock', look: -1, pose: 'cheeks' }),
  /** It was folded very small. */
  slide: stack(
    cel('M-120,-470L120,-470L214,120H-214z', '#FFE14D', {
      inside: stack(
        line('M-96,-470L-176,120M96,-470L176,120', '#F2A93B', 12, { dash: '18 16' }),
        line('M-150,-300H150M-180,-110H180', '#F2A93B', 6, { dash: '12 12' }),
      ),
    }),
  ),
  /** They come down on it, all on one ticket. */
  stream: stack(
    (
      [
        [7, -52, -190, 0.56, -6, 'happy', 'up'],
        [9, 50, -176, 0.56, 8, 'laugh', 'cheer'],
        [4, -70, -66, 0.74, -10, 'laugh', 'cheer'],
        [8, 72, -40, 0.76, 10, 'happy', 'up'],
        [5, -96, 96, 0.96, -14, 'smug', 'up'],
        [2, 100, 116, 0.98, 12, 'laugh', 'cheer'],
      ] as const
    ).map(([i, x, y, scale, turn, mood, arms]) =>
      at(kid(i, { pose: 'sit', mood, armsDo: [arms, arms] }), x, y, { scale, turn }),
    ),
  ),
  owner: guest('小女孩', { ...GIRL, mood: 'laugh', shows: at(ticket('团体票'), 0, 0, { scale: 1.2 }) }),
  banner: poster(
    '#8E2F4A',
    'rays',
    [stack([-2, -1, 0, 1, 2].map((i) => at(seat, i * 150, 0))), 151, 100, { scale: 0.5 }],
    [
      person({
        ...GIRL,
        mood: 'laugh',
        armsDo: [undefined, 'wave'],
        holds: [undefined, at(ticket('1张'), 44, -42, { turn: 8 })],
      }),
      128,
      250,
      { scale: 0.78 },
    ],
    [stack([-2, -1, 0, 1, 2].map((i) => at(seat, i * 150, 0))), 151, 174, { scale: 0.72 }],
  ),
});
