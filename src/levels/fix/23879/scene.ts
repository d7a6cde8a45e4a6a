import { actor, bubbleOf, node, photoScene, poser, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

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
    actor('client=10', [286, -86], { active: false, scale: 0.72 }),
    sprite('clock=12', { at: [-300, 250], scale: 0.9 }),
    sprite('chair=item_2', { at: [-296, 20] }),
    sprite('coat=14', { at: [-296, 40], active: false, scale: 0.9 }),
    sprite('broom=item_6', { at: [-180, 60] }),
    sprite('screen=computer', { at: [90, 60] }),
    sprite('smoke=item_8', { at: [90, 90] }),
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
    sprite('file=7', { at: [-320, -420] }),
    sprite('jug=2', { at: [-212, -410] }),
    sprite('magazine=6', { at: [-104, -414] }),
    sprite('spoon=5', { at: [20, -420] }),
    sprite('gloves=13', { at: [150, -420] }),
    sprite('watch=watch', { at: [-170, -130], active: false, z: 9, scale: 1.4 }),
    bubbleOf('同事:man', [-90, 190], { tail: 40 }),
    bubbleOf('郝尚良', [170, 190]),
  ],
});
