/** The back door of an aquarium at midnight, seen by somebody sixty centimetres high with a packed suitcase. */
import {
  arm,
  at,
  C,
  cel,
  cloud,
  creature,
  crowd,
  type Drawing,
  ellipse,
  fill,
  gradient,
  guest,
  handcuffs,
  INK,
  line,
  ownScene,
  type PersonOptions,
  path,
  penguin,
  person,
  pictures,
  plaque,
  poster,
  prop,
  rod,
  roundRect,
  shade,
  shine,
  small,
  specks,
  stack,
  streetLamp,
  suitcase,
  throng,
  thud,
  words,
} from '../../../../kit/index.ts';

/**
 * Draws the callers at a door at night, the clues they carry and the endings a choice leads to.
 * Shared options for the sailor, the ice seller and the figure in the raincoat are spread into
 * each appearance, so a change there shows wherever they turn up. Marks such as the tattoo and the
 * bandage are drawn once, then used both on a body and as the clue's own picture. Number keys in
 * the exported map match the clue numbers in index.ts, and bg keys match its scene names.
 */
const [RED, GREEN] = ['#E0453A', '#5CC94C'];
/**
 * NIGHT starts the sky gradient behind the door and at the signpost, so both show the same night.
 * RED above is the travelling penguin's scarf, GREEN the friend's.
 */
const [WALL, LEAF, NIGHT] = ['#8CC4D8', '#F2A64A', '#26336B'];

const luggage = suitcase({ colour: C.blue, width: 92, height: 112 });
/**
 * The striped chest is not part of these options: each use adds crossed through bears, and a new
 * one has to do the same. Properties written after the spread override these.
 */
const sailor: PersonOptions = {
  outfit: 'tee',
  colour: '#FFFFFF',
  hair: 'short',
  wears: [['beret', '#FFFFFF'], 'goatee'],
  mood: 'smug',
};
/**
 * Stripes, bandage and bracelet come from LICKED, which is added where those clues should show.
 */
const ices: PersonOptions = {
  hair: 'curly',
  outfit: 'apron',
  colour: '#FF86AE',
  wears: [['cap', '#FF86AE']],
  mood: 'happy',
};
/**
 * Keeper spreads this first and then sets mood to shock, which replaces the doubt given here.
 */
const rain: PersonOptions = { as: 'rain', mood: 'doubt' };
/**
 * Five bands across, 18 apart; picture 29 repeats the pattern in the same blue for the clue.
 */
const crossed = line('M-60,-10H60M-60,8H60M-60,26H60M-60,44H60M-60,62H60', '#2F5FA8', 7);
/**
 * Four upright bands, worn on the belly through LICKED; picture 28 is the matching clue.
 */
const upright = line('M-26,-40V30M-9,-40V30M9,-40V30M26,-40V30', '#FF5C8A', 8);
/**
 * Drawn upright with the prongs at y -104 and the handle's end at 34; speared turns it by 90 to
 * lay it flat.
 */
const fork = rod('M0,34V-60M-18,-104V-78Q-18,-60 0,-60Q18,-60 18,-78V-104M0,-104V-60', '#DCE6F2', 7, { line: 4 });
/** The bib of a place where one eats as much as one can. */
const napkin = stack(
  cel('M-44,-34Q0,-18 44,-34L34,44Q0,58 -34,44z', '#FFFFFF', { line: 4 }),
  prop('lobster', 52, { y: 10 }),
);
/**
 * Both cards turn about a point 12 below their lower edge, so -14 and 0 spread them like a fan.
 * The upright one comes last and carries the words for one big and two small.
 */
const tickets = stack(
  [-14, 0].map((turn) => at(cel(roundRect(-78, -76, 156, 64, 8), '#FFE08A', { line: 5 }), 0, 0, { turn })),
  at(words('一大两小', 32), 0, -44),
);
/**
 * One stroke loops into a body and ends in the tail, making a fish 31 wide that fits on an arm.
 */
const tattoo = stack(
  line('M-14,0Q-2,-12 10,0Q-2,12 -14,0M10,0L17,-7V7z', '#2F5FA8', 5),
  fill(ellipse(-7, -2, 2.5), '#2F5FA8'),
);
/**
 * The stick comes first so that the red blobs cover its end, as if it had been dipped.
 */
