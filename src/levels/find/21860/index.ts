import { type FindOptions, hide, type Rule, show } from '../../../common/find/index.ts';

/** A press of any length uncovers what the pothos keeps for itself. */
const pressed = (cover: string, id: string): Rule => ({
  on: cover,
  uses: true,
  done: cover,
  runs: [hide(cover), show(`thing${id}`)],
});

export default {
  rules: [
    pressed('13_touchShowNodelong', '9'),
    pressed('14_touchShowNodelong', '1'),
    pressed('15_touchShowNodelong', '10'),
    pressed('eyeNode', '5'),
  ],
  needs: { 1: ['14_touchShowNodelong'], 5: ['eyeNode'], 9: ['13_touchShowNodelong'], 10: ['15_touchShowNodelong'] },
} satisfies FindOptions;
