import {
  actor,
  firstPicture,
  lastScene,
  missing,
  on,
  screenSpot,
  standing,
  stripScene,
  thing,
  type XY,
} from '../../../common/drag/index.ts';
import level, { dogOf, HEIGHT, LED, PLACES, WIDTH } from './index.ts';
import texts from './texts.ts';

/** Whoever holds the lead stands at the left; the other one sits. */
const cells = Object.entries(PLACES).map(([id, [x, y]]) => {
  const owner = Number(id);
  const pair = [owner, dogOf(owner)];
  return { owner, x, y, pair: LED.includes(owner) ? pair.reverse() : pair };
});

const SIZE: XY = [118, 133];

export default stripScene({
  id: -23060,
  level,
  texts,
  clues: [0, -100],
  cluesGo: true,
  size: [130, 200],
  sizes: Object.fromEntries(cells.flatMap(({ pair }) => pair.map((id) => [id, SIZE]))),
  chart: [WIDTH, HEIGHT],
  zoom: [0.9, 0.9],
  start: -624,
  plates: false,
  board: [
    thing('wall', [0, 0]),
    // Something has happened at each place, and tells to whom.
    ...cells.map(({ owner, x, y }) => standing(`mark${owner}`, [x + 78, y - 34])),
  ],
  innocent: [standing('alone', [-270, 640]), standing('turtle', [270, 640])],
  spots: cells.flatMap(({ pair: [leads = 0, sits = 0], x, y }) => [
    [leads, { at: [x - 52, y - 84], as: `stands${leads}` }] as const,
    [sits, { at: [x + 66, y - 100], as: `stands${sits}` }] as const,
  ]),
  // Whoever comes first holds one end: somebody has to be at the other.
  links: Object.fromEntries(
    cells.flatMap(({ pair, x, y }) => pair.map((id) => [id, { at: [x + 30, y - 26], picture: 'lead' }] as const)),
  ),
  front: [thing('squirrel', [-52, 882])],
  over: [missing(), firstPicture('dash')],
  above: [
    lastScene('run', actor('zhong', screenSpot(786, 960), { scale: 0.76 }), thing('escaped', on('zhong', 'hair'))),
  ],
});
