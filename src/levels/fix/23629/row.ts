import type { LevelRow } from '../../../common/contract.ts';

export default { place: 300, newtips: true } satisfies LevelRow;
