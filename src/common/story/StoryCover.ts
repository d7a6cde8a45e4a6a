/** The dark cover of a story: it hides a change of scenes, and carries the words of an ending. */
import { Label } from '../../engine/parts/Label.ts';
import type { Node } from '../../engine/scene/Node.ts';

const FADE = 0.5;

export class StoryCover {
  constructor(private readonly dark: Node | undefined) {}

  /** Dark from the first frame on, so that no scene flashes up before its time. */
  close(text = ''): void {
    if (!this.dark) return;
    const label = this.dark.getBelow(Label);
    if (label) label.text = text;
    this.dark.active = true;
    this.dark.opacity = 255;
  }

  open(): void {
    this.dark
      ?.tween()
      .to(FADE, { opacity: 0 })
      .call((node) => {
        node.active = false;
      })
      .start();
  }

  /** Dark in, words for so long, the change, dark out. */
  pass(change: () => void, text = '', seconds = 0): void {
    if (!this.dark) {
      change();
      return;
    }
    this.darken(text)
      .delay(seconds)
      .call(change)
      .delay(0.2)
      .call(() => this.open())
      .start();
  }

  /** Shows a line that stays; returns the seconds until it stands there. */
  show(text: string): number {
    if (!this.dark) return 0;
    this.darken(text).start();
    return FADE;
  }

  private darken(text: string) {
    const dark = this.dark as Node;
    const label = dark.getBelow(Label);
    if (label) label.text = text;
    dark.stopTweens();
    dark.active = true;
    dark.opacity = 0;
    return dark.tween().to(FADE, { opacity: 255 });
  }
}
