import {
  change,
  cutTo,
  effect,
  hide,
  itemsOf,
  type Placed,
  PlaceListLevel,
  type PlaceListOptions,
  pause,
  say,
  show,
} from '../../../common/place/index.ts';
import type { Point } from '../../../engine/core/geometry.ts';
import type { Node } from '../../../engine/scene/Node.ts';

const DRESSED = Array.from({ length: 18 }, (_, i) => String(i + 1)).filter((id) => id !== '15');

/** Whose lot still lies face down. */
export const HIDDEN = ['node_2', 'node_3', 'node_4', 'node_5'] as const;

/** The cards have dealt five roles, and none fits. The crumbs come last: whoever gets them has stolen the biscuit. */
export const options: PlaceListOptions = {
  items: {
    ...itemsOf('node_1', 1, 2, 3, 4),
    ...itemsOf('node_2', 5, 6, 7, 8),
    ...itemsOf('node_3', 9, 10, 11),
    ...itemsOf('node_4', 12, 13, 14),
    ...itemsOf('node_5', 16, 17, 18),
    // What one has done opens the next one's part.
    5: { who: 'node_2', needs: ['1'] },
    // A maid has her hands full.
    7: { who: 'node_2', runs: [hide('bag', 0.2)] },
    11: { who: 'node_3', needs: ['10'] },
    14: { who: 'node_4', needs: ['4'] },
    18: { who: 'node_5', needs: ['17'] },
    15: { who: 'node_4', needs: DRESSED, later: true },
  },
  opening: [show(HIDDEN.map((who) => `lot_${who}`))],
  closing: [cutTo('court'), say('case')],
};

/** A lot is drawn by a finger, and whoever is offered anything, right or wrong, turns his over. When all are dressed, there are crumbs on the stairs. */
export default class Level23211 extends PlaceListLevel {
  override options: PlaceListOptions = {
    ...options,
    rules: HIDDEN.map((who) => ({ on: `lot_${who}`, runs: [change(`lot_${who}`, (lot) => this.turn(lot))] })),
  };

  protected override drop(piece: Node, finger: Point): boolean {
    const { x } = piece.toWorld();
    const isRight = super.drop(piece, finger);
    for (const who of HIDDEN) {
      const side = this.dict[who]?.child('side')?.worldBox();
      const lot = this.dict[`lot_${who}`];
      if (side && lot && x >= side.x && x <= side.x + side.width) this.turn(lot);
    }
    return isRight;
  }

  private turn(lot: Node): void {
    if (!lot.active || lot.data.isTurned) return;
    lot.data.isTurned = true;
    this.playEffect('swipe');
    lot
      .tween()
      .to(0.25, { scaleX: 0 })
      .call((node) => {
        node.active = false;
      })
      .start();
  }

  protected override settle(id: string, item: Placed, target: Node): void {
    super.settle(id, item, target);
    if (id !== '15' && DRESSED.every((one) => this.isDone(one)))
      this.run([pause(0.6), effect('gasp'), show('trail', 0.4)]);
  }
}
