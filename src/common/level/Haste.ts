/** Nobody has to wait: a tap while nothing can be done brings what comes next at once. All of it happens, only the waiting goes. */
import type { TouchEvent } from '../../engine/input/touch.ts';
import type { SceneLevel } from './SceneLevel.ts';

/** Way within which a finger has tapped. */
const STILL = 30;

export class Haste {
  private isOn = false;
  /** The finger that came down while there was something to wait for: one that is meant for the game never hurries it. */
  private finger: number | undefined;

  constructor(
    private readonly level: SceneLevel,
    /** Whether the player has to wait now, and has something to wait for. */
    private readonly waits: () => boolean,
  ) {
    const { node } = level;
    node.on('start', ({ id }) => this.note(id), { capture: true });
    node.on('end', (event) => this.tapped(event), { capture: true });
  }

  /** What the player has been waiting for is there. */
  arrive(): void {
    this.isOn = false;
    this.level.sounds.isHasty = false;
  }

  private note(finger: number): void {
    this.finger = this.waits() ? finger : undefined;
  }

  private tapped({ id, x, y, startX, startY }: TouchEvent): void {
    if (id !== this.finger || !this.waits() || Math.hypot(x - startX, y - startY) > STILL) return;
    const { node, sounds, speech } = this.level;
    this.isOn = true;
    sounds.isHasty = true;
    speech.hush();
    node.stage?.hasten(node, () => {
      if (this.isOn && this.waits()) return false;
      this.arrive();
      return true;
    });
  }
}
