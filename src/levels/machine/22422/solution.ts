/*
 * Plays the level by dragging things from the rack into the basket, in the order of DATA.configs.
 * Where a thing lies is looked up from the live scene when its move is worked out, so no slot is
 * written down here.
 */
import { depends, type Move, type Solution, wait } from '../../../common/contract.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import { DATA, iconOf } from './texts.ts';

/** The slot in which a thing lies, found by the picture it shows. */
const slotOf = (level: Node, icon: number): string => {
  const shown = level.find(String(icon))?.components[0] as { picture?: unknown } | undefined;
  const slots = level.find('creatLayer')?.children ?? [];
  const found = slots.find((slot) => {
    const img = slot.children[0]?.child('img')?.components[0] as { picture?: unknown } | undefined;
    // Without the first check, an icon that is not found would match an empty slot, since both
    // pictures are undefined.
    return img?.picture !== undefined && img.picture === shown?.picture;
  });
  return found?.name ?? 'slot0';
};

const drag = (icon: number): Move =>
  depends((level) => {
    const slot = level.find(slotOf(level, icon));
    // The path ends at the centre of the basket, (10, -300) in the scene.
    return slot
      ? [
          {
            do: 'path',
            on: 'game',
            through: [
              [slot.x, slot.y],
              [10, -300],
            ],
            seconds: 0.2,
          },
          wait(0.3),
        ]
      : [];
  });

/** Glasses have to be opened, too; but the next customer wants their legs. */
const tempting = [...['眼镜', '书', '剪刀'].map((thing) => drag(iconOf(thing))), wait(1)];

/**
 * Before entry 3, icons 9, 6 and 7 are tried too early.
 */
export default {
  win: DATA.configs.flatMap(({ iconName }, i) => [
    ...(i === 3 ? tempting : []),
    drag(iconName),
    ...(i % 3 === 2 ? [wait(1.7)] : []),
  ]),
  lose: [[...DATA.configs.slice(0, 3).map(({ iconName }) => drag(iconName)), wait(154)]],
} satisfies Solution;
