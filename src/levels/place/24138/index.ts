import { hit, type Placed, PlaceListLevel } from '../../../common/place/index.ts';
import type { Point } from '../../../engine/core/geometry.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import { options } from './steps.ts';

/** The helmet comes before everything else, and cement without sand holds for as long as nobody opens the door. */
export default class Level24138 extends PlaceListLevel {
  override options = options;

  protected override drop(piece: Node, finger: Point): boolean {
    const { site } = this.dict;
    const id = String(piece.data.targetId);
    if (!['17', '19'].includes(id) || !site || !hit.anchor(piece, site, finger)) return super.drop(piece, finger);
    const poured = this.find('imgNode')?.child('12');
    if (id === '17' || !poured || poured.active) {
      this.say('dry');
      return false;
    }
    this.settle('12', { ...options.items[12], line: 'poured' }, poured);
    return true;
  }

  protected override settle(id: string, item: Placed, place: Node): void {
    const { done } = this.reach.rules;
    if (id === '1' && !done.size) done.add('capped');
    super.settle(id, item, place);
  }
}
