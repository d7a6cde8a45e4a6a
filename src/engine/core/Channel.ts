/** A channel of named events: handlers run at once, in the order they were added. */

/** Takes what an event brings along. */
type Handler<Args extends unknown[]> = (...args: Args) => void;

interface Entry {
  handler: (...args: never) => void;
  target: unknown;
  once: boolean;
  gone: boolean;
}

/** `Events` names what each event brings along: `{ won: [], lost: [seconds: number] }`. */
export class Channel<Events extends { [Key in keyof Events]: unknown[] }> {
  private readonly entries = new Map<keyof Events, Entry[]>();
  /** Takes what a handler throws; the other handlers still run. */
  onError: (error: unknown, where: string) => void = (error) => {
    throw error;
  };

  /** The same handler for the same target counts once. */
  on<Key extends keyof Events>(key: Key, handler: Handler<Events[Key]>, target?: unknown): void {
    this.add(key, handler, target, false);
  }

  once<Key extends keyof Events>(key: Key, handler: Handler<Events[Key]>, target?: unknown): void {
    this.add(key, handler, target, true);
  }

  /** Without a handler: every handler of this key, of this target if one is given. */
  off<Key extends keyof Events>(key: Key, handler?: Handler<Events[Key]>, target?: unknown): void {
    const list = this.entries.get(key);
    if (!list) return;
    this.drop(key, list, (e) => (!handler || e.handler === handler) && (target === undefined || e.target === target));
  }

  /** Removes everything that was registered for a target. */
  offTarget(target: unknown): void {
    for (const [key, list] of this.entries) this.drop(key, list, (e) => e.target === target);
  }

  emit<Key extends keyof Events>(key: Key, ...args: Events[Key]): void {
    const list = this.entries.get(key);
    if (!list) return;
    for (const entry of [...list]) {
      if (entry.gone) continue;
      if (entry.once) this.drop(key, this.entries.get(key) ?? [], (e) => e === entry);
      try {
        (entry.handler as Handler<Events[Key]>).apply(entry.target, args);
      } catch (error) {
        this.onError(error, `event ${String(key)}`);
      }
    }
  }

  has(key: keyof Events): boolean {
    return this.entries.has(key);
  }

  /** Number of handlers, for finding what was left behind. */
  get size(): number {
    let count = 0;
    for (const list of this.entries.values()) count += list.length;
    return count;
  }

  private add(key: keyof Events, handler: Entry['handler'], target: unknown, once: boolean): void {
    const list = this.entries.get(key) ?? [];
    if (list.some((e) => e.handler === handler && e.target === target)) return;
    list.push({ handler, target, once, gone: false });
    this.entries.set(key, list);
  }

  private drop(key: keyof Events, list: Entry[], matches: (entry: Entry) => boolean): void {
    const kept = list.filter((entry) => {
      if (!matches(entry)) return true;
      entry.gone = true;
      return false;
    });
    if (kept.length) this.entries.set(key, kept);
    else this.entries.delete(key);
  }
}
