/** A misty morning after the harvest: the announcer looks for a pig that stands before him with his glasses on. */

import {
  at,
  cel,
  creature,
  type Drawing,
  effect,
  ellipse,
  fill,
  guest,
  line,
  overEdge,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  poster,
  prop,
  put,
  rod,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';
import { SPELLING } from '../../../../src/levels/machine/22706/texts.ts';
import { partsOf } from '../22703/pictures.ts';

/** Whose pig does what: his own bites the microphone and has his glasses on, one in bed, one out for a ride, one that makes music. */
const PIGS: readonly Drawing[] = [
  stack(prop('pig', 164, { x: 0, y: -74 }), prop('glasses', 78, { x: -43, y: -84, turn: 2 })),
  stack(
    cel(roundRect(-66, -92, 16, 92, 6), '#A8673A'),
    cel(roundRect(-50, -64, 60, 34, 14), '#FFFFFF'),
    at(prop('pig-face', 72), -14, -78, { turn: -20 }),
    cel('M-58,-46Q0,-66 62,-42V-6H-58z', '#FF8FB0', { inside: line('M-60,-30Q0,-46 64,-26', '#FFFFFF', 6) }),
    at(words('Z z', 32, { colour: '#5F8FE0' }), 36, -98),
  ),
  stack(prop('duck', 104, { y: -48 }), prop('pig', 86, { x: 6, y: -112 })),
  stack(prop('pig', 112, { x: 10, y: -58 }), prop('drum', 72, { x: -34, y: -32 })),
];
/** The fog leaves the pig, and takes what it is doing. */
const fog = stack(
  [
    [-46, -30, 38],
    [44, -28, 40],
    [0, -42, 42],
    [-14, -16, 36],
    [26, -12, 34],
  ].map(([x = 0, y = 0, r = 0]) => fill(ellipse(x * 0.9, y * 0.9, r * 0.86, r * 0.6), '#F4F2FC', { opacity: 0.6 })),
);
const laughing = (look: PersonOptions): PersonOptions => ({ mood: 'laugh', ...look });
/** The whole village has brought its breakfast along. */
const wall = stack(
  cel(roundRect(-390, 0, 780, 250, 8), '#E9D3B4', {
    inside: [40, 92, 144, 196]
      .map((y, i) =>
        line(
          path`M-390,${y}H390M${-480 + (i % 2) * 60},${y}v52M${-240 + (i % 2) * 60},${y}v52M${(i % 2) * 60},${y}v52M${240 + (i % 2) * 60},${y}v52M${440 + (i % 2) * 60},${y}v52`,
          '#C9AE8A',
          5,
        ),
      )
      .reduce((a, b) => stack(a, b)),
  }),
  cel(roundRect(-396, -16, 792, 34, 8), '#B5654A'),
);

export default pictures('f22706', {
  bg: scene(
    place('village', { size: 'full', time: 'day' }),
    put(fill('M0,0H1000V1750H0z', '#DAD8F0', { opacity: 0.16 }), 0, 0),
  ),
  /** The announcer, who sees nothing without his glasses, behind the wall where the pigs are. */
  wall: stack(
    at(
      person({
        age: 'old',
        hair: 'receding',
        hairColour: 'white',
        outfit: 'vest',
        mood: 'doubt',
        look: 1,
        shadow: false,
        armsDo: [undefined, { to: [70, 214] }],
        holds: [undefined, prop('studio-microphone', 100, { turn: -24 })],
      }),
      -236,
      130,
      { scale: 0.82 },
    ),
    wall,
  ),
  pole: stack(rod('M0,-20V260', '#A8673A', 13), prop('loudspeaker', 96, { y: -40, turn: 8 })),
  ...Object.fromEntries(
    PIGS.flatMap((seen, i) => [
      [`fog${i + 1}`, stack(seen, fog)],
      [`seen${i + 1}`, seen],
    ]),
  ),
  found: scene(place('village', { size: 'full', time: 'day' })),
  /** Zhang stands on something, Wang has swallowed the wrong way, and the child sits on somebody's shoulders. */
  village: stack(
    at(
      overEdge(
        wall,
        [
          laughing({ sex: 'f', hair: 'curly', outfit: 'flowered', look: 1 }),
          laughing({ outfit: 'vest', hair: 'short', wears: ['strawHat'], look: -1 }),
          laughing({ sex: 'f', age: 'old', hair: 'bun', outfit: 'granny', look: -1 }),
        ],
        { scale: 0.86 },
      ),
      500,
      900,
    ),
    at(
      person(
        laughing({
          age: 'child',
          hair: 'crew',
          outfit: 'vest',
          pose: 'sit',
          shadow: false,
          holds: [undefined, prop('bowl-with-spoon', 90)],
          armsDo: [undefined, { to: [60, 170] }],
        }),
      ),
      372,
      960,
      { scale: 0.7 },
    ),
    prop('steaming-bowl', 76, { x: 628, y: 862 }),
    // His feet have left the ground.
    fill(ellipse(330, 1318, 112, 13), '#8A6A3A', { opacity: 0.4 }),
  ),
  /** She has come to fetch him: the bowl on her back is his. */
  pig: creature(
    '猪',
    stack(
      at(prop('pig', 430), 0, -180),
      prop('glasses', 196, { x: -114, y: -206, turn: 2 }),
      prop('steaming-bowl', 150, { x: 70, y: -402 }),
    ),
  ),
  uncle: guest('广播的大爷', {
    age: 'old',
    hair: 'receding',
    hairColour: 'white',
    outfit: 'vest',
    mood: 'shy',
    look: 1,
    armsDo: [{ to: [-84, 236] }, { to: [80, 300] }],
    legsDo: [{ to: [-70, 10] }, { to: [70, 30] }],
    holds: [prop('studio-microphone', 110, { turn: -24 }), undefined],
    shadow: false,
  }),
  /** His vest, as far as it goes. */
  vest: stack(
    cel(
      'M-84,-58C-62,-8 -20,14 36,14Q84,14 108,-4Q130,-12 142,6Q148,30 126,42Q104,40 84,38C30,40 -14,50 -36,92Q-44,66 -58,62Q-60,30 -78,14Q-74,-24 -84,-58z',
      '#FFFFFF',
      {
        inside: line(
          'M-70,-14C-40,22 20,28 112,10M-56,30C-20,30 40,28 120,22M-40,66C-20,36 40,32 116,32M98,2q10,18 0,38M116,-4q10,20 2,44',
          '#BDB4DA',
          4.5,
        ),
      },
    ),
    // No seam where it leaves his back.
    fill('M-93,-54L-84,-51L-77,-38L-68,-25L-93,-27z', '#FFFFFF'),
  ),
  cable: rod('M140,1010Q150,1240 220,1180T262,1040', '#43304A', 6),
  ...partsOf(SPELLING.radicals),
  effect: effect('sparks'),
  banner: poster(
    '#BFE3D6',
    'dots',
    [prop('loudspeaker', 120, { turn: 6 }), 84, 74],
    [prop('pig-face', 132), 214, 112],
    [prop('studio-microphone', 62, { turn: -24 }), 148, 136],
  ),
});
