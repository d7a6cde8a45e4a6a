/** Makes its node follow the finger, within the upper and lower edge of the playing area. */
import type { TouchEvent } from '../../engine/input/touch.ts';
import { Component } from '../../engine/scene/Component.ts';
import { game } from '../../framework/services.ts';

const LOWEST = -410;
const HIGHEST = 350;
/** Way by which a node that went too far is set back. */
const BACK = 10;

export class kelta_vok_TouchDragger extends Component {
  isMoving = false;
  canMove = true;
  moveEndFun: ((event: TouchEvent) => void) | undefined;

  override onLoad(): void {
    this.node.on('start', () => {
      this.isMoving = true;
    });
    this.node.on('move', (event) => this.follow(event));
    for (const kind of ['end', 'cancel'] as const) this.node.on(kind, (event) => this.letGo(event));
  }

  stopMove(): void {
    this.canMove = false;
  }
  getMoveState(): boolean {
    return this.isMoving;
  }

  private follow(event: TouchEvent): void {
    const { node } = this;
    if (!this.canMove) return;
    if (node.y < LOWEST) node.y = LOWEST + BACK;
    else if (node.y > HIGHEST) node.y = HIGHEST - BACK;
    else {
      node.setPosition(node.x + event.dx, node.y + event.dy);
      event.stop();
    }
  }

  private letGo(event: TouchEvent): void {
    this.isMoving = false;
    this.moveEndFun?.(event);
    game.channel.emit('gameRightAnim');
  }
}
