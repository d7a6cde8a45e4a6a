/** What a level's folder exports, and how shell and level meet. Neither side knows more of the other than stands here. */
import type { Component } from '../engine/scene/Component.ts';
import type { Node } from '../engine/scene/Node.ts';
import type { XY } from '../engine/scene/prefab.ts';
import type { GameEvents, ItemTool } from '../framework/constant/GameEvents.ts';
import type { SpeakerName } from './level/people.ts';

export type { ItemTool } from '../framework/constant/GameEvents.ts';
export type { SpeakerName } from './level/people.ts';

/** The stage id of a folder by its number: the quiz levels have positive ids; every other id is negative. */
export const stageOf = (folder: string): number => (/^305[567]$/.test(folder) ? Number(folder) : -Number(folder));

// --- texts.ts ---------------------------------------------------------------------------------

/** One tip. An empty text means that the target is never offered. */
export interface TipText {
  /** Target node name or event id. */
  id: string;
  tips: string;
  /** The line spoken when the target is found, by the name of its sound. */
  line?: string;
}

/** What a line is sung to, one character a note: 'C4 E4 G4 - C5'; `bpm` counts its words in a minute. */
export interface Song {
  melody: string;
  bpm: number;
}

/** All that a level says. */
export interface LevelTexts {
  /** Name on the card; unique. */
  title: string;
  /** Task line on the game screen; breaks best at a comma. */
  task: string;
  tips: readonly TipText[];
  /** The whole solution in words. */
  answer: string;
  /** Short names by target id: clue slots, cards, buttons. */
  names?: Readonly<Record<string, string>>;
  /** Texts of answer buttons, by the name of the line that follows. */
  buttons?: Readonly<Record<string, string>>;
  /** Spoken lines: sound name to speaker and text. */
  lines?: Readonly<Record<string, readonly [speaker: SpeakerName, text: string]>>;
  /** Lines that are sung, by their names. */
  songs?: Readonly<Record<string, Song>>;
}

// --- row.ts -----------------------------------------------------------------------------------

/** The level's row in the theme table, as far as its texts do not fill it. */
export interface LevelRow {
  /** Play order in steps of 10; unique, never changed once published. */
  place: number;
  /** Category pages 1 to 6 of the stage list. */
  type?: readonly (1 | 2 | 3 | 4 | 5 | 6)[];
  tag?: 'new' | 'hot' | 'horror';
  /** Seconds of the shell's countdown. */
  countDown?: number;
  /** Offers added time. */
  countBtn?: boolean;
  /** Single-tip mode: tips come one by one from the level. */
  newtips?: boolean;
  /** Tip and answer show the picture with everything in its place; only for levels with a tray. */
  pictured?: boolean;
  item?: readonly ItemTool[];
}

// --- solution.ts ------------------------------------------------------------------------------

export interface TapOptions {
  /** Point in the node's own space; its middle when left out. */
  at?: XY;
  /** Seconds the finger stays down. */
  hold?: number;
  times?: number;
}

export interface DragOptions {
  /** Where the finger takes hold, in the node's own space. */
  grip?: XY;
  /** Point in the target's own space. */
  at?: XY;
  seconds?: number;
}

/** A move as a player makes it. Nodes are named by key, or by path where names repeat: 'scene2/people1'. */
export type Move =
  | ({ do: 'tap'; on: string } & TapOptions)
  | ({ do: 'drag'; on: string; to: string } & DragOptions)
  | { do: 'swipe'; on: string; by: XY; seconds?: number }
  | { do: 'path'; on: string; through: readonly XY[]; seconds?: number }
  | { do: 'pinch'; on: string; scale: number }
  | { do: 'wait'; seconds: number }
  /** Moves that depend on what the level shuffled. */
  | { do: 'depends'; moves: (level: Node) => readonly Move[] };

export interface Solution {
  /** Wins the level. */
  win: readonly Move[];
  /** Ways to lose it, where it can be lost: each list is played by itself. */
  lose?: readonly (readonly Move[])[];
}

export const tap = (on: string, options: TapOptions = {}): Move => ({ do: 'tap', on, ...options });
export const drag = (on: string, to: string, options: DragOptions = {}): Move => ({ do: 'drag', on, to, ...options });
export const swipe = (on: string, x: number, y: number, seconds?: number): Move => ({
  do: 'swipe',
  on,
  by: [x, y],
  seconds,
});
export const wait = (seconds: number): Move => ({ do: 'wait', seconds });
export const depends = (moves: (level: Node) => readonly Move[]): Move => ({ do: 'depends', moves });

// --- the level component as the shell sees it -------------------------------------------------

/**
 * Members of the level component (the first component of the level's root) that the shell touches.
 * What a level does not offer is left out; the shell tests for it.
 */
export interface LevelContract extends Component {
  /** The level is decided. */
  readonly isEnd?: boolean;
  /** Marks, bubbles and hints: a picture of the level shows its scene without them. */
  readonly notInPicture?: readonly Node[];
  /** Height of what matters in a picture of the level; the middle of a window when left out. */
  readonly pictureMiddle?: number;
  /** Stage id. */
  levelID: number;
  /** Named nodes of the level. */
  dict: Record<string, Node>;
  /** Seconds of the level's own countdown; the shell sets it out of reach. */
  resultTime?: number;
  useCountDown?: boolean;
  useCoundDown?: boolean;
  setTime?(): void;
  dealDeductTime?(): void;
  lblTime?: Component;
  _lbTime?: Component;
  _lbMinTime?: Component;
  /** Called by the shell one frame after the level was added, when its clocks have been reset: now the level may begin. */
  shellReady?(): void;
  /** The level has begun: its pictures are there and its ready hooks have run. */
  readonly isReady?: boolean;
  /** The next tip, or nothing; the same one until it is withdrawn. */
  func_getTips?(): string | undefined;
  func_getAnswer?(): string | undefined;
  func_checkhighlight?(): boolean;
  func_highlight?(): void;
  func_checkTip?(): boolean;
  func_tip?(): void;
  func_checkputout?(): boolean;
  func_putout?(): void;
  func_checkaddSlot?(): boolean;
  func_addSlot?(): void;
  func_Shuffle?(): void;
  /** The shell's countdown has run out. */
  showFailMsg?(): void;
}

/** What the hint service answers; a level's hint helper publishes itself as such. */
export interface TipService {
  hasTips(): boolean;
  /** Circles over the targets still to be found. Asking the level for its next tip shows the first of them. */
  readonly greens?: readonly unknown[];
}

/** Level events on the string channel; `GameEvents` tells what they bring along. */
export const LevelEvent = {
  /** The level's pictures cannot be had: it does not begin. */
  failed: 'level_failed',
  /** How the level ends is decided, 'won' or 'lost': no clock runs on. */
  decided: 'level_decided',
  /** Won: the shell marks the win and takes a picture. */
  won: 'game_success1',
  /** The win may be shown. */
  winShown: 'game_success2',
  /** Lost: the shell restarts the level. */
  lost: 'onRestartBtn',
  /** Seconds off the shell's countdown, with `gameMinTime` only. */
  reduceTime: 'reduceTime',
  reduceTime10: 'reduceTime10',
  pause: 'qorv_pause_game',
  resume: 'qorv_resume_game',
  /** A spoken line stands in the task line's place (true), or has left it (false). */
  speech: 'level_speech',
} as const satisfies Record<string, keyof GameEvents>;
