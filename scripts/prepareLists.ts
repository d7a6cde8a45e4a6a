/** Before the tests: sizes, moves, lengths and tables of all levels, which play without pictures and sounds. */
import type { TestProject } from 'vitest/node';
import { runFile } from './runFile.ts';

declare module 'vitest' {
  export interface ProvidedContext {
    /** What was said while the lists were made: recipes that do not hold. */
    complaints: string;
  }
}

/** Brings all lists and tables up to date; answers what was complained about. */
export async function makeLists(): Promise<string> {
  const done = await Promise.all([
    runFile('kit/bake/main.ts', ['--lists']),
    runFile('kit/sound/main.ts', ['--lists']),
    runFile('scripts/tables.ts'),
  ]);
  const failed = done.filter(({ code }) => code !== 0);
  return failed.map(({ text }) => text.trim() || 'failed without a word').join('\n');
}

export default async function prepareLists(project: TestProject): Promise<void> {
  project.provide('complaints', await makeLists());
}
