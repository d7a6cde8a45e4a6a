/*
 * Sets up the office with its line of colleagues, the boss and the things that can be dragged.
 * index.ts drives it by node name: a thing dropped on `staff` or `boss` is hidden, and for most
 * excuses its twin named `held...` appears and leaves with the first in line. Twins and second
 * states start inactive and wait for `show` or `swap`.
 */
import { actor, bubbleOf, node, photoScene, poser, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The line is listed from the back: staff10 stands at -20 - 9 * 58 = -542 and staff1, listed last,
 * at -20. `staff` and `boss` are areas without a drawing, so the drop target stays where it is
 * while the figures move. Object.entries puts whole-number keys first in rising order, so the held
 * things are created as 2, 5, 7, 12, 13 and then item_6, however the literal is written.
 */
export default photoScene({
  id: -23879,
  level,
  texts,
  zooms: true,
  caption: '溜走：',
  plain: true,
  people: [
    sprite('lift=lift', { at: [286, 60] }),
    sprite('liftOpen=lift2', { at: [286, 60], active: false }),
    actor('client=10', [318, -86], { active: false, scale: 0.72 }),
    sprite('clock=12', { at: [-296, 262] }),
    sprite('clock=clockBack', { at: [-296, 262], active: false }),
    sprite('gloves=13', { at: [-188, 196] }),
    sprite('chair=item_2', { at: [-296, 20] }),
    sprite('coat=14', { at: [-296, 40], active: false, scale: 0.9 }),
    sprite('broom=item_6', { at: [-190, 60] }),
    sprite('magazine=6', { at: [-64, 164] }),
    sprite('rack=rack', { at: [-64, 104] }),
    sprite('screen=computer', { at: [90, 76] }),
    sprite('smoke=item_8', { at: [90, 116] }),
    poser('laoban', 'hao', [190, -320], ['whole=bossPose', 'book=bossBook'], { scale: 1.04 }),
    node('boss', { at: [190, -120], size: [190, 330] }),
    ...Array.from({ length: 10 }, (_, i) =>
      actor(`s${10 - i}=staff${10 - i}`, [-20 - (9 - i) * 58, -336], { scale: 0.92 }),
    ),
    node('staff', { at: [-20, -160], size: [170, 300] }),
    sprite('coat=61', { at: [-20, -170], scale: 0.86 }),
    ...Object.entries({ 7: 'file', 2: 'jug', 12: 'clock', item_6: 'broom', 5: 'spoon', 13: 'gloves' }).map(
      ([name, picture]) => sprite(`${picture}=held${name}`, { at: [10, -200], active: false, scale: 0.8 }),
    ),
    sprite('fog=yanwu', { at: [190, -100], active: false, z: 5 }),
    sprite('cooler=cooler', { at: [-306, -452], ownOrigin: true, z: 4 }),
    sprite('jug=2', { at: [-306, -208], z: 4 }),
    sprite('file=7', { at: [-90, -412], z: 4 }),
    sprite('spoon=5', { at: [316, -330], z: 4 }),
    sprite('stand=stand', { at: [316, -452], ownOrigin: true, z: 4 }),
    sprite('watch=watch', { at: [-120, -110], active: false, z: 9, scale: 0.3 }),
    bubbleOf('同事:man', [-90, 190], { tail: 40 }),
    bubbleOf('郝尚良', [170, 190]),
  ],
});
