/** Toasts: short texts that come up, can be read and go away by themselves. They lie above everything and take no touches. */
import { Label } from '../../engine/parts/Label.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { instantiate, label, node } from '../../engine/scene/prefab.ts';
import type { Stage } from '../../engine/scene/Stage.ts';
import { BLEED, face } from '../base/look.ts';
import { Above } from '../utils/layers.ts';

const PLACE = 380;
const HEIGHT = 76;
const WIDEST = 690;
/** Room beside the text, both sides together. */
const MARGIN = 92;
/** Way from one toast to the next. */
const PITCH = 92;
const WAY_IN = 40;

const TOAST = node(
  'Tips',
  { at: [0, PLACE], size: [0, HEIGHT] },
  face('bg', 'toast', [MARGIN, HEIGHT]),
  label('text', '', { fontSize: 34, colour: '#FFFFFF', weight: 900 }),
);

interface Toast {
  text: string;
  node: Node;
  /** Height it is moving to. */
  y: number;
  stop: () => void;
}

export class TipManager {
  private readonly standing: Toast[] = [];

  constructor(private readonly stage: Stage) {}

  /** Shows a text; one that is still standing only stays longer. */
  show(text: string): void {
    const same = this.standing.find((toast) => toast.text === text);
    if (same) {
      same.stop();
      this.stay(same);
      return;
    }
    for (const older of this.standing) this.moveUp(older);
    const toast: Toast = { text, node: instantiate(TOAST), y: PLACE, stop: () => {} };
    toast.node.zIndex = Above.toasts;
    this.stage.root.addChild(toast.node);
    this.paint(toast.node, text);
    this.standing.push(toast);
    toast.node.y = PLACE - WAY_IN;
    toast.node.opacity = 0;
    toast.node.tween().to(0.15, { y: PLACE, opacity: 255 }, { ease: 'quadOut' }).start();
    this.stay(toast);
  }

  /** Texts on the screen, the newest last. */
  get texts(): string[] {
    return this.standing.map((toast) => toast.text);
  }

  private stay(toast: Toast): void {
    const seconds = 0.15 + 1.6 + 0.08 * Math.max(toast.text.length - 12, 0);
    toast.stop = toast.node.after(seconds, () => {
      this.standing.splice(this.standing.indexOf(toast), 1);
      toast.node
        .tween()
        .to(0.25, { y: toast.y + WAY_IN, opacity: 0 })
        .call((gone) => gone.destroy())
        .start();
    });
  }

  private moveUp(toast: Toast): void {
    toast.y += PITCH;
    toast.node.stopTweens();
    toast.node.tween().to(0.15, { y: toast.y, opacity: 255 }, { ease: 'quadOut' }).start();
  }

  private paint(toast: Node, text: string): void {
    const words = toast.child('text');
    const line = words?.get(Label);
    if (!words || !line) return;
    line.text = text;
    if (words.width > WIDEST - MARGIN) {
      words.setSize(WIDEST - MARGIN, HEIGHT - 12);
      line.style = { fit: 'wrap', lineHeight: 38 };
    }
    const width = words.width + MARGIN;
    toast.width = width;
    const back = toast.child('bg');
    if (back) back.width = width + 2 * BLEED;
  }
}
