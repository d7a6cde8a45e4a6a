/** The rules by which sounds play on every host: ids, endings, what gives way to what. Makes no sound itself. */
import type { SoundEntry, SoundList } from '../art.ts';
import type { PlayOptions, Sound, SpeechOptions } from '../host.ts';
import type { Loudspeaker } from './loudspeaker.ts';
import type { Speaker } from './speaker.ts';
import { speechSeconds } from './voice.ts';

/** What a sound desk is given by its host. */
export interface DeskOptions {
  /** The sounds of a folder; an empty list when there is no such folder, rejects when it may exist later. */
  lists(folder: string): Promise<SoundList>;
  loudspeaker: Loudspeaker;
  /** Seconds since any fixed moment. */
  clock(): number;
  log(level: 'info' | 'warn' | 'error', text: string): void;
}

interface Running {
  /** Moment on the clock; infinite for endless sounds. */
  end: number;
  start: number;
  /** False when it runs in silence: given way, repeated too soon, unknown. */
  heard: boolean;
  /** Its first file, to recognise the same sound. */
  file?: string;
  class: SoundEntry['class'] | 'speech';
  /** It tells of a find or of a right answer. */
  isChime?: boolean;
  onEnd?: () => void;
}

/** Most sounds heard at once. */
const most = 12;
/** The same sound again within this time would only double its loudness. */
const tooSoon = 0.05;
/** A chime has this much for itself before somebody speaks. */
const chimeTime = 0.25;

export class SoundDesk implements Sound {
  private readonly running = new Map<number, Running>();
  private readonly folders = new Map<string, Promise<SoundList>>();
  private readonly known = new Map<string, SoundList>();
  private readonly complaints = new Set<string>();
  private lastId = 0;
  private pausedAt: number | undefined;

  constructor(private readonly host: DeskOptions) {}

  load(folder: string): Promise<SoundList> {
    const asked = this.folders.get(folder);
    if (asked) return asked;
    const loading = this.host.lists(folder).then(
      (list) => {
        this.known.set(folder, list);
        return list;
      },
      (reason) => {
        this.folders.delete(folder);
        this.host.log('warn', `sounds of '${folder}' did not load: ${reason}`);
        return {};
      },
    );
    this.folders.set(folder, loading);
    return loading;
  }

  play(folder: string, name: string, options: PlayOptions = {}): number {
    const list = this.known.get(folder);
    const entry = list && Object.hasOwn(list, name) ? list[name] : undefined;
    if (!entry) {
      this.missing(folder, name);
      return this.run({ heard: false, class: 'fx', onEnd: options.onEnd }, 0);
    }
    const endless = options.loop ?? entry.loop !== undefined;
    const file = entry.parts[0]?.file;
    const heard = file !== undefined && (endless || !this.justStarted(file));
    const { seconds } = entry;
    const id = this.run(
      { heard, file, class: entry.class, isChime: name === 'suc' || name === 'right', onEnd: options.onEnd },
      endless ? Number.POSITIVE_INFINITY : seconds,
    );
    const bus = isMusic(name) ? 'music' : 'effects';
    const { volume = 1 } = options;
    if (heard) this.host.loudspeaker.play({ id, bus, volume, seconds, folder, name, entry, endless });
    return id;
  }

  speak(text: string, speaker: Speaker, options: PlayOptions & SpeechOptions = {}): number {
    const { volume = 1, onEnd, hold, melody, bpm } = options;
    const wait = this.chimeLeft();
    const seconds = wait + this.speechSeconds(text, speaker, options);
    const id = this.run({ heard: true, class: 'speech', onEnd }, seconds);
    const line = { text, speaker, wait, options: { hold, melody, bpm } };
    this.host.loudspeaker.speak({ id, bus: 'voice', volume, seconds, ...line });
    return id;
  }

  speechSeconds(text: string, speaker: Speaker, options?: SpeechOptions): number {
    return speechSeconds(text, speaker, options);
  }

  stop(id: number): void {
    if (!this.running.delete(id)) return;
    this.host.loudspeaker.stop(id);
    this.changed();
  }

