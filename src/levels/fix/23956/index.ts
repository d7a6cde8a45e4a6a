import {
  bump,
  cutTo,
  type FixSceneOptions,
  hide,
  mend,
  moveBy,
  moveTo,
  show,
  swap,
} from '../../../common/fix/index.ts';

/** Two windows make one repair. What everybody has been looking for lies under the table. */
export default {
  total: 120,
  fixes: [
    { on: 'curtainL', do: 'left', partOf: '1', runs: [moveBy('curtainL', { x: -80 }, 0.25)] },
    { on: 'curtainR', do: 'right', partOf: '1', runs: [moveBy('curtainR', { x: 80 }, 0.25)] },
    { on: 'gd_body', do: 'left', id: '2', runs: [moveBy('granddaughter', { x: -50 }, 0.3), mend('gd_hold')] },
    { on: 'kz1', do: 'right', id: '3', runs: [swap('kz1', 'kz2')] },
    { on: 'dog', do: 'drop', onto: 'dog_pen_box', id: '4', runs: [hide('dog'), show('dog_pen'), bump('dog_pen')] },
    { on: 'hotTea', id: '5', runs: [hide('hotTea', 0.2), mend('glasses')] },
    { on: 'besom', do: 'drop', onto: 'corner', id: '6' },
    { on: 'gpa_hair_box', do: 'up', id: '7' },
    { on: 'gma_hair', id: '8' },
    { on: 'hand_box', do: 'right', id: '9' },
    { on: 'gpa_shoes', do: 'down', id: '10' },
    { on: 'gpa_buttons', id: '11' },
    { on: 'desk', do: 'hold', id: '12', runs: [moveTo('table', { angle: 0 }, 0.2)] },
  ],
  closing: [cutTo('below')],
} satisfies FixSceneOptions;
