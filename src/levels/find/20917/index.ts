import {
  comesOff,
  effect,
  type FindOptions,
  hide,
  moveBy,
  pause,
  remark,
  show,
  together,
} from '../../../common/find/index.ts';

/** What she has put the dog's seal on. */
export const SEALED = [1, 3, 4, 5, 7] as const;
const seals = SEALED.map((id) => `seal${id}`);

/** Half of the proofs bear the dog's seal, until it is found in the cat's own house, under the yellow quilt. One seal stays on: that slipper he did bite. */
export default {
  rules: [comesOff('rags', { bares: 11 }), { on: 'rags', again: true, runs: [remark('rags')] }],
  needs: Object.fromEntries(SEALED.map((id) => [id, ['11']])),
  does: {
    11: [
      pause(0.5),
      effect('slap'),
      together(...seals.map((seal, i) => moveBy(seal, { y: -46, angle: i % 2 ? 70 : -60 }, 0.35))),
      hide([...seals, 'trail'], 0.3),
    ],
  },
  closing: [
    hide([
      'yanLi',
      'dog',
      'cat',
      'ink',
      'thread',
      'bone',
      'chewed',
      'sealTrue',
      'thing1',
      'thing5',
      'thing7',
      'thing8',
      'thing11',
    ]),
    show(['sorry', 'guilty', 'saint']),
  ],
} satisfies FindOptions;
