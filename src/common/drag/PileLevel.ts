/** Things dragged to places of their own in a scene. They come out of a pile, one by one or all at once, or lie there from the start. */
import { clamp, distance, type Point } from '../../engine/core/geometry.ts';
import { shuffle } from '../../engine/core/random.ts';
import { Label } from '../../engine/parts/Label.ts';
import { Node } from '../../engine/scene/Node.ts';
import { game } from '../../framework/services.ts';
import { type Gesture, Hands } from '../hands/Hands.ts';
import { type Hit, hit } from '../hands/hit.ts';
import { innocentAt } from '../hands/innocent.ts';
import { LevelClock } from '../level/LevelClock.ts';
import { LevelConstant } from '../level/LevelConstant.ts';
import { SceneLevel } from '../level/SceneLevel.ts';
import { hop, type Step, say } from '../telling/Cue.ts';
import { Beside, type BesideOptions } from './Beside.ts';
import { type Dealing, Dispenser, isLoose } from './Dispenser.ts';
import { Panorama } from './Panorama.ts';

export interface PileOptions extends Dealing, BesideOptions {
  /** A piece is placed when it is let go nearer than this to its place; 60 when left out. */
  dis?: number;
  /**
   * Pieces that belong together, by the name of their group. When all of them have their places, the group's lines are said:
   * '4', '4b', '4c'. Where the scene has areas of these names, anywhere in the right one is near enough.
   */
  groups?: Readonly<Record<string, readonly (string | number)[]>>;
  /** Groups of things that are alike: once one has found its place, the others follow by themselves. */
  follow?: readonly (string | number)[];
  /** Who belongs together, whatever groups they are in: the first one that has a place calls the others, who say nothing. */
  friends?: readonly (readonly (string | number)[])[];
  /** Pieces say their line when they are taken up, not when they have their place. */
  early?: boolean;
  /** Degrees by which a piece leans in the hand. */
  leans?: number;
  /** What follows when a place is filled, by its name; 'place3' is what happens when the whole group 3 is there. */
  runs?: Readonly<Record<string, readonly Step[]>>;
  opening?: readonly Step[];
  /** When the last piece has been explained. */
  closing?: readonly Step[];
  /** Pieces that are not in the pile: they stand in the picture from the start, and nobody says that they belong to it. */
  around?: readonly (string | number)[];
  /** Size of pieces while they lie in the heap at the lower edge. */
  heap?: number;
  /** Seconds of the level's own clock, which begins with the first touch of a piece; the shell's own takes its place. */
  AllTime?: number;
  /**
   * Everybody lies in somebody else's place: whoever comes home drives out who is there, and that one waits at this height.
   * Places refuse all others with the line 'not3', which is a clue.
   */
  outside?: number;
  /** What has to be there before a place takes its piece: other places, or the `done` of a rule. Until then the line '3?' says why not, or that of what is missing. */
  needs?: Readonly<Record<string, readonly (string | number)[]>>;
}

const SNAP = 0.1;
const LEAN = 0.15;
/** Seconds of a refused piece's way back, and of the way out of somebody else's place. */
const BACK = 0.25;
const OUT = 0.45;
/** Half the width and height within which loose pieces stay. */
const REACH = { x: 330, y: 430 };
/** Pieces keep so far below the arrows of a wide picture. */
const ARROW = 80;
/** Smallest side of what a finger can hit. */
const FINGER = 68;
/** Distance of those who wait outside, and how many of them stand in a row. */
const WAITING = 92;
const ROW = 7;
/** Highest drawing order that pieces have before anybody touches them. */
const HEAP = 30;
/** Below this height pieces lie in the heap. */
const HEAP_TOP = -230;

export class PileLevel extends SceneLevel {
  options!: PileOptions;
  /** What looks as if it mattered: a line of its name says why it does not. */
  innocent: readonly string[] = [];
  protected override readonly tools = ['btn', 'kai', 'leftPlate', 'pieceName', 'west', 'east'];
  protected pieces: readonly Node[] = [];
  protected places: readonly Node[] = [];
  protected hands!: Hands;
  /** Highest drawing order handed out so far: what was touched last lies on top. */
  private top = HEAP;
  private pan!: Panorama;
  private beside!: Beside;
  private clock: LevelClock | undefined;
  private misses = 0;
  /** Lives as long as a group's lines go on. */
  private talking: Node | undefined;

