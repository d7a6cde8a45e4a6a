/** A channel of named events: handlers run at once, in the order they were added. */

export type Handler = (...args: never[]) => void;

interface Entry {
  handler: Handler;
  target: unknown;
  once: boolean;
  gone: boolean;
}

export class Channel<Key extends string | number = string> {
  private readonly entries = new Map<Key, Entry[]>();
  /** Takes what a handler throws; the other handlers still run. */
  onError: (error: unknown, where: string) => void = (error) => {
    throw error;
  };

  /** The same handler for the same target counts once. */
  on(key: Key, handler: Handler, target?: unknown): void {
    this.add(key, handler, target, false);
  }

  once(key: Key, handler: Handler, target?: unknown): void {
    this.add(key, handler, target, true);
  }

  /** Without a handler: every handler of this key, of this target if one is given. */
  off(key: Key, handler?: Handler, target?: unknown): void {
    const list = this.entries.get(key);
    if (!list) return;
    this.drop(key, list, (e) => (!handler || e.handler === handler) && (target === undefined || e.target === target));
  }

  /** Removes everything that was registered for a target. */
  offTarget(target: unknown): void {
    for (const [key, list] of this.entries) this.drop(key, list, (e) => e.target === target);
  }

  emit(key: Key, ...args: unknown[]): void {
    const list = this.entries.get(key);
    if (!list) return;
    for (const entry of [...list]) {
      if (entry.gone) continue;
      if (entry.once) this.drop(key, this.entries.get(key) ?? [], (e) => e === entry);
      try {
        (entry.handler as (...a: unknown[]) => void).apply(entry.target, args);
      } catch (error) {
        this.onError(error, `event ${key}`);
      }
    }
  }

  has(key: Key): boolean {
    return this.entries.has(key);
  }

  /** Number of handlers, for finding what was left behind. */
  get size(): number {
    let count = 0;
    for (const list of this.entries.values()) count += list.length;
    return count;
  }

  private add(key: Key, handler: Handler, target: unknown, once: boolean): void {
    const list = this.entries.get(key) ?? [];
    if (list.some((e) => e.handler === handler && e.target === target)) return;
    list.push({ handler, target, once, gone: false });
    this.entries.set(key, list);
  }

  private drop(key: Key, list: Entry[], matches: (entry: Entry) => boolean): void {
    const kept = list.filter((entry) => {
      if (!matches(entry)) return true;
      entry.gone = true;
      return false;
    });
    if (kept.length) this.entries.set(key, kept);
    else this.entries.delete(key);
  }
}
