/** A yard of used cars at half past five: one car, four colours, and for once his own. */
import {
  at,
  bunting,
  bust,
  C,
  card,
  cel,
  clock,
  type Drawing,
  ellipse,
  fill,
  guest,
  handprint,
  LOOKS,
  line,
  overEdge,
  ownScreen,
  type PersonOptions,
  pictures,
  plaque,
  priceTag,
  prop,
  repaired,
  rod,
  roundRect,
  sparrow,
  stack,
  words,
} from '../../../../kit/index.ts';

const wheel = (x: number) =>
  at(
    stack(
      cel(ellipse(0, 0, 60), '#4A4262'),
      cel(ellipse(0, 0, 33), '#D5D9E6', { line: 4 }),
      line('M0,-22V22M-22,0H22', '#8C90A8', 6),
      cel(ellipse(0, 0, 9), '#8C90A8', { line: 3 }),
    ),
    x,
    -58,
  );
const GLASS = '#CDEBFA';
const HINGED = 'M-156,-182H-26V-66H-118Q-124,-112 -156,-120z';
const FRONT = 'M-18,-182H120V-66H-18z';

/** The door at the back: it came from a pink car, and hangs on its wrong side. */
const shutDoor = stack(cel(HINGED, '#FF86AE'), line('M-58,-156h20', '#3D2436', 8));
const openDoor = stack(
  cel('M0,-190L-78,-164V-26L0,-58z', '#FF86AE', { inside: fill('M-14,-100L-64,-84V-48L-14,-66z', '#E0628E') }),
  cel('M0,-292L-66,-268L-78,-164L0,-190z', GLASS, { line: 5 }),
);

/** 640 wide, its bonnet 192 and its roof 306 above the ground; origin between the wheels. */
const carWith = (...riders: Drawing[]) =>
  stack(
    cel('M-150,-186Q-128,-300 -84,-306H54Q110,-302 150,-190z', '#F3EEE2'),
    cel('M-136,-192Q-118,-280 -80,-288H-28V-192z', GLASS, { line: 5 }),
    cel('M-10,-192V-288H50Q94,-284 126,-192z', GLASS, {
      line: 5,
      inside: line('M20,-200L60,-290M44,-200L84,-290', '#FFFFFF', 9),
    }),
    riders,
    cel('M-318,-58V-150Q-314,-184 -262,-188H-140V-58z', '#4FB3F0'),
    cel('M112,-58V-190L262,-180Q312,-168 318,-118V-58z', '#5CC94C'),
    fill(HINGED, '#4A3550'),
    cel('M-146,-84V-150Q-128,-160 -110,-150V-110H-40V-70H-118z', '#C98A5A', { line: 4 }),
    cel(FRONT, '#FFCB3D', { inside: line('M4,-156h20', '#3D2436', 8) }),
    cel(roundRect(-326, -74, 652, 22, 10), '#B9BFD2'),
    cel(ellipse(296, -134, 17, 21), '#FFF3B0'),
    cel(roundRect(-320, -158, 18, 40, 7), '#FF5C6A', { line: 4 }),
    wheel(-208),
    wheel(206),
  );
const car = stack(fill(ellipse(0, 2, 330, 20), '#3D2436', { opacity: 0.25 }), carWith());

/** Where what was borrowed went back, every evening. */
const returnBox = stack(
  fill('M-128,-62H116L170,62H-150z', '#FFFFFF', { opacity: 0.14 }),
  line('M-128,-62H116L170,62H-150z', '#FFF6E3', 11),
  at(words('还车处', 56, { colour: '#FFF6E3' }), 8, 14),
);

interface YardOptions {
  sky: string;
  low: string;
  ground: string;
  sun: readonly [x: number, y: number, size: number];
  hour: number;
  horizon: number;
}

const SKYLINE =
  'M-20,0V-70H60V-120H130V-50H210V-150H280V-90H370V-40H470V-110H540V-60H640V-140H710V-80H800V-120H880V-50H1020V0z';

