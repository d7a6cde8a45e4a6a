/*
 * Places the pictures of one level on its photo and hands the whole to photoScene together with
 * the level's rules and texts. An entry such as 'shutterR=curtainR' joins a picture on the left to
 * the name on the right, and solution.ts moves things by such names. In poser the left side names
 * a part of the figure instead. The scene called below is kept apart under above, with its own
 * places given through screenSpot.
 */
import { actor, bubbleOf, lastScene, node, photoScene, poser, screenSpot, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Children of table are placed from the table's own origin and tilt with it: kz1 at [-90, 42]
 * would be at [-90, -196] before the 4 degrees. kz2 has the same place and starts inactive, so the
 * two must move together, as must dog_pen_box and the inactive dog_pen.
 */
export default photoScene({
  id: -23956,
  level,
  texts,
  zooms: true,
  innocent: [sprite('wad=wad', { at: [-312, -446] }), sprite('drawer=drawer', { at: [-24, -436], angle: -5 })],
  people: [
    sprite('gap=gapL', { at: [-292, 190] }),
    sprite('gap=gapR', { at: [292, 190] }),
    sprite('shutterL=curtainL', { at: [-212, 190] }),
    sprite('shutterR=curtainR', { at: [212, 190] }),
    sprite('broom=besom', { at: [-310, -90], angle: 8 }),
    poser('granddaughter', 'girl', [276, -360], ['belly=gd_body', 'leftArm=gd_hold'], { scale: 1.14 }),
    poser(
      'grandpa',
      'gpa',
      [-166, -424],
      ['shoes=gpa_shoes', 'fog=glasses', 'cosy=gpa_hair_box', 'buttons=gpa_buttons', 'rightArm=hand_box'],
      { scale: 1.34 },
    ),
    poser('grandma', 'gma', [112, -424], ['curlers=gma_hair'], { scale: 1.34 }),
    actor('dog', [-26, -244]),
    node(
      'table',
      { at: [0, -238], angle: 4 },
      sprite('table=tableTop', { ownOrigin: true }),
      sprite('rice=kz1', { at: [-90, 42] }),
      sprite('rice2=kz2', { at: [-90, 42], active: false }),
      sprite('tea=hotTea', { at: [190, 40] }),
    ),
    node('desk', { at: [-290, -340], size: [90, 120] }),
    sprite('kennel=dog_pen_box', { at: [268, -398], scale: 0.9 }),
    sprite('dogface=dog_pen', { at: [268, -396], scale: 0.56, active: false }),
    sprite('corner=corner', { at: [-340, -420] }),
    bubbleOf('爷爷:grandpa', [-170, 110]),
    bubbleOf('奶奶:grandma', [60, 110], { tail: 20 }),
    bubbleOf('孙女:girl', [170, 130]),
  ],
  above: [
    lastScene(
      'below',
      sprite('reaches=reaches', { at: screenSpot(356, 1200), ownOrigin: true }),
      actor('gpaLooks', screenSpot(216, 452), { scale: 1.18, angle: 180 }),
      actor('gmaLooks', screenSpot(386, 424), { scale: 1.18, angle: 180 }),
      sprite('ponytail=ponytail', { at: screenSpot(664, 850), ownOrigin: true }),
      actor('girlLooks', screenSpot(660, 458), { scale: 1.18, angle: 180 }),
      sprite('dogLooks=dogLooks', { at: screenSpot(796, 760), ownOrigin: true }),
      sprite('plank=plank', { at: screenSpot(500, 590), ownOrigin: true }),
      sprite('shortLeg=shortLeg', { at: screenSpot(526, 1262), ownOrigin: true }),
    ),
  ],
});
