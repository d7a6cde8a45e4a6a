/*
 * Lays out the gorge and ties pieces, pictures and figures together by name. The bridge parts
 * share one point and differ in depth, so asphalt at 6 covers concrete at 5 in whatever order they
 * came, while the cables at 3 stay behind both. The tries, the falls and the tools start inactive
 * and are shown by the steps in the options or by the level class, which find them by these very
 * names.
 */
import {
  actor,
  lastScene,
  node,
  type Place,
  placeScene,
  screenSpot,
  spot,
  sprite,
  standing,
  thing,
} from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** All parts of the bridge share one place. */
const on = (id: number, z: number): Place => ({ at: [500, 560, z], as: `part${id}` });

/**
 * The noodle pieces hang 26 apart and are drawn 32 long, so neighbours overlap by 6 without a gap.
 * Two are active at first, and the swelling step wakes the first inactive one, which makes their
 * order in the list matter.
 */
export default placeScene({
  id: -23832,
  level,
  texts,
  places: {
    50: { at: [500, 560, 1], was: 'rope', as: 'stumps' },
    49: on(49, 1),
    48: on(48, 2),
    47: on(47, 3),
    45: on(45, 4),
    44: on(44, 4),
    43: on(43, 5),
    42: on(42, 6),
    41: on(41, 7),
    40: on(40, 3),
    39: on(39, 8),
    38: on(38, 9),
  },
  owners: { girl: { figure: 'kid', at: [222, 560, 9], scale: 0.8, wears: [52], side: [0, 312], bubble: 350 } },
  scenery: [node('site', { at: spot(520, 500), size: [410, 420] })],
  innocent: [thing('ferry', spot(500, 662)), thing('goat', spot(342, 446))],
  front: [
    node(
      'strands',
      { at: spot(712, 466), z: 9, active: false },
      ...Array.from({ length: 12 }, (_, i) => sprite(`strand=strand${i}`, { at: [0, -16 - i * 26], active: i < 2 })),
    ),
    actor('rider', spot(782, 560), { scale: 0.68, z: 10, active: false }),
    ...['42', '41', '52', '40', '39', '38'].map((id) =>
      actor(`try${id}`, spot(500, 540), { scale: 0.74, z: 10, active: false }),
    ),
    actor('walker', spot(506, 588), { scale: 0.86, z: 10 }),
    actor('axe=ax', spot(360, 540), { z: 10, active: false }),
    actor('digger=excavator', spot(480, 708), { scale: 0.84, z: 10, active: false }),
    actor('sparks=weldingRoot', spot(500, 520), { z: 10, active: false }),
    ...['48', '47', '45', '44', '43', '42', '41', '40', '39'].map((id) =>
      sprite(`fall${id}=fall${id}`, { at: spot(500, 560), ownOrigin: true, z: 11, active: false }),
    ),
    sprite('broken=broken', { at: spot(500, 560), ownOrigin: true, z: 12, active: false }),
  ],
  above: [
    lastScene(
      'across',
      standing('cable2', screenSpot(0, 0)),
      actor('diner', screenSpot(806, 1122), { scale: 0.96 }),
      actor('caller', screenSpot(580, 1124), { scale: 1.1 }),
      standing('eater', screenSpot(204, 1124), { scale: 1.2 }),
      standing('cable', screenSpot(0, 0)),
    ),
  ],
});
