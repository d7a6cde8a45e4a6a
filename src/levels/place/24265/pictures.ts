/** Heaven's gate, Monday, seven in the morning: the cloud is cut open, and the earth's jobs show in its holes. */
import {
  at,
  bust,
  C,
  card,
  cel,
  clipTo,
  creature,
  type Drawing,
  dressUp,
  effect,
  ellipse,
  fill,
  guest,
  head,
  line,
  type Mood,
  overEdge,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  plaque,
  prop,
  rod,
  roundRect,
  row,
  stack,
  swimRing,
  whistle,
  words,
} from '../../../../kit/index.ts';

const bunny = stack(
  [-9, 9].map((x) => cel(ellipse(x, -38, 7, 18), '#FFFFFF')),
  cel(roundRect(-27, -26, 54, 56, 15), '#FFFFFF'),
  fill(ellipse(-9, -6, 3.4) + ellipse(9, -6, 3.4), '#3D2436'),
  cel(ellipse(0, 4, 4, 3), C.pink, { line: 1 }),
);
/** Little red flowers of paper on white rounds, one of them peeling off. */
const sticker = stack(
  cel('M-20,0A20,20 0 1 1 12,16L4,8L-2,20A20,20 0 0 1 -20,0z', '#FFFFFF', { line: 3.5 }),
  [0, 1, 2, 3, 4].map((i) => {
    // A fifth of a circle for each petal, less a quarter turn so that the first points up: i = 0
    // gives (0, -9) once the ring is moved up by 2.
    const turn = (i * 2 * Math.PI) / 5 - Math.PI / 2;
    return fill(ellipse(Math.cos(turn) * 7, Math.sin(turn) * 7 - 2, 6), C.red);
  }),
  fill(ellipse(0, -2, 4.5), C.yellow),
);
/**
 * The stickers are about 40 wide and 34 apart, so they overlap. x / 2 fans the outer two out by 17
 * degrees, and the odd index lifts the middle one by 10.
 */
const flower = stack([-34, 0, 34].map((x, i) => at(sticker, x, i % 2 ? -10 : 0, { turn: x / 2 })));
/**
 * The head reaches x 45 and the beak starts at 42, so the head has to come after it to hide where
 * they join.
 */
const duck = stack(
  cel('M-40,-2Q-52,-20 -34,-20Q-20,-12 4,-12Q34,-14 34,8Q30,32 -4,32Q-38,32 -40,-2z', '#FFD23F', {
    inside: line('M-10,8Q6,20 20,4', '#E0A020', 5),
  }),
  cel('M42,-26L62,-20L42,-12z', '#FF8A3C', { line: 4 }),
  cel(ellipse(22, -26, 23), '#FFD23F'),
  fill(ellipse(29, -31, 4), '#3D2436'),
);
/**
 * The knob sits at the left end of its slot and the arrow points right, the way solution.ts swipes
 * it.
 */
const device = stack(
  cel(roundRect(-40, -26, 80, 52, 14), C.purple),
  rod('M-22,4H22', '#FFFFFF', 5, { line: 3.5 }),
  cel(ellipse(-20, 4, 11), C.yellow, { line: 3 }),
  line('M6,-12l10,5l-10,5', '#FFFFFF', 4),
);
/** With a pocket for three who cry. */
const apron = stack(
  line('M-20,-34Q0,-62 20,-34M-34,0Q-58,2 -62,20M34,0Q58,2 62,20', '#E86A8C', 7),
  cel('M-22,-36H22L26,-4Q42,0 44,8V46Q0,58 -44,46V8Q-42,0 -26,-4z', '#FFC3D6', { line: 5 }),
  cel(roundRect(-28, 10, 56, 30, 8), '#FFFFFF', { line: 4 }),
);
const shoes = (name: string, size = 46) => row([prop(name, size, { flip: true }), prop(name, size)], 2);

/** The cloud, cut from the side: its upper edge at y 0, as deep as the picture. */
const cloud = (depth: number) =>
  cel(
    path`M-20,${depth}V-10Q40,-60 120,-22Q190,-62 270,-18Q360,-52 430,-14Q500,-48 570,-14Q650,-56 730,-18Q810,-62 880,-22Q960,-60 1020,-10V${depth}z`,
    '#FFFFFF',
    {
      inside: stack(
        fill(path`M-20,70Q90,30 200,74T430,70T660,74T880,66T1040,74V${depth}H-20z`, '#E9E4FA'),
        fill(path`M-20,190Q90,160 200,194T430,190T660,194T880,186T1040,194V${depth}H-20z`, '#D3CBF0'),
      ),
    },
  );

