/** Names of the tables below "config/". */
export const ConfigConst = {
  /** The theme list; with a theme number and the edition's suffix, the table of that theme's levels. */
  THEME: 'theme',
  /** Tips and answers by stage: fetched when somebody asks for one. */
  HINTS: 'hints',
} as const;