const ketchup = stack(
  at(cel(roundRect(-6, -4, 12, 40, 4), '#FFD05A', { line: 3 }), 0, 0, { turn: -58 }),
  fill(ellipse(0, 0, 11, 8) + ellipse(9, 9, 5), '#E0303F'),
);
/**
 * The crossed strips are drawn twice along the same path, first pale and 9 wide, then dark and 1.5
 * wide, which leaves a thin seam down the middle of each.
 */
const bandage = stack(
  cel('M-18,-10Q0,-16 18,-10V14Q0,30 -18,14z', '#FF8FA8', { line: 4 }),
  line('M-20,-2L20,6M-20,8L20,-6', '#FFF6E3', 9),
  line('M-20,-2L20,6M-20,8L20,-6', '#3D2436', 1.5, { opacity: 0.5 }),
);
/** He has tried his wares, and wears a present. */
const LICKED: PersonOptions['bears'] = {
  belly: upright,
  face: at(bandage, 0, 26),
  rightArm: rod('M-20,14H20', '#5CC98C', 8, { line: 3.5 }),
};
const flipper = stack(
  cel('M-34,-16Q10,-30 40,-6Q46,6 34,12Q0,18 -34,16z', '#3D4A6E'),
  fill('M-20,6Q8,10 30,4L26,10Q0,16 -20,14z', '#FFFFFF', { opacity: 0.4 }),
);

/**
 * The depth is chosen to end above the ground: 420 where the floor starts at 560, and 560 where it
 * starts at 610.
 */
const stars = (count: number, deep: number) => specks(count, 1000, deep, { colour: '#FFF6D8', opacity: 0.8 });
/** Cold air that creeps over a step. */
const cold = stack(
  [-230, -120, 0, 130, 240].map((x, i) => fill(ellipse(x, (i % 2) * 12, 110, 30), '#E4F6FF', { opacity: 0.55 })),
);
/** Inside, the wall around a door that is far too large. */
const inside = (...behind: Drawing[]) =>
  ownScene(
    fill(path`M0,0H1000V780H0z`, gradient([NIGHT, '#4A5BA6'])),
    stars(24, 420),
    cel('M-20,560H1020V800H-20z', '#6B74A8', { line: 5 }),
    ...behind,
    cel('M-20,-20H1020V800H-20zM820,800V60Q820,40 800,40H350Q330,40 330,60V800z', WALL, {
      inside: line(
        'M0,150H330M0,300H330M0,450H330M0,600H330M110,150V300M220,0V150M220,300V450M110,450V600M820,150H1000M820,300H1000M820,450H1000',
        shade(WALL, 0.12),
        5,
      ),
    }),
    line('M330,720V60Q330,40 350,40H800Q820,40 820,60V720', '#E9F1F8', 16),
    cel('M-20,690H1020V800H-20z', '#8FA3C9', { line: 5 }),
    at(cold, 575, 700),
  );
/**
 * The panels and knob are placed as shares of the width while heights stay fixed, so a narrow leaf
 * looks like the same door seen at an angle. At 490 the panels run from 68.6 to 421.4, at 120 from
 * 16.8 to 103.2. The full leaf of 490 by 650 fits the opening cut in inside, from x 330 to 820 and
 * y 40 to 690.
 */
const leaf = (width: number) =>
  stack(
    cel(path`M0,0H${width}V650H0z`, LEAF, {
      inside: stack(
        line(
          path`M${width * 0.14},60H${width * 0.86}V300H${width * 0.14}zM${width * 0.14},360H${width * 0.86}V600H${width * 0.14}z`,
          shade(LEAF, 0.16),
          9,
        ),
      ),
    }),
    cel(ellipse(width * 0.9, 330, 17), '#FFE08A'),
  );
/** A cool box on end, open like a violin case: there is room for lollies, and for one more. */
const mould =
  'M0,-136C46,-136 54,-96 48,-66C66,-46 74,-20 96,16Q98,30 82,28Q70,24 60,14Q62,66 36,86Q66,92 58,106H8L0,96L-8,106H-58Q-66,92 -36,86Q-62,66 -60,14Q-70,24 -82,28Q-98,30 -96,16C-74,-20 -66,-46 -48,-66C-54,-96 -46,-136 0,-136z';
