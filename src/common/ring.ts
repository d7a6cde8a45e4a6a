/** The ring that is drawn around whatever was found. */
import { Graphics } from '../engine/parts/Graphics.ts';
import { Node } from '../engine/scene/Node.ts';

export function ringAround(target: Node): void {
  const ring = new Node('findNode');
  const [rx, ry] = [target.width / 2 + 10, target.height / 2 + 10];
  const { x, y, width, height } = target.box;
  ring.setPosition(x + width / 2, y + height / 2);
  ring.add(Graphics).ellipse(0, 0, rx, ry).stroke('#FFFFFF', 15).ellipse(0, 0, rx, ry).stroke('#FF5C6A', 8);
  target.addChild(ring);
  ring.scale = 1.5;
  ring.tween().to(0.25, { scale: 1 }, { ease: 'backOut' }).start();
}

/** What is found flashes up where it has a highlight of its own; otherwise a ring stays around it. */
export function markFound(thing: Node): void {
  const highlight = thing.child('choose');
  if (!highlight) {
    ringAround(thing);
    return;
  }
  highlight.active = true;
  highlight.tween().delay(0.2).to(0.3, { opacity: 0 }).start();
}
