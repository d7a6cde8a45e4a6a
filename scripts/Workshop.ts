/** Has asset files made by processes of its own, so that whoever asks is never held up. */
import { type ChildProcess, fork } from 'node:child_process';
import path from 'node:path';
import type { Delivery, Order } from './makeAssets.ts';
import { ROOT } from './paths.ts';

interface Worker {
  process: ChildProcess;
  waiting: Map<number, { resolve(made: string | undefined): void; reject(error: Error): void }>;
  /** It has read recipes that are out of date: it finishes what it has and ends. */
  isRetired: boolean;
}

/** What the first screen needs; each is made by another process. */
const FIRST = ['fonts/fonts.json', 'shell/pictures.json', 'config/theme.json', 'audio/shell/sounds.json'];

export class Workshop {
  private readonly workers = new Map<string, Worker>();
  private orders = 0;
  private rest: NodeJS.Timeout | undefined;

  /** Makes what the first screen needs before anybody asks. A failure is told to whoever does. */
  prepare(): void {
    for (const file of FIRST) this.make(file).catch(() => {});
  }

  /** Brings a file up to date ('f21870/pictures.json') and tells where it lies; nothing when no recipe makes it. */
  make(file: string): Promise<string | undefined> {
    const worker = this.workerFor(file);
    const order: Order = { id: ++this.orders, file };
    return new Promise((resolve, reject) => {
      worker.waiting.set(order.id, { resolve, reject });
      worker.process.send(order);
    });
  }

  /** Recipes have changed: what is made from now on follows them. */
  refresh(): void {
    for (const worker of this.workers.values()) {
      worker.isRetired = true;
      dismissIdle(worker);
    }
    this.workers.clear();
    // Several files are often saved at once.
    clearTimeout(this.rest);
    this.rest = setTimeout(() => this.prepare(), 100);
  }

  /** Ends all work. */
  close(): void {
    clearTimeout(this.rest);
    for (const { process, waiting } of this.workers.values()) {
      for (const { resolve } of waiting.values()) resolve(undefined);
      waiting.clear();
      process.kill();
    }
    this.workers.clear();
  }

  /** Sounds, fonts and pictures do not wait for each other. */
  private workerFor(file: string): Worker {
    const [top = ''] = file.split('/');
    const trade = ['audio', 'fonts', 'config'].includes(top) ? top : 'pictures';
    const known = this.workers.get(trade);
    if (known) return known;
    const runner = path.join(ROOT, 'scripts/run.mjs');
    const worker: Worker = {
      process: fork(runner, [path.join(ROOT, 'scripts/makeAssets.ts')], { cwd: ROOT }),
      waiting: new Map(),
      isRetired: false,
    };
    worker.process.on('message', ({ id, made, error }: Delivery) => {
      const asker = worker.waiting.get(id);
      worker.waiting.delete(id);
      if (error === undefined) asker?.resolve(made);
      else asker?.reject(new Error(error));
      dismissIdle(worker);
    });
    worker.process.on('exit', () => {
      if (this.workers.get(trade) === worker) this.workers.delete(trade);
      for (const { reject } of worker.waiting.values()) reject(new Error('the process that makes it has ended'));
      worker.waiting.clear();
    });
    this.workers.set(trade, worker);
    return worker;
  }
}

function dismissIdle({ process, waiting, isRetired }: Worker): void {
  if (isRetired && !waiting.size && process.connected) process.disconnect();
}
