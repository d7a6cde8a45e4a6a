/** What the rules of playing ask of whatever makes sounds heard. */
import type { SoundEntry } from '../art.ts';
import type { SpeechOptions } from '../host.ts';
import type { Speaker } from './speaker.ts';

export type Bus = 'music' | 'effects' | 'voice';

interface Started {
  id: number;
  bus: Bus;
  /** 0 to 1. */
  volume: number;
  seconds: number;
}

/** A sound of files. */
export interface StartedSound extends Started {
  folder: string;
  name: string;
  entry: SoundEntry;
  /** Repeats until it is stopped. */
  endless: boolean;
}

/** A line in the game's babble. */
export interface StartedLine extends Started {
  text: string;
  speaker: Speaker;
  /** Seconds until it begins. */
  wait: number;
  options: SpeechOptions;
}

export interface Loudspeaker {
  play(sound: StartedSound): void;
  speak(line: StartedLine): void;
  /** Silence at once: the sound was stopped, or gave way to others. */
  stop(id: number): void;
  /** Its time is over: what still rings may ring, what has not begun never does. */
  end(id: number): void;
  setVolume(id: number, volume: number): void;
  setMuted(bus: Bus, muted: boolean): void;
  setPaused(paused: boolean): void;
}
