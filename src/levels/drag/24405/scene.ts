/*
 * Sets out the yard, the goods on and around the stall, and the closing picture on the ridge, and
 * hands them with the level and its texts to `tokenScene`. Places count from the middle of the
 * screen with y upwards, while `screenSpot` takes the coordinates of the full-screen drawings. The
 * part of a sprite name before the `=` is what the solution drags or taps, the part after it names
 * the picture.
 */
import { actor, label, lastScene, node, screenSpot, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The house at [-500, 875] brings the zero of its drawing to the top left corner, so its ridge at
 * y 648 lies at 227 and the moon at 214 stands in the snow there. `pa_11` and `ask` start
 * inactive. In the last scene the ridge follows the two figures, so that it covers them from
 * below.
 */
export default tokenScene({
  id: -24405,
  level,
  texts,
  token: 'token',
  scenery: [
    // It stands on the ridge, and grows from there.
    sprite('moon=moon', { at: [70, 214], ownOrigin: true }),
    sprite('house=house', { at: [-500, 875], ownOrigin: true }),
    sprite('rack=rack', { at: [-290, -214], ownOrigin: true }),
    sprite('hook=hook', { at: [-120, 90], ownOrigin: true }),
    actor('yeye', [-130, -290], { scale: 0.66 }),
    actor('nainai', [134, -290], { scale: 0.64 }),
    sprite('bench=bench', { at: [274, -166], ownOrigin: true }),
    sprite('box=box', { at: [0, -320], ownOrigin: true }),
    sprite('plate=plate', { at: [0, -320] }),
    label('money', '0', { at: [-12, -320], fontSize: 32, weight: 900, colour: '#FFE08A' }),
  ],
  front: [
    sprite('pa_3=pa_3', { at: [274, -68] }),
    sprite('pa_5=pa_5', { at: [-116, 22], scale: 0.86 }),
    sprite('pa_6=pa_6', { at: [0, -22] }),
    sprite('pa_12=pa_12', { at: [112, 14] }),
    sprite('pa_10=pa_10', { at: [-290, -120] }),
    sprite('pa_7=pa_7', { at: [-236, -330], ownOrigin: true }),
    sprite('pa_1=pa_1', { at: [-300, -376] }),
    sprite('pa_2=pa_2', { at: [-172, -372] }),
    sprite('pa_8=pa_8', { at: [-78, -402] }),
    sprite('pa_9=pa_9', { at: [82, -410] }),
    sprite('pa_13=pa_13', { at: [186, -384] }),
    sprite('pa_4=pa_4', { at: [292, -364] }),
    sprite('album=album', { at: [196, -336] }),
    sprite('xue=xue', { at: [312, -226] }),
    sprite('pa_11=pa_11', { at: [-190, -130], active: false }),
    node(
      'ask',
      { at: [0, -180], active: false, z: 5 },
      sprite('sell=sell', { at: [-84, 0] }),
      sprite('keep=keep', { at: [84, 0] }),
    ),
  ],
  things: {},
  tokens: [],
  above: [
    lastScene(
      'roof',
      actor('he', screenSpot(440, 1190), { scale: 1.05 }),
      actor('she', screenSpot(580, 1190)),
      sprite('ridge=ridge', { at: screenSpot(0, 0), ownOrigin: true }),
      sprite('up=up', { at: screenSpot(800, 1400), ownOrigin: true }),
      sprite('last=last', { at: screenSpot(776, 1000), ownOrigin: true }),
    ),
  ],
});
