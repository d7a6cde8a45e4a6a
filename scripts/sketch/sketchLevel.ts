/** Opens a level in the game without a screen, plays it, and draws what a player would have seen. */
import fs from 'node:fs/promises';
import path from 'node:path';
import { User } from '../../src/framework/services.ts';
import { levelFolders, solutionOf } from '../../src/testing/levels.ts';
import { atLevel } from '../../src/testing/road.ts';
import { levelHost } from '../levelHost.ts';
import type { Canvas } from './Canvas.ts';
import { movesSheet } from './movesSheet.ts';
import { Painter } from './Painter.ts';
import { Stock } from './Stock.ts';
import { startSheet } from './startSheet.ts';

export interface SketchOptions {
  /** '+node' shows a node, '-node' hides one. */
  switches: readonly string[];
  isQuick: boolean;
  /** Where the pictures go. */
  folder: string;
}

export async function sketchLevel(
  number: number,
  { switches, isQuick, folder }: SketchOptions,
): Promise<{ files: string[]; faults: string[] }> {
  const found = levelFolders.find(({ id }) => Math.abs(id) === Math.abs(number));
  if (!found) return { files: [], faults: ['there is no such level'] };
  const stageID = found.id;
  const host = await levelHost(found);
  const open = () => atLevel(stageID, host);
  const g = await open();
  await g.run(1.5);
  const levelNow = () => User.getTempData('levelContent');
  const level = levelNow();
  if (!level) return { files: [], faults: ['it does not open'] };
  const faults: string[] = [];
  for (const word of switches) {
    const node = g.node(word.slice(1));
    if (node) node.active = word.startsWith('+');
    else faults.push(`there is no '${word.slice(1)}'`);
  }
  const painter = new Painter(new Stock());
  const sheet = await startSheet({ root: g.game.stage.root, level }, painter);
  const files: string[] = [];
  const keep = async (name: string, canvas: Canvas) => {
    const file = path.join(folder, `${stageID}-${name}.png`);
    await fs.writeFile(file, await canvas.png());
    files.push(file);
  };
  await keep('sketch', sheet);
  faults.push(...g.complaints);
  if (isQuick) return { files, faults };
  const { win, lose = [] } = await solutionOf(found);
  const lists = [['win', win] as const, ...lose.map((moves, i) => [`lose${i + 1}`, moves] as const)];
  for (const [name, moves] of lists) {
    // The level is open already, and nobody has touched it.
    const played = name === 'win' && !switches.length ? g : await open();
    if (played !== g) await played.run(0.5);
    const { sheet: shown, fault } = await movesSheet(played, levelNow, moves, painter);
    await keep(name, shown);
    if (fault) faults.push(`${name}: ${fault}`);
    faults.push(...played.complaints.filter((one) => !faults.includes(one)));
  }
  return { files, faults };
}
