/** Loads prefabs by path and bundles by name. Results arrive between frames, in the order they were asked for. */
import { type Host, Lost } from '../../engine/host.ts';
import type { Prefab } from '../../engine/scene/prefab.ts';
import type { Stage } from '../../engine/scene/Stage.ts';
import type { TipManager } from './TipManager.ts';

export type LoadPrefab = (path: string) => Promise<Prefab>;

/** Browsers throw a TypeError for a file of the program that did not arrive. */
export const isLost = (error: unknown): boolean => error instanceof TypeError || error instanceof Lost;
/** What the player reads then. */
export const LOST = '没有加载出来，再点一次试试';

/** What the player reads while it takes its time, and the seconds until then. */
export const SLOW = { text: '网络有点慢，请再等一下', after: 5 };

/** Seconds for which a file of the program is waited for. */
const LONGEST = 30;
/** And for which the start waits for the list of frames and buttons. */
const LONGEST_START = 3;

export class ResManager {
  /** What a bundle needs before it counts as loaded. A bundle that is not named here is part of the program. */
  readonly bundles: Record<string, () => Promise<unknown>> = {
    /** Frames, buttons and signs that every screen shows. What they lack comes later. */
    framework: async () => {
      await Promise.race([this.stage.assets?.folder('shell'), this.enough()]);
      // nobody waits for them here, but everybody will soon
      void this.stage.assets?.preload('shell', ['white']);
    },
    gameScript: () => this.loadPrefab('prefab/scene/App'),
  };

  private readonly lost = new Set<string>();

  constructor(
    private readonly stage: Stage,
    private readonly loadPrefab: LoadPrefab,
    private readonly host: Pick<Host, 'log' | 'system'>,
    private readonly Tip: Pick<TipManager, 'show'>,
  ) {}

  /** The prefab at a path; rejects, with one line in the log, when there is none. */
  load(path: string): Promise<Prefab> {
    return this.delivered(this.fetch(path), `[ResMgr]:Load Error: ${path}`, 'warn');
  }

  /**
   * The same without a word in the log. Files of the program that were lost stay lost until it starts anew: whoever asks
   * again sees to that.
   */
  async fetch(path: string): Promise<Prefab> {
    const { lost } = this;
    if (lost.has(path)) await this.host.system.renew();
    const load = this.loadPrefab(path);
    try {
      return await this.inTime(load);
    } catch (error) {
      if (isLost(error)) lost.add(path);
      // it may only have been late
      load.then(
        () => lost.delete(path),
        () => {},
      );
      throw error;
    }
  }

  /** Browsers would wait for ever, and without a word. */
  private inTime<T>(load: Promise<T>): Promise<T> {
    const { root } = this.stage;
    return new Promise((resolve, reject) => {
      const clocks = [
        root.after(SLOW.after, () => this.Tip.show(SLOW.text)),
        root.after(LONGEST, () => reject(new Lost('no answer'))),
      ];
      const stop = () => {
        for (const clock of clocks) clock();
      };
      load.then(resolve, reject).finally(stop);
    });
  }

  /** Resolves once everything that belongs to the bundle is there. */
  async loadBundle(name: string): Promise<void> {
    await this.delivered(
      this.bundles[name]?.() ?? Promise.resolve(),
      `[ResMgr]:Load AssetsBundle Error: ${name}`,
      'error',
    );
  }

  /** Lets go of the picture folders that are listed. */
  releaseResPackage(packages: Record<string, { urls: readonly string[] }>): void {
    for (const { urls } of Object.values(packages)) for (const folder of urls) this.stage.assets?.letGo(folder);
  }

  private enough(): Promise<void> {
    return new Promise((resolve) => void this.stage.root.after(LONGEST_START, resolve));
  }

  private delivered<T>(load: Promise<T>, complaint: string, level: 'warn' | 'error'): Promise<T> {
    return new Promise((resolve, reject) => {
      load.then(
        (result) => this.stage.deliver(() => resolve(result)),
        (error) => {
          this.host.log(level, `${complaint}: ${error instanceof Error ? error.message : error}`);
          this.stage.deliver(() => reject(error));
        },
      );
    });
  }
}
