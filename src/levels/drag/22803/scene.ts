import { actor, pileScene, sprite } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Each has its own place in the panel. */
const part = (x: number, y: number) => ({ at: [x, y], scale: 0.84 }) as const;

export default pileScene({
  id: -22803,
  level,
  texts,
  outlines: true,
  pile: [0, -388],
  scenery: [
    sprite('shaft=shaft', { at: [-196, -112], ownOrigin: true }),
    sprite('shut=ro', { at: [-196, -112], ownOrigin: true }),
    sprite('cow=cow', { at: [-190, 12], active: false }),
    sprite('panel=panel', { at: [188, 146] }),
    actor('grandpa', [284, -452], { scale: 0.76 }),
  ],
  front: [
    actor('niu', [-196, -122], { active: false }),
    actor('yan', [-190, 20], { active: false }),
    sprite('spark=21', { at: [188, 200], active: false }),
  ],
  pieces: {
    1: part(94, 262),
    2: part(190, 262),
    3: part(286, 262),
    4: part(94, 170),
    5: part(190, 172),
    8: part(284, 168),
    7: part(94, 78),
    9: part(190, 78),
    10: part(286, 78),
    6: part(190, -10),
  },
});
