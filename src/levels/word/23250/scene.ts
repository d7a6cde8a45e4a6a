import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -23250,
  level,
  texts,
  people: {
    girl: { at: spot(300, 520), scale: 0.66 },
    boy: { at: spot(700, 712) },
    spectators: { at: spot(400, 720), tall: 130, scale: 1 },
  },
  front: [
    sprite('sill=sill', { at: spot(300, 484) }),
    sprite('note=note', { at: spot(560, 400), active: false }),
    sprite('slipper=slipper', { active: false }),
  ],
});
