/*
 * Assigns each item to node_1 or node_2, with the items it needs and the effects it runs, and adds
 * talk rules and a closing cut.
 */
import { cutTo, hide, type Placed, type PlaceListOptions, remark, show } from '../../../common/place/index.ts';

/** One desk, two seasons: clothes and what stands at the feet come first. */
const hot = (...needs: string[]): Placed => ({ who: 'node_1', needs });
/**
 * cold('42') gives node_2 with needs ['42']; without arguments needs is an empty list.
 */
const cold = (...needs: string[]): Placed => ({ who: 'node_2', needs });

/**
 * Item 35 needs 41, so 16 is hidden before 15 is shown.
 */
export default {
  items: {
    28: hot(),
    29: hot(),
    30: hot(),
    31: hot(),
    33: hot(),
    34: hot('28'),
    35: { ...hot('41'), runs: [show('15')] },
    37: hot(),
    41: { ...hot(), runs: [hide('16')] },
    32: cold('42'),
    36: cold(),
    38: cold('36'),
    39: cold(),
    40: cold(),
    42: cold(),
    43: cold(),
    44: cold(),
    45: cold(),
  },
  rules: Object.entries({ ke: 'node_1', li: 'node_2' }).map(([on, who]) => ({
    on,
    again: true,
    runs: [remark(who, `${who}_words/node_talk`)],
  })),
  closing: [cutTo('under')],
} satisfies PlaceListOptions;
