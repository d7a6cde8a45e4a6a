/** Sheets of metal hang on nails; one nail at a time goes into another hole, until every sheet has come down. */
import { distance, type Point } from '../../../engine/core/geometry.ts';
import { type Body, type Contact, type Shape, World } from '../../../engine/physics/World.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import { checkInnocent, innocentAt } from '../../hands/innocent.ts';
import { LevelUtil } from '../../level/LevelUtil.ts';
import { SceneLevel } from '../../level/SceneLevel.ts';
import type { Step } from '../../telling/Cue.ts';
import { beat } from '../hints.ts';
import { type BoardData, covers, type HoleData, isOpenAt } from '../sheets.ts';

export interface ScrewBoardOptions {
  holes: readonly HoleData[];
  boards: readonly BoardData[];
}

const Tag = { ground: 10, object: 20 } as const;

interface Hole {
  node: Node;
  isLock: boolean;
  isEmpty: boolean;
}
interface Nail {
  node: Node;
  body: Body;
  isLock: boolean;
  hole: Hole;
}
interface Board {
  node: Node;
  body: Body;
  data: BoardData;
  /** Its own holes, in its own space. */
  slots: readonly Point[];
  /** It has reached the ground. */
  isEnd: boolean;
  /** Nails that it bumps into on its way down. */
  bumps: Contact[];
  /** It has lain on nails long enough, and passes them. */
  isLoose: boolean;
}
/** A board on a nail. */
interface Hinge {
  nail: Nail;
  board: Board;
  remove: () => void;
}

const GRAVITY = -1900;
const REACH = 40;
const MOVE = 0.5;

export class ScrewBoardLevel extends SceneLevel {
  options: ScrewBoardOptions = { holes: [], boards: [] };
  /** What is behind the sheets, for all to see. */
  closing: readonly Step[] = [];
  /** Nails and holes that are none of ours: the line of their name says so. */
  innocent: readonly string[] = [];
  private world!: World;
  private holes: Hole[] = [];
  private nails: Nail[] = [];
  private boards: Board[] = [];
  private hinges: Hinge[] = [];
  private curNail: Nail | undefined;

  override onLevelReady(): void {
    const { game, nodeGround } = this.dict;
    if (!game || !nodeGround) return;
    this.world = new World(game, { gravity: GRAVITY });
    this.world.add(nodeGround, { kind: 'static', tag: Tag.ground });
    for (const node of this.dict.element?.children ?? [])
      this.world.add(node, { kind: 'static', tag: Tag.object, sensor: true });
    this._initHoles();
    this._initBoards();
    this.dict.touchLayer?.on('end', ({ location }) => this.touch(location));
    this.schedule(() => this.loosen(), 0.6);
    this.useWordTips();
    checkInnocent(this, this.innocent);
    this.begin();
  }

  private _initHoles(): void {
    this.options.holes.forEach(({ isNail = false, isLockHole = false, isLockNail = false }, i) => {
      const node = this.dict[`hole${i}`];
      const slot = this.dict[`nail${i}`];
      if (!node || !slot) return;
      const hole = { node, isLock: isLockHole, isEmpty: !isNail };
      this.holes.push(hole);
      slot.active = isNail;
      if (!isNail) return;
      const body = this.world.add(slot, { kind: 'static', shapes: [{ circle: 15 }], friction: 0 });
      this.nails.push({ node: slot, body, isLock: isLockNail, hole });
    });
  }

  private _initBoards(): void {
    this.options.boards.forEach((data, layer) => {
      const node = this.dict[data.name];
      if (!node) return;
      const slots = data.holes.flatMap((hole) => {
        const place = this.holes[hole]?.node.toWorld();
        return place ? [node.toLocal(place)] : [];
      });
      const shape: Shape = data.radius ? { circle: data.radius } : { box: [node.width, node.height] };
      const body = this.world.add(node, { tag: layer + 1, shapes: [shape], friction: 0.2 });
      const board = { node, body, data, slots, isEnd: false, bumps: [], isLoose: false };
      body.onBeginContact = (contact) => this.meet(board, contact);
      this.boards.push(board);
      for (const hole of data.holes) {
        const nail = this.nails.find((one) => one.hole === this.holes[hole]);
        if (nail) this.fasten(nail, board);
      }
    });
  }

  private fasten(nail: Nail, board: Board): void {
    const { remove } = this.world.hinge(nail.body, board.body, this.placeOf(nail.node));
    this.hinges.push({ nail, board, remove });
  }
  private placeOf(node: Node): Point {
    return this.dict.game?.toLocal(node.toWorld()) ?? node.position;
  }

  private meet(board: Board, contact: Contact): void {
    const { tag, node } = contact.other;
    if (this.isEnd) return;
    if (tag === Tag.object) {
      contact.other.remove();
      this.checkLock(node);
    } else if (tag === Tag.ground) this.land(board);
    else if (tag > 0 && tag !== board.body.tag) contact.disabled = true;
    else if (board.isLoose) contact.disabled = true;
    else board.bumps.push(contact);
  }

  /** A sheet without nails that has come to rest on others slips through. */
  private loosen(): void {
    for (const board of this.boards) {
      const { x, y } = board.body.velocity;
      const isHeld = this.hinges.some((hinge) => hinge.board === board);
      if (board.isEnd || board.isLoose || isHeld || Math.hypot(x, y) > 12) continue;
      board.isLoose = true;
      for (const bump of board.bumps) bump.disabled = true;
      board.body.hit({ x: 0, y: -30 });
    }
  }

