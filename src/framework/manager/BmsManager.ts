/** The remote configuration: built-in values, and over them what the operator's service answered once in this run. */
import type { Host } from '../../engine/host.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { REMOTE_DEFAULTS, type RemoteKey, type RemoteValues } from '../constant/RemoteConst.ts';
import { SETTINGS } from '../constant/settings.ts';

/** Seconds until a request that nobody answers counts as failed. */
const PATIENCE = 10;

type Answer = Record<string, unknown>;

export interface BmsStart {
  /** The edition's `flag`. */
  appName: string;
  version: string;
  /** "oppo" adds the region check. */
  channel?: string | undefined;
  /** Called once all requests have ended, whatever their result. */
  onReady?: () => void;
}

export class BmsManager {
  readonly defaultData: Readonly<RemoteValues> = REMOTE_DEFAULTS;
  readonly data = new Map<string, unknown>();
  shareList: unknown[] = [];
  private _isInit = false;

  /** `clock` is a node that lives as long as the game. */
  constructor(
    private readonly host: Pick<Host, 'http' | 'log'>,
    private readonly clock: Node,
  ) {}

  /** Asks the service, once in a run. */
  async init({ appName, version, channel, onReady }: BmsStart): Promise<void> {
    if (this._isInit) return;
    this._isInit = true;
    this.host.log('info', `[bms] appname: ${appName}, version: ${version}`);
    await this.getBmsConfig(appName, version);
    if (channel !== undefined && this.data.has('isCheck') && Number(this.data.get('isCheck')) === 0) {
      await this.getShieldIPConfig2(appName, channel, version);
    }
    await this.askShareList(appName);
    onReady?.();
  }

  /** The value in force now. Read it at every use: it may change when the answer comes. */
  getKey<K extends RemoteKey>(key: K): RemoteValues[K];
  getKey(key: string): unknown;
  getKey(key: string): unknown {
    if (this.data.has(key)) return this.data.get(key);
    return Object.hasOwn(this.defaultData, key) ? this.defaultData[key as RemoteKey] : undefined;
  }

  /** Whether the value is on: a number other than 0, a text that is not empty, a list. */
  checkKey(key: string): boolean {
    return Boolean(this.getKey(key));
  }

  changeKey<K extends RemoteKey>(key: K, value: RemoteValues[K]): void {
    this.data.set(key, value);
  }

  getShareList(): readonly unknown[] {
    return this.shareList;
  }

  /** Fetches the configuration and takes it over. Never rejects. */
  async getBmsConfig(appName: string, version: string): Promise<void> {
    const answer = await this.ask(`${SETTINGS.configHost}common/config/info`, { app_name: appName, version });
    for (const [key, value] of Object.entries(answer ?? {})) this.take(key, value);
  }

  /** The region check may forbid what `isCheck` holds back. Never rejects. */
  async getShieldIPConfig2(appName: string, channel: string, version: string): Promise<void> {
    const url = `${SETTINGS.regionHost}/common/is/v2/is`;
    const answer = await this.ask(url, { app_name: appName, channel, version });
    if (answer?.is_enable === undefined) return;
    this.data.set('isShieldIP', answer.is_enable);
    if (answer.is_enable === 0 && this.getKey('ip') === 1) this.changeKey('isCheck', 1);
  }

  private async askShareList(appName: string): Promise<void> {
    if (!SETTINGS.shareList) return;
    const answer = await this.ask(SETTINGS.shareList, { app_name: appName });
    if (Array.isArray(answer?.list)) this.shareList = answer.list;
  }

  /** One value of the answer; one of the wrong kind leaves the built-in value in force. */
  private take(key: string, value: unknown): void {
    const fallback = Object.hasOwn(this.defaultData, key) ? this.defaultData[key as RemoteKey] : undefined;
    const taken = fallback === undefined ? value : likeDefault(value, key === 'fullScreenAd' ? undefined : fallback);
    if (taken !== undefined && taken !== null) this.data.set(key, taken);
    else this.host.log('warn', `[bms] '${key}' has an unusable value and keeps its default`);
  }

  /** The "data" of the answer; nothing when there is no good one in time. */
  private async ask(url: string, parameters: Record<string, string>): Promise<Answer | undefined> {
    const query = Object.entries(parameters)
      .map(([key, value]) => `${key}=${encodeURIComponent(value)}`)
      .join('&');
    try {
      const text = await this.inTime(this.host.http.get(`${url}?${query}`));
      const data = (JSON.parse(text) as Answer | null)?.data;
      return typeof data === 'object' && data !== null && !Array.isArray(data) ? (data as Answer) : undefined;
    } catch (error) {
      this.host.log('info', `[bms] no answer from ${url}: ${error}`);
      return undefined;
    }
  }

  private inTime(request: Promise<string>): Promise<string> {
    return new Promise((resolve, reject) => {
      const stop = this.clock.after(PATIENCE, () => reject(new Error('too late')));
      request.then(resolve, reject).finally(stop);
    });
  }
}

/** The value in the kind of its default; services send numbers as texts at times. */
function likeDefault(value: unknown, fallback: unknown): unknown {
  if (Array.isArray(fallback)) {
    if (!Array.isArray(value)) return undefined;
    return value.map(toNumber).filter((entry) => entry !== undefined);
  }
  if (typeof fallback === 'number') return toNumber(value);
  if (typeof fallback === 'string') return typeof value === 'string' ? value : undefined;
  return ['string', 'number', 'boolean'].includes(typeof value) ? value : undefined;
}

function toNumber(value: unknown): number | undefined {
  if (typeof value === 'boolean') return Number(value);
  if (typeof value === 'string' && value.trim() === '') return undefined;
  const number = typeof value === 'number' || typeof value === 'string' ? Number(value) : Number.NaN;
  return Number.isFinite(number) ? number : undefined;
}
