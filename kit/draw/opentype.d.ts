/** The part of opentype.js that the lettering uses; the package brings no types. */
declare module 'opentype.js' {
  export interface PathCommand {
    /**
     * Z has no coordinates; Q adds x1 and y1 to the end point, C also x2 and y2.
     */
    type: 'M' | 'L' | 'C' | 'Q' | 'Z';
    x?: number;
    y?: number;
    x1?: number;
    y1?: number;
    x2?: number;
    y2?: number;
  }
  interface Path {
    commands: PathCommand[];
  }
  interface Glyph {
    index: number;
    /**
     * In font units: 500 with 1000 unitsPerEm moves the pen half the font size.
     */
    advanceWidth?: number;
    /**
     * Here y is the baseline, and y grows downward in the result.
     */
    getPath(x: number, y: number, fontSize: number): Path;
  }
  export interface Font {
    unitsPerEm: number;
    ascender: number;
    descender: number;
    charToGlyph(character: string): Glyph;
    getKerningValue(left: Glyph, right: Glyph): number;
  }
  export function parse(buffer: ArrayBuffer, options?: { lowMemory?: boolean }): Font;
}
