import type { LevelRow } from '../../../common/contract.ts';

export default { place: 820, newtips: true } satisfies LevelRow;
