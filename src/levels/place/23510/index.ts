import { bump, cutTo, finishes, type PagedOptions, pause, show } from '../../../common/place/index.ts';

const ENDS = finishes(['yawn', 'eat', 'snore', 'boing', 'steps', 'applause', 'cry'], '-1');

/** Every hour has a face, and the face comes first. What is behind it shows between what she says and what he does. */
export default {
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
  ends: {
    ...ENDS,
    '4-1': [...(ENDS['4-1'] ?? []), show('95'), bump('95')],
  },
  // The last hour is looked at before it goes.
  closing: [pause(0.4), cutTo('chairs')],
} satisfies PagedOptions;
