import { type PagedOptions, say, show } from '../../../common/place/index.ts';

/** Every hour has a face, and the face comes first. */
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
  closing: [say('short'), show('chairs', 0.3)],
} satisfies PagedOptions;
