/** The times of day: colours of sky and town, and the light that lies over a whole scene. */

export type DayTime = 'day' | 'evening' | 'night';

export interface Sky {
  high: string;
  low: string;
  /** Houses in the distance. */
  town: string;
}

export const SKY: Record<DayTime, Sky> = {
  day: { high: '#7FD3FF', low: '#D6F4FF', town: '#9BC9E8' },
  evening: { high: '#FF9E7A', low: '#FFD9A0', town: '#D98A94' },
  night: { high: '#2B3A7E', low: '#6C5FB8', town: '#48408F' },
};
