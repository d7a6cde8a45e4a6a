/** Takes the pictures of a level that the popup after its win shows. */
import type { Snapshot } from '../../../engine/host.ts';
import { game } from '../../../framework/services.ts';
import { Utils } from '../../../framework/utils/Utils.ts';
import type { LevelHost } from './LevelHost.ts';

/** Seconds until a picture is taken: what the level has just changed is drawn by then. */
const SHUTTER = 0.1;

export class Photographer {
  /** The level has been set up, and its pictures may still be on their way. */
  private isWaiting = false;

  constructor(private readonly levels: LevelHost) {}

  /** A win that comes before the new level's first picture must not show the last one's. */
  begin(): void {
    this.keep(undefined);
    this.isWaiting = true;
  }

  /** The first picture is taken as soon as there is something to see. */
  update(): void {
    if (this.isWaiting && this.levels.component?.isReady) this.shoot();
  }

  /** Keeps a picture of the level as it is now. */
  shoot(): void {
    this.isWaiting = false;
    const { level } = this.levels;
    const take = async () => {
      const picture = level?.isValid ? await Utils.nodeShot(level, this.levels.component?.notInPicture) : undefined;
      if (!picture) return;
      this.keep(picture);
      game.globals.screenShotMiddle = this.levels.component?.pictureMiddle;
    };
    level?.after(SHUTTER, () => void take().catch((error) => game.host.log('warn', `[game] no picture: ${error}`)));
  }

  private keep(picture: Snapshot | undefined): void {
    game.globals.screenShotPicture?.release();
    game.globals.screenShotPicture = picture;
  }
}
