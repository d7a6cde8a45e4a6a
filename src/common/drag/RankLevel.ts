/** Places that take several pieces each: offices, steps, tables. A piece may be let go anywhere in its own. */
import type { Node } from '../../engine/scene/Node.ts';
import { hit } from '../hands/hit.ts';
import { isFree } from '../hands/Tray.ts';
import { FreeDragLevel, type StripOptions } from './FreeDragLevel.ts';

export interface RankOptions extends Omit<StripOptions, 'initShowNodeList' | 'groups' | 'together'> {
  /** Which pieces belong to each place. */
  places: Readonly<Record<string, readonly number[]>>;
}

export class RankLevel extends FreeDragLevel {
  declare options: RankOptions;

  /** The place of a piece; that of a tip for a whole place is called 'place3'. */
  protected override groupOf(name: string): { group: string; spots: readonly Node[] } | undefined {
    const all = Object.entries(this.options.places);
    const found = all.find(([group, pieces]) => name === `place${group}` || pieces.includes(Number(name)));
    return found && { group: found[0], spots: this.dict.bg?.child(found[0])?.children ?? [] };
  }

  /** The seats of all places. */
  protected override get spots(): readonly Node[] {
    return (this.dict.bg?.children ?? []).flatMap((place) => place.children);
  }

  protected override get clockWaits(): boolean {
    return true;
  }

  protected override placeOf(name: string): Node | undefined {
    return this.dict.areaLayer?.child(this.groupOf(name)?.group ?? '');
  }

  protected override seatsOf(place: string): readonly Node[] {
    return this.dict.bg?.child(place)?.children ?? [];
  }

  protected override placeUnder(piece: Node): string | undefined {
    return this.dict.areaLayer?.children.find((area) => hit.anchor(piece, area, piece.toWorld()))?.key;
  }

  protected override looksOf(name: string): Node | undefined {
    return this.dict.looks?.child(name);
  }

  /** Whoever comes takes an empty seat away. */
  protected override arrived(name: string): void {
    super.arrived(name);
    const { group = '', spots: seats = [] } = this.groupOf(name) ?? {};
    for (const empty of this.dict.vacant?.child(group)?.children ?? [])
      empty.active = !seats.find(({ key }) => key === empty.key)?.active;
  }

  /** The next free seat. */
  protected override spotFor(piece: Node): Node | undefined {
    const area = this.placeOf(piece.key);
    if (!area || !hit.anchor(piece, area, piece.toWorld())) return undefined;
    return this.dict.bg?.child(area.key)?.children.find(isFree);
  }
}
