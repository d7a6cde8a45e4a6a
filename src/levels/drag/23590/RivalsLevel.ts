/** What mother puts on, her daughter has to have as well: she helps herself from the drawer. */
import { DressLevel, type DressOptions, pieceOf } from '../../../common/drag/index.ts';
import { Sprite } from '../../../engine/parts/Sprite.ts';
import type { Node } from '../../../engine/scene/Node.ts';

export interface RivalsOptions extends DressOptions {
  /** What is put on as soon as the other thing is worn, by its number. */
  after: Readonly<Record<number, number>>;
}

/** Seconds in which one looks at the first thing. */
const ENVY = 0.7;

export class RivalsLevel extends DressLevel {
  declare options: RivalsOptions;
  /** What comes by itself right now. */
  private second = '';

  /** Who only follows lets the other one finish. */
  override say(...words: Parameters<DressLevel['say']>): number {
    if (!this.second) return super.say(...words);
    if (words[0] !== this.second) return 0;
    this.node.after(this.speech.left, () => {
      if (this.speech.left <= 0) this.say(...words);
    });
    return 0;
  }

  protected override arrived(name: string): void {
    super.arrived(name);
    this.node.after(ENVY, () => this.follow());
  }

  private isWorn(name: string | number): boolean {
    return this.spots.some(({ data }) => data.piece === String(name));
  }

  /** What went by itself while a finger lay on its card goes nowhere else. */
  protected override spotFor(piece: Node): Node | undefined {
    return this.isWorn(piece.key) ? undefined : super.spotFor(piece);
  }

  private follow(): void {
    if (this.phase.isOver) return;
    for (const card of this.dict.move?.children ?? []) {
      const piece = card.active ? pieceOf(card) : undefined;
      const name = piece?.key ?? '';
      const first = this.options.after[Number(name)];
      const isReady =
        first !== undefined && [first, ...(this.options.needs?.[name] ?? [])].every((one) => this.isWorn(one));
      const layer = isReady && this.dict.bg?.child(name);
      if (!layer) continue;
      card.active = false;
      this.second = name;
      this.fill(layer, name, piece?.get(Sprite)?.picture);
      this.second = '';
      this.playEffect('swipe');
      return;
    }
  }
}
