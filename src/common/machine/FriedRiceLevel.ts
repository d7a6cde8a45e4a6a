/** Fried rice as somebody has in mind who said that anything will do: what goes into the pot, and how, decides. */
import { boxContains, boxesMeet, distance, type Point, type Rect } from '../../engine/core/geometry.ts';
import type { TouchEvent } from '../../engine/input/touch.ts';
import { Skeleton } from '../../engine/parts/Skeleton.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { LevelUtil } from '../level/LevelUtil.ts';
import { SceneLevel } from '../level/SceneLevel.ts';
import type { Step } from '../telling/Cue.ts';
import { dishOf, flying, isGoodRice, type RiceStep, verdictOn } from './friedRice.ts';

/** What each thing that only has to go into the pot adds to the dish. */
const INGREDIENTS: Readonly<Record<string, RiceStep>> = {
  ham_diced: 'ham',
  onion_diced: 'onion',
  carrot_diced: 'carrot',
  shallot: 'shallot',
};
/** Where things come to lie in the pot, so that all of them can be seen. */
const SPREAD: readonly Point[] = [
  ...[
    { x: -70, y: 14 },
    { x: 64, y: 18 },
    { x: 0, y: -26 },
    { x: -36, y: -18 },
    { x: 84, y: -12 },
  ],
  ...[
    { x: -92, y: -8 },
    { x: 30, y: 26 },
  ],
];

/**
 * What the level remembers about each draggable or tappable node, taken once when the level is
 * ready; only back() puts a node's place and drawing order right again from it.
 */
interface Thing {
  home: Point;
  order: number;
  /** Used up, or on its way back. */
  frozen: boolean;
}

/**
 * A drop goes from touchEndEvent to handleTouchNode, which picks one action; actions put steps
 * into riceState, and fry() and serve() judge the dish from that set alone. Using something up
 * means freezing it, which ends further touches on it.
 */
export class FriedRiceLevel extends SceneLevel {
  /** What happens when the dish is good. */
  closing: readonly Step[] = [];
  /** Pixels a second with which something goes back to its place. */
  speed = 1600;

  /**
   * It only grows, and adding a step twice changes nothing. The wish shown, the frying picture and
   * the verdict are all worked out from it.
   */
  private readonly riceState = new Set<RiceStep>();
  private readonly things = new Map<Node, Thing>();
  /**
   * Set and cleared together with finger, so one thing at a time is held and a second finger is
   * ignored.
   */
  private held: Node | undefined;
  private finger: number | undefined;
  /** The whole scallion lies on the board. */
  private isOnBoard = false;

  override onLevelReady(): void {
    const { itemLayer, propLayer } = this.dict;
    for (const layer of [itemLayer, propLayer])
      layer?.children.forEach((node, order) => {
        // The order counts from 0 within each layer and becomes the zIndex again when the node
        // returns.
        this.things.set(node, { home: node.position, order, frozen: false });
        LevelUtil.touchEvent(node, {
          sFunc: (event) => this.touchStartEvent(node, event),
          mFunc: (event) => this.touchMoveEvent(event),
          eFunc: (event) => this.touchEndEvent(event),
        });
      });
    this.wish();
    this.useWordTips();
    this.begin();
  }

  // --- fingers --------------------------------------------------------------------------------

  private touchStartEvent(node: Node, event: TouchEvent): void {
    if (!this.phase.isOpen || this.held || this.things.get(node)?.frozen) return;
    this.held = node;
    this.finger = event.id;
    // Lifts the node over its neighbours while it is carried; back() alone lowers it again, so a
    // thing that is put to use keeps this value.
    node.zIndex = 50;
  }
  private touchMoveEvent(event: TouchEvent): void {
    // Only children of propLayer follow the finger. Those of itemLayer stay where they are, yet
    // their release is still handled, so for them a touch works as a tap.
    if (event.id !== this.finger || !this.held || this.held.parent !== this.dict.propLayer) return;
    this.held.setPosition(this.held.x + event.dx, this.held.y + event.dy);
  }
  private touchEndEvent(event: TouchEvent): void {
    const node = this.held;
    if (event.id !== this.finger || !node) return;
    // Let go before anything is decided, so the next touch can start whatever the drop leads to.
    this.held = undefined;
    this.finger = undefined;
    // The phase may have closed while the finger was down; the thing then goes home without taking
    // effect.
    if (!this.phase.isOpen) this.back(node);
    else this.handleTouchNode(node, event.location);
  }

  private freeze(...names: string[]): void {
    for (const name of names) {
      // Names without a registered node are passed over, so callers may name things that a level
      // does not have.
      const thing = this.things.get(this.dict[name] as Node);
      if (thing) thing.frozen = true;
    }
  }
  private isFrozen(name: string): boolean {
    return this.things.get(this.dict[name] as Node)?.frozen ?? false;
  }

