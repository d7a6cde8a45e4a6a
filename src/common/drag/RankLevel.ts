/** Places that take several pieces each: offices, steps, tables. A piece may be let go anywhere in its own. */
import type { Node } from '../../engine/scene/Node.ts';
import { hit } from '../hands/hit.ts';
import { FreeDragLevel, type StripOptions } from './FreeDragLevel.ts';

export interface RankOptions extends Omit<StripOptions, 'initShowNodeList'> {
  /** Which pieces belong to each place. */
  places: Readonly<Record<string, readonly number[]>>;
  /** The level's own clock begins with the first piece taken, unless it is that of the shell. */
  clock?: 'shell';
}

export class RankLevel extends FreeDragLevel {
  declare options: RankOptions;

  /** The place of a piece; that of a tip for a whole place is called 'place3'. */
  private placeNamed(name: string): string | undefined {
    if (name.startsWith('place')) return name.slice(5);
    return Object.entries(this.options.places).find(([, pieces]) => pieces.includes(Number(name)))?.[0];
  }

  /** The seats of all places. */
  protected override get spots(): readonly Node[] {
    return (this.dict.bg?.children ?? []).flatMap((place) => place.children);
  }

  protected override get clockWaits(): boolean {
    return this.options.clock !== 'shell';
  }

  protected override placeOf(name: string): Node | undefined {
    const place = this.placeNamed(name);
    return place === undefined ? undefined : this.dict.areaLayer?.child(place);
  }

  protected override looksOf(name: string): Node | undefined {
    return this.dict.looks?.child(name);
  }

  /** The tip for a whole place goes when that is full. */
  protected override arrived(name: string): void {
    super.arrived(name);
    const place = this.placeNamed(name) ?? '';
    const seats = this.dict.bg?.child(place)?.children ?? [];
    for (const [i, empty] of (this.dict.vacant?.child(place)?.children ?? []).entries())
      empty.active = !seats[i]?.active;
    if (seats.every((seat) => seat.active)) this.tipHelper?.delete(`place${place}`);
  }

  /** The next free seat. */
  protected override spotFor(piece: Node): Node | undefined {
    const area = this.placeOf(piece.key);
    if (!area || !hit.anchor(piece, area, piece.toWorld())) return undefined;
    return this.dict.bg?.child(area.key)?.children.find((seat) => !seat.active);
  }
}
