/** What a host (the page, a test) supplies to the game. Nothing in the game reaches for these things by itself. */
import type { PictureList, SoundList } from './art.ts';
import type { Speaker } from './audio/speaker.ts';
import type { Node } from './scene/Node.ts';
import type { Stage } from './scene/Stage.ts';

/** Draws the scene graph. */
export interface View {
  /** Visible size in design units; the design rectangle of 750 × 1334 is always inside it. */
  readonly width: number;
  readonly height: number;
  /** Parts of the visible area that the device covers (notch, home bar), in design units. */
  readonly safe: { top: number; bottom: number };
  /** Called when the window has another shape. */
  onResize: (() => void) | undefined;
  /** Told of a node that will join the scene in a moment, as long as there is time. */
  prepare(node: Node): void;
  /** Told what will be written in a while, so that its letters are there by then. */
  expect(text: string, weight: number): void;
  /** Takes over what changed since the last call. Draws only if something did. */
  sync(stage: Stage): void;
  /**
   * A picture of a node and its children as it looks now, for `Sprite.picture`; the nodes named under `without` are
   * left out. Nothing where the host cannot draw.
   */
  snapshot(nodeId: number, width: number, height: number, without?: readonly number[]): Snapshot | undefined;
}

/** A picture taken of the scene. The taker releases it. */
export interface Snapshot {
  readonly width: number;
  readonly height: number;
  /** The picture as a PNG file, for saving it. */
  png(): Promise<Uint8Array>;
  /** The taker has no more use for it. It stays in memory for as long as a sprite shows it. */
  release(): void;
  /** One sprite more shows it, or one less. */
  shownBy(change: 1 | -1): void;
}

export interface PlayOptions {
  loop?: boolean;
  /** 0 to 1. */
  volume?: number;
  /** Called once when the sound has ended by itself; never for an endless one. */
  onEnd?: () => void;
}

export interface SpeechOptions {
  /** Longest time the line may take, in seconds: it is spoken faster to fit. */
  hold?: number;
  /** Sings one character a note: 'C4 E4 G4 - C5'. */
  melody?: string;
  /** Speed of the melody in beats a minute. */
  bpm?: number;
}

/** Plays sounds. Every sound started has an id, also while muted; an unknown one is silence that ends at once. */
export interface Sound {
  /** Makes a folder's sounds known; resolves with its list. A missing folder is an empty list. */
  load(folder: string): Promise<SoundList>;
  /** Plays `name` of a loaded folder. */
  play(folder: string, name: string, options?: PlayOptions): number;
  /** Speaks a text in the game's babble. */
  speak(text: string, speaker: Speaker, options?: PlayOptions & SpeechOptions): number;
  /** Seconds that `speak` takes for this text. */
  speechSeconds(text: string, speaker: Speaker, options?: SpeechOptions): number;
  stop(id: number): void;
  setVolume(id: number, volume: number): void;
  /** Mutes or opens a whole bus; sounds go on running. */
  setMuted(bus: 'music' | 'effects', muted: boolean): void;
  pauseAll(): void;
  resumeAll(): void;
  /** Ids that are sounding, for tests and for cleaning up. */
  playing(): readonly number[];
}

/** Key-value storage of texts. `set` and `remove` may throw (private window, full storage). */
export interface Storage {
  get(key: string): string | null;
  set(key: string, value: string): void;
  remove(key: string): void;
  keys(): string[];
}

/** Asks the network; rejects when there is no good answer. */
export interface Http {
  get(url: string): Promise<string>;
}

/** What exists, but did not arrive: another try may bring it. */
export class Lost extends Error {}

/** Where pictures and data come from. Rejects with `Lost` for what did not arrive, with another error for what does not exist. */
export interface AssetSource {
  /** The picture list of a folder below the depository root: 'f21476', 'common', 'shell', 'banner'. */
  pictures(folder: string): Promise<PictureList>;
  /** Makes the pages ready on which these pictures lie; all pages without names. Resolves at once where nothing is drawn. */
  pages(list: PictureList, names?: readonly string[]): Promise<void>;
  /** Frees the pages of a folder. */
  release(list: PictureList): void;
  /** A data file below the asset root, parsed. */
  json(path: string): Promise<unknown>;
}

/** What the game asks about the machine it runs on. */
export interface SystemInfo {
  /** Language tag as the system gives it: 'zh-CN', 'zh-TW', 'en-US'. */
  readonly language: string;
  readonly region: string;
  readonly online: boolean;
  /** Objects that the surrounding app hands to the game (mini-game hosts, native bridges), by name. */
  readonly globals: Record<string, unknown>;
  /** Address parameters of the start. */
  readonly launch: Record<string, string>;
  /** True while the player cannot see the game. */
  readonly hidden: boolean;
  /** Called when the game is hidden or shown again. */
  onVisibility: ((hidden: boolean) => void) | undefined;
  /** Offers a file to the player. */
  saveFile(name: string, data: Uint8Array): void;
  /** The text of a file that the player chooses; nothing when none was chosen. */
  openFile(): Promise<string | undefined>;
  openUrl(url: string): void;
  /** Starts the whole program anew, if its server can be reached. */
  renew(): Promise<void>;
}

export interface TextInputOptions {
  text: string;
  /** Place and size on the screen, in design units around the middle, y up. */
  x: number;
  y: number;
  width: number;
  height: number;
  fontSize: number;
  maxLength: number;
  kind: 'text' | 'number';
  onChange(text: string): void;
  /** The player has finished: by the return key (`submitted`) or by tapping elsewhere. */
  onDone(text: string, submitted: boolean): void;
}

/** The system's way of typing. One field at a time. */
export interface TextInput {
  open(options: TextInputOptions): void;
  close(): void;
}

/** Everything a host supplies, handed in once at the start. */
export interface Host {
  view: View;
  sound: Sound;
  storage: Storage;
  http: Http;
  assets: AssetSource;
  system: SystemInfo;
  input: TextInput;
  /** Wall clock in milliseconds since the epoch; only for what outlives a run. */
  now(): number;
  /** A number from 0 up to 1. */
  random(): number;
  /** Takes every log line of the game. */
  log(level: 'info' | 'warn' | 'error', text: string): void;
}
