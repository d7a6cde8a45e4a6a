import { along, cutTo, effect, hide, type PagedOptions, show } from '../../../common/place/index.ts';

/** Six children, six kinds of weather. The islander has to slip off his slippers; the sixth stands behind her. */
export default {
  // There are two hats, two glasses, two wraps and two coats; the rest everybody finds at home.
  does: along({
    page0: [[11], [12, 13]],
    page1: [
      [19, 20],
      [18, 21],
    ],
    page2: [[27], [26, 28, 29]],
    page3: [
      [34, 36],
      [35, 37],
    ],
    page4: [[42], [41, 43]],
    page5: [[48, 49], [47]],
  }),
  closing: [effect('door'), cutTo('spring')],
  rules: [{ on: 'shoes', do: 'down', done: 'bare', runs: [hide('shoes', 0.2), effect('slap'), show('flung')] }],
} satisfies PagedOptions;
