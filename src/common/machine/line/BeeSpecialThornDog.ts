/** Presents that nobody may accept rain on somebody who has to run to a door: she needs a corridor. */
import { distance, type Point } from '../../../engine/core/geometry.ts';
import type { Body, Contact } from '../../../engine/physics/World.ts';
import type { XY } from '../../../engine/scene/prefab.ts';
import { BeeGame, type BeeOptions, type BeeRound, BeeThornDogTag } from './BeeGame.ts';
import { between, heightsAt, lengthOf } from './stroke.ts';

export interface RunRound extends BeeRound {
  /** Where she runs: her middle, from the start to the door. */
  run: readonly XY[];
  /** Something rolls after her: the corridor needs a back wall. */
  chased?: boolean;
}

/** How far before the door the roof may end: the door has one of its own. */
const PORCH = 40;
/** Seconds before the end in which she is through the door. */
const EARLY = 0.6;

export class BeeSpecialThornDog extends BeeGame {
  override options: BeeOptions<RunRound> = { rounds: [] };
  /** Share of her way that lies behind her; nothing while she waits. */
  private ran: number | undefined;

  private get course(): Point[] {
    return (this.options.rounds[this.round]?.run ?? []).map(([x, y]) => ({ x, y }));
  }
  private placeAt(share: number): Point {
    const { course } = this;
    let left = lengthOf(course) * Math.min(share, 1);
    for (const [i, to] of course.entries()) {
      const from = course[i - 1];
      if (!from) continue;
      const way = distance(from, to);
      if (left <= way) return between(from, to, way ? left / way : 0);
      left -= way;
    }
    return course.at(-1) ?? { x: 0, y: 0 };
  }
  /** Where she will be in so many seconds. */
  override aim(seconds: number): Point | undefined {
    return this.ran === undefined ? super.aim(seconds) : this.placeAt(this.ran + seconds / this.time);
  }
  private get time(): number {
    return Math.max((this.now?.seconds ?? 0) - EARLY, 1);
  }

  protected override deal(): void {
    this.ran = undefined;
    super.deal();
  }

  protected override doubt(line: readonly Point[]): string | undefined {
    const { course } = this;
    const [role] = this.roles;
    const [start] = course;
    const goal = course.at(-1);
    if (!role || !start || !goal) return undefined;
    const half = role.height / 2;
    for (let x = start.x; x <= goal.x - PORCH; x += 12) {
      const [middle = start.y] = heightsAt(course, x);
      const heights = heightsAt(line, x);
      if (heights.some((y) => Math.abs(y - middle) < half)) return 'bump';
      if (!heights.some((y) => y > middle)) return 'gap';
    }
    // Posts that stand in her way have no height of their own.
    const isBarred = line.some(({ x, y }) => x > start.x && x < goal.x && y < start.y);
    if (isBarred) return 'bump';
    const hasBack = line.some(({ x, y }) => x < start.x && y < start.y);
    return this.options.rounds[this.round]?.chased && !hasBack ? 'behind' : undefined;
  }

  protected override onFirstDrawEndCallBack(): void {
    super.onFirstDrawEndCallBack();
    if (this.lineGame.isCounting) this.ran = 0;
  }

  /** A roof that comes down stops her, and all presents arrive. */
  override onBeginContact_role(contact: Contact, own: Body, other: Body): void {
    if (other.tag === BeeThornDogTag.line && this.lineGame.isCounting) this.fail();
    else super.onBeginContact_role(contact, own, other);
  }

  override onLevelUpdate(dt: number): void {
    const [role] = this.roles;
    if (this.ran === undefined || !role || !this.lineGame.isCounting) return;
    this.ran += dt / this.time;
    const { x, y } = this.placeAt(this.ran);
    role.setPosition(x, y + Math.abs(Math.sin(this.ran * 40)) * 8);
    if (this.ran >= 1) role.opacity = 0;
  }
}
