/** Starts the services in their order, asks for the remote configuration and lets the player in. */
import { Component } from '../../../engine/scene/Component.ts';
import { EventConst } from '../../../framework/constant/EventConst.ts';
import { EPlatform } from '../../../framework/constant/editionOptions.ts';
import {
  Audio,
  BMS,
  Event,
  game,
  LanguageManager,
  Platform,
  Report,
  Res,
  Scene,
  Tip,
} from '../../../framework/services.ts';
import { CopyRightDialog } from '../../start/CopyRightDialog.ts';
import { countLaunch, type Launch, reportEntry } from '../../start/entry.ts';
import { IdleFeed } from '../../start/IdleFeed.ts';

/** Seconds after which the player enters without an answer. */
const LONGEST_WAIT = 2;
/** Seconds between two tries to load the levels' bundle. */
const RETRY = 3;

export class App extends Component {
  /** Names of the game's fonts; the first one is for simplified Chinese. */
  fonts: string[] = [];
  /** The player has been let in. */
  isEnterMain = false;
  private launch: Launch | undefined;

  override onLoad(): void {
    this.initMgr();
    game.channel.on('adsVideoFail', () => Tip.show('广告加载中，请稍后再试'), this);
    new CopyRightDialog().init();
    void this.loadLevelSub();
  }

  initMgr(): void {
    Scene.init();
    LanguageManager.instance.init();
    const ownFont = LanguageManager.instance.lan === 'zh' ? this.fonts[0] : undefined;
    if (!Platform.is(EPlatform.QQ) && !Platform.is(EPlatform.KS)) LanguageManager.instance.setFont(ownFont);
    Audio.init();
    Report.init();
    this.initBMS();
  }

  initBMS(): void {
    const { flag, version, AdIntervals } = Platform.getConfig();
    BMS.changeKey('AdIntervals', AdIntervals);
    BMS.init({
      appName: flag,
      version: (Platform.is(EPlatform.IOS) && Platform.getPlatform().gainIOSBMSVersion()) || version,
      channel: flag.includes('oppo') || version.includes('oppo') ? 'oppo' : undefined,
      onReady: () => this.takeAnswer(),
    }).catch((error) => game.host.log('error', `[bms] ${error}`));
    this.scheduleOnce(() => {
      if (!this.isEnterMain) this.sucEnterMain();
    }, LONGEST_WAIT);
  }

  /** The entry. A late answer of the remote configuration runs it again, without a second launch or signal. */
  sucEnterMain(): void {
    this.launch ??= countLaunch();
    reportEntry(this.launch);
    this.node.get(IdleFeed)?.startOppo();
    if (this.isEnterMain) return;
    this.isEnterMain = true;
    Event.emit(EventConst.ENTER_MAIN);
  }

  /** Levels can be opened from here on. */
  async loadLevelSub(): Promise<void> {
    try {
      await Res.loadBundle('script');
      game.globals.levelSub = true;
    } catch {
      this.node.after(RETRY, () => void this.loadLevelSub());
    }
  }

  private takeAnswer(): void {
    if (Platform.is(EPlatform.IOS) && BMS.checkKey('isAdsTrack')) Platform.getPlatform().gainGameState(1);
    const config = Platform.getConfig();
    const isAuditing = BMS.getKey('isAuditing');
    if (config.version.includes('uvd')) config.configSuffix += `_${isAuditing}`;
    else if (isAuditing === 1) config.configSuffix = '_1';
    this.sucEnterMain();
  }
}
