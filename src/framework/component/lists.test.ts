/*
 * Runs the light, the paged list and the recycling list in an opened game and checks what they
 * show. Each test builds a prefab, adds it to the stage's root, drives it by ticks, events, calls
 * or taps, and reads the result back from the nodes.
 */
import { expect, it } from 'vitest';
import { Label } from '../../engine/parts/Label.ts';
import { ScrollView } from '../../engine/parts/ScrollView.ts';
import { Component } from '../../engine/scene/Component.ts';
import { has, instantiate, label, mask, node, ref } from '../../engine/scene/prefab.ts';
import { openGame } from '../../testing/play.ts';
import { Paging } from './Paging.ts';
import { RecycleScroll } from './RecycleScroll.ts';
import { WaveLight } from './WaveLight.ts';

/** Writes what it shows on its node. */
class Card extends Component {
  /**
   * Having this method is what makes Paging pick the component in a slot; RecycleScroll ignores it
   * and uses its callback.
   */
  initView(index: number, item: string): void {
    this.node.data.shown = `${index}${item}`;
  }
}

it('a light runs over a picture and back', () => {
  const { game } = openGame();
  const root = instantiate(node('picture', { size: [200, 100] }, [has(WaveLight, { speed: 2 })]));
  game.stage.root.addChild(root);
  const places: number[] = [];
  for (let i = 0; i < 10; i++) {
    game.stage.tick(0.25);
    places.push(root.child('waveLight/light')?.x ?? Number.NaN);
  }
  // A tick moves the light by 0.25 * 2 = 0.5 widths, 100 units, and places it before the time
  // advances, hence -100 first. The turn needs a time beyond 1.5, so the light still reaches 2.0,
  // which is 300.
  expect(places).toEqual([-100, 0, 100, 200, 300, 200, 100, 0, -100, -200]);
});

it('pages of six slots', () => {
  const { game } = openGame();
  const slots = Array.from({ length: 6 }, (_, i) => node(`slot${i}`, {}, [has(Card)]));
  const list = node('list', {}, [has(Paging, { pageLabel: ref('label') })], ...slots);
  const root = instantiate(node('root', {}, label('label', ''), list));
  game.stage.root.addChild(root);
  const paging = root.child('list')?.get(Paging) as Paging;
  // Hidden slots are left out, since they keep the text of an earlier page.
  const shown = () => paging.node.children.flatMap((slot) => (slot.active ? [slot.data.shown] : [])).join(' ');
  const text = () => `${root.child('label')?.get(Label)?.text} ${shown()}`;

  expect(shown()).toBe('');
  paging.initView([...'abcdefg']);
  expect(text()).toBe('1/2 0a 1b 2c 3d 4e 5f');
  // Seven items in six slots give a last page of 1/6, so page 0 may turn and page 1 may not.
  game.channel.emit('nextPage');
  expect(text()).toBe('2/2 6g');
  paging.nextPage();
  paging.jumpPage(99);
  expect(text()).toBe('2/2 6g');
  for (const page of [0, -3, Number.NaN]) {
    paging.jumpPage(page);
    expect(paging.page).toBe(1);
  }
  // Twelve items fill two pages exactly, so the second turn must not open an empty third.
  paging.initView([...'abcdefabcdef']);
  paging.nextPage();
  paging.nextPage();
  expect(text()).toBe('2/2 6a 7b 8c 9d 10e 11f');
  paging.initView([]);
  paging.jumpPage(2);
  expect(text()).toBe('1/1 ');
});

it('a long list scrolls with a handful of rows', async () => {
  const g = openGame();
  const row = node('row', { size: [300, 90] }, [has(Card)]);
  const content = node('content', { size: [300, 0], anchor: [0.5, 1] }, row);
  const window = mask('window', { size: [300, 500] }, content);
  const root = instantiate(
    node('list', { size: [300, 500] }, [has(ScrollView), has(RecycleScroll, { spacing: 10 })], window),
  );
  g.game.stage.root.addChild(root);
  const list = root.get(RecycleScroll) as RecycleScroll;
  const scroll = root.get(ScrollView) as ScrollView;
  const drawn: number[] = [];
  list.onItemRender = (index, node) => {
    drawn.push(index);
    node.name = `row ${index}`;
  };
  const clicked: number[] = [];
  list.onItemClicked = (index) => clicked.push(index);
  // Set after the callbacks, because the setter fills the rows at once. With a pitch of 90 + 10 it
  // makes 500 / 100 + 1 = 6 rows.
  list.numItems = 400;
  await g.run(0.1);
  /** Rows that a player sees, from top to bottom. */
  const seen = () =>
    (root.find('content')?.children ?? [])
      .filter((one) => one.active && Math.abs(one.toWorld().y) < 295)
      .sort((a, b) => b.toWorld().y - a.toWorld().y)
      .map((one) => one.name);
  expect(seen()).toEqual([0, 1, 2, 3, 4].map((i) => `row ${i}`));
  await g.tap('row 3');
  drawn.length = 0;
  scroll.scrollTo(1);
  await g.run(0.1);
  expect(seen()).toEqual([395, 396, 397, 398, 399].map((i) => `row ${i}`));
  // Six rows are enough for the new place; the items skipped on the way are not drawn.
  expect(drawn.length).toBeLessThan(8);
  await g.tap('row 399');
  expect(clicked).toEqual([3, 399]);
  // The six rows remain, but those with an index of 2 or more are switched off.
  list.numItems = 2;
  await g.run(0.1);
  expect(seen()).toEqual(['row 0', 'row 1']);
});
