/** Takes the analytics events of the game, keeps a log of them and hands the named ones to the host. */
import type { GameChannel } from '../constant/GameEvents.ts';
import type { PlatformManager } from './PlatformManager.ts';

/** An event as it was sent. */
export interface Reported {
  name: string;
  /** Nothing for plain codes. */
  properties?: Readonly<Record<string, unknown>>;
}

/** Enough for a long session; the oldest go first. */
const KEPT = 500;

export class ReportManager {
  /** The latest events, the newest last. */
  readonly log: Reported[] = [];

  constructor(
    private readonly channel: GameChannel,
    private readonly Platform: PlatformManager,
  ) {}

  init(): void {
    this.channel.on('gamelog', this.keep, this);
    this.channel.on('gamelog2', this.keep, this);
    this.channel.on('gamelog_Thinking', this.forward, this);
  }

  private keep(name: string, properties?: Record<string, unknown>): void {
    this.log.push(properties ? { name, properties } : { name });
    if (this.log.length > KEPT) this.log.shift();
  }

  private forward(name: string, properties: Record<string, unknown> = {}): void {
    this.keep(name, properties);
    this.Platform.report(name, JSON.stringify(properties));
  }
}
