/** Find-the-fault levels: a picture to search, a row of places that fills with every find, time lost on a miss. */
import { boxContains, type Point } from '../../engine/core/geometry.ts';
import { Label } from '../../engine/parts/Label.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { doubleFingerScaleCtl } from '../hands/doubleFingerScaleCtl.ts';
import { Reach } from '../hands/Reach.ts';
import type { Rule } from '../hands/Rules.ts';
import { Slots } from '../hands/Slots.ts';
import { LevelConstant } from '../level/LevelConstant.ts';
import { OwnTime } from '../level/OwnTime.ts';
import { SceneLevel } from '../level/SceneLevel.ts';
import { ringAround } from '../telling/accents.ts';
import { change, pause, type Step, sequence, show } from '../telling/Cue.ts';
import { Noises } from './lens.ts';

/** Ending of a scene node that can be touched: '8_touchShowNode' is the touch area of target 8. */
const TOUCH = '_touchShowNode';
/** Smallest side of anything that can be tapped. */
const FINGER = 70;
/** Seconds of the level's own clock, and what a miss costs. */
const TIME = 90;
const MISS = 5;
/** Seconds in which one sees that something new is there. */
const SEEN = 0.4;
/** Opacity of the rings around earlier finds. */
const PALE = 90;

/** A number over the row: a sum that the finds pay off, or one that only stands there. */
export interface Price {
  /** Stands before the number: '还欠'. */
  caption: string;
  /** Where the counter starts. */
  from: number;
  /** What each find takes off it; without prices it stays, and all finds win. */
  prices?: Readonly<Record<string, number>>;
  /** Places in the row beyond those that the sum needs; things without a price only take them up. */
  spare?: number;
}

/** How many places a level with so many finds has in its row. */
export const placesOf = ({ prices, spare = 0 }: Price, finds: number): number =>
  prices ? Object.keys(prices).length + spare : finds;

/** A gesture, and the hidden things that it brings to light: finds once they show. */
export type FindRule = Rule & { bares?: number | readonly number[] };

export interface FindOptions {
  /** The level is won when this sum is paid, and lost when too few places are left for it. */
  price?: Price;
  /** Rows beyond the plain one: a tap on '<id>_touchShowNode' finds the target of that id. */
  rules?: readonly FindRule[];
  /** Targets whose plain tap counts only after these steps, by id. */
  needs?: Readonly<Record<string, readonly string[]>>;
  /** Finds that are made of several steps, by id: they count when all of these rules are done. */
  parts?: Readonly<Record<string, readonly string[]>>;
  /** What is heard once a second while the lens is carried over a tiny find, by id. */
  noises?: Readonly<Record<string, readonly Step[]>>;
  /** Seconds until a find fills its place in the row. */
  delay?: number;
  /** Runs when the level begins. */
  opening?: readonly Step[];
  /** Runs after the last find, before the win. */
  closing?: readonly Step[];
}

/** Moves the picture until a thing of it is in the window, wherever the player has left it. */
export const look = (name: string): Step =>
  change(name, (node) => {
    for (let one = node.parent; one; one = one.parent) one.get(doubleFingerScaleCtl)?.reveal(node);
  });

/** A new player sees that the picture goes on at both sides. */
export const glance: Step = change('imgParentNode', (window) => window.get(doubleFingerScaleCtl)?.glance());

export class FindLevel extends SceneLevel {
  options: FindOptions = {};
  /** What is still to be paid. */
  _curRentCount = 0;
  private time!: OwnTime;
  protected slots!: Slots;
  protected reach!: Reach<FindRule>;
  private readonly found = new Set<string>();
  /** The find that was explained last. */
  private commented = '';
  private noises: Noises | undefined;
  /** Touch areas whose things do not show yet. */
  private readonly hidden = new Map<Node, Node>();

  /** Seconds gone by or lost. */
  get _curTime(): number {
    return this.time.used;
  }

