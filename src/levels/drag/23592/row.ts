import type { LevelRow } from '../../../common/contract.ts';

export default { place: 530, newtips: true } satisfies LevelRow;
