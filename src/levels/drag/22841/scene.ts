import { actor, FollowLevel, lastScene, screenSpot, sprite, stripScene, type XY } from '../../../common/drag/index.ts';
import level, { FAR, HEAD, heightOf, STOPS } from './index.ts';
import texts from './texts.ts';

/** Nine platforms, one below the other; on each three sit before two. */
const STATIONS = Object.values(level.groups);
const SEATS: readonly XY[] = [
  [-4, 34],
  [196, 34],
  [-104, -40],
  [96, -40],
  [296, -40],
];
/** Behind first, before last: whoever is nearer hides a shoulder. */
const seats = (all: readonly number[], station: number) =>
  [1, 3, 0, 2, 4].map((one, i): [number, XY] => {
    const [x, y] = SEATS[i] ?? [0, 0];
    return [all[one] ?? 0, [x, heightOf(station) + y]];
  });
/** Who gets off where the train stands now comes first. */
const coming = (stations: readonly number[]): number[] => {
  const all = stations.flatMap((one) => STATIONS[one] ?? []);
  return [3, 1, 4, 0, 2].flatMap((start) => all.filter((_, i) => i % 5 === start));
};

export default stripScene({
  kind: FollowLevel,
  frame: 'nobodies',
  placed: 'done',
  plates: false,
  id: -22841,
  level,
  texts,
  strip: STOPS.flatMap(coming),
  size: [118, 133],
  spots: STATIONS.flatMap(seats),
  // One long scarf, knitted on from neighbour to neighbour.
  links: Object.fromEntries(
    STATIONS.flatMap((all) => all.slice(1).map((id, i) => [id, { to: all[i] ?? id, picture: 'scarf', width: 30 }])),
  ),
  head: HEAD,
  start: -870,
  board: [
    sprite('wall=wall'),
    ...STATIONS.map((_, i) => sprite(`home=home${i + 1}`, { at: [100, heightOf(i)], ownOrigin: true, active: false })),
  ],
  // While people get off, two trains come nearer to each other.
  over: [
    sprite('sky=sky', { at: [0, 360] }),
    sprite('hers=32', { at: [-FAR, 360] }),
    sprite('his=67', { at: [FAR, 360] }),
  ],
  above: [
    lastScene(
      'stop',
      actor('he', screenSpot(738, 1130), { scale: 1.3 }),
      actor('she', screenSpot(330, 1130), { scale: 1.3 }),
      sprite('sides=sides', { at: screenSpot(0, 0), ownOrigin: true }),
    ),
  ],
});
