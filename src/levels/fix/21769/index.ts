import {
  bump,
  effect,
  type Fix,
  type FixSceneOptions,
  hide,
  moveBy,
  pause,
  say,
  show,
  swap,
  wear,
} from '../../../common/fix/index.ts';

const people = ['boy', 'move_12', 'item_7'] as const;

/** Whoever is still a person gets something to eat. */
const served = (dish: string, id: string): readonly Fix[] =>
  people.map((onto) => ({ on: dish, do: 'drop', onto, id, runs: [effect('eat'), hide(dish), bump(onto)] }));

const racked = (sword: string, id: string): Fix => ({
  on: sword,
  do: 'drop',
  onto: 'item_3',
  id,
  runs: [effect('snap'), hide(sword), show(`${sword}_racked`)],
});

export default {
  total: 120,
  opening: [say('101')],
  judged: ['lost1', 'lost10', 'lost11'],
  fixes: [
    { on: 'touch_4', runs: [effect('camera'), show(['item_10', 'touch_5'])] },
    { on: 'touch_5', id: '1', runs: [effect('tick'), hide(['item_10', 'touch_5']), wear('boy1', 'phone', 1)] },
    { on: 'touch_2', runs: [effect('creak'), swap('touch_2', ['touch_3', 'move_1'])] },
    { on: 'move_1', do: 'drop', onto: 'item_1', id: '2', runs: [hide('move_1'), show('ice2')] },
    { on: 'move_2', do: 'drop', onto: 'item_2', id: '3', runs: [effect('swipe'), hide('move_2')] },
    racked('move_3', '4'),
    racked('move_4', '5'),
    { on: 'move_6', do: 'drop', onto: 'item_8', id: '6', runs: [effect('drip'), hide('move_6'), show('dry')] },
    ...served('move_7', '7'),
    ...served('move_8', '8'),
    { on: 'move_9', do: 'drop', onto: 'item_9', id: '9', runs: [effect('pour'), hide('move_9'), show('jug2')] },
    {
      on: 'move_10',
      do: 'drop',
      onto: 'item_5',
      runs: [hide('move_10'), effect('bubbles'), pause(0.4), effect('magic'), swap('item_5', 'move_11')],
    },
    { on: 'move_11', do: 'drop', onto: 'perch', id: '10', runs: [effect('bird'), hide('move_11'), show('eagle2')] },
    { on: 'move_12', do: 'drop', onto: 'item_1', id: '11', runs: [effect('cough'), swap('move_12', 'item_7')] },
    {
      on: 'move_13',
      do: 'drop',
      onto: 'item_12',
      done: 'erased',
      runs: [effect('sweep'), hide('move_13'), show('white', 0.3)],
    },
    {
      on: 'move_14',
      do: 'drop',
      onto: 'item_12',
      needs: ['erased'],
      id: '12',
      runs: [effect('write'), hide('move_14'), swap(['item_12', 'white'], 'list2')],
    },
    {
      on: 'touch1',
      id: 'touch1',
      judges: true,
      runs: [hide('touch1'), effect('door'), show('role'), moveBy('role', { x: 420 }, 1.4), pause(0.4)],
    },
  ],
  closing: [bump('ice2'), effect('gasp'), pause(0.6)],
} satisfies FixSceneOptions;
