import type { LevelRow } from '../../../common/contract.ts';

export default { place: 650, newtips: true } satisfies LevelRow;
