/** Pieces pulled out of a strip, tokens that change things, and the clocks that such levels have of their own. */

import { expect, test } from 'vitest';
import type { FreeDragLevel } from '../../common/drag/FreeDragLevel.ts';
import type { TokenSwapLevel } from '../../common/drag/TokenSwapLevel.ts';
import { shake } from '../../common/telling/Cue.ts';
import { instantiate, type Prefab, type XY } from '../../engine/scene/prefab.ts';
import { levelOf } from '../../gameScript/screen/Game/LevelHost.ts';
import { openGame, openLevel, type Played } from '../../testing/play.ts';
import photos from './22411/scene.ts';
import money from './23210/scene.ts';

/** One finger, moved by hand: each step takes a frame. */
const fingerOf = (g: Played) => {
  // The finger's last point in world coordinates, shared by the four moves below: `by` adds to it,
  // and `up` lets go at it.
  let at = { x: 0, y: 0 };
  const push = async (phase: 'start' | 'move' | 'end') => {
    g.game.stage.touch.push({ id: 9, phase, ...at });
    // Without a frame in between, the next phase would be queued before the game had met this one.
    await g.run(1 / 60);
  };
  return {
    down: async (on: string, [x, y]: XY = [0, 0]) => {
      // A node that is not found leaves the finger at its last point, so a misspelt name shows up
      // as a press in the wrong spot and not as an error.
      at = g.node(on)?.toWorld(x, y) ?? at;
      await push('start');
    },
    by: async (x: number, y: number) => {
      at = { x: at.x + x, y: at.y + y };
      await push('move');
    },
    to: async (on: string, [x, y]: XY = [0, 0]) => {
      at = g.node(on)?.toWorld(x, y) ?? at;
      await push('move');
    },
    up: () => push('end'),
  };
};

/** A level that no shell has opened. */
async function openAlone<Level>(prefab: Prefab): Promise<{ g: Played; level: Level }> {
  // Does by hand what is needed to bring a level up: puts the prefab under the stage root, looks
  // up its level, calls shellReady and waits until the level says that it is ready.
  const g = openGame();
  const root = instantiate(prefab);
  g.game.stage.root.addChild(root);
  await g.run(0.05);
  const level = levelOf(root);
  level?.shellReady?.();
  await g.until(() => level?.isReady === true);
  return { g, level: level as Level };
}

test('a piece slides in its cell, leaves it above 20, and goes back before another one can be taken', async () => {
  const { g } = await openLevel(-22411);
  const finger = fingerOf(g);
  const cell = g.node('cell14');
  // A piece at home is the grandchild of its cell. Once lifted it hangs elsewhere, so the
  // comparison fails even though the finger has hardly moved.
  const isHome = () => g.node('cell14/14')?.parent?.parent === cell;

  await finger.down('cell14');
  // The limit counts the way up and not the way sideways: 40 across and 20 up still leave the
  // piece in its cell, and one more, 21 in all, takes it out.
  await finger.by(40, 20);
  expect(isHome()).toBe(true);
  await finger.by(0, 1);
  expect(isHome()).toBe(false);
  await finger.up();
  // The piece belongs to its cell again at once, but it is still on its way there. That is why the
  // press on cell5 a tenth of a second later must find nothing to take.
  expect(isHome()).toBe(true);
  await g.run(0.1);
  await finger.down('cell5');
  await finger.by(0, 60);
  expect(g.node('cell5/5')?.position).toEqual({ x: 0, y: 0 });
  await finger.up();
  await g.run(0.2);
  // By now the slide home is over, and the piece has to lie exactly in the middle of its cell.
  expect(g.node('cell14/14')?.position).toEqual({ x: 0, y: 0 });
});

