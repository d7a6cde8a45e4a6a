/** Opens all levels for a day after a few videos. */
import type { Node } from '../../../engine/scene/Node.ts';
import { EventConst } from '../../../framework/constant/EventConst.ts';
import { Audio, Event, game, TipManager } from '../../../framework/services.ts';
import { AllUnlock } from '../../AllUnlock.ts';
import { ShellPopup } from '../ShellPopup.ts';

/** Middle of the first and of the last step. */
const ENDS = [-150, 150] as const;

/**
 * Shows how many of the needed videos are watched and asks for the next one. The count lives in
 * AllUnlock, not here: a watched video goes through countVideo, then showCount redraws from
 * AllUnlock, and the popup closes once countVideo answers true.
 */
export class LimitTimePlay extends ShellPopup {
  protected override readonly hasAd = true;

  override onLoad(): void {
    super.onLoad();
    this.bind('yesBtn', this.yesBtn);
    this.bind('noBtn', this.close);
    // Videos counted before this popup opened must show at once.
    this.showCount();
  }

  yesBtn(): void {
    const watched = () => {
      const hasStarted = countVideo();
      game.channel.emit('updateAllUnlockBtn');
      this.showCount();
      if (hasStarted) this.close();
    };
    this.videos.ask({ scene: 'unlockalllevel', watched, always: true });
  }

  private showCount(): void {
    const { videos, needed } = AllUnlock;
    this.write('amount', `${videos}/${needed}`);
    const steps = this.dict.progress?.children ?? [];
    const shown = steps.slice(0, needed);
    for (const step of steps) step.active = shown.includes(step);
    shown.forEach((step, i) => {
      // The shown steps share the stretch from -150 to 150: three stand at -150, 0 and 150. A
      // single step goes to 0, which also avoids dividing by zero.
      step.x = shown.length > 1 ? ENDS[0] + ((ENDS[1] - ENDS[0]) * i) / (shown.length - 1) : 0;
      mark(step, i < videos);
    });
  }
}

/** Counts a watched video; true when it has opened all levels. */
export function countVideo(): boolean {
  // The call comes first because the hint reads the count after it: with 3 needed and 1 counted,
  // it asks for 2 more.
  if (!AllUnlock.watched()) {
    TipManager.show(`再看${AllUnlock.needed - AllUnlock.videos}次即可解锁`);
    return false;
  }
  Audio.playEffect('unlock');
  TipManager.show('24小时内该系列所有关卡全部解锁');
  Event.emit(EventConst.updateAllUnlock, true);
  return true;
}

/**
 * A step already in the right state is left alone, so the pop plays on changed steps and not on
 * the whole row at each redraw.
 */
function mark(step: Node, isDone: boolean): void {
  const [done] = step.children;
  if (!done || done.active === isDone) return;
  done.active = isDone;
  done.scale = 1.3;
  done.tween().to(0.2, { scale: 1 }, { ease: 'backOut' }).start();
}
