/** A student's room in the dog days, and somebody in it who likes it cold. */
import {
  at,
  bin,
  bust,
  C,
  cel,
  centred,
  type Drawing,
  ellipse,
  fill,
  gradient,
  guest,
  halfHidden,
  INK,
  icicles,
  line,
  note,
  ownScene,
  ownScreen,
  type PersonOptions,
  pictures,
  pillow,
  plaque,
  polygon,
  poster,
  prop,
  rod,
  roundRect,
  stack,
  waterCooler,
  words,
} from '../../../../kit/index.ts';

/**
 * The look shared by `climbing`, `dasao` and `bends`, so that she stays one person wherever she
 * appears. Her cap is not part of it: each of the three adds `peaked` through its own `wears`, and
 * a further picture of her has to do the same.
 */
const WARDEN: PersonOptions = {
  sex: 'f',
  hair: 'curly',
  hairColour: 'red',
  outfit: 'flowered',
  colour: '#4F8FD9',
  weight: 0.4,
};
/**
 * Spread into `student` and `hides`, which add mood, gaze and arms. A `wears` given after the
 * spread would replace this list, not join it, and he would lose his glasses.
 */
const STUDENT: PersonOptions = { hair: 'spiky', outfit: 'tee', colour: '#5CC9A0', wears: ['glasses'], shadow: false };
/**
 * Every tile gets the same groove at y -6 from x -40 to 40, whatever its outline. That is the full
 * width of picture 3, but wider than `piece1`, whose corners reach only from -26 to 26.
 */
const tileOf = (points: readonly [number, number][]) =>
  cel(polygon(...points), '#7FA3DC', { inside: line('M-40,-6H40', '#5F83BC', 4) });
/**
 * One row of the fish list, with its origin in the middle of the card. The words stand 24 to the
 * right to leave room for the fish at -146. A card is 72 high and the scene sets the rows 84
 * apart, which leaves 12 between them at natural size; a taller card needs a larger step there and
 * in the rules.
 */
const order = (text: string) =>
  stack(cel(roundRect(-190, -36, 380, 72, 12), '#FFFFFF'), prop('fish', 50, { x: -146 }), at(words(text, 36), 24, 0));
/**
 * Kept apart because it is drawn three times: under the pile, with a thermometer as the `seal` to
 * be dragged, and in picture 4 at 0.72, where 220 becomes about 158. The key `seal` in the export
 * does not shadow this constant, so the name inside that entry still means the bare one.
 */
const seal = prop('seal', 220);
/** All his clothes on one room mate: it looks out below them. */
const pile = stack(
  seal,
  cel('M-30,-20C10,-52 70,-30 96,20C120,60 118,96 90,104H-40C-70,80 -60,10 -30,-20z', '#F08A9C', {
    inside: line('M-20,6Q30,-26 84,30M-40,50Q30,16 106,70', '#FFFFFF', 9),
  }),
  cel('M-84,60C-40,34 40,50 70,104H-96C-100,90 -96,70 -84,60z', '#F2B45A', {
    inside: line('M-66,66L-70,104M-24,58L-22,104M20,64L30,104', '#DB9438', 8),
  }),
  prop('socks', 66, { x: 96, y: -10, turn: 14 }),
  prop('briefs', 66, { x: -50, y: -106, turn: -12 }),
);
/**
 * The handle ends at y 60 and the head begins near 50, so the head comes second and covers the
 * joint. It is a thing of its own and also a part of picture 8.
 */
const mop = stack(
  rod('M0,-90V60', '#B5713F', 9, { line: 4 }),
  cel('M-40,50Q0,36 40,50L52,96Q26,86 0,98Q-26,86 -52,96z', '#D9DEEC'),
);
/**
 * Bare, it is the stand in the room; picture 8 dresses it with mop, ribbon and hat. The hat sits
 * at y -100 because the pole ends there, so a change of height must be made in both places.
 */
