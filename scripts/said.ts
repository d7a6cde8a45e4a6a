/** What the levels say already: npm run said -- 核桃; without a word, turns and titles that two levels share. */
import { levelFolders, textsOf } from '../src/testing/levels.ts';

interface Saying {
  id: number;
  /** 'title', 'task', 'name 3', 'line won 严丽'. */
  where: string;
  text: string;
}

export async function main(words: string[]): Promise<number> {
  const sayings = (await Promise.all(levelFolders.map(sayingsOf))).flat();
  if (!words.length) return listShared(sayings);
  const found = sayings.filter(({ text }) => words.some((word) => text.includes(word)));
  for (const { id, where, text } of found) console.log(`${id}  ${where}: ${text}`);
  if (!found.length) console.log(`nobody has said ${words.join(' or ')} yet`);
  return 0;
}

async function sayingsOf(folder: (typeof levelFolders)[number]): Promise<Saying[]> {
  const texts = await textsOf(folder);
  if (!texts) return [];
  const { title, task, tips, answer, names = {}, buttons = {}, lines = {} } = texts;
  const all: [where: string, text: string][] = [
    ['title', title],
    ['task', task],
    ...Object.entries(names).map(([key, text]): [string, string] => [`name ${key}`, text]),
    ...Object.entries(buttons).map(([key, text]): [string, string] => [`button ${key}`, text]),
    ...Object.entries(lines).map(([key, [who, text]]): [string, string] => [`line ${key} ${who}`, text]),
    ...tips.map(({ id, tips: text }): [string, string] => [`tip ${id}`, text]),
    ['answer', answer],
  ];
  return all.map(([where, text]) => ({ id: folder.id, where, text }));
}

/** A joke lives once: the last words of a line are its turn. Those that say most come first. */
function listShared(sayings: readonly Saying[]): number {
  const byTurn = new Map<string, Saying[]>();
  for (const saying of sayings) {
    if (!/^(line|title)/.test(saying.where)) continue;
    const turn =
      saying.text
        .split(/[，。！？…：、,.!?]+/)
        .filter(Boolean)
        .at(-1) ?? '';
    if ([...turn].length >= SHORTEST) byTurn.set(turn, [...(byTurn.get(turn) ?? []), saying]);
  }
  let shared = 0;
  for (const [turn, same] of [...byTurn].sort(([one], [other]) => other.length - one.length)) {
    if (new Set(same.map(({ id }) => id)).size < 2) continue;
    shared++;
    console.log(`${turn}\n${same.map(({ id, where, text }) => `  ${id}  ${where}: ${text}`).join('\n')}`);
  }
  console.log(shared ? `${shared} turns are told in two levels or more` : 'no turn is told twice');
  return shared ? 1 : 0;
}

/** Shorter ones are everyday words. */
const SHORTEST = 3;
