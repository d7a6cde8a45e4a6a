/** A field to type in: a tap opens the system's way of typing over it. */
import type { TouchEvent } from '../input/touch.ts';
import { Component } from '../scene/Component.ts';
import { Label } from './Label.ts';

export class EditBox extends Component {
  /** Shows the text; the first label on the node or below it when left out. */
  label: Label | undefined;
  placeholderColour = '#A795A8';
  maxLength = 50;
  kind: 'text' | 'number' = 'text';
  /** Called at every change by the player. */
  onChange: ((text: string) => void) | undefined;
  /** Called when the player has finished: by the return key, or by tapping elsewhere. */
  onDone: ((text: string, submitted: boolean) => void) | undefined;

  private _text = '';
  private _placeholder = '';
  private colour = '';
  #typing = false;

  get text(): string {
    return this._text;
  }
  set text(value: string) {
    this._text = this.accepted(value);
    this.show();
  }

  /** Shows while there is no text. */
  get placeholder(): string {
    return this._placeholder;
  }
  set placeholder(value: string) {
    this._placeholder = value;
    this.show();
  }

  get isTyping(): boolean {
    return this.#typing;
  }

  override onLoad(): void {
    this.label ??= this.node.getBelow(Label);
    this.colour ||= this.label?.colour ?? '';
    this.show();
  }

  override onEnable(): void {
    this.node.on('end', this.tapped);
  }

  override onDisable(): void {
    this.node.off('end', this.tapped);
    if (!this.#typing) return;
    this.#typing = false;
    this.node.stage?.input?.close();
    this.show();
  }

  /** Opens the field as a tap does. */
  open(): void {
    const input = this.node.stage?.input;
    if (!input || this.#typing) return;
    const box = this.node.worldBox();
    this.#typing = true;
    this.show();
    input.open({
      text: this._text,
      x: box.x + box.width / 2,
      y: box.y + box.height / 2,
      width: box.width,
      height: box.height,
      fontSize: this.label?.fontSize ?? 30,
      maxLength: this.maxLength,
      kind: this.kind,
      onChange: (text) => this.typed(text),
      onDone: (text, submitted) => this.finished(text, submitted),
    });
  }

  private readonly tapped = (event: TouchEvent): void => {
    event.stop();
    this.open();
  };

  private typed(text: string): void {
    if (!this.#typing) return;
    const accepted = this.accepted(text);
    if (accepted === this._text) return;
    this._text = accepted;
    this.onChange?.(accepted);
  }

  private finished(text: string, submitted: boolean): void {
    if (!this.#typing) return;
    this.typed(text);
    this.#typing = false;
    this.show();
    this.onDone?.(this._text, submitted);
  }

  private accepted(text: string): string {
    const allowed = this.kind === 'number' ? text.replace(/[^0-9-]/g, '').replace(/(?!^)-/g, '') : text;
    return [...allowed].slice(0, this.maxLength).join('');
  }

  /** While the player types, the system's own field shows the text. */
  private show(): void {
    const { label } = this;
    if (!label) return;
    label.text = this.#typing ? '' : this._text || this._placeholder;
    if (this.colour) label.colour = this._text ? this.colour : this.placeholderColour;
  }
}
