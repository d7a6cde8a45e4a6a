import { ScrollLevel } from '../../../common/machine/line/index.ts';
import { Solid } from '../../../common/machine/line/Solid.ts';

/** The scene in which the way is free as soon as the ox has what it dreams of. */
const SCENE = 3;
/** Between the middle of the ox and its grass. */
const MOUTH = 70;
/** Beyond the edge of the picture. */
const AWAY = 520;

/** One of the lines is no road: what the ox dreams of grows beside it, and it gets up. */
export class DreamingOx extends ScrollLevel {
  protected override onFirstDrawEndCallBack(): void {
    const { ox, dream } = this.dict;
    const grass = Math.min(...this.line.drawPoints.map(({ x }) => x));
    if (this.round !== SCENE || !ox || !dream?.active || grass < ox.x + MOUTH) {
      super.onFirstDrawEndCallBack();
      return;
    }
    this.line.isOpen = false;
    for (const one of [ox, dream]) one.get(Solid)?.leave();
    dream.active = false;
    this.playSound('sleeper');
    this.say('grass');
    ox.tween()
      .to(0.6, { x: grass - MOUTH }, { ease: 'sineInOut' })
      .delay(0.5)
      .call(() => this.line.cleanAllLine())
      .to(0.9, { x: AWAY }, { ease: 'sineIn' })
      .call(() => {
        ox.active = false;
      })
      .start();
    this.node.after(1.6, () => super.onFirstDrawEndCallBack());
  }
}
