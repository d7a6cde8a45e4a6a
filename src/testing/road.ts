/** The road of a player, for tests: to the stage list, into a level, to its win. */
import { SceneConst } from '../framework/constant/SceneConst.ts';
import { TempData } from '../framework/constant/UserConst.ts';
import { ConfigUtils, game, Popup, Scene, startGame, User } from '../framework/services.ts';
import type { ThemeRow } from '../framework/utils/ConfigUtils.ts';
import { levelOf } from '../gameScript/screen/Game/LevelHost.ts';
import { jumpToStage } from '../gameScript/stages.ts';
import type { HeadlessOptions } from './HeadlessHost.ts';
import { levelFolders, solutionOf } from './levels.ts';
import { openGame, type Played } from './play.ts';

export interface Start extends HeadlessOptions {
  /** What the operator has set. */
  remote?: Record<string, unknown>;
}

/** A game whose player has come to the stage list. */
export async function atList({ remote = {}, ...options }: Start = {}): Promise<Played> {
  const answers = { 'common/config/info': JSON.stringify({ data: remote }) };
  const g = openGame({ answers, ...options });
  await startGame(g.game);
  await g.until(() => g.find('card0')?.visible === true && (g.find('card0')?.text ?? '') !== '', 10, 'the stage list');
  await g.run(0.6);
  return g;
}

/** A game whose player has come to a level of any theme, as the game screen shows it. */
export async function atLevel(stageID: number, start: Start = {}): Promise<Played> {
  const g = await atList(start);
  jumpToStage(stageID, () => Scene.loadScene(SceneConst.GAME));
  await g.begun(isPlaying(stageID));
  return g;
}

export const rows = (): Promise<ThemeRow[]> => ConfigUtils.levelsOf(0);
export const component = () => levelOf(User.getTempData('levelContent'));
export const stage = () => User.getTempData(TempData.CURRENT_LEVEL_ID);
export const isPlaying = (id: number | undefined) => () =>
  component()?.levelID === Number(id) && component()?.isReady === true;
export const popup = () => Popup.names.at(-1);
export const clock = (g: Played) => g.find('time2/time')?.text;

/** From the list into the level of a card. */
export async function enter(g: Played, card = 0): Promise<void> {
  await g.tap(`card${card}`);
  await g.until(isPlaying(stage()), 10, 'the level');
  await g.run(0.6);
}

export async function win(g: Played): Promise<void> {
  const folder = levelFolders.find(({ id }) => id === stage());
  if (!folder) throw new Error(`no stage ${stage()}`);
  await g.play((await solutionOf(folder)).win, () => User.getTempData('levelContent'));
  await g.until(() => popup() === 'Win', 20, 'the popup after the win');
  await g.run(0.5);
}

/** The level reports its win, and the popup after it leads on. */
export async function winAndGoOn(g: Played): Promise<void> {
  game.channel.emit('game_success2');
  await g.run(0.8);
  await g.tap('nextBtn');
  await g.run(0.8);
}

/** Types into a field and leaves it. */
export async function typeInto(g: Played, field: string, text: string): Promise<void> {
  await g.tap(field);
  await g.run(0.1);
  g.host.typing.field?.onDone(text, true);
  await g.run(0.5);
}