test('on other boards the next piece is taken while one goes home, and so is that one', async () => {
  const { g } = await openLevel(-22908);
  const finger = fingerOf(g);
  const [first, second] = (g.node('move')?.children ?? []).filter((cell) => cell.active);
  const pull = async (cell = first) => {
    // The piece is remembered before it is pulled, because afterwards it no longer hangs below its
    // cell.
    const piece = cell?.child('piece')?.children[0];
    await finger.down(cell?.key ?? '');
    await finger.by(0, 30);
    await finger.by(0, 60);
    // Has to be asked before the finger lets go, while a lifted piece still hangs in `mm`.
    const isLifted = piece?.parent?.key === 'mm';
    await finger.up();
    return isLifted;
  };
  // Place and size are noted before anything moves. The third pull catches the first piece on its
  // way home, and a level that took that halfway state for its home would fail the last check.
  const { position, scaleX } = first?.child('piece')?.children[0] ?? {};
  expect([await pull(first), await pull(second), await pull(first)]).toEqual([true, true, true]);
  await g.run(0.3);
  expect(first?.child('piece')?.children[0]).toMatchObject({ position, scaleX });
});

test('a photo hangs from less than 60 away; a miss costs time on the wall only, and that of the clock which is seen', async () => {
  const { g, component } = await openLevel(-22411);
  const level = component as FreeDragLevel;
  const finger = fingerOf(g);
  const drop = async (id: number, on: string, off: XY) => {
    await finger.down(`cell${id}`);
    // 30 is more than the 20 that a piece needs to leave its cell, so from here on it can be found
    // under `mm`.
    await finger.by(0, 30);
    const piece = g.node(`mm/${id}`)?.toWorld() ?? { x: 0, y: 0 };
    const spot = g.node(on)?.toWorld(...off) ?? piece;
    // Moves the finger by the distance between piece and spot, not to the spot itself. So the
    // piece's own origin lands there, wherever the finger holds it, and the limit of 60 can be
    // tested to the unit.
    await finger.by(spot.x - piece.x, spot.y - piece.y);
    await finger.up();
    await g.run(0.5);
  };
  const all = level.AllTime;
  // Photo 5 does not belong at 14: ten seconds are gone. The strip at 191 costs nothing, photo 14
  // at a distance of 60 costs ten more, and at 59 it hangs: 20 lost in two events.
  await drop(5, 'bg/14', [60, 0]);
  expect(level.AllTime).toBe(all - 10);
  await drop(14, 'scrollViewUI', [0, 60]);
  expect(level.AllTime).toBe(all - 10);
  await drop(14, 'bg/14', [60, 0]);
  expect(level.AllTime).toBe(all - 20);
  await drop(14, 'bg/14', [59, 0]);
  expect(g.node('bg/14')?.active).toBe(true);
  expect(g.node('cell14')).toBeUndefined();
  expect(g.events('reduceTime10')).toHaveLength(2);
});

test('no clock out of sight runs', async () => {
  const { g, component } = await openLevel(-22506);
  const finger = fingerOf(g);
  await finger.down('cell6');
  await finger.by(0, 60);
  await finger.up();
  await g.run(3);
  // Three seconds have passed since the piece was let go, and the level's own count still stands
  // at its full 900.
  expect((component as FreeDragLevel).AllTime).toBe(900);
});

test('whoever takes the next piece while the board trembles does not push it aside', async () => {
  const { g, component } = await openLevel(-22910);
  const finger = fingerOf(g);
  (component as FreeDragLevel).run([shake('board', 9)]);
  await g.run(0.06);
  // Makes sure that the board is really out of place when the finger comes down; otherwise the
  // last check would prove nothing.
  expect(g.node('board')?.x).not.toBe(0);
  await finger.down('move');
  await finger.up();
  await g.run(1);
  // A press that took the trembling place for the resting one would leave the board beside 0 for
  // good.
  expect(g.node('board')?.x).toBeCloseTo(0);
});

test('without a shell the photos have a clock of their own, which is lost once', async () => {
  const { g, level } = await openAlone<FreeDragLevel>(photos);
  await g.run(2);
  expect(g.find('lblTime')).toMatchObject({ visible: true, text: String(level.AllTime) });
  // Runs two seconds past the end, so that a count that went below zero or a second loss would be
  // noticed.
  await g.run(level.AllTime + 2);
  expect(level.AllTime).toBe(0);
  expect(g.events('lost')).toHaveLength(1);
});

