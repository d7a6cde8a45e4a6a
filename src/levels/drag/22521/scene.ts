import { lastScene, type Piece, pileScene, sprite } from '../../../common/drag/index.ts';
import { BEDS, COMING } from './beds.ts';
import level from './index.ts';
import texts from './texts.ts';

/** From what bears them up to their middle: who stands, who lies in a box, who sits in a bin, and all others. */
const UP: Readonly<Record<string, number>> = { 1: 74, 7: 58, 15: 4 };

export default pileScene({
  id: -22521,
  level,
  texts,
  outlines: true,
  scenery: [
    sprite('wilted=wilted', { at: [-152, 184], ownOrigin: true }),
    sprite('watered=watered', { at: [-152, 184], ownOrigin: true, active: false }),
    sprite('noise=noise', { at: [36, 52], ownOrigin: true }),
    sprite('stench=stench', { at: [166, -30], ownOrigin: true }),
  ],
  innocent: [sprite('clock=clock', { at: [152, 246] }), sprite('punch=punch', { at: [150, 150] })],
  front: [sprite('boxFront=boxFront', { at: BEDS[7] ?? [0, 0], ownOrigin: true })],
  above: [lastScene('awake')],
  // A third of a turn is left to do when they are put down.
  pieces: Object.fromEntries(
    Object.entries(BEDS).map(([id, [x, y]]): [string, Piece] => [
      id,
      { at: [x, y + (UP[id] ?? 23)], from: COMING[id], angle: -30, scale: 0.84, turns: true },
    ]),
  ),
});
