/** What carries her up, cloud by cloud, and how high each of them is. */
export const CLOUDS = Array.from({ length: 10 }, (_, i) => `cloud${i + 1}`);
export const STEP = 21;