/**
 * Radius of a hole, and the measure for its rim and sign. The background limits it: the shaded
 * disc is R + 15 = 107, about 111 once scaled by 1.04, so two neighbours take 223 of the 228
 * between their centres. From 95 on they would overlap.
 */
const R = 92;
/**
 * Parts are painted in the order given, so backgrounds go first. Their rectangles reach out to 110
 * and the clip cuts them to the circle; the white rim follows, to lie round the cut edge.
 */
const seen = (...parts: Parameters<typeof stack>) =>
  stack(
    fill(ellipse(0, 0, R + 15), '#B9AEE2'),
    clipTo(stack(parts), ellipse(0, 0, R)),
    rod(ellipse(0, 0, R + 6), '#FFFFFF', 11),
  );
/**
 * Stacked on the hole and not handed to seen(): its middle is at y 96, beyond the clip at 92, and
 * its lower half would be cut away.
 */
const sign = (text: string, colour: string) =>
  at(plaque(text, 27, { width: 116, height: 36, colour, ink: '#FFFFFF' }), 0, R + 4);
const small = (look: PersonOptions, x: number, y: number, scale = 0.4) => at(bust(look, 60), x, y, { scale });
/**
 * The boy who runs away is child('laugh', 'tuft', C.green) with the badge in runaway, floats,
 * returned and again. Change these arguments in all four, or he is no longer the same child from
 * one picture to the next.
 */
const child = (mood: Mood, hair: PersonOptions['hair'], colour: string): PersonOptions => ({
  age: 'child',
  outfit: 'kid',
  hair,
  colour,
  mood,
});
/**
 * The ink is the orange of the nursery's sign and of the dashed outline in it, so a new colour has
 * to go to all of them.
 */
const badge = at(plaque('小班', 30, { width: 76, height: 42, colour: '#FFF6E3', ink: '#E8673F' }), 0, -8);
/** What one sees of the earth through the three holes: each has somebody's working day in it. */
const nursery = stack(
  seen(
    fill('M-110,-110H110V110H-110z', '#FFE59A'),
    fill('M-110,30H110V110H-110z', '#F2A65E'),
    prop('teddy-bear', 40, { x: 0, y: -56 }),
    small(child('cry', 'twin', C.pink), -48, 56),
    small(child('cry', 'spiky', C.blue), 0, 84),
    // Somebody is missing: his place has his outline.
    fill(ellipse(46, 34, 23) + path`M18,90Q20,58 46,58Q72,58 74,90z`, '#FFF6E3'),
    line(ellipse(46, 34, 23), '#E8673F', 5, { dash: '9 7' }),
    at(words('？', 34, { colour: '#E8673F' }), 46, 35),
  ),
  sign('幼儿园', '#E8673F'),
);
/**
 * The monitor ends at y 2, where the table top begins. In the office it comes after the people, so
 * that it stands before them.
 */
const screen = (x: number, y: number) =>
  at(stack(cel(roundRect(-26, -34, 52, 36, 5), '#3F4A6E'), cel(roundRect(-34, 2, 68, 12, 3), '#F0B878')), x, y);
const worker: PersonOptions = { outfit: 'shirt', mood: 'doubt' };
/**
 * One man through four pictures: sleeper, soaked, sinks and off. The crew cut is what stays, while
 * the mood and, in the water, the outfit are set anew.
 */
const TIRED: PersonOptions = { ...worker, hair: 'crew', shadow: false };
/**
 * Placed for asleepAtWork, so at y -40 they are above his head at -22. Handed in as an extra, they
 * leave the head where it is in sleeper.
 */
const drops = prop('sweat-droplets', 44, { x: 34, y: -40 });
const towel = cel(roundRect(-46, -14, 92, 16, 6), '#FFFFFF', {
  line: 4,
  inside: line('M-34,-16v20M34,-16v20', C.blue, 5),
});
/** With his cheek on the table; the origin is the table's edge. */
const asleepAtWork = (...more: Drawing[]) =>
  stack(at(head({ ...TIRED, mood: 'sleep' }), -4, -22, { scale: 0.44, turn: -72 }), more);
