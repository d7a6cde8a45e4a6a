/** A game in rounds: each is laid out anew, and only the last one is reported as won. */
import { checkInnocent } from '../hands/innocent.ts';
import { LevelUtil } from '../level/LevelUtil.ts';
import { SceneLevel } from '../level/SceneLevel.ts';
import type { Step } from '../telling/Cue.ts';
import { kelta_level_base } from './kelta_level_base.ts';

/** Seconds between two rounds. */
const BREATH = 0.9;

export abstract class RoundsLevel extends SceneLevel {
  /** The round that is on, from 0. */
  round = 0;

  /** A round is over and the next one not laid out yet. */
  protected isBetween = false;
  /** What happens when the last round is won. */
  closing: readonly Step[] = [];
  /** Things that look as if they mattered; touched, they say the line of their name. */
  innocent: readonly string[] = [];
  protected gameBase!: kelta_level_base;

  abstract get rounds(): number;

  /** Lays out the round that is on. */
  protected abstract deal(): void;

  override onLevelLoad(): void {
    super.onLevelLoad();
    this.gameBase = this.node.get(kelta_level_base) ?? this.node.add(kelta_level_base);
  }

  override onLevelReady(): void {
    this.useWordTips();
    checkInnocent(this, this.innocent);
    for (const name of this.innocent)
      LevelUtil.touchEvent(this.dict[name], { sFunc: () => void (this.phase.isOpen && this.say(name)) });
    this.deal();
    this.begin();
  }

  /** The round is won; a line of its number is spoken, its tip withdrawn. */
  protected roundWon(): void {
    if (this.ending.isOver || this.isBetween) return;
    this.round++;
    this.tipHelper?.delete(this.round);
    if (this.round >= this.rounds) {
      this.conclude('won', { closing: this.closing });
      return;
    }
    this.playEffect('suc');
    this.say(`round${this.round}`);
    this.isBetween = true;
    const release = this.phase.hold();
    this.node.after(BREATH, () => {
      this.isBetween = false;
      release();
      if (!this.ending.isOver) this.deal();
    });
  }
}
