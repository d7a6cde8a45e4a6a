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
  INK,
  line,
  type PersonOptions,
  pictures,
  place,
  poster,
  prop,
  scene,
  stack,
  standing,
  words,
} from '../../../../kit/index.ts';
import { SPELLING } from '../../../../src/levels/machine/22706/texts.ts';
import { partsOf } from '../22703/pictures.ts';

/** A hole that a sentence has wiped into the fog. */
const hole = (...seen: Drawing[]): Drawing =>
  stack(
    fill(ellipse(0, 0, 78), '#FFFFFF', { opacity: 0.55 }),
    clipTo(
      stack(fill(ellipse(0, 0, 70), '#BFE7F7'), fill('M-80,30H80V80H-80z', '#9BD07A'), ...seen),
      ellipse(0, 0, 68),
    ),
    line(ellipse(0, 0, 69), '#FFFFFF', 7),
  );
const pig = (size: number, x = 0, y = 0) => prop('pig', size, { x, y });
const neighbour = (who: string, look: PersonOptions) => guest(who, { mood: 'laugh', ...look });

export default pictures('f22706', {
  bg: scene(place('village', { size: 'full', weather: 'fog', time: 'dawn' })),
  pole: stack(
    line('M0,-20V260', INK, 22),
    line('M0,-20V260', '#A8673A', 13),
    prop('loudspeaker', 96, { y: -40, turn: 8 }),
  ),
  fog: stack(
    fill(ellipse(0, 0, 66), '#FFFFFF', { opacity: 0.5 }),
    at(words('哼哼？', 32, { colour: '#9A93BE' }), 0, 0),
  ),
  seen1: hole(
    prop('pig', 130, { x: -44, y: 16, flip: true }),
    prop('studio-microphone', 54, { x: 46, y: 4, turn: -30 }),
  ),
  seen2: hole(
    at(prop('pig-face', 66), -18, -8, { turn: -20 }),
    cel('M-70,4Q0,-14 70,8V80H-70z', '#FF8FB0', { inside: line('M-70,24Q0,8 70,28', '#FFFFFF', 6) }),
    at(words('Z z', 30, { colour: '#5F8FE0' }), 34, -34),
  ),
  seen3: hole(prop('duck', 96, { y: 32 }), pig(72, 6, -24)),
  seen4: hole(pig(88, 12, -4), prop('drum', 66, { x: -30, y: 36 })),
  found: scene(place('village', { size: 'full', time: 'day' })),
  left: neighbour('王婶', {
    sex: 'f',
    hair: 'curly',
    outfit: 'flowered',
    look: 1,
    pose: 'hold',
    holds: [undefined, prop('steaming-bowl', 84)],
  }),
  right: neighbour('张叔', { outfit: 'vest', look: -1, pose: 'cover', hair: 'crew' }),
  uncle: guest('广播的大爷', {
    age: 'old',
    hair: 'receding',
    hairColour: 'white',
    outfit: 'vest',
    mood: 'shy',
    look: 1,
    armsDo: [undefined, { to: [118, 158] }],
    holds: [undefined, prop('studio-microphone', 100, { turn: 24 })],
  }),
  pig: creature('猪', standing('pig', 300)),
  glasses: prop('glasses', 110),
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
