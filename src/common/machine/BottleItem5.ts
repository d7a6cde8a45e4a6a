/** A small bottle in five bright colours. */
import { Bottle } from './Bottle.ts';

export class BottleItem extends Bottle {
  override hightArr = [140, 105, 70, 35];

  protected get palette(): readonly string[] {
    return ['#CB7BED', '#FFDE25', '#13C738', '#11D2EE', '#FF2A4D'];
  }
}
