/** People hurry along ways drawn for them: each colour from its start to its door, again and again, and no two may meet. */
import { boxContains, distance, type Point, pointInPolygon } from '../../engine/core/geometry.ts';
import type { TouchEvent } from '../../engine/input/touch.ts';
import { Graphics } from '../../engine/parts/Graphics.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { cloneNode, type XY } from '../../engine/scene/prefab.ts';
import { LevelUtil } from '../level/LevelUtil.ts';
import { Cars } from './Cars.ts';
import { dotWay } from './hints.ts';
import { RoundsLevel } from './RoundsLevel.ts';

/** Colours of lines by the names of their balls. */
const CABLES = {
  ...{ red: '#FF0000', yellow: '#FFFF00', blue: '#000AFF', green: '#00FF0A', purple: '#AD00FF', pink: '#FF49A3' },
  ...{ blue2: '#00C2FF', red2: '#FF5EF9', purple2: '#7482ED', yellow2: '#FFDE2A', orange: '#FF873E', blue3: '#17B0FF' },
  ...{ yellow3: '#FFEE9F', blue4: '#A9FEFF', orange2: '#FF9B24' },
} as const;
/**
 * One name ties a colour together: both its balls, their templates such as `start-red` and
 * `door-red`, the model car and the excuse are all looked up by it.
 */
export type CableColour = keyof typeof CABLES;

/** Who has to get where: a way that works, from the start to the door. */
export type CableWays = Partial<Record<CableColour, readonly XY[]>>;

/**
 * The round number picks the board, while streets and excuses hold for all rounds. Streets are
 * compared with touch points as they come, so their corners must be in the coordinates of
 * `event.location`.
 */
export interface CableOptions {
  /** Each round: its pairs, and what is closed in it. */
  boards: readonly { ways: CableWays; closed?: readonly string[] }[];
  /** The streets, as corners of polygons. */
  streets: readonly (readonly XY[])[];
  /** What each of them says when two have met. */
  excuses?: Partial<Record<CableColour, string>>;
}

/** A finished way and its colour. */
interface Drawn {
  colour: CableColour;
  points: readonly Point[];
}

/** How near to a ball a finger takes hold of it. */
const GRIP = 45;

export class ColorBallConnectionCable extends RoundsLevel {
  options: CableOptions = { boards: [], streets: [] };
  lineWidth = 26;
  minUnit = 1;

  /**
   * Finished ways of this round, kept for redrawing and to tell which hint comes next.
   */
  private drawn: Drawn[] = [];
  private tempPoints: Point[] = [];
  /**
   * The ball the current line started from, be it start or door; it is set exactly while `canDraw`
   * is true.
   */
  private currDrawNode: Node | undefined;
  private canDraw = false;
  private fingers = 0;
  /**
   * Arrivals by colour. Each colour of the board is entered with 0 when the round is dealt, so a
   * colour that has no way yet still holds back the win.
   */
  private _carFinishList = new Map<string, number>();
  private cars!: Cars;

  get rounds(): number {
    return this.options.boards.length;
  }
  /**
   * A round without a board gets no pairs instead of failing.
   */
  private get board(): CableOptions['boards'][number] {
    return this.options.boards[this.round] ?? { ways: {} };
  }
  private get balls(): readonly Node[] {
    return this.dict.ballLayer?.children ?? [];
  }

  override onLevelReady(): void {
    const { carList, carLayer } = this.dict;
    // Made before the base class gets ready, because `deal` calls `clear` on it straight away.
    this.cars = new Cars(this, carList, carLayer, {
      arrived: (car, start, end) => this.arrive(car, start, end),
      met: (own, other) => this.crash(own, other),
    });
    super.onLevelReady();
    LevelUtil.touchEvent(this.dict.touchNode, {
      sFunc: (event) => this.touchStart(event),
      mFunc: (event) => this.touchMove(event),
      eFunc: () => this.touchEnd(),
    });
  }

  /**
   * Stops and puts away the cars first, so that none is still sent along a way of the round
   * before. Then each colour gets two balls: one at the first point of its way, the other, the
   * door, at the last. The points between matter just for the hint.
   */
  protected deal(): void {
    const { ballLayer, balls } = this.dict;
    this.cars.clear();
    ballLayer?.destroyChildren();
    this.drawn = [];
    this._carFinishList = new Map(Object.keys(this.board.ways).map((colour) => [colour, 0]));
    for (const [colour, way = []] of Object.entries(this.board.ways)) {
      [way[0], way.at(-1)].forEach((at, i) => {
        const template = balls?.child(i ? `door-${colour}` : `start-${colour}`);
        if (!template || !at || !ballLayer) return;
        const ball = ballLayer.addChild(cloneNode(template));
        // Both balls carry the colour as their name: `getOtherNode` finds the partner by it, and
        // `Cars` the model to copy.
        ball.name = colour;
        ball.data.isDoor = i === 1;
        ball.setPosition(...at);
        ball.active = true;
      });
    }
    for (const barrier of this.dict.closed?.children ?? []) {
      barrier.active = this.board.closed?.includes(barrier.key) ?? false;
    }
    this.draw();
  }

