import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2890, newtips: true } satisfies LevelRow;
