/** An office desk in July: left of its middle it is August, right of it January. */
import {
  at,
  C,
  card,
  cat,
  cel,
  type Drawing,
  dressUp,
  electricFan,
  ellipse,
  fill,
  head,
  hotWaterBottle,
  INK,
  LOOKS,
  line,
  live,
  lolly,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  prop,
  roundRect,
  row,
  rubberDuck,
  slipper,
  stack,
  vapour,
  words,
} from '../../../../kit/index.ts';

const cord = (way: string, width = 7) => stack(line(way, '#3D2436', width + 7), line(way, '#8A8FA8', width));
const still = stack(
  cel(roundRect(-190, -50, 380, 100, 20), '#FFFFFF', { inside: fill('M-200,16H200V60H-200z', '#DDE2F0') }),
  line('M-160,30H160', '#8A8FA8', 7),
  // Nothing blows.
  [-110, 0, 110].map((x) => line(path`M${x},30q-5,24 0,50`, C.red, 6)),
);
/** What stands on the floor under the desk, and what is above it. */
const desk = stack(
  cel('M176,500H206V730H176z', '#A86C38'),
  cel('M794,500H824V730H794z', '#A86C38'),
  cel(roundRect(150, 488, 700, 40, 8), '#D99A58', { inside: line('M150,518H850', '#B5763F', 8) }),
  // The border.
  fill('M488,490H512V526H488z', C.red),
);
/** It runs down the wall and over the floor, and ends under the cat. */
const cordDown = cord('M690,140C790,170 770,300 762,420V570Q760,640 700,640Q610,634 520,672');
/**
 * Drawn around its own origin, with the body from -17 to 17 across and -46 to 38 down, so it can
 * be placed and scaled freely. It serves as a picture of its own and again in the banner at 1.3.
 */
const remote = stack(
  cel(roundRect(-17, -46, 34, 84, 8), '#FFFFFF', { inside: fill(roundRect(-11, -38, 22, 20, 3), '#9BDCB0') }),
  cel(ellipse(0, 0, 6), C.red, { line: 2.5 }),
  line('M-6,16h12M-6,26h12', '#8A8FA8', 4),
);
/**
 * Paint order matters here: each warm fill covers the full width and the cold one then covers it
 * from x = 500, and the floors come after the walls because the walls reach down to 1500 as well.
 * The extra drawing goes last, so it lies on top. The floor starts at 560, which the close-up
 * moves to 1060 by shifting the whole room down 500.
 */
const office = (extra: Drawing) =>
  stack(
    fill('M0,-600H1000V1500H0z', '#FFD9A0'),
    fill('M500,-600H1000V1500H500z', '#BBDDF5'),
    fill('M0,560H1000V1500H0z', '#E8A56A'),
    fill('M500,560H1000V1500H500z', '#86AFD6'),
    extra,
  );
/**
 * The two holes sit at 16 on either side of the centre, and the thin strands spread from the top
 * right corner like a cobweb. They come last, so they cross the plate and its ring. At the 1.2
 * used in the close-up the plate is 148.8 wide.
 */
const socket = stack(
  cel(roundRect(-62, -62, 124, 124, 18), '#FFFFFF'),
  cel(ellipse(0, 0, 42), '#EDEAF6', { line: 4 }),
  fill(ellipse(-16, 0, 7, 11) + ellipse(16, 0, 7, 11), '#3D2436'),
  line('M62,-62L-6,-30M62,-62L30,12M62,-62L20,-16M22,-44Q28,-30 44,-20M2,-34Q16,-6 34,0', '#A9A3C6', 3),
);
/**
 * The prongs point left and run to x = -40, while the body begins at -48 and is drawn after them,
 * so the overlap of 8 hides the joint. The cord starts at the body's right edge, 48, and needs to
 * stay there if the body is resized.
 */
