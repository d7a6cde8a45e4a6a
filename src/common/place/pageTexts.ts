/** All texts of a level with pages: each page has one tip with all its parts, and lines at its end. */
import type { LevelTexts, SpeakerName } from '../contract.ts';

export interface PageWords {
  /** Whose page it is, as tips and answer say so: '一岁抓周'. */
  whose: string;
  /** Names by the parts' ids, in the order of the tip. */
  parts: readonly (readonly [id: number, name: string])[];
  /** What else has to be done there; by the thing's node where each step has a tip of its own. */
  act?: string | Readonly<Record<string, string>>;
  /** Said when the page shows for the first time. */
  greets?: readonly [SpeakerName, string];
  /** Said at its end, left and right in turn. */
  lines?: readonly (readonly [SpeakerName, string])[];
}

export interface PagedWords extends Pick<LevelTexts, 'title' | 'task' | 'lines'> {
  pages: readonly PageWords[];
  /** Each part has a tip of its own, which ends with these words: '拖给她'. */
  each?: string;
  /** Names of cards that belong nowhere. */
  spare?: Readonly<Record<string, string>>;
  answer?: string;
  won?: readonly [SpeakerName, string];
  lost: readonly [SpeakerName, string];
}

/** Longest answer, in characters. */
const MOST = 130;

export function pageTexts({ title, task, pages, each, spare, answer, won, lost, lines }: PagedWords): LevelTexts {
  const things = (page: PageWords) => page.parts.map(([, name]) => name).join('、');
  const acts = ({ act = {} }: PageWords) => (typeof act === 'string' ? { act } : act);
  const act = (page: PageWords) =>
    Object.values(acts(page))
      .map((one) => `，${one}`)
      .join('');
  const long = pages.map((page) => `${page.whose}：${things(page)}${act(page)}`).join('；');
  return {
    title,
    task,
    tips: each
      ? pages.flatMap((page) => [
          ...page.parts.map(([id, name]) => ({ id: `img_${id}`, tips: `${page.whose}：把${name}${each}` })),
          ...Object.entries(acts(page)).map(([id, one]) => ({ id, tips: `${page.whose}：${one}` })),
        ])
      : pages.map((page, i) => ({ id: String(i + 1), tips: `${page.whose}：${things(page)}${act(page)}` })),
    answer: answer ?? (long.length > MOST ? pages.map((page) => `${things(page)}${act(page)}`).join('；') : long),
    names: { ...Object.fromEntries(pages.flatMap(({ parts }) => parts)), ...spare },
    lines: {
      ...Object.fromEntries(
        pages.flatMap(({ greets, lines: own = [] }, i) => [
          ...(greets ? [[`${i + 1}-0`, greets] as const] : []),
          ...own.map((line, n) => [`${i + 1}-${n + 1}`, line] as const),
        ]),
      ),
      ...(won && { won }),
      lost,
      ...lines,
    },
  };
}
