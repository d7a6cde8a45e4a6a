/** Figures that are dressed from a strip: a thing is let go on the part of the body where it is worn. */
import type { Node } from '../../engine/scene/Node.ts';
import { hit } from '../hands/hit.ts';
import { popUp } from '../telling/accents.ts';
import { FreeDragLevel, type StripOptions } from './FreeDragLevel.ts';

export interface DressOptions extends StripOptions {
  /** What belongs where, by touch areas in the node 'areaLayer': one for each part of a figure. */
  wears: Readonly<Record<string, readonly number[]>>;
  /** Two things that become one picture: the first, the second, and how the second looks alone. */
  sets?: readonly (readonly [first: string, second: string, alone: string])[];
  /** Layers that come or go with a thing. */
  shows?: Readonly<Record<string, string>>;
  hides?: Readonly<Record<string, string>>;
  /** Something that has to be tapped as well, at any time; then its layer of this name shows. */
  lamp?: string;
}

export class DressLevel extends FreeDragLevel {
  declare options: DressOptions;

  override onLevelReady(): void {
    super.onLevelReady();
    const { lamp, hides = {} } = this.options;
    for (const worn of Object.values(hides)) this.show(worn, true);
    const touch = lamp && this.dict.lampTouch;
    if (!touch) return;
    touch.on('end', () => {
      if (!this.phase.isOpen || this.layer(lamp)?.active) return;
      this.show(lamp, true);
      this.tipHelper?.delete(lamp);
      this.playEffect('toggle');
      this.say(lamp);
      this.checkWin();
    });
  }

  private layer(name: string): Node | undefined {
    return this.dict.bg?.child(name);
  }

  private show(name: string | undefined, isShown: boolean): void {
    const layer = name === undefined ? undefined : this.layer(name);
    if (!layer) return;
    layer.active = isShown;
    if (isShown) popUp(layer);
  }

  /** The parts of the body where a thing may be let go. */
  private partsFor(name: string): Node[] {
    const parts = Object.entries(this.options.wears).filter(([, things]) => things.includes(Number(name)));
    return parts.flatMap(([part]) => this.dict[part] ?? []);
  }

  protected override placeOf(name: string): Node | undefined {
    return this.partsFor(name)[0];
  }

  /** Layers are as large as the figure: the thing goes to its part of it. */
  protected override landing(layer: Node): Node {
    return this.placeOf(layer.key) ?? layer;
  }

  protected override spotFor(piece: Node): Node | undefined {
    const isThere = this.partsFor(piece.key).some((part) => hit.anchor(piece, part, piece.toWorld()));
    return isThere ? this.layer(piece.key) : undefined;
  }

  /** Shoes on the head: the line '17@hair' says what is wrong with that, '@hair' what is wrong with anything there. */
  protected override placeUnder(piece: Node): string | undefined {
    return Object.keys(this.options.wears).find((name) => {
      const area = this.dict[name];
      return area && hit.anchor(piece, area, piece.toWorld());
    });
  }

  protected override arrived(name: string): void {
    const { sets = [], shows = {}, hides = {} } = this.options;
    for (const [first, second, alone] of sets) {
      if (name !== first && name !== second) continue;
      const isWhole = name === first ? this.layer(alone)?.active : this.layer(first)?.active;
      this.show(first, name === first && !isWhole);
      this.show(second, Boolean(isWhole));
      this.show(alone, name === second && !isWhole);
    }
    this.show(shows[name], true);
    this.show(hides[name], false);
    super.arrived(name);
  }

  protected override get isComplete(): boolean {
    const { lamp } = this.options;
    const isDressed = this.dict.move?.children.every((cell) => !cell.active || !cell.isValid);
    return Boolean(isDressed && (!lamp || this.layer(lamp)?.active));
  }

  protected override checkWin(): void {
    if (this.isComplete) this.conclude('won', { closing: this.options.closing });
  }
}
