/** The player of tests: every sound runs its time on the simulated clock, none is heard, all are written down. */
import type { SoundList } from '../engine/art.ts';
import type { Bus, Loudspeaker } from '../engine/audio/loudspeaker.ts';
import { SoundDesk } from '../engine/audio/SoundDesk.ts';

/** A sound or spoken line that a player would have heard begin. */
export interface Played {
  /** Folder of a sound; missing for a spoken line. */
  folder?: string;
  /** Name of a sound, or the text of a line. */
  name: string;
  seconds: number;
  /** Seconds on the simulated clock. */
  time: number;
  /** 0 while its switch is off. */
  volume: number;
}

export interface SilentSoundOptions {
  /** The sounds of a folder; may reject for an unknown one. */
  lists: (folder: string) => Promise<SoundList>;
  /** Told of sounds that do not exist, and of failures after a sound. */
  log?: (text: string) => void;
}

export class SilentSound extends SoundDesk {
  /** Everything that began, in order. */
  readonly history: Played[];
  /** What was asked for and no list has, as 'folder/name'. */
  readonly unknown: string[] = [];
  private readonly time: { now: number };

  constructor({ lists, log = () => {} }: SilentSoundOptions) {
    const time = { now: 0 };
    const notes = new Notebook(time);
    super({
      lists: (folder) => lists(folder).catch(() => ({})),
      log: (_, text) => log(text),
      clock: () => time.now,
      loudspeaker: notes,
    });
    this.time = time;
    this.history = notes.played;
  }

  /** Lets time pass and ends what is over. */
  advance(seconds: number): void {
    this.time.now += seconds;
    this.settle();
  }

  /** Makes a folder ready, as the page's player does; here its list is all there is. */
  async preload(folder: string): Promise<void> {
    await this.load(folder);
  }

  protected override missing(folder: string, name: string): void {
    this.unknown.push(`${folder}/${name}`);
    super.missing(folder, name);
  }
}

class Notebook implements Loudspeaker {
  readonly played: Played[] = [];
  private readonly muted = new Set<Bus>();

  constructor(private readonly time: { now: number }) {}

  play({ folder, name, seconds, volume, bus }: Parameters<Loudspeaker['play']>[0]): void {
    this.played.push({ folder, name, seconds, time: this.time.now, volume: this.muted.has(bus) ? 0 : volume });
  }

  speak({ text, seconds, volume, bus }: Parameters<Loudspeaker['speak']>[0]): void {
    this.played.push({ name: text, seconds, time: this.time.now, volume: this.muted.has(bus) ? 0 : volume });
  }

  setMuted(bus: Bus, muted: boolean): void {
    if (muted) this.muted.add(bus);
    else this.muted.delete(bus);
  }

  stop(): void {}
  end(): void {}
  setVolume(): void {}
  setPaused(): void {}
}
