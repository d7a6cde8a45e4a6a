/** Loads prefabs by path and bundles by name. Results arrive between frames, in the order they were asked for. */
import type { Host } from '../../engine/host.ts';
import type { Prefab } from '../../engine/scene/prefab.ts';
import type { Stage } from '../../engine/scene/Stage.ts';

export type LoadPrefab = (path: string) => Promise<Prefab>;

/** What browsers throw for a file of the program that did not arrive. */
export const isLost = (error: unknown): boolean => error instanceof TypeError;

export class ResManager {
  /** What a bundle needs before it counts as loaded. A bundle that is not named here is part of the program. */
  readonly bundles: Record<string, () => Promise<unknown>> = {
    /** Frames, buttons and signs that every screen shows. */
    framework: async () => {
      await this.stage.assets?.folder('shell');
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
  ) {}

  /** The prefab at a path; rejects, with one line in the log, when there is none. */
  load(path: string): Promise<Prefab> {
    return this.delivered(this.fetch(path), `[ResMgr]:Load Error: ${path}`, 'warn');
  }

  /** Files of the program that were lost stay lost until it starts anew: whoever asks again sees to that. */
  private async fetch(path: string): Promise<Prefab> {
    if (this.lost.has(path)) await this.host.system.renew();
    return this.loadPrefab(path).catch((error: unknown) => {
      if (isLost(error)) this.lost.add(path);
      throw error;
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
