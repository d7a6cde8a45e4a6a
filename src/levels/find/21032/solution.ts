export { default } from '../21149/solution.ts';
