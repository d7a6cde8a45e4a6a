/** Pages that turn into their finished picture, before anybody speaks. */
import type { Node } from '../../engine/scene/Node.ts';
import { type Prefab, sprite } from '../../engine/scene/prefab.ts';
import { spot } from '../level/window.ts';
import { effect, pause, type Step, show } from '../words.ts';

/** The picture `end0` over all that the first page holds: `front: [finished(0)]`. */
export const finished = (page: number | string, name = 'winIcon'): Prefab =>
  sprite(`end${page}=${name}`, { at: spot(500, 390), size: [1000, 780], z: 10, active: false });

/** The steps to it, each with its sound: `ends: finishes(['laugh', 'bell'])`; with `'-1'` they follow the page's first line. */
export const finishes = (sounds: readonly string[], line = ''): Readonly<Record<string, readonly Step[]>> =>
  Object.fromEntries(
    sounds.map((sound, i) => [`${i + 1}${line}`, [effect(sound), show(`page${i}/winIcon`, 0.2), pause(0.3)]]),
  );

/** Whether that picture covers the page: nothing below it answers any more. */
export const isFinished = (page: Node | undefined): boolean => Boolean(page?.child('winIcon')?.active);
