import {
  aside,
  bump,
  cutTo,
  effect,
  type FindOptions,
  type FindRule,
  hide,
  hit,
  lastFinds,
  looksInto,
  moveBy,
  pause,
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

/** So far goes a finger that throws something. */
const THROW = 40;
const LUGGAGE = ['1', '2', '3', '4', '5', '6', '7', '8', '9'];

/**
 * Ten pieces of luggage too many, and pirates throw nothing away: cannonballs are fired, treasure is buried, an anchor is
 * weighed. Then a choice that saves everybody.
 */
const overboard = (id: number, needs: readonly string[] = []): FindRule[] =>
  (['tap', 'pull'] as const).map(
    (how): FindRule => ({
      on: `${id}_touchShowNode`,
      do: how,
      ...(how === 'pull' && { way: THROW }),
      find: String(id),
      needs,
      unless: [String(id)],
      runs: [effect('splash')],
    }),
  );

/** Papers are read before they go, also by those who throw them at once. */
const paper = (id: number, view: string, part: string): FindRule[] => [
  ...looksInto(id, view, part),
  {
    on: `${id}_touchShowNode`,
    do: 'pull',
    way: THROW,
    again: true,
    unless: [String(id)],
    runs: [show([view, part])],
  },
];

/** What belongs to the ship says so, also to whoever throws it; the flag can be pulled down, and flies again. */
const stays = (on: string, how: 'pull' | 'drop'): FindRule[] => [
  { on, again: true, runs: [remark(on)] },
  { on, do: how, again: true, runs: [remark(on)] },
];

/** With each of them the water sinks by a finger, and whoever floats on it. */
const sinks = (by: number, seconds = 0.4): Step =>
  together(...['water', 'captain', 'foam'].map((name) => moveBy(name, { y: -by }, seconds)));

/** Whoever is to be saved gets the line, and pulls. */
const saves = (button: string, one: string, other: string): Step =>
  aside(
    sequence(
      tapped([button]),
      remark(`${one}Saved`),
      ...[one, `${one}Dry`].map((who) => wear(who, 'whole', 1)),
      ...[other, `${other}Dry`].map((who) => wear(who, 'whole', 2)),
    ),
  );

/** The line is the last of all, and somebody calls for it. */
const clue = (id: string) => ({ shows: `${id}_touchShowNode`, ...(id === '10' && { says: 'last' }) });

export default {
  // The line stays: it is the last to be needed.
  takes: [1, 2, 3, 4, 5, 6, 7, 8, 9],
  does: Object.fromEntries([
    ...[1, 2, 3, 4, 5, 9].map((id) => [id, [show(`ashore${id}`), sinks(6)]]),
    ...[6, 7, 8].map((id) => [id, [sinks(6)]]),
    ...Object.entries(lastFinds(Object.fromEntries([...LUGGAGE, '10'].map((id) => [id, clue(id)])))),
  ]),
  rules: [
    ...overboard(5),
    ...overboard(9),
    ...overboard(1, ['2']),
    ...overboard(10, LUGGAGE),
    {
      on: 'biscuits',
      do: 'drop',
      onto: 'captain',
      hit: hit.within(100),
      find: '6',
      uses: true,
      runs: [effect('pop'), hide('biscuits'), bump('captain')],
    },
    ...stays('flag', 'drop'),
    ...stays('foam', 'pull'),
    ...stays('captain', 'pull'),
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
    ...(['up', 'left', 'right'] as const).map(
      (way): FindRule => ({
        on: '4_touchShowNode',
        do: way,
        way: THROW,
        find: '4',
        runs: [effect('splash')],
      }),
    ),
    {
      on: '4_touchShowNode',
      do: 'down',
      way: THROW,
      again: true,
      unless: ['4'],
      runs: [shake('thing4'), remark('anchor')],
    },
    { on: '4_touchShowNode', again: true, unless: ['4'], runs: [shake('thing4'), remark('anchor')] },
    { on: 'biscuits', again: true, runs: [remark('biscuits')] },
    ...paper(7, 'paperNode', 'btnClick_paperShow'),
    ...paper(8, 'dayNode', 'btnClick_dayShow'),
  ],
  closing: [
    say('choose'),
    show('buttonLayout'),
    saves('clickBoy', 'boy', 'girl'),
    saves('clickGirl', 'girl', 'boy'),
    tapped(['clickBoy', 'clickGirl']),
    hide(['buttonLayout', 'thing10']),
    pause(1.2),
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
