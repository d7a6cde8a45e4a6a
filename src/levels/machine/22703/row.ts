import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2820, type: [4], item: ['Tips2', 'Out', 'Upset', 'AddOne'] } satisfies LevelRow;
