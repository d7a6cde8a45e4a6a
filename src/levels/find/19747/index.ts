import { comesOff, cutTo, effect, type FindOptions, hide, moveBy, show, wear } from '../../../common/find/index.ts';

const STANDING = [1, 2, 3, 4, 5, 6, 7, 8, 9, 11, 12];
/** Whoever has been comforted lets go of what he held. */
const calm = (id: number) => wear(`p${id}`, 'whole', 1);

/** The last of them stands behind the sunshade, so that no child can see how he is. */
export default {
  rules: [comesOff('san', { done: 'open' })],
  needs: { 12: ['open'] },
  does: {
    ...Object.fromEntries(STANDING.map((id) => [id, [calm(id)]])),
    6: [calm(6), moveBy('bicycle', { y: -150 }, 0.3)],
    11: [calm(11), hide('pup')],
    10: [hide('handstand'), show('p10')],
  },
  // The exam is over, and everybody has the same question.
  closing: [effect('door'), cutTo('over')],
} satisfies FindOptions;