  private land(board: Board): void {
    if (board.isEnd) return;
    board.isEnd = true;
    this.playSound('fall');
    this.say(board.data.name);
    this.tipHelper?.delete(board.data.name);
    board.node
      .tween()
      .delay(0.7)
      .to(0.4, { opacity: 0 })
      .call((node) => {
        board.body.remove();
        node.active = false;
      })
      .start();
    this.checkIsWin();
  }

  private checkIsWin(): void {
    if (!this.boards.every(({ isEnd }) => isEnd)) return;
    const { holeLayer, nailLayer } = this.dict;
    for (const layer of [holeLayer, nailLayer]) if (layer) layer.active = false;
    this.conclude('won', { closing: this.closing });
  }

  /** The object hit by a sheet gives the key: everything that was locked opens. */
  private checkLock(object: Node): void {
    this.playSound('key');
    this.say('key');
    LevelUtil.setChildrenActive(object, 1);
    for (const one of [...this.holes, ...this.nails]) {
      const lock = one.isLock ? one.node.child('imgLock') : undefined;
      one.isLock = false;
      lock?.tween().to(0.3, { scale: 1.6, opacity: 0 }).start();
    }
  }

  // --- nails ----------------------------------------------------------------------------------

  private touch(point: Point): void {
    if (!this.phase.isOpen) return;
    const held = this.curNail;
    const near = (node: Node) => distance(node.toWorld(), point) < REACH;
    const nail = this.nails.find(({ node }) => near(node));
    if (nail) {
      if (held) this.putBack(held);
      if (nail === held) return;
      if (nail.isLock) this.refuse(nail.node);
      else this.lift(nail);
    } else if (!held || !this.checkIsTouchHole(point)) {
      const innocent = innocentAt(this, this.innocent, point);
      if (innocent) this.say(innocent);
    }
  }

  private lift(nail: Nail): void {
    this.curNail = nail;
    this.playSound('lift');
    nail.node.zIndex = 50;
    nail.node.child('sk')?.tween().to(0.15, { y: 20, scale: 1.25 }, { ease: 'backOut' }).start();
  }

  private putBack(nail: Nail): void {
    this.curNail = undefined;
    nail.node.zIndex = 0;
    const sk = nail.node.child('sk');
    sk?.tween().to(0.12, { y: 0, scale: 1 }).start();
    LevelUtil.playSpineCallBack(sk, 'charu', false, () => LevelUtil.playSpineCallBack(sk, 'daiji', true));
    this.playSound('nail');
  }

  private refuse(node: Node): void {
    this.playEffect('locked');
    node.tween().by(0.05, { angle: 12 }).by(0.1, { angle: -24 }).by(0.05, { angle: 12 }).start();
  }

  /** Sets the held nail into the hole under a point; true when a move has begun. */
  checkIsTouchHole(point: Point): boolean {
    const nail = this.curNail;
    const hole = this.holes.findLast(({ node }) => distance(node.toWorld(), point) < REACH);
    if (!hole || !nail) return false;
    const boards = hole.isLock ? undefined : this.checkHoleCanSet(hole);
    if (!hole.isEmpty) return false;
    if (!boards) {
      this.refuse(hole.node);
      this.putBack(nail);
      return false;
    }
    this.curNail = undefined;
    const release = this.phase.hold();
    nail.body.sensor = true;
    const place = LevelUtil.convertPosition(hole.node, nail.node);
    // What it has held so far is let go as soon as it leaves.
    for (const hinge of this.hinges) if (hinge.nail === nail) hinge.remove();
    this.hinges = this.hinges.filter((hinge) => hinge.nail !== nail);
    nail.node
      .tween()
      .to(MOVE, place, { ease: 'quadInOut' })
      .call(() => {
        nail.hole.isEmpty = true;
        hole.isEmpty = false;
        nail.hole = hole;
        this.putBack(nail);
        nail.body.sensor = false;
        for (const board of this.checkHoleCanSet(hole) ?? []) this.fasten(nail, board);
        release();
      })
      .start();
    return true;
  }

  /** The boards that a nail in this hole would hold; nothing when one of them covers it without a hole of its own. */
  private checkHoleCanSet(hole: Hole): Board[] | undefined {
    const place = hole.node.toWorld();
    const over = this.boards.filter((board) => !board.isEnd && covers(board, place));
    return over.every((board) => isOpenAt(board, place)) ? over : undefined;
  }

  // --- hints ----------------------------------------------------------------------------------

  /** A nail and a free hole for it, which brings a board nearer to the ground. */
  get nextMove(): readonly [nail: Node, hole: Node] | undefined {
    // Best is a hole where the nail holds nothing; where there is none, it holds what can be freed later.
    const free = this.holes
      .flatMap((hole) => {
        const boards = hole.isEmpty && !hole.isLock ? this.checkHoleCanSet(hole) : undefined;
        return boards ? [{ hole, holds: boards.length }] : [];
      })
      .sort((a, b) => a.holds - b.holds);
    for (const board of [...this.boards].reverse()) {
      const nails = this.hinges.filter((hinge) => hinge.board === board).map(({ nail }) => nail);
      // What only lies on a nail falls when that one goes.
      const under = this.nails.filter(
        ({ node }) => !nails.length && !board.isEnd && distance(node.toWorld(), board.node.toWorld()) < 180,
      );
      const nail = [...nails, ...under].find((one) => !one.isLock);
      const [hole] = free;
      if (!board.isEnd && nail && hole) return [nail.node, hole.hole.node];
    }
    return undefined;
  }

  override func_getTips(): string | undefined {
    beat(this.nextMove);
    return super.func_getTips();
  }
}
