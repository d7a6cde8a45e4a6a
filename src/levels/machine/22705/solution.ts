export { default } from './writingSolution.ts';
