/** A picture to complete from a strip of pieces: each one belongs on the spot of its own name. A miss costs time. */
import { boxContains, clamp, distance, type Point } from '../../engine/core/geometry.ts';
import { shuffle } from '../../engine/core/random.ts';
import type { TouchEvent } from '../../engine/input/touch.ts';
import { Label } from '../../engine/parts/Label.ts';
import { Sprite } from '../../engine/parts/Sprite.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { type Tween, tween } from '../../engine/scene/Tween.ts';
import { game } from '../../framework/services.ts';
import { LevelEvent } from '../contract.ts';
import { hit } from '../hands/hit.ts';
import { innocentAt } from '../hands/innocent.ts';
import { isFree, type Landing, Tray, type TrayOptions } from '../hands/Tray.ts';
import { LevelClock } from '../level/LevelClock.ts';
import { LevelConstant } from '../level/LevelConstant.ts';
import { nameOf } from '../level/people.ts';
import { SceneLevel } from '../level/SceneLevel.ts';
import { cheer, lossMark, rock } from '../telling/accents.ts';
import type { Step } from '../telling/Cue.ts';
import { Beside, type BesideOptions } from './Beside.ts';
import { Beyond } from './Beyond.ts';
import { isSitter, type Sits, Sitters } from './Sitters.ts';

export interface StripOptions extends BesideOptions, Pick<TrayOptions, 'waits' | 'above'> {
  /** Spots that show their piece from the start. */
  initShowNodeList?: readonly string[];
  /** Who sits in somebody else's place at the start, by that place: `{ 6: [16] }`. Whoever belongs there drives them out into the strip. */
  sits?: Sits;
  /** What comes first: `{ 7: [17] }`, piece 7 has its place after piece 17. Too early, the line '7?17' says why, '7?' whatever is missing, or '?17' to all that wait for that. */
  needs?: Readonly<Record<string, readonly (string | number)[]>>;
  /** Way by which the picture can be dragged up and down from its middle; 200 when left out. */
  touchMoveOffset?: number;
  /** How near to its spot a piece has to be let go; 60 when left out. More where people are brought to something large. */
  near?: number;
  /** Places that sound when they are filled, by sounds of their names. */
  sounds?: readonly string[];
  /** Who fits on another one's spot leaves that as it is drawn: two players, and either gong. */
  keeps?: boolean;
  /** The pieces lie in another order each time. */
  isRandomList?: boolean;
  /** Seconds of the level's own clock, if it has one, and what a miss on the picture takes off it: 10. */
  AllTime?: number;
  deductTime?: number;
  /** What else happens when a piece has its place, by its name; 'place3' is what happens when the whole group 3 is there. */
  runs?: Readonly<Record<string, readonly Step[]>>;
  /** Pieces that belong together, and may change places among themselves. */
  groups?: Readonly<Record<string, readonly (string | number)[]>>;
  /** How placed pieces look is seen when their group is complete, of all at once. */
  together?: boolean;
  /** Numbers of missing pieces at which somebody has something to say, from the highest: 'left90'. */
  counts?: readonly number[];
  /** Steps before the first move. */
  opening?: readonly Step[];
  /** The chart grows at the start, after its first picture where it has one; players may begin meanwhile. */
  grows?: boolean;
  /** When the last piece has been explained. */
  closing?: readonly Step[];
}

/** A piece is placed when it is let go nearer than this to its spot. */
const NEAR = 60;
/** A piece leaves the strip after this way up. */
const LIFT = 20;
/** Spots further up, down or aside than this from the window's middle are not well seen. */
const SEEN = 230;
const SIDE = 360;
/** Seconds after an arrival in which everybody looks at that place. */
const LOOK = 1;
/** Way toward what is out of sight when the picture shows that it can be moved. */
const GLANCE = 110;
/** Seconds of a chart's first picture, and of its fading; how much the chart grows after it. */
const FIRST = 2;
const FADE = 0.5;
const GROWN = 1.1;
/** Seconds left from which the clock beats. */
const HURRY = 10;
const RED = '#E0445A';

