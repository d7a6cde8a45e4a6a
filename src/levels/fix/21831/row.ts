import type { LevelRow } from '../../../common/contract.ts';

export default { place: 440, newtips: true } satisfies LevelRow;
