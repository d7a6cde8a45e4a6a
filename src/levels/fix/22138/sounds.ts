import { sounds } from '../../../../kit/recipes.ts';

export default sounds('f22138', { photo: 'camera', bz: 'swoosh', gx: 'magic' });
