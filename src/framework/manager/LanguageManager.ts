/** Chooses between simplified and traditional Chinese. Texts are written in simplified; labels convert when they are set. */

import type { SystemInfo } from '../../engine/host.ts';
import { Label } from '../../engine/parts/Label.ts';
import type { Stage } from '../../engine/scene/Stage.ts';
import type { GameChannel } from '../constant/GameEvents.ts';
import type { Globals } from '../globals.ts';

export type Language = 'zh' | 'tc';

export interface LanguageServices {
  stage: Stage;
  channel: GameChannel;
  system: SystemInfo;
  globals: Globals;
  log(text: string): void;
}

const TRADITIONAL = ['hant', 'tw', 'hk', 'mo'];

export class LanguageManager {
  private static current: LanguageManager | undefined;

  /** The manager of the running game. */
  static get instance(): LanguageManager {
    if (!LanguageManager.current) throw new Error('there is no game yet');
    return LanguageManager.current;
  }
  static set instance(manager: LanguageManager) {
    LanguageManager.current = manager;
  }

  /** Puts the values in place of each "%d", in their order. */
  static formatStr(text: string, ...values: readonly (string | number)[]): string {
    let next = 0;
    return text.replaceAll('%d', (mark) => String(next < values.length ? values[next++] : mark));
  }

  /** Nothing when the system does not tell; then texts stay as they are. */
  lan: Language | undefined;
  /** Name of the font that labels take; none = the system's. */
  _font: string | undefined;
  /** Resolves once every text shows in the chosen language. */
  ready: Promise<void> = Promise.resolve();

  constructor(private readonly services: LanguageServices) {
    const { stage, system } = services;
    // The first pictures are asked for before the language is told.
    if (stage.assets) stage.assets.isTraditional = languageOf(system.language) === 'tc';
  }

  /** Chooses the language and tells it as "language-init". */
  init(): void {
    const { stage, channel, system, globals } = this.services;
    this.lan = languageOf(system.language);
    stage.convertText = (text) => globals.GameLanguage[text] || text;
    if (this.lan === 'tc') this.ready = this.loadTraditional();
    channel.emit('language-init', this.lan);
  }

  setFont(font?: string): void {
    this._font = font;
  }

  private async loadTraditional(): Promise<void> {
    const { stage, log } = this.services;
    try {
      const { toTraditional } = await import('../utils/traditional.ts');
      stage.convertText = toTraditional;
    } catch (error) {
      log(`no traditional characters: ${error}`);
      return;
    }
    stage.root.walk((node) => {
      const label = node.get(Label);
      if (label) label.style = {};
    });
  }
}

/** Every system that is not Chinese gets traditional characters. */
function languageOf(tag: string): Language | undefined {
  const code = tag.toLowerCase();
  if (!code) return undefined;
  if (!code.startsWith('zh')) return 'tc';
  return TRADITIONAL.some((mark) => code.includes(mark)) ? 'tc' : 'zh';
}
