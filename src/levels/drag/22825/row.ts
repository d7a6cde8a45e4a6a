import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3910, newtips: true } satisfies LevelRow;
