/** Runs inside the page of `npm run shot`: opens levels, screens and popups, and plays solutions in no time. */
import type { Solution } from '../src/common/contract.ts';
import { Sprite } from '../src/engine/parts/Sprite.ts';
import type { Node } from '../src/engine/scene/Node.ts';
import type { PopupName } from '../src/framework/constant/PopupConst.ts';
import { SceneConst, type SceneName } from '../src/framework/constant/SceneConst.ts';
import { ConfigUtils, game, Popup, Scene, User } from '../src/framework/services.ts';
import { canvasLayer } from '../src/framework/utils/layers.ts';
import { AllUnlock } from '../src/gameScript/AllUnlock.ts';
import { LevelHost, levelOf } from '../src/gameScript/screen/Game/LevelHost.ts';
import { jumpToStage, selectStage } from '../src/gameScript/stages.ts';
import { prefabPaths } from '../src/registry.ts';
import { Driver } from '../src/testing/Driver.ts';
import type { Page } from '../src/view/page.ts';

/** What a page opened with `?driver` offers; before, the name means the element of that id. */
const offered = globalThis as unknown as { game?: { page?: Page } };
const solutions = import.meta.glob<{ default: Solution }>('../src/levels/*/*/solution.ts');

/** Whether the page has asked for anything that has not come yet; answered from outside. */
declare function isLoading(): Promise<boolean>;

let driver: Driver;

/** Real time for what is loading between two ticks. */
const pause = (milliseconds = 0) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** Takes the clock over and waits for the first screen. */
export async function start(): Promise<void> {
  while (!offered.game?.page) await pause(20);
  offered.game.page.stop();
  driver = new Driver(game, async (dt) => {
    game.stage.tick(dt);
    await null;
  });
  const first = has('scene', SceneConst.StageSelect) ? SceneConst.StageSelect : undefined;
  await until(() => Boolean(game.globals.levelSub) && (!first || Scene.currentScene === first), 'the first screen');
  await settle();
}

/** Lets everything load and every entrance end. */
async function settle(): Promise<void> {
  await driver.run(0.2);
  await loaded();
  for (let round = 0; round < 10; round++) {
    await driver.run(0.2);
    await pause(30);
  }
  await loaded();
}

/** Waits as long as something is on its way, while the game stands still. */
async function loaded(): Promise<void> {
  for (let quiet = 0; quiet < 3; quiet++) {
    if (isAwaited() || (await isLoading())) quiet = 0;
    game.stage.tick(0);
    await pause(15);
  }
}

/** Whether something is on the screen whose picture is still on its way. */
function isAwaited(): boolean {
  let found = false;
  game.stage.root.walk(({ drawn, activeInTree }) => {
    if (drawn instanceof Sprite && activeInTree && drawn.source && !drawn.picture && !drawn.missing) found = true;
  });
  return found;
}

/** Seconds of game time in which everything comes that will come, once nothing loads any more. */
const PATIENCE = 40;

async function until(holds: () => boolean, what: string): Promise<void> {
  for (let waited = 0; !holds(); ) {
    if (waited > PATIENCE) throw new Error(`${what} did not come`);
    if (await isLoading()) await driver.run(1 / 60);
    else {
      await driver.run(0.1);
      waited += 0.1;
    }
    await pause(5);
  }
}

const has = (kind: 'scene' | 'popup', name: string) => prefabPaths().includes(`prefab/${kind}/${name}`);

/** Opens a level as its player sees it: in the game screen, or alone while there is none. */
export async function openLevel(stageID: number): Promise<void> {
  let level: () => Node | undefined = () => User.getTempData('levelContent') ?? undefined;
  if (has('scene', SceneConst.GAME)) {
    jumpToStage(stageID, () => Scene.loadScene(SceneConst.GAME));
  } else {
    const home = canvasLayer(game.stage, 'SceneRoot');
    home.destroyChildren();
    const levels = new LevelHost(home);
    void levels.open(stageID);
    level = () => levels.level;
  }
  await until(() => levelOf(level())?.isReady === true, `level ${stageID}`);
  await settle();
}

const levelNow = () => User.getTempData('levelContent') ?? undefined;

async function winOf(stageID: number): Promise<Solution['win']> {
  const file = Object.keys(solutions).find((path) => path.split('/').at(-2) === String(Math.abs(stageID)));
  const solution = file && (await solutions[file]?.())?.default;
  if (!solution) throw new Error(`level ${stageID} has no solution`);
  return solution.win;
}

/** Plays the level's solution up to the moment at which it is won. */
export async function solveLevel(stageID: number): Promise<void> {
  await driver.play(await winOf(stageID), levelNow);
  await until(() => driver.events('won').length > 0, `the win of level ${stageID}`);
  await driver.run(0.5);
  await loaded();
}

/** Plays some moves of the solution and lets so many seconds pass. Answers how many moves are left. */
export async function playMoves(stageID: number, from: number, to: number, seconds: number): Promise<number> {
  const moves = await winOf(stageID);
  await driver.play(moves.slice(from, to), levelNow);
  if (seconds > 0) await driver.run(seconds);
  await loaded();
  return Math.max(moves.length - to, 0);
}

/** Waits for the popup after the win. */
export async function showWin(): Promise<void> {
  await until(() => Popup.names.includes('Win'), 'the popup after the win');
  await settle();
}

/** Opens a screen or popup by its name, as after the first level. */
export async function openByName(name: string): Promise<void> {
  const [first] = await ConfigUtils.levelsOf(0);
  if (first) selectStage(0, first, 1);
  // What lengthens an unlock of all levels closes by itself when there is none.
  if (name === 'ExtendTime' || name === 'LoginSecondDay') while (!AllUnlock.watched());
  if (has('scene', name)) {
    Scene.loadScene(name as SceneName);
    await until(() => !Scene.isLoading && !Scene.isChanging, 'the screen');
  } else if (has('popup', name)) {
    Popup.show(name as PopupName);
    await until(() => Popup.names.includes(name), 'the popup');
  } else throw new Error('there is no such screen or popup');
  await settle();
}