/**
 * Nobody sits at the desk in the middle: the scene lays sleeper, soaked and seat over it. Its top
 * at 76 comes to 582 + 76 * 1.04, about 661, in the background, so moving the office or the desk
 * means moving their spots too.
 */
const office = stack(
  seen(
    fill('M-110,-110H110V110H-110z', '#CFE3F5'),
    [-60, 0, 60].map((x) => fill(path`M${x - 22},-90h44v46h-44z`, '#FFFFFF')),
    small({ ...worker, hair: 'receding', mood: 'doubt' }, -46, 30, 0.36),
    small({ ...worker, sex: 'f', hair: 'bob', mood: 'sad' }, 46, 30, 0.36),
    screen(-46, 40),
    screen(46, 40),
    cel(roundRect(-60, 76, 120, 30, 4), '#F0B878', { line: 4 }),
  ),
  sign('写字楼', '#4F6FB8'),
);
const swimmer = (mood: Mood, x: number, y: number, colour: string) =>
  at(bust({ age: 'child', outfit: 'trunks', wears: [['bathingCap', colour]], mood }, 12), x, y, { scale: 0.38 });
/**
 * The ropes are one path drawn twice: white in full, then red in dashes of 13 with gaps of 13,
 * through which the white shows. The waves are last, to lie over the swimmers.
 */
const pool = stack(
  seen(
    fill('M-110,-110H110V110H-110z', '#6FD3F2'),
    line('M-40,-100L-66,110M40,-100L66,110', '#FFFFFF', 7),
    line('M-40,-100L-66,110M40,-100L66,110', C.red, 7, { dash: '13 13' }),
    swimmer('scared', 0, -18, C.yellow),
    swimmer('scared', -66, 40, C.red),
    swimmer('shock', 64, 50, C.green),
    line('M-96,8q12,-8 24,0t24,0M-22,-14q12,-8 24,0t24,0M34,24q12,-8 24,0t24,0', '#FFFFFF', 5),
  ),
  sign('游泳馆', '#2F9AA8'),
);

/** Heaven's own clock, as large as the gate is wide. */
const clock = (time: string) =>
  stack(
    cel(roundRect(-180, -52, 360, 104, 12), '#2A2440'),
    cel(roundRect(-196, -66, 392, 22, 8), '#F2B93B'),
    at(words(time, 92, { colour: '#7CF2A0' }), 0, 4),
  );
/** What it hangs between. Origin on the ground. */
const gate = stack(
  [-1, 1].map((side) =>
    cel(roundRect(side * 119 - 15, -340, 30, 350, 6), '#D8404F', {
      inside: fill(path`M${side * 119 - 15},-340h10v360h-10z`, '#F0706A'),
    }),
  ),
);
/**
 * Mood and pose are added in again. There the boy is painted before him and the two legs after
 * him, which is what puts the child on his shoulders.
 */
const gatekeeper: PersonOptions = { as: 'general', wears: ['opera', 'beard'], hairColour: '#8A5A4A', shadow: false };
/**
 * These three looks serve the heap, which takes plain options and not what dressUp has built. A
 * spread replaces wears as a whole: she keeps her hairpins only because the heap names no other
 * wears for her.
 */
const CHANG: PersonOptions = { sex: 'f', hair: 'bun', wears: ['hairpins'] };
const ZHI: PersonOptions = { sex: 'f', hair: 'bun', hairColour: '#9A4F3C' };
/**
 * Hair, hair colour and the colour of the clothes repeat what dressUp gets for her and have to
 * follow it, or somebody else comes back.
 */
const LONG: PersonOptions = {
  sex: 'f',
  hair: 'twin',
  hairColour: '#2F9AA8',
  outfit: 'tee',
  colour: '#9BE3DC',
  legs: '#5FC6C0',
};
const cab = stack(
  cel('M-80,24Q-104,-8 -66,-18Q-58,-54 -20,-44Q14,-70 40,-36Q84,-40 82,-2Q96,24 66,26z', '#FFFFFF'),
  at(plaque('云A001', 22, { height: 30, colour: '#3F6FC8' }), 0, 4),
);

/**
 * Both sinks and off are built here, so one can give way to the other without a jump. The waves
 * come after him, to lie in front. The bubble without its tail runs from -34 to 30, so its middle
 * is at -2, and the words go to -236 - 2 = -238.
 */
