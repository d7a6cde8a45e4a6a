/** A bookshop at two in the night. Everybody wants the blue one; all ten are blue. */
import {
  at,
  bundle,
  card,
  cast,
  cel,
  clock,
  clothes,
  creature,
  type Drawing,
  ellipse,
  fill,
  guest,
  halfHidden,
  head,
  LOOKS,
  line,
  live,
  type PersonOptions,
  person,
  phone,
  pictures,
  place,
  plaque,
  priceTag,
  prop,
  put,
  rod,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * The ids are the link between files: the export below draws one raw picture per key here, and
 * scene.ts puts the books on the counter by the same ids from its own list. A new book therefore
 * needs an entry in both. The two volumes 28 and 29 share one blue, and the open covers in the
 * ending repeat that value by hand, so change all of them together.
 */
const TITLES: Readonly<Record<number, readonly [title: string, colour: string]>> = {
  20: ['恐龙叫什么', '#3F7FD0'],
  21: ['领带系法', '#4F9BE0'],
  22: ['哄睡一百招', '#2F63B0'],
  23: ['增肌三十天', '#5B8FE8'],
  24: ['怎么喊不哑', '#3A6FC4'],
  25: ['广场舞大全', '#4C86D6'],
  26: ['地铁换乘', '#2A58A0'],
  27: ['宫廷发型', '#6B9FE8'],
  28: ['海上来信上', '#3F7FD0'],
  29: ['海上来信下', '#3F7FD0'],
};
/**
 * The title runs down the cover one character at a time, 25 apart, and is centred on y -19, the
 * middle of a cover that reaches from -98 to 60. Five characters stand from -69 to 31, four from
 * -56.5 to 18.5. The x of 4 makes up for the dark spine, 7 wide, on the left. An id without an
 * entry gets a cover with no letters.
 */
const book = (id: number) => {
  const [title = '', colour = ''] = TITLES[id] ?? [];
  return stack(
    cel(roundRect(-33, -98, 66, 158, 5), colour, {
      inside: fill(roundRect(-33, -98, 7, 158, 3), '#1E3F78', { opacity: 0.5 }),
    }),
    [...title].map((letter, i) =>
      at(words(letter, 26, { colour: '#FFFFFF' }), 4, (i - (title.length - 1) / 2) * 25 - 19),
    ),
  );
};
/**
 * Both pools of light share the centre 562, 360, the small one over the large one, so the light
 * grows towards the middle. The x of 562 is also where scene.ts stands the customers, so whoever
 * is being served is lit. Move one and the other has to follow.
 */
const shop = scene(
  place('smallShop.books', { time: 'night', weather: 'rain', things: 'furniture', without: ['table', 'rug'] }),
  // Her lamp, for whom she took the night shift.
  put(fill(ellipse(0, 0, 300, 270), '#FFF0B8', { opacity: 0.3 }), 562, 360),
  put(fill(ellipse(0, 0, 200, 200), '#FFF6D8', { opacity: 0.5 }), 562, 360),
);
/** What one sees from inside the box for returned books: a slot full of light, and a ledge. */
const box = stack(
  cel('M-20,-20H1020V800H-20zM300,132V560H824V132z', '#8C80CF', { line: 6 }),
  line('M-20,-20L300,132M1020,-20L824,132M-20,640L300,560M1020,640L824,560', '#6C60AE', 7),
  cel('M286,552H838L900,612H224z', '#8A79BE', { line: 5 }),
  fill('M224,612H900V800H224z', '#675AA0'),
  // Somebody has made a home of it.
  line('M228,120L190,196M228,120L266,196', '#1E1936', 5),
  at(plaque('租书店', 31, { colour: '#FFE9BF', ink: '#3D2436' }), 228, 212, { turn: -3 }),
  at(plaque('还书箱有人住', 18, { colour: '#F58FB0' }), 228, 264, { turn: 3 }),
  // What comes through the slot is her bed.
  [0, 1, 2, 3].map((i) =>
    cel(
      roundRect(152 + ((i * 13) % 22), 586 - i * 24, 158 - i * 6, 26, 5),
      ['#C9566A', '#F2C14E', '#6CC5A1', '#E8803C'][i] ?? '#C9566A',
      {
        line: 5,
        inside: fill(roundRect(270 - i * 4, 590 - i * 24, 60, 18, 2), '#FFF6E3'),
      },
    ),
  ),
  line('M884,-20V150M884,150l-12,14M884,150l12,14M870,150h28M872,138l-8,20M896,138l8,20', '#1E1936', 4),
  fill(ellipse(884, 150, 11), '#1E1936'),
);
/**
 * One drawing serves both covers. A cover is 168 wide and the boat sits at -side * 84, on its very
 * edge: the right edge for side -1, the left for side 1. In the ending the second cover is shifted
 * by 168, so both boats land on x 84 and the halves meet. Another cover width means changing the
 * 84 and the 168 with it.
 */
const boatCover = prop('sailboat', 210);
/** A large volume with its half of the boat: what sails off at one edge goes on at the other. */
const volume = (name: string, side: -1 | 1, colour: string, more?: Drawing) =>
  stack(
    cel(roundRect(-84, -122, 168, 236, 6), colour, {
      inside: stack(
        fill('M-90,52q22,-14 44,0t44,0t44,0t44,0V130H-90z', '#1E3F78', { opacity: 0.5 }),
        at(boatCover, -side * 84, 4),
        more,
      ),
    }),
    at(words(name, 50, { colour: '#FFE08A' }), side * 46, 76),
  );
/** A child of eight had it first: a crayon sun in the sky. */
const worn = stack(
  line(
    `${ellipse(40, -34, 17)}M40,-60v-9M40,-8v9M14,-34h-8M66,-34h8M21,-53l-6,-6M59,-53l6,-6M21,-15l-6,6M59,-15l6,6`,
    '#FFD84D',
    6,
  ),
  line('M34,-39v1M46,-39v1M32,-30q8,8 16,0', '#FFD84D', 4),
);
/** Four fingers round an edge. */
const grip = (x: number, y: number, colour: string) =>
  [0, 1, 2, 3].map((i) => cel(roundRect(x - 21, y - 38 + i * 19, 42, 20, 10), colour, { line: 4.5 }));
/** The box for returned books from outside: somebody lives in it. */
const chest = stack(
  cel(roundRect(-250, -440, 500, 830, 16), '#A8683C', {
    inside: stack(fill(roundRect(-250, -440, 500, 30, 0), '#C98A4E'), line('M-216,60H216V340H-216z', '#8A5230', 8)),
  }),
  at(plaque('租书店 还书口', 42, { colour: '#FFE9BF' }), 24, -350),
  cel(roundRect(-156, -292, 356, 316, 16), '#241F3D', { line: 8 }),
);
/** What a book costs that is twenty years late. */
const piggy = stack(
  fill(ellipse(0, 90, 120, 12), '#3D2436', { opacity: 0.25 }),
  // A bank: snout to the left, the slot on its back, a coin halfway in.
  cel(ellipse(14, -62, 22), '#FFC928', { line: 5 }),
  [-44, 40].map((x) => cel(roundRect(x - 15, 50, 30, 38, 8), '#E88AA6', { line: 5 })),
  line('M84,0q26,-4 18,-22q-14,-8 -14,8q2,12 24,8', '#3D2436', 6),
  cel(ellipse(0, 14, 90, 62), '#F7A8BE'),
  line('M-8,-44H36', '#3D2436', 8),
  cel('M-56,-28L-50,-72L-18,-42z', '#E88AA6', { line: 5 }),
  cel(ellipse(-88, 14, 17, 22), '#E88AA6', { line: 5 }),
  fill(`${ellipse(-93, 14, 3, 6)}${ellipse(-83, 14, 3, 6)}${ellipse(-56, -4, 6, 8)}`, '#3D2436'),
  at(plaque('罚款', 40), 18, 28, { turn: -4 }),
);
/**
 * The ledge is 396 wide against the slot's 356, so it sticks out 20 on either side. It is a
 * picture of its own because scene.ts places it apart from the chest, 6 lower, where it covers the
 * slot's bottom edge.
 */
const lip = cel(roundRect(-176, 0, 396, 40, 10), '#D9A066');
/**
 * Drawn small, since it has to fit on the tie below.
 */
const dino = prop('t-rex', 50);
/**
 * The beast ends up 40 across (50 at a scale of 0.8). At y 16 the blade is about 42 wide, so a
 * larger one would hang over the sides.
 */
const tie = stack(
  cel('M-14,-44H14L10,-30L25,34L0,58L-25,34L-10,-30z', '#E0453A', { line: 4 }),
  at(dino, 0, 16, { scale: 0.8 }),
);
/**
 * The same boat as on the two covers, only small: this is the hint on the last customer's clothes
 * that points to the pair of volumes.
 */
const boat = prop('sailboat', 60);
/**
 * The rings are 20 wide to each side of their centres at -26 and 26, so their inner edges lie at
 * -6 and 6, and the bridge of 12 closes just that gap. The long-necked beast starts beyond the
 * right ring, whose outer edge is at 46.
 */
const glasses = stack(
  line(`${ellipse(-26, 0, 20, 18)}${ellipse(26, 0, 20, 18)}M-6,0h12`, '#3D2436', 6),
  at(prop('sauropod', 58), 78, -14),
);
/** What does not fit in, as long as an arm. */
const tail = stack(
  cel('M-44,-8L-62,-26L-42,-34L-64,-56L-42,-60L-60,-86L-36,-84L-44,-112L-18,-100z', '#F2C14E', { line: 4 }),
  cel('M-46,10Q-62,-60 -34,-94Q-16,-118 14,-116Q-8,-100 -10,-70Q-14,-30 16,10z', '#5CC94C', { line: 5 }),
);
/**
 * The order matters: the tail comes first and the case is painted over its root, so it seems to
 * stick out of the top.
 */
const briefcase = stack(at(tail, 0, -20), prop('briefcase', 96));
/**
 * Shut and open come from one outline, so in the second scene the open bag can lie in exactly the
 * place of the shut one without a jump. The opening starts at y -34, the bag's upper edge; when
 * shut, the stack simply gets false in its place.
 */
const bag = (open: boolean) =>
  stack(
    cel(roundRect(-66, -34, 132, 74, 20), '#3D4A6E', { inside: line('M-60,-8H60', '#F2B44C', 7) }),
    open && cel('M-50,-34Q0,-64 50,-34Q0,-16 -50,-34z', '#2A3352'),
  );
/** What hangs on a sports bag at home. */
const quiet = priceTag('嘘', { width: 74 });
/**
 * The blue band takes the upper 20 of the 60, which leaves the white below it for the word at y
 * 10.
 */
const nappies = stack(
  cel(roundRect(-40, -30, 80, 60, 8), '#FFFFFF', { inside: fill(roundRect(-40, -30, 80, 20, 6), '#9FD8F2') }),
  at(words('尿布', 24, { colour: '#3F6FC8' }), 0, 10),
);
/**
 * The glow is painted over the stick, not behind it, and is thin enough at 0.35 to let the green
 * through. It reaches from -70 to 50, past both ends of the stick.
 */
const stick = stack(rod('M0,40V-44', '#8FF26B', 11), fill(ellipse(0, -10, 34, 60), '#DFFFB8', { opacity: 0.35 }));
/**
 * One head for the badge and for the voting page, so that the player can tell it is the same
 * child. Any change shows in both.
 */
const grandson = head({ age: 'child', mood: 'laugh' });
/**
 * The disc has a radius of 30, and the shadow called dark has 28. The third scene lays that shadow
 * on the same spot at the same scale, so only a thin rim of the badge can be seen until it is lit.
 */
const badge = stack(cel(ellipse(0, 0, 30), '#FFE08A'), at(grandson, 0, 2, { scale: 0.3 }));
/**
 * The phone is made with nothing on its screen, and face and words are laid over it. The drawing
 * is used twice: full size for the close-up, and at 0.2 as picture 11, where 540 of height become
 * 108.
 */
const vote = stack(
  phone([], { height: 540 }),
  at(grandson, 0, -100, { scale: 1.1 }),
  at(words('aoe拼音赛', 32, { colour: '#3D2436' }), 0, 30),
  at(words('已投400票', 36, { colour: '#E0453A' }), 0, 90),
);
/**
 * The train is painted after the box and reaches from -42 to -12, while the box begins at -24. It
 * therefore covers the upper 12 of the box and looks as if it stood in front of the lid.
 */
const casket = stack(
  cel(roundRect(-38, -24, 76, 48, 6), '#8A5236', { inside: line('M-38,-4H38', '#5C3A26', 5) }),
  cel(roundRect(-26, -42, 52, 30, 5), '#5CC9A8', { line: 4 }),
  at(words('地铁', 16, { colour: '#FFFFFF' }), 0, -28),
);
/** A blue book under his jumper, which is too short for it. */
const lump = stack(
  cel(roundRect(-32, -30, 64, 80, 6), '#3F7FD0', { line: 4 }),
  at(words('上', 26, { colour: '#FFE08A' }), 0, 33),
  cel('M-38,-46H38L42,16H-42z', '#D96A7E', { line: 4, inside: line('M-44,6H44M-30,-38V-4M30,-38V-4', '#B84C62', 4) }),
);
/**
 * The customers' looks are kept as plain options so that waiting and happy versions stay the same
 * person. A spread replaces whole entries: the happy one's armsDo takes the place of both arms
 * here, not of one.
 */
const suit: PersonOptions = { hair: 'short', outfit: 'suit', mood: 'shy', armsDo: [undefined, { to: [66, 330] }] };
/**
 * Her happy version changes the mood and adds arms and the rolled-up book, but keeps the pose set
 * here.
 */
const aunt: PersonOptions = { sex: 'f', age: 'old', hair: 'curly', outfit: 'flowered', mood: 'happy', pose: 'wave' };
/**
 * Whatever identifies him, hair and robe, stays here; his happy version brings its own mood, arms
 * and things to hold.
 */
const actorMan: PersonOptions = { hair: 'topknot', outfit: 'hanfu', mood: 'doubt', pose: 'stand' };
/**
 * He appears at the counter, in the wrong ending and at the chest, all from this one entry. His
 * jumper's colour is repeated in the drawing of the hidden book, which lies over his belly, so a
 * new colour here has to go there too.
 */
const last: PersonOptions = {
  hair: 'curly',
  outfit: 'hoodie',
  colour: '#D96A7E',
  mood: 'shy',
  pose: 'hug',
  wears: ['glasses'],
};
/** His own child's hood, for the exam. */
const hood = stack(
  cel(
    'M-84,-296Q-100,-420 0,-426Q100,-420 84,-296L70,-346L52,-330L34,-352L14,-334L-6,-354L-26,-334L-46,-352L-62,-330L-72,-346z',
    '#5CC94C',
  ),
  fill('M-70,-346L-62,-326L-46,-352L-26,-330L-6,-354L14,-330L34,-352L52,-326L70,-346Q0,-372 -70,-346z', '#FFFFFF'),
  [-36, 36].map((x) => stack(cel(ellipse(x, -384, 19), '#FFFFFF', { line: 5 }), fill(ellipse(x, -382, 8), '#3D2436'))),
);
/** A blue book, rolled up. */
const trumpet = cel('M-16,-12L96,-56V56L-16,12z', '#3A6FC4', {
  inside: stack(line('M80,-60V60', '#9FD0FF', 8), at(words('喊', 34, { colour: '#FFFFFF' }), 46, 0)),
});
/**
 * A cover of 66 by 158 comes out at about 59 by 142, small enough for arms to hold. The ids passed
 * in, 22 and 26, are those that scene.ts lists as right for the second and the fourth customer.
 */
const read = (id: number) => at(book(id), 0, 0, { scale: 0.9 });

/**
 * The names are what scene.ts asks for as plain strings, so a renamed key must be renamed there as
 * well. The covers raw20 to raw29 are made from the titles, while the bare numbers are mostly what
 * the clues show. In the banner five books stand at i * 66 - 132, from -132 to 132; 66 is the
 * width of a cover, so they touch without overlapping and stay centred.
 */
export default pictures('f22249', {
  // Each of them after the right book.
  glad1: creature('西装男', stack(person({ ...suit, mood: 'laugh', armsDo: ['up', 'up'], shadow: false }), hood)),
  glad2: creature(
    '壮汉',
    stack(
      person({ hair: 'crew', strong: true, outfit: 'vest', mood: 'sleep', pose: 'hug', hugs: read(22), shadow: false }),
      at(bundle({ mood: 'laugh' }), 92, -300),
    ),
  ),
  glad3: guest('阿姨', { ...aunt, mood: 'talk', armsDo: ['up', { to: [70, 270] }], holds: [undefined, trumpet] }),
  glad4: guest('古装客', {
    ...actorMan,
    mood: 'happy',
    armsDo: [{ to: [-60, 190] }, 'up'],
    holds: [read(26), stack(line('M0,-20V-300', '#8F89A3', 12), line(ellipse(0, 0, 26), '#FFC928', 12))],
  }),
  dark: fill(ellipse(0, 0, 28), '#2B2357', { opacity: 0.92 }),
  bgscene1: shop,
  bgwrong: scene(
    place('smallShop.books', { time: 'night', things: 'furniture' }),
    put(person({ ...last, mood: 'talk', pose: 'hold', holds: [prop('open-book', 90), undefined] }), 620, 712, {
      scale: 0.94,
    }),
    put(cast('ghost', { mood: 'sleep', pose: 'cheeks' }), 360, 706, { scale: 0.86 }),
    put(clock({ size: 96, hour: 5 }), 500, 150),
  ),
  ghost: live('ghost', { mood: 'shy', pose: 'floor', look: 1, armsDo: [{ to: [-24, 60] }, { to: [24, 60] }] }),
  box,
  owes: guest('客人', {
    ...last,
    mood: 'shy',
    look: -1,
    pose: 'stand',
    armsDo: [{ to: [-92, 302] }, 'cheeks'],
  }),
  gives: halfHidden(live('ghost', { mood: 'love', look: 1, armsDo: ['hips', { to: [92, 206] }] }), 138),
  chest,
  lip,
  piggy,
  volumes: stack(
    volume('下', -1, '#3F7FD0'),
    at(volume('上', 1, '#3F7FD0', at(worn, -4, -8)), 168, 0),
    grip(-80, -56, '#C9D6F7'),
    grip(248, 6, '#FBCBA6'),
  ),
  role1: guest('西装男', suit),
  role2: guest('壮汉', {
    hair: 'crew',
    strong: true,
    outfit: 'vest',
    mood: 'dizzy',
    pose: 'stand',
    armsDo: ['up', undefined],
  }),
  role3: guest('阿姨', aunt),
  role4: guest('古装客', actorMan),
  role5: guest('客人', last),
  ...Object.fromEntries(Object.keys(TITLES).map((id) => [`raw${id}`, book(Number(id))])),
  sack: bag(false),
  quiet,
  openSack: bag(true),
  sleeve: cel('M-20,-44H22L36,38Q0,50 -42,38z', '#F4A9C4', {
    line: 4,
    inside: line('M-44,26Q0,38 40,26', '#D9779B', 5),
  }),
  mobile: prop('mobile-phone', 54),
  vote,
  hilt: stack(rod('M0,0L26,-60', '#C98A4E', 9), rod('M-14,-8L22,10', '#F2C14E', 7)),
  chopstick: stack(rod('M-60,6L60,-14', '#E0453A', 5, { line: 3 })),
  glue: stack(
    fill('M-30,-10Q0,-26 30,-10Q26,14 16,8Q10,26 2,8Q-10,20 -16,6Q-28,10 -30,-10z', '#F4F7FF'),
    line('M-30,-10Q0,-26 30,-10Q26,14 16,8Q10,26 2,8Q-10,20 -16,6Q-28,10 -30,-10z', '#3D2436', 4),
  ),
  tag: at(priceTag('租'), 0, 0, { scale: 0.9 }),
  /** On a muscle as large as a loaf. */
  bites: stack(
    fill('M-36,-12Q-42,32 2,32Q30,31 38,10L36,-10Q16,-42 -7,-27z', '#FBCBA6'),
    line('M-36,-12Q-42,32 2,32Q30,31 38,10M36,-10Q16,-42 -7,-27', '#3D2436', 5),
    line('M-18,2v9M-9,4v9M8,-10v9M17,-8v9', '#C9566A', 5),
  ),
  1: glasses,
  2: briefcase,
  3: tie,
  4: stack(bag(false), at(quiet, 0, 14, { scale: 0.8 })),
  5: stack(
    cel(roundRect(-28, -36, 56, 72, 9), '#FFE08A'),
    cel(roundRect(-31, -44, 62, 16, 6), '#5FB6E8', { line: 4 }),
    at(words('二段', 22, { colour: '#3D2436' }), 0, 8),
  ),
  6: nappies,
  7: at(clothes({ outfit: 'hanfu' }), 0, 130, { scale: 0.46 }),
  8: prop('dagger', 76),
  9: casket,
  11: at(vote, 0, 0, { scale: 0.2 }),
  12: lump,
  13: prop('lotion-bottle', 74),
  75: stick,
  76: badge,
  77: boat,
  79: prop('chopsticks', 70),
  80: prop('flexed-biceps', 72),
  banner: card.plain(
    '#23285C',
    [stack([20, 24, 22, 26, 23].map((id, i) => at(book(id), i * 66 - 132, 0))), 92, 104, { scale: 1.2 }],
    [head({ ...LOOKS.ghost, mood: 'shy', look: -1 }), 262, 96, { scale: 0.92 }],
  ),
});
