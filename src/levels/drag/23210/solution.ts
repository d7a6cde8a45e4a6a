import { drag, type Solution, wait } from '../../../common/contract.ts';

export default {
  win: Array.from({ length: 10 }, (_, i) => [drag(`money${i}`, `area_${i + 1}`), wait(0.5)]).flat(),
  lose: [[drag('money0', 'area_11')]],
} satisfies Solution;
