import { along, cutTo, effect, finishes, type PagedOptions, pause, show } from '../../../common/place/index.ts';

/** One man, six trades, one minute. What the station lacks is found at home; the rest of a trade he puts on by himself. */
export default {
  needs: { 34: ['31'] },
  does: along({
    page0: [
      [11, 12],
      [9, 10],
    ],
    page1: [
      [19, 22],
      [20, 21],
    ],
    // He carries the crate on his head as soon as there is a hat between them.
    hat: [[31], [30, 32, 34]],
    page2: [[33], [30, 32]],
    page3: [
      [43, 47],
      [44, 45, 46, 48],
    ],
    page4: [
      [59, 61, 62],
      [58, 60, 63],
    ],
    page5: [
      [72, 73],
      [70, 71],
    ],
  }),
  ends: {
    ...finishes(['sting', 'bustle', 'creak', 'eat', 'tada', 'cry']),
    '1-1': [effect('steps'), show('counted', 0.2), pause(0.3)],
  },
  closing: [effect('train'), cutTo('meet')],
} satisfies PagedOptions;
