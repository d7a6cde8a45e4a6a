/** Ranks in which not everybody has to be fetched: whoever sees a companion in the right place goes there by themselves. */

import { distance } from '../../engine/core/geometry.ts';
import { Sprite } from '../../engine/parts/Sprite.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { isFree } from '../hands/Tray.ts';
import { pieceOf } from './FreeDragLevel.ts';
import { RankLevel, type RankOptions } from './RankLevel.ts';

export interface CompanyOptions extends RankOptions {
  /** Whom each of these goes after: `{ 22: [6] }`, 22 comes as soon as 6 has a place. */
  after: Readonly<Record<number, readonly number[]>>;
}

/** Seconds between one and the next. */
const PACE = 0.4;
/** Nearer than this, a seat is taken by who sits there wrongly. */
const SAME = 20;

export class CompanyLevel extends RankLevel {
  declare options: CompanyOptions;
  /** Who comes along right now. */
  private newcomer = '';

  /** Whoever comes along leaves the word to the one who was brought. */
  override say(...words: Parameters<RankLevel['say']>): number {
    return this.newcomer && words[0] === this.newcomer ? 0 : super.say(...words);
  }

  protected override arrived(name: string): void {
    super.arrived(name);
    this.node.after(PACE, () => this.fetch());
  }

  /** The next one whose companion is there, and who has a seat. */
  private fetch(): void {
    if (this.phase.isOver) return;
    const there = new Set(this.spots.filter((seat) => seat.active).map((seat) => String(seat.data.piece)));
    for (const card of this.dict.move?.children ?? []) {
      const piece = card.active ? pieceOf(card) : undefined;
      const isExpected = piece && this.options.after[Number(piece.key)]?.some((one) => there.has(String(one)));
      const seat = isExpected && this.seatFor(piece.key);
      if (!seat) continue;
      card.active = false;
      this.seat(seat, piece.key, piece.get(Sprite)?.picture);
      return;
    }
  }

  /** Nobody is driven out by somebody who only follows. */
  private seatFor(name: string): Node | undefined {
    const sitters = Object.values(this.options.sits ?? {}).flatMap((all) =>
      all.flatMap((one) => this.find(`sits${one}`) ?? []),
    );
    const isTaken = (seat: Node) => sitters.some((one) => one.active && distance(one.toWorld(), seat.toWorld()) < SAME);
    return this.groupOf(name)?.spots.find((seat) => isFree(seat) && !isTaken(seat));
  }

  private seat(seat: Node, name: string, picture: Sprite['picture']): void {
    seat.active = true;
    seat.data.piece = name;
    const photo = seat.child('photo')?.get(Sprite);
    const looks = this.looksOf(name)?.getBelow(Sprite)?.picture ?? picture;
    if (photo && looks) photo.picture = looks;
    seat.scale = 0.4;
    seat.tween().to(0.3, { scale: 1 }, { ease: 'backOut' }).start();
    this.playEffect('steps');
    this.newcomer = name;
    this.arrived(name);
    this.newcomer = '';
    if (this.isComplete) this.foresee(this.options.closing);
    this.checkWin();
  }
}
