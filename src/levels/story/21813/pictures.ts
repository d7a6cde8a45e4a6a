/** A car with two people and one more excuse than it can carry; then a pond, three helpers, and whose curls they were. */
import {
  at,
  bottle,
  bust,
  C,
  cel,
  clipTo,
  cloud,
  convertible,
  cutOut,
  type Drawing,
  ellipse,
  fill,
  gradient,
  guest,
  INK,
  light,
  line,
  lotusLeaf,
  motorcar,
  note,
  ownScene,
  type PersonOptions,
  path,
  person,
  phone,
  pictures,
  poster,
  prop,
  rod,
  rope,
  roundRect,
  shade,
  stack,
  van,
  words,
} from '../../../../kit/index.ts';

/**
 * Shared by drawings that have to match: PAINT colours the bonnet seen from inside and the whole
 * car seen from outside, SEAT the rear bench and the frame of the side window, WATER the pond and
 * the strip before those who stand in it.
 */
const [PAINT, SEAT, DARK, WATER] = ['#4F8FD6', '#F0A45C', '#4A3F60', '#4FA8A8'];
const wife: PersonOptions = { sex: 'f', hair: 'long', outfit: 'dress', colour: '#5CC9A8', mood: 'doubt' };
const husband: PersonOptions = {
  hair: 'fringe',
  outfit: 'shirt',
  colour: '#7FB6E8',
  mood: 'scared',
  wears: ['glasses'],
};
const seller: PersonOptions = {
  hair: 'curly',
  outfit: 'dungarees',
  colour: '#F2B44C',
  wears: [['cap', '#E0453A']],
  mood: 'happy',
};
/** Where the last car's window was. */
const scar = line('M-46,2L-22,26M-54,14L-32,36M-36,-6L-14,14', '#D0553F', 5);
/**
 * The scar must be declared before this object, which reads it as soon as the module loads. It
 * belongs to the face, and scene.ts lays touch_scar over the face.
 */
const cook: PersonOptions = {
  bears: { face: scar },
  strong: true,
  hair: 'crew',
  outfit: 'chef',
  mood: 'shy',
  wears: [['headband', '#FFFFFF']],
};
/**
 * Her hair has the yellow of the lock found in the car, and her lips go with the kiss marks. They
 * have to stay alike, or the clues no longer point to her.
 */
const mother: PersonOptions = {
  sex: 'f',
  hair: 'curly',
  hairColour: '#FFC93C',
  outfit: 'dress',
  // As old as a mother-in-law, and the dress is her daughter's.
  age: 'old',
  colour: '#5CC9A8',
  mood: 'happy',
  wears: ['lips'],
};

const COLOURS = [C.red, C.yellow, C.blue, C.green, C.pink, C.purple, C.orange, C.teal];
/** Balloons in rows, the widest in the middle; their strings meet in the origin, `high` below the lowest. */
function bunch(rows: readonly number[], r: number, high: number): Drawing {
  // Each entry is x, y and a colour index. With r = 34 and high = 60, a row of three stands at x =
  // -59.5, 0 and 59.5 with y = -94; a row of four above it is 51 higher, at -89.25, -29.75, 29.75
  // and 89.25. The index grows by three per row, so a longer row shares its last colours with the
  // start of the next.
  const places = rows.flatMap((count, row) =>
    Array.from(
      { length: count },
      (_, i) => [(i - (count - 1) / 2) * r * 1.75, -high - r - row * r * 1.5, row * 3 + i] as const,
    ),
  );
  // The strings come first, so the balloons cover their upper ends: a string starts at y + r, a
  // balloon reaches down to y + 1.2r, which hides 6.8 units for r = 34. They end in the origin, so
  // a bunch can be put straight into a hand.
  return stack(
    line(places.map(([x, y]) => path`M${x},${y + r}L0,0`).join(''), INK, 3),
    places.map(([x, y, i]) =>
      at(
        cel(ellipse(0, 0, r, r * 1.2), COLOURS[i % COLOURS.length] ?? C.red, {
          line: 4,
          inside: fill(ellipse(-r * 0.35, -r * 0.45, r * 0.2, r * 0.3), '#FFFFFF', { opacity: 0.6 }),
        }),
        x,
        y,
      ),
    ),
  );
}
const LOCK = 'M-6,-46Q30,-40 4,-26Q-26,-14 4,-4Q32,6 4,18Q-20,28 8,42';
/**
 * The size scales the stroke's width too: at 0.6 the rod is 7.8 wide and not 13.
 */