const plugOf = stack(
  cel('M-96,-30H-40V-18H-96zM-96,18H-40V30H-96z', '#DDE2F0'),
  cel(roundRect(-48, -44, 96, 88, 18), '#57537A'),
  cord('M48,0H70'),
);
/** Names tell lies. Waves and snow do not, so they are as large as what they lie upon. */
const hot = (thing: Drawing, colour = '#FF6A3D') =>
  stack(
    thing,
    at(
      stack(
        [INK, colour].map((ink, i) =>
          line('M-26,0q-11,-11 0,-22t0,-22M0,-4q-11,-11 0,-22t0,-22M26,0q-11,-11 0,-22t0,-22', ink, i ? 7 : 13),
        ),
      ),
      thing.x + thing.width / 2,
      thing.y - 4,
      { scale: Math.max(0.8, thing.width / 100) },
    ),
  );
/**
 * The flake is sized and placed from the measured bounds of the thing, so it keeps its proportion
 * on large and small cards. For a thing 100 wide with its left edge at -50 and its top at -30, the
 * flake is 46 large and stands at (36, -26), near the upper right corner.
 */
const cold = (thing: Drawing) =>
  stack(thing, prop('snowflake', thing.width * 0.46, { x: thing.x + thing.width * 0.86, y: thing.y + 4 }));
/**
 * Six strokes, 24 apart from -60 to 60, shared by the lap rug and the mat. Their tops rise from
 * -26 to -32 towards the middle to follow the rug's curved edge. They end at 60 although the mat
 * ends at 30, so they are passed as inside and not simply stacked on top.
 */
const SEAMS = 'M-60,-26V60M-36,-30V60M-12,-32V60M12,-32V60M36,-30V60M60,-26V60';
/** A mat of bamboo, for cool nights; it has lain in the sun for three days. */
const lapRug = cel('M-84,-22Q0,-44 84,-22L92,52Q0,66 -92,52z', '#E8D08A', {
  inside: stack(line(SEAMS, '#B98F44', 4), line('M-96,40Q0,50 96,40', '#5C9A5C', 9)),
});
/**
 * The flat form of the bamboo, used for the card of 39, while lapRug is the same stuff with a
 * curved outline. The green bands at -22 and 22 are 8 thick, which leaves 4 of straw colour
 * between each band and the edge.
 */
const mat = cel(roundRect(-50, -30, 100, 60, 6), '#E8D08A', {
  inside: stack(line(SEAMS, '#B98F44', 4), line('M-60,-22H60M-60,22H60', '#5C9A5C', 8)),
});
/** A garment as it hangs, for its card. */
const shortSleeves = dressUp('card', 'xuKe', {}, { 28: { outfit: 'tee', colour: '#FF9B2E' } })[28] ?? stack();
/** Sleeves, seams and fur: nobody takes it for a summer dress. */
const downJacket = stack(
  [-1, 1].map((side) =>
    at(
      cel('M34,-40Q66,-36 84,30Q72,46 54,40L36,4z', '#5B9BEA', {
        inside: line('M38,-10L74,-22M46,18L84,8', '#3C74BE', 5),
      }),
      0,
      0,
      { flip: side < 0 },
    ),
  ),
  cel('M-42,-44Q0,-54 42,-44L50,46Q0,58 -50,46z', '#5B9BEA', {
    inside: line('M-60,-16Q0,-6 60,-16M-60,14Q0,24 60,14M0,-50V60', '#3C74BE', 5),
  }),
  cel(roundRect(-34, -62, 68, 26, 13), '#FFF3E0'),
);
/**
 * The ice is drawn after the bucket and centred just above its rim at -34, so the cubes overlap
 * the rim. On the card of 41 the mist lies behind the bucket and shows because it reaches further
 * out than the bucket's half width of 46.
 */
