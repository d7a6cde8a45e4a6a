import {
  aside,
  cutTo,
  effect,
  type FindOptions,
  type FindRule,
  hide,
  looksInto,
  moveBy,
  type Step,
  say,
  sequence,
  show,
  tapped,
  together,
  wear,
} from '../../../common/find/index.ts';

/** Ten pieces of luggage too many, and then a choice that saves everybody. */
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
    ...[1, 2, 3, 4, 5, 6, 9].map((id) => [id, [show(`ashore${id}`), sinks(6)]]),
    ...[7, 8].map((id) => [id, [sinks(6)]]),
  ]),
  rules: [
    ...[1, 2, 3, 4, 5, 6, 9].map(overboard),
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
