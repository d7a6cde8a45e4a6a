/** Stories: their clocks, clues and choices, and the guests and dancers who decide some of them. */
import { expect, test } from 'vitest';
import type { StoryLevel } from '../../common/story/index.ts';
import { openLevel, type Played } from '../../testing/play.ts';

/**
 * Plays the first two scenes of this level, so that a test can begin in the third.
 */
async function toLastScene(): Promise<Played> {
  const { g } = await openLevel(-21795);
  await g.run(1);
  for (const clue of [1, 2, 3]) await g.tap(`touch_1_${clue}`);
  await g.drag('touch_1_4', 'touch_1_2');
  await g.run(5);
  await g.tap('touch_2_1');
  await g.run(5);
  return g;
}

test('clues tapped faster than their lines all count; the choices come after the last line', async () => {
  const g = await toLastScene();
  await g.swipe('move_3_2', [0, 40]);
  // No time is run between these finds, so they come faster than the lines they start.
  for (const clue of ['touch_3_2', 'touch_3_3']) await g.tap(clue);
  await g.drag('touch_3_4', 'gap');
  await g.drag('rex', 'touch_3_1');
  await g.tap('touch_3_5');
  await g.run(0.4);
  await g.tap('touch_3_5_big');
  // The count is already full although lines are still waiting to be said.
  expect(g.find('count')?.text).toBe('找出可疑点：5/5');
  await g.run(3);
  // Together with the check after another 0.6 seconds this pins down when the choices appear: not
  // after 3 seconds, but by 3.6.
  expect(g.find('touch3')?.visible).toBe(false);
  await g.run(0.6);
  expect(g.find('touch3')?.visible).toBe(true);
  await g.tap('touch3');
  await g.until(() => g.events('won').length > 0, 12);
  expect(g.events('lost')).toEqual([]);
});

test('the room is lost when its clock has shown zero for a second', async () => {
  const { g } = await openLevel(-21795);
  await g.run(0.6);
  expect(g.find('time')?.text).toBe('180');
  // With the 0.6 from before, 181.6 seconds have passed: the clock reads 0, but the blast has not
  // come yet.
  await g.run(181);
  expect([g.find('time')?.text, g.find('baozha')?.visible]).toEqual(['0', false]);
  await g.run(2.6);
  expect(g.find('baozha')?.visible).toBe(true);
  await g.run(5);
  // Exactly one loss is expected, so an ending reported twice would fail here as well.
  expect([g.events('won').length, g.events('lost').length]).toEqual([0, 1]);
});

test('time runs out for whoever uncovers the way out and does not take it', async () => {
  const { g, component } = await openLevel(-22001);
  // Waits for the button instead of a fixed time; 60 seconds is the limit.
  await g.until(() => g.find('btn_return')?.visible === true, 60);
  await g.tap('emptyNode');
  await g.run(6);
  // Jumps straight to the scene under test instead of playing all that leads to it.
  (component as StoryLevel).goOn({ to: 'last' });
  await g.run(7);
  // Taken before the first push, since both later checks measure from here.
  const home = g.node('cupboard')?.position;
  await g.swipe('cupboard', [60, 0]);
  // It goes home, and nods the way it can be pushed.
  await g.run(1);
  expect(g.node('cupboard')?.position).toEqual(home);
  // A push of 200 is enough where 60 was not, and the cupboard comes to rest 170 from its old
  // place, not where the finger stopped.
  await g.swipe('cupboard', [200, 0]);
  await g.run(4);
  expect([g.node('cupboard')?.position.x, g.find('home')?.visible]).toEqual([(home?.x ?? 0) + 170, true]);
  // The way out is visible now and is left untouched on purpose, until the clock decides.
  await g.run(12);
  expect([g.events('won').length, g.events('lost').length]).toEqual([0, 1]);
});

test('chats can be read again from the list; a scroll does not put the phone away, a tap does', async () => {
  const { g, component } = await openLevel(-22001);
  // Four answers in a fixed order: one chat, the list of chats, an entry of the list, and the
  // phone itself, which stays while the others change.
  const seen = () => ['yezhu_part', 'chatList_part', 'not404_item', 'p2'].map((name) => g.find(name)?.visible);
  await g.until(() => g.find('btn_return')?.visible === true, 60);
  await g.tap('btn_return');
  expect(seen()).toEqual([false, true, false, true]);
  await g.tap('yezhu_item');
  // The swipe is made on the same node as the tap below, so only the kind of gesture differs.
  await g.swipe('emptyNode', [0, 200]);
  expect(seen()).toEqual([true, false, false, true]);
  await g.tap('emptyNode');
  await g.run(2);
  expect([(component as StoryLevel).curScene, g.find('p2')?.visible]).toEqual(['kitchen', false]);
});

test('what the player types is said when it is sent', async () => {
  const { g, component } = await openLevel(-22001);
  (component as StoryLevel).goOn({ to: 'up' });
  await g.until(() => g.find('img_1')?.visible === true, 30);
  // The text waiting to be sent, the message it becomes, and the reply to it.
  const now = () => [g.find('504_part/lbl')?.text, g.find('u3_msg')?.visible, g.find('u4_msg')?.visible];
  await g.run(5);
  expect(now()).toEqual(['有饭吗', false, false]);
  await g.tap('btn_send');
  // The second tap finds the field already empty and must not bring the reply any sooner.
  await g.tap('btn_send');
  expect(now()).toEqual(['', true, false]);
  await g.run(5);
  expect([now()[2], g.find('btn_confirm')?.visible]).toEqual([true, true]);
});

