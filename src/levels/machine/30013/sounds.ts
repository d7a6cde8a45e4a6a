import { sounds } from '../../../../kit/recipes.ts';

export default sounds('f30013', { bowl: 'drop', bgm: 'mood:homely' });
