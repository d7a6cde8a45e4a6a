import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4250, newtips: true } satisfies LevelRow;
