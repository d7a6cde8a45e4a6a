/** Answers the shell's questions about themes and their levels. An answer that does not exist is never called back. */
import { ConfigConst } from '../constant/ConfigConst.ts';
import { TempData, type ThemeInfo } from '../constant/UserConst.ts';
import type { ConfigManager } from '../manager/ConfigManager.ts';
import type { PlatformManager } from '../manager/PlatformManager.ts';
import type { UserManager } from '../manager/UserManager.ts';

/** What a player may ask for: texts, or "img" for what is shown as a picture. */
export interface Hints {
  tips?: string;
  answer?: string;
}

/** A level as its theme's table lists it. Tables of older editions lack the last three, and hold the hints themselves. */
export interface ThemeRow extends Hints {
  /** Level number in the theme, from 1. */
  id: number;
  stageID: number;
  title: string;
  /** Task line. */
  desc: string;
  /** Seconds of the shell's countdown; empty or 0 = none. */
  countDown: string | number;
  countBtn: string | number;
  isTerror: string | number;
  /** "1" new, "2" hot, "3" horror. */
  tag: string;
  resultDesc: string;
  /** Category pages with commas between them; empty = only the first page. */
  type?: string;
  newtips?: number;
  /** Empty, or the names of the item tools as JSON. */
  item?: string;
}

/** A level with its theme number. */
export interface LevelOfTheme extends ThemeRow {
  mode: number;
}

export class ConfigUtils {
  /** Levels of all themes, once somebody has looked one up by its stage id. */
  allLevel: LevelOfTheme[] = [];
  private loading: Promise<void> | undefined;

  constructor(
    private readonly services: { Config: ConfigManager; User: UserManager; Platform: PlatformManager },
    private readonly log: (text: string) => void,
  ) {}

  /** Name of a theme's table in this edition. */
  tableName(theme: number): string {
    return `${ConfigConst.THEME}${theme}${this.services.Platform.getConfig().configSuffix}`;
  }

  /** The levels of a theme in playing order. An edition without a table of its own takes the common one. */
  async levelsOf(theme: number): Promise<ThemeRow[]> {
    const { Config } = this.services;
    const own = this.tableName(theme);
    const common = `${ConfigConst.THEME}${theme}`;
    if (own === common) return Config.get<ThemeRow>(common);
    return Config.get<ThemeRow>(own).catch(() => Config.get<ThemeRow>(common));
  }

  /** Tip and answer of a level. */
  async hintsOf(row: ThemeRow): Promise<Hints> {
    if (row.tips !== undefined || row.answer !== undefined) return row;
    const all = await this.services.Config.get<Hints & { stageID: number }>(ConfigConst.HINTS);
    return all.find(({ stageID }) => same(stageID, row.stageID)) ?? {};
  }

  themes(): Promise<ThemeInfo[]> {
    return this.services.Config.get<ThemeInfo>(ConfigConst.THEME);
  }

  getLevelIDByIndex(theme: number, level: number, done: (stageID: number) => void): void {
    this.getLevelDataByIndex(theme, level, (row) => done(Number(row.stageID)));
  }

  getLevelDataByIndex(theme: number, level: number, done: (row: ThemeRow) => void): void {
    this.answer(async () => {
      const row = (await this.levelsOf(theme)).find((one) => same(one.id, level));
      return row && (() => done(row));
    });
  }

  /** The level of that stage id in any theme. Not every keypad has a minus sign: a number without it will do. */
  getLevelIDByDevelop(stageID: number, done: (row: LevelOfTheme) => void): void {
    this.answer(async () => {
      const first = !this.allLevel.length;
      if (first) await this.loadAll();
      const find = (id: number) => this.allLevel.find((one) => same(one.stageID, id));
      const row = find(stageID) ?? find(-stageID);
      if (!row && !first) this.log(`不存在 ${stageID}`);
      return row && (() => done(row));
    });
  }

  /** All themes or none: half a list would deny levels that exist. */
  private loadAll(): Promise<void> {
    this.loading ??= this.themes()
      .then((themes) => this.loadSubs(themes.map((row) => String(row.theme))))
      .catch((error) => {
        this.allLevel = [];
        throw error;
      })
      .finally(() => {
        this.loading = undefined;
      });
    return this.loading;
  }

  /** Adds the levels of a theme to `allLevel`. */
  async loadSub(theme: number): Promise<void> {
    const rows = await this.levelsOf(theme);
    this.allLevel.push(...rows.map((row) => ({ ...row, mode: theme })));
  }

  /** Adds several themes, one after the other. */
  async loadSubs(themes: readonly string[], done?: () => void, fail?: (error: unknown) => void): Promise<void> {
    try {
      for (const theme of themes) await this.loadSub(Number(theme));
      done?.();
    } catch (error) {
      if (!fail) throw error;
      fail(error);
    }
  }

  /** The theme's entry in the theme list, with the number of its levels. */
  getDataByID(theme: number, done: (row: ThemeInfo & { amount: number }) => void): void {
    this.answer(async () => {
      const row = (await this.themes()).find((one) => same(one.theme, theme));
      if (!row) return undefined;
      const { length } = await this.levelsOf(theme);
      return () => done({ ...row, amount: length });
    });
  }

  /** Notes which theme follows the one that is being entered; none after the last. */
  setNextModeID(theme: number): void {
    this.answer(async () => {
      const inOrder = (await this.themes()).sort((a, b) => Number(a.id) - Number(b.id));
      const at = inOrder.findIndex((one) => same(one.theme, theme));
      const next = at < 0 ? undefined : inOrder[at + 1]?.theme;
      return () => this.services.User.setTempData(TempData.NEXT_MODE_ID, next);
    });
  }

  /** A table that does not load leaves the question open; it is in the log already. A fault in the answer is logged here. */
  private answer(find: () => Promise<(() => void) | undefined>): void {
    find().then(
      (tell) => {
        try {
          tell?.();
        } catch (error) {
          this.log(`an answer from the tables was not taken: ${error}`);
        }
      },
      () => {},
    );
  }
}

/** Tables hold numbers as texts at times. */
const same = (one: unknown, other: unknown): boolean => String(one) === String(other);
