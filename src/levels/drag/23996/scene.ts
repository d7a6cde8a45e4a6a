import { actor, pileScene, sprite, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const sweets = Array.from({ length: 10 }, (_, i) => i);
const jar = (i: number): XY => [((i % 5) - 2) * 138, i < 5 ? 262 : 84];
const packed = (i: number): XY => [((i % 5) - 2) * 54, i < 5 ? -56 : -92];

export default pileScene({
  id: -23996,
  level,
  texts,
  areas: { box: { at: [0, -110], size: [400, 260] } },
  scenery: [
    actor('laonainai', [304, -232], { scale: 0.52 }),
    actor('landlady', [-300, -232], { scale: 0.52 }),
    ...sweets.map((i) => sprite(`photo${i + 1}=photo${i + 1}`, { at: jar(i), active: false })),
    sprite('boxBack=boxBack', { at: [0, -106] }),
  ],
  front: [
    sprite('boxFront=boxFront', { at: [0, -154], z: 2 }),
    sprite('everybody=everybody', { at: [0, -300], ownOrigin: true, active: false, z: 3 }),
  ],
  pieces: Object.fromEntries(sweets.map((i) => [i + 1, packed(i)])),
});
