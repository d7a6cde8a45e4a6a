/** Duels of words, and lines that join what belongs together. */
import { expect, test, vi } from 'vitest';
import type { SceneLevel } from '../../common/level/SceneLevel.ts';
import { play } from '../../common/telling/Cue.ts';
import { chainSolution } from '../../common/word/duelSolution.ts';
import type { LineMatchLevel } from '../../common/word/LineMatchLevel.ts';
import { ReplyDuelLevel } from '../../common/word/ReplyDuelLevel.ts';
import { ROW } from '../../common/word/replyList.ts';
import type { TurnLevel } from '../../common/word/TurnLevel.ts';
import { WordGuessLevel } from '../../common/word/WordGuessLevel.ts';
import { boxesMeet } from '../../engine/core/geometry.ts';
import { Label } from '../../engine/parts/Label.ts';
import { ScrollView } from '../../engine/parts/ScrollView.ts';
import { Skeleton } from '../../engine/parts/Skeleton.ts';
import { openLevel, type Played } from '../../testing/play.ts';
import type Level22583 from './22583/index.ts';
import { quiz } from './22583/solution.ts';
import { BOWS, RIGHT } from './22583/texts.ts';

/** Waits for the buttons and touches them, all in the same frame. */
async function reply(g: Played, layer: string, ...indices: readonly number[]): Promise<void> {
  await g.until(() => g.node(layer)?.activeInTree === true);
  await g.run(0.5);
  // Indices count only the buttons still shown, so 0 is the first one left, not the first child of
  // the layer.
  const buttons = g.node(layer)?.children.filter(({ active }) => active) ?? [];
  // All fingers go down in one frame and come up in the next: for indices 1, 0 the order is start
  // 1, start 0, a frame, end 1, end 0. The index doubles as finger id, which pairs each end with
  // its start. An index without a button pushes no touch, but the frames still pass.
  for (const phase of ['start', 'end'] as const) {
    for (const id of indices) {
      const place = buttons[id]?.toWorld();
      if (place) g.game.stage.touch.push({ id, phase, ...place });
    }
    await g.run(1 / 60);
  }
}

test('five right and five wrong replies lose a duel; a line is held by its length, and its voice fits in', async () => {
  const { g, component } = await openLevel(-22912);
  const level = component as TurnLevel;
  await g.run(0.1);
  expect(level.state).toBe(3);
  for (let step = 0; step < 10; step++) {
    expect(g.events('lost')).toEqual([]);
    // Even steps take the first button and odd steps the second, which makes five of each in ten
    // rounds.
    await reply(g, 'chooseLayer', step % 2);
    // What she holds comes with her question, how the other stands with the reply.
    const looks = ['girl', 'girl2'].map((name) => g.node(name)?.get(Skeleton)?.lookOf('whole'));
    // The first skeleton has a look for each of the ten steps, the second has five that come round
    // again: at step 7 the pair is 7 and 2.
    expect(looks).toEqual([step, step % 5]);
  }
  await g.until(() => g.events('lost').length > 0);
  expect(level.curStep).toBe(10);
  // Equal numbers of right and wrong replies leave both bars at the same x.
  expect([g.node('progress1')?.x, g.node('progress2')?.x]).toEqual([-123, -123]);
  expect(g.events('won')).toEqual([]);

  // Voices are the sounds without a folder, and their name is the spoken text itself. The last one
  // is left out of the length check.
  const spoken = g.host.sound.history.filter(({ folder }) => folder === undefined).slice(0, -1);
  // A line of ten characters has to take less than 10 * 0.15 + 0.4 = 1.9 seconds.
  for (const { name, seconds } of spoken) expect(seconds, name).toBeLessThan(name.length * 0.15 + 0.4);
});

