import { sounds } from '../../../../kit/recipes.ts';

export default sounds('f21476', { right: 'right', bgm: 'tune:tense' });
