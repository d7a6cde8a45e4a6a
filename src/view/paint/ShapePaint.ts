/** Draws shapes made by code, and the outlines of masks. */
import { Graphics as PixiGraphics } from 'pixi.js';
import { type DrawCommand, Graphics } from '../../engine/parts/Graphics.ts';
import type { Node } from '../../engine/scene/Node.ts';
import type { Paint } from './Paint.ts';

/**
 * Every update clears the pen and replays the node's whole list of commands in order, so nothing
 * of an earlier drawing remains. Shape commands only collect in a path; a fill or stroke is what
 * turns the collected path into calls of the pen. Scene coordinates have y up and the pen has y
 * down, so each y changes its sign on the way.
 */
export class ShapePaint implements Paint {
  readonly object = new PixiGraphics();
  readonly stretchX = 1;
  readonly stretchY = 1;

  update(node: Node): void {
    this.object.clear();
    if (node.drawn instanceof Graphics) draw(this.object, node.drawn.commands);
  }

  destroy(): void {
    this.object.destroy(true);
  }
}

/** A path may be filled and stroked several times; the next shape after that begins a new one. */
function draw(pen: PixiGraphics, commands: readonly DrawCommand[]): void {
  let path: DrawCommand[] = [];
  let painted = false;
  for (const command of commands) {
    if (command.do !== 'fill' && command.do !== 'stroke') {
      if (painted) path = [];
      painted = false;
      path.push(command);
      continue;
    }
    pen.beginPath();
    // The shapes are added again for each fill or stroke, so a stroke after a fill gets the same
    // outline. Shapes that neither follows are not drawn.
    for (const shape of path) add(pen, shape);
    const { colour: color, alpha } = command;
    if (command.do === 'fill') pen.fill({ color, alpha });
    else pen.stroke({ color, alpha, width: command.width, cap: 'round', join: 'round' });
    painted = true;
  }
}

const RAD = Math.PI / 180;

function add(pen: PixiGraphics, shape: DrawCommand): void {
  switch (shape.do) {
    case 'move':
      pen.moveTo(shape.x, -shape.y);
      break;
    case 'line':
      pen.lineTo(shape.x, -shape.y);
      break;
    case 'curve':
      pen.quadraticCurveTo(shape.cx, -shape.cy, shape.x, -shape.y);
      break;
    case 'close':
      pen.closePath();
      break;
    case 'rect': {
      const { x, y, width, height, radius } = shape;
      // The scene's y is the lower edge, so y 10 with height 20 begins at -30 for the pen.
      if (radius > 0) pen.roundRect(x, -y - height, width, height, Math.min(radius, width / 2, height / 2));
      else pen.rect(x, -y - height, width, height);
      break;
    }
    case 'ellipse':
      pen.ellipse(shape.x, -shape.y, shape.rx, shape.ry);
      break;
    case 'arc':
      // Turning y over mirrors the angles too: 0 to 90 becomes 0 to -90, which the pen has to run
      // counterclockwise.
      pen.arc(shape.x, -shape.y, shape.radius, -shape.from * RAD, -shape.to * RAD, shape.to >= shape.from);
      break;
  }
}
