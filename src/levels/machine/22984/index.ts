import { LevelUtil } from '../../../common/level/LevelUtil.ts';
import { FriedRiceLevel } from '../../../common/machine/FriedRiceLevel.ts';
import { boxContains } from '../../../engine/core/geometry.ts';

/** What looks right at first: ants know which shaker is sugar, and not all that is old is from yesterday. None of it gets into the pot. */
const TEMPTING = ['sugar', 'rice_old', 'salad'] as const;

export default class Level22984 extends FriedRiceLevel {
  override onLevelReady(): void {
    super.onLevelReady();
    for (const name of TEMPTING) this.refuse(name);
  }

  private refuse(name: string): void {
    const { [name]: thing, pot_box } = this.dict;
    if (!thing || !pot_box) return;
    const home = thing.position;
    LevelUtil.touchEvent(thing, {
      mFunc: ({ dx, dy }) => {
        if (this.phase.isOpen) thing.setPosition(thing.x + dx, thing.y + dy);
      },
      eFunc: ({ location }) => {
        if (this.phase.isOpen && boxContains(pot_box.worldBox(), location)) this.say(name);
        thing.tween().to(0.25, home).start();
      },
    });
  }

  /** What else is in the fridge is seen as soon as the rice is. */
  override update(): void {
    const { rice_fridge, rice_old, salad } = this.dict;
    if (!rice_fridge?.active) return;
    for (const thing of [rice_old, salad]) if (thing) thing.active = true;
  }
}
