import { sounds } from '../../../../kit/recipes.ts';

/** The stall's song is switched off; when both sisters could have the shoes, another one begins. */
export default sounds('f22364', { stroll: 'tune:stroll' });
