/** Opens a level in the game without a screen, plays it, and draws what a player would have seen. */
import fs from 'node:fs/promises';
import path from 'node:path';
import type { SceneLevel } from '../../src/common/level/SceneLevel.ts';
import type { Node } from '../../src/engine/scene/Node.ts';
import { User } from '../../src/framework/services.ts';
import { type LevelFolder, levelFolders, solutionOf } from '../../src/testing/levels.ts';
import type { Played } from '../../src/testing/play.ts';
import { atLevel } from '../../src/testing/road.ts';
import { levelHost } from '../levelHost.ts';
import type { Canvas } from './Canvas.ts';
import { type Layer, layersOf } from './layers.ts';
import { momentsSheet, VIEW } from './momentsSheet.ts';
import type { Painter } from './Painter.ts';
import { pairSheet } from './pairSheet.ts';
import { SCREEN, startSheet } from './startSheet.ts';
import { type Moment, type Watched, watch } from './watch.ts';

export interface SketchOptions {
  /** '+node' shows a node, '-node' hides one. */
  switches: readonly string[];
  isQuick: boolean;
  /** No word is seen in any picture: only those that judges look at are drawn. */
  isBare: boolean;
  /** Where the pictures go. */
  folder: string;
}

/** Pixels for one design unit in a pair: large enough for what thumbnails hide. */
const LARGE = 0.84;
/** The same on a board with other levels. */
const SMALL = 0.5;
/** Pictures of an ending. */
const FRAMES = 6;
/** Seconds after which what pops up at the start stands. */
const SETTLED = 1.5;
/** The longest opening. */
const OPENING = 20;

const levelNow = () => User.getTempData('levelContent');

export function folderOf(number: number): LevelFolder {
  const found = levelFolders.find(({ id }) => Math.abs(id) === Math.abs(number));
  if (!found) throw new Error('there is no such level');
  return found;
}

/** The game at the level's start. */
async function open(folder: LevelFolder): Promise<Played> {
  const g = await atLevel(folder.id, await levelHost(folder));
  await g.run(SETTLED);
  return g;
}

/** Lets an opening pass, until the player may act: only then lists and replies are there, and the picture is as it stays. */
async function untilTurn(g: Played, { components: [level] }: Node): Promise<void> {
  const { phase } = (level ?? {}) as Partial<SceneLevel>;
  if (!phase || phase.isOpen) return;
  // Some wait for a tap on their rules.
  await g.until(() => phase.isOpen, OPENING).catch(() => {});
  await g.run(SETTLED);
}

export async function sketchLevel(
  number: number,
  painter: Painter,
  { switches, isQuick, isBare, folder }: SketchOptions,
): Promise<{ files: string[]; faults: string[] }> {
  const found = folderOf(number);
  const g = await open(found);
  const level = levelNow();
  if (!level) return { files: [], faults: ['it does not open'] };
  const faults: string[] = [];
  for (const word of switches) {
    const node = g.node(word.slice(1));
    if (node) node.active = word.startsWith('+');
    else faults.push(`there is no '${word.slice(1)}'`);
  }
  const files: string[] = [];
  const keep = async (name: string, canvas: Canvas) => {
    const file = path.join(folder, `${found.id}-${name}${isBare ? '-bare' : ''}.png`);
    await fs.writeFile(file, await canvas.png());
    files.push(file);
  };
  const { root } = g.game.stage;
  const start = layersOf(root);
  if (!isBare) {
    await untilTurn(g, level);
    await keep('sketch', await startSheet({ root, level }, painter));
  }
  faults.push(...g.complaints);
  if (isQuick) return { files, faults };

  const { won, faults: more } = await playWin(found, await open(found));
  faults.push(...more.filter((one) => !faults.includes(one)));
  await keep(
    'pair',
    await pairSheet({ title: String(found.id), start, last: won.last.layers }, painter, SCREEN, LARGE),
  );
  const frames = evenly(won.ending, FRAMES);
  await keep('ending', await momentsSheet(frames, painter, { scale: 0.6, columns: 3, isMute: isBare }));
  if (isBare) return { files, faults };
  await keep('win', await momentsSheet(won.steps, painter));
  const { lose = [] } = await solutionOf(found);
  for (const [i, moves] of lose.entries()) {
    const played = await open(found);
    const { steps, fault } = await watch(played, levelNow, moves);
    await keep(`lose${i + 1}`, await momentsSheet(steps, painter));
    if (fault) faults.push(`lose${i + 1}: ${fault}`);
    faults.push(...played.complaints.filter((one) => !faults.includes(one)));
  }
  return { files, faults };
}

/** A level's start and last picture for a board. */
export async function sketchPair(number: number, painter: Painter): Promise<{ sheet: Canvas; faults: string[] }> {
  const found = folderOf(number);
  const g = await open(found);
  const start: readonly Layer[] = layersOf(g.game.stage.root);
  const { won, faults } = await playWin(found, g);
  const pair = { title: String(found.id), start, last: won.last.layers };
  return { sheet: await pairSheet(pair, painter, VIEW, SMALL), faults };
}

/** Plays the solution with time to look at each answer; a level that does not wait for that is played as fast as a player can. */
async function playWin(found: LevelFolder, g: Played): Promise<{ won: Watched; faults: string[] }> {
  const { win } = await solutionOf(found);
  const slow = await watch(g, levelNow, win);
  if (slow.over === 'won' && !slow.fault) return { won: slow, faults: g.complaints };
  const again = await open(found);
  const won = await watch(again, levelNow, win, 0);
  const fault = won.fault ?? (won.over === 'won' ? undefined : `the level is ${won.over ?? 'not over'}`);
  return { won, faults: [...again.complaints, ...(fault ? [`win: ${fault}`] : [])] };
}

/** So many of the moments, the first and the last among them, with what is said from each to the next. */
function evenly(moments: readonly Moment[], count: number): (Moment & { title: string })[] {
  const places = Array.from({ length: count }, (_, i) => Math.round((i * (moments.length - 1)) / (count - 1)));
  const start = moments[0]?.time ?? 0;
  return places.flatMap((place, i) => {
    const moment = moments[place];
    if (!moment) return [];
    const lines = moments.slice(i ? (places[i - 1] ?? 0) + 1 : place, place + 1).flatMap((one) => one.lines);
    return [{ ...moment, lines, title: `${(moment.time - start).toFixed(1)} s` }];
  });
}
