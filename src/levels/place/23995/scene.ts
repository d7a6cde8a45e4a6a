import { actor, closeUp, type PageParts, pagedScene, spot, sprite } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Whoever is painted stands before it; the picture hangs, leans or stands wherever there was room. */
const page = (
  i: number,
  sitter: string,
  title: string,
  wears: readonly number[],
  [x, y, size]: readonly [number, number, number],
  stands: readonly [x: number, y: number, scale: number],
  places: PageParts['places'] = {},
): PageParts => ({
  title,
  wears,
  places,
  at: [x, y + 150 * size],
  scale: 0.74 * size,
  scenery: [sprite(`frame${i}=frame`, { at: spot(x, y), scale: size, z: 0 })],
  front: [actor(sitter, spot(stands[0], stands[1]), { scale: stands[2] })],
});

export default pagedScene({
  id: -23995,
  level,
  texts,
  pages: [
    page(0, 'fang', '方阿姨', [23, 24, 25], [390, 450, 1], [706, 668, 0.84]),
    page(1, 'hao', '郝伯伯', [26, 27, 28], [370, 440, 0.92], [660, 600, 0.74]),
    page(2, 'he', '何阿姨', [29, 30, 31, 32], [410, 430, 0.96], [726, 760, 1.1]),
    page(3, 'duan', '段叔叔', [33, 34], [380, 430, 0.94], [700, 690, 1], { 35: [500, 640, 2] }),
    page(4, 'ye', '爷爷', [36, 37], [360, 480, 0.9], [700, 680, 0.9]),
  ],
  above: [closeUp('wall', sprite('all=all'))],
});
