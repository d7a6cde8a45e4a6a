import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2130, newtips: true } satisfies LevelRow;
