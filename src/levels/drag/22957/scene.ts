import { actor, pileScene, sprite, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const cloud = (i: number): XY => [((i % 8) - 3.5) * 182, 262 - Math.floor(i / 8) * 126 + (i % 2) * 12];

export default pileScene({
  id: -22957,
  level,
  texts,
  wide: 'bg',
  outlines: true,
  rows: 3,
  scenery: [
    sprite('board=board', { at: [14, -196] }),
    actor('grandpa', [-120, -238], { scale: 0.42 }),
    actor('jiaHao', [150, -236], { scale: 0.42 }),
  ],
  front: [sprite('cup=cup', { at: [14, -212], active: false })],
  pieces: { ...Object.fromEntries(Array.from({ length: 23 }, (_, i) => [i + 1, cloud(i)])), 24: [6, 386] },
});
