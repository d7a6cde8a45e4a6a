/*
 * Sets up the roof for play by joining the level's rules and texts to placed pictures. In a name
 * such as bike=p7 the picture stands first and the name used by the rules second, so a renamed
 * sprite must be renamed in the rules too. Clouds and warnings are laid out from the lists in
 * staging.ts, which the rules also read, so both sides agree on order and height. Things that
 * begin inactive wait for a rule to show them.
 */
import {
  actor,
  bubbleOf,
  lastScene,
  placeScene,
  screenSpot,
  spot,
  sprite,
  standing,
  thing,
} from '../../../common/place/index.ts';
import level from './index.ts';
import { CLOUDS, STEP, WARNINGS } from './staging.ts';
import texts from './texts.ts';

/** What she has got, measured on her. */
const got = (id: number, x: number, y: number) => sprite(`${id}=d${id}`, { at: [x, y], active: false });

/**
 * Cloud i lies at 738 - i * STEP, from 738 for the first to 549 for the tenth, swaying between x
 * 470 and 502. The rules show the first inactive name and lift her by the same STEP, so the list
 * must run from bottom to top. The d sprites are children of wmy and rise with her; strapped is a
 * child of p7 in the same way. Of the warnings, the first alone starts visible.
 */
export default placeScene({
  id: -23880,
  level,
  texts,
  scenery: CLOUDS.map((name, i) =>
    sprite(`puff=${name}`, { at: spot(486 + (i % 2 ? 16 : -16), 738 - i * STEP), z: 2, active: false }),
  ),
  innocent: [
    ...WARNINGS.map(([id], i) => thing(`warn_${id}`, spot(306, 152), { z: 3, active: i === 0 })),
    thing('ladder', spot(770, 370), { z: 1 }),
    thing('magpie', spot(270, 348), { z: 2 }),
  ],
  front: [
    actor(
      'girl=wmy',
      spot(486, 740),
      { scale: 0.78, z: 4 },
      got(6, 0, 4),
      got(3, 96, 60),
      got(5, -92, 70),
      got(8, 96, 380),
      got(9, 128, 230),
      got(10, 0, 440),
    ),
    actor('boy', spot(238, 760), { scale: 0.8, z: 6 }),
    sprite('10=p10', { at: spot(284, 566), z: 7 }),
    sprite('1=p1', { at: spot(786, 630), scale: 0.74, z: 6 }),
    sprite('6=p6', { at: spot(690, 266), z: 3 }),
    sprite('bike=p7', { at: spot(754, 700), z: 5 }, sprite('77=strapped', { at: [-70, 30], active: false })),
    sprite('3=p3', { at: spot(614, 632), z: 5 }),
    sprite('5=p5', { at: spot(700, 786), z: 7 }),
    sprite('upright=p77', { at: spot(388, 690), z: 4 }),
    sprite('2=p2', { at: spot(330, 388), z: 3 }),
    sprite('4=p4', { at: spot(680, 358), z: 3 }),
    sprite('8=p8', { at: spot(552, 306), z: 3 }),
    thing('glare', spot(486, 330), { z: 8, active: false }),
    sprite('9=p9', { at: spot(316, 12), z: 3 }),
    bubbleOf('外卖员:woman', spot(272, 264), { tail: 100, size: [290, 92] }),
    bubbleOf('小男孩:boy', spot(330, 430)),
  ],
  above: [
    lastScene(
      'heaven',
      standing('gods', screenSpot(500, 1180)),
      standing('lamps', screenSpot(500, 430)),
      actor('zao', screenSpot(744, 1350), { scale: 0.98 }),
      standing('friedRice=rice', screenSpot(744, 1292), { scale: 0.56 }),
      // She stands on their counter, and nobody minds: the rice is hot.
      actor('flier', screenSpot(490, 1206), { scale: 1.35 }),
    ),
  ],
});
