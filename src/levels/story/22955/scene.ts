/*
 * Lays out the house with its rooms and guests, and the closing picture above it. Rooms get their
 * first places from roomAt, which the level also uses when it turns to another floor, so both
 * agree. The finished tree then goes through withFaces, which replaces the list card and copies
 * the nodes around it.
 */
import { card } from '../../../common/level/cards.ts';
import { actor, lastScene, placeScene, screenSpot, spot, standing } from '../../../common/place/index.ts';
import type { Prefab } from '../../../engine/scene/prefab.ts';
import level from './index.ts';
import { AWAY, HOUSE, roomAt } from './rooms.ts';
import texts from './texts.ts';

const places = Object.fromEntries(
  Array.from({ length: 24 }, (_, i) => {
    // The first floor is 0: index 0 lands at 264, 427, index 6 in the attic at 574, 236, and index
    // 7 at 424, -473, out of sight.
    const [x, y, scale] = roomAt(i, 0);
    return [String(i + 1), { at: [x, y], as: `home${i + 1}`, was: `door${i + 1}`, scale }] as const;
  }),
);

/** What is on somebody's face is seen on the card, too. */
const withFaces = (scene: Prefab): Prefab =>
  scene.name === 'pre_listItem'
    ? card(scene.name, [150, 176], { icon: 128, fontSize: 26 })
    : { ...scene, children: scene.children.map(withFaces) };

const scene = placeScene({
  id: -22955,
  level,
  texts,
  places,
  scenery: [
    ...[0, 1, 2, 3].map((floor) => standing(`floor${floor}`, spot(HOUSE[0], HOUSE[1] - floor * AWAY))),
    standing('hands', spot(HOUSE[0], HOUSE[1] + 2)),
    standing('court', spot(0, 0), { active: false }),
    actor('old', spot(304, 400), { scale: 0.8 }),
    actor('leap', spot(768, 704), { scale: 0.9 }),
  ],
  mark: [-270, 150],
  above: [
    lastScene(
      'full',
      standing('heads', screenSpot(0, 0)),
      standing('walls', screenSpot(0, 0)),
      standing('lid', screenSpot(0, 0)),
      standing('luggage', screenSpot(792, 1326), { scale: 0.78 }),
      actor('keeper', screenSpot(490, 776), { scale: 0.98 }),
    ),
  ],
});

export default withFaces(scene);
