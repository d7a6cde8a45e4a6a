/** Formats the changed files and mends what lint can mend: npm run tidy; what is left is printed. */
import { execFileSync } from 'node:child_process';
import { ROOT } from './paths.ts';
import { runNode } from './runFile.ts';

const TIDIED = /\.(ts|json|mjs|css|html)$/;

/** Changed against the last commit, new ones included; or the files and folders that are named. */
export async function main(named: string[]): Promise<number> {
  const files = named.length ? named : changedFiles();
  if (!files.length) {
    console.log('nothing has changed');
    return 0;
  }
  const options = ['check', '--write', '--unsafe', '--error-on-warnings', '--no-errors-on-unmatched'];
  const { code, text } = await runNode('node_modules/@biomejs/biome/bin/biome', [...options, ...files]);
  console.log(text.trim());
  return code;
}

function changedFiles(): string[] {
  const git = (...args: string[]) => execFileSync('git', args, { cwd: ROOT, encoding: 'utf8' }).split('\0');
  const changed = git('diff', '--name-only', '--diff-filter=d', '-z', 'HEAD');
  const fresh = git('ls-files', '--others', '--exclude-standard', '-z');
  return [...changed, ...fresh].filter((file) => TIDIED.test(file));
}
