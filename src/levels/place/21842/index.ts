import { cutTo, effect, hide, type PagedOptions, show } from '../../../common/place/index.ts';

/** Six children, six kinds of weather. The islander has to slip off his slippers; the sixth stands behind her. */
export default {
  closing: [effect('door'), cutTo('spring')],
  rules: [{ on: 'shoes', do: 'down', done: 'bare', runs: [hide('shoes', 0.2), effect('slap'), show('flung')] }],
} satisfies PagedOptions;
