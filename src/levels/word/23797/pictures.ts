/** A portrait of the receptionist on the first day after the holidays: whatever is 'really not' hot, cold or sweet can be read from her face. */
import {
  at,
  C,
  carton,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  glow,
  head,
  INK,
  lantern,
  line,
  onFeet,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  plaque,
  poster,
  prop,
  put,
  rays,
  repaired,
  rival,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * The base for girl, for fan and for the head on the banner. Her plain face comes from this skin
 * and mood; the tastes replace the skin, and fan takes the same red as the first taste, the hot
 * one.
 */
const HOST: PersonOptions = {
  sex: 'f',
  hair: 'bun',
  hairColour: 'pink',
  outfit: 'suit',
  colour: '#5FA8A0',
  mood: 'happy',
};
/** Counted from the middle of her face, and from her chest. */
const puff = (side: number) => {
  // Five circles given as x, y and radius, climbing from y -12 to y -76 beside the head.
  // Multiplying x by side mirrors them for the other ear: the first is at 80 or at -80. The zeros
  // are never used, since each row has three numbers.
  const cloud = [
    [80, -12, 6],
    [87, -25, 9],
    [80, -43, 12],
    [90, -60, 15],
    [79, -76, 11],
  ].map(([x = 0, y = 0, size = 0]) => ellipse(side * x, y, size));
  // All the outlines are drawn before any of the white. The white then covers the ink where
  // circles overlap, and five of them read as one cloud with a single edge. Drawn one by one, each
  // circle would keep its full ring.
  return stack(
    line(cloud.join(''), INK, 9),
    fill(cloud.join(''), '#FFFFFF'),
    line(
      path`M${side * 77},-40q${side * 6},-7 ${side * 10},0M${side * 84},-63q${side * 8},-8 ${side * 14},1`,
      '#C9D6EA',
      4,
    ),
  );
};
/**
 * Every entry pairs a place, face or chest, with a drawing whose coordinates are counted from that
 * place. The keys are the names by which the level's steps put marks on her and take them off, so
 * a renamed key has to be renamed there too. For girl the pair is widened with false in the
 * middle, while fan and the sixth guest take theirs as it is. The combination of as const and
 * satisfies checks the shape and still keeps each key, so that MARKS.steam[1] is known to be a
 * drawing.
 */
const MARKS = {
  steam: ['face', stack(puff(-1), puff(1))],
  // Two buttons give way, and are still in the air.
  gap: [
    'chest',
    stack(
      cel('M-13,-16Q-24,8 -13,34Q0,40 13,34Q24,8 13,-16Q0,-22 -13,-16z', '#FFD9B8', { line: 4 }),
      [
        [-112, -66, 50],
        [104, -50, -50],
      ].map(([x = 0, y = 0, turn = 0]) =>
        at(
          stack(
            line('M-12,46L-8,26M8,46L6,26', INK, 4),
            cel(ellipse(0, 0, 16), C.yellow, { line: 4 }),
            fill(ellipse(-5, -4, 3) + ellipse(5, -4, 3) + ellipse(-5, 5, 3) + ellipse(5, 5, 3), INK),
          ),
          x,
          y,
          { turn },
        ),
      ),
    ),
  ],
  // Frozen where it ran.
  icicle: [
    'face',
    stack(
      cel('M-14,12Q-7,8 -1,12L-4,30L-8,42L-11,28z', '#D8F3FF', {
        line: 3.5,
        inside: line('M-10,16L-9,26', '#FFFFFF', 3),
      }),
      cel('M1,12Q7,8 13,12L11,22L8,31L4,22z', '#D8F3FF', { line: 3.5, inside: line('M6,15V21', '#FFFFFF', 3) }),
      [-1, 1].map((side) =>
        line(
          path`M${side * 20},-30l${side * 6},-8M${side * 34},-34l${side * 4},-9M${side * 48},-30l${side * 8},-7`,
          '#FFFFFF',
          5,
        ),
      ),
    ),
  ],
  syrup: [
    'face',
    stack(
      line('M-20,60Q-16,90 -26,112M0,62Q2,96 0,118M20,60Q18,88 28,110', INK, 12),
      line('M-20,60Q-16,90 -26,112M0,62Q2,96 0,118M20,60Q18,88 28,110', '#F5B93C', 6),
      cel('M-32,50Q0,66 32,50Q30,74 14,70Q0,84 -14,70Q-30,74 -32,50z', '#F5B93C', { line: 4 }),
    ),
  ],
  tears: [
    'face',
    stack(
      [-1, 1].map((side) =>
        cel(
          path`M${side * 30},24H${side * 42}Q${side * 50},40 ${side * 45},54Q${side * 37},62 ${side * 30},52Q${side * 33},34 ${side * 30},24z`,
          '#7FD0F5',
          { line: 3.5 },
        ),
      ),
    ),
  ],
  foam: [
    'face',
    cel('M0,26C-8,19 -24,20 -32,32C-22,39 -9,38 0,32C9,38 22,39 32,32C24,20 8,19 0,26z', '#FFFFFF', { line: 4 }),
  ],
  seeds: [
    'face',
    stack(
      [
        [-50, 6, 20],
        [-38, 16, -30],
        [-52, 20, 70],
        [-26, 22, 10],
        [-40, 30, 50],
        [50, 6, -20],
        [38, 16, 40],
        [52, 20, 80],
        [28, 24, 0],
        [42, 30, -40],
        [-8, -8, 30],
        [12, -14, -30],
        [-20, 38, 20],
        [20, 38, 60],
      ].map(([x = 0, y = 0, turn = 0]) => at(cel('M-6,0Q0,-5 6,0Q0,5 -6,0z', '#FFF3C8', { line: 2 }), x, y, { turn })),
    ),
  ],
} as const satisfies Record<string, readonly [string, Drawing]>;

/** How each bite tastes: hot, hearty, frozen, sweet, sharp; the sixth she never had. */
const TASTES: readonly PersonOptions[] = ['#F5806C', '#FFC2A0', '#B9DBF5', '#FFD27A', '#D3E8A6'].map((skin) => ({
  skin,
  mood: 'happy',
}));

/**
 * A sign that points right, from x -110 to a tip at 120. The words sit 6 to the left, away from
 * the tip. Four characters at size 38 need about 152, and the straight part offers 200, so a much
 * longer name would run into the point.
 */
const region = (name: string) =>
  stack(cel(path`M-110,-30H90L120,0L90,30H-110z`, '#3FA7D6'), at(words(name, 38, { colour: '#FFFFFF' }), -6, 1));
/**
 * In the order in which the guests walk in: the index plus 1 gives r1 to r8, and r3 has to name
 * the town of role3. TASTES and GOODS are counted the same way, so a guest who changes places has
 * to do so in all of them.
 */
const REGIONS = ['成都', '广州', '哈尔滨', '苏州', '济南', '三亚', '伊犁', '隔壁公司'];
/**
 * Each stroke is laid down in ink first and then again narrower in colour, 24 under 15 for the
 * stalk and 18 under 10 for the leaves, which leaves an outline of about 4. White runs from y 60
 * up to 10, and green goes on from there. The fifth guest carries it at full size; on the table it
 * is halved and turned by 70.
 */
const leek = stack(
  line('M0,60V-60', '#3D2436', 24),
  line('M0,60V10', '#FFFFFF', 15),
  line('M0,10V-60', '#7FC95A', 15),
  line('M0,-50L-30,-130M0,-50L4,-150M0,-50L34,-126', '#3D2436', 18),
  line('M0,-50L-30,-130M0,-50L4,-150M0,-50L34,-126', '#4FA84A', 10),
);
/** What stays on the table once it has been praised; the last guest brings chopsticks. */
const GOODS = [
  prop('hot-pepper', 70),
  prop('pot-of-food', 84),
  prop('pear', 66),
  prop('honey-pot', 66),
  at(leek, 0, 0, { scale: 0.5, turn: 70 }),
  prop('coconut', 70),
  prop('flatbread', 78),
  prop('chopsticks', 84),
];
/** What she has had of it stays before her for as long as its owner watches. */
const BITE = 'M-70,-70H12Q-4,-52 12,-38Q-8,-24 10,-8Q-8,8 12,22Q0,34 10,70H-70z';
/**
 * Keeps what lies to the left of the toothmarks and then inks that edge. The edge has a clip of
 * its own, from y -30 to 26, so that the line does not stick out above and below the food. This
 * relies on the thing being drawn around its middle and reaching no further than 70 to the left or
 * up and down; anything beyond that would be cut off.
 */
const bitten = (thing: Drawing) =>
  stack(clipTo(thing, BITE), clipTo(line('M12,-38Q-8,-24 10,-8Q-8,8 12,22', INK, 4), 'M-20,-30H20V26H-20z'));
/**
 * For the first seven guests, who hold their gift in the first hand and leave the other empty.
 * With as const, 'hold' stays that exact word and does not become any string, so the result can be
 * spread into a person's options.
 */
const has2 = (thing: Drawing) => ({ pose: 'hold', holds: [thing, undefined] }) as const;

/** What looks out of the last one's pocket. */
const pocketed = stack(
  [-1, 1].map((side) =>
    at(
      cel('M-4,0L-7,-118H7L4,0z', '#D9453A', { line: 4, inside: fill('M-9,-122H9V-92H-9z', '#FFD75E') }),
      side * 9,
      0,
      { turn: side * 7 },
    ),
  ),
  cel(roundRect(-32, -12, 64, 42, 10), '#7A68B4', { line: 4 }),
);

/** One pair, as long as he is, and tied up like a ring. */
const proposal = stack(
  [-1, 1].map((side) =>
    at(
      cel('M-9,190L-17,-290Q0,-300 17,-290L9,190Q0,198 -9,190z', '#E0392F', {
        inside: stack(
          fill('M-30,-310H30V-206H-30z', '#FFD75E'),
          line('M-24,-206H24M-24,-186H24', '#FFD75E', 7),
          line('M-6,-166V130', '#FF8A78', 6),
        ),
      }),
      side * 19,
      0,
      { turn: side * 4 },
    ),
  ),
  cel('M0,62L-72,26Q-84,62 -72,98zM0,62L72,26Q84,62 72,98z', '#FF9CC0', {
    inside: line('M-60,62H-20M20,62H60', '#E8709C', 6),
  }),
  cel(ellipse(0, 62, 20), '#FF9CC0'),
);

/**
 * Numbered names tie the pictures to the rounds: in round 3 it is role3 who comes with sign r3, is
 * tasted as b3 and leaves g3 on the table. There are eight goods but seven bites, because the
 * slice stops before the chopsticks, which are not eaten. The heads of girl are counted from 0,
 * the plain happy one, followed by the five tastes; rounds 1 to 5 can therefore use their own
 * number, and later ones go back to 0. A head put in before the tastes would shift every one of
 * them.
 */
export default pictures('f23797', {
  bg: ownScene(
    '#FBE3C4',
    fill(Array.from({ length: 12 }, (_, i) => roundRect(i * 90, 0, 42, 780, 0)).join(''), '#F8D9B2'),
    put(glow(300, '#FFF6DC'), 400, 330),
    fill('M0,640H1000V800H0z', '#D99A72'),
    fill('M0,628H1000V644H0z', '#FFF6E6'),
    // Paper flags, from one lantern to the other.
    line('M236,66Q500,190 764,66', INK, 5),
    [0, 1, 2, 3, 4, 5, 6].map((i) => {
      // Seven flags from x 290 to 710, the same distance on either side of the middle at 500.
      const x = 290 + i * 70;
      // Follows the string exactly: it hangs from y 66 at both lanterns, 264 to either side of the
      // middle, and is lowest there at 128, which is 62 further down. The first flag, at x 290,
      // comes out at about y 89. If the string is given another bend, 128, 264 and 62 have to be
      // worked out again, or the flags will float beside it.
      const y = 128 - ((x - 500) / 264) ** 2 * 62;
      // Three colours take turns, so the fourth flag is red again. The turn leans each flag with
      // the slope of the string: 17.5 at x 290, none in the middle, -17.5 at x 710.
      return at(cel('M-26,-2H26L0,56z', [C.red, C.yellow, '#6CC5A1'][i % 3] ?? C.red, { line: 4 }), x, y, {
        turn: (500 - x) / 12,
      });
    }),
    [236, 764].map((x) => stack(line(path`M${x},-40V70`, INK, 5), put(lantern({ size: 74, label: '福' }), x, 90))),
    // What is still to be tasted stands before the door.
    cel(roundRect(598, 214, 240, 428, 8), '#8A5A3C'),
    clipTo(
      stack(
        fill('M616,232H838V640H616z', '#BFE6F5'),
        [0, 1, 2, 3, 4].map((row) =>
          [0, 1, 2].map((i) => at(carton({ width: 104, height: 72 }), 622 + i * 106 + (row % 2) * 34, 640 - row * 74)),
        ),
        // Nothing there asks to be read.
        fill('M616,232H838V640H616z', '#FBE3C4', { opacity: 0.6 }),
      ),
      'M616,232H838V640H616z',
    ),
    put(plaque('欢迎回来上班', 29, { colour: C.red }), 500, 93),
  ),
  ...Object.fromEntries(REGIONS.map((name, i) => [`r${i + 1}`, region(name)])),
  girl: rival(
    '苗甜',
    { ...HOST, look: 1, armsDo: ['hips', 'hips'] },
    { head: ['happy', ...TASTES] },
    Object.fromEntries(Object.entries(MARKS).map(([name, [where, mark]]) => [name, [where, false, mark] as const])),
  ),
  /** All that she has been brought has left something, and this is what she has been waiting for. */
  fan: repaired(
    '苗甜',
    { ...HOST, skin: '#F5806C', mood: 'love', look: 1, tilt: 7, armsDo: [{ to: [-22, 196] }, { to: [22, 196] }] },
    {},
    { steam: MARKS.steam },
  ),
  friend: repaired(
    '隔壁',
    {
      hair: 'fringe',
      outfit: 'hoodie',
      colour: '#8E7BC8',
      mood: 'shy',
      side: 'left',
      pose: 'propose',
      holds: [undefined, at(proposal, 0, -60)],
    },
    {},
  ),
  /** Nobody could eat it with the fingers. */
  feast: stack(
    cel('M-520,0H-20V420H-520z', '#5FA8A0', { inside: line('M-520,66H0', '#4A8F87', 9) }),
    cel(roundRect(-520, -20, 516, 44, 12), '#FFF6E3'),
    at(onFeet(prop('pot-of-food', 230)), -232, 10),
  ),
  party: ownScreen('#FFD98A', at(rays(1200, '#FFF3C8', 12), 560, 800), fill('M0,1240H1000V1750H0z', '#E5AB78')),
  role1: rival('成都', {
    sex: 'f',
    hair: 'bun',
    outfit: 'dress',
    colour: '#E8453A',
    mood: 'wink',
    ...has2(prop('hot-pepper', 84)),
  }),
  role2: rival('广州', {
    hair: 'receding',
    outfit: 'tee',
    colour: '#FFD43B',
    mood: 'calm',
    ...has2(prop('pot-of-food', 100)),
  }),
  role3: rival('哈尔滨', {
    hair: 'crew',
    outfit: 'coat',
    colour: '#5A7FB0',
    wears: [['beanie', '#D9453A']],
    mood: 'laugh',
    ...has2(prop('pear', 80)),
  }),
  role4: rival('苏州', {
    sex: 'f',
    hair: 'long',
    outfit: 'robe',
    colour: '#A8D8C0',
    mood: 'shy',
    ...has2(prop('honey-pot', 84)),
  }),
  role5: rival('济南', { strong: true, hair: 'short', outfit: 'vest', colour: '#7FB069', mood: 'smug', ...has2(leek) }),
  role6: rival(
    '三亚',
    {
      skin: 'tan',
      hair: 'spiky',
      outfit: 'tee',
      colour: '#FF8A5C',
      wears: ['sunglasses'],
      mood: 'happy',
      ...has2(prop('coconut', 92)),
    },
    {},
    { foam: MARKS.foam },
  ),
  role7: rival('伊犁', {
    sex: 'f',
    hair: 'twin',
    hairColour: 'chestnut',
    outfit: 'dress',
    colour: '#9B78F0',
    mood: 'wink',
    ...has2(prop('flatbread', 96)),
  }),
  role8: rival(
    '隔壁',
    { hair: 'fringe', outfit: 'hoodie', colour: '#8E7BC8', mood: 'shy', armsDo: ['hips', 'wave'] },
    {},
    { sticks: ['belly', at(pocketed, -22, 24)] },
  ),
  counter: stack(
    cel('M-250,0H262V200H-250z', '#5FA8A0', { inside: line('M-250,40H262', '#4A8F87', 8) }),
    cel(roundRect(-270, -16, 552, 34, 10), '#FFF6E3'),
  ),
  ...Object.fromEntries(GOODS.map((thing, i) => [`g${i + 1}`, thing])),
  ...Object.fromEntries(GOODS.slice(0, 7).map((thing, i) => [`b${i + 1}`, bitten(thing)])),
  plate: cel('M-74,0H74Q60,26 30,26H-30Q-60,26 -74,0z', '#FFFFFF', { shade: '#D9D3EC' }),
  bolt: cel('M14,-80L-40,10H-4L-18,80L42,-20H6L34,-80z', '#FFD43B'),
  banner: poster(
    '#FFB54A',
    'rays',
    [
      stack(head(HOST), at(MARKS.steam[1], 0, 0), at(MARKS.icicle[1], 0, 0), at(MARKS.tears[1], 0, 0)),
      130,
      112,
      { scale: 1.1 },
    ],
    [prop('hot-pepper', 110), 256, 120, { turn: -16 }],
  ),
});
