/** Counts events for the host's analytics: each goes out with what is known of the player and the edition. */
import type { SystemInfo } from '../../engine/host.ts';

export type Properties = Readonly<Record<string, unknown>>;

/** What the surrounding page may hand over under the name `analytics`. */
type Receiver = (record: { user: string; event: string; properties: Properties }) => void;

export class Analytics {
  private user = 'TA';
  private always: Properties = {};

  constructor(private readonly system: SystemInfo) {}

  login(user: string): void {
    this.user = user;
  }

  /** Goes with every event from now on. */
  setSuperProperties(properties: Properties): void {
    this.always = { ...this.always, ...properties };
  }

  /** What is known of the player. */
  userSet(properties: Properties): void {
    this.send('user_set', properties);
  }

  track(event: string, properties: Properties): void {
    this.send(event, { ...this.always, ...properties });
  }

  private send(event: string, properties: Properties): void {
    const { analytics } = this.system.globals;
    if (typeof analytics === 'function') (analytics as Receiver)({ user: this.user, event, properties });
  }
}
