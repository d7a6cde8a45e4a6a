/** Spoken lines: a text in a bubble for as long as it takes to say and read it. A new line replaces the running one. */
import { boxesMeet } from '../../engine/core/geometry.ts';
import { Label } from '../../engine/parts/Label.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { game } from '../../framework/services.ts';
import { LevelEvent } from '../contract.ts';
import type { LevelSounds } from '../level/LevelSounds.ts';
import { InWindow } from './InWindow.ts';

const FADE = 0.15;
/** Opacity with which new words begin in an open bubble. */
const PALE = 90;
/** Characters a player reads in a second, and at the end, when nothing else has to be looked for. */
const READING = 6.25;
const AT_EASE = 7.5;
const SHORTEST = 1.2;

export interface SpeechOptions {
  /** Seconds the line stands; by its length when left out. */
  hold?: number | undefined;
  /** Level sound or line name that is heard with it. */
  voice?: string | undefined;
  /** Comes when the line has left by itself. */
  done?: (() => void) | undefined;
  /** `done` comes even when another line cuts this one: once that one has left. */
  always?: boolean;
  /** The bubble keeps its words when the line has ended. */
  stays?: boolean;
  /** The bubble that shows the line; the level's strip when left out. */
  bubble?: Node | undefined;
}

function appear(node: Node, from = 0): void {
  node.opacity = from;
  node.tween().to(FADE, { opacity: 255 }).start();
}

/** A line that stands. */
interface Running {
  /** Game time at which it has been read. */
  until: number;
  voice: string | undefined;
  /** Ends it before its time; returns what it still owes. */
  cut: () => (() => void)[];
}

export class Speech {
  private readonly running = new Map<Node, Running>();
  /** What was said last, and where. */
  private latest: { bubble: Node; text: string } | undefined;
  /** What stands there whenever nothing else is said. */
  private standing: { bubble: Node; text: string } | undefined;
  /** Told when another line begins. */
  onLine: () => void = () => {};
  /** How far below the task line the strip stands; nothing when it takes the task's place. */
  below: () => number = () => 0;
  private readonly home: number;
  /** The task has been done: it does not come back. */
  private isTaskOver = false;

  constructor(
    private readonly sounds: LevelSounds,
    /** The level's root: what a line without a bubble has still to do ends with it. */
    private readonly level: Node,
    /** The bubble in the task line's place. */
    private readonly strip: Node | undefined,
    /** The level's end is certain: its task does not come back for a moment between two lines. */
    private readonly isEnding: () => boolean = () => false,
  ) {
    this.home = strip?.y ?? 0;
  }

  /** Bubbles that show a line at the moment. */
  get bubbles(): readonly Node[] {
    return [...this.running.keys()];
  }

  /** Seconds until everything that is being said has been read. */
  get left(): number {
    return Math.max(0, ...[...this.running.values()].map(({ until }) => until - (this.level.stage?.time ?? 0)));
  }

  /** Nobody is heard any more; the words stand. */
  hush(): void {
    for (const { voice } of this.running.values()) if (voice) this.sounds.stop(this.sounds.address(voice));
  }

  /** Seconds from the first letter until another line may follow. */
  secondsOf(text: string, { hold, voice }: SpeechOptions = {}): number {
    const spoken = voice ? this.sounds.seconds(voice) : 0;
    // At the end one line follows the other in an open bubble.
    if (this.isEnding()) return hold ?? Math.max(text.length / AT_EASE, spoken, SHORTEST) + FADE;
    return (hold ?? Math.max(text.length / READING, spoken, SHORTEST)) + 2 * FADE;
  }

  say(text: string, options: SpeechOptions = {}): number {
    const bubble = options.bubble ?? this.strip;
    const seconds = this.secondsOf(text, options);
    const { voice, done, always = false, stays = false } = options;
    if (text) this.onLine();
    this.latest = bubble && text ? { bubble, text } : undefined;
    if (!bubble) {
      if (voice) this.hear(voice);
      if (done) this.level.after(seconds, done);
      return seconds;
    }
    // At the end the strip keeps its words only until somebody else speaks.
    if (text && this.strip?.active && bubble !== this.strip && this.isEnding() && !this.isBusy(this.strip))
      this.close(this.strip);
    const isOpen = bubble.active && bubble.opacity > 0;
    bubble.active = text.length > 0;
    // It may have been hidden while its picture was moved.
    bubble.get(InWindow)?.update();
    const covered = this.coveredBy(bubble);
    const owed = [bubble, ...covered].flatMap((one) => this.running.get(one)?.cut() ?? []);
    for (const other of covered) this.close(other);
    const label = bubble.getBelow(Label);
    if (label) label.text = text;
    // in an open bubble only the words change
    for (const node of [bubble, label?.node]) {
      node?.stopTweens();
      if (node) node.opacity = 255;
    }
    if (isOpen && label) appear(label.node, PALE);
    else appear(bubble);
    if (voice) this.hear(voice);
    this.seat(bubble);
    const end = bubble.after(seconds, () => {
      this.running.delete(bubble);
      for (const follow of owed) follow();
      done?.();
      if (!stays && bubble.isValid && !this.running.has(bubble)) this.leave(bubble);
      if (this.standing && !this.running.has(this.standing.bubble)) this.stand();
    });
    const cut = () => {
      end();
      if (voice) this.sounds.stop(this.sounds.address(voice));
      return always && done ? [...owed, done] : owed;
    };
    this.running.set(bubble, { until: (this.level.stage?.time ?? 0) + seconds, voice, cut });
    return seconds;
  }

