import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1850, newtips: true } satisfies LevelRow;
