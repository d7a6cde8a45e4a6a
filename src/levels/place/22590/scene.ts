import { node, type PageParts, pagedScene, spot, sprite, thing } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** People behind a table, each a silhouette until then. */
const placeOf = (i: number, count: number) => 500 + (i - (count - 1) / 2) * (count > 2 ? 176 : 250);
const table = (title: string, ids: readonly number[], front: PageParts['front'] = []): PageParts => ({
  title,
  places: Object.fromEntries(
    ids.map((id, i) => [
      id,
      {
        at: [placeOf(i, ids.length), 640] as const,
        as: `man${id}`,
        was: `body${id}`,
        acts: true,
      },
    ]),
  ),
  front: [
    sprite(`table${title.slice(0, 1)}=table`, { at: spot(500, 596), z: 2 }),
    ...ids.map((id, i) => sprite(`tag${id}=type${id}`, { at: spot(placeOf(i, ids.length), 626), z: 4, active: false })),
    ...front,
  ],
});

export default pagedScene({
  id: -22590,
  level,
  texts,
  pages: [
    table('一号桌：煮鸡蛋', [3, 4]),
    table('二号桌：饺子', [1, 2]),
    table('三号桌：卤蛋汤面', [5, 6, 7]),
    table(
      '四号桌：没点呢',
      [8, 9],
      [
        node('studentNode', { at: spot(500, 480), size: [420, 300], z: 3 }),
        sprite('menu=paper1', { at: spot(500, 556), z: 6 }),
      ],
    ),
    table('五号桌：一锅饭', [10, 11]),
    table(
      '六号桌：剩一个',
      [12, 13],
      [
        sprite('last=plate', { at: spot(500, 548), z: 4 }),
        thing('girlHandNode', spot(416, 544), 'hand12', { z: 5, active: false }),
        thing('boyHandNode', spot(584, 544), 'hand13', { z: 5, active: false }),
        sprite('together=together', { at: spot(500, 390), z: 20, active: false }),
      ],
    ),
  ],
});
