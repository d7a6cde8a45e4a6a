/*
 * Sets out the hall: where the ten notes, the ten things and the bystanders are, and what the last
 * scene puts over them. The rules come from the level and the words from the texts, and tokenScene
 * receives it all as one description. Things are matched by number with the level's runs and with
 * the pairs of pictures.
 */
import { actor, lastScene, node, screenSpot, sprite, tokenScene } from '../../../common/drag/index.ts';
import level, { TOP } from './index.ts';
import texts from './texts.ts';

/**
 * TOP is shared with the level, which moves the remaining notes back to it, so the row must be
 * built from the same value. With a step of 59, the last note (i = 9) lies at 276 and the first at
 * 276 - 531 = -255. In the last scene, shins and tub must follow the hero to cover him.
 */
export default tokenScene({
  id: -24112,
  level,
  texts,
  token: 'token',
  scenery: [],
  innocent: [
    actor('nai', [-14, 150], { scale: 0.38 }),
    actor('ye', [-268, -330], { scale: 0.98 }),
    node('shower', { at: [-42, 316], size: [60, 60] }),
    node('camp', { at: [205, -66], size: [96, 80] }),
    node('flags', { at: [-146, -24], size: [56, 110] }),
  ],
  // They lie like cards, the uppermost on the right.
  tokens: Array.from({ length: 10 }, (_, i) => [TOP - (9 - i) * 59, -404] as const),
  front: [
    node('towel', { at: [-124, 190], size: [70, 90] }),
    sprite('purse', { picture: 'common/tray', at: [0, -404], size: [700, 120] }),
  ],
  // Along the hall, and smaller toward its end. What can be worn he puts on.
  things: {
    1: { at: [-218, 66], scale: 0.78, to: [-268, -296], z: 2 },
    2: { at: [-130, -322], scale: 0.9, to: [-268, -340], z: 1 },
    3: { at: [60, -310], scale: 1.1, to: [36, -310] },
    4: { at: [-92, -70], scale: 0.8 },
    5: { at: [300, -150], scale: 1.1 },
    6: { at: [40, -190], scale: 0.9 },
    7: { at: [88, -50], scale: 0.7 },
    8: { at: [128, 130], scale: 0.6 },
    9: { at: [-124, 150], scale: 0.7 },
    10: { at: [322, -330], scale: 1.1, to: [258, -330] },
  },
  above: [
    lastScene(
      'base',
      actor('nuo', screenSpot(214, 1270), { scale: 0.96 }),
      actor('hero', screenSpot(500, 1042), { scale: 1.42, by: 'lap' }),
      actor('nai2', screenSpot(800, 1270), { scale: 0.96 }),
      sprite('shins=shins', { at: screenSpot(500, 1084), ownOrigin: true }),
      sprite('tub=tub', { at: screenSpot(490, 1228), ownOrigin: true }),
    ),
  ],
});
