/** What a player never gets to see: pictures that no node shows, and things beyond the edge of the picture. */
import { doubleFingerScaleCtl } from '../../common/hands/doubleFingerScaleCtl.ts';
import { boxesMeet, type Rect } from '../../engine/core/geometry.ts';
import { Mask } from '../../engine/parts/Mask.ts';
import { PageView } from '../../engine/parts/PageView.ts';
import { ScrollView } from '../../engine/parts/ScrollView.ts';
import { Skeleton } from '../../engine/parts/Skeleton.ts';
import { Sprite } from '../../engine/parts/Sprite.ts';
import { Component } from '../../engine/scene/Component.ts';
import type { Node } from '../../engine/scene/Node.ts';

/** Seconds between two looks. */
const PAUSE = 0.5;
/** What is copied gets its picture then; the other one is moved with arrows. */
const MODELS = 'pres';
const PANORAMA = 'ro';

/** Nodes made to show a picture that have none: 'hook' is a name, 'hook=hook' a picture as well. */
export function emptyPictures(node: Node): string[] {
  if (node.isInner || node.key === MODELS) return [];
  const sprite = node.get(Sprite);
  const isEmpty = sprite && !sprite.picture && !sprite.source && !node.name.includes('=');
  return [
    ...(isEmpty
      ? [`'${node.key}' shows nothing: the picture '${node.key}' is shown by '${node.key}=${node.key}'`]
      : []),
    ...node.children.flatMap(emptyPictures),
  ];
}

/** Watches a level while it is played. */
export class Sight extends Component {
  /** Things that were shown, and where those lay that nobody could see. */
  private readonly places = new Map<Node, Rect | undefined>();
  private next = 0;

  override update(dt: number): void {
    this.next -= dt;
    if (this.next <= 0) this.look();
    // What comes in from outside may be gone at the next look.
    else for (const [node, box] of this.places) if (box) this.lookAt(node);
  }

  /** Notes what can be seen now. */
  look(): void {
    this.next = PAUSE;
    this.node.walk((node) => {
      if (!this.places.has(node) || this.places.get(node)) this.lookAt(node);
    });
  }

  private lookAt(node: Node): void {
    if (!node.activeInTree || (!node.get(Sprite)?.picture && !node.get(Skeleton))) return;
    const box = node.worldBox();
    const isSeen = !box.width || !box.height || areasOf(node).some((area) => boxesMeet(box, area));
    this.places.set(node, isSeen ? undefined : box);
  }

  /** Things that lay outside whenever they were shown. */
  faults(): string[] {
    return [...this.places].flatMap(([{ key }, box]) =>
      box ? [`'${key}' lies outside the picture, where nobody can see it`] : [],
    );
  }
}

/** Where a thing can be seen: in its window, and wherever the picture can be moved into it. */
function areasOf(node: Node): Rect[] {
  for (let at: Node | undefined = node; at; at = at.parent) {
    if (at.isInner || at.key === PANORAMA || at.get(ScrollView) || at.get(PageView)) return [node.worldBox()];
    const zoom = at.get(doubleFingerScaleCtl);
    if (zoom?.map) return [at.worldBox(), zoom.map.worldBox()];
    if (at.get(Mask)) return [at.worldBox()];
  }
  const { width = 0, height = 0 } = node.stage ?? {};
  return [{ x: -width / 2, y: -height / 2, width, height }];
}
