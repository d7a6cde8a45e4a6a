/** Sounds that live and end with a level. Names that are spoken lines are spoken, all others are files. */
import type { Sound } from '../engine/host.ts';
import type { LevelTexts } from './contract.ts';
import { LevelConstant } from './LevelConstant.ts';
import { voiceOf } from './people.ts';

interface Entry {
  url: string;
  /** Missing while the sound is on its way. */
  id?: number;
}

export class LevelSounds {
  /** One entry for each sound started and not yet over. */
  readonly entries: Entry[] = [];
  private alive = true;

  constructor(
    private readonly sound: Sound,
    private readonly folder: string,
    private readonly lines: LevelTexts['lines'] = {},
  ) {}

  /** Address of one of the level's own sounds. */
  address(name: string): string {
    return `${LevelConstant.domain}audio/${this.folder}/${name}`;
  }

  /** Plays a sound by its address, with or without the depository root; resolves with its id, -1 if it never sounds. */
  async play(url: string, loop = false, volume = 1): Promise<number> {
    const entry: Entry = { url: short(url) };
    this.entries.push(entry);
    const [folder, name] = split(entry.url);
    const line = folder === this.folder ? this.lines?.[name] : undefined;
    if (!line) await this.sound.load(folder);
    if (!this.alive || !this.entries.includes(entry)) return -1;
    const onEnd = () => this.forget(entry);
    const options = { loop, volume, onEnd };
    entry.id = line ? this.sound.speak(line[1], voiceOf(line[0]), options) : this.sound.play(folder, name, options);
    return entry.id;
  }

  /** Seconds that a spoken line takes; 0 for a name that is not a line. */
  seconds(name: string): number {
    const line = this.lines?.[name];
    return line ? this.sound.speechSeconds(line[1], voiceOf(line[0])) : 0;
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

  private end(entry: Entry): void {
    this.forget(entry);
    if (entry.id !== undefined) this.sound.stop(entry.id);
  }

  private forget(entry: Entry): void {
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
