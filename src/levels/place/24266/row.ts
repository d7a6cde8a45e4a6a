import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2610, type: [4], newtips: true } satisfies LevelRow;
