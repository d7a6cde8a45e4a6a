/*
 * Sets out the living room for tokenScene: the numbered things, the bystanders and the last scene.
 * The steam starts inactive until the run of 4 shows it, and the beam stays until the run of 11
 * hides it. The numbers have to match the level's needs and runs.
 */
import { actor, lastScene, node, screenSpot, sprite, standing, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The steam shares the spot of thing 5, the fish bowl, and so has to move with it.
 */
export default tokenScene({
  id: -23062,
  level,
  texts,
  token: 'token',
  innocent: [
    actor('guo', [-236, -344], { scale: 0.68, z: 1 }),
    actor('palm', [170, -330]),
    node('pillow', { at: [26, -44], size: [70, 70] }),
    node('drawer', { at: [264, -100], size: [170, 66] }),
    node('tv', { at: [244, 84], size: [150, 80] }),
    node('rug', { at: [20, -316], size: [200, 56] }),
  ],
  scenery: [sprite('beam=beam', { at: [156, 330], ownOrigin: true })],
  front: [sprite('steam=steam', { at: [306, -76], ownOrigin: true, active: false })],
  things: {
    1: [-312, -96],
    2: [-190, -96],
    3: [-10, 232],
    4: [190, -76],
    5: [306, -76],
    6: [244, 156],
    7: [-120, -344],
    8: [-300, 150],
    9: [336, 156],
    10: { at: [-190, 330], to: [86, -348] },
    11: [170, 330],
    13: [-110, 130],
    14: [-70, -96],
  },
  figures: ['14', '14new'],
  above: [
    lastScene(
      'search',
      standing('padding', screenSpot(570, 1300)),
      actor('mum', screenSpot(570, 1150), { scale: 1.48 }),
      standing('slippers', screenSpot(570, 1166)),
      actor('seeker', screenSpot(270, 1310), { scale: 1.3 }),
      standing('lens', screenSpot(220, 1178), { scale: 1.3 }),
    ),
  ],
});
