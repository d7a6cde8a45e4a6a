import { drag, type Solution, swipe, tap, wait } from '../../../common/contract.ts';
import { seek } from '../../../common/level/moves.ts';

const find = (...names: string[]) => names.flatMap((name) => [seek(name), wait(1.4)]);
/** What is struck has to be well inside the window while the hammer is carried. */
const strike = (at: string, bares: string) => [seek(at, [drag('hammer', at)]), wait(2.6), ...find(bares)];

export default {
  win: [
    ...find('express'),
    tap('phoneBox'),
    wait(0.3),
    ...find('phoneInterface'),
    // Nobody has touched her gavel when they quarrel: it strikes all the same.
    seek('xuKe'),
    wait(2.5),
    seek('nuo'),
    wait(7),
    ...find('ceiling_MT'),
    seek('aquariumBox'),
    wait(0.3),
    ...find('dirtyWater'),
    seek('aircondition'),
    wait(0.4),
    ...find('airconditionCoverBox'),
    seek('bed'),
    wait(1),
    seek('bed', [drag('straw', 'bed')]),
    wait(2),
    ...find('slideBed'),
    seek('curtain', [swipe('curtain', 70, 0)]),
    wait(0.4),
    ...strike('hammerPos_wall', 'wall_MT2'),
    ...strike('hammerPos_ground', 'ground_MT'),
    ...strike('hammerPos', 'sxMask'),
    seek('mtBox'),
    wait(0.3),
    ...find('mtMask'),
  ],
} satisfies Solution;
