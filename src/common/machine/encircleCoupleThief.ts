/** Two thieves on a board of six-cornered stones: each tap posts a policeman, then both take a step, until neither can. */
import { type Chance, shuffle } from '../../engine/core/random.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { cloneNode } from '../../engine/scene/prefab.ts';
import { game } from '../../framework/services.ts';
import { LevelUtil } from '../level/LevelUtil.ts';
import { Honeycomb } from './honeycomb.ts';
import { RoundsLevel } from './RoundsLevel.ts';

export interface EncircleOptions {
  /** A board each round, row by row from the top: P is a policeman, 1 and 2 are the thieves. */
  boards: readonly (readonly string[])[];
  /** What the thieves say while they run, one line every other tap. */
  talk?: readonly string[];
  /** Said when one of them gets away. */
  away?: string;
  /** In the last round nobody can run any more: each stone says `words`, and they only want the seat that somebody else has. */
  tired?: { words: string; seat: string; sitter: string; couple: string };
}

export const CellState = { EMPTY: 0, THIEF: 1, POLICE: 2 } as const;
type State = (typeof CellState)[keyof typeof CellState];

interface Thief {
  node: Node;
  at: number;
  /** What its last turn has found. */
  canMove: boolean;
}

const STEP = 0.2;
/** Seconds from a tap to the second thief's turn. */
const SECOND = 0.3;
/** Seconds for which the wrong mark stands before the board is laid out again. */
const AGAIN = 2;

export class encircleCoupleThief extends RoundsLevel {
  options: EncircleOptions = { boards: [] };
  /** Policemen on random cells at each start. */
  startPolicemanCount = 3;

  protected board = new Honeycomb(9, 9);
  protected shapeGroup: readonly Node[] = [];
  protected shapeState: State[] = [];
  protected thieves: Thief[] = [];
  private taps = 0;

  get rounds(): number {
    return this.options.boards.length;
  }

  override onLevelReady(): void {
    const { policemanPrefab, shapeRoot } = this.dict;
    if (policemanPrefab) policemanPrefab.active = false;
    this.shapeGroup = shapeRoot?.children ?? [];
    const [rows = []] = this.options.boards;
    this.board = new Honeycomb(rows[0]?.length ?? 9, rows.length);
    this.shapeGroup.forEach((cell, i) => {
      cell.on('end', () => this.touchCell(i));
    });
    const { tired } = this.options;
    for (const name of tired ? [tired.seat, tired.sitter] : [])
      this.dict[name]?.on('end', () => void (this.phase.isOpen && this.offerSeat()));
    super.onLevelReady();
  }

  private get isTired(): boolean {
    return this.options.tired !== undefined && this.round === this.rounds - 1;
  }
  /** Whoever sits there gets up, and both come of their own accord. */
  private offerSeat(): void {
    const { tired } = this.options;
    if (!tired) return;
    if (!this.isTired) {
      this.say(tired.seat);
      return;
    }
    const release = this.phase.hold();
    const { [tired.sitter]: sitter, [tired.couple]: couple } = this.dict;
    if (sitter) sitter.active = false;
    this.playSound('seat');
    for (const { node } of this.thieves) {
      node.zIndex = 5;
      node
        .tween()
        .to(0.8, { x: couple?.x ?? 0, y: couple?.y ?? 0 }, { ease: 'sineInOut' })
        .call(() => {
          node.active = false;
          if (couple) couple.active = true;
        })
        .start();
    }
    this.node.after(2.2, () => {
      release();
      this.roundWon();
    });
  }

  protected deal(): void {
    this.initUi();
  }

  /** Lays the board of this round out, also after somebody got away. */
  initUi(): void {
    const cells = [...(this.options.boards[this.round] ?? []).join('')];
    this.dict.policeRoot?.destroyChildren();
    this.shapeState = cells.map(() => CellState.EMPTY);
    this.thieves = ['1', '2'].flatMap((sign, i) => {
      const node = this.dict[i ? 'thief2' : 'thief'];
      const at = cells.indexOf(sign);
      const place = this.shapeGroup[at];
      if (!node || !place) return [];
      node.stopTweens();
      node.setPosition(place.x, place.y);
      this.shapeState[at] = CellState.THIEF;
      return [{ node, at, canMove: true }];
    });
    cells.forEach((sign, i) => {
      if (sign === 'P') this.createPolice(i);
    });
    for (const cell of this.getRandom(this.startPolicemanCount, game.host.random)) this.createPolice(cell);
  }

  createPolice(cell: number): void {
    const { policemanPrefab: template, policeRoot: root } = this.dict;
    const place = this.shapeGroup[cell];
    this.shapeState[cell] = CellState.POLICE;
    if (!template || !root || !place) return;
    const node = root.addChild(cloneNode(template));
    node.setPosition(place.x, place.y);
    node.zIndex = -Math.round(place.y);
    LevelUtil.setChildrenActive(node, cell % node.children.length);
    node.active = true;
    node.scale = 0.3;
    node.tween().to(0.2, { scale: 1 }, { ease: 'backOut' }).start();
  }

