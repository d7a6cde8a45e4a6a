/** One picture full of hidden things, each worth a number. They fly into a list below, and the sum has to reach a total. */
import type { Point } from '../../engine/core/geometry.ts';
import { Label } from '../../engine/parts/Label.ts';
import { ScrollView } from '../../engine/parts/ScrollView.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { cloneNode } from '../../engine/scene/prefab.ts';
import { dropRefusals, letExplain } from '../hands/innocent.ts';
import { Reach } from '../hands/Reach.ts';
import type { Rule } from '../hands/Rules.ts';
import { Slots } from '../hands/Slots.ts';
import { LevelConstant } from '../level/LevelConstant.ts';
import { LevelUtil } from '../level/LevelUtil.ts';
import { SceneLevel } from '../level/SceneLevel.ts';
import { change, effect, hide, loop, naming, pause, type Step, sequence, show, swap } from '../telling/Cue.ts';

/** What a find is worth and who explains it. */
export interface Counted {
  count: number;
  /** Bubble that shows its line; the strip when left out. */
  bubble?: string;
  /** Its line was said before. */
  silent?: boolean;
  /** Node that flies. When left out, a copy of the thing's child 'img', or the thing itself when it has none. */
  flies?: string;
  /** What happens once it has been counted. */
  after?: readonly Step[];
  /** Counts at once, without a flight. */
  still?: boolean;
}

export interface HiddenCountOptions {
  /** By the name of line, icon and tip. */
  finds: Readonly<Record<string, Counted>>;
  rules: readonly Rule[];
  opening?: readonly Step[];
  /** Each find is explained before it flies, not meanwhile. */
  explains?: boolean;
}

/** Units a second of a find on its way. */
const speed = 1400;
/** Seconds of a tool's way to its work, or home when it was dropped in the wrong place, and of the work. */
const HOME = 0.3;
const WORK = 1.5;
/** Places that are seen while the list stands at its start. */
const FIRST = 4;

/** Shows one look of a thing: a child of its 'sp', from 0. */
export const becomes = (thing: string, index: number): Step =>
  change(`${thing}/sp`, (looks) => LevelUtil.setChildrenActive(looks, index));

/** A tool goes to where it is needed, and its figure works there. */
const workAt = (tool: string, at: string): Step =>
  sequence(
    // One that is not used up has just been sent home.
    pause(0.02),
    naming([{ kind: 'node', name: at }], (performer, scope, next) => {
      const [thing, place] = [performer.find(tool), performer.find(at)];
      if (thing && place) {
        // Nobody may have touched it yet.
        thing.data.home ??= thing.position;
        thing.stopTweens();
        thing.tween().to(HOME, LevelUtil.convertPosition(place, thing)).start();
      } else performer.report(`'${tool}' cannot go to '${at}'`);
      scope.after(HOME, next);
    }),
    hide(`${tool}/sp`),
    show(`${tool}/spine`),
    loop(`${tool}/spine`, 'animation'),
    pause(WORK),
  );

/** A tool works there and is used up. */
export const work = (tool: string, at: string): Step => sequence(workAt(tool, at), hide(tool));

/** A tool works there and goes home, ready for the next time. */
export const lend = (tool: string, at: string): Step =>
  sequence(
    workAt(tool, at),
    hide(`${tool}/spine`),
    show(`${tool}/sp`),
    change(tool, (thing) => {
      const { x, y } = thing.data.home as Point;
      thing.tween().to(HOME, { x, y }, { ease: 'quadOut' }).start();
    }),
  );

/** A lent tool breaks open what covers a find: `breaks('hammer', 'crack', 'hole', ['curtain'])`. */
export const breaks = (tool: string, cover: string, bares: string, needs: readonly string[] = []): Rule => ({
  on: tool,
  do: 'drop',
  onto: cover,
  needs,
  runs: [lend(tool, cover), swap(cover, bares)],
});

export class HiddenCountLevel extends SceneLevel {
  options!: HiddenCountOptions;
  curNum = 0;
  totalNum = 0;
  /** Names of what looks as if it mattered. */
  innocent: readonly string[] = [];
  private slots!: Slots;

  override onLevelReady(): void {
    const { finds, rules, opening } = this.options;
    this.totalNum = Object.values(finds).reduce((sum, { count }) => sum + count, 0);
    this.slots = new Slots((this.list?.content ?? this.dict.answerLayoutNode)?.children ?? [], this.dict.pre_icons);
    const reach = new Reach(this, {
      rows: rules,
      grip: { back: HOME },
      onRow: (thing, row) => this.act(thing, row),
      onMiss: (thing, gesture) => {
        if (gesture.kind === 'drop') excuse(gesture.at, thing.key);
      },
    });
    const excuse = letExplain(this, this.innocent, () => reach.hands);
    reach.open();
    this.useWordTips();
    this.showSum();
    this.begin(opening);
  }

