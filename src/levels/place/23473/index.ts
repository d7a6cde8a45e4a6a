import { along, cutTo, effect, type PagedOptions, wear } from '../../../common/place/index.ts';

/** A pot and a cabbage make one round belly. Whatever would pass anywhere comes along with a disguise. */
const look = (part: string, to: number) => wear('page0/person', part, to);

export default {
  does: {
    ...along({
      page0: [
        [25, 29],
        [1, 2, 3],
      ],
      page1: [
        [4, 5],
        [6, 7],
      ],
      page2: [
        [9, 10],
        [8, 11],
      ],
      page3: [[12], [13, 14, 15]],
      page4: [
        [16, 17],
        [18, 19],
      ],
      page5: [[20, 21, 23], [22]],
      page6: [
        [24, 28],
        [26, 27],
      ],
    }),
    '25+29': [look('25', 0), look('29', 0), look('fat', 1)],
  },
  closing: [effect('drink'), cutTo('feast')],
} satisfies PagedOptions;
