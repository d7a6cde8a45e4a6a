/** A dog whom all bees want to visit. He needs a roof, or they a bag over their hive, or somewhere better to go. */
import { distance, type Point } from '../../../engine/core/geometry.ts';
import type { Body } from '../../../engine/physics/World.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import { game } from '../../../framework/services.ts';
import { BeeGame, type BeeOptions, type BeeRound, BeeThornDogTag } from './BeeGame.ts';
import { BeeItem } from './BeeItem.ts';
import { bodyOf, Solid } from './Solid.ts';
import { heightsAt } from './stroke.ts';

export interface RoofRound extends BeeRound {
  /** What will not stay where it is: the roof has to stand on it. */
  base?: string;
  /** No roof will do: the line has to hold this hive like a bag. */
  bags?: string;
  /** No roof will do: the line is followed from the first of these to the second, which they like better than him. */
  leads?: readonly [from: string, to: string];
}

export const method = { none: 0, water: 1, lover: 2, bone: 3 } as const;
export type Method = (typeof method)[keyof typeof method];

/** How far he leans before he slips. */
const SLIPS = 24;
/** How near to a thing the line that leads there has to end, and how near to its points one flies. */
const ENDS = 120;
const FOLLOWS = 44;
/** How near the ends of a line come when it goes all round. */
const MEETS = 50;
/** How fast he runs after a bone. */
const RUN = 210;

export class BeeThornDog extends BeeGame {
  override options: BeeOptions<RoofRound> = { rounds: [] };
  method: Method = method.none;
  /** Left and right edge of the water, and its surface. */
  waterX: number[] = [];
  waterY = 0;
  /** How far along the line each of them is. */
  private readonly gone = new Map<BeeItem, number>();

  override onLevelLoad(): void {
    super.onLevelLoad();
    game.channel.on('clickAmountNode', this.clickAmountNode, this);
    this.onGone(() => game.channel.offTarget(this));
  }

  /** Developers try it with another number of bees. */
  clickAmountNode(amount: number): void {
    this.beeAmount = amount;
  }

  private get idea(): RoofRound | undefined {
    return this.options.rounds[this.round];
  }

  protected override deal(): void {
    this.gone.clear();
    // What is no roof has nothing to stand on.
    this.line.kind = this.idea?.bags || this.idea?.leads ? 'static' : 'dynamic';
    super.deal();
    this.beeAmount = game.globals.beeThornDogAmount ?? 0;
    const { scene, roles } = this;
    this.method = method.none;
    const water = scene?.child('waterRoot')?.children[0];
    if (water?.active) {
      this.method = method.water;
      const { x, y } = water.toWorld();
      this.waterX = [x - water.width / 2, x + water.width / 2];
      this.waterY = y;
    }
    roles.forEach((role, i) => {
      role.name = String(i);
      if (bodyOf(role)?.tag === BeeThornDogTag.role2) this.method = method.lover;
    });
    if (scene?.child('boneRoot')?.children.length) this.method = method.bone;
    for (const balloon of scene?.child('balloonRoot')?.children ?? [])
      this.hear(balloon, (_, __, other) => this.onBeginContact_balloon(balloon, other));
  }

  protected override doubt(line: readonly Point[]): string | undefined {
    const { bags, leads } = this.idea ?? {};
    if (bags) return this.doubtBag(line, this.placeOf(bags));
    if (leads) return this.doubtLead(leads.map((name) => this.placeOf(name)));
    const isCovered = this.roles.every((role) => {
      const { x, y } = this.here(role.toWorld());
      return heightsAt(line, x).some((height) => height > y);
    });
    if (!isCovered) return 'beside';
    const base = this.dict[this.idea?.base ?? ''];
    if (!base) return undefined;
    const middle = this.here(base.toWorld()).x;
    return this.lineEnds.some(({ x }) => Math.abs(x - middle) > base.width / 2 + 8) ? 'stays' : undefined;
  }

  private placeOf(name: string): Point {
    return this.here(this.dict[name]?.toWorld() ?? { x: 0, y: 0 });
  }

  private doubtBag(line: readonly Point[], hive: Point): string | undefined {
    const heights = heightsAt(line, hive.x);
    if (!heights.some((height) => height < hive.y && height > hive.y - 200)) return 'afloat';
    const [first, last] = this.lineEnds;
    const isRound = first && last && distance(first, last) < MEETS && heights.some((height) => height > hive.y);
    if (isRound) return undefined;
    const sides = this.lineEnds.filter(({ y }) => y > hive.y - 10).map(({ x }) => Math.sign(x - hive.x));
    return sides.includes(-1) && sides.includes(1) ? undefined : 'leaks';
  }

  private doubtLead(places: readonly Point[]): string | undefined {
    const reached = places.filter((place) => this.lineEnds.some((end) => distance(end, place) < ENDS));
    return reached.length === places.length ? undefined : reached.length ? 'halfway' : 'curious';
  }

  /** Along the line, where it leads somewhere, and on to what is there. */
  override goalOf(item: BeeItem): Point | undefined {
    const [from, to] = this.idea?.leads ?? [];
    if (!from || !to) return super.goalOf(item);
    const hive = this.placeOf(from);
    const points = this.linePoints;
    const [first = hive, last = hive] = this.lineEnds;
    if (distance(last, hive) < distance(first, hive)) points.reverse();
    let next = this.gone.get(item) ?? 0;
    while (points[next] && distance(item.node.position, points[next] ?? hive) < FOLLOWS) next++;
    this.gone.set(item, next);
    return points[next] ?? this.placeOf(to);
  }

  /** He goes with the bees, and takes his time; so does whoever sits beside him. */
  protected override carryOff(): void {
    for (const role of this.roles) {
      role.get(Solid)?.leave();
      role
        .tween()
        .to(1.5, { x: role.x + 520, angle: 0 })
        .start();
    }
  }

  override onLevelUpdate(): void {
    const [role] = this.roles;
    if (this.method !== method.water || !role || !this.lineGame.isCounting) return;
    const { x, y } = role.toWorld();
    const [left = 0, right = 0] = this.waterX;
    if (Math.abs(role.angle) < SLIPS && y > this.waterY && x > left && x < right) return;
    this.playSound('splash');
    this.fail(this.options.says?.wet);
  }

  /** Bees and whatever pricks let the bone fall, and he cannot help running after it. */
  protected onBeginContact_balloon(balloon: Node, other: Body): void {
    if (!balloon.active || !(other.node.get(BeeItem) || other.tag === BeeThornDogTag.stone)) return;
    const bone = bodyOf(this.scene?.child('boneRoot')?.children[0]);
    const [role] = this.roles;
    balloon.active = false;
    this.playSound('pop');
    if (this.options.says?.bone) this.say(this.options.says.bone);
    if (!bone || !role) return;
    const way = role.x > 0 ? -1 : 1;
    bone.kind = 'dynamic';
    this.world.later(() => bone.hit({ x: way * 330, y: 160 }));
    role.after(0.5, () => {
      const dog = bodyOf(role);
      if (!dog) return;
      dog.kind = 'kinematic';
      dog.velocity = { x: way * RUN, y: 0 };
      role.after(0.9, () => {
        dog.velocity = { x: 0, y: 0 };
      });
    });
  }
}
