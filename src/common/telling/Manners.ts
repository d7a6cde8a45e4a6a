/** Nobody taps into nothing: what is touched without effect gives a sign of its own, within a tenth of a second. */
import { drawnLater, isHit } from '../../engine/input/hit.ts';
import type { TouchEvent } from '../../engine/input/touch.ts';
import { Graphics } from '../../engine/parts/Graphics.ts';
import { Skeleton } from '../../engine/parts/Skeleton.ts';
import { Node } from '../../engine/scene/Node.ts';
import type { SceneLevel } from '../level/SceneLevel.ts';

/** Way within which a touch is a tap. */
const STILL = 10;
/** What is larger than this is scenery. */
const LARGEST = 460;

export class Manners {
  /** Sounds begun before the finger came down. */
  private before = 0;
  /** Things that are still nodding. */
  private readonly busy = new Set<Node>();

  constructor(
    private readonly level: SceneLevel,
    private readonly scene: Node,
  ) {
    scene.on('start', () => this.listen(), { capture: true });
    scene.on('end', (event) => this.wait(event), { capture: true });
    // Where nothing else is touched, the scene itself is.
    scene.on('end', () => {});
  }

  private listen(): void {
    this.before = this.level.sounds.begun;
  }

  /** What the tap was meant for answers first. */
  private wait({ x, y, startX, startY }: TouchEvent): void {
    if (Math.abs(x - startX) > STILL || Math.abs(y - startY) > STILL || this.level.phase.isOver) return;
    const { before } = this;
    this.scene.after(0, () => {
      if (this.level.sounds.begun !== before || this.level.phase.isOver) return;
      const { sound, volume } = this.show({ x, y });
      void this.level.playRemoteSound(`audio/common/${sound}`, false, volume);
    });
  }

  /** What is touched there starts or nods, or the floor ripples; tells how that sounds. */
  show(at: { x: number; y: number }): { sound: string; volume: number } {
    const thing = this.thingAt(at);
    if (thing?.get(Skeleton) && this.level.startle(thing)) return { sound: 'hmm', volume: 0.5 };
    if (thing) this.nod(thing);
    else this.ripple(at);
    return { sound: 'tab', volume: thing ? 0.7 : 0.4 };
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

  private nod(thing: Node): void {
    if (this.busy.has(thing)) return;
    this.busy.add(thing);
    const { scaleX, scaleY } = thing;
    thing
      .tween()
      .to(0.06, { scaleX: scaleX * 1.1, scaleY: scaleY * 0.92 }, { ease: 'quadOut' })
      .to(0.14, { scaleX, scaleY }, { ease: 'backOut' })
      .call(() => void this.busy.delete(thing))
      .start();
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
