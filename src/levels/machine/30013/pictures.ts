/** The foot of a bowl of rice, seen by people as large as its grains; the steam is the weather. */
import {
  at,
  C,
  type CastName,
  cel,
  cloud,
  ellipse,
  fill,
  framed,
  gradient,
  INK,
  LOOKS,
  line,
  live,
  lying,
  mini,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  poster,
  rod,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

const HEAP =
  'M-335,180L-322,130L-303,85L-270,40L-254,-15L-222,-70L-205,-120L-176,-170L-163,-216L-128,-262L-119,-292L-92,-322L-76,-330L0,-282L76,-330L92,-322L119,-292L128,-262L163,-216L176,-170L205,-120L222,-70L254,-15L270,40L303,85L322,130L335,180z';
const steam = (x: number, y: number) => line(path`M${x},${y}q-34,-50 0,-100t0,-100`, '#FFFFFF', 16, { opacity: 0.55 });

const egg = stack(
  cel('M-100,4q-6,-24 40,-20q30,-16 66,-4q84,-8 92,16q-6,22 -70,18q-50,12 -84,2q-40,4 -44,-12z', '#FFFFFF'),
  cel(ellipse(-6, -4, 34, 15), '#FFB52E'),
);
const meatball = cel(ellipse(0, 0, 17), '#9A5A3A', {
  inside: fill([ellipse(-5, -6, 4), ellipse(7, 4, 3), ellipse(-4, 8, 3)].join(''), '#C98A5A'),
});
const lid = stack(
  cel('M-190,170Q-180,20 0,14T190,170z', '#FFFFFF', {
    inside: stack(
      line('M-200,148H200', '#3F6FC8', 14),
      line(path`M-200,116${'q20,-26 40,0t40,0'.repeat(5)}`, '#3F6FC8', 9),
    ),
  }),
  cel(ellipse(0, 2, 34, 24), '#3F6FC8'),
);
/** On the slope, with a small bowl of one's own on the back. */
const climber = (name: CastName, mood: PersonOptions['mood'], colour: string) =>
  live(name, {
    mood,
    look: 1,
    side: 'right',
    pose: 'climb',
    shadow: false,
    wears: [
      ['backpack', colour],
      ['beanie', colour],
    ],
  });
/** Who cannot any more. */
const full = (name: CastName, mood: PersonOptions['mood']) =>
  live(name, { mood, pose: 'floor', weight: 1, armsDo: [{ to: [-34, 74] }, { to: [34, 74] }], shadow: false });

export default pictures('f30013', {
  /** The sky is a little too round: it is the inside of a lid. */
  bg: framed(
    stack(
      fill('M-500,-875h1000v1750h-1000z', '#E9E4F4'),
      line(ellipse(0, 330, 424, 776), '#3F6FC8', 30),
      line(ellipse(0, 330, 404, 748), '#FFFFFF', 26),
      fill(ellipse(0, 330, 392, 736), gradient(['#FFB98A', '#FFE9C0', '#FFF6E0'])),
      [
        [-300, -150],
        [330, -130],
        [262, -300],
        [-190, -330],
      ].map(([x = 0, y = 0]) => steam(x, y)),
      at(cloud('#FFFFFF'), -330, -250, { scale: 1.1 }),
      fill('M-500,330h1000v545h-1000z', '#D9965A'),
      line('M-500,330H500', INK, 7),
      [380, 430, 490].map((y) => line(path`M-500,${y}H500`, '#C9824A', 5)),
      cel('M-300,376h600l-20,34h-560z', '#B5703F'),
    ),
    -500,
    -875,
    1000,
    1750,
  ),
  flag: stack(
    rod('M0,0V-112', '#C98A4E', 6),
    cel('M2,-112H96L80,-84L96,-56H2z', C.red),
    at(words('就一碗', 23, { colour: '#FFFFFF' }), 40, -83),
  ),
  rope: line('M-196,-196Q-216,-110 -236,-74T-284,48T-322,136', '#C8364A', 8),
  hollow: stack(
    fill(HEAP, '#D9C9AE'),
    Array.from({ length: 60 }, (_, i) =>
      fill(ellipse(((i * 0.618) % 1) * 420 - 210, ((i * i * 0.377) % 1) * 260 - 100, 9, 5), '#C9B692'),
    ),
  ),
  horizon: ownScreen(
    gradient(['#7CC6F5', '#D8F1FF', '#FFF0D8']),
    [160, 640].map((x, i) => at(cloud('#FFFFFF'), x, 520 + i * 60, { scale: 1.3 })),
  ),
  moon: live('grandma', {
    mood: 'happy',
    look: 1,
    shadow: false,
    armsDo: [undefined, { to: [96, 322] }],
    holds: [undefined, at(lid, 16, -6, { scale: 0.44, turn: -24 })],
  }),
  /** The rim is the horizon, and what they have dug through fitted into the lid. */
  bowlRim: stack(
    cel('M-460,10C-330,-70 -240,-60 -130,-110C-20,-150 120,-130 200,-90C290,-50 360,-60 460,10z', '#FFFDF4', {
      inside: stack(
        Array.from({ length: 60 }, (_, i) =>
          fill(ellipse(((i * 0.618) % 1) * 840 - 420, -110 + ((i * i * 0.377) % 1) * 120, 12, 6), '#E8DCC0'),
        ),
      ),
    }),
    at(egg, -120, -70, { scale: 1.5, turn: 8 }),
    [
      [140, -116],
      [206, -96],
      [174, -150],
      [300, -66],
      [-300, -44],
    ].map(([x = 0, y = 0]) => at(meatball, x, y, { scale: 2 })),
    cel('M-520,0H520V20C500,300 330,420 260,430H-260C-330,420 -500,300 -520,20z', '#FFFFFF', {
      inside: stack(
        line('M-640,40H640', '#3F6FC8', 22),
        line(path`M-640,124${'q40,-50 80,0t80,0'.repeat(8)}`, '#3F6FC8', 16),
        line('M-640,190H640', '#3F6FC8', 8),
      ),
    }),
  ),
  board: cel('M-640,0H640V500H-640z', '#D9965A', { inside: line('M-640,50H640M-640,110H640', '#C9824A', 6) }),
  nuoFull: full('chengNuo', 'dizzy'),
  keFull: lying({ ...LOOKS.xuKe, mood: 'sleep', weight: 1 }),
  maFull: full('rider', 'sick'),
  tied: rod('M250,1236Q350,1310 480,1290T750,1236', '#E0586A', 7),
  rack: stack(
    line('M-360,0H360', INK, 20),
    line('M-360,0H360', '#C98A4E', 11, { dash: '34 16' }),
    rod('M-346,6V180M346,6V180', '#C98A4E', 9),
  ),
  eggPicture: egg,
  sausagePicture: cel(roundRect(-115, -18, 230, 36, 18), '#E0584A', {
    inside: line('M-80,-18l-10,36M-30,-18l-10,36M20,-18l-10,36M70,-18l-10,36', '#F08A72', 6),
  }),
  datePicture: cel(ellipse(0, 0, 27, 31), '#A8323C', {
    inside: line('M-12,-16q6,14 0,30M8,-18q-6,16 2,32', '#D0606A', 4),
  }),
  meatball,
  bowlPicture: cel('M-44,-24h88q-4,44 -30,50h-28q-26,-6 -30,-50z', '#3F8FC8', {
    inside: line('M-44,-8H44', '#FFFFFF', 6),
  }),
  spoon: at(stack(cel(ellipse(0, 26, 30, 38), '#FFFDF4'), cel(roundRect(-9, -62, 18, 62, 8), '#C98A4E')), 0, 0, {
    turn: 24,
  }),
  nuo: climber('chengNuo', 'shock', '#3DB4F2'),
  ke: climber('xuKe', 'happy', '#FFCB3D'),
  ma: climber('rider', 'doubt', '#9B78F0'),
  banner: poster(
    '#FFB98A',
    'rays',
    [cel(HEAP, '#FFFDF4'), 151, 152, { scale: 0.5 }],
    [cel(ellipse(0, 0, 20), '#9A5A3A'), 151, 10],
    [line('M70,140L112,96L150,52', '#E8455E', 5), 0, 0],
    [mini(C.purple, { hat: C.yellow }), 70, 146, { scale: 1.25 }],
    [mini(C.yellow, { hair: '#7A4632' }), 112, 104, { scale: 1.25 }],
    [mini(C.orange, { hat: C.blue }), 152, 60, { scale: 1.25 }],
    [
      cel('M-10,144H312L292,220H10z', '#FFFFFF', {
        inside: line('M-10,160q20,-14 40,0t40,0t40,0t40,0t40,0t40,0t40,0t40,0', '#3F6FC8', 8),
      }),
      0,
      0,
    ],
  ),
});