const stand = rod('M0,-100V90M-40,90H40M0,-80Q-36,-90 -40,-60M0,-80Q36,-90 40,-60', '#B5713F', 8);
/**
 * Both views of the freezer carry this one plate, the near one at 1.3, so the reading can't differ
 * between the room and the last scene.
 */
const cold = plaque('-18℃', 30, { colour: '#2A2440', ink: '#7CE8FF' });
/** A chest freezer whose front is cut away: icicles, ice, and room for one. Origin in its middle. */
const freezer = stack(
  cel(roundRect(-196, -100, 392, 206, 22), '#F5F8FF', { shade: '#C9D3E8' }),
  fill(roundRect(-172, -92, 344, 176, 12), '#CDEBFA'),
  at(icicles(344, 66), -172, -92),
  [-140, -96, 110, 148].map((x, i) => prop('ice', 58, { x, y: 50 - (i % 2) * 8, turn: i * 20, line: 3 })),
  line(roundRect(-172, -92, 344, 176, 12), INK, 5),
  cel(roundRect(-208, -112, 416, 26, 12), '#FFFFFF'),
  at(cold, 110, -92),
);
/**
 * Each stick is drawn before its ice, which hides the 6 units where they overlap (x 26 to 32).
 * Both are centred on y + 8: the stick runs from y + 3 to y + 13, the ice from y - 5 to y + 21.
 * The white fallback satisfies the type of an indexed read; three heights meet three colours, so
 * it is not reached.
 */
const lollies = stack(
  [-30, -8, 16].map((y, i) =>
    stack(
      cel(roundRect(26, y + 3, 34, 10, 5), '#E8B87A', { line: 3.5 }),
      cel(roundRect(-46, y - 5, 78, 26, 12), ['#FF9AB5', '#FFE066', '#8FE0C0'][i] ?? '#FFFFFF', { line: 4 }),
    ),
  ),
);
/**
 * Lid and foot come last, because they lie over the body's edges: the lid spans y -50 to -34
 * across the top edge at -36, the foot 34 to 48 across the bottom edge at 36. It is exported as
 * `pot`, the name the scene and the rules use.
 */
const kettle = stack(
  line('M-64,-44q-12,-12 0,-24t0,-24M-46,-50q-10,-12 0,-22', '#FFFFFF', 7),
  rod('M34,-34Q70,-30 56,24', '#5A6078', 8),
  cel('M-34,-36H34L46,36H-46z', '#E8EDF7', { shade: '#B9C2D6' }),
  cel('M-38,-20L-66,-34L-60,-14L-42,6z', '#E8EDF7', { line: 4 }),
  cel(roundRect(-30, -50, 60, 16, 7), '#5A6078'),
  cel(roundRect(-52, 34, 104, 14, 5), '#5A6078'),
);
/**
 * Exported as picture 2, which the scene also gives to the thing `bag`. A change here therefore
 * alters what the player drags onto the pile.
 */
const laundry = stack(
  line('M0,-80V-50', '#3D2436', 7),
  cel('M-50,-50H50L60,60Q0,80 -60,60z', '#7CC7E8', { inside: line('M-50,-34H50', '#FFFFFF', 6) }),
  at(words('洗', 44, { colour: '#FFFFFF' }), 0, 14),
);

/**
 * The room and the near view in `berth` both start their gradient from this colour, so the wall
 * stays the same after the cut. The stripes are written out in each of them and have to be changed
 * together.
 */