/**
 * The stick begins behind the ice, which reaches down to y 8, so the two join without a gap.
 */
const lolly = stack(
  cel(roundRect(-5, 0, 10, 44, 5), '#F3DDB0', { line: 3 }),
  cel(roundRect(-15, -44, 30, 52, 14), '#FF86AE', { line: 4 }),
);
/**
 * Whoever is passed in lies over the hollow, and without an argument the hollow stays empty. The
 * exported lid repeats the outer 260 by 350 and the wheels at x -80 and 80, so it covers the open
 * box exactly; resize both together.
 */
const iceCase = (who?: Drawing) =>
  stack(
    cel(roundRect(-130, -190, 260, 350, 22), '#FFFFFF'),
    cel(roundRect(-108, -168, 216, 306, 14), '#BFEBFA', { line: 4 }),
    fill(mould, '#5FAFD4'),
    line(mould, '#3D86B4', 5),
    [-86, 86].map((x) => [-120, 96].map((y) => at(lolly, x, y, { scale: 0.8 }))),
    who,
    [-80, 80].map((x) => cel(ellipse(x, 168, 20), INK)),
  );

/** Outside, under the lamp: whoever stands here has a shadow. */
const brick = '#A8707E';
/**
 * Eleven rows of bricks, 56 high and 124 long, with odd rows shifted by 62 so that the joints
 * alternate. The shadow on the wall ends at y 600, where the ground begins, and is drawn before
 * the ground and the lit doorway.
 */
const outside = ownScene(
  fill(path`M0,0H1000V780H0z`, brick),
  Array.from({ length: 11 }, (_, i) =>
    line(
      path`M0,${i * 56}H1000` +
        Array.from({ length: 9 }, (_, j) => path`M${j * 124 + (i % 2) * 62},${i * 56}v56`).join(''),
      shade(brick, 0.13),
      5,
    ),
  ),
  fill(ellipse(640, 300, 330, 300), '#FFE3A0', { opacity: 0.34 }),
  // Two heads, and one of them has a beak.
  fill(
    'M540,600V330Q540,250 590,236Q556,106 640,100Q716,106 694,226Q690,170 742,166Q786,168 792,206L838,226L790,238Q786,268 764,286Q800,340 796,600z',
    '#4A2E4E',
    { opacity: 0.5 },
  ),
  cel('M-20,600H1020V800H-20z', '#6B74A8', { line: 5 }),
  cel('M130,610V120H380V610z', '#E9F1F8'),
  fill('M150,610V140H360V610z', gradient(['#BFEBFA', '#7FB9DC'])),
  at(cold, 260, 618, { scale: 0.6 }),
);
/** What became of the three fish. */
const speared = stack(at(fork, 0, 0, { turn: 90 }), prop('fish', 74, { x: 30 }));
/**
 * A pale layer at 0.4 opacity goes over the fish so that it seems to be inside the block; the
 * bright glint comes after it.
 */
const frozen = stack(
  cel(roundRect(-50, -36, 100, 72, 10), '#BFEBFA', { line: 5 }),
  prop('fish', 66),
  fill(roundRect(-46, -32, 92, 64, 8), '#E4F6FF', { opacity: 0.4 }),
  line('M-36,-22L-20,-24', '#FFFFFF', 7),
);
/**
 * The head is drawn last and covers the front end of the spine, which runs on to x 30.
 */
const eaten = stack(
  rod('M-46,0H30M-24,-18V18M-6,-20V20M12,-16V16M-46,0L-62,-18M-46,0L-62,18', '#FFFFFF', 6, { line: 4 }),
  cel('M26,-20Q60,-16 66,2Q56,20 26,20z', '#FFFFFF', { line: 4, inside: fill(ellipse(44, -3, 5), INK) }),
);
/** Three arms that know the way, and one that really does. */
const crossroads = ownScene(
  fill(path`M0,0H1000V780H0z`, gradient([NIGHT, '#6A7AC0'])),
  stars(26, 560),
  cel('M-20,610H1020V800H-20z', '#8FA3C9', { line: 5 }),
  cel('M690,660V90H718V660z', '#8A5A3C'),
  at(
    stack(
      cel(roundRect(-120, -130, 240, 250, 12), '#DDF3FC'),
      prop('polar-bear', 150, { y: -24 }),
      at(words('北极欢迎您', 36, { colour: '#2F5FA8' }), 0, 84),
    ),
    704,
    200,
  ),
  at(arm('point', { sleeve: '#FFFFFF' }), 590, 150, { scale: 1.5 }),
  at(arm('point', { sleeve: '#FF86AE' }), 560, 310, { scale: 1.5 }),
  at(arm('point', { sleeve: '#FFCB3D' }), 590, 470, { scale: 1.5 }),
  at(speared, 446, 230),
  at(frozen, 484, 392),
  at(eaten, 360, 596, { turn: -12 }),
);
/**
 * The remainder lets any count run through the six dishes again, so index 6 is a shrimp once more.
 * For the indexes tier passes it stays within 0 to 5, and the fallback only satisfies the type.
 */
