/** A magnifying glass that is carried over the picture: tiny things show only in it, and are found where it is put down. */
import { boxContains, clamp } from '../../engine/core/geometry.ts';
import { Component } from '../../engine/scene/Component.ts';
import { has, mask, node, type Prefab, sprite, type XY } from '../../engine/scene/prefab.ts';
import { hit } from '../hands/hit.ts';
import type { SceneLevel } from '../level/SceneLevel.ts';
import type { Step } from '../telling/Cue.ts';
import type { FindRule } from './FindLevel.ts';

/** The lens, by the name that rules and solutions use. */
export const LENS = '59_touchShowNode';
/** Width of the glass. */
const WIDTH = 270;
/** Glass and handle: it can be taken by both. */
const OUTLINE = [
  [-60, 138],
  [60, 138],
  [138, 60],
  [138, -52],
  [122, -82],
  [190, -150],
  [194, -194],
  [150, -190],
  [82, -122],
  [52, -138],
  [-60, -138],
  [-138, -60],
  [-138, 60],
].map(([x = 0, y = 0]) => ({ x, y }));

export interface LensOptions {
  /** Where it lies at the start. */
  at: XY;
  /** How much larger everything is in it; 1.8 when left out. */
  zoom?: number;
  /** Background that it shows, where it is not the picture's own: what the lens sees through. */
  bg?: string;
  /** What it shows besides the background and the tiny things. */
  shows?: readonly Prefab[];
}

export const zoomOf = ({ zoom = 1.8 }: LensOptions): number => zoom;

/** How far from the middle of the picture it can be put, so that a hand finds it again. */
const REACH = { x: 460, y: 300 };

/** Holds the enlarged picture so that its part under the lens lies in the lens. */
class Enlarged extends Component {
  zoom = 1;

  override update(): void {
    const { position, parent } = this.node;
    const [x, y] = [clamp(position.x, -REACH.x, REACH.x), clamp(position.y, -REACH.y, REACH.y)];
    if (x !== position.x || y !== position.y) this.node.setPosition(x, y);
    const glass = this.node.find('glass');
    if (parent) glass?.setPosition(-x * this.zoom, -y * this.zoom);
  }
}

/** The lens with the tiny things in it, each as large as it was drawn. */
export function lensNode(lens: LensOptions, tiny: readonly Prefab[]): Prefab {
  const zoom = zoomOf(lens);
  return node(
    LENS,
    { at: lens.at, size: [WIDTH, WIDTH], z: 5, touchArea: OUTLINE },
    [has(Enlarged, { zoom })],
    mask(
      'glassMask',
      { size: [WIDTH, WIDTH], shape: 'ellipse' },
      node(
        'glass',
        { scale: zoom },
        sprite(`${lens.bg ?? 'bg'}=bg`, { size: [1000, 780] }),
        ...(lens.shows ?? []),
        ...tiny,
      ),
    ),
    sprite('rim', { picture: 'common/lens', ownOrigin: true }),
  );
}

/** Seconds until something is heard again. */
const QUIET = 1;

/** Tiny things that make themselves heard while the lens is carried over them, until they are found. */
export class Noises {
  private isQuiet = false;
  private place = '';

  constructor(
    private readonly level: SceneLevel,
    private readonly steps: Readonly<Record<string, readonly Step[]>>,
  ) {}

  /** Called with every frame: a lens that lies still hears nothing. */
  listen(found: ReadonlySet<string>): void {
    const lens = this.level.dict[LENS];
    const place = `${lens?.x} ${lens?.y}`;
    const hasMoved = place !== this.place;
    this.place = place;
    if (!lens || !hasMoved || this.isQuiet) return;
    for (const [id, steps] of Object.entries(this.steps)) {
      const spot = this.level.dict[`${id}_touchShowNode`];
      if (!spot?.activeInTree || found.has(id) || !boxContains(spot.box, spot.toLocal(lens.toWorld()))) continue;
      this.isQuiet = true;
      this.level.node.after(QUIET, () => {
        this.isQuiet = false;
      });
      this.level.run(steps);
    }
  }
}

/** Put down over a tiny thing, the lens finds it; `twice` is for what has to be looked at again at once, with a double tap. */
export const looksAt = (ids: readonly (number | string)[], twice: readonly (number | string)[] = []): FindRule[] => [
  ...ids.map(
    (id): FindRule => ({
      on: LENS,
      do: 'drop',
      onto: `${id}_touchShowNode`,
      hit: hit.anchor,
      rests: true,
      steady: true,
      find: String(id),
    }),
  ),
  ...twice.map(
    (id): FindRule => ({
      on: LENS,
      do: 'double',
      onto: `${id}_touchShowNode`,
      hit: hit.anchor,
      find: String(id),
      again: true,
    }),
  ),
  // Nobody is punished for tapping where something tiny lies.
  ...[...ids, ...twice].map((id): FindRule => ({ on: `${id}_touchShowNode`, again: true })),
];
