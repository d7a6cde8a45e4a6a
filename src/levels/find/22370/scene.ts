/*
 * Lays out the find scene: where its scenery, finds and loose things stand, and which of them wait
 * inactive or hidden. It hands these with the level and its texts to `findScene`, and the solution
 * moves the same nodes by the names given here. Scenery names read picture first, node after the
 * equals sign.
 */
import { actor, findScene, lastScene, screenSpot, spot, sprite, standing, thing } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Both states of the window share spot (760, 330) and scale 0.7, and both states of the bin share
 * (792, 548) and 0.9, so changing one for the other shifts nothing. Hidden finds sit under what
 * covers them: 11 has exactly the umbrella's (236, 196). Move a cover and its find together.
 */
export default findScene({
  id: -22370,
  level,
  texts,
  innocent: [thing('her', spot(474, 430), [70, 100])],
  scenery: [
    sprite('open=node_window_open', { at: spot(760, 330), active: false, scale: 0.7 }),
    sprite('close=node_window_close', { at: spot(760, 330), scale: 0.7 }),
    actor('chengNuo', spot(350, 604), { scale: 0.7 }),
    actor('neighbour', spot(214, 650), { scale: 0.68 }),
    sprite('binopen=node_laji_open', { at: spot(792, 548), active: false, scale: 0.9 }),
    sprite('bin=node_laji_close', { at: spot(792, 548), scale: 0.9 }),
    thing('tin', spot(634, 304)),
    thing('sill', spot(500, 390)),
    standing('big', spot(482, 592), { scale: 1.46 }),
  ],
  finds: {
    1: spot(482, 490),
    2: { at: spot(760, 330), hidden: true },
    3: { at: spot(226, 500), size: [150, 160], hidden: true, painted: true },
    4: { at: spot(792, 498), hidden: true },
    5: spot(752, 636),
    6: { at: spot(266, 676), z: 2 },
    7: spot(910, 560),
    8: spot(90, 610),
    9: spot(656, 640),
    10: spot(480, 240),
    11: { at: spot(236, 196), hidden: true },
    21: spot(656, 466),
  },
  things: {
    cloud: { picture: 'cloud', at: spot(560, 140), size: [130, 76] },
    brush: { picture: 'brush', at: spot(652, 272) },
    cucumber: { picture: '3', at: spot(272, 530) },
    spare: { picture: 'spare', at: spot(640, 664), z: 1 },
    '102_touchShowNode': { picture: 'knob', at: spot(738, 336) },
    '101_touchShowNode': { picture: 'lid', at: spot(792, 510), scale: 0.9 },
    '103_touchShowNode': { picture: 'umbrella', at: spot(236, 196) },
  },
  front: [sprite('spare=worn', { at: spot(652, 402), scale: 0.62, active: false, z: 1 })],
  above: [
    lastScene(
      'brookside',
      actor('home', screenSpot(350, 1320), { scale: 1.4 }),
      standing('ripple', screenSpot(350, 1294), { scale: 1.15 }),
      actor('waters', screenSpot(782, 1249), { scale: 1.305 }),
      standing('ripple=ripple2', screenSpot(782, 1230), { scale: 1.1 }),
      standing('swims', screenSpot(590, 1320)),
    ),
  ],
});
