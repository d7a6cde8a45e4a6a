// Errors tell where they happened in the TypeScript file, not in what was made of it.
import { SourceMap } from 'node:module';
import { mapsOf } from './compile.mjs';

/** From now on, for all errors of this thread. */
export function nameSources() {
  Error.prepareStackTrace = (error, calls) => [error, ...calls.map((call) => `    at ${placed(call)}`)].join('\n');
}

function placed(call) {
  const file = call.getFileName();
  const text = String(call);
  if (!file?.endsWith('.ts')) return text;
  try {
    let [line, column] = [call.getLineNumber(), call.getColumnNumber()];
    for (const map of mapsOf(file)) {
      const { originalLine, originalColumn } = new SourceMap(map).findEntry(line - 1, column - 1);
      [line, column] = [originalLine + 1, originalColumn + 1];
    }
    return text.replace(/:\d+:\d+(?=\)?$)/, `:${line}:${column}`);
  } catch {
    return text;
  }
}
