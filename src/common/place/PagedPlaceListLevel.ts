/** Pages to complete out of one or more lists: everything dropped on the page's person stays there if it belongs there. */
import type { Point } from '../../engine/core/geometry.ts';
import { PageView } from '../../engine/parts/PageView.ts';
import { Spot } from '../../engine/parts/Spot.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { game } from '../../framework/services.ts';
import { type Hit, hit } from '../hands/hit.ts';
import { innocentAt } from '../hands/innocent.ts';
import { Reach } from '../hands/Reach.ts';
import type { Rule } from '../hands/Rules.ts';
import { dealCard, Tray } from '../hands/Tray.ts';
import { LevelConstant } from '../level/LevelConstant.ts';
import { LevelUtil } from '../level/LevelUtil.ts';
import { nameOf } from '../level/people.ts';
import { SceneLevel } from '../level/SceneLevel.ts';
import { hop, type Step } from '../telling/Cue.ts';
import { innocentRows, type Refusal, refusalOf, refusalsOf } from './answers.ts';
import { isFinished } from './finished.ts';
import { beam, settleAt } from './PlaceListLevel.ts';

/** A list entry: which icon lies in which list. */
export interface PagedEntry {
  iconId: number;
  /** From 1. */
  selfId: number;
}

export interface PagedOptions {
  /** What each part waits for: other parts, or gestures by the names under `done`. */
  needs?: Readonly<Record<string, readonly string[]>>;
  /** Parts whose cards lie on an earlier page, by its number from 1, and come with its end, before all others. */
  later?: Readonly<Record<string, number>>;
  /** Gestures on the pages; a page is complete when those with a name under `done` are, too. */
  rules?: readonly Rule[];
  /** Steps when a page is complete, before its lines, by its number from 1; or after one of its lines: '3-1'. */
  ends?: Readonly<Record<number | string, readonly Step[]>>;
  /** What parts change on their page: `{ 3: [steps] }`, or '25+29' when both are there. */
  does?: Readonly<Record<string, readonly Step[]>>;
  hit?: Hit;
  /** What nobody wears goes to its own place on the page, not just onto its person. */
  exact?: boolean;
  /** Steps after the last page. */
  closing?: readonly Step[];
}

/** Seconds between the last part and the page's lines. */
const BEFORE = 0.6;

export class PagedPlaceListLevel extends SceneLevel {
  options!: PagedOptions;
  /** Things that look as if they mattered. */
  innocent: readonly string[] = [];
  completedCount = 0;
  private pageView!: PageView;
  private pages: readonly Node[] = [];
  private reach!: Reach;
  /** Why nobody can turn the page now. */
  private readonly holds = new Set<'greeting' | 'finger' | 'telling'>();

  override onLevelReady(): void {
    const { rules = [] } = this.options;
    this.pageView = this.dict.pageView?.get(PageView) as PageView;
    this.pages = this.pageView.pages;
    for (const page of this.pages) for (const part of partsOf(page)) part.active = false;
    this.fill();
    this.useWordTips();
    this.reach = new Reach(this, {
      rows: [...rules, ...innocentRows(this, this.innocent)],
      spends: ({ done }) => done !== undefined,
      onRow: (thing, { runs = [] }) => {
        if (this.innocent.includes(thing.key)) {
          this.reply(thing.key);
          return;
        }
        this.tipHelper?.delete(thing.key);
        this.run(runs, () => this.judge(this.pageOf(thing)));
      },
    });
    new Tray({
      lists: this.lists,
      layer: this.dict.moveLayer ?? this.node,
      phase: this.phase,
      window: this.dict.pageView,
      pieceOf: (card) => card.find('imgIcon'),
      grown: 2.4,
      onDrop: (piece, _card, finger) => this.drop(piece, finger),
    });
    this.pageView.onTurn = () => this.turned();
    this.dict.lastPage?.on('end', () => this.turn(-1));
    this.dict.nextPage?.on('end', () => this.turn(1));
    this.reach.open();
    for (const { on } of rules) this.holdPage(this.find(on));
    this.begin();
    this.turned();
  }

