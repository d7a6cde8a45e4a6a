/** A row of places that fills from the left. A place is reserved by the move that earns it, and filled when the find arrives. */
import { distance } from '../../engine/core/geometry.ts';
import { Label } from '../../engine/parts/Label.ts';
import { Sprite } from '../../engine/parts/Sprite.ts';
import { Node } from '../../engine/scene/Node.ts';

/** Design units a second of a find on its way into its place, and the least seconds. */
const SPEED = 1300;
const SOONEST = 0.25;
/** Above close-ups, below spoken lines. */
const ABOVE = 600;
/** Seconds in which it rises from where it lay. */
const RISES = 0.14;

export class Slots {
  private readonly empty: Node[];
  private filled = 0;
  /** Distance of neighbours in the first row, and how many it has. */
  private readonly pitch: number;
  private readonly inRow: number;
  private readonly homes: readonly number[];

  constructor(
    readonly nodes: readonly Node[],
    /** Holds one icon for each id. */
    private readonly icons: Node | undefined,
  ) {
    this.empty = [...nodes];
    const [first, second] = nodes;
    this.inRow = nodes.filter((slot) => slot.y === first?.y).length;
    this.pitch = first && second && this.inRow > 1 ? second.x - first.x : 0;
    this.homes = nodes.map((slot) => slot.x);
    for (const slot of nodes) this.clear(slot);
  }

  /** The next free place; nothing when all are taken. */
  reserve(): Node | undefined {
    return this.empty.shift();
  }

  /** The find's icon flies from the thing into its place. */
  fly(slot: Node | undefined, id: string, from: Node, layer: Node, arrive: () => void, most?: number): void {
    const shown = this.icons?.child(id)?.get(Sprite);
    const goal = slot?.find('imgIcon');
    if (shown && goal) flyInto(goal, shown, from, layer, arrive, most);
    else arrive();
  }

  /** Shows a find in its place: icon, name, price where there is one, and a small jump. */
  fill(slot: Node | undefined, id: string, name = '', price = ''): void {
    if (!slot) return;
    this.filled++;
    const found = slot.find('found');
    if (found) found.active = true;
    const icon = slot.find('imgIcon');
    const sprite = icon?.get(Sprite);
    const shown = this.icons?.child(id)?.get(Sprite);
    if (icon && sprite && shown) {
      sprite.show(shown);
      sprite.enabled = true;
      fitInto(icon, shown.node);
    }
    const label = captionOf(slot)?.get(Label);
    if (label) {
      label.node.active = true;
      label.text = name;
    }
    const tag = slot.find('lbl_price')?.get(Label);
    if (tag) {
      tag.node.active = price !== '';
      tag.text = price;
    }
    slot.scale = 1.2;
    slot.tween().to(0.2, { scale: 1 }, { ease: 'backOut' }).start();
  }

  /** Places that nothing has been promised to. */
  get free(): number {
    return this.empty.length;
  }

  /** Every place is taken and shows its find. */
  get isFull(): boolean {
    return this.filled >= this.nodes.length;
  }

  /** Empties the places for the next round, and shows only so many, in the middle of the row. */
  reset(count = this.nodes.length): void {
    const shown = this.nodes.slice(0, count);
    this.empty.splice(0, this.empty.length, ...shown);
    this.filled = 0;
    for (const slot of this.nodes) this.clear(slot);
    this.show(count);
  }

  /** One place more, for a find that nobody had to know of. */
  add(): void {
    const count = this.nodes.filter((slot) => slot.active).length;
    const next = this.nodes[count];
    if (!next) return;
    this.empty.push(next);
    this.show(count + 1);
  }

  private show(count: number): void {
    this.nodes.forEach((slot, i) => {
      slot.active = i < count;
      const fits = this.pitch && count <= this.inRow && i < count;
      slot.x = fits ? (i - (count - 1) / 2) * this.pitch : (this.homes[i] ?? 0);
    });
  }

  private clear(slot: Node): void {
    const found = slot.find('found');
    if (found) found.active = false;
    const sprite = slot.find('imgIcon')?.get(Sprite);
    if (sprite) sprite.enabled = false;
    for (const label of [captionOf(slot), slot.find('lbl_price')]) if (label) label.active = false;
  }
}

/** An icon rises from where a thing is and flies into its place, above everything in `layer`: as large as the thing, or `most`. */
export function flyInto(goal: Node, shown: Sprite, from: Node, layer: Node, arrive: () => void, most = 9999): void {
  const flyer = new Node('flyer');
  flyer.isInner = true;
  flyer.add(Sprite).show(shown);
  flyer.zIndex = ABOVE;
  layer.addChild(flyer);
  const { width, height } = shown.node;
  const { x, y, width: wide, height: high } = from.box;
  const own = scaleOf(from) / scaleOf(layer);
  const begin = layer.toLocal(from.toWorld(x + wide / 2, y + high / 2));
  const end = layer.toLocal(goal.toWorld());
  flyer.setPosition(begin.x, begin.y);
  flyer.angle = from.angle;
  flyer.scale =
    own * Math.min(1, wide / Math.max(width, 1), high / Math.max(height, 1), most / Math.max(width, height, 1));
  flyer
    .tween()
    .to(RISES, { y: begin.y + 14, scale: flyer.scale * 1.15 }, { ease: 'quadOut' })
    .to(
      Math.max(distance(begin, end) / SPEED, SOONEST),
      { ...end, angle: 0, scale: roomOf(goal) / Math.max(width, height, 1) },
      { ease: 'quadIn' },
    )
    .call(() => {
      flyer.destroy();
      arrive();
    })
    .start();
}

const captionOf = (slot: Node): Node | undefined => slot.find('lbl_name') ?? slot.find('lbName') ?? slot.find('labNum');

/** The room that a place gives its icon. */
function roomOf(icon: Node): number {
  const room = typeof icon.data.room === 'number' ? icon.data.room : Math.max(icon.width, icon.height);
  icon.data.room = room;
  return room;
}

function scaleOf(node: Node): number {
  const { a, b } = node.worldMatrix();
  return Math.hypot(a, b) || 1;
}

/** Scales an icon to the room of its place, keeping its shape. */
function fitInto(icon: Node, from: Node): void {
  const share = roomOf(icon) / Math.max(from.width, from.height, 1);
  icon.setSize(from.width * share, from.height * share);
}
