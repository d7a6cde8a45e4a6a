/*
 * Puts the people and things of the court in place and hands them to `duelScene` with the rules
 * and texts. Eggs, geese and blocks are all laid out beforehand, and those not yet wanted start
 * inactive until a rule calls them by name. The last screen has a layout of its own and is reached
 * by the cut to `court`.
 */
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

/**
 * The eggs share x 590, so a swap happens on the spot. Blocks pile up in two columns, 34 higher
 * after each pair: i = 3 is block4 at 408,498. On the last screen the straw follows judge and
 * chick, to lie in front of them.
 */
export default duelScene({
  id: -24378,
  level,
  texts,
  people: {
    guan: { at: spot(496, 672), scale: 0.86 },
    nan: { at: spot(264, 712) },
    nv: { at: spot(738, 712), tall: 380 },
  },
  things: [standing('wind', spot(728, 250), { active: false })],
  front: [
    thing('desk', spot(500, 602)),
    thing('hat', on('guan', 'hair'), [190, 90]),
    actor('egg', spot(590, 548), { scale: 0.86 }),
    actor('egg2', spot(590, 548), { scale: 0.86, active: false }),
    actor('egg3', spot(590, 548), { scale: 0.86, active: false }),
    actor('egg4', spot(590, 556), { scale: 0.86, active: false }),
    ...[366, 634, 408, 592, 330, 670, 470, 540].map((x, i) =>
      standing(`goose=goose${i + 1}`, spot(x, 716 + (i % 3) * 5), { scale: [i % 2 ? -1 : 1, 1], active: false }),
    ),
    standing('draught', spot(0, 0), { active: false }),
    thing('snores', spot(640, 450), { active: false }),
    thing('fly', spot(606, 440), { active: false }),
    // Each of them was the last one.
    ...Array.from({ length: 8 }, (_, i) =>
      sprite(`block=block${i + 1}`, {
        at: spot(i % 2 ? 408 : 346, 532 - Math.floor(i / 2) * 34),
        angle: (i % 3) * 5 - 5,
        scale: 0.8,
        active: false,
      }),
    ),
    sprite('block=block', { active: false }),
  ],
  innocent: [standing('geese', spot(500, 690)), standing('feather', spot(462, 552))],
  above: [
    lastScene(
      'court',
      actor('hush1', screenSpot(206, 1190), { scale: 0.8 }),
      actor('hush2', screenSpot(794, 1190), { scale: 0.8 }),
      standing('bench', screenSpot(500, 1240)),
      standing('nest', screenSpot(500, 1196), { scale: 1.1 }),
      actor('broody', screenSpot(500, 1400), { scale: 1.6 }),
      thing('heir', screenSpot(500, 690)),
      standing('straw', screenSpot(500, 1196), { scale: 1.1 }),
      standing('bows', screenSpot(500, 1336)),
    ),
  ],
});
