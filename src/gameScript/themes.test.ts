/** The theme menu and the lists behind it. */
import { expect, test } from 'vitest';
import { Popup, Scene, User } from '../framework/services.ts';
import type { Played } from '../testing/play.ts';
import { atList, isPlaying, popup, stage, winAndGoOn } from '../testing/road.ts';

/**
 * Waits for the change of screens to end too, not just for the new name; five seconds at most.
 */
const at = (g: Played, screen: string) => g.until(() => Scene.getCurrentScene() === screen && !Scene.isBusy, 5, screen);

/** The player has gone back from the list to the menu. */
async function atMenu(options: Parameters<typeof atList>[0] = {}): Promise<Played> {
  const g = await atList(options);
  await g.tap('backBtn');
  await at(g, 'Main');
  await g.run(0.6);
  return g;
}

test('from the menu into a theme, by an offer into its next level, and back to the menu', async () => {
  const g = await atMenu();
  expect([1, 2, 3, 4].map((i) => g.find(`allBtn/${i}`)?.text.length)).toEqual([4, 4, 4, 4]);
  // The hot levels are theme 1, so the second button opens theme 3, the mode that the checks below
  // use as their key.
  await g.tap('allBtn/2');
  await at(g, 'LevelSelect');
  await g.run(0.6);
  expect(g.find('banner/name')?.text).toHaveLength(4);
  const rows = () =>
    g
      .node('scroll')
      ?.find('content')
      ?.children.filter(({ activeInTree }) => activeInTree) ?? [];
  // Gives the first of the four names whose child is active, or undefined, so a row that shows
  // several counts as the foremost one.
  const state = () => rows().map((row) => ['win', 'pass', 'videoIcon', 'lock'].find((name) => row.child(name)?.active));
  expect(state().slice(0, 3)).toEqual(['pass', 'videoIcon', 'lock']);
  const tapRow = async (i: number) => {
    const row = rows()[i];
    if (!row) throw new Error('no such row');
    // Taps go by name, and the rows are told apart here by their place; the name given stays on
    // the row.
    row.name = `row${i}`;
    await g.tap(`row${i}`);
    await g.run(0.5);
  };
  await tapRow(2);
  expect(popup()).toBeUndefined();
  await tapRow(1);
  expect(popup()).toBe('VideoUnlock');
  await g.tap('VideoUnlock/yesBtn');
  await g.until(isPlaying(stage()), 10, 'the bought level');
  // Level 2 is bought on top of the open level 1, which makes [1, 2]; winning it then records 2 as
  // played and moves on to 3.
  expect([User.getTempData('current_mode'), User.get('alreadyUnlock')?.[3]]).toEqual([3, [1, 2]]);
  await g.run(0.5);
  await winAndGoOn(g);
  expect([User.get('alreadyPlay')?.[3], User.getTempData('current_level')]).toEqual([[2], 3]);
  await g.run(1);
  await g.tap('backBtn');
  await g.run(0.5);
  await g.tap('leaveBtn');
  await at(g, 'StageSelect');
  await g.run(1);
  Popup.hideAll();
  await g.run(0.3);
  await g.tap('backBtn');
  await at(g, 'Main');
  expect(g.errors).toEqual([]);
});

test('the game starts where the player has come to, once; the list of further themes opens and closes', async () => {
  // The saved list puts theme 0 at level 2. A look into another theme's list on the way must not
  // change where the start button leads.
  const g = await atMenu({
    saved: { tideMoss_levelList: '{"0":2}', tideMoss_firstDayDate: '3', tideMoss_isCompatible_233_tt_tt: '1' },
  });
  await g.tap('6Btn');
  await g.run(0.5);
  expect(g.find('entry0')).toMatchObject({ visible: true, opacity: 255 });
  await g.tap('entry0');
  await at(g, 'LevelSelect');
  await g.run(0.3);
  await g.tap('backBtn');
  await at(g, 'Main');
  await g.run(0.6);
  await g.tap('startBtn');
  await g.until(isPlaying(stage()), 10, 'the level');
  expect([User.getTempData('current_mode'), User.getTempData('current_level')]).toEqual([0, 2]);
});