  // --- lists --------------------------------------------------------------------------------------

  private get lists(): Node[] {
    const names = Object.keys(this.dict).filter((name) => /^list\d$/.test(name));
    return names.flatMap((name) => this.dict[name] ?? []);
  }

  private fill(): void {
    const { touchList } = this.levelData as { touchList: readonly PagedEntry[] };
    const template = this.dict.pre_listItem;
    const shuffled = LevelUtil.fisherYatesShuffle([...touchList], game.host.random);
    for (const { iconId, selfId } of shuffled.sort((a, b) => this.comesLate(b.iconId) - this.comesLate(a.iconId))) {
      const content = this.dict[`list${selfId}`]?.find('content');
      const icon = this.dict.iconSpriteNodes?.child(String(iconId));
      if (!content || !template || !icon) {
        this.report(`no list or no picture for '${iconId}'`);
        continue;
      }
      const card = dealCard(template, content, icon, this.texts?.names?.[iconId]);
      card.active = !this.comesLate(iconId);
    }
  }

  /** The page with whose end a part's card comes; 0 when it is there from the start. */
  protected comesLate(id: string | number): number {
    return this.options.later?.[id] ?? 0;
  }

  private cardOf(id: string): Node | undefined {
    const cards = this.lists.flatMap((list) => list.find('content')?.children ?? []);
    return cards.find((card) => String(card.find('imgIcon')?.data.targetId) === id);
  }

  private bring(page: number): void {
    for (const id of Object.keys(this.options.later ?? {})) {
      const card = this.comesLate(id) === page ? this.cardOf(id) : undefined;
      if (card) card.active = true;
    }
  }

  /** Only the page on the screen takes parts: in the area of their own, else on their outline, else on its person. */
  private drop(piece: Node, finger: Point): boolean {
    const test = this.options.hit ?? hit.outlines;
    const page = this.pages[this.pageView.page];
    const id = String(piece.data.targetId);
    const part = page?.find(`img_${id}`);
    const area = page && this.areaOf(page, id);
    if (!page || !part || part.active || !area || !test(piece, area, finger))
      return this.refuse('not', id, innocentAt(this, this.innocent, finger));
    if (!this.isFree(id)) {
      this.urge(undefined, []);
      return this.refuse('soon', id);
    }
    this.settle(id, part, page);
    return true;
  }

  private settle(id: string, part: Node, page: Node): void {
    settleAt(part, page.find(`raw_${id}`));
    this.reach.rules.done.add(id);
    this.tipHelper?.delete(part.key);
    void this.playRemoteSound(LevelConstant.AUDIO_URL.CLICK);
    this.please(page);
    this.change(id);
    this.judge(page);
  }

  /** A part that was given in another way than by its card, which goes. */
  receive(id: string): void {
    const page = this.pages.find((one) => one.find(`img_${id}`));
    const part = page?.find(`img_${id}`);
    if (!page || !part || part.active) return;
    const card = this.cardOf(id);
    if (card) card.active = false;
    this.settle(id, part, page);
  }

  private change(id: string): void {
    for (const [ids, steps] of Object.entries(this.options.does ?? {})) {
      const parts = ids.split('+');
      if (parts.includes(id) && parts.every((one) => this.reach.rules.done.has(one))) this.run(steps);
    }
  }

  private areaOf(page: Node, id: string): Node | undefined {
    const own = page.find(`area_${id}`) ?? page.find(`raw_${id}`);
    if (own || !this.options.exact) return own ?? page.find('role');
    const part = page.find(`img_${id}`);
    // Whoever wears it takes it wherever it is held out.
    return part?.get(Spot) ? part.parent : part;
  }

