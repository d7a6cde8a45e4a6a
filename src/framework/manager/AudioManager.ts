/** The shell's sounds: one music at a time, clicks, and the two switches that silence music and effects. */
import type { Sound } from '../../engine/host.ts';
import type { UserManager } from './UserManager.ts';

/** Where the shell's sounds lie; a name in the first folder counts before the same one in the second. */
const FOLDERS = ['shell', 'common'] as const;

export class AudioManager {
  /** The music last started; it keeps its name when the music is stopped. */
  currentBgm: string | undefined;
  private playing: number | undefined;
  /** Grows with every start and stop, so that a late load starts nothing. */
  private turn = 0;
  private adIsOn = false;
  /** Folder of each sound by its name, once the lists are there. */
  private readonly places = new Map<string, string>();

  constructor(
    private readonly sound: Sound,
    private readonly User: UserManager,
  ) {}

  get musicMute(): boolean {
    return Boolean(this.User.get('musicMute'));
  }
  /** Silences or opens the music and keeps that for later runs. */
  set musicMute(muted: boolean) {
    this.User.set('musicMute', muted);
    this.apply();
  }

  get effectMute(): boolean {
    return Boolean(this.User.get('effectMute'));
  }
  /** Silences or opens every other sound and keeps that for later runs. */
  set effectMute(muted: boolean) {
    this.User.set('effectMute', muted);
    this.apply();
  }

  /** Takes over the player's switches. */
  init(): void {
    this.apply();
    void this.loadLists();
  }

  /** Plays a music without end in place of the one before; without a name nothing happens. */
  playMusic(name: string | undefined): void {
    if (!name) return;
    this.stopMusic();
    this.currentBgm = name;
    const turn = ++this.turn;
    void this.loadLists().then(() => {
      if (turn === this.turn) this.playing = this.play(shortName(name), true);
    });
  }

  /** The music that plays now. */
  get musicPlaying(): string | undefined {
    return this.playing === undefined ? undefined : this.currentBgm;
  }

  stopMusic(): void {
    this.turn++;
    if (this.playing !== undefined) this.sound.stop(this.playing);
    this.playing = undefined;
  }

  /** Silences the music while an ad is on (1), and gives it back (0) unless the player has turned it off. */
  setMusicMute(muted: 0 | 1): void {
    this.adIsOn = muted === 1;
    this.apply();
  }

  /** A sound of the shell: 'click', 'back', 'popup', 'reward'. Silent until the lists of sounds are there. */
  playEffect(name: string): void {
    if (this.places.size) this.play(name);
  }

  private play(name: string, loop = false): number {
    return this.sound.play(this.places.get(name) ?? FOLDERS[0], name, { loop });
  }

  private async loadLists(): Promise<void> {
    for (const folder of FOLDERS) {
      const list = await this.sound.load(folder).catch(() => ({}));
      for (const name of Object.keys(list)) if (!this.places.has(name)) this.places.set(name, folder);
    }
  }

  private apply(): void {
    this.sound.setMuted('music', this.adIsOn || this.musicMute);
    this.sound.setMuted('effects', this.effectMute);
  }
}

const shortName = (name: string): string => name.slice(name.lastIndexOf('/') + 1);
