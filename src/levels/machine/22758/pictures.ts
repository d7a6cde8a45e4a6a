/** Four turning storeys at the top of the television tower, in the evening sun. */
import {
  at,
  bottle,
  C,
  cel,
  centred,
  drop,
  dyed,
  effect,
  electricFan,
  ellipse,
  fill,
  framed,
  groundShadow,
  INK,
  line,
  live,
  path,
  pictures,
  pillow,
  place,
  poster,
  prop,
  puddle,
  put,
  roundRect,
  scene,
  shine,
  stack,
  suona,
  words,
} from '../../../../kit/index.ts';

const seat = stack(
  cel(roundRect(-44, -58, 88, 96, 26), '#8F86CC', { inside: fill(roundRect(-32, -46, 64, 70, 18), '#C9C4EE') }),
  cel(roundRect(-50, 30, 100, 22, 10), '#5F569C'),
  line('M-34,54V70M34,54V70', INK, 9),
);
const storey = (y: number) =>
  stack(
    cel(path`M360,${y - 96}h280v170h-280z`, '#E9C9A8', {
      inside: [400, 470, 540]
        .map((x) => fill(roundRect(x, y - 70, 56, 84, 10), '#FFE9A8'))
        .reduce((a, b) => stack(a, b)),
    }),
    cel(ellipse(500, y + 62, 420, 34), '#8A5A6E'),
    cel(ellipse(500, y + 52, 420, 34), '#F3D3B0', { inside: line(ellipse(500, y + 50, 372, 24), '#D9A98C', 5) }),
  );
const nail = stack(cel('M-9,-34h18v62l-9,16l-9,-16z', '#B9C3D6'), cel(roundRect(-24, -46, 48, 16, 7), '#D5DCEA'));
const rubber = cel(roundRect(-38, -22, 76, 44, 10), C.pink, { inside: fill('M6,-30h50v60h-50z', '#5FA8E0') });
const swatter = stack(
  line('M0,10V50', INK, 15),
  line('M0,10V50', '#5CC94C', 8),
  cel(roundRect(-28, -48, 56, 60, 16), '#9BE08A', {
    inside: line('M-14,-48v60M0,-48v60M14,-48v60M-30,-32h60M-30,-16h60M-30,0h60', '#3F9A48', 3),
  }),
);
const heater = stack(
  cel(roundRect(-36, -44, 72, 84, 16), '#7A5A8C', {
    inside: [-22, -4, 14].map((y) => line(path`M-24,${y}h48`, '#FF9B2E', 8)).reduce((a, b) => stack(a, b)),
  }),
  line('M-24,46v6M24,46v6', INK, 9),
);
const hankie = cel('M-40,-30Q0,-42 40,-30L34,34Q0,24 -34,34z', '#FFFFFF', {
  inside: stack(line('M-30,-20H30', C.blue, 5), at(drop(34), 12, 8)),
});
const plugs = stack(
  at(cel('M-12,-20q12,-14 24,0l-4,36h-16z', '#FFB347'), -18, 0),
  at(cel('M-12,-20q12,-14 24,0l-4,36h-16z', '#FFB347'), 20, 8),
);
const THINGS = [
  ...[prop('hammer', 84), nail, prop('alarm-clock', 80), pillow(88), prop('umbrella', 84), prop('cloud-with-rain', 84)],
  ...[prop('toothbrush', 84), prop('candy', 80), rubber, prop('pencil', 80), prop('mosquito', 78), swatter],
  ...[
    prop('scissors', 80),
    prop('yarn', 78),
    prop('balloon', 84),
    prop('cactus', 82),
    prop('soft-ice-cream', 84),
    heater,
  ],
  ...[prop('soccer-ball', 76), prop('window', 78), prop('carrot', 84), prop('rabbit-face', 82)],
  ...[
    prop('broom', 86),
    prop('fallen-leaf', 80),
    prop('onion', 78),
    hankie,
    prop('garlic', 76),
    prop('lotion-bottle', 82),
  ],
  ...[prop('notebook-with-decorative-cover', 78), prop('video-game', 84), prop('candle', 82), electricFan(86)],
  ...[dyed(prop('running-shoe', 84), '#FFFFFF'), puddle(86), prop('balance-scale', 80), prop('shortcake', 78)],
  ...[prop('t-shirt', 80), bottle('酱油', { height: 86, colour: '#5A3A2E' }), suona(86), plugs],
  ...[prop('cat', 86), prop('dog', 86), prop('ice', 76), prop('teacup-without-handle', 78)],
];

