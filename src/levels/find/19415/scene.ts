import { actor, findScene, lastScene, node, screenSpot, spot, sprite, thing } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const standing = (picture: string, x: number, y: number, scale = 1) =>
  sprite(`${picture}=${picture}`, { at: spot(x, y), ownOrigin: true, scale });
const painted = (x: number, y: number, width: number, height: number) =>
  ({ at: spot(x, y), size: [width, height], painted: true }) as const;

export default findScene({
  id: -19415,
  level,
  mark: [-108, 389],
  texts,
  scenery: [
    standing('scaleOfBooks', 82, 276, 0.84),
    standing('bassBroom', 936, 640),
    standing('stand', 52, 716),
    standing('drumBehind', 268, 640),
    standing('tubaBehind', 742, 600),
    standing('potted', 884, 740),
    ...[3, 10, 11].map((id) => node(`thing${id}`, { active: false })),
  ],
  innocent: [
    thing('snorer', spot(90, 400), [130, 170]),
    standing('radiator', 110, 624, 0.66),
    standing('abacus', 914, 276),
    standing('librarian', 500, 968, 1.1),
  ],
  finds: {
    1: painted(52, 630, 110, 180),
    2: painted(280, 400, 190, 170),
    3: { ...painted(268, 570, 170, 140), hidden: true },
    4: painted(700, 180, 200, 170),
    5: painted(280, 180, 190, 170),
    6: painted(82, 210, 150, 130),
    7: painted(936, 460, 90, 320),
    8: painted(884, 680, 150, 130),
    9: painted(500, 180, 190, 170),
    10: { ...painted(720, 400, 190, 170), hidden: true },
    11: { ...painted(742, 560, 150, 190), hidden: true },
    12: painted(500, 400, 190, 170),
  },
  things: {
    tizi: { picture: 'tizi', at: spot(720, 576), ownOrigin: true },
    shudui: { picture: 'shudui', at: spot(268, 690), ownOrigin: true },
    diqiu: { picture: 'diqiu', at: spot(740, 696), ownOrigin: true },
  },
  above: [lastScene('hall', actor('conductor', screenSpot(500, 1360), { scale: 1.2 }))],
});
