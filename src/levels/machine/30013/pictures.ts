/** The foot of a bowl of rice, seen by people as large as its grains; the steam is the weather. */
import {
  arm,
  at,
  C,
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
  path,
  pictures,
  poster,
  prop,
  roundRect,
  stack,
} from '../../../../kit/index.ts';

const HEAP =
  'M-335,180L-322,130L-303,85L-270,40L-254,-15L-222,-70L-205,-120L-176,-170L-163,-216L-128,-262L-119,-292L-92,-322L-76,-330L0,-282L76,-330L92,-322L119,-292L128,-262L163,-216L176,-170L205,-120L222,-70L254,-15L270,40L303,85L322,130L335,180z';
const steam = (x: number, y: number) => line(path`M${x},${y}q-34,-50 0,-100t0,-100`, '#FFFFFF', 16, { opacity: 0.55 });

export default pictures('f30013', {
  bg: framed(
    stack(
      fill('M-500,-875h1000v1750h-1000z', gradient(['#FFB98A', '#FFE9C0', '#FFF6E0'])),
      [
        [-330, -250],
        [-260, -60],
        [330, -180],
        [250, -330],
        [-190, -350],
      ].map(([x = 0, y = 0]) => steam(x, y)),
      at(cloud('#FFFFFF'), -360, -330, { scale: 1.5 }),
      at(cloud('#FFFFFF'), 120, -400, { scale: 1.2 }),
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
  hollow: stack(
    fill(HEAP, '#D9C9AE'),
    Array.from({ length: 60 }, (_, i) =>
      fill(ellipse(((i * 0.618) % 1) * 420 - 210, ((i * i * 0.377) % 1) * 260 - 100, 9, 5), '#C9B692'),
    ),
  ),
  horizon: ownScreen(
    fill('M0,0h1000v1750h-1000z', gradient(['#7CC6F5', '#D8F1FF', '#FFF0D8'])),
    [160, 640].map((x, i) => at(cloud('#FFFFFF'), x, 520 + i * 60, { scale: 1.3 })),
  ),
  moon: live('grandma', { mood: 'happy', look: 0, shadow: false }),
  bowlRim: stack(
    cel('M-620,-30Q0,-150 620,-30V20H-620z', '#FFFDF4', {
      inside: Array.from({ length: 40 }, (_, i) =>
        fill(ellipse(((i * 137) % 1100) - 550, -20 - ((i * 41) % 70), 14, 7), '#E8DCC0'),
      ).reduce((a, b) => stack(a, b)),
    }),
    cel('M-640,0H640V760H-640z', '#FFFFFF', {
      inside: stack(
        line('M-640,34H640', '#3F6FC8', 22),
        line(path`M-620,120${'q40,-50 80,0t80,0'.repeat(8)}`, '#3F6FC8', 16),
        line('M-640,190H640', '#3F6FC8', 8),
      ),
    }),
  ),
  lid: stack(
    cel('M-250,90Q-230,-90 0,-100T250,90z', '#FFFFFF', { inside: line('M-240,66Q0,40 240,66', '#3F6FC8', 14) }),
    cel(ellipse(0, -116, 34, 24), '#3F6FC8'),
    at(arm('fist', { sleeve: '#B98AC9', size: 2.3, length: 700 }), -40, -130, { flip: true, turn: -30 }),
  ),
  full: stack(
    cel('M-640,-70H640V500H-640z', '#D9965A', { inside: line('M-640,-20H640M-640,40H640', '#C9824A', 6) }),
    [LOOKS.chengNuo, LOOKS.xuKe, LOOKS.rider].map((look, i) =>
      stack(
        at(lying({ ...look, mood: i === 1 ? 'laugh' : 'dizzy', weight: 1 }), -230 + i * 230, i % 2 ? 16 : -20, {
          scale: 0.5,
        }),
        at(
          cel('M-40,0Q-38,-46 0,-48T40,0z', ['#FF9B3D', '#FFCB3D', '#9B78F0'][i] ?? C.red),
          -218 + i * 230,
          (i % 2 ? 16 : -20) - 26,
        ),
      ),
    ),
  ),
  rack: stack(
    line('M-360,0H360', INK, 20),
    line('M-360,0H360', '#C98A4E', 11, { dash: '34 16' }),
    line('M-346,6V180M346,6V180', INK, 18),
    line('M-346,6V180M346,6V180', '#C98A4E', 9),
  ),
  eggPicture: stack(
    cel('M-100,4q-6,-24 40,-20q30,-16 66,-4q84,-8 92,16q-6,22 -70,18q-50,12 -84,2q-40,4 -44,-12z', '#FFFFFF'),
    cel(ellipse(-6, -4, 34, 15), '#FFB52E'),
  ),
  sausagePicture: cel(roundRect(-115, -18, 230, 36, 18), '#E0584A', {
    inside: line('M-80,-18l-10,36M-30,-18l-10,36M20,-18l-10,36M70,-18l-10,36', '#F08A72', 6),
  }),
  datePicture: cel(ellipse(0, 0, 27, 31), '#A8323C', {
    inside: line('M-12,-16q6,14 0,30M8,-18q-6,16 2,32', '#D0606A', 4),
  }),
  meatball: cel(ellipse(0, 0, 17), '#9A5A3A', {
    inside: fill([ellipse(-5, -6, 4), ellipse(7, 4, 3), ellipse(-4, 8, 3)].join(''), '#C98A5A'),
  }),
  bowlPicture: cel('M-44,-24h88q-4,44 -30,50h-28q-26,-6 -30,-50z', '#3F8FC8', {
    inside: line('M-44,-8H44', '#FFFFFF', 6),
  }),
  spoon: at(stack(cel(ellipse(0, 26, 30, 38), '#FFFDF4'), cel(roundRect(-9, -62, 18, 62, 8), '#C98A4E')), 0, 0, {
    turn: 24,
  }),
  nuo: live('chengNuo', {
    mood: 'shock',
    look: 1,
    pose: 'up',
    wears: [
      ['backpack', '#FF5C6A'],
      ['beanie', '#3DB4F2'],
    ],
  }),
  ke: live('xuKe', { mood: 'happy', look: -1, pose: 'hold', holds: [undefined, prop('chopsticks', 90)] }),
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
