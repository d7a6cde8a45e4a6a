/** Places that take several pieces each: offices, steps, tables. A piece may be let go anywhere in its own. */
import { boxContains } from '../../engine/core/geometry.ts';
import { Sprite } from '../../engine/parts/Sprite.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { hit } from '../hands/hit.ts';
import { isFree } from '../hands/Tray.ts';
import { cheer } from '../telling/accents.ts';
import { FreeDragLevel, pieceOf, type StripOptions } from './FreeDragLevel.ts';

/** `runs` may also name a whole place: 'place3' is what happens when that is full. */
export interface RankOptions extends Omit<StripOptions, 'initShowNodeList'> {
  /** Which pieces belong to each place. */
  places: Readonly<Record<string, readonly number[]>>;
  /** The level's own clock begins with the first piece taken, unless it is that of the shell. */
  clock?: 'shell';
  /** How pieces look once placed is seen when their place is full, of all at once. */
  together?: boolean;
  /** Numbers of missing pieces at which somebody has something to say, from the highest: 'left90'. */
  counts?: readonly number[];
}

/** Seconds after an arrival in which everybody looks at that row. */
const LOOK = 1;

export class RankLevel extends FreeDragLevel {
  declare options: RankOptions;

  /** How many of the counts have been told. */
  private told = 0;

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
    this.greet(seats);
    this.count(name);
    this.node.after(LOOK, () => this.lead());
    for (const [i, empty] of (this.dict.vacant?.child(place)?.children ?? []).entries())
      empty.active = !seats[i]?.active;
    if (seats.every((seat) => seat.active)) this.complete(place, seats);
  }

  /** Those who stand there already make room with a hop, and each newcomer sounds a note higher. */
  private greet(seats: readonly Node[]): void {
    const there = seats.filter((seat) => seat.active);
    const note = Math.max(9 - seats.length + there.length, 1);
    this.node.after(0.2, () => this.playEffect(`note${note}`));
    if (there.length < seats.length) cheer(there.flatMap((seat) => seat.child('photo') ?? []));
  }

  /** Somebody counts along where the piece has nothing to say itself. */
  private count(name: string): void {
    const next = this.options.counts?.[this.told];
    if (next === undefined || this.texts?.lines?.[name] || this.missing > next) return;
    this.told++;
    this.say(`left${next}`);
  }

  private get missing(): number {
    return this.spots.filter((seat) => !seat.active).length;
  }

  /** When everything in sight is full, the picture goes on to where the next piece belongs. */
  private lead(): void {
    const { window, phase } = this;
    if (phase.isOver || !window || this.dict.mm?.children.length) return;
    const isOpen = (place: string) => this.dict.bg?.child(place)?.children.some((seat) => !seat.active);
    const open = (this.dict.areaLayer?.children ?? []).filter(({ key }) => isOpen(key));
    if (open.some((area) => boxContains(window.worldBox(), area.toWorld()))) return;
    const card = this.dict.move?.children.find((one) => one.active);
    const next = card && this.placeOf(pieceOf(card)?.key ?? '');
    if (next) this.glideTo(next);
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
