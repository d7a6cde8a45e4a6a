/*
 * Builds six pages from one helper, `call`, which keeps the caller's place and bubble the same and
 * varies what is worn and what stands around. The numbers in `wears` are the ids that the texts
 * name on the page of the same index.
 */
import { lastScene, type PageParts, pagedScene, spot, sprite, standing, thing } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Pages counted from zero: 2, 4 and 5 get a `feigned` picture of their own, the others get no
 * scenery.
 */
const FEIGNED = [2, 4, 5];

/** Whoever calls stands in mother's phone, and she sits before it. */
const call = (i: number, wears: readonly number[], front: PageParts['front'] = []): PageParts => ({
  at: [526, 602],
  scale: 0.88,
  bubble: 20,
  wears,
  // Whoever knows that she looks at the sky puts on another one.
  scenery: FEIGNED.includes(i) ? [standing(`feigned${i}`, spot(0, 0))] : [],
  innocent: [
    i % 2 ? standing(`teapot=teapot${i}`, spot(822, 690)) : sprite(`calendar=calendar${i}`, { at: spot(820, 210) }),
  ],
  front: [...front, standing(`behind=behind${i}`, spot(206, 960), { scale: 1.24, z: 4 })],
});

export default pagedScene({
  id: -21842,
  level,
  texts,
  pages: [
    call(0, [11, 12, 13]),
    call(1, [18, 19, 20, 21]),
    call(2, [26, 27, 28, 29]),
    call(3, [34, 35, 36, 37]),
    call(
      4,
      [41, 42, 43],
      [thing('shoes', spot(526, 598), { z: 3 }), standing('flung', spot(574, 704), { active: false, z: 3 })],
    ),
    call(5, [47, 48, 49], [standing('flung=flungLater', spot(574, 704), { active: false, z: 3 })]),
  ],
  above: [lastScene('spring')],
});