  setVolume(id: number, volume: number): void {
    if (this.running.has(id)) this.host.loudspeaker.setVolume(id, volume);
  }

  setMuted(bus: 'music' | 'effects', muted: boolean): void {
    this.host.loudspeaker.setMuted(bus, muted);
    if (bus === 'effects') this.host.loudspeaker.setMuted('voice', muted);
  }

  pauseAll(): void {
    if (this.pausedAt !== undefined) return;
    this.pausedAt = this.host.clock();
    this.host.loudspeaker.setPaused(true);
    this.changed();
  }

  resumeAll(): void {
    if (this.pausedAt === undefined) return;
    const pause = this.host.clock() - this.pausedAt;
    this.pausedAt = undefined;
    for (const sound of this.running.values()) {
      sound.start += pause;
      sound.end += pause;
    }
    this.host.loudspeaker.setPaused(false);
    this.changed();
  }

  playing(): readonly number[] {
    return [...this.running.keys()];
  }

  /** Ends every sound whose time is over. The host calls it as its clock moves. */
  settle(): void {
    if (this.pausedAt !== undefined) return;
    const now = this.host.clock() + 1e-6;
    const over = [...this.running].filter(([, sound]) => sound.end <= now).sort(([, a], [, b]) => a.end - b.end);
    for (const [id, sound] of over) {
      // an ending before it may have stopped this one
      if (!this.running.delete(id)) continue;
      this.host.loudspeaker.end(id);
      this.tell(sound.onEnd);
    }
    if (over.length) this.changed();
  }

  /** Seconds until the next sound ends; infinite while none will. */
  protected get untilNextEnd(): number {
    if (this.pausedAt !== undefined) return Number.POSITIVE_INFINITY;
    let next = Number.POSITIVE_INFINITY;
    for (const { end } of this.running.values()) next = Math.min(next, end);
    return Math.max(0, next - this.host.clock());
  }

  /** Called when `untilNextEnd` may have another answer. */
  protected changed(): void {}

  /** Called for each play of a sound that no list has. */
  protected missing(folder: string, name: string): void {
    const complaint = `no sound '${folder}/${name}'`;
    if (this.complaints.has(complaint)) return;
    this.complaints.add(complaint);
    this.host.log('warn', complaint);
  }

  private run(sound: Omit<Running, 'start' | 'end'>, seconds: number): number {
    const id = ++this.lastId;
    const start = this.pausedAt ?? this.host.clock();
    if (sound.heard) this.makeRoom();
    this.running.set(id, { ...sound, start, end: start + seconds });
    this.changed();
    return id;
  }

  /** Seconds that a line waits, so that its first words are not lost under the chime of what it comments on. */
  private chimeLeft(): number {
    const now = this.pausedAt ?? this.host.clock();
    const chimes = [...this.running.values()].filter(({ heard, isChime }) => heard && isChime);
    return Math.max(0, ...chimes.map(({ start }) => start + chimeTime - now));
  }

  private justStarted(file: string | undefined): boolean {
    const since = (this.pausedAt ?? this.host.clock()) - tooSoon;
    for (const sound of this.running.values())
      if (sound.heard && sound.file === file && sound.start > since) return true;
    return false;
  }

  /** The oldest sound of the interface gives way first, then the oldest effect; it runs on in silence and ends on time. */
  private makeRoom(): void {
    const heard = [...this.running].filter(([, sound]) => sound.heard);
    if (heard.length < most) return;
    const passing = heard.filter(([, sound]) => Number.isFinite(sound.end) && sound.class !== 'speech');
    const [id, sound] = passing.find(([, { class: kind }]) => kind === 'ui') ?? passing[0] ?? [];
    if (id === undefined || !sound) return;
    sound.heard = false;
    this.host.loudspeaker.stop(id);
  }

  private tell(onEnd: (() => void) | undefined): void {
    try {
      onEnd?.();
    } catch (error) {
      this.host.log('error', `after a sound: ${error instanceof Error ? error.stack : error}`);
    }
  }
}

/** The switch for music covers whatever is named as background music. */
const isMusic = (name: string): boolean => /[bB]gm|^tune:/.test(name);
