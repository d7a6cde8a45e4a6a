import { actor, findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -19415,
  level,
  texts,
  scenery: [
    actor('leader', spot(400, 716), { scale: 0.8 }),
    actor('librarian', spot(560, 640), { scale: 0.72 }),
    sprite('3=thing3', { at: spot(190, 640), active: false }),
    sprite('10=thing10', { at: spot(716, 440), active: false }),
    sprite('11=thing11', { at: spot(846, 650), active: false }),
  ],
  finds: {
    1: spot(110, 500),
    2: spot(300, 660),
    3: { at: spot(190, 640), size: [120, 110], painted: true },
    4: spot(692, 190),
    5: spot(270, 270),
    6: spot(700, 672),
    7: spot(880, 420),
    8: spot(650, 566),
    9: spot(502, 292),
    10: { at: spot(716, 440), size: [90, 170], painted: true },
    11: { at: spot(846, 650), size: [110, 110], painted: true },
    12: spot(260, 440),
  },
  things: {
    shudui: { picture: 'shudui', at: spot(190, 650) },
    tizi: { picture: 'tizi', at: spot(716, 420) },
    diqiu: { picture: 'diqiu', at: spot(846, 640) },
  },
  last: [sprite('baton=baton', { at: spot(640, 330) })],
});
