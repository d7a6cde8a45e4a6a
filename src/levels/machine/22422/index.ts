export { TripleMatchLevel as default } from '../../../common/TripleMatchLevel.ts';
