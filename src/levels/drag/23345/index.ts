import {
  aside,
  change,
  cutTo,
  effect,
  moveTo,
  pause,
  type Step,
  type StripOptions,
  sequence,
} from '../../../common/drag/index.ts';

const HEROES = Array.from({ length: 25 }, (_, i) => i + 1);
const tableOf = (hero: number) => Math.ceil(hero / 5);

/** How high the room is, and where each table has its middle. */
export const HEIGHT = 3560;
const SCALE = 1.04;
export const heightOf = (table: number): number => 1100 - table * 640;

/** Whoever has filled a table is shown the whole of the next one. */
const next =
  (hero: number): Step =>
  (performer, scope, done) => {
    const table = tableOf(hero);
    const isFull = HEROES.every((one) => tableOf(one) !== table || performer.find(`bg/${one}`)?.active);
    if (!isFull || table > 4) return done();
    const go: Step = (all, inner, then) => {
      // Nothing moves under a piece that is being carried.
      if (all.find('mm')?.children.length) return sequence(pause(0.3), go)(all, inner, then);
      sequence(
        change('map', (map) => map.stopTweens()),
        moveTo('map', { x: 0, y: -(heightOf(table) + 10) * SCALE, scale: SCALE }, 0.6),
      )(all, inner, then);
    };
    sequence(pause(1.2), go)(performer, scope, done);
  };
const NOISES: Readonly<Record<number, string>> = {
  1: 'swoosh',
  3: 'fire',
  4: 'punch',
  5: 'sweep',
  8: 'zap',
  10: 'phone',
  11: 'horn',
  12: 'snore',
  14: 'camera',
  15: 'wind',
  18: 'write',
  20: 'clock',
  21: 'splash',
  22: 'steps',
  24: 'engine',
};

/** The leader sits already; he may not go out after six. */
export default {
  initShowNodeList: ['131'],
  runs: Object.fromEntries(
    HEROES.map((one) => [one, [...(NOISES[one] ? [effect(NOISES[one])] : []), aside(next(one))]]),
  ),
  // The vice-leader has a question, and the leader gets smaller.
  closing: [effect('steps'), cutTo('dinner')],
  grows: true,
  deductTime: 0,
} satisfies StripOptions;
