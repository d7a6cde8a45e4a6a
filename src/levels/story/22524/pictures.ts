/** Before dinner: the small one inspects the large ones from the coffee table. */
import {
  aquarium,
  at,
  burst,
  bust,
  C,
  card,
  cast,
  cel,
  clipTo,
  creature,
  ellipse,
  fill,
  head,
  line,
  live,
  note,
  type PersonOptions,
  pictures,
  place,
  prop,
  put,
  repaired,
  rod,
  roundRect,
  scene,
  stack,
  table,
  upright,
  words,
} from '../../../../kit/index.ts';

/**
 * Skin of the general and of picture 10. Washed skin, in the hands, the wiped patch and half the
 * folded face, is '#FBCBA6'; the two must stay clearly apart, or nobody sees that the colour comes
 * off.
 */
const TAN = '#DB9A66';
/**
 * The const assertion keeps this a fixed pair; without it the type would widen to string[]. The
 * dog on the banner wears it too.
 */
const CAP = ['cap', '#5C7A3F'] as const;
/**
 * Base that the boy, the recruit and the banner spread or use whole. Keys written after the spread
 * win, so the boy turns angry but keeps tan, uniform and cap.
 */
const general: PersonOptions = { skin: TAN, pose: 'salute', mood: 'calm', outfit: 'officer', wears: [CAP] };

/**
 * The rim is centred at y -10 with a half-width of 46, so it meets the body's top corners at
 * (-46,-10) and (46,-10). Resize both together, or the straight edge shows.
 */
const bowl = stack(
  cel('M-46,-10H46Q40,34 0,34Q-40,34 -46,-10z', '#FFFFFF', { inside: line('M-40,6Q0,20 40,6', C.blue, 5) }),
  cel(ellipse(0, -10, 46, 13), '#FFF6E3'),
  fill(ellipse(-16, -11, 6, 4) + ellipse(0, -8, 6, 4) + ellipse(16, -11, 6, 4), '#C9B48A'),
);
/**
 * Three faces share their corners: the front spans x -56 to 44 and y -12 to 42, the top starts
 * from its upper edge, and the side runs along x 44. Moving one face alone opens a gap. The
 * front's two colours return in the cloth picture, which is how the unfolded one is recognised.
 */
const block = stack(
  cel('M-56,-12L-30,-40H62L44,-12z', '#CFF0EA'),
  cel(roundRect(-56, -12, 100, 54, 4), '#9FDDD2', { inside: line('M-56,5H44M-56,22H44', '#5FB3A6', 3.5) }),
  cel('M44,-12L62,-40V12L44,42z', '#7CC7BA'),
);
/** Carried like a rifle. */
const detector = stack(
  rod('M0,-150V96', '#8FA3C4', 11),
  cel(roundRect(-22, -146, 44, 40, 8), '#5C7A3F', { inside: fill(ellipse(0, -126, 8), C.yellow) }),
  rod(ellipse(0, 104, 50, 17), C.yellow),
);
/**
 * Used twice: under its own name in the last scene, and shrunk to 0.62 and lowered by 70 as
 * picture 1. A change here shows in both.
 */
const salutes = upright('dog', { age: 'child', outfit: 'officer', pose: 'salute', shadow: false });
/** That was the sun of the camp. */
const sauce = stack(
  cel('M-14,-96H14V-66Q40,-50 40,-22V74Q40,84 30,84H-30Q-40,84 -40,74V-22Q-40,-50 -14,-66z', '#7A3F22'),
  cel(roundRect(-18, -112, 36, 26, 5), C.red),
  cel(roundRect(-40, -18, 80, 66, 3), '#FFF6E3', { line: 4 }),
  at(words('酱油', 34), 0, 15),
);
/**
 * The three letters differ only in the name on top and the tilt; the two lines below are the same
 * for all.
 */
const letter = (title: string, turn: number) =>
  note([title, '汤很好喝', '不用来接'], { width: 190, height: 220, turn });
/**
 * The glass is inset by 14 on every side of the case: 196 less 28 is 168, and 128 less 28 is 100.
 * Dark and lit sets share this shape, so nothing jumps when touch_6 takes the place of touch_16.
 */
