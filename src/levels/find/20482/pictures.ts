/** After closing time the keeper is behind the glass, and the visitors behave no better than we do. */
import {
  at,
  C,
  cel,
  type Drawing,
  elephantHead,
  elephantTrunk,
  ellipse,
  fill,
  gradient,
  guest,
  halfHidden,
  line,
  note,
  ownScreen,
  type PersonOptions,
  person,
  pictures,
  place,
  poster,
  prop,
  put,
  rod,
  roundRect,
  scene,
  stack,
  whistle,
  words,
} from '../../../../kit/index.ts';
import { bearAlone, bearWithChild, giraffe, hippo, orangutan } from './visitorPictures.ts';

/**
 * Line colour for details drawn by hand here. It is a local value, so changing it leaves the kit's
 * own outlines alone.
 */
const INK = '#3D2436';
const BARK = '#B9784A';
const FRAME = '#F2D08A';

/**
 * Paths run past the sides, from -30 to 1020, so no cut end of branch or trunk shows at the edge.
 * The trunk comes first, the branch goes over it, and the leaves are painted last to cover the
 * trunk's top.
 */
const tree = stack(
  cel('M880,-20C892,200 884,420 850,600H1020V-20z', BARK, {
    inside: line('M930,40V200M960,260V480M910,360V520', '#9A5F38', 7),
  }),
  cel('M900,130C700,176 420,184 -30,160L-30,184C420,214 720,212 900,184z', BARK),
  cel(
    'M-20,-40H1020V30C980,80 920,30 880,50C830,80 780,30 730,40C690,70 640,20 600,30C540,60 500,20 440,34C380,64 330,20 280,36C210,70 160,24 110,40C60,70 20,40 -20,50z',
    '#6DB35A',
  ),
);
/** The room ends here: posts, sill, and the sheen of the pane on every nose. */
const pane = stack(
  fill('M250,60h90L190,400V220zM640,60h70L500,560h-70zM760,60h26L600,560h-26z', '#FFFFFF', { opacity: 0.2 }),
  [150, 850].map((x) => cel(roundRect(x - 15, -20, 30, 600, 4), FRAME)),
  cel(roundRect(-20, 44, 1040, 26, 4), FRAME),
  cel('M-20,556H1020V800H-20z', '#E9A06A'),
  cel(roundRect(-20, 546, 1040, 28, 6), FRAME),
);
/**
 * The top widens from 820 at y 616 to 920 at y 706, which makes it seem to come forward. The front
 * board starts at 700, six before the top ends, so no gap opens between them.
 */
const table = stack(
  cel('M90,616H910L960,706H40z', '#D98F55', { inside: line('M60,662H940', '#C57E47', 5) }),
  cel(roundRect(36, 700, 928, 100, 8), '#B86F42'),
);
/**
 * The shrimp comes after the rods and hides their upper ends. keeper and fed both hold this
 * drawing, so a change shows in both.
 */
const sticks = stack(
  rod('M-8,30L22,-70M6,32L32,-66', C.red, 7, { line: 3 }),
  prop('fried-shrimp', 56, { x: 32, y: -76, turn: -20 }),
);
/**
 * Base for three figures. fed and the banner spread it and then set mood to shock, so the doubt
 * here is seen in keeper alone.
 */
const KEEPER: PersonOptions = {
  hair: 'crew',
  outfit: 'worker',
  colour: '#7FB069',
  mood: 'doubt',
  shadow: false,
  wears: [['cap', '#7FB069']],
};
/**
 * The rim is drawn before the body, whose top edge at y -30 covers the lower half of the ellipse
 * and leaves the upper half as the opening. In the feast the bowl goes over the tower, so the food
 * seems to stand in it.
 */
const bowl = stack(
  cel(ellipse(0, -30, 66, 26), '#FFFFFF'),
  cel('M-78,-30H78Q74,34 34,42H-34Q-74,34 -78,-30z', '#5BB7D6', { inside: line('M-80,-8H80', '#FFFFFF', 7) }),
);
/**
 * Body first, head over it, number last. The feast draws a calf of its own with the same 0.42 head
 * and the same grey, so a change of size or colour belongs in both places.
 */
const calf = stack(
  cel('M-62,40Q-70,-30 0,-34Q70,-30 62,40V150H-62z', '#A9B3C9'),
  at(elephantHead(), 0, 30, { scale: 0.42 }),
  at(note(['4号'], { width: 60, height: 46 }), 4, -56, { turn: -6 }),
);
/** Everybody's favourite dish, on his rice. */
const tower = stack(
  prop('leafy-green', 92, { x: -40, y: -56, turn: -30 }),
  prop('fish', 96, { x: 24, y: -70, turn: -8 }),
  prop('watermelon', 84, { x: -14, y: -116, turn: 8 }),
  prop('carrot', 76, { x: 40, y: -126, turn: 40 }),
  prop('bread', 72, { x: 6, y: -168, turn: -6 }),
);
/**
 * The order in the stack does the work: an open lid comes before the body and stands behind it at
 * y -70 to -40, while a closed one comes after and overlaps the body's top edge, -46 to -18
 * against -30. The body has the same place in both drawings, so going from tin to tinOpen moves
 * nothing but the lid.
 */
