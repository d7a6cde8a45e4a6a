import type { LevelRow } from '../../../common/contract.ts';

export default { place: 250, newtips: true } satisfies LevelRow;