const WALL = '#F7D9B0';
/** A bunk under the ceiling, a door to the stairs, a floor of blue tiles. */
const room = ownScene(
  fill('M0,0H1000V500H0z', gradient([WALL, '#FBE6C8'], { end: 0.6 })),
  fill([60, 220, 380, 540, 700, 860].map((x) => `M${x},0h14V500h-14z`).join(''), '#F2CD9E'),
  cel('M-20,500H1020V800H-20z', '#9FB8D6', { inside: line('M-20,512H1020', '#D5E3F2', 12) }),
  line(
    'M-20,580H1020M-20,668H1020M180,500L120,800M330,500L300,800M480,500V800M640,500L670,800M800,500L860,800',
    '#86A2C6',
    5,
  ),
  cel(roundRect(546, 176, 176, 330, 6), '#B5713F'),
  fill(roundRect(560, 190, 148, 316, 2), '#4A3F6E'),
  line('M560,440H708M576,400H692M592,362H676M606,328H662', '#8A7FB8', 9),
  fill(ellipse(634, 214, 30, 14), '#FFE08A', { opacity: 0.8 }),
  rod('M416,300V516M120,300V516', '#C98A4E', 12, { line: 5 }),
  cel(roundRect(80, 300, 352, 26, 8), '#C98A4E'),
  cel(roundRect(88, 266, 334, 40, 16), '#FFFFFF', { shade: '#D9D3EC' }),
  at(pillow(86), 140, 252),
);
/** On her way up: the hat first. */
const climbing = bust({ ...WARDEN, mood: 'angry', wears: [['peaked', '#3F5183']], armsDo: ['hold', 'hold'] }, 150);
/**
 * Tail, head and flipper are separate shapes in `inBed`, with the quilt drawn between them. One
 * colour makes them read as one body.
 */
const HEAD = '#D3DFE6';
/** Nobody has registered these two: they have seen the fish. */
const pup = (look: number) =>
  stack(
    cel('M-52,60C-64,10 -52,-46 0,-48C52,-46 66,10 54,60z', '#F4F8FB', { shade: '#C6D3DD' }),
    fill([-22, 22].map((x) => ellipse(x, -10, 10, 12)).join(''), INK),
    fill([-22, 22].map((x) => ellipse(x + look * 4, -15, 4)).join(''), '#FFFFFF'),
    cel(ellipse(0, 24, 11, 13), '#D9455A', { line: 4 }),
    fill(ellipse(0, 6, 8, 6), INK),
    line('M-30,14h-26M-29,22l-24,6M30,14h26M29,22l24,6', INK, 3),
  );
/** In bed: a towel on the brow, the chin on the quilt. */
const inBed = (...others: Drawing[]) =>
  stack(
    cel('M520,60C580,30 600,-40 590,-84C620,-70 634,-50 636,-30C656,-46 682,-40 690,-24C668,0 640,70 590,110z', HEAD),
    cel('M-96,96C-120,20 -96,-88 0,-92C96,-88 124,20 100,96z', HEAD, { shade: '#A9BCC9' }),
    cel(ellipse(0, 24, 50, 34), '#F2F6FA', { line: 4 }),
    cel('M-13,2Q0,-8 13,2Q8,16 0,17Q-8,16 -13,2z', INK),
    line('M0,17V28M0,28Q-12,40 -22,30M0,28Q12,40 22,30', INK, 5),
    line('M-66,16h-46M-64,30l-44,12M66,16h46M64,30l44,12', INK, 4),
    line('M-58,-14q12,12 24,0M34,-14q12,12 24,0', INK, 6),
    fill(ellipse(-66, 14, 13, 8) + ellipse(66, 14, 13, 8), '#FF9AA4', { opacity: 0.6 }),
    cel('M-84,-64Q0,-110 84,-64L76,-26Q0,-62 -76,-26z', '#FFFFFF', {
      inside: line('M-78,-46Q0,-86 78,-46', '#7CC7E8', 9),
    }),
    others,
    // It lies on a back, two bellies and a tail, and has slipped.
    cel(
      'M-118,66Q-60,46 0,58Q70,50 108,78Q126,58 174,62Q226,60 244,86Q300,70 352,86Q374,60 424,60Q476,60 492,84Q530,92 548,128Q566,160 540,178Q500,196 460,176Q400,198 340,178Q270,200 200,178Q130,200 60,178Q0,198 -60,178Q-112,192 -134,164Q-146,110 -118,66z',
      '#F0808E',
      {
        inside: stack(
          line(
            'M-126,84Q-60,64 0,76Q70,68 108,96Q126,76 174,80Q226,78 244,104Q300,88 352,104Q374,78 424,78Q476,78 492,102Q530,110 552,140',
            '#FFD6E2',
            20,
          ),
          line(
            'M108,104Q120,140 104,178M244,112Q262,140 250,176M352,112Q340,146 350,174M492,112Q484,140 496,170',
            '#C9566C',
            6,
          ),
          fill([-70, 20, 180, 300, 424].map((x, i) => ellipse(x, 132 + (i % 2) * 12, 12)).join(''), '#FFD6E2'),
        ),
      },
    ),
    // A flipper keeps the little ones warm.
    cel('M44,62Q100,58 146,84Q206,98 236,122Q242,142 212,142Q128,148 78,122Q44,104 44,62z', HEAD, {
      shade: '#A9BCC9',
      inside: line('M206,112L232,124M196,124L220,134', '#A9BCC9', 5),
    }),
  );
