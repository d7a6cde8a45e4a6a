/** A tall bottle in five colours. */
import { Bottle } from './Bottle.ts';

export class BottleItem extends Bottle {
  protected get palette(): readonly string[] {
    return ['#CB7BED', '#F6C20F', '#2CC787', '#3B8FEE', '#FE5247'];
  }
}
