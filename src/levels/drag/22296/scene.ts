import { lastScene, standing, stripScene, thing } from '../../../common/drag/index.ts';
import level from './index.ts';
import { GIRL, HAND, PLACES } from './stage.ts';
import texts from './texts.ts';

/** From the edge at which a player is cut to the middle of what is dropped there. */
const UP = 75;

export default stripScene({
  id: -22296,
  level,
  texts,
  board: [thing('wall', [0, 0])],
  innocent: [standing('lantern', [-219, 424]), standing('haws', [222, 272])],
  front: [standing('calendar', [GIRL[0], GIRL[1] + 44], { scale: 0.8 }), standing('rails', [0, 0])],
  above: [lastScene('breath')],
  size: [150, 2 * UP],
  plates: false,
  start: -113,
  clues: [0, -UP],
  cluesGo: true,
  twins: [
    ['51', '51b'],
    ['38', '38b'],
    ['39', '39b'],
  ],
  spots: [...PLACES, ['58', GIRL] as const, ['63', HAND] as const].map(
    ([id, at]) => [id, { at, as: `on${id}` }] as const,
  ),
});
