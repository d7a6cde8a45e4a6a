import { LevelUtil } from '../../../common/level/LevelUtil.ts';
import { Honeycomb } from '../../../common/machine/honeycomb.ts';
import { encircleCoupleThief } from '../../../common/machine/index.ts';
import { distance } from '../../../engine/core/geometry.ts';

/** The round in which both are hungry, and every policeman has a hot sweet potato. */
const HUNGRY = 1;
/** Steps to a border that cannot be reached. */
const SHUT = 30;
const THIEVES = ['thief', 'thief2'] as const;

/** In the second round nobody runs away: both go after the sweet potato that has come last. */
export class HungryNight extends encircleCoupleThief {
  private readonly comb = new Honeycomb(9, 9);
  private posted = new Set<number>();
  private smell: number | undefined;
  /** All who were there before have taken their places; what comes now smells of supper. */
  private isLaid = false;

  private get isHungry(): boolean {
    return this.round === HUNGRY;
  }

  override initUi(): void {
    this.posted = new Set();
    this.smell = undefined;
    this.isLaid = false;
    super.initUi();
    this.isLaid = true;
    const { wish, hot } = this.dict;
    for (const node of [wish, hot]) if (node) node.active = this.isHungry;
  }

  override createPolice(cell: number): void {
    super.createPolice(cell);
    this.posted.add(cell);
    if (!this.isHungry) return;
    if (this.isLaid) this.smell = cell;
    const [newest] = this.dict.policeRoot?.children.slice(-1) ?? [];
    if (newest) LevelUtil.setChildrenActive(newest, 0);
  }

  override getAroundPosArr(cell: number): readonly number[] {
    const near = super.getAroundPosArr(cell);
    if (this.smell === undefined) return near;
    const next = this.follow(cell, this.smell, this.posted, this.places);
    return next === undefined ? near : [next];
  }

  private get places(): number[] {
    const cells = this.dict.shapeRoot?.children ?? [];
    return THIEVES.map((name) => {
      const node = this.dict[name];
      return node ? cells.findIndex((cell) => distance(cell, node) < 30) : -1;
    });
  }

  /** Where the smell leads from a stone, if any stone beside it is free. */
  private follow(from: number, smell: number, posted: ReadonlySet<number>, taken: readonly number[]) {
    const cells = this.dict.shapeRoot?.children ?? [];
    const way = (cell: number): number => {
      const [a, b] = [cells[cell], cells[smell]];
      return a && b ? distance(a, b) : 0;
    };
    const free = this.comb.around(from).filter((cell) => !posted.has(cell) && !taken.includes(cell));
    return free.sort((a, b) => way(a) - way(b))[0];
  }

  /** The stone from which the smell leads both farthest from the border. */
  override get bestCell(): number {
    if (!this.isHungry) return super.bestCell;
    const [a = 0, b = 0] = this.places;
    const worth = (cell: number): number => {
      const posted = new Set(this.posted).add(cell);
      const first = this.follow(a, cell, posted, [b]) ?? a;
      const second = this.follow(b, cell, posted, [first]) ?? b;
      if (first === a && second === b) return 1000;
      const after = [first, second];
      const ways = after.map((at) => this.comb.wayOut(at, (one) => !posted.has(one)) ?? SHUT);
      const [shortest, both] = [Math.min(...ways), ways.reduce((sum, one) => sum + one, 0)];
      return shortest < SHUT ? shortest * 10 + both : 900 - 10 * this.room(after, posted);
    };
    const free = Array.from({ length: this.comb.count }, (_, i) => i).filter(
      (cell) => !this.posted.has(cell) && cell !== a && cell !== b,
    );
    return free.map((cell) => ({ cell, worth: worth(cell) })).sort((x, y) => y.worth - x.worth)[0]?.cell ?? 0;
  }

  /** How many stones are left to them. */
  private room(from: readonly number[], posted: ReadonlySet<number>): number {
    const inside = new Set(from);
    for (const cell of inside) for (const next of this.comb.around(cell)) if (!posted.has(next)) inside.add(next);
    return inside.size;
  }

  /** What both think of goes where they go. */
  override onLevelUpdate(dt: number): void {
    super.onLevelUpdate(dt);
    const { wish, thief, thief2 } = this.dict;
    if (wish?.active && thief && thief2) wish.setPosition((thief.x + thief2.x) / 2, Math.max(thief.y, thief2.y) + 186);
  }
}
