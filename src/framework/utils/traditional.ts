/** Traditional characters for simplified ones, one for one and without context. Loaded only by players who read them. */
import published from 'opencc-js/dict/STCharacters';

/** Where the game's texts read differently from the published table: each simplified character with its partner. */
const OURS = ['面麵', '着著', '历曆', '钟鍾', '闲閑', '尝嚐', '台台'];

const table = new Map<string, string>();
for (const entry of published.split('|')) {
  const [simplified, traditional] = entry.split(' ');
  if (simplified && traditional) table.set(simplified, traditional);
}
for (const [simplified, traditional] of OURS) if (simplified && traditional) table.set(simplified, traditional);

export function toTraditional(text: string): string {
  let result = '';
  for (const character of text) result += table.get(character) ?? character;
  return result;
}
