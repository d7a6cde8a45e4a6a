/** The handle at the right edge: slides a panel in and out. */
import { Component } from '../../../engine/scene/Component.ts';
import type { Node } from '../../../engine/scene/Node.ts';

/**
 * Slides the handle and its panel together by a fixed way, left to open and right to close, and
 * hides the panel once it is closed.
 */
const WAY = 135;
const SECONDS = 0.15;

export class SidePanel extends Component {
  modeContent: Node | undefined;
  private openModeList = false;
  private isAnim = false;

  toggle(): void {
    const { node: handle, modeContent: panel } = this;
    if (this.isAnim || !panel) return;
    this.isAnim = true;
    this.openModeList = !this.openModeList;
    const x = this.openModeList ? -WAY : WAY;
    handle.angle = this.openModeList ? 180 : 0;
    panel.active = true;
    // The moves are relative, so isAnim must block a call during a slide to keep the two
    // directions from overlapping.
    panel.tween().by(SECONDS, { x }).start();
    const arrived = () => {
      this.isAnim = false;
      panel.active = this.openModeList;
    };
    handle.tween().by(SECONDS, { x }).call(arrived).start();
  }
}
