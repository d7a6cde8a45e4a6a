/** Whatever one of them promises, the other one has to outbid. */
export const BIDS = [
  [31, 22],
  [36, 26],
  [25, 42],
  [28, 23],
  [27, 29],
  [33, 24],
  [30, 37],
  [41, 38],
  [21, 32],
] as const;

/** What the swallows want to know, round after round; the first question is about the nests. */
export const WISHES = [
  '有床吗',
  '要钱吗',
  '窗外呢',
  '吃啥呀',
  '门上呢',
  '打扮呢',
  '脏了呢',
  '夜里呢',
  '以后呢',
  '谁偷听',
] as const;
