/** The phone's and the browser's own way back, which would otherwise leave the page. */
import { game } from '../services.ts';

/** What a page offers for it; apps and mini games have none. */
interface Browser {
  history?: { readonly state: unknown; pushState(state: unknown, title: string): void };
  addEventListener?(event: 'popstate', heard: () => void): void;
  removeEventListener?(event: 'popstate', heard: () => void): void;
}

/** A step in the page's history that can be taken back without leaving it. */
const SPARE = 'spare';

/** Calls `back` in place of leaving, until what this answers is called. */
export function takeWayBack(back: () => void): () => void {
  const browser = game.host.system.globals as Browser;
  const { history } = browser;
  if (!history) return () => {};
  const hold = () => {
    if (history.state !== SPARE) history.pushState(SPARE, '');
  };
  const heard = () => {
    hold();
    back();
  };
  hold();
  browser.addEventListener?.('popstate', heard);
  return () => browser.removeEventListener?.('popstate', heard);
}
