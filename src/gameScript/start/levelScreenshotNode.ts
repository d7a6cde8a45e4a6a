/** For developers: plays a list of stages one after the other and saves a picture of each, all in one archive. */
import type { Node } from '../../engine/scene/Node.ts';
import { BaseUI } from '../../framework/base/BaseUI.ts';
import { SceneConst } from '../../framework/constant/SceneConst.ts';
import { TempData } from '../../framework/constant/UserConst.ts';
import { game, Scene, User } from '../../framework/services.ts';
import { Utils } from '../../framework/utils/Utils.ts';
import { zip } from '../../framework/utils/zip.ts';

/** Seconds until a level has settled, and those after which one that never came is passed over. */
const SETTLED = 1.5;
const LONGEST_WAIT = 15;

export class levelScreenshotNode extends BaseUI {
  /** A batch is running. */
  _isScreenshot = false;
  _screenshotData: { k: string; v: Uint8Array }[] = [];
  shotIndex = -1;
  shotLevels: readonly number[] | undefined;
  /** Hidden while pictures are taken. */
  private bar: Node | undefined;

  override onLoad(): void {
    super.onLoad();
    game.globals.levelScreenshot = this;
    this.addBtnOn('screenshotBtn', () => this.toScreenshot());
    this.addBtnOn('hidePanel', () => this.hideUi());
  }

  showUi(): void {
    this.show('panel', true);
  }
  hideUi(): void {
    this.show('panel', false);
  }

  toScreenshot(): void {
    this.load((levels) => {
      const stages = stagesOf(levels);
      if (!stages || Scene.getCurrentScene() !== SceneConst.GAME) {
        game.host.log('error', '文件无效');
        return;
      }
      this.shotLevels = stages;
      this.shotIndex = -1;
      this.hideUi();
      this.jumpToLevel();
    });
  }

  /** Calls back with what the chosen file holds. */
  load(done: (value: unknown) => void): void {
    game.host.system
      .openFile()
      .then((text) => text !== undefined && done(JSON.parse(text)))
      .catch((error) => game.host.log('error', `[screenshot] ${error}`));
  }

  /** On to the next stage, or to the archive. */
  jumpToLevel(): void {
    const stageID = this.shotLevels?.[++this.shotIndex];
    this._isScreenshot = Boolean(stageID);
    if (!stageID) {
      this.save();
      return;
    }
    const index = this.shotIndex;
    this.node.after(LONGEST_WAIT, () => {
      if (this._isScreenshot && this.shotIndex === index) this.jumpToLevel();
    });
    game.channel.emit('jumpDevLevel', stageID);
  }

  /** The game screen has set up a level. */
  levelShown(bar: Node | undefined): void {
    if (!this._isScreenshot) return;
    const index = this.shotIndex;
    this.bar = bar;
    if (bar) bar.opacity = 0;
    const goOn = () => this._isScreenshot && this.shotIndex === index && this.jumpToLevel();
    this.node.after(SETTLED, () => {
      if (this.shotIndex === index)
        this.screenshot().then(goOn, (error) => {
          game.host.log('warn', `[screenshot] ${error}`);
          goOn();
        });
    });
  }

  /** One picture of the whole window. */
  async screenshot(): Promise<void> {
    const [mode, level, stageID] = [TempData.CURRENT_MODE, TempData.CURRENT_LEVEL, TempData.CURRENT_LEVEL_ID].map(
      (key) => User.getTempData(key),
    );
    const picture = await Utils.nodeShot(game.stage.root);
    if (!picture) return;
    const v = await picture.png().finally(() => picture.release());
    this._screenshotData.push({ k: `${mode}-${level}_(${stageID}).jpg`, v });
  }

  private save(): void {
    if (this.bar?.isValid) this.bar.opacity = 255;
    const day = new Date(game.host.now());
    const name = `关卡截图-${day.getFullYear()}-${day.getMonth() + 1}-${day.getDate()}.zip`;
    game.host.system.saveFile(name, zip(this._screenshotData.map(({ k, v }) => ({ name: k, data: v }))));
    this._screenshotData = [];
  }
}

/** Only a list of stage numbers is taken, also when they are written as texts. */
function stagesOf(value: unknown): number[] | undefined {
  if (!Array.isArray(value)) return undefined;
  const stages = value.map((one) => (typeof one === 'number' || typeof one === 'string' ? Number(one) : Number.NaN));
  return stages.every(Number.isInteger) ? stages : undefined;
}
