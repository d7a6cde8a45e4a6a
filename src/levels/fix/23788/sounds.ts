import { sounds } from '../../../../kit/index.ts';

/** Dinner is ready, or somebody has scored. */
export default sounds('f23788', { whistle: 'rise@1.7' });
