import { type FindOptions, type FindRule, hide } from '../../../common/find/index.ts';

/** A press of any length uncovers what the pothos keeps for itself. */
const pressed = (cover: string, id: number): FindRule => ({
  on: cover,
  uses: true,
  bares: id,
  runs: [hide(cover)],
});

export default {
  rules: [
    pressed('13_touchShowNodelong', 9),
    pressed('14_touchShowNodelong', 1),
    pressed('15_touchShowNodelong', 10),
    pressed('eyeNode', 5),
  ],
} satisfies FindOptions;
