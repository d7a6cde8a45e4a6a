/** What carries her up, cloud by cloud, and how high each of them is. */
export const CLOUDS = Array.from({ length: 10 }, (_, i) => `cloud${i + 1}`);
export const STEP = 21;
/** What each cloud says, half a riddle, and what helps there, in the order of the way up. */
export const WARNINGS = [
  ['p2', '高处不胜寒'],
  ['p1', '有人在许愿'],
  ['p3', '炒饭变凉拌'],
  ['p4', '请问北斗'],
  ['p6', '请更上一层'],
  ['p5', '只剩一格'],
  ['p8', '月亮请假'],
  ['p9', '请走人字道'],
  ['p10', '禁止带电'],
  ['p7', '只剩一秒'],
] as const;
