/*
 * Checks when `ask` tries again, when it waits and when it gives up. Each test puts a scripted
 * server in the place of `fetch`, starts a request, moves the faked clock on and then looks at
 * both the result and the number of calls. The number matters as much as the result, since a
 * needless second try would bring the same text.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Lost } from '../engine/host.ts';
import { ask, askJson } from './ask.ts';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

/** What the server does, request by request; the last answer stands for all that follow. */
function serve(...answers: ((signal: AbortSignal) => Promise<Response>)[]) {
  // `shift` uses the answers up in order but leaves the last in place, so a single trouble meets
  // every try.
  const asked = vi.fn((_address: string, { signal }: { signal: AbortSignal }) => {
    const answer = answers.length > 1 ? answers.shift() : answers[0];
    return (answer as (signal: AbortSignal) => Promise<Response>)(signal);
  });
  vi.stubGlobal('fetch', asked);
  return asked;
}

/**
 * Settles only through the signal, so the silence watch in `ask` has to end it.
 */
const never = (signal: AbortSignal) =>
  new Promise<Response>((_, reject) => signal.addEventListener('abort', () => reject(signal.reason)));
/**
 * Makes a new Response for each call, because a body can be read only once.
 */
const says =
  (text: string, status = 200) =>
  () =>
    Promise.resolve(new Response(text, { status }));
const broken = () => Promise.reject(new TypeError('Failed to fetch'));

/** Sends a letter every so many seconds, and stops in the middle when it is told to. */
const slowly =
  (text: string, seconds: number, sent: number = text.length) =>
  (signal: AbortSignal) => {
    const body = new ReadableStream({
      async start(to) {
        // This fetch is faked, so the stream itself must pass the abort on to a read that is
        // waiting.
        signal.addEventListener('abort', () => to.error(signal.reason));
        for (const letter of text.slice(0, sent)) {
          await new Promise((resolve) => setTimeout(resolve, seconds * 1000));
          to.enqueue(new TextEncoder().encode(letter));
        }
        // A text cut short is left open: the reader gets silence, not an end.
        if (sent === text.length) to.close();
      },
    });
    return Promise.resolve(new Response(body));
  };

test.each([
  ['is never answered', never],
  ['falls silent in the middle', slowly('[1,2]', 1, 2)],
  ['breaks off', broken],
  ['meets a server in trouble', says('', 503)],
])('a request that %s is made again', async (_how, trouble) => {
  const asked = serve(trouble, trouble, says('[1]'));
  const answer = askJson('a');
  // An unanswered try ends at 8.8 seconds, the first check past 8. Two of them and the pauses of 0
  // and 1 second make 18.6.
  await vi.advanceTimersByTimeAsync(30_000);
  expect([await answer, asked.mock.calls.length]).toEqual([[1], 3]);
  serve(trouble);
  // Caught at once, since it rejects while the clock is still being moved.
  const lost = ask('a').catch((reason) => reason);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(await lost).toBeInstanceOf(Lost);
});

test('what comes slowly is waited for, and so is what waits behind it', async () => {
  const asked = serve(slowly('"many words"', 7), (signal) =>
    Promise.race([
      never(signal),
      new Promise<Response>((resolve) => setTimeout(() => resolve(new Response('2')), 60_000)),
    ]),
  );
  // Twelve letters, 7 seconds apart, take 84 seconds without a gap of 8. The second request hears
  // nothing for 60, but the letters of the first keep it alive.
  const answers = Promise.all([askJson('a'), askJson('b')]);
  await vi.advanceTimersByTimeAsync(90_000);
  expect([await answers, asked.mock.calls.length]).toEqual([['many words', 2], 2]);
});

test('a refusal is an answer', async () => {
  const asked = serve(says('not found', 404));
  const refused = await ask('a').catch((reason) => reason);
  expect([refused instanceof Lost, asked.mock.calls.length]).toEqual([false, 1]);
});