  /** What was said before is no question any more. */
  forget(): void {
    this.latest = undefined;
  }

  /** The last line stands until `release`, and comes back after whatever is said meanwhile. */
  keep(): void {
    this.standing = this.latest;
    const { bubble } = this.standing ?? {};
    if (bubble && !this.isBusy(bubble)) this.stand();
  }

  /** Text that stands in the task's place until `release`. */
  post(text: string): void {
    this.standing = this.strip && { bubble: this.strip, text };
    if (this.strip && !this.isBusy(this.strip)) this.stand();
  }

  /** It has been answered: a line that has been read goes, also at the end. */
  release(): void {
    const { bubble } = this.standing ?? {};
    this.standing = undefined;
    if (bubble && !this.isBusy(bubble)) this.close(bubble);
  }

  /** Words that have been read do not go along to another scene. */
  pass(): void {
    this.release();
    for (const bubble of this.running.keys()) if (!this.isBusy(bubble)) this.close(bubble);
    if (this.strip?.active && !this.running.has(this.strip)) this.close(this.strip);
  }

  /** From now on the picture speaks alone, wherever the last words stand. */
  endTask(): void {
    this.isTaskOver = true;
    game.channel.emit(LevelEvent.speech, true);
  }

  private isBusy(bubble: Node): boolean {
    return (this.running.get(bubble)?.until ?? 0) > (this.level.stage?.time ?? 0);
  }

  private stand(): void {
    const { bubble, text } = this.standing ?? {};
    if (!bubble?.isValid) return;
    const label = bubble.getBelow(Label);
    for (const node of [bubble, label?.node]) {
      node?.stopTweens();
      if (node) node.opacity = 255;
    }
    if (label) label.text = text ?? '';
    if (!bubble.active) appear(bubble);
    bubble.active = true;
    this.seat(bubble);
    this.running.set(bubble, { until: 0, voice: undefined, cut: () => [] });
  }

  /** The strip takes the task's place once the player has begun. */
  private seat(bubble: Node): void {
    if (bubble !== this.strip) return;
    const below = this.below();
    bubble.y = this.home - below;
    game.channel.emit(LevelEvent.speech, !below);
  }

  /** Takes away words that stay; the level's strip when no bubble is named. */
  clear(bubble = this.strip): void {
    if (bubble) this.close(bubble);
  }

  /** Other bubbles whose words the new one would lie over. */
  private coveredBy(bubble: Node): Node[] {
    const box = bubble.worldBox();
    return [...this.running.keys()].filter((other) => other !== bubble && boxesMeet(other.worldBox(), box));
  }

  private hear(voice: string): void {
    void this.sounds.play(this.sounds.address(voice));
  }

  /** The bubble fades while the task comes back; a line that follows at once finds it open. */
  private leave(bubble: Node): void {
    if (this.standing?.bubble === bubble) {
      this.stand();
      return;
    }
    this.running.set(bubble, { until: 0, voice: undefined, cut: () => [] });
    if (bubble === this.strip) {
      if (this.isEnding()) return;
      game.channel.emit(LevelEvent.speech, false);
      // first the words, so that they do not mingle with the task's
      bubble
        .getBelow(Label)
        ?.node.tween()
        .to(FADE / 3, { opacity: 0 })
        .start();
    }
    bubble
      .tween()
      .to(FADE, { opacity: 0 })
      .call(() => this.close(bubble))
      .start();
  }

  private close(bubble: Node): void {
    this.running.delete(bubble);
    bubble.active = false;
    if (bubble === this.strip) game.channel.emit(LevelEvent.speech, this.isTaskOver);
  }
}
