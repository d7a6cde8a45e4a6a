import { lastScene, type Piece, pileScene, standing, thing } from '../../../common/drag/index.ts';
import { BEDS, COMING } from './beds.ts';
import level from './index.ts';
import texts from './texts.ts';

/** From what bears them up to their middle: who lies in a box, who sits in a bin, and all others. */
const UP: Readonly<Record<string, number>> = { 7: 58, 15: 6 };

export default pileScene({
  id: -22521,
  level,
  texts,
  outlines: true,
  scenery: [
    standing('wilted', [-152, 184]),
    standing('watered', [-152, 184], { active: false }),
    standing('beans', [-214, -222]),
    standing('noise', [36, 52]),
    standing('stench', [166, -30]),
    thing('raise', [22, -22]),
  ],
  innocent: [thing('clock', [152, 246]), thing('punch', [150, 150])],
  front: [standing('arm', [112, -160], { active: false }), standing('boxFront', BEDS[7] ?? [0, 0])],
  above: [lastScene('awake')],
  // A third of a turn is left to do when they are put down.
  pieces: Object.fromEntries(
    Object.entries(BEDS).map(([id, [x, y]]): [string, Piece] => [
      id,
      { at: [x, y + (UP[id] ?? 27)], from: COMING[id], angle: -30, scale: id === '7' ? 0.9 : 1, turns: true },
    ]),
  ),
});
