import { actor, along, FollowLevel, lastScene, screenSpot, sprite, stripScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Nine platforms, one below the other. */
const STATIONS = Object.values(level.groups);
const heightOf = (i: number): number => (4 - i) * 148;
/** In this order, then everybody else. */
const FIRST = [
  19, 34, 26, 24, 23, 18, 9, 7, 35, 8, 44, 31, 30, 29, 12, 11, 10, 5, 4, 21, 17, 41, 40, 39, 38, 27, 25, 28, 20, 13, 46,
  45, 43, 42, 37, 36, 33,
];

export default stripScene({
  kind: FollowLevel,
  frame: 'nobodies',
  placed: 'done',
  plates: false,
  id: -22841,
  level,
  texts,
  strip: [...new Set([...FIRST, ...STATIONS.flat()])],
  size: [104, 117],
  spots: Object.assign({}, ...STATIONS.map((all, i) => along(all, [-158, heightOf(i) - 84], [290, heightOf(i) - 84]))),
  // One long scarf, knitted on from neighbour to neighbour.
  links: Object.fromEntries(
    STATIONS.flatMap((all) => all.slice(1).map((id, i) => [id, { to: all[i] ?? id, picture: 'scarf', width: 30 }])),
  ),
  start: -490,
  board: [
    sprite('wall=wall'),
    ...STATIONS.map((_, i) =>
      sprite(`home=home${i + 1}`, { at: [66, heightOf(i) - 76], ownOrigin: true, active: false }),
    ),
  ],
  front: [
    sprite('conductor=32', { at: [-290, 748], scale: 1.2 }),
    sprite('driver=67', { at: [304, 748], scale: 1.14 }),
  ],
  innocent: [sprite('dumpling=dumpling', { at: [-212, 690], scale: 1.2 })],
  above: [
    lastScene(
      'stop',
      actor('he', screenSpot(738, 1130), { scale: 1.3 }),
      actor('she', screenSpot(330, 1130), { scale: 1.3 }),
      sprite('sides=sides', { at: screenSpot(0, 0), ownOrigin: true }),
    ),
  ],
});