const feast = (i: number, x: number, y: number, size = 96) =>
  prop(['fluent:shrimp', 'lobster', 'fluent:fish', 'crab', 'lemon', 'fluent:oyster'][i % 6] ?? 'crab', size, { x, y });
/**
 * Dishes are centred on the stem: with w 270 and count 6 they stand 76.5 apart, from x -191 to
 * 191. Adding count to the index makes tiers start differently: the top one with 3 begins at the
 * crab. The plate comes last and covers the lower edge of the food. The stem rises 110, enough to
 * reach the next plate, 100 or 90 higher.
 */
const tier = (w: number, y: number, count: number) =>
  stack(
    cel(path`M-14,${y}H14V${y - 110}H-14z`, '#DDF0FA', { line: 4 }),
    Array.from({ length: count }, (_, i) => feast(i + count, (i - (count - 1) / 2) * (w / count) * 1.7, y - 34)),
    cel(ellipse(0, y, w, w * 0.13), '#DDF0FA'),
  );
/**
 * The hull is drawn after the cabin and hides its foot, and the railing is one path drawn twice,
 * dark at 14 and white at 7, to give it an outline. The gangway comes last because it lies over
 * both the jetty and the open hatch it leads to.
 */
const jetty = ownScene(
  fill(path`M0,0H1000V780H0z`, gradient(['#FF9E8C', '#FFD39A', '#FFF0C8'], { end: 0.6 })),
  at(cloud(), 250, 110),
  fill(path`M0,330H1000V780H0z`, '#4FA4D0'),
  line('M190,372h80M230,430h60M180,500h90M250,560h60', '#CDEFFC', 8),
  // The ship knows the way.
  cel('M690,120V20H790V120z', '#FFCB3D', { inside: fill('M680,44H800V74H680z', '#E0453A') }),
  cel(roundRect(470, 96, 600, 160, 10), '#FFFFFF'),
  at(words('南极', 66, { colour: '#E0453A' }), 572, 172),
  line('M656,172H738M712,144L740,172L712,200', '#E0453A', 14),
  line('M372,236V196M440,236V196M362,196H470', INK, 14),
  line('M372,236V196M440,236V196M362,196H470', '#FFFFFF', 7),
  cel('M440,640L336,232H1040V640z', '#E0453A', { inside: fill('M300,566H1040V650H300z', '#FFFFFF') }),
  cel('M650,560V300Q650,284 666,284H780Q796,284 796,300V560z', '#43365C'),
  cel('M-20,640H1020V800H-20z', '#C98D55', {
    inside: line('M0,690H1000M0,740H1000M140,640V690M420,640V690M720,640V690M280,690V740M600,690V740', '#A06A38', 6),
  }),
  cel('M150,716L800,470V520L230,746z', '#E8B878', {
    inside: line('M250,660l40,70M340,626l40,70M430,592l40,70M520,558l40,70M610,524l40,70M700,490l40,70', '#B07A44', 7),
  }),
);

/**
 * The first two backgrounds show who is still waiting: behind the sailor stand the ice seller and
 * the raincoat, and in bgvisitor2 the raincoat alone, moved closer. The two leaves are the door
 * wide and narrow. Once a fish has been handed over, index.ts swaps pickUp for served and napkin,
 * or takes the lid away and shows the ice case beneath. The cuffs are drawn with both rings and
 * the chain in one picture, so the distance between the two wrists is fixed by it.
 */
