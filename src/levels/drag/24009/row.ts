import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3130, newtips: true } satisfies LevelRow;
