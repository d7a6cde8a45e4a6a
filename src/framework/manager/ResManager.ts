/** Loads prefabs by path and bundles by name. Results arrive between frames, in the order they were asked for. */
import type { Host } from '../../engine/host.ts';
import type { Prefab } from '../../engine/scene/prefab.ts';
import type { Stage } from '../../engine/scene/Stage.ts';

export type LoadPrefab = (path: string) => Promise<Prefab>;

export class ResManager {
  /** What a bundle needs before it counts as loaded. A bundle that is not named here is part of the program. */
  readonly bundles: Record<string, () => Promise<unknown>> = {
    /** Frames, buttons and signs that every screen shows. */
    framework: async () => this.stage.assets?.folder('shell'),
    gameScript: () => this.loadPrefab('prefab/scene/App'),
  };

  constructor(
    private readonly stage: Stage,
    private readonly loadPrefab: LoadPrefab,
    private readonly log: Host['log'],
  ) {}

  /** The prefab at a path; rejects, with one line in the log, when there is none. */
  load(path: string): Promise<Prefab> {
    return this.delivered(this.loadPrefab(path), `[ResMgr]:Load Error: ${path}`, 'warn');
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
          this.log(level, `${complaint}: ${error instanceof Error ? error.message : error}`);
          this.stage.deliver(() => reject(error));
        },
      );
    });
  }
}
