/*
 * Sets out what is to be seen in each scene of the level: one list of placed nodes for the start,
 * one for each of the nine rules and one for the end, while `dead` stays empty. storyScene gets
 * these lists together with the level and its texts. Names tie the parts together: the moves in
 * solution.ts tap and drag nodes such as touch_door or move_towel, so a name changed here has to
 * change there too. Many nodes start with `active: false` and show nothing until something
 * switches them on.
 */
import { actor, node, type Prefab, spot, sprite, standing, storyScene, thing } from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * A function and not a constant, so that each of the nine rule scenes gets a prefab of its own. In
 * rule8 it comes last in the list, in the others first; keep that in mind when moving it.
 */
const sheet = (): Prefab => thing('sheet', spot(200, 110), 'sheet', { scale: 0.5 });
/**
 * Full length of the progress strip. The strip is anchored at its left end, at x = -310, so a
 * growing width reaches to the right only and ends at 310 when full. The frame is 640 wide, from
 * -320 to 320, which leaves a rim of 10 at either end. Both nodes derive from this one number, so
 * they stay aligned when it changes.
 */
const BAR = 620;

/**
 * Nodes that replace each other share spot and scale, so that nothing jumps at the change: nuo and
 * nuoSees, stareNuo and seeNuo, stareKe and seeKe. Move one and the other has to follow.
 * Neighbouring touch areas must not overlap, or one tap could mean two things: the mails are 108
 * high and 120 apart, which leaves 12 between them, and error_floor ends at 413 where right_floor
 * begins at 427. An area given as [width, height] has no picture and has to be laid over what one
 * sees, as touch_door is over `tacked`.
 */
export default storyScene({
  id: -21027,
  level,
  texts,
  innocent: {
    rule1: [thing('alarm', spot(250, 246)), sprite('duck=squeak', { at: spot(300, 650) })],
  },
  scenes: {
    start: [
      thing('tacked', spot(690, 380)),
      standing('beam', spot(540, 470), { angle: 20 }),
      actor('sneaks', spot(434, 700)),
      thing('duck', spot(528, 664), { scale: 0.8 }),
      thing('touch_door', spot(690, 380), [310, 410], { active: false }),
    ],
    rule1: [
      sheet(),
      thing('crack', spot(776, 350)),
      standing('eyes', spot(676, 700), { scale: 0.8 }),
      sprite('switch=toggle', { at: spot(690, 300) }),
      thing('touch_switch', spot(690, 300), 'switch', { active: false }),
      thing('touch_out', spot(776, 712), 'tiptoe', { active: false }),
    ],
    rule2: [
      sheet(),
      node('mirror', { at: spot(500, 310), size: [368, 408] }),
      thing('covered', spot(500, 330), { active: false }),
      actor('wet', spot(500, 930), { scale: 1.1 }),
      // They stay when nobody can choose them any more.
      sprite('dryer=hangs', { at: spot(236, 282), active: false }),
      sprite('exit=wayOut', { at: spot(784, 420), active: false }),
      thing('touch_switch2', spot(236, 282), 'dryer', { active: false }),
      thing('touch_gate', spot(784, 420), 'exit', { active: false }),
      thing('move_towel', spot(232, 520), 'towel'),
    ],
    rule3: [
      sheet(),
      actor('wife', spot(340, 680), { scale: 1.02 }),
      actor('wife2', spot(660, 680), { scale: 1.02 }),
      standing('sofaBack', spot(500, 632)),
      thing('slippers', spot(340, 674)),
      thing('heels', spot(660, 668)),
      thing('touch_wife', spot(330, 500), [240, 420], { active: false }),
      thing('touch_wife2', spot(670, 500), [240, 420], { active: false }),
    ],
    rule4: [
      sheet(),
      actor('nuoWaits', spot(252, 790), { scale: 1.12 }),
      actor('wifeWaits', spot(752, 790), { scale: 1.12 }),
      standing('tableTop', spot(500, 540)),
      thing('touch_clock', spot(440, 440), 'clock'),
      thing('touch_medicine', spot(600, 480), 'vitamins', { active: false }),
    ],
    rule5: [
      sheet(),
      actor('nuo', spot(420, 730), { scale: 1.04 }),
      actor('nuoSees=sees', spot(420, 730), { scale: 1.04, active: false }),
      node('nose', { at: spot(440, 420), size: [190, 190] }),
      thing('move_glasses', spot(236, 540), 'glasses'),
      thing('blurred', spot(680, 410)),
      thing('sharp', spot(670, 420), { active: false }),
      thing('right_floor', spot(670, 512), [190, 170], { active: false }),
      thing('error_floor', spot(670, 328), [190, 170], { active: false }),
    ],
    rule6: [
      sheet(),
      thing('touch_email', spot(530, 252), [560, 108], { active: false }),
      thing('touch_email2', spot(530, 372), [560, 108], { active: false }),
      thing('touch_email3', spot(530, 492), [560, 108], { active: false }),
    ],
    rule7: [
      sheet(),
      actor('under', spot(708, 916), { scale: 0.8 }),
      standing('cloth', spot(700, 590)),
      actor('frozen', spot(470, 742), { scale: 0.8 }),
      sprite('gloom=gloom', { at: spot(500, 390), active: false }),
      thing('lamp', spot(706, 130), [130, 110]),
      thing('touch_landlord2', spot(300, 420), 'handle', { active: false }),
      thing('touch_landlord', spot(700, 600), [300, 260], { active: false }),
    ],
    rule8: [
      actor('stareNuo', spot(370, 690), { scale: 0.94 }),
      actor('stareKe', spot(630, 690), { scale: 0.94 }),
      actor('seeNuo', spot(370, 690), { scale: 0.94, active: false }),
      actor('seeKe', spot(630, 690), { scale: 0.94, active: false }),
      standing('supper', spot(500, 520)),
      // Whoever is in the television is the one who plays.
      node('pokeNuo', { at: spot(370, 410), size: [170, 190] }),
      node('pokeKe', { at: spot(630, 410), size: [170, 190] }),
      thing('touch_wine', spot(500, 470), 'wine', { active: false }),
      sprite('fruit=served', { at: spot(500, 500), active: false }),
      sprite('chair=stool', { at: spot(500, 584), active: false }),
      thing('touch_table', spot(500, 584), 'chair', { active: false }),
      sprite('tube=tube'),
      thing('touch_tv', spot(770, 664), 'power'),
      sprite('off=dark', { at: spot(770, 664), active: false }),
      thing('touch_fruit', spot(270, 650), 'fruit'),
      sheet(),
    ],
    rule9: [
      sheet(),
      sprite('blank=back', { at: spot(500, 380), active: false }),
      thing('move_paper', spot(500, 380), 'rules'),
      thing('touch_work', spot(790, 600), 'pen', { active: false }),
    ],
    dead: [],
    end: [
      actor('writes', spot(410, 736)),
      actor('seals', spot(572, 736)),
      standing('quilt', spot(500, 650)),
      sprite('signed=line', { at: spot(420, 600), active: false }),
      sprite('sealed=kiss', { at: spot(630, 708), active: false }),
    ],
  },
  more: [
    sprite('bar', { picture: 'common/bar', at: [0, -358], size: [BAR + 20, 56], active: false }),
    sprite('progress', { picture: 'common/bar-green', at: [-BAR / 2, -358], size: [1, 36], anchor: [0, 0.5] }),
  ],
});
