/** Adapter of the Douyin mini game: videos, analytics, and the way in from the host's sidebar. */
import { EventConst } from '../constant/EventConst.ts';
import type { BaseConfig } from '../constant/PlatformConst.ts';
import { UserData } from '../constant/UserConst.ts';
import { Analytics } from './Analytics.ts';
import { type AdapterServices, type CodeCallback, RewardCode, type RewardResult } from './BasePlatform.ts';
import { type HostAd, type LaunchOptions, SHARED_TITLE } from './hostApi.ts';
import { MiniGame } from './MiniGame.ts';
import { ScreenRecorder } from './ScreenRecorder.ts';
import { ttPostbackCtl } from './ttPostbackCtl.ts';

/**
 * A name has to match whole and in the same case; a host that gives no app name leaves `isDouyin`
 * false.
 */
const APPS = ['Douyin', 'douyin_lite', 'live_stream', 'aweme_hotsoon'];
const SIDEBAR_SCENES = ['021001', '101001', '021036'];
/** A shorter advertising id is none. */
const SHORTEST_ID = 19;

export class TT extends MiniGame {
  _inScene: string | undefined;
  private readonly _recorder: ScreenRecorder;
  ta: Analytics;
  /** The player's properties have been sent. */
  init = false;
  protected override readonly servesLatest = true;
  private readonly postback = ttPostbackCtl.GetInstance();

  constructor(services: AdapterServices) {
    super(services, 'tt');
    const { host, globals } = services;
    host.log('info', '头条');
    this._recorder = new ScreenRecorder(this.sdk, (what, error) => this.note(what, error));
    this.ta = new Analytics(host.system);
    // The host may call back with no argument, so the options default to an empty object. A return
    // without a scene ends before the sidebar check, even if `launch_from` or `location` is
    // filled. `_inScene` is not touched here: it keeps the scene of the launch.
    this.sdk.onShow?.((options = {}) => {
      host.log('info', `启动参数如下：${JSON.stringify(options.query)}`);
      if (!options.scene) return;
      host.log('info', `## 2 进入场景值：${options.scene}`);
      this.checkSidebar(options);
    });
    globals.isDouyin = APPS.includes(this.sdk.getSystemInfoSync?.().appName ?? '');
  }

  override setConfig(config: BaseConfig): void {
    super.setConfig(config);
    // The postback object is shared by the whole program and has no receiver until this line, so
    // notices told before `setConfig` are dropped without an error.
    this.postback.host = this.services.host;
  }

  /** Events are taken from now on, so now it can be told how the game was opened. */
  override taInit(userId: string): void {
    // Login has to come before `checkSidebar`, which may emit an analytics event at once.
    this.ta.login(userId);
    const options = this.sdk.getLaunchOptionsSync?.();
    if (!options?.scene) return;
    this._inScene = options.scene;
    this.services.host.log('info', `## 进入场景值：${options.scene}`);
    this.checkSidebar(options);
  }

  override report(name: string, properties: string): void {
    const { globals, host } = this.services;
    // An id of 18 characters gives an empty object and one of 19 gives `{ ad_id }`. Spreading the
    // empty object leaves the key out altogether, rather than sending it as undefined.
    const id = (globals.ad_id?.length ?? 0) >= SHORTEST_ID ? { ad_id: globals.ad_id } : {};
    // Set before `track`, so that the event below can already carry them.
    this.ta.setSuperProperties({ version: this._config?.version, ...id });
    // `properties` has to be valid JSON: a parse error would leave this method before the player's
    // properties are sent.
    this.ta.track(name, JSON.parse(properties));
    // Events are tracked without an openid too; only the player's properties wait for one. The
    // first report that finds it sends them, and `init` keeps later reports from doing so again.
    if (!globals.openid || this.init) return;
    this.init = true;
    this.ta.userSet({ openid: globals.openid, ...id });
    host.log('info', '测试');
  }

  override getShareStatus(): number {
    // One of the `Recording` values: -1 for no video, 0 while it records, 1 once the host has
    // handed over a video.
    return this._recorder.status;
  }
  override startRecordCap(): void {
    this._recorder.start();
  }
  override stopRecordCap(): void {
    this._recorder.stop();
  }
  /** Without a video nothing can be shared, and the player is told so. */
  override shareRecordCap(done: CodeCallback): void {
    // Ending a running recording comes first, because the path is set only by the host's stop
    // notice. If that notice has not come by the next line, the player sees the toast and `share`
    // answers 1.
    this._recorder.stop();
    if (!this._recorder.path) this.services.Tip.show('录屏还没好，再玩一会儿');
    this._recorder.share(SHARED_TITLE, done);
  }

  /** Who comes in by the sidebar is rewarded once, at the start or on coming back. */
  private checkSidebar({ scene = '', launch_from, location }: LaunchOptions): void {
    const { User, Event, channel } = this.services;
    // One sign of the three is enough: scene '021036' counts without a `launch_from`, and
    // 'homepage' counts with any scene.
    const isSidebar = SIDEBAR_SCENES.includes(scene) || launch_from === 'homepage' || location === 'sidebar_card';
    // The launch and a later return can both bring a sidebar scene; the saved flag lets only the
    // first through.
    if (!isSidebar || User.get(UserData.EnterSidebar)) return;
    channel.emit('gamelog_Thinking', 'Sidebar_Reward', { state: 'complete' });
    // Saved before the event goes out, so a listener that reads the flag or leads back here
    // already finds it set.
    User.set(UserData.EnterSidebar, 1);
    Event.emit(EventConst.EnterSidebar);
  }

  protected override videoRequested(): void {
    this.postback.adRequest();
    this.services.channel.emit('gamelog_Thinking', 'AD_RV_request');
  }

  protected override videoLoaded(): void {
    this.postback.adFill();
  }

  protected override videoStarts(wasThere: boolean): void {
    // The pause is sent only if `wasThere`, but `videoEnds` sends the resume every time, so
    // listeners must bear a resume without a pause before it. The mute below is always lifted
    // there.
    if (wasThere) this.services.channel.emit('qorv_pause_game');
    this.services.Audio.setMusicMute(1);
    this.postback.adClick();
  }

  protected override videoShown(): void {
    this.services.channel.emit('gamelog_Thinking', 'AD_RV_show');
    this.postback.adImpression();
  }

  protected override videoEnds(code: RewardResult): void {
    // A video closed early or one that failed sends no `impressionDone`; sound and game come back
    // whatever the code.
    if (code === RewardCode.watched) this.postback.adImpressionDone();
    this.services.Audio.setMusicMute(0);
    this.services.channel.emit('qorv_resume_game');
  }

  /** This host wants a new video after an error. */
  protected override videoBroke(ad: HostAd): void {
    ad.destroy();
    // With the field empty, the destroyed ad cannot be taken up again by the next request.
    this._rewardAds = undefined;
  }
}
