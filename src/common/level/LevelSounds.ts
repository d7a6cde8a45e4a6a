/** Sounds that live and end with a level. Names that are spoken lines are spoken, all others are files. */
import type { Speaker } from '../../engine/audio/speaker.ts';
import type { Sound } from '../../engine/host.ts';
import type { LevelTexts } from '../contract.ts';
import { LevelConstant } from './LevelConstant.ts';
import { voiceOf, voicesOf } from './people.ts';

/** A sound that was started and is not over. */
export interface SoundInUse {
  url: string;
  /** Missing while the sound is on its way. */
  id?: number;
}

export class LevelSounds {
  /** One entry for each sound started and not yet over. */
  readonly entries: SoundInUse[] = [];
  /** How many sounds were asked for so far. */
  begun = 0;
  /** Time flies: what would sound all at once is left out, but for music. */
  isHasty = false;
  private alive = true;
  private readonly voices: ReadonlyMap<string, Speaker>;

  constructor(
    private readonly sound: Sound,
    private readonly folder: string,
    private readonly lines: LevelTexts['lines'] = {},
    private readonly songs: NonNullable<LevelTexts['songs']> = {},
  ) {
    this.voices = voicesOf(Object.values(lines).map(([speaker]) => speaker));
  }

  /** Address of one of the level's own sounds. */
  address(name: string): string {
    return `${LevelConstant.domain}audio/${this.folder}/${name}`;
  }

  /**
   * Plays a sound by its address, with or without the depository root; resolves with its id, -1 if it never sounds.
   * When the level is gone meanwhile it never resolves: nothing that waits for the sound may go on.
   */
  async play(url: string, loop = false, volume = 1): Promise<number> {
    this.begun++;
    if (this.isHasty && !loop) return -1;
    const entry: SoundInUse = { url: short(url) };
    this.entries.push(entry);
    const [folder, name] = split(entry.url);
    const line = folder === this.folder ? this.lines?.[name] : undefined;
    const isKnown = line !== undefined || Object.hasOwn(await this.sound.load(folder), name);
    if (!this.alive) return new Promise(() => {});
    if (!this.entries.includes(entry)) return -1;
    const onEnd = () => this.forget(entry);
    const options = { loop, volume, onEnd };
    entry.id = line
      ? this.sound.speak(line[1], this.voiceOf(line[0]), { ...options, ...this.songs[name] })
      : this.sound.play(folder, name, options);
    return isKnown ? entry.id : -1;
  }

  /** Seconds that a spoken line takes; 0 for a name that is not a line. */
  seconds(name: string): number {
    const line = this.lines?.[name];
    return line ? this.sound.speechSeconds(line[1], this.voiceOf(line[0]), this.songs[name]) : 0;
  }

  private voiceOf(speaker: string): Speaker {
    return this.voices.get(speaker) ?? voiceOf(speaker);
  }

  stop(url: string): void {
    const wanted = short(url);
    for (const entry of this.entries.filter((e) => e.url === wanted)) this.end(entry);
  }

  stopAll(): void {
    for (const entry of [...this.entries]) this.end(entry);
  }

  /** Nothing sounds any more, also not what is still on its way. */
  close(): void {
    this.alive = false;
    this.stopAll();
  }

  private end(entry: SoundInUse): void {
    this.forget(entry);
    if (entry.id !== undefined) this.sound.stop(entry.id);
  }

  private forget(entry: SoundInUse): void {
    const at = this.entries.indexOf(entry);
    if (at >= 0) this.entries.splice(at, 1);
  }
}

const short = (url: string): string =>
  url.startsWith(LevelConstant.domain) ? url.slice(LevelConstant.domain.length) : url;

/** 'audio/f21569/15' → folder and name. */
function split(url: string): [folder: string, name: string] {
  const parts = url.replace(/^audio\//, '').split('/');
  return [parts[0] ?? '', parts.slice(1).join('/')];
}
