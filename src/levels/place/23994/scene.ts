/*
 * Builds one page for each stop of the level, with the things asked for there and an area to catch
 * each of them. Those served earlier are added to the scenery, and the driver's last scene lies
 * above the pages.
 */
import { actor, lastScene, node, pagedScene, screenSpot, spot, standing, thing } from '../../../common/place/index.ts';
import level, { asleep, STOPS } from './index.ts';
import texts from './texts.ts';

/** A brow has to be somewhere near the other one; whatever else is held out to somebody finds its place. */
const BROW = 54;

/**
 * Page 3 shows served0 to served2: the count ends before i, whose own passenger is still at the
 * door.
 */
export default pagedScene({
  id: -23994,
  level,
  texts,
  pages: STOPS.map((ids, i) => ({
    wears: ids,
    at: [672, 656] as const,
    scale: 0.93,
    bubble: 40,
    scenery: Array.from({ length: i }, (_, who) =>
      standing(`served${who}=${asleep(who, i)}`, spot(0, 0), { active: false }),
    ),
    front: [
      ...ids.map((id) =>
        id === BROW
          ? node(`area_${id}`, { at: spot(672, 350), size: [190, 130] })
          : node(`area_${id}`, { at: spot(500, 500), size: [760, 470] }),
      ),
      thing(`nudge${i}`, spot(672, 470), [200, 350]),
      ...(i === 0 ? [standing('leftShoe', spot(646, 648), { z: 3, scale: 0.93 })] : []),
    ],
    innocent: i === 0 ? [thing('glove', spot(250, 590))] : i === 3 ? [thing('umbrella', spot(404, 588))] : [],
  })),
  above: [
    lastScene('ending', actor('driver', screenSpot(500, 1310), { scale: 1.46 }), standing('dash', screenSpot(0, 0))),
  ],
});
