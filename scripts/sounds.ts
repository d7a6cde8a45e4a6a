/** Measures what players hear, since nobody listens to everything after each change: a table of value, limit and verdict. */
import fs from 'node:fs';
import path from 'node:path';
import { bakeSoundFile, listSounds } from '../kit/sound/bake/bake.ts';
import { measure } from '../kit/sound/bake/measures.ts';
import { renderSound } from '../kit/sound/bake/render.ts';
import { effects } from '../kit/sound/effects.ts';
import { levelFolders, levelScenes } from '../kit/sound/levelScenes.ts';
import { levelMusic } from '../kit/sound/moods.ts';
import type { LevelTexts } from '../src/common/contract.ts';
import { voicesOf } from '../src/common/level/people.ts';
import { differ } from '../src/engine/audio/speakers.ts';
import { judge } from './bench/judge.ts';
import type { Measure } from './bench/measure.ts';
import { launchBrowser } from './chromium.ts';
import { serveSources } from './sourceServer.ts';

/**
 * Each name is looked up in effects; one without a recipe still gets a row, with NaN as its value,
 * instead of dropping out of the table.
 */
const REWARDS = ['right', 'reward', 'win', 'lose', 'sneak', 'cheer'];
const TAPS = ['click', 'back', 'tab', 'toggle', 'pick', 'drop', 'tick', 'count', 'locked', 'coin'];

/**
 * The groups run one after another, and judge gets all rows at once; the browser is needed only by
 * the last group.
 */
export async function main(): Promise<number> {
  return judge([...(await rewards()), ...tunes(), ...(await speakers()), ...(await heard())]);
}

/**
 * Only the first channel of each rendered effect is measured. The low share is turned into per
 * cent, so 0.25 becomes 25 against the limit of 40.
 */
async function rewards(): Promise<Measure[]> {
  const measures: Measure[] = [];
  for (const name of REWARDS) {
    const recipe = effects[name];
    const [samples] = recipe ? await renderSound(recipe, name) : [];
    const value = samples ? measure(samples).low * 100 : Number.NaN;
    measures.push({ what: `'${name}' below 300 Hz`, value, limit: 40, unit: '%' });
  }
  return measures;
}

/** How the levels share the tunes, in the order in which they are played. */
function tunes(): Measure[] {
  // Comparing neighbours below needs the playing order, so sorting by place comes first.
  const scenes = levelScenes().sort((a, b) => a.place - b.place);
  const music = levelMusic(scenes);
  // Whatever follows the first plus sign is cut off, so 'stroll+a' and 'stroll' count as the same
  // tune.
  const played = scenes.map(({ stage }) => music.get(stage)?.replace(/\+.*/, '') ?? '');
  const uses = [...new Set(played)].map((tune) => [played.filter((other) => other === tune).length, tune] as const);
  const [most = 0, tune = ''] = uses.sort(([a], [b]) => b - a)[0] ?? [];
  // With 31 levels one tune may serve ceil(31 / 15) = 3 of them. The last level has no successor
  // to equal, so it never counts as a neighbour.
  return [
    { what: 'tunes in levels', value: uses.length },
    { what: `levels that share a tune, at most (${tune})`, value: most, limit: Math.ceil(scenes.length / 15) },
    { what: 'neighbours with the same tune', value: played.filter((one, i) => one === played[i + 1]).length, limit: 0 },
  ];
}

/** Who speaks in the same level must be told apart by pitch or by throat. */
async function speakers(): Promise<Measure[]> {
  let alike = 0;
  for (const folder of levelFolders().values()) {
    const file = path.join(folder, 'texts.ts');
    if (!fs.existsSync(file)) continue;
    const { default: texts } = (await import(/* @vite-ignore */ file)) as { default: LevelTexts };
    const voices = [...voicesOf(Object.values(texts.lines ?? {}).map(([speaker]) => speaker)).values()];
    // Each voice is compared only with those after it, so a pair counts once: three voices that
    // are all alike add 2.
    alike += voices.filter((one, i) => voices.slice(i + 1).some((other) => !differ(one, other))).length;
  }
  return [{ what: 'speakers who sound like another one of their level', value: alike, limit: 0 }];
}

/** What comes out of the browser, decoder, mixer and all. */
async function heard(): Promise<Measure[]> {
  const list = await listSounds('common');
  // The page fetches sounds as finished files, so each one is baked before its name is handed on.
  const fileOf = async (name: string) => {
    const file = list[name]?.parts[0]?.file ?? '';
    await bakeSoundFile(file);
    return file;
  };
  const server = await serveSources();
  const browser = await launchBrowser();
  const page = await browser.newPage();
  await page.goto(server.address);
  // The call is built as source text for the page: ask('hearMusic', 'a', 'level') runs
  // ear.hearMusic(...["a","level"]) there, with JSON quoting the arguments.
  const ask = async (call: string, ...args: string[]) =>
    (await page.evaluate(
      `import('/scripts/sounds/inPage.ts').then((ear) => ear.${call}(...${JSON.stringify(args)}))`,
    )) as number;
  // Gives two rows: the loudness itself, without a limit, and its distance from the wanted value,
  // which catches too loud and too quiet alike. With -20.5 heard and -22 wanted, the distance is
  // 1.5.
  const near = (what: string, value: number, wanted: number, room: number): Measure[] => [
    { what: `${what}, LUFS`, value },
    { what: `  beside its ${wanted}`, value: Math.abs(value - wanted), limit: room, unit: 'dB' },
  ];
  const measures = [
    ...near('music of the menus', await ask('hearMusic', await fileOf('tune:menu'), 'shell'), -18.6, 1.5),
    ...near('music of a level', await ask('hearMusic', await fileOf('tune:stroll'), 'level'), -22, 1.5),
    ...near('a tap', await ask('hearSound', await fileOf('click')), -21, 2),
    ...near('a find', await ask('hearSound', await fileOf('suc')), -15, 2),
    ...near('a spoken line', await ask('hearLine'), -15, 2.5),
  ];
  for (const name of TAPS)
    measures.push({
      what: `first stroke of '${name}'`,
      value: await ask('strokeOf', await fileOf(name)),
      limit: 10,
      unit: 'ms',
    });
  await browser.close();
  await server.close();
  return measures;
}
