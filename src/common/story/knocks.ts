/** Somebody at a door who does not give up. */
import { hop, naming, type Step } from '../telling/Cue.ts';

/** Seconds from knock to knock, between its three raps, and until the mark has faded. */
const [AGAIN, RAP, FADE] = [2, 0.19, 0.4];

/** Three raps, again and again, until the mark beside the door is hidden: `hide('effect')`. */
export const knocks = (mark = 'effect'): Step =>
  naming(
    [
      { kind: 'node', name: mark },
      { kind: 'effect', name: 'knock' },
    ],
    (performer, scope, next) => {
      const seen = performer.find(mark);
      if (!seen) performer.report(`no node '${mark}'`);
      const again = (): void => {
        if (!seen?.active) return;
        seen.stopTweens();
        seen.opacity = 255;
        performer.playEffect('knock');
        for (const nth of [0, 1, 2]) scope.after(nth * RAP, () => hop(seen));
        scope.after(3 * RAP + FADE, () => void seen.tween().to(FADE, { opacity: 0 }).start());
        scope.after(AGAIN, again);
      };
      if (seen) seen.active = true;
      again();
      next();
    },
  );
