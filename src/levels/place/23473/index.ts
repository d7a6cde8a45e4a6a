import { cutTo, effect, type PagedOptions, wear } from '../../../common/place/index.ts';

/** A pot and a cabbage make one round belly. */
const look = (part: string, to: number) => wear('page0/person', part, to);

export default {
  does: { '25+29': [look('25', 0), look('29', 0), look('fat', 1)] },
  closing: [effect('drink'), cutTo('feast')],
} satisfies PagedOptions;
