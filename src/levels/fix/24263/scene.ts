/*
 * Places the carriage, its passengers and the relatives at the window, and above them the street
 * that closes the level. Pictures are tied to the nodes that the rules name, as in
 * big=p1_shoe_move, and a poser does the same for the loose parts of a figure, so a renamed node
 * must be changed here, in the rules and in the moves. Things that appear only later are already
 * in place but inactive.
 */
import { actor, bubbleOf, lastScene, node, photoScene, poser, screenSpot, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * p2_sit waits switched off at the same x as the box that receives p2, so he sits down where he
 * was dropped, and screen2 lies exactly where screen is. Places in the closing street go through
 * screenSpot and use the coordinates of its drawing, with y downwards: the signs at 194 and 806
 * are equally far from the middle at 500 and stand on the pavement near the two stairs.
 */
export default photoScene({
  id: -24263,
  level,
  texts,
  zooms: true,
  innocent: [
    sprite('eggs=eggs', { at: [-172, -462], ownOrigin: true, z: 2 }),
    sprite('film=film', { at: [-110, 322], ownOrigin: true }),
  ],
  people: [
    actor('mum', [-250, -120], { scale: 0.86 }),
    actor('dad', [-70, -120], { scale: 0.88 }),
    actor('wife', [120, -120], { scale: 0.86 }),
    sprite('sill=sill', { at: [0, 60] }),
    sprite('map=map', { at: [-246, 330], inner: true }),
    sprite('screen=pingmu', { at: [232, 296] }),
    sprite('screen2=pingmu2', { at: [232, 296], active: false }),
    sprite('seat=seat', { at: [0, -330], ownOrigin: true, inner: true }),
    sprite('pile=pile', { at: [276, -190], inner: true }),
    poser('p1', 'p1', [-262, -236], ['sock=p1_stockings_right_box', 'bad=p1_bad_face'], { by: 'lap' }),
    node('p2_sit_box', { at: [-84, -160], size: [150, 200] }),
    poser('p2_sit', 'p2sit', [-84, -236], ['glasses=p2_glasses_box2', 'cake=snacks_box2'], {
      by: 'lap',
      active: false,
    }),
    poser('p4', 'p4', [276, -130], ['coat=p4_cloth', 'head=p4_lound_face'], { by: 'lap' }),
    sprite('bedding=bedding', { at: [112, -420], ownOrigin: true, inner: true }),
    poser('p3', 'p3', [112, -346], ['open=p3_cloth', 'phones=p3_ears', 'head=p3_look_face_box', 'pocket=p3_pocket'], {
      by: 'lap',
    }),
    sprite('coat=p1_cloth_move', { at: [-262, -184] }),
    sprite('big=p1_shoe_move', { at: [-262, -342], ownOrigin: true }),
    sprite('small=p3_shoe_move', { at: [112, -452], ownOrigin: true }),
    poser('p2', 'p2', [-84, -440], ['glasses=p2_glasses_box', 'cake=snacks_box']),
    sprite('phones=earphone_box', { at: [130, -330], active: false }),
    sprite('peel=banana', { at: [270, -430] }),
    bubbleOf('双马尾:girl', [-170, 150]),
    bubbleOf('黑衣小伙:youngMan', [-60, 150], { tail: -10 }),
    bubbleOf('绿衣大叔:man', [80, 80], { tail: 10 }),
    bubbleOf('右边的姑娘:woman', [170, 210]),
  ],
  above: [
    lastScene(
      'street',
      sprite('from=from', { at: screenSpot(194, 890), ownOrigin: true, scale: 1.35 }),
      sprite('to=to', { at: screenSpot(806, 890), ownOrigin: true, scale: 1.35 }),
      actor('wave2', screenSpot(234, 950), { scale: 0.68 }),
      actor('wave3', screenSpot(180, 1046), { scale: 0.7 }),
      actor('wave1', screenSpot(290, 1046), { scale: 0.7 }),
      actor('out2', screenSpot(645, 950), { scale: 0.7 }),
      actor('out3', screenSpot(734, 1060), { scale: 0.7 }),
      actor('out4', screenSpot(826, 1090), { scale: 0.7 }),
      sprite('parapet=parapet', { at: screenSpot(772, 1050), ownOrigin: true }),
      actor('out1', screenSpot(560, 1046), { scale: 0.74 }),
    ),
  ],
});
