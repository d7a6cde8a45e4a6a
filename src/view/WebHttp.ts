/** Asks the network; an answer that is not a good one, or none for too long, is a failure. */
import type { Http } from '../engine/host.ts';

const PATIENCE = 10_000;

export const webHttp: Http = {
  async get(url) {
    const answer = await fetch(url, { signal: AbortSignal.timeout(PATIENCE) });
    if (!answer.ok) throw new Error(`${url} answered ${answer.status}`);
    return answer.text();
  },
};
