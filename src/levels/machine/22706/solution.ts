export { default } from '../22705/writingSolution.ts';