export default pictures('f21805', {
  fish: prop('fish', 84),
  bgvisitor1: inside(
    at(streetLamp({ on: true }), 400, 580, { scale: 1.1 }),
    at(person({ ...rain, look: -1, leans: -6 }), 712, 590, { scale: 1.06 }),
    at(person({ ...ices, look: -1, armsDo: ['stand', 'hips'], bears: LICKED }), 752, 740, { scale: 1.1 }),
  ),
  bgvisitor2: inside(
    at(streetLamp({ on: true }), 400, 580, { scale: 1.1 }),
    at(person({ ...rain, look: -1, leans: -6 }), 752, 640, { scale: 1.06 }),
  ),
  bgvisitor3: outside,
  bgchoice: crossroads,
  bgbuffet: ownScene(
    fill(path`M0,0H1000V780H0z`, gradient(['#8A2F4E', '#D8575E'])),
    at(shine(420), 500, 260),
    at(throng(crowd(6, 6), { width: 760, rows: 1, scale: 1.05 }), 500, 720),
    cel('M-20,590H1020V800H-20z', '#FFFFFF', {
      inside: line('M100,600V800M300,600V800M500,600V800M700,600V800M900,600V800', '#D5DDEC', 8),
    }),
    at(stack(tier(270, 0, 6), tier(190, -100, 5), tier(110, -190, 3)), 470, 650),
    at(penguin({ mood: 'shock', scarf: RED, flippers: [120, 120] }), 470, 464, { scale: 0.9 }),
    at(
      person({
        ...sailor,
        look: -1,
        armsDo: [{ to: [-96, 250] }, 'hips'],
        bears: { chest: stack(crossed, at(napkin, 0, -20)) },
      }),
      760,
      860,
      { scale: 1.3 },
    ),
  ),
  bgicebox: ownScene(
    fill(path`M0,0H1000V780H0z`, gradient(['#8FDDF2', '#FFF0C8'])),
    cel('M-20,600H1020V800H-20z', '#F2CE8E', { line: 5 }),
    at(iceCase(at(penguin({ mood: 'shock', scarf: RED, flippers: [40, 40] }), 0, 96, { scale: 0.76 })), 440, 420, {
      scale: 1.6,
    }),
    at(person({ ...ices, look: -1, armsDo: [{ to: [-90, 300] }, 'hips'] }), 760, 740, { scale: 1.3 }),
  ),
  bgship: jetty,
  leaf: leaf(490),
  ajar: leaf(120),
  penguin: creature('企鹅', penguin({ back: true, scarf: RED, beside: luggage })),
  peeper: creature('企鹅', penguin({ mood: 'doubt', look: 1, scarf: RED, beside: luggage })),
  role1: guest('海员', {
    ...sailor,
    look: -1,
    armsDo: [{ to: [-104, 200] }, 'hips'],
    bears: {
      chest: crossed,
      face: at(ketchup, 20, 30),
      rightArm: tattoo,
      leftArm: line('M-24,4H24', '#FFF0E0', 12),
    },
  }),
  role2: guest('卖冰棍的', {
    ...ices,
    look: -1,
    armsDo: [{ to: [-96, 210] }, 'hips'],
    bears: LICKED,
  }),
  role3: guest('穿雨衣的', {
    ...rain,
    look: -1,
    armsDo: [{ to: [-70, 150] }, { to: [112, 190] }],
    holds: [undefined, at(handcuffs(76), 0, 24, { turn: 70 })],
  }),
  keeper: guest('穿雨衣的', {
    ...rain,
    mood: 'shock',
    look: 1,
    shadow: false,
    armsDo: [{ to: [-72, 322] }, { to: [112, 214] }],
    legsDo: [undefined, { to: [70, 70] }],
    holds: [at(tickets, -22, 0, { scale: 0.8, turn: -12 }), undefined],
  }),
  friend: creature('小手', penguin({ mood: 'love', scarf: GREEN, flippers: [112, 98] })),
  me: creature('企鹅', penguin({ mood: 'love', scarf: RED, flippers: [60, 24] })),
  /** One ring on her wrist, one on its flipper, and no slack between them. */
  cuffs: stack(
    rod('M-38,14L38,-6', '#8A90AC', 8, { line: 3.5 }),
    line('M-38,14L38,-6', '#E8EDF7', 5, { dash: '8 9' }),
    at(rod(ellipse(0, 0, 9, 21), '#C9D3E2', 8, { line: 3.5 }), -38, 28, { turn: -25 }),
    at(rod(ellipse(0, 0, 10, 26), '#C9D3E2', 8, { line: 3.5 }), 38, -24, { turn: -17 }),
  ),
  lost: small(
    stack(
      at(person({ ...sailor, look: -1, armsDo: [{ to: [-150, 250] }, 'hips'], bears: { chest: crossed } }), -70, 0),
      at(person({ ...ices, look: 1, armsDo: ['hips', { to: [150, 250] }], bears: LICKED }), 90, 0),
      cel('M-230,-130H230L180,40H-170z', '#8A5A3C', { inside: line('M-230,-80H230', '#6B4028', 8) }),
      fill('M-300,0Q-260,-22 -220,0T-140,0T-60,0T20,0T100,0T180,0T260,0T300,0V60H-300z', '#4FA4D0'),
      line('M-300,0Q-260,-22 -220,0T-140,0T-60,0T20,0T100,0T180,0T260,0T300,0', '#CDEFFC', 8),
    ),
    0.5,
  ),
  /** What he came with, and what he came for. */
  pickUp: stack(
    rod('M0,-14V-60', '#B5713F', 8, { line: 4 }),
    at(plaque('接企鹅', 30, { colour: '#FFFFFF', ink: '#2F5FA8' }), 0, -84),
  ),
  served: stack(prop('fish', 96, { y: -104, turn: 14 }), at(fork, 0, -50)),
  napkin,
  iceCase: iceCase(),
  lid: stack(
    cel(roundRect(-130, -190, 260, 350, 22), '#FFFFFF', {
      inside: line(roundRect(-110, -170, 220, 310, 14), '#BFEBFA', 8),
    }),
    at(words('南极专线', 44, { colour: '#2F5FA8' }), 0, -120),
    at(penguin({ mood: 'love', scarf: RED, flippers: [110, 110] }), 0, 110, { scale: 0.62 }),
    [-80, 80].map((x) => cel(ellipse(x, 168, 20), INK)),
  ),
  compass: prop('compass', 90),
  bucket: stack(
    cel(ellipse(0, -76, 12), '#E0453A'),
    cel('M-40,-30H40L32,44H-32z', '#9FC4DC'),
    line('M-40,-30Q0,-90 40,-30', INK, 6),
    at(prop('fluent:ice', 50), 0, -34),
  ),
  knock: thud(60),
  flipper,
  small: stack(at(flipper, 30, 0, { scale: 1.3 }), line(ellipse(-6, 0, 12, 26), '#C9D3E6', 9)),
  27: at(person({ as: 'rain' }), 0, 60, { scale: 0.26 }),
  28: stack(
    cel(roundRect(-40, -34, 80, 68, 8), '#FFFFFF', { line: 4 }),
    [-22, 0, 22].map((d) => line(path`M${d},-31V31`, '#FF5C8A', 9)),
  ),
  29: stack(
    cel(roundRect(-40, -34, 80, 68, 8), '#FFFFFF', { line: 4 }),
    [-22, 0, 22].map((d) => line(path`M-37,${d}H37`, '#2F5FA8', 9)),
  ),
  30: prop('raised-hand', 76),
  31: bandage,
  32: tattoo,
  33: handcuffs(80),
  34: rod(ellipse(0, 0, 34, 26), '#5CC98C', 14, { line: 4 }),
  35: stack(cel(roundRect(-20, -40, 40, 80, 16), '#FBCBA6'), line('M-18,4Q0,14 18,4', '#FFFFFF', 12)),
  36: flipper,
  38: prop('tomato', 70),
  banner: poster(
    '#4F7FC0',
    'rays',
    [
      at(
        person({
          ...sailor,
          look: -1,
          leans: -8,
          armsDo: [{ to: [-100, 210] }, 'hips'],
          holds: [fork],
          bears: { chest: stack(crossed, at(napkin, 0, -20)), face: at(ketchup, 20, 30) },
        }),
        0,
        0,
        { scale: 0.6 },
      ),
      214,
      262,
    ],
    [at(penguin({ mood: 'doubt', look: 1, scarf: RED, beside: luggage }), 0, 0, { scale: 0.44 }), 72, 196],
  ),
});
