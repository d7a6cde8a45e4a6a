/** Things out of a shuffled tray go to whom they belong, some only after others. A wrong owner sends them back. */
import type { Point } from '../../engine/core/geometry.ts';
import { Label } from '../../engine/parts/Label.ts';
import { ScrollView } from '../../engine/parts/ScrollView.ts';
import { Spot } from '../../engine/parts/Spot.ts';
import { Sprite } from '../../engine/parts/Sprite.ts';
import { Node } from '../../engine/scene/Node.ts';
import { game } from '../../framework/services.ts';
import { LevelEvent } from '../contract.ts';
import { type Hit, hit } from '../hands/hit.ts';
import { innocentAt } from '../hands/innocent.ts';
import { Reach } from '../hands/Reach.ts';
import type { Rule } from '../hands/Rules.ts';
import { flyInto } from '../hands/Slots.ts';
import { dealCard, Tray } from '../hands/Tray.ts';
import { LevelConstant } from '../level/LevelConstant.ts';
import { LevelUtil } from '../level/LevelUtil.ts';
import { nameOf } from '../level/people.ts';
import { SceneLevel } from '../level/SceneLevel.ts';
import { figureOf } from '../telling/Actor.ts';
import { popUp } from '../telling/accents.ts';
import { mendPart, type Step } from '../telling/Cue.ts';
import { atHome, innocentRows, type Refusal, refusalOf, refusalsOf } from './answers.ts';

/** What happens when a thing has found its place; its target is the node of the same name. */
export interface Placed {
  /** Whose thing it is: dropped anywhere on their side of the picture, it is right, and they speak its line. Without an owner it goes to its own place, give or take a finger. */
  who?: string;
  /** Line, where it has another name than the thing. */
  line?: string;
  /** Seconds that the line stands. */
  hold?: number;
  /** Things that must lie there first, or gestures by the names under `done`. */
  needs?: readonly string[];
  /** Steps after which it is refused for good. */
  unless?: readonly string[];
  /** Its card comes only when what it needs is there, or with the step of this name. */
  later?: boolean | string;
  /** The level is won without it, too. */
  spare?: boolean;
  /** Where it may be dropped, when that is neither its owner's side nor its own place. */
  onto?: string;
  /** Come before it stands there, and nothing else can be taken meanwhile: a close-up, a tool at work. */
  first?: readonly Step[];
  runs?: readonly Step[];
  /** It is not refused when something is missing: this happens, and the level is lost. */
  early?: readonly Step[];
  /**
   * It decides: the first of these lists that is not complete by now loses the level with its steps; the last words are the
   * line named, or 'lost'. Of '45|35' one is enough.
   */
  judges?: readonly (readonly [done: readonly string[], steps: readonly Step[], words?: string])[];
}

export interface PlaceListOptions {
  /** By their names; without any there is no tray, and the rules move the things of the picture itself. */
  items: Readonly<Record<string, Placed>>;
  /** Anchor in the target's box unless told otherwise. */
  hit?: Hit;
  /** Things of an owner, too, go to their own places: a hat to the head, a stool to where it stands. */
  exact?: boolean;
  /** Gestures in the picture; those with a name under `done` belong to the win. */
  rules?: readonly Rule[];
  /** Things that come into the tray by themselves, group after group, before all others. */
  before?: readonly (readonly string[])[];
  /** Seconds that a thing in the wrong place costs. */
  costs?: number;
  /** A thing is heard when it is touched: the level's sound of the name 'clip7'. */
  heard?: boolean;
  /** What has to come first does not tremble where the line '8?' speaks of it. */
  riddle?: boolean;
  opening?: readonly Step[];
  /** Steps after the last word. */
  closing?: readonly Step[];
}

/** Seconds of the two fades around a line, within which it stands. */
export const FADES = 0.3;
/** Seconds from a drop to the end of its owner's line, when it is soon read. */
const LINE = 2;
/** Seconds until the tray is filled again. */
const REFILL = 0.5;
/** Seconds until the beginning of the tray is seen again. */
const SCROLLS = 0.2;

export class PlaceListLevel extends SceneLevel {
  options!: PlaceListOptions;
  /** Things that look as if they mattered. */
  innocent: readonly string[] = [];
  protected tray!: Tray;
  protected reach!: Reach;
  /** Voice of the last line: only one is heard at a time, whoever speaks. */
  private lastAudioName = '';
  private groups: (readonly string[])[] = [];
  /** Gestures whose steps still run. */
  private acting = 0;

