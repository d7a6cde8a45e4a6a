/** Shows a text. Its node takes the size of the text, or the text fits itself into the node. */
import { Drawable } from './Drawable.ts';
import { type Fit, layoutText, type TextLines } from './textLayout.ts';

export interface Outline {
  colour: string;
  width: number;
}

/** How a label looks; what is left out keeps its value. */
export interface LabelStyle {
  fontSize: number;
  /** 700 for sentences, 900 for titles and buttons. */
  weight: 700 | 900;
  colour: string;
  outline: Outline | undefined;
  /** Distance of the lines in design units; 1.25 of the font size when 0. */
  lineHeight: number;
  align: 'left' | 'center' | 'right';
  verticalAlign: 'top' | 'middle' | 'bottom';
  fit: Fit;
  /** Smallest share of the font size when fitting. */
  least: number;
}

const PLAIN: LabelStyle = {
  fontSize: 32,
  weight: 700,
  colour: '#3D2436',
  outline: undefined,
  lineHeight: 0,
  align: 'center',
  verticalAlign: 'middle',
  fit: 'free',
  least: 0.62,
};

export class Label extends Drawable {
  private _text = '';
  private _style: LabelStyle = PLAIN;
  private laidOut: TextLines | undefined;
  private laidOutFor = '';

  /** May hold <color=#rrggbb>…</color>; the first "<br/>" and line feeds break lines. Setting nothing changes nothing. */
  get text(): string {
    return this._text;
  }
  set text(value: string | number | null | undefined) {
    if (value === null || value === undefined) return;
    const text = String(value);
    if (text === this._text) return;
    this._text = text;
    this.fitNode();
    this.changed();
  }

  get style(): Readonly<LabelStyle> {
    return this._style;
  }
  set style(value: Partial<LabelStyle>) {
    this._style = { ...this._style, ...value };
    this.fitNode();
    this.changed();
  }

  get colour(): string {
    return this._style.colour;
  }
  set colour(colour: string) {
    if (colour !== this._style.colour) this.style = { colour };
  }

  get fontSize(): number {
    return this._style.fontSize;
  }
  set fontSize(fontSize: number) {
    if (fontSize !== this._style.fontSize) this.style = { fontSize };
  }

  /** The text as it stands on the screen: converted, broken and shrunk. */
  get lines(): TextLines {
    const text = this.node?.stage?.convertText(this._text) ?? this._text;
    const { fontSize, weight, fit, least } = this._style;
    const { width, height } = fit === 'free' ? { width: 0, height: 0 } : this.node;
    const key = `${fontSize}|${weight}|${fit}|${width}|${height}|${this._style.lineHeight}|${text}`;
    if (!this.laidOut || key !== this.laidOutFor) {
      const lineHeight = this._style.lineHeight || fontSize * 1.25;
      this.laidOut = layoutText(text, { fontSize, weight, fit, least, width, height, lineHeight });
      this.laidOutFor = key;
    }
    return this.laidOut;
  }

  override attached(): void {
    super.attached();
    this.fitNode();
  }

  override onLoad(): void {
    this.fitNode();
  }

  private fitNode(): void {
    if (!this.node || this._style.fit !== 'free') return;
    const { width, height } = this.lines;
    this.node.setSize(width, height);
  }
}
