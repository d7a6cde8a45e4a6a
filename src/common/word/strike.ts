/** What a round comes to: something strikes the loser's head, or lands where things pile up. */
import type { Step } from '../telling/Cue.ts';
import { change, effect, loop, naming, pause, play, sequence } from '../telling/Cue.ts';

/** Way from which it comes, and seconds that it takes. */
const HEIGHT = 190;
const FALL = 0.16;

/** A hidden thing falls onto somebody's head and bounces off. */
const drop = (thing: string, who: string): Step =>
  naming(
    [thing, who].map((name) => ({ kind: 'node', name })),
    (performer, _scope, next) => {
      const [blow, victim] = [performer.find(thing), performer.find(who)];
      if (!blow || !victim || !blow.parent) {
        performer.report(`'${thing}' cannot strike '${who}'`);
        next();
        return;
      }
      const { box } = victim;
      const top = blow.parent.toLocal(victim.toWorld(box.x + box.width / 2, box.y + box.height));
      blow.stopTweens();
      blow.active = true;
      blow.opacity = 255;
      blow.angle = -50;
      blow.setPosition(top.x + 60, top.y + HEIGHT);
      blow
        .tween()
        .to(FALL, { x: top.x, y: top.y + 8, angle: 12 }, { ease: 'quadIn' })
        .call(next)
        .to(0.3, { x: top.x + 90, y: top.y + 70, angle: 80, opacity: 0 }, { ease: 'quadOut' })
        .call((node) => {
          node.active = false;
        })
        .start();
    },
  );

/** Somebody has lost a round: `strike('boy', 'pillow', 'slap')`. Without a thing only the blow is heard; it may also come down beside them. */
export const strike = (who: string, thing?: string, noise = 'bonk', onto = who): Step =>
  sequence(...(thing ? [drop(thing, onto)] : []), effect(noise), play(who, 'hit'), loop(who, 'idle'));

/** A hidden thing falls to its place and stays there. */
export const land = (thing: string, noise = 'pop'): Step =>
  sequence(
    change(thing, (node) => {
      const { y, scaleX, scaleY } = node;
      node.active = true;
      node.setPosition(node.x, y + HEIGHT);
      node
        .tween()
        .to(0.2, { y }, { ease: 'quadIn' })
        .to(0.07, { scaleX: scaleX * 1.14, scaleY: scaleY * 0.82 })
        .to(0.12, { scaleX, scaleY }, { ease: 'backOut' })
        .start();
    }),
    pause(0.2),
    effect(noise),
  );