  /** Lines with which the people of a page refuse what is not theirs. */
  get refusals(): string[] {
    return refusalsOf(this, [...this.pages.map(({ key }) => key), ...this.innocent]);
  }

  /** The card goes back; what it was dropped on may say why, or a line about the card. */
  private refuse(why: Refusal, id: string, innocent?: string): false {
    const line = refusalOf(this, why, id, { by: `page${this.pageView.page}`, innocent });
    if (line) this.reply(line);
    return false;
  }

  /** Somebody on the page says something; a greeting gives way, other words do not. */
  private reply(line: string): void {
    const { page } = this.pageView;
    if (
      [...this.holds].some((why) => why !== 'greeting') ||
      (this.innocent.includes(line) && isFinished(this.pages[page]))
    )
      return;
    this.say(line, `page${page}/dialog`);
  }

  /** Who has a bubble of their own on the page speaks there, not in that of its person. */
  protected override bubbleFor(line: string, name?: string): Node | undefined {
    const shared = super.bubbleFor(line, name);
    const speaker = nameOf(this.texts?.lines?.[line]?.[0] ?? '');
    const own = this.bubbles.find((one) => one.speaker === speaker && one.node.parent === shared?.parent);
    return own?.node ?? shared;
  }

  /** With each thing the person of the page jumps higher, and it sounds a note higher. */
  private please(page: Node): void {
    const parts = partsOf(page);
    const worn = parts.filter((part) => part.active).length;
    this.playEffect(`note${Math.max(9 - parts.length + worn, 1)}`);
    const person = page.find('person');
    if (person) hop(person, 1.03 + 0.015 * worn);
  }

  private isFree(id: string): boolean {
    const late = this.comesLate(id);
    if (late && !this.pages[late - 1]?.data.isDone) return false;
    return this.options.needs?.[id]?.every((other) => this.reach.rules.done.has(other)) !== false;
  }

  /** What can be done next: a part and its list, a gesture, or the arrow to a page that is still open. Nothing while it turns or its people speak. */
  get next(): { step: string; page: Node; area?: Node | undefined; list?: string } | undefined {
    const page = this.pages[this.pageView.page];
    const isTurning = Math.abs((page?.x ?? 0) + (page?.parent?.x ?? 0)) > 1;
    if (!page || this.pageView.locked || isTurning) return undefined;
    const id = partsOf(page).find((part) => !part.active && this.isFree(idOf(part)));
    if (!id) {
      const [gesture] = page.data.isDone ? [] : this.openRules(page).flatMap(({ done }) => done ?? []);
      if (gesture) return { step: gesture, page };
      const open = this.pages.findIndex((one) => one !== page && !one.data.isDone);
      return open < 0 ? undefined : { step: open > this.pageView.page ? 'nextPage' : 'lastPage', page };
    }
    const list = this.lists.find((one) =>
      one.find('content')?.children.some((card) => card.find('imgIcon')?.data.targetId === idOf(id)),
    );
    return { step: idOf(id), page, area: this.areaOf(page, idOf(id)), ...(list && { list: list.key }) };
  }

  /** A finger on a thing of a page does not turn it. */
  private holdPage(thing: Node | undefined): void {
    thing?.on('start', () => this.hold('finger'));
    thing?.on('end', () => this.free('finger'));
    thing?.on('cancel', () => this.free('finger'));
  }

  private hold(why: 'greeting' | 'finger' | 'telling'): void {
    this.holds.add(why);
    this.pageView.lock();
    this.showMarks();
  }

  private free(why: 'greeting' | 'finger' | 'telling'): void {
    this.holds.delete(why);
    if (this.holds.size) return;
    this.pageView.unlock();
    this.showMarks();
  }

  // --- pages --------------------------------------------------------------------------------------

  private pageOf(node: Node): Node | undefined {
    return this.pages.find((page) => page.find(node.key) === node);
  }

