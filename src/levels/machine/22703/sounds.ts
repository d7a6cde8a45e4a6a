import { sounds } from '../../../../kit/recipes.ts';

export default sounds('f22703', { tile: 'drop', merge: 'merge', bgm: 'mood:homely' });
