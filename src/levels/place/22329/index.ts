import { cutTo, effect, type Placed, type PlaceListOptions } from '../../../common/place/index.ts';

const his = (...needs: string[]): Placed => ({ who: 'node_1', needs });
const hers = (...needs: string[]): Placed => ({ who: 'node_2', needs });

/** Who mends and who never cuts off the tag: heels that are a hammer are his, a box for tools is her powder room. What stands on something else waits for it: the radio for the door that is a table, the lipstick for the mirror. */
export default {
  items: {
    41: his(),
    45: his(),
    50: his(),
    54: his(),
    60: his(),
    49: his('50'),
    53: his('41'),
    55: his('41'),
    58: his('41'),
    46: hers(),
    51: hers(),
    52: { who: 'node_2', line: '59' },
    57: hers(),
    56: hers('51'),
    42: hers('56', '51'),
    43: hers('56', '51'),
    47: hers('52'),
  },
  closing: [effect('creak'), cutTo('lane')],
} satisfies PlaceListOptions;
