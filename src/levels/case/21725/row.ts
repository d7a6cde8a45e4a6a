import type { LevelRow } from '../../../common/contract.ts';

export default { place: 410, newtips: true } satisfies LevelRow;
