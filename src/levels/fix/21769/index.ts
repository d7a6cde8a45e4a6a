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

const people = ['boy', 'brother', 'seated'] as const;

/** Whoever is still a person gets something to eat. */
const served = (dish: string, id: string): readonly Fix[] =>
  people.map((onto) => ({ on: dish, do: 'drop', onto, id, runs: [effect('eat'), hide(dish), bump(onto)] }));

const racked = (sword: string, id: string): Fix => ({
  on: sword,
  do: 'drop',
  onto: 'rack',
  id,
  runs: [effect('snap'), hide(sword), show(`${sword}2`)],
});

export default {
  total: 120,
  opening: [say('101')],
  judged: ['lost1', 'lost10', 'lost11'],
  fixes: [
    { on: 'phone', runs: [effect('camera'), show(['album', 'delete'])] },
    { on: 'delete', id: '1', runs: [effect('tick'), hide(['album', 'delete']), wear('boy1', 'phone', 1)] },
    { on: 'case', runs: [effect('creak'), swap('case', ['case2', 'ice'])] },
    { on: 'ice', do: 'drop', onto: 'bed', id: '2', runs: [hide('ice'), show('ice2')] },
    { on: 'paper', do: 'drop', onto: 'window', id: '3', runs: [effect('swipe'), hide('paper')] },
    racked('melon', '4'),
    racked('kebab', '5'),
    { on: 'shirt', do: 'drop', onto: 'hooks', id: '6', runs: [effect('drip'), hide('shirt'), show('dry')] },
    ...served('salad', '7'),
    ...served('bowl', '8'),
    { on: 'jug', do: 'drop', onto: 'crock', id: '9', runs: [effect('pour'), hide('jug'), show('jug2')] },
    { on: 'sister', do: 'hold', runs: [effect('magic'), swap('sister', 'eagle')] },
    { on: 'eagle', do: 'drop', onto: 'perch', id: '10', runs: [effect('bird'), hide('eagle'), show('eagle2')] },
    { on: 'brother', do: 'drop', onto: 'bed', id: '11', runs: [effect('cough'), swap('brother', 'seated')] },
    { on: 'brush', do: 'drop', onto: 'list', id: '12', runs: [effect('write'), hide('brush'), swap('list', 'list2')] },
    {
      on: 'touch1',
      id: 'touch1',
      judges: true,
      runs: [hide('touch1'), effect('door'), show('master'), moveBy('master', { x: 420 }, 1.4), pause(0.4)],
    },
  ],
  closing: [bump('ice2'), effect('gasp'), pause(0.6)],
} satisfies FixSceneOptions;
