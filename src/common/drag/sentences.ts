/** A page of sentences with gaps, each as wide as its word. */
import { label, type Prefab, sprite, type XY } from '../../engine/scene/prefab.ts';

/** Side of a character, height of a gap, and what it has around its word. */
const SIDE = 34;
const GAP = 54;
const EDGE = 26;
const PAPER = 0xe9dcc0;

export interface Page {
  spots: Record<string, XY>;
  sizes: Record<string, XY>;
  board: Prefab[];
}

/** `sentences(texts.names, ['我一[翻身]，他就[叫人]'])` with the ids of the words in brackets. */
export function sentences(
  names: Readonly<Record<string, string>> = {},
  lines: readonly string[],
  { left = -320, top = 292, pitch = 70 } = {},
): Page {
  const page: Page = { spots: {}, sizes: {}, board: [] };
  for (const [row, line] of lines.entries()) {
    const y = top - row * pitch;
    let x = left;
    for (const part of line.split(/(\[\w+\])/)) {
      const id = /^\[(\w+)\]$/.exec(part)?.[1];
      const width = [...(id ? (names[id] ?? '') : part)].length * SIDE + (id ? EDGE : 0);
      const at: XY = [x + width / 2, y];
      if (id) {
        page.spots[id] = at;
        page.sizes[id] = [width, GAP];
        page.board.push(sprite(`gap${id}`, { picture: 'common/plate', at, size: [width, GAP], tint: PAPER }));
      } else if (part) page.board.push(label(`words${row}`, part, { at, fontSize: SIDE }));
      x += width;
    }
  }
  return page;
}
