import { actor, pileScene, sprite, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const PLACES: Readonly<Record<string, XY>> = {
  1: [-222, 52],
  7: [-102, 48],
  3: [2, 44],
  10: [110, 50],
  6: [212, 54],
  2: [-300, -84],
  11: [-176, -84],
  5: [-50, -86],
  13: [70, -92],
  4: [-320, -244],
  8: [-206, -238],
  12: [74, -232],
  9: [200, -240],
};

export default pileScene({
  id: -22634,
  level,
  texts,
  outlines: true,
  pile: [0, -388],
  scenery: [
    sprite('sun=sun', { at: [-40, 250], active: false }),
    actor('rooster', [332, 2]),
    sprite('zzz=zzz', { at: [282, 176], active: false }),
  ],
  front: Object.entries(PLACES).map(([id, [x, y]]) =>
    sprite(`cry${id}=cry${id}`, { at: [x + 18, y + 72], active: false }),
  ),
  pieces: PLACES,
});
