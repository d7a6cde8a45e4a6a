/** A bottle whose layers and colours the level gives. */
import { Bottle } from './Bottle.ts';

export class BottleItem extends Bottle {
  private _colorList: readonly string[] = [];

  protected get palette(): readonly string[] {
    return this._colorList;
  }

  /** Everything is done when the contents come. */
  override start(): void {}

  override setData(index: number, typeList: readonly number[], colorList: readonly string[] = this._colorList): void {
    this._colorList = colorList;
    if (this.waterHeights.some((height) => height > 0) && this.bottleIndex < 0) this.hightArr = [...this.waterHeights];
    super.setData(index, typeList);
    this.showStream(0);
  }
}
