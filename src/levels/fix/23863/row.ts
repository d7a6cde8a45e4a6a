import type { LevelRow } from '../../../common/contract.ts';

export default { place: 630, newtips: true } satisfies LevelRow;
