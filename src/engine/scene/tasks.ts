/** Calls at their time: the schedules of components and the timers of nodes. */
import type { Component, Task } from './Component.ts';
import type { Node, Timer } from './Node.ts';
import type { Stage } from './Stage.ts';

/** Sixtieths do not add up exactly; what is nearer than this counts as reached. */
const EPSILON = 1e-6;
/** A schedule that is shorter than a frame runs several times in it, but not without end. */
const MOST_TURNS = 100;

/** Runs everything that is due in this frame, the most overdue first. */
export function runTasks(stage: Stage, dt: number): void {
  const due: { left: number; run: () => void }[] = [];
  for (const component of stage.scheduled) {
    if (!component.tasks.length) stage.scheduled.delete(component);
    if (!component.life.enabled || stage.isStanding(component.node)) continue;
    for (const task of component.tasks) {
      if (task.born === stage.frame) continue;
      task.left -= dt;
      if (task.left <= EPSILON) due.push({ left: task.left, run: () => runTask(stage, component, task, dt) });
    }
  }
  for (const node of stage.timed) {
    if (!node.timers.length) stage.timed.delete(node);
    if (stage.isStanding(node)) continue;
    for (const timer of node.timers) {
      if (timer.born === stage.frame) continue;
      timer.left -= dt;
      if (timer.left <= EPSILON) due.push({ left: timer.left, run: () => runTimer(stage, node, timer) });
    }
  }
  for (const one of due.sort((a, b) => a.left - b.left)) one.run();
}

function runTask(stage: Stage, component: Component, task: Task, dt: number): void {
  for (let turn = 0; turn < MOST_TURNS; turn++) {
    if (!component.tasks.includes(task) || !component.life.enabled || task.left > EPSILON) return;
    if (task.more <= 0) component.tasks.splice(component.tasks.indexOf(task), 1);
    else {
      task.more--;
      task.left += task.every;
    }
    stage.guard(
      () => task.run(task.every || dt),
      () => `${component.node.path} (schedule)`,
    );
    if (task.every <= 0) {
      task.left = 0;
      return;
    }
  }
  task.left = task.every;
}

function runTimer(stage: Stage, node: Node, timer: Timer): void {
  const at = node.timers.indexOf(timer);
  if (at < 0) return;
  node.timers.splice(at, 1);
  stage.guard(timer.run, () => `${node.path} (timer)`);
}
