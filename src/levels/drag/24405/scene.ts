import { actor, label, node, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -24405,
  level,
  texts,
  token: 'token',
  scenery: [
    // The moon of the sky makes room for the one that comes nearer.
    sprite('sky=sky', { at: [290, 336] }),
    sprite('moon=moon', { at: [290, 336] }),
    sprite('ladder=ladder', { at: [214, -120], ownOrigin: true, active: false }),
    actor('yeye', [-98, -206], { scale: 0.62 }),
    actor('nainai', [84, -206], { scale: 0.6 }),
    sprite('box=box', { at: [0, -300] }),
    sprite('plate=plate', { at: [0, -390] }),
    label('money', '0', { at: [6, -390], fontSize: 36, weight: 900, colour: '#FFE08A' }),
  ],
  front: [
    sprite('pa_1=pa_1', { at: [-306, -310] }),
    sprite('pa_2=pa_2', { at: [-198, -312] }),
    sprite('pa_3=pa_3', { at: [-250, 20] }),
    sprite('pa_4=pa_4', { at: [300, -190] }),
    sprite('pa_5=pa_5', { at: [250, 30] }),
    sprite('pa_6=pa_6', { at: [6, 30] }),
    sprite('pa_7=pa_7', { at: [-226, -170] }),
    sprite('pa_8=pa_8', { at: [140, -316] }),
    sprite('pa_9=pa_9', { at: [224, -320] }),
    sprite('pa_10=pa_10', { at: [-312, -90] }),
    sprite('pa_11=pa_11', { at: [-16, -130], active: false }),
    sprite('pa_12=pa_12', { at: [-176, 112] }),
    sprite('pa_13=pa_13', { at: [316, -320] }),
    sprite('xue=xue', { at: [196, -150] }),
    node(
      'ask',
      { at: [0, -120], active: false, z: 5 },
      sprite('sell=sell', { at: [-84, 0] }),
      sprite('keep=keep', { at: [84, 0] }),
    ),
  ],
  things: {},
  tokens: [],
});
