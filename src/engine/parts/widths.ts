/** Widths of characters, the same in every host, so that layouts agree. Written by kit/fonts/widths.ts. */

/** The round face from ' ' to '~' and from the hard space to 'ÿ', in thousandths of the font size. */
const ASCII = [
  235, 248, 399, 697, 442, 779, 696, 193, 357, 357, 468, 490, 223, 403, 220, 489, 565, 379, 566, 565, 551, 493, 521,
  522, 541, 521, 221, 220, 583, 445, 583, 476, 844, 711, 609, 631, 655, 603, 613, 719, 650, 239, 531, 597, 569, 809,
  670, 721, 595, 782, 604, 542, 640, 675, 728, 947, 689, 638, 598, 324, 491, 324, 489, 768, 448, 557, 554, 503, 554,
  535, 419, 546, 563, 251, 234, 512, 311, 791, 566, 558, 541, 543, 432, 457, 429, 568, 577, 737, 538, 576, 545, 354,
  202, 354, 556,
];
const LATIN = [
  235, 249, 404, 628, 630, 630, 200, 521, 526, 661, 414, 654, 489, 600, 661, 600, 379, 466, 423, 425, 563, 559, 571,
  220, 328, 299, 408, 651, 731, 748, 748, 475, 711, 711, 711, 711, 711, 711, 1068, 631, 603, 603, 603, 603, 239, 239,
  239, 239, 752, 670, 721, 721, 721, 721, 721, 485, 742, 675, 675, 675, 675, 638, 606, 589, 557, 557, 557, 557, 557,
  557, 846, 487, 535, 535, 535, 535, 237, 237, 237, 237, 564, 566, 558, 558, 558, 558, 558, 468, 558, 568, 568, 568,
  568, 576, 539, 576,
];
/** Signs of the Chinese face with a width of their own: in weight 700 and 900. */
const SIGNS: Readonly<Record<string, readonly [bold: number, black: number]>> = {
  '·': [1000, 1000],
  '–': [544, 549],
  '—': [908, 915],
  '′': [325, 351],
  '″': [574, 631],
  '‼': [677, 713],
  '⁉': [830, 870],
  '€': [590, 609],
  '№': [1074, 1118],
  '™': [760, 788],
  '−': [590, 609],
  '✓': [723, 745],
};

function widthOf(character: string, weight: number): number {
  const sign = SIGNS[character];
  if (sign) return sign[weight > 700 ? 1 : 0];
  const code = character.codePointAt(0) ?? 0;
  return (code < 0x7f ? ASCII[code - 0x20] : LATIN[code - 0xa0]) ?? (code < 0x20 ? 0 : 1000);
}

/** Width of one line in design units: Latin and digits in the round face, everything else in the Chinese one. */
export function textWidth(text: string, fontSize: number, weight: number): number {
  let width = 0;
  for (const character of text) width += widthOf(character, weight);
  return (width / 1000) * fontSize;
}
