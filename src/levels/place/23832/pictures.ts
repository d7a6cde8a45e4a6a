/** A gorge with a loud river, and a bowl of noodles on its other bank. */
import {
  at,
  atWindow,
  bust,
  C,
  cel,
  centred,
  type Drawing,
  digger,
  dressUp,
  ellipse,
  fill,
  gradient,
  guest,
  head,
  headwear,
  INK,
  LOOKS,
  line,
  live,
  onFeet,
  ownScene,
  ownScreen,
  type PersonOptions,
  pail,
  path,
  person,
  phone,
  pictures,
  poster,
  prop,
  rigOf,
  rods,
  roundRect,
  rowingBoat,
  sheets,
  stack,
  steaming,
  tooling,
  torch,
} from '../../../../kit/index.ts';

/**
 * Every slab is 432 wide around x = 0, and `y` is its top edge: planks given -16 and 38 reach from
 * -16 to 22. The scene puts the built parts on one common point, so these local coordinates have
 * to agree between all of them.
 */
const deck = (y: number, h: number, colour: string, inside?: Drawing) =>
  cel(roundRect(-216, y, 432, h, 4), colour, { inside });
/**
 * The same curve is stroked twice, 13 wide in dark and 6 wide in colour, which leaves an outline
 * of 3.5 on either side. Both paths must be changed together.
 */
const rope_ = stack(line('M-210,-10Q0,60 210,-10', '#3D2436', 13), line('M-210,-10Q0,60 210,-10', '#D9AE7E', 6));
/**
 * One stump is described and `d` mirrors it, -1 for the left bank and 1 for the right. They start
 * at 206 and -10, close to the rope's own ends, since the scene lets them take the rope's place.
 */
const stumps = stack(
  [-1, 1].map((d) =>
    stack(
      line(path`M${d * 206},-10q${d * -10},34 ${d * -2},60`, '#3D2436', 13),
      line(path`M${d * 206},-10q${d * -10},34 ${d * -2},60`, '#D9AE7E', 6),
    ),
  ),
);
/**
 * The pits lie at -90 and 90 like the piers. With a radius of 54 they stay visible round a pier
 * foot that is only 36 to each side.
 */
const pits = stack([-90, 90].map((x) => cel(ellipse(x, 128, 54, 15), '#6B4A38')));
/**
 * Each pier widens from 52 at the top to 72 at the foot, which ends at 132, inside the pit that
 * runs from 113 to 143. The cable towers use the same -90 and 90 and so stand on these.
 */
const piers = stack(
  [-90, 90].map((x) =>
    cel(path`M${x - 26},20H${x + 26}L${x + 36},132H${x - 36}z`, '#B9B4C8', {
      inside: line(path`M${x - 34},54H${x + 34}M${x - 36},90H${x + 36}`, '#97919F', 4),
    }),
  ),
);
/**
 * Two beams at -4 and 12 with a zigzag between them in steps of 40. Its lower corners are where
 * the weld spots go, so the two drawings depend on each other.
 */
const steel = stack(
  [-4, 12].map((y) => stack(line(path`M-212,${y}H212`, '#3D2436', 12), line(path`M-212,${y}H212`, '#C8805A', 6))),
  line('M-190,-4L-150,12L-110,-4L-70,12L-30,-4L10,12L50,-4L90,12L130,-4L170,12L204,-4', '#C8805A', 5),
);
/**
 * The x values are the lower corners of the steel's zigzag: -150, -70, 10, 90 and 170. At y 4 with
 * radius 8 each spot reaches down to the beam at 12.
 */
const welds = stack([-150, -70, 10, 90, 170].map((x) => cel(ellipse(x, 4, 8), C.yellow, { line: 3 })));
/**
 * Thirteen seams 33 apart run from -196 to -196 + 12 * 33 = 200, which keeps them within the 216
 * on either side. They start above the slab and end below it, so that no seam stops short of an
 * edge.
 */
const planks = deck(
  -16,
  38,
  '#D9A066',
  line(Array.from({ length: 13 }, (_, i) => path`M${-196 + i * 33},-20v50`).join(''), '#A8682E', 4),
);
/**
 * Nine posts 52 apart begin at -214, and the last begins at 202 and ends at 214, so the row is
 * symmetrical. The posts come after the bars to cover them, and their feet at -18 stand a little
 * below the asphalt's upper edge of -26.
 */
