/** Makes the game's services once from what the host supplies, and binds them to the short names by which everything reaches them. */
import { Assets } from '../engine/assets/Assets.ts';
import { Channel } from '../engine/core/Channel.ts';
import type { Host } from '../engine/host.ts';
import { instantiate, type Prefab } from '../engine/scene/prefab.ts';
import { Stage } from '../engine/scene/Stage.ts';
import type { GameChannel, GameEvents } from './constant/GameEvents.ts';
import type { Globals } from './globals.ts';
import { AudioManager } from './manager/AudioManager.ts';
import { BmsManager } from './manager/BmsManager.ts';
import { ConfigManager } from './manager/ConfigManager.ts';
import { EventManager } from './manager/EventManager.ts';
import { LanguageManager } from './manager/LanguageManager.ts';
import { PlatformManager } from './manager/PlatformManager.ts';
import { PopupManager } from './manager/PopupManager.ts';
import { ReportManager } from './manager/ReportManager.ts';
import { ResManager } from './manager/ResManager.ts';
import { SceneManager } from './manager/SceneManager.ts';
import { TipManager as Toasts } from './manager/TipManager.ts';
import { UserManager } from './manager/UserManager.ts';
import { ConfigUtils as LevelTables } from './utils/ConfigUtils.ts';

export type { Globals };
export { LanguageManager };

/** A running game. */
export interface Game {
  readonly host: Host;
  /** Its nodes, its clock and its pictures; `tick` it sixty times a second. */
  readonly stage: Stage;
  /** Values that everything shares. */
  readonly globals: Globals;
  /** Events by name, between levels, screens, adapters and analytics. */
  readonly channel: GameChannel;
  readonly loadPrefab: (path: string) => Promise<Prefab>;
}

/** The game that runs now. */
export let game: Game;
/** The host and its edition: ads, sharing, login. */
export let Platform: PlatformManager;
/** Remote configuration. */
export let BMS: BmsManager;
/** Saved and temporary data of the player. */
export let User: UserManager;
/** The screen shown. */
export let Scene: SceneManager;
/** Popups above it. */
export let Popup: PopupManager;
/** The shell's signals by number. */
export let Event: EventManager;
/** Music and sounds of the shell. */
export let Audio: AudioManager;
/** Tables as rows. */
export let Config: ConfigManager;
/** Prefabs by path. */
export let Res: ResManager;
/** Analytics. */
export let Report: ReportManager;
/** Toasts, by both names. */
export let Tip: Toasts;
export let TipManager: Toasts;
/** Questions about themes and their levels. */
export let ConfigUtils: LevelTables;

/** Makes a new game and binds all names to it; the one before is left alone. */
export function createServices(host: Host, loadPrefab: (path: string) => Promise<Prefab>): Game {
  const log = (text: string) => host.log('warn', text);
  const onError = (error: unknown, where: string) => host.log('error', `${where}: ${describe(error)}`);
  const stage = new Stage(onError);
  stage.assets = new Assets(host.assets, stage, log);
  stage.input = host.input;
  stage.chance = host.random;
  const takeShape = () => {
    stage.safe = host.view.safe;
    stage.root.setSize(host.view.width, host.view.height);
  };
  takeShape();
  host.view.onResize = takeShape;
  const channel = new Channel<GameEvents>();
  const globals: Globals = {
    start_in_time: Math.floor(host.now() / 1000),
    hotLevelArr: [],
    GameLanguage: Object.create(null),
    LanguageLabel: {},
  };
  game = { host, stage, globals, channel, loadPrefab };

  Event = new EventManager();
  channel.onError = onError;
  Event.onError = onError;
  User = new UserManager(host);
  BMS = new BmsManager(host, stage.root);
  Audio = new AudioManager(host.sound, User);
  Tip = new Toasts(stage);
  TipManager = Tip;
  User.onLost = () => Tip.show('手机存不下进度，关掉就要重新来过');
  Res = new ResManager(stage, loadPrefab, host, Tip);
  Config = new ConfigManager(stage, host.log);
  Platform = new PlatformManager({ host, stage, channel, globals, User, BMS, Event, Audio, Tip });
  Report = new ReportManager(channel, Platform);
  ConfigUtils = new LevelTables({ Config, User, Platform }, (text) => host.log('error', text));
  Scene = new SceneManager({ stage, channel, globals, Res, Tip, view: host.view });
  Popup = new PopupManager({ stage, channel, host, Audio, Res, Tip });
  LanguageManager.instance = new LanguageManager({ stage, channel, system: host.system, globals, log });
  return game;
}

/** Opens the first scene. Whoever calls this also ticks the stage. */
export async function startGame({ stage, loadPrefab }: Game): Promise<void> {
  const first = instantiate(await loadPrefab('prefab/scene/First'));
  stage.deliver(() => stage.root.addChild(first, 0));
}

const describe = (error: unknown): string => (error instanceof Error ? (error.stack ?? error.message) : String(error));