  // --- drawing a way --------------------------------------------------------------------------

  private touchStart(event: TouchEvent): void {
    this.gameBase.onClickSound();
    this.fingers = event.touches.length;
    // A second finger wipes the line, and since `canDraw` is then false, further moves of the
    // first finger draw nothing until a new touch starts on a ball.
    if (this.fingers > 1) this.dropLine();
    if (!this.phase.isOpen || this.fingers > 1) return;
    const point = event.location;
    // Called for the line it may say; touching a barrier does not keep a ball there from being
    // taken.
    this.barrierAt(point);
    // Balls that are joined already are left out, so a colour cannot get a second way and a second
    // stream of cars.
    const free = this.balls.filter(({ data }) => !data.isDraw);
    const ball = free.find((one) => boxContains(one.worldBox(), point) || distance(one.toWorld(), point) <= GRIP);
    this.currDrawNode = ball;
    this.canDraw = ball !== undefined;
    // The line begins at the ball itself and not at the finger, which may be up to `GRIP` away or
    // anywhere in the ball's box.
    this.tempPoints = ball ? [ball.toWorld(), point] : [];
    this.draw();
  }

  private touchMove(event: TouchEvent): void {
    if (!this.canDraw || !this.currDrawNode || !this.phase.isOpen) return;
    const point = event.location;
    // Leaving the street is checked before arriving. That does not spoil the end of a line,
    // because `isInCircle` also accepts the boxes of both balls.
    if (event.touches.length > 1 || !this.isInCircle(point)) {
      this.dropLine();
      return;
    }
    if (this.theLineIsDone(point)) {
      this.join(this.currDrawNode);
      return;
    }
    const last = this.tempPoints.at(-1);
    // Measured from the last point kept, not from the last touch, so a slow finger still adds a
    // point once its small moves add up to `minUnit`.
    if (!last || distance(last, point) >= this.minUnit) this.tempPoints.push(point);
    this.draw();
  }

  private touchEnd(): void {
    this.fingers = 0;
    // After a finished way this wipes nothing that counts, since `join` has already moved the
    // points to `drawn`.
    this.dropLine();
  }

  /** An unfinished way is wiped. */
  private dropLine(): void {
    this.canDraw = false;
    this.currDrawNode = undefined;
    this.tempPoints = [];
    this.draw();
  }

  /**
   * Relies on exactly two balls sharing a name; with more of them the first match would win.
   */
  getOtherNode(ball: Node): Node | undefined {
    return this.balls.find((one) => one !== ball && one.name === ball.name);
  }

  private theLineIsDone(point: Point): boolean {
    const other = this.currDrawNode && this.getOtherNode(this.currDrawNode);
    return other !== undefined && boxContains(other.worldBox(), point);
  }

  /** What stands in the street there; it says the line of its name. */
  private barrierAt(point: Point): boolean {
    // Only barriers that are closed in this round are active, so the others neither speak nor
    // block.
    const barrier = this.dict.closed?.children.find((one) => one.active && boxContains(one.worldBox(), point));
    if (barrier && this.texts?.lines?.[barrier.key]) this.say(barrier.key);
    return barrier !== undefined;
  }

  /** In a street that is open, or on one of the two balls that are joined. */
  private isInCircle(point: Point): boolean {
    const ball = this.currDrawNode;
    const ends = ball ? [ball, this.getOtherNode(ball)] : [];
    // Tested before barriers and streets, so that a ball may stand beside a street or overlap a
    // barrier and can still be reached.
    if (ends.some((one) => one && boxContains(one.worldBox(), point))) return true;
    if (this.barrierAt(point)) return false;
    return this.options.streets.some((corners) =>
      pointInPolygon(
        point,
        corners.map(([x, y]) => ({ x, y })),
      ),
    );
  }

