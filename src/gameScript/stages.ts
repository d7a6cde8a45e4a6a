/** Which stage is played, the list it was chosen from, and the stage that follows. */
import { EPlatform } from '../framework/constant/editionOptions.ts';
import { TempData, UserData } from '../framework/constant/UserConst.ts';
import { BMS, ConfigUtils, game, Platform, User } from '../framework/services.ts';
import type { ThemeRow } from '../framework/utils/ConfigUtils.ts';
import { Progress } from './Progress.ts';

/** Category page that also lists the hot levels. */
const HOT_PAGE = 2;
/** Weight of the letters in the task line. */
const TASK = 700;

export const themePlayed = (): number => User.getTempData(TempData.CURRENT_MODE) ?? 0;
export const pageChosen = (): number => User.getTempData('currentChoosePage') ?? 0;

/** The game screen loads this stage next. `position` is its place in the list it was chosen from, from 1. */
export function selectStage(theme: number, row: ThemeRow, position: number): void {
  User.setTempData(TempData.CURRENT_MODE, theme);
  User.setTempData(TempData.CURRENT_LEVEL, position);
  User.setTempData(TempData.CURRENT_LEVEL_ID, Number(row.stageID));
  ConfigUtils.setNextModeID(theme);
  game.host.view.expect(game.stage.convertText(row.desc || ''), TASK);
}

/** The levels on a category page of a theme; page 0 lists all. */
export async function stagesOn(theme: number, page: number): Promise<ThemeRow[]> {
  const rows = await ConfigUtils.levelsOf(theme);
  if (!page) return rows;
  const listed = rows.filter(({ type }) =>
    String(type ?? '')
      .split(',')
      .includes(String(page)),
  );
  return page === HOT_PAGE && theme === 0 ? [...listed, ...game.globals.hotLevelArr] : listed;
}

/** A stage in the list that the player chose it from. */
export interface StagePlace {
  theme: number;
  rows: ThemeRow[];
  /** Place in `rows`, from 0. */
  at: number;
  /** The whole theme is listed: the stages are played in its order. */
  isWhole: boolean;
}

/** Where the stage on the screen stands. One that its page does not list, as after a search, stands in the whole theme. */
export async function stagePlayed(): Promise<StagePlace> {
  const theme = themePlayed();
  const page = pageChosen();
  const listed = await stagesOn(theme, page);
  const at = find(listed);
  if (page && at >= 0) return { theme, rows: listed, at, isWhole: false };
  const rows = page ? await stagesOn(theme, 0) : listed;
  return { theme, rows, at: placeIn(rows), isWhole: true };
}

/** After a search the list shown is not the one in which the player goes on: the selected stage counts by its place there. */
export async function countPlace(): Promise<void> {
  const { rows, at } = await stagePlayed();
  const row = rows[at];
  if (row && !(hasLimited() && isLimited(row))) User.setTempData(TempData.CURRENT_LEVEL, at + 1);
}

/** Place of the selected stage in a list, from 0. One that is not there counts by its number. */
export function placeIn(rows: readonly ThemeRow[]): number {
  const at = find(rows);
  return at < 0 ? (User.getTempData(TempData.CURRENT_LEVEL) ?? 1) - 1 : at;
}

function find(rows: readonly ThemeRow[]): number {
  const stageID = User.getTempData(TempData.CURRENT_LEVEL_ID);
  return rows.findIndex((row) => Number(row.stageID) === stageID);
}

/** These editions lock nothing, and mark what was played. */
export const isOpenEdition = (): boolean => /uvd|voze/.test(Platform.getConfig().version);

/** Keys buy a way past a level there; elsewhere only the pause sells one, for a video. */
export const canSkip = (): boolean => Platform.is(EPlatform.WEB) || Boolean(User.getTempData('cheats'));

/** Editions with limited levels sell some stages for coins of their own. */
export const hasLimited = (): boolean =>
  Platform.getConfig().flag.includes('tt') && BMS.getKey('LimitedLevel').length > 0;

export const isLimited = ({ stageID }: ThemeRow): boolean => BMS.getKey('LimitedLevel').includes(Number(stageID));

/** Place of the stage that is played after the one at `at`: the next, or with limited levels the next unlocked one. */
export function placeAfter({ theme, rows }: StagePlace, at: number): number {
  if (!hasLimited()) return at + 1;
  const next = rows.findIndex((row, i) => i > at && Progress.isUnlocked(theme, row));
  return next < 0 ? rows.length : next;
}

/** Notes a won stage and unlocks the one after it, or after a further one that the player has passed over; answers which. */
export function recordWin({ theme, rows, at, isWhole }: StagePlace, passed = at): ThemeRow | undefined {
  const won = rows[at];
  if (!won) return undefined;
  Progress.play(theme, won);
  const next = rows.find((row, i) => i > passed && !isLimited(row));
  if (next) Progress.unlock(theme, next, isWhole);
  else if (isWhole) Progress.unlockNumber(theme, Number(rows.at(-1)?.id) + 1, true);
  return next;
}

/** Selects the stage at a place of the list, or the first one of the next theme after the last. False when a category page has ended. */
export async function selectAt({ theme, rows, isWhole }: StagePlace, at: number): Promise<boolean> {
  const row = rows[at];
  if (row) {
    selectStage(theme, row, at + 1);
    return true;
  }
  if (!isWhole) return false;
  const next = User.getTempData(TempData.NEXT_MODE_ID);
  const opened = theme === 0 ? (await ConfigUtils.themes()).map((one) => Number(one.theme)) : next ? [next] : [];
  const known = User.get(UserData.UNLOCK_MODE_LIST) ?? [];
  User.set(UserData.UNLOCK_MODE_LIST, [...known, ...opened]);
  const [first] = await ConfigUtils.levelsOf(next ?? 0);
  if (first) selectStage(next ?? 0, first, 1);
  return Boolean(first);
}

/** The row of the selected stage; without one of that id, the row at the selected place. */
export async function selectedRow(): Promise<ThemeRow | undefined> {
  const { rows, at } = await stagePlayed();
  return rows[at];
}

/** Selects a stage of any theme by its id, then goes on. */
export function jumpToStage(stageID: number, done: () => void): void {
  ConfigUtils.getLevelIDByDevelop(stageID, (row) => {
    selectStage(row.mode, row, Number(row.id));
    done();
  });
}

/** The picture on a stage's card. */
export const banner = (stageID: number): string => `banner/${Math.abs(stageID)}`;
