/** The browser's player: the rules of the sound desk on the page's clock, heard through WebAudio. */
import type { SoundList } from '../engine/art.ts';
import { SoundDesk } from '../engine/audio/SoundDesk.ts';
import { Lost } from '../engine/host.ts';
import { ask, textOf } from './ask.ts';
import { WebLoudspeaker } from './sound/WebLoudspeaker.ts';

export interface WebSoundOptions {
  random?: () => number;
  log?: (level: 'info' | 'warn' | 'error', text: string) => void;
}

export class WebSound extends SoundDesk {
  private readonly loudspeaker: WebLoudspeaker;
  private timer: ReturnType<typeof setTimeout> | undefined;
  /** The game itself asked for silence: showing the page again does not end that. */
  private held = false;
  private readonly touched: Promise<void>;
  private wake = (): void => {};

  /** `root` is the address of the baked assets, with a slash at its end. */
  constructor(root: string, { random = Math.random, log = () => {} }: WebSoundOptions = {}) {
    const loudspeaker = new WebLoudspeaker(root, random, (text) => log('warn', text));
    super({ lists: (folder) => fetchList(root, folder), clock: () => performance.now() / 1000, loudspeaker, log });
    this.loudspeaker = loudspeaker;
    this.touched = new Promise((resolve) => {
      this.wake = resolve;
    });
    document.addEventListener('visibilitychange', () => {
      if (document.hidden) super.pauseAll();
      else if (!this.held) super.resumeAll();
    });
  }

  /** To be called while nothing else has to be done, before the first touch. */
  getReady(): void {
    this.loudspeaker.getReady();
  }

  /** Browsers are silent until this is called inside a touch; best call it inside every one. */
  unlock(): void {
    this.loudspeaker.unlock();
    this.wake();
  }

  /** Loads a folder's files before they are played, or only the named ones; begins after the first touch. */
  async preload(folder: string, names?: readonly string[]): Promise<void> {
    const list = await this.load(folder);
    const entries = (names ?? Object.keys(list)).flatMap((name) => list[name] ?? []);
    // short ones first: music may take a while
    const files = entries.sort((a, b) => a.seconds - b.seconds).flatMap(({ parts }) => parts.map((part) => part.file));
    await this.touched;
    await this.loudspeaker.preload(files);
  }

  override pauseAll(): void {
    this.held = true;
    super.pauseAll();
  }

  override resumeAll(): void {
    this.held = false;
    if (!document.hidden) super.resumeAll();
  }

  protected override changed(): void {
    clearTimeout(this.timer);
    const seconds = this.untilNextEnd;
    if (!Number.isFinite(seconds)) return;
    this.timer = setTimeout(() => {
      this.settle();
      // a timer may come a little early
      this.changed();
    }, seconds * 1000);
  }
}

/** A server without the folder answers 404, or with a page that is no list. */
async function fetchList(root: string, folder: string): Promise<SoundList> {
  const answer = await ask(`${root}audio/${folder}/sounds.json`).catch((reason) => {
    if (reason instanceof Lost) throw reason;
  });
  return answer?.type.includes('json') ? JSON.parse(textOf(answer)) : {};
}