const rails = stack(
  line('M-212,-74H212M-212,-50H212', '#3D2436', 11),
  line('M-212,-74H212M-212,-50H212', '#F7F5FF', 5),
  Array.from({ length: 9 }, (_, i) => cel(roundRect(-214 + i * 52, -84, 12, 66, 3), '#F7F5FF', { line: 3.5 })),
);
/**
 * Each tower sends four stays from -222 down to -10. The inner ones with an offset of 90 meet at x
 * = 0, as -90 + 90 and 90 - 90 show. The red paint repeats the towers' x, width and top, so a
 * change here has to be made there as well.
 */
const cables = stack(
  [-90, 90].map((x) =>
    stack(
      cel(roundRect(x - 11, -230, 22, 232, 4), '#C9C3D6'),
      [-90, -50, 50, 90].map((d) =>
        stack(line(path`M${x},-222L${x + d},-10`, '#3D2436', 8), line(path`M${x},-222L${x + d},-10`, '#F7F5FF', 3)),
      ),
    ),
  ),
);
/** Wound up, with a loose end; a bundle of bars would be steel. */
const wound = ellipse(0, 24, 38, 15) + ellipse(0, 8, 38, 15) + ellipse(0, -8, 38, 15);
/**
 * It opens with its own M, so it can be appended to the ellipses as a separate stroke of one path.
 */
const LOOSE = 'M30,-16Q44,-44 12,-46Q-12,-46 -20,-34';
/**
 * One path in three passes: outline, light wire, then dashes of 3 with gaps of 9 that look like
 * twisted strands. The yellow tag is last because it covers the tip of the loose end at -20,-34.
 */
const coil = stack(
  line(wound + LOOSE, INK, 17),
  line(wound + LOOSE, '#DDE3F0', 9),
  line(wound + LOOSE, '#8F94B4', 9, { dash: '3 9' }),
  cel(roundRect(-34, -40, 20, 14, 4), C.yellow, { line: 4 }),
);
/**
 * The red band covers 6 to 24, the lower edge of the concrete, and leaves the asphalt free, which
 * ends at -2. On the towers it takes the upper 150 of 232.
 */
const paint = stack(
  deck(6, 18, '#E8303F'),
  [-90, 90].map((x) => cel(roundRect(x - 11, -230, 22, 150, 4), '#E8303F')),
);
/**
 * The bow sits at -24 because the curve sags to (-40 - 2 * 6 - 40) / 4 = -23 in the middle.
 * Whoever changes the sag has to move the bow, too.
 */
const ribbon = stack(
  line('M-206,-40Q0,-6 206,-40', '#3D2436', 17),
  line('M-206,-40Q0,-6 206,-40', '#FF5D7E', 10),
  cel('M0,-24l-40,-22v44zM0,-24l40,-22v44z', '#FF5D7E'),
);
/**
 * Pieces of deck at 0.4 of their size, spread to 1.3 times the listed x: -170 becomes -221. Odd
 * and even ones differ in colour, tilt and depth, so they do not look like a row. Foam and drops
 * come last and lie over them.
 */
const broken = stack(
  [-170, -60, 70, 170].map((x, i) =>
    at(deck(-14, 28, i % 2 ? '#8F89A3' : '#E8605A'), x * 0.3 + x, 70 + (i % 2) * 30, {
      scale: 0.4,
      turn: i % 2 ? 34 : -28,
    }),
  ),
  line(ellipse(0, 84, 96, 18) + ellipse(0, 84, 52, 9), '#FFFFFF', 6),
  prop('sweat-droplets', 120, { y: -20 }),
);

/** A house that leans over the edge to see more, everybody at its windows. */
const onlookers = (colour: string, roof: string, looks: readonly PersonOptions[], height: number) =>
  stack(
    cel(path`M-120,20V${-height}H120V20z`, colour, {
      inside: line(path`M-120,${-height + 14}H120M-120,-40H120`, '#FFFFFF', 6, { opacity: 0.5 }),
    }),
    cel(path`M-150,${-height + 6}L-112,${-height - 62}H112L150,${-height + 6}z`, roof),
    looks.map((look, i) =>
      at(atWindow(look, { width: 150, height: 128, curtain: i % 2 ? C.yellow : C.pink }), 0, -height + 166 + i * 172),
    ),
  );