test('a bubble is as large as its words, above its speaker, and covers nobody else', async () => {
  const { g } = await openLevel(-22912);
  const widths = new Set<number>();
  for (let round = 0; round < 4; round++) {
    await g.until(() => g.node('chooseLayer')?.activeInTree === true);
    await g.run(0.6);
    const [asks, hears] = ['girl_talk', 'girl2'].map((name) => g.node(name));
    if (!asks || !hears) throw new Error('nobody speaks');
    widths.add(Math.round(asks.width));
    expect(boxesMeet(asks.worldBox(), hears.worldBox())).toBe(false);
    // A precision of -2 allows a difference below 50 units, so the tail has to point roughly at
    // the girl, not exactly.
    expect(asks.child('tail')?.toWorld().x).toBeCloseTo(g.node('girl')?.toWorld().x ?? 0, -2);
    await reply(g, 'chooseLayer', 0);
  }
  // Four questions of one and the same width would mean that the bubble does not follow its words.
  expect(widths.size).toBeGreaterThan(1);
});

test('the asker answers a wrong reply, and asks on after that', async () => {
  const { g, level } = await openLevel(-22519);
  await reply(g, 'chooseLayer', 1);
  await reply(g, 'chooseLayer', 0);
  await g.run(3);
  const lines = level.get(ReplyDuelLevel)?.texts?.lines ?? {};
  const said = g.host.sound.history.filter(({ folder }) => folder === undefined).map(({ name }) => name);
  // Read as question 1, reply b, the asker's two-part answer to it as 1b2, question 2, reply a:
  // button 0 is a and button 1 is b. Comparing only the first five leaves out what is said later
  // in the three seconds.
  expect(said.slice(0, 5)).toEqual(['1', '1b', '1b2', '2', '2a'].map((name) => lines[name]?.[1]));
});

test('a question that no words answer refuses them one by one, and costs nothing until none is left', async () => {
  const { g, component } = await openLevel(-22594);
  const level = component as ReplyDuelLevel;
  // Eight replies lead to the ninth question, the one whose replies are all refused.
  for (let round = 1; round < 9; round++) await reply(g, 'chooseLayer', 0);
  const labels = () =>
    g
      .node('chooseLayer')
      ?.children.filter(({ active }) => active)
      .map((button) => button.getBelow(Label)?.text);
  // Both bars are added up, so that a move of either one shows in a single number.
  const bar = () => Math.round(g.node('progress1')?.x ?? 0) + Math.round(g.node('progress2')?.x ?? 0);
  await g.until(() => level.curStep === 9 && g.node('chooseLayer')?.activeInTree === true);
  const [before, all] = [bar(), labels()];
  for (const left of [2, 1]) {
    await reply(g, 'chooseLayer', 0);
    // The layer has to be seen hidden before it is awaited again; otherwise the second wait would
    // end at once on the old buttons and the labels would be read too early.
    await g.until(() => g.node('chooseLayer')?.activeInTree === false);
    await g.until(() => g.node('chooseLayer')?.activeInTree === true);
    // Each refusal takes away the first button: of three labels the last two remain, then the last
    // one, while step and bars stay as they were.
    expect([level.curStep, bar(), labels()]).toEqual([9, before, all?.slice(-left)]);
  }
  // The last refusal is the one that counts: the step goes on to 10 and the bars move.
  await reply(g, 'chooseLayer', 0);
  await g.until(() => level.curStep === 10 && g.node('chooseLayer')?.activeInTree === true);
  expect(bar()).not.toBe(before);
  // Whoever takes a look for each turn has taken one for all of them.
  expect(g.node('boy')?.get(Skeleton)?.lookOf('whole')).toBe(9);
});

test('a list of replies is as long as they are many, and begins at its top for each question', async () => {
  // A window that shows one row of them.
  const { g } = await openLevel(-23168, {}, (level) => level.find('answerScrollView')?.setSize(750, ROW));
  const list = () => g.node('answerScrollView')?.get(ScrollView);
  const offered = () => g.until(() => g.node('chooseLayer')?.activeInTree === true);
  // Two stand side by side, and one row is seen at once.
  const beyond = () => Math.ceil((g.node('chooseLayer')?.children.filter(({ active }) => active).length ?? 0) / 2) - 1;
  await offered();
  expect(beyond()).toBeGreaterThan(0);
  // The list can scroll by the rows that do not fit: five replies make three rows, one is seen, so
  // the limit is two rows.
  expect(list()?.limit).toBe(beyond() * ROW);
  list()?.scrollTo(1);
  // The last reply is found by the smallest y rather than by its place among the children.
  const last = g.node('chooseLayer')?.children.findIndex(({ y }, _, all) => y === Math.min(...all.map((one) => one.y)));
  await reply(g, 'chooseLayer', last ?? 0);
  await g.until(() => g.node('chooseLayer')?.activeInTree === false);
  await offered();
  // The former question left the list scrolled down; the new one has to start at offset 0, with a
  // limit counted from its own replies.
  expect(list()?.offset).toBe(0);
  expect(list()?.limit).toBe(beyond() * ROW);
});

