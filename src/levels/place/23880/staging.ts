/** What carries her up, cloud by cloud, and how high each of them is. */
export const CLOUDS = Array.from({ length: 10 }, (_, i) => `cloud${i + 1}`);
export const STEP = 21;
/** What each cloud warns of, and what helps there, in the order of the way up. */
export const WARNINGS = [
  ['p2', '风大'],
  ['p1', '有流星'],
  ['p3', '饭凉得快'],
  ['p4', '没有路牌'],
  ['p6', '没有台阶'],
  ['p5', '手机没电'],
  ['p8', '没有路灯'],
  ['p9', '请走人字道'],
  ['p10', '禁止带电'],
  ['p7', '只剩一秒'],
] as const;
