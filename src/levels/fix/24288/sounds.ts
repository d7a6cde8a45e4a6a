import { sounds } from '../../../../kit/recipes.ts';

/** Five excuses at once, for as long as they need to leave. */
export default sounds('f24288', { quarrel: 'hmm@0.8,gasp@1.1,hmm@1.2,hmm@0.9' });
