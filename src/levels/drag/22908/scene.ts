/*
 * Lays out the house as a strip scene: wall behind, a spot at each door of ROUTE, parapets in
 * front. The last scene then puts the tower of rumours above the one who is caught.
 */
import { actor, lastScene, screenSpot, sprite, standing, stripScene, type XY } from '../../../common/drag/index.ts';
import { doorAt, ROUTE } from './doors.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Moves the ground floor from 0 to -280, so five storeys of 140 end at 280: room 101 lies at
 * [-290, -280], room 504 at [300, 280].
 */
const places = ROUTE.map((room): XY => [doorAt(room)[0], doorAt(room)[1] - 280]);

/**
 * Spots are numbered along ROUTE, as the clue pictures are. caught and lid share place and scale,
 * so move them together.
 */
export default stripScene({
  id: -22908,
  level,
  texts,
  board: [sprite('wall=wall', { at: [0, 0], ownOrigin: true })],
  frame: 'nobody',
  clues: [0, 24],
  cluesGo: true,
  plates: false,
  spots: Object.fromEntries(places.map((at, i) => [i + 1, at])),
  front: [sprite('parapets=parapets', { at: [0, 0], ownOrigin: true })],
  above: [
    lastScene(
      'universe',
      actor('landlady', screenSpot(280, 1326), { scale: 1.2 }),
      standing('rumour', screenSpot(640, 986), { scale: 0.66 }),
      actor('caught', screenSpot(640, 1326), { scale: 1.1 }),
      standing('lid', screenSpot(640, 1326), { scale: 1.1 }),
      sprite('dog=hound', { at: screenSpot(808, 1270) }),
    ),
  ],
  innocent: [
    sprite('hears=hears', { at: [-150, -216], ownOrigin: true }),
    sprite('dog=dog', { at: [150, -300] }),
    sprite('steamer=steamer', { at: [-156, -340], ownOrigin: true }),
    actor('nuo', [0, -340], { scale: 0.66, z: 1 }),
  ],
});
