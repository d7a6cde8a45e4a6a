/** A small station in the mountains after the last train, and somebody large on the platform. */
import {
  at,
  banknote,
  C,
  card,
  cel,
  cottage,
  creature,
  cutOut,
  ellipse,
  fill,
  glow,
  gradient,
  guest,
  LOOKS,
  line,
  live,
  note,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  photo,
  pictures,
  place,
  prop,
  put,
  rod,
  roundRect,
  scene,
  stack,
  vapour,
  words,
} from '../../../../kit/index.ts';

/**
 * The bear's one fur colour, used for the body, both paws on the wallet, the costume in the train
 * and the zoo, and the hills of `furLand`. Change it here and they all stay alike.
 */
const FUR = '#9A6540';
/**
 * Painted from far to near: sky, moon, far ridge, near ridge. The ridges run from -20 to 1020, so
 * their ends are outside the picture, and down to 450, below the platform's upper edge at 410, so
 * no strip is left open between them.
 */
const mountains = stack(
  fill('M0,0h1000v440H0z', '#3A4796'),
  cel(ellipse(812, 120, 46), '#FFF0B8', { line: 3 }),
  fill([ellipse(120, 90, 3), ellipse(330, 60, 4), ellipse(520, 130, 3), ellipse(660, 70, 3)].join(''), '#FFFFFF'),
  cel('M-20,450V250Q90,120 210,240Q300,90 430,250Q560,140 660,270Q800,150 1020,290V450z', '#4C5FA8', { line: 3.5 }),
  cel('M-20,450V340Q150,260 330,340Q560,250 760,350Q900,290 1020,340V450z', '#3F7A78', { line: 3.5 }),
);
/**
 * Pairs of x and y, painted after the ridges, so a star set too low would shine in front of a
 * hill. The zeros where they are unpacked only matter for a pair that lacks a number; none here
 * does.
 */
const stars = [
  [210, 150],
  [330, 96],
  [620, 130],
  [700, 90],
];
/** The platform from between the rails: its edge is a stage. */
const platform = stack(
  mountains,
  stars.map(([x = 0, y = 0]) => fill(ellipse(x, y, 4), '#FFF6D8')),
  fill('M0,410H1000V580H0z', '#8E86B4'),
  line('M0,410H1000', '#3D2436', 6),
  line('M160,410L90,580M330,410L290,580M500,410V580M670,410L710,580M840,410L910,580', '#7A72A2', 5),
  cel('M-20,572H1020V592H-20z', '#FFCB3D'),
  cel('M-20,592H1020V650H-20z', '#5F5A86', {
    inside: line('M120,592v60M360,592v60M600,592v60M840,592v60', '#4E4A74', 5),
  }),
  fill('M0,650H1000V780H0z', '#4A4564'),
  Array.from({ length: 30 }, (_, i) =>
    fill(ellipse(20 + ((i * 173) % 970), 664 + ((i * 47) % 104), 12, 7), i % 2 ? '#5B5678' : '#3D3856'),
  ),
  [40, 200, 360, 520, 680, 840].map((x) => cel(path`M${x},680h90l14,90h-118z`, '#7A5138', { line: 4 })),
  cel('M-20,700H1020V716H-20z', '#C9CFE0', { line: 4 }),
);
/**
 * The origin is on the board, and the posts reach 210 below it. In bg1 it is placed at y 214, so
 * the feet come to 424, just under the platform's upper edge at 410. In `valley` the same sign is
 * a third of the size and seems far away.
 */
const sign_ = stack(
  rod('M-96,0V210M96,0V210', '#8F9ACB', 8, { line: 4 }),
  cel(roundRect(-130, -50, 260, 78, 8), '#FFFFFF', { inside: fill('M-140,10h280v24h-280z', '#4FA3D8') }),
  at(words('打盹站', 44), 0, -20),
);
/**
 * Fill and outline are separate so that only the fill is see-through. Centred on its origin; the
 * banner uses it again at 0.7.
 */
const bubble = stack(
  fill(ellipse(0, 0, 34), '#CFEFFF', { opacity: 0.8 }),
  line(ellipse(0, 0, 34), '#3D2436', 4),
  fill(ellipse(-12, -12, 8), '#FFFFFF'),
);
/**
 * The options for the bear asleep. `train` spreads them and then adds the pose and the ticket; the
 * order counts, since later keys win. Body and legs have the same colour, so the suit looks like
 * one fur.
 */
