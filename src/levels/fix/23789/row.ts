import type { LevelRow } from '../../../common/contract.ts';

export default { place: 450, newtips: true } satisfies LevelRow;
