/** Makes sounds heard in a browser. Silent until the first touch, as browsers want it. */
import type { Bus, Loudspeaker, StartedLine, StartedSound } from '../../engine/audio/loudspeaker.ts';
import { beatOf } from '../../engine/audio/singing.ts';
import { speakerOf } from '../../engine/audio/speakers.ts';
import { speechRate } from '../../engine/audio/voice.ts';
import { askJson } from '../ask.ts';
import { AudioGraph } from './AudioGraph.ts';
import { makeClick } from './firstClick.ts';
import { oneRound } from './oneRound.ts';
import { type Decoded, SoundFiles } from './SoundFiles.ts';
import { SpeechMaker } from './SpeechMaker.ts';
import { Voice } from './Voice.ts';

/** All that exists once the player has touched the page. */
interface Awake {
  graph: AudioGraph;
  files: SoundFiles;
  speech: SpeechMaker;
  click: AudioBuffer;
}

/** Level of music in menus and in levels. */
export const musicLevel = (folder: string): number => (folder === 'shell' ? 1 : 0.7);

export class WebLoudspeaker implements Loudspeaker {
  private awake: Awake | undefined;
  /** Made before the first touch, which would have to wait for it. */
  private graph: AudioGraph | undefined;
  private readonly voices = new Map<number, Voice>();
  /** Files that sounds still wait for. */
  private readonly awaited = new Map<number, readonly string[]>();
  /** Endless sounds asked for before the first touch. */
  private readonly early = new Map<number, StartedSound>();
  private readonly muted = new Map<Bus, boolean>();
  private paused = false;
  /** Until this moment the context may still be waking up from a touch. */
  private waking = 0;

  constructor(
    private readonly root: string,
    private readonly random: () => number,
    private readonly warn: (text: string) => void,
  ) {}

  /** Opens the way to the ear, still silent: that takes too long for the moment of a touch. */
  getReady(): void {
    try {
      this.graph ??= new AudioGraph();
    } catch {
      // the first touch will tell
    }
  }

  /** Begins to be heard. To be called inside a touch, best inside every one: phones that took the sound away give it back then. */
  unlock(): void {
    if (!this.awake) this.wake();
    const context = this.awake?.graph.context;
    if (!context || this.paused || context.state === 'running') return;
    this.waking = performance.now() + 1000;
    void context.resume().catch(() => {});
  }

  /** Makes files ready, one after the other. */
  async preload(files: readonly string[]): Promise<void> {
    for (const file of files) await this.awake?.files.load(file).catch((reason) => this.warn(`sound ${reason}`));
  }

  play(sound: StartedSound): void {
    const { id, entry, bus, volume, folder, endless } = sound;
    if (!this.awake && endless) this.early.set(id, sound);
    if (!this.awake || !(endless || this.audible)) return;
    const { graph, files, click } = this.awake;
    const dips = entry.class === 'win' && !this.muted.get(bus);
    const voice = new Voice(graph, { bus, volume, level: bus === 'music' ? musicLevel(folder) : 1, dips });
    this.voices.set(id, voice);
    const ready = entry.parts.map((part) => files.get(part.file));
    if (ready.every((file) => file !== undefined)) {
      this.start(voice, sound, ready);
      return;
    }
    // a touch is answered at once, if need be by another sound
    const late = entry.class === 'ui' && !endless;
    if (late) voice.start(click);
    const names = entry.parts.map((part) => part.file);
    const isWanted = () => this.voices.get(id) === voice;
    if (endless) this.awaited.set(id, names);
    Promise.all(names.map((name) => files.load(name)))
      .then(
        (loaded) => {
          if (!late && isWanted()) this.start(voice, sound, loaded);
        },
        (reason) => {
          if (isWanted()) this.warn(`sound '${folder}/${sound.name}': ${reason}`);
        },
      )
      .finally(() => this.awaited.delete(id));
  }