  get refusals(): string[] {
    return dropRefusals(this);
  }

  private get list(): ScrollView | undefined {
    return this.dict.nodeList?.get(ScrollView);
  }

  /** Nothing else is touched while a tool works or a find flies. */
  private act(thing: Node, { runs = [], find }: Rule): void {
    this.playClickSound();
    const free = this.phase.hold();
    const { explains } = this.options;
    const go = () =>
      this.run(runs, () => {
        if (find && !explains) this.announce(find);
        this.collect(find, thing, free);
      });
    const words = find && explains ? this.announce(find) : 0;
    if (words) this.node.after(words, go);
    else go();
  }

  /** From now on it counts as found, and somebody explains it; answers for how many seconds. */
  private announce(id: string): number {
    const find = this.options.finds[id];
    if (!find) return 0;
    this.tipHelper?.delete(id);
    if (this.curNum + find.count >= this.totalNum) this.foresee();
    return find.silent ? 0 : this.say(id, find.bubble);
  }

  /** A find shows its number in the middle of the screen on its way into the list. */
  private collect(id: string | undefined, thing: Node, free: () => void): void {
    const find = id && this.options.finds[id];
    if (!find) {
      free();
      return;
    }
    const slot = this.slots.reserve();
    const arrive = () => {
      this.updateIconList(slot, id, find.count);
      this.run(find.after ?? [], free);
    };
    if (find.still) {
      this.showNumEffect(find.count);
      this.showPlace(slot);
      arrive();
    } else this.fly(this.flyerOf(thing, find), find.count, slot, arrive);
  }

  /** What flies; a thing without a picture for it leaves its place. */
  private flyerOf(thing: Node, { flies }: Counted): Node {
    const shown = this.find(flies ?? '') ?? thing.child('img') ?? thing;
    const flyer = cloneNode(shown);
    this.dict.itemFlyLayer?.addChild(flyer);
    const from = LevelUtil.convertPosition(shown, flyer);
    flyer.setPosition(from.x, from.y);
    flyer.active = true;
    flyer.opacity = 255;
    shown.active = false;
    return flyer;
  }

  private fly(flyer: Node, count: number, slot: Node | undefined, arrive: () => void): void {
    const { showPos } = this.dict;
    const middle = showPos ? LevelUtil.convertPosition(showPos, flyer) : flyer.position;
    const seconds = (a: { x: number; y: number }, b: { x: number; y: number }) =>
      Math.max(LevelUtil.getDistance(a, b) / speed, 0.12);
    flyer
      .tween()
      .to(seconds(flyer, middle), { ...middle, scale: 1.2 }, { ease: 'quadOut' })
      .delay(0.2)
      .call(() => {
        this.showNumEffect(count);
        this.showPlace(slot);
        const end = slot ? LevelUtil.convertPosition(slot, flyer) : middle;
        const scale = Math.min(60 / Math.max(flyer.width, flyer.height, 1), 1);
        flyer
          .tween()
          .to(seconds(middle, end), { ...end, scale }, { ease: 'quadIn' })
          .call(() => {
            flyer.destroy();
            arrive();
          })
          .start();
      })
      .start();
  }

  /** Scrolls the list so that a place can be seen before its find arrives. */
  private showPlace(slot: Node | undefined): void {
    const index = slot ? this.slots.nodes.indexOf(slot) : 0;
    this.list?.scrollTo(index < FIRST ? 0 : (index + 3) / this.slots.nodes.length);
  }

  private updateIconList(slot: Node | undefined, id: string, count: number): void {
    this.slots.fill(slot, id, String(count));
    void this.playRemoteSound(LevelConstant.AUDIO_URL.RIGHT);
    this.curNum += count;
    this.showSum();
    if (this.curNum < this.totalNum) return;
    this.conclude('won', { closing: this.dict.finale ? [effect('tada'), show('finale', 0.4)] : [] });
  }

  private showNumEffect(count: number): void {
    const badge = this.dict.numberEffect;
    const label = badge?.child('labNum')?.get(Label);
    const back = badge?.child('bg');
    if (!badge || !label) return;
    label.text = `+${count}`;
    if (back) back.width = label.node.width + 20;
    badge.stopTweens();
    badge.active = true;
    badge.opacity = 255;
    badge.setPosition(0, 0);
    badge.tween().to(0.5, { y: 150 }, { ease: 'quadOut' }).delay(1).to(0.2, { opacity: 0 }).start();
  }

  private showSum(): void {
    const plate = this.dict.labTopNumInfo;
    const label = plate?.getBelow(Label);
    if (!plate || !label) return;
    label.text = `${this.curNum}/${this.totalNum}`;
    plate.stopTweens();
    plate.scale = 1.15;
    plate.tween().to(0.2, { scale: 1 }, { ease: 'quadOut' }).start();
  }
}
