/** A foggy morning after the harvest; all that one sees of the news is a loudspeaker. */

import {
  at,
  cel,
  clipTo,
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

/** What a sentence has wiped free; before that one sees only that something stands there. */
const RING = 74;
const inFog = (...seen: Drawing[]): Drawing =>
  clipTo(
    stack(fill(ellipse(0, 0, RING), '#E6E3F5'), ...seen, fill(ellipse(0, 0, RING), '#E6E3F5', { opacity: 0.56 })),
    ellipse(0, 0, RING),
  );
const hole = (...seen: Drawing[]): Drawing =>
  stack(
    fill(ellipse(0, 0, RING + 10), '#FFFFFF', { opacity: 0.55 }),
    clipTo(
      stack(fill(ellipse(0, 0, RING), '#BFE7F7'), fill('M-80,34H80V80H-80z', '#9BD07A'), ...seen),
      ellipse(0, 0, RING - 2),
    ),
    line(ellipse(0, 0, RING), '#FFFFFF', 7),
  );
const pig = (size: number, x = 0, y = 0) => prop('pig', size, { x, y });
/** His own at the microphone, one that lies down, one out for a ride, one that makes music. */
const PIGS: readonly (readonly Drawing[])[] = [
  [prop('pig', 116, { x: -26, y: 6, flip: true }), prop('studio-microphone', 60, { x: 48, y: 10, turn: -30 })],
  [
    at(prop('pig-face', 74), -14, -10, { turn: -20 }),
    cel('M-74,6Q0,-14 74,10V80H-74z', '#FF8FB0', { inside: line('M-74,28Q0,10 74,32', '#FFFFFF', 6) }),
    at(words('Z z', 30, { colour: '#5F8FE0' }), 38, -38),
  ],
  [prop('duck', 104, { y: 32 }), pig(80, 6, -26)],
  [pig(94, 14, -6), prop('drum', 70, { x: -32, y: 36 })],
];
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
    put(fill('M0,0H1000V1750H0z', '#DAD8F0', { opacity: 0.46 }), 0, 0),
  ),
  pole: stack(rod('M0,-20V260', '#A8673A', 13), prop('loudspeaker', 96, { y: -40, turn: 8 })),
  ...Object.fromEntries(
    PIGS.flatMap((seen, i) => [
      [`fog${i + 1}`, inFog(...seen)],
      [`seen${i + 1}`, hole(...seen)],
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
  vest: cel(
    'M-84,-58C-52,-16 12,4 92,-2Q124,-6 138,10Q146,34 122,40C60,34 0,46 -34,84Q-44,58 -60,52Q-60,20 -78,8Q-74,-24 -84,-58z',
    '#FFFFFF',
    {
      inside: line(
        'M-66,-18Q-6,20 112,12M-52,22Q10,26 116,22M-38,58Q14,30 118,32M60,-4q10,18 2,40M88,-4q10,18 2,38',
        '#BDB4DA',
        5,
      ),
    },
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
