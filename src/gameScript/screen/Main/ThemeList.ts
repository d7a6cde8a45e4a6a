/** The list of further themes that opens above its button. */
import { Button } from '../../../engine/parts/Button.ts';
import { Label } from '../../../engine/parts/Label.ts';
import { Component } from '../../../engine/scene/Component.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import { cloneNode } from '../../../engine/scene/prefab.ts';
import { BLEED } from '../../../framework/base/look.ts';
import type { ThemeInfo } from '../../../framework/constant/UserConst.ts';
import { reportCode } from '../../report.ts';

/**
 * Lays out the theme buttons in two columns inside a panel that grows upward, and fades that panel
 * in and out. The method fill gives the entries their places, names and clicks, then sizes the
 * panel to fit. The method toggle runs one fade at a time: isAnim turns away calls that come
 * during it, and isShow changes only when the fade has arrived. A touch on clickBg closes the list
 * through the same toggle, so both ways share one state.
 */
const FADE = 0.3;
const [ROW, COLUMN, MARGIN] = [104, 148, 36];

export class ThemeList extends Component {
  /** Holds an entry for each theme; more than there are take copies of the first one. */
  entries: Node | undefined;
  frame: Node | undefined;
  arrow: Node | undefined;
  /** Lies over the screen while the list is open, and lets every touch through. */
  clickBg: Node | undefined;
  private isAnim = false;
  private isShow = false;

  override onLoad(): void {
    this.clickBg?.on('start', () => this.isShow && this.toggle());
  }

  fill(themes: readonly ThemeInfo[], enter: (theme: number) => void): void {
    const { entries, frame, node } = this;
    const [first] = entries?.children ?? [];
    if (!entries || !first) return;
    for (const spare of entries.children.slice(themes.length)) spare.active = false;
    themes.forEach(({ theme, themeName }, i) => {
      const entry = entries.children[i] ?? entries.addChild(cloneNode(first));
      // Rows run downward from the top of entries: i = 3 lands at x = 148 and y = -104 * 1.5 =
      // -156.
      entry.setPosition(i % 2 ? COLUMN : -COLUMN, -ROW * (Math.floor(i / 2) + 0.5));
      const label = entry.getBelow(Label);
      if (label) label.text = themeName;
      const made = entry.get(Button);
      if (made) made.onClick = () => enter(Number(theme));
    });
    // Five themes need three rows, so the height is 104 * 3 + 36 = 348 and entries starts at 330,
    // half the margin below the top.
    const height = ROW * Math.ceil(themes.length / 2) + MARGIN;
    node.height = height;
    frame?.setSize(node.width + 2 * BLEED, height + 2 * BLEED);
    if (frame) frame.y = height / 2;
    entries.y = height - MARGIN / 2;
  }

  toggle(): void {
    const { node, arrow, clickBg } = this;
    if (this.isAnim) return;
    this.isAnim = true;
    reportCode('btn032');
    const opens = !this.isShow;
    if (arrow) arrow.angle = arrow.angle ? 0 : 180;
    node.active = true;
    node.opacity = opens ? 0 : 255;
    // The node stays active through a fade out and is switched off only here, or it would vanish
    // at once.
    const arrived = () => {
      this.isAnim = false;
      this.isShow = opens;
      node.active = opens;
      if (clickBg) clickBg.active = opens;
    };
    node
      .tween()
      .to(FADE, { opacity: opens ? 255 : 0 })
      .call(arrived)
      .start();
  }
}
