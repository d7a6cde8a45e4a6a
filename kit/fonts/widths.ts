/** Writes the engine's table of character widths from the fonts: node scripts/run.mjs kit/fonts/widths.ts. */
import fs from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';
import type { Font } from 'opentype.js';
import { ROOT } from '../../scripts/paths.ts';
import { FONTS } from './bake.ts';

// The package is written for `require`.
const { parse } = createRequire(import.meta.url)('opentype.js') as typeof import('opentype.js');

/**
 * Opens a font once and returns a lookup by character code. Widths come in thousandths of the font
 * size whatever the font's own units: an advance of 1229 in a font of 2048 units gives 600. A
 * character without a glyph gives undefined.
 */
function widthsOf(source: keyof typeof FONTS): (code: number) => number | undefined {
  const bytes = fs.readFileSync(FONTS[source]);
  const font: Font = parse(bytes.buffer.slice(bytes.byteOffset, bytes.byteOffset + bytes.byteLength) as ArrayBuffer);
  return (code) => {
    const { index, advanceWidth = font.unitsPerEm } = font.charToGlyph(String.fromCodePoint(code));
    return index ? Math.round((advanceWidth * 1000) / font.unitsPerEm) : undefined;
  };
}

/** Common signs that the Chinese face draws with a width of their own, and the middle dot, which it draws as a character. */
const SIGNS = '·–—′″‼⁉€№™−✓';

/**
 * Both ends are included: 0x20 to 0x7e makes 95 codes.
 */
const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, i) => from + i);

/** The source text of src/engine/parts/widths.ts. */
export function widthTable(): string {
  const latin = widthsOf('Fredoka 700');
  const bold = widthsOf('Noto Sans SC 700');
  const black = widthsOf('Noto Sans SC 900');
  // The 600 fills in for codes that the round face lacks, so the row has no gaps and the written
  // `code - 0x20` still finds its place.
  const row = (from: number, to: number) =>
    range(from, to)
      .map((code) => latin(code) ?? 600)
      .join(', ');
  // The order of the pair matters: the written `widthOf` takes the second number for weights above
  // 700.
  const signs = [...SIGNS].map((sign) => {
    const code = sign.codePointAt(0) ?? 0;
    return `  '${sign}': [${bold(code)}, ${black(code)}],`;
  });
  // In the written code 'A' (0x41) reads ASCII[33]. Codes outside both rows find nothing and count
  // 1000, control characters 0.
  return `/** Widths of characters, the same in every host, so that layouts agree. Written by kit/fonts/widths.ts. */

/** The round face from ' ' to '~' and from the hard space to 'ÿ', in thousandths of the font size. */
const ASCII = [${row(0x20, 0x7e)}];
const LATIN = [${row(0xa0, 0xff)}];
/** Signs of the Chinese face with a width of their own: in weight 700 and 900. */
const SIGNS: Readonly<Record<string, readonly [bold: number, black: number]>> = {
${signs.join('\n')}
};

function widthOf(character: string, weight: number): number {
  const sign = SIGNS[character];
  if (sign) return sign[weight > 700 ? 1 : 0];
  const code = character.codePointAt(0) ?? 0;
  return (code < 0x7f ? ASCII[code - 0x20] : LATIN[code - 0xa0]) ?? (code < 0x20 ? 0 : 1000);
}

/** Width of one line in design units: Latin and digits in the round face, everything else in the Chinese one. */
export function textWidth(text: string, fontSize: number, weight: number): number {
  let width = 0;
  for (const character of text) width += widthOf(character, weight);
  return (width / 1000) * fontSize;
}
`;
}

export const TABLE = path.join(ROOT, 'src/engine/parts/widths.ts');

/**
 * Replaces the whole file, so changes belong in the template above. Run it again after changing a
 * font or `SIGNS`, or the test of the table fails.
 */
export function main(): void {
  fs.writeFileSync(TABLE, widthTable());
}