const sleeper: PersonOptions = { animal: 'bear', outfit: 'onesie', colour: FUR, legs: FUR, mood: 'sleep' };
/**
 * Three blades from about -16 to 14 with their roots on y 0, so x and y say where the tuft grows
 * out of the fur.
 */
const tuft = (x: number, y: number) => at(line('M-16,0q6,-16 10,-2q6,-18 10,0q6,-14 10,2', '#7A4C2E', 5), x, y);
/**
 * The toes form an arch: numbers 0 and 3, the outer ones, sit at -12, the two between at -22. Clue
 * 2 lays two of these prints side by side, each turned by 70.
 */
const paw = stack(
  cel(ellipse(0, 10, 25, 21), '#6B5A8C', { line: 3 }),
  [-24, -8, 9, 25].map((x, i) => cel(ellipse(x, i % 3 ? -22 : -12, 8, 9), '#6B5A8C', { line: 3 })),
  line('M-9,-2h18M-10,8h20M-9,18h18', '#CFC4EE', 4),
);
/**
 * Clue 12. The flap's tip comes down to y 8, and the words stand below it at 20.
 */
const envelope = stack(
  cel(roundRect(-52, -32, 104, 66, 6), '#FFF1C9'),
  line('M-50,-28L0,8L50,-28', '#C9974A', 5),
  at(words('加班费', 22, { colour: '#C23A3A' }), 0, 20),
);
/**
 * The bear is painted after the girl and so overlaps her a little. It is both clue 11 and, at 2.2
 * times the size, the large picture in `wallet`, so the player meets the same photo again.
 */
const family = photo(stack(at(prop('girl', 40, { line: 3 }), 22, 4), at(prop('bear', 48, { line: 3 }), -18, 2)));
/** They stand in the fur like pines. */
const candles = stack(
  [-98, -70, -42, -14, 14, 42, 70, 98].map((x, i) => {
    // Sets the candles in three staggered ranks: -10, 4, 18 and then from the start again. Number
    // 5, for instance, gives 2 * 14 - 10 = 18. The colour goes by the same remainder, so each rank
    // has a colour of its own.
    const y = (i % 3) * 14 - 10;
    // The order matters: the tuft comes last and hides the candle's foot, which ends at y + 8,
    // while the tuft is rooted at y + 10. The fallback to pink is for the type checker, since the
    // remainder is 0, 1 or 2.
    return stack(
      cel(roundRect(x - 8, y - 62, 16, 70, 4), [C.pink, C.yellow, C.blue][i % 3] ?? C.pink, { line: 4 }),
      line(path`M${x},${y - 64}v-10`, '#3D2436', 4),
      tuft(x, y + 10),
    );
  }),
);
/**
 * Shown in `zoo`, where it is put after the bear and so lies in front of its hands.
 */
const form = note(['姓名：熊', '爱好：蜜', '签掌印'], { width: 150, height: 130, turn: -4 });
/**
 * Shadow colour for the ear, the belly and the arm. `tuft` and the far hill in `furLand` write the
 * same value out for themselves and won't follow a change made here.
 */
const DARK = '#7A4C2E';
/**
 * For what is light on the bear: inner ears, muzzle and soles.
 */
const PALE = '#D9A877';
/**
 * Ink first, 10 wider than the fur, then the fur on the same path. A limb of 56 thus has a 66 wide
 * stroke below it and an edge of 5 on either side.
 */
const limb = (way: string, width: number) => stack(line(way, '#3D2436', width + 10), line(way, FUR, width));
/**
 * Two arcs that sag in the middle, which makes the eyes look shut. x is the point between them:
 * each arc is 28 wide, the left one from x - 54 to x - 26, the right one from x + 26 to x + 54.
 */
