/*
 * Runs a quiz on ten pictures: each press of a button is checked against ASLEEP at the current
 * page. A wrong answer is counted and leaves the picture in place; a right one holds the phase
 * while its line is spoken, and only then comes the next picture or the end of the level.
 */
import { letExplain } from '../../../common/hands/innocent.ts';
import { LevelConstant } from '../../../common/level/LevelConstant.ts';
import { cutTo } from '../../../common/level/lastScene.ts';
import { SceneLevel } from '../../../common/level/SceneLevel.ts';
import { effect } from '../../../common/telling/Cue.ts';
import { Label } from '../../../engine/parts/Label.ts';

/** Whether he sleeps, picture by picture. */
export const ASLEEP = [true, false, false, true, true, true, false, true, true, false];
/**
 * The label in scene.ts starts with this number written out as 0/3, so change both.
 */
const MOST = 3;

/** Ten pictures of an old man before the television, and two buttons. The third mistake ends it. */
export default class Level24150 extends SceneLevel {
  /** Things that look like a proof. */
  innocent: readonly string[] = [];
  private page = 0;
  private mistakes = 0;

  override onLevelReady(): void {
    this.useWordTips();
    this.dict.btn?.on('end', () => this.answer(true));
    this.dict['btn copy']?.on('end', () => this.answer(false));
    letExplain(this, this.innocent, () => undefined);
    this.begin();
  }

  private answer(isAsleep: boolean): void {
    if (!this.phase.isOpen) return;
    this.playClickSound();
    if (isAsleep !== ASLEEP[this.page]) this.fail(isAsleep);
    else this.turn();
  }

  private fail(isAsleep: boolean): void {
    this.mistakes++;
    const label = this.dict.mistake?.get(Label);
    if (label) label.text = `错误次数:${this.mistakes}/${MOST}`;
    this.playErrorOnce(this.dict.cuo);
    if (this.mistakes >= MOST) this.conclude('lost');
    else this.say(isAsleep ? 'wronged' : 'fooled');
  }

  /** He explains himself, and the next picture comes. */
  private turn(): void {
    // Held until the line is over, so that answer ignores presses meanwhile and the page cannot
    // advance twice.
    const free = this.phase.hold();
    const number = this.page + 1;
    if (number === ASLEEP.length) this.ending.expect('won');
    this.tipHelper?.delete(number);
    this.playRightOnce(this.dict.r);
    void this.playRemoteSound(LevelConstant.AUDIO_URL.SUC);
    this.say(String(number), undefined, {
      done: () => {
        free();
        this.page = number;
        if (number < ASLEEP.length) this.show(number);
        else this.conclude('won', { closing: [effect('camera'), cutTo('selfie')] });
      },
    });
  }

  /**
   * Hides only the page directly before, which is enough because pages advance one at a time.
   */
  private show(page: number): void {
    const [old, next] = [this.dict[`page${page - 1}`], this.dict[`page${page}`]];
    if (old) old.active = false;
    if (next) next.active = true;
  }
}