/** The yard at the edge of the town. */
const yard = ({ sky, low, ground, sun: [x, y, size], hour, horizon }: YardOptions, ...things: (Drawing | false)[]) =>
  ownScreen(
    sky,
    fill(`M0,${horizon - 230}H1000V${horizon}H0z`, low),
    fill(ellipse(x, y, size * 1.35), '#FFF0B8', { opacity: 0.35 }),
    fill(ellipse(x, y, size), '#FFE89A'),
    at(fill(SKYLINE, '#C86A7E', { opacity: 0.55 }), 0, horizon),
    fill(`M0,${horizon}H1000V1750H0z`, ground),
    line(`M0,${horizon}H1000`, '#3D2436', 6),
    at(bunting(760, 50), 480, horizon - 190),
    at(
      stack(rod('M0,0V-150', '#8C90A8', 14, { line: 5 }), at(clock({ size: 130, hour, colour: C.red }), 0, -178)),
      790,
      horizon + 40,
    ),
    ...things,
  );

const tyres = (count: number): Drawing =>
  stack(
    Array.from({ length: count }, (_, i) =>
      at(
        stack(
          cel(roundRect(-66, -46, 132, 46, 20), '#4A4262'),
          line('M-40,-34v22M-14,-34v22M14,-34v22M40,-34v22', '#6E6588', 6),
        ),
        i % 2 ? 5 : 0,
        -i * 42,
      ),
    ),
  );

/** Pushed in, with a shadow above and light below. */
const dent = stack(
  fill(ellipse(0, 0, 46, 34), '#D99A22'),
  fill('M-44,-8Q-30,-34 0,-34Q30,-34 44,-8Q20,-20 0,-20Q-20,-20 -44,-8z', '#8A5A14'),
  line('M-34,20Q0,40 34,20', '#FFE9A0', 7),
  line('M-12,-14L-4,2L-14,16M16,-12L10,4', '#8A5A14', 5),
);
const bow = (long = 92) => stack(line(`M-20,30L-34,${long}M20,30L34,${long}`, '#C8283E', 19), prop('ribbon', 124));
const flower = (size: number) =>
  stack(
    cel(
      Array.from({ length: 8 }, (_, i) =>
        ellipse(Math.cos((i * Math.PI) / 4) * size * 0.3, Math.sin((i * Math.PI) / 4) * size * 0.3, size * 0.2),
      ).join(''),
      '#FF4B5C',
    ),
    cel(ellipse(0, 0, size * 0.18), '#FFCB3D', { line: 4 }),
  );
/** She lies under the car, her feet towards us. */
const soles = stack(
  rod('M-26,-150L-38,-6M26,-150L38,-6', '#4F7FC4', 52, { line: 5 }),
  [-42, 42].map((x) =>
    at(
      cel(roundRect(-30, -58, 60, 108, 28), '#8A5A3C', {
        inside: line('M-18,-36H18M-20,-20H20M-20,-4H20M-16,26H16', '#5E3A26', 7),
      }),
      x,
      14,
      { turn: x / 3 },
    ),
  ),
);
/** His legs have gone through the floor of the car, and run: white trousers, four metres an evening for three years. */
const runner = stack(
  rod('M40,-60L-60,60L-190,96', '#E4DDCB', 62),
  cel('M-186,60Q-168,96 -184,130L-214,196Q-240,214 -254,190Q-258,176 -244,150L-226,64Q-206,52 -186,60z', '#3D2F52'),
  rod('M60,-60L200,40L176,176', '#FFFFFF', 66),
  cel('M140,168H212Q276,170 280,206H140z', '#3D2F52'),
);
const MECHANIC = {
  sex: 'f',
  hair: 'tail',
  outfit: 'dungarees',
  colour: '#FFFFFF',
  legs: '#4F7FC4',
  shoes: '#8A5A3C',
  wears: [['headband', '#E8455E']],
  mood: 'smug',
  pose: 'sit',
} satisfies PersonOptions;

