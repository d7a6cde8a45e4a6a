import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1890, newtips: true } satisfies LevelRow;
