/** What becomes of a card that is let go: only what is seen takes it, in its own place, and a refusal tells something. */
import { expect, test } from 'vitest';
import { instantiate, sprite } from '../../engine/scene/prefab.ts';
import { levelOf } from '../../gameScript/screen/Game/LevelHost.ts';
import { openGame, openLevel } from '../../testing/play.ts';
import type { Move } from '../contract.ts';
import { pull } from '../hands/pull.ts';
import type { SceneLevel } from '../level/SceneLevel.ts';
import { type PlaceListOptions, placeScene, spot } from './index.ts';
import type { PlaceListLevel } from './PlaceListLevel.ts';

/**
 * Keys join the reason, the card and, after '@', what it was dropped on. The gaps matter as much
 * as the entries: without a 'not3' or 'not1@sun', the tests can see what is said when no line fits
 * exactly.
 */
const LINES = {
  not2: '不是这儿',
  'not1@2': '铃铛不用轮子',
  soon2: '先有轮子',
  late: '晚了',
  sun: '我每天都来',
  'not2@sun': '白天不按铃',
  won: '走',
};

/** A wheel and a bell, and a sun that is innocent; picture and cards are plain sheets. */
async function openYard(options: PlaceListOptions) {
  const g = openGame();
  const yard = placeScene({
    id: -21870,
    level: options,
    texts: {
      title: '',
      task: '',
      tips: [],
      answer: '',
      names: { 1: '轮子', 2: '车铃', 3: '漆' },
      lines: Object.fromEntries(Object.entries(LINES).map(([name, text]) => [name, ['严丽', text] as const])),
    },
    innocent: [sprite('common/card=sun', { at: spot(700, 200), size: [90, 90] })],
    places: {
      1: { at: [300, 600], as: 'common/card' },
      2: { at: [600, 600], as: 'common/card' },
      // Low in the picture, and behind the tray.
      3: { at: [500, 760], as: 'common/card' },
    },
  });
  const root = instantiate(yard);
  g.game.stage.root.addChild(root);
  const level = levelOf(root) as PlaceListLevel;
  await g.run(0.05);
  level.shellReady();
  await g.until(() => level.isReady === true);
  await g.run(0.5);
  const play = (...moves: Move[]) => g.play(moves, () => root);
  return {
    g,
    // Whichever card the shuffle put first, so a test using it must not depend on its id.
    card: () => level.dict.nodeList?.find('content')?.children[0]?.find('imgIcon'),
    play,
    tap: (name: string) => g.tap(name),
    // A place is hidden when the level gets ready and shown once its card settles. A missing place
    // gives undefined, which fails a check for false as well as one for true.
    stands: (id: string) => level.find('imgNode')?.child(id)?.active,
    // Lines are found in the sound history by their text; effects and other sounds drop out, while
    // order and repeats stay.
    said: () => g.host.sound.history.flatMap(({ name }) => (Object.values(LINES).includes(name) ? [name] : [])),
  };
}

test('a card belongs to its own place, after what it needs, and says so elsewhere', async () => {
  const { play, stands, said } = await openYard({ items: { 1: {}, 2: { needs: ['1'] }, 3: { unless: ['1'] } } });
  // Wrong place: nothing is written for 'not2@1', so the plain 'not2' is heard.
  await play(pull('2', '1'));
  // Right place, but '1' is not done yet, so the card is refused with 'soon2' and its place stays
  // hidden.
  await play(pull('2', '2'));
  expect([stands('2'), said()]).toEqual([false, ['不是这儿', '先有轮子']]);
  // The order counts: settling 1 marks it as done, and only then does 2 pass its needs.
  await play(pull('1', '1'), pull('2', '2'));
  expect([stands('1'), stands('2')]).toEqual([true, true]);
});

test('a card that is tapped, or pulled down into its tray, shows that it wants to go up', async () => {
  const { g, card } = await openYard({ items: { 1: {}, 2: {} } });
  const icon = card();
  if (!icon) throw new Error('there is no card');
  const at = icon.toWorld();
  // No movement is a tap; -40 is a pull downwards, as y grows upwards here.
  for (const way of [0, -40]) {
    const home = icon.y;
    await g.stroke([at, { x: at.x, y: at.y + way }], 0.1);
    await g.run(0.1);
    expect(icon.y).toBeGreaterThan(home + 10);
    await g.run(0.5);
    // Exactly home again, or the second pass would start from a shifted card.
    expect(icon.y).toBe(home);
  }
});

test('whoever is given what is not theirs says so themselves', async () => {
  const { g, level } = await openLevel(-24266);
  const said = () => g.host.sound.history.map(({ name }) => name);
  await g.run(0.5);
  await g.play([pull('21', 'nv3')], () => level);
  // The history is unfiltered here and holds other sounds too, hence a search instead of an exact
  // list.
  expect(said()).toContain('还来？昨晚就是它说“再修一点”');
  await g.play([pull('13', 'nv1')], () => level);
  expect(said()).toContain('这个能玩吗？不能玩我不背');
});

test('what the tray hides takes nothing', async () => {
  const { play, stands } = await openYard({ items: { 1: {}, 2: {}, 3: {} } });
  // The drop is aimed at the card's own place, so only the tray in front of it can be the reason
  // for refusal.
  await play(pull('3', '3'));
  expect(stands('3')).toBe(false);
});

test('what is innocent says so, to a finger as to a card', async () => {
  const { play, tap, said } = await openYard({ items: { 1: {}, 2: {}, 3: {} } });
  // The tap is answered through the gesture rows, the card below through the refusal of a drop;
  // both must find the sun.
  await tap('sun');
  await play(pull('2', 'sun'));
  expect(said()).toEqual(['我每天都来', '白天不按铃']);
  // Card 1 has no line of its own for the sun, so the sun's general one is said again.
  await play(pull('1', 'sun'));
  expect(said().at(-1)).toBe('我每天都来');
});

test('the place of another thing has an answer for one card', async () => {
  const { play, said } = await openYard({ items: { 1: {}, 2: {}, 3: {} } });
  // Card 1 finds 'not1@2'; card 3 has neither 'not3@2' nor 'not3' and goes back in silence, which
  // leaves one line.
  await play(pull('1', '2'), pull('3', '2'));
  expect(said()).toEqual(['铃铛不用轮子']);
});

test('on a page, who has a bubble of their own speaks there', async () => {
  const { g, component } = await openLevel(-22281);
  await g.run(0.5);
  const open = () => ['caller0', 'page0/dialog'].map((name) => (component as SceneLevel).find(name)?.active);
  expect(open()).toEqual([true, false]);
});

test('what comes first does not tremble where a line speaks of it', async () => {
  const { g, component } = await openLevel(-23880);
  const level = component as SceneLevel;
  await g.run(0.5);
  const scarf = level.find('p2');
  const moves = async (...steps: string[]) => {
    const angle = scarf?.angle;
    level.urge(scarf, steps);
    await g.run(0.1);
    // Without a scarf both angles are undefined and this is false, so the second expectation fails
    // too.
    return scarf?.angle !== angle;
  };
  // The still case runs first: a tremble left over from the other call would turn the scarf during
  // its measurement.
  expect([await moves('p1'), await moves('nothing')]).toEqual([false, true]);
});
