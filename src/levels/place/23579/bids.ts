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
