import { drag, type Solution, swipe, wait } from '../../../common/contract.ts';
import { seek } from '../../../common/level/moves.ts';

const find = (...names: string[]) => names.flatMap((name) => [seek(name), wait(1.4)]);
const open = (cover: string, bares: string) => [seek(cover), wait(0.3), ...find(bares)];
const work = (name: string, onto: string, bares: string) => [seek(name, [drag(name, onto)]), wait(2.6), ...find(bares)];

export default {
  win: [
    ...open('ceiling_icon_cover', 'ceiling_icon'),
    ...open('pipeline_cover', 'pipeline'),
    seek('freezerOpenBox'),
    wait(1),
    seek('hammer', [drag('hammer', 'cut')]),
    wait(1),
    ...work('scissor', 'cut', 'sofa'),
    ...open('tv', 'tv'),
    ...open('freezerOpenBox', 'freezerBox'),
    ...work('hammer', 'hammerPos_wall', 'wall'),
    ...work('hammer', 'hammerPos_ground', 'ground'),
    ...open('toiletBox', 'toilet'),
    seek('floorScreen', [swipe('floorScreen', 130, 0, 0.4)]),
    wait(0.3),
    ...find('floorScreen_icon'),
    seek('aquariumBox'),
    wait(1),
    seek('aquariumBox', [drag('scissor', 'aquariumBox')]),
    wait(2.6),
    ...find('aquarium'),
  ],
} satisfies Solution;
