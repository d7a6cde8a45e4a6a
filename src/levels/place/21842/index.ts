import { effect, hide, type PagedOptions, show } from '../../../common/place/index.ts';

/** Six children, six kinds of weather. The islander has to slip off his slippers. */
export default {
  closing: [effect('door'), show('mum', 0.2)],
  rules: [{ on: 'shoes', do: 'down', done: 'bare', runs: [hide('shoes', 0.2)] }],
} satisfies PagedOptions;
