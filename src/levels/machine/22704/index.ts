import { hide, unveil } from '../../../common/machine/index.ts';
import { RadicalLevel } from '../../../common/machine/RadicalLevel.ts';

/** Once the spell is whole, the light in the wardrobe goes on. */
export default class Level22704 extends RadicalLevel {
  override conclude(...how: Parameters<RadicalLevel['conclude']>): void {
    if (how[0] === 'won') this.run([hide('ghost', 0.3), unveil('home', 0.1)]);
    super.conclude(...how);
  }
}