  /** Cells for random policemen: free ones that are not next to the first thief. */
  getRandom(count: number, chance: Chance): number[] {
    const near = this.getAroundPosArr(this.thieves[0]?.at ?? 0);
    const free = this.shapeState.flatMap((state, i) => (state === CellState.EMPTY && !near.includes(i) ? [i] : []));
    return shuffle(free, chance).slice(0, count);
  }

  getAroundPosArr(cell: number): readonly number[] {
    return this.board.around(cell);
  }

  private touchCell(cell: number): void {
    if (!this.phase.isOpen) return;
    this.gameBase.playClickSound();
    if (this.shapeState[cell] !== CellState.EMPTY) return;
    if (this.isTired) {
      this.say(this.options.tired?.words ?? '');
      return;
    }
    this.hideMark();
    this.createPolice(cell);
    const { talk = [] } = this.options;
    const line = talk[this.taps / 2];
    if (line) this.say(line);
    this.taps = (this.taps + 1) % (talk.length * 2);
    // Closed until both have had their turn.
    const release = this.phase.hold();
    const hasStepped = this.handleThief(this.thieves[0]);
    this.node.after(hasStepped ? SECOND : 0, () => {
      const second = this.handleThief(this.thieves[1]);
      this.node.after(second ? STEP : 0, release);
    });
  }

  /** A thief's turn; tells whether it has stepped. */
  private handleThief(thief: Thief | undefined): boolean {
    if (!thief || this.isAway) return false;
    if (this.board.isBorder(thief.at)) {
      this.lose(thief.node);
      return false;
    }
    const free = this.getAroundPosArr(thief.at).filter((cell) => this.shapeState[cell] === CellState.EMPTY);
    const next = free[Math.floor(game.host.random() * free.length)];
    thief.canMove = next !== undefined;
    const place = next === undefined ? undefined : this.shapeGroup[next];
    if (next === undefined || !place) {
      this.checkWin();
      return false;
    }
    this.leaveTrail(thief.at, next);
    this.shapeState[thief.at] = CellState.EMPTY;
    this.shapeState[next] = CellState.THIEF;
    thief.at = next;
    thief.node.tween().to(STEP, { x: place.x, y: place.y }, { ease: 'quadOut' }).start();
    return true;
  }

  /** Footprints where a thief has been, toward where it went. */
  private leaveTrail(from: number, to: number): void {
    const { trail, trailRoot: root } = this.dict;
    const [a, b] = [this.shapeGroup[from], this.shapeGroup[to]];
    if (!trail || !root || !a || !b) return;
    const print = root.addChild(cloneNode(trail));
    print.setPosition((a.x + b.x) / 2, (a.y + b.y) / 2);
    print.angle = LevelUtil.getAngleByTwoPoint(a, b) - 90;
    print.active = true;
    print
      .tween()
      .delay(4)
      .to(1, { opacity: 0 })
      .call((node) => node.destroy())
      .start();
  }

  private checkWin(): void {
    if (this.thieves.every(({ canMove }) => !canMove)) this.roundWon();
  }

  /** Somebody has got away and the board waits to be laid out again. */
  private isAway = false;

  private lose(thief: Node): void {
    this.isAway = true;
    const release = this.phase.hold();
    this.gameBase.showWrong(thief);
    if (this.options.away) this.say(this.options.away);
    this.node.after(AGAIN, () => {
      release();
      this.isAway = false;
      if (!this.ending.isOver) this.initUi();
    });
  }

  // --- hints ----------------------------------------------------------------------------------

  /** The stone that makes the thieves' ways to the border longest. */
  get bestCell(): number {
    const ways = (blocked: number) =>
      this.thieves.map(({ at }) =>
        this.board.wayOut(at, (cell) => cell !== blocked && this.shapeState[cell] !== CellState.POLICE),
      );
    const worth = (cell: number) => {
      const near = this.thieves.filter(({ at }) => this.getAroundPosArr(at).includes(cell)).length;
      const [a = 30, b = 30] = ways(cell);
      return Math.min(a, b) * 10 + a + b + near * 0.5;
    };
    const free = this.shapeState.flatMap((state, i) => (state === CellState.EMPTY ? [{ i, worth: worth(i) }] : []));
    return free.reduce((best, one) => (one.worth > best.worth ? one : best), { i: 0, worth: -1 }).i;
  }

  override func_getTips(): string | undefined {
    const { mark } = this.dict;
    const place = this.isTired ? undefined : this.shapeGroup[this.bestCell];
    if (mark && place) {
      mark.setPosition(place.x, place.y);
      mark.active = true;
    }
    return super.func_getTips();
  }

  private hideMark(): void {
    if (this.dict.mark) this.dict.mark.active = false;
  }
}