export default pictures('f24453', {
  bg: yard({ sky: '#FFC48A', low: '#FFD9A0', ground: '#B98F93', sun: [300, 640, 70], hour: 5.5, horizon: 760 }),
  /** Six o'clock: the sun is down to the roofs, and everything points to where somebody should be coming from. */
  six: yard(
    { sky: '#F2785C', low: '#FFA05C', ground: '#8E6478', sun: [330, 760, 230], hour: 6, horizon: 830 },
    at(returnBox, 690, 1130, { scale: 0.9 }),
  ),
  own: stack(
    fill(ellipse(20, 206, 330, 22), '#3D2436', { opacity: 0.25 }),
    at(runner, -60, 0, { turn: 3 }),
    at(stack(carWith(), shutDoor, at(bow(), 240, -186, { scale: 0.8 })), 0, 0, { turn: -5 }),
    line('M-420,-160h-70M-410,-90h-110M-420,-20h-60', '#FFF6E3', 10),
  ),
  place: returnBox,
  car,
  door: openDoor,
  shut: shutDoor,
  dent,
  print: at(handprint('#5A5470'), 0, 0, { scale: 1.5 }),
  bow: bow(),
  /** Who sells it gives it away. */
  flower: stack(
    flower(100),
    at(plaque('车行送', 25, { width: 104, height: 38, colour: '#FFF6E3', ink: '#D63A4E', line: 4 }), 0, 52),
  ),
  tyres: tyres(2),
  /** The front tyre is flat, and the car lies on whoever is under it. */
  flat: stack(
    cel('M-84,0Q-92,-34 -56,-40H56Q92,-34 84,0Q40,9 0,5Q-40,9 -84,0z', '#4A4262', {
      inside: line('M-60,-26Q-40,-14 -20,-24T20,-24T60,-26', '#7D739C', 6),
    }),
    line('M92,-30q14,-10 26,-2M96,-10q14,-4 24,6', '#FFF6E3', 6),
  ),
  sparrow: sparrow(),
  jia: repaired(
    'jiaHao',
    { mood: 'happy' },
    { head: ['right'] },
    {
      tag: ['rightHand', at(priceTag('99'), 6, 44, { scale: 0.8, turn: 80 }), false],
      flower: ['chest', false, at(flower(84), 0, 6)],
    },
  ),
  ma: repaired('rider', { mood: 'laugh', pose: 'sit' }, { rightArm: [{ to: [140, 146] }] }),
  legs: soles,
  master: repaired(
    '女师傅',
    { ...MECHANIC, holds: [undefined, prop('wrench', 70)] },
    {},
    {
      strap: [
        'pocket',
        at(
          stack(rod('M-16,-30Q44,-20 34,40', '#6FA6F2', 15), cel(roundRect(20, 32, 28, 24, 5), C.yellow, { line: 4 })),
          6,
          14,
        ),
        false,
      ],
    },
  ),
  /** The car is his, and nobody has told his legs. */
  waits: bust({ ...LOOKS.jiaHao, mood: 'shock', armsDo: ['up', 'up'], bears: { chest: flower(84) } }, 90),
  /** Who took every car back until today, and wants to go home. */
  clerk: guest('收车员', {
    outfit: 'worker',
    colour: '#4F7FC4',
    wears: [['cap', '#4F7FC4']],
    side: 'right',
    pose: 'run',
    mood: 'scared',
  }),
  plate: plaque('真的', 28, { width: 112, colour: '#3F74D0' }),
  pump: stack(
    line('M0,-90V-30M-34,-92H34', '#3D2436', 13),
    line('M0,-90V-30M-32,-92H32', '#C9CEDF', 6),
    cel(roundRect(-16, -40, 32, 92, 8), '#FF9B2E'),
    cel(roundRect(-44, 50, 88, 16, 6), '#5A4668'),
    line('M16,40Q70,40 66,-10', '#3D2436', 8),
  ),
  banner: card.plain(card.ground('plain', '#FFD98A'), [
    stack(
      overEdge(stack(car, shutDoor), [{ ...LOOKS.jiaHao, mood: 'love' }], { up: 0.75, scale: 1.3 }),
      at(flower(120), 214, -150),
    ),
    151,
    196,
    { scale: 0.42 },
  ]),
});