export class FreeDragLevel extends SceneLevel {
  options!: StripOptions;
  /** What looks as if it mattered: a line of its name says why it does not. */
  innocent: readonly string[] = [];
  protected override readonly tools: readonly string[] = ['countPlate', 'more'];
  /** The piece that was dropped last. */
  currentNode: Node | undefined;
  lblTime: Label | undefined;
  private clock!: LevelClock;
  private beside!: Beside;
  protected sitters!: Sitters;
  /** Where the card in hand lies in the strip: who makes room for its piece takes that place, and no other card moves. */
  private slot: number | undefined;
  private isTicking = false;
  private misses = 0;
  /** How many of the counts have been told. */
  private told = 0;
  /** What moves the picture by itself, until a finger does. */
  private gliding: Tween<Node> | undefined;
  /** The picture will not go on by itself after the last arrival. */
  private stay = () => {};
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

  /** Where the piece of this name belongs; for 'place3' the next free place of that group. */
  protected placeOf(name: string): Node | undefined {
    return this.dict.bg?.child(name) ?? this.groupOf(name)?.spots.find(isFree);
  }

  /** The group that a piece belongs to, or that of a tip for all of it, 'place3'. */
  protected groupOf(name: string): { group: string; spots: readonly Node[] } | undefined {
    const all = Object.entries(this.options.groups ?? {});
    const found = all.find(([group, members]) => name === `place${group}` || members.map(String).includes(name));
    return found && { group: found[0], spots: found[1].flatMap((one) => this.dict.bg?.child(String(one)) ?? []) };
  }

  /** The spots of a place, the one that is filled first in front. */
  protected seatsOf(place: string): readonly Node[] {
    return this.groupOf(`place${place}`)?.spots ?? [this.dict.bg?.child(place) ?? []].flat();
  }

