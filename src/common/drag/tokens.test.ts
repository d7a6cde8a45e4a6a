/** What a token does: it meets things where they are painted, and what takes no token, or none of its kind, says so. */
import { expect, test } from 'vitest';
import type { PictureEntry } from '../../engine/art.ts';
import { Sprite } from '../../engine/parts/Sprite.ts';
import { Node } from '../../engine/scene/Node.ts';
import { instantiate, node, sprite, type XY } from '../../engine/scene/prefab.ts';
import { levelOf } from '../../gameScript/screen/Game/LevelHost.ts';
import { openGame } from '../../testing/play.ts';
import { type TokenOptions, tokenScene } from './index.ts';
import type { TokenSwapLevel } from './TokenSwapLevel.ts';
import { heartOf, meantAt, type Target } from './tokenPlaces.ts';

/** A thing of 120 × 120 whose painted rows are given as three hexadecimal digits each. */
function painted(name: string, rows: string, x = 0, more: Partial<Target> = {}): Target {
  const node = new Node(name);
  // Each row has twelve cells over a side of 120, so a cell is 10 wide here, and points in the
  // tests can be read against that.
  const entry: PictureEntry = { page: 0, x: 0, y: 0, w: 180, h: 180, width: 120, height: 120, painted: rows };
  node.add(Sprite).picture = { folder: 'f1', name, entry } as unknown as Sprite['picture'];
  node.setSize(120, 120);
  node.x = x;
  return { name, shown: [node], ...more };
}
/**
 * Read in bits, 'c03' paints two cells at either end and leaves eight open. Two full rows, eight
 * of these and two full ones make a frame 20 thick around a hole that reaches 40 from the middle.
 */
const ring = `${'fff'.repeat(2)}${'c03'.repeat(8)}${'fff'.repeat(2)}`;
const full = 'fff'.repeat(12);

test('through the hole of a ring a token meets what is behind it; beside everything, the nearest thing', () => {
  const all = [painted('wall', full), painted('ring', ring), painted('far', full, 200)];
  const meant = (x: number, y: number, targets = all) => meantAt(targets, { x, y })?.name;
  // (0, 0) lies in the hole, so the wall behind takes it. At (0, 55) both are painted, and the
  // ring, later in the list, wins. (125, 0) is 15 from 'far' but 65 from the wall. (0, 200) is 140
  // from the nearest edge, too far for anything.
  expect([meant(0, 0), meant(0, 55), meant(125, 0), meant(0, 200)]).toEqual(['wall', 'ring', 'far', undefined]);
  const [, alone] = all;
  if (!alone) throw new Error('no ring');
  // With nothing behind the hole, a point in it still counts for the ring.
  expect(meant(10, 0, [alone])).toBe('ring');
  // The middle of the ring would not do, as the wall is met there: the heart has to be a point
  // that leads back to its own target.
  const { x, y } = heartOf(alone, all);
  expect(meant(x, y)).toBe('ring');
});

test('what loses the level counts only where nothing else can have been meant', () => {
  // 'good' covers 50 to 170 and 'trap' -60 to 60. At 55 both are painted and 'good' wins, though
  // it comes first in the list. At -55 even the trap's own paint is too close to its edge to
  // count.
  const all = [painted('good', full, 110), painted('trap', full, 0, { isFatal: true })];
  const meant = (x: number) => meantAt(all, { x, y: 0 })?.name;
  expect([meant(0), meant(55), meant(-55), meant(-70)]).toEqual(['trap', 'good', undefined, undefined]);
});

/**
 * Opens a level with two things and one innocent 'dog'. Each entry in `more` adds a thing, and
 * with it a token. With `wants` there are two kinds of token, sorted by kind: token1 is then the
 * card and token2 the bubble.
 */
async function openYard(options: TokenOptions, more: Record<number, XY> = {}) {
  const g = openGame();
  const root = instantiate(
    tokenScene({
      id: -23210,
      level: options,
      texts: {
        title: '',
        task: '',
        tips: [1, 2, 3].map((id) => ({ id: String(id), tips: `看${id}` })),
        answer: '',
        lines: {
          dog: ['严丽', '狗不用换'],
          not1: ['严丽', '锅不吃胶水'],
          not2: ['严丽', '碗也不吃'],
          'common/card@2': ['严丽', '碗不吃卡'],
          '2?': ['严丽', '先洗锅'],
          ask1: ['严丽', '饭在哪儿做'],
          ask2: ['严丽', '水在哪儿烧'],
          101: ['严丽', '好锅'],
        },
      },
      token: options.wants ? ['common/card', 'common/bubble'] : 'common/card',
      things: { 1: [-200, 0], 2: [200, 0], ...more },
      scenery: [node('ask1', {}), node('ask2', {})],
      innocent: [sprite('common/card=dog', { at: [0, 260], size: [90, 90] })],
    }),
  );
  g.game.stage.root.addChild(root);
  const level = levelOf(root) as TokenSwapLevel;
  await g.run(0.05);
  level.shellReady();
  await g.until(() => level.isReady === true);
  await g.run(0.1);
  // Counts from the opening on, not from the last gesture, and compares only the words, not the
  // speaker.
  const said = (text: string) => g.host.sound.history.filter(({ name }) => name === text).length;
  return { g, level, said };
}

