import { pieceOf } from '../../../common/drag/FreeDragLevel.ts';
import { RankLevel } from '../../../common/drag/index.ts';
import { isFree } from '../../../common/hands/Tray.ts';
import { Sprite } from '../../../engine/parts/Sprite.ts';

/** So many of a queue have to be led there; then the others see for themselves where they belong. */
export const LED = 1;
/** Seconds between one and the next. */
const PACE = 0.45;

export default class Level22582 extends RankLevel {
  /** They come along without a word: somebody is still speaking. */
  private isFollowing = false;

  override say(...words: Parameters<RankLevel['say']>): number {
    return this.isFollowing ? 0 : super.say(...words);
  }

  protected override arrived(name: string): void {
    super.arrived(name);
    this.node.after(PACE, () => this.follow());
  }

  private follow(): void {
    if (this.phase.isOver) return;
    for (const card of this.dict.move?.children ?? []) {
      const piece = card.active ? pieceOf(card) : undefined;
      const name = piece?.key ?? '';
      const { spots = [] } = this.groupOf(name) ?? {};
      const there = spots.filter((seat) => seat.active).length;
      const seat = spots.find(isFree);
      if (!piece || !seat || there < LED) continue;
      card.active = false;
      this.isFollowing = true;
      this.fill(seat, name, piece.get(Sprite)?.picture);
      this.isFollowing = false;
      this.playEffect('steps');
      return;
    }
  }

  /** Who has gone already while a finger lay on their card goes nowhere else. */
  protected override spotFor(...[piece]: Parameters<RankLevel['spotFor']>): ReturnType<RankLevel['spotFor']> {
    return this.spots.some((seat) => seat.active && seat.data.piece === piece.key) ? undefined : super.spotFor(piece);
  }
}