const bucket = stack(
  cel('M-46,-34H46L36,40H-36z', C.blue, { inside: line('M-50,-8H50', '#FFFFFF', 6) }),
  prop('ice', 40, { x: -18, y: -38 }),
  prop('ice', 40, { x: 16, y: -40 }),
);
/** What steams with cold falls, and does not rise. */
const mist = stack(
  [-1, 1].map((side) =>
    cel(
      path`M${side * 30},-44Q${side * 58},-52 ${side * 62},-28Q${side * 80},-18 ${side * 70},2Q${side * 84},22 ${side * 66},34Q${side * 50},46 ${side * 30},34z`,
      '#DDF4FF',
      { line: 4 },
    ),
  ),
);
/** A quilt keeps the cold as well as the warmth: ask whoever sells lollies. */
const iceQuilt = stack(
  [-1, 1].map((side) =>
    at(lolly(64, side < 0 ? C.red : C.green, { bitten: false }), side * 84, 2, { turn: side * -90 }),
  ),
  cel(roundRect(-92, -24, 184, 46, 18), '#F7B6CB', {
    inside: line('M-60,-28v56M-30,-28v56M0,-28v56M30,-28v56M60,-28v56M-96,-1h192', '#E08FA8', 4),
  }),
);
/** It has a round face like a fan, but a red one. */
const heater = stack(
  line('M0,20V62', '#3D2436', 14),
  cel(roundRect(-34, 54, 68, 14, 6), '#57537A'),
  cel(ellipse(0, -6, 46), '#FFC23D'),
  line(`${ellipse(0, -6, 32)}${ellipse(0, -6, 20)}${ellipse(0, -6, 8)}`, '#F2384E', 5),
  line('M-46,-6H46M0,-52V40', '#8A8FA8', 3),
);
/**
 * The two flakes are centred on the top edge at -20, so half of each stands out above the ring.
 * The blue is the one given to the scarf that 34 puts on ke and to the scarf in keDown; change all
 * three together, or the card no longer matches what is worn.
 */
const coolRing = stack(
  cel(roundRect(-44, -20, 88, 40, 20), '#8FDDF5', { inside: line('M-30,-8Q0,10 30,-8', '#5BB8DC', 5) }),
  [-24, 22].map((x) => prop('snowflake', 30, { x, y: -20, line: 3 })),
);
/**
 * In the wave each t mirrors the curve before it, so the six arcs of 24 alternate up and down and
 * run from -70 to 74. The drawing is used at full size under its own name and at 0.8 on the card
 * of 42, where the ellipse is 166.4 wide.
 */
const warmer = stack(
  cel(ellipse(0, 0, 104, 22), '#FFB08A', { inside: line('M-70,0q12,-12 24,0t24,0t24,0t24,0t24,0t24,0', C.red, 5) }),
);
/**
 * Both ears are drawn first so that the body covers their roots. The eye and nose lie on the
 * right, and since the pair on li's feet repeats this one drawing without a flip, both face the
 * same way.
 */
const hare = stack(
  cel('M-2,-8Q-34,-24 -30,-36Q-14,-38 8,-12z', '#F3EEF8', { line: 3, inside: line('M-24,-32L0,-12', '#FFB3CC', 5) }),
  cel('M4,-8Q-8,-38 4,-42Q18,-34 16,-8z', '#F3EEF8', { line: 3, inside: line('M5,-36L10,-10', '#FFB3CC', 5) }),
  cel('M-26,14Q-30,-8 -6,-11Q24,-16 29,4Q30,14 24,14z', '#F3EEF8', { line: 3 }),
  fill(ellipse(14, -2, 2.6, 3.4), '#3D2436'),
  fill(ellipse(27, 3, 4, 3), '#FF7DA8'),
);

/** Who sits on which side of the summer is seen by the skin. */
const KE: PersonOptions = {
  outfit: 'shirt',
  mood: 'doubt',
  look: 1,
  skin: '#FFAB92',
  face: { signs: ['sweat'] },
};
/**
 * li looks left and ke looks right, so the two face each other across the middle of the desk.
 * These are starting looks: 36 replaces the tee with the winter outfit. The skin colour and the
 * signs are not part of keDown and liDown, which are described separately.
 */
const LI: PersonOptions = { outfit: 'tee', mood: 'scared', look: -1, skin: '#C9D6F5', face: { signs: ['pale'] } };

/**
 * Order matters among the keys: dressUp also returns pictures under plain item ids, as
 * shortSleeves shows by reading [28] from its result. The cards for 28, 34, 36, 40 and 44 are
 * written after both spreads and so replace those entries, while 30, 32, 37, 38 and 45 have no
 * card of their own here. The clothes in keDown and liDown repeat the colours set in the two
 * dressUp calls and have to be changed along with them.
 */
