/** The theme list and the tables of the themes' levels, from what the levels tell. */
import type { LevelRow, LevelTexts } from '../src/common/contract.ts';
import { PlatformConfig } from '../src/framework/constant/PlatformConst.ts';
import type { ThemeInfo } from '../src/framework/constant/UserConst.ts';
import type { Table } from '../src/framework/manager/ConfigManager.ts';
import type { Hints, ThemeRow } from '../src/framework/utils/ConfigUtils.ts';
import { type Candidate, SELECTIONS } from '../src/gameScript/themeSelections.ts';

/** What the tables need of a level. */
export interface LevelSource extends Candidate {
  stageID: number;
  texts: LevelTexts;
}

const MAIN = { theme: 0, themeName: '灵光一闪' };

/** So many searches, the first ones of a new player, have no clock. */
const CALM = 3;
const SEARCHES = ['find', 'spot'];

const TAGS = { new: '1', hot: '2', horror: '3' } as const;

/** Every table by its name: the hints, the theme list, and each theme's levels once for each suffix an edition may ask for. */
export function themeTables(levels: readonly LevelSource[]): Record<string, Table> {
  const all = [...levels].sort((a, b) => a.row.place - b.row.place || b.stageID - a.stageID);
  const reviewed = all.filter((level) => level.row.tag !== 'horror');
  const selections = SELECTIONS.map((one, i) => ({ theme: i + 1, ...one }));
  // A theme that a reviewer would find empty is not there for anybody.
  const themes = [{ ...MAIN, has: () => true }, ...selections.filter(({ has }) => reviewed.some(has))];
  const list = themes.map(({ theme, themeName }, i): ThemeInfo => ({ theme, id: i + 1, themeName }));
  const tables: Record<string, Table> = { theme: table(list), hints: table(all.map(hintRow)) };
  const calm = all.filter(({ family, row }) => SEARCHES.includes(family) && row.countDown).slice(0, CALM);
  const rowOf = (level: LevelSource, at: number) => themeRow(level, at, !calm.includes(level));
  for (const { theme, has } of themes) {
    for (const [suffix, inReview] of suffixes()) {
      tables[`theme${theme}${suffix}`] = table((inReview ? reviewed : all).filter(has).map(rowOf));
    }
  }
  return tables;
}

/** Levels that stand at the same place, or bear the same title. */
export function clashes(levels: readonly LevelSource[]): string[] {
  const known = new Map<string, number>();
  return levels.flatMap(({ stageID, row, texts }) =>
    [`place ${row.place}`, `title ${texts.title}`].flatMap((claim) => {
      const other = known.get(claim);
      known.set(claim, stageID);
      return other === undefined ? [] : [`${other} and ${stageID} both have the ${claim}`];
    }),
  );
}

/** Most of what levels say to the shell, and not needed for the list. */
const hintRow = ({ stageID, row, texts }: LevelSource): Hints & { stageID: number } => ({
  stageID,
  tips: row.pictured ? 'img' : (texts.tips.find((tip) => tip.tips)?.tips ?? ''),
  answer: row.pictured ? 'img' : texts.answer,
});

function themeRow({ stageID, row, texts }: LevelSource, index: number, hasClock: boolean): ThemeRow {
  return {
    id: index + 1,
    stageID,
    title: texts.title,
    desc: texts.task,
    countDown: (hasClock && row.countDown) || '',
    countBtn: hasClock && row.countBtn ? 1 : '',
    isTerror: row.tag === 'horror' ? '1' : '',
    tag: row.tag ? TAGS[row.tag] : '',
    type: pagesOf(row).join(','),
    newtips: row.newtips ? 1 : 0,
    resultDesc: '',
    item: row.item ? JSON.stringify(row.item) : '',
  };
}

/** Category pages of a level. What bears a badge is also found under its name. */
function pagesOf({ type = [], tag }: LevelRow): number[] {
  const badge = tag === 'new' ? [1] : tag === 'hot' ? [2] : [];
  return [...new Set([...badge, ...type])].sort((a, b) => a - b);
}

function table(rows: readonly object[]): Table {
  const keys = Object.keys(rows[0] ?? {});
  return { keys, values: rows.map((row) => keys.map((key) => (row as Record<string, unknown>)[key])) };
}

/** The suffixes of all editions, each with whether it belongs to a review. */
function suffixes(): Map<string, boolean> {
  const found = new Map([['', false]]);
  for (const Config of Object.values(PlatformConfig)) {
    const { configSuffix, version } = new Config();
    found.set(configSuffix, false);
    if (version.includes('uvd')) found.set(`${configSuffix}_0`, false).set(`${configSuffix}_1`, true);
    else found.set('_1', true);
  }
  return found;
}