// Both rows make the same finds in a different order; the last column is the scene expected after
// the first book is handed over.
test.each([
  ['before the third find, and counts', ['bagNode', 'touch_muscle'], 'scene2'],
  ['after it, and need not be looked at', ['touch_muscle', 'bagNode'], 'scene3'],
])('a bag is opened %s', async (_, [first = '', second = ''], scene) => {
  const { g, component } = await openLevel(-22249);
  // Each customer comes in and asks for a book first.
  await g.run(4);
  (component as StoryLevel).goOn({ to: 'scene2' });
  await g.until(() => g.find('bagNode')?.visible === true, 30);
  await g.run(4);
  // Counts the slots for answers in use: three at first, four after the finds in either order.
  const places = () => component?.dict.answerLayoutNode?.children.filter((slot) => slot.active).length;
  expect(places()).toBe(3);
  for (const name of ['touch_can', 'touch_bag', first, second]) {
    // The bag opens by a swipe, while the other finds are taps.
    await (name === 'bagNode' ? g.swipe(name, [0, -60]) : g.tap(name));
    await g.run(3);
  }
  expect(places()).toBe(4);
  await g.drag('raw_22', 'collider');
  await g.run(9);
  expect((component as StoryLevel).curScene).toBe(scene);
  // Here the bag needed no scene of its own, so this case is finished. The other one still has to
  // find the diaper and hand over the book again to reach the same scene.
  if (scene === 'scene3') return;
  await g.tap('touch_diaper');
  await g.run(3);
  await g.drag('raw_22', 'collider');
  await g.run(9);
  expect((component as StoryLevel).curScene).toBe('scene3');
});

test('whoever pushes the way out open is past the wrong doors', async () => {
  const { g, component } = await openLevel(-21929);
  await g.run(14);
  // Goes directly to the scene with the wall.
  (component as StoryLevel).goOn({ to: 'free' });
  await g.run(7);
  await g.swipe('touch_wall', [-250, 0]);
  await g.tap('touch_button1');
  await g.run(8);
  // The button is pressed after the wall was pushed, and must lead on without a loss.
  expect([(component as StoryLevel).curScene, g.events('lost').length]).toEqual(['cubicle', 0]);
});

test('visitors are judged when it is found what they hide, and the tips lead there', async () => {
  const { g, component } = await openLevel(-22250);
  // Two characters are enough to tell the tips apart, and the rest of their wording stays free to
  // change. The button is what lets the player judge.
  const now = () => [component.func_getTips?.()?.slice(0, 2), g.find('touch_button1')?.visible];
  await g.run(10);
  expect(now()).toEqual(['先点', false]);
  await g.tap('touch_smallPack1');
  await g.run(0.5);
  await g.tap('touch_close_bigPack1');
  await g.drag('securityBar', 'near_touch_smallPassport2');
  await g.run(1);
  expect(now()).toEqual(['把探', false]);
  await g.tap('smallPassport2Node');
  await g.run(1);
  await g.tap('touch_smallPassport2');
  await g.run(1);
  // Only now, with the hidden thing found, may the button be seen.
  expect(now()).toEqual(['他有', true]);
});

test('only a guest with the hiccups takes the pills, and who is talked to is left alone', async () => {
  const { g } = await openLevel(-22015);
  // Guests are counted as children of a room, so one who leaves or moves to the other room changes
  // the number.
  const guests = (room: string) => g.node(room)?.children.length;
  await g.run(5);
  await g.tap('3_touchShowNode');
  await g.drag('105_touchShowNode', 'guest3');
  await g.run(0.5);
  // The pills are refused: eight guests are still there, and the pills can be used again.
  expect([guests('targets'), g.find('105_touchShowNode')?.visible]).toEqual([8, true]);
  await g.drag('104_touchShowNode', 'guest3');
  await g.run(0.3);
  await g.drag('107_touchShowNode', 'guest6');
  await g.run(9);
  // One drank, one was run into, and one got the candle.
  expect([guests('targets'), guests('tipsy')]).toEqual([5, 1]);
  // The same guest now sits among the tipsy and takes the same pills, which are used up while the
  // room empties.
  await g.drag('105_touchShowNode', 'guest3');
  await g.run(0.5);
  expect([guests('tipsy'), g.find('105_touchShowNode')?.visible]).toEqual([0, false]);
});

test('nobody is no answer before the last dance', async () => {
  const { g } = await openLevel(-22784);
  await g.run(5);
  // Kept to show that the word returns to its place after the drop.
  const home = g.node('moveLabel')?.position;
  await g.drag('moveLabel', 'voteBtn');
  await g.run(1);
  // The label on the button has not changed either, so the drop had no effect.
  expect([g.find('lbl')?.text, g.node('moveLabel')?.position]).toEqual(['TA是鸭', home]);
  await g.tap('voteBtn');
  await g.run(5);
  // A vote with nobody accused ends nothing, neither as a win nor as a loss.
  expect([g.events('won').length, g.events('lost').length]).toEqual([0, 0]);
});
