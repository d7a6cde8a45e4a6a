import type { LevelRow } from '../../../common/contract.ts';

export default { place: 480, newtips: true } satisfies LevelRow;
