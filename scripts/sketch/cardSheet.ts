/** Cards of levels as the stage list shows them; no level is opened for that. */
import { Label } from '../../src/engine/parts/Label.ts';
import { Sprite } from '../../src/engine/parts/Sprite.ts';
import type { Node } from '../../src/engine/scene/Node.ts';
import { instantiate } from '../../src/engine/scene/prefab.ts';
import { stageItem } from '../../src/gameScript/item/StageItem/prefab.ts';
import { rowOf, textsOf } from '../../src/testing/levels.ts';
import { openGame } from '../../src/testing/play.ts';
import { makeFile } from '../makeAssets.ts';
import type { Canvas } from './Canvas.ts';
import { layersOf } from './layers.ts';
import { momentsSheet } from './momentsSheet.ts';
import type { Painter } from './Painter.ts';
import { folderOf } from './sketchLevel.ts';

/** The card, and the badge at its corner. */
const VIEW = { x: -172, y: -138, width: 360, height: 290 };
/** As fine as the card's picture is made. */
const SCALE = 1.5;
/**
 * From a level's tag to the name of the card's child that shows it; the two differ for `horror`.
 */
const BADGES = { new: 'new', hot: 'hot', horror: 'terror' } as const;

export async function cardSheet(
  stages: readonly number[],
  painter: Painter,
): Promise<{ sheet: Canvas; faults: string[] }> {
  // One game holds all cards, so its complaints cover the whole sheet and are not sorted by card.
  const g = openGame({ prepare: makeFile });
  const cards: { card: Node; title: string }[] = [];
  for (const [i, stage] of stages.entries()) {
    const folder = folderOf(stage);
    // The sign of the id is dropped: -12 and 12 both lead to `f12`.
    const pictures = `f${Math.abs(folder.id)}`;
    const card = instantiate(stageItem(i));
    g.game.stage.root.addChild(card);
    const title = card.child('title')?.get(Label);
    // A level without texts gets an empty title, so that the prefab's own text does not stay on
    // the card.
    if (title) title.text = (await textsOf(folder))?.title ?? '';
    const picture = card.child('img')?.get(Sprite);
    if (picture) picture.source = `${pictures}/banner`;
    const tag = (await rowOf(folder))?.tag;
    const badge = tag && card.child(BADGES[tag]);
    if (badge) badge.active = true;
    // The picture itself, as the game loads it.
    const list = await g.host.assets.pictures(pictures);
    await makeFile(`${pictures}/${list.pages[list.pictures.banner?.page ?? -1]}`);
    cards.push({ card, title: String(folder.id) });
  }
  // Layers are collected only after this run, so titles, pictures and badges have to be set before
  // it to be on the sheet.
  await g.run(0.5);
  // Cards are given no places of their own in the stage, so layers are taken card by card and each
  // becomes a picture of its own, all with the same view.
  const moments = cards.map(({ card, title }) => ({ title, layers: layersOf(card), lines: [], time: 0 }));
  // Three cards stand in three columns, nine in rows of four.
  const columns = Math.min(cards.length, 4);
  const sheet = await momentsSheet(moments, painter, { scale: SCALE, columns, view: VIEW, isMute: true });
  return { sheet, faults: g.complaints };
}
