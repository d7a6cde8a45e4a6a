/** All texts of a level with pages: each page has one tip with all its parts, and lines at its end. */
import type { LevelTexts, SpeakerName } from '../contract.ts';

export interface PageWords {
  /** Whose page it is, as tips and answer say so: '一岁抓周'. */
  whose: string;
  /** Names by the parts' ids, in the order of the tip. */
  parts: readonly (readonly [id: number, name: string])[];
  /** What else has to be done there. */
  act?: string;
  /** Said when the page shows for the first time. */
  greets?: readonly [SpeakerName, string];
  /** Said at its end, left and right in turn. */
  lines?: readonly (readonly [SpeakerName, string])[];
}

export interface PagedWords extends Pick<LevelTexts, 'title' | 'task' | 'lines'> {
  pages: readonly PageWords[];
  /** Names of cards that belong nowhere. */
  spare?: Readonly<Record<string, string>>;
  answer?: string;
  won?: readonly [SpeakerName, string];
  lost: readonly [SpeakerName, string];
}

/** Longest answer, in characters. */
const MOST = 130;

export function pageTexts({ title, task, pages, spare, answer, won, lost, lines }: PagedWords): LevelTexts {
  const things = (page: PageWords) => page.parts.map(([, name]) => name).join('、');
  const act = (page: PageWords) => (page.act ? `，${page.act}` : '');
  const long = pages.map((page) => `${page.whose}：${things(page)}${act(page)}`).join('；');
  return {
    title,
    task,
    tips: pages.map((page, i) => ({ id: String(i + 1), tips: `${page.whose}：${things(page)}${act(page)}` })),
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
