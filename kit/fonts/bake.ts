/** Cuts the game's fonts to the characters that it really shows: .cache/assets/fonts/fonts.json and files beside it. */
import fs from 'node:fs/promises';
import { createRequire } from 'node:module';
import path from 'node:path';
import subsetFont from 'subset-font';
import { ASSETS } from '../../scripts/paths.ts';
import { writeWhole } from '../bake/render.ts';
import { hashOf } from '../bake/stamp.ts';
import { type Cut, characters, isLatin } from './characters.ts';

/** A font file as the page loads it. */
export interface FontCut {
  family: 'Noto Sans SC' | 'Fredoka';
  weight: 700 | 900;
  /** File name beside the list. */
  file: string;
  cut: Cut;
  /** The characters in it, as a `unicode-range`. */
  ranges: string;
}

const { resolve } = createRequire(import.meta.url);

/** The complete fonts that cuts are made from. */
export const FONTS = {
  'Noto Sans SC 700': resolve('@expo-google-fonts/noto-sans-sc/700Bold/NotoSansSC_700Bold.ttf'),
  'Noto Sans SC 900': resolve('@expo-google-fonts/noto-sans-sc/900Black/NotoSansSC_900Black.ttf'),
  'Fredoka 700': resolve('@fontsource/fredoka/files/fredoka-latin-700-normal.woff'),
} as const;

const FOLDER = path.join(ASSETS, 'fonts');
/** Letters that the round face has, all of them: whoever plays may type them. */
const LATIN = Array.from({ length: 0x100 }, (_, code) => String.fromCharCode(code)).filter(
  (character) => isLatin(character) && character >= ' ' && !(character >= '\u007f' && character < '\u00a0'),
);

/** 'U+4E00-4E03,U+4E0A' for the characters given in order. */
export function rangesOf(sorted: readonly string[]): string {
  const runs: [number, number][] = [];
  for (const character of sorted) {
    const code = character.codePointAt(0) ?? 0;
    const last = runs.at(-1);
    if (last && last[1] === code - 1) last[1] = code;
    else runs.push([code, code]);
  }
  const hex = (code: number) => code.toString(16).toUpperCase();
  return runs.map(([from, to]) => `U+${hex(from)}${to > from ? `-${hex(to)}` : ''}`).join(',');
}

async function cutFont(source: keyof typeof FONTS, cut: Cut, sorted: readonly string[]): Promise<FontCut> {
  const weight = source.endsWith('900') ? 900 : 700;
  const family = source.startsWith('Fredoka') ? 'Fredoka' : 'Noto Sans SC';
  const text = sorted.join('');
  const file = `${family.split(' ')[0]?.toLowerCase()}-${weight}-${cut}-${hashOf(source, text)}.woff2`;
  const target = path.join(FOLDER, file);
  const there = await fs.access(target).then(
    () => true,
    () => false,
  );
  if (!there) {
    const whole = await fs.readFile(FONTS[source]);
    await writeWhole(target, await subsetFont(whole, text, { targetFormat: 'woff2' }));
  }
  return { family, weight, file, cut, ranges: rangesOf(sorted) };
}

let running: Promise<FontCut[]> | undefined;

/** Brings the font files up to date; what is still right stays as it is. */
export function bakeFonts(): Promise<FontCut[]> {
  running ??= bake().finally(() => {
    running = undefined;
  });
  return running;
}

async function bake(): Promise<FontCut[]> {
  const made = [await cutFont('Fredoka 700', 'shell', LATIN)];
  for (const [cut, sorted] of await characters())
    for (const source of ['Noto Sans SC 700', 'Noto Sans SC 900'] as const)
      made.push(await cutFont(source, cut, sorted));
  await writeWhole(path.join(FOLDER, 'fonts.json'), JSON.stringify(made));
  const wanted = new Set(['fonts.json', ...made.map(({ file }) => file)]);
  for (const name of await fs.readdir(FOLDER)) {
    if (/\.(woff2|json)$/.test(name) && !wanted.has(name)) await fs.rm(path.join(FOLDER, name), { force: true });
  }
  return made;
}

/** Cuts the fonts and tells their sizes. */
export async function main(): Promise<void> {
  for (const { file, ranges } of await bakeFonts()) {
    const { size } = await fs.stat(path.join(FOLDER, file));
    console.log(`${file}  ${Math.round(size / 1024)} KB  ${ranges.split(',').length} ranges`);
  }
}
