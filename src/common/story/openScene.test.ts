/** What players may expect of any scene of a story: its question stays, and what looks as if it mattered explains itself. */
import { expect, test } from 'vitest';
import { Label } from '../../engine/parts/Label.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { instantiate } from '../../engine/scene/prefab.ts';
import { levelOf } from '../../gameScript/screen/Game/LevelHost.ts';
import { openGame } from '../../testing/play.ts';
import {
  choice,
  effect,
  hide,
  type StoryLevel,
  type StoryOptions,
  say,
  show,
  spot,
  sprite,
  storyScene,
} from './index.ts';

/**
 * Every sprite of the room shares this picture and gets its size from the call, so only names and
 * places tell the things apart.
 */
const picture = 'common/card';

/** A room with a shoe to find, a sun that is none, a dark box, and a scanner. */
async function openStory(room: StoryOptions['scenes'][string], more: Partial<StoryOptions> = {}) {
  // The four spread properties matter to every test: `room` replaces the whole scene description,
  // so a scene has just the clues, rules and choices that its test passes, while `more` can
  // override whatever stands beside `scenes`.
  const g = openGame();
  const root = instantiate(
    storyScene({
      id: -21870,
      level: { scenes: { room }, ...more },
      texts: {
        title: '',
        task: '',
        tips: [],
        answer: '',
        lines: {
          'go?': ['段安', '先穿鞋'],
          '1?': ['段安', '给谁穿'],
          '2?': ['段安', '空的'],
          1: ['段安', '鞋'],
          sun: ['段安', '假的'],
          'shoe@scanner': ['段安', '它没有脚'],
          ask: ['段安', '谁的'],
          what: ['段安', '找鞋'],
        },
      },
      scenes: {
        room: [
          sprite('shoe', { picture, at: spot(300, 600), size: [80, 80] }),
          sprite('scanner', { picture, at: spot(700, 600), size: [80, 80] }),
          sprite('pocket', { picture, at: spot(500, 600), size: [80, 80], active: false }),
          sprite('place', { picture, at: spot(500, 500), size: [80, 80] }),
          choice('stay', spot(400, 300), '留', [160, 92]),
        ],
      },
      innocent: { room: [sprite('sun', { picture, at: spot(600, 200), size: [90, 90] })] },
    }),
  );
  g.game.stage.root.addChild(root);
  // The level is started by hand in this order: its root is on the stage, a few frames run,
  // `shellReady()` is called, and only then is `isReady` awaited. The last 0.3 seconds pass before
  // a test gets its first look at the strip.
  const level = levelOf(root) as StoryLevel;
  await g.run(0.05);
  level.shellReady();
  await g.until(() => level.isReady === true);
  await g.run(0.3);
  const strip = level.dict.msg as Node;
  return {
    g,
    level,
    // Reads the strip afresh at each call. Hidden or fully faded counts as '', so a test that
    // expects '' asks that nothing can be read, whatever text the label still holds.
    words: () => (strip.active && strip.opacity > 0 ? strip.getBelow(Label)?.text : ''),
  };
}

test('a question stands until it is answered, and comes back after whatever is said meanwhile', async () => {
  const { g, words } = await openStory({
    clues: { shoe: '1' },
    leave: [say('ask')],
    choices: { stay: { to: 'lost' } },
  });
  // The shoe is the only clue, so this one tap completes the search and `leave` asks its question.
  // After nine seconds it is the question that must be read, and no longer the line of the clue.
  await g.tap('shoe');
  await g.run(9);
  expect(words()).toBe('谁的');
  // The sun is listed as innocent and has no entry in `clues`; its remark takes the strip from the
  // question for a while, and five seconds later the question has to be back without another tap.
  await g.tap('sun');
  await g.run(0.3);
  expect(words()).toBe('假的');
  await g.run(5);
  expect(words()).toBe('谁的');
  await g.tap('stay');
  await g.run(0.5);
  expect(words()).toBe('');
});

test('what there is to do in a scene stands there while it is searched; a clue is no question', async () => {
  const { g, words } = await openStory({ task: 'what', clues: { shoe: '1' }, choices: { stay: { to: 'lost' } } });
  expect(words()).toBe('找鞋');
  await g.tap('shoe');
  await g.run(6);
  // Both halves are needed: the empty strip shows that neither the task nor the clue's line has
  // stayed, and the visible choice shows that the search really ended.
  expect([words(), g.find('stay')?.visible]).toEqual(['', true]);
});

