/*
 * Describes a level as data: each fix names what is tapped or dropped, where it lands, what must
 * have happened before and which effects then run. Fixes talk to each other through marks: eating
 * sets food3 or food4, which the rack asks for, emptied lets the jug be filled, and erased lets
 * the new name be written. Other steps open up by showing nodes, as parted does when it brings out
 * both swords. Where two entries share a thing and a target, the one with the narrower condition
 * stands first, and that order should stay. The tap on touch1 judges the day.
 */
import {
  bump,
  cutTo,
  effect,
  type Fix,
  type FixSceneOptions,
  hide,
  hit,
  pause,
  say,
  show,
  swap,
  wear,
} from '../../../common/fix/index.ts';

/**
 * Passed to the drops that land on somebody. One person is several nodes over time, shown and
 * hidden by the runs: item_5 gives way to move_11, and move_12 to item_7. That is why the helpers
 * below take a list of targets and make one fix for each. Drops onto things such as item_8, item_9
 * or the rack do without it.
 */
const SEEN = hit.shown(hit.boxes);

/** Whoever of the two is still there, as a person or not. */
const people = ['item_5', 'item_6', 'move_12', 'item_7', 'move_11'] as const;

/** A dish is for people, a hot one for whoever is cold; the water and the mountain send it back. */
const served = (dish: string, guests: readonly string[]): readonly Fix[] => [
  { on: dish, do: 'drop', onto: 'item_9', unless: ['rinsed'], done: 'rinsed', runs: [effect('splash'), say('rinsed')] },
  { on: dish, do: 'drop', onto: 'item_2', again: true, runs: [effect('sheep'), say('goat')] },
  ...guests.map(
    (onto): Fix => ({
      on: dish,
      do: 'drop',
      onto,
      hit: SEEN,
      partOf: '5',
      done: dish,
      points: 10,
      runs: [effect('eat'), hide(dish), bump(onto), say(dish)],
    }),
  ),
];

/** Somebody eats what is on a sword, each what he eats. */
const fed = (sword: string, food: string, guests: readonly string[]): readonly Fix[] =>
  guests.map((onto) => ({
    on: sword,
    do: 'drop',
    onto,
    hit: SEEN,
    unless: [food],
    done: food,
    runs: [effect('eat'), hide(food), bump(onto), say(food)],
  }));

/**
 * Puts an emptied sword away. For move_3 it asks for the mark food3, which fed sets once the boy
 * has eaten, then hides move_3, shows move_3_racked and says the text filed under move_3; those
 * names have to exist for each sword passed in. Both swords are parts of 6 and bring 10 points
 * each, as the two dishes do for 5. That makes 40; with 1 and 3 at zero, the eight other ids fill
 * the total of 120 if they count ten each.
 */
const racked = (sword: string, food: string): Fix => ({
  on: sword,
  do: 'drop',
  onto: 'item_3',
  needs: [food],
  partOf: '6',
  points: 10,
  runs: [effect('snap'), hide(sword), show(`${sword}_racked`), say(sword)],
});

/** Supper on two swords is over, and whoever held them stands there alone. */
const parted = (clothes: string, brother: string) => [
  hide([clothes, 'item_4']),
  show(['move_3', 'move_4', 'item_5', brother]),
];

/** Twelve things count. Dry clothes for him come once: out of the window or wet on his back, the day is lost. */
export default {
  total: 120,
  judged: ['lost1', 'lost6', 'lost11'],
  opening: [say('101')],
  fixes: [
    {
      on: 'move_5',
      do: 'drop',
      onto: 'item_4',
      hit: SEEN,
      id: '1',
      points: 0,
      runs: [effect('cloth'), ...parted('move_5', 'move_12')],
    },
    { on: 'move_5', do: 'drop', onto: 'item_2', runs: [effect('swipe'), hide('move_5'), say('thrown')] },
    {
      on: 'move_6',
      do: 'drop',
      onto: 'item_4',
      hit: SEEN,
      runs: [effect('drip'), ...parted('move_6', 'item_6'), say('soaked')],
    },
    { on: 'move_6', do: 'drop', onto: 'item_8', id: '2', runs: [effect('drip'), hide('move_6'), show('dry')] },
    {
      on: 'move_10',
      do: 'drop',
      onto: 'item_5',
      hit: SEEN,
      id: '3',
      points: 0,
      runs: [hide('move_10'), effect('bubbles'), pause(0.4), effect('magic'), swap('item_5', 'move_11')],
    },
    { on: 'move_11', do: 'drop', onto: 'item_8', id: '4', runs: [effect('bird'), hide('move_11'), show('eagle2')] },
    ...served('move_7', people),
    ...served('move_8', ['item_7']),
    ...[...people, 'item_4', 'boy'].map(
      (onto): Fix => ({ on: 'move_8', do: 'drop', onto, hit: SEEN, again: true, runs: [say('hot')] }),
    ),
    ...fed('move_3', 'food3', ['boy']),
    ...fed('move_4', 'food4', ['eagle2', 'move_11', 'item_5']),
    racked('move_3', 'food3'),
    racked('move_4', 'food4'),
    { on: 'touch_4', again: true, unless: ['7'], runs: [effect('camera'), show('item_10')] },
    { on: 'item_10', again: true, runs: [hide('item_10')] },
    { on: 'touch_5', id: '7', runs: [effect('tick'), hide('item_10'), wear('boy', 'phone', 1)] },
    { on: 'move_2', do: 'drop', onto: 'item_2', id: '8', runs: [effect('swipe'), hide('move_2')] },
    {
      on: 'move_9',
      do: 'drop',
      onto: 'item_9',
      needs: ['emptied'],
      id: '9',
      runs: [effect('pour'), hide('move_9'), show('jug2')],
    },
    { on: 'move_9', do: 'drop', onto: 'item_9', again: true, runs: [say('fizzy')] },
    {
      on: 'move_9',
      do: 'drop',
      onto: 'item_2',
      done: 'emptied',
      runs: [effect('pour'), show('rain'), say('poured'), hide('rain', 0.3)],
    },
    { on: 'move_12', do: 'drop', onto: 'item_1', id: '10', runs: [effect('cough'), swap('move_12', 'item_7')] },
    { on: 'touch_2', again: true, needs: ['11'], runs: [effect('creak'), swap('touch_2', 'touch_3')] },
    { on: 'touch_2', again: true, runs: [effect('creak'), swap('touch_2', ['touch_3', 'move_1'])] },
    { on: 'touch_3', again: true, runs: [effect('creak'), swap(['touch_3', 'move_1'], 'touch_2')] },
    { on: 'move_1', do: 'drop', onto: 'item_1', id: '11', runs: [hide('move_1'), show('ice2')] },
    { on: 'touch_1', again: true, runs: [effect('page'), show('item_11')] },
    { on: 'sheet', again: true, runs: [hide('item_11')] },
    {
      on: 'move_13',
      do: 'drop',
      onto: 'item_12',
      done: 'erased',
      runs: [effect('sweep'), hide('name', 0.3), show('white', 0.2)],
    },
    {
      on: 'move_14',
      do: 'drop',
      onto: 'item_12',
      needs: ['erased'],
      id: '12',
      late: true,
      runs: [effect('write'), hide('white'), show('name2', 0.5), pause(1), hide('item_11'), swap('touch_1', 'list2')],
    },
    {
      on: 'touch1',
      judges: true,
      runs: [hide('touch1'), effect('door'), show(['open', 'role']), hide('doors', 0.4), pause(0.6)],
    },
  ],
  closing: [cutTo('verdict'), effect('gasp')],
} satisfies FixSceneOptions;