const tin = (open: boolean): Drawing =>
  stack(
    open && cel(roundRect(-64, -70, 128, 30, 8), '#E8455E'),
    cel(roundRect(-58, -30, 116, 62, 12), '#FF7A7A', { inside: fill('M-60,14H60V40H-60z', '#E05A62') }),
    !open && at(stack(cel(roundRect(-64, -46, 128, 28, 8), '#E8455E'), prop('paw-prints', 0)), 0, 0, { turn: -5 }),
  );

/** The giraffe has it by one corner. */
const eatenSign = stack(
  cel('M-104,-64H124V64H-104V34Q-84,40 -84,20Q-60,22 -64,-2Q-56,-26 -82,-28Q-84,-46 -104,-40z', '#E0AA6C', {
    inside: stack(line('M-110,-22H130M-110,22H130', '#C98A4E', 5), at(words('勿投喂', 52, { colour: C.red }), 32, 0)),
  }),
);
/** Its peel lies on the table. */
const bare = cel('M-46,-40C-34,-2 4,14 44,-6Q56,-4 52,10C16,48 -48,32 -62,-32Q-58,-46 -46,-40z', '#FFF1C4', {
  inside: line('M-46,-16Q-24,20 20,18', '#E8CF8E', 4),
});
/**
 * The cheeks sit at x -46 and 46, from side * 46, with the dark mouth between them. fed carries
 * this through bears.face.
 */
const full = stack(
  [-1, 1].map((side) => cel(ellipse(side * 46, 36, 30, 26), '#FFC2A4', { line: 3.5 })),
  fill(ellipse(0, 40, 17, 13), '#8C3A46'),
);

/**
 * Some drawings have to agree on the points they share. The feast's big trunk starts at 285,760,
 * where crowd puts the elephant's head, and its small trunk starts at 790,1160, on the calf's
 * head; move a head and its trunk must follow. In crowd a plain fill goes over the joins of
 * outlined shapes, such as y 302 to 338 across the neck's end at 322, to hide the outline there.
 * eats and 8 use the same 0.78 head at 0,0, so one can replace the other without a jump.
 */
