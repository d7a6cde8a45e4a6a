/** A strip in which not everybody has to be fetched: whoever sees their own people at a place goes there by themselves. */

import { Sprite } from '../../engine/parts/Sprite.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { isFree } from '../hands/Tray.ts';
import { FreeDragLevel, pieceOf, type StripOptions } from './FreeDragLevel.ts';

export interface FollowOptions extends StripOptions {
  /** Whom each of these goes after, by their names: `{ 2: [1, 3] }`, 2 comes as soon as 1 or 3 has a place. */
  after: Readonly<Record<string, readonly (string | number)[]>>;
}

/** Seconds between one and the next. */
const PACE = 0.25;

export class FollowLevel extends FreeDragLevel {
  declare options: FollowOptions;
  /** Who comes along right now. */
  private newcomer = '';

  /** Whoever comes along lets the first one finish, and keeps quiet when somebody else has begun meanwhile. */
  override say(...words: Parameters<FreeDragLevel['say']>): number {
    if (!this.newcomer) return super.say(...words);
    const isOwn = words[0] === this.newcomer;
    this.node.after(this.speech.left, () => {
      if (!isOwn || this.speech.left <= 0) this.say(...words);
    });
    return 0;
  }

  protected override arrived(name: string): void {
    super.arrived(name);
    this.node.after(PACE, () => this.fetch());
  }

  /** The next one whose people are there. */
  private fetch(): void {
    if (this.phase.isOver) return;
    const { after } = this.options;
    const cards = this.dict.move?.children.filter((card) => card.active) ?? [];
    const there = new Set(this.spots.filter((spot) => spot.active).map((spot) => String(spot.data.piece ?? spot.key)));
    for (const card of cards) {
      const piece = pieceOf(card);
      const name = piece?.key.split(',')[0] ?? '';
      const isCalled = after[name]?.some((one) => there.has(String(one)));
      const seat = piece && isCalled && this.seatFor(name);
      if (!seat) continue;
      card.active = false;
      this.newcomer = name;
      this.fill(seat, name, piece.get(Sprite)?.picture);
      this.newcomer = '';
      this.playEffect('steps');
      return;
    }
    // Nobody is left who could drive them out: they see it themselves.
    if (!cards.length) for (const seat of this.spots.filter(isFree)) this.sitters.rise(seat);
  }

  /** Who has gone already while a finger lay on their card goes nowhere else. */
  protected override spotFor(piece: Node): Node | undefined {
    const isHere = this.spots.some((one) => one.active && (one.data.piece ?? one.key) === piece.key.split(',')[0]);
    return isHere ? undefined : super.spotFor(piece);
  }

  /** Whoever sits there and does not belong is driven out first. */
  private seatFor(name: string): Node | undefined {
    const sitters = Object.values(this.options.sits ?? {}).flatMap((all) =>
      all.flatMap((one) => this.find(`sits${one}`) ?? []),
    );
    const isTaken = ({ x, y }: Node) => sitters.some((one) => one.active && Math.hypot(one.x - x, one.y - y) < 20);
    const own = this.dict.bg?.child(name);
    const free = [...(own ? [own] : []), ...(this.groupOf(name)?.spots ?? [])].filter(isFree);
    return free.find(isTaken) ?? free[0];
  }
}
