import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1050, newtips: true } satisfies LevelRow;
