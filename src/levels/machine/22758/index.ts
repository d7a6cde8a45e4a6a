export { RingPairsLevel as default } from '../../../common/machine/RingPairsLevel.ts';
