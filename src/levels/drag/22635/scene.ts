/*
 * Lays out a pile puzzle in which ten pieces take their middles from MIDDLES and three more are
 * placed by hand. The scene named 'self' adds two actors and a torch above it.
 */
import { actor, lastScene, pileScene, screenSpot, sprite, standing, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import { MIDDLES } from './shadows.ts';
import texts from './texts.ts';

/**
 * The shared height is 98 above the FLOOR line of shadows.ts, which is -211.
 */
const onFloor = (x: number): XY => [x, -113];

/**
 * MIDDLES has no 1, 6 or 13; a key written after the spread would replace its entry.
 */
export default pileScene({
  id: -22635,
  level,
  texts,
  outlines: true,
  pile: [-36, -378],
  scenery: [standing('hatch', [236, -330])],
  innocent: [
    standing('torch', [-270, -312]),
    sprite('spider=spider', { at: [196, -50] }),
    actor('ghost', [236, -560], { scale: 0.9 }),
  ],
  front: [standing('rim', [236, -330])],
  pieces: {
    ...Object.fromEntries(Object.entries(MIDDLES).map(([id, at]) => [id, { at, turns: true }])),
    1: { at: onFloor(-80), turns: true },
    6: { at: onFloor(104), turns: true },
    13: { at: onFloor(288), turns: true },
  },
  above: [
    lastScene(
      'self',
      actor('mopCat', screenSpot(330, 1250), { scale: 1.1 }),
      actor('proud', screenSpot(700, 1280), { scale: 1.05 }),
      standing('torch=torch2', screenSpot(440, 1276)),
    ),
  ],
});