/** The same freezer from near: its rim, and the frost behind the bed. */
const berth = ownScreen(
  fill('M0,0H1000V1000H0z', gradient([WALL, '#FBE6C8'], { end: 0.6 })),
  fill([60, 220, 380, 540, 700, 860].map((x) => `M${x},0h14V1000h-14z`).join(''), '#F2CD9E'),
);
/**
 * Drawn in the coordinates of the whole screen, 1000 wide, which is why the scene puts it at 0, 0.
 * The white frame is a U with its opening from x 158 to 842; the ice behind it runs from 150 to
 * 850, so the frame covers its edges. The scene lists it after the two people and before pillow
 * and patient: they stand behind the rim, the bed lies in front of it.
 */
const front = stack(
  cel('M150,900H850V1330H150z', '#CDEBFA'),
  [190, 250, 760, 812].map((x, i) => prop('ice', 86, { x, y: 1090 - (i % 2) * 40, turn: i * 25 })),
  at(icicles(700, 130), 150, 900),
  cel('M100,900H158V1290H842V900H900V1400H100z', '#F5F8FF', { shade: '#C9D3E8' }),
  cel(roundRect(84, 866, 832, 46, 20), '#FFFFFF'),
  at(cold, 770, 890, { scale: 1.3 }),
);

/**
 * The scene asks for these by key, so a renamed key must be renamed there too. Some serve twice: 1
 * and 7 are also `bones` and `papers`, 4 is the lodger in the freezer, 8 the waiter in the last
 * scene. Sizes depend on each other as well: `floor` is 196 by 124 over a `hole` of 176 by 112, so
 * it overlaps by 10 at the sides and 6 above and below. `patient` hands two pups to `inBed`, which
 * draws them before the quilt so that it covers them; the banner hands over none.
 */
