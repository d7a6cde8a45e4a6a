import { actor, bubbleOf, node, photoScene, poser, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default photoScene({
  id: -23956,
  level,
  texts,
  zooms: true,
  people: [
    sprite('gap=gapL', { at: [-292, 190] }),
    sprite('gap=gapR', { at: [292, 190] }),
    sprite('shutterL=curtainL', { at: [-212, 190] }),
    sprite('shutterR=curtainR', { at: [212, 190] }),
    sprite('broom=besom', { at: [-296, -110], angle: 8 }),
    poser(
      'grandpa',
      'gpa',
      [-150, -370],
      ['shoes=gpa_shoes', 'fog=glasses', 'cosy=gpa_hair_box', 'buttons=gpa_buttons', 'rightArm=hand_box'],
      { scale: 1.16 },
    ),
    poser('grandma', 'gma', [92, -370], ['curlers=gma_hair'], { scale: 1.16 }),
    poser('granddaughter', 'girl', [290, -350], ['belly=gd_body', 'leftArm=gd_hold'], { scale: 1.1 }),
    actor('dog', [-28, -372]),
    node('table', { at: [40, -410], angle: -5 }, sprite('table=tableTop')),
    node('desk', { at: [-92, -440], size: [90, 66] }),
    sprite('rice=kz1', { at: [-16, -372] }),
    sprite('rice2=kz2', { at: [-16, -372], active: false }),
    sprite('tea=hotTea', { at: [124, -368] }),
    sprite('cert=cert', { at: [-92, -438], active: false, angle: -6, scale: 1.5 }),
    sprite('kennel=dog_pen_box', { at: [304, -400] }),
    sprite('dogface=dog_pen', { at: [304, -396], scale: 0.6, active: false }),
    sprite('corner=corner', { at: [-322, -420] }),
    bubbleOf('爷爷:grandpa', [-170, 110]),
    bubbleOf('奶奶:grandma', [60, 110], { tail: 20 }),
    bubbleOf('孙女:girl', [170, 130]),
  ],
});
