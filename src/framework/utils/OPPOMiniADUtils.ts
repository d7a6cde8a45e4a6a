/** Ads of the OPPO quick game. */
export const OPPOMiniAD = {
  /** This host has no feed below a popup. */
  showLargeFeed(): void {},
};
