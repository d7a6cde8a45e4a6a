export { RadicalLevel as default } from '../../../common/machine/RadicalLevel.ts';
