import { node, placeScene, spot, sprite } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const X = [0, 734, 268, 500] as const;
const zones = [1, 2, 3].flatMap((i) => [
  node(`touch_${i}`, { at: spot(X[i] ?? 0, 500), size: [226, 460] }),
  sprite(`glow=eff${i}`, { at: spot(X[i] ?? 0, 520), z: 5, active: false }),
]);

export default placeScene({
  id: -21843,
  level,
  texts,
  places: {
    37: { at: [X[1], 690, 0], as: 'name1', was: 'small1' },
    36: { at: [X[2], 690, 0], as: 'name2', was: 'small2' },
    29: { at: [X[3], 690, 0], as: 'name3', was: 'small3' },
  },
  owners: {
    node_2: { figure: 'bai', at: [X[2], 660], wears: [30, 31, 32, 33, 34, 35], hidden: true },
    node_3: { figure: 'xian', at: [X[3], 660], wears: [24, 25, 26, 27, 28], hidden: true },
    node_1: { figure: 'qing', at: [X[1], 660], wears: [38, 39, 40, 41, 42], hidden: true },
  },
  scenery: zones,
  front: [sprite('shower=rain', { at: spot(500, 390), z: 7, active: false })],
});
