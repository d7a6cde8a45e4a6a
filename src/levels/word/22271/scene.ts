import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -22271,
  level,
  texts,
  people: {
    girl: { at: spot(250, 660), angle: 10 },
    boy: { at: spot(750, 690), angle: -12 },
  },
  front: [sprite('jar=jar', { at: spot(500, 560) }), sprite('drops=drops', { at: spot(500, 500), active: false })],
});
