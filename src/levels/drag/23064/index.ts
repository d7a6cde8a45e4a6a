import {
  cutTo,
  effect,
  hide,
  Keel,
  moveTo,
  PileLevel,
  type PileOptions,
  type Step,
  show,
  together,
} from '../../../common/drag/index.ts';
import type { Node } from '../../../engine/scene/Node.ts';

/** What leans over to the porpoise. */
const TILTED = ['boat', 'rails', 'crowded'];
const level: Step = together(...TILTED.map((one) => moveTo(one, { angle: 0 }, 0.6)));
export const groups = {
  1: [4, 5, 8, 11, 12, 18, 19, 20, 21, 22, 23, 26, 27],
  2: [6, 7, 9, 10, 13, 14, 15, 16, 17, 24, 25, 28, 29, 30],
};

/** What turns with the ship. */
const ABOARD = ['boat', 'rails', 'root0', 'captain', 'buoy', 'anchor'];
/** Degrees for each passenger that one side has more; and how many more it bears. */
const LEAN = 1.4;
const MOST = 3;
/** So many aboard when the porpoise comes back, and what their curiosity weighs. */
const HALF = 13;
const GAPING = 2;
/** Who came aboard together sits together. */
const friends = [
  [4, 19, 18],
  [8, 23, 21],
  [5, 22, 20, 27],
  [12, 11, 26],
  [9, 29, 28, 25],
  [13, 14, 16],
  [10, 24, 30, 17],
  [6, 7, 15],
];

/**
 * Shade or sun: they say it when they are taken up. But whoever sits down calls all who came with him,
 * and the ship bears only three more on one side: the large party has to wait until somebody sits opposite.
 */
export default class Level23064 extends PileLevel {
  override options: PileOptions = {
    deals: 'all',
    heap: 0.84,
    leans: 14,
    early: true,
    groups,
    friends,
    opening: [together(...TILTED.map((one) => moveTo(one, { angle: -7 }, 0.6))), effect('horn')],
    dealt: [hide(['crowded', 'hanging', 'peeps']), show(['captain', 'buoy', 'anchor']), level],
    closing: [moveTo('pier', { y: -700 }, 0.5), effect('splash'), cutTo('open')],
  };
  private readonly keel = new Keel({ x: 0, y: -245 });
  /** How many more the left seems to have while everybody aboard looks over that rail. */
  private gaping = 0;
  private wasSeen = false;

  override lackedBy(place: Node): readonly (string | number)[] {
    const coming = this.friendsOf(place.key).length;
    const more = groups[1].includes(Number(place.key)) ? this.more() : -this.more();
    return more + coming > MOST ? [coming > MOST ? 'party' : 'balance'] : super.lackedBy(place);
  }

  protected override fill(place: Node): void {
    super.fill(place);
    const isSeated = (name: string) => Boolean(this.placeOf(name)?.data.isFilled);
    if (this.friendsOf(place.key).every(isSeated)) this.look(this.places.filter(({ key }) => isSeated(key)));
    const aboard = ABOARD.flatMap((name) => this.dict[name] ?? []);
    this.keel.lean(aboard, (this.more() + this.gaping) * LEAN);
  }

  /** Half-way the porpoise comes up on the other side, and everybody aboard leans over there until the next party is in. */
  private look(seated: readonly Node[]): void {
    const { peeps } = this.dict;
    if (!peeps) return;
    if (this.gaping) {
      this.gaping = 0;
      peeps
        .tween()
        .by(0.4, { y: -200 }, { ease: 'quadIn' })
        .call(() => (peeps.active = false))
        .start();
    } else if (!this.wasSeen && seated.length >= HALF) {
      this.wasSeen = true;
      this.gaping = GAPING;
      Object.assign(peeps, { active: true, opacity: 255, x: -196, y: -420, scaleX: -1.8, scaleY: 1.8, angle: -6 });
      peeps.tween().to(0.5, { y: -236 }, { ease: 'backOut' }).start();
      for (const [i, one] of seated.entries())
        one
          .tween()
          .delay(i * 0.02)
          .by(0.12, { y: 16 })
          .by(0.12, { y: -16 })
          .start();
      this.playEffect('splash');
      this.say('again');
    }
  }

  /** How many more sit on the left. */
  private more(): number {
    const seated = this.places.filter(({ data }) => data.piece);
    const left = seated.filter(({ key }) => groups[1].includes(Number(key))).length;
    return 2 * left - seated.length + this.gaping;
  }
}
