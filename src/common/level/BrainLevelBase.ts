/** The component that every level extends: named nodes, remote pictures, hooks, sounds and endings. */
import { type Point, pointInPolygon } from '../../engine/core/geometry.ts';
import { Component } from '../../engine/scene/Component.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { game } from '../../framework/services.ts';
import { type LevelContract, LevelEvent, type LevelTexts } from '../contract.ts';
import { LevelAssets } from './LevelAssets.ts';
import { LevelConstant } from './LevelConstant.ts';
import { LevelEnding } from './LevelEnding.ts';
import { LevelSounds, type SoundInUse } from './LevelSounds.ts';

export class BrainLevelBase extends Component implements LevelContract {
  static override order = -1;

  levelID = -1;
  /** Level data by stage id; one table may serve several stages. */
  levelJSON: Readonly<Record<string, unknown>> | undefined;
  /** Traditional-Chinese variant of the data. */
  twJSON: Readonly<Record<string, unknown>> | undefined;
  /** Remote folder; empty means "f" and the stage id without its sign. */
  folder = '';
  preloadAsset = true;
  texts: LevelTexts | undefined;

  dict: Record<string, Node> = {};
  dgNode: Node | undefined;
  cwNode: Node | undefined;
  titleNode: Node | undefined;
  /** The marks look for a place where they cover nobody. */
  marksMove = false;
  isEnd = false;
  useCoundDown = true;
  useCountDown = true;

  /** The level's one ending. */
  ending!: LevelEnding;
  sounds!: LevelSounds;
  private shellIsReady = false;
  private assetsAreReady = false;
  private finished = false;
  isReady = false;
  private assets!: LevelAssets;
  private readonly farewells: (() => void)[] = [];

  override onLoad(): void {
    for (const node of this.node.named()) this.dict[node.key] = node;
    this.dgNode = this.dict.dg;
    this.cwNode = this.dict.cw;
    this.titleNode = this.dict.title;
    // nobody sees how it is put together
    this.node.opacity = 0;
    this.sounds = new LevelSounds(game.host.sound, this.ownFolder, this.texts?.lines, this.texts?.songs);
    this.ending = new LevelEnding(this);
    this.assets = new LevelAssets(this.node);
    this.onLevelLoad();
    void this.loadAssets();
  }

  override onEnable(): void {
    this.onLevelEnable();
  }
  override start(): void {
    this.onLevelStart();
  }
  override update(dt: number): void {
    this.onLevelUpdate(dt);
  }
  override lateUpdate(dt: number): void {
    this.onLevelLateUpdate(dt);
  }
  override onDisable(): void {
    this.onLevelDisable();
  }
  override onDestroy(): void {
    for (const part of this.farewells) part();
    this.sounds?.close();
    this.clearAssetCaches();
    this.onLevelDestory();
  }

  /** Runs when the level is gone: for what it has left outside itself. */
  onGone(run: () => void): void {
    this.farewells.push(run);
  }

  // --- hooks ----------------------------------------------------------------------------------

  onLevelInitial(): void {}
  onLevelUpdate(_dt: number): void {}
  onLevelLateUpdate(_dt: number): void {}
  /** The node map exists. */
  onLevelLoad(): void {}
  onLevelEnable(): void {}
  onLevelStart(): void {}
  /** The level may begin. */
  onLevelReady(): void {}
  onLevelDisable(): void {}
  onLevelDestory(): void {}
  onLevelAssetsLoaded(): void {}
  onLevelAllAssetsLoaded(): void {}
  onLevelReadyOnEditor(): void {}
  /** Every asset-bound node shows its picture. */
  onAssetLoadedAllFinishHandle(): void {}

  // --- assets ---------------------------------------------------------------------------------

  get ownFolder(): string {
    return this.folder || `f${Math.abs(this.levelID)}`;
  }

  /** This stage's entry in the level data. */
  get levelData(): unknown {
    const translated = game.stage.convertText('后') === '後' ? this.twJSON : undefined;
    const id = String(this.levelID);
    return translated?.[id] ?? this.levelJSON?.[id];
  }

