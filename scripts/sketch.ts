/** Draws levels without a browser: npm run sketch -- 21870 [+node] [-node] [--quick] [--bare] [--board] [--card]. */
import fs from 'node:fs/promises';
import path from 'node:path';
import { stageOf } from '../src/common/contract.ts';
import { CACHE } from './paths.ts';

const SHOTS = path.join(CACHE, 'shots');

const USAGE = `usage: npm run sketch -- <stage…> [+node] [-node] [--quick] [--bare] [--board] [--card]
  21870     a stage, with or without its sign
  +node     shows a hidden node at the start, -node hides one
  --quick   only the start; no move is played
  --bare    start, last picture and ending without any word
  --board   start and last picture of all these stages on one sheet
  --card    only the cards, as the stage list shows them; nothing is played`;

const FLAGS = ['--quick', '--bare', '--board', '--card'];

/**
 * Answers the exit code: 2 when no stage is named or a word means nothing, both found before
 * anything is drawn; 1 when a stage has a fault; otherwise 0. `--card` goes before `--board`, and
 * either one takes the place of the drawings stage by stage.
 */
export async function main(wanted: string[]): Promise<number> {
  const stages = wanted.filter((word) => /^-?\d+$/.test(word)).map(Number);
  if (!stages.length) {
    console.error(USAGE);
    return 2;
  }
  // `+sign` and `-sign` are switches. `--quick` is kept out by its second dash, and `-21870` by
  // being digits to its end, so it stays a stage.
  const switches = wanted.filter((word) => /^\+|^-(?!-|\d+$)/.test(word));
  const strange = wanted.filter((word) => ![...switches, ...FLAGS].includes(word) && !/^-?\d+$/.test(word));
  if (strange.length) {
    console.error(`nothing is meant by ${strange.join(', ')}\n${USAGE}`);
    return 2;
  }
  // Loaded only once the words are understood, so that a wrong call answers without loading the
  // drawing code.
  const [{ sketchLevel, sketchPair }, { Painter }, { Stock }, { isWords }, { board }] = await Promise.all([
    import('./sketch/sketchLevel.ts'),
    import('./sketch/Painter.ts'),
    import('./sketch/Stock.ts'),
    import('./sketch/words.ts'),
    import('./sketch/pairSheet.ts'),
  ]);
  await fs.mkdir(SHOTS, { recursive: true });
  const isBare = wanted.includes('--bare');
  const stock = new Stock();
  // File names carry the first and last stage in the order given, without their signs: `-12 7`
  // gives 12 and 7.
  const [first, last] = [stages[0], stages.at(-1)].map((stage) => Math.abs(stage ?? 0));
  const painter = new Painter(stock, isBare ? isWords : undefined);
  let code = 0;
  /** What goes wrong with one stage does not keep the others from being drawn. */
  const each = async (draw: (stage: number) => Promise<readonly string[]>) => {
    // One stage after another, never at once: they share one painter and one stock, and the stock
    // is told to forget after each stage, also after one that failed.
    for (const stage of stages) {
      const faults = await draw(stage).catch((error) => [error instanceof Error ? error.message : String(error)]);
      for (const fault of faults) console.error(`${stage}: ${fault}`);
      if (faults.length) code = 1;
      stock.forget();
    }
  };
  if (wanted.includes('--card')) {
    const { cardSheet } = await import('./sketch/cardSheet.ts');
    const { sheet, faults } = await cardSheet(stages, painter);
    const file = path.join(
      SHOTS,
      stages.length > 1 ? `cards-${first}-${last}.png` : `${stageOf(String(first))}-card.png`,
    );
    await fs.writeFile(file, await sheet.png());
    for (const fault of faults) console.error(fault);
    console.log(file);
    return faults.length ? 1 : 0;
  }
  if (wanted.includes('--board')) {
    const sheets: Awaited<ReturnType<typeof sketchPair>>['sheet'][] = [];
    await each(async (stage) => {
      const { sheet, faults } = await sketchPair(stage, painter);
      // Sheets come in the order of the stages. One with faults still goes on the board; a stage
      // that throws adds none.
      sheets.push(sheet);
      return faults;
    });
    const file = path.join(SHOTS, `board-${first}-${last}${isBare ? '-bare' : ''}.png`);
    if (sheets.length) await fs.writeFile(file, await board(sheets).png());
    console.log(file);
    return code;
  }
  await each(async (stage) => {
    const { files, faults } = await sketchLevel(stage, painter, {
      switches,
      isQuick: wanted.includes('--quick'),
      isBare,
      folder: SHOTS,
    });
    for (const file of files) console.log(file);
    return faults;
  });
  return code;
}
