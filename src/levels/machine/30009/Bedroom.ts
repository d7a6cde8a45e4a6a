import { MatchstickMenRopeMgr, StretchArmLevel } from '../../../common/machine/index.ts';
import { distance } from '../../../engine/core/geometry.ts';

/** The round in which the cat is after the sleeve, and how fast it creeps. */
const HUNT = 2;
const CREEP = 22;
/** As far down as the way to the tea; close to the chair there is still room for an arm. */
const AMBUSH = -160;
/** How near the hand comes to furniture that stops it. */
const BUMP = 20;

/** So near to his hand he has caught up with it. */
const ARRIVED = 12;

/** Where the wardrobe stands open, and how near a hand has to come to be shaken. */
const CRACK = { x: 226, y: 160 };
const POLITE = 84;

/** The furniture minds being pushed, and the cat minds every long thing that moves. */
export class Bedroom extends StretchArmLevel {
  private lair: number | undefined;
  private isHunting = false;
  private hasMet = false;
  private readonly bumped = new Set<string>();

  protected override deal(): void {
    super.deal();
    this.lair = undefined;
    this.isHunting = false;
  }

  override onLevelUpdate(dt: number): void {
    super.onLevelUpdate(dt);
    this.stand();
    const arm = this.dict[this.now?.arm ?? '']?.components.find((one) => one instanceof MatchstickMenRopeMgr);
    if (!arm || !this.phase.isOpen || this.isBetween) return;
    const isOut = arm.recordPoints.length > 1 && (arm.finger?.x ?? 0) > (arm.nodeStart?.x ?? 0) + 60;
    this.creep(dt, isOut);
    const { x = 0, y = 0 } = arm.finger ?? {};
    if (!this.hasMet && this.round <= HUNT && Math.hypot(x - CRACK.x, y - CRACK.y) < POLITE) this.say('wardrobe');
    // Later on the cat has more important things to say.
    if (this.round > 0 || this.dict.greets?.active) return;
    for (const { key, active, x: left, y: top, width, height } of this.dict.blockLayer?.children ?? [])
      if (
        active &&
        !this.bumped.has(key) &&
        Math.abs(x - left) < width / 2 + BUMP &&
        Math.abs(y - top) < height / 2 + BUMP
      ) {
        this.bumped.add(key);
        this.say(key);
      }
  }

  /** Once he has come after his hand, it is as large as the other one. */
  private stand(): void {
    const { role, finger } = this.dict;
    const figure = role?.child('movePraent');
    const [body, tall, palm] = [figure?.child('body'), figure?.child('tall'), finger?.child('palm')];
    if (!figure || !body || !tall || !palm || !finger) return;
    const isUp = figure.x !== 0 || figure.y !== 0;
    tall.active = isUp && finger.y > 0;
    body.active = !tall.active;
    palm.active = !isUp || distance(figure.toWorld(), finger.toWorld()) > ARRIVED;
  }

  /** Whoever comes by the wardrobe, with a hand or a finger, is greeted from inside. */
  override say(...[line, ...rest]: Parameters<StretchArmLevel['say']>): number {
    if (line === 'wardrobe') this.greet();
    return super.say(line, ...rest);
  }
  private greet(): void {
    const { greets } = this.dict;
    this.hasMet = true;
    if (!greets || greets.active || this.round > HUNT) return;
    greets.active = true;
    greets.scale = 0;
    const shake = greets.tween().to(0.12, { angle: 12 }).to(0.12, { angle: -12 });
    greets
      .tween()
      .to(0.25, { scale: 1 }, { ease: 'backOut' })
      .repeat(shake, 6)
      .to(0.2, { scale: 0, angle: 0 })
      .call((node) => {
        node.active = false;
      })
      .start();
  }

  /** As long as the sleeve is out it comes nearer; then it goes back to its rug. */
  private creep(dt: number, isOut: boolean): void {
    const { cat } = this.dict;
    if (this.round !== HUNT || !cat) return;
    this.lair ??= cat.y;
    if (isOut && !this.isHunting) this.say('hunt');
    this.isHunting = isOut;
    cat.y = isOut ? Math.max(AMBUSH, cat.y - CREEP * dt) : Math.min(this.lair, cat.y + 4 * CREEP * dt);
    cat.angle = isOut ? Math.sin(cat.y / 2) * 4 : 0;
  }
}
