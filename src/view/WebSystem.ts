/** What the browser tells about the machine and the player. */
import type { SystemInfo } from '../engine/host.ts';
import { ask } from './ask.ts';

export class WebSystem implements SystemInfo {
  /**
   * The query is read once, at construction. A page opened with ?demo=parts gives { demo: 'parts'
   * }, and of a name given twice the last value stays.
   */
  readonly launch: Record<string, string> = Object.fromEntries(new URLSearchParams(location.search));
  readonly globals = globalThis as unknown as Record<string, unknown>;
  onVisibility: ((hidden: boolean) => void) | undefined;

  constructor() {
    document.addEventListener('visibilitychange', () => this.onVisibility?.(document.hidden));
  }

  get language(): string {
    return navigator.language;
  }

  get region(): string {
    // Only a part of exactly two capitals counts: 'zh-Hans-CN' gives 'CN', while a bare 'en' gives
    // the empty string.
    return navigator.language.split('-').find((part) => /^[A-Z]{2}$/.test(part)) ?? '';
  }

  get online(): boolean {
    return navigator.onLine;
  }

  get hidden(): boolean {
    return document.hidden;
  }

  saveFile(name: string, data: Uint8Array): void {
    const address = URL.createObjectURL(new Blob([data as Uint8Array<ArrayBuffer>]));
    const link = document.createElement('a');
    link.href = address;
    link.download = name;
    link.click();
    // the browser reads the file after the click
    setTimeout(() => URL.revokeObjectURL(address), 60_000);
  }

  openFile(): Promise<string | undefined> {
    const field = document.createElement('input');
    field.type = 'file';
    return new Promise((resolve, reject) => {
      // Closing the dialog without a choice fires no change event, so without this the promise
      // would stay open.
      field.addEventListener('cancel', () => resolve(undefined));
      field.addEventListener('change', () => {
        // `files` may be null or empty, and both leave `file` undefined.
        const [file] = field.files ?? [];
        if (file) file.text().then(resolve, reject);
        else resolve(undefined);
      });
      field.click();
    });
  }

  openUrl(url: string): void {
    window.open(url, '_blank', 'noopener');
  }

  /** Without a network the page would be gone for good. */
  async renew(): Promise<void> {
    // 'no-store' keeps the browser's cache from answering in place of the network. Every failure,
    // a refusal included, becomes undefined and leaves the running page as it is.
    const answer = await ask(location.href, { tries: 1, cache: 'no-store' }).catch(() => undefined);
    if (answer) location.reload();
  }
}
