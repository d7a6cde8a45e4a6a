import type { LevelRow } from '../../../common/contract.ts';

export default { place: 390, newtips: true } satisfies LevelRow;
