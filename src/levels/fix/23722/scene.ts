/*
 * Places the open car, the man who runs after it and the things that can be dragged to help him.
 * What belongs to him hangs under runner, so when a fix moves and scales that node, his coat,
 * wings and drop area go along. The parts of the car hang under car in the same way and tilt with
 * it by 2 degrees when the tyre goes flat. After the last fix the view cuts to caught.
 */
import { actor, bubbleOf, lastScene, node, photoScene, screenSpot, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The runner's start is tied to the list of bends in index.ts, where the next bend is the first
 * one more than 4 below him. From y 160 that is 30, then 14, then -50, so a start lower than 34
 * would skip a bend. Nodes with a size and no sprite, such as window_click and luntai_top_box, are
 * bare areas to tap or drop on. What starts inactive waits for its fix: a tap on the window shows
 * handbag and jizhi_box, and lid2 takes the place of che_wei_box.
 */
export default photoScene({
  id: -23722,
  level,
  texts,
  caption: '还差：',
  plain: true,
  innocent: [sprite('limit=limit', { at: [-226, -4], ownOrigin: true, scale: 0.58 })],
  people: [
    sprite('cloud=cloud2', { at: [-120, 316], scale: 0.9 }),
    sprite('cloud=cloud1', { at: [-296, 262], scale: 0.9 }),
    sprite('dark=bg_cloud1', { at: [-230, 270], active: false }),
    sprite('plane=feiji_top_box', { at: [280, 292] }),
    sprite('pilot=pilot', { at: [280, 292], active: false }),
    node('ground', { at: [0, -80], size: [750, 780] }),
    sprite('coat=fallen', { at: [176, -20], active: false, scale: 0.5 }),
    node(
      'runner',
      { at: [130, 160], scale: 0.5 },
      sprite('blades=wings', { at: [-20, 214], ownOrigin: true, active: false }),
      actor('hao', [0, 0]),
      node('nan_top_box', { at: [0, 190], size: [240, 400] }),
      node(
        'cloth_box',
        { at: [-110, 226], size: [210, 220] },
        sprite('coat=coat', { at: [80, -4], ownOrigin: true, inner: true }),
      ),
    ),
    sprite('cactus=cactus_front', { at: [-308, -226] }),
    sprite('shop=shop', { at: [276, -300], ownOrigin: true, scale: 0.8 }),
    sprite('boots=gold_shoes', { at: [276, -168] }),
    node(
      'car',
      { at: [40, -440] },
      sprite('carBack=carBack', { ownOrigin: true, scale: 0.88 }),
      actor('her', [-150, 27], { scale: 0.72 }),
      actor('him', [0, 27], { scale: 0.72 }),
      sprite('carFront=carFront', { ownOrigin: true, scale: 0.88 }),
      node('window_click', { at: [-150, 220], size: [120, 120] }),
      sprite('lid=che_wei_box', { at: [-226, 150], ownOrigin: true }),
      sprite('lidUp=lid2', { at: [-226, 150], ownOrigin: true, active: false }),
      node('luntai_top_box', { at: [-176, 48], size: [110, 110] }),
      sprite('flat=luntai2', { at: [-176, 40], active: false }),
      sprite('handbag=handbag', { at: [-60, 96], active: false }),
      sprite('juice=jizhi_box', { at: [-60, 150], active: false }),
    ),
    bubbleOf('会计:girl', [-60, -366], { under: true }),
    bubbleOf('男友:youngMan', [60, -366], { under: true }),
  ],
  above: [
    lastScene(
      'caught',
      sprite('carBack=carBack2', { at: screenSpot(760, 1290), ownOrigin: true, scale: 1.4 }),
      actor('stares', screenSpot(806, 1250), { scale: 1.14 }),
      actor('gapes', screenSpot(580, 1250), { scale: 1.14 }),
      sprite('carFront=carFront2', { at: screenSpot(760, 1290), ownOrigin: true, scale: 1.4 }),
      actor('brings', screenSpot(330, 1070), { scale: 1.14 }),
    ),
  ],
});
