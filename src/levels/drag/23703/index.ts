import {
  bump,
  call,
  cutTo,
  effect,
  FreeDragLevel,
  hide,
  pause,
  type Step,
  say,
  show,
  swap,
} from '../../../common/drag/index.ts';
import type { Node } from '../../../engine/scene/Node.ts';

/** What should be there before: whoever hurries has a small accident, and it counts all the same. */
const BEFORE: Readonly<Record<string, readonly string[]>> = {
  3: ['1', '2'],
  4: ['3'],
  5: ['3'],
  6: ['3'],
  7: ['4'],
  8: ['1', '7'],
  11: ['6'],
  12: ['5', '2'],
};
const wet = (line: string): readonly Step[] => [effect('splash'), show('spray'), say(line), hide('spray', 0.3)];
const cracked = (line: string): readonly Step[] => [effect('crack'), say(line)];
/** What the accident looks and sounds like. */
const MISHAPS: Readonly<Record<string, readonly Step[]>> = {
  3: cracked('early3'),
  4: cracked('early4'),
  5: cracked('early5'),
  6: cracked('early5'),
  7: wet('early7'),
  8: wet('early8'),
  11: cracked('early11'),
  12: wet('early12'),
};

/** What has no chalk: it covers the wall, or he shows it himself. */
const COVERS = ['3', '4', '5', '6', '12', '13'];
/** What each thing does first. */
const SOUNDS: Readonly<Record<string, readonly Step[]>> = {
  1: [effect('pour')],
  2: [effect('drip')],
  3: [effect('sweep')],
  4: [effect('knock')],
  5: [effect('knock')],
  6: [effect('knock')],
  7: [effect('bubbles')],
  8: [effect('pour')],
  9: [effect('glass')],
  10: [effect('toggle')],
  11: [effect('drip')],
  // A spider moves in unless there is water soon.
  12: [
    swap(['sits', 'effort'], 'pulls'),
    effect('splash'),
    pause(1),
    call((level) => {
      const web = level.find('17');
      if (web) web.active = !level.find('bg/13')?.active;
    }),
  ],
  13: [
    effect('goback'),
    hide(['17', 'pulls']),
    pause(0.6),
    show('20', 0.1),
    effect('pour'),
    pause(0.6),
    swap('20', '19'),
  ],
  14: [effect('rip')],
  15: [effect('cloth')],
  16: [effect('cloth')],
};
/** The chalk has said its part. */
const RUNS = Object.fromEntries(
  Object.entries(SOUNDS).map(([id, steps]) => [id, COVERS.includes(id) ? steps : [hide(`use${id}`), ...steps]]),
);
/** The landlady tries it at once, and the street has its breakfast on the door. */
const CLOSING: readonly Step[] = [effect('laugh'), cutTo('street')];

/** A bathroom in the order in which it was thought of. The cistern waits for its bowl. */
export default class Level23703 extends FreeDragLevel {
  override options = {
    waits: true,
    above: true,
    touchMoveOffset: 0,
    deductTime: 0,
    mishaps: MISHAPS,
    closing: CLOSING,
    runs: RUNS,
  };

  protected override spotFor(piece: Node): Node | undefined {
    const isEarly = piece.key === '13' && !this.dict.bg?.child('12')?.active;
    return isEarly ? undefined : super.spotFor(piece);
  }

  protected override arrived(name: string): void {
    super.arrived(name);
    const isEarly = BEFORE[name]?.some((other) => !this.dict.bg?.child(other)?.active);
    if (isEarly) this.run([bump(`bg/${name}`), ...(this.options.mishaps[name] ?? [])]);
  }
}
