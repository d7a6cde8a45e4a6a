/** Things dragged to places of their own in a scene. They come out of a pile, one by one or all at once, or lie there from the start. */
import { clamp, type Point } from '../../engine/core/geometry.ts';
import { Button } from '../../engine/parts/Button.ts';
import { Label } from '../../engine/parts/Label.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { type Gesture, Hands } from '../hands/Hands.ts';
import { hit } from '../hands/hit.ts';
import { LevelClock } from '../level/LevelClock.ts';
import { LevelConstant } from '../level/LevelConstant.ts';
import { SceneLevel } from '../level/SceneLevel.ts';
import type { Step } from '../telling/Cue.ts';

export interface PileOptions {
  /** The pile deals 'one' piece after the other (when left out) or 'all' at once; 'open': there is no pile. */
  deals?: 'one' | 'all' | 'open';
  /** Once the pile is empty, what was let go over it is dealt again. */
  again?: boolean;
  /** A piece is placed when it is let go nearer than this to its place; 60 when left out. */
  dis?: number;
  /** What follows when a place is filled, by its name. */
  runs?: Readonly<Record<string, readonly Step[]>>;
  opening?: readonly Step[];
  /** Begins with the last piece. */
  closing?: readonly Step[];
  /** The last line is heard out before the level ends. */
  patient?: boolean;
  /** Degrees by which whatever has found its place turns over. */
  turns?: number;
  /** Size of pieces while they lie in the heap at the lower edge. */
  heap?: number;
  /** Seconds of the level's own clock, which begins with the first touch of a piece. */
  AllTime?: number;
  /** Seconds from the last piece to the mark, 2 when left out, and from the mark to the popup. */
  before?: number;
  delay?: number;
}

/** Where dealt pieces come from and where they stop, as the layer of the pieces counts. */
const FROM: Point = { x: 0, y: -335 };
const TO: Point = { x: 0, y: 250 };
const RISE = 0.5;
/** Seconds that the pile stands open, in which it deals nothing else. */
const OPEN = 0.25;
const SNAP = 0.1;
/** Seconds that the line of a placed piece stands. */
const LINE = 3;
/** Half the width and height within which loose pieces stay. */
const REACH = { x: 330, y: 430 };
/** Highest drawing order that pieces have before anybody touches them. */
const HEAP = 30;
/** Below this height pieces lie in the heap. */
const HEAP_TOP = -230;

export class PileLevel extends SceneLevel {
  options!: PileOptions;
  protected pieces: readonly Node[] = [];
  protected places: readonly Node[] = [];
  protected hands!: Hands;
  /** Highest drawing order handed out so far: what was touched last lies on top. */
  private top = HEAP;
  private isLocked = false;
  private clock: LevelClock | undefined;

  override onLevelReady(): void {
    const { bg, root0, btn, kai } = this.dict;
    this.pieces = [...(bg?.children ?? [])];
    this.places = [...(root0?.children ?? [])];
    const { deals = 'one', opening } = this.options;
    this.hands = new Hands({
      phase: this.phase,
      onTake: (piece) => this.take(piece),
      onGesture: (piece, gesture) => this.letGo(piece, gesture),
    });
    for (const piece of this.pieces) {
      piece.data.scale = piece.scaleX;
      piece.scale = this.scaleOf(piece);
      piece.active = deals === 'open';
      this.hands.bind(piece, { drag: true, back: 'stays' });
    }
    const button = btn?.get(Button);
    if (button) button.onClick = () => this.press();
    if (kai) kai.active = false;
    this.count();
    this.useCircleTips((id) => this.placeOf(id), root0);
    this.begin(opening);
  }

  /** Tips speak first of what is already out of the pile. */
  override func_getTips(): string | undefined {
    const isOut = (place: Node) => this.pieces.some((piece) => isLoose(piece) && namesOf(piece).includes(place.key));
    this.tipHelper?.greens.sort((a, b) => Number(isOut(b.target)) - Number(isOut(a.target)));
    return super.func_getTips();
  }

  protected placeOf(name: string): Node | undefined {
    return this.places.find((place) => place.key === name);
  }

  // --- the pile ---------------------------------------------------------------------------------

  private press(): void {
    this.playClickSound();
    if (this.phase.isOver || this.isLocked) return;
    this.isLocked = true;
    const { kai } = this.dict;
    if (kai) kai.active = true;
    const dealt = this.next();
    // An empty pile stays open.
    if (!dealt.length) {
      this.isLocked = Boolean(!this.options.again);
      return;
    }
    for (const piece of dealt) this.deal(piece);
    this.count();
    this.node.after(OPEN, () => {
      this.isLocked = false;
      if (kai && this.pieces.some((piece) => !piece.active && !piece.data.place)) kai.active = false;
    });
  }

  private next(): Node[] {
    const { deals, again } = this.options;
    const hidden = this.pieces.filter((piece) => !piece.active && !piece.data.place);
    if (deals === 'all') return hidden;
    const { kai } = this.dict;
    const back = again && kai ? this.pieces.find((piece) => isLoose(piece) && hit.boxes(piece, kai, FROM)) : undefined;
    const first = hidden[0] ?? back;
    return first ? [first] : [];
  }

