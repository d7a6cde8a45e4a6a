import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4280, newtips: true } satisfies LevelRow;
