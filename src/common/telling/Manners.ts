/** Nobody taps into nothing: what is touched without effect gives a sign of its own, within a tenth of a second. */
import { centreOf, distance, type Point } from '../../engine/core/geometry.ts';
import { drawnLater, isHit } from '../../engine/input/hit.ts';
import type { TouchEvent } from '../../engine/input/touch.ts';
import { Graphics } from '../../engine/parts/Graphics.ts';
import { Skeleton } from '../../engine/parts/Skeleton.ts';
import { Node } from '../../engine/scene/Node.ts';
import { tween } from '../../engine/scene/Tween.ts';
import { isGoingHome } from '../hands/Hands.ts';
import { type Lean, leanOf } from '../hands/leaning.ts';
import type { SceneLevel } from '../level/SceneLevel.ts';
import { sizeOf } from './Cue.ts';

/** Way within which a touch is a tap. */
const STILL = 10;
/** What is larger than this is scenery. */
const LARGEST = 460;

/** How far a thing nods that can be moved, and by how many degrees one that can be turned. */
const FAR = 22;
const TURN = 9;
/** Seconds of its way there; back it takes twice as long. */
const SHOWN = 0.12;

/** Seconds after which what went the wrong way is home again. */
const HOME = 0.35;

/** How far the edge of what trembles goes, in design units, and the seconds of one beat. */
const TREMBLE = 9;
const BEAT = 0.045;

/** A finger may have moved it a little on its tap. */
function standOf(thing: Node) {
  const { x, y, angle, data } = thing;
  const home = data.home as Point | undefined;
  const place = home && distance(home, { x, y }) < FAR ? { x: home.x, y: home.y } : { x, y };
  return { ...place, angle, ...sizeOf(thing) };
}

/** Something of it is drawn. */
function isSeen(thing: Node): boolean {
  let seen = false;
  thing.walk((node) => {
    seen ||= Boolean(node.drawn && node.activeInTree && node.opacity && node.width);
  });
  return seen;
}

export class Manners {
  /** Sounds begun before the finger came down. */
  private before = 0;
  /** Things that are still nodding; each call puts one back as it stood. */
  private readonly nodding = new Map<Node, () => void>();
  /** Fingers that have come down so far. */
  private touches = 0;
  private readonly trembling = new Set<Node>();

  constructor(
    private readonly level: SceneLevel,
    private readonly scene: Node,
  ) {
    scene.on('start', () => this.listen(), { capture: true });
    scene.on('end', (event) => this.wait(event), { capture: true });
    // Where nothing else is touched, the scene itself is.
    scene.on('end', () => {});
  }

  /** What a finger takes up stands still. */
  private listen(): void {
    this.touches++;
    for (const end of this.nodding.values()) end();
    this.nodding.clear();
    this.before = this.level.sounds.begun;
  }

  /** What the tap was meant for answers first. */
  private wait({ x, y, startX, startY }: TouchEvent): void {
    if (Math.abs(x - startX) > STILL || Math.abs(y - startY) > STILL || this.level.phase.isOver) return;
    this.answer({ x, y });
  }

  /** Nothing else answers a tap there, or somebody who pulls at something: then only a thing gives a sign, and not the floor. */
  answer(at: Point, isTug = false): void {
    const { before, touches } = this;
    this.scene.after(0, () => {
      if (touches !== this.touches || (isTug && !this.thingAt(at))) return;
      if (this.level.sounds.begun !== before || this.level.phase.isOver) return;
      const { sound, volume } = this.show(at);
      void this.level.playRemoteSound(`audio/common/${sound}`, false, volume);
    });
  }

  /** What is touched there nods the way it can be moved, or starts, or nods, or the floor ripples; tells how that sounds. */
  show(at: { x: number; y: number }): { sound: string; volume: number } {
    const movable = this.scene.stage?.touch.nodesAt(at).find(leanOf);
    const shown = movable && this.seenFor(movable, at);
    if (shown) {
      this.nod(shown, leanOf(movable));
      return { sound: 'tab', volume: 0.7 };
    }
    const thing = this.thingAt(at);
    if (thing?.get(Skeleton) && this.level.startle(thing)) return { sound: 'hmm', volume: 0.5 };
    if (thing) for (const one of [thing, ...this.level.meansFor(thing)]) this.nod(one);
    else this.ripple(at);
    return { sound: 'tab', volume: thing ? 0.7 : 0.4 };
  }