const inPool = (who: Drawing, cry: string) =>
  creature(
    '打工人',
    at(
      stack(
        who,
        line('M-110,16q18,-14 36,0t36,0t36,0t36,0t36,0t36,0', '#FFFFFF', 9),
        at(cel('M-96,-34H96V30H-10L-34,56L-40,30H-96z', '#FFFFFF', { line: 5 }), -70, -236),
        at(words(cry, 44, { colour: '#3F6FC8' }), -70, -238),
      ),
      0,
      0,
      { scale: 0.56 },
    ),
  );
/** So many rewards in one day. */
const stuck = stack(at(sticker, -44, 22, { turn: -14 }), at(sticker, 46, 20, { turn: 20 }), at(sticker, 4, -32));
/** Where heaven ends. */
const brink = cel('M-390,260V8Q-260,-12 -130,4Q0,-12 130,4Q260,-12 390,8V260z', '#FFFFFF', {
  inside: fill('M-390,60Q-260,34 -130,62T130,62T390,60V260H-390z', '#E9E4FA'),
});

/**
 * Scene and rules use many of these keys, so rename them together. A plain number after the
 * dressUp spreads, such as 1, replaces what they gave under that key and has to stay below them.
 * In the background the cloud comes after the gate to hide its feet, and the holes after the
 * cloud. In home two gates 96 apart pass for one with longer posts, from about 549 down to 1212.
 */
