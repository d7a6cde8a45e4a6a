import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3820, newtips: true } satisfies LevelRow;