  /** The way is finished; whoever it is for sets off, whichever end it was drawn from. */
  private join(ball: Node): void {
    const other = this.getOtherNode(ball);
    if (!other) return;
    // A copy, so that reversing it leaves `tempPoints` alone; the partner's own place is added, as
    // the finger may have stopped at the edge of its box.
    const points = [...this.tempPoints, other.toWorld()];
    // Cars need the way from start to door. Drawn from the door as door, a, b, start, it becomes
    // start, b, a, door.
    if (ball.data.isDoor) points.reverse();
    const [start, door] = ball.data.isDoor ? [other, ball] : [ball, other];
    for (const end of [start, door]) end.data.isDraw = true;
    this.drawn.push({ colour: ball.name as CableColour, points });
    this.dropLine();
    this.cars.nodeRun(start, door, points);
  }

  private draw(): void {
    const pen = this.dict.paintNode?.get(Graphics);
    if (!pen) return;
    pen.clear();
    const unfinished = this.currDrawNode && { colour: this.currDrawNode.name as CableColour, points: this.tempPoints };
    for (const line of unfinished ? [...this.drawn, unfinished] : this.drawn) {
      // Each line is stroked three times, widest first, or the dark rim would cover the colour.
      // With a `lineWidth` of 26 the rim is 34 wide, showing 4 on either side, and the pale shine
      // is 13.
      for (const [colour, width, alpha] of [
        ['#3D2436', this.lineWidth + 8, 0.85] as const,
        [CABLES[line.colour], this.lineWidth, 1] as const,
        ['#FFFFFF', this.lineWidth / 2, 0.35] as const,
      ]) {
        line.points.forEach((p, i) => void (i ? pen.lineTo(p.x, p.y) : pen.moveTo(p.x, p.y)));
        pen.stroke(colour, width, alpha);
      }
    }
  }

  // --- the walkers ----------------------------------------------------------------------------

  private arrive(car: Node, start: Node, end: Node): void {
    // Runs for each car that gets there, not just for the first of its colour.
    for (const ball of [start, end]) this.showEffect(ball);
    this._carFinishList.set(car.name, (this._carFinishList.get(car.name) ?? 0) + 1);
    this.checkWin();
  }

  override onLevelUpdate(): void {
    if (this.phase.isOpen) this.cars.watch();
  }

  private crash(own: Node, other: Node): void {
    // The cars stay in the list and on the screen where they met; `deal` puts them away later.
    this.cars.stopCarMove();
    this.gameBase.playRightStarSound();
    const { bombSp } = this.dict;
    const place = bombSp?.parent?.toLocal(other.toWorld(0, 30));
    if (bombSp && place) {
      bombSp.setPosition(place.x, place.y);
      bombSp.active = true;
    }
    for (const car of [own, other]) {
      const stars = car.child('stars');
      if (stars) stars.active = true;
    }
    const { excuses = {} } = this.options;
    // Whoever has no excuse drops out of the list. If just the second walker has one, it becomes
    // `first` and is said without a pause before it.
    const words = [own, other].flatMap(({ name }) => excuses[name as CableColour] ?? []);
    const [first, second] = words;
    const seconds = first ? this.say(first) : 0;
    this.phase.hold();
    // The second excuse waits for the first to end, and the mistake is shown after both. With no
    // excuses both waits are 0.
    this.node.after(seconds, () => {
      const more = second ? this.say(second) : 0;
      this.node.after(more, () => this.gameBase.showWrong(other, 1, true));
    });
  }

  private checkWin(): void {
    // One arrival of each colour is enough, but a colour that is still at 0 keeps the round open.
    if ([...this._carFinishList.values()].every((count) => count > 0)) this.roundWon();
  }

  private showEffect(ball: Node): void {
    const { effectLayer } = this.dict;
    const pulse = effectLayer?.addChild(cloneNode(ball));
    if (!pulse) return;
    pulse.opacity = 150;
    pulse
      .tween()
      .to(0.5, { opacity: 0, scaleX: ball.scaleX * 2, scaleY: 2 })
      .call((node) => node.destroy())
      .start();
    this.playSound('arrive');
  }

  // --- hints ----------------------------------------------------------------------------------

  /** The first way that is still to be drawn. */
  get nextWay(): readonly XY[] | undefined {
    // Goes by the order of `ways` in the board, whatever order the player draws in; once all are
    // drawn there is no next way.
    const done = this.drawn.map(({ colour }) => colour);
    return Object.entries(this.board.ways).find(([colour]) => !done.includes(colour as CableColour))?.[1];
  }

  /** Shows the next way as dots. */
  override func_getTips(): string | undefined {
    dotWay(this.dict.tipNode, this.nextWay);
    return super.func_getTips();
  }
}
