/** One sound on its way to the ear, made of one or more sources. */
import type { Bus } from '../../engine/audio/loudspeaker.ts';
import type { AudioGraph } from './AudioGraph.ts';

/** Seconds in which music fades away. */
const FAREWELL = 0.7;

export interface VoiceOptions {
  bus: Bus;
  /** What the game asked for, 0 to 1. */
  volume: number;
  /** What that is multiplied by. */
  level: number;
  /** Music steps back for it. */
  dips: boolean;
}

export interface SourceOptions {
  rate?: number;
  /** Seconds from now. */
  at?: number;
  /** Second of the buffer with which it begins. */
  from?: number;
  /** Ends after this much of the buffer. */
  length?: number;
  /** Seconds of the buffer between which it repeats. */
  loop?: { start: number; end: number };
  /** Share of the voice's loudness; 1 when left out. */
  volume?: number;
}

export class Voice {
  /** Moment on the graph's clock at which it was first heard. */
  begun: number | undefined;
  private readonly gain: GainNode;
  private readonly sources: AudioBufferSourceNode[] = [];

  constructor(
    private readonly graph: AudioGraph,
    private readonly options: VoiceOptions,
  ) {
    this.gain = graph.join(options.bus, options.volume * options.level);
    if (options.dips) graph.dipStart();
  }

  get isMusic(): boolean {
    return this.options.bus === 'music';
  }

  start(buffer: AudioBuffer, { rate = 1, at = 0, from = 0, length, loop, volume = 1 }: SourceOptions = {}): void {
    const source = new AudioBufferSourceNode(this.graph.context, { buffer, playbackRate: rate });
    if (loop) {
      source.loop = true;
      source.loopStart = loop.start;
      source.loopEnd = loop.end;
    }
    if (volume === 1) source.connect(this.gain);
    else source.connect(new GainNode(this.graph.context, { gain: volume })).connect(this.gain);
    source.start(this.graph.now + at, from, length);
    this.begun ??= this.graph.now + at;
    this.sources.push(source);
  }

  setVolume(volume: number): void {
    this.gain.gain.setTargetAtTime(volume * this.options.level, this.graph.now, 0.02);
  }

  /** Its time is over; what rings on may do so. */
  release(): void {
    if (this.options.dips) this.graph.dipEnd();
  }

  /** Silence: music takes its leave, everything else ends at once, without a click. */
  stop(): void {
    this.release();
    const { now } = this.graph;
    const seconds = this.options.bus === 'music' ? FAREWELL : 0.05;
    this.gain.gain.setTargetAtTime(0, now, seconds / 6);
    for (const source of this.sources) source.stop(now + seconds);
  }
}
