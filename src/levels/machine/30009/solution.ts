import { depends, type Move, type Solution, wait } from '../../../common/contract.ts';
import { untilOver } from '../../../common/level/moves.ts';
import type { StretchArmLevel } from '../../../common/machine/StretchArmLevel.ts';
import type { XY } from '../../../engine/scene/prefab.ts';

const lead = (through: readonly XY[], seconds = 1.6): Move => ({ do: 'path', on: 'game', through, seconds });

/** The way of the round that is on. */
const reach = depends((level) => {
  const { way, phase } = level.components[0] as StretchArmLevel;
  return phase.isOpen ? [lead(way)] : [];
});

const bang = (at: XY): Move[] => [lead([[-126, -300], [50, -112], at], 1), wait(1.6)];

/** The cat will not have its place taken. */
const push = lead([
  [-126, -300],
  [-196, -110],
  [-196, 60],
  [-60, 250],
]);

const dawdle = [
  lead(
    [
      [-126, -300],
      [0, -186],
      [130, -186],
      [150, -186],
    ],
    9,
  ),
  wait(1.6),
];

export default {
  win: [
    // Past the wardrobe, where somebody has manners.
    lead([
      [-126, -300],
      [50, -112],
      [70, 60],
      [170, 140],
    ]),
    wait(1),
    reach,
    wait(2.6),
    push,
    wait(1.4),
    ...Array.from({ length: 3 }, () => [reach, wait(2.6)]).flat(),
    reach,
    untilOver([wait(1), reach], 20),
  ],
  lose: [
    // Three times into the alarm clock.
    [reach, wait(2.6), ...bang([214, -76]), ...bang([214, -76]), ...bang([214, -76])],
    // Three times so slowly that the cat catches the sleeve.
    [...Array.from({ length: 3 }, () => [reach, wait(2.6)]).flat(), ...dawdle, ...dawdle, ...dawdle],
  ],
} satisfies Solution;
