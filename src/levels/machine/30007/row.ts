import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4090, newtips: true } satisfies LevelRow;
