/** Asks a server for a file as phones have to: an answer that falls silent is asked for again, a slow one is waited for. */
import { Lost } from '../engine/host.ts';

/** Milliseconds without a byte after which an answer will not come any more. */
const SILENCE = 8000;
/** Milliseconds before each further try: the first at once, since what the page asked for ahead may have been lost long ago. */
const PAUSES = [0, 1000, 2000];

export interface Answer {
  readonly bytes: Uint8Array<ArrayBuffer>;
  /** As the server names it: 'image/webp'. */
  readonly type: string;
}

/** When anything last arrived, for whomever: browsers send a few requests at a time, and the others wait for their turn. */
let heard = 0;

/** Rejects with `Lost` when nothing came in several tries, or in the number given; otherwise with the server's refusal. */
export async function ask(
  address: string,
  { tries = PAUSES.length + 1, ...request }: RequestInit & { tries?: number } = {},
): Promise<Answer> {
  for (let tried = 1; ; tried++) {
    try {
      return await once(address, request);
    } catch (reason) {
      if (!(reason instanceof Lost) || tried >= tries || request.signal?.aborted) throw reason;
      await new Promise((resolve) => setTimeout(resolve, PAUSES[tried - 1]));
    }
  }
}

export async function askJson<T>(address: string, request?: Parameters<typeof ask>[1]): Promise<T> {
  return JSON.parse(textOf(await ask(address, request))) as T;
}

export const textOf = ({ bytes }: Answer): string => new TextDecoder().decode(bytes);

async function once(address: string, { signal, ...request }: RequestInit): Promise<Answer> {
  const abort = new AbortController();
  const giveUp = () => abort.abort();
  const begun = performance.now();
  const watch = setInterval(() => {
    if (performance.now() - Math.max(begun, heard) > SILENCE) giveUp();
  }, SILENCE / 10);
  signal?.addEventListener('abort', giveUp);
  try {
    const answer = await fetch(address, { ...request, signal: abort.signal });
    heard = performance.now();
    if (answer.status >= 400 && answer.status < 500)
      throw new Refusal(`${address}: the server answered ${answer.status}`);
    if (!answer.ok) throw new Error(`the server answered ${answer.status}`);
    return { bytes: await read(answer), type: answer.headers.get('content-type') ?? '' };
  } catch (reason) {
    throw reason instanceof Refusal ? reason : new Lost(`${address}: ${reason}`);
  } finally {
    clearInterval(watch);
    signal?.removeEventListener('abort', giveUp);
  }
}

/** Another try would bring the same answer. */
class Refusal extends Error {}

async function read({ body }: Response): Promise<Uint8Array<ArrayBuffer>> {
  const pieces: Uint8Array[] = [];
  const reader = body?.getReader();
  for (let next = await reader?.read(); next?.value; next = await reader?.read()) {
    heard = performance.now();
    pieces.push(next.value);
  }
  const bytes = new Uint8Array(pieces.reduce((sum, { length }) => sum + length, 0));
  let at = 0;
  for (const piece of pieces) {
    bytes.set(piece, at);
    at += piece.length;
  }
  return bytes;
}
