/** Opens the game or one level without a screen, ready to be driven by node names. */

import type { LevelContract } from '../common/contract.ts';
import { Node } from '../engine/scene/Node.ts';
import { createServices, type Game } from '../framework/services.ts';
import { LevelHost, levelOf } from '../gameScript/screen/Game/LevelHost.ts';
import { loadPrefab } from '../registry.ts';
import { Driver, reasonOf } from './Driver.ts';
import { type HeadlessHost, type HeadlessOptions, headlessHost } from './HeadlessHost.ts';

/** A game on the headless host, with nothing on its screen yet. */
export class Played extends Driver {
  constructor(
    override readonly game: Game,
    readonly host: HeadlessHost,
  ) {
    super(game, async (dt) => {
      await host.settled();
      game.stage.tick(dt);
      host.advance(dt);
      host.view.sync(game.stage);
      await null;
    });
  }

  /** Waits for a level's beginning; when it does not come, the error names everything that went wrong on the way. */
  async begun(isReady: () => boolean): Promise<void> {
    await this.until(isReady, 20, "the level's beginning").catch((error: unknown) => {
      throw new Error([...this.complaints, reasonOf(error)].join('\n'), { cause: error });
    });
  }

  /** Errors reported so far. */
  get errors(): string[] {
    return this.host.logs.filter((line) => line.level === 'error').map((line) => line.text);
  }

  /** Errors and warnings: also pictures and sounds that do not exist. */
  get complaints(): string[] {
    return this.host.logs.filter((line) => line.level !== 'info').map((line) => line.text.split('\n')[0] ?? '');
  }
}

export function openGame(options: HeadlessOptions = {}): Played {
  const host = headlessHost(options);
  return new Played(
    createServices(host, (path) => host.load(loadPrefab(path))),
    host,
  );
}

/** A level and its driver. */
export interface PlayedLevel {
  readonly g: Played;
  readonly levels: LevelHost;
  readonly level: Node;
  readonly component: LevelContract;
}

/** One level alone on the screen, at the moment in which its player may act. `prepare` runs before it joins the game. */
export async function openLevel(
  stageID: number,
  options: HeadlessOptions = {},
  prepare?: (level: Node) => void,
): Promise<PlayedLevel> {
  const played = openGame(options);
  const home = new Node('level');
  played.game.stage.root.addChild(home);
  const levels = new LevelHost(home);
  let failed: unknown;
  levels.open(stageID, prepare && { prepare }).catch((error) => {
    failed = error;
  });
  await played.begun(() => {
    if (failed) throw failed;
    return levels.component?.isReady === true;
  });
  return {
    g: played,
    levels,
    level: levels.level as Node,
    component: levelOf(levels.level) as LevelContract,
  };
}
