import type { LevelRow } from '../../../common/contract.ts';

export default { place: 490, newtips: true } satisfies LevelRow;
