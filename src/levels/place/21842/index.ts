import { hide, type PagedOptions } from '../../../common/place/index.ts';

/** Six children, six kinds of weather. The islander has to slip off his slippers. */
export default {
  rules: [{ on: 'shoes', do: 'down', done: 'bare', runs: [hide('shoes', 0.2)] }],
} satisfies PagedOptions;
