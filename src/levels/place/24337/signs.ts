/** The signs of the street: what is written on them, with a gap for the missing word, and what is sold. */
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

/** Width of a letter on a sign. */
export const LETTER = 33;
/** Where the word is missing, from the middle of each sign. */
export const GAPS = SIGNS.map(([text]) => (text.indexOf(' ') - (text.length - 1) / 2) * LETTER);
