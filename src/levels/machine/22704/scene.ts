import { actor, radicalScene, sprite } from '../../../common/machine/index.ts';
import level from './index.ts';
import texts, { SPELLING } from './texts.ts';

/** Where the coats hang, and where their hems end. */
const RAIL = 244;
const HEM = 8;

export default radicalScene({
  id: -22704,
  level,
  texts,
  spelling: SPELLING,
  sheet: 'door',
  colours: ['#9184CE', '#FFE58F'],
  mark: [262, -330],
  people: [
    actor('ghost', [322, HEM - 30], { scale: 0.6 }),
    ...[1, 2, 3, 4].flatMap((i) => {
      const x = -314 + i * 126;
      return [
        sprite(`coat${i}=coat${i}`, { at: [x, RAIL], ownOrigin: true }),
        sprite(`tenant${i}=tenant${i}`, { at: [x, HEM - 24], ownOrigin: true, active: false }),
        sprite(`off=off${i}`, { at: [x + 62, HEM + 6] }),
        sprite(`on=on${i}`, { at: [x + 62, HEM + 6], active: false }),
      ];
    }),
    sprite('glow=glow', { at: [30, -230], active: false }),
    actor('nuo', [-318, HEM - 60], { scale: 0.66 }),
    actor('poet', [40, -432], { scale: 0.98, active: false }),
    actor('cat', [222, -426], { active: false }),
  ],
});
