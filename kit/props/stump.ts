/** What is left of a tree: to sit on, to stand on, to run into. */
import { cel, type Drawing, ellipse, line, stack } from '../draw/index.ts';

/** A tree stump, 170 wide across its rings and 136 high; its origin lies in the middle of the ground. */
export const treeStump = (): Drawing =>
  stack(
    cel('M-110,10Q-80,-30 -84,-112H84Q80,-30 110,10Q60,-4 40,16Q0,-4 -40,16Q-60,-4 -110,10z', '#A8734A', {
      inside: line('M-56,-80V-30M-20,-60V-10M62,-86V-20', '#86573A', 7),
    }),
    cel(ellipse(0, -112, 84, 24), '#EBBF88', {
      inside: line(
        'M-50,-112a50,13 0 1 0 100,0a50,13 0 1 0 -100,0M-20,-112a20,6 0 1 0 40,0a20,6 0 1 0 -40,0',
        '#C9955C',
        5,
      ),
    }),
  );
