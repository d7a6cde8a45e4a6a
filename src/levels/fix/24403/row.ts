import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3510, newtips: true } satisfies LevelRow;
