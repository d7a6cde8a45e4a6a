/** Addresses that a build may set; without them the game asks the server it came from. */
export const SETTINGS = {
  /** Goes before "common/config/info". */
  configHost: import.meta.env?.VITE_CONFIG_HOST ?? '',
  /** Goes before "/common/is/v2/is". */
  regionHost: import.meta.env?.VITE_REGION_HOST ?? '',
  /** Whole address of the share list; without one nobody asks for it. */
  shareList: import.meta.env?.VITE_SHARE_LIST ?? '',
};
