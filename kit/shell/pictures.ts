/** All pictures of the shell, in groups that are loaded together. */
import { pictures } from '../recipes.ts';
import { start } from './start.ts';

export default pictures('shell', { ...start });

export const groups = {
  start: { pictures: Object.keys(start), upTo: 1000 },
};