const eyes = (x: number, y: number) => line(path`M${x - 54},${y}q14,12 28,0M${x + 26},${y}q14,12 28,0`, '#3D2436', 7);
/** Flat on its face, one paw over the platform's edge. Origin on the ground. */
const fallen = stack(
  cel(ellipse(282, -52, 40, 58), FUR),
  cel(ellipse(296, -50, 26, 42), DARK, { line: 4 }),
  cel('M-140,0C-170,-70 -120,-186 30,-194C170,-200 254,-150 284,-70Q296,-10 262,0z', FUR, {
    inside: stack(
      fill('M-150,-14Q60,30 290,-20V10H-150z', DARK, { opacity: 0.5 }),
      [-60, 40, 120, 200].map((x, i) => tuft(x, -50 - (i % 2) * 24)),
    ),
  }),
  cel(ellipse(262, -132, 26, 24), FUR),
  cel(ellipse(-262, -154, 30), FUR, { inside: fill(ellipse(-262, -150, 15), PALE) }),
  cel(ellipse(-150, -172, 30), FUR, { inside: fill(ellipse(-150, -168, 15), PALE) }),
  cel('M-318,-60C-318,-130 -270,-174 -204,-174C-134,-174 -92,-128 -92,-66Q-96,0 -204,0Q-316,0 -318,-60z', FUR),
  cel(ellipse(-250, -26, 50, 30), PALE, { line: 4 }),
  cel(ellipse(-276, -42, 17, 12), '#3D2436', { line: 2 }),
  eyes(-216, -84),
);
/**
 * The near arm, a picture apart from `fallen`, so the two are placed separately and need the same
 * scale. The shoulder lies above y 0, within the body, and the paw hangs down to 98 + 34 = 132,
 * well under the ground line.
 */
const arm_ = stack(
  cel('M-142,-52C-132,-112 -50,-124 -22,-60Q-16,10 -26,92H-98Q-96,20 -142,-52z', FUR, {
    inside: fill('M-98,92Q-96,20 -142,-52Q-90,-10 -74,92z', DARK, { opacity: 0.35 }),
  }),
  tuft(-76, -40),
  cel(ellipse(-62, 98, 44, 34), FUR),
  line('M-84,110v14M-62,114v14M-40,110v14', '#3D2436', 5),
);
/** The same from its feet: a hug, a belly, and two soles that have stood all day. */
const curledBack = stack(
  [-1, 1].map((d) => cel(ellipse(d * 82, -378, 32), FUR, { inside: fill(ellipse(d * 82, -374, 16), PALE) })),
  cel(ellipse(0, -150, 226, 150), FUR),
  cel(ellipse(0, -306, 118, 96), FUR),
  cel(ellipse(0, -272, 48, 34), PALE, { line: 4 }),
  cel(ellipse(0, -290, 17, 12), '#3D2436', { line: 2 }),
  eyes(0, -330),
);
/**
 * Without a hole the last entry is `false`, which `stack` is given in place of a drawing. With
 * one, a torn edge and a toe are painted over the pale sole. The four toes follow the rule of
 * `paw`, the outer two lower than the inner ones. Clue 13 is the sole with the hole at 0.6.
 */
const sole = (hole: boolean) =>
  stack(
    cel(ellipse(0, 0, 84, 98), FUR),
    cel(ellipse(0, 18, 50, 54), PALE, { line: 4 }),
    [-44, -15, 15, 44].map((x, i) => cel(ellipse(x, i % 3 ? -64 : -48, 15, 18), PALE, { line: 4 })),
    hole &&
      stack(
        cel('M-24,6L-8,-6L12,0L26,12L18,36L-6,42L-26,30z', '#FFF6E3', { line: 4 }),
        cel(ellipse(0, 18, 14, 16), '#FFC9A0', { line: 4 }),
        line('M-6,10q6,-5 12,0', '#E09A70', 4),
      ),
  );
/**
 * What lies in front of `curledBack`, in the same coordinates, and exported apart as `hug`, so the
 * story can shake it without the body. Painted in the order of depth: arms, the wallet, the paws
 * that cover its upper edge at -158, then the soles. The sole with the hole is the one on the
 * right.
 */
const curledFront = stack(
  limb('M-206,-206Q-170,-120 -40,-156', 56),
  limb('M206,-206Q170,-120 40,-156', 56),
  // What it will not let go of, as far as one sees it.
  cel(roundRect(-74, -158, 148, 92, 10), '#B5432F', {
    line: 5,
    inside: line('M-64,-76H64V-158M-64,-76V-158', '#FFD79A', 4, { dash: '8 6' }),
  }),
  [-34, 34].map((x) => cel(ellipse(x, -158, 36, 32), FUR)),
  at(sole(false), -112, -44),
  at(sole(true), 112, -44),
);
/** The ticket clerk's window, from inside. */
const hatch = stack(
  cutOut(fill('M0,0H1000V780H0z', '#4FA38F'), 'M180,560V250Q180,92 340,92H660Q820,92 820,250V560z'),
  rod('M180,560V250Q180,92 340,92H660Q820,92 820,250V560', '#F2D9A8', 18, { line: 6 }),
  cel('M-20,560H1020V800H-20z', '#B5713F', { inside: fill('M-30,560H1030V584H-30z', '#D9945A') }),
  cel(ellipse(500, 648, 130, 30), '#8A5236', { line: 5 }),
);

