/** A text that writes itself, part by part, and stops where the player has to know the word. */
import { ScrollView } from '../../engine/parts/ScrollView.ts';
import type { Node } from '../../engine/scene/Node.ts';
import type { Step } from '../telling/Cue.ts';
import { beat } from './hints.ts';
import { RadicalLevel } from './RadicalLevel.ts';
import type { CharacterRow } from './radicals.ts';

/** Seconds for a character. */
const PACE = 0.06;
/** Seconds in which all that has set off lands. */
const FLIGHT = 1.3;
/** Seconds in which it has left the tray. */
const DEPARTED = 0.5;
const SLOTS = 6;
const partsOf = ({ c1, c2 }: CharacterRow): number[] => [c1, c2].filter((part): part is number => part !== null);

export class WritingLevel extends RadicalLevel {
  /** Steps when the text stops at a word. */
  protected readonly asking: Readonly<Record<string, readonly Step[]>> = {};
  protected override readonly flying: number = 1.2;
  /** Seconds in which one sees the picture, before the text begins. */
  protected readonly silence: number = 1;
  private made: ReadonlyMap<string, CharacterRow> = new Map();
  private gaps: ReadonlySet<string> = new Set();
  private pause = 0;
  /** Seconds since the last character that came by itself. */
  private still = FLIGHT;
  private asked: Node | undefined;

  override onLevelReady(): void {
    const rows = JSON.parse(this.configuration) as CharacterRow[];
    this.made = new Map(rows.map((row) => [row.w, row]));
    this.gaps = new Set(rows.flatMap(({ instead }) => instead ?? []));
    this.pause = this.silence;
    super.onLevelReady();
  }

  override update(dt: number): void {
    this.still += dt;
    this.pause -= dt;
    if (this.pause > 0 || !this.phase.isOpen) return;
    this.pause = PACE;
    const next = this.next;
    if (!next) return;
    if (!this.isGap(next)) this.write(next.name);
    else if (this.still > DEPARTED) this.ask(next);
  }

  /** Many characters at once would be a noise. */
  override playSound(name: string, loop = false): void {
    if (this.still >= FLIGHT) super.playSound(name, loop);
  }
  override playRemoteSound(url: string, loop = false, volume = 1): Promise<number> {
    const isHeard = this.still >= FLIGHT || !url.endsWith('/suc');
    return isHeard ? super.playRemoteSound(url, loop, volume) : Promise.resolve(0);
  }

  /** Tiles of the word that is asked for; none while the text goes on. */
  get wanted(): readonly Node[] {
    return this.bring(this.askedParts);
  }

  /** Whoever wants help is helped with the word that is asked for. */
  override getGroupCanMixNode(radical?: number): Node[] {
    const parts = this.askedParts;
    if (!parts.length) return super.getGroupCanMixNode(radical);
    const at = radical === undefined ? -1 : parts.indexOf(radical);
    if (radical !== undefined && at < 0) return [];
    return this.bring(parts.filter((_, i) => i !== at));
  }

  private get askedParts(): number[] {
    const { next } = this;
    const row = next && !next.data.over && this.isGap(next) && this.made.get(next.name);
    return row ? partsOf(row) : [];
  }

  /** The first place that is still to be written; a gap holds up the text until the right word stands there. */
  private get next(): Node | undefined {
    return this.places.find((place) => !place.data.over || (!place.data.finish && this.isGap(place)));
  }

  private get places(): readonly Node[] {
    return this.dict.List?.children ?? [];
  }

  /** A word that has been found once is known from then on. */
  private isGap({ name }: Node): boolean {
    return this.gaps.has(name) && !this.places.some((place) => place.name === name && place.data.finish);
  }

  /** What would fit and what is meant both lie in the pile. */
  private ask(gap: Node): void {
    if (this.asked === gap) return;
    this.asked = gap;
    this.dict.ScrollView?.get(ScrollView)?.reveal(gap);
    beat([gap]);
    this.run(this.asking[gap.name] ?? []);
    const either = [...this.made.values()].filter(({ w, instead }) => w === gap.name || instead === gap.name);
    this.bring(either.flatMap(partsOf));
  }

  private write(w: string): void {
    const row = this.made.get(w);
    if (!row) return;
    const parts = partsOf(row);
    // What lies about is used, or goes back.
    for (const kept of this.tray.filter(({ mix }) => !mix)) {
      const at = parts.indexOf(kept.radical);
      if (at >= 0) parts.splice(at, 1);
      else {
        this.tray.splice(this.tray.indexOf(kept), 1);
        this.pool.push(kept.radical);
        kept.node.destroy();
      }
    }
    if (this.tray.length + parts.length > SLOTS) return;
    this.still = 0;
    for (const tile of this.bring(parts)) this.touchGroupItem(tile);
  }

  /** Tiles of the pile with these parts; what is not there changes places with something that nobody asked for. */
  private bring(parts: readonly number[]): Node[] {
    const pile = [...(this.dict.Group?.children ?? [])];
    const found: (Node | undefined)[] = parts.map((part) => {
      const at = pile.findIndex(({ name }) => name === String(part));
      return at < 0 ? undefined : pile.splice(at, 1)[0];
    });
    return parts.flatMap((part, i) => {
      const tile = found[i] ?? pile.pop();
      if (tile && !found[i]) this.exchange(tile, part);
      return tile ?? [];
    });
  }

  private exchange(tile: Node, part: number): void {
    const { pool } = this;
    const at = pool.indexOf(part);
    if (at >= 0) pool[at] = Number(tile.name);
    else pool.push(Number(tile.name));
    this.show(tile, part);
  }
}
