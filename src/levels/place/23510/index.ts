import {
  ActsLevel,
  bump,
  cutTo,
  finishes,
  hide,
  type PagedOptions,
  pause,
  remark,
  type Step,
  show,
  writeNext,
} from '../../../common/place/index.ts';

const ENDS = finishes(['yawn', 'eat', 'snore', 'boing', 'steps', 'applause', 'cry'], '-1');

/** What each hour wants: its face, and what goes with it. */
const HOURS = [
  [1, 2, 3],
  [4, 5, 6],
  [7, 8, 9, 10],
  [11, 12, 13, 14],
  [15, 16, 17],
  [18, 19, 20, 21],
  [22, 23, 25],
];
export const LEFT = ['还差4样', '还差3样', '还差2样', '还差1样', '齐了'];

/** Every hour has a face, and the face comes first. What is behind it shows between what she says and what he does. */
const options: PagedOptions = {
  needs: {
    2: ['1'],
    3: ['1'],
    5: ['4'],
    6: ['4'],
    8: ['7'],
    9: ['7'],
    10: ['7'],
    12: ['11'],
    13: ['11'],
    14: ['11'],
    16: ['15'],
    17: ['15'],
    19: ['18'],
    20: ['18'],
    21: ['18'],
    23: ['22'],
    25: ['22'],
  },
  does: Object.fromEntries(
    HOURS.flatMap((parts, hour) => parts.map((part): [number, Step[]] => [part, [writeNext(`left${hour}`, LEFT)]])),
  ),
  // Her own face hangs there for the evening: whoever brings it to her hears so, and so does who taps it.
  rules: (['tap', 'drop'] as const).map((gesture) => ({
    on: 'trueFace',
    do: gesture,
    again: true,
    runs: [remark('trueFace', 'page0/dialog')],
  })),
  ends: {
    ...ENDS,
    '1-1': [...(ENDS['1-1'] ?? []), hide('trueFace')],
    '4-1': [...(ENDS['4-1'] ?? []), show('95'), bump('95')],
  },
  // The last hour is looked at before it goes.
  closing: [pause(0.4), cutTo('chairs')],
};

/** What the morning needs lies in front, then what the afternoon needs. */
export default class Level23510 extends ActsLevel {
  override options = options;
}