  private deal(piece: Node): void {
    const { deals } = this.options;
    const { x, y } = deals === 'all' ? piece.position : TO;
    const scale = this.scaleOf(piece, y);
    piece.active = true;
    piece.stopTweens();
    piece.setPosition(FROM.x, FROM.y);
    piece.scale = scale * 0.4;
    piece.zIndex = ++this.top;
    piece.tween().to(RISE, { x, y }).start();
    piece
      .tween()
      .to(RISE / 2, { scale }, { ease: 'backOut' })
      .start();
    this.tell(piece);
  }

  /** How many are still in the pile. */
  private count(): void {
    const label = this.dict.left?.get(Label);
    const left = this.pieces.filter((piece) => !piece.active && !piece.data.place).length;
    if (label) label.text = left || '空';
  }

  /** What the piece is, beside the pile. */
  private tell(piece: Node): void {
    const name = this.texts?.names?.[namesOf(piece)[0] ?? ''];
    const plate = this.dict.pieceName;
    const label = plate?.getBelow(Label);
    if (!plate || !label) return;
    plate.active = Boolean(name);
    label.text = name ?? '';
  }

  // --- the pieces -------------------------------------------------------------------------------

  protected take(piece: Node): void {
    piece.scale = Number(piece.data.scale);
    this.tell(piece);
    const { AllTime = 0 } = this.options;
    if (this.clock || !AllTime) return;
    this.clock = new LevelClock(this, AllTime, { onEnd: () => this.conclude('lost', { before: 1 }) });
    this.clock.start();
  }

  /** Pieces are small in the heap, and as large as they are wherever they are carried. */
  private scaleOf(piece: Node, y = piece.y): number {
    return Number(piece.data.scale) * (y < HEAP_TOP ? (this.options.heap ?? 1) : 1);
  }

  private letGo(piece: Node, { kind }: Gesture): boolean {
    if (kind === 'double') return true;
    this.playClickSound();
    if (this.phase.isOver) return true;
    const place = this.findPlace(piece);
    if (place) this.lay(piece, place);
    else this.leave(piece);
    return true;
  }

  /** The first free place that the piece may take and lies near enough to. */
  protected findPlace(piece: Node): Node | undefined {
    const isNear = hit.within(this.options.dis ?? 60);
    const names = namesOf(piece);
    return this.places.find(
      (place) => !place.data.piece && names.includes(place.key) && isNear(piece, place, piece.toWorld()),
    );
  }

  /** It stays where it was let go, on top of the others; at the edge it comes back into reach. */
  protected leave(piece: Node): void {
    piece.zIndex = ++this.top;
    const at = { x: clamp(piece.x, -REACH.x, REACH.x), y: clamp(piece.y, -REACH.y, REACH.y) };
    const scale = this.scaleOf(piece, at.y);
    if (at.x !== piece.x || at.y !== piece.y || scale !== piece.scaleX)
      piece
        .tween()
        .to(SNAP, { ...at, scale })
        .start();
  }

  /** From now on no other piece can take the place. */
  protected lay(piece: Node, place: Node): void {
    place.data.piece = piece;
    piece.data.place = place;
    piece.zIndex = 0;
    this.hands.release(piece);
    void this.playRemoteSound(LevelConstant.AUDIO_URL.SUC);
    const free = this.phase.hold();
    const at = piece.parent?.toLocal(place.toWorld()) ?? piece.position;
    piece
      .tween()
      .to(SNAP, { x: at.x, y: at.y, angle: place.angle })
      .call(() => {
        free();
        piece.active = false;
        this.fill(place);
      })
      .start();
  }

  /** The place shows what lies there now. */
  protected fill(place: Node): void {
    const [outline, picture] = [place.child('outline'), place.child('picture')];
    if (outline) outline.active = false;
    if (picture) picture.active = true;
    const { scaleX, scaleY } = place;
    place.scaleX = scaleX * 1.12;
    place.scaleY = scaleY * 1.12;
    place.tween().to(0.2, { scaleX, scaleY }, { ease: 'backOut' }).start();
    this.tipHelper?.delete(place);
    const { runs, patient = false, turns } = this.options;
    if (turns) place.tween().by(0.2, { angle: turns }).start();
    this.run(runs?.[place.key] ?? []);
    const done = patient ? () => this.checkWin() : undefined;
    const seconds = this.say(place.key, undefined, { hold: LINE, done, always: patient });
    if (!patient || !seconds) this.checkWin();
  }

  protected checkWin(): void {
    if (!this.pieces.every((piece) => piece.data.place)) return;
    const { closing = [], before = 2, delay } = this.options;
    this.run(closing);
    this.conclude('won', { before, delay });
  }
}

/** Equal pieces share their places: '48,49,50'. */
const namesOf = (piece: Node): string[] => piece.key.split(',');

const isLoose = (piece: Node): boolean => piece.active && !piece.data.place;
