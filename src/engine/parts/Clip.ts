/** Moves fields of its node along keys: a sign that sways, a light that breathes, a panel that pops in. */
import type { EaseName } from '../art.ts';
import { EASES } from '../core/ease.ts';
import { Component } from '../scene/Component.ts';

/** What a clip can move. */
export type ClipField = 'x' | 'y' | 'scale' | 'scaleX' | 'scaleY' | 'angle' | 'opacity' | 'width' | 'height';

/** A moment, the value it has then, and the way to the next key ('sineInOut' when left out). */
export type ClipKey = readonly [seconds: number, value: number, ease?: EaseName];

export class Clip extends Component {
  keys: { readonly [Field in ClipField]?: readonly ClipKey[] } = {};
  loop = false;
  /** Begins when the node appears. */
  playOnLoad = true;
  onComplete: (() => void) | undefined;

  #time = 0;
  #plays = false;

  get isPlaying(): boolean {
    return this.#plays;
  }

  /** Length: the last key of any field. */
  get seconds(): number {
    return Math.max(0, ...Object.values(this.keys).map((keys) => keys?.at(-1)?.[0] ?? 0));
  }

  /** Plays from the start. */
  play(): void {
    this.#time = 0;
    this.#plays = true;
    this.show();
    if (this.life.enabled) this.node.stage?.animated.add(this);
  }

  /** Ends where it is. */
  stop(): void {
    this.#plays = false;
    this.node?.stage?.animated.delete(this);
  }

  override onLoad(): void {
    if (this.playOnLoad) this.play();
  }

  override onEnable(): void {
    if (this.#plays) this.node.stage?.animated.add(this);
  }

  override onDisable(): void {
    this.node.stage?.animated.delete(this);
  }

  /** Called by the stage once a frame. */
  step(dt: number): void {
    const { seconds } = this;
    this.#time += dt;
    const done = this.#time >= seconds - 1e-6;
    if (done) this.#time = this.loop && seconds > 0 ? Math.max(this.#time - seconds, 0) % seconds : seconds;
    this.show();
    if (!done || this.loop) return;
    this.stop();
    this.onComplete?.();
  }

  private show(): void {
    for (const [field, keys] of Object.entries(this.keys) as [ClipField, readonly ClipKey[]][]) {
      const value = valueAt(keys, this.#time);
      if (value !== undefined) this.node[field] = value;
    }
  }
}

function valueAt(keys: readonly ClipKey[], time: number): number | undefined {
  const next = keys.findIndex(([seconds]) => seconds > time);
  const to = keys[next];
  const from = next < 0 ? keys.at(-1) : (keys[next - 1] ?? to);
  if (!from || !to || from === to) return from?.[1];
  return from[1] + (to[1] - from[1]) * EASES[from[2] ?? 'sineInOut']((time - from[0]) / (to[0] - from[0]));
}
