import {
  actor,
  duelScene,
  lastScene,
  on,
  screenSpot,
  spot,
  sprite,
  standing,
  thing,
} from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const NESTS = [1, 2, 3, 4, 5].map((n) => standing(`nest${n}`, on('oldMan', 'hair'), { active: n === 1 }));

export default duelScene({
  id: -22913,
  level,
  texts,
  people: {
    oldMan: { at: spot(492, 772), tall: 430, scale: 0.95 },
    girl: { at: spot(690, 716), tall: 330, scale: 1 },
    boy: { at: spot(296, 690), tall: 330, scale: 1, z: 2 },
  },
  innocent: [standing('rule', spot(252, 122)), actor('cat', spot(600, 712), { scale: 0.8 })],
  front: [
    standing('yard', spot(0, 0)),
    ...NESTS,
    standing('book', spot(470, 588)),
    standing('proof2', spot(470, 588), { active: false }),
    standing('proof5', on('girl', 'hair'), { active: false }),
    standing('sheet', spot(690, 600)),
    standing('proof8', spot(690, 600), { active: false }),
    standing('broom', spot(222, 690), { z: 1 }),
    standing('proof4', on('boy', 'face'), { active: false, z: 3 }),
    standing('sock', on('boy', 'rightFoot'), { active: false, z: 3 }),
    thing('proof6', spot(400, 690), { active: false }),
    sprite('ruler=ruler', { active: false, z: 4 }),
  ],
  above: [
    lastScene(
      'sleeping',
      standing('dream', screenSpot(500, 640), { scale: 0.95 }),
      actor('master', screenSpot(500, 1490), { scale: 1.32 }),
      standing('chicks', on('master', 'hair')),
      actor('left', screenSpot(344, 1300), { scale: 1.2 }),
      actor('right', screenSpot(654, 1296), { scale: 1.2 }),
      actor('page', screenSpot(206, 1420), { scale: 1.2 }),
      actor('awake', screenSpot(764, 1384), { scale: 1.2 }),
      standing('proof5=lying', on('awake', 'hair')),
      standing('bench', screenSpot(500, 1230)),
      standing('recipe', screenSpot(750, 1240)),
    ),
  ],
});
