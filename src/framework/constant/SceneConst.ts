/** Names of the screens; each lies under "prefab/scene/" and its name. */
export const SceneConst = {
  /** The loading view: there from the start, never asked for. */
  LOADING: 'Loading',
  MAIN: 'Main',
  GAME: 'Game',
  MODE_SELECT: 'ModeSelect',
  LEVEL_SELECT: 'LevelSelect',
  UGC: 'Ugc',
  StageSelect: 'StageSelect',
} as const;

export type SceneName = (typeof SceneConst)[keyof typeof SceneConst];
