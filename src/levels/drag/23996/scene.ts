import { actor, pileScene, sprite, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const jar = (i: number): XY => [((i % 5) - 2) * 138, i < 5 ? 262 : 84];
const packed = (i: number): XY => [((i % 5) - 2) * 54, i < 5 ? -250 : -286];

export default pileScene({
  id: -23996,
  level,
  texts,
  areas: { box: { at: [0, -300], size: [400, 260] } },
  scenery: [
    actor('laonainai', [304, -222], { scale: 0.52 }),
    actor('landlady', [-300, -222], { scale: 0.52 }),
    sprite('everybody=everybody', { at: [0, -96], ownOrigin: true, active: false }),
    sprite('boxBack=boxBack', { at: [0, -300] }),
  ],
  front: [sprite('boxFront=boxFront', { at: [0, -348], z: 2 })],
  pieces: Object.fromEntries(Array.from({ length: 10 }, (_, i) => [i + 1, { at: packed(i), from: jar(i), scale: 1 }])),
});
