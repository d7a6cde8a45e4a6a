/** Music and sounds of the shell. */
export const AudioConst = {
  /** The menu music. */
  BGM_MAIN: 'audio/bgmMain',
} as const;
