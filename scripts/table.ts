/** Prints rows as a table whose columns stand straight, Chinese texts too. */

/** Chinese characters take the room of two letters. */
const widthOf = (text: string) => [...text].reduce((sum, character) => sum + (character >= '\u2e80' ? 2 : 1), 0);

export function tableOf(head: readonly string[], rows: readonly (readonly string[])[]): string {
  const lines = [head, ...rows];
  const widths = head.map((_, column) => Math.max(...lines.map((line) => widthOf(line[column] ?? ''))));
  const fill = (cell: string, column: number) => cell + ' '.repeat((widths[column] ?? 0) - widthOf(cell));
  return lines.map((line) => line.map(fill).join('  ').trimEnd()).join('\n');
}
