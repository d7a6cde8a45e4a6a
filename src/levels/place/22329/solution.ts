import type { Solution } from '../../../common/contract.ts';
import { pull } from '../../../common/level/moves.ts';

const HIS = ['41', '50', '45', '54', '60', '53', '55', '58', '49'];
const HERS = ['51', '52', '46', '57', '56', '42', '43', '47'];
const give = (id: string, who: string) => pull(id, who, 'nodeList', [0, 100]);

export default {
  // The mirror is refused at first: there is no dresser yet.
  win: [give('56', 'node_2'), ...HIS.map((id) => give(id, 'node_1')), ...HERS.map((id) => give(id, 'node_2'))],
} satisfies Solution;