const curl = (size: number) => at(rod(LOCK, '#FFC93C', 13), 0, 0, { scale: size });

/**
 * An array, to be spread into a scene as its first layers, since the sky fills the full 780. The
 * gradient ends at the horizon: 250 gives 250 / 780, about 0.32. The sun, 90 up and 62 in radius,
 * clears the horizon by 28.
 */
const dusk = (horizon: number) => [
  fill(path`M0,0H1000V780H0z`, gradient(['#FF9C86', '#FFC79A', '#FFE9BC'], { end: horizon / 780 })),
  fill(ellipse(740, horizon - 90, 62), '#FFF3C4'),
  at(cloud(), 250, horizon - 190, { scale: 1.1 }),
];
/**
 * The green is cut off straight at y + 60. Ground or water painted after it has to begin above
 * that, as 410 does for hills(392), which end at 452.
 */
const hills = (y: number) => fill(path`M0,${y}Q250,${y - 60} 500,${y - 12}T1000,${y - 26}V${y + 60}H0z`, '#8CBF62');

/** Behind them the road on which they came, and beside it a pond. */
const behind = stack(
  ...dusk(250),
  hills(262),
  fill('M0,250H1000V400H0z', '#A7CF6E'),
  fill(ellipse(300, 300, 92, 20), WATER),
  at(lotusLeaf({ width: 60, flower: true }), 300, 300),
  fill('M486,250H514L640,400H380z', '#8A7F98'),
  line('M500,256V270M500,286V306M500,326V360', '#FFF6E3', 6),
);
/**
 * Used twice, as the clip for the landscape and as the line over its edge, so the two can't drift
 * apart.
 */
const rear = 'M262,150Q264,128 290,126H710Q736,128 738,150L764,322H236z';
/**
 * Drawn above its origin, from -330 at the headrest to -14 at the cushion. As clue 2 it is scaled
 * by 0.27 and moved down 44, which brings it to about -45 to 40 and so into the middle.
 */
const seat = stack(
  cel(roundRect(-30, -300, 60, 70, 10), '#8C7F9E', { line: 4 }),
  cel(roundRect(-66, -330, 132, 66, 28), light(SEAT, 0.2)),
  cel('M-84,-246Q-82,-268 -56,-268H56Q82,-268 84,-246L94,-60H-94z', light(SEAT, 0.2), {
    inside: line('M-52,-250L-58,-60M52,-250L58,-60', shade(SEAT, 0.15), 5),
  }),
  cel(roundRect(-104, -76, 208, 62, 26), light(SEAT, 0.3)),
);
/**
 * Painted from far to near: landscape, window line, bench, floor, rails, seat. The seat is part of
 * the background; scene.ts lays its touch areas and the wife over it at the same x = 364, so
 * whoever moves it has to change both files.
 */
const cabin = ownScene(
  '#B9A3B8',
  clipTo(behind, rear),
  line(rear, INK, 9),
  cel('M120,600V372Q124,326 180,322H820Q876,326 880,372V600z', SEAT, {
    inside: line('M396,322V600M604,322V600', shade(SEAT, 0.16), 6),
  }),
  fill('M0,520H1000V780H0z', '#6B5A7E'),
  // The rails on which she has been pushed all the way back.
  rod('M264,680L316,508M452,680L412,508', '#D8DEEA', 12, { line: 5 }),
  line('M276,640l-12,0M288,600l-12,0M300,560l-10,0M442,640l12,0M432,600l12,0M424,560l10,0', INK, 5),
  at(seat, 364, 552, { scale: 1.02 }),
);
/** The windscreen's frame, the bonnet, and what lies on the dashboard's edge. */
const bonnet = stack(
  fill('M-500,-390H-300L-344,250H-500z', PAINT),
  fill('M500,-390H300L344,250H500z', PAINT),
  line('M-306,-390L-346,250M306,-390L346,250', INK, 9),
  cel('M-360,232Q0,196 360,232V400H-360z', DARK),
  cel('M-520,400V272Q0,214 520,272V400z', PAINT, {
    inside: line('M-240,262L-280,400M240,262L280,400', shade(PAINT, 0.3), 7),
  }),
  line('M-250,262L-30,232M40,262L250,234', INK, 12),
);
/** A phone in its holder, and who calls. */
const onDash = (screen: string, caller = '') =>
  stack(
    line('M0,40V72', INK, 16),
    cel(roundRect(-36, -54, 72, 104, 14), DARK),
    cel(roundRect(-27, -44, 54, 84, 7), screen, { line: 4 }),
    caller && at(words(caller, 23), 0, -20),
    caller && cel(ellipse(0, 16, 11), C.green, { line: 4 }),
  );