  speak({ id, text, speaker, options, bus, volume, wait }: StartedLine): void {
    if (!this.awake || !this.audible) return;
    const { graph, speech } = this.awake;
    const voice = new Voice(graph, { bus, volume, level: 1, dips: !this.muted.get(bus) });
    this.voices.set(id, voice);
    const begin = graph.now + wait;
    void speech.make(text, speaker, options).then((samples) => {
      if (this.voices.get(id) !== voice || !samples.length) return;
      const buffer = graph.context.createBuffer(1, samples.length, speechRate);
      buffer.copyToChannel(samples, 0);
      const at = Math.max(0, begin - graph.now);
      voice.start(buffer, { at: options.melody ? this.onBeat(at, beatOf(options.bpm)) : at });
    });
  }

  stop(id: number): void {
    for (const file of this.awaited.get(id) ?? []) this.awake?.files.giveUp(file);
    this.awaited.delete(id);
    this.take(id)?.stop();
  }

  end(id: number): void {
    this.take(id)?.release();
  }

  setVolume(id: number, volume: number): void {
    const early = this.early.get(id);
    if (early) early.volume = volume;
    this.voices.get(id)?.setVolume(volume);
  }

  setMuted(bus: Bus, muted: boolean): void {
    this.muted.set(bus, muted);
    this.awake?.graph.mute(bus, muted);
  }

  setPaused(paused: boolean): void {
    this.paused = paused;
    const context = this.awake?.graph.context;
    void (paused ? context?.suspend() : context?.resume())?.catch(() => {});
  }

  /** Seconds from now until a beat of the music, at least so many. */
  private onBeat(least: number, beat: number): number {
    const begun = [...this.voices.values()].find((voice) => voice.isMusic)?.begun;
    const now = this.awake?.graph.now ?? 0;
    if (begun === undefined) return least;
    return begun + Math.ceil((now + least - begun) / beat) * beat - now;
  }

  private take(id: number): Voice | undefined {
    const voice = this.voices.get(id);
    this.voices.delete(id);
    this.early.delete(id);
    return voice;
  }

  /** False while the system keeps the sound to itself: what began now would burst out later. */
  private get audible(): boolean {
    return this.paused || this.awake?.graph.context.state === 'running' || performance.now() < this.waking;
  }

  private start(voice: Voice, { id, entry, endless, seconds }: StartedSound, files: readonly Decoded[]): void {
    if (endless && !entry.loop) {
      void oneRound(entry, files).then((buffer) => {
        if (this.voices.get(id) === voice) voice.start(buffer, { loop: { start: 0, end: seconds } });
      });
      return;
    }
    // never twice quite the same, but what has a speed of its own keeps it: it is in tune with the music
    const natural = entry.class === 'ui' || entry.class === 'fx' ? 1 + (this.random() - 0.5) * 0.06 : 1;
    for (const [i, { rate = natural, at = 0, volume, loop = entry.loop }] of entry.parts.entries()) {
      const file = files[i];
      if (!file) continue;
      if (!loop) voice.start(file.buffer, { rate, at, from: file.start });
      else if (endless) voice.start(file.buffer, { rate, from: loop.start, loop, volume });
      else voice.start(file.buffer, { rate, from: loop.start, length: seconds * rate, volume });
    }
  }

  private wake(): void {
    try {
      this.graph ??= new AudioGraph();
      const { graph } = this;
      const files = new SoundFiles(this.root, graph.context);
      this.awake = { graph, files, speech: new SpeechMaker(), click: makeClick(graph.context) };
    } catch (error) {
      this.warn(`no sound here: ${error}`);
      return;
    }
    for (const [bus, muted] of this.muted) this.awake.graph.mute(bus, muted);
    for (const sound of this.early.values()) this.play(sound);
    this.early.clear();
    void this.teach(this.awake.speech);
  }

  /** Fetches the sound of the characters, and speaks a word unheard: the first one takes longest. */
  private async teach(speech: SpeechMaker): Promise<void> {
    try {
      speech.learn(await askJson(`${this.root}audio/voice.json`));
    } catch (error) {
      this.warn(`the voice guesses its characters: ${error}`);
    }
    await speech.make('好', speakerOf('man'), {});
  }
}
