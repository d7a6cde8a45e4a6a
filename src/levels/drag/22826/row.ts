import type { LevelRow } from '../../../common/contract.ts';

export default { place: 520, newtips: true } satisfies LevelRow;
