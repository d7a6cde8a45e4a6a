/** The same cloud, bin and window as on the market, after forty days of rain. */
export { default } from '../21149/index.ts';