/**
 * One outline serves both banks, and only `side` differs. The grass starts at 550, above the edge
 * of the rock at 560, so that it hangs over it.
 */
const cliff = (side: 1 | -1) => {
  // Distances count outwards from the middle at 500: 206 gives 294 on the left and 706 on the
  // right. That gap of 412 is narrower than the 432 of a slab, which therefore rests 10 on each
  // bank.
  const x = (away: number) => 500 + side * away;
  return cel(
    path`M${x(520)},560H${x(206)}L${x(222)},610L${x(186)},660L${x(190)},720L${x(150)},800H${x(520)}z`,
    '#B98A5E',
    {
      inside: stack(
        line(path`M${x(520)},640L${x(200)},628M${x(520)},706L${x(180)},690`, '#9A6E48', 8),
        fill(
          path`M${x(540)},550H${x(190)}V584L${x(230)},574L${x(262)},590L${x(320)},576L${x(400)},592L${x(540)},578z`,
          '#8FCF78',
        ),
      ),
    },
  );
};
/**
 * Painted from back to front: sky, mountains, the two rock walls, the waterfall in the slit
 * between them, and the river over all their feet. The near cliffs are not in here, as the
 * background has to slip the leaning house in before them.
 */
const gorge = stack(
  fill('M0,0H1000V780H0z', gradient(['#8FDCF7', '#F4FBE8'])),
  cel('M250,600L360,300L430,420L520,240L640,450L690,380L780,600z', '#A9C6D6'),
  fill('M490,300L520,240L566,320L540,306L520,326z', '#FFFFFF'),
  cel('M280,800V470Q400,500 480,470V800z', '#8A6A58'),
  cel('M720,800V470Q620,500 540,480V800z', '#8A6A58'),
  cel('M474,470Q510,460 546,470L566,800H454z', '#CFEFFF', { inside: line('M496,480V790M524,480V790', '#FFFFFF', 7) }),
  fill('M250,690H750V800H250z', '#3FA9DC'),
  line('M320,716q20,-12 40,0t40,0t40,0t40,0t40,0t40,0t40,0t40,0t40,0', '#FFFFFF', 6),
);
/**
 * The origin is at the rim, which lets noodles hung at y 0 start right there. The steam is laid
 * round an empty drawing and painted first, and the front wall comes last; its upper edge dips to
 * 13 in the middle and leaves the soup visible.
 */
const bowl = stack(
  steaming(stack()),
  cel(ellipse(0, -2, 62, 17), '#FFF6E3'),
  fill(ellipse(0, -2, 50, 11), '#E89A4A'),
  line('M-40,-4q10,-12 20,0t20,0t20,0t20,0', '#FFE08A', 8),
  cel('M-62,0Q-52,56 -22,60H22Q52,56 62,0Q0,26 -62,0z', '#E8455E', {
    inside: line('M-50,30Q0,48 50,30', '#FFFFFF', 5),
  }),
);
/** So much noodle hangs over the rim after one more step. */
const strand = stack(
  [-12, 0, 12].map((x) =>
    stack(line(path`M${x},0q7,8 0,16t0,16`, '#B9813A', 13), line(path`M${x},0q7,8 0,16t0,16`, '#FFE08A', 8)),
  ),
);
/** By now it hangs down to the boat. */
const dripping = stack(
  [14, 40, 66, 92, 118, 144, 170].map((y) => at(strand, -34, y)),
  at(bowl, -6, -30),
);
/**
 * Shared by the girl on the bank, the eater in the last picture and both forms of the helmet, so
 * that hat and head are always made for the same child.
 */
const KID: PersonOptions = { sex: 'f', age: 'child', hair: 'tail', outfit: 'dungarees' };

/**
 * Ends at 1110, the upper edge of the road in the last picture; the road is painted afterwards and
 * hides the lower tips.
 */
const noodleHanger = (x: number, y: number) =>
  stack(line(path`M${x},${y}V1110`, INK, 18), line(path`M${x},${y}V1110`, '#F2C14E', 10));
/** Where the ends of it are in the last picture: in her mouth and in his bowl. */
const MOUTH = [280, 898] as const;
/**
 * The first cable ends here and the second begins here, so they read as one noodle. The scene lays
 * both at 0,0 of the screen, which makes these screen coordinates: if the eater or the caller
 * moves, the point has to be moved by hand.
 */
