/** Values that the whole game shares besides its services. Every start makes them anew. */
import type { Snapshot } from '../engine/host.ts';
import type { Node } from '../engine/scene/Node.ts';
import type { ThemeRow } from './utils/ConfigUtils.ts';

/** The hints of the level being played. */
export interface HintService {
  hasTips(): boolean;
}

/** Plays a list of stages and takes a picture of each. */
export interface ScreenshotBatch {
  readonly _isScreenshot: boolean;
  showUi(): void;
  /** The game screen has set up a level; `bar` is in the way. */
  levelShown(bar: Node | undefined): void;
}

export interface Globals {
  /** True once levels can be opened. */
  levelSub?: boolean;
  /** Start of the loading view, in whole seconds since the epoch. */
  in_time?: number;
  /** When the first screen was asked for. */
  in_time2?: number;
  /** Start of the run. */
  start_in_time: number;
  ZcTipsHelper?: HintService | undefined;
  /** Levels of the main theme that the operator calls hot. */
  hotLevelArr: ThemeRow[];
  /** The level just played, for the win popup. Whoever replaces it releases it. */
  screenShotPicture?: Snapshot | undefined;
  /** Height of what matters in it. */
  screenShotMiddle?: number | undefined;
  levelScreenshot?: ScreenshotBatch;
  /** Texts that are shown in place of others. */
  GameLanguage: Record<string, string>;
  LanguageLabel: Record<string, unknown>;
  /** Bees in each swarm, in place of a level's own number. */
  beeThornDogAmount?: number;
  /** A win was shown in this run. */
  first?: boolean;
  isDouyin?: boolean;
  ad_id?: string;
  openid?: string;
}
