import { actor, lastScene, pileScene, screenSpot, standing, thing, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Whoever could spoil it sits on the next cloud: the rooster by the chick, the cat by the salt, the rain by somebody's mother. */
const CLOUDS: Readonly<Record<number, XY>> = {
  1: [-640, 262],
  18: [-446, 244],
  22: [-250, 262],
  4: [262, 256],
  23: [456, 244],
  19: [-420, 62],
  7: [-128, 66],
  3: [66, 76],
  9: [340, 70],
  21: [540, 60],
  24: [0, 340],
};

export default pileScene({
  id: -22957,
  level,
  texts,
  wide: 'bg2',
  outlines: true,
  pile: [0, -372],
  scenery: [standing('fliers', [0, 0])],
  innocent: [
    actor('grandpa', [-32, -240], { scale: 0.5, active: false }),
    actor('jiaHao', [166, -236], { scale: 0.48, active: false }),
    thing('hawk', [-176, 396]),
  ],
  above: [
    lastScene(
      'champion',
      actor('loser', screenSpot(292, 1320), { scale: 0.86 }),
      actor('winner', screenSpot(606, 1330)),
    ),
  ],
  pieces: Object.fromEntries(Object.entries(CLOUDS).map(([kite, at]) => [kite, { at, turns: true, scale: 1.36 }])),
});
