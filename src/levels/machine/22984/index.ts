import { LevelUtil } from '../../../common/level/LevelUtil.ts';
import { FriedRiceLevel } from '../../../common/machine/FriedRiceLevel.ts';
import { boxContains, boxesMeet, type Point } from '../../../engine/core/geometry.ts';
import type { Node } from '../../../engine/scene/Node.ts';

/** What looks right at first: ants know which shaker is sugar, and not all that is old is from yesterday. None of it stays in the pot. */
const TEMPTING = ['sugar', 'rice_old', 'salad', 'tangerine', 'cat', 'helpless'] as const;
/** Seconds for which it sits there, and how high. */
const TRIED = 1.5;
const SEATS = { cat: -6, helpless: -40 } as Readonly<Record<string, number>>;
/** How much her cloud grows with each thing that she does not mind. */
const SWELLS = 0.03;

export default class Level22984 extends FriedRiceLevel {
  /** The fridge has been opened, and all that is in it is seen. */
  private isFridgeOpen = false;

  override onLevelReady(): void {
    super.onLevelReady();
    for (const name of TEMPTING) this.refuse(name);
    const { button, table_on, rice_btn, shallot, knife, pot_box } = this.dict;
    const intoPot = (at: Point) => pot_box && boxContains(pot_box.worldBox(), at);
    this.comment(button, 'noGas', () => !table_on?.active);
    this.comment(rice_btn, 'fresh', intoPot);
    this.comment(shallot, 'whole', intoPot);
    // Everybody's first idea is to cut it where it lies.
    this.comment(knife, 'noBoard', () => {
      const isThere = knife && shallot?.active && boxesMeet(knife.worldBox(), shallot.worldBox());
      return isThere && shallot.parent === this.dict.propLayer && shallot.y < 0;
    });
  }

  /** What goes wrong without a sound is told at once, not when all is fried. */
  private comment(thing: Node | undefined, line: string, isWrong: (at: Point) => boolean | undefined): void {
    LevelUtil.touchEvent(thing, {
      eFunc: ({ location }) => {
        if (this.phase.isOpen && isWrong(location)) this.say(line);
      },
    });
  }

  /** She asks for something with legs, and means ham. */
  private get wantsLegs(): boolean {
    return this.find('wishes')?.child('wish-ham')?.active ?? false;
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
        const isTried = this.phase.isOpen && boxContains(pot_box.worldBox(), location);
        const back = thing.tween();
        if (isTried) {
          this.say(this.wantsLegs && name === 'cat' ? 'cat_legs' : name);
          back.to(0.15, { x: pot_box.x, y: SEATS[name] ?? pot_box.y + 10 }).delay(TRIED);
        }
        back.to(0.25, home).start();
      },
    });
  }

  /** Her cloud grows with each half sentence; what else is in the fridge is seen as soon as the rice is. */
  override update(): void {
    const { rice_fridge, rice_old, salad, tangerine, wishes, order, drizzle } = this.dict;
    const said = wishes?.children.findIndex(({ active }) => active) ?? 0;
    for (const cloud of [wishes, order, drizzle]) if (cloud) cloud.scale += (1 + said * SWELLS - cloud.scale) * 0.1;
    if (this.isFridgeOpen || !rice_fridge?.active) return;
    this.isFridgeOpen = true;
    for (const thing of [rice_old, salad, tangerine]) if (thing) thing.active = true;
  }
}