  override onLevelReady(): void {
    const { bg, root0 } = this.dict;
    this.pieces = [...(bg?.children ?? [])];
    this.places = [...(root0?.children ?? [])];
    const { deals = 'one', around = [], opening } = this.options;
    this.hands = new Hands({
      phase: this.phase,
      onTake: (piece) => this.take(piece),
      onGesture: (piece, gesture) => this.letGo(piece, gesture),
    });
    for (const piece of this.pieces) {
      piece.data.scale = piece.scaleX;
      piece.scale = this.scaleOf(piece);
      piece.active = deals === 'open' || around.map(String).includes(piece.key);
      this.hands.bind(piece, { drag: true, back: 'stays' });
    }
    if (deals === 'all') this.mix();
    new Dispenser(this, this.pieces, this.options, (piece, y) => {
      if (deals === 'one') this.makeWay(piece, y);
      piece.zIndex = ++this.top;
      this.tell(piece);
      return this.scaleOf(piece, y);
    });
    this.pan = new Panorama(this, this.hands);
    this.useCircleTips((id) => this.placeOf(id), root0);
    this.beside = new Beside(this, () => this.checkWin());
    this.begin(opening);
  }

  /** The heap lies in another order each time. */
  private mix(): void {
    const places = shuffle(
      this.pieces.map(({ x, y, zIndex }) => ({ x, y, zIndex })),
      game.host.random,
    );
    for (const [i, piece] of this.pieces.entries()) Object.assign(piece, places[i]);
  }

  /** Tips speak first of what can be done now, and of that what is already out of the pile. */
  override func_getTips(): string | undefined {
    const isOut = (place: Node) => this.pieces.some((piece) => isLoose(piece) && namesOf(piece).includes(place.key));
    const worth = ({ target }: { target: Node }) => Number(!this.lackedBy(target).length) * 2 + Number(isOut(target));
    this.tipHelper?.greens.sort((a, b) => worth(b) - worth(a));
    const next = this.tipHelper?.greens[0]?.target;
    if (next) this.pan.reveal(next);
    return super.func_getTips();
  }

