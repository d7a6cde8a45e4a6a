/*
 * Lays out guests, belt, table and beds and hands them to `pileScene`. One index runs through bed,
 * cover, name and piece, and all four take their place from `bed`, so they move together when the
 * grid changes. Each entry of `SEGMENTS` becomes a mask with a `run` node inside, which the level
 * finds by name and shifts. The changed guests start inactive on the spot of those they replace.
 */
import {
  actor,
  label,
  lastScene,
  mask,
  node,
  pileScene,
  screenSpot,
  sprite,
  standing,
  thing,
  type XY,
} from '../../../common/drag/index.ts';
import level, { SEGMENTS } from './index.ts';
import { NICKNAMES } from './nicknames.ts';
import texts from './texts.ts';

/**
 * Six to a row, 96 apart and centred on 0, with rows 93 apart going down: i = 13 is column 1 of
 * row 2, at -144, -206.
 */
const bed = (i: number): XY => [((i % 6) - 2.5) * 96, -20 - Math.floor(i / 6) * 93];
/**
 * Only their number matters here: it sets how many beds, covers and pieces there are.
 */
const names = Object.values(texts.names);

/**
 * A cover lies in `front`, 38 below the centre of its dish, so the face stays visible.
 */
export default pileScene({
  id: -24462,
  level,
  texts,
  deals: 'open',
  scenery: [
    thing('bin', [116, 384]),
    thing('cradle', [116, 384], { active: false }),
    standing('island', [0, 0]),
    actor('left', [-262, 140], { scale: 0.76 }),
    actor('manager', [0, 140], { scale: 0.76 }),
    actor('right', [262, 140], { scale: 0.76 }),
    actor('leftMoved', [-262, 140], { scale: 0.76, active: false }),
    actor('managerMoved', [0, 140], { scale: 0.76, active: false }),
    actor('rightMoved', [262, 140], { scale: 0.76, active: false }),
    node(
      'ConveyorBelt',
      {},
      ...SEGMENTS.map(({ at, size, way }, i) =>
        mask(`belt${i + 1}`, { at, size }, node('run', {}, thing('slats', [0, 0], { angle: way[0] ? 0 : 90 }))),
      ),
    ),
    actor('grandma', [0, -146], { scale: 0.95 }),
    actor('glad', [0, -146], { scale: 0.95, active: false }),
    standing('table', [0, 0]),
    ...names.map((_, i) => sprite(`bed=bed${i + 1}`, { at: bed(i) })),
    thing('dumplings', [0, 290], { active: false }),
  ],
  innocent: [thing('soy', [-236, 78]), thing('phone', [236, 62])],
  front: [
    ...names.map((_, i) =>
      sprite(`quilt${((i + Math.floor(i / 6)) % 4) + 1}=cover${i + 1}`, { at: [bed(i)[0], bed(i)[1] - 26] }),
    ),
    node(
      'ShiwuContent',
      {},
      ...NICKNAMES.map((name, i) =>
        label(`shiwu_${i + 1}`, name, { at: [bed(i)[0], bed(i)[1] - 27], size: [92, 34], fontSize: 27, weight: 900 }),
      ),
    ),
  ],
  pieces: Object.fromEntries(
    names.map((_, i) => [i + 1, { at: [bed(i)[0], bed(i)[1] + 12], from: [0, 290], scale: 0.84 }]),
  ),
  above: [
    lastScene(
      'nursery',
      standing('bunks', screenSpot(0, 0)),
      actor('mother', screenSpot(784, 1160), { scale: 1.12 }),
      actor('nurse', screenSpot(604, 1170), { scale: 1.2 }),
      standing('belt', screenSpot(500, 1210)),
      actor('waves', screenSpot(206, 1306), { scale: 1.24 }),
      thing('next', screenSpot(806, 1214)),
      actor('leaves', screenSpot(470, 1262), { scale: 1.55 }),
    ),
  ],
});
