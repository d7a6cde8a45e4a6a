/** Where the windows are, measured to the middle of their sills, and what makes each unlike the others. */
export interface HouseWindow {
  at: readonly [x: number, y: number];
  width: number;
  height: number;
  shape: 'square' | 'soft' | 'arch' | 'gable';
  /** Curtains: the stuff that whoever lives there wears, too. */
  cloth: string;
}

export const WINDOWS: Readonly<Record<number, HouseWindow>> = {
  6: { at: [376, 206], width: 106, height: 112, shape: 'gable', cloth: '#E4E8FA' },
  3: { at: [626, 206], width: 110, height: 116, shape: 'arch', cloth: '#FFCB3D' },
  5: { at: [262, 364], width: 132, height: 124, shape: 'arch', cloth: '#E8455E' },
  4: { at: [738, 364], width: 132, height: 112, shape: 'square', cloth: '#FFD95E' },
  7: { at: [500, 540], width: 222, height: 176, shape: 'square', cloth: '' },
  1: { at: [260, 528], width: 128, height: 118, shape: 'soft', cloth: '#9B6BC8' },
  9: { at: [740, 528], width: 128, height: 118, shape: 'gable', cloth: '#9B78F0' },
  2: { at: [262, 690], width: 136, height: 116, shape: 'square', cloth: '#FFFFFF' },
  8: { at: [738, 690], width: 136, height: 116, shape: 'soft', cloth: '#5CC94C' },
};
