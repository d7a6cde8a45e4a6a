/** The way from every sound to the ear: three buses, one compressor, and music that steps back while somebody speaks. */
import type { Bus } from '../../engine/audio/loudspeaker.ts';

/** Music level while somebody speaks or a fanfare plays. */
const dipped = 0.5;

export class AudioGraph {
  private readonly buses: Record<Bus, GainNode>;
  private readonly dip: GainNode;
  private dippers = 0;

  constructor(readonly context = new AudioContext({ latencyHint: 'interactive' })) {
    const dip = context.createGain();
    this.dip = dip;
    const compressor = new DynamicsCompressorNode(context, {
      threshold: -8,
      knee: 6,
      ratio: 12,
      attack: 0.003,
      release: 0.25,
    });
    compressor.connect(context.destination);
    dip.connect(compressor);
    this.buses = { music: context.createGain(), effects: context.createGain(), voice: context.createGain() };
    this.buses.music.connect(dip);
    this.buses.effects.connect(compressor);
    this.buses.voice.connect(compressor);
  }

  get now(): number {
    return this.context.currentTime;
  }

  /** A way into a bus with a volume of its own. */
  join(bus: Bus, volume: number): GainNode {
    const gain = new GainNode(this.context, { gain: volume });
    gain.connect(this.buses[bus]);
    return gain;
  }

  mute(bus: Bus, muted: boolean): void {
    this.buses[bus].gain.setTargetAtTime(muted ? 0 : 1, this.now, 0.01);
  }

  /** Music steps back until `dipEnd` was called as often. */
  dipStart(): void {
    if (this.dippers++ === 0) this.dip.gain.setTargetAtTime(dipped, this.now, 0.08 / 3);
  }

  dipEnd(): void {
    if (--this.dippers === 0) this.dip.gain.setTargetAtTime(1, this.now, 0.4 / 3);
  }
}
