/** On the root of a level whose picture and list were laid out for another screen: moves them to where the others have them. */
import { Component } from '../../engine/scene/Component.ts';
import type { Node } from '../../engine/scene/Node.ts';

/** Widest list that stands a little higher. */
const NARROW = 640;

export class BrainLevelBase_setLevelSize extends Component {
  static override order = -1;

  /**
   * Every node is looked up by name and skipped when absent, so the same component serves trees
   * that have only some of them.
   */
  override start(): void {
    const game = this.node.child('game');
    const ui = game?.child('node_ui');
    for (const hidden of [this.node.child('title'), game?.child('lbTime'), ui?.child('lblTime')])
      if (hidden) hidden.active = false;
    this.placeList(game?.child('answerLayoutNode'), ui);
    const picture = first(game, 'imgParentNode', 'imgParentNode1');
    if (picture) picture.y = 158.09;
    // Masks are sought only under the picture found above, so without a picture neither is
    // touched.
    for (const mask of [first(picture, 'maskNode', 'maskNode2'), first(picture, 'touchmaskNode', 'touchmaskNode2')]) {
      if (!mask) continue;
      mask.height = 700;
      mask.y = -53.395;
    }
    for (const place of game?.child('showPos')?.children ?? []) {
      const mask = place.child('mask');
      mask?.setSize(3000, 700);
      if (mask) mask.y = -34.305;
    }
  }

  private placeList(list: Node | undefined, ui: Node | undefined): void {
    if (!list) return;
    list.scale = 0.9;
    // A list 640 wide goes to -370.075; one of 641 goes to -384.564 and leaves the method below,
    // its title and rent labels unmoved.
    list.setPosition(0, list.width <= NARROW ? -370.075 : -384.564);
    if (list.width > NARROW) return;
    // Taken by position, not by name: reordering the children of node_ui would move another node.
    const top = ui?.children[0];
    if (top) top.y = 0.995;
    for (const label of [ui?.child('lblTitle'), ui?.child('lblRent')]) if (label) label.y = 4.249;
  }
}

/**
 * The order of the names decides, not that of the children; without a parent the result is
 * undefined.
 */
const first = (parent: Node | undefined, ...names: string[]): Node | undefined =>
  names.map((name) => parent?.child(name)).find((node) => node !== undefined);