  /** The picture after the win shows the place, not the rings around the finds. */
  override get notInPicture(): readonly Node[] {
    return [...super.notInPicture, ...(this.dict.node_tab?.children ?? [])];
  }

  override onLevelLoad(): void {
    super.onLevelLoad();
    const { dict } = this;
    const zoom = dict.imgParentNode?.get(doubleFingerScaleCtl);
    if (zoom) {
      zoom.singleTouchCb = (at) => this.onPictureTap(at);
      zoom.imgScaleCb = () => this.beginTime();
      zoom.touchEndCb = () => this.beginTime();
    }
    this.time = new OwnTime(this, dict.lblTime, TIME);
    this.slots = new Slots(dict.answerLayoutNode?.children ?? [], dict.iconSpriteNodes);
    this._curRentCount = this.options.price?.from ?? 0;
    this.showRent();
    for (const target of dict.node_tab?.children ?? []) target.opacity = 0;
  }

  override onLevelReady(): void {
    this.noises = new Noises(this, this.options.noises ?? {});
    for (const target of this.dict.node_tab?.children ?? []) this.measure(target);
    this.reach = new Reach(this, {
      rows: [...(this.options.rules ?? []), ...this.plainRules()],
      onRow: (_, { runs = [], find, bares }) => {
        this.run([...runs, show([bares ?? []].flat().map((id) => `thing${id}`))]);
        if (find) this.findTarget(find);
        else this.findWhole();
      },
    });
    this.reach.open();
    if (this.texts?.tips.length) this.useCircleTips((id) => this.dict.node_tab?.child(id), this.dict.node_tab);
    this.begin(this.options.opening);
  }

  /** Touch area and mark are as large as the thing, and never smaller than a finger. */
  private measure(target: Node): void {
    const thing = this.dict[`thing${target.key}`];
    for (const area of [target, this.dict[target.key + TOUCH]]) {
      if (!area) continue;
      const { width, height } = area.width ? area : (thing ?? area);
      area.setSize(Math.max(width, FINGER), Math.max(height, FINGER));
    }
    const area = this.dict[target.key + TOUCH];
    if (!area || !thing || thing.active || this.dict[`${area.key}2`]) return;
    area.active = false;
    this.hidden.set(area, thing);
  }

  /** Finds whose last part has just been done. */
  private findWhole(): void {
    for (const [id, steps] of Object.entries(this.options.parts ?? {}))
      if (steps.every((step) => this.reach.rules.done.has(step))) this.findTarget(id);
  }

  /** What is still hidden takes no touches from what can be seen. */
  override onLevelUpdate(): void {
    this.noises?.listen(this.found);
    for (const [area, thing] of this.hidden) {
      if (!thing.active) continue;
      area.active = true;
      this.hidden.delete(area);
    }
  }

  /** Reports a find: its tip goes, its mark shows, its place fills, the last one wins. */
  findTarget(id: string): void {
    if (this.found.has(id)) return;
    this.found.add(id);
    this.reach.rules.done.add(id);
    const target = this.dict.node_tab?.child(id);
    this.tipHelper?.delete(target ?? id);
    void this.playRemoteSound(LevelConstant.AUDIO_URL.SUC);
    if (target) this.showMark(target);
    const thing = this.dict[`thing${id}`];
    if (thing) thing.active = true;
    this.comment(id);
    this.people.gasp();
    const slot = this.slots.reserve();
    const { from = 0, prices } = this.options.price ?? {};
    const isLast = prices ? Object.keys(prices).every((one) => this.found.has(one)) : !this.slots.free;
    if (isLast) this.foresee(this.options.closing);
    const fill = () => {
      this.slots.fill(slot, id, this.texts?.names?.[id]);
      if (prices) this.pay(from, prices, id);
      else if (this.slots.isFull) this.finish();
    };
    if (this.options.delay) this.node.after(this.options.delay, fill);
    else fill();
  }

