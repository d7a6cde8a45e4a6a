/** Analytics of a running level. */
import { TempData } from '../framework/constant/UserConst.ts';
import { game, User } from '../framework/services.ts';
import { pageChosen, themePlayed } from './stages.ts';

/** Where the player is: place in the list, theme and category page. */
export const levelInfo = () => ({
  lv: User.getTempData(TempData.CURRENT_LEVEL) ?? 1,
  mode: themePlayed(),
  page: pageChosen(),
});

/** Sends a bare code. */
export const reportCode = (code: string): void => game.channel.emit('gamelog', code);

/** Sends a code that ends in theme and place of the level. */
export function reportLevel(code: string): void {
  const { mode, lv } = levelInfo();
  reportCode(`${code}_${mode}_${lv}`);
}

/** Sends an event with the level's place and whatever belongs to it. */
export const reportEvent = (name: string, more: Readonly<Record<string, unknown>> = {}): void =>
  game.channel.emit('gamelog_Thinking', name, { ...more, ...levelInfo() });