test('what is innocent says so, to a finger as to a token, and keeps none', async () => {
  const { g, level, said } = await openYard({});
  await g.tap('dog');
  await g.drag('token1', 'dog');
  // One line for the tap and one for the drag, while both tokens stay.
  expect([said('狗不用换'), level.dict.gold?.children.length]).toEqual([2, 2]);
});

test('a tap on a thing that waits for a token wakes the tokens', async () => {
  const { g, level } = await openYard({});
  const pot = level.find('part_1');
  if (!pot) throw new Error('no pot');
  const tokens = level.dict.gold?.children;
  expect(level.meansFor(pot)).toEqual(tokens);
  // Should 'dog' be missing, the pot stands in and the check fails, since the pot still has tokens
  // to wake.
  expect(level.meansFor(level.find('dog') ?? pot)).toEqual([]);
  await g.drag('token1', 'area_1');
  // Empty because this thing has its token, not because none are left: token2 still lies there.
  expect(level.meansFor(pot)).toEqual([]);
});

test('a thing that has its turn later says so, and takes its token then', async () => {
  const { g, level, said } = await openYard({ needs: { 2: [1] } });
  await g.drag('token1', 'area_2');
  expect([said('先洗锅'), level.dict.gold?.children.length]).toEqual([1, 2]);
  // The refused token went back, so the same one can be used again.
  await g.drag('token1', 'area_1');
  await g.drag('token2', 'area_2');
  expect(level.dict.gold?.children.length).toBe(0);
});

test('a tip speaks of what can be changed now', async () => {
  const { g, level } = await openYard({ needs: { 2: [3] } }, { 3: [0, -260] });
  await g.drag('token1', 'area_1');
  // Thing 2 has the lower number but waits for 3, so its tip is passed over until 3 is done.
  expect(level.tipHelper?.show(1)).toBe('看3');
  await g.drag('token2', 'area_3');
  expect(level.tipHelper?.show(1)).toBe('看2');
});

test('of two kinds of token each thing takes its own, and the other one is told why not', async () => {
  const { g, level, said } = await openYard({ wants: { 1: 'common/card', 2: 'common/bubble' } });
  await g.drag('token2', 'area_1');
  await g.drag('token1', 'area_2');
  // Thing 2 also has the general line 'not2'; the one for this kind on this thing,
  // 'common/card@2', is expected instead.
  expect([said('锅不吃胶水'), said('碗不吃卡'), level.dict.gold?.children.length]).toEqual([1, 1, 2]);
  await g.drag('token1', 'area_1');
  expect([said('好锅'), level.dict.gold?.children.length]).toEqual([1, 1]);
});

test('where something has to be carried first, the place trembles and the tool does not', async () => {
  // Thing 2 waits for the `done` name of this rule, not for another thing: the dog is the tool,
  // part_1 the place.
  const rules: TokenOptions['rules'] = [{ on: 'dog', do: 'drop', onto: 'part_1', done: 'fetched' }];
  const { g, level, said } = await openYard({ needs: { 2: ['fetched'] }, rules });
  await g.drag('token1', 'area_2');
  const turns = new Set<string>();
  // Twenty looks over 0.6 seconds, because something that trembles may stand straight at any
  // single moment.
  for (let i = 0; i < 20; i++) {
    for (const name of ['dog', 'part_1']) if (level.find(name)?.angle) turns.add(name);
    await g.run(0.03);
  }
  expect([said('先洗锅'), [...turns]]).toEqual([1, ['part_1']]);
});

test('whoever asks gets one thing after the other, and helps after a wrong one', async () => {
  const { g, level, said } = await openYard({ asks: [2, 1] });
  const drawn = () => ['ask1', 'ask2'].map((name) => level.find(name)?.active);
  expect(drawn()).toEqual([false, true]);
  await g.drag('token1', 'area_1');
  // The help is the line '2?', named after the thing asked for and not after thing 1, which was
  // touched.
  expect([said('水在哪儿烧'), said('先洗锅'), level.dict.gold?.children.length]).toEqual([1, 1, 2]);
  await g.drag('token1', 'area_2');
  // The next question and the change of who is drawn need time after the token is taken.
  await g.run(1);
  expect([said('饭在哪儿做'), level.dict.gold?.children.length, ...drawn()]).toEqual([1, 1, true, false]);
});
