/** Two browsers at a time on one machine, whoever starts them: the others wait for their turn. */
import net from 'node:net';

/** A turn is a port of this machine that somebody listens at: it is free again when its process ends, however that ends. */
const TURNS = [47_613, 47_614] as const;
const HOST = '127.0.0.1';
/** Milliseconds before it is tried again where the holder cannot be watched. */
const PAUSE = 500;

/** Resolves when a browser may start, with the way to let the next one in. */
export async function takeTurn(turns: readonly number[] = TURNS): Promise<() => void> {
  for (let isNew = true; ; isNew = false) {
    for (const port of turns) {
      const free = await listen(port);
      if (free) return free;
    }
    if (isNew) console.error('waiting: as many browsers as this machine may run are at work');
    await Promise.race(turns.map(untilFree));
  }
}

/** Takes a port; nothing when another process has it. */
function listen(port: number): Promise<(() => void) | undefined> {
  return new Promise((resolve) => {
    const waiting = new Set<net.Socket>();
    const server = net.createServer((socket) => {
      waiting.add(socket.unref());
      socket.on('error', () => {}).on('close', () => waiting.delete(socket));
    });
    server.once('error', () => resolve(undefined));
    server.listen({ port, host: HOST, exclusive: true }, () => {
      server.unref();
      resolve(() => {
        server.close();
        for (const socket of waiting) socket.destroy();
      });
    });
  });
}

/** Holds a line to whoever has the port: it breaks when the turn is over. */
function untilFree(port: number): Promise<void> {
  return new Promise((resolve) => {
    const line = net.connect(port, HOST);
    const pause = Math.random() * PAUSE;
    line.on('error', () => {}).once('close', () => setTimeout(resolve, pause));
    line.resume();
  });
}
