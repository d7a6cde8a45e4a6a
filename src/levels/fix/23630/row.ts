import type { LevelRow } from '../../../common/contract.ts';

export default { place: 270, newtips: true } satisfies LevelRow;
