/*
 * Sets out what stands where in each scene and hands it to `storyScene` along with the rules and
 * the texts. The ids tie the two together: a rule in the level that moves, shows or hides
 * something names it as it is named here, so rename in both. In a sprite's 'picture=id' the
 * picture comes first, as in 'arriving=coming', where the rules move `coming`. A `thing` gets
 * either a picture or a bare width and height, for a spot on something already drawn.
 */
import { actor, bubbleOf, choice, heldUp, spot, sprite, storyScene, thing } from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Some spots count on the rules. `touch_9` lies inactive exactly where `sleeve` is, and is shown
 * once the sleeve has gone. `coming` waits off the left edge at -420 and is moved by 900, to 480,
 * close to the bus stop at 500. In the ride the cabin is listed first, then the women and the
 * wheel, then the coach they are seen through.
 */
export default storyScene({
  id: -21570,
  level,
  texts,
  holder: 'scene',
  innocent: {
    1: [sprite('ownCase=ownCase', { at: spot(236, 700), ownOrigin: true, z: 3 })],
    3: [sprite('coconut=coconut', { at: spot(246, 700), z: 2 }), sprite('wreath=wreath', { at: spot(738, 716), z: 2 })],
  },
  scenes: {
    1: [
      thing('touch_5', spot(690, 600), '20'),
      actor('man_1', spot(404, 646), { scale: 0.9 }),
      actor('pusher', spot(912, 650), { scale: 0.9 }),
      thing('touch_2', spot(404, 640), '23'),
      sprite('hatch=hatch', { at: spot(0, 0), ownOrigin: true }),
      thing('touch_1', spot(580, 350), [170, 110]),
      thing('touch_3', spot(350, 470), [80, 80]),
      thing('touch_4', spot(422, 450), [70, 70]),
      bubbleOf('黄帽:youngMan', spot(480, 150), { size: [560, 90] }),
    ],
    2: [
      actor('man_2', spot(500, 560), { scale: 0.96, by: 'lap' }),
      sprite('roof=roof', { at: spot(0, 0), ownOrigin: true }),
      sprite('ownCase=case2', { at: spot(280, 716), ownOrigin: true }),
      thing('touch_6', spot(366, 320), [180, 110]),
      thing('touch_7', spot(700, 270), 'photo'),
      thing('touch_8', spot(776, 520), 'phone'),
      thing('touch_9', spot(610, 470), [84, 70], { active: false }),
      thing('sleeve', spot(610, 470), 'sleeve'),
      thing('touch_10', spot(500, 606), 'blooms'),
      bubbleOf('蓝帽:youngMan', spot(480, 150), { size: [560, 90] }),
      heldUp('touch_13', 'photoBig'),
      heldUp('touch_12', 'filmBig'),
    ],
    3: [
      sprite('arriving=coming', { at: spot(-420, 610), ownOrigin: true }),
      thing('touch_11', spot(500, 360), 'busStop', { active: false }),
      sprite('bigCase=case', { at: spot(500, 690), ownOrigin: true }),
      actor('her', spot(500, 520), { scale: 0.84, by: 'lap' }),
      actor('left', spot(292, 690), { scale: 0.84 }),
      actor('right', spot(708, 690), { scale: 0.84 }),
      choice('touch_run1', spot(272, 290), '相信他', [200, 88]),
      choice('touch_run2', spot(728, 290), '相信他', [200, 88]),
    ],
    ride: [
      sprite('cabin=cabin', { at: spot(0, 0), ownOrigin: true }),
      actor('queen', spot(600, 730), { scale: 0.8 }),
      actor('mother', spot(390, 740), { scale: 0.84 }),
      sprite('wheel=wheel', { at: spot(390, 596) }),
      sprite('coach=coach', { at: spot(0, 0), ownOrigin: true }),
      sprite('ownCase=trunk', { at: spot(500, 330), ownOrigin: true, scale: 0.8 }),
      actor('onRoof1', spot(370, 334), { scale: 0.66 }),
      actor('onRoof2', spot(630, 334), { scale: 0.66 }),
      sprite('gloves=gloves', { at: spot(500, 230) }),
    ],
    lap1: [],
    lap2: [],
  },
});
