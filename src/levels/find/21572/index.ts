import {
  aside,
  bump,
  cutTo,
  effect,
  type FindOptions,
  type FindRule,
  hide,
  hit,
  looksInto,
  moveBy,
  remark,
  type Step,
  say,
  sequence,
  shake,
  show,
  tapped,
  together,
  wear,
} from '../../../common/find/index.ts';

/**
 * Ten pieces of luggage too many, and pirates throw nothing away: cannonballs are fired, treasure is buried, an anchor is
 * weighed. Then a choice that saves everybody.
 */
const overboard = (id: number): FindRule => ({
  on: `${id}_touchShowNode`,
  find: String(id),
  runs: [effect('splash')],
});

/** With each of them the water sinks by a finger, and whoever floats on it. */
const sinks = (by: number, seconds = 0.4): Step =>
  together(...['water', 'captain', 'foam'].map((name) => moveBy(name, { y: -by }, seconds)));

/** Whoever is to be saved gets the line, and pulls. */
const saves = (button: string, one: string, other: string): Step =>
  aside(
    sequence(
      tapped([button]),
      ...[one, `${one}Dry`].map((who) => wear(who, 'whole', 1)),
      ...[other, `${other}Dry`].map((who) => wear(who, 'whole', 2)),
    ),
  );

export default {
  // The line stays: it is the last to be needed.
  takes: [1, 2, 3, 4, 5, 6, 7, 8, 9],
  does: Object.fromEntries([
    ...[1, 2, 3, 4, 5, 9].map((id) => [id, [show(`ashore${id}`), sinks(6)]]),
    ...[6, 7, 8].map((id) => [id, [sinks(6)]]),
  ]),
  needs: { 1: ['2'], 10: ['1', '2', '3', '4', '5', '6', '7', '8', '9'] },
  rules: [
    ...[5, 9].map(overboard),
    { on: 'pomelo', again: true, runs: [remark('pomelo')] },
    {
      on: 'pomelo',
      do: 'drop',
      onto: '1_touchShowNode',
      hit: hit.within(90),
      find: '2',
      uses: true,
      runs: [effect('bonk'), hide('pomelo'), shake('thing1')],
    },
    { on: 'rocks', again: true, runs: [remark('rocks')] },
    { on: 'rocks', do: 'drop', onto: 'flowerpot', find: '3', uses: true, runs: [effect('sweep'), hide('rocks')] },
    { on: '4_touchShowNode', do: 'up', way: 40, find: '4', runs: [effect('splash')] },
    { on: '4_touchShowNode', again: true, unless: ['4'], runs: [shake('thing4'), remark('anchor')] },
    { on: 'biscuits', again: true, runs: [remark('biscuits')] },
    {
      on: 'biscuits',
      do: 'drop',
      onto: 'captain',
      hit: hit.within(100),
      find: '6',
      uses: true,
      runs: [effect('pop'), hide('biscuits'), bump('captain')],
    },
    ...looksInto(7, 'paperNode', 'btnClick_paperShow'),
    ...looksInto(8, 'dayNode', 'btnClick_dayShow'),
  ],
  closing: [
    say('choose'),
    show('buttonLayout'),
    saves('clickBoy', 'boy', 'girl'),
    saves('clickGirl', 'girl', 'boy'),
    tapped(['clickBoy', 'clickGirl']),
    hide(['buttonLayout', 'thing10']),
    effect('pop'),
    show('whirl'),
    effect('pour'),
    together(
      moveBy('water', { y: -190 }, 1.2),
      moveBy('captain', { x: -26, y: -86, angle: 16 }, 1.2),
      moveBy('foam', { y: -84 }, 1.2),
    ),
    cutTo('below'),
  ],
} satisfies FindOptions;
