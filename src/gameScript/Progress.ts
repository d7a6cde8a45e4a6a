/** What the player has won and unlocked. Level numbers are the rows' own; the main theme also keeps stage ids. */
import { type ByTheme, TempData, UserData } from '../framework/constant/UserConst.ts';
import { ConfigUtils, game, User } from '../framework/services.ts';
import type { ThemeRow } from '../framework/utils/ConfigUtils.ts';
import { dayOf } from '../framework/utils/day.ts';

/** Saves of the first editions are taken over up to this level. */
const MOST_CONVERTED = 580;

type NumberLists = 'alreadyPlay' | 'alreadyUnlock' | 'alreadyUnlockDevelopIDList';

export const Progress = {
  isUnlocked(theme: number, row: ThemeRow): boolean {
    if (theme === 0) return listOf(UserData.alreadyUnlockDevelopIDList, 0).includes(Number(row.stageID));
    return listOf(UserData.ALREADY_UNLOCK, theme).includes(Number(row.id));
  },

  isPlayed: (theme: number, row: ThemeRow): boolean => listOf(UserData.ALREADY_PLAY, theme).includes(Number(row.id)),

  /** Place of the stage that a player goes on with, from 0: the first one that is open and not won. */
  nextIn: (theme: number, rows: readonly ThemeRow[]): number =>
    rows.findIndex((row) => Progress.isUnlocked(theme, row) && !Progress.isPlayed(theme, row)),

  play(theme: number, row: ThemeRow): void {
    add(UserData.ALREADY_PLAY, theme, Number(row.id));
  },

  /** `inOrder` tells that the player has come so far level by level. */
  unlock(theme: number, row: ThemeRow, inOrder: boolean): void {
    if (theme === 0) add(UserData.alreadyUnlockDevelopIDList, 0, Number(row.stageID));
    Progress.unlockNumber(theme, Number(row.id), inOrder);
  },

  /** Also for a level that does not exist yet: it will be open when it comes. */
  unlockNumber(theme: number, level: number, inOrder: boolean): void {
    add(UserData.ALREADY_UNLOCK, theme, level);
    const highest = User.get(UserData.LEVEL_LIST) ?? {};
    if (inOrder && level > (highest[theme] ?? 0)) User.set(UserData.LEVEL_LIST, { ...highest, [theme]: level });
  },

  /** Gives every theme its first level, and takes over what earlier editions saved. Rejects when the tables do not load. */
  async prepare(): Promise<void> {
    const themes = await ConfigUtils.themes();
    const rows = await ConfigUtils.levelsOf(0);
    User.setTempData(TempData.CURRENT_ALL_MODE, themes);
    const numbers = themes.map(({ theme }) => theme);
    fillUp(UserData.LEVEL_LIST, numbers, 1);
    fillUp(UserData.ALREADY_PLAY, numbers, []);
    fillUp(UserData.ALREADY_UNLOCK, numbers, [1]);
    // no save may lock the way in
    for (const theme of numbers) add(UserData.ALREADY_UNLOCK, theme, 1);
    const open = listOf(UserData.ALREADY_UNLOCK, 0);
    const stages = rows.filter(({ id }) => open.includes(Number(id))).map(({ stageID }) => Number(stageID));
    const known = listOf(UserData.alreadyUnlockDevelopIDList, 0);
    User.set(UserData.alreadyUnlockDevelopIDList, { 0: [...new Set([...known, ...stages])] });
    convert();
  },
};

const listOf = (key: NumberLists, theme: number): number[] => User.get(key)?.[theme] ?? [];

function add(key: NumberLists, theme: number, value: number): void {
  const list = listOf(key, theme);
  if (!list.includes(value)) User.set(key, { ...User.get(key), [theme]: [...list, value] });
}

function fillUp<K extends 'levelList' | 'alreadyPlay' | 'alreadyUnlock'>(
  key: K,
  themes: readonly number[],
  first: K extends 'levelList' ? number : number[],
): void {
  const saved = (User.get(key) ?? {}) as ByTheme<typeof first>;
  const all = Object.fromEntries(themes.map((theme) => [theme, saved[theme] ?? first]));
  User.set(key, { ...saved, ...all } as Parameters<typeof User.set<K>>[1]);
}

/** The first editions knew only how far a player had come. Runs once for each save. */
function convert(): void {
  const isOld = User.get(UserData.FIRST_DAY_DATE);
  if (isOld && User.get(UserData.IS_COMPATIBLE_233)) return;
  if (!isOld) User.set(UserData.FIRST_DAY_DATE, dayOf(game.host.now()).date);
  const highest = Object.entries(User.get(UserData.LEVEL_LIST) ?? {});
  const upTo = (last: number) => Array.from({ length: Math.min(last, MOST_CONVERTED) }, (_, i) => i + 1);
  const lists = (last: (level: number) => number) =>
    Object.fromEntries(highest.map(([theme, level]) => [theme, upTo(isOld ? last(level) : last(1))]));
  User.set(
    UserData.ALREADY_PLAY,
    lists((level) => level - 1),
  );
  User.set(
    UserData.ALREADY_UNLOCK,
    lists((level) => level),
  );
  User.set(UserData.IS_COMPATIBLE_233, 1);
}
