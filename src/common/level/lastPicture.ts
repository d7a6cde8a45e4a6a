/** The last picture of a level: somebody or something large that pops up before all that was done. */
import { type Prefab, sprite } from '../../engine/scene/prefab.ts';
import { moveTo, pause, type Step, sequence, show } from '../telling/Cue.ts';

/** Lies over everything, for `over` or `above` of a scene. */
export const lastPicture = (name: string, y = 112): Prefab =>
  sprite(`${name}=${name}`, { at: [0, y], scale: 0.1, active: false });

/** Shows it once everybody has been glad, for `closing`. */
export const unveil = (name: string, before = 0): Step =>
  sequence(pause(before), show(name), moveTo(name, { scale: 1 }, 0.35, 'backOut'));
