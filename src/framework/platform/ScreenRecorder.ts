/** The host's own recording of the screen: one video of the level being played, kept until the next one begins. */
import type { CodeCallback } from './BasePlatform.ts';
import type { HostRecorder, MiniHost } from './hostApi.ts';

/** Seconds after which the host ends a recording by itself: it takes no longer one. */
const LONGEST = 300;

export const Recording = { none: -1, runs: 0, done: 1 } as const;

export class ScreenRecorder {
  status: number = Recording.none;
  /** Where the host has put the last video. */
  path: string | undefined;
  private readonly recorder: HostRecorder | undefined;

  constructor(
    private readonly sdk: MiniHost,
    private readonly note: (what: string, error: unknown) => void,
  ) {
    this.recorder = sdk.getGameRecorderManager?.();
    this.recorder?.onStop(({ videoPath }) => {
      this.status = Recording.done;
      this.path = videoPath;
    });
    this.recorder?.onError((error) => {
      this.status = Recording.none;
      note('recording', error);
    });
  }

  /** Another level's video would be no use any more. */
  start(): void {
    if (!this.recorder) return;
    if (this.status === Recording.runs) this.recorder.stop();
    this.path = undefined;
    this.status = Recording.runs;
    this.recorder.start({ duration: LONGEST });
  }

  stop(): void {
    if (this.status === Recording.runs) this.recorder?.stop();
  }

  /** 0 = shared, 1 = not: the player changed their mind, or there is nothing to share. */
  share(title: string, done: CodeCallback): void {
    const { path: videoPath, sdk } = this;
    if (!videoPath || !sdk.shareAppMessage) {
      done(1);
      return;
    }
    sdk.shareAppMessage({
      title,
      channel: 'video',
      extra: { videoPath },
      success: () => done(0),
      fail: (error) => {
        this.note('sharing', error);
        done(1);
      },
    });
  }
}