/**
 * The husband holds it in the hand that reaches to x = -84. There it is shifted by 84, which puts
 * the hub at x = 0, between his two hands.
 */
const wheel = stack(
  rod('M-92,0H92M0,0V80', '#6B5F80', 19, { line: 5.5 }),
  rod(ellipse(0, 0, 100, 92), '#6B5F80', 20, { line: 6 }),
  cel(ellipse(0, 0, 32, 27), '#8A7DA2'),
);

/** The pond, and what is before those who stand in it. */
const pond = ownScene(
  ...dusk(380),
  hills(392),
  fill('M0,410H1000V780H0z', WATER),
  line('M220,446h90M620,440h120M480,476h90', '#BFE6E2', 6),
  at(lotusLeaf({ width: 130, flower: true }), 250, 470),
  at(lotusLeaf({ width: 110 }), 760, 480),
);
/**
 * 1040 wide, so 20 stick out on either side of a picture 1000 wide. The line repeats the fill's
 * upper edge: change both paths together, or the foam leaves the water.
 */
const shallow = (y = 0) =>
  stack(
    fill(path`M-520,${y}Q-390,${y - 12} -260,${y}T0,${y}T260,${y}T520,${y}V400H-520z`, WATER, { opacity: 0.86 }),
    line(path`M-520,${y}Q-390,${y - 12} -260,${y}T0,${y}T260,${y}T520,${y}`, '#DDF6F2', 6),
  );
const pane = roundRect(-330, -312, 660, 530, 60);
/**
 * The hole is cut out, not painted, so what lies behind the frame shows through. The handle is
 * only drawn here, around (-15, 278); things are dropped on a separate area in scene.ts, which has
 * to follow if the handle moves.
 */
const frame = stack(
  cutOut(fill('M-520,-400H520V400H-520z', SEAT), pane),
  line(pane, INK, 9),
  line(roundRect(-348, -330, 696, 566, 74), shade(SEAT, 0.2), 10),
  cel(roundRect(-110, 262, 190, 32, 14), DARK),
  cel(ellipse(200, 278, 24), DARK),
);
/**
 * The body is 900 deep because index.ts raises it by 800, and a shallower one could show its lower
 * edge. Both losing pictures lay the same water over frame and wife, with the surface at 560 or
 * 470.
 */
const water = stack(
  fill('M-520,0Q-390,-26 -260,0T0,0T260,0T520,0V900H-520z', '#3FA3B5', { opacity: 0.78 }),
  line('M-520,0Q-390,-26 -260,0T0,0T260,0T520,0', '#E0FBFF', 8),
);
/**
 * A life insurance that names the mother-in-law as beneficiary. The close-up shows it in full,
 * clue 4 at 0.18, about 76 by 85.
 */
const policy = note(['人寿保险', '投保人', '受益人：丈母娘'], { width: 420, height: 470, turn: -3 });
/**
 * The phone is made empty and the message laid over it: the coach asks whether they practise
 * reversing today. Clue 6 is the same drawing at 0.2.
 */
const chat = stack(
  phone([], { height: 540 }),
  at(cel(roundRect(-110, -30, 200, 60, 14), '#FFFFFF', { line: 4 }), 0, -70),
  at(words('今天练倒车吗', 27, { colour: '#3D2436' }), -10, -70),
  at(words('教练', 26, { colour: '#3D2436' }), 0, -170),
  at(prop('kiss-mark', 60), 60, 20),
);
/**
 * It spans -128 to 90 along y, so clue 13, at half size, is moved down 10 and runs from -54 to 55,
 * centred again.
 */
