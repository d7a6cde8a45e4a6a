import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3480, newtips: true } satisfies LevelRow;
