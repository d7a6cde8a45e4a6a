import { sounds } from '../../../../kit/index.ts';

/** The band leaves the tune to those who sing. */
export default sounds('f23250', { bgm: 'tune:folkBand' });
