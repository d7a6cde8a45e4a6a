/** One picture full of hidden things, each worth a number. They fly into a list below, and the sum has to reach a total. */
import { Label } from '../engine/parts/Label.ts';
import { ScrollView } from '../engine/parts/ScrollView.ts';
import type { ComponentClass } from '../engine/scene/Component.ts';
import type { Node } from '../engine/scene/Node.ts';
import { cloneNode } from '../engine/scene/prefab.ts';
import type { Step } from './Cue.ts';
import { doubleFingerScaleCtl } from './doubleFingerScaleCtl.ts';
import { type Gesture, Hands } from './Hands.ts';
import { LevelConstant } from './LevelConstant.ts';
import { type Rule, Rules } from './Rules.ts';
import { SceneLevel } from './SceneLevel.ts';
import { Slots } from './Slots.ts';

/** What a find is worth and who explains it. */
export interface Counted {
  count: number;
  /** Bubble that shows its line; the strip when left out. */
  bubble?: string;
  /** Its line was said before. */
  silent?: boolean;
  /** Node whose picture flies; the touched thing when left out. */
  flies?: string;
}

export interface HiddenCountOptions {
  /** By the name of line, icon and tip. */
  finds: Readonly<Record<string, Counted>>;
  /**
   * Each id in `finds` needs a row here that gives it as its `find`, otherwise the sum stays short
   * of the total and the level isn't won.
   */
  rules: readonly Rule[];
  opening?: readonly Step[];
}

/** Units a second of a find on its way. */
const speed = 1400;

export abstract class HiddenCountLevel extends SceneLevel {
  abstract readonly options: HiddenCountOptions;
  curNum = 0;
  totalNum = 0;
  /**
   * These three are set in `onLevelReady`; nothing may use them before that.
   */
  private rules!: Rules;
  private hands!: Hands;
  private slots!: Slots;

  override onLevelReady(): void {
    const { finds, rules, opening } = this.options;
    // Finds worth 3, 5 and 2 make a total of 10. Silent finds count as well.
    this.totalNum = Object.values(finds).reduce((sum, { count }) => sum + count, 0);
    this.slots = new Slots(this.dict.nodeList?.get(ScrollView)?.content?.children ?? [], this.dict.pre_icons);
    this.rules = new Rules(rules, (name) => this.find(name));
    this.hands = new Hands({
      phase: this.phase,
      zoom: this.dict.imgParentNode?.get(doubleFingerScaleCtl),
      onGesture: (thing, gesture) => this.onGesture(thing, gesture),
    });
    // A name without a node is reported and passed over, so the other things still get their
    // gestures.
    for (const name of this.rules.things) {
      const thing = this.find(name);
      if (thing) this.hands.bind(thing, this.rules.gripOf(name));
      else this.report(`no thing '${name}'`);
    }
    this.useWordTips();
    this.showSum();
    this.begin(opening);
  }

  private onGesture(thing: Node, gesture: Gesture): boolean {
    const row = this.rules.take(thing, gesture);
    if (!row) return false;
    // `uses` decides when it is given. Without it, a row with a find takes the thing out of play,
    // except when it does a 'drop'. This comes before the steps run, so a second touch can't
    // collect the same find again.
    if (row.uses ?? (row.find && row.do !== 'drop')) this.hands.release(thing);
    // The find is collected when the row's steps are done, not at the touch itself.
    this.run(row.runs ?? [], () => row.find && this.collect(row.find, thing));
    return row.stays ?? false;
  }

  /** A find shows its number in the middle of the screen on its way into the list. */
  private collect(id: string, thing: Node): void {
    const find = this.options.finds[id];
    if (!find) return;
    this.tipHelper?.delete(id);
    if (!find.silent) this.say(id, find.bubble);
    // The slot is taken before the flight, because the flight needs its place as a target.
    const slot = this.slots.reserve();
    // The sum grows on landing, not on the touch. With several finds in the air, the win therefore
    // waits for the one that completes the total.
    const arrive = () => {
      this.slots.fill(slot, id, String(find.count));
      void this.playRemoteSound(LevelConstant.AUDIO_URL.SUC);
      this.curNum += find.count;
      this.showSum();
      if (this.curNum >= this.totalNum) this.winWithWords(1.5);
    };
    if (slot) this.dict.nodeList?.get(ScrollView)?.reveal(slot, 0.2);
    this.fly(this.find(find.flies ?? '') ?? thing, find.count, slot, arrive);
  }

  private fly(thing: Node, count: number, slot: Node | undefined, arrive: () => void): void {
    const { itemFlyLayer: layer, showPos } = this.dict;
    // With nowhere to fly, the find still counts at once, so the level can be finished without the
    // animation.
    if (!layer || !showPos || !slot) {
      arrive();
      return;
    }
    // A copy flies and the original is only hidden, so the picture's own node stays where it is.
    const flyer = cloneNode(thing);
    layer.addChild(flyer);
    flyer.active = true;
    flyer.opacity = 255;
    const from = layer.toLocal(thing.toWorld());
    flyer.setPosition(from.x, from.y);
    thing.active = false;
    const middle = layer.toLocal(showPos.toWorld());
    // Time follows distance: 700 units take 0.5 s. Ways under 168 units get the minimum of 0.12 s,
    // so that a short hop can still be seen.
    const seconds = (a: { x: number; y: number }, b: { x: number; y: number }) =>
      Math.max(Math.hypot(a.x - b.x, a.y - b.y) / speed, 0.12);
    const end = layer.toLocal(slot.toWorld());
    // Shrinks the longer side to 60 units: a picture 240 wide ends at 0.25. Smaller pictures
    // aren't enlarged, and the 1 prevents a division by zero.
    const scale = Math.min(60 / Math.max(flyer.width, flyer.height, 1), 1);
    flyer
      .tween()
      .to(seconds(from, middle), { ...middle, scale: 1.2 }, { ease: 'quadOut' })
      .call(() => this.showNumEffect(count))
      .delay(0.2)
      .to(seconds(middle, end), { ...end, scale }, { ease: 'quadIn' })
      .call(() => {
        flyer.destroy();
        arrive();
      })
      .start();
  }

  private showNumEffect(count: number): void {
    const badge = this.dict.numberEffect;
    const label = badge?.getBelow(Label);
    if (!badge || !label) return;
    label.text = `+${count}`;
    // The badge is shared by all finds. A second one may come while the first still rises or
    // fades, so its old tweens must end first.
    badge.stopTweens();
    badge.active = true;
    badge.opacity = 255;
    // `showPos` exists here, since `fly` turns back without it.
    const { x, y } = (this.dict.showPos as Node).position;
    badge.setPosition(x, y);
    badge
      .tween()
      .to(0.3, { y: y + 110 }, { ease: 'quadOut' })
      .delay(0.6)
      .to(0.2, { opacity: 0 })
      .start();
  }

  private showSum(): void {
    const plate = this.dict.labTopNumInfo;
    const label = plate?.getBelow(Label);
    if (!plate || !label) return;
    label.text = `${this.curNum}/${this.totalNum}`;
    // Finds that land close together would otherwise leave two tweens working on the same scale.
    plate.stopTweens();
    plate.scale = 1.15;
    plate.tween().to(0.2, { scale: 1 }, { ease: 'quadOut' }).start();
  }
}

export function hiddenCount(options: HiddenCountOptions): ComponentClass<HiddenCountLevel> {
  return class extends HiddenCountLevel {
    override readonly options = options;
  };
}
