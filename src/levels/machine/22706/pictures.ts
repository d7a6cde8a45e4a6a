/** A foggy morning after the harvest; all that one sees of the news is a loudspeaker. */

import {
  at,
  creature,
  effect,
  guest,
  INK,
  line,
  onFeet,
  person,
  pictures,
  place,
  poster,
  prop,
  scene,
  stack,
} from '../../../../kit/index.ts';
import { SPELLING } from '../../../../src/levels/machine/22706/texts.ts';
import { partsOf } from '../22703/pictures.ts';

export default pictures('f22706', {
  bg: scene(place('village', { size: 'full', weather: 'fog', time: 'dawn' })),
  pole: stack(
    line('M0,-40V190', INK, 22),
    line('M0,-40V190', '#A8673A', 13),
    prop('loudspeaker', 88, { y: -46, turn: 8 }),
  ),
  aunt: guest('王婶', {
    sex: 'f',
    hair: 'curly',
    outfit: 'flowered',
    mood: 'doubt',
    look: -1,
    pose: 'hold',
    holds: [undefined, prop('bowl-with-spoon', 60)],
  }),
  pig: creature('猪', prop('pig', 128)),
  finale: stack(
    at(
      person({
        age: 'old',
        hair: 'receding',
        hairColour: 'white',
        outfit: 'vest',
        wears: ['glasses'],
        mood: 'shy',
        pose: 'hold',
        holds: [undefined, prop('studio-microphone', 76)],
      }),
      -96,
      0,
      { scale: 0.84 },
    ),
    onFeet(prop('pig', 210, { x: 120 })),
    prop('steaming-bowl', 92, { x: 24, y: -34 }),
  ),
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