  override onLevelReady(): void {
    const { items, before = [], rules = [], opening } = this.options;
    for (const id of Object.keys(items)) {
      const target = this.placeOf(id);
      if (target) target.active = false;
      else this.report(`no place for '${id}'`);
    }
    const icons = (this.dict.icons?.children ?? []).map(({ key }) => key).filter((id) => !items[id]?.later);
    this.groups = [...before, icons.filter((id) => !before.flat().includes(id))];
    this.fill(this.groups.shift());
    this.reach = new Reach(this, {
      rows: [...rules, ...innocentRows(this, this.innocent)],
      spends: ({ done }) => done !== undefined,
      onTake: (thing) => inHand(thing, true),
      onSettled: (thing) => inHand(thing, false),
      onMiss: (thing, gesture) => {
        if (gesture.kind === 'drop') this.refuse('not', thing.key, innocentAt(this, this.innocent, gesture.at));
      },
      onRow: (thing, { do: gesture, runs = [], done = '' }) => {
        if (this.innocent.includes(thing.key)) {
          this.reply(thing.key);
          return;
        }
        if (done && gesture === 'drop') void this.playRemoteSound(LevelConstant.AUDIO_URL.SUC);
        this.tipHelper?.delete(thing);
        this.bring(this.comeNow(done), thing);
        this.afterGesture(done);
        if (this.isComplete) this.foresee(this.options.closing);
        this.acting++;
        this.run(runs, () => {
          this.acting--;
          this.checkWin();
        });
      },
    });
    this.useCircleTips((id) => this.tipTargetOf(id), this.dict.imgNode);
    if (this.dict.nodeList) this.tray = this.trayOf(this.dict.nodeList);
    else this.view.open(0, { whole: true });
    this.reach.open();
    this.begin(opening);
  }

  private trayOf(list: Node): Tray {
    return new Tray({
      lists: [list],
      layer: this.dict.moveLayer ?? this.node,
      phase: this.phase,
      window: this.dict.imgParentNode,
      pieceOf: (card) => card.find('imgIcon'),
      copy: true,
      grown: 1.5,
      onTake: (piece) => this.hear(String(piece.data.targetId)),
      onDrop: (piece, _card, finger) => this.drop(piece, finger),
    });
  }

  /** Cards that come later come first, where they are seen. A single one flies there from what it came of. */
  private bring(ids: readonly string[], from: Node): void {
    if (!ids.length) return;
    this.fill(ids, 0);
    this.dict.nodeList?.get(ScrollView)?.scrollTo(0, SCROLLS);
    const [id = '', ...more] = ids;
    const goal = this.dict.nodeList?.find('content')?.children[0]?.find('imgIcon');
    const shown = this.dict.icons?.child(id)?.get(Sprite);
    if (more.length || !goal || !shown) return;
    const release = this.phase.hold();
    const arrive = () => {
      goal.opacity = 255;
      release();
    };
    goal.opacity = 0;
    this.node.after(SCROLLS, () => flyInto(goal, shown, from, this.dict.moveLayer ?? this.node, arrive));
  }

  /** The list shows its things in a new order at every start. */
  private fill(ids: readonly string[] = [], at?: number): void {
    const content = this.dict.nodeList?.find('content');
    const template = this.dict.pre_listItem;
    if (!content || !template) return;
    for (const id of LevelUtil.fisherYatesShuffle([...ids], game.host.random)) {
      const icon = this.dict.icons?.child(id);
      if (icon) dealCard(template, content, icon, this.texts?.names?.[id], at);
    }
  }

  private hear(id: string): void {
    if (!this.options.heard) return;
    if (this.lastAudioName) this.stopSound(this.lastAudioName);
    this.lastAudioName = `clip${id}`;
    this.playSound(this.lastAudioName);
  }

  protected drop(piece: Node, finger: Point): boolean {
    const id = String(piece.data.targetId);
    const item = this.options.items[id];
    const target = this.placeOf(id);
    if (!item || !target || target.active || !this.isAt(piece, item, target, finger)) {
      this.miss(piece);
      return this.refuse('not', id, innocentAt(this, this.innocent, finger), this.askedBy(piece, finger));
    }
    const { done } = this.reach.rules;
    if (item.unless?.some((other) => done.has(other))) return this.refuse('late', id);
    const missing = item.needs?.filter((other) => !done.has(other)) ?? [];
    if (missing.length) {
      if (!item.early) return this.hint(id, missing);
      this.spoil(item.early);
      return true;
    }
    const free = item.first ? this.phase.hold() : () => {};
    this.run(item.first ?? [], () => {
      free();
      this.settle(id, item, target);
    });
    this.node.after(REFILL, () => {
      if (this.groups.length && this.tray.isEmpty) this.fill(this.groups.shift());
    });
    return true;
  }

