import {
  bump,
  cutTo,
  effect,
  type Fix,
  type FixSceneOptions,
  hide,
  mend,
  moveBy,
  moveTo,
  say,
  shake,
  show,
  swap,
} from '../../../common/fix/index.ts';

/** It is held at its leg or at its top, once everybody is ready: whoever lets go has it rocking again. */
const steady = (on: string): Fix[] => [
  { on, do: 'hold', needs: ['8'], unless: ['12'], id: '12', runs: [moveTo('table', { angle: 0 }, 0.2)] },
  { on, do: 'pull', needs: ['8'], unless: ['12'], id: '12', runs: [moveTo('table', { angle: 0 }, 0.2)] },
  { on, do: 'pull', unless: ['8'], again: true, runs: [shake('table'), say('rocks')] },
  { on, unless: ['8'], again: true, runs: [shake('table'), say('rocks')] },
  { on, unless: ['12'], again: true, runs: [shake('table'), say('press')] },
];
/** A shutter is pushed or tapped. */
const shuts = (on: string, x: number): Fix[] =>
  (['pull', 'tap'] as const).map((how) => ({
    on,
    do: how,
    partOf: '1',
    done: on,
    unless: [on],
    runs: [effect('creak'), moveBy(on, { x }, 0.25)],
  }));
const joined = [mend('hand_box'), mend('gma_hand')];

/** His cap is what the steaming teapot lacks. What everybody has been looking for lies under the table. */
export default {
  total: 120,
  riddle: true,
  fixes: [
    ...shuts('curtainL', -80),
    ...shuts('curtainR', 80),
    { on: 'gd_body', do: 'pull', id: '2', runs: [moveBy('granddaughter', { x: -50 }, 0.3), mend('gd_hold')] },
    { on: 'kz1', do: 'right', id: '3', runs: [swap('kz1', 'kz2')] },
    {
      on: 'dog',
      do: 'drop',
      onto: 'dog_pen_box',
      needs: ['1'],
      id: '4',
      runs: [hide('dog'), show('dog_pen'), bump('dog_pen')],
    },
    {
      on: 'cosy',
      do: 'drop',
      onto: 'hotTea',
      id: '5',
      runs: [hide('cosy'), swap('hotTea', 'capped'), mend('glasses')],
    },
    { on: 'hotTea', again: true, runs: [say('hot')] },
    { on: 'besom', do: 'drop', onto: 'corner', id: '6' },
    { on: 'gpa_hair_box', do: 'pull', id: '7', runs: [mend('gpa_hair_box'), show('cosy'), bump('cosy')] },
    { on: 'gpa_hair_box', again: true, unless: ['7'], runs: [say('spout')] },
    // He cannot see his buttons through the steam, and she is as tidy as he is.
    { on: 'gma_hair', needs: ['11'], id: '8' },
    { on: 'hand_box', do: 'pull', needs: ['4'], unless: ['9'], id: '9', runs: joined },
    { on: 'gma_hand', do: 'pull', needs: ['4'], unless: ['9'], id: '9', runs: joined },
    { on: 'gpa_shoes', do: 'pull', id: '10' },
    { on: 'gpa_buttons', needs: ['5'], id: '11' },
    ...steady('desk'),
    ...steady('board'),
    { on: 'glasses', unless: ['5'], again: true, runs: [say('fog')] },
    { on: 'corner', again: true, runs: [say('basket')] },
  ],
  closing: [cutTo('below')],
} satisfies FixSceneOptions;
