import { effect, hide, hit, itemsOf, PlaceListLevel } from '../../../common/place/index.ts';
import type { Point } from '../../../engine/core/geometry.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import { FROZEN, ICE, options } from './options.ts';

/** Hot tea thaws whatever it is held to, also before it has found the one who waits for it. */
export default class Level23578 extends PlaceListLevel {
  override options = options;

  protected override drop(piece: Node, finger: Point): boolean {
    const isHeld = ICE.some((name) => {
      const ice = this.find(name);
      return ice?.activeInTree && ice.opacity === 255 && hit.finger(piece, ice, finger);
    });
    if (piece.data.targetId !== '27' || !isHeld) return super.drop(piece, finger);
    this.options = { ...options, items: { ...options.items, ...itemsOf({}, ...FROZEN.map(Number)) } };
    this.run([effect('drip'), hide(ICE, 0.6)]);
    this.say('thawed');
    return false;
  }
}