// --- home before dawn --------------------------------------------------------------------------------
const valley = stack(
  fill('M0,0H1000V1750H0z', gradient(['#27337E', '#4A59AE'])),
  [170, 240, 560, 690, 830, 780, 860].map((x, i) => fill(ellipse(x, 450 + ((i * 67) % 190), 5), '#FFFFFF')),
  fill(ellipse(420, 800, 330), '#5E6FC4', { opacity: 0.6 }),
  cel(ellipse(420, 800, 262), '#FFF0B8', {
    line: 5,
    inside: fill([ellipse(310, 700, 40, 30), ellipse(520, 640, 26, 20), ellipse(250, 860, 24, 18)].join(''), '#F2DC96'),
  }),
  cel('M-20,1300V1000Q120,900 300,1010Q460,930 620,1010Q800,900 1020,1000V1300z', '#3F5C92', { line: 4 }),
  at(sign_, 214, 900, { scale: 0.34 }),
  cel('M-20,1760V1110Q400,1070 1020,1110V1760z', '#3F7A78', { line: 4 }),
  [0, 1, 2, 3, 4, 5, 6, 7, 8, 9].map((i) => cel(roundRect(i * 104 - 10, 1222, 62, 22, 5), '#7A5138', { line: 4 })),
  rod('M-20,1216H1020', '#D5DCEE', 12, { line: 5 }),
);
/** The stop where he should have got off: somebody has waited up. */
const homeStop = stack(
  at(cottage({ width: 380, height: 290, time: 'night' }), 850, 1130),
  cel('M-20,1150H1020V1770H-20z', '#8E86B4', { inside: fill('M-30,1150H1030V1178H-30z', '#FFCB3D') }),
);
/** Eight candles, one for each year. */
const cake = stack(
  glow(150, '#FFD98A'),
  [-56, -40, -24, -8, 8, 24, 40, 56].map((x, i) =>
    stack(
      cel(roundRect(x - 5, -92, 10, 44, 3), i % 2 ? C.pink : C.blue, { line: 3 }),
      cel(ellipse(x, -104, 6, 11), '#FFB02E', { line: 3 }),
    ),
  ),
  cel(roundRect(-74, -52, 148, 66, 14), '#FFF1DC', {
    inside: fill('M-80,-60H80V-30Q62,-8 44,-30Q22,-6 0,-30Q-22,-6 -44,-30Q-62,-8 -80,-30z', '#FF9AB5'),
  }),
  cel(roundRect(-92, 10, 184, 14, 7), '#FFFFFF'),
  [-66, 66].map((x) => cel(ellipse(x, 20, 17, 15), '#FBCBA6')),
);

/** His fur at night: the zip is a railway. */
const furLand = stack(
  fill('M0,0H1000V340H0z', '#33408F'),
  cel(ellipse(280, 150, 46), '#FFF0B8', { line: 3 }),
  [210, 420, 560, 800, 860].map((x, i) => fill(ellipse(x, 90 + ((i * 53) % 120), 4), '#FFFFFF')),
  cel('M-20,800V330Q160,220 360,300Q560,200 760,290Q900,240 1020,310V800z', '#7A4C2E'),
  cel('M-20,800V430Q240,320 520,400Q800,330 1020,430V800z', FUR),
  Array.from({ length: 44 }, (_, i) => tuft(40 + ((i * 197) % 940), 440 + ((i * 131) % 330))),
  line('M500,296V800', '#F2C14E', 40, { dash: '13 10' }),
  line('M500,290V800', '#3D2436', 6),
  line('M606,420Q640,350 690,296', '#FFF6E3', 4),
  tuft(606, 424),
);
/** What opens above the tab, for whoever pulls it down. */
const gap = stack(
  cel('M0,-176C-180,-90 -180,90 0,176C180,90 180,-90 0,-176z', '#3D2436', { line: 0 }),
  line('M0,-176C-180,-90 -180,90 0,176M0,-176C180,-90 180,90 0,176', '#F2C14E', 22, { dash: '13 10' }),
);
/**
 * The handle plate starts at 14 and the slider's box ends at 24, so the box, painted second,
 * covers the joint. The plate hangs down from the origin to about 150, which is the part the
 * player pulls.
 */
