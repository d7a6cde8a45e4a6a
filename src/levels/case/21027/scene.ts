import { actor, node, type Prefab, spot, sprite, storyScene, thing } from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const sheet = (): Prefab => thing('sheet', spot(200, 110), 'sheet', { scale: 0.5 });
const BAR = 620;

export default storyScene({
  id: -21027,
  level,
  texts,
  scenes: {
    start: [
      actor('nuo', spot(240, 700), { scale: 0.84 }),
      thing('touch_door', spot(560, 380), [420, 560], { active: false }),
    ],
    rule1: [
      sheet(),
      thing('touch_switch', spot(760, 330), 'switch', { active: false }),
      thing('touch_out', spot(500, 620), 'tiptoe', { active: false }),
    ],
    rule2: [
      sheet(),
      node('mirror', { at: spot(500, 300), size: [260, 320] }),
      sprite('covered=covered', { at: spot(500, 300), active: false }),
      thing('touch_switch2', spot(772, 330), 'dryer', { active: false }),
      thing('touch_gate', spot(766, 580), 'exit', { active: false }),
      thing('move_towel', spot(220, 560), 'towel'),
    ],
    rule3: [
      sheet(),
      actor('wife', spot(330, 690), { scale: 0.96 }),
      actor('wife2', spot(680, 690), { scale: 0.96 }),
      sprite('slippers=slippers', { at: spot(330, 676) }),
      sprite('heels=heels', { at: spot(680, 676) }),
      thing('touch_wife', spot(330, 560), [200, 330], { active: false }),
      thing('touch_wife2', spot(680, 560), [200, 330], { active: false }),
    ],
    rule4: [
      sheet(),
      actor('wife', spot(260, 716), { scale: 0.84 }),
      thing('touch_clock', spot(560, 190), 'clock'),
      thing('touch_medicine', spot(590, 560), 'vitamins', { active: false }),
    ],
    rule5: [
      sheet(),
      actor('nuo', spot(300, 716), { scale: 0.94 }),
      actor('nuoSees=sees', spot(300, 716), { scale: 0.94, active: false }),
      node('nose', { at: spot(300, 430), size: [190, 190] }),
      thing('move_glasses', spot(470, 540), 'glasses'),
      thing('right_floor', spot(650, 525), [180, 170], { active: false }),
      thing('error_floor', spot(650, 340), [180, 170], { active: false }),
    ],
    rule6: [
      sheet(),
      thing('touch_email', spot(530, 165), [560, 108], { active: false }),
      thing('touch_email2', spot(530, 290), [560, 108], { active: false }),
      thing('touch_email3', spot(530, 415), [560, 108], { active: false }),
    ],
    rule7: [
      sheet(),
      thing('touch_landlord2', spot(500, 400), 'handle', { active: false }),
      thing('touch_landlord', spot(770, 590), 'hiding', { active: false }),
    ],
    rule8: [
      sheet(),
      actor('wife', spot(640, 680), { scale: 0.84 }),
      sprite('supper=supper', { at: spot(500, 640), ownOrigin: true }),
      thing('touch_tv', spot(795, 320), 'tvOn'),
      sprite('tvOff=dark', { at: spot(795, 320), active: false }),
      thing('touch_fruit', spot(240, 400), 'fruit'),
      thing('touch_wine', spot(500, 470), 'wine', { active: false }),
      sprite('fruit=served', { at: spot(500, 470), active: false }),
      thing('touch_table', spot(500, 660), 'chair', { active: false }),
    ],
    rule9: [
      sheet(),
      sprite('blank=back', { at: spot(500, 390), active: false }),
      thing('move_paper', spot(500, 390), 'rules'),
      thing('touch_work', spot(790, 600), 'pen', { active: false }),
    ],
    dead: [],
    end: [
      sprite('signed=line', { at: spot(560, 300), active: false }),
      actor('nuo', spot(240, 700), { scale: 0.84 }),
      actor('wife', spot(780, 700), { scale: 0.84 }),
    ],
  },
  more: [
    sprite('bar', { picture: 'common/bar', at: [0, -358], size: [BAR + 20, 56] }),
    sprite('progress', { picture: 'common/bar-green', at: [-BAR / 2, -358], size: [1, 36], anchor: [0, 0.5] }),
  ],
});
