/** Moths want a lamp that is needed. They like a light of their own better, if it hangs where they see it, and where the lamp does not outshine it. */
import { distance, type Point } from '../../../engine/core/geometry.ts';
import type { Body, Contact } from '../../../engine/physics/World.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import type { BeeOptions, BeeRound } from './BeeGame.ts';
import { type BeeItem, SpiderItem } from './BeeItem.ts';
import { Perches } from './Perches.ts';
import { Solid } from './Solid.ts';
import { heightsAt } from './stroke.ts';

export interface LightRound extends BeeRound {
  /** Who comes down the thread from here takes over: nothing may lie in the way. */
  relief?: string;
}

/** How far the lamp outshines everything, and how far a moth sees. */
const GLARE = 190;
export const SIGHT = 210;

/** How wide the way down has to be, to either side. */
const WAY = 44;

export class BeeDogSpider extends Perches {
  override options: BeeOptions<LightRound> = { rounds: [] };

  private get relief(): Node | undefined {
    return this.dict[this.options.rounds[this.round]?.relief ?? ''];
  }

  protected override deal(): void {
    super.deal();
    this.shine(0);
  }

  protected override doubt(line: readonly Point[]): string | undefined {
    const isNear = (place: Node | undefined, reach: number) => {
      const at = place && this.here(place.toWorld());
      return at !== undefined && line.some((p) => distance(p, at) < reach);
    };
    const top = this.relief && this.here(this.relief.toWorld());
    if (top && [-WAY, 0, WAY].some((x) => heightsAt(line, top.x + x).some((height) => height < top.y))) return 'stairs';
    if (isNear(this.roles[0], GLARE)) return 'near';
    const flocks = new Set(this.now?.swarm.filter(({ item }) => item !== 'spider').map(({ from }) => from));
    const seeing = [...flocks].filter((from) => isNear(this.dict[from], SIGHT));
    if (!seeing.length) return 'far';
    return seeing.length < flocks.size ? 'half' : undefined;
  }

  /** The drawn light, as long as there is room on it; the lamp for all others. */
  override goalOf(item: BeeItem): Point | undefined {
    return (item instanceof SpiderItem ? undefined : this.placeOf(item)) ?? super.goalOf(item);
  }

  /** The relief is no moth: he arrives, and that is all he wanted. */
  override onBeginContact_role(contact: Contact, own: Body, other: Body): void {
    const guest = other.node.get(SpiderItem);
    if (!guest || !this.relief) {
      super.onBeginContact_role(contact, own, other);
      return;
    }
    guest.enabled = false;
    this.afterStep(() => other.node.get(Solid)?.leave());
  }

  /** Whoever arrives sits on the lamp and takes a third of its light. */
  protected override hurt(role: Node, worth: number): void {
    super.hurt(role, worth);
    this.shine(this.thornAmount[0] ?? 0);
  }

  private shine(covered: number): void {
    const { light, dark } = this.dict;
    light
      ?.tween()
      .to(0.3, { opacity: 255 - covered * 80 })
      .start();
    dark
      ?.tween()
      .to(0.3, { opacity: covered * 70 })
      .start();
  }
}