  /** A ring is drawn around the find; those around earlier ones step back, so that the picture stays a picture. */
  private showMark(target: Node): void {
    for (const id of this.found) {
      const earlier = this.dict.node_tab?.child(id);
      if (earlier && earlier !== target) earlier.tween().to(0.4, { opacity: PALE }).start();
    }
    target.active = true;
    target.opacity = 255;
    ringAround(target);
  }

  /** The line of a find, and what the other one says to it. */
  private comment(id: string): void {
    const seconds = this.say(id);
    const answer = `${id}b`;
    this.commented = id;
    if (!this.texts?.lines?.[answer]) return;
    // Who plays faster than people talk hears no answer to what is forgotten.
    this.node.after(seconds, () => {
      if (this.ending.decided !== 'lost' && this.commented === id) this.say(answer);
    });
  }

  private pay(from: number, prices: Readonly<Record<string, number>>, id: string): void {
    const open = Object.keys(prices).filter((one) => !this.found.has(one));
    this._curRentCount = Number(open.reduce((sum, one) => sum + (prices[one] ?? 0), 0).toFixed(1));
    this.showRent();
    const rent = this.dict.lblRent;
    if (prices[id]) void this.playRemoteSound('audio/common/coin');
    if (rent && prices[id]) rent.tween().to(0.1, { scale: 1.25 }).to(0.2, { scale: 1 }, { ease: 'backOut' }).start();
    if (!open.length || this._curRentCount <= Object.values(prices).reduce((sum, one) => sum + one, 0) - from)
      this.finish();
    else if (this.slots.free < open.length) this.conclude('lost', { wordsAfter: 1.5, before: 1.5 });
  }

  private showRent(): void {
    const label = this.dict.lblRent?.get(Label);
    if (label && this.options.price) label.text = `${this.options.price.caption}${this._curRentCount}`;
  }

  /** The player has begun to look around. */
  protected beginTime(): void {
    this.time.begin();
  }

  /** Time lost on a miss; the label rises from the tap. */
  showMinTime(at: Point): void {
    this.time.lose(MISS);
    void this.playRemoteSound('audio/common/bonk');
    this.manners.show(at);
    const label = this.dict.lbMinTime;
    if (!label?.parent) return;
    const place = label.parent.toLocal(at);
    label.stopTweens();
    label.opacity = 255;
    label.setPosition(place.x, place.y);
    label.tween().by(0.6, { y: 100 }).to(0, { opacity: 0 }).start();
  }

  private finish(): void {
    const { closing = [] } = this.options;
    const steps = this.dict.last ? [...closing, this.arrival()] : closing;
    // The last words belong to the picture alone.
    this.dict.node_tab?.tween().delay(0.5).to(0.5, { opacity: 0 }).start();
    this.conclude('won', { closing: steps });
  }

  /** Whoever has the last word comes. */
  private arrival(): Step {
    const [first] = this.dict.last?.children ?? [];
    return sequence(look(first?.key ?? 'last'), show('last', 0.3), pause(SEEN));
  }

  /** A tap on the picture is a miss, but for one on a thing or on what was found already. */
  private onPictureTap(at: Point): void {
    if (!this.phase.isOpen || this.reach.hands.tookTap(this.node.stage?.frame)) return;
    const targets = this.dict.node_tab?.children ?? [];
    const wasFound = targets.some((target) => this.found.has(target.key) && boxContains(target.worldBox(), at));
    if (!wasFound) this.showMinTime(at);
  }

  /** Each touch area named after a target finds it with one tap. */
  private plainRules(): FindRule[] {
    const { rules = [], needs = {}, parts = {} } = this.options;
    const ruled = new Set([...rules.map((row) => row.find), ...Object.keys(parts)]);
    return Object.keys(this.dict)
      .filter((name) => name.endsWith(TOUCH))
      .map((name) => name.slice(0, -TOUCH.length))
      .filter((id) => this.dict.node_tab?.child(id) && !ruled.has(id))
      .map((id) => ({ on: id + TOUCH, find: id, needs: needs[id] ?? [] }));
  }
}