  back(node: Node): void {
    const thing = this.things.get(node);
    if (!thing) return;
    // Frozen for the flight, so it cannot be caught halfway. The time follows from the distance:
    // 800 pixels at a speed of 1600 take half a second. Order and freedom come back on arrival.
    thing.frozen = true;
    node
      .tween()
      .to(distance(node.position, thing.home) / this.speed, thing.home)
      .call(() => {
        node.zIndex = thing.order;
        thing.frozen = false;
      })
      .start();
  }

  // --- the kitchen ----------------------------------------------------------------------------

  private show(...names: string[]): void {
    for (const name of names) if (this.dict[name]) (this.dict[name] as Node).active = true;
  }
  private hide(...names: string[]): void {
    for (const name of names) if (this.dict[name]) (this.dict[name] as Node).active = false;
  }
  private boxOf(name: string): Rect {
    // A missing node yields an empty box at the origin, so callers need no check of their own.
    return this.dict[name]?.worldBox() ?? { x: 0, y: 0, width: 0, height: 0 };
  }
  private add(...steps: RiceStep[]): void {
    for (const step of steps) this.riceState.add(step);
    this.wish();
  }
  /** Of all that she has in mind one sees the first thing that is missing: `wish-egg` among the children of `wishes`. */
  private wish(): void {
    const wishes = this.dict.wishes?.children ?? [];
    // The order of the children is the order of the wishes. With only egg in the set, `wish-egg`
    // is skipped and the next missing one shows; when nothing is missing, next is undefined and
    // all are hidden.
    const next = wishes.find(({ key }) => !this.riceState.has(key.replace('wish-', '') as RiceStep));
    for (const one of wishes) one.active = one === next;
  }
  private done(name: string): void {
    this.tipHelper?.delete(name);
  }

  private handleTouchNode(node: Node, point: Point): void {
    const { key } = node;
    // Ingredients are judged by where the finger is, tools by whether their own box overlaps the
    // target.
    const isIn = (name: string) => boxContains(this.boxOf(name), point);
    const meets = (name: string) => boxesMeet(this.boxOf(name), node.worldBox());
    if (this.handleFixture(key)) return;
    // Asked before the cutting board, because a scallion lying there makes the knife meet both,
    // and cutting has to win over merely laying the knife down.
    if (key === 'knife' && this.isOnBoard && meets('shallot')) this.cut();
    else if (key === 'knife' && meets('cuttingBoard')) this.layKnife();
    else if (key === 'shallot' && isIn('cuttingBoard')) this.layScallion();
    else if (key === 'slice' && meets('slicePos')) this.fry();
    else if (!isIn('pot_box') || key === 'knife' || key === 'slice') this.back(node);
    else this.intoPot(node);
  }

  /** What is only tapped: cabinet, valve, igniter, fridge. */
  private handleFixture(key: string): boolean {
    const { [key]: node } = this.dict;
    if (!['gasDoor_switch', 'switch', 'button', 'fridge_on'].includes(key) || !node) return false;
    if (key === 'gasDoor_switch') {
      this.hide('gasDoor', key);
      this.playSound('door');
    } else if (key === 'fridge_on') {
      node.opacity = 255;
      this.show('rice_fridge');
      this.playSound('fridge');
    } else {
      if (key === 'switch') node.angle = -90;
      this.playSound(key === 'switch' ? '1012' : 'spark');
    }
    // Each fixture works once. Valve and igniter may come in either order: the first finds the
    // other not yet frozen, the second lights the gas.
    this.freeze(key);
    if (this.isFrozen('switch') && this.isFrozen('button')) {
      this.add('open_gas');
      this.show('table_on');
    }
    this.done(key);
    return true;
  }

  private layKnife(): void {
    const { knife, knifePos } = this.dict;
    // The knife is not frozen here, so it can be picked up again. The coordinates are taken over
    // unconverted, which needs both nodes to share one coordinate space.
    if (knife && knifePos) knife.setPosition(knifePos.x, knifePos.y);
    this.playSound('1004');
  }

  private layScallion(): void {
    const { shallot, cuttingBoard, knife } = this.dict;
    if (!shallot || !cuttingBoard) return;
    shallot.setPosition(cuttingBoard.x, cuttingBoard.y);
    this.isOnBoard = true;
    this.freeze('shallot');
    this.done('shallot');
    // Covers the case that the knife was there first. The scallion must already have been moved,
    // since its box is compared at the new place.
    if (knife?.active && boxesMeet(knife.worldBox(), shallot.worldBox())) this.cut();
  }

