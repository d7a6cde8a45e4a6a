import type { LevelRow } from '../../../common/contract.ts';

export default { place: 840, newtips: true } satisfies LevelRow;
