/** A board of six-cornered cells in rows, every other row half a cell to the right: who is next to whom, and how far it is to the edge. */

export class Honeycomb {
  private readonly near: readonly number[][];

  constructor(
    readonly columns: number,
    readonly rows: number,
  ) {
    this.near = Array.from({ length: columns * rows }, (_, cell) => this.neighbours(cell));
  }

  get count(): number {
    return this.columns * this.rows;
  }

  /** The cells around one, by their places row by row; six of them but at the border. */
  around(cell: number): readonly number[] {
    return this.near[cell] ?? [];
  }

  private neighbours(cell: number): number[] {
    const { columns, rows } = this;
    const [row, column] = [Math.floor(cell / columns), cell % columns];
    const shift = row % 2;
    const near = [
      [row, column - 1],
      [row, column + 1],
      ...[-1, 1].flatMap((step) => [
        [row + step, column - 1 + shift],
        [row + step, column + shift],
      ]),
    ];
    return near.flatMap(([r = 0, c = 0]) => (r >= 0 && r < rows && c >= 0 && c < columns ? [r * columns + c] : []));
  }

  isBorder(cell: number): boolean {
    return this.around(cell).length < 6;
  }

  /** Steps to the nearest border cell through cells that are free; none when there is no way. */
  wayOut(from: number, isFree: (cell: number) => boolean): number | undefined {
    const steps = new Map([[from, 0]]);
    for (const [cell, way] of steps) {
      if (this.isBorder(cell)) return way;
      for (const next of this.around(cell)) if (!steps.has(next) && isFree(next)) steps.set(next, way + 1);
    }
    return undefined;
  }
}