export default pictures('f22992', {
  bg: ownScene(
    office(at(still, 500, 134)),
    [350, 650].map((x) => cel(roundRect(x - 84, 380, 168, 260, 40), '#6E6A9E')),
    cordDown,
  ),
  desk,
  remote,
  thermometer: stack(
    cel(roundRect(-52, -27, 104, 54, 10), '#3B3560', { line: 4 }),
    at(words('26°', 40, { colour: '#9BF0C0' }), 4, 2),
  ),
  humidifier: stack(cel('M-30,0V-44Q-30,-70 0,-70T30,-44V0z', '#9BE0C8'), at(vapour(28, 2, 18), 1, -80)),
  under: ownScreen(
    at(office(stack()), 0, 500),
    at(socket, 500, 690, { scale: 1.2 }),
    cord('M870,560C760,700 880,1010 800,1130S700,1250 590,1236'),
  ),
  top: stack(
    fill('M0,0H1000V470H0z', '#D99A58'),
    cel('M-20,450H1020V560H-20z', '#B5763F', { inside: line('M-20,470H1020', '#E8B57A', 10) }),
    fill('M484,456H516V556H484z', C.red),
  ),
  plugOf,
  asleep: cat('curl', { mood: 'sleep' }),
  keDown: live('xuKe', {
    outfit: 'tee',
    colour: '#FF9B2E',
    look: 1,
    mood: 'shock',
    shadow: false,
    wears: [['scarf', '#8FDDF5']],
  }),
  liDown: live('zhongLi', {
    outfit: 'winter',
    colour: '#5B9BEA',
    look: -1,
    mood: 'shock',
    shadow: false,
    wears: [
      ['furHat', '#8A5A3C'],
      ['scarf', '#5CC94C'],
    ],
    gloves: '#E8455E',
  }),
  ...dressUp(
    'ke',
    'xuKe',
    { ...KE, beams: 'smug', pose: 'sit', armsDo: [{ to: [-86, 204] }, { to: [120, 194] }] },
    {
      28: { outfit: 'tee', colour: '#FF9B2E' },
      30: ['leftHand', prop('folding-hand-fan', 84)],
      34: ['scarf', '#8FDDF5'],
      37: 'sunglasses',
    },
  ),
  ...dressUp(
    'li',
    'zhongLi',
    { ...LI, pose: 'sit', armsDo: [{ to: [-120, 194] }, { to: [86, 204] }] },
    {
      32: ['feet', row([hare, hare], 4)],
      36: { outfit: 'winter' },
      38: ['furHat', '#8A5A3C'],
      40: ['rightHand', hotWaterBottle(70, '#6FB8F0')],
      44: { gloves: '#E8455E' },
      45: ['scarf', '#5CC94C'],
    },
  ),
  28: shortSleeves,
  36: downJacket,
  lapRug,
  plug: cat('curl', { mood: 'sleep' }),
  // Here the rule turns: this snow is knitted, and that steam is white and cold.
  44: stack(
    prop('gloves', 76, { tint: '#E8455E' }),
    [-1, 1].map((side) => prop('snowflake', 30, { x: side * 17, y: side * 6 + 8, line: 3 })),
  ),
  29: iceQuilt,
  34: cold(coolRing),
  40: hot(hotWaterBottle(70, '#6FB8F0')),
  31: prop('watermelon', 76),
  33: electricFan(110),
  shoes: row([slipper(54, '#8FDDF5'), slipper(54, '#8FDDF5')], 4),
  rings: line('M-40,0q10,-9 20,0M20,0q10,-9 20,0M-54,12q10,-9 20,0M34,12q10,-9 20,0', '#FFFFFF', 5),
  41: stack(mist, bucket),
  35: at(rubberDuck(), 0, 0, { scale: 0.38 }),
  42: hot(at(warmer, 0, 0, { scale: 0.8 })),
  warmer,
  39: hot(mat),
  43: heater,
  banner: card.halves(
    ['#FFB04A', [head({ ...LOOKS.xuKe, mood: 'smug', wears: ['sunglasses'] }), 78, 104, { scale: 1.1 }]],
    [
      '#7FB8E8',
      [
        head({
          ...LOOKS.zhongLi,
          mood: 'scared',
          wears: [
            ['furHat', '#8A5A3C'],
            ['scarf', C.red],
          ],
        }),
        226,
        104,
        { scale: 1.1 },
      ],
    ],
    0,
    [remote, 151, 150, { scale: 1.3 }],
  ),
});