  getDomain(): string {
    return LevelConstant.domain;
  }

  /** The shell has reset its clocks: nothing that begins now is cancelled by it. */
  shellReady(): void {
    this.shellIsReady = true;
    this.tryFinish();
  }

  /** Remote assets asked for, and how many of them are there. */
  get loadAssetTotal(): number {
    return this.assets?.total ?? 0;
  }
  get loadAssetCount(): number {
    return this.assets?.loaded ?? 0;
  }

  /** Lets go of the remote folders whose pictures the level shows. */
  clearAssetCaches(): void {
    this.assets?.letGo();
  }

  /** Words whose letters come late would change their looks while they are read: first those on buttons. */
  private expect(texts: object | undefined, weight: number): void {
    if (texts) game.host.view.expect(game.stage.convertText(JSON.stringify(texts)), weight);
  }

  private async loadAssets(): Promise<void> {
    this.expect(this.texts?.buttons, 900);
    if (this.preloadAsset) {
      const sounds = game.host.sound.load(this.ownFolder).catch(() => undefined);
      const tell = () => game.channel.emit(LevelEvent.failed);
      const [isThere] = await Promise.all([this.assets.load(this.ownFolder, tell), sounds]);
      if (!isThere && this.isValid) tell();
      if (!isThere) return;
    }
    if (!this.isValid) return;
    this.assetsAreReady = true;
    this.tryFinish();
  }

  private tryFinish(): void {
    if (this.finished || !this.shellIsReady || !this.assetsAreReady) return;
    this.finished = true;
    this.node.after(0, () => {
      this.node.opacity = 255;
      this.onLevelAssetsLoaded();
      this.onLevelAllAssetsLoaded();
      this.onAssetLoadedAllFinishHandle();
      this.onLevelReady();
      this.isReady = true;
      this.expect(this.texts?.lines, 700);
      if (!this.audioCaches.some((entry) => /bgm/i.test(entry.url))) void this.playLevelSound('bgm', true);
    });
  }

  // --- sounds ---------------------------------------------------------------------------------

  /** One entry for each sound started and not yet over. */
  get audioCaches(): readonly SoundInUse[] {
    return this.sounds.entries;
  }

  playRemoteSound(url: string, loop = false, volume = 1): Promise<number> {
    return this.sounds.play(url, loop, volume);
  }
  /** A sound of the level by name; a name that is a spoken line is spoken. */
  playLevelSound(name: string, loop = false): Promise<number> {
    return this.sounds.play(this.sounds.address(name), loop);
  }
  stopLevelSound(name: string): void {
    this.sounds.stop(this.sounds.address(name));
  }
  stopLevelAllSound(): void {
    this.sounds.stopAll();
  }
  playClickSound(): void {
    void this.playRemoteSound(LevelConstant.AUDIO_URL.CLICK);
  }

  // --- endings --------------------------------------------------------------------------------

  /** Wins: reported at once, shown as won after the delay. */
  playRight(at?: Node, delay = 1): void {
    this.ending.win({ at, delay });
  }
  /** Loses: the shell restarts the level after the delay. */
  playError(at?: Node, delay = 1): void {
    this.ending.lose({ at, delay });
  }
  /** The right mark alone; the level goes on. */
  playRightOnce(at?: Node, seconds = 0.5): void {
    this.ending.mark(this.dgNode, at, seconds);
  }
  playErrorOnce(at?: Node, seconds = 0.5): void {
    this.ending.mark(this.cwNode, at, seconds);
  }
  /** Wins without mark or sound. */
  gameRight(): void {
    this.ending.win({ delay: 0, quiet: true });
  }
  gameError(): void {
    this.ending.lose({ delay: 0, quiet: true });
  }

  // --- small services -------------------------------------------------------------------------

  /** 0 when the point lies inside the polygon. */
  relationPointToPolygon(point: Point, corners: readonly Point[]): number {
    return pointInPolygon(point, corners) ? 0 : 1;
  }
}
