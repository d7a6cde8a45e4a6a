/** Runs another file of the project in a process of its own. */
import { spawn } from 'node:child_process';
import path from 'node:path';
import { ROOT } from './paths.ts';

export interface Outcome {
  /** 0 when all went well. */
  code: number;
  /** All that it printed. */
  text: string;
}

/** Runs a program of Node with arguments and waits for its end. `isShown` prints what it prints at once. */
export function runNode(file: string, args: readonly string[] = [], { isShown = false } = {}): Promise<Outcome> {
  const child = spawn(process.execPath, [path.join(ROOT, file), ...args], {
    cwd: ROOT,
    // Colours are for people, not for logs.
    env: process.stdout.isTTY ? process.env : { ...process.env, NO_COLOR: '1', FORCE_COLOR: undefined },
    stdio: ['ignore', isShown ? 'inherit' : 'pipe', isShown ? 'inherit' : 'pipe'],
  });
  const outcome: Outcome = { code: 1, text: '' };
  for (const stream of [child.stdout, child.stderr]) {
    stream?.setEncoding('utf8').on('data', (text: string) => {
      outcome.text += text;
    });
  }
  return new Promise((resolve, reject) => {
    child.once('error', reject);
    child.once('close', (code) => resolve({ ...outcome, code: code ?? 1 }));
  });
}

/** Runs the `main` of a TypeScript file. */
export function runFile(file: string, args: readonly string[] = []): Promise<Outcome> {
  return runNode('scripts/run.mjs', [file, ...args]);
}
