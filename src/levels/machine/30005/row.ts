import type { LevelRow } from '../../../common/contract.ts';

export default { place: 190, newtips: true } satisfies LevelRow;