const tab = stack(
  cel('M-34,14H34L50,134Q0,166 -48,134z', '#D9DEEC', { inside: fill(ellipse(0, 108, 17), '#3D2436') }),
  cel(roundRect(-27, -22, 54, 46, 8), '#B9C2D9'),
);

/**
 * A short piece of zip lying flat: the dark band is 20 wide, the dashed teeth 11, so the band
 * shows on either side. It is clue 1, and the banner has it twice, once on the bear and once
 * larger inside the lens.
 */
const zipper = stack(
  line('M-84,0H84', '#3D2436', 20),
  line('M-84,0H84', '#F2C14E', 11, { dash: '7 5' }),
  cel(roundRect(62, -10, 34, 20, 6), '#D9DEEC', { line: 3 }),
);

/**
 * Centred on its origin, from -38 to 34, so it can be turned in place. `leaves` uses it twice,
 * turned opposite ways, the second a little smaller.
 */
const leaf = cel('M0,34Q-34,4 0,-38Q34,4 0,34z', '#6FBF4A', {
  line: 5,
  inside: line('M0,-30V34M0,-6L-12,-14M0,-6L12,-14M0,12L-13,3M0,12L13,3', '#3F8A34', 4),
});

/**
 * The keys are the names by which the level asks for its pictures. Plain numbers are the clue ids
 * of index.ts: 1 to 4 for the first scene, 11 to 13 for the second, 21 to 23 for the third. Some
 * pictures belong in pairs and share coordinates or looks: `curled` with `hug`, `homeStop` with
 * `home`. `master` and `captive` are one man before and after the swap, so his uniform and hair
 * have to be changed in both entries. `candles` and `cake` both show eight candles, and that
 * number should stay equal.
 */