export default pictures('f21912', {
  bg: room,
  trash: bin({ width: 100 }),
  stand,
  freezer,
  hole: cel(roundRect(-88, -56, 176, 112, 6), '#5A4A42'),
  student: guest('大学生', { ...STUDENT, mood: 'scared', pose: 'sit', look: 1, armsDo: ['cheeks', 'cheeks'] }),
  pot: kettle,
  /** Somebody has written on it with a finger. */
  fog: stack(
    fill(roundRect(-170, -86, 340, 168, 12), '#F1FAFF', { opacity: 0.9 }),
    at(words('没人', 60, { colour: '#A9D3EA' }), 0, 4, { turn: -4 }),
  ),
  climbing,
  floor: cel(roundRect(-98, -62, 196, 124, 4), '#B9CDE6', { inside: line('M-98,0H98M0,-62V62', '#86A2C6', 5) }),
  pile,
  mop,
  seal: stack(seal, prop('thermometer', 66, { x: -34, y: -40, turn: 70 })),
  towel: stack(
    line('M0,-74V-58M-50,-56H50', '#3D2436', 9),
    cel('M-44,-54H44V46Q0,58 -44,46z', '#FFFFFF', { inside: line('M-44,20H44M-44,4H44', '#7CC7E8', 8) }),
  ),
  cooler: centred(waterCooler()),
  drops: prop('droplet', 40),
  list: stack(
    cel(roundRect(-230, -290, 460, 580, 16), '#FFF6E3'),
    at(words('鱼订单', 60, { colour: '#2B5F9B' }), 0, -220),
  ),
  line1: order('早饭 十条'),
  line2: order('午饭 二十条'),
  line3: order('点心 八条'),
  line4: order('晚饭 三十条'),
  line5: order('半夜饿 五条'),
  piece1: tileOf([
    [-26, -24],
    [22, -24],
    [26, 20],
    [-24, 24],
  ]),
  piece2: tileOf([
    [-26, -22],
    [26, -26],
    [20, 24],
    [-20, 20],
  ]),
  piece3: tileOf([
    [-22, -26],
    [26, -20],
    [24, 24],
    [-26, 18],
  ]),
  piece4: tileOf([
    [-40, -22],
    [36, -24],
    [40, 22],
    [-34, 24],
  ]),
  piece5: tileOf([
    [-36, -24],
    [40, -20],
    [34, 24],
    [-40, 20],
  ]),
  dasao: guest('宿管阿姨', { ...WARDEN, wears: [['peaked', '#3F5183']], mood: 'doubt', pose: 'hips' }),

  berth,
  front,
  patient: inBed(at(pup(1), 174, 14, { turn: 6 }), at(pup(-1), 424, 6, { turn: -8 })),
  pillow: at(lollies, 0, 0, { scale: 2.2 }),
  bends: halfHidden(
    guest('宿管阿姨', {
      ...WARDEN,
      wears: [['peaked', '#3F5183']],
      mood: 'love',
      face: { eyes: 'open' },
      shadow: false,
      armsDo: [{ to: [-112, 250] }, { to: [74, 152] }],
      holds: [at(note(['4号床', '海豹'], { width: 124, height: 112, size: 32 }), -34, -56)],
    }),
    120,
  ),
  fish: prop('fish', 170, { y: 84, turn: -70 }),
  hides: halfHidden(guest('大学生', { ...STUDENT, mood: 'scared', look: -1, armsDo: ['cheeks', 'hips'] }), 130),
  1: stack(
    rod('M-44,0H34M-24,-18V18M-4,-20V20M16,-16V16', '#FFFFFF', 7, { line: 4 }),
    cel('M34,-18L64,0L34,18z', '#FFFFFF'),
    cel('M-44,0L-64,-16V16z', '#FFFFFF'),
  ),
  2: laundry,
  3: tileOf([
    [-40, -26],
    [40, -26],
    [40, 26],
    [-40, 26],
  ]),
  4: stack(at(lollies, -96, 34), at(seal, 4, 10, { scale: 0.72 })),
  5: stack(
    note(['鱼订单'], { width: 120, height: 120, size: 32, turn: 4 }),
    cel(ellipse(4, -46, 9), C.red, { line: 4 }),
  ),
  6: cel('M-44,-26H44V26Q0,38 -44,26z', '#CDEBFA', { inside: line('M-44,8H44', '#7CC7E8', 8) }),
  7: stack(
    [-34, 0, 34].map((x, i) =>
      at(cel(roundRect(-20, -32, 40, 64, 6), ['#FF9AB5', '#7CC7E8', '#FFE066'][i] ?? '#FFFFFF'), x, i % 2 ? -6 : 6, {
        turn: i * 24 - 24,
      }),
    ),
  ),
  8: stack(stand, at(mop, 0, 0, { scale: 0.9 }), prop('ribbon', 44, { y: 26 }), prop('top-hat', 56, { y: -100 })),
  banner: poster('#7FB9DC', 'rays', [inBed(), 120, 96, { scale: 0.8 }]),
});
