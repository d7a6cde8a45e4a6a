import { actor, node, placeScene, type Stand, spot, sprite } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** What both have: a nest under the eaves, a shelf below it, and room on the wall. */
const home = (x: number, [nest, view, coat, soup, food, ...wall]: readonly number[]): Record<number, Stand> => ({
  [nest ?? 0]: [x, 262, 1],
  [view ?? 0]: [x - 112, 222, 1],
  [coat ?? 0]: [x, 208, 2],
  [soup ?? 0]: [x - 96, 376, 2],
  [food ?? 0]: [x + 4, 376, 2],
  ...Object.fromEntries(wall.map((id, i) => [id, [x + ([112, 104, 0, 112][i] ?? 0), [226, 372, 328, 300][i] ?? 0, 2]])),
});

export default placeScene({
  id: -23579,
  level,
  texts,
  places: {
    ...home(322, [34, 36, 27, 31, 25, 41, 30, 33, 28]),
    ...home(680, [35, 26, 29, 42, 24, 23, 22, 38, 37]),
    21: [226, 560, 3],
    32: [776, 560, 3],
  },
  scenery: [
    node('left', { at: spot(250, 390), size: [498, 780] }),
    node('right', { at: spot(750, 390), size: [498, 780] }),
    actor('yan=wife1', spot(226, 690), { scale: 0.62 }),
    actor('fang=wife2', spot(776, 690), { scale: 0.62 }),
    actor('ma', spot(420, 690), { scale: 0.62 }),
    sprite('bike=bike', { at: spot(560, 622) }),
  ],
  front: [sprite('birds=birds', { at: spot(500, 130), z: 6 })],
});
