/** A bare stage for the engine's own tests: ticks by hand, fingers by hand, faults on a list. */
import type { Node } from './scene/Node.ts';
import { instantiate, type Prefab } from './scene/prefab.ts';
import { Stage } from './scene/Stage.ts';

const TICK = 1 / 60;

export interface TestStage {
  stage: Stage;
  /** Reported exceptions: message and place. */
  faults: string[];
  /** Puts a prefab on the stage. */
  put(prefab: Prefab): Node;
  /** Lets so many ticks pass. */
  tick(count?: number): void;
  /** Lets so many seconds pass. */
  run(seconds: number): void;
  /** One touch event and the tick that dispatches it. */
  touch(phase: 'start' | 'move' | 'end' | 'cancel', x: number, y: number, id?: number): void;
  /** Down, along the points within so many ticks each, and up. */
  swipe(from: readonly [number, number], to: readonly [number, number], ticks?: number): void;
}

export function testStage(): TestStage {
  const faults: string[] = [];
  const stage = new Stage((error, where) => {
    faults.push(`${error instanceof Error ? error.message : String(error)} @ ${where}`);
  });
  const tick = (count = 1) => {
    for (let i = 0; i < count; i++) stage.tick(TICK);
  };
  const touch: TestStage['touch'] = (phase, x, y, id = 1) => {
    stage.touch.push({ id, phase, x, y });
    tick();
  };
  return {
    stage,
    faults,
    put: (prefab) => stage.root.addChild(instantiate(prefab)),
    tick,
    run: (seconds) => tick(Math.round(seconds / TICK)),
    touch,
    swipe(from, to, ticks = 6) {
      touch('start', from[0], from[1]);
      for (let i = 1; i <= ticks; i++) {
        const share = i / ticks;
        touch('move', from[0] + (to[0] - from[0]) * share, from[1] + (to[1] - from[1]) * share);
      }
      touch('end', to[0], to[1]);
    },
  };
}
