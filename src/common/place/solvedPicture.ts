/** A level's own picture with everything where it belongs: what its tip and its answer show. */
import { Skeleton } from '../../engine/parts/Skeleton.ts';
import { Spot } from '../../engine/parts/Spot.ts';
import { Component } from '../../engine/scene/Component.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { has, node, type Prefab } from '../../engine/scene/prefab.ts';
import { LevelAssets } from '../level/LevelAssets.ts';
import { beam, PlaceListLevel, type PlaceListOptions } from './PlaceListLevel.ts';

class Solved extends Component {
  folder = '';
  items: PlaceListOptions['items'] = {};
  private assets!: LevelAssets;

  override onLoad(): void {
    this.assets = new LevelAssets(this.node);
    this.node.opacity = 0;
    void this.assets.load(this.folder).then(() => {
      if (this.isValid) this.solve();
    });
  }

  override onDestroy(): void {
    this.assets.letGo();
  }

  private solve(): void {
    this.node.opacity = 255;
    for (const [id, { who }] of Object.entries(this.items)) {
      const place = this.node.find(id);
      const before = this.node.find(`part_${id}`);
      const owner = who ? this.node.find(who) : undefined;
      if (before) before.active = false;
      if (owner) owner.active = true;
      if (place) settle(place);
      beam(owner);
    }
  }
}

/** Worn things are looks of the figure that they lie on. */
function settle(place: Node): void {
  const part = place.get(Spot)?.part;
  if (part) place.parent?.get(Skeleton)?.wear(part);
  else place.active = true;
}

/** From the prefab of a level with a tray; one with a class of its own keeps its options there. */
export function solvedPicture(scene: Prefab): Prefab {
  const { type: Level = PlaceListLevel, props } = scene.parts[0] ?? {};
  const { levelID, folder, options } = Object.assign(new Level() as PlaceListLevel, props);
  const picture = partOf(scene, 'imgNode');
  return node(
    'solved',
    { size: [1000, 780] },
    [has(Solved, { folder: folder || `f${Math.abs(levelID ?? 0)}`, items: options?.items ?? {} })],
    ...(picture?.children ?? []),
  );
}

function partOf(prefab: Prefab, name: string): Prefab | undefined {
  if (prefab.name === name) return prefab;
  for (const child of prefab.children) {
    const found = partOf(child, name);
    if (found) return found;
  }
  return undefined;
}
