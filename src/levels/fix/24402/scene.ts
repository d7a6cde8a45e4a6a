/*
 * Places five posed people, the things on and around the table and the speech bubbles, then the
 * closing party, and default-exports the result as a photo scene. A posed person's parts get names
 * of their own: the left side is a part from pictures.ts, the right side the name that the fixes
 * in index.ts and the moves in solution.ts refer to. Renaming a right side therefore means
 * changing all three files.
 */
import { actor, bubbleOf, lastScene, node, photoScene, poser, screenSpot, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The dark cake and the lit one share one spot, with the lit one inactive at first. The same
 * offset for hook and stud matters too: the stud is drawn at -80, 2, exactly where the hook's line
 * begins. It stays hidden until index.ts shows it by the path earrings/stud, so the parent and
 * child names both count.
 */
export default photoScene({
  id: -24402,
  level,
  texts,
  mark: [-284, 240],
  people: [
    poser('p2', 'ma', [-290, -250], ['head=p2_eyes', 'love=p2_love'], { scale: 1.02 }),
    poser('p5', 'jia', [272, -330], ['paper=p5_fringe'], { scale: 1.02 }),
    poser('p3', 'song', [-160, -320], ['love=p3_love'], { scale: 1.02 }),
    poser('p1', 'shi', [22, -222], ['head=p1_face', 'rose1=rosebox1', 'rose2=rosebox2', 'leftArm=p1_press'], {
      scale: 1.24,
    }),
    poser('p4', 'mei', [150, -250], ['cream=p4_forehead', 'leftArm=p4_hand', 'rightArm=p5_collar'], { scale: 1.02 }),
    sprite('table=table', { at: [0, -350], ownOrigin: true }),
    sprite('dim=fire', { at: [0, -290], ownOrigin: true }),
    sprite('cake=fire2', { at: [0, -290], ownOrigin: true, active: false }),
    node(
      'earrings',
      // As large as what is seen of it, from her ear to hers.
      { at: [-3, -10], size: [212, 172] },
      sprite('hook=cord', { at: [-7, -18], ownOrigin: true, inner: true }),
      sprite('stud=stud', { at: [-7, -18], ownOrigin: true, inner: true, active: false }),
    ),
    sprite('bouquet=rose1', { at: [-206, -322] }),
    sprite('bouquet=rose2', { at: [206, -322] }),
    sprite('scissors=scissors', { at: [6, -204], angle: 0, scale: 1.9 }),
    sprite('match=lighter', { at: [-110, -386] }),
    bubbleOf('马尚', [-234, 206], { size: [268, 92] }),
    bubbleOf('施守', [214, 262], { tail: 20 }),
    bubbleOf('贾豪', [170, -300], { under: true }),
    bubbleOf('宋芬', [-170, -300], { under: true }),
    bubbleOf('梅诗', [170, -300], { under: true }),
  ],
  above: [
    lastScene(
      'party',
      actor('blows', screenSpot(352, 1390), { scale: 1.46 }),
      sprite('paperCrown=crown', { at: screenSpot(376, 790), angle: -10, scale: 1.5 }),
      actor('catches', screenSpot(648, 1390), { scale: 1.46 }),
      sprite('feast=feast', { at: screenSpot(500, 1356), ownOrigin: true }),
      sprite('cuffs=knife', { at: screenSpot(500, 1072), ownOrigin: true }),
      sprite('sack=sack', { at: screenSpot(212, 1346), ownOrigin: true, scale: 0.8 }),
    ),
  ],
});