  protected placeOf(name: string): Node | undefined {
    return this.places.find((place) => place.key === name);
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

  protected take(piece: Node): void {
    piece.scale = Number(piece.data.scale);
    piece.data.from = piece.position;
    this.tell(piece);
    const { leans = 0, early } = this.options;
    if (early) this.say(piece.key);
    if (leans) piece.tween().to(LEAN, { angle: leans }).start();
    this.startTime();
  }

  /** Begins the level's own seconds, once; where the shell keeps the time, no clock out of sight loses a level. */
  protected startTime(): void {
    const { AllTime = 0 } = this.options;
    if (this.clock || !AllTime || !this.useCoundDown) return;
    this.clock = new LevelClock(this, AllTime, { onEnd: () => this.conclude('lost', { before: 1 }) });
    this.clock.start();
  }

  /** Pieces are small in the heap, and as large as they are wherever they are carried. */
  private scaleOf(piece: Node, y = piece.y): number {
    const share = y < HEAP_TOP ? (this.options.heap ?? 1) : 1;
    piece.leastTouch = FINGER / (Number(piece.data.scale) * share);
    return Number(piece.data.scale) * share;
  }

  protected letGo(piece: Node, { kind }: Gesture): boolean {
    if (kind === 'double') return true;
    this.playClickSound();
    if (this.phase.isOver) return true;
    const place = this.findPlace(piece);
    const [lacks] = place ? this.lackedBy(place) : [];
    if (lacks !== undefined) {
      this.urge(this.thingOf(lacks), [place?.key ?? '', String(lacks)]);
      this.sendBack(piece);
    } else if (place) this.lay(piece, place);
    else if ((kind === 'tap' && this.options.outside === undefined) || !this.refuse(piece)) {
      const other = innocentAt(this, this.innocent, piece.toWorld());
      if (other) this.say(this.answerOf(piece, other) ?? other);
      this.leave(piece);
    }
    return true;
  }

  /** What a place still waits for. */
  lackedBy({ key }: Node): readonly (string | number)[] {
    return (this.options.needs?.[key] ?? []).filter((step) => !this.beside.hasDone(String(step)));
  }

  /** What has to be done first: something in the picture, or a place whose piece is for the player to find; where no place is seen, the piece. */
  private thingOf(step: string | number): Node | undefined {
    const name = String(step);
    const on = this.options.rules?.find(({ done }) => done === name)?.on;
    if (on) return this.find(on);
    const outline = this.placeOf(name)?.child('outline');
    return outline ?? this.pieces.find((piece) => isLoose(piece) && namesOf(piece).includes(name));
  }

  /** The line '5@3' is for piece 5 alone, put onto place or thing 3. */
  private answerOf(piece: Node, there: string): string | undefined {
    return this.firstLine(...namesOf(piece).map((name) => `${name}@${there}`));
  }

  /** Lines that answer, in turn, what has no answer of its own: 'no1', 'no2'. */
  private get general(): string[] {
    return this.linesLike(/^no\d+$/);
  }

  /** Such lines of pieces and things that there are: answers which no play may come to. */
  get refusals(): string[] {
    const { checkArea, bg } = this.dict;
    const known = (name: string) =>
      this.innocent.includes(name) || Boolean(this.placeOf(name) ?? checkArea?.child(name) ?? bg?.child(name));
    const single = this.linesLike(/@/).filter((line) => line.split('@').every(known));
    return [...this.general, ...single, ...(checkArea?.children ?? []).map(({ key }) => `not${key}`)];
  }

  /** Whose place it is says so, and the piece goes back to where it was. */
  protected refuse(piece: Node): boolean {
    const { outside, dis = 60 } = this.options;
    const area = this.dict.checkArea?.children.find((one) => hit.anchor(piece, one, piece.toWorld()));
    const reason = area && (this.answerOf(piece, area.key) ?? `not${area.key}`);
    if (reason && this.texts?.lines?.[reason]) {
      this.say(reason);
      this.sendBack(piece);
      return true;
    }
    const away = (place: Node) => distance(place.toWorld(), piece.toWorld());
    const [theirs] = this.places
      .filter((place) => hit.within(dis)(piece, place, piece.toWorld()))
      .sort((a, b) => Number(Boolean(a.data.piece)) - Number(Boolean(b.data.piece)) || away(a) - away(b));
    if (!theirs) return false;
    const own = this.answerOf(piece, theirs.key) ?? `not${theirs.key}`;
    const { general } = this;
    const line = this.texts?.lines?.[own] ? own : general[this.misses++ % general.length];
    if (outside === undefined && !line) return false;
    hop(theirs);
    this.say(line ?? own);
    this.sendBack(piece);
    return true;
  }

  protected sendBack(piece: Node): void {
    this.playEffect('goback');
    const { x, y } = piece.data.from as Point;
    piece
      .tween()
      .to(BACK, { x, y, angle: 0, scale: this.scaleOf(piece, y) }, { ease: 'quadOut' })
      .start();
  }

  /** Who lies in a place that belongs to another one has to wait outside. */
  private clear(place: Node): void {
    const { outside, dis = 60 } = this.options;
    if (outside === undefined) return;
    for (const piece of this.pieces)
      if (isLoose(piece) && hit.within(dis)(piece, place, piece.toWorld())) this.sendAside(piece, outside);
  }

  /** What still lies where the next piece comes to steps aside. */
  private makeWay(next: Node, y: number): void {
    for (const piece of this.pieces)
      if (piece !== next && isLoose(piece) && distance(piece.position, { x: 0, y }) < WAITING / 2)
        this.sendAside(piece, y, [{ x: 0, y }]);
  }

  /** To the first free seat of a row at this height. */
  private sendAside(piece: Node, height: number, taken: readonly Point[] = []): void {
    const others = this.pieces.filter((one) => one !== piece && isLoose(one)).map(({ position }) => position);
    const seats = Array.from({ length: ROW }, (_, i): Point => ({ x: (i - (ROW - 1) / 2) * WAITING, y: height }));
    // Who steps aside goes as far as there is room.
    if (taken.length) seats.sort((one, other) => Math.abs(other.x) - Math.abs(one.x));
    const free = seats.find((seat) => [...others, ...taken].every((one) => distance(one, seat) > WAITING / 2));
    const { x, y } = free ?? { x: 0, y: height };
    piece.zIndex = ++this.top;
    piece.tween().to(OUT, { x, y }, { ease: 'quadInOut' }).start();
  }

  /** The first free place that the piece may take and lies near enough to. */
  protected findPlace(piece: Node): Node | undefined {
    const { dis = 60 } = this.options;
    const names = namesOf(piece);
    const area = this.dict.checkArea?.child(this.groupOf(names)?.[0] ?? '');
    if (this.dict.checkArea && !(area && hit.anchor(piece, area, piece.toWorld()))) return undefined;
    const isNear: Hit = area ? () => true : hit.within(dis);
    return this.places.find(
      (place) => !place.data.piece && names.includes(place.key) && isNear(piece, place, piece.toWorld()),
    );
  }

  private groupOf(names: readonly string[]): [name: string, members: string[]] | undefined {
    const groups = Object.entries(this.options.groups ?? {}).map(([name, list]): [string, string[]] => [
      name,
      list.map(String),
    ]);
    return groups.find(([, members]) => members.some((member) => names.includes(member)));
  }

  /** It stays where it was let go, on top of the others; at the edge it comes back into reach. */
  protected leave(piece: Node): void {
    piece.zIndex = ++this.top;
    const high = this.dict.west ? this.dict.west.y - ARROW : REACH.y;
    const at = { x: clamp(piece.x, -REACH.x, REACH.x), y: clamp(piece.y, -REACH.y, high), angle: 0 };
    const scale = this.scaleOf(piece, at.y);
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
    this.clear(place);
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
    place.data.isFilled = true;
    this.beside.note(place.key);
    if (this.isWhole) this.foresee();
    const [outline, picture] = [place.child('outline'), place.child('picture')];
    if (outline) outline.active = this.options.outside !== undefined || this.countDown(place.key);
    if (picture) picture.active = true;
    const { scaleX, scaleY } = place;
    place.scaleX = scaleX * 1.12;
    place.scaleY = scaleY * 1.12;
    place.tween().to(0.2, { scaleX, scaleY }, { ease: 'backOut' }).start();
    this.tipHelper?.delete(place);
    const { runs, early } = this.options;
    this.run(runs?.[place.key] ?? []);
    const friends = this.friendsOf(place.key);
    const isCalled = friends.some((name) => name !== place.key && this.placeOf(name)?.data.isFilled);
    this.callNext(friends);
    const [group, members = []] = this.groupOf([place.key]) ?? [];
    const isTogether = group !== undefined && members.every((name) => this.placeOf(name)?.data.isFilled);
    if (isTogether) this.complete(group);
    const lines = isTogether ? [group, `${group}b`, `${group}c`].filter((line) => this.texts?.lines?.[line]) : [];
    if (lines.length) {
      this.talk(lines);
      return;
    }
    if (!early && !isCalled) this.say(place.key);
    if (this.leads(place)) this.callNext(members);
    this.checkWin();
  }

  protected friendsOf(name: string): readonly string[] {
    return this.options.friends?.map((all) => all.map(String)).find((all) => all.includes(name)) ?? [];
  }

  /** Whether others follow it into their places. */
  leads({ key }: Node): boolean {
    const [group] = this.groupOf([key]) ?? [];
    return group !== undefined && Boolean(this.options.follow?.map(String).includes(group));
  }

  /** The next one of a group comes to a free place of theirs. */
  private callNext(members: readonly string[]): void {
    const next = this.pieces.find(
      (piece) =>
        isLoose(piece) && piece !== this.hands.holding && namesOf(piece).some((name) => members.includes(name)),
    );
    const free = next && this.places.find(({ key, data }) => !data.piece && namesOf(next).includes(key));
    if (next && free) this.lay(next, free);
  }

  /** How many are still missing where a group has one mark for all; tells whether that has to stay. */
  private countDown(name: string): boolean {
    const [group, members = []] = this.groupOf([name]) ?? [];
    const label = group === undefined ? undefined : this.dict[`left${group}`]?.get(Label);
    if (!label) return false;
    const places = members.flatMap((member) => this.placeOf(member) ?? []);
    const missing = places.filter(({ data }) => !data.isFilled).length;
    label.text = missing > 1 ? `×${missing}` : '';
    for (const mark of missing ? [] : places.flatMap((place) => place.child('outline') ?? [])) mark.active = false;
    return missing > 0;
  }

  /** Each group that is complete sounds a note higher. */
  private complete(name: string): void {
    const groups = Object.values(this.options.groups ?? {});
    const whole = groups.filter((group) => group.every((name) => this.placeOf(String(name))?.data.isFilled)).length;
    this.playEffect(`note${Math.max(9 - groups.length + whole, 1)}`);
    this.run(this.options.runs?.[`place${name}`] ?? []);
  }

  /** A group's lines; what another one had still to say is dropped. */
  private talk(lines: readonly string[]): void {
    this.talking?.destroy();
    this.talking = new Node('talk');
    this.node.addChild(this.talking);
    this.run(
      lines.map((line) => say(line)),
      () => this.checkWin(),
      this.talking,
    );
  }

  private get isWhole(): boolean {
    return this.beside.isDone && this.places.every((place) => place.data.isFilled);
  }

  protected checkWin(): void {
    if (this.isWhole) this.conclude('won', { closing: this.options.closing });
  }
}

/** Equal pieces share their places: '48,49,50'. */
const namesOf = (piece: Node): string[] => piece.key.split(',');
