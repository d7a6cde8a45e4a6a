/** Places that take several pieces each: offices, steps, tables. A piece may be let go anywhere in its own. */
import { Sprite } from '../../engine/parts/Sprite.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { hit } from '../hands/hit.ts';
import { isFree } from '../hands/Tray.ts';
import { cheer } from '../telling/accents.ts';
import { FreeDragLevel, type StripOptions } from './FreeDragLevel.ts';

/** `runs` may also name a whole place: 'place3' is what happens when that is full. */
export interface RankOptions extends Omit<StripOptions, 'initShowNodeList'> {
  /** Which pieces belong to each place. */
  places: Readonly<Record<string, readonly number[]>>;
  /** The level's own clock begins with the first piece taken, unless it is that of the shell. */
  clock?: 'shell';
  /** How pieces look once placed is seen when their place is full, of all at once. */
  together?: boolean;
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
    return this.options.together ? undefined : this.dict.looks?.child(name);
  }

  /** The tip for a whole place goes when that is full. */
  protected override arrived(name: string): void {
    super.arrived(name);
    const place = this.placeNamed(name) ?? '';
    const seats = this.dict.bg?.child(place)?.children ?? [];
    for (const [i, empty] of (this.dict.vacant?.child(place)?.children ?? []).entries())
      empty.active = !seats[i]?.active;
    if (seats.every((seat) => seat.active)) this.complete(place, seats);
  }

  private complete(place: string, seats: readonly Node[]): void {
    const { runs, together } = this.options;
    this.tipHelper?.delete(`place${place}`);
    for (const seat of together ? seats : []) {
      const photo = seat.child('photo')?.get(Sprite);
      const looks = this.dict.looks?.child(String(seat.data.piece))?.getBelow(Sprite)?.picture;
      if (photo && looks) photo.picture = looks;
    }
    // When nobody is missing any more, all places are glad at once.
    if (this.spots.some((seat) => !seat.active)) cheer(seats.flatMap((seat) => seat.child('photo') ?? []));
    this.run(runs?.[`place${place}`] ?? []);
  }

  /** The next free seat. */
  protected override spotFor(piece: Node): Node | undefined {
    const area = this.placeOf(piece.key);
    if (!area || !hit.anchor(piece, area, piece.toWorld())) return undefined;
    return this.dict.bg?.child(area.key)?.children.find(isFree);
  }
}
