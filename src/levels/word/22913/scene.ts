import { duelScene, on, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -22913,
  level,
  texts,
  people: {
    boy: { at: spot(506, 620), tall: 300 },
    oldMan: { at: spot(290, 716), tall: 380, scale: 0.8 },
    girl: { at: spot(716, 716), tall: 300 },
  },
  front: [
    sprite('desk1=desk1', { at: spot(290, 690), ownOrigin: true }),
    sprite('desk2=desk2', { at: spot(716, 690), ownOrigin: true }),
    sprite('proof1=proof1', { at: spot(321, 486), active: false }),
    sprite('proof2=proof2', { at: spot(264, 656), active: false }),
    sprite('proof3=proof3', { at: on('oldMan', 'hair'), ownOrigin: true, active: false }),
    sprite('chicks=chicks', { at: on('oldMan', 'hair'), ownOrigin: true, active: false }),
    sprite('proof4=proof4', { at: on('boy', 'face'), ownOrigin: true, active: false }),
    sprite('proof5=proof5', { at: on('girl', 'hair'), ownOrigin: true, active: false }),
    sprite('proof6=proof6', { at: spot(440, 640), active: false }),
    sprite('proof8=proof8', { at: spot(700, 648), active: false }),
    sprite('ruler=ruler', { active: false }),
  ],
});
