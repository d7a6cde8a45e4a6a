/** Lists of cards that scroll sideways. A piece pulled upward leaves its card, follows the finger above everything, and goes home when refused. */
import { boxContains, type Point } from '../engine/core/geometry.ts';
import type { TouchEvent } from '../engine/input/touch.ts';
import { ScrollView } from '../engine/parts/ScrollView.ts';
import type { Node } from '../engine/scene/Node.ts';
import type { Phase } from './Phase.ts';

const RETURN = 0.2;

export interface TrayOptions {
  /** Scroll views; their cards lie in 'content'. */
  lists: readonly Node[];
  /** Carries the piece in hand. */
  layer: Node;
  phase: Phase;
  /** What is dragged out of a card. */
  pieceOf: (card: Node) => Node | undefined;
  /** Way up from which on a piece leaves its card. */
  lift?: number;
  /** Scale of a piece in hand. */
  grown?: number | ((piece: Node) => number);
  /** Whether the piece is used up; its card goes with it. */
  onDrop: (piece: Node, card: Node, finger: Point) => boolean;
}

interface Held {
  list: Node;
  card: Node;
  piece: Node;
  finger: number;
  isLifted: boolean;
  /** Where the piece belongs while nobody holds it. */
  home: Node | undefined;
  place: Point;
  scale: number;
}

export class Tray {
  private held: Held | undefined;
  /** Pieces on their way home. */
  private readonly away = new Set<Node>();

  constructor(private readonly options: TrayOptions) {
    for (const list of options.lists) {
      list.on('start', (event) => this.take(list, event));
      list.on('move', (event) => this.move(event));
      list.on('end', (event) => this.letGo(event));
      list.on('cancel', (event) => this.letGo(event));
    }
  }

  get cards(): Node[] {
    return this.options.lists.flatMap(cardsIn);
  }

  get isEmpty(): boolean {
    return this.cards.every((card) => !card.active);
  }

  /** A finger is on a list. */
  get isBusy(): boolean {
    return this.held !== undefined;
  }

  private take(list: Node, event: TouchEvent): void {
    if (this.held || !this.options.phase.isOpen) return;
    const card = cardsIn(list).findLast((one) => one.active && boxContains(one.worldBox(), event.location));
    const piece = card && this.options.pieceOf(card);
    if (card && piece && !this.away.has(piece))
      this.held = { list, card, piece, finger: event.id, isLifted: false, ...homeOf(piece) };
  }

  private move(event: TouchEvent): void {
    const { held } = this;
    if (held?.finger !== event.id) return;
    const { piece } = held;
    if (held.isLifted) {
      piece.setPosition(piece.x + event.dx, piece.y + event.dy);
      return;
    }
    const up = event.y - event.startY;
    // A finger that scrolls the list never moves quite level.
    if (up > (this.options.lift ?? 10) && up > Math.abs(event.x - event.startX) / 2) this.lift(held, event.location);
  }

  private lift(held: Held, finger: Point): void {
    const { layer, grown = 1 } = this.options;
    const { piece, list } = held;
    held.isLifted = true;
    const scroll = list.get(ScrollView);
    if (scroll) scroll.enabled = false;
    piece.setParent(layer, { keepPlace: true });
    const at = layer.toLocal(finger);
    piece.setPosition(at.x, at.y);
    const scale = typeof grown === 'number' ? grown : grown(piece);
    piece.tween().to(0.08, { scale }).start();
  }

  /** Release and interruption are settled alike. */
  private letGo(event: TouchEvent): void {
    const { held } = this;
    if (held?.finger !== event.id) return;
    this.held = undefined;
    if (!held.isLifted) return;
    const { piece, card, list } = held;
    const scroll = list.get(ScrollView);
    if (scroll) scroll.enabled = true;
    piece.stopTweens();
    if (!this.options.phase.isOver && this.options.onDrop(piece, card, event.location)) {
      piece.destroy();
      card.destroy();
    } else this.sendHome(held);
  }

  private sendHome({ piece, home, place, scale }: Held): void {
    this.away.add(piece);
    const back = home?.isValid ? this.options.layer.toLocal(home.toWorld(place.x, place.y)) : piece.position;
    piece
      .tween()
      .to(RETURN, { x: back.x, y: back.y, scale }, { ease: 'quadOut' })
      .call(() => {
        this.away.delete(piece);
        home?.addChild(piece);
        piece.setPosition(place.x, place.y);
      })
      .start();
  }
}

const homeOf = (piece: Node) => ({ home: piece.parent, place: piece.position, scale: piece.scaleX });
const cardsIn = (list: Node): Node[] => [...(list.get(ScrollView)?.content?.children ?? [])];
