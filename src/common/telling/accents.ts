/** Short moves that answer the player: a ring around a find, a pop, a press. */
import { Graphics } from '../../engine/parts/Graphics.ts';
import { Label } from '../../engine/parts/Label.ts';
import { Node } from '../../engine/scene/Node.ts';
import { tween } from '../../engine/scene/Tween.ts';

import { CloseUp } from './CloseUp.ts';

const SECONDS = 0.25;
/** A hand begins at the top right, goes round and ends a little further in, past its beginning. */
const [BEGIN, ROUND] = [50, 376];
const STEPS = 40;

export function ringAround(target: Node): void {
  const ring = new Node('findNode');
  const [rx, ry] = [target.width / 2 + 10, target.height / 2 + 10];
  const { x, y, width, height } = target.box;
  ring.setPosition(x + width / 2, y + height / 2);
  target.addChild(ring);
  const pen = ring.add(Graphics);
  const draw = (share: number) => {
    pen.clear();
    stroke(pen, rx, ry, share, '#FFFFFF', 15);
    stroke(pen, rx, ry, share, '#FF5C6A', 8);
  };
  draw(0.05);
  tween({ share: 0.05 }, ring)
    .to(SECONDS, { share: 1 }, { ease: 'quadOut', onStep: ({ share }) => draw(share) })
    .start();
}

function stroke(pen: Graphics, rx: number, ry: number, share: number, colour: string, width: number): void {
  const steps = Math.max(Math.round(STEPS * share), 1);
  for (let i = 0; i <= steps; i++) {
    const way = (i / steps) * share;
    const angle = ((BEGIN + way * ROUND) * Math.PI) / 180;
    const size = 1.04 - way * 0.07;
    const [x, y] = [Math.cos(angle) * rx * size, Math.sin(angle) * ry * size];
    if (i) pen.lineTo(x, y);
    else pen.moveTo(x, y);
  }
  pen.stroke(colour, width);
}

export const isMarked = (thing: Node): boolean => Boolean(thing.child('findNode') ?? thing.child('choose'));

/** What is found flashes up where it has a highlight of its own; otherwise a ring stays around it. */
export function markFound(thing: Node): void {
  const near = thing.get(CloseUp)?.picture;
  if (near) {
    ringAround(near);
    return;
  }
  const highlight = thing.child('choose');
  if (!highlight) {
    ringAround(thing);
    return;
  }
  highlight.active = true;
  highlight.tween().delay(0.2).to(0.3, { opacity: 0 }).start();
}

/** A ring goes before the next one is drawn, and leaves faces and buttons free. */
export function fadeMark(thing: Node): void {
  const ring = thing.child('findNode') ?? thing.get(CloseUp)?.picture?.child('findNode');
  if (ring?.opacity) ring.tween().to(0.4, { opacity: 0 }).start();
}

/** What has just been placed pops up. */
export function popUp(node: Node): void {
  const { scaleX, scaleY } = node;
  node.scaleX = scaleX * 0.6;
  node.scaleY = scaleY * 0.6;
  node.tween().to(0.25, { scaleX, scaleY }, { ease: 'backOut' }).start();
}

/** What is picked swells for a moment; returns for how long. */
export function press(node: Node): number {
  const { scaleX, scaleY } = node;
  const swollen = { scaleX: scaleX * 1.2, scaleY: scaleY * 1.2 };
  node.stopTweens();
  node.tween().to(0.1, swollen).to(0.1, { scaleX, scaleY }).start();
  return 0.2;
}

/** A picture that speaks rocks to and fro. */
export function rock(node: Node, seconds: number): void {
  const beat = 0.11;
  const once = node
    .tween()
    .by(beat, { angle: 4 })
    .by(beat * 2, { angle: -8 })
    .by(beat, { angle: 4 });
  node
    .tween()
    .repeat(once, Math.floor(seconds / (beat * 4)))
    .start();
}

/** A whole board is glad: a wave of hops runs through it from the left. */
export function cheer(all: readonly Node[]): void {
  const left = Math.min(...all.map((node) => node.toWorld().x));
  for (const node of all)
    node
      .tween()
      .delay(0.3 + (node.toWorld().x - left) / 1500)
      .by(0.13, { y: 16 }, { ease: 'quadOut' })
      .by(0.13, { y: -16 }, { ease: 'quadIn' })
      .start();
}

/** What a mistake costs, in red where it happened. */
export function lossMark(layer: Node, where: Node, text: string): void {
  const mark = new Node('deduct');
  mark.add(Label, { text }).style = {
    fontSize: 30,
    weight: 900,
    colour: '#E0445A',
    outline: { colour: '#FFFFFF', width: 8 },
  };
  layer.addChild(mark);
  mark.zIndex = 60;
  const at = layer.toLocal(where.toWorld());
  mark.setPosition(at.x, at.y);
  mark
    .tween()
    .to(0.5, { opacity: 0 })
    .call(() => mark.destroy())
    .start();
}
