/*
 * Builds the seven pages of the scene, one per age from one to eighty, and exports them wrapped by
 * withCards. A page's position in PAGES ties everything together: its number goes into finished
 * and picks its entry in MINDS. Moving or inserting a page therefore means renumbering the
 * finished calls and shifting MINDS with it.
 */
import {
  bubbleOf,
  finished,
  type PageParts,
  pagedScene,
  spot,
  standing,
  thing,
  withCards,
} from '../../../common/place/index.ts';
import level from './index.ts';
import { MINDS } from './minds.ts';
import texts from './texts.ts';

/** Who refuses a thing speaks up here: the clues beside him stay readable. */
const above = (...who: readonly Parameters<typeof bubbleOf>[0][]) =>
  who.map((speaker) => bubbleOf(speaker, spot(500, 110), { tail: speaker === '程果' ? 120 : -120 }));

/** What the two beside him think, and what they say to what he has got. */
const minds = (page: number) =>
  (MINDS[page] ?? []).flatMap(([thing], i) => {
    // The first entry stands at x 248 and any later one at 752, so a third would cover the second.
    // Thought and gladness share the spot, and the glad picture starts inactive.
    const at = spot(i ? 752 : 248, 268);
    return [standing(`mind${thing}`, at), standing(`glad${thing}`, at, { active: false })];
  });

/**
 * Shared by the five pages from fifteen on; the first two set their own scale.
 */
const LARGE = { at: [500, 692], scale: 1.06 } as const;
const PAGES: readonly PageParts[] = [
  {
    title: '一岁\n抓周',
    wears: [12, 13, 14, 15],
    at: [500, 700],
    scale: 1.6,
    innocent: [thing('abacus', spot(262, 660)), thing('savings', spot(752, 664))],
    front: [finished(0), ...above('爸爸:man')],
  },
  {
    title: '七岁\n开学第一天',
    wears: [92, 25, 27, 28],
    at: [500, 690],
    scale: 1.3,
    front: [finished(1), ...above('严丽')],
  },
  { title: '十五岁\n校队比赛', wears: [38, 39, 40, 41, 42], ...LARGE, front: [finished(2), ...above('许可')] },
  { title: '二十五岁\n头天上班', wears: [45, 46, 48, 50], ...LARGE, front: [finished(3), ...above('郝尚良')] },
  { title: '三十岁\n结婚', wears: [61, 62, 63, 65], ...LARGE, front: [finished(4), ...above('许可')] },
  {
    title: '五十五岁\n学会钓鱼',
    wears: [68, 69, 71, 72, 73],
    ...LARGE,
    front: [finished(5), ...above('许可')],
  },
  {
    title: '八十岁\n做寿',
    wears: [84, 85, 86, 90],
    ...LARGE,
    innocent: [thing('manager', spot(372, 640))],
    front: [finished(6), ...above('程果')],
  },
];

/**
 * Scenery comes after the spread, so it would replace one written in PAGES.
 */
const scene = pagedScene({
  id: -22282,
  level,
  texts,
  pages: PAGES.map((page, i) => ({ ...page, scenery: minds(i) })),
});

export default withCards(scene);
