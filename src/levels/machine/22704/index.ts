import { hide, unveil } from '../../../common/machine/index.ts';
import { RadicalLevel } from '../../../common/machine/RadicalLevel.ts';

/** Once the spell is whole, the light in the wardrobe goes on. */
export default class Level22704 extends RadicalLevel {
  protected override readonly closing = [hide('ghost', 0.3), unveil('home')];
}
