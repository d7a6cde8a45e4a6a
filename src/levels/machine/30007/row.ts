import type { LevelRow } from '../../../common/contract.ts';

export default { place: 550, newtips: true } satisfies LevelRow;
