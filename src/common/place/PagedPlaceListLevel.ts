/** Pages to complete out of one or more lists: everything dropped on the page's person stays there if it belongs there. */
import type { Point } from '../../engine/core/geometry.ts';
import { PageView } from '../../engine/parts/PageView.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { game } from '../../framework/services.ts';
import { type Hit, hit } from '../hands/hit.ts';
import { Tray } from '../hands/Tray.ts';
import { LevelConstant } from '../level/LevelConstant.ts';
import { LevelUtil } from '../level/LevelUtil.ts';
import { SceneLevel } from '../level/SceneLevel.ts';
import { popUp } from '../telling/accents.ts';
import { dealCard, FADES } from './PlaceListLevel.ts';

/** A list entry: which icon lies in which list. */
export interface PagedEntry {
  iconId: number;
  /** From 1. */
  selfId: number;
}

/** A line of a page's scene. */
export interface PageLine {
  bubble: string;
  line: string;
  /** Until the next one begins. */
  seconds: number;
}

export interface PagedOptions {
  /** Spoken when a page is complete, in page order. */
  scenes: readonly (readonly PageLine[])[];
  hit?: Hit;
}

/** Seconds between the last part and the page's scene. */
const BEFORE = 1;

export class PagedPlaceListLevel extends SceneLevel {
  options!: PagedOptions;
  completedCount = 0;
  private pageView!: PageView;
  private pages: readonly Node[] = [];

  override onLevelReady(): void {
    this.pageView = this.dict.pageView?.get(PageView) as PageView;
    this.pages = this.pageView.pages;
    for (const page of this.pages) {
      for (const part of partsOf(page)) part.active = false;
      setActive(page, 'winIcon', false);
    }
    this.fill();
    this.useWordTips();
    const lists = Object.keys(this.dict).filter((name) => /^list\d$/.test(name));
    new Tray({
      lists: lists.flatMap((name) => this.dict[name] ?? []),
      layer: this.dict.moveLayer ?? this.node,
      phase: this.phase,
      pieceOf: (card) => card.find('imgIcon'),
      grown: 2.4,
      onDrop: (piece, _card, finger) => this.drop(piece, finger),
    });
    this.pageView.onTurn = () => this.showMarks();
    this.dict.lastPage?.on('end', () => this.turn(-1));
    this.dict.nextPage?.on('end', () => this.turn(1));
    this.showMarks();
    this.begin();
  }

  // --- lists --------------------------------------------------------------------------------------

  private fill(): void {
    const { touchList } = this.levelData as { touchList: readonly PagedEntry[] };
    const template = this.dict.pre_listItem;
    for (const { iconId, selfId } of LevelUtil.fisherYatesShuffle([...touchList], game.host.random)) {
      const content = this.dict[`list${selfId}`]?.find('content');
      const icon = this.dict.iconSpriteNodes?.child(String(iconId));
      if (!content || !template || !icon) {
        this.report(`no list or no picture for '${iconId}'`);
        continue;
      }
      dealCard(template, content, icon, this.texts?.names?.[iconId]);
    }
  }

  /** Only the page on the screen takes parts. */
  private drop(piece: Node, finger: Point): boolean {
    const page = this.pages[this.pageView.page];
    const role = page?.find('role');
    const id = String(piece.data.targetId);
    const parts = page ? partsOf(page).filter((part) => !part.active && idOf(part) === id) : [];
    const test = this.options.hit ?? hit.outlines;
    if (!page || !role || !parts.length || !test(piece, role, finger)) return false;
    for (const part of parts) {
      part.active = true;
      popUp(part);
    }
    void this.playRemoteSound(LevelConstant.AUDIO_URL.CLICK);
    if (partsOf(page).every((part) => part.active)) this.finishPage(page);
    return true;
  }

  // --- pages --------------------------------------------------------------------------------------

  /** Nobody turns the page while its people speak; the lists stay in use. */
  private finishPage(page: Node): void {
    const at = this.pages.indexOf(page);
    this.tipHelper?.delete(at + 1);
    this.playRightOnce(this.dict.dg);
    this.pageView.lock();
    page.data.isDone = true;
    this.showMarks();
    this.node.after(BEFORE, () => {
      setActive(page, 'person', false);
      setActive(page, 'winIcon', true);
      const icon = page.child('winIcon');
      if (icon) popUp(icon);
      this.speak(page, this.options.scenes[at] ?? []);
    });
  }

  private speak(page: Node, [next, ...rest]: readonly PageLine[]): void {
    if (!next) {
      this.checkWin();
      return;
    }
    const done = () => this.speak(page, rest);
    const words = this.texts?.lines?.[next.line]?.[1];
    const bubble = page.child(next.bubble);
    if (words && bubble) this.speech.say(words, { bubble, voice: next.line, hold: next.seconds - FADES, done });
    else done();
  }

  /** On to the first page that is still open. */
  private checkWin(): void {
    this.completedCount++;
    const next = this.pages.findIndex((page) => !page.data.isDone);
    if (next < 0) {
      this.conclude('won', { before: 1.5 });
      return;
    }
    this.pageView.setCurrentPageIndex(next);
    this.pageView.unlock();
    this.showMarks();
  }

  private turn(by: number): void {
    if (this.pageView.locked) return;
    this.playClickSound();
    this.pageView.setCurrentPageIndex(this.pageView.page + by);
    this.showMarks();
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

const partsOf = (page: Node): Node[] =>
  page.child('person')?.children.filter(({ key }) => key.startsWith('img_')) ?? [];

/** Two nodes of the same name are one part: a pair of shoes. */
const idOf = (part: Node): string => part.key.split('_')[1] ?? '';

function setActive(parent: Node, name: string, isActive: boolean): void {
  const node = parent.child(name);
  if (node) node.active = isActive;
}
