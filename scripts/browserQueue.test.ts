/*
 * Plays through a queue of two turns: another process holds one until it is killed, this process
 * holds the other until it calls the function it was given.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { expect, it } from 'vitest';
import { takeTurn } from './browserQueue.ts';

/**
 * Other ports than the queue's own, so browsers at work don't disturb the test.
 */
const PORTS = [47_615, 47_616];

it('lets in as many as there are turns, and the next when one ends or is killed', async () => {
  const code = `require('net').createServer().listen(${PORTS[0]}, '127.0.0.1', () => console.log('in'))`;
  const other = spawn(process.execPath, ['-e', code]);
  // The child prints only once it listens, so its turn is surely taken from here on.
  await once(other.stdout, 'data');
  const leave = await takeTurn(PORTS);
  let isIn = false;
  const third = takeTurn(PORTS).then((free) => {
    isIn = true;
    return free;
  });
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(isIn).toBe(false);
  other.kill('SIGKILL');
  const next = await third;
  const last = takeTurn(PORTS);
  leave();
  (await last)();
  next();
});
