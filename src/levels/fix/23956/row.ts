import type { LevelRow } from '../../../common/contract.ts';

export default { place: 680, newtips: true } satisfies LevelRow;