test('what a scanner is carried over answers before it is let go, and falls silent when it leaves', async () => {
  const { g, level } = await openStory({
    clues: { shoe: '1' },
    rules: [
      {
        on: 'scanner',
        do: 'over',
        onto: 'place',
        again: true,
        rests: true,
        runs: [effect('danger'), show('pocket')],
        away: [hide('pocket')],
      },
    ],
  });
  const [scanner, place, pocket] = ['scanner', 'place', 'pocket'].map((name) => level.find(name) as Node) as [
    Node,
    Node,
    Node,
  ];
  // Both places are read before the first touch, since the scanner moves with the finger from then
  // on.
  const [from, to] = [scanner.toWorld(), place.toWorld()];
  // One phase is pushed at a time and given a thirtieth of a second, because the expectations fall
  // between the moves while the finger is still down; a complete drag would leave no room for
  // them.
  const touch = async (phase: 'start' | 'move' | 'end', at: { x: number; y: number }) => {
    g.game.stage.touch.push({ id: 1, phase, x: at.x, y: at.y });
    await g.run(1 / 30);
  };
  await touch('start', from);
  await touch('move', to);
  expect(pocket.active).toBe(true);
  await touch('move', from);
  expect(pocket.active).toBe(false);
  // This time the finger is lifted over the place. The rule has `rests`, so the scanner stays
  // there, yet the steps under `away` must still have hidden the pocket.
  await touch('move', to);
  await touch('end', to);
  await g.run(0.5);
  expect([pocket.active, scanner.toWorld().x]).toEqual([false, to.x]);
});

test('what has to be tried on something is no clue before, and says so to a tap', async () => {
  // The two clues cover both directions: the shoe has to be carried to the place, and the pocket
  // waits for the scanner. The pocket starts inactive in the shared room, hence the step in
  // `enter`.
  const { g, words, level } = await openStory({
    clues: { shoe: { id: '1', onto: 'place' }, pocket: { id: '2', takes: 'scanner' } },
    enter: [show('pocket')],
    choices: { stay: { to: 'lost' } },
  });
  await g.tap('shoe');
  await g.run(0.3);
  expect([words(), level.past.has('room/shoe')]).toEqual(['给谁穿', false]);
  // A wrong target is answered by the line named after both things, `shoe@scanner`, and leaves no
  // trace in `past`.
  await g.drag('shoe', 'scanner');
  await g.run(0.3);
  expect([words(), level.past.has('room/shoe')]).toEqual(['它没有脚', false]);
  await g.drag('shoe', 'place');
  await g.run(0.3);
  expect([words(), level.past.has('room/shoe')]).toEqual(['鞋', true]);
  await g.run(3);
  // Here the tool is carried and the clue stays put, but the entry in `past` still bears the
  // clue's key, `pocket`, and not the name of what was dragged.
  await g.drag('scanner', 'pocket');
  expect(level.past.has('room/pocket')).toBe(true);
});

test('whoever taps it again is told without trying', async () => {
  const { g, level } = await openStory({ clues: { shoe: { id: '1', onto: 'place' } }, to: 'lost' });
  await g.tap('shoe');
  expect(level.past.has('room/shoe')).toBe(false);
  // The first tap was only refused; the second one counts as finding the shoe although it was
  // never brought to the place.
  await g.tap('shoe');
  expect(level.past.has('room/shoe')).toBe(true);
});

test('two fingers on one clue do not end the search', async () => {
  const clues = { shoe: { id: '1', onto: 'place' }, scanner: '2' };
  const { g, level } = await openStory({ clues, choices: { stay: { to: 'lost' } } }, { listens: true });
  // Uses up the refusal, so that the next touch on the shoe finds it.
  await g.tap('shoe');
  const touch = (id: number, phase: 'start' | 'end') =>
    g.game.stage.touch.push({ id, phase, ...(level.find('shoe') as Node).toWorld() });
  // Both fingers are down before either is lifted, and their ids differ, so two separate touches
  // end on the same clue.
  touch(1, 'start');
  touch(2, 'start');
  await g.run(0.05);
  touch(1, 'end');
  touch(2, 'end');
  await g.run(6);
  // If the shoe had counted twice, it would have made up the two clues of this scene, and the
  // scanner could no longer be found. A set hides a double entry, so this tap is the real proof.
  await g.tap('scanner');
  expect([...level.past].sort()).toEqual(['room', 'room/scanner', 'room/shoe']);
});

test('a choice that lacks something says what, and can be made when that is done', async () => {
  const { g, words, level } = await openStory({
    rules: [{ on: 'shoe', done: 'dressed' }],
    choices: { stay: { tip: 'go', needs: ['dressed'], to: 'lost' } },
  });
  // Gives the choice time to come up; there are no clues here that it would have to wait for.
  await g.run(0.6);
  // The refusal is spoken by the line `go?`, made from the choice's tip `go`, and must not be
  // recorded, or the second tap could prove nothing.
  await g.tap('stay');
  await g.run(0.3);
  expect([words(), level.past.has('room/stay')]).toEqual(['先穿鞋', false]);
  await g.tap('shoe');
  await g.tap('stay');
  expect(level.past.has('room/stay')).toBe(true);
});
