import type { LevelRow } from '../../../common/contract.ts';

export default { place: 340, newtips: true } satisfies LevelRow;
