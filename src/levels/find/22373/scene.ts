/*
 * Sets out the hotel room and names the nodes that the level's rules act on. Some are pictures,
 * others are bare areas such as `hem` and `mouth` that only take a tap or a drop. Results such as
 * the open door, the paws and the picks wait inactive until a rule shows them.
 */
import {
  actor,
  breathing,
  findScene,
  lastScene,
  node,
  screenSpot,
  spot,
  sprite,
  thing,
} from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The bear's head is drawn at (-232, -74) from its origin, so with the bear at (610, 520) it comes
 * to (378, 446), and `mouth` lies there to catch the log. Move the bear and `mouth`, the mark of
 * 10 and `picks` have to follow. Finds 4 and 10 are painted by the loose honey and log, with their
 * marks at the places where those are dropped.
 */
export default findScene({
  id: -22373,
  level,
  texts,
  scenery: [
    sprite('door=door', { at: spot(912, 370), active: false }),
    sprite('men=men', { at: spot(912, 370) }),
    node('smoveNode', { at: spot(912, 370), size: [150, 380] }),
    sprite('chouti2=chouti2', { at: spot(216, 568), active: false }),
    actor('maid', spot(640, 470), { scale: 0.95 }),
    sprite('bear=bear', { at: spot(610, 520), ownOrigin: true }, breathing(4)),
    node('hem', { at: spot(720, 580), size: [240, 80] }),
    sprite('paws=paws', { at: spot(716, 606), active: false }),
    node('mouth', { at: spot(380, 470), size: [150, 130] }),
  ],
  innocent: [
    thing('sleeper', spot(570, 490), [620, 240]),
    thing('toy', spot(204, 262)),
    thing('snowman', spot(272, 250)),
    thing('plugs', spot(160, 480)),
  ],
  finds: {
    4: { at: spot(250, 466), painted: true, mark: { at: spot(640, 200), size: [170, 190] } },
    5: { at: spot(500, 616), hidden: true },
    6: spot(100, 690),
    7: { at: spot(216, 568), hidden: true },
    8: { at: spot(912, 370), hidden: true },
    10: { at: spot(410, 684), painted: true, mark: { at: spot(380, 450), size: [190, 170] } },
    11: spot(660, 676),
    12: spot(190, 476),
    13: spot(358, 280),
    14: { at: spot(786, 180), hidden: true },
    15: { at: spot(480, 150), hidden: true },
    16: spot(352, 540),
  },
  things: {
    honey: { picture: '4', at: spot(250, 466) },
    log: { picture: '10', at: spot(410, 684) },
    smoveNode2: { picture: 'chouti1', at: spot(216, 568) },
    plasters: { picture: 'plasters', at: spot(500, 616) },
    leaf: { picture: 'leaf', at: spot(786, 180) },
    straight: { picture: 'straight', at: spot(480, 150), angle: -12 },
  },
  front: [sprite('picks=picks', { at: spot(424, 486), active: false })],
  above: [
    lastScene(
      'spring',
      sprite('mountain=mountain', { at: screenSpot(650, 1010), ownOrigin: true }, breathing(4)),
      sprite('dreams=dreams', { at: screenSpot(320, 930), ownOrigin: true }, breathing(4)),
      actor('clerk', screenSpot(752, 1262), { scale: 1.14 }),
    ),
  ],
});
