/** Tells the host's advertisers what became of each video. */
import type { Host } from '../../engine/host.ts';

const KIND = '激励视频';

export class ttPostbackCtl {
  private static instance: ttPostbackCtl | undefined;
  /** Takes the notices; the log until the host names a receiver. */
  host: Pick<Host, 'log'> | undefined;

  static GetInstance(): ttPostbackCtl {
    ttPostbackCtl.instance ??= new ttPostbackCtl();
    return ttPostbackCtl.instance;
  }

  adRequest = (kind = KIND): void => this.tell('request', kind);
  adFill = (kind = KIND): void => this.tell('fill', kind);
  adClick = (kind = KIND): void => this.tell('click', kind);
  adImpression = (kind = KIND): void => this.tell('impression', kind);
  adImpressionDone = (kind = KIND): void => this.tell('impressionDone', kind);

  private tell(what: string, kind: string): void {
    this.host?.log('info', `[postback] ${what} ${kind}`);
  }
}
