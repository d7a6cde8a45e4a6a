/** Lists of cards that scroll sideways. A piece pulled upward leaves its card, follows the finger above everything, and goes home when refused. */
import { boxContains, type Point } from '../../engine/core/geometry.ts';
import type { TouchEvent } from '../../engine/input/touch.ts';
import { Label } from '../../engine/parts/Label.ts';
import { ScrollView } from '../../engine/parts/ScrollView.ts';
import { Sprite } from '../../engine/parts/Sprite.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { cloneNode } from '../../engine/scene/prefab.ts';
import { Audio } from '../../framework/services.ts';
import { LevelUtil } from '../level/LevelUtil.ts';
import type { Phase } from '../level/Phase.ts';
import { isTug } from './tug.ts';

const RETURN = 0.2;
const SNAP = 0.1;
/** Way up of a piece whose card is tapped, and way within which a touch is a tap. */
const HOP = 34;
const STILL = 10;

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
  /** Only what is let go in here is taken: what lies behind the lists cannot be meant. */
  window?: Node | undefined;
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
   * release is told.
   */
  loose?: boolean;
  /** Nothing is taken while a piece is on its way. */
  waits?: boolean | undefined;
  /** A loose piece on its way home is seen above everything, not behind the edge of its list. */
  above?: boolean | undefined;
  /** A finger is on a card. */
  onTake?: (piece: Node) => void;
  /** Whether the piece is used up, at once or after a landing; its card goes with it. */
  onDrop: (piece: Node, card: Node, finger: Point) => boolean | Landing;
}

/** Where a piece belongs while nobody holds it. */
interface Home {
  home: Node | undefined;
  place: Point;
  scale: number;
  /** Its card was only tapped. */
  hops?: boolean;
}

interface Held extends Home {
  list: Node;
  card: Node;
  piece: Node;
  finger: number;
  /** Where its card was on the screen. */
  from: Point;
  isLifted: boolean;
}

export class Tray {
  private held: Held | undefined;
  /** Pieces on their way, and where they belong. */
  private readonly away = new Map<Node, Home>();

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
    const { waits, phase, pieceOf } = this.options;
    if (this.held || !phase.isOpen || (waits && [...this.away.values()].some(({ hops }) => !hops))) return;
    const card = cardsIn(list).findLast((one) => one.active && boxContains(one.worldBox(), event.location));
    const piece = card && pieceOf(card);
    if (!card || !piece) return;
    this.held = { list, card, piece, finger: event.id, from: card.toWorld(), isLifted: false, ...this.settled(piece) };
    this.options.onTake?.(piece);
  }

  /** Where the piece belongs; one that is on its way there has arrived. */
  private settled(piece: Node): Home {
    const late = this.away.get(piece);
    if (!late) return { home: piece.parent, place: piece.position, scale: piece.scaleX };
    this.away.delete(piece);
    piece.stopTweens();
    const { home, place, scale } = late;
    piece.setPosition(place.x, place.y);
    piece.scale = scale;
    return { home, place, scale };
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
    // A finger that scrolls a list never moves quite level; one that leaves the list takes the piece along.
    const isSteep = up > Math.abs(event.x - event.startX) / 2;
    const isOut = () => !boxContains(held.list.worldBox(), event.location);
    if (up > lift && (loose || isSteep || isOut())) this.lift(held, event.location);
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
    const { loose, above, phase, window, onDrop } = this.options;
    const { x, y } = held.card.toWorld();
    const isPulled = isTug({ x: x - held.from.x, y: y - held.from.y }, event);
    const isTapped = !held.isLifted && (isPulled || isTap(event));
    if (!held.isLifted && !loose) {
      if (isTapped) this.hop(held);
      return;
    }
    const { piece, card, list } = held;
    const scroll = list.get(ScrollView);
    if (scroll) scroll.enabled = true;
    piece.stopTweens();
    const isSeen = !window || boxContains(window.worldBox(), event.location);
    const taken = !phase.isOver && isSeen && onDrop(piece, card, event.location);
    if (typeof taken === 'object') this.land(held, taken);
    else if (taken) useUp(held);
    else if (isTapped) this.hop(held);
    else {
      if (held.isLifted) Audio.playEffect('goback');
      if (loose && !(above && held.isLifted)) this.slideHome(held);
      else this.sendHome(held);
    }
  }

  /** Who only taps a card, or pulls at it in vain, sees which way its piece wants to go. */
  private hop(held: Held): void {
    const { piece, place } = held;
    this.away.set(piece, { ...held, hops: true });
    piece
      .tween()
      .to(0.12, { y: place.y + HOP }, { ease: 'quadOut' })
      .to(0.22, { y: place.y }, { ease: 'bounceOut' })
      .call(() => this.away.delete(piece))
      .start();
  }

  private land(held: Held, { on, arrived }: Landing): void {
    const { piece } = held;
    on.data.isPromised = true;
    this.away.set(piece, held);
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
  private slideHome(held: Held): void {
    const { piece, home, place, scale } = held;
    this.away.set(piece, held);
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

  private sendHome(held: Held): void {
    const { piece, home, place, scale } = held;
    this.away.set(piece, held);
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

const isTap = ({ x, y, startX, startY }: TouchEvent): boolean => Math.hypot(x - startX, y - startY) < STILL;

/** Nothing lies there or is on its way there. */
export const isFree = ({ active, data }: Node): boolean => !active && !data.isPromised;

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

const cardsIn = (list: Node): Node[] => [...(list.get(ScrollView)?.content?.children ?? [])];

/** Puts a thing and its name on a new card of a list, at its end when left out, and notes on its picture what it is. */
export function dealCard(template: Node, content: Node, icon: Node, name = '', at = content.children.length): Node {
  const card = cloneNode(template);
  card.active = true;
  content.addChild(card, at);
  const picture = card.find('imgIcon');
  const sprite = picture?.get(Sprite);
  const shown = icon.get(Sprite);
  if (picture && sprite && shown) {
    const room = picture.width;
    sprite.show(shown);
    const share = room / Math.max(icon.width, icon.height, 1);
    picture.setSize(icon.width * share, icon.height * share);
    picture.data.targetId = icon.key;
  }
  const label = card.getBelow(Label);
  if (label) label.text = name;
  return card;
}