  /** The card goes back; what it was dropped on may say why, or a line about the card. */
  private refuse(why: Refusal, id: string, innocent?: string, by?: string): false {
    const line = refusalOf(this, why, id, { by, innocent });
    if (line && !this.isComplete) this.reply(line);
    return false;
  }

  private get owners(): string[] {
    return [...new Set(Object.values(this.options.items).flatMap(({ who }) => who ?? []))];
  }

  /** Lines with which somebody, or the place of another thing, refuses what does not belong there. */
  get refusals(): string[] {
    const places = Object.entries(this.options.items).map(([id, { onto }]) => onto ?? id);
    return refusalsOf(this, [...this.owners, ...places, ...this.innocent]);
  }

  /** Whose side of the picture a thing was dropped on; else the nearest place of another thing. */
  private askedBy(piece: Node, finger: Point): string | undefined {
    const owner = this.owners.find((who) => {
      const side = this.dict[who]?.active && this.dict[who]?.child('side');
      return side && hit.anchor(piece, side, finger);
    });
    if (owner) return owner;
    const at = piece.toWorld();
    const near = Object.entries(this.options.items).flatMap(([id, item]) => {
      const target = this.placeOf(id);
      if (item.who || !target || !this.isAt(piece, item, target, finger)) return [];
      const { x, y, width, height } = ((item.onto && this.find(item.onto)) || target).worldBox();
      return [{ name: item.onto ?? id, far: Math.hypot(x + width / 2 - at.x, y + height / 2 - at.y) }];
    });
    return near.sort((a, b) => a.far - b.far)[0]?.name;
  }

  protected override get isRiddle(): boolean {
    return this.options.riddle === true;
  }

  /** Right, but too early: what has to come first trembles, where it can be seen. */
  private hint(id: string, missing: readonly string[]): false {
    const { rules = [] } = this.options;
    const names = missing.map((step) => rules.find(({ done }) => done === step)?.on ?? `part_${step}`);
    this.urge(
      names.flatMap((name) => this.find(name) ?? []).find((node) => node.activeInTree),
      [],
    );
    return this.refuse('soon', id);
  }

  /** Says something in the bubble of whoever speaks. */
  private reply(line: string): void {
    const speaker = nameOf(this.texts?.lines?.[line]?.[0] ?? '');
    const bubble = `${this.people.named(speaker)?.parent?.key}_words/node_talk`;
    this.say(line, this.find(bubble) && bubble);
  }

  /** A wrong place in the picture may cost time. */
  private miss(piece: Node): void {
    const { costs } = this.options;
    if (!costs) return;
    game.channel.emit(LevelEvent.reduceTime10);
    const mark = new Node('minus');
    this.node.addChild(mark);
    const at = this.node.toLocal(piece.toWorld());
    mark.setPosition(at.x, at.y);
    mark.add(Label, { text: `-${costs}s`, fontSize: 44, colour: '#E8303F' });
    mark
      .tween()
      .to(0.7, { y: at.y + 60, opacity: 0 })
      .call(() => mark.destroy())
      .start();
  }

  private isAt(piece: Node, { onto, who }: Placed, target: Node, finger: Point): boolean {
    const owner = who ? this.dict[who] : undefined;
    if (!onto && owner && !owner.active) return false;
    const side = this.options.exact ? undefined : owner?.child('side');
    const place = onto ? this.find(onto) : (side ?? target);
    const test = this.options.hit ?? (place === target ? atHome : hit.anchor);
    return Boolean(place && test(piece, place, finger));
  }

  /** Too early: what follows can no longer be helped. */
  private spoil(steps: readonly Step[], words?: string): void {
    this.ending.expect('lost');
    const free = this.phase.hold();
    this.run(steps, () => {
      free();
      this.conclude('lost', { words });
    });
  }

