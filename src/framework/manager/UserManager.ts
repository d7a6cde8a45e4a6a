/** The player's data: what is saved on the device, and what lives for this run. */
import type { Host } from '../../engine/host.ts';
import { type SavedValues, type TempValues, UserData } from '../constant/UserConst.ts';
import { dayOf } from '../utils/day.ts';
import { FORMS } from './savedForms.ts';

type SavedKey = keyof SavedValues;

export class UserManager {
  readonly prefix = 'tideMoss';
  private readonly data = new Map<SavedKey, unknown>();
  /** The text that each key had in storage when we last read or wrote it. */
  private readonly seen = new Map<SavedKey, string | null>();
  private readonly tempData: Partial<TempValues> = {};
  private readonly complaints = new Set<string>();
  /** Called once when the device no longer keeps what the player has. */
  onLost: (() => void) | undefined;

  constructor(private readonly host: Pick<Host, 'storage' | 'now' | 'log'>) {
    this.countDay();
  }

  /** A saved value, or null. A 0, false or empty text from an earlier run reads as null: read counters with a fallback. */
  get<K extends SavedKey>(key: K): SavedValues[K] | null {
    const text = this.readText(key);
    const known = this.data.has(key);
    if (known && (text === undefined || text === this.seen.get(key)))
      return this.data.get(key) as SavedValues[K] | null;
    const value = this.parse(key, text ?? null);
    if (value === undefined) return known ? (this.data.get(key) as SavedValues[K] | null) : null;
    const result = known ? value : value || null;
    this.data.set(key, result);
    this.seen.set(key, text ?? null);
    return result;
  }

  /** Keeps a value and writes everything that changed. */
  set<K extends SavedKey>(key: K, value: SavedValues[K]): void {
    if (!this.seen.has(key)) this.seen.set(key, this.readText(key) ?? null);
    this.data.set(key, value);
    this.save();
  }

  /** A value of this run, or nothing. */
  getTempData<K extends keyof TempValues>(key: K): TempValues[K] | undefined {
    return this.tempData[key];
  }

  setTempData<K extends keyof TempValues>(key: K, value: TempValues[K] | undefined): void {
    this.tempData[key] = value;
  }

  /** Writes every key that is in use. What another tab has stored meanwhile is joined, never overwritten unseen. */
  save(): void {
    for (const key of this.data.keys()) this.write(key);
  }

  /** Forgets everything the player has, also what other services keep on the device. */
  clear(): void {
    this.data.clear();
    this.seen.clear();
    this.guard('clear', () => {
      for (const key of this.host.storage.keys()) this.host.storage.remove(key);
    });
  }

  private write<K extends SavedKey>(key: K): void {
    const mine = this.data.get(key) as SavedValues[K] | null;
    const text = JSON.stringify(mine);
    const before = this.seen.get(key);
    if (text === before) return;
    const now = this.readText(key);
    let next = text;
    if (now !== undefined && now !== before) {
      const theirs = this.parse(key, now);
      const { join } = FORMS[key];
      if (theirs != null && (mine === null || join)) {
        const both = mine === null || !join ? theirs : join(mine, theirs);
        this.data.set(key, both);
        next = JSON.stringify(both);
      }
    }
    const isKept = this.guard('write', () => {
      if (next !== now) this.host.storage.set(this.place(key), next);
      this.seen.set(key, next);
      return true;
    });
    if (isKept) return;
    const { onLost } = this;
    this.onLost = undefined;
    onLost?.();
  }

  /** Nothing when the text cannot be used. */
  private parse<K extends SavedKey>(key: K, text: string | null): SavedValues[K] | null | undefined {
    if (text === null || text === 'null') return null;
    try {
      const value = FORMS[key].read(JSON.parse(text));
      if (value !== undefined) return value;
    } catch {
      // A half-written text: told below like any other broken value.
    }
    this.complain(`the saved value '${key}' is broken and counts as missing`);
    return undefined;
  }

  /** The stored text; nothing when storage does not answer. */
  private readText(key: SavedKey): string | null | undefined {
    return this.guard('read', () => this.host.storage.get(this.place(key)));
  }

  private place(key: SavedKey): string {
    return `${this.prefix}_${key}`;
  }

  /** A private window or full storage must not stop the game: it goes on from memory. */
  private guard<T>(what: string, run: () => T): T | undefined {
    try {
      return run();
    } catch (error) {
      this.complain(`storage does not ${what}: ${error}; the game goes on from memory`);
      return undefined;
    }
  }

  private complain(text: string): void {
    if (this.complaints.has(text)) return;
    this.complaints.add(text);
    this.host.log('warn', `[user] ${text}`);
  }

  /** Counts the days on which the game was started. A clock that was set back begins a new day without counting it. */
  private countDay(): void {
    const now = this.host.now();
    const days = this.get(UserData.PlayDays) ?? 1;
    const last = this.get(UserData.offlineTime) ?? now;
    this.set(UserData.PlayDays, days);
    this.set(UserData.offlineTime, last);
    const passed = dayOf(now).order - dayOf(last).order;
    if (passed === 0) return;
    this.set(UserData.cryHelpTimes, 0);
    this.set(UserData.offlineTime, now);
    if (passed > 0) this.set(UserData.PlayDays, days + 1);
  }
}
