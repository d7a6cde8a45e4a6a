import { actor, node, sprite, stripScene, type XY } from '../../../common/drag/index.ts';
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
  innocent: [sprite('nail=nail', { at: [-270, -316] }), sprite('gecko=gecko', { at: [262, -330] })],
  front: [
    node(
      'together',
      { active: false },
      sprite('whole=whole', { at: [0, 0], ownOrigin: true }),
      actor('runner', [-258, -462], { scale: 0.5 }),
    ),
  ],
  strip: [27, 5, 14, 23, 10, 19, 28, 16, 25, 3, 12, 21, 30, 8],
  spots: Object.fromEntries(Object.entries(PLACES).map(([id, [x, y]]): [string, XY] => [id, [x, -y]])),
});
