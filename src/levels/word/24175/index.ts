import {
  cutTo,
  effect,
  hide,
  type LineMatchOptions,
  moveTo,
  numberedPairs,
  pause,
  type Step,
  shake,
  show,
  spot,
  swap,
  wear,
} from '../../../common/word/index.ts';

const to = (across: number, down: number) => {
  const [x, y] = spot(across, down);
  return { x, y };
};

/** What the radio has said happens: lost things come back, and the weather comes in. */
const COMES_TRUE: Readonly<Record<number, readonly Step[]>> = {
  1: [moveTo('underArm', { ...to(416, 156), angle: -85, scale: 0.78 }, 0.5, 'backOut')],
  2: [moveTo('onHair', { ...to(232, 326), scale: 0.84 }, 0.4, 'bounceOut')],
  3: [moveTo('slipper', { ...to(330, 660), angle: -90, scale: 0.6 }, 0.4), hide('slipper'), swap('forecast', 'shod')],
  4: [swap('flat2', 'tired')],
  5: [swap('flat3', 'sleeps')],
  6: [show('cloud')],
  7: [show('snowman')],
  8: [hide('steam', 0.4)],
  9: [swap('goose', 'comesIn')],
  10: [show('dumplings')],
};

/** A radio that has learnt all stations at once looks for what lies in this room, then forecasts the weather in it. */
export default {
  ...numberedPairs(10),
  rows: 5,
  found: (line, count) => [
    shake('radio', 5),
    effect('pop'),
    ...(COMES_TRUE[line] ?? []),
    wear('grandpa', 'head', count === 10 ? 4 : count % 4),
    ...(count === 10 ? [pause(1.4), cutTo('rain')] : []),
  ],
} satisfies LineMatchOptions;
