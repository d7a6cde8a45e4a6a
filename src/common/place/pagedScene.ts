/** The scene of levels with pages: a page view above, lists of cards below. */

import { figure, pages as pageView } from '../../engine/parts/prefabs.ts';
import { Spot } from '../../engine/parts/Spot.ts';
import { has, label, node, type Prefab, place, sprite, type XY } from '../../engine/scene/prefab.ts';
import { innocentNames } from '../hands/innocent.ts';
import { card, cardList } from '../level/cards.ts';
import { framed, type LevelFolder, levelScene, talkBubble, wide } from '../level/levelScene.ts';
import { iconsOf, spot } from '../level/window.ts';
import type { PagedEntry } from './PagedPlaceListLevel.ts';
import { PagedPlaceListLevel } from './PagedPlaceListLevel.ts';
import { type Place, placeOf, type Stand } from './placeScene.ts';

export interface PageParts {
  /** Words on the wall behind the person. */
  title?: string;
  /** What the person puts on or holds: looks of the figure 'p0', 'p1' … Without any, the page has no person. */
  wears?: readonly (number | string)[];
  /** Between the feet of the person; measured in the page's own picture, as all places are. */
  at?: Stand;
  scale?: number;
  /** How far to the right of the middle the person's bubble stands. */
  bubble?: number;
  /** Everything else that belongs to the page. */
  places?: Readonly<Record<string, Place>>;
  scenery?: readonly Prefab[];
  /** What looks as if it mattered: the line of its name says why not. */
  innocent?: readonly Prefab[];
  front?: readonly Prefab[];
}

export interface PagedScene extends LevelFolder<PagedPlaceListLevel> {
  pages: readonly PageParts[];
  /** Which list each part lies in, where they do not take turns. */
  lists?: readonly (readonly number[])[];
  /** Cards that belong nowhere. */
  spare?: readonly number[];
}

/** Where a page takes things. */
const ROLE = { at: [0, -50], size: [560, 560], inner: true } as const;

export function pagedScene({ pages, lists, spare = [], ...folder }: PagedScene): Prefab {
  const ids = [...pages.flatMap(({ wears = [], places = {} }) => [...wears, ...Object.keys(places)]), ...spare].map(
    Number,
  );
  const dealt = lists ?? [0, 1].map((list) => ids.filter((_, i) => i % 2 === list));
  const touchList = dealt.flatMap((own, i) => own.map((iconId): PagedEntry => ({ iconId, selfId: i + 1 })));
  return levelScene(
    {
      type: PagedPlaceListLevel,
      ...folder,
      props: {
        innocent: innocentNames(pages.flatMap(({ innocent = [] }) => innocent)),
        levelJSON: { [folder.id]: { touchList } },
      },
    },
    ...framed(pageView('pageView', { at: [0, 105], size: [750, 700] }, wide(), ...pages.map(pageOf))),
    pageMarks(pages.length),
    pageArrow('lastPage', pages.length, -1),
    pageArrow('nextPage', pages.length, 1),
    ...cardList('list1', { at: [0, -304], height: 102 }),
    ...cardList('list2', { at: [0, -412], height: 102 }),
    node(
      'pres',
      { active: false },
      card('pre_listItem', [136, 90], { icon: 46, fontSize: 24, holder: 'icon_Root', caption: 'lbl_name' }),
    ),
    iconsOf(ids.map(String)),
    node('moveLayer', { z: 50 }),
  );
}

function pageOf(
  {
    title,
    wears,
    at: [x, y, z = 1] = [500, 662],
    scale = 1,
    bubble = -130,
    places = {},
    scenery = [],
    innocent = [],
    front = [],
  }: PageParts,
  i: number,
): Prefab {
  const parts = (wears ?? []).map((part) => node(`img_${part}`, {}, [has(Spot, { part: String(part) })]));
  return node(
    `page${i}`,
    { size: [1000, 700] },
    sprite(`bg${i}=bg`, { size: [1000, 780] }),
    ...(title ? sign(title) : []),
    node('role', ROLE),
    ...scenery,
    ...innocent,
    wears && figure(`p${i}=person`, { at: spot(x, y), scale, z, inner: true }, ...parts),
    ...Object.entries(places).flatMap(([id, place]) => placeOf(id, place, ['img_', 'raw_'])),
    ...front,
    place(talkBubble('dialog', [bubble, 186], 60, [380, 100]), 'dialog', { inner: true }),
    place(talkBubble('dialog2', [130, 186], 120, [380, 100]), 'dialog2', { inner: true }),
  );
}

const sign = (title: string): Prefab[] => [
  sprite('sign', { picture: 'common/board', at: [0, 284], size: [350, 110], inner: true }),
  label('age', title, { at: [0, 285], size: [310, 90], fontSize: 32, weight: 900, colour: '#FFF6C8', inner: true }),
];

/** Beside the marks, where nobody's face is. */
const pageArrow = (name: string, count: number, way: -1 | 1): Prefab =>
  sprite(name, { picture: 'common/page-arrow', at: [way * (21 * count + 54), -216], scale: [way * 0.85, 0.85] });

function pageMarks(count: number): Prefab {
  const mark = (_: unknown, i: number) => {
    const at: XY = [(i - (count - 1) / 2) * 60, 0];
    return node(
      `mark${i}`,
      { at, inner: true },
      sprite('done', { picture: 'common/page-done', active: false }),
      sprite('open', { picture: 'common/page-open', active: false }),
      sprite('later', { picture: 'common/page-later' }),
    );
  };
  return node(
    'pageMarksRow',
    { at: [0, -227], scale: 0.7 },
    sprite('marksPlate', {
      picture: 'common/pill',
      size: [60 * count + 8, 48],
      tint: 0x3d2436,
      opacity: 150,
      inner: true,
    }),
    node('pageMarks', {}, ...Array.from({ length: count }, mark)),
  );
}
