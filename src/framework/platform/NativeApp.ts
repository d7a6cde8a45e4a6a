/** What all apps have in common: calls into the app, names by which it calls back, and one request for a video at a time. */
import { BasePlatform, once, type RewardCallback, RewardCode, type RewardResult } from './BasePlatform.ts';
import { nativeBridgeOf } from './nativeBridge.ts';

/** The app tells by words what became of an ad. */
export type WordHandler = (word: string) => unknown;

export class NativeApp extends BasePlatform {
  /** Whoever waits for the video; forgotten once answered. */
  _rewardAdsCb: RewardCallback | undefined;

  getInstance(): this {
    return this;
  }

  /** Calls a method of the app; outside an app nothing happens. */
  protected call(className: string, method: string, ...args: unknown[]): unknown {
    return nativeBridgeOf(this.services.host.system)?.call(className, method, ...args);
  }

  /** Functions that the app calls by name. */
  protected offer(names: Readonly<Record<string, unknown>>): void {
    Object.assign(this.services.host.system.globals, names);
  }

  /** Keeps the request and has the app start a video; where there is no app there is no video. */
  protected ask(done: RewardCallback, start: () => void): void {
    if (!nativeBridgeOf(this.services.host.system)) {
      done(RewardCode.notOffered);
      return;
    }
    this._rewardAdsCb = once(done);
    start();
  }

  /** Answers the request that waits now, after `seconds`; one that is made meanwhile is not meant. */
  protected answer(code: RewardResult, seconds = 0): void {
    const done = this._rewardAdsCb;
    const tell = () => {
      if (this._rewardAdsCb === done) this._rewardAdsCb = undefined;
      done?.(code);
    };
    if (seconds) this.services.stage.root.after(seconds, tell);
    else tell();
  }

  protected hush(isQuiet: boolean): void {
    const { sound } = this.services.host;
    if (isQuiet) sound.pauseAll();
    else sound.resumeAll();
  }

  /** Writes down what the app tells and needs no answer. */
  protected noted(...names: string[]): Record<string, () => void> {
    return Object.fromEntries(names.map((name) => [name, () => this.services.host.log('info', `[platform] ${name}`)]));
  }
}