  /** It nods the way it can be moved, if it can, as soon as it is home and no finger is on the picture. */
  showWay(thing: Node): void {
    const { touches } = this;
    thing.after(HOME, () => {
      const shown = touches === this.touches && this.seenFor(thing, centreOf(thing.worldBox()));
      if (shown) this.nod(shown, leanOf(thing));
    });
  }

  /** A hand or a hem may be no more than a place on somebody. */
  private seenFor(thing: Node, at: Point): Node | undefined {
    return isSeen(thing) ? thing : this.thingAt(at);
  }

  /** What has its turn first trembles; a place on somebody or something ripples, and whose it is trembles. */
  urge(thing: Node): void {
    const at = centreOf(thing.worldBox());
    const owner = thing.parent?.get(Skeleton) ? thing.parent : this.thingAt(at);
    const shown = isSeen(thing) ? thing : owner;
    if (shown !== thing) this.ripple(at);
    if (shown) this.tremble(shown);
  }

  /** It goes on in the hand of whoever takes it up meanwhile, and ends as it began. */
  private tremble(thing: Node): void {
    if (this.trembling.has(thing)) return;
    this.trembling.add(thing);
    const reach = Math.atan(TREMBLE / Math.max(thing.width, thing.height, 2 * TREMBLE)) * (180 / Math.PI);
    const beat = tween(thing, this.scene)
      .by(BEAT, { angle: reach })
      .by(2 * BEAT, { angle: -2 * reach })
      .by(BEAT, { angle: reach });
    tween(thing, this.scene)
      .repeat(beat, 4)
      .call(() => void this.trembling.delete(thing))
      .start();
  }

  /** The uppermost thing or person that can be seen there. */
  private thingAt(at: { x: number; y: number }): Node | undefined {
    const found: Node[] = [];
    this.scene.walk((node) => {
      if (node.drawn && node.activeInTree && node.opacity > 0 && node.width < LARGEST && isHit(node, at))
        found.push(node);
    });
    return found.sort(drawnLater)[0];
  }

  private nod(thing: Node, way?: Lean): void {
    if (isGoingHome(thing) || this.nodding.has(thing)) return;
    const stand = standOf(thing);
    const { x, y, angle, scaleX, scaleY } = stand;
    const there = way
      ? { x: x + FAR * (way.x ?? 0), y: y + FAR * (way.y ?? 0), angle: angle + TURN * (way.angle ?? 0) }
      : { scaleX: scaleX * 1.1, scaleY: scaleY * 0.92 };
    // A thing that goes somewhere meanwhile is not called back.
    const back = way ? stand : { scaleX, scaleY };
    const nod = tween(thing, thing)
      .to(way ? SHOWN : 0.06, there, { ease: 'quadOut' })
      .to(way ? 2 * SHOWN : 0.14, back, { ease: 'backOut' })
      .call(() => void this.nodding.delete(thing))
      .start();
    this.nodding.set(thing, () => {
      if (!thing.tweens.some((one) => Object.is(one, nod))) return;
      nod.stop();
      Object.assign(thing, back);
    });
  }

  private ripple(at: { x: number; y: number }): void {
    const ring = new Node('ripple');
    this.scene.addChild(ring);
    const place = this.scene.toLocal(at);
    ring.setPosition(place.x, place.y);
    ring.zIndex = 800;
    ring.add(Graphics).ellipse(0, 0, 26, 26).stroke('#3D2436', 11, 0.45).ellipse(0, 0, 26, 26).stroke('#FFFFFF', 6);
    ring.scale = 0.4;
    ring
      .tween()
      .to(0.2, { scale: 1 }, { ease: 'quadOut' })
      .to(0.15, { scale: 1.15, opacity: 0 })
      .call(() => ring.destroy())
      .start();
  }
}
