import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -22202,
  level,
  texts,
  replies: 2,
  things: [
    sprite('glass=glass', { at: spot(500, 300), active: false }),
    sprite('window=window', { at: spot(500, 300) }),
    sprite('manager=manager', { at: spot(566, 330), active: false }),
  ],
  people: {
    doctor: { at: spot(268, 706) },
    girl: { at: spot(490, 680), scale: 0.84, under: true },
    boy: { at: spot(726, 706) },
  },
  front: [
    sprite('phone=phone', { at: spot(350, 676) }),
    sprite('metroCard=metroCard', { at: spot(620, 690) }),
    sprite('sweeper=sweeper', { at: spot(480, 700) }),
    sprite('notebook=notebook', { at: spot(176, 520) }),
    sprite('redBook=redBook', { at: spot(806, 660) }),
    sprite('rose=rose', { active: false }),
  ],
});
