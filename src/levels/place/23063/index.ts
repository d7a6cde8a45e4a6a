import {
  cutTo,
  effect,
  hide,
  moveBy,
  moveTo,
  type Placed,
  PlaceListLevel,
  type PlaceListOptions,
  pause,
  remark,
  type Step,
  say,
  show,
  wear,
  works,
} from '../../../common/place/index.ts';
import type { Point } from '../../../engine/core/geometry.ts';
import type { Node } from '../../../engine/scene/Node.ts';

const STEPS: readonly (readonly [id: string, first: Placed['first']])[] = [
  ['52', works('towel', 'splash')],
  ['2', works('hair', 'bubbles')],
  ['47', works('powder', 'pop')],
  ['5', works('sword', 'zip')],
  ['1', works('ice', 'click')],
  ['6', works('boxing', 'punch')],
  ['7', works('facialMask', 'splash')],
  ['8', works('eyebrow', 'write')],
  ['9', works('lipstick', 'kiss')],
  ['11', works('rollingPin', 'boom')],
  ['10', undefined],
];
/** Somebody has come for the other chair, and does not dare to interrupt. When he does get up, he is made to wait his turn. */
const MEANWHILE: Readonly<Record<string, readonly Step[]>> = {
  6: [show('second', 0.3)],
  9: [wear('second', 'whole', 1), moveBy('second', { y: 64 }, 0.3), remark('protest')],
  11: [moveBy('second', { y: -64 }, 0.2), show('bar')],
};

/** What she puts down before him; towel, glove, mask and suit stay on somebody. */
const LEFT: ReadonlySet<string> = new Set(['2', '47', '1', '8', '9']);

/** The cap comes off first; each step then leaves the fault that the next one mends. */
export const options: PlaceListOptions = {
  items: Object.fromEntries(
    STEPS.map(([id, first], i): [string, Placed] => [
      id,
      {
        onto: id === '11' ? 'seat' : 'face',
        needs: [STEPS[i - 1]?.[0] ?? '99'],
        ...(first && { first }),
        runs: [
          wear('groom', 'whole', i + 2),
          ...(LEFT.has(id) ? [show(`used${id}`)] : []),
          ...(MEANWHILE[id] ?? []),
          pause(0.5),
          hide(id),
        ],
      },
    ]),
  ),
  rules: [
    {
      on: 'cap',
      do: 'up',
      way: 100,
      sums: true,
      done: '99',
      runs: [hide('snore'), moveBy('cap', { y: 420 }, 0.3), hide('cap'), wear('groom', 'whole', 1), say('cap')],
    },
  ],
  // The courier has become the groom, and the groom the courier.
  closing: [
    hide(['bar', 'slip', ...[...LEFT].map((id) => `used${id}`)]),
    wear('groom', 'whole', 13),
    wear('he', 'whole', 1),
    moveBy('he', { x: 14, y: 44 }, 0.2),
    wear('second', 'whole', 2),
    show('ending'),
    pause(1.1),
    cutTo('wedding'),
  ],
};

/** Seconds in which one sees what the wrong tool has done. */
const LOOKS = 1.3;
const SIZE = 1.7;
const marks = (id: number, sound: string): readonly Step[] => [
  show(`oops${id}`),
  effect(sound),
  pause(LOOKS),
  hide(`oops${id}`, 0.2),
];
/** Every tool works, whether it is its turn or not. */
const OOPS: Readonly<Record<string, readonly Step[]>> = {
  2: marks(2, 'pop'),
  47: marks(47, 'bubbles'),
  // He has seen it coming.
  5: [effect('zip'), moveBy('groom', { y: -190 }, 0.15), pause(LOOKS), moveBy('groom', { y: 190 }, 0.5)],
  1: marks(1, 'click'),
  6: marks(6, 'punch'),
  7: marks(7, 'splash'),
  8: marks(8, 'write'),
  9: marks(9, 'kiss'),
  11: [
    effect('boom'),
    moveTo('groom', { scaleX: SIZE * 1.3, scaleY: SIZE * 0.84 }, 0.15),
    pause(LOOKS),
    moveTo('groom', { scaleX: SIZE, scaleY: SIZE }, 0.3),
  ],
  10: marks(10, 'pop'),
};

const TEMPTING = /^soon\d+@/;

export default class Level23063 extends PlaceListLevel {
  override options = options;

  override get refusals(): string[] {
    return [...super.refusals, ...this.linesLike(TEMPTING)];
  }

  protected override drop(piece: Node, finger: Point): boolean {
    const { x, y } = piece.toWorld();
    const id = String(piece.data.targetId);
    const face = this.dict.face?.worldBox();
    const steps = OOPS[id];
    const isOnFace = face && x > face.x && x < face.x + face.width && y > face.y && y < face.y + face.height;
    // Some tools seem to fit this very fault: 'soon1@52' is what is said to the ice right after the towel.
    const last = STEPS.findLast(([step]) => this.isDone(step))?.[0];
    const tempts = isOnFace && this.refusals.find((line) => line === `soon${id}@${last}`);
    const isRight = !tempts && super.drop(piece, finger);
    if (tempts) this.say(tempts);
    if (!isRight && isOnFace && steps && this.isDone('99')) {
      const free = this.phase.hold();
      this.run(steps, free);
    }
    return isRight;
  }
}
