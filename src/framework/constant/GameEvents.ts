/** Every event on the game's string channel, with what it brings along. Levels, screens, adapters and analytics meet here. */
import type { Channel } from '../../engine/core/Channel.ts';

type Properties = Readonly<Record<string, unknown>>;

/** Item tools of the button bar. */
export type ItemTool = 'Tips2' | 'Out' | 'Upset' | 'AddOne';

export interface GameEvents {
  // levels
  level_failed: [];
  level_decided: [how: 'won' | 'lost'];
  game_success1: [];
  game_success2: [];
  onRestartBtn: [];
  reduceTime: [seconds?: number];
  reduceTime10: [];
  qorv_pause_game: [];
  qorv_resume_game: [];
  level_speech: [stands: boolean];
  gameRightAnim: [];
  /** Developers ask for so many bees in each swarm. */
  clickAmountNode: [amount: number];

  // analytics
  gamelog: [code: string];
  gamelog2: [code: string, properties: Properties];
  gamelog_Thinking: [name: string, properties?: Properties];

  // the game screen and its bar
  initTipView_newLevel: [];
  /** The answer was paid in the tip's popup. */
  initTipView: [];
  clickTip: [];
  showButtonContent: [];
  hideAddTimeBtn: [isShown: boolean];
  hideTipsAndAnswerBtn: [isShown: boolean];
  recreateBtn: [tools: readonly ItemTool[]];
  newtips: [value: 0 | 1];
  jumpDevLevel: [stageID: number];

  // lists and menus
  previousPage: [];
  nextPage: [];
  checkAllUnlock: [];
  updateAllUnlockBtn: [];
  playClickAudio: [];
  cheats: [];
  hideAllPopup: [];
  'language-init': [language: string | undefined];

  // what hosts tell
  androidSignInSuc: [];
  androidSignInClose: [];
  adsVideoFail: [];
  onInterstitialFeedShow: [];
  onInterstitialFeedShowFailed: [];
  onInterstitialFeedRemove: [];
  ad_show: [];
  addVideoTimes: [];
  shareSuc: [];
  'version-update': [version: string];
}

/** The name of an event that brings nothing. */
export type PlainEvent = { [Name in keyof GameEvents]: GameEvents[Name] extends [] ? Name : never }[keyof GameEvents];

export type GameChannel = Channel<GameEvents>;
