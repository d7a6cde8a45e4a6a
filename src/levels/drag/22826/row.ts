import type { LevelRow } from '../../../common/contract.ts';

export default { place: 510, newtips: true } satisfies LevelRow;
