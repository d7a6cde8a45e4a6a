export { FriedRiceLevel as default } from '../../../common/machine/FriedRiceLevel.ts';