test('a song is heard to its end before anybody takes sides', async () => {
  const { g } = await openLevel(-23250);
  await reply(g, 'chooseLayer', 0);
  const song = g.host.sound.history.findLast(({ folder }) => folder === undefined);
  // Guards the check below: a very short or absent voice would leave hardly any time in which the
  // wait could prove something.
  expect(song?.seconds).toBeGreaterThan(1);
  // Stops 0.2 seconds short of the song's length, when the bubble and the note still have to be
  // there.
  await g.run((song?.seconds ?? 0) - 0.2);
  expect([g.node('boy_talk')?.active, g.node('risingNote')?.active]).toEqual([true, true]);
});

test('a question takes the first of two fingers, and the next one comes when both sides have reacted', async () => {
  const { g, component } = await openLevel(3057);
  const level = component as TurnLevel & { curExGFCount: number; curExBfCount: number };
  // Finger 1 is pushed before finger 0 in the same frame, and index 1 is the right answer to the
  // first question. Counts of 1 and 0 below show that the wrong answer under the second finger was
  // not taken.
  await reply(g, 'node_groups', 1, 0);
  await g.until(() => g.node('node_exBf/sk_fire')?.activeInTree === true);
  await g.run(0.5);
  expect([level.curExGFCount, level.curExBfCount]).toEqual([1, 0]);
  // The fire starts at scale 0 and grows by a ninth with the first lost turn, as there are nine
  // questions.
  expect(g.node('node_exBf/sk_fire')?.scale).toBeCloseTo(1 / 9);
  const asks = () => g.node('node_exBf/node_talk')?.activeInTree;
  // Half a second after the fire appears the bubble is still away; 1.6 seconds later the next
  // question is up.
  expect(asks()).toBe(false);
  await g.run(1.6);
  expect(asks()).toBe(true);
});

test('a question stays picked until its answer is touched; other fingers and wrong answers change nothing', async () => {
  const { g, level: root, component } = await openLevel(-23474);
  const level = component as LineMatchLevel;
  const question = root.find('question')?.children[2];
  const answers = root.find('answer')?.children ?? [];
  // Audio names tie the pairs together: the question at index 2 belongs to 103, the one at index 1
  // to 102.
  const right = answers.find(({ data }) => data.audio === '103');
  const wrong = answers.find(({ data }) => data.audio !== '103');
  // Each call lets one frame pass, so every phase is handled before the next is pushed. Without a
  // target only the frame passes.
  const touch = async (id: number, phase: 'start' | 'end', on = question) => {
    if (on) g.game.stage.touch.push({ id, phase, ...on.toWorld() });
    await g.run(1 / 60);
  };
  await touch(1, 'start');
  // Those who look on show what it is about.
  expect([g.node('shadow0')?.active, g.node('shadow3')?.active]).toEqual([false, true]);
  await touch(2, 'start', right);
  await touch(2, 'end', right);
  // Finger 2 has touched the right answer while finger 1 still rests on the question, and the
  // level stays in state 5.
  expect(level.state).toBe(5);
  await touch(1, 'end');
  await touch(1, 'start', wrong);
  await touch(1, 'end', wrong);
  expect(level.curStep).toBe(0);
  // The right answer is touched twice, yet the step ends at 1: a pair that is already joined does
  // not count again.
  for (let again = 0; again < 2; again++) {
    await touch(1, 'start', right);
    await touch(1, 'end', right);
  }
  expect(level.curStep).toBe(1);
  expect(question?.child('select')?.active).toBe(true);
  // A line may as well be drawn from the answer back.
  const other = root.find('question')?.children[1];
  await touch(
    1,
    'start',
    answers.find(({ data }) => data.audio === '102'),
  );
  await touch(1, 'end', other);
  // Starting on answer 102 and letting go on its question joins them just the same, which brings
  // the step to 2.
  expect([level.curStep, other?.data.lined]).toEqual([2, true]);
});

