import { bubbleOf, photoScene, poser, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default photoScene({
  id: -22801,
  level,
  texts,
  people: [
    poser('man', 'dad', [-256, -330], ['head=man_head', 'rightArm=man_winGlass'], { scale: 1.06 }),
    sprite('wool=trashcan_cover', { at: [-256, -42] }),
    poser('woman', 'mum', [-86, -320], ['nose=woman_nose_box'], { scale: 1.06 }),
    poser('girl', 'girl', [88, -320], ['lips=girl_mouth', 'apron=girl_dress', 'cuffs=girl_hand_lock'], { scale: 1.06 }),
    poser('boy', 'son', [256, -330], ['head=boy_tears', 'belt=boy_cloth', 'love=boy_hand_love'], { scale: 1.16 }),
    sprite('board=board', { at: [0, -340] }),
    sprite('leg=woman_leg', { at: [-110, -238] }),
    sprite('cup=desk', { at: [-230, -270] }),
    sprite('gruel=buddha', { at: [18, -282] }),
    sprite('feast=feast', { at: [18, -262], active: false }),
    sprite('feast=bowl', { at: [-180, -392], scale: 0.8 }),
    sprite('tissue=tissue', { at: [150, -280] }),
    sprite('bag=bag', { at: [-316, -408] }),
    sprite('prop=lifter', { at: [-316, -336], active: false }),
    sprite('bin=trashcanPos', { at: [318, -410] }),
    sprite('dark=dark', { at: [0, 0], active: false, z: 9 }),
    bubbleOf('临时爸爸:man', [-170, 160]),
    bubbleOf('临时妈妈:woman', [-50, 160], { tail: -20 }),
    bubbleOf('临时女儿:girl', [50, 160], { tail: 20 }),
    bubbleOf('临时儿子:boy', [170, 140]),
  ],
});
