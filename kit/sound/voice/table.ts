/** Makes the table by which the game's voice knows how each character sounds. */
import { readdirSync } from 'node:fs';
import fs from 'node:fs/promises';
import path from 'node:path';
import { ROOT } from '../../../scripts/paths.ts';
import { writeWhole } from '../../bake/render.ts';
import { codesOf } from './pinyin.ts';

/** Code to all characters that sound so. A character with several readings gets the one it has most often in these texts. */
function voiceTable(texts: Iterable<string>): Record<string, string> {
  const counts = new Map<string, Map<string, number>>();
  for (const text of texts)
    for (const [run] of text.matchAll(/\p{Script=Han}+/gu)) {
      const codes = codesOf(run);
      for (const [i, character] of [...run].entries()) {
        const code = codes[i];
        if (!code) continue;
        const readings = counts.get(character) ?? new Map<string, number>();
        readings.set(code, (readings.get(code) ?? 0) + 1);
        counts.set(character, readings);
      }
    }
  const table: Record<string, string> = {};
  for (const [character, readings] of [...counts].sort(([a], [b]) => (a < b ? -1 : 1))) {
    const [[code] = ['']] = [...readings].sort(([, a], [, b]) => b - a);
    table[code] = (table[code] ?? '') + character;
  }
  return table;
}

/** Writes the table for every text of the game. */
export async function writeVoiceTable(target: string): Promise<void> {
  const source = path.join(ROOT, 'src');
  const files = readdirSync(source, { recursive: true, encoding: 'utf8' }).filter((file) =>
    /(?<!\.test)\.ts$/.test(file),
  );
  const texts = await Promise.all(files.map((file) => fs.readFile(path.join(source, file), 'utf8')));
  await writeWhole(target, JSON.stringify(voiceTable(texts)));
}
