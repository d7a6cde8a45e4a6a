/** Arrows at the edges of a board's window: each is there while something waits for its piece out of sight on that side. */
import { boxContains, type Point } from '../../engine/core/geometry.ts';
import { Button } from '../../engine/parts/Button.ts';
import { button } from '../../engine/parts/prefabs.ts';
import { Component } from '../../engine/scene/Component.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { has, node, type Prefab, sprite } from '../../engine/scene/prefab.ts';

/** Seconds between two looks. */
const LOOK = 0.2;
const BEAT = 0.35;

/** Name of each arrow, and the way it points. */
const SIDES = { moreUp: [0, 1], moreDown: [0, -1], moreLeft: [-1, 0], moreRight: [1, 0] } as const;
type Side = keyof typeof SIDES;

export class Beyond extends Component {
  window: Node | undefined;
  /** What still waits for a piece. */
  waiting: () => readonly Node[] = () => [];
  /** Brings the nearest of them into sight. */
  bring: (one: Node) => void = () => {};
  private left = 0;

  override start(): void {
    for (const [name, [x, y]] of Object.entries(SIDES)) {
      const arrow = this.node.child(name);
      const tap = arrow?.get(Button);
      if (tap) tap.onClick = () => this.go(name as Side);
      const face = arrow?.child('arrow');
      if (!face) continue;
      const beat = face
        .tween()
        .by(BEAT, { x: x * 7, y: y * 7 }, { ease: 'sineInOut' })
        .by(BEAT, { x: x * -7, y: y * -7 }, { ease: 'sineInOut' });
      face.tween().repeat(beat).start();
    }
  }

  override update(dt: number): void {
    this.left -= dt;
    if (this.left > 0) return;
    this.left = LOOK;
    for (const name of Object.keys(SIDES) as Side[]) {
      const arrow = this.node.child(name);
      if (arrow) arrow.active = this.past(name).length > 0;
    }
  }

  /** What waits out of sight, the nearest first. */
  get hidden(): readonly Node[] {
    const { window } = this;
    if (!window) return [];
    const box = window.worldBox();
    const far = ({ x, y }: Point) => Math.hypot(x - box.x - box.width / 2, y - box.y - box.height / 2);
    return this.waiting()
      .filter((one) => !boxContains(box, one.toWorld()))
      .sort((one, other) => far(one.toWorld()) - far(other.toWorld()));
  }

  private past(name: Side): readonly Node[] {
    const { window } = this;
    if (!window) return [];
    const [x, y] = SIDES[name];
    return this.hidden.filter((one) => {
      const at = window.toLocal(one.toWorld());
      return at.x * x > window.width / 2 || at.y * y > window.height / 2;
    });
  }

  private go(name: Side): void {
    const [next] = this.past(name);
    if (next) this.bring(next);
  }
}

/** The arrows of a window with its middle at `y`. */
export const beyond = (y: number, height: number): Prefab =>
  node(
    'more',
    { at: [0, y] },
    [has(Beyond)],
    ...Object.entries(SIDES).map(([name, [dx, dy]]) =>
      button(
        name,
        { at: [dx * 338 + Math.abs(dy) * 296, dy * (height / 2 - 38)], size: [64, 64], active: false },
        sprite('arrow', {
          picture: 'common/page-arrow',
          angle: (Math.atan2(dy, dx) * 180) / Math.PI,
          scale: 0.62,
          inner: true,
        }),
      ),
    ),
  );
