/*
 * Builds a scene of seven pages, one for each hour, and hands it to pagedScene together with the
 * level and its texts. The items of a page are either worn by its main figure or put at places of
 * their own, and the tag made by missing sits in front beside finished. Both of those, like the
 * digits in the hao and order keys, count pages from 0 in the order of the array, so moving a page
 * means renumbering them together.
 */
import {
  actor,
  finished,
  label,
  lastScene,
  pagedScene,
  screenSpot,
  spot,
  sprite,
  standing,
} from '../../../common/place/index.ts';
import level, { LEFT } from './index.ts';
import texts from './texts.ts';

/** Beside the hour: how many things it still wants. */
const missing = (hour: number, all: 3 | 4) =>
  sprite(
    `tag${hour}`,
    { picture: 'common/plate', at: spot(776, 108), size: [150, 48], tint: 0xfff3d6 },
    label(`left${hour}`, LEFT[4 - all] ?? '', { size: [140, 42], fontSize: 27, weight: 900 }),
  );

/**
 * The first list takes the lowest id of each page and the second the rest; together they hold the
 * same 24 ids as wears and places, with 24 itself skipped. The second argument of missing follows
 * the page's count: the third page wears 7 and 9 and places 8 and 10, so it passes 4 and reads
 * LEFT[0], while a page of three reads LEFT[1].
 */
export default pagedScene({
  id: -23510,
  level,
  texts,
  lists: [
    [1, 4, 7, 11, 15, 18, 22],
    [2, 3, 5, 6, 8, 9, 10, 12, 13, 14, 16, 17, 19, 20, 21, 23, 25],
  ],
  pages: [
    {
      title: '上午十一点',
      front: [missing(0, 3), finished(0)],
      wears: [1, 2, 3],
      at: [390, 700],
      scale: 1.14,
      scenery: [
        standing('trueFace', spot(224, 200)),
        actor('hao0', spot(700, 690), { scale: 0.9 }),
        standing('order0', spot(690, 252)),
      ],
    },
    {
      title: '中午十二点',
      innocent: [standing('pothos', spot(232, 668))],
      front: [missing(1, 3), finished(1)],
      wears: [4, 5, 6],
      at: [410, 660],
      scenery: [actor('hao1', spot(690, 640), { scale: 0.84 }), standing('order1', spot(690, 244))],
    },
    {
      title: '下午一点',
      wears: [7, 9],
      at: [410, 770],
      scale: 1.1,
      places: { 8: [410, 574, 4], 10: [600, 580, 3] },
      scenery: [standing('order2', spot(650, 330))],
      front: [
        missing(2, 4),
        finished(2),
        standing('desk', spot(500, 390), { z: 2 }),
        actor('hao2', spot(760, 940), { scale: 1.2, z: 5 }),
      ],
    },
    {
      title: '下午两点',
      front: [missing(3, 4), finished(3), standing('95', spot(306, 438), { z: 11, active: false })],
      wears: [11, 12, 13, 14],
      at: [390, 690],
      scenery: [actor('hao3', spot(720, 540), { scale: 0.66, z: 0 }), standing('order3', spot(700, 214))],
    },
    {
      title: '下午三点',
      front: [missing(4, 3), finished(4)],
      wears: [15, 16, 17],
      at: [400, 670],
      scenery: [actor('hao4', spot(758, 510), { scale: 0.62 }), standing('order4', spot(700, 212))],
    },
    {
      title: '下午四点',
      front: [missing(5, 4), finished(5)],
      wears: [18, 19, 20, 21],
      at: [400, 630],
      scenery: [actor('hao5', spot(690, 630), { scale: 0.92 }), standing('order5', spot(690, 208))],
    },
    {
      title: '下午五点',
      front: [missing(6, 3), finished(6)],
      places: { 22: [430, 388, 4], 23: [430, 446, 3], 25: [574, 590, 3] },
      scenery: [actor('hao6', spot(720, 690), { scale: 0.94 }), standing('order6', spot(690, 250))],
    },
  ],
  above: [lastScene('chairs', actor('chief', screenSpot(500, 1330), { scale: 1.1 }))],
});