const BOWL = [432, 812] as const;
/** The last picture: the noodles hold the bridge, or the bridge the noodles. */
/** Three strands side by side, none quite as the next. */
const noodle = (d: string) =>
  stack(
    [-17, 17, 0].map((x, i) =>
      at(stack(line(d, INK, 21), line(d, i === 2 ? '#FFD873' : '#F2C14E', 13)), x, [7, -9, 16][i] ?? 0),
    ),
  );
/**
 * The five hanger tops belong to the five x values by index, highest at the outside and lowest in
 * the middle, as a hanging cable wants it. An x without a height would fall back to 0 and start at
 * the top edge. The towers at 330 and 690 are where the two cables have their peaks.
 */
const across = stack(
  fill('M0,0H1000V1750H0z', gradient(['#8FDCF7', '#F4FBE8'])),
  cel('M150,1000L330,640L430,780L560,560L700,820L790,700L960,1000z', '#A9C6D6'),
  fill('M0,1120H1000V1750H0z', '#8A6A58'),
  fill('M0,1250H1000V1750H0z', '#3FA9DC'),
  line('M120,1290q25,-14 50,0t50,0t50,0t50,0t50,0t50,0t50,0t50,0t50,0t50,0t50,0t50,0t50,0t50,0', '#FFFFFF', 7),
  [330, 690].map((x) =>
    stack(
      cel(path`M${x - 34},1150H${x + 34}L${x + 44},1400H${x - 44}z`, '#B9B4C8'),
      cel(roundRect(x - 20, 560, 40, 600, 6), '#E8303F', {
        inside: line(path`M${x - 20},700h40M${x - 20},860h40`, '#B81E30', 7),
      }),
    ),
  ),
  [380, 440, 500, 560, 620].map((x, i) => noodleHanger(x, [760, 860, 880, 860, 760][i] ?? 0)),
  cel('M0,1110H1000V1170H0z', '#E8303F', { inside: line('M0,1124H1000', '#FF8A94', 8) }),
);

/** A hat upside down holds as much as a bowl. */
const hatBowl = at(centred(headwear('helmet', KID)), 0, 0, { turn: 180, scale: 0.8 });

/** What his phone thinks he is standing on. */
const redBridge = phone(
  stack(
    fill(roundRect(-60, -100, 120, 200, 0), '#CDEBFA'),
    fill(roundRect(-60, 40, 120, 60, 0), '#3FA9DC'),
    line('M-60,24H60M-26,-50V60M26,-50V60', '#E8303F', 15),
    line('M-60,-6Q-40,-20 -26,-50Q0,20 26,-50Q40,-20 60,-6', '#E8303F', 7),
  ),
  { height: 210 },
);

/** Him with his bowl, somewhere between the banks. */
const he = (options: PersonOptions, x: number, y: number, { turn = 0, scale = 0.7 } = {}) =>
  at(person({ ...LOOKS.rider, mood: 'shock', shadow: false, ...options }), x, y, { turn, scale });
/**
 * Drawn around the point passed in, 86 to either side. It has to be painted after whoever falls
 * into it, or he would stand in front of the water.
 */
const splash = (x: number, y: number) =>
  stack(
    cel(
      path`M${x - 86},${y + 30}q-20,-54 14,-62q2,30 24,34q-6,-50 24,-62q10,40 24,58q14,-18 24,-58q30,12 24,62q22,-4 24,-34q34,8 14,62z`,
      '#CFEFFF',
    ),
  );
/** Runs through where nothing holds it. */
const RUNS = 'M-160,0H160M-150,0V34M-118,0V84M-86,0V22M92,0V58M122,0V20M150,0V72';
/**
 * Outline 32 and colour 22 leave 5 on each side. Only the colour varies, so concrete, red paint
 * and asphalt all run down in the same shape.
 */
const drips = (colour: string) => stack(line(RUNS, INK, 32), line(RUNS, colour, 22));
/** The boatman lies right below, and is of that colour from now on. */
const poured = (colour: string, dark: string) =>
  stack(
    drips(colour),
    cel('M-12,-4H12V40H-12z', colour),
    at(bust({ ...LOOKS.grandpa, mood: 'shock', skin: colour, hairColour: dark, colour: dark }), 0, 104, { scale: 0.6 }),
    at(rowingBoat({ width: 150, colour: dark }), 0, 102),
  );

