/** What the Douyin host offers beside ads: its sidebar, a shortcut on the desktop, its favourites. Older versions lack some of it. */
import { game } from '../framework/services.ts';

interface Answer<T = unknown> {
  success?: (result: T) => void;
  fail?: (error: unknown) => void;
}

export interface Douyin {
  getSystemInfoSync?(): { appName?: string };
  checkShortcut?(answer: Answer<{ status?: { exist?: boolean; needUpdate?: boolean } }>): void;
  addShortcut?(answer: Answer): void;
  showFavoriteGuide?(question: Answer<{ isFavorited?: boolean }> & { type: string }): void;
  checkScene?(question: Answer<{ isExist?: boolean }> & { scene: string }): void;
  navigateToScene?(question: Answer & { scene: string }): void;
}

/** The host; nothing elsewhere. */
export const douyin = (): Douyin | undefined => game.host.system.globals.tt as Douyin | undefined;

/** Name of the app that the host runs in. */
export const douyinApp = (): string => douyin()?.getSystemInfoSync?.().appName ?? '';