  /** Gestures that the page still waits for. */
  private openRules(page: Node): readonly Rule[] {
    const { rules = [] } = this.options;
    return rules.filter(({ on, done }) => done && !this.reach.rules.done.has(done) && page.find(on));
  }

  /** Nobody turns the page while its people speak; the lists stay in use. */
  private judge(page: Node | undefined): void {
    if (!page || page.data.isDone || this.openRules(page).length || partsOf(page).some((part) => !part.active)) return;
    const number = this.pages.indexOf(page) + 1;
    page.data.isDone = true;
    if (this.pages.every(({ data }) => data.isDone)) {
      this.foresee(this.options.closing);
      this.node.after(BEFORE, () => this.bare());
    }
    this.hold('telling');
    this.tipHelper?.delete(number);
    this.playRightOnce(this.dict.dg);
    this.node.after(BEFORE, () => {
      beam(page.find('person'));
      this.run(this.options.ends?.[number] ?? [], () => {
        this.bring(number);
        this.speak(number, 1);
      });
    });
  }

  /** The lines '3-1', '3-2' … belong to the third page; whoever stands there speaks on the left. */
  private speak(page: number, line: number): void {
    const name = `${page}-${line}`;
    const next = () => this.run(this.options.ends?.[name] ?? [], () => this.speak(page, line + 1));
    if (!this.texts?.lines?.[name]) this.checkWin();
    else if (!this.say(name, `page${page - 1}/dialog${line % 2 ? '' : '2'}`, { done: next, always: true })) next();
  }

  /** On to the first page that is still open. */
  private checkWin(): void {
    this.completedCount++;
    const next = this.pages.findIndex((page) => !page.data.isDone);
    if (next < 0) {
      this.conclude('won', { closing: this.options.closing });
      return;
    }
    this.pageView.setCurrentPageIndex(next);
    this.free('telling');
  }

  private turn(by: number): void {
    if (this.pageView.locked) return;
    this.playClickSound();
    this.pageView.setCurrentPageIndex(this.pageView.page + by);
    this.showMarks();
  }

  /** The line '3-0' greets whoever comes to the third page for the first time; meanwhile nobody turns it. */
  private turned(): void {
    this.showMarks();
    const { page } = this.pageView;
    const node = this.pages[page];
    if (!node || node.data.isSeen) return;
    node.data.isSeen = true;
    const greeting = `${page + 1}-0`;
    if (!this.texts?.lines?.[greeting]) return;
    this.hold('greeting');
    this.say(greeting, `page${page}/dialog`, { done: () => this.free('greeting'), always: true });
  }

  /** Who is tapped says again what the page is about. */
  override startle(person: Node): boolean {
    const { page } = this.pageView;
    const isAsking = !this.holds.size && !isFinished(this.pages[page]);
    return (isAsking && this.say(`${page + 1}-0`, `page${page}/dialog`) > 0) || super.startle(person);
  }

  /** One mark for each page, and arrows where there is a page to turn to. */
  private showMarks(): void {
    const { page, locked } = this.pageView;
    this.dict.pageMarks?.children.forEach((mark, i) => {
      const isDone = Boolean(this.pages[i]?.data.isDone);
      setActive(mark, 'done', isDone);
      setActive(mark, 'open', !isDone && i === page);
      setActive(mark, 'later', !isDone && i !== page);
    });
    const { lastPage, nextPage } = this.dict;
    if (lastPage) lastPage.active = !locked && page > 0;
    if (nextPage) nextPage.active = !locked && page < this.pages.length - 1;
  }
}

function partsOf(page: Node): Node[] {
  const parts: Node[] = [];
  page.walk((node) => {
    if (node.key.startsWith('img_')) parts.push(node);
  });
  return parts;
}

const idOf = (part: Node): string => part.key.slice(4);

function setActive(parent: Node, name: string, isActive: boolean): void {
  const node = parent.child(name);
  if (node) node.active = isActive;
}
