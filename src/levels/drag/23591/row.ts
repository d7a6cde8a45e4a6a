import type { LevelRow } from '../../../common/contract.ts';

export default { place: 830, newtips: true } satisfies LevelRow;