/** A head asleep, seen from the front; ears stand up or hang. */
const asleep = (colour: string, hangs: boolean) =>
  stack(
    [-1, 1].map((side) =>
      hangs
        ? cel(path`M${side * 30},-38Q${side * 74},-44 ${side * 70},12Q${side * 56},26 ${side * 44},-4z`, '#8A5A3C')
        : cel(path`M${side * 14},-40L${side * 50},-76L${side * 56},-22z`, colour),
    ),
    cel(ellipse(0, 0, 58, 46), colour, { inside: fill(ellipse(0, 22, 30, 20), '#FFF6E3') }),
    line('M-34,-4q10,10 20,0M14,-4q10,10 20,0', INK, 6),
    fill(ellipse(0, 12, 8, 5), INK),
    line('M0,16q-8,10 -16,4M0,16q8,10 16,4', INK, 4),
  );
/** Half of a bill, torn down its middle. */
const half = (side: number) =>
  at(
    cel(
      path`M0,-54L${side * 56},-54V54H0L${side * 8},32L${-side * 4},10L${side * 8},-12L${-side * 4},-34z`,
      '#FFFFFF',
      {
        inside: line(
          path`M${side * 18},-30H${side * 46}M${side * 18},-8H${side * 46}M${side * 18},14H${side * 46}`,
          '#B9AFC6',
          5,
        ),
      },
    ),
    0,
    -20,
  );

export default pictures('f22758', {
  bg: scene(
    place('clouds', { size: 'full', time: 'evening', things: 'none' }),
    put(line('M500,300V470', INK, 20), 0, 0),
    put(line('M500,304V470', '#F3D3B0', 11), 0, 0),
    ...[555, 717, 879, 1041].map((y) => put(storey(y), 0, 0)),
    put(
      cel('M400,1110h200l60,700h-320z', '#E9C9A8', {
        inside: line('M380,1300l240,200M620,1300l-240,200', '#D9A98C', 12),
      }),
      0,
      0,
    ),
  ),
  chair: seat,
  landlady: live('landlady', { mood: 'smug', look: 1, pose: 'hold', holds: [undefined, prop('receipt', 66)] }),
  zhongLi: live('zhongLi', { mood: 'shock', look: -1, pose: 'cheeks' }),
  sk: effect('hearts'),
  peace: scene(
    place('clouds', { size: 'full', time: 'night', things: 'none' }),
    put(shine(430, '#FFE9A8'), 500, 900),
    put(
      stack(
        line('M0,0V230', INK, 9),
        cel('M-66,300Q-60,226 0,224T66,300z', '#FF9B5A'),
        fill(ellipse(0, 304, 40, 10), '#FFF0B8'),
      ),
      500,
      330,
    ),
    put(
      cel('M-560,0H560V600H-560z', '#B98A9A', { inside: line('M-500,60H500M-500,150H500M-500,260H500', '#A5768A', 6) }),
      500,
      1180,
    ),
  ),
  sleepers: stack(
    at(groundShadow(400), 0, 0),
    at(seat, 0, -160, { scale: 3.4 }),
    at(asleep('#FFB04A', false), -62, -222, { scale: 1.25, turn: 12 }),
    at(asleep('#E8C39A', true), 66, -216, { scale: 1.3, turn: -10 }),
    cel('M-170,-176Q-90,-206 0,-178T170,-180Q190,-90 168,-34Q80,-14 0,-34T-168,-30Q-190,-100 -170,-176z', '#FF86AE', {
      inside: line('M-160,-130Q-80,-156 0,-130T160,-132M-166,-84Q-80,-108 0,-84T166,-86', '#FFFFFF', 9, {
        opacity: 0.7,
      }),
    }),
    line('M-60,-26Q-90,40 -10,34T64,30Q110,22 74,-26', INK, 25),
    line('M-60,-26Q-90,40 -2,34', '#FFB04A', 15),
    line('M-2,34Q104,38 74,-26', '#E8C39A', 15),
    at(words('Z z z', 54, { colour: '#FFFFFF' }), 150, -330, { turn: -10 }),
  ),
  payer: live('landlady', {
    mood: 'smug',
    side: 'left',
    armsDo: [undefined, { to: [70, 196] }],
    holds: [undefined, half(1)],
  }),
  host: live('zhongLi', {
    mood: 'happy',
    side: 'right',
    armsDo: [undefined, { to: [70, 196] }],
    holds: [undefined, half(1)],
  }),
  banner: poster(
    '#FFB27A',
    'rays',
    [seat, 84, 112, { scale: 1.15, turn: -8 }],
    [nail, 84, 82, { turn: -8, scale: 1.2 }],
    [prop('hammer', 122, { turn: -14 }), 206, 84],
    [prop('sweat-droplets', 44), 268, 40],
  ),
  ...Object.fromEntries(THINGS.map((thing, i) => [i + 2, framed(centred(thing), -48, -48, 96, 96)])),
});