const screen = (showing: string) =>
  stack(cel(roundRect(-98, -64, 196, 128, 12), '#3D2436'), fill(roundRect(-84, -50, 168, 100, 6), showing));

/**
 * Both layers of the washed figure start from these options, so they cover each other exactly and
 * differ in skin alone. The pale layer is cut to x 0 to 200 and y -400 to -60, which leaves the
 * other half tanned. A new pose or mood belongs here, not in one layer.
 */
const recruit: PersonOptions = { ...general, shadow: false, look: 1 };
/** Half of the tan has come off on the cloth. */
const washed = stack(
  cast('chengGuo', recruit),
  clipTo(cast('chengGuo', { ...recruit, skin: '#FBCBA6' }), 'M0,-400H200V-60H0z'),
);
/**
 * One size and line weight for the flowers on both parts of the quilt; x and y are in the quilt's
 * own coordinates.
 */
const peony = (x: number, y: number) => prop('hibiscus', 62, { x, y, line: 3 });
/**
 * Two strokes make a strap: a darker one from y -208 back over the top, leaning 30 to the right,
 * and a lighter one down the front to -4. They overlap by 2 at the bend, so no gap shows. At x -78
 * and 78 they lie where the front's outline dips to -208 and -4; move the outline and the straps
 * together.
 */
const strap = (x: number) =>
  stack(
    rod(`M${x},-208Q${x + 4},-250 ${x + 30},-272`, '#5C7A3F', 17, { line: 4 }),
    rod(`M${x},-206Q${x + 7},-100 ${x},-4`, '#6F9149', 17, { line: 4 }),
  );
/** One quilt, folded and strapped as in barracks; its owner is still in the fold. */
const folded = stack(
  at(washed, 0, -136, { scale: 1.22 }),
  cel(
    'M-164,-196Q-160,-262 -106,-268Q-54,-286 -44,-270Q40,-292 108,-270Q170,-284 194,-258Q200,-220 160,-194z',
    '#F28A94',
    {
      line: 6,
      inside: stack(peony(-84, -236), peony(112, -232)),
    },
  ),
  cel(
    'M-172,-186Q-178,-216 -148,-216Q-96,-226 -78,-208Q0,-228 78,-208Q120,-226 148,-216Q176,-214 170,-186Q184,-150 168,-112Q186,-60 170,-24Q170,2 142,2Q96,12 78,-4Q0,14 -78,-4Q-110,12 -148,2Q-176,0 -170,-26Q-186,-62 -168,-112Q-186,-150 -172,-186z',
    '#E8556A',
    {
      line: 6,
      inside: stack(
        [peony(-124, -168), peony(26, -164), peony(136, -56), peony(0, -34), peony(-132, -40)],
        line('M-190,-112Q-130,-98 -78,-112Q0,-98 78,-112Q130,-98 190,-112', '#FFF6E3', 26),
        line('M-190,-112Q-130,-98 -78,-112Q0,-98 78,-112Q130,-98 190,-112', '#3D2436', 5),
      ),
    },
  ),
  strap(-78),
  strap(78),
);

/**
 * Keys are the picture names that the scene asks for. In a repaired figure, whole lists its
 * states: entry 0 is empty and keeps the base look, entry 1 is the one that the touch_16 rule puts
 * on with wear(one, 'whole', 1), so their order matters.
 */
