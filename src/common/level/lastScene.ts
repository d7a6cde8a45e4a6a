/** A picture of its own over the whole screen, with people who live in it: what all that was done has led to. */
import { node, type Prefab, sprite, type XY } from '../../engine/scene/prefab.ts';
import { naming, type Step } from '../telling/Cue.ts';

/** Above every tray, bar and bubble, below what is said and the marks. */
const DEPTH = 800;

/** A place on a picture of 1000 × 1750, measured in its own drawing: from the upper left corner, y down. */
export const screenSpot = (x: number, y: number): XY => [x - 500, 875 - y];

/**
 * `above: [lastScene('ride', actor('boy', on('sofa')))]` shows the picture 'ride', 1000 × 1750, with somebody in it, as soon as
 * the step `cutTo('ride')` goes there.
 */
export const lastScene = (name: string, ...things: Prefab[]): Prefab =>
  node(
    name,
    { size: [1000, 1750], active: false, blocks: true, z: DEPTH },
    sprite(`${name}=${name}View`, { size: [1000, 1750], inner: true }),
    ...things,
  );

/** Leaves the game's picture for this one: nothing of it shows, speaks or is touched any more. */
export const cutTo = (name: string, seconds = 0.3): Step =>
  naming([{ kind: 'node', name }], (performer, scope, next) => {
    const scene = performer.find(name);
    if (!scene) performer.report(`no node '${name}'`);
    if (scene) {
      scene.active = true;
      scene.opacity = 0;
      scene.scale = 1.08;
      scene.tween().to(seconds, { opacity: 255, scale: 1 }, { ease: 'quadOut' }).start();
    }
    scope.after(seconds, () => {
      const left = performer.find('game');
      if (scene && left) left.active = false;
      next();
    });
  });
