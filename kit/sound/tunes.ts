/** The music of the game by name: `tune:comic`. All in C major or A minor and their neighbours, so that effects fit. */
import { band, type Tune } from './tune.ts';
import { comic, errands, kitchen, stroll } from './tunes/day.ts';
import { dawn, folk, love, serenade, tea } from './tunes/home.ts';
import { horror, lastBus, moonlight, spooks } from './tunes/night.ts';
import { noir, sneak, tense } from './tunes/sly.ts';
import { court, disco, feast, menu, office } from './tunes/town.ts';
import { water, winter } from './tunes/weather.ts';
import { chase, market, parade, tinker } from './tunes/work.ts';

/** What levels play; a level that names none gets one by its mood. */
export const levelTunes = {
  ...{ comic, stroll, kitchen, errands, tinker, chase, market, parade, sneak, tense, noir },
  ...{ moonlight, lastBus, horror, spooks, dawn, folk, tea, love, serenade },
  ...{ disco, office, court, feast, water, winter },
} satisfies Record<string, Tune>;

export type LevelTune = keyof typeof levelTunes;

/** All tunes. The bands have no lead, for singing over them. */
export const tunes = {
  menu,
  ...levelTunes,
  discoBand: band(disco),
  folkBand: band(folk),
} satisfies Record<string, Tune>;
