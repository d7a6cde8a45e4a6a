/** Who sits in somebody else's place at the start. They have an excuse, and go to the strip when the right one comes. */
import type { Node } from '../../engine/scene/Node.ts';
import type { SceneLevel } from '../level/SceneLevel.ts';

/** By place: the pieces that sit there, from its first seat on. */
export type Sits = Readonly<Record<string, readonly (string | number)[]>>;

/** The node of somebody in a wrong place, and the line of the excuse. */
export const sitterName = (piece: string | number): string => `sits${piece}`;
export const isSitter = (name: string): boolean => /^sits\d/.test(name);
export const sittersIn = (sits: Sits = {}): string[] => Object.values(sits).flat().map(String);

/** Whoever sits in a wrong place can only be led home when driven out: they come last. */
export const sittersLast = <Item>(
  all: readonly Item[],
  sits: Sits | undefined,
  idOf: (item: Item) => unknown,
): Item[] => {
  const sitting = sittersIn(sits);
  const isLate = (item: Item) => sitting.includes(String(idOf(item)));
  return [...all.filter((item) => !isLate(item)), ...all.filter(isLate)];
};

const LEAP = 0.35;
/** Seconds until somebody shifts again, who knows that the seat is not theirs. */
const EASE = 4.2;

export class Sitters {
  /** By seat, who will have to leave it. */
  private readonly bySeat = new Map<Node, string>();

  constructor(
    private readonly level: SceneLevel,
    sits: Sits = {},
    seatsOf: (place: string) => readonly Node[],
  ) {
    for (const [place, pieces] of Object.entries(sits))
      for (const [i, piece] of pieces.entries()) {
        const seat = seatsOf(place)[i];
        const card = this.cardOf(piece);
        if (!seat || !card) level.report(`nobody can drive ${piece} out of place ${place}`);
        else this.bySeat.set(seat, String(piece));
        if (card) card.active = false;
        this.fidget(String(piece));
      }
  }

  /** One after the other, never all at once. */
  private fidget(piece: string): void {
    const sitter = this.level.find(sitterName(piece));
    if (!sitter) return;
    const turn = ((this.bySeat.size * 0.62) % 1) * EASE;
    const shift = sitter
      .tween()
      .delay(turn)
      .to(0.12, { angle: 5 })
      .to(0.16, { angle: -5 })
      .to(0.12, { angle: 0 })
      .delay(EASE - turn);
    sitter.tween().repeat(shift).start();
  }

  private cardOf(piece: string | number): Node | undefined {
    return this.level.dict.move?.child(`cell${piece}`);
  }

  /** The seat is taken: whoever sat there leaps down, and the card lies in the strip, where it is seen when no place is named. */
  rise(seat: Node, slot?: number): void {
    const piece = this.bySeat.get(seat);
    const sitter = piece && this.level.find(sitterName(piece));
    const card = piece && this.cardOf(piece);
    if (!sitter || !card) return;
    this.bySeat.delete(seat);
    const { move, scrollViewUI } = this.level.dict;
    const left = scrollViewUI?.worldBox().x ?? 0;
    const seen = move?.children.findIndex((one) => one.active && one.worldBox().x >= left) ?? 0;
    move?.addChild(card, slot ?? Math.max(seen, 0));
    card.active = true;
    sitter.stopTweens();
    sitter
      .tween()
      .to(LEAP * 0.4, { y: sitter.y + 46, angle: 14 }, { ease: 'quadOut' })
      .to(LEAP, { y: sitter.y - 150, angle: 40, opacity: 0 }, { ease: 'quadIn' })
      .call(() => {
        sitter.active = false;
      })
      .start();
  }
}
