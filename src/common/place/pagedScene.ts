/** The scene of levels with pages: a page view above, lists of cards below. */

import { pages as pageView } from '../../engine/parts/prefabs.ts';
import { label, node, type Prefab, sprite } from '../../engine/scene/prefab.ts';
import { card, cardList } from '../level/cards.ts';
import { breathing, framed, type LevelFolder, levelScene, talkBubble, wide } from '../level/levelScene.ts';
import { iconsOf } from '../level/window.ts';
import type { PagedEntry } from './PagedPlaceListLevel.ts';
import { PagedPlaceListLevel } from './PagedPlaceListLevel.ts';

export interface PageParts {
  /** Words on the wall behind the person. */
  title: string;
  /** What the person puts on below the head. */
  clothes: number;
  /** Everything else, drawn in the person's own space. */
  things: readonly number[];
  /** Size of the person; the small are drawn larger. */
  scale?: number;
  /** A second picture of the same part, and which. */
  twice?: number;
}

export interface PagedScene extends LevelFolder<PagedPlaceListLevel> {
  pages: readonly PageParts[];
  lists: readonly PagedEntry[];
}

/** Where the person takes things. */
const ROLE = { at: [0, -60], size: [380, 520] } as const;

export function pagedScene({ pages, lists, ...folder }: PagedScene): Prefab {
  const icons = [...new Set(lists.map(({ iconId }) => String(iconId)))];
  return levelScene(
    { type: PagedPlaceListLevel, ...folder, props: { levelJSON: { [folder.id]: { touchList: lists } } } },
    ...framed(pageView('pageView', { at: [0, 105], size: [750, 700] }, wide(), ...pages.map(pageOf))),
    pageMarks(pages.length),
    sprite('lastPage', { picture: 'common/page-arrow', at: [-332, 105], scale: [-1, 1] }),
    sprite('nextPage', { picture: 'common/page-arrow', at: [332, 105] }),
    ...cardList('list1', { at: [0, -304], height: 102 }),
    ...cardList('list2', { at: [0, -412], height: 102 }),
    node(
      'pres',
      { active: false },
      card('pre_listItem', [104, 84], { icon: 50, fontSize: 20, holder: 'icon_Root', caption: 'lbl_name' }),
    ),
    iconsOf(icons),
    node('moveLayer', { z: 50 }),
  );
}

function pageOf({ title, clothes, things, twice, scale = 1.12 }: PageParts, i: number): Prefab {
  const own = { ownOrigin: true };
  const feet = { at: [0, -272], scale } as const;
  const part = (id: number) => sprite(`${id}=img_${id}`, own);
  return node(
    `page${i}`,
    { size: [1000, 700] },
    sprite(`bg${i}=bg`, { size: [1000, 780] }),
    sprite('sign', { picture: 'common/board', at: [0, 276], size: [340, 122] }),
    label('age', title, { at: [0, 278], size: [300, 100], fontSize: 38, weight: 900, colour: '#FFF6C8' }),
    node('role', ROLE),
    node(
      'person',
      feet,
      breathing(),
      sprite(`body${i}=body`, own),
      part(clothes),
      sprite(`head${i}=head`, own),
      ...things.map(part),
      twice !== undefined && sprite(`${twice}b=img_${twice}`, own),
    ),
    sprite(`win${i}=winIcon`, { ...feet, ...own, active: false }),
    talkBubble('dialog', [-150, 176], -40, [360, 100]),
    talkBubble('dialog2', [150, 176], 40, [360, 100]),
  );
}

function pageMarks(count: number): Prefab {
  const mark = (_: unknown, i: number) =>
    node(
      `mark${i}`,
      { at: [(i - (count - 1) / 2) * 60, 0] },
      sprite('done', { picture: 'common/page-done', active: false }),
      sprite('open', { picture: 'common/page-open', active: false }),
      sprite('later', { picture: 'common/page-later' }),
    );
  return node(
    'pageMarksRow',
    { at: [0, -204] },
    sprite('marksPlate', { picture: 'common/pill', size: [60 * count + 8, 48], tint: 0x3d2436, opacity: 150 }),
    node('pageMarks', {}, ...Array.from({ length: count }, mark)),
  );
}