test('a thing that answers a question feels a finger that trembles, and the next question is asked once', async () => {
  const { g, level, component } = await openLevel(-22202);
  await g.until(() => g.node('chooseLayer')?.activeInTree === true);
  await g.run(0.5);
  // What answers another question says so, and nothing is lost.
  await g.tap('sweeper');
  const { x, y } = g.reach('phone');
  g.game.stage.touch.push({ id: 1, phase: 'start', x, y });
  // Down and up arrive without a frame between them and 3 units apart, and still have to count as
  // a tap on the phone.
  g.game.stage.touch.push({ id: 1, phase: 'end', x: x - 3, y });
  await g.until(() => (component as TurnLevel).curStep === 2);
  expect(g.node('progress2')?.x).toBeCloseTo(-41);
  // Leaves time for a second asking, which would put another 2 at the end of the list of spoken
  // lines.
  await g.run(1);
  const lines = level.get(ReplyDuelLevel)?.texts?.lines ?? {};
  const said = g.host.sound.history.filter(({ folder }) => folder === undefined).map(({ name }) => name);
  // The sweeper gets its refusal, notsweeper, between the first question and the right answer e1,
  // without a step being lost.
  expect(said).toEqual(['1', '1+', 'notsweeper', 'e1', '2'].map((name) => lines[name]?.[1]));
});

test.each([
  { index: 1, hit: ['nan', 'nv'] },
  { index: 2, hit: ['ma'] },
])('reply $index offends whom it is about', async ({ index, hit }) => {
  const { g } = await openLevel(-24430);
  await reply(g, 'chooseLayer', index);
  const people = ['nan', 'nv', 'ma'];
  const struck = new Set<string>();
  // The condition also collects: it runs on every tick until the buttons are back, because a hit
  // may be over by then and a single look at the end would miss it.
  await g.until(() => {
    for (const name of people) if (g.node(name)?.get(Skeleton)?.move === 'hit') struck.add(name);
    return g.node('chooseLayer')?.activeInTree === true;
  });
  // The set keeps the order in which people were struck, so it is sorted before it is compared.
  // Anyone struck beyond the expected names fails the test too.
  expect([...struck].sort()).toEqual(hit);
});

test('a character that the tool has filled in survives a wrong row and a tap', async () => {
  const { g, component } = await openLevel(-24272);
  const level = component as WordGuessLevel;
  const row = () => (g.node('answerLayer')?.children ?? []).map((slot) => level.GetGridText(slot));
  level.func_tip();
  const paid = row();
  // Positions of the slots that are filled; the tool has to fill exactly one.
  const places = paid.flatMap((letter, i) => (letter ? [i] : []));
  expect(places).toHaveLength(1);
  // Only characters that do not occur in the solution, so the row is sure to be wrong.
  const cells = (g.node('gridLayer')?.children ?? []).filter(
    (cell) => !level.options.right.includes(level.GetGridText(cell)),
  );
  // The paid slot is taken already, so one tap fewer than there are slots fills the row: three for
  // a saying of four.
  for (const cell of cells.slice(0, paid.length - 1)) await g.tap('gridLayer', { at: [cell.x, cell.y] });
  expect(row().join('')).toHaveLength(paid.length);
  await g.run(1);
  // After the refusal the three wrong characters are gone and the paid one stands where it was.
  expect(row()).toEqual(paid);
  const slot = g.node('answerLayer')?.children[places[0] ?? 0];
  if (slot) await g.tap('answerLayer', { at: [slot.x, slot.y] });
  expect(row()).toEqual(paid);
});

