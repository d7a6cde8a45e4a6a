import { effect, type PagedOptions, say, show } from '../../../common/place/index.ts';

/** Seven exhibits in disguise. Nobody wears gloves while she holds a lamp of two thousand years. */
export default {
  needs: { 63: ['62'], 64: ['62'] },
  closing: [effect('steps'), show('guard', 0.2), say('guard')],
} satisfies PagedOptions;
