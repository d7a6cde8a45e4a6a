import { placeScene } from '../../../common/place/index.ts';
import level, { hers, his } from './index.ts';
import texts from './texts.ts';

export default placeScene({
  id: -24431,
  level,
  texts,
  owners: {
    a1: { figure: 'boy', at: [320, 706], scale: 0.95, wears: his },
    a2: { figure: 'girl', at: [690, 706], scale: 0.95, wears: hers },
  },
});