const mallet = stack(
  rod('M0,90V-60', '#C98A4E', 14, { line: 5 }),
  cel(roundRect(-74, -128, 148, 76, 16), '#A8714C'),
  fill(roundRect(-72, -126, 34, 72, 14), '#FFF6E3'),
);
const popped = stack(
  cel('M-30,-10L-10,-34L0,-12L16,-36L30,-6L14,8L22,26L0,16L-20,28L-14,8z', C.pink, { line: 4 }),
  line('M-34,-84Q-2,-70 0,-14', INK, 4),
);
/** Mended, and full again. */
const patched = stack(
  line('M0,44Q-14,80 0,112', INK, 4),
  cel('M-8,40H8L12,52H-12z', C.pink, { line: 4 }),
  cel(ellipse(0, 0, 34, 42), C.pink, { line: 4, inside: fill(ellipse(-14, -18, 7, 11), '#FFFFFF', { opacity: 0.6 }) }),
  prop('adhesive-bandage', 48, { turn: -20, y: 8 }),
);
const coil = stack([-12, 0, 12].map((y) => rod(path`M-46,${y}Q0,${y + 16} 46,${y}`, '#E8C07A', 8, { line: 2.5 })));
/**
 * A pond leaf turned over. It is no part of the husband's own drawing, so it can be dragged away
 * from him to the handle.
 */
const hat = at(lotusLeaf({ width: 200 }), 0, 0, { turn: 180 });
const wet: PersonOptions = { ...husband, shadow: false };
/**
 * Pairs go by side, the left hand first: the bottle is where scene.ts puts touch_bottle, and the
 * balloons are in the raised right hand.
 */
const floating: PersonOptions = {
  ...seller,
  shadow: false,
  armsDo: [undefined, 'up'],
  legsDo: ['run', undefined],
  holds: [bottle('氧气', { height: 120, colour: '#5FB6E8' }), bunch([3, 4, 3], 34, 60)],
  bears: { chest: coil },
};
/**
 * The decision shows him like this, mallet in hand. At the window he is drawn with empty hands,
 * because there the mallet is a thing of its own that can be dragged to the door.
 */
const sitting: PersonOptions = {
  ...cook,
  pose: 'sit',
  shadow: false,
  holds: [undefined, mallet],
  armsDo: [undefined, 'wave'],
};
/** White with rice flour, and as sticky. */
const apron = stack(
  line('M-34,-46Q0,-96 34,-46M-58,4H-80M58,4H80', '#E0453A', 6),
  cel('M-36,-50H36L40,-8Q60,0 60,20V72Q0,92 -60,72V20Q-60,0 -40,-8z', '#FFFFFF', {
    inside: stack(fill(roundRect(-26, 14, 52, 34, 8), '#E8E4F5'), at(words('年糕', 25, { colour: '#E0453A' }), 0, -22)),
  }),
);
const sunk = van({ sign: '年糕', colour: '#FFFFFF' });

/**
 * The keys tie the files together: bg and a scene's name for a background, plain numbers for the
 * clue ids of index.ts, names such as mirror or apron for scene.ts. Whoever renames one has to
 * rename it there too. Drawings such as coil and apron are used in several pictures, so a change
 * to them shows in all of those.
 */
