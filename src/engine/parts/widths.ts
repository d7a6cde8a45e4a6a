/** Widths of characters, the same in every host, so that layouts agree. */

/** Width of one line in design units: Latin and digits in the round face, everything else in the Chinese one. */
export function textWidth(text: string, fontSize: number, _weight: number): number {
  let em = 0;
  for (const char of text) em += char.charCodeAt(0) < 0x250 ? 0.6 : 1;
  return em * fontSize;
}
