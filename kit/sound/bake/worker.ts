/** Renders sounds in a thread of its own. */
import { parentPort } from 'node:worker_threads';
import { type Baked, encodeSound, renderSound } from './render.ts';

export interface Job {
  name: string;
  recipe: Baked;
}

/** The finished file, or what went wrong. */
export type Result = { file: Uint8Array } | { error: string };

/** Takes jobs from the thread that started this one until that lets go. */
export function main(): Promise<void> {
  const port = parentPort;
  if (!port) throw new Error('renders only as a worker thread');
  port.on('message', async ({ name, recipe }: Job) => {
    const result: Result = await renderSound(recipe, name)
      .then(encodeSound)
      .then(
        (file) => ({ file }),
        (error: unknown) => ({ error: error instanceof Error ? error.message : String(error) }),
      );
    port.postMessage(result);
  });
  return new Promise((resolve) => port.once('close', resolve));
}
