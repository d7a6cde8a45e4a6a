import { actor, duelScene, lastScene, on, screenSpot, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const NESTS = [1, 2, 3, 4, 5].map((n) =>
  sprite(`nest${n}=nest${n}`, { at: on('oldMan', 'hair'), ownOrigin: true, active: n === 1 }),
);

export default duelScene({
  id: -22913,
  level,
  texts,
  people: {
    oldMan: { at: spot(492, 772), tall: 430, scale: 0.95 },
    girl: { at: spot(690, 716), tall: 330, scale: 1 },
    boy: { at: spot(296, 690), tall: 330, scale: 1, z: 2 },
  },
  innocent: [
    sprite('rule=rule', { at: spot(252, 122), ownOrigin: true }),
    actor('cat', spot(600, 712), { scale: 0.8 }),
  ],
  front: [
    sprite('yard=yard', { at: spot(0, 0), ownOrigin: true }),
    ...NESTS,
    sprite('book=book', { at: spot(470, 588), ownOrigin: true }),
    sprite('proof2=proof2', { at: spot(470, 588), ownOrigin: true, active: false }),
    sprite('proof5=proof5', { at: on('girl', 'hair'), ownOrigin: true, active: false }),
    sprite('sheet=sheet', { at: spot(690, 600), ownOrigin: true }),
    sprite('proof8=proof8', { at: spot(690, 600), ownOrigin: true, active: false }),
    sprite('broom=broom', { at: spot(222, 690), ownOrigin: true, z: 1 }),
    sprite('proof4=proof4', { at: on('boy', 'face'), ownOrigin: true, active: false, z: 3 }),
    sprite('sock=sock', { at: on('boy', 'rightFoot'), ownOrigin: true, active: false, z: 3 }),
    sprite('proof6=proof6', { at: spot(400, 690), active: false }),
    sprite('ruler=ruler', { active: false, z: 4 }),
  ],
  above: [
    lastScene(
      'sleeping',
      sprite('dream=dream', { at: screenSpot(500, 640), ownOrigin: true, scale: 0.95 }),
      actor('master', screenSpot(500, 1490), { scale: 1.32 }),
      sprite('chicks=chicks', { at: on('master', 'hair'), ownOrigin: true }),
      actor('left', screenSpot(344, 1300), { scale: 1.2 }),
      actor('right', screenSpot(654, 1296), { scale: 1.2 }),
      actor('page', screenSpot(206, 1420), { scale: 1.2 }),
      actor('awake', screenSpot(764, 1384), { scale: 1.2 }),
      sprite('proof5=lying', { at: on('awake', 'hair'), ownOrigin: true }),
      sprite('bench=bench', { at: screenSpot(500, 1230), ownOrigin: true }),
      sprite('recipe=recipe', { at: screenSpot(750, 1240), ownOrigin: true }),
    ),
  ],
});
