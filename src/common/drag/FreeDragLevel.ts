/** A picture to complete from a strip of pieces: each one belongs on the spot of its own name. A miss costs time. */
import { boxContains, clamp, distance } from '../../engine/core/geometry.ts';
import { shuffle } from '../../engine/core/random.ts';
import type { TouchEvent } from '../../engine/input/touch.ts';
import { Label } from '../../engine/parts/Label.ts';
import { Sprite } from '../../engine/parts/Sprite.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { game } from '../../framework/services.ts';
import { hit } from '../hands/hit.ts';
import { isFree, type Landing, Tray, type TrayOptions } from '../hands/Tray.ts';
import { LevelClock } from '../level/LevelClock.ts';
import { LevelConstant } from '../level/LevelConstant.ts';
import { nameOf } from '../level/people.ts';
import { SceneLevel } from '../level/SceneLevel.ts';
import { cheer, lossMark, rock } from '../telling/accents.ts';
import type { Step } from '../telling/Cue.ts';

export interface StripOptions extends Pick<TrayOptions, 'waits' | 'above'> {
  /** Spots that show their piece from the start. */
  initShowNodeList?: readonly string[];
  /** Way by which the picture can be dragged up and down from its middle; 200 when left out. */
  touchMoveOffset?: number;
  /** Pieces that sound when they arrive, by sounds of their names. */
  sounds?: readonly string[];
  /** The pieces lie in another order each time. */
  isRandomList?: boolean;
  /** Seconds of the level's own clock, 60 when left out, and what a miss on the picture takes off it: 10. */
  AllTime?: number;
  deductTime?: number;
  /** Lines that answer pieces in wrong places, in turn. */
  refusals?: readonly string[];
  /** What else happens when a piece has its place, by its name. */
  runs?: Readonly<Record<string, readonly Step[]>>;
  /** When the last piece has been explained. */
  closing?: readonly Step[];
}

/** A piece is placed when it is let go nearer than this to its spot. */
const NEAR = 60;
/** A piece leaves the strip after this way up. */
const LIFT = 20;
/** Spots further than this from the window's middle are not well seen. */
const SEEN = 230;
/** Seconds left from which the clock beats. */
const HURRY = 10;
const RED = '#E0445A';

export class FreeDragLevel extends SceneLevel {
  options!: StripOptions;
  protected override readonly tools: readonly string[] = ['countPlate'];
  /** The piece that was dropped last. */
  currentNode: Node | undefined;
  lblTime: Label | undefined;
  private clock!: LevelClock;
  private isTicking = false;
  private misses = 0;
  /** Links that come with a piece; other notes go with it. */
  private coming: readonly Node[] = [];

  /** 0 while the level is played, 1 once it is won. */
  override get state(): number {
    return this.ending.decided === 'won' ? 1 : 0;
  }

  /** Seconds left on the level's own clock. */
  get AllTime(): number {
    return this.clock.left;
  }

  override onLevelStart(): void {
    this.initCountDown();
  }

  /** The part of the picture that is seen, and where a miss counts. */
  protected get window(): Node | undefined {
    return this.dict.seat ?? this.dict.imgParentNode;
  }

  /** Everything that has to be filled. */
  protected get spots(): readonly Node[] {
    return this.dict.bg?.children ?? [];
  }

  /** Where the piece of this name belongs. */
  protected placeOf(name: string): Node | undefined {
    return this.dict.bg?.child(name);
  }

