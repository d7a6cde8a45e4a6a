import type { LevelRow } from '../../../common/contract.ts';

export default { place: 540, newtips: true } satisfies LevelRow;
