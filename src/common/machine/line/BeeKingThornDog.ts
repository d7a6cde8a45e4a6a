/** A queen looks for a home and has set her heart on a hat. She takes any house that has walls all round and what her advertisement asks for. */
import { distance, type Point, pointInPolygon } from '../../../engine/core/geometry.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import type { BeeOptions, BeeRound } from './BeeGame.ts';
import { BeeThornDogTag } from './BeeGame.ts';
import { BeeItem, BeeKingItem } from './BeeItem.ts';
import { Perches } from './Perches.ts';
import { BrokenStoneItem } from './props.ts';

export interface HouseRound extends BeeRound {
  /** Who looks for a home. */
  tenant: string;
  /** What has to be in the house as well, and what must not be: nodes, and lines that say so. */
  wants?: readonly string[];
  shuns?: readonly string[];
}

/** Pixels a second of a blow that counts. */
const HARD = 150;
/** Wider than this the house is no house; wider than a door and she walks out. */
const OPEN = 130;
const DOOR = 74;
/** What she needs to turn round. */
const ELBOW = 42;

export class BeeKingThornDog extends Perches {
  override options: BeeOptions<HouseRound> = { rounds: [] };
  private isOut = false;

  protected override deal(): void {
    this.isOut = false;
    super.deal();
  }

  private get door(): Point | undefined {
    const [a, b] = this.lineEnds;
    return a && b && distance(a, b) > DOOR ? { x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 } : undefined;
  }

  protected override doubt(line: readonly Point[]): string | undefined {
    const { tenant = '', wants = [], shuns = [] } = this.options.rounds[this.round] ?? {};
    const placeOf = (name: string): Point => this.here(this.dict[name]?.toWorld() ?? { x: 0, y: 0 });
    const isIn = (name: string) => pointInPolygon(placeOf(name), line);
    const [a, b] = this.lineEnds;
    if (!a || !b || distance(a, b) > OPEN) return 'open';
    if (!isIn(tenant)) return 'outside';
    if (line.some((p) => distance(p, placeOf(tenant)) < ELBOW)) return 'tight';
    return shuns.find(isIn) ?? wants.find((name) => !isIn(name));
  }

  /** Her people hold the roof; she tries the door, if there is one, and then the hat. */
  override goalOf(item: BeeItem): Point | undefined {
    const { node } = item;
    if (!(item instanceof BeeKingItem)) {
      const middle = this.line.lineBody?.node.y ?? 0;
      return this.placeOf(item, ({ y }) => y > middle) ?? { x: node.x, y: 500 };
    }
    const { door } = this;
    if (!door || this.isOut) return super.goalOf(item);
    item.runUp = 0;
    this.isOut = distance(node.position, door) < 30;
    return door;
  }

  /** Each time she rams a wall, whatever stands beside it gets a blow as well. */
  override send(bee: Node): void {
    super.send(bee);
    if (!(bee.get(BeeItem) instanceof BeeKingItem)) return;
    this.hear(bee, (_, own, other) => {
      if (other.tag !== BeeThornDogTag.line || Math.hypot(own.velocity.x, own.velocity.y) < HARD) return;
      this.playSound('ram');
      this.scene?.walk((one) => {
        if (this.isNearLine(one.toWorld())) one.get(BrokenStoneItem)?.blow();
      });
    });
  }
}