  private cut(): void {
    const { knife } = this.dict;
    if (!knife) return;
    // Frozen at once, so the knife cannot be pulled away during the chopping. Each chop ends where
    // it began; four of 0.16 seconds take 0.64, and only then do the pieces replace the scallion.
    this.freeze('knife');
    this.playSound('1005');
    const chop = knife.tween().by(0.08, { y: 26 }).by(0.08, { y: -26 });
    knife
      .tween()
      .repeat(chop, 4)
      .call(() => {
        this.hide('shallot', 'knife');
        this.show('shallot_diced');
      })
      .start();
    this.done('knife');
  }

  /**
   * Whatever no branch names counts as rice, so a new prop needs its own entry or branch. A whole
   * scallion adds `shallot`, a chopped one `shallot_cut` as well.
   */
  private intoPot(node: Node): void {
    const { key } = node;
    this.freeze(key);
    this.done(key);
    const step = INGREDIENTS[key];
    if (step) this.land(node, step);
    else if (key === 'shallot_diced') this.land(node, 'shallot_cut', 'shallot');
    else if (key === 'egg') this.breakEgg(node);
    else if (key === 'oil') this.shake(node, '1001', 'oil', () => this.show('oilIn'));
    else if (key === 'pepper' || key === 'salt') this.shake(node, '1005', key);
    else this.addRice(node, key === 'rice_fridge' ? 'fridge_rice' : 'rice');
  }

  private land(node: Node, ...steps: RiceStep[]): void {
    const { placementLayer: pot } = this.dict;
    if (!pot) return;
    // Counted before the node joins the pot, so the first thing gets place 0. There are seven
    // places; the eighth thing has 7 % 7 = 0 and shares the first.
    const place = SPREAD[pot.children.length % SPREAD.length] ?? { x: 0, y: 0 };
    node.setParent(pot, { keepPlace: true });
    node
      .tween()
      .to(0.15, { ...place, scale: 0.8 })
      .start();
    this.playSound('1004');
    this.add(...steps);
  }

  private breakEgg(node: Node): void {
    this.land(node, 'egg');
    this.playSound('1002');
    // Landing takes 0.15 seconds, so the egg has arrived before it gives way to the broken one.
    this.node.after(0.3, () => {
      node.active = false;
      this.show('egg_good');
    });
  }

  /** A bottle or shaker is held over the pot, gives what it has, and is gone. */
  private shake(node: Node, sound: string, step: RiceStep, then: () => void = () => {}): void {
    const { pepperPos } = this.dict;
    this.playSound(sound);
    // The step counts from the moment of the drop, not from the end of the movement, which takes
    // 0.2 + 3 × 0.2 = 0.8 seconds.
    this.add(step);
    const nod = node.tween().to(0.1, { angle: 150 }).to(0.1, { angle: 120 });
    node
      .tween()
      .to(0.2, { x: pepperPos?.x ?? node.x, y: pepperPos?.y ?? node.y, angle: 120 })
      .repeat(nod, 3)
      .call(() => {
        node.active = false;
        then();
      })
      .start();
  }

  /** Fresh rice and that of yesterday exclude each other. */
  private addRice(node: Node, step: RiceStep): void {
    node.active = false;
    this.playSound('1004');
    // Both kinds are frozen whichever was used, so the other can no longer be picked up.
    this.freeze('rice_btn', 'rice_fridge');
    if (step === 'fridge_rice') this.hide('rice_btn');
    this.add(step);
    this.show('potRice');
  }

  // --- the dish -------------------------------------------------------------------------------

  /** The spatula is in the pot: there is no way back. */
  private fry(): void {
    this.freeze('slice');
    this.done('slice');
    this.playSound('1003');
    const release = this.phase.hold();
    // serve() asks the same question again after the frying, so riceState must not change in
    // between, or the announced ending and the real one would differ.
    this.ending.expect(isGoodRice(this.riceState) ? 'won' : 'lost');
    this.hide('slice', 'potRice', 'placementLayer', 'oilIn', 'egg_good');
    this.show('potSpine');
    const dish = this.dict.potSpine?.get(Skeleton);
    // One skeleton shows every mixture: slots of things that are not in the dish are made
    // transparent.
    for (const [slot, isShown] of Object.entries(flying(this.riceState)))
      if (dish) dish.slot(slot).alpha = isShown ? 1 : 0;
    this.node.after(1.4, () => {
      release();
      this.serve();
    });
  }

  private serve(): void {
    const isGood = isGoodRice(this.riceState);
    const rice = dishOf(this.riceState);
    const line = verdictOn(this.riceState);
    this.hide('potSpine');
    this.show('dish');
    // Only the child whose key equals the dish's name is shown; without a match the plate has none
    // of them.
    for (const one of this.dict.dishRice?.children ?? []) one.active = one.key === rice;
    LevelUtil.playSpineCallBack(this.dict.nvsheng, isGood ? 'animation3' : 'animation2', true);
    if (isGood) this.conclude('won', { words: line, closing: this.closing });
    else this.conclude('lost', { words: line, wordsAfter: 0, before: 0.6 });
  }
}
