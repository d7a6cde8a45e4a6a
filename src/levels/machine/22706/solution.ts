export { default } from '../../../common/machine/writingSolution.ts';