  protected settle(id: string, { who, line = id, hold, runs = [], judges = [] }: Placed, target: Node): void {
    const { done } = this.reach.rules;
    done.add(id);
    settleAt(target, this.placeOf(`part_${id}`));
    void this.playRemoteSound(LevelConstant.AUDIO_URL.SUC);
    if (!this.texts?.lines?.[line]) this.sing();
    this.withdrawTips();
    const verdict = judges.find(([steps]) => steps.some((step) => !step.split('|').some((one) => done.has(one))));
    if (verdict) {
      this.spoil([...runs, ...verdict[1]], verdict[2]);
      return;
    }
    if (this.isComplete) this.foresee(this.options.closing);
    this.run(runs);
    this.bring(this.comeNow(id), target);
    if (who && this.isServed(who)) this.served(who);
    this.talk(line, who, hold);
  }

  /** A tip for several things, '36+37', goes with the last of them. */
  private withdrawTips(): void {
    for (const { id } of this.texts?.tips ?? []) if (id.split('+').every((one) => this.isDone(one))) this.withdraw(id);
  }

  /** Whose things a tip is about, or where its thing belongs. */
  private tipTargetOf(id: string): Node | undefined {
    const [first = '', ...more] = id.split('+');
    const { who = '' } = this.options.items[first] ?? {};
    return (more.length ? figureOf(this.dict[who])?.node : undefined) ?? this.placeOf(first);
  }

  /** Where nobody speaks, each thing in its place sounds higher than the last. */
  private sing(): void {
    const all = Object.keys(this.options.items);
    const placed = all.filter((id) => this.isDone(id)).length;
    this.playEffect(`note${Math.ceil((9 * placed) / all.length)}`);
  }

  /** For levels whose gestures do more than their steps. */
  protected afterGesture(_done: string): void {}

  /** Cards that have waited for this step. */
  private comeNow(step: string): readonly string[] {
    const { done } = this.reach.rules;
    return Object.entries(this.options.items).flatMap(([id, { later, needs = [] }]) =>
      later === step || (later === true && needs.includes(step) && needs.every((other) => done.has(other))) ? [id] : [],
    );
  }

  protected isDone(step: string): boolean {
    return this.reach.rules.done.has(step);
  }

  /** Somebody has all that belongs to them. */
  protected served(who: string): void {
    beam(this.dict[who]);
  }

  protected isServed(who: string): boolean {
    const own = Object.entries(this.options.items).filter(([, item]) => item.who === who);
    return own.every(([id]) => this.reach.rules.done.has(id));
  }

  private talk(line: string, who?: string, wish?: number): void {
    const least = who && !this.ending.expected ? Math.max(LINE, this.secondsOf(line)) : undefined;
    const hold = this.ending.expected ? undefined : (wish ?? least);
    if (this.lastAudioName) this.stopSound(this.lastAudioName);
    this.lastAudioName = line;
    // Two people may talk side by side: the last word decides.
    const done = () => {
      if (this.lastAudioName === line) this.checkWin();
    };
    const bubble = who && `${who}_words/node_talk`;
    const seconds = this.say(line, bubble, { hold: hold && hold - FADES, done, always: true });
    if (!seconds || this.isComplete) this.checkWin();
  }

  /** Icons bear the same names: only the picture's own children are places, and what its people wear. */
  private placeOf(id: string): Node | undefined {
    const picture = this.dict.imgNode;
    return picture?.child(id) ?? picture?.find(id);
  }

  private get isComplete(): boolean {
    const { items, rules = [] } = this.options;
    const wanted = Object.keys(items).filter((id) => !items[id]?.spare);
    return [...wanted, ...rules.flatMap((rule) => rule.done ?? [])].every((step) => this.isDone(step));
  }

  /** Everything stands where it belongs, and the last word is said. */
  protected checkWin(): void {
    if (!this.acting && !this.phase.isOver && this.isComplete) this.conclude('won', { closing: this.options.closing });
  }
}

/** A thing may look different while it is carried: its child 'inHand' shows then. */
function inHand(thing: Node, isHeld: boolean): void {
  const look = thing.child('inHand');
  if (look) look.active = isHeld;
}

/** A thing stands in its place from now on, or is worn; what stood there before gives way. */
export function settleAt(place: Node, before?: Node): void {
  place.active = true;
  if (before) before.active = false;
  if (place.get(Spot)) mendPart(place);
  else popUp(place);
}

/** They are as they should be, and look it. */
export function beam(person: Node | undefined): void {
  const body = figureOf(person);
  if (body?.figure?.looks?.head) body.wear('head', 1);
}
