import { effect, type TokenOptions } from '../../../common/drag/index.ts';

export default { returns: true, runs: { 1: [effect('burp')], 5: [effect('spray')] } } satisfies TokenOptions;
