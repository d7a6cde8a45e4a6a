import { type Solution, wait } from '../../../common/contract.ts';
import { pull } from '../../../common/level/moves.ts';

const his = ['shirt', 'shorts', 'sandal', 'straw', 'mask', 'fins', 'ring', 'shades', 'towel'];
const hers = [
  'down',
  'pants',
  'boots',
  'wool',
  'goggles',
  'gloves',
  'scarf',
  'muffs',
  'knee',
  'socks',
  'skates',
  'pack',
];

export default {
  win: [...his.map((id) => pull(id, 'a1')), ...hers.map((id) => pull(id, 'a2'))].flatMap((move) => [move, wait(2.4)]),
} satisfies Solution;
