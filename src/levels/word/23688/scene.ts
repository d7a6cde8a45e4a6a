import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -23688,
  level,
  texts,
  things: [sprite('stool=stool', { at: spot(260, 706), ownOrigin: true })],
  people: {
    boy: { at: spot(500, 670), scale: 0.8 },
    oldMan: { at: spot(260, 712), tall: 350 },
    girl: { at: spot(744, 706) },
  },
  front: [sprite('cage=cage', { at: spot(388, 640) }), sprite('broom=broom', { active: false })],
});
