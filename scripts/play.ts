/** Plays a level by hand without a browser, by eye alone: npm run play -- 21870, then a gesture a line. */
import fs from 'node:fs/promises';
import path from 'node:path';
import { createInterface } from 'node:readline';
import type { Point } from '../src/engine/core/geometry.ts';
import { atLevel } from '../src/testing/road.ts';
import { levelHost } from './levelHost.ts';
import { CACHE } from './paths.ts';
import { layersOf } from './sketch/layers.ts';
import { Painter } from './sketch/Painter.ts';
import { Stock } from './sketch/Stock.ts';
import { folderOf } from './sketch/sketchLevel.ts';
import { SCREEN } from './sketch/startSheet.ts';

const USAGE = `usage: npm run play -- <stage> [name]
Then a gesture a line, in pixels of the picture:
  tap x y           drag x y x y …    hold x y seconds
  pinch x y scale   wait seconds      quit`;

/** Pixels for one design unit. */
const SCALE = 0.8;
/** Seconds after a gesture in which its answer is seen and the next one thought of; what the picture shows then is what a finger meets. */
const ANSWERED = 3;
const GLANCE = 0.3;

export async function main([stage, name = `play-${stage}`]: string[]): Promise<number> {
  if (!stage || !/^-?\d+$/.test(stage)) {
    console.error(USAGE);
    return 2;
  }
  const found = folderOf(Number(stage));
  const g = await atLevel(found.id, await levelHost(found));
  const painter = new Painter(new Stock());
  const file = path.join(CACHE, 'shots', `${name}.png`);
  const { history } = g.host.sound;
  let heard = 0;
  const over = () => (g.events('winShown').length ? 'won' : g.events('lost').length ? 'lost' : undefined);

  let layers = layersOf(g.game.stage.root);
  /** Once the level is over, its last picture stays: what comes then belongs to the shell. */
  const pass = async (seconds: number): Promise<void> => {
    for (let left = seconds; left > 0 && !over(); left -= GLANCE) {
      layers = layersOf(g.game.stage.root);
      await g.run(Math.min(left, GLANCE));
    }
    if (!over()) layers = layersOf(g.game.stage.root);
  };

  /** Tells what was said, and shows what is seen now. */
  const show = async (): Promise<void> => {
    for (const { folder, name: one } of history.slice(heard))
      console.log(folder === undefined ? `said: ${one}` : `heard: ${one}`);
    heard = history.length;
    const sheet = await painter.paint(layers, { view: SCREEN, scale: SCALE, colour: 0xffffff });
    await fs.writeFile(file, await sheet.png());
    console.log(`${over() ?? 'seen'}: ${file}`);
  };

  const place = (x = 0, y = 0): Point => ({ x: SCREEN.x + x / SCALE, y: SCREEN.y + SCREEN.height - y / SCALE });
  const gesture = async (word: string, values: readonly number[]): Promise<void> => {
    const [x, y, more = 1] = values;
    const at = place(x, y);
    if (word === 'wait') await pass(x ?? 1);
    else if (word === 'tap') await g.stroke([at], 0.05);
    else if (word === 'hold') await g.stroke([at], more);
    else if (word === 'pinch') await g.spread(at, more);
    else if (word === 'drag') {
      const points = values.flatMap((_, i) => (i % 2 ? [] : [place(values[i], values[i + 1])]));
      await g.stroke(points, 0.25 * points.length);
    } else console.log(USAGE);
  };

  await fs.mkdir(path.dirname(file), { recursive: true });
  await pass(ANSWERED);
  await show();
  for await (const line of createInterface({ input: process.stdin })) {
    const [word = '', ...values] = line.trim().split(/[\s,]+/);
    if (word === 'quit') break;
    await gesture(word, values.map(Number)).catch((error: unknown) => console.log(String(error)));
    await pass(ANSWERED);
    await show();
    if (over()) break;
  }
  return 0;
}