export default pictures('f24265', {
  bg: ownScene(
    '#8FC4F5',
    fill(ellipse(500, 330, 330, 260), '#B9DCFB'),
    fill(ellipse(500, 330, 220, 180), '#D9EEFF'),
    at(gate, 500, 486),
    at(cloud(440), 0, 450),
    at(nursery, 272, 582, { scale: 1.04 }),
    at(office, 500, 582, { scale: 1.04 }),
    at(pool, 728, 582, { scale: 1.04 }),
  ),
  cab,
  rabbit: prop('rabbit', 74),
  clock: clock('7:00'),
  later: at(clock('7:01'), 0, 0, { scale: 1.62 }),
  ...dressUp(
    'chang',
    '嫦娥',
    { sex: 'f', as: 'fairy', mood: 'happy', look: 1, armsDo: [undefined, 'wave'] },
    {
      1: { outfit: 'apron', colour: '#FFC3D6' },
      2: ['face', at(flower, 0, -46)],
      3: ['feet', shoes('running-shoe')],
      4: ['neck', at(whistle(38), 0, 44)],
      5: ['leftHand', at(bunny, 0, 36)],
    },
  ),
  ...dressUp(
    'zhi',
    '织女',
    {
      sex: 'f',
      as: ['fairy', '#FFD9E6'],
      hair: 'bun',
      hairColour: '#9A4F3C',
      mood: 'calm',
      armsDo: ['hips', undefined],
      beams: 'smug',
    },
    {
      6: { outfit: 'shirt' },
      7: ['lanyard', C.blue],
      8: ['backpack', C.red],
      9: ['neckTowel', '#FFFFFF'],
      10: ['rightHand', at(device, 22, -14, { scale: 1.3 })],
      suit: { outfit: 'suit' },
    },
  ),
  ...dressUp(
    'long',
    '龙女',
    {
      sex: 'f',
      hair: 'twin',
      hairColour: '#2F9AA8',
      outfit: 'fairy',
      colour: '#9BE3DC',
      wears: ['horns'],
      mood: 'laugh',
      armsDo: ['up', undefined],
      look: -1,
    },
    {
      11: ['bathingCap', '#3DB4F2'],
      12: ['swimRing', C.yellow],
      13: ['leftHand', at(duck, 0, -18)],
      14: ['feet', shoes('thong-sandal')],
      15: ['rightHand', prop('megaphone', 70)],
    },
  ),
  1: apron,
  smoke: effect('smoke').parts.thing ?? stack(),
  /** Eight hours below, one minute above. */
  home: ownScreen(
    '#8FC4F5',
    fill(ellipse(500, 800, 400, 340), '#B9DCFB'),
    fill(ellipse(500, 800, 270, 240), '#D9EEFF'),
    [1196, 1100].map((y) => at(gate, 500, y, { scale: 1.62 })),
    at(cloud(800), 0, 1040),
  ),
  /** Out of the hole and off to the pool, with a ring on: only his badge tells whose he is. */
  runaway: guest('小孩', {
    ...child('laugh', 'tuft', C.green),
    pose: 'run',
    armsDo: ['up', 'up'],
    look: 1,
    tilt: 8,
    shadow: false,
    wears: [['swimRing', C.pink]],
    bears: { chest: badge },
  }),
  floats: creature(
    '小孩',
    at(
      stack(
        swimRing('back', C.pink),
        at(bust({ ...child('laugh', 'tuft', C.green), pose: 'cheer', bears: { chest: badge } }, 50), 0, 4),
        swimRing('front', C.pink),
        at(cel('M-62,-34H62V26H44L66,54L14,26H-62z', '#FFFFFF', { line: 5 }), -128, -128),
        at(words('嘎！', 46, { colour: '#E8673F' }), -128, -132),
      ),
      0,
      0,
      { scale: 0.62 },
    ),
  ),
  returned: creature(
    '回来的',
    at(bust({ ...child('laugh', 'tuft', C.green), bears: { chest: badge } }, 60), 0, 0, { scale: 0.42 }),
  ),
  sleeper: creature('打工人', asleepAtWork()),
  soaked: creature('打工人', asleepAtWork(drops)),
  towel,
  /** Her chance, as long as he swims. */
  seat: at(plaque('空位', 28, { width: 84, height: 42, colour: '#5CC94C', ink: '#FFFFFF' }), 0, 0),
  /** In his tie, and nobody's child: he has never learnt it. */
  sinks: inPool(at(bust({ ...TIRED, outfit: 'suit', mood: 'shock', armsDo: ['up', 'up'] }, 20), 0, 22), '不会游！'),
  off: inPool(
    stack(
      swimRing('back', C.yellow),
      at(bust({ ...TIRED, outfit: 'suit', mood: 'laugh', armsDo: ['up', 'up'] }, 50), 0, 4),
      swimRing('front', C.yellow),
    ),
    '下班！',
  ),
  /** He has come up with them, and a minute of him is enough. */
  again: creature(
    '门神',
    stack(
      at(
        person({
          ...child('laugh', 'tuft', C.green),
          armsDo: ['up', 'up'],
          holds: [undefined, at(duck, 0, -20)],
          bears: { chest: badge },
          shadow: false,
        }),
        0,
        -318,
      ),
      person({ ...gatekeeper, mood: 'shock', pose: 'shrug' }),
      // His heels drum on the armour.
      [-1, 1].map((side) =>
        stack(
          rod(path`M${side * 58},-244Q${side * 62},-210 ${side * 46},-184`, '#F4C79C', 22),
          cel(ellipse(side * 44, -172, 22, 15), C.red),
        ),
      ),
    ),
  ),
  /** Back over the edge, each with her day in her face. */
  heap: creature(
    '嫦娥',
    overEdge(
      brink,
      [
        { ...CHANG, outfit: 'apron', colour: '#FFC3D6', mood: 'dizzy', bears: { face: stuck } },
        { ...ZHI, outfit: 'suit', mood: 'sleep', wears: ['hairpins', ['lanyard', C.blue]] },
        { ...LONG, mood: 'cry', wears: ['horns', ['bathingCap', '#3DB4F2']] },
      ],
      { scale: 0.98 },
    ),
  ),
  banner: card.plain(
    card.ground('rays', '#8FB8F0'),
    [head({ sex: 'f', hair: 'bun', wears: ['hairpins'], mood: 'scared', look: 1 }), 104, 112, { scale: 0.84 }],
    [at(cel(roundRect(-52, -74, 104, 148, 12), '#3F4A7D'), 0, 0), 232, 96],
    [cel(roundRect(-40, -28, 80, 56, 6), '#2A2440'), 232, 62],
    [words('7:00', 30, { colour: '#7CF2A0' }), 232, 62],
    [words('打卡', 34, { colour: '#FFFFFF' }), 232, 118],
    [
      cel('M-20,40Q-40,22 -22,8Q-20,-14 4,-8Q22,-26 40,-6Q64,-8 60,14Q76,34 50,40z', '#FFFFFF'),
      60,
      158,
      { scale: 1.6 },
    ],
  ),
});
