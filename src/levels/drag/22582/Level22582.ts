import { pieceOf } from '../../../common/drag/FreeDragLevel.ts';
import { RankLevel } from '../../../common/drag/index.ts';
import { isFree } from '../../../common/hands/Tray.ts';
import { Sprite } from '../../../engine/parts/Sprite.ts';

/** So many of a queue have to be led there; then the others see for themselves where they belong. */
export const LED = 1;
/** Seconds between one and the next. */
const PACE = 0.45;
/** Once driven out of the stars' queue, he waits behind the stone lion for another chance. */
const EMPEROR = '18';
const EMPERORS_CARD = `cell${EMPEROR}`;
const LOOKS = 1.4;
/** Where one finds him, the lion included, and he himself. */
const HIDDEN = 'hides';
const PEEKS = 'peeks';

export default class Level22582 extends RankLevel {
  /** They come along without a word: somebody is still speaking. */
  private isFollowing = false;
  private wasHidden = false;

  override say(...words: Parameters<RankLevel['say']>): number {
    return this.isFollowing ? 0 : super.say(...words);
  }

  protected override arrived(name: string): void {
    super.arrived(name);
    this.hideEmperor();
    this.node.after(PACE, () => this.follow());
  }

  private hideEmperor(): void {
    const card = this.find(EMPERORS_CARD);
    const [there, emperor] = [this.dict[HIDDEN], this.dict[PEEKS]];
    if (!card?.active || !there || !emperor || this.wasHidden) return;
    this.wasHidden = true;
    card.active = false;
    there.active = true;
    emperor.active = true;
    const { y } = emperor;
    emperor.y = y - 90;
    emperor.tween().delay(0.5).to(0.4, { y }, { ease: 'backOut' }).start();
  }

  /** Everybody else has lunch: it is time to look for him. */
  private missEmperor(): void {
    const there = this.dict[HIDDEN];
    if (!there?.active || this.dict.move?.children.some((card) => card.active)) return;
    this.say('missing');
    // After everybody has looked at the empty stool.
    this.node.after(LOOKS, () => this.glideTo(there));
  }

  private follow(): void {
    if (this.phase.isOver) return;
    for (const card of this.dict.move?.children ?? []) {
      const piece = card.active ? pieceOf(card) : undefined;
      const name = piece?.key ?? '';
      // He goes where he is taken, and nowhere else.
      if (name === EMPEROR) continue;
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
    this.missEmperor();
  }

  /** Who has gone already while a finger lay on their card goes nowhere else. */
  protected override spotFor(...[piece]: Parameters<RankLevel['spotFor']>): ReturnType<RankLevel['spotFor']> {
    return this.spots.some((seat) => seat.active && seat.data.piece === piece.key) ? undefined : super.spotFor(piece);
  }
}