  override onLevelReady(): void {
    const { initShowNodeList = [], isRandomList, waits, above, opening } = this.options;
    const { move, scrollViewUI, mm } = this.dict;
    this.coming = (this.dict.line?.children ?? []).filter((one) => !one.active);
    for (const spot of this.spots) spot.active = false;
    for (const cell of move?.children ?? []) cell.active = !initShowNodeList.includes(pieceOf(cell)?.key ?? '');
    for (const name of initShowNodeList) this.uncover(name);
    this.sitters = new Sitters(this, this.options.sits, (place) => this.seatsOf(place));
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
      onDrop: (piece, card) => {
        this.slot = move?.children.indexOf(card);
        return this.drop(piece);
      },
    });
    const { board } = this.dict;
    board?.parent?.on('move', (event: TouchEvent) => {
      if (!this.phase.isOver) board.y = this.held({ x: 0, y: board.y + event.dy }).y;
    });
    this.window?.on('start', () => this.gliding?.stop());
    this.beside = new Beside(this, () => this.checkWin());
    this.refreshCount();
    this.useWordTips();
    this.begin(opening);
    this.look();
  }

  /** What waits for its piece out of sight. */
  private get beyond(): Beyond | undefined {
    return this.dict.more?.get(Beyond);
  }

  /** The first look at the picture: a chart opens and grows, and whatever is larger than its window shows that it can be moved. */
  private look(): void {
    const { beyond, window } = this;
    const { map, show } = this.dict;
    if (beyond) {
      beyond.window = window;
      beyond.waiting = () => this.spots.filter(isFree);
      beyond.bring = (spot) => this.glideTo(spot);
    }
    const grow = () => {
      if (!map || !this.options.grows) this.glance();
      else if (!this.phase.wasUsed) this.glide({ scale: map.scaleX * GROWN, y: map.y * GROWN }, () => this.glance());
    };
    if (!show) this.node.after(FADE, grow);
    else
      show
        .tween()
        .delay(FIRST)
        .to(FADE, { opacity: 0 })
        .call(() => {
          show.active = false;
          grow();
        })
        .start();
  }

  /** Toward the nearest place out of sight, and back. */
  private glance(): void {
    const [next] = this.beyond?.hidden ?? [];
    const { picture, window } = this;
    if (!next || !picture || !window || this.phase.wasUsed) return;
    const at = window.toLocal(next.toWorld());
    const { x, y } = picture;
    const share = GLANCE / Math.hypot(this.dict.map ? at.x : 0, at.y);
    const aside = this.held({ x: x - at.x * share, y: y - at.y * share });
    this.glide(aside, () => this.glide({ x, y }));
  }

  /** What is moved in the window: a tall board, or a chart. */
  private get picture(): Node | undefined {
    return this.dict.map ?? this.dict.board;
  }

  /** The nearest place that the picture may take. */
  private held({ x, y }: Point): Point {
    const { window } = this;
    const { map } = this.dict;
    const { touchMoveOffset = 200 } = this.options;
    const room = (length = 0, seen = 0) => Math.max((length * (map?.scaleX ?? 1) - seen) / 2, 0);
    const [wide, high] = map
      ? [room(map.width, window?.width), room(map.height, window?.height)]
      : [0, touchMoveOffset];
    return { x: clamp(x, -wide, wide), y: clamp(y, -high, high) };
  }

  /** The spot of a piece, and not its card, which bears the same name. */
  override get tipTarget(): Node | undefined {
    return this.placeOf(String(this.tipHelper?.next)) ?? super.tipTarget;
  }

  /** The next tip; its spot is brought into sight. */
  override func_getTips(): string | undefined {
    const spot = this.placeOf(String(this.tipHelper?.next));
    this.gliding?.stop();
    this.stay();
    const at = spot && this.window?.toLocal(spot.toWorld());
    const isFar = at && (Math.abs(at.y) > SEEN || Math.abs(at.x) > SIDE);
    if (isFar && !this.dict.imgParentNode) this.glideTo(spot);
    return super.func_getTips();
  }

  /** Moves the picture until a spot is in the middle of the window, as far as it goes. */
  protected glideTo(spot: Node): void {
    const { picture } = this;
    if (!picture) return;
    const { x, y } = picture.toLocal(spot.toWorld());
    this.glide(this.held({ x: -x * picture.scaleX, y: -y * picture.scaleY }));
  }

  private glide(end: { x?: number; y?: number; scale?: number }, done = () => {}): void {
    this.gliding?.stop();
    this.gliding = this.picture?.tween().to(0.5, end, { ease: 'quadInOut' }).call(done).start();
  }

  /** When everything in sight is full, the picture goes on to where the next piece belongs. */
  private lead(): void {
    const { window, phase } = this;
    if (phase.isOver || !window || this.dict.mm?.children.length) return;
    const open = this.spots.filter(isFree);
    if (open.some((spot) => boxContains(window.worldBox(), spot.toWorld()))) return;
    const card = this.dict.move?.children.find((one) => one.active);
    const next = (card && this.placeOf(pieceOf(card)?.key.split(',')[0] ?? '')) ?? open[0];
    if (next) this.glideTo(next);
  }

  /** What is aimed at stays where it is. */
  private take(): void {
    this.gliding?.stop();
    this.startCountDown();
  }

  private drop(piece: Node): false | Landing {
    this.currentNode = piece;
    this.playClickSound();
    const spot = this.spotFor(piece);
    const { window } = this;
    const isInside = !window || boxContains(window.worldBox(), piece.toWorld());
    const early = spot && isInside && this.reasonToWait(piece.key.split(',')[0] ?? '');
    if (early) {
      this.say(early);
      return false;
    }
    if (spot && isInside) {
      void this.playRemoteSound(LevelConstant.AUDIO_URL.SUC);
      const own = piece.key.split(',')[0] ?? '';
      const picture = piece.get(Sprite)?.picture;
      return { on: this.landing(spot), arrived: () => this.fill(spot, own, picture) };
    }
    const others = this.innocent.filter((name) => !isSitter(name));
    const other = isInside && innocentAt(this, others, piece.toWorld());
    if (other) this.say(other);
    else if (isInside) this.missed();
    return false;
  }

  /** The line that says what has to have its place before this piece. */
  private reasonToWait(piece: string): string | undefined {
    const isThere = (name: string) => this.spots.some((one) => one.active && (one.data.piece ?? one.key) === name);
    const first = this.options.needs?.[piece]?.map(String).find((name) => !isThere(name));
    if (!first) return undefined;
    return this.firstLine(`${piece}?${first}`, `${piece}?`) ?? `?${first}`;
  }

  /** Where a piece glides before its spot shows it. */
  protected landing(spot: Node): Node {
    return spot;
  }

  /** The nearest empty spot that the piece belongs on; one called '5,9' fits two of them. */
  protected spotFor(piece: Node): Node | undefined {
    const names = piece.key.split(',');
    const far = (spot: Node) => distance(spot.toWorld(), piece.toWorld());
    const isNear = hit.within(this.options.near ?? NEAR);
    const free = this.spots.filter(
      (spot) => isFree(spot) && names.includes(spot.key) && isNear(piece, spot, piece.toWorld()),
    );
    return free.sort((one, other) => far(one) - far(other))[0];
  }

  /**
   * Lines that answer pieces in wrong places: '7@3' piece 7 in place 3, '@3' anything there, and 'no1', 'no2' in turn;
   * '7?3', '7?' and '?3' those that come too early; 'all' says that something is still to be done by hand.
   */
  get refusals(): string[] {
    return this.linesLike(/^(no\d+|all)$|[@?]/);
  }

  /** The place on which a piece was let go where it does not belong. */
  protected placeUnder(piece: Node): string | undefined {
    const far = (spot: Node) => distance(spot.toWorld(), piece.toWorld());
    const [spot] = this.spots
      .filter((one) => hit.within(NEAR)(piece, one, piece.toWorld()))
      .sort((one, other) => far(one) - far(other));
    return spot && (this.groupOf(spot.key)?.group ?? spot.key);
  }

  /** What is wrong with this piece, or with any, in the place where it was let go. */
  private answerTo(piece: Node): string | undefined {
    const place = this.placeUnder(piece);
    return this.firstLine(`${piece.key.split(',')[0]}@${place}`, `@${place}`);
  }

  /** A piece was let go on the picture where it does not belong. */
  protected missed(): void {
    const { refusals, currentNode: piece } = this;
    const others = refusals.filter((line) => line.startsWith('no'));
    const line =
      (piece && (this.answerTo(piece) ?? innocentAt(this, this.innocent, piece.toWorld()))) ??
      others[this.misses++ % others.length];
    if (line) this.say(line);
    this.dealDeductTime();
  }

  /** A piece has arrived, and its spot shows it. */
  protected arrived(name: string): void {
    this.tipHelper?.delete(name);
    this.say(name);
    this.refreshCount();
    this.count(name);
    this.stay();
    this.stay = this.node.after(LOOK, () => this.lead());
    const { group, spots = [] } = this.groupOf(name) ?? {};
    if (group === undefined) return;
    this.greet(spots);
    if (spots.every((spot) => spot.active)) this.complete(group, spots);
  }

  /** Those who are there already make room with a hop, and each newcomer sounds a note higher. */
  private greet(spots: readonly Node[]): void {
    const there = spots.filter((spot) => spot.active);
    const note = Math.max(9 - spots.length + there.length, 1);
    this.node.after(0.2, () => this.playEffect(`note${note}`));
    if (there.length < spots.length) cheer(there.flatMap((spot) => spot.child('photo') ?? []));
  }

  /** Somebody counts along where the piece has nothing to say itself. */
  private count(name: string): void {
    const next = this.options.counts?.[this.told];
    const missing = this.spots.filter((spot) => !spot.active).length;
    if (next === undefined || this.texts?.lines?.[name] || missing > next) return;
    this.told++;
    this.say(`left${next}`);
  }

  /** All of a group are there. */
  private complete(group: string, spots: readonly Node[]): void {
    const { runs, together } = this.options;
    this.tipHelper?.delete(`place${group}`);
    for (const spot of together ? spots : []) {
      const photo = spot.child('photo')?.get(Sprite);
      const looks = this.dict.looks?.child(String(spot.data.piece))?.getBelow(Sprite)?.picture;
      if (photo && looks) photo.picture = looks;
    }
    // When nobody is missing any more, all are glad at once.
    if (!this.isComplete) cheer(spots.flatMap((spot) => spot.child('photo') ?? []));
    this.run(runs?.[`place${group}`] ?? []);
  }

  /** How many are still missing, where the picture says so. */
  private refreshCount(): void {
    const label = this.dict.countLabel?.get(Label);
    if (label) label.text = `还差${this.spots.filter((spot) => !spot.active).length}位`;
  }

  /** What shows how a piece looks once it is placed, if that differs. */
  protected looksOf(name: string): Node | undefined {
    return this.options.together ? undefined : this.dict.bg?.child(name);
  }

  /** A piece on another one's spot is seen there itself. */
  protected fill(spot: Node, own: string, picture: Sprite['picture']): void {
    spot.active = true;
    spot.data.piece = own;
    this.beside.note(own);
    this.sitters.rise(spot, this.slot);
    this.slot = undefined;
    this.uncover(spot.key);
    const photo = spot.child('photo')?.get(Sprite);
    const looks = this.looksOf(own);
    const seen = (looks?.data.own as typeof picture) ?? looks?.getBelow(Sprite)?.picture ?? picture;
    if (photo && seen && own !== spot.key && !this.options.keeps) {
      // Whoever belongs here may still come to sit elsewhere.
      spot.data.own ??= photo.picture;
      photo.picture = seen;
    }
    spot.scale = 1.1;
    spot.tween().to(0.2, { scale: 1 }, { ease: 'backOut' }).start();
    if (this.isComplete) this.foresee(this.options.closing);
    if (this.options.sounds?.includes(spot.key)) this.playSound(spot.key);
    this.arrived(own);
    const { lines, names } = this.texts ?? {};
    const speaks = names?.[own] === nameOf(lines?.[own]?.[0] ?? '');
    if (speaks && photo) rock(photo.node, this.secondsOf(own));
    this.run(this.options.runs?.[own] ?? []);
    if (this.isFull) this.node.after(this.secondsOf(own), () => this.askForMore());
    this.checkWin();
  }

  /** Everybody has his place; what is still to be done by hand comes into sight. */
  private askForMore(): void {
    const thing = this.find(this.beside.next ?? '');
    if (!thing) return;
    this.say('all');
    this.glideTo(thing);
  }

  private get isFull(): boolean {
    return this.spots.every((one) => one.active);
  }

  protected get isComplete(): boolean {
    return this.beside.isDone && this.isFull;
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
    for (const note of this.dict.line?.children ?? []) if (note.key.split(',').includes(name)) this.turn(note);
  }

  /** A link between two draws itself from whoever has come to the other end. */
  private turn(note: Node): void {
    const isLink = this.coming.includes(note);
    const ribbon = isLink && !note.active ? note.get(Sprite) : undefined;
    note.active = isLink;
    if (!ribbon?.fill) return;
    ribbon.fillShare = 0;
    tween<Sprite>(ribbon, note).to(0.35, { fillShare: 1 }, { ease: 'quadOut' }).start();
  }

  // --- the level's own seconds ------------------------------------------------------------------

  /** Begins with the level's first frame, so that a shell which keeps the time itself stops it with its clock reset. */
  private initCountDown(): void {
    const { AllTime = 0 } = this.options;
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

  /** Where the shell keeps the time, nothing else does: no clock out of sight loses a level. */
  private startCountDown(): void {
    if (this.isTicking || this.clock.left <= 0 || !this.useCoundDown) return;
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

  /** Takes time off the clock that is seen, with a red mark where the miss happened. */
  dealDeductTime(): void {
    const { deductTime = 10 } = this.options;
    const { clock, currentNode } = this;
    const layer = this.dict.game;
    if (!this.lblTime || !deductTime || !layer || !currentNode || clock.left <= 0) return;
    lossMark(layer, currentNode, `-${deductTime}`);
    clock.left = Math.max(clock.left - deductTime, 0);
    if (!this.useCoundDown) game.channel.emit(LevelEvent.reduceTime10);
    else if (this.isTicking) this.showTime(clock.left);
    if (clock.left > 0) return;
    clock.stop();
    this.fail(1);
  }

  protected fail(seconds: number): void {
    this.conclude('lost', { before: seconds, wordsAfter: 0 });
  }
}

export const pieceOf = (cell: Node): Node | undefined => cell.child('piece')?.children[0] ?? undefined;
