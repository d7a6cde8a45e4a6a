import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1450, newtips: true } satisfies LevelRow;
