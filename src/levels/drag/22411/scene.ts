import { actor, node, standing, stripScene, thing, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import { PLACES, WINDOW } from './places.ts';
import texts from './texts.ts';

export default stripScene({
  id: -22411,
  level,
  texts,
  frame: 'own',
  plates: false,
  size: WINDOW,
  innocent: [thing('nail', [-270, -316]), thing('gecko', [262, -330])],
  front: [
    node('together', { active: false }, standing('whole', [0, 0]), actor('runner', [-258, -462], { scale: 0.5 })),
  ],
  strip: [27, 5, 14, 23, 10, 19, 28, 16, 25, 3, 12, 21, 30, 8],
  spots: Object.fromEntries(Object.entries(PLACES).map(([id, [x, y]]): [string, XY] => [id, [x, -y]])),
});
