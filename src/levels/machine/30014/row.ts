import type { LevelRow } from '../../../common/contract.ts';

export default { place: 280, newtips: true } satisfies LevelRow;
