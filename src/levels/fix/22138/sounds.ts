import { sounds } from '../../../../kit/recipes.ts';

export default sounds('f22138', { photo: 'camera', 15: 'applause', bz: 'swoosh', gx: 'magic' });