test('a character that lacks a dot is refused until the dot is found, wherever it stands by then', async () => {
  const { g } = await openLevel(-24272);
  // Cells are found by the character they carry at that moment, so a changed or moved character is
  // still found.
  const cellOf = (letter: string) => g.node('gridLayer')?.children.find(({ data }) => data.mCurWord === letter);
  const spell = async (word: string) => {
    // A character that no cell carries is skipped, which leaves the saying short and undecided.
    for (const letter of word) {
      const cell = cellOf(letter);
      if (cell) await g.tap('gridLayer', { at: [cell.x, cell.y] });
    }
  };
  await spell('守株待免');
  await g.run(1);
  // The row was full, but with 免 in place of 兔 the level decides nothing.
  expect(g.events('decided')).toHaveLength(0);
  // With the row emptied again, 免 lands in the first slot. Tapping the tail there has to turn it
  // into 兔, and no cell of the grid may go on carrying 免.
  await spell('免');
  await g.tap('tail');
  expect(g.node('answerLayer')?.children[0]?.data.mCurWord).toBe('兔');
  expect(cellOf('免')).toBeUndefined();
  // Touching the slot sends 兔 back to the grid, where the next spelling has to find it.
  await g.tap('answerLayer', {
    at: [g.node('answerLayer')?.children[0]?.x ?? 0, g.node('answerLayer')?.children[0]?.y ?? 0],
  });
  await spell('守株待兔');
  await g.run(1);
  expect(g.events('decided')).toHaveLength(1);
});

test('a line that ends cuts no move that somebody waits for', async () => {
  const { g, component } = await openLevel(-24435);
  const level = component as ReplyDuelLevel;
  level.say('notsnow', 'msg');
  // Stops 0.3 seconds before the line ends, so that its end falls into the move started next.
  await g.run(level.secondsOf('notsnow') - 0.3);
  let isDone = false;
  // The callback comes when the move is over. If the end of the line cut the move without
  // reporting it, the flag would stay false.
  level.run([play('boy', 'talk')], () => {
    isDone = true;
  });
  await g.run(3);
  expect(isDone).toBe(true);
});

test('a wrong saying is refused by a line of its own, and its characters come back', async () => {
  const { g, level } = await openLevel(-24278);
  const said = () => g.host.sound.history.findLast(({ folder }) => folder === undefined)?.name;
  const lines = level.get(WordGuessLevel)?.texts?.lines ?? {};
  // From the most particular refusal to the most general: a line for the whole saying, a line for
  // the single character 听, and the common one for anything else.
  for (const [spelt, line] of [
    ['对牛弹琴', 'not对牛弹琴'],
    ['不闻听歌', 'not听'],
    ['不闻点头', 'wrong'],
  ] as const) {
    for (const letter of spelt) {
      const cell = g.node('gridLayer')?.children.find(({ data }) => data.mCurWord === letter);
      if (cell) await g.tap('gridLayer', { at: [cell.x, cell.y] });
    }
    expect(said()).toBe(lines[line]?.[1]);
    // Gives the characters time to come back; the third spelling needs 不 and 闻, which the second
    // has just used.
    await g.run(1);
  }
});

test('nothing can be moved until the halves are dealt', async () => {
  const { g } = await openLevel(-23359);
  const half = g.node('left0');
  const pull = async () => {
    const from = half?.toWorld() ?? { x: 0, y: 0 };
    g.game.stage.touch.push({ id: 1, phase: 'start', ...from });
    g.game.stage.touch.push({ id: 1, phase: 'move', x: from.x + 50, y: from.y });
    await g.run(1 / 60);
    // Measured while the finger is still down, so whatever happens to the half after it is let go
    // does not matter.
    const moved = (half?.toWorld().x ?? 0) - from.x;
    g.game.stage.touch.push({ id: 1, phase: 'end', x: from.x + 50, y: from.y });
    await g.run(0.3);
    return moved;
  };
  await g.run(0.5);
  // Half a second after the opening the half does not follow the finger at all. The pull itself
  // and the next wait bring the clock to about 1.4 seconds, and then it follows by the full 50
  // units.
  expect(await pull()).toBe(0);
  await g.run(0.6);
  expect(await pull()).toBeCloseTo(50);
});

