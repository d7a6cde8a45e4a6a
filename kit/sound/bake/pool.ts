/** Renders many sounds at once, one worker thread for each core. */
import os from 'node:os';
import path from 'node:path';
import { Worker } from 'node:worker_threads';
import { ROOT } from '../../../scripts/paths.ts';
import type { Job, Result } from './worker.ts';

interface Waiting {
  job: Job;
  done(file: Uint8Array): void;
  fail(reason: Error): void;
}

const queue: Waiting[] = [];
const threads = new Set<Thread>();

/** Milliseconds after which a thread without work ends. */
const patience = 10_000;

/** The finished MP3 of a recipe. */
export function renderFile(job: Job): Promise<Uint8Array> {
  return new Promise((done, fail) => {
    queue.push({ job, done, fail });
    const free = [...threads].find((thread) => !thread.busy);
    if (free) free.next();
    else if (threads.size < os.availableParallelism()) new Thread().next();
  });
}

class Thread {
  private readonly worker = new Worker(path.join(ROOT, 'scripts/run.mjs'), {
    argv: [path.join(import.meta.dirname, 'worker.ts')],
  });
  private current: Waiting | undefined;
  private farewell: ReturnType<typeof setTimeout> | undefined;

  constructor() {
    threads.add(this);
    this.worker.on('message', (result: Result) => {
      if ('file' in result) this.current?.done(result.file);
      else this.current?.fail(new Error(result.error));
      this.next();
    });
    this.worker.on('error', (error) => this.current?.fail(error));
    this.worker.on('exit', () => {
      threads.delete(this);
      this.current?.fail(new Error(`the thread that made '${this.current.job.name}' has ended`));
      if (queue.length && !threads.size) new Thread().next();
    });
  }

  get busy(): boolean {
    return this.current !== undefined;
  }

  /** Takes the next job, or waits a while for one and ends. */
  next(): void {
    clearTimeout(this.farewell);
    this.current = queue.shift();
    if (this.current) {
      // the process stays alive only while a sound is being made
      this.worker.ref();
      this.worker.postMessage(this.current.job);
      return;
    }
    this.worker.unref();
    this.farewell = setTimeout(() => {
      threads.delete(this);
      void this.worker.terminate();
    }, patience).unref();
  }
}