test('without a shell the first change starts the clock of a token level', async () => {
  const { g, level } = await openAlone<TokenSwapLevel>(money);
  // Five seconds without a change cost nothing: the label still reads 120.
  await g.run(5);
  expect(g.find('lblcTime')).toMatchObject({ visible: true, text: '时间：120' });
  await g.drag('token1', 'area_1');
  // 117.5 of the 120 seconds leave about two and a half, which the label shows as 3. Six more
  // carry the clock well past its end.
  await g.run(117.5);
  expect(g.find('lblcTime')?.text).toBe('时间：3');
  await g.run(6);
  expect(level.isEnd).toBe(true);
  expect(g.events('lost')).toHaveLength(1);
});

test('under the shell a token level has no clock, and its trap loses even when all else is changed but one', async () => {
  const { g } = await openLevel(-23210);
  // Tokens 1 to 9 go to the areas of their own number; 10 and 11 are left for the crossed pair
  // below.
  for (let i = 1; i < 10; i++) await g.drag(`token${i}`, `area_${i}`);
  // Longer than the 120 seconds that this level has without a shell, so a hidden clock that ran
  // all the same would have lost by now.
  await g.run(130);
  expect(g.find('lblcTime')?.visible).toBe(false);
  expect(g.events('lost')).toEqual([]);
  await g.drag('token10', 'area_11');
  await g.drag('token11', 'area_10');
  await g.run(8);
  // Both counts are checked, since a level that lost and then also won would pass with either one
  // alone.
  expect([g.events('won').length, g.events('lost').length]).toEqual([0, 1]);
});

test('the wrong clock makes a thing worse until the right one comes; after that it keeps its time', async () => {
  const { g } = await openLevel(-24264);
  const shown = () => ['part_1', 'new_1', 'old_1'].filter((name) => g.node(name)?.active);
  // The token's place is noted before its first use, to see that it comes back there.
  const home = g.node('old')?.position;
  expect(shown()).toEqual(['part_1']);
  await g.drag('new', 'area_1');
  expect(shown()).toEqual(['new_1']);
  await g.drag('old', 'area_1');
  await g.run(0.5);
  expect(shown()).toEqual(['old_1']);
  expect(g.node('old')?.position).toEqual(home);
  // The wrong one is brought again after the right one: the thing has to stay as it is.
  await g.drag('new', 'area_1');
  expect(shown()).toEqual(['old_1']);
});

test('tokens come with the end of the opening; a magnifier serves for everything', async () => {
  const { g: school } = await openLevel(-23706);
  expect(school.node('gold')?.active).toBe(false);
  await school.until(() => school.node('gold')?.active === true);
  const { g } = await openLevel(-23854);
  await g.drag('token1', 'area_1');
  // Gives the token time to come back before it is taken up for its second thing.
  await g.run(0.5);
  await g.drag('token1', 'area_3');
  expect([g.node('new_1')?.active, g.node('new_3')?.active]).toEqual([true, true]);
});

test('what is done by hand waits for the things that it needs, and belongs to the win', async () => {
  const { g } = await openLevel(-24147);
  const home = g.node('pen1')?.x;
  // Too early: nothing else has been done yet, so the pen has to return to where it was.
  await g.drag('pen1', 'feet');
  await g.run(0.5);
  expect(g.node('pen1')?.x).toBe(home);
  // The index gives the token and the value its area: token1 goes to area_9, token2 to area_5, and
  // so on to token8 on area_8. Area 2 is left out.
  for (const [i, thing] of [9, 5, 1, 3, 4, 7, 6, 8].entries()) await g.drag(`token${i + 1}`, `area_${thing}`);
  await g.run(8);
  // Eight seconds are enough for a win to show, as the same wait after the pen proves, so what is
  // missing here is the pen and not time.
  expect(g.events('won')).toEqual([]);
  await g.drag('pen1', 'feet');
  await g.run(8);
  expect(g.events('won')).toHaveLength(1);
});
