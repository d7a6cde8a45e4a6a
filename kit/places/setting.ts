/** What a place is drawn in: hour, weather, feast, wealth and age. Windows, doors, roofs and lamps ask for it, so no plan hands it on. */
import type { DayTime } from './time.ts';

/** 'snow' falls and lies, 'snowed' only lies under a clear sky; 'sea' stands over everything, roofs too. */
export type Weather = 'clear' | 'rain' | 'snow' | 'snowed' | 'fog' | 'sea';

/** What windows look at. */
export type View = 'town' | 'hills' | 'fields' | 'sea' | 'garden' | 'sky' | 'tunnel';

export interface Setting {
  /** 'dark': nothing but one lamp, torch or candle gives light. */
  time: DayTime;
  weather: Weather;
  /** New Year's dress: lanterns, red paper on doors and windows. */
  festive: boolean;
  /** How the people who live here are off. */
  state: 'poor' | 'plain' | 'rich';
  /** The same place fresh from the painters, or after many years. */
  age: 'new' | 'used' | 'old';
  view: View;
  /** The windows of a train or bus are clear: what glides by is a picture of its own (`underWay`). */
  passes: boolean;
}

const USUAL: Setting = {
  time: 'day',
  weather: 'clear',
  festive: false,
  state: 'plain',
  age: 'used',
  view: 'town',
  passes: false,
};

let current = USUAL;

/** What is being drawn in now. */
export function setting(): Readonly<Setting> {
  return current;
}

/** Draws something in a setting: `within({ time: 'night', weather: 'rain' }, () => window())`. */
export function within<T>(wanted: Partial<Setting>, draw: () => T): T {
  const before = current;
  current = { ...before, ...wanted };
  try {
    return draw();
  } finally {
    current = before;
  }
}

/** Do the lamps of a place burn? In the dark they don't. */
export function lampsBurn(): boolean {
  return current.time === 'evening' || current.time === 'night';
}

/** Snow on roofs, sills and the ground. */
export function snowLies(): boolean {
  return current.weather === 'snow' || current.weather === 'snowed';
}
