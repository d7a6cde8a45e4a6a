import { heartScene, sprite } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default heartScene({
  id: -23294,
  level,
  texts,
  chart: [750, 740],
  frame: 'own',
  size: [90, 101],
  plates: false,
  spots: Object.fromEntries(
    Array.from({ length: 14 }, (_, i) => [i + 1, [(i % 7) * 92 - 322, i < 7 ? 112 : -108]] as const),
  ),
  front: [sprite('doctor=doctor', { at: [322, 116], active: false })],
});
