/*
 * Spells out one winning run and one losing run as drags between the nodes named in scene.ts,
 * taking the visitors from first to fifth.
 */
import { drag, inTurn, type Solution, wait } from '../../../common/level/moves.ts';

/**
 * The alarm has to reach the bomb before `time_bomb` is dragged, since that node starts inactive.
 * The losing run brings the fifth visitor the plain bomb instead.
 */
export default {
  win: inTurn(
    drag('satellite', 'person1_box'),
    drag('magnet', 'person1_box'),
    drag('alarm', 'person2_box'),
    drag('telephone', 'person2_box'),
    drag('bomb', 'person3_box'),
    drag('glasses', 'person3_box'),
    drag('bomb', 'person4_box'),
    drag('alarm', 'bomb'),
    drag('magezine', 'person4_box'),
    drag('time_bomb', 'person5_box'),
    wait(0.5),
  ),
  lose: [
    inTurn(
      drag('magnet', 'person1_box'),
      drag('telephone', 'person2_box'),
      drag('glasses', 'person3_box'),
      drag('magezine', 'person4_box'),
      drag('bomb', 'person5_box'),
    ),
  ],
} satisfies Solution;
