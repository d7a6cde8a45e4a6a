/** Find-the-fault levels: a picture to search, a row of places that fills with every find, time lost on a miss. */
import { boxContains, type Point } from '../../engine/core/geometry.ts';
import { Label } from '../../engine/parts/Label.ts';
import { Skeleton } from '../../engine/parts/Skeleton.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { doubleFingerScaleCtl } from '../hands/doubleFingerScaleCtl.ts';
import { answerDrags, checkInnocent, checkRefusals, dropRefusals, refusalAt } from '../hands/innocent.ts';
import { look } from '../hands/look.ts';
import { Reach } from '../hands/Reach.ts';
import type { Rule } from '../hands/Rules.ts';
import { Slots } from '../hands/Slots.ts';
import { LevelConstant } from '../level/LevelConstant.ts';
import { OwnTime } from '../level/OwnTime.ts';
import { SceneLevel } from '../level/SceneLevel.ts';
import { ringAround } from '../telling/accents.ts';
import { isNear } from '../telling/CloseUp.ts';
import { hop, pause, type Step, sequence, show } from '../telling/Cue.ts';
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
/** Looks of a critic who is pleased, and annoyed. */
const REACTIONS: readonly number[] = [1, 2];
/** Largest side of what flies while the thing itself stays. */
const COPY = 90;
/** Seconds in which a ring is drawn around a find, before that leaves. */
const MARKED = 0.25;

/** A number over the row: a sum that the finds pay off, or one that only stands there. */
export interface Price {
  /** Stands before the number: '还欠'. */
  caption: string;
  /** Stands after it: '年'. */
  unit?: string;
  /** Where the counter starts. */
  from: number;
  /** What each find takes off it, or puts on it when it is negative; without prices it stays, and all finds win. */
  prices?: Readonly<Record<string, number>>;
  /** Places in the row beyond those that the sum needs; things that pay nothing only take them up. */
  spare?: number;
}

/** How many places a level with so many finds has in its row. */
export const placesOf = ({ prices, spare = 0 }: Price, finds: number): number =>
  prices ? payingOf(prices).length + spare : finds;

const payingOf = (prices: Readonly<Record<string, number>>): string[] =>
  Object.keys(prices).filter((id) => (prices[id] ?? 0) > 0);

export type FindRule = Rule & {
  /** Hidden things that it brings to light after its steps: finds once they show. */
  bares?: number | readonly number[];
  /** Its find waits for the steps, and nothing else can be touched meanwhile. */
  late?: boolean;
};

export interface FindOptions {
  /** The level is won when this sum is paid, and lost when too few places are left for it. */
  price?: Price;
  /** Rows beyond the plain one: a tap on '<id>_touchShowNode' finds the target of that id. */
  rules?: readonly FindRule[];
  /** Targets whose plain tap counts only after these steps, by id. */
  needs?: Readonly<Record<string, readonly string[]>>;
  /** Finds that come one after the other: each line tells who is next, and nothing trembles in its place. */
  turns?: readonly (number | string)[];
  /** Finds that are made of several steps, by id: they count when all of these rules are done. */
  parts?: Readonly<Record<string, readonly string[]>>;
  /** What is heard once a second while the lens is carried over a tiny find, by id. */
  noises?: Readonly<Record<string, readonly Step[]>>;
  /** Finds that leave the picture when they fly into their place: all of them, or these. */
  takes?: true | readonly (number | string)[];
  /** What finds change in the picture, by id; '4+6' comes when both are found. */
  does?: Readonly<Record<string, readonly Step[]>>;
  /** Whoever holds a thing counts for it: `{ angler: 1 }`. */
  also?: Readonly<Record<string, number | string>>;
  /** Who judges what is found: a figure whose looks 'whole' are the usual, the pleased and the annoyed one. */
  critic?: string;
  /** Runs when the level begins. */
  opening?: readonly Step[];
  /** Runs after the last find, before the win. */
  closing?: readonly Step[];
}