/**
 * The keys are names that the scene looks up: a bare number is the piece to drag, `part` plus the
 * number what it becomes on the bridge, `fall` what happens too early, `try` what he suffers while
 * that part is lacking. The falls are drawn round the middle of the bridge, so the rails of
 * `fall41` lie where the built ones would. `fall45` instead has him at 0,0, since the level moves
 * that picture to where he stood. In the background the house comes before the cliffs, which cover
 * its foot.
 */
export default pictures('f23832', {
  bg: ownScene(
    gorge,
    at(onlookers('#F7B57A', '#C8563F', [{ ...LOOKS.grandpa, mood: 'happy', look: -1 }], 468), 822, 560, { turn: -4 }),
    cliff(-1),
    cliff(1),
  ),
  ...dressUp(
    'kid',
    '小丽',
    { ...KID, mood: 'sad', beams: 'happy', look: 1 },
    { 52: ['rightHand', at(hatBowl, 22, -22)] },
  ),
  rider: live('rider', {
    mood: 'shock',
    look: -1,
    armsDo: [{ to: [-96, 190] }],
    holds: [at(bowl, -10, -40), undefined],
  }),
  /** Half-way, on one foot, and the soup is still in the bowl. */
  walker: live('rider', {
    mood: 'shock',
    look: -1,
    tilt: -9,
    armsDo: [{ to: [-150, 262] }, { to: [140, 300] }],
    legsDo: [undefined, { to: [104, 74] }],
    holds: [stack(at(strand, 26, 14), at(strand, 26, 40), at(bowl, -6, -30)), undefined],
  }),
  strand,
  /** Out on the bridge: on bare concrete, at its open edge, on what sags, on the wrong colour, and before the ribbon. */
  try42: live('rider', {
    mood: 'shock',
    look: -1,
    tilt: 14,
    leans: 16,
    armsDo: [{ to: [-150, 300] }, { to: [150, 320] }],
    legsDo: [{ to: [-120, 90] }, undefined],
    holds: [dripping, undefined],
  }),
  try41: live('rider', {
    mood: 'scared',
    look: -1,
    tilt: -16,
    leans: -24,
    armsDo: [{ to: [-190, 210] }, { to: [130, 330] }],
    legsDo: [undefined, { to: [110, 60] }],
    holds: [dripping, undefined],
  }),
  try52: live('rider', {
    mood: 'shock',
    look: -1,
    leans: -8,
    armsDo: [{ to: [-140, 170] }, 'up'],
    holds: [dripping, undefined],
  }),
  try40: live('rider', {
    mood: 'dizzy',
    pose: 'squat',
    armsDo: [{ to: [-120, 190] }, undefined],
    holds: [dripping, undefined],
  }),
  try39: live('rider', {
    mood: 'doubt',
    look: 1,
    armsDo: [{ to: [-110, 200] }, { to: [90, 250] }],
    holds: [dripping, at(redBridge, 14, -74, { scale: 0.66 })],
  }),
  try38: live('rider', {
    mood: 'doubt',
    look: -1,
    armsDo: [{ to: [-110, 200] }, 'hips'],
    holds: [dripping, undefined],
  }),
  // Too early: the rope throws him, he dances on it, his noodles burn, the boards fold, the boatman becomes a statue,
  // he sinks, has a hold and no floor, comes back up, and the boatman is as red as a lobster.
  fall48: stack(
    at(cel(path`M-26,-60H26L36,52H-36z`, '#B9B4C8', { inside: line('M-34,-26H34M-36,10H36', '#97919F', 4) }), 6, -14, {
      turn: 24,
      scale: 1.2,
    }),
    line('M-70,-90V-150M0,-104V-170M70,-90V-150', '#FFFFFF', 9),
    he({ pose: 'cheer', holds: [undefined, bowl] }, 40, -190, { turn: 24, scale: 0.56 }),
  ),
  fall47: stack(
    he({ armsDo: ['give', 'give'], legsDo: [undefined, { to: [104, 74] }] }, 0, 26, { turn: -10, scale: 0.8 }),
    at(stack(steel), 0, -140, { turn: -10, scale: 0.94 }),
    at(bowl, 168, -196, { turn: -10, scale: 0.8 }),
  ),
  fall45: stack(
    he({ armsDo: ['give', 'up'] }, 0, 0, { scale: 0.8 }),
    prop('fire', 130, { x: -84, y: -210 }),
    at(bowl, -84, -150),
  ),
  fall44: stack(
    he({ pose: 'cheer' }, 0, 170, { scale: 0.8 }),
    at(bowl, 0, -176, { turn: 180 }),
    at(deck(-14, 28, '#D9A066'), -112, 40, { turn: 36, scale: 0.56 }),
    at(deck(-14, 28, '#D9A066'), 112, 40, { turn: -36, scale: 0.56 }),
    splash(0, 110),
  ),
  fall43: poured('#B9B4C8', '#97919F'),
  fall42: stack(
    he({ armsDo: ['up', 'up'], mood: 'scared' }, 0, 110, { scale: 0.8 }),
    at(bowl, 110, -120, { turn: 14 }),
    drips('#57537A'),
  ),
  fall41: stack(rails, he({ pose: 'cheer', mood: 'scared' }, 0, 184, { scale: 0.62 })),
  fall40: stack(
    line('M-210,-300Q0,-330 0,-180', '#3D2436', 13),
    line('M-210,-300Q0,-330 0,-180', '#DDE3F0', 7),
    he({ pose: 'cheer' }, 0, -200, { turn: 180, scale: 0.7 }),
    at(bowl, 120, 20, { turn: 150 }),
  ),
  fall39: stack(poured('#E8303F', '#B81E30'), prop('lobster', 80, { x: 130, y: 80 })),
  ferry: stack(
    at(bust({ ...LOOKS.grandpa, wears: ['bambooHat'], mood: 'sleep' }), 0, 0, { scale: 0.46 }),
    rowingBoat({ width: 120, colour: C.teal }),
  ),
  goat: prop('goat', 84),
  across: ownScreen(across),
  cable: noodle(path`M${MOUTH[0]},${MOUTH[1]}Q300,800 330,590Q360,740 ${BOWL[0]},${BOWL[1]}`),
  cable2: noodle(path`M${BOWL[0]},${BOWL[1]}Q600,880 690,590Q720,700 772,800`),
  diner: guest('老客', {
    ...LOOKS.grandpa,
    mood: 'happy',
    look: -1,
    armsDo: ['wave'],
    holds: [prop('chopsticks', 90), prop('bowl-with-spoon', 70)],
  }),
  eater: person({ ...KID, side: 'right', mood: 'happy', pose: 'give', holds: [undefined, at(hatBowl, 22, -30)] }),
  caller: live('rider', {
    pose: 'phone',
    mood: 'shock',
    turns: 'right',
    holds: [at(bowl, 0, -40), prop('mobile-phone', 50)],
    armsDo: ['give'],
  }),
  rope: rope_,
  stumps,
  52: headwear('helmet', KID),
  50: prop('axe', 92),
  49: digger(122),
  48: cel('M-24,-44H24L34,44H-34z', '#B9B4C8', { inside: line('M-30,-14H30M-34,16H34', '#97919F', 5) }),
  47: rods(),
  45: torch(),
  44: sheets('#D9A066'),
  43: pail('#B9B4C8'),
  42: pail('#57537A'),
  41: stack(
    line('M-44,-20H44M-44,10H44', '#3D2436', 13),
    line('M-44,-20H44M-44,10H44', '#F7F5FF', 6),
    [-36, 0, 36].map((x) => cel(roundRect(x - 6, -34, 12, 70, 3), '#F7F5FF', { line: 3.5 })),
  ),
  40: coil,
  39: pail('#E8303F'),
  38: prop('ribbon', 90),
  part49: pits,
  part48: piers,
  part47: steel,
  part45: welds,
  part44: planks,
  part43: deck(-20, 42, '#B9B4C8'),
  part42: deck(-26, 24, '#57537A', line('M-200,-14H200', '#FFFFFF', 5, { dash: '26 20' })),
  part41: rails,
  part40: cables,
  part39: paint,
  part38: ribbon,
  axe: tooling('axe', 'idle'),
  digger: rigOf(onFeet(digger(282)), { idle: 'shake' }),
  sparks: rigOf(stack(prop('collision', 96), prop('sparkles', 70, { x: 60, y: -30 })), { idle: 'shake' }),
  broken,
  banner: poster('#8FD0E8', 'rays', [head({ ...LOOKS.rider, mood: 'shock' }), 151, 84], [bowl, 151, 140]),
});
