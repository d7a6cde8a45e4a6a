import { Main_poly_piecewise } from '../../../common/machine/physics/Main_poly_piecewise.ts';
import type { Point } from '../../../engine/core/geometry.ts';
import type { Node } from '../../../engine/scene/Node.ts';

/** Beyond the screen. */
const AWAY = 3000;

/** What was in the way of an earlier round stops no ball of the next one: it is carried off, with its body. */
export class RiceMountain extends Main_poly_piecewise {
  private readonly homes = new Map<Node, Point>();

  protected override deal(): void {
    const stones = this.dict.stoneRoot?.children ?? [];
    for (const stone of stones) {
      const { x, y } = this.homes.get(stone) ?? stone;
      this.homes.set(stone, { x, y });
      stone.setPosition(x, y);
    }
    super.deal();
    for (const stone of stones) if (!stone.active) stone.setPosition(stone.x + AWAY, stone.y);
  }
}