export default pictures('f21533', {
  bg1: ownScene(platform, at(sign_, 250, 214)),
  fallen: creature('倒着的熊', fallen),
  arm: arm_,
  bubble,
  honey: prop('honey-pot', 70),
  /** They speak for the forest. */
  leaves: stack(at(leaf, -22, 4, { turn: -34 }), at(leaf, 26, -6, { turn: 38, scale: 0.86 })),
  /** Out of the fur, and the telephone is not where one would think. */
  cable: stack(
    line('M70,-96Q-30,-110 -10,-50T0,20', '#3D2436', 15),
    line('M70,-96Q-30,-110 -10,-50T0,20', '#FFFFFF', 7),
    cel(roundRect(-19, 10, 38, 44, 9), '#FFFFFF', { line: 5 }),
    line('M-8,56V72M8,56V72', '#3D2436', 7),
  ),
  handcar: stack(
    line('M-96,44H96', '#D5DCEE', 9),
    [-46, 46].map((x) => cel(ellipse(x, 28, 17), '#5C6A8C', { line: 5 })),
    cel(roundRect(-78, -4, 156, 22, 5), '#D9694A', { line: 5 }),
    rod('M0,-4V-46', '#8F9ACB', 10, { line: 4 }),
    rod('M-62,-64L62,-30', '#FFCB3D', 9, { line: 4 }),
  ),
  table: stack(
    cel(roundRect(-74, -60, 148, 120, 8), '#2E3454'),
    at(words('末班 已走', 26, { colour: '#FF9A8A' }), 0, -28),
    at(words('头班 没来', 26, { colour: '#8CF0A8' }), 0, 14),
  ),
  bg2: scene(place('station.hall', { time: 'night', things: 'none', signs: ['末班 开走', '头班 没来', '中间 睡觉'] })),
  curled: creature('打滚的熊', curledBack),
  hug: curledFront,
  hatch,
  bg3: ownScene(furLand),
  gap,
  tab,
  song: stack(prop('musical-notes', 76, { x: -64, turn: -12 }), prop('musical-notes', 60, { x: 66, y: 44, turn: 14 })),
  walker: person({ ...LOOKS.duanAn, side: 'right', pose: 'point' }),
  keeper: person({ as: 'conductor', hair: 'receding', side: 'left', holds: [undefined, prop('flashlight', 80)] }),
  train: scene(
    place('trainCar.train', { time: 'night', view: 'hills' }),
    put(person({ ...sleeper, pose: 'sit', holds: [undefined, prop('ticket', 60)] }), 470, 660),
    put(person({ age: 'old', sex: 'f', outfit: 'granny', pose: 'sit', mood: 'happy', look: 1 }), 220, 660, {
      scale: 0.9,
    }),
    put(person({ outfit: 'suit', pose: 'sit', mood: 'sleep', hair: 'receding' }), 750, 660, { scale: 0.9 }),
  ),
  zoo: scene(
    place('zoo', { time: 'day', signs: ['懒得吼', '在填表', '在想事'] }),
    put(person({ animal: 'bear', outfit: 'onesie', colour: FUR, legs: FUR, mood: 'doubt', pose: 'hold' }), 500, 720),
    put(form, 500, 560),
    put(prop('pencil', 70, { turn: 30 }), 610, 560),
  ),
  wallet: ownScene(
    '#4C5FA8',
    put(cel(roundRect(-330, -220, 660, 440, 40), '#B5432F', { inside: line('M0,-220V220', '#7E2A1E', 10) }), 500, 400),
    [190, 810].map((x) =>
      put(stack(cel(ellipse(0, 0, 96, 84), FUR), line('M-40,50v26M0,58v26M40,50v26', '#3D2436', 7)), x, 600),
    ),
    put(at(family, 0, 0, { scale: 2.2 }), 340, 400, { turn: -5 }),
    put(at(photo(prop('fluent:child', 60)), 0, 0, { scale: 1.2 }), 600, 330, { turn: 6 }),
    put(at(photo(prop('birthday-cake', 60)), 0, 0, { scale: 1.2 }), 730, 470, { turn: -6 }),
    put(at(banknote('10'), 0, 0), 600, 540, { turn: 8 }),
  ),
  home: ownScreen(valley),
  homeStop,
  cake,
  daughter: guest('女儿', {
    sex: 'f',
    age: 'child',
    hair: 'twin',
    outfit: 'pyjamas',
    colour: C.pink,
    mood: 'laugh',
    look: -1,
    armsDo: [{ to: [-66, 96] }, { to: [-10, 90] }],
  }),
  /** He has a case, and it has a zip. */
  checks: live('duanAn', {
    side: 'right',
    mood: 'doubt',
    pose: 'propose',
    armsDo: [undefined, { to: [88, 132] }],
    holds: [undefined, prop('magnifying-glass-tilted-right', 130, { x: 34, y: -34 })],
    shadow: false,
  }),
  duanAn: live('duanAn', { mood: 'doubt', pose: 'think', look: 1 }),
  master: guest('站长', {
    as: 'conductor',
    hair: 'receding',
    hairColour: 'grey',
    mood: 'shock',
    pose: 'shrug',
    look: -1,
  }),
  /** He was to lend a hand, not himself. */
  captive: guest('被抱的站长', {
    as: 'conductor',
    hair: 'receding',
    hairColour: 'grey',
    mood: 'shock',
    armsDo: ['up', 'up'],
    shadow: false,
  }),
  true_end: guest('熊', {
    inside: 'bear',
    mood: 'happy',
    look: 1,
    armsDo: ['up', { to: [128, 176] }],
    holds: [at(prop('balloon', 150), 10, -70), undefined],
    shadow: false,
  }),
  1: zipper,
  2: stack(at(paw, -46, 12, { turn: 70, scale: 0.8 }), at(paw, 22, -8, { turn: 70, scale: 0.8 })),
  3: prop('ticket', 84, { turn: -14 }),
  4: stack(prop('lunch-box', 76, { y: 14 }), at(vapour(38, 2, 30), -1, -34)),
  11: family,
  12: envelope,
  13: at(sole(true), 0, 0, { scale: 0.6 }),
  21: stack(
    fill(ellipse(0, 0, 92, 78), '#FFE9A0', { opacity: 0.6 }),
    prop('mobile-phone', 110, { turn: -10 }),
    prop('musical-notes', 54, { x: 70, y: -52 }),
  ),
  22: stack(prop('balloon', 170)),
  23: candles,
  banner: card.plain(
    card.ground('floor', '#6F7FC8'),
    [fallen, 164, 176, { scale: 0.52 }],
    [bubble, 20, 130, { scale: 0.7 }],
    [zipper, 178, 92, { scale: 0.6, turn: -2 }],
    [
      stack(
        rod('M34,36L74,80', '#57537A', 16, { line: 6 }),
        cel(ellipse(0, 0, 54), FUR, { inside: at(zipper, 6, 0, { scale: 1.3 }) }),
        line(ellipse(0, 0, 52), '#D5DCEE', 10),
        line('M-34,-14Q-28,-32 -10,-38', '#FFFFFF', 6),
      ),
      196,
      84,
    ],
  ),
});