export default pictures('f22524', {
  bgscene1: scene(
    place('livingRoom', {
      time: 'evening',
      things: 'furniture',
      without: ['bookshelf', 'television', 'lamp', 'pendant', 'shelf', 'window', 'rug'],
    }),
    put(table({ width: 310, height: 96 }), 310, 700),
  ),
  bgfolded: scene(place('livingRoom.hall', { time: 'evening', things: 'none' })),
  // His hands were left out.
  boy: repaired(
    'chengGuo',
    {
      ...general,
      side: 'right',
      shadow: false,
      mood: 'angry',
      armsDo: [undefined, 'point'],
      bears: {
        rightHand: fill(ellipse(0, 0, 30), '#FBCBA6'),
        leftHand: fill(ellipse(0, 0, 30), '#FBCBA6'),
      },
    },
    // Whoever commands is commanded, too.
    { whole: [{}, { mood: 'scared', armsDo: [undefined, 'stand'] }] },
  ),
  // Nobody listens, until the right one calls.
  mum: repaired(
    'yanLi',
    { mood: 'doubt', look: -1, armsDo: [{ to: [-96, 190] }, 'hips'] },
    { whole: [{}, { mood: 'shock', armsDo: [{ to: [-96, 190] }, 'salute'] }] },
  ),
  grandma: repaired(
    'grandma',
    {
      mood: 'smug',
      pose: 'hold',
      look: -1,
      holds: [undefined, at(prop('pot-of-food', 110), -46, -10)],
    },
    { whole: [{}, { mood: 'shock', armsDo: ['salute', undefined] }] },
  ),
  folded: creature('程果', folded),
  folds: live('grandma', { mood: 'laugh', look: 1, armsDo: ['hips', { to: [128, 212] }] }),
  watches: live('yanLi', { mood: 'laugh', look: 1, armsDo: ['hips', 'cheeks'] }),
  /** The block, unfolded. */
  cloth: cel('M-56,-26Q-20,-40 0,-28Q30,-42 58,-24Q48,0 60,28Q30,40 4,28Q-26,42 -58,26Q-46,0 -56,-26z', '#9FDDD2', {
    inside: line('M-50,-8Q0,-20 52,-6M-50,10Q0,0 54,12M-18,-30V32M20,-34V34', '#5FB3A6', 3.5),
  }),
  wiped: stack(fill('M-30,-16Q0,-30 28,-18Q16,-4 30,6Q10,22 -12,16Q-30,22 -34,6Q-22,-4 -30,-16z', '#FBCBA6')),
  dog: prop('dog', 124),
  salutes,
  /** What he has brought home from camp, empty. */
  satchel: stack(at(sauce, 66, -8, { scale: 0.52, turn: 8 }), prop('backpack', 92)),
  /** They queue, too. */
  fish: stack(
    aquarium(),
    [-34, 0, 34].map((x) => prop('tropical-fish', 34, { x, y: 8 })),
  ),
  off: screen('#35405E'),
  letters: stack(
    at(letter('妈：', -8), -170, 20),
    at(letter('爸：', 7), 170, 30),
    at(letter('姥姥：', -2), 0, -30),
    at(prop('pencil', 96), 150, 170),
  ),
  1: at(salutes, 0, 70, { scale: 0.62 }),
  2: stack([-125, -75, -25, 25, 75, 125].map((x) => prop('thong-sandal', 56, { x }))),
  /** Before anybody has given them an order. */
  mess: stack(
    [
      [-128, 6, 70],
      [-84, -14, -35],
      [-22, 10, 160],
      [24, -10, 20],
      [84, 8, -100],
      [126, -12, 215],
    ].map(([x, y, turn]) => prop('thong-sandal', 56, { x, y, turn })),
  ),
  3: stack(note([], { width: 62, height: 72, turn: -10 }), at(note([], { width: 62, height: 72, turn: 8 }), 22, 6)),
  4: bowl,
  medal: stack(prop('sports-medal', 104), at(words('兵王', 21, { colour: '#8A4A12' }), 0, 25)),
  5: stack(
    prop('sports-medal', 104),
    at(words('人人', 17, { colour: '#8A4A12' }), 0, 16),
    at(words('有份', 17, { colour: '#8A4A12' }), 0, 34),
  ),
  6: stack(screen('#BFE8F5'), at(bust({ as: 'officer', pose: 'salute', mood: 'angry' }, 60), 0, 50, { scale: 0.46 })),
  7: block,
  8: detector,
  9: prop('straight-ruler', 150, { turn: 45 }),
  10: at(head({ age: 'child', hair: 'spiky', skin: TAN, mood: 'smug' }), 0, 0, { scale: 0.56 }),
  found: stack(detector, at(prop('spoon', 80, { turn: 20 }), 0, 96), at(burst(8, 60, C.yellow), 0, 96)),
  banner: card.halves(
    ['#F7C64A', [cast('chengGuo', general), 72, 286, { scale: 1 }]],
    [
      '#8FD0C4',
      [
        upright('dog', { age: 'child', outfit: 'officer', pose: 'salute', mood: 'angry', wears: [CAP] }),
        232,
        286,
        { scale: 1 },
      ],
    ],
    16,
  ),
});