  override onLevelReady(): void {
    const { initShowNodeList = [], isRandomList, waits, above } = this.options;
    const { move, scrollViewUI, mm } = this.dict;
    this.coming = (this.dict.line?.children ?? []).filter((one) => !one.active);
    for (const spot of this.spots) spot.active = false;
    for (const cell of move?.children ?? []) cell.active = !initShowNodeList.includes(pieceOf(cell)?.key ?? '');
    for (const name of initShowNodeList) this.uncover(name);
    if (isRandomList && move) for (const cell of shuffle([...move.children], game.host.random)) move.addChild(cell);
    new Tray({
      lists: scrollViewUI ? [scrollViewUI] : [],
      layer: mm ?? this.node,
      phase: this.phase,
      pieceOf,
      lift: LIFT,
      loose: true,
      waits,
      above,
      onTake: () => this.take(),
      onDrop: (piece) => this.drop(piece),
    });
    const { board } = this.dict;
    board?.parent?.on('move', (event: TouchEvent) => {
      if (!this.phase.isOver) board.y = this.held(board.y + event.dy);
    });
    this.refreshCount();
    this.useWordTips();
    this.begin();
  }

  /** How far the picture may be dragged up and down. */
  private held(y: number): number {
    const { touchMoveOffset = 200 } = this.options;
    return clamp(y, -touchMoveOffset, touchMoveOffset);
  }

  /** The spot of a piece, and not its card, which bears the same name. */
  override get tipTarget(): Node | undefined {
    return this.placeOf(String(this.tipHelper?.next)) ?? super.tipTarget;
  }

  /** The next tip; its spot is brought into sight. */
  override func_getTips(): string | undefined {
    const { board } = this.dict;
    const spot = this.placeOf(String(this.tipHelper?.next));
    if (board && spot && Math.abs(board.y + spot.y) > SEEN) this.glideTo(spot);
    return super.func_getTips();
  }

  /** Moves a tall picture until a spot is in the middle of the window, as far as it goes. */
  protected glideTo({ y }: Node): void {
    const { board, map, imgParentNode: window } = this.dict;
    const room = map && window ? Math.max((map.height * map.scaleY - window.height) / 2, 0) : 0;
    const end = map ? clamp(-y * map.scaleY, -room, room) : this.held(-y);
    (map ?? board)?.tween().to(0.5, { y: end }, { ease: 'quadInOut' }).start();
  }

  /** What is aimed at stays where it is. */
  private take(): void {
    for (const picture of [this.dict.board, this.dict.map]) picture?.stopTweens();
    this.startCountDown();
  }

  private drop(piece: Node): false | Landing {
    this.currentNode = piece;
    this.playClickSound();
    const spot = this.spotFor(piece);
    const { window } = this;
    const isInside = !window || boxContains(window.worldBox(), piece.toWorld());
    if (spot && isInside) {
      void this.playRemoteSound(LevelConstant.AUDIO_URL.SUC);
      const own = piece.key.split(',')[0] ?? '';
      const picture = piece.get(Sprite)?.picture;
      return { on: spot, arrived: () => this.fill(spot, own, picture) };
    }
    if (isInside) this.missed();
    return false;
  }

  /** The nearest empty spot that the piece belongs on; one called '5,9' fits two of them. */
  protected spotFor(piece: Node): Node | undefined {
    const names = piece.key.split(',');
    const far = (spot: Node) => distance(spot.toWorld(), piece.toWorld());
    const free = this.spots.filter(
      (spot) => isFree(spot) && names.includes(spot.key) && hit.within(NEAR)(piece, spot, piece.toWorld()),
    );
    return free.sort((one, other) => far(one) - far(other))[0];
  }

  /** A piece was let go on the picture where it does not belong. */
  protected missed(): void {
    const { refusals = [] } = this.options;
    const line = refusals[this.misses++ % refusals.length];
    if (line) this.say(line);
    this.dealDeductTime();
  }

  /** A piece has arrived, and its spot shows it. */
  protected arrived(name: string): void {
    this.tipHelper?.delete(name);
    if (this.options.sounds?.includes(name)) this.playSound(name);
    this.say(name);
    this.refreshCount();
  }

  /** How many are still missing, where the picture says so. */
  private refreshCount(): void {
    const label = this.dict.countLabel?.get(Label);
    if (label) label.text = `还差${this.spots.filter((spot) => !spot.active).length}位`;
  }

