import { node, placeScene, spot, sprite } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const stand = (x: number) => node(`touch_${x}`, { at: spot([0, 268, 500, 732][x] ?? 0, 520), size: [224, 420] });

export default placeScene({
  id: -21814,
  level,
  texts,
  places: {
    1: { at: [268, 670, 0], as: 'tag1', was: 'shade1' },
    2: { at: [500, 670, 0], as: 'tag2', was: 'shade2' },
    3: { at: [732, 670, 0], as: 'tag3', was: 'shade3' },
    37: [196, 612, 0],
    38: [344, 664, 3],
    39: [204, 684, 3],
    42: [776, 430, 0],
    44: [690, 300, 0],
    49: [574, 640, 0],
  },
  owners: {
    node_1: { figure: 'nuo', at: [268, 670], scale: 0.82, wears: [36, 41], hidden: true },
    node_2: { figure: 'lady', at: [500, 670], scale: 0.82, wears: [46, 47, 48, 50], hidden: true },
    node_3: { figure: 'boss', at: [732, 670], scale: 0.82, wears: [40, 43, 45], hidden: true },
  },
  scenery: [
    stand(1),
    stand(2),
    stand(3),
    sprite('party=party', { at: spot(500, 300) }),
    sprite('fog=fog', { at: spot(500, 290) }),
  ],
});
