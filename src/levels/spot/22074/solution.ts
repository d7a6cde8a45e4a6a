/*
 * Plays the level to its win, with a few deliberate detours on the way that end in a remark or in
 * nothing.
 */
import { drag, type Solution, swipe, wait } from '../../../common/contract.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * Seeks each name in turn and gives every find time to finish.
 */
const find = (...names: string[]) => names.flatMap((name) => [seek(name), wait(1.4)]);
/**
 * For covers that open at a tap. With 'tv' twice, the first tap takes the call and the second
 * finds the callers.
 */
const open = (cover: string, bares: string) => [seek(cover), wait(0.3), ...find(bares)];
/**
 * The wait covers the tool's work before the find is sought.
 */
const work = (name: string, onto: string, bares: string) => [seek(name, [drag(name, onto)]), wait(2.6), ...find(bares)];

/**
 * Duct, freezer and cistern are each tapped too early once, then again after what they wait for.
 */
export default {
  win: [
    seek('lamp'),
    wait(1),
    ...open('ceiling_icon_cover', 'ceiling_icon'),
    seek('pipeline_cover'),
    wait(1),
    seek('freezerOpenBox'),
    wait(1),
    seek('hammer', [drag('hammer', 'cut')]),
    wait(1),
    seek('hammer', [drag('hammer', 'fu')]),
    wait(1),
    ...work('scissor', 'cut', 'sofa'),
    ...open('tv', 'tv'),
    ...open('freezerOpenBox', 'freezerBox'),
    ...work('hammer', 'hammerPos_wall', 'wall'),
    ...open('pipeline_cover', 'pipeline'),
    ...work('hammer', 'hammerPos_ground', 'ground'),
    seek('toiletBox'),
    wait(1),
    seek('floorScreen', [swipe('floorScreen', 130, 0, 0.4)]),
    wait(0.3),
    ...find('floorScreen_icon'),
    seek('aquariumBox'),
    wait(1),
    seek('aquariumBox', [drag('scissor', 'aquariumBox')]),
    wait(2.6),
    ...find('aquarium'),
    ...open('toiletBox', 'toilet'),
  ],
} satisfies Solution;
