import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2820, newtips: true } satisfies LevelRow;
