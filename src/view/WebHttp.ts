/** Asks the network, once; an answer that is not a good one, or none for too long, is a failure. */
import type { Http } from '../engine/host.ts';
import { ask, textOf } from './ask.ts';

export const webHttp: Http = {
  get: async (url) => textOf(await ask(url, { tries: 1 })),
};
