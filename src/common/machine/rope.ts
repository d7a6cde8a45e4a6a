/** A taut line through a room: it follows its end, bends round what it cannot go through, and is never longer than it has to be. */
import { clamp, distance, type Point, type Rect } from '../../engine/core/geometry.ts';

/** Whether a stretch passes through a box that is larger by a margin all around. */
export function meetsBox(a: Point, b: Point, box: Rect, margin = 0): boolean {
  const low = { x: box.x - margin, y: box.y - margin };
  const high = { x: box.x + box.width + margin, y: box.y + box.height + margin };
  let [from, to] = [0, 1];
  for (const axis of ['x', 'y'] as const) {
    const way = b[axis] - a[axis];
    if (Math.abs(way) < 1e-9) {
      if (a[axis] <= low[axis] || a[axis] >= high[axis]) return false;
      continue;
    }
    const [one, two] = [(low[axis] - a[axis]) / way, (high[axis] - a[axis]) / way];
    from = Math.max(from, Math.min(one, two));
    to = Math.min(to, Math.max(one, two));
    if (from >= to) return false;
  }
  return true;
}

/** Longest way that is tried at once. */
const STRIDE = 6;

/** The end of a line on its way to a goal: it slides along boxes instead of entering them. */
export function reachFor(from: Point, goal: Point, most: number, boxes: readonly Rect[], margin: number): Point {
  let at = from;
  for (let left = Math.min(most, distance(from, goal)); left > 0; left -= STRIDE) {
    const way = distance(at, goal);
    if (way < 0.5) break;
    const step = Math.min(STRIDE, left, way);
    const [dx, dy] = [((goal.x - at.x) / way) * step, ((goal.y - at.y) / way) * step];
    const tries = [
      { x: at.x + dx, y: at.y + dy },
      { x: at.x + Math.sign(dx) * Math.min(step, Math.abs(goal.x - at.x)), y: at.y },
      { x: at.x, y: at.y + Math.sign(dy) * Math.min(step, Math.abs(goal.y - at.y)) },
    ];
    const next = tries.find((one) => distance(one, at) > 0.2 && !boxes.some((box) => isIn(one, box, margin)));
    if (!next) break;
    at = next;
  }
  return at;
}

const isIn = ({ x, y }: Point, box: Rect, margin: number): boolean =>
  x > box.x - margin && x < box.x + box.width + margin && y > box.y - margin && y < box.y + box.height + margin;

/** The line without the bends that nothing asks for. */
export function tighten(points: readonly Point[], boxes: readonly Rect[], margin: number): Point[] {
  const taut = [...points];
  for (let i = taut.length - 2; i > 0; i--) {
    const [a, b] = [taut[i - 1], taut[i + 1]];
    if (a && b && !boxes.some((box) => meetsBox(a, b, box, margin))) taut.splice(i, 1);
  }
  return taut;
}

/** The same line, shorter by a length at its end. */
export function shorten(points: readonly Point[], by: number): Point[] {
  const left = [...points];
  for (let rest = by; left.length > 1; ) {
    const [end, before] = [left.at(-1) as Point, left.at(-2) as Point];
    const way = distance(end, before);
    if (way > rest) {
      const share = clamp(rest / way, 0, 1);
      left[left.length - 1] = { x: end.x + (before.x - end.x) * share, y: end.y + (before.y - end.y) * share };
      return left;
    }
    rest -= way;
    left.pop();
  }
  return left;
}
