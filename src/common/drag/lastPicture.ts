/** The last picture of a full board: somebody or something large that pops up before it. */
import { type Prefab, sprite } from '../../engine/scene/prefab.ts';
import { moveTo, pause, type Step, sequence, show } from '../telling/Cue.ts';

/** Lies over the board, for `over` of its scene. */
export const lastPicture = (name: string): Prefab =>
  sprite(`${name}=${name}`, { at: [0, 112], scale: 0.1, active: false });

/** Shows it once everybody has been glad, for `closing`. */
export const unveil = (name: string, before = 0.9): Step =>
  sequence(pause(before), show(name), moveTo(name, { scale: 1 }, 0.35, 'backOut'));
