/** The banners of the street, read downwards, with a gap for the missing word, and what is sold below them. */
export const SIGNS = [
  ['味道 一般', 'steaming-bowl', '#C8455A'],
  ['补牙 疼', 'tooth', '#3F8FC8'],
  ['瓜 甜不要钱', 'watermelon', '#3F9A5C'],
  ['绝 漏雨', 'umbrella', '#6E5AB8'],
  ['走路 磨脚', 'running-shoe', '#B5713F'],
  ['洗了 掉色', 'thread', '#D85A8C'],
  ['用了 卡', 'locked', '#57537A'],
  ['从 空手', 'fish', '#2F8F98'],
  ['一秒 慢', 'mantelpiece-clock', '#8A5A3C'],
  ['多吃 咸', 'amphora', '#A8482C'],
  ['剪得 短', 'scissors', '#4A7A9C'],
  ['睡着 冷', 'bed', '#C8704A'],
] as const;

/** Where the words begin. */
export const TOP = 8;
/** Height of a letter on a banner, and of the hole. */
export const LETTER = 32;
export const HOLE = 46;
/** The banners leave the lane to whoever has to carry. */
export const SCALE = 0.78;
/** Where the word is missing, from the banner's upper end. */
export const GAPS = SIGNS.map(([text]) => (TOP + text.indexOf(' ') * LETTER + HOLE / 2) * SCALE);
/** Six hang on each side of the lane. */
export const PLACES = SIGNS.map((_, i): readonly [x: number, y: number] => {
  const column = i % 6;
  return [(column < 3 ? 196 : 454) + column * 70, i < 6 ? 86 : 302];
});
