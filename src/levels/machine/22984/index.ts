import { LevelUtil } from '../../../common/level/LevelUtil.ts';
import { FriedRiceLevel } from '../../../common/machine/FriedRiceLevel.ts';
import { boxContains } from '../../../engine/core/geometry.ts';

/** Two shakers look alike, and ants know which of them is sugar: it never gets into the pot. */
export default class Level22984 extends FriedRiceLevel {
  override onLevelReady(): void {
    super.onLevelReady();
    const { sugar, pot_box } = this.dict;
    if (!sugar || !pot_box) return;
    const home = sugar.position;
    LevelUtil.touchEvent(sugar, {
      mFunc: ({ dx, dy }) => {
        if (this.phase.isOpen) sugar.setPosition(sugar.x + dx, sugar.y + dy);
      },
      eFunc: ({ location }) => {
        if (this.phase.isOpen && boxContains(pot_box.worldBox(), location)) this.say('sugar');
        sugar.tween().to(0.25, home).start();
      },
    });
  }
}