export default pictures('f20482', {
  bg: scene(
    place('park', { time: 'evening', things: 'none' }),
    put(tree, 0, 0),
    put(fill('M-20,-20H1020V800H-20z', '#FFF3DC', { opacity: 0.5 }), 0, 0),
  ),
  pane,
  keeper: guest('饲养员', {
    ...KEEPER,
    armsDo: [undefined, { to: [96, 236] }],
    holds: [undefined, sticks],
    look: 1,
  }),
  table,
  bowl,
  back: stack(
    line('M-70,-46L0,-92L70,-46', INK, 6),
    cel(roundRect(-92, -50, 184, 100, 10), '#E0AA6C', { inside: line('M-110,-16H110M-110,18H110', '#C98A4E', 5) }),
    at(words('请勿投喂', 40, { colour: C.red }), 0, 2),
  ),
  calf,
  crowd: ownScreen(
    gradient(['#FF9F7A', '#FFD9A0']),
    cel(ellipse(160, 560, 74), '#FFF1B8', { line: 0.5 }),
    fill('M-20,900Q250,780 520,880T1020,860V1400H-20z', '#8DB86A'),
    cel('M80,1300C70,900 130,720 285,720C440,720 500,900 490,1300z', '#98A2BA'),
    at(elephantHead(), 285, 760, { scale: 0.9 }),
    cel('M621,1300V974H923V1300z', '#D9703A'),
    at(orangutan, 772, 806, { scale: 1.16 }),
    fill('M623,966H921V992H623z', '#D9703A'),
    at(giraffe, 500, 352, { scale: 1.06 }),
    cel('M455.5,-20H544.5V322H455.5z', '#FFC74F'),
    fill('M459,302H541V338H459z', '#FFC74F'),
    at(eatenSign, 612, 584, { turn: 7 }),
    at(hippo, 196, 1080),
  ),
  fed: halfHidden(
    guest('饲养员', {
      ...KEEPER,
      mood: 'shock',
      face: { mouth: 'small' },
      bears: { face: full },
      // Who has his mouth full cannot blow it.
      armsDo: [{ to: [-10, 196] }, { to: [104, 250] }],
      holds: [at(whistle(66, C.yellow), 2, -36), sticks],
    }),
    130,
  ),
  /** Nobody has seen the sign. */
  feast: stack(
    cel('M706,1240C706,1150 740,1124 790,1124C840,1124 874,1150 874,1240z', '#A9B3C9'),
    at(elephantHead(), 790, 1160, { scale: 0.42 }),
    cel('M-20,1196H1020L1060,1270H-60z', '#D98F55', { inside: line('M0,1234H1000', '#C57E47', 5) }),
    cel('M-20,1268H1020V1500H-20z', '#B86F42'),
    at(stack(tower, bowl), 318, 1244, { scale: 1.24 }),
    elephantTrunk('M285,760C280,930 320,1010 392,1012', [420, 1012], prop('bread', 84, { turn: 20 }), 42),
    elephantTrunk(
      'M790,1160C790,1236 690,1240 640,1190Q600,1150 584,1090',
      [560, 1050],
      prop('banana', 96, { turn: -30 }),
      32,
    ),
  ),
  /** Bribed. */
  eats: stack(
    at(elephantHead(), 0, 0, { scale: 0.78 }),
    elephantTrunk('M0,0C0,130 116,150 130,50', [130, 16], bare, 46),
  ),
  tin: tin(false),
  tinOpen: tin(true),
  sloth: stack(prop('sloth', 104), at(note(['1号'], { width: 60, height: 46 }), -6, 40, { turn: -8 })),
  mum: stack(
    prop('penguin', 100),
    at(note(['票'], { width: 34, height: 40 }), -26, 16, { turn: -12 }),
    at(note(['票'], { width: 34, height: 40 }), 4, 20, { turn: 8 }),
  ),
  snail: stack(prop('snail', 76), at(words('2号', 24, { colour: '#FFFFFF', ink: INK, line: 4 }), 8, -6)),
  peel: cel(
    'M-6,-34L10,-34Q14,-14 20,-6Q50,-2 54,26Q34,10 14,12Q16,30 -2,40Q-4,20 -8,12Q-34,8 -52,28Q-50,-2 -18,-6Q-10,-16 -6,-34z',
    C.yellow,
    {
      inside: line('M2,-26V0M-14,2Q-32,4 -42,14M16,2Q36,4 44,14', '#E0A92E', 4),
    },
  ),
  threw: prop('monkey', 108),
  fallen: prop('banana', 78, { turn: 20 }),
  banner: poster(
    '#FF9F7A',
    'plain',
    [orangutan, 246, 96, { scale: 0.6 }],
    [hippo, 56, 146, { scale: 0.64 }],
    [giraffe, 146, -26, { scale: 0.44 }],
    [person({ ...KEEPER, mood: 'shock' }), 150, 334, { scale: 0.56 }],
  ),
  body: cel('M-110,300C-130,60 -90,0 0,0C90,0 130,60 110,300z', '#98A2BA'),
  1: orangutan,
  2: stack(
    fill(ellipse(0, 10, 60), '#FFFBD0', { opacity: 0.8 }),
    prop('owl', 96),
    line('M-22,-6Q-16,8 -8,14M22,-6Q16,8 8,14', INK, 5),
    prop('camera-with-flash', 50, { y: 26 }),
  ),
  3: stack(prop('monkey', 108), prop('banana', 50, { x: 48, y: -36, turn: 30 })),
  4: giraffe,
  5: stack(prop('turtle', 116), at(note(['99号'], { width: 72, height: 48 }), 8, -46, { turn: 6 })),
  6: at(prop('lizard', 96), 0, 0, { opacity: 0.45 }),
  7: stack(prop('parrot', 100), prop('musical-notes', 40, { x: 58, y: -20 })),
  8: stack(
    at(elephantHead(), 0, 0, { scale: 0.78 }),
    elephantTrunk('M0,0C0,126 54,166 100,126Q134,98 190,128', [0, 0], undefined, 46),
  ),
  9: stack(
    prop('hamster', 84),
    [-62, -48, 56, 70].map((x, i) => cel(ellipse(x, 20 - (i % 2) * 22, 9, 5), '#FFFFFF', { line: 3 })),
  ),
  10: bearWithChild,
  // Who came to look has a number, and shows it.
  bear: stack(bearAlone, at(note(['3号'], { width: 60, height: 46 }), 74, -8, { turn: 10 })),
  chick: prop('penguin', 96),
  11: stack(
    at(words('到此一', 30, { colour: '#FFE9C4' }), 10, 66),
    cel('M-26,40C-40,0 -26,-40 4,-44C26,-44 30,-10 18,24L2,62z', '#43304A', {
      inside: fill('M-30,10H30V70H-30z', '#FFF6E3'),
    }),
    cel('M-16,-40C-14,-66 12,-74 22,-52L12,-36z', C.red),
    cel('M18,-40L58,-34L18,-26z', C.yellow, { line: 4 }),
    fill(ellipse(8, -34, 4), '#FFFFFF'),
  ),
  12: hippo,
});