test.each([
  { what: 'a bride', stage: -22016, half: 3, place: 0, line: 'not4' },
  { what: 'half a name, for whom she is led to', stage: -23439, half: 8, place: 5, line: '6+9' },
])('$what says why she does not belong there', async ({ stage, half, place, line }) => {
  // Names of lines count from one, nodes from zero: half 3 is refused by not4, and half 8 on place
  // 5 by 6+9.
  const { g, component } = await openLevel(stage);
  await g.run(1.1);
  const [from, slot] = [g.node(`right${half}`), g.node(`place${place}`)];
  // The path runs in the space of the game node and ends 60 units beside the middle of the slot,
  // so a drop that is merely near has to be taken as meant for it.
  if (from && slot)
    await g.play([
      {
        do: 'path',
        on: 'game',
        through: [
          [from.x, from.y],
          [slot.x + 60, slot.y],
        ],
      },
    ]);
  const said = g.host.sound.history.findLast(({ folder }) => folder === undefined);
  expect(said?.name).toBe((component as SceneLevel).texts?.lines?.[line]?.[1]);
});

test.each([
  { name: 'a coin gives the man the easy questions', seed: 7, easy: 'man' },
  { name: 'a coin gives them to the girl', seed: 1, easy: 'girl' },
  { name: 'the player gives them to the left', choice: 0, easy: 'man' },
  { name: 'the player gives them to the right', choice: 1, easy: 'girl' },
])('a quiz for two forgives a miss or two, but nobody who talks back: $name', async ({ seed, choice, easy }) => {
  // Nothing is missed, then one easy question, the only one that the other side can answer, three easy ones, and every bow.
  const ends = [];
  const asked = [];
  const [first = ''] = RIGHT;
  const last = RIGHT.at(-1) ?? '';
  for (const missed of [[], [first], [last], RIGHT.slice(0, 3), BOWS]) {
    const { g, levels, component } = await openLevel(-22583, { seed }, (root) => {
      // Set before play begins, and only where the case names a choice; the coin cases rely on
      // their seed instead.
      (root.components[0] as Level22583).isCheat = choice !== undefined;
    });
    const level = component as Level22583;
    if (choice !== undefined) await reply(g, 'node_groups', choice);
    await g.until(() => level.curStep === 1);
    await g.play(quiz(...missed), () => levels.level);
    const scores = ['man', 'girl'].map((side) => g.node(`node_${side}/pb/lbl`)?.getBelow(Label)?.text);
    asked.push(level.curStep);
    // The side with the easy questions is put first, so one table of results serves all four
    // cases. What was decided follows the two scores.
    ends.push([...(easy === 'man' ? scores : scores.reverse()), ...g.events('decided').flat()]);
  }
  // Missing the first question costs the easy side 20, from 120 to 100; missing the last takes the
  // other side from 20 to 0. Both still win.
  expect(ends.slice(0, 3)).toEqual([
    ['120', '20', 'won'],
    ['100', '20', 'won'],
    ['120', '0', 'won'],
  ]);
  // Nobody is asked on once it is lost.
  expect(ends.slice(3).map((end) => end.at(-1))).toEqual(['lost', 'lost']);
  // Even the longest of the two lost runs has to stop before step 12.
  expect(Math.max(...asked.slice(3))).toBeLessThan(12);
});

test.each([
  { traced: [19, 18], says: 'half' },
  { traced: [3, 11], says: '接单' },
  { traced: [17, 16], says: undefined },
])('half of a hidden line asks for the rest: $says', async ({ traced, says }) => {
  const { g, component, levels } = await openLevel(-22203);
  // The spy is set after the level has opened, so lines from the opening do not count, and
  // undefined means that tracing the half made nobody speak.
  const said = vi.spyOn(component as SceneLevel, 'say');
  await g.play(chainSolution([traced]).win, () => levels.level);
  expect(said.mock.calls.at(-1)?.[0]).toBe(says);
});