export class FindLevel extends SceneLevel {
  options: FindOptions = {};
  /** Names of what looks as if it mattered. */
  innocent: readonly string[] = [];
  /** What is still to be paid. */
  _curRentCount = 0;
  private time!: OwnTime;
  protected slots!: Slots;
  protected reach!: Reach<FindRule>;
  private readonly found = new Set<string>();
  /** Finds that are in their places. */
  private readonly arrived = new Set<string>();
  /** Changes of the picture that still go on, and whether the level waits for nothing else. */
  private changes = 0;
  private isComplete = false;
  /** The find that was explained last. */
  private commented = '';
  /** How the critic looks when nothing has been found. */
  private usual = 0;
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
      onRow: (thing, row) => this.act(thing, row),
      onMiss: (thing, gesture) => {
        if (gesture.kind === 'drop') this.excuse(gesture.at, thing.key);
      },
    });
    checkInnocent(this, this.innocent);
    checkRefusals(this);
    answerDrags(
      this,
      this.innocent,
      () => this.reach.hands,
      (at) => this.excuse(at),
    );
    this.reach.open();
    if (this.texts?.tips.length)
      this.useCircleTips((id) => this.dict.node_tab?.child(id) ?? this.find(id), this.dict.node_tab);
    this.begin(this.options.opening);
    // Whoever calls them has begun with the opening's last line.
    if (this.options.turns && this.options.opening) this.speech.keep();
  }

  private act(thing: Node, { runs = [], find, bares, late }: FindRule): void {
    const count = () => {
      if (find) this.findTarget(find, thing);
      else this.findWhole();
    };
    const free = late ? this.phase.hold() : undefined;
    this.run([...runs, show([bares ?? []].flat().map((id) => `thing${id}`))], () => {
      if (!free) return;
      free();
      count();
    });
    if (!free) count();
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

  hasFound(id: string): boolean {
    return this.found.has(id);
  }

  /** Reports a find: its tip goes, its mark shows, it flies into its place, the last one wins. `on` is what was touched. */
  findTarget(id: string, on?: Node): void {
    if (this.found.has(id)) return;
    this.found.add(id);
    this.reach.rules.done.add(id);
    const target = this.dict.node_tab?.child(id);
    this.tipHelper?.delete(target ?? id);
    void this.playRemoteSound(LevelConstant.AUDIO_URL.SUC);
    const { takes = [], price, closing } = this.options;
    const isTaken = takes === true || takes.some((one) => String(one) === id);
    const thing = this.dict[`thing${id}`];
    const from = on && (isNear(on) || !thing?.active) ? on : (thing ?? target);
    if (thing && !isTaken) thing.active = true;
    if (target) this.showMark(target);
    this.comment(id);
    this.pointOn(id);
    this.people.gasp();
    this.changePicture(id);
    const slot = this.slots.reserve();
    const isLast = price?.prices ? this.isPaid(price.prices, this.found) : !this.slots.free;
    if (isLast) this.foresee(closing);
    this.node.after(MARKED, () => {
      if (isTaken) this.takeAway(id);
      if (from) this.slots.fly(slot, id, from, this.node, () => this.arrive(slot, id), isTaken ? undefined : COPY);
      else this.arrive(slot, id);
    });
  }

  private arrive(slot: Node | undefined, id: string): void {
    const { prices } = this.options.price ?? {};
    this.arrived.add(id);
    this.slots.fill(slot, id, this.texts?.names?.[id], prices?.[id] ? String(prices[id]) : '');
    if (prices) this.pay(prices, id);
    else if (this.slots.isFull) this.finish();
  }

  /** Nothing of it stays in the picture, nor the ring around it. */
  private takeAway(id: string): void {
    for (const gone of [this.dict[`thing${id}`], this.dict[id + TOUCH]]) if (gone) gone.active = false;
    this.dict.node_tab?.child(id)?.tween().to(0.2, { opacity: 0 }).start();
  }

  /** What this find changes, alone or as the last of several. */
  private changePicture(id: string): void {
    const steps = Object.entries(this.options.does ?? {}).flatMap(([names, does]) => {
      const ids = names.split('+');
      return ids.includes(id) && ids.every((one) => this.found.has(one)) ? does : [];
    });
    if (!steps.length) return;
    this.changes++;
    this.run(steps, () => {
      this.changes--;
      if (this.isComplete) this.finish();
    });
  }

  /** A ring is drawn around the find; the one around the last find goes, so that the picture stays a picture. */
  private showMark(target: Node): void {
    for (const id of this.found) {
      const earlier = this.dict.node_tab?.child(id);
      if (earlier && earlier !== target && earlier.opacity) earlier.tween().to(0.4, { opacity: 0 }).start();
    }
    target.active = true;
    target.opacity = 255;
    ringAround(target);
  }

  /** Whose turn it is has to be found out. */
  override urge(first: Node | undefined, steps: readonly string[]): void {
    const isTold = this.options.turns?.some((id) => steps.includes(String(id)));
    super.urge(isTold ? undefined : first, steps);
  }

  /** What tells who is next stands until that one is found. */
  private pointOn(id: string): void {
    const turns = (this.options.turns ?? []).map(String);
    if (turns.at(-1) === id) this.speech.release();
    else if (turns.includes(id)) this.speech.keep();
  }

  /** What has to be done before a find: its own steps, and whoever has the turn before it. */
  private before(id: string): readonly string[] {
    const { needs = {}, turns = [] } = this.options;
    const last = turns[turns.findIndex((one) => String(one) === id) - 1];
    return [...(needs[id] ?? []), ...(last === undefined ? [] : [String(last)])];
  }

  /** The line of a find, and what the other one says to it. */
  private comment(id: string): void {
    const seconds = this.say(id);
    const answer = `${id}b`;
    this.commented = id;
    this.judge(id, seconds);
    if (!this.texts?.lines?.[answer]) return;
    // Who plays faster than people talk hears no answer to what is forgotten.
    this.node.after(seconds, () => {
      if (this.ending.decided !== 'lost' && this.commented === id) this.say(answer);
    });
  }

  /** The critic is pleased with what is worth something, and annoyed by all else, for as long as the line stands. */
  private judge(id: string, seconds: number): void {
    const { critic = '', price } = this.options;
    const figure = this.find(critic)?.get(Skeleton);
    if (!figure) return;
    const isWelcome = this.found.has(id) && (!price?.prices || (price.prices[id] ?? 0) > 0);
    const before = figure.lookOf('whole');
    // Another look that a find has given her is her usual one from then on.
    if (!REACTIONS.includes(before)) this.usual = before;
    figure.wear('whole', isWelcome ? REACTIONS[0] : REACTIONS[1]);
    hop(figure.node, 1.05);
    this.node.after(seconds, () => {
      if (this.commented === id && REACTIONS.includes(figure.lookOf('whole'))) figure.wear('whole', this.usual);
    });
  }

  get refusals(): string[] {
    return dropRefusals(this);
  }

  /** Whatever looks as if it mattered says why it does not. */
  private excuse(at: Point, dropped?: string): void {
    const line = refusalAt(this, this.innocent, at, dropped);
    if (line) this.comment(line);
  }

  private pay(prices: Readonly<Record<string, number>>, id: string): void {
    this._curRentCount = this.owed(prices, this.arrived);
    this.showRent();
    const rent = this.dict.lblRent;
    if (prices[id]) void this.playRemoteSound('audio/common/coin');
    if (rent && prices[id]) rent.tween().to(0.1, { scale: 1.25 }).to(0.2, { scale: 1 }, { ease: 'backOut' }).start();
    if (this.isPaid(prices, this.arrived)) this.finish();
    else if (!this.canPay(prices)) this.conclude('lost', { wordsAfter: 1.5, before: 1.5 });
  }

  private owed(prices: Readonly<Record<string, number>>, paid: Iterable<string>): number {
    const sum = [...paid].reduce((all, one) => all - (prices[one] ?? 0), this.options.price?.from ?? 0);
    return Math.max(Number(sum.toFixed(1)), 0);
  }

  /** Nothing is owed any more, or everything has been given. */
  private isPaid(prices: Readonly<Record<string, number>>, paid: ReadonlySet<string>): boolean {
    return !this.owed(prices, paid) || payingOf(prices).every((one) => paid.has(one));
  }

  /** The best that is left would do, in the places that are left. */
  private canPay(prices: Readonly<Record<string, number>>): boolean {
    const best = payingOf(prices)
      .filter((one) => !this.found.has(one))
      .sort((a, b) => (prices[b] ?? 0) - (prices[a] ?? 0))
      .slice(0, this.slots.free);
    return this.isPaid(prices, new Set([...this.found, ...best]));
  }

  private showRent(): void {
    const label = this.dict.lblRent?.get(Label);
    const { price } = this.options;
    if (label && price) label.text = `${price.caption}${this._curRentCount}${price.unit ?? ''}`;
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
    this.isComplete = true;
    if (this.changes) return;
    const { closing = [] } = this.options;
    const steps = this.dict.last ? [...closing, this.arrival()] : closing;
    // The last words belong to the picture alone.
    this.dict.node_tab?.tween().delay(0.5).to(0.5, { opacity: 0 }).start();
    const { lines = {} } = this.texts ?? {};
    const words = [...this.found].map((id) => `won${id}`).find((line) => line in lines);
    this.conclude('won', { closing: steps, ...(words && { words }) });
  }

  /** Whoever has the last word comes. */
  private arrival(): Step {
    return sequence(look('last'), show('last', 0.3), pause(SEEN));
  }

  /** A tap on the picture is a miss, but for one on a thing or on what was found already. */
  private onPictureTap(at: Point): void {
    if (!this.phase.isOpen || this.reach.hands.tookTap(this.node.stage?.frame)) return;
    const targets = this.dict.node_tab?.children ?? [];
    const wasFound = targets.some((target) => this.found.has(target.key) && boxContains(target.worldBox(), at));
    if (wasFound) return;
    this.showMinTime(at);
    this.excuse(at);
  }

  /** Each touch area named after a target finds it with one tap. */
  private plainRules(): FindRule[] {
    const { rules = [], parts = {}, also = {} } = this.options;
    const ruled = new Set([...rules.map((row) => row.find), ...Object.keys(parts)]);
    const plain = Object.keys(this.dict)
      .filter((name) => name.endsWith(TOUCH))
      .map((name) => name.slice(0, -TOUCH.length))
      .filter((id) => this.dict.node_tab?.child(id) && !ruled.has(id));
    return [
      ...plain.map((id) => ({ on: id + TOUCH, find: id, needs: this.before(id) })),
      ...Object.entries(also).map(([on, id]) => ({
        on,
        find: String(id),
        needs: this.before(String(id)),
        unless: [String(id)],
      })),
    ];
  }
}
