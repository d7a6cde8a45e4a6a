import { cutTo, effect, hit } from '../../../common/drag/index.ts';
import { Hands } from '../../../common/hands/Hands.ts';
import { LevelUtil } from '../../../common/level/LevelUtil.ts';
import { SceneLevel } from '../../../common/level/SceneLevel.ts';
import type { Point } from '../../../engine/core/geometry.ts';
import { Button } from '../../../engine/parts/Button.ts';
import type { Node } from '../../../engine/scene/Node.ts';

/** What each guest means, by the numbers of the foods. */
const ORDERS: readonly (readonly number[])[] = [
  [13, 44],
  [9, 6, 7],
  [11, 12],
  [59, 4],
  [59, 3],
];
const GUESTS = ['nan', 'jianshen', 'zhuixing', 'pan', 'gou'];
/** Where each of them sits: the middle of the bar's edge before him. */
export const SEATS: readonly (readonly [x: number, y: number])[] = [
  [-152, 14],
  [-296, -62],
  [152, 14],
  [290, -62],
  [0, 40],
];
/** Seconds of a food's way into the bowl, and of the bag's way back. */
const FLIGHT = 0.3;
const NEXT = 1;

/** Five guests come one after the other, ask for what they need, and stay; whoever packs the wrong thing learns so at the end. */
export default class Level23587 extends SceneLevel {
  /** The guest who is served, from 1. */
  currentStep = 1;
  private isAllRight = true;
  private isThisFoodRight = false;
  private isChoosing = false;
  private readonly chosen = new Set<number>();
  private hands!: Hands;

  override onLevelReady(): void {
    const { food, food_fixed, food_select, packing_btn, packing_tape, yanwu, sauce } = this.dict;
    for (const node of [packing_btn, packing_tape, yanwu, sauce]) if (node) node.active = false;
    for (const node of [...(food_fixed?.children ?? []), ...(food_select?.children ?? [])]) node.active = false;
    for (const one of food?.children ?? []) one.on('end', () => this.choose(one));
    const button = packing_btn?.get(Button);
    if (button) button.onClick = () => this.pack();
    this.hands = new Hands({ phase: this.phase, onGesture: (bag, { kind }) => kind === 'drop' && this.deliver(bag) });
    if (packing_tape) this.hands.bind(packing_tape, { drag: true, back: FLIGHT });
    this.useWordTips();
    this.begin();
    this.node.after(NEXT / 2, () => this.receive());
  }

  private get guest(): string {
    return GUESTS[this.currentStep - 1] ?? '';
  }

  private show(name: string, isThere: boolean): void {
    const node = this.dict[name];
    if (node) node.active = isThere;
  }

  private move(name: string, done?: () => void): void {
    LevelUtil.playSpineCallBack(this.dict[this.guest], name, !done, done);
  }

  /** The next guest comes and asks. The fifth one has no words, but can draw. */
  private receive(): void {
    if (this.currentStep > GUESTS.length) {
      if (this.isAllRight) this.conclude('won', { closing: [effect('dog'), cutTo('home')] });
      else this.conclude('lost', { before: 0.3 });
      return;
    }
    this.show(this.guest, true);
    if (this.guest === 'pan') this.show('piano', true);
    if (this.guest === 'gou') {
      this.show('ears', false);
      this.show('sauce', true);
    }
    const { guest_box } = this.dict;
    const [x, y] = SEATS[this.currentStep - 1] ?? [0, 0];
    guest_box?.setPosition(x, y + 60);
    this.move('animation2');
    this.talk(`1${this.currentStep}`, () => {
      this.move('animation');
      this.isChoosing = true;
    });
  }

  /** A request stays in the bubble until it is served. */
  private talk(line: string, done: () => void): void {
    const seconds = this.say(line, `talk${this.currentStep}`, { stays: line.startsWith('1') });
    if (!seconds) this.playEffect('dog');
    this.node.after(seconds || NEXT, done);
  }

  /** A food counts from its tap; what is in the bowl stays there. */
  private choose(food: Node): void {
    const id = Number(food.key.slice(1));
    const [copy, place] = [this.dict.food_fixed?.child(`fly${id}`), this.dict.food_select?.child(`in${id}`)];
    if (!this.isChoosing || this.chosen.has(id) || !copy || !place) return;
    this.playClickSound();
    this.chosen.add(id);
    this.show('packing_btn', true);
    const from = LevelUtil.convertPosition(food, copy);
    const to = LevelUtil.convertPosition(place, copy);
    copy.active = true;
    copy.setPosition(from.x, from.y);
    copy
      .tween()
      .to(FLIGHT, { x: to.x, y: to.y }, { ease: 'quadOut' })
      .call(() => {
        copy.active = false;
        place.active = true;
      })
      .start();
  }

  private pack(): void {
    if (!this.isChoosing) return;
    this.isChoosing = false;
    this.playClickSound();
    const order = ORDERS[this.currentStep - 1] ?? [];
    this.isThisFoodRight = this.chosen.size === order.length && order.every((id) => this.chosen.has(id));
    this.chosen.clear();
    this.show('packing_btn', false);
    this.show('yanwu', true);
    // What still flies is in the bag, too.
    const { food_fixed, food_select } = this.dict;
    for (const one of [...(food_fixed?.children ?? []), ...(food_select?.children ?? [])]) {
      one.stopTweens();
      one.active = false;
    }
    LevelUtil.playSpineCallBack(this.dict.yanwu, 'dd', false, () => {
      this.show('yanwu', false);
      this.show('packing_tape', true);
    });
  }

  private deliver(bag: Node): boolean {
    const { guest_box } = this.dict;
    if (!guest_box || !hit.boxes(bag, guest_box, bag.toWorld())) return false;
    const home = bag.data.home as Point;
    bag.active = false;
    bag.setPosition(home.x, home.y);
    this.isAllRight &&= this.isThisFoodRight;
    if (this.currentStep === GUESTS.length) this.ending.expect(this.isAllRight ? 'won' : 'lost');
    this.show('sauce', false);
    // Whoever was understood eats; the others leave the bag as it is.
    this.show(`${this.isThisFoodRight ? 'plate' : 'bag'}${this.currentStep}`, true);
    const answer = () => {
      this.move(this.isThisFoodRight ? 'animation4' : 'animation5');
      this.talk(`${this.isThisFoodRight ? 2 : 3}${this.currentStep}`, () => {
        this.move(this.isThisFoodRight ? 'animation6' : 'animation7');
        this.tipHelper?.delete(this.currentStep);
        this.currentStep++;
        this.node.after(NEXT, () => this.receive());
      });
    };
    if (this.guest === 'gou') answer();
    else this.move('animation3', answer);
    return true;
  }
}