  /** What shows how a piece looks once it is placed, if that differs. */
  protected looksOf(name: string): Node | undefined {
    return this.dict.bg?.child(name);
  }

  /** A piece on another one's spot is seen there itself. */
  private fill(spot: Node, own: string, picture: Sprite['picture']): void {
    spot.active = true;
    spot.data.piece = own;
    this.uncover(spot.key);
    const photo = spot.child('photo')?.get(Sprite);
    const looks = this.looksOf(own)?.getBelow(Sprite)?.picture ?? picture;
    if (photo && looks && own !== spot.key) photo.picture = looks;
    spot.scale = 1.1;
    spot.tween().to(0.2, { scale: 1 }, { ease: 'backOut' }).start();
    if (this.isComplete) this.foresee(this.options.closing);
    this.arrived(own);
    const { lines, names } = this.texts ?? {};
    const speaks = names?.[own] === nameOf(lines?.[own]?.[0] ?? '');
    if (speaks && photo) rock(photo.node, this.secondsOf(own));
    this.run(this.options.runs?.[own] ?? []);
    this.checkWin();
  }

  protected get isComplete(): boolean {
    return this.spots.every((one) => one.active);
  }

  protected checkWin(): void {
    if (this.phase.isOver || !this.isComplete) return;
    cheer(this.spots.flatMap((spot) => spot.child('photo') ?? []));
    this.conclude('won', { closing: this.options.closing });
  }

  /** Shows a piece on its spot. Its notes go and its links come; one may belong to several spots: '27,28'. */
  protected uncover(name: string): void {
    const spot = this.dict.bg?.child(name);
    if (spot) spot.active = true;
    for (const note of this.dict.line?.children ?? [])
      if (note.key.split(',').includes(name)) note.active = this.coming.includes(note);
  }

  // --- the level's own seconds ------------------------------------------------------------------

  /** Begins with the level's first frame, so that a shell which keeps the time itself stops it with its clock reset. */
  private initCountDown(): void {
    const { AllTime = 60 } = this.options;
    this.lblTime = this.dict.lblTime?.get(Label);
    this.clock = new LevelClock(this, AllTime, {
      onTick: (left) => this.showTime(left),
      onEnd: () => this.fail(1),
    });
    if (this.lblTime) this.lblTime.node.active = AllTime > 0;
    if (!this.clockWaits) this.startCountDown();
  }

  /** The clock begins with the first piece taken. */
  protected get clockWaits(): boolean {
    return false;
  }

  private startCountDown(): void {
    if (this.isTicking || this.clock.left <= 0) return;
    this.isTicking = true;
    this.clock.start();
  }

  private showTime(left: number): void {
    const label = this.lblTime;
    if (!label) return;
    if (left > 0) label.text = left;
    else label.node.opacity = 0;
    if (left > HURRY || label.colour === RED) return;
    label.colour = RED;
    const { node } = label;
    node
      .tween()
      .repeat(node.tween().to(0.5, { scale: 1.2 }).to(0.5, { scale: 1 }))
      .start();
  }

  /** Takes time off for a miss, with a red mark where it happened. */
  dealDeductTime(): void {
    const { deductTime = 10 } = this.options;
    const { clock, currentNode } = this;
    const layer = this.dict.game;
    if (!this.lblTime || !deductTime || !layer || !currentNode || clock.left <= 0) return;
    lossMark(layer, currentNode, `-${deductTime}`);
    clock.left = Math.max(clock.left - deductTime, 0);
    if (clock.left > 0) return;
    clock.stop();
    this.fail(1);
  }

  protected fail(seconds: number): void {
    this.conclude('lost', { before: seconds, wordsAfter: 0 });
  }
}

export const pieceOf = (cell: Node): Node | undefined => cell.child('piece')?.children[0] ?? undefined;
