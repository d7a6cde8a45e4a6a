import type { LevelRow } from '../../../common/contract.ts';

export default { place: 620, newtips: true } satisfies LevelRow;