export default pictures('f21813', {
  bgscene0: cabin,
  bgpond1: pond,
  /** Nose first, and he is already on his way out. */
  plunge: ownScene(
    ...dusk(330),
    hills(340),
    fill('M0,350H1000V780H0z', '#A7CF6E'),
    fill('M-20,360H300L420,470L360,560L-20,600z', '#8A7F98'),
    line('M0,470H90M150,474H240', '#FFF6E3', 9),
    line('M60,530Q250,520 372,470M60,570Q270,566 400,520', '#4A3F60', 7),
    at(van({ sign: '年糕', colour: '#FFFFFF', riders: [{ ...cook, mood: 'shock' }] }), 262, 452, { scale: 0.4 }),
    at(person({ ...wet, pose: 'run', mood: 'scared' }), 452, 452, { scale: 0.5, turn: -14 }),
    at(motorcar({ colour: PAINT, riders: [undefined, { ...wife, mood: 'shock' }] }), 610, 640, {
      scale: 0.82,
      turn: 20,
    }),
    fill('M330,640Q420,560 520,600T740,590T1020,560V800H-20V700Q180,700 330,640z', WATER),
    line('M330,640Q420,560 520,600T740,590T1020,560', '#DDF6F2', 8),
    line(
      'M520,580Q500,500 450,480M600,570Q600,500 570,450M820,560Q850,480 910,460M760,560Q790,470 800,420',
      '#DDF6F2',
      15,
    ),
    at(lotusLeaf({ width: 130, flower: true }), 200, 730),
    at(lotusLeaf({ width: 110 }), 880, 690),
  ),
  bgcollar: ownScene(
    at(pond, 500, 390),
    at(person({ ...wet, pose: 'shrug', mood: 'talk' }), 640, 640, { scale: 0.94 }),
    at(frame, 500, 390),
    at(bust({ ...wife, mood: 'angry' }, 40), 330, 596, { scale: 0.94 }),
    at(water, 500, 560),
  ),
  bghole: ownScene(
    at(pond, 500, 390),
    at(person({ ...cook, pose: 'cheer', holds: [mallet, undefined] }), 640, 640, { scale: 0.94 }),
    at(frame, 500, 390),
    at(bust({ ...wife, mood: 'shock' }, 40), 330, 500, { scale: 0.94 }),
    at(water, 500, 470),
    prop('fish', 90, { x: 470, y: 560 }),
    prop('frog', 80, { x: 330, y: 306 }),
  ),
  bgup: ownScene(
    ...dusk(430),
    hills(440),
    fill('M0,460H1000V780H0z', WATER),
    line('M200,500h70M330,530h80M210,590h50', '#BFE6E2', 6),
    at(lotusLeaf({ width: 120, flower: true }), 420, 500),
    cel('M420,800Q400,690 470,640Q560,590 700,580H1020V800z', '#9CCB62', {
      inside: fill('M440,800Q450,700 560,676H1020V800z', '#8A7F98'),
    }),
  ),
  wife: guest('太太', { ...wife, pose: 'sit', look: 1, armsDo: ['crossed', 'crossed'] }),
  husband: guest('先生', {
    ...husband,
    look: -1,
    armsDo: [{ to: [-84, 150] }, { to: [84, 150] }],
    holds: [at(wheel, 84, 12), undefined],
  }),
  bonnet,
  frame,
  water,
  shallow: shallow(),
  outside: guest('先生', {
    ...wet,
    armsDo: [{ to: [-120, 250] }, 'wave'],
    holds: [prop('mobile-phone', 84), undefined],
  }),
  /** He has locked her in, and is proud of it. */
  keyed: guest('先生', {
    ...wet,
    armsDo: [{ to: [-120, 250] }, 'wave'],
    holds: [prop('key', 96, { y: -20 }), undefined],
  }),
  hat,
  leaf: at(lotusLeaf({ width: 170 }), 0, 6, { turn: 12 }),
  seller: guest('卖气球的', floating),
  cook: guest('打年糕的', { ...sitting, holds: [] }),
  armed: guest('打年糕的', sitting),
  mallet,
  sunk,
  apron,
  plug: stack(
    line('M-70,10V62M-34,40V104M30,44V84M64,20V58', '#FFFFFF', 13),
    at(apron, 0, 0, { turn: 78, scale: 1.15 }),
  ),
  mirror: stack(
    line('M0,-90V-24', INK, 14),
    cel(roundRect(-128, -38, 256, 82, 30), DARK),
    cel(roundRect(-112, -26, 224, 58, 20), '#BFE3F2', {
      line: 4,
      inside: line('M-80,40L-40,-30M-56,40L-16,-30', '#FFFFFF', 8),
    }),
    prop('kiss-mark', 74, { x: 50, y: 2 }),
  ),
  curl: curl(1.05),
  locks: stack(at(curl(0.8), -56, 4), at(curl(0.8), 58, 4, { flip: true }), at(curl(0.6), 0, -42, { turn: 90 })),
  tied: stack(line('M0,10Q14,-50 0,-100', INK, 4), at(patched, 0, -128, { scale: 1.2 })),
  leak: stack(
    line('M0,0L-60,-40M0,0L-40,46M0,0L56,-46L92,-40M0,0L70,34M0,0L-6,-76', '#FFFFFF', 8),
    fill(ellipse(0, 0, 20, 17), INK),
    line('M4,0Q60,-6 74,90', '#BFE6E2', 17),
    line('M4,0Q60,-6 74,90', WATER, 9),
  ),
  slip: note([], { width: 62, height: 76, turn: 8 }),
  policy,
  asleep: onDash('#3D2F5C'),
  calling: onDash('#C9F5C4', '学员'),
  learner: cel(roundRect(-40, -40, 80, 80, 40), C.yellow, { inside: at(words('实习', 34), 0, 0) }),
  perfume: stack(
    cel(roundRect(-14, -78, 28, 26, 6), C.yellow, { line: 4 }),
    cel(roundRect(-32, -54, 64, 56, 14), '#F58FB4', { inside: fill(roundRect(-32, -26, 64, 40, 4), '#E8557A') }),
  ),
  truck: at(
    stack(
      cel(roundRect(-104, -76, 208, 150, 18), '#F4F2FF'),
      cel(roundRect(-86, -40, 172, 60, 12), '#BFE3F2'),
      clipTo(at(bust({ ...cook, mood: 'shock' }, 20), 0, 44, { scale: 0.46 }), roundRect(-86, -40, 172, 60, 12)),
      line(roundRect(-86, -40, 172, 60, 12), INK, 5),
      at(words('年糕', 34, { colour: '#E0453A' }), 0, 46),
      [-76, 76].map((x) => cel(ellipse(x, 46, 17), C.yellow)),
    ),
    0,
    0,
    { scale: 1.25 },
  ),
  chat,
  popped,
  // The last picture: one car in the air, one in the pond, and who holds them together.
  bunch: bunch([5, 6, 5], 30, 62),
  flying: guest('太太', { ...wife, mood: 'shock', shadow: false, look: 1 }),
  // Without the shadow of one that stands on a road.
  family: stack(
    ['M-300,-420H300V-43H-300z', ellipse(-144, -44, 49), ellipse(146, -44, 49)].map((seen) =>
      clipTo(motorcar({ colour: PAINT, clear: true }), seen),
    ),
  ),
  link: guest('先生', {
    ...wet,
    armsDo: ['up', { to: [120, 190] }],
    look: 1,
    holds: [rod('M0,0Q-56,-90 -10,-180T54,-300', '#E0A45C', 9, { line: 4 }), rope([0, 0], [26, 64], { width: 11 })],
  }),
  bay: stack(
    fill('M-200,0Q-150,-10 -100,0T0,0T100,0Q168,2 190,28Q204,60 150,82Q110,104 124,130H-200z', WATER, {
      opacity: 0.86,
    }),
    line('M-200,0Q-150,-10 -100,0T0,0T100,0Q168,2 190,28Q204,60 150,82Q110,104 124,130', '#DDF6F2', 6),
  ),
  mother: guest('丈母娘', { ...mother, look: -1, armsDo: ['wave', { to: [90, 190] }] }),
  coachBack: convertible('back', C.yellow),
  coachFront: stack(
    convertible('front', C.yellow),
    at(
      cel(roundRect(-62, -28, 124, 56, 10), '#FFFFFF', {
        inside: at(words('教练车', 34, { colour: '#E0453A' }), 0, 0),
      }),
      0,
      -98,
    ),
  ),
  1: prop('kiss-mark', 74),
  2: at(seat, 0, 44, { scale: 0.27 }),
  3: curl(0.9),
  4: at(policy, 0, 0, { scale: 0.18 }),
  5: lotusLeaf({ width: 90, flower: true }),
  6: at(chat, 0, 0, { scale: 0.2 }),
  7: prop('sweat-droplets', 74),
  8: coil,
  patched,
  9: popped,
  10: bottle('氧气', { height: 92, colour: '#5FB6E8' }),
  11: at(apron, 0, 0, { scale: 0.56 }),
  12: stack(cel(ellipse(0, 0, 40), '#FBCBA6'), line('M-26,-12H22M-24,2H26M-20,16H18', '#E08A7A', 5)),
  13: at(mallet, 0, 10, { scale: 0.5 }),
  banner: poster(
    '#FF9E7A',
    'rays',
    [at(bunch([5, 6], 16, 26), 0, 0), 150, 72],
    [at(motorcar({ colour: PAINT, riders: [undefined, { ...wife, mood: 'shock' }] }), 0, 0, { scale: 0.34 }), 150, 168],
  ),
});
