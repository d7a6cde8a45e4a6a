import { LevelUtil } from '../../../common/level/LevelUtil.ts';
import { CellState, encircleCoupleThief } from '../../../common/machine/index.ts';
import { distance } from '../../../engine/core/geometry.ts';

/** The round in which both are hungry, and every policeman has a hot sweet potato. */
const HUNGRY = 1;
/** Steps to a border that cannot be reached. */
const SHUT = 30;

/** In the second round nobody runs away: both go after the sweet potato that has come last. */
export class HungryNight extends encircleCoupleThief {
  private smell: number | undefined;
  /** All who were there before have taken their places; what comes now smells of supper. */
  private isLaid = false;

  private get isHungry(): boolean {
    return this.round === HUNGRY;
  }

  override initUi(): void {
    this.smell = undefined;
    this.isLaid = false;
    super.initUi();
    this.isLaid = true;
    const { wish, hot } = this.dict;
    for (const node of [wish, hot]) if (node) node.active = this.isHungry;
  }

  override createPolice(cell: number): void {
    super.createPolice(cell);
    if (!this.isHungry) return;
    if (this.isLaid) this.smell = cell;
    const [newest] = this.dict.policeRoot?.children.slice(-1) ?? [];
    if (newest) LevelUtil.setChildrenActive(newest, 0);
  }

  override getAroundPosArr(cell: number): readonly number[] {
    const near = super.getAroundPosArr(cell);
    if (this.smell === undefined) return near;
    const next = this.follow(cell, this.smell, (one) => this.shapeState[one] === CellState.EMPTY);
    return next === undefined ? near : [next];
  }

  /** Where the smell leads from a stone, if any stone beside it is free. */
  private follow(from: number, smell: number, isFree: (cell: number) => boolean): number | undefined {
    const goal = this.shapeGroup[smell];
    const way = (cell: number) => {
      const at = this.shapeGroup[cell];
      return at && goal ? distance(at, goal) : 0;
    };
    const free = this.board.around(from).filter(isFree);
    return free.sort((a, b) => way(a) - way(b))[0];
  }

  /** The stone from which the smell leads both farthest from the border. */
  override get bestCell(): number {
    if (!this.isHungry) return super.bestCell;
    const [a = 0, b = 0] = this.thieves.map(({ at }) => at);
    const worth = (cell: number): number => {
      const isOpen = (one: number) => one !== cell && this.shapeState[one] !== CellState.POLICE;
      const first = this.follow(a, cell, (one) => isOpen(one) && one !== b) ?? a;
      const second = this.follow(b, cell, (one) => isOpen(one) && one !== first) ?? b;
      if (first === a && second === b) return 1000;
      const after = [first, second];
      const ways = after.map((at) => this.board.wayOut(at, isOpen) ?? SHUT);
      const [shortest, both] = [Math.min(...ways), ways.reduce((sum, one) => sum + one, 0)];
      return shortest < SHUT ? shortest * 10 + both : 900 - 10 * this.room(after, isOpen);
    };
    const free = this.shapeState.flatMap((state, cell) => (state === CellState.EMPTY ? [cell] : []));
    return free.map((cell) => ({ cell, worth: worth(cell) })).sort((x, y) => y.worth - x.worth)[0]?.cell ?? 0;
  }

  /** How many stones are left to them. */
  private room(from: readonly number[], isOpen: (cell: number) => boolean): number {
    const inside = new Set(from);
    for (const cell of inside) for (const next of this.board.around(cell)) if (isOpen(next)) inside.add(next);
    return inside.size;
  }

  /** What both think of goes where they go. */
  override onLevelUpdate(dt: number): void {
    super.onLevelUpdate(dt);
    const { wish, thief, thief2 } = this.dict;
    if (wish?.active && thief && thief2) wish.setPosition((thief.x + thief2.x) / 2, Math.max(thief.y, thief2.y) + 186);
  }
}
