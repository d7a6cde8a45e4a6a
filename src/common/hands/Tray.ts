/** Lists of cards that scroll sideways. A piece pulled upward leaves its card, follows the finger above everything, and goes home when refused. */
import { boxContains, type Point } from '../../engine/core/geometry.ts';
import type { TouchEvent } from '../../engine/input/touch.ts';
import { ScrollView } from '../../engine/parts/ScrollView.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { cloneNode } from '../../engine/scene/prefab.ts';
import { Audio } from '../../framework/services.ts';
import { LevelUtil } from '../level/LevelUtil.ts';
import type { Phase } from '../level/Phase.ts';

const RETURN = 0.2;
const SNAP = 0.1;

/** Where an accepted piece glides before it is used up. */
export interface Landing {
  on: Node;
  /** Comes when the piece has arrived and its card is gone. */
  arrived: () => void;
}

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
  /** The piece stays in its card, and a copy of it is in hand. */
  copy?: boolean;
  /** Scale of a piece in hand. */
  grown?: number | ((piece: Node) => number);
  /**
   * Pieces hang loose: they follow the finger up and down in their cards, leave them where they are, and every
   * release is told. Nothing is taken while one of them is on its way.
   */
  loose?: boolean;
  /** A finger is on a card. */
  onTake?: (piece: Node) => void;
  /** Whether the piece is used up, at once or after a landing; its card goes with it. */
  onDrop: (piece: Node, card: Node, finger: Point) => boolean | Landing;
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
      LevelUtil.touchEvent(list, {
        sFunc: (event) => this.take(list, event),
        mFunc: (event) => this.move(event),
        eFunc: (event) => this.letGo(event),
      });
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
    const { loose, phase, pieceOf } = this.options;
    if (this.held || !phase.isOpen || (loose && this.away.size > 0)) return;
    const card = cardsIn(list).findLast((one) => one.active && boxContains(one.worldBox(), event.location));
    const piece = card && pieceOf(card);
    if (card && piece && !this.away.has(piece)) {
      this.held = { list, card, piece, finger: event.id, isLifted: false, ...homeOf(piece) };
      this.options.onTake?.(piece);
    }
  }

  private move(event: TouchEvent): void {
    const { held } = this;
    const { lift = 10, loose, phase } = this.options;
    if (held?.finger !== event.id || phase.isOver) return;
    const { piece, place } = held;
    if (held.isLifted) {
      piece.setPosition(piece.x + event.dx, piece.y + event.dy);
      return;
    }
    if (loose) piece.y += event.dy;
    const up = loose ? piece.y - place.y : event.y - event.startY;
    // A finger that scrolls a list never moves quite level.
    if (up > lift && (loose || up > Math.abs(event.x - event.startX) / 2)) this.lift(held, event.location);
  }

  private lift(held: Held, finger: Point): void {
    const { layer, grown = 1, loose, copy } = this.options;
    if (copy) held.piece = copyOf(held.piece);
    const { piece, list } = held;
    held.isLifted = true;
    Audio.playEffect('pick');
    const scroll = list.get(ScrollView);
    if (scroll) scroll.enabled = false;
    piece.setParent(layer, { keepPlace: true });
    if (!loose) {
      const at = layer.toLocal(finger);
      piece.setPosition(at.x, at.y);
    }
    const scale = typeof grown === 'number' ? grown : grown(piece);
    piece.tween().to(0.08, { scale }).start();
  }

  /** Release and interruption are settled alike. */
  private letGo(event: TouchEvent): void {
    const { held } = this;
    if (held?.finger !== event.id) return;
    this.held = undefined;
    const { loose, phase, onDrop } = this.options;
    if (!held.isLifted && !loose) return;
    const { piece, card, list } = held;
    const scroll = list.get(ScrollView);
    if (scroll) scroll.enabled = true;
    piece.stopTweens();
    const taken = !phase.isOver && onDrop(piece, card, event.location);
    if (typeof taken === 'object') this.land(held, taken);
    else if (taken) useUp(held);
    else {
      if (held.isLifted) Audio.playEffect('goback');
      if (loose) this.slideHome(held);
      else this.sendHome(held);
    }
  }

  private land(held: Held, { on, arrived }: Landing): void {
    const { piece } = held;
    this.away.add(piece);
    const at = piece.parent?.toLocal(on.toWorld()) ?? piece.position;
    piece
      .tween()
      .to(SNAP, { x: at.x, y: at.y })
      .call(() => {
        this.away.delete(piece);
        useUp(held);
        arrived();
      })
      .start();
  }

  /** The piece belongs to its card again at once, and slides into its place from where it was let go. */
  private slideHome({ piece, home, place, scale }: Held): void {
    this.away.add(piece);
    if (home?.isValid && piece.parent !== home) piece.setParent(home, { keepPlace: true });
    piece
      .tween()
      .to(RETURN, { x: place.x, y: place.y })
      .call(() => {
        this.away.delete(piece);
        piece.scale = scale;
      })
      .start();
  }

  private sendHome({ piece, home, place, scale }: Held): void {
    this.away.add(piece);
    const back = home?.isValid ? this.options.layer.toLocal(home.toWorld(place.x, place.y)) : piece.position;
    piece
      .tween()
      .to(RETURN, { x: back.x, y: back.y, scale }, { ease: 'quadOut' })
      .call(() => {
        this.away.delete(piece);
        if (this.options.copy) piece.destroy();
        else home?.addChild(piece);
        piece.setPosition(place.x, place.y);
      })
      .start();
  }
}

/** A copy in the same place, which knows what it stands for. */
function copyOf(piece: Node): Node {
  const copy = cloneNode(piece);
  Object.assign(copy.data, piece.data);
  piece.parent?.addChild(copy);
  return copy;
}

function useUp({ piece, card }: Held): void {
  piece.destroy();
  card.destroy();
}

const homeOf = (piece: Node) => ({ home: piece.parent, place: piece.position, scale: piece.scaleX });
const cardsIn = (list: Node): Node[] => [...(list.get(ScrollView)?.content?.children ?? [])];
