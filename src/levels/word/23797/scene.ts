/*
 * Sets the stage for a duel in eight steps and hands it to `duelScene` along with the level and
 * its texts. The numbered people and sprites come from one list of step numbers, so `role3` and
 * `r3` belong to the same round. Of the eight `role` figures at the shared spot, just the first
 * starts active.
 */
import { actor, duelScene, lastScene, screenSpot, spot, sprite, standing } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const steps = Array.from({ length: 8 }, (_, i) => i + 1);

/**
 * The `b` and `g` sprites stop at seven, while `r` has all eight. The goods leave a gap for the
 * plate at x 370: step 3 lands at 168 + 150 = 318, step 4 at 236 + 200 = 436, and odd steps sit 8
 * higher.
 */
export default duelScene({
  id: -23797,
  level,
  texts,
  people: {
    girl: { at: spot(370, 900), scale: 1.56 },
    ...Object.fromEntries(steps.map((step) => [`role${step}`, { at: spot(724, 712), active: step === 1 }])),
  },
  front: [
    standing('counter', spot(350, 612)),
    standing('plate', spot(370, 584)),
    ...steps
      .slice(0, 7)
      .map((step) => sprite(`b${step}=bite${step}`, { at: spot(380, 550), scale: 1.3, active: false })),
    ...steps.map((step) => sprite(`r${step}=rigion${step}`, { at: spot(370, 668), active: false })),
    ...steps.slice(0, 7).map((step) =>
      sprite(`g${step}=goods${step}`, {
        at: spot((step < 4 ? 168 : 236) + step * 50, 584 - (step % 2) * 8),
        active: false,
      }),
    ),
    sprite('bolt=bolt', { active: false }),
  ],
  above: [
    lastScene(
      'party',
      actor('fan', screenSpot(312, 1400), { scale: 1.66 }),
      standing('feast', screenSpot(500, 1200)),
      actor('friend', screenSpot(752, 1300), { scale: 1.4 }),
    ),
  ],
});
