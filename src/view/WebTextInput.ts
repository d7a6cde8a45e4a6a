/** Typing: a real text field lies over the game exactly where the game shows its own. */
import type { TextInput, TextInputOptions } from '../engine/host.ts';
import type { Fit } from './fit.ts';
import { FONT_STACK } from './Lettering.ts';

export class WebTextInput implements TextInput {
  private field: HTMLInputElement | undefined;
  private options: TextInputOptions | undefined;

  constructor(
    private readonly home: HTMLElement,
    private readonly fit: () => Fit,
  ) {
    const place = () => this.place();
    window.addEventListener('resize', place);
    // a keyboard that covers the page tells only this one
    window.visualViewport?.addEventListener('resize', place);
  }

  /** Best called inside a touch: phones show their keyboard only then. */
  open(options: TextInputOptions): void {
    this.finish(false);
    const field = document.createElement('input');
    field.className = 'typing';
    field.type = 'text';
    field.inputMode = options.kind === 'number' ? 'numeric' : 'text';
    field.enterKeyHint = 'done';
    field.autocomplete = 'off';
    field.spellcheck = false;
    field.maxLength = options.maxLength;
    field.value = options.text;
    field.addEventListener('input', () => options.onChange(field.value));
    field.addEventListener('keydown', (event) => {
      // the return key that ends a word of a Chinese keyboard is not the end of the text
      if (event.key === 'Enter' && !event.isComposing) this.finish(true);
    });
    field.addEventListener('blur', () => this.finish(false));
    this.field = field;
    this.options = options;
    this.place();
    this.home.append(field);
    field.focus({ preventScroll: true });
  }

  close(): void {
    const { field } = this;
    this.field = undefined;
    this.options = undefined;
    field?.remove();
  }

  private finish(submitted: boolean): void {
    const { field, options } = this;
    if (!field || !options) return;
    this.close();
    options.onDone(field.value, submitted);
  }

  private place(): void {
    const { field, options } = this;
    if (!field || !options) return;
    const fit = this.fit();
    const { x, y, width, height, fontSize } = options;
    const bottom = window.visualViewport ? window.visualViewport.offsetTop + window.visualViewport.height : Infinity;
    const top = (fit.height / 2 - y - height / 2) * fit.scale;
    Object.assign(field.style, {
      left: `${(fit.width / 2 + x - width / 2) * fit.scale}px`,
      // stays above the keyboard
      top: `${Math.min(top, bottom - height * fit.scale)}px`,
      width: `${width * fit.scale}px`,
      height: `${height * fit.scale}px`,
      font: `700 ${fontSize * fit.scale}px ${FONT_STACK}`,
    });
  }
}
