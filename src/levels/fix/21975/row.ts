import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4210, newtips: true } satisfies LevelRow;
