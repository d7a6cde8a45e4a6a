/** What the wash has made of them. Two of one colour never belong together. */
export const COLOURS: Readonly<Record<string, string>> = {
  11: '#3FA85A',
  12: '#E8618C',
  31: '#5B4F86',
  32: '#F2B33D',
  41: '#F2B33D',
  42: '#5B4F86',
  71: '#E8618C',
  72: '#3FA85A',
  81: '#F4F6FF',
  82: '#C9A57A',
  91: '#C9A57A',
  92: '#F4F6FF',
};
