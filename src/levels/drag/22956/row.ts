import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1620, newtips: true } satisfies LevelRow;
