import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3050, newtips: true } satisfies LevelRow;
