export { RadicalLevel as default } from '../../../common/RadicalLevel.ts';
