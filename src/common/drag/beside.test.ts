/** Strips, piles and baskets: what is done by hand besides belongs to the win. */
import { expect, test } from 'vitest';
import { instantiate, node } from '../../engine/scene/prefab.ts';
import { levelOf } from '../../gameScript/screen/Game/LevelHost.ts';
import texts from '../../levels/drag/22582/texts.ts';
import { levelFolders, solutionOf } from '../../testing/levels.ts';
import { openLevel } from '../../testing/play.ts';
import { tap } from '../level/moves.ts';
import type { BesideOptions } from './Beside.ts';

// In each row the last value is the piece the bell waits for, so one rule is tried on three kinds
// of level.
test.each([
  ['strip', -22783, '1'],
  ['pile', -22634, '1'],
  ['basket', -23588, '10'],
])('in a %s a gesture waits for its piece, and the win for both', async (_, id, piece) => {
  const folder = levelFolders.find((one) => one.id === id);
  if (!folder) throw new Error(`no level ${id}`);
  const { g, levels } = await openLevel(id, {}, (level) => {
    // The bell is put into the opened level by the test itself, with a high z so that it is drawn
    // above the rest.
    level.addChild(instantiate(node('bell', { at: [300, 620], size: [80, 80], z: 990 })));
    const component = levelOf(level) as unknown as { options: BesideOptions };
    // The options are copied and not changed in place, so the object they came from keeps its own
    // rules. Here the bell's rule replaces whatever rules the level had.
    component.options = { ...component.options, rules: [{ on: 'bell', done: 'rung', needs: [piece] }] };
  });
  const now = () => levels.level;
  // This tap comes before the piece is home and must not count. If it did, the solution alone
  // would bring the win and the check for no 'decided' below would fail.
  await g.move(tap('bell'), now);
  await g.play((await solutionOf(folder)).win, now);
  await g.run(8);
  expect(g.events('decided')).toHaveLength(0);
  await g.move(tap('bell'), now);
  await g.until(() => g.events('winShown').length > 0, 20, 'the win');
});

test('when everybody has his place, somebody asks for what is still to be done by hand, and it comes into sight', async () => {
  const folder = levelFolders.find((one) => one.id === -22582);
  if (!folder) throw new Error('no level -22582');
  const { g, levels } = await openLevel(-22582);
  // Read anew at each call, so a move gets the level that is current at that moment.
  const now = () => levels.level;
  const said = () => g.host.sound.history.filter(({ name }) => name === texts.lines?.all?.[1]).length;
  const { win } = await solutionOf(folder);
  // The last three wait for that, and are the gesture.
  await g.play(win.slice(0, -3), now);
  expect(said()).toBe(0);
  // Heights grow upwards, so a smaller y afterwards means that the boxes have come down, here by
  // more than 200.
  const far = now()?.find('boxes')?.toWorld().y ?? 0;
  await g.run(6);
  expect(said()).toBe(1);
  expect(now()?.find('boxes')?.toWorld().y).toBeLessThan(far - 200);
});
