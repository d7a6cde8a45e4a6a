/*
 * Plays the level through to its win as one flat list of taps, swipes, drags and pauses, in the
 * order given.
 */
import { drag, type Solution, swipe, wait } from '../../../common/contract.ts';
import { seek } from '../../../common/level/moves.ts';

/** Who is found is explained first, and then flies. */
const find = (...names: string[]) => names.flatMap((name) => [seek(name), wait(5)]);
/**
 * The numbers are the way to swipe, so a negative x goes left.
 */
const push = (name: string, x: number, y: number) => [seek(name, [swipe(name, x, y)]), wait(0.4)];

/**
 * A name given twice, such as busBox, is sought twice, with a full wait after each.
 */
export default {
  win: [
    seek('wardrobe'),
    wait(1),
    seek('clock'),
    wait(3),
    ...push('curtain', 70, 0),
    wait(3.5),
    ...find('wgBox1', 'wgBox2', 'busBox', 'busBox'),
    ...push('bedBox', -70, 0),
    ...find('storageBed', 'tags'),
    ...push('pillow', 70, 0),
    drag('cloth1', 'cat1'),
    wait(0.5),
    ...find('catBox1'),
    drag('cloth2', 'cat2'),
    wait(0.5),
    ...find('catBox2'),
    ...push('carpet', 0, 70),
    ...push('steelTubeBox', 0, 70),
    ...find('steelTube', 'wardrobe', 'wardrobe', 'card'),
    ...push('phoneBox', 0, 60),
    ...find('phone', 'phoneBig', 'flipFlops', 'door', 'door'),
  ],
} satisfies Solution;
